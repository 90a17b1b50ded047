/*
 * Runs the business document step: it keeps the account type, the documents, the lists and the
 * popup, and gives the screen the handlers that change them. The first show may start a lookup of
 * documents; later each verify press sends one document and applies what afterVerdict makes of the
 * answer. Proceeding saves the account type, then the consents, and then opens the next screen.
 * Requests run inside `perform`, and their functions return an exit to leave by or undefined to
 * stay.
 */
import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useScreenState} from '@/shared/hooks/useScreenState';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {OnboardingType} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {noAnswers} from '../common/consents/answers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {withoutConsents} from '../common/consents/withoutConsents';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {saveOnboardingType} from '../common/details/detailRequests';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {afterVerdict, type DocumentState, type Message} from './afterVerdict';
import {blank, type DocumentIndex, pairOf, withFields} from './documentPair';
import {fetchGstUdyamDetails, verifyDoc} from './documentRequests';

const typeEvents = {
  start: FCont.CA_BUSINESS_DOCUMENT_ONBTYPE_SAVE_START,
  success: FCont.CA_BUSINESS_DOCUMENT_ONBTYPE_SAVE_END,
};
const consentEvents = {
  start: FCont.CA_BUSINESS_DOC_SCRN_SAVE_CONSENT_START,
  success: FCont.CA_BUSINESS_DOC_SCRN_SAVE_CONSENT_END,
};

const textOf = (errorId: string) => errorPrismicValue(Cont.businessDocScreenError, errorId);

export function useBusinessDocument() {
  const {perform, isBusy} = useDetailStep();
  const {caSolePropFlag, caIndividualFlag} = useAppState('caOnbFlowFlags');
  const pan = useAppState('caBiometricPAN');
  // Needs both the flag and a PAN known to be linked, so a missing PAN counts as not linked.
  const mayBeSoleProp = caSolePropFlag && pan?.aadhaarLinked === true;
  const [onbType, setOnbType] = useState<OnboardingType>(mayBeSoleProp ? Cont.soleProp : Cont.individual);
  const [lists, setLists] = useState<{types: string[]; reasons: string[]}>({types: [], reasons: []});
  // Exhaustion is taken over from the app state, so the documents start out locked if it was
  // stored there before. The failures and mismatches start at 0.
  const [state, change, latest] = useScreenState<DocumentState>({
    documents: [blank, blank],
    mismatches: 0,
    isExhausted: useAppState('caVerificationExhaust'),
  });
  const {documents, isExhausted, reason} = state;
  const [popup, setPopup] = useState<{message: string; endsOpening?: boolean}>();
  // Merges into `latest()` rather than `documents`, so a change made by a handler of an older
  // render doesn't bring old entries back.
  const pair = pairOf(documents, (index, fields) =>
    change({documents: withFields(latest().documents, index, fields)}),
  );
  const isSoleProp = onbType === Cont.soleProp;

  // Two verified documents are locked, so the consent that is added with them never disappears again.
  const solePropConsents = withoutConsents(
    useConsentGroup(Cont.businessDocumentScreen),
    !pair.areVerified && Cont.Sole_proprietor_Consent,
  );
  // Both consent groups are read on every render, whichever type is chosen, because hooks can't be
  // called conditionally.
  const individualConsents = useConsentGroup(Cont.consentIndividualOnBusinessDoc);
  const foot = useStepFoot(isSoleProp ? solePropConsents : individualConsents);

  // Without a `docType` the placeholder is replaced by itself, which leaves the text as it is.
  const showPopup = ({errorId, docType = Cont.DocumentName, endsOpening}: Message) =>
    setPopup({message: textOf(errorId).replace(Cont.DocumentName, docType), endsOpening});

  async function findDocuments(): Promise<Exit | undefined> {
    const found = await fetchGstUdyamDetails();
    if (found === 'barred') return toFailure(Cont.BLACKLIST);
    if (found === 'failed') return toFailure(Err.FE_179);
    // A faulty GST rules out the sole proprietor only where an individual's account is possible.
    // The function still goes on, so a verified GST and the lists are taken over as well.
    if (found.hasFaultyGst && caIndividualFlag) {
      change({isExhausted: true});
      setOnbType(Cont.individual);
    }
    // If no GST was found, the step goes on only where an individual's account can be opened
    // instead.
    if (found.gstNumber) pair.takeGst(found.gstNumber);
    else if (!caIndividualFlag) return toFailure(Cont.stopSolepropJourney);
    if (!found.reasons) return toFailure(Err.FE_179);
    setLists({types: found.types, reasons: found.reasons});
  }

  // Without the sole proprietor flag there is nothing to look up. With the flag but an unlinked
  // PAN, the lookup still runs if an individual's account is possible; if it isn't, no account
  // type is left and the popup ends the opening.
  useOnFirstShow(() => {
    if (!caSolePropFlag) return;
    if (mayBeSoleProp || caIndividualFlag) void perform(findDocuments);
    else showPopup({errorId: Cont.PAN_AADHAAR_LINKAGE_MSG, endsOpening: true});
  });

  function onOnbOptionChoose(wanted: OnboardingType) {
    // Runs even if the choice is then turned down, so answers given for one type don't count for
    // the other.
    foot.consents.change(noAnswers);
    // A choice that is turned down leaves the former type in place. For a sole proprietor, the
    // popup names the PAN link if the flag is on, since then only the link can be missing.
    if (wanted === Cont.soleProp ? mayBeSoleProp : caIndividualFlag) setOnbType(wanted);
    else if (wanted === Cont.individual) showPopup({errorId: Cont.noIndividualJourney});
    else showPopup({errorId: caSolePropFlag ? Cont.PAN_AADHAAR_LINKAGE_MSG : Cont.noSolepropJourney});
  }

  function onDocVerifyBtnPress(index: DocumentIndex) {
    // A malformed number gets an error at its field and isn't sent, so it costs no try.
    if (!pair.checkNumber(index)) return;
    void perform(async stay => {
      const {docType, docNumber} = documents[index];
      const sent = {docType, docNumber: docNumber.trim()};
      const verdict = await verifyDoc(String(index + 1), sent);
      // After an abort the verdict is dropped, with no change of state, no popup and no exit.
      if (stay.aborted) return undefined;
      // The state is read anew because it may have changed during the request. `failure` and
      // `message` are split off so that only fields of the state reach `change`; for a barred
      // customer that is an empty object.
      const {failure, message, ...changes} = afterVerdict(latest(), {index, sent, verdict, caIndividualFlag});
      change(changes);
      if (message) showPopup(message);
      if (changes.isExhausted) dispatch.caVerificationExhaust(true);
      return failure ? toFailure(failure) : undefined;
    });
  }

  // The app state is written only after both requests have succeeded, so a failure on the way
  // leaves the earlier account type and documents there.
  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    // The reason goes out only for a sole proprietor. One chosen before a switch to an
    // individual's account is sent as an empty string.
    const reply = await saveOnboardingType(
      {onbType, busDocAddressMismatchReason: (isSoleProp && reason?.chosen) || ''},
      typeEvents,
    );
    if (reply.end !== 'accepted') return toFailure(Err.FE_181);
    if (!(await foot.saveConsents(stay, consentEvents, Err.FE_180))) return undefined;
    dispatch.caOnbType(onbType);
    if (isSoleProp)
      dispatch.caBusinessDocument(documents.map(({docType, docNumber}) => ({docType, docNumber})));
    // Returned rather than called, so leaving the screen is up to `perform`.
    return () => openRoute('CorrAddressDetails');
  }

  function onProceedClickHandler() {
    // The first unmet condition is the one reported. An undefined reason means that none was asked
    // for and doesn't block, while an empty one was asked for and is still open.
    if (isSoleProp && !pair.areVerified) showPopup({errorId: Cont.SolePropDocumentErr});
    else if (isSoleProp && reason?.chosen === '')
      change({reason: {chosen: '', error: textOf(Cont.MisMatchDropDownErr)}});
    else if (foot.consents.passes()) void perform(save);
  }

  return {
    isBusy,
    isSoleProp,
    isExhausted,
    pair,
    lists,
    reason,
    foot,
    popup,
    closePopup: () => setPopup(undefined),
    // Replaces the whole reason, which also removes an error shown for an open one.
    chooseReason: (chosen: string) => change({reason: {chosen}}),
    onOnbOptionChoose,
    onDocVerifyBtnPress,
    onProceedClickHandler,
  };
}
