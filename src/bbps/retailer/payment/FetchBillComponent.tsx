import {BillChooserDialog} from '@/bbps/common/billDetails/BillChooserDialog';
import {BillPage} from '@/bbps/common/shell/BillPage';
import {RetailerForm} from '../form/RetailerForm';
import type {RetailerScreenProps} from '../routeTypes';
import {AlertDialog} from './AlertDialog';
import {useFetchBill} from './useFetchBill';

/** The details of a fetched bill, or of an amount with its fees, and their payment. */
export function FetchBillComponent(screen: RetailerScreenProps<'FetchBillComponent'>) {
  const {page, form, chooser, panQuestion} = useFetchBill(screen);
  return (
    <>
      <BillPage {...page}>
        <RetailerForm {...form} />
      </BillPage>
      {chooser && <BillChooserDialog {...chooser} />}
      {panQuestion && <AlertDialog {...panQuestion} />}
    </>
  );
}
