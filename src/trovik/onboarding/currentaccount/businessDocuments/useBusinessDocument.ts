import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {OnboardingType} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {noAnswers} from '../common/consents/answers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {saveOnboardingType} from '../common/details/detailRequests';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import {withoutConsents} from '../common/details/withoutConsents';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {fetchGstUdyamDetails, type Verdict, verifyDoc} from './documentRequests';
import {type DocumentIndex, useDocumentPair} from './useDocumentPair';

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
  const mayBeSoleProp = caSolePropFlag && pan?.aadhaarLinked === true;
  const [onbType, setOnbType] = useState<OnboardingType>(mayBeSoleProp ? Cont.soleProp : Cont.individual);
  const [isExhausted, setExhausted] = useState(useAppState('caVerificationExhaust'));
  const [lists, setLists] = useState<{types: string[]; reasons: string[]}>({types: [], reasons: []});
  /** The reason for another address. Asked once a document has been verified whose address isn't the shop's. */
  const [reason, setReason] = useState<{chosen: string; error?: string}>();
  const [popup, setPopup] = useState<{message: string; endsOpening?: boolean}>();
  const pair = useDocumentPair();
  const isSoleProp = onbType === Cont.soleProp;

  // Two verified documents are locked, so the consent that is added with them never disappears again.
  const solePropConsents = withoutConsents(
    useConsentGroup(Cont.businessDocumentScreen),
    !pair.areVerified && Cont.Sole_proprietor_Consent,
  );
  const individualConsents = useConsentGroup(Cont.consentIndividualOnBusinessDoc);
  const foot = useStepFoot(isSoleProp ? solePropConsents : individualConsents);

  const showPopup = (errorId: string): undefined => void setPopup({message: textOf(errorId)});
  const showFinalPopup = (errorId: string): undefined =>
    void setPopup({message: textOf(errorId), endsOpening: true});

  async function findDocuments(): Promise<Exit | undefined> {
    const found = await fetchGstUdyamDetails();
    if (found === 'barred') return toFailure(Cont.BLACKLIST);
    if (found === 'failed') return toFailure(Err.FE_179);
    if (found.hasFaultyGst && caIndividualFlag) {
      setExhausted(true);
      setOnbType(Cont.individual);
    }
    if (found.gstNumber) pair.takeGst(found.gstNumber);
    else if (!caIndividualFlag) return toFailure(Cont.stopSolepropJourney);
    if (!found.reasons) return toFailure(Err.FE_179);
    setLists({types: found.types, reasons: found.reasons});
  }

  useOnFirstShow(() => {
    if (!caSolePropFlag) return;
    if (mayBeSoleProp || caIndividualFlag) void perform(findDocuments);
    else showFinalPopup(Cont.PAN_AADHAAR_LINKAGE_MSG);
  });

  function onOnbOptionChoose(wanted: OnboardingType) {
    foot.consents.change(noAnswers);
    if (wanted === Cont.soleProp ? mayBeSoleProp : caIndividualFlag) setOnbType(wanted);
    else if (wanted === Cont.individual) showPopup(Cont.noIndividualJourney);
    else showPopup(caSolePropFlag ? Cont.PAN_AADHAAR_LINKAGE_MSG : Cont.noSolepropJourney);
  }

  function docVerificationfail(index: DocumentIndex, errorId: string): Exit | undefined {
    if (pair.countFailure(index)) {
      setPopup({message: textOf(errorId).replace(Cont.DocumentName, pair.documents[index].docType)});
      return undefined;
    }
    if (!caIndividualFlag) return toFailure(Cont.stopSolepropJourney);
    setExhausted(true);
    dispatch.caVerificationExhaust(true);
    return showPopup(Cont.docVerificationExhaust);
  }

  function applyVerdict(verdict: Verdict, index: DocumentIndex, sentNumber: string): Exit | undefined {
    switch (verdict.end) {
      case 'verified':
        pair.markVerified(index, sentNumber);
        if (verdict.hasOtherAddress) setReason(asked => asked ?? {chosen: ''});
        return undefined;
      case 'unverified':
        return docVerificationfail(index, verdict.errorId);
      case 'mismatch':
        return pair.countMismatch() ? showPopup(verdict.errorId) : showFinalPopup(Cont.docMisMatchExhaust);
      case 'barred':
        return toFailure(Cont.BLACKLIST);
      case 'failed':
        return showPopup(Cont.docDefaultExhaust);
    }
  }

  function onDocVerifyBtnPress(index: DocumentIndex) {
    if (!pair.checkNumber(index)) return;
    void perform(async stay => {
      const sent = pair.documents[index];
      const verdict = await verifyDoc(String(index + 1), sent);
      return stay.aborted ? undefined : applyVerdict(verdict, index, sent.docNumber);
    });
  }

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    const reply = await saveOnboardingType(
      {onbType, busDocAddressMismatchReason: (isSoleProp && reason?.chosen) || ''},
      typeEvents,
    );
    if (reply.end !== 'accepted') return toFailure(Err.FE_181);
    if (!(await foot.saveAnswers(stay, consentEvents, Err.FE_180))) return undefined;
    dispatch.caOnbType(onbType);
    if (isSoleProp)
      dispatch.caBusinessDocument(pair.documents.map(({docType, docNumber}) => ({docType, docNumber})));
    return () => openRoute('CorrAddressDetails');
  }

  function onProceedClickHandler() {
    if (isSoleProp && !pair.areVerified) showPopup(Cont.SolePropDocumentErr);
    else if (isSoleProp && reason?.chosen === '')
      setReason({chosen: '', error: textOf(Cont.MisMatchDropDownErr)});
    else if (foot.checkConsents()) void perform(save);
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
    chooseReason: (chosen: string) => setReason({chosen}),
    onOnbOptionChoose,
    onDocVerifyBtnPress,
    onProceedClickHandler,
  };
}
