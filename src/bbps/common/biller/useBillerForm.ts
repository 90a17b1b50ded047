// The form for a category of billers. It is loaded once. What the user fills in leads to one of four next steps.

import {useState} from 'react';
import type {BridgeResult, Payload, ResponseEnvelope} from '@/host/bankRequest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import type {FormPayload} from '../form/createPayload';
import type {FieldDescriptor} from '../form/FieldDescriptor';
import type {FormRules} from '../form/FormRules';
import {useForm} from '../form/useForm';
import {outcomeOf} from '../requests/outcome';
import type {AmountEntryParams} from '../routeTypes';
import {toHost} from '../shell/handOver';
import type {Life} from '../shell/OpeningContext';
import {useHostRecord} from '../shell/useHostRecord';
import {type Status, useStatus} from '../shell/useStatus';

export interface BillerPage {
  fields?: FieldDescriptor[];
  title?: string;
  heading?: string;
  subHeading?: string;
  paymentChannel?: string;
}

export type BillerPageReply = ResponseEnvelope<BillerPage>;

interface Edition {
  rules: FormRules;
  version: string;
  host: {
    getBankUtilitiesAdditionParameter(answer: (record: Payload) => void): void;
    goToAmountScreen(payload: Payload): void;
    fetchBillNative(payload: Payload): void;
  };
  /** Fields with these keys are shown and checked, but not sent. */
  unsentKeys?: string[];
  loadPage(life: Life): Promise<BridgeResult<BillerPageReply>>;
  enterAmount(entry: AmountEntryParams, page: BillerPage): void;
  fetchBill(payload: Payload, status: Status, page: BillerPage): Promise<void>;
}

export function useBillerForm(edition: Edition) {
  const {rules, version, host, unsentKeys = []} = edition;
  const status = useStatus();
  const form = useForm({rules, status, version});
  // What the host knows of this customer or region; it is merged into every payload below.
  const bridgeParams = useHostRecord(host.getBankUtilitiesAdditionParameter);
  const [page, setPage] = useState<BillerPage>({});

  useOnFirstShow(async () => {
    const {data, message} = outcomeOf(await status.underLoader(edition.loadPage(status.life)));
    // The screen may have closed while the page was loading; then neither an error nor a form may
    // follow.
    if (status.life.aborted) return;
    // The page stays empty, so no form is drawn behind the error.
    if (!data) return status.showError(message);
    setPage(data);
    form.edit(() => [], data.fields);
  });

  // The next step is awaited in each branch, so a run lasts until that step is over and a second
  // press can't start another.
  const handlePayload = useSingleRun(async (filled: FormPayload) => {
    // Filtered before the merge: a host value under an unsent key still goes out.
    const sent = Object.entries(filled).filter(([key]) => !unsentKeys.includes(key));
    // The form's values come last and win over the host's under the same key.
    const merged: FormPayload = {...bridgeParams, ...Object.fromEntries(sent)};
    // The field list is only for the amount entry, so a fetch goes out without it. "merged" keeps
    // it for the host.
    const {fieldList = [], ...payload} = merged;
    const isDirectPay = merged.isDirectPay === '1';

    // The old flow is decided first, even for a direct payment: with both set to "1", the host's
    // amount screen opens, not the app's own.
    if (merged.isOldFlow === '1') {
      const open = toHost(isDirectPay ? host.goToAmountScreen : host.fetchBillNative);
      await open(merged);
    } else if (isDirectPay) edition.enterAmount({enterAmountList: fieldList, payload}, page);
    else await edition.fetchBill(payload, status, page);
  });

  return {status, page, form, handlePayload};
}
