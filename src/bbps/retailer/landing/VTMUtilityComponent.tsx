import {MyBills} from '@/bbps/common/landing/MyBills';
import type {RetailerScreenProps} from '../routeTypes';
import {useLanding} from './useLanding';

/** The landing of a retailer who may take bill payments. */
export function VTMUtilityComponent({navigation}: RetailerScreenProps<'VTMUtilityComponent'>) {
  const landing = useLanding(navigation);
  return <MyBills {...landing} />;
}
