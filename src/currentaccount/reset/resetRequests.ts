import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {Cont} from '../constants/Cont';
import {Err} from '../constants/Err';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {caHttpClient} from '../requests/caHttpClient';
import {byCode, type CaServiceResponse, isDone, isRefused} from '../requests/replies';

/** `fault` is the message for the holder. It is missing if the request was done. */
interface Result {
  fault?: string;
  resetId?: string;
}

/** Makes the bank send a one-time code. `dob` is a day like "1984-03-07". */
export async function callResetMpin(holder: {
  firstName: string;
  lastName: string;
  dob: string;
}): Promise<Result> {
  const {body} = await caHttpClient.post<CaServiceResponse<{resetId?: string}>>(
    URL.RESET_MPIN,
    {resetPreference: Cont.ASK_DETAILS, ...holder, dob: format(parseISO(holder.dob), Cont.DDMMYYYY)},
    {events: FCont.CA_VALIDATION_USER_DATA_CALL_RESET_MPIN},
  );
  // Without this id the reset would fail at its last step.
  const resetId = body?.data?.resetId;
  if (isDone(body) && resetId) return {resetId};
  const {SystemDatamsg, TechnicalIssue} = Cont.ResetPasscodeConstants;
  const refusals = {[Err.MPIN_9876]: SystemDatamsg, [Err.MPIN_9013]: body?.meta?.description};
  return {fault: (isRefused(body) && byCode(refusals, body)) || TechnicalIssue};
}

/** The service takes the one-time code as `oldMpin`. */
export async function resetPasscode(newMpin: string, otpCode: string, resetId?: string): Promise<Result> {
  const {body} = await caHttpClient.post(
    URL.CHANGE_MPIN,
    {newMpin, oldMpin: otpCode, resetId},
    {events: FCont.CA_RESET_PASSCOCE_RESET_PASSCODE},
  );
  if (isDone(body)) return {};
  const {IncorrectMpin, MpinBlocked, TechnicalIssue} = Cont.MpinScreenConstants;
  const refusals = {[Err.MPIN_99105]: IncorrectMpin, [Err.MPIN_99145]: MpinBlocked};
  return {fault: byCode(refusals, body) ?? TechnicalIssue};
}
