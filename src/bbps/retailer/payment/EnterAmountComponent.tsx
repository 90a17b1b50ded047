/*
 * Draws an amount entry from what one hook returns: the page, the form in its card and, while
 * there is one, the question about the PAN beside them.
 */
import {AmountCard} from '@/bbps/common/payment/AmountCard';
import {BillPage} from '@/bbps/common/shell/BillPage';
import {RetailerForm} from '../form/RetailerForm';
import type {RetailerScreenProps} from '../routeTypes';
import {AlertDialog} from './AlertDialog';
import {useEnterAmount} from './useEnterAmount';

export function EnterAmountComponent(screen: RetailerScreenProps<'EnterAmountComponent'>) {
  const {page, form, panQuestion} = useEnterAmount(screen);
  return (
    <>
      <BillPage {...page}>
        <AmountCard>
          <RetailerForm {...form} />
        </AmountCard>
      </BillPage>
      {panQuestion && <AlertDialog {...panQuestion} />}
    </>
  );
}
