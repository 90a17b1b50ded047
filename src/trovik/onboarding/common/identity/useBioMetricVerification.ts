import {useEffect, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {getNewBioMetricDetectDevice} from '@/host/NewBioMetric';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {setCliplBoard} from '@/shared/ui/setCliplBoard';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {hasId} from '@/trovik/core/requests/parallelRequests';
import {getFlowToken} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type AppType, finalalizePhoneState} from '../application/applicationRequests';
import type {OnboardingAppState} from '../application/applicationState';
import {useFixedDeclarations} from '../authentication/useFixedDeclarations';
import type {Capture} from '../capture/capture';
import {checkfaceAuthAppInstallation, initiateKUAFaceAuthSession} from '../capture/faceCapture';
import {useIdentityCapture} from '../capture/useIdentityCapture';
import {isAadhaarOrVid} from './aadhaar';
import {boxesOf, type Ticks} from './declarations';
import {
  type AcceptedCapture,
  awaitVerdict,
  getKUAConsent,
  getPRMCustomerDetails,
  hasConsented,
  type IdentityClaim,
  sendAadhaarDoc,
} from './identityCheck';

export interface BioMetricVerificationProps {
  appType: AppType;
  /** Logged when the number has passed its checks, and when a finger has been captured. */
  events: {number: string; finger: string};
  /** Called when the identity was saved as the customer's details. */
  onCustomerSaved?: (details: {customerId?: string}) => void;
  /** Opens the next step. The loader is off by then. */
  onVerified: (state: OnboardingAppState) => void;
  /** Leaves the flow. Called when the user has read why the application can't continue. */
  onBlacklisted: () => void;
}

/** The states of an application whose customer details are saved. */
const detailsSaved = ['7002', '5003'];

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

const areDetailsSaved = ({appState = ''}: OnboardingAppState) => detailsSaved.includes(appState);

/** How far a check has come, so that the next attempt can continue from there. */
interface CheckProgress {
  accepted?: AcceptedCapture;
  /** The last wait for the verdict on `accepted` was in vain, though the bank has answered each time. */
  isUndecided?: boolean;
  /** The number whose details have been sent. */
  sentNumber?: string;
}

/** Saves an accepted identity as the customer's details. Returns the application's state if the next step may open. */
async function saveIdentity(
  {appType, onCustomerSaved}: BioMetricVerificationProps,
  check: CheckProgress,
  {number, identity}: AcceptedCapture,
): Promise<OnboardingAppState | undefined> {
  // If a reply has no data, `requestOrTell` returns only an id.
  if (Object.keys(identity).every(key => key === 'id')) {
    check.accepted = undefined;
    onErrorHandler({message2: MessageConst.KUA_TECHNICAL_ERROR});
    return undefined;
  }
  check.sentNumber = number;
  const saving = await getPRMCustomerDetails(appType, identity);
  if (saving.end !== 'accepted') {
    if (saving.end !== 'lost') check.accepted = undefined;
    return undefined;
  }
  onCustomerSaved?.(saving.value);

  const state = await finalalizePhoneState(appType);
  if (!state || areDetailsSaved(state)) return state;
  onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
  return undefined;
}

/**
 * Checks the identity and saves the details that the check returns. Returns the application's state if the next step
 * may open. `claim` is missing if the bank has already accepted one. If a whole wait for the verdict on that was in
 * vain, the bank is asked only once, and "undecided" means that another capture is needed.
 */
async function verify(
  props: BioMetricVerificationProps,
  check: CheckProgress,
  claim: IdentityClaim | undefined,
  ticks: Ticks,
  life: AbortSignal,
): Promise<OnboardingAppState | 'undecided' | undefined> {
  const {appType, onBlacklisted} = props;
  const {onBoardData} = store.getState();
  if (!onBoardData || !hasId(onBoardData.appId)) return undefined;
  const number = claim?.number ?? check.accepted?.number ?? '';
  if (!(await getKUAConsent(appType, number, ticks))) return undefined;
  if (check.sentNumber === number) {
    // The details may have been saved although the answer was lost. The application would then not pass a second check.
    const state = await finalalizePhoneState(appType);
    if (!state || areDetailsSaved(state)) return state;
  }
  if (claim) {
    const accepted = await sendAadhaarDoc(claim);
    // If the bank refuses another capture for the same number, it may still decide about the earlier one.
    if (!accepted && check.accepted?.number === number) return undefined;
    check.accepted = accepted;
    check.isUndecided = false;
  }
  const {accepted, isUndecided} = check;
  const verdict = accepted && (await awaitVerdict(appType, accepted, life, isUndecided ? 1 : undefined));
  check.isUndecided = verdict?.end === 'undecided';
  if (!verdict) return undefined;
  if (isUndecided && check.isUndecided) return 'undecided';
  track(EventConst.RKYC_PRM_INITIATE_CUSTOMER_DETAILS);
  if (verdict.end !== 'accepted') {
    if (verdict.end !== 'undecided') check.accepted = undefined;
    onErrorHandler({
      message2: verdict.message,
      callbackfn: verdict.end === 'error_blacklist' ? onBlacklisted : undefined,
    });
    return undefined;
  }
  return saveIdentity(props, check, accepted);
}

export function useBioMetricVerification(props: BioMetricVerificationProps) {
  const {appType, events, onVerified} = props;
  const life = useLifetime();
  const check = useRef<CheckProgress>({});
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

  const checkIdentity = useSingleRun(async (claim?: IdentityClaim) => {
    const state = await underLoader(() => verify(props, check.current, claim, ticks, life));
    if (life.aborted) return false;
    if (state && state !== 'undecided') onVerified(state);
    // A success mark can't be pressed, so it would prevent the next attempt.
    else clearSuccessMarks();
    return state === 'undecided';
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
        const captured = aadharNumber ?? number;
        void checkIdentity({appType, number: captured, capture: {by: 'BIOMETRIC_AUTHENTICATION', pid}});
      },
      onFailure: () => showDeviceMessage(true),
    },
    face: {
      event: 'sendPromoterFaceAuthKUAInformation',
      onCapture(pid) {
        const captured = pid.aadharNumber ?? number;
        setNumber(captured);
        if (!isDeclared()) return;
        void checkIdentity({appType, number: captured, capture: {by: 'FACE_AUTHENTICATION', pid}});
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
    if (check.current.accepted?.number === number && !(await checkIdentity())) return;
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
