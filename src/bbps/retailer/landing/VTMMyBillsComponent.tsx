import {MyBills, type MyBillsParams} from '@/bbps/common/landing/MyBills';
import type {RetailerNavigation} from '../routeTypes';
import {useRetailerBills} from './useRetailerBills';

interface Props {
  route: {params?: MyBillsParams};
  navigation: RetailerNavigation;
}

/** The landing's body by itself: it shows the categories and bills that it is opened with. */
export function VTMMyBillsComponent({route: {params}, navigation}: Props) {
  const edition = useRetailerBills(navigation);
  return <MyBills {...edition} categoryResponseList={params?.categoryResponseList} bills={params?.bills} />;
}
