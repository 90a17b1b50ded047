import type {BridgeResult, Payload} from '@/host/bankRequest';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {billDetailsCardTapped, billIn, type FieldsReply} from '../biller/billActions';
import type {FieldDescriptor} from '../form/FieldDescriptor';
import {toHost} from '../payment/handOverPause';
import type {Status} from '../shell/useStatus';

interface Edition {
  host: Record<'goToAmountScreen' | 'fetchBillNative', (bill: Payload) => void>;
  /** The host's record. The bill's own values win over it. */
  bridgeParams?: Payload;
  fetchSavedBill(payload: Payload): Promise<BridgeResult<FieldsReply>>;
  showBill(fields: FieldDescriptor[]): void;
}

/** Returns the handler for a press on a saved bill. */
export function useSavedBill(status: Status, {host, bridgeParams, fetchSavedBill, showBill}: Edition) {
  async function fetchBills(bill: Payload) {
    const merged = {...bridgeParams, ...bill};
    const fetched = fetchSavedBill({...merged, customerId: merged.customerMobileNo});
    const {fields, message} = billIn(await status.underLoader(fetched));
    if (status.life.aborted) return;
    if (fields) showBill(fields);
    else status.showError(message);
  }

  return useSingleRun((bill: Payload) =>
    billDetailsCardTapped(bill, {
      goToAmountScreen: toHost(host.goToAmountScreen),
      fetchBillNative: toHost(host.fetchBillNative),
      fetchBills,
    }),
  );
}
