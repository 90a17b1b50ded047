import {MyBills, type MyBillsParams} from '@/bbps/common/landing/MyBills';
import type {MerchantNavigation} from '../routeTypes';
import {useMerchantBills} from './useMerchantBills';

interface Props {
  route: {params?: MyBillsParams};
  navigation: MerchantNavigation;
}

/** The landing's body by itself: it shows the categories and bills that it is opened with. */
export function VTMMyBillsComponent({route: {params}, navigation}: Props) {
  const edition = useMerchantBills(navigation);
  return <MyBills {...edition} categoryResponseList={params?.categoryResponseList} bills={params?.bills} />;
}
