import {useEffect, useState} from 'react';
import {AppState} from 'react-native';
import {getNewBioMetricDetectDevice} from '@/host/NewBioMetric';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {setCliplBoard} from '@/shared/ui/setCliplBoard';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {getFlowToken} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {EventConst} from '@/trovik/texts/EventConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import type {OnboardingAppState} from '../application/applicationState';
import {useFixedDeclarations} from '../authentication/useFixedDeclarations';
import type {Capture} from '../capture/capture';
import {checkfaceAuthAppInstallation, initiateKUAFaceAuthSession} from '../capture/faceCapture';
import {useIdentityCapture} from '../capture/useIdentityCapture';
import {isAadhaarOrVid} from './aadhaar';
import {createVerification, type VerificationRules} from './createVerification';
import {boxesOf, type Ticks} from './declarations';
import {hasConsented} from './identityCheck';

export interface BioMetricVerificationProps extends VerificationRules {
  /** Logged when the number has passed its checks, and when a finger has been captured. */
  events: {number: string; finger: string};
  /** Opens the next step. The loader is off by then. */
  onVerified: (state: OnboardingAppState) => void;
}

/** Whether it is an Aadhaar number or a virtual ID. If not, the user is told. */
function isValid(number: string): boolean {
  if (isAadhaarOrVid(number)) return true;
  track(
    /^\d+$/.test(number)
      ? EventConst.Trovik_KUA_Invalid_AadharNum_Error
      : EventConst.Trovik_KUA_Empty_AadharNum_Error,
  );
  onErrorHandler({message2: OnboardingConst.ENTER_AADHAR_NUMBER_ERROR});
  return false;
}

function clearSuccessMarks(): void {
  dispatch.biometricSuccessful(false);
  dispatch.faceAuthSuccessful(false);
}

export function useBioMetricVerification(props: BioMetricVerificationProps) {
  const {appType, events, onVerified} = props;
  const life = useLifetime();
  const [verification] = useState(() => createVerification(props, life));
  const boxes = boxesOf(appType);
  const declarations = useFixedDeclarations(boxes);
  const ticks: Ticks = Object.fromEntries(boxes.map(row => [row.box, declarations.isTicked(row)]));
  const [number, setNumber] = useState('');
  const [isDeviceMessageShown, showDeviceMessage] = useState(false);

  useEffect(() => {
    clearSuccessMarks();
    const appState = AppState.addEventListener('change', state => {
      if (state === 'active') void setCliplBoard();
    });
    return () => appState.remove();
  }, []);

  function isDeclared(): boolean {
    if (!declarations.isComplete) track(EventConst.Trovik_KUA_Consent_Declaration_Error);
    return declarations.passes();
  }

  const checkIdentity = useSingleRun(async (claimedNumber: string, capture?: Capture) => {
    const attempt = await underLoader(() => verification.attempt(claimedNumber, ticks, capture));
    if (life.aborted) return undefined;
    if (attempt?.end === 'passed') onVerified(attempt.state);
    // A success mark can't be pressed, so it would prevent the next attempt.
    else clearSuccessMarks();
    return attempt?.end;
  });

  // The boxes can be unticked while the reader or the camera waits, so they are checked again after a capture.
  const capture = useIdentityCapture({
    finger: {
      event: 'sendInformation',
      onReport({consentGiven}) {
        track(events.finger);
        dispatch.consentInitiated(!!consentGiven);
        showDeviceMessage(false);
      },
      onCapture(pid, {aadharNumber}) {
        if (!isDeclared()) return;
        void checkIdentity(aadharNumber ?? number, {by: 'BIOMETRIC_AUTHENTICATION', pid});
      },
      onFailure: () => showDeviceMessage(true),
    },
    face: {
      event: 'sendPromoterFaceAuthKUAInformation',
      onCapture(pid) {
        const captured = pid.aadharNumber ?? number;
        setNumber(captured);
        if (!isDeclared()) return;
        void checkIdentity(captured, {by: 'FACE_AUTHENTICATION', pid});
      },
      offerApp: checkfaceAuthAppInstallation,
    },
  });

  const onProceedClickHandler = async (by: Capture['by']) => {
    const isFace = by === 'FACE_AUTHENTICATION';
    track(
      isFace
        ? EventConst.TrovikOnboarding_Pg4AadhaarVerification_Face_Auth_Scanner
        : EventConst.TrovikOnboarding_Pg4AadhaarVerification_Biometric_Scanner,
    );
    dispatch.savePromoterAuthenticationType(by);
    if (!isDeclared() || !isValid(number)) return;
    track(events.number);
    // The bank may still decide about an accepted capture, so another one is taken only if it doesn't.
    if (verification.hasAccepted(number) && (await checkIdentity(number)) !== 'undecided') return;
    if (isFace) {
      void capture.captureFace(() => initiateKUAFaceAuthSession(number));
    } else {
      const consentGiven = hasConsented(appType, ticks);
      showDeviceMessage(true);
      capture.captureFingerprint(() =>
        getNewBioMetricDetectDevice(number, consentGiven, appType, getFlowToken()),
      );
    }
  };

  return {
    declarations,
    number,
    enterNumber(text: string) {
      const digits = regexOnlyNumbers(text);
      setNumber(digits);
      dispatch.saveAadhaar(digits);
      showDeviceMessage(number.length >= 11);
    },
    deviceMessage: isDeviceMessageShown ? capture.deviceMessage : '',
    faceError: capture.faceError,
    onProceedClickHandler,
  };
}
