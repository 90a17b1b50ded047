// From the press on the login's button to the OTP: session, application, merchant checks, consents.
import {track} from '@/shared/track';
import {
  type ConsentRecord,
  currentAccountCustomer,
  type PinCodeDetails,
} from '@/trovik/core/state/areas/currentAccount';
import {currentAccountDetails} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch, resetAreas} from '@/trovik/core/state/store';
import type {Answers} from '../common/consents/answers';
import {saveConsents} from '../common/consents/saveConsents';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {markResumed} from '../fee/shownQrCodes';
import {markNominationSaved} from '../nominee/savedNominations';
import type {SentOtp} from '../otp/otpRequests';
import {
  createAppState,
  generateToken,
  type MerchantValidation,
  updateAppState,
  validateMerchant,
} from './loginRequests';
import {eligibilityRefusal, failed, merchantRefusal, type Refusal} from './refusals';

interface Login {
  mobileNumber: string;
  consents: {list: readonly ConsentRecord[]; answers: Answers};
  /** Asks for the position again, if the application is resumed or its place has no pincode. */
  locateAgain: (signal: AbortSignal) => Promise<PinCodeDetails | undefined>;
}

/** Undefined if the user has been told already, or isn't told anything. */
export type LoginEnd =
  | {end: 'otpSent'; sendOtpResponse?: SentOtp}
  | {end: 'refused'; refusal: Refusal}
  | {end: 'noPincode'; appId: string}
  | {end: 'noToken' | 'noJourney' | 'consentsUnsaved'}
  | undefined;

const refused = (refusal: Refusal): LoginEnd => ({end: 'refused', refusal});

export async function logIn(login: Login, place: PinCodeDetails, signal: AbortSignal): Promise<LoginEnd> {
  // Nothing of one customer may be shown or sent for the next.
  resetAreas(currentAccountCustomer, currentAccountDetails);
  if (!(await openSession(login.mobileNumber, signal))) return {end: 'noToken'};

  const {end, meta, data} = await createAppState(login.mobileNumber, place);
  if (signal.aborted) return undefined;
  const isNew = meta?.code === Err.E_7010;
  const appId = isNew || String(meta?.code) === Err.E_7011 ? data?.appId : undefined;
  if (!appId) return refused(failed(end === 'lost' ? Err.FE_102 : Err.FE_101));

  dispatch.saveCaAppID(appId);
  if (isNew) track(FCont.CA_LOGIN_SCREEN_CREATE_APPSTATE_END);
  else {
    // The bank may already have the nominee and the fee of a resumed application.
    markNominationSaved(appId);
    markResumed(appId);
  }
  // Without a pincode the opening would end much later, at the shop's address. So it is looked up again now.
  if (!isNew || !place.pincode) return resume(login, appId, signal);
  dispatch.caPinCodeDetails(place);
  return sendOTP(login, appId, signal);
}

async function openSession(mobileNumber: string, signal: AbortSignal): Promise<boolean> {
  let token: string | undefined;
  for (let attempt = 0; attempt <= Cont.maxRetryLimit && !token && !signal.aborted; attempt++) {
    token = await generateToken(mobileNumber);
  }
  if (!token || signal.aborted) return false;
  dispatch.saveCaSession({token, mobileNumber});
  return true;
}

export async function resume(login: Login, appId: string, signal: AbortSignal): Promise<LoginEnd> {
  const place = await login.locateAgain(signal);
  if (!place) return undefined;
  if (!place.pincode) return {end: 'noPincode', appId};

  dispatch.caPinCodeDetails(place);
  const reply = await updateAppState(login.mobileNumber, place.pincode);
  if (signal.aborted) return undefined;
  if (reply.end !== 'accepted') return refused(failed(reply.end === 'lost' ? Err.FE_202 : Err.FE_201));
  return sendOTP(login, appId, signal);
}

const flagsOf = (validation: MerchantValidation) => ({
  caSolePropFlag: validation.solePropJourneyEnabled || false,
  caChargingFlag: validation.onbFeeCollectionRequired || false,
  caChargingBeforeAuaFlag: validation.chargeBeforeAccCreation || false,
  caIndividualValidateFlag: validation.indiShopVeriEnabled || false,
  caIndividualFlag: validation.individualJourneyEnabled || false,
});

const consentEvents = {
  start: FCont.CA_LOGIN_SCREEN_SAVE_CONSENT_START,
  success: FCont.CA_LOGIN_SCREEN_SAVE_CONSENT_END,
};

async function sendOTP(
  {mobileNumber, consents}: Login,
  appId: string,
  signal: AbortSignal,
): Promise<LoginEnd> {
  const reply = await validateMerchant(mobileNumber, appId);
  const {meta, data: validation = {}} = reply;
  if (meta?.status === 1) return refused(merchantRefusal(meta.code));
  if (reply.end !== 'accepted' || signal.aborted) return undefined;

  const flags = flagsOf(validation);
  if (!flags.caSolePropFlag && !flags.caIndividualFlag) return {end: 'noJourney'};
  dispatch.caOnbFlowFlags(flags);

  const {eligibilityResponse: eligibility, isValidMerchant, sendOtpResponse} = validation;
  if (!eligibility) return undefined;
  if (eligibility.isEligible !== true) return refused(eligibilityRefusal(eligibility));
  dispatch.caIsValidMerchant(isValidMerchant ?? false);
  dispatch.caIsValidPpimts(eligibility.isZkyProfileExists ?? false);

  const outcome = await saveConsents(consents.list, consents.answers, consentEvents, mobileNumber);
  if (outcome !== 'accepted') return {end: 'consentsUnsaved'};
  track(FCont.CA_LOGIN_SEND_OTP_END);
  return {end: 'otpSent', sendOtpResponse};
}
