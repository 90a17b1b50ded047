import {useRef, useState} from 'react';
import {showToast} from '@/device/toast';
import type {FingerprintPid} from '@/host/KestrovaApp';
import {getNewBioMetricDetectDevice} from '@/host/NewBioMetric';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {getFlowToken} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {useIdentityCapture} from '@/trovik/onboarding/common/capture/useIdentityCapture';
import {useConsents} from '@/trovik/onboarding/common/consents/useConsents';
import {type Check, useForm} from '@/trovik/onboarding/common/form/form';
import {isAadhaarOrVid} from '@/trovik/onboarding/common/identity/aadhaar';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import {identityConsents} from '../identityConsents';
import {saveDocumentStore} from '../stepRequests';
import {useVerification} from '../verification/useVerification';
import {createCustomer, saveKUADetailsAPI} from './kuaRequests';

const fromHere = {fromScreen: 'AadharKUA'};

const checks: Check<{number: string}>[] = [
  ['number', ({number}) => !isAadhaarOrVid(number), text.ENTER_AADHAR_NUMBER_ERROR],
];

export function useAadharKua() {
  const work = useStepWork();
  const inFront = useTimeInFront();
  const form = useForm({number: ''});
  /** The number in the document store. Once there is one, the field is locked, and the finger is asked for. */
  const [savedNumber, setSavedNumber] = useState<string>();
  const [hasCaptureFailed, setCaptureFailed] = useState(false);
  /** The bank has accepted a finger, and refused nothing since. The steps after it can be repeated without another. */
  const hasFinger = useRef(false);
  /**
   * The last wait for the verdict on that finger was in vain, though the bank has answered each time. The next tap asks
   * once, and takes another finger if there is still no verdict.
   */
  const isUndecided = useRef(false);
  const consents = useConsents({...identityConsents, groups: [text.CONSENT_TYPE_KUA]});

  useOnFirstShow(() => work(consents.load));

  const verifyNumber = useSingleRun(async () => {
    if (!form.passes(checks)) return;
    const {number} = form.values();
    if (!(await work(() => saveDocumentStore({docType: text.AADHAAR, docNumber: number})))) return;
    form.edit({number});
    setSavedNumber(number);
  });

  const goOn = useSingleRun(async () => {
    if (await work(createCustomer)) openRoute('profileDetails', fromHere);
  });

  const verification = useVerification({
    type: 'kua',
    firstPause: 0,
    pause: 2000,
    sharesCount: true,
    questions: ['aadhaarpopup'],
    onPassed: goOn,
    onFailed() {
      showToast(text.APPLICATION_CANCELLED);
      openRoute('Dashboard', fromHere);
    },
    onStillPending() {
      if (!isUndecided.current) showToast(text.ERROR_OCCURED);
    },
  });

  /**
   * Sends a finger, if there is a new one, and waits for the verdict. One at a time: while a tap asks about an earlier
   * finger, the reader may still report another.
   */
  const checkFinger = useSingleRun(async (finger?: {number: string; pid: FingerprintPid}) => {
    if (finger) {
      const {number, pid} = finger;
      const isSaved = await work(
        async stay => (await consents.save()) && !stay.aborted && saveKUADetailsAPI(number, pid),
      );
      if (!isSaved) return;
      isUndecided.current = false;
    }
    const end = await verification.wait();
    hasFinger.current = end !== 'failed' && end !== 'unusable';
    isUndecided.current = end === 'pending';
  });

  const capture = useIdentityCapture({
    finger: {
      event: text.KUA_BIOMETRIC_EMITTER_INFO,
      onReport({consentGiven}) {
        dispatch.consentInitiated(!!consentGiven);
        setCaptureFailed(false);
      },
      onCapture(pid, {aadharNumber}) {
        // A box may have been unticked while the reader waited.
        if (savedNumber && consents.passes()) void checkFinger({number: aadharNumber ?? savedNumber, pid});
      },
      onFailure: () => setCaptureFailed(true),
    },
  });

  const takeFinger = useSingleRun(async () => {
    const stay = inFront();
    if (!savedNumber || !consents.passes()) return;
    if (hasFinger.current) {
      const wasUndecided = isUndecided.current;
      await checkFinger();
      if (!wasUndecided || !isUndecided.current) return;
    }
    if (!(await requireLocationServices()) || stay.aborted) return;
    const {appType} = currentApplication();
    capture.captureFingerprint(() => getNewBioMetricDetectDevice(savedNumber, true, appType, getFlowToken()));
  });

  return {
    form,
    isSaved: !!savedNumber,
    consents,
    deviceMessage: hasCaptureFailed ? capture.deviceMessage : '',
    verification,
    verifyNumber,
    takeFinger,
  };
}
