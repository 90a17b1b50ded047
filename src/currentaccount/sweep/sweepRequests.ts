import {Cont} from '../constants/Cont';
import {Err} from '../constants/Err';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {type PasscodeRefusal, refusalOfSweep} from '../passcode/passcodeRefusals';
import {caHttpClient} from '../requests/caHttpClient';
import {newReference} from '../requests/randomIds';
import {type CaServiceResponse, isDone, isRefused} from '../requests/replies';
import type {SweepOutcome} from '../routeTypes';

type SweepReply = CaServiceResponse<{txnId?: string}>;

/** Without a reply there is neither a refusal nor a receipt. */
export async function sweepIn(
  amount: string,
  mpin: string,
): Promise<{refusal?: PasscodeRefusal; receipt?: SweepOutcome}> {
  const {default_channel: channel, purpose_code: purposeCode} = Cont.SweepInConstants;
  const paymentRefId = newReference(Cont.AN);
  const {body} = await caHttpClient.post<SweepReply>(
    URL.CA_SWEEPIN,
    {channel, amount, purposeCode, sourceId: '', paymentRefId, mpin},
    {events: FCont.CA_SWEEPIN_SWEEPIN},
  );
  const refusal = refusalOfSweep(body);
  return refusal ? {refusal} : {receipt: body && outcomeOf(body, paymentRefId)};
}

function outcomeOf(body: SweepReply, paymentRefId: string): SweepOutcome {
  if (isDone(body)) {
    const txnId = body.data?.txnId;
    return txnId ? {tranStatus: 'success', txnId} : {tranStatus: 'pending', txnId: paymentRefId};
  }
  if (!isRefused(body)) return {tranStatus: 'failure'};
  return {tranStatus: body.meta?.code === Err.VTM_SWI_021 ? 'pending' : 'failure', txnId: paymentRefId};
}
