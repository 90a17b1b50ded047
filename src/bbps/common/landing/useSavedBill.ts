import type {BridgeResult, Payload} from '@/host/bankRequest';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {billIn, type FieldsReply} from '../biller/fetchedBill';
import type {FieldDescriptor} from '../form/FieldDescriptor';
import {toHost} from '../shell/handOver';
import type {Status} from '../shell/useStatus';
import {ButtonAction, type MyBillItem} from './billCardTexts';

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

  /** Opens the bill in this app if it is fetched and of the new flow, otherwise in the host's own screens. */
  async function billDetailsCardTapped(bill: MyBillItem) {
    if (!Object.values<unknown>(ButtonAction).includes(bill.buttonAction)) return;
    if (bill.buttonAction === ButtonAction.directPayFlow) await toHost(host.goToAmountScreen)(bill);
    else if (String(bill.isNewFlow) === '1') await fetchBills(bill);
    else await toHost(host.fetchBillNative)(bill);
  }

  return useSingleRun(billDetailsCardTapped);
}
