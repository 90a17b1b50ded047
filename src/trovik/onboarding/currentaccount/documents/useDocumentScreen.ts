import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {dispatch} from '@/trovik/core/state/store';
import {documentType} from '@/trovik/onboarding/common/identity/aadhaar';
import {saveConsents} from '../common/consents/saveConsents';
import {useConsentAnswers} from '../common/consents/useConsentAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {failureFromContent} from '../common/content/failureFromContent';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {saveDocument, savePromotorDetails} from './documentRequests';

const PAN = /^[A-Z]{5}\d{4}[A-Z]$/;
const AADHAAR_OR_VID = /^(\d{12}|\d{16})$/;

const invalidPromoter: unknown[] = [Err.Err_103, Err.Err_104, Err.Err_105, Err.Err_106];

const consentEvents = {
  start: FCont.CA_DOCUMENT_SCREEN_SAVE_CONSENT_START,
  success: FCont.CA_DOCUMENT_SCREEN_SAVE_CONSENT_END,
};

const textOf = (errorId: string) => errorPrismicValue(Cont.documentScreenError, errorId);
const failureOf = (errorId: string, code: string) =>
  failureFromContent(Cont.documentScreenError, errorId, code);

export function useDocumentScreen(mobileNumber: string) {
  const {run, isBusy} = useStep();
  const consents = useConsentAnswers(useConsentGroup(Cont.aadharScreen));
  const [pan, setPan] = useState('');
  const [aadhaar, setAadhaar] = useState('');
  const [panError, setPanError] = useState<string>();
  const [aadhaarError, setAadhaarError] = useState<string>();
  const [promoter, setPromoter] = useState<'recorded' | 'refused'>();
  const [promoterError, setPromoterError] = useState<string>();
  const {code, setCode} = consents;

  /** Sets the code, and returns the text that goes with it. */
  function failed(failureCode: string) {
    setCode(failureCode);
    return textOf(Cont.somethingWentWrong);
  }

  async function recordPromoter(): Promise<boolean> {
    consents.setFailure(undefined);
    const reply = await savePromotorDetails();
    const {meta} = reply;
    const isRefused = String(meta?.status) === '1';
    if (isAnswered(reply) && !isRefused) {
      setPromoter('recorded');
      return true;
    }
    if (isRefused) setPromoter('refused');
    if (invalidPromoter.includes(meta?.code)) setPromoterError(textOf(Cont.InvalidUserDataError));
    else if (meta?.description) consents.setFailure({message: meta.description});
    else consents.setFailure(failureOf(Cont.genericError, Err.FE_114));
    return false;
  }

  useOnFirstShow(() => run(recordPromoter));

  function validateData(): boolean {
    if (!PAN.test(pan)) setPanError(Cont.ENTER_PAN_ERROR);
    else if (!AADHAAR_OR_VID.test(aadhaar)) setAadhaarError(Cont.ENTER_AADHAR_ERROR);
    else return consents.passes();
    return false;
  }

  async function savePan(stay: AbortSignal): Promise<boolean> {
    const {docId, reason} = await saveDocument(Cont.PAN, pan, mobileNumber);
    if (docId && !stay.aborted) dispatch.savePanRecords({panNo: pan.slice(-4), panDocNo: docId});
    setPanError(docId ? undefined : reason || failed(Err.FE_115));
    return !!docId;
  }

  async function saveAadhaar(stay: AbortSignal): Promise<boolean> {
    const type = documentType(aadhaar);
    const {docId, meta, reason} = await saveDocument(type, aadhaar, mobileNumber);
    if (docId && !stay.aborted) dispatch.saveAadhaarRecords({type, aadharDocNo: docId});
    if (meta?.status === 1 && meta.code === Err.E_1003) setAadhaarError(textOf(Cont.invalidAadharError));
    else setAadhaarError(docId ? undefined : reason || failed(Err.FE_116));
    return !!docId;
  }

  async function saveAnswers(): Promise<boolean> {
    const isSaved =
      (await saveConsents(consents.list, consents.answers, consentEvents, mobileNumber)) === 'accepted';
    if (!isSaved) consents.setFailure(failureOf(Cont.consentError, Err.FE_117));
    return isSaved;
  }

  /** Sends all three even if one fails, so that one press shows all that is wrong. */
  async function saveAll(stay: AbortSignal): Promise<boolean> {
    setPanError(undefined);
    setAadhaarError(undefined);
    let isSaved = true;
    for (const save of [savePan, saveAadhaar, saveAnswers]) {
      if (stay.aborted || !(await save(stay))) isSaved = false;
    }
    return isSaved;
  }

  return {
    pan,
    aadhaar,
    panError,
    aadhaarError,
    promoterError,
    consents,
    code,
    /** False after the promoter was refused. */
    mayProceed: !isBusy && promoter !== 'refused',
    enterPan(text: string) {
      setPan(text);
      setPanError(undefined);
      setCode(undefined);
    },
    enterAadhaar(text: string) {
      setAadhaar(text);
      setAadhaarError(undefined);
      setCode(undefined);
    },
    async onProceedClickHandler() {
      const isRecorded = promoter === 'recorded' || (await run(recordPromoter));
      if (!isRecorded || !validateData() || !(await run(saveAll))) return;
      track(FCont.CA_DOCUMENT_SCREEN_SAVE_PROMOTOR_DETAILS_END);
      openRoute('PanAadharCheck');
    },
  };
}
