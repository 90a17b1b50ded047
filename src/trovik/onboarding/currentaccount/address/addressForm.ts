// What the address step and its edit have in common.
import type {CorrAddressBody} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch} from '@/trovik/core/state/store';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {keepAnswers} from '../common/consents/savedAnswers';
import {generalFailure} from '../common/details/generalFailure';
import type {StepFoot} from '../common/details/useStepFoot';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {saveCorrAddress} from './addressRequests';

export const blankAddress: CorrAddressBody = {
  state: '',
  city: '',
  zip: '',
  line1: '',
  line2: '',
  line3: '',
  district: '',
};

const isAddressIn = (letters: RegExp) => (text: string) => text.trim().length >= 3 && letters.test(text);

const isAddress = isAddressIn(/[a-z\d]/i);

/** The phone gives its address in the user's language, so letters of any alphabet count. */
export const isPhonesAddress = isAddressIn(/[\p{L}\p{N}]/u);

export const placeChecks: Check<CorrAddressBody>[] = [
  ['line3', ({line3}) => !isAddress(line3), Cont.ENTER_VALID_DETAILS],
  ['zip', ({zip}) => !zip, Cont.ENTER_VALID_DETAILS],
];

export const addressChecks: Check<CorrAddressBody>[] = [
  ['line1', ({line1}) => !isAddress(line1), Cont.ENTER_VALID_DETAILS],
  ...placeChecks,
];

const consentEvents = {
  start: FCont.CA_CORR_ADD_SCRN_SAVE_CONSENT_START,
  success: FCont.CA_CORR_ADD_SCRN_SAVE_CONSENT_END,
};

/** Saves the address, then the consents. Returns whether both are saved. */
export async function saveDetails(
  address: CorrAddressBody,
  foot: StepFoot,
  stay: AbortSignal,
  consentsCode?: string,
): Promise<boolean> {
  foot.hideRequestError();
  const {reply, isSaved} = await saveCorrAddress(address);
  if (!isSaved) foot.showRefusal(reply, generalFailure(Err.FE_140));
  if (!isSaved || stay.aborted) return false;
  dispatch.corrAddressSaved({saveCorrAddressReduxBody: address});
  if (!(await foot.saveConsents(stay, consentEvents, consentsCode))) return false;
  keepAnswers('address', foot.consents.answers);
  return true;
}
