import {useRef, useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {postConsents} from '../common/consents/saveConsents';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import type {CaReply} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import type {Exit} from '../common/steps/exits';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import type {Failure} from '../common/widgets/ErrorLines';
import {markRefunded} from '../fee/shownQrCodes';
import {AUA} from './captureKinds';
import {callRefund} from './captureRequests';
import {useCapture} from './useCapture';

const failureOf = (code: string, errorId: string) => failureFromContent(AUA.errorGroup, errorId, code);

const saveConsent = () =>
  postConsents(
    [
      {
        mobileNumber: applicant().mobileNumber,
        consentType: Cont.CONSENT_AUA,
        consentMode: Cont.CHECKBOX,
        consent: true,
      },
    ],
    {start: FCont.CA_FINAL_BIOMETRIC_SAVE_CONSENT_START, success: FCont.CA_FINAL_BIOMETRIC_SAVE_CONSENT_END},
  );

export function useFinalBiometric() {
  const {run, isBusy} = useStep();
  const {caChargingFlag, caChargingBeforeAuaFlag} = useAppState('caOnbFlowFlags');
  const consent = useConsentGroup(Cont.auaScreen).find(({consentId}) => consentId === Cont.CONSENT_AUA);
  const [isTicked, setTicked] = useState(false);
  const [consentError, setConsentError] = useState<Failure>();
  const [refundMessage, setRefundMessage] = useState<Failure>();
  const attempts = useRef(0);

  /** A post without a reply counts as a failed attempt too. */
  async function afterPost(reply: CaReply): Promise<Exit | undefined> {
    if (reply.end === 'accepted')
      return () => openRoute('AccountStatusScreen', {fromScreen: 'FinalBiometric'});
    attempts.current += 1;
    if (attempts.current <= Cont.maxAuaLimit || !caChargingFlag || !caChargingBeforeAuaFlag) return undefined;
    const {appId} = applicant();
    const refund = await callRefund();
    if (refund.end === 'accepted') markRefunded(appId);
    return () => setRefundMessage(failureOf(refund.end === 'lost' ? Err.FE_176 : Err.FE_175, Cont.refundMsg));
  }

  const mayCapture = isTicked && !consentError;
  // The reader may report long after the tap, when the consent has already been taken back.
  const step = useCapture(AUA, {takesResults: mayCapture && !isBusy && !refundMessage, afterPost});

  async function toggleConsent() {
    if (isBusy) return;
    setTicked(!isTicked);
    setConsentError(undefined);
    step.clearErrors();
    const outcome = isTicked ? undefined : await run(saveConsent);
    if (outcome && outcome !== 'accepted')
      setConsentError(failureOf(outcome === 'refused' ? Err.FE_165 : Err.FE_166, Cont.consentError));
  }

  async function captureFinger() {
    if (isBusy) return;
    if (mayCapture) return step.captureFinger();
    step.clearErrors();
    setConsentError({message: Cont.CONSENT_AUG_ERR_MSG});
  }

  function captureFace() {
    if (isBusy) return;
    if (mayCapture) step.captureFace();
    else setConsentError({...consentError, message: Cont.CONSENT_AUG_ERR_MSG});
  }

  return {
    step: {...step, captureFinger, captureFace},
    consentText: consent?.consentText ?? '',
    isTicked,
    consentError,
    toggleConsent,
    refundMessage,
  };
}
