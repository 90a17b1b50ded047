import {MyBills} from '@/bbps/common/landing/MyBills';
import type {MerchantScreenProps} from '../routeTypes';
import {useLanding} from './useLanding';

/** The landing of a merchant who may take bill payments. */
export function VTMUtilityComponent({navigation}: MerchantScreenProps<'VTMUtilityComponent'>) {
  const landing = useLanding(navigation);
  return <MyBills {...landing} />;
}
