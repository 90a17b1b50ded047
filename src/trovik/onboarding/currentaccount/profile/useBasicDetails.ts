/*
 * Creates the customer from the KYC and PAN details, then saves the form's answers and opens the
 * next screen. The first show loads the lists and, if the store flag is set, polls the merchant
 * status. A press on the button runs createCustomer, which goes straight on to finish for a new
 * customer. If the reply names an existing account, it is kept in state and the flow stops, so
 * that the closing consents appear; the next press calls finish directly. Tasks given to perform
 * return an Exit to leave the screen, or undefined to stay.
 */
import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {generalFailure} from '../common/details/generalFailure';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {
  acceptedCustomerId,
  creationRefusals,
  hasFailedChecks,
  holdsAccount,
  isBeingChecked,
} from './customerCodes';
import {profileConsents} from './profileConsents';
import {type CustomerReply, getMerchantStatus, saveCustomer} from './profileRequests';
import {useProfileForm} from './useProfileForm';

const saving = {
  details: {
    start: FCont.CA_BASIC_DETAILS_SAVE_CUSTOMER_DETAILS_START,
    success: FCont.CA_BASIC_DETAILS_SAVE_CUSTOMER_DETAILS_END,
  },
  consents: {
    start: FCont.CA_BASIC_SCREEN_SAVE_CONSENT_START,
    success: FCont.CA_BASIC_SCREEN_SAVE_CONSENT_END,
  },
  detailsCode: Err.FE_139,
  consentsCode: Err.FE_190,
};

export function useBasicDetails() {
  const {perform, isBusy} = useDetailStep();
  /** The reply that named an existing account, which must be closed. From then on a press only saves the answers. */
  const [accountReply, setAccountReply] = useState<CustomerReply>();
  const [isWaiting, setWaiting] = useState(false);
  /** How often the bank has said that its checks are still running. A new press doesn't start the count again. */
  const waits = useRef({replies: 0});
  const consents = profileConsents(
    useConsentGroup(Cont.basicDetailsScreen),
    useAppState('caIsMerchantMismatched'),
    accountReply,
  );
  const foot = useStepFoot(consents);
  const profile = useProfileForm(foot);

  async function checkMerchant(stay: AbortSignal): Promise<Exit | undefined> {
    // Reads again without a pause until a reply has a status. At the limit giveUp hands over the
    // last reply, whose isAnswered picks the failure below.
    const last = await poll({
      read: getMerchantStatus,
      decide: reply => (reply.status ? reply : undefined),
      giveUp: reply => reply,
      limit: Cont.number_2 + 1,
      pause: () => 0,
      signal: stay,
    });
    if (!last?.status) return toFailure(last?.isAnswered ? Err.FE_199 : Err.FE_200);
    // A missing merchantStatus counts as a profile, since it differs from the constant. Without a
    // profile both flags become false, even if the details are reported as mismatched; with a
    // profile, YES gives valid false and mismatched true.
    const hasProfile = last.status.merchantStatus !== Cont.MER_NEITHER_BLOCKED_NOR_ACTIVE;
    const isMismatched = hasProfile && last.status.isMerDetailsMisMatched === Cont.YES;
    dispatch.caIsValidMerchant(hasProfile && !isMismatched);
    dispatch.caIsMerchantMismatched(isMismatched);
  }

  useOnFirstShow(() =>
    perform(async stay => {
      if (!(await profile.loadLists())) return toFailure('');
      // checkMerchant may set this same flag to false, and a later first show then skips the
      // check.
      return store.getState().caIsValidMerchant ? checkMerchant(stay) : undefined;
    }),
  );

  async function awaitCustomer(stay: AbortSignal, loader: LoaderSwitch): Promise<CustomerReply | undefined> {
    const reply = await poll({
      read: () => saveCustomer(profile.kyc, profile.pan, FCont.CA_BASIC_DETAILS_SAVE_CUSTOMER_START),
      decide(each: CustomerReply) {
        if (!isBeingChecked(each)) return each;
        // The wait popup takes over from the loader for the rest of the polling, so createCustomer
        // has to show the loader again before it saves the answers.
        loader.hide();
        setWaiting(true);
        return undefined;
      },
      // At the limit the last reply still says that checks are running. It carries no accepted
      // code, so createCustomer passes it to refuse.
      giveUp: last => last,
      limit: Cont.SAVE_CUSTOMER_RETRIAL + 1,
      pause: () => Cont.time_interval_10000,
      count: waits.current,
      signal: stay,
    });
    setWaiting(false);
    return reply;
  }

  function refuse(reply: CustomerReply): Exit | undefined {
    if (hasFailedChecks(reply)) track(FCont.CA_BASIC_DETAILS_SAVE_CUSTOMER_END);
    const isUnreadable = reply.end === 'refused' && !reply.meta;
    // A missing code becomes the text 'undefined', which has no entry, so the reply is shown on
    // the form.
    const exit = creationRefusals[String(reply.meta?.code)]?.(reply);
    if (!exit) foot.showRefusal(reply, generalFailure(isUnreadable ? Err.FE_137 : Err.FE_138));
    return exit;
  }

  async function finish(customerId: string, stay: AbortSignal): Promise<Exit | undefined> {
    // If the save fails, the customer stays here. For a new customer accountReply is still unset,
    // so the next press sends saveCustomer again.
    if (!(await profile.saveAnswers(customerId, stay, saving))) return undefined;
    // Only a finished step clears the count; a press after the polling gave up goes on from the
    // old total.
    waits.current.replies = 0;
    dispatch.basicDetailsConsentData(consents);
    return () => openRoute('BusinessDocument', {fromScreen: 'CorrAddressDetails'});
  }

  async function createCustomer(stay: AbortSignal, loader: LoaderSwitch): Promise<Exit | undefined> {
    const reply = await awaitCustomer(stay, loader);
    if (!reply) return undefined;
    const customerId = acceptedCustomerId(reply);
    if (!customerId) return refuse(reply);

    const account = holdsAccount(reply) ? reply.data : undefined;
    // The three values are also written for a new customer, so that nothing from an earlier reply
    // about an existing account stays in the store.
    dispatch.caCustomerId(customerId);
    dispatch.existingAccountDetails(account?.accType ?? '');
    dispatch.isFastagLinked(account?.eligibilityResponse?.isLienAssociated === true);
    // Going on to finish here would store the consents of the current render, which was made
    // before accountReply was set and lacks the closing ones.
    if (account) {
      setAccountReply(reply);
      return undefined;
    }
    loader.show();
    return finish(customerId, stay);
  }

  function onProceedClickHandler() {
    if (!profile.validateData()) return;
    // accountReply is set only after its id was accepted, so an existing account has an id here
    // and isn't created a second time.
    const customerId = accountReply?.data?.customerId;
    void perform((stay, loader) => {
      foot.hideRequestError();
      return customerId ? finish(customerId, stay) : createCustomer(stay, loader);
    });
  }

  return {profile, isBusy, isWaiting, hasOldAccount: !!accountReply, onProceedClickHandler};
}
