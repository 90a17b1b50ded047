// The Aadhaar identity check of one screen, from the declarations to the saved details. It keeps what the bank has
// accepted, so that the next attempt continues from there.
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {hasId} from '@/trovik/core/requests/parallelRequests';
import {store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {type AppType, finalalizePhoneState} from '../application/applicationRequests';
import type {OnboardingAppState} from '../application/applicationState';
import type {Capture} from '../capture/capture';
import type {Ticks} from './declarations';
import {
  type AcceptedCapture,
  awaitVerdict,
  getKUAConsent,
  getPRMCustomerDetails,
  sendAadhaarDoc,
} from './identityCheck';

/** Taken from the screen's first rendering; later changes are ignored. */
export interface VerificationRules {
  appType: AppType;
  /** Called when the identity was saved as the customer's details. */
  onCustomerSaved?: (details: {customerId?: string}) => void;
  /** Leaves the flow. Called when the user has read why the application can't continue. */
  onBlacklisted: () => void;
}

/** How an attempt has ended. */
type Attempt =
  | {end: 'passed'; state: OnboardingAppState}
  /** The user knows why. "refused": another capture is needed. "interrupted": the accepted one may still count. */
  | {end: 'refused' | 'interrupted'}
  /** The bank was asked once more about an accepted capture, and doesn't decide: another one is needed at once. */
  | {end: 'undecided'};

/** The states of an application whose customer details are saved. */
const detailsSaved = ['7002', '5003'];
const areDetailsSaved = ({appState = ''}: OnboardingAppState) => detailsSaved.includes(appState);

export function createVerification(
  {appType, onCustomerSaved, onBlacklisted}: VerificationRules,
  life: AbortSignal,
) {
  let accepted: AcceptedCapture | undefined;
  /** The accepted capture, once a whole wait for its verdict was in vain. Then the bank is asked only once. */
  let undecidedCapture: AcceptedCapture | undefined;
  /** The number whose details were sent last. */
  let sentNumber: string | undefined;

  async function run(number: string, ticks: Ticks, capture?: Capture): Promise<Attempt> {
    const {onBoardData} = store.getState();
    if (!onBoardData || !hasId(onBoardData.appId)) return {end: 'interrupted'};
    if (!(await getKUAConsent(appType, number, ticks, life))) return {end: 'interrupted'};

    if (sentNumber === number) {
      // The details may have been saved although the answer was lost. The application would then not pass a second check.
      const state = await finalalizePhoneState(appType, life);
      if (!state) return {end: 'interrupted'};
      if (areDetailsSaved(state)) return {end: 'passed', state};
    }

    const next = capture ? await sendAadhaarDoc({appType, number, capture}, life) : accepted;
    // If the bank refuses another capture for the same number, it may still decide about the earlier one.
    if (!next) return {end: accepted?.number === number ? 'interrupted' : 'refused'};
    accepted = next;
    return decide(next);
  }

  async function decide(proof: AcceptedCapture): Promise<Attempt> {
    const asksOnce = proof === undecidedCapture;
    const verdict = await awaitVerdict(appType, proof, life, asksOnce ? 1 : undefined);
    undecidedCapture = verdict?.end === 'undecided' ? proof : undefined;
    if (!verdict) return {end: 'interrupted'};
    if (asksOnce && verdict.end === 'undecided') return {end: 'undecided'};

    track(EventConst.RKYC_PRM_INITIATE_CUSTOMER_DETAILS);
    if (verdict.end === 'accepted') return save(proof);
    onErrorHandler({
      message2: verdict.message,
      callbackfn: verdict.end === 'error_blacklist' ? onBlacklisted : undefined,
    });
    return {end: verdict.end === 'undecided' ? 'interrupted' : 'refused'};
  }

  async function save({number, identity}: AcceptedCapture): Promise<Attempt> {
    // If a reply has no data, `requestOrTell` returns only an id.
    if (Object.keys(identity).every(key => key === 'id')) {
      onErrorHandler({message2: MessageConst.KUA_TECHNICAL_ERROR});
      return {end: 'refused'};
    }
    sentNumber = number;
    const saving = await getPRMCustomerDetails(appType, identity, life);
    if (saving.end !== 'accepted') return {end: saving.end === 'lost' ? 'interrupted' : 'refused'};
    onCustomerSaved?.(saving.value);

    const state = await finalalizePhoneState(appType, life);
    if (!state) return {end: 'interrupted'};
    if (areDetailsSaved(state)) return {end: 'passed', state};
    onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
    return {end: 'interrupted'};
  }

  return {
    /** Whether the bank has accepted a capture for this number, and may still decide about it. */
    hasAccepted: (number: string) => accepted?.number === number,

    /** `capture` is missing if the bank has already accepted one. */
    async attempt(number: string, ticks: Ticks, capture?: Capture): Promise<Attempt> {
      const attempt = await run(number, ticks, capture);
      if (attempt.end === 'refused') accepted = undefined;
      return attempt;
    },
  };
}
