import {useEffect, useState} from 'react';
import {AppState} from 'react-native';
import {getNewBioMetricDetectDevice} from '../../../../host/NewBioMetric';
import {useLifetime} from '../../../../shared/hooks/useLifetime';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {setCliplBoard} from '../../../../shared/ui/setCliplBoard';
import {openRoute} from '../../../core/navigation/openRoute';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {underLoader} from '../../../core/overlays/underLoader';
import {getCustomerToken, getJwtToken} from '../../../core/session';
import {dispatch, store} from '../../../core/state/store';
import {track} from '../../../core/track';
import {regexOnlyNumbers} from '../../../core/validators';
import {EventConst} from '../../../texts/EventConst';
import {MessageConst} from '../../../texts/MessageConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {type AppType, finalalizePhoneState} from '../application/applicationRequests';
import type {OnboardingAppState} from '../application/applicationState';
import type {Capture} from '../capture/capture';
import {checkfaceAuthAppInstallation, initiateKUAFaceAuthSession} from '../capture/faceCapture';
import {useIdentityCapture, useResultGuard} from '../capture/useIdentityCapture';
import {isAadhaarOrVid} from './aadhaar';
import {type Declaration, isComplete, type Ticks} from './declarations';
import {
  getKUAConsent,
  getPRMCustomerDetails,
  hasConsented,
  type KuaReply,
  sendAadhaarDoc,
} from './identityCheck';

export interface BioMetricVerificationProps {
  appType: AppType;
  /** Handed on to the step that follows a retailer's identity check. */
  incomeResult?: unknown;
}

const isPanMandatory = ({documents}: OnboardingAppState) =>
  documents?.filter(({docType}) => docType === 'AADHAAR').at(-1)?.docAuxiliaryInfo?.PAN_MANDATORY ?? false;

export function useBioMetricVerification({appType, incomeResult}: BioMetricVerificationProps) {
  const isAgent = appType === 'PRM';
  const life = useLifetime();
  const mayTakeResult = useResultGuard();
  const [ticks, setTicks] = useState<Ticks>({});
  const [number, setNumber] = useState('');
  const [isDeviceMessageShown, showDeviceMessage] = useState(false);

  useEffect(() => {
    dispatch.consentInitiated(hasConsented());
    dispatch.biometricSuccessful(false);
    dispatch.faceAuthSuccessful(false);
    const appState = AppState.addEventListener('change', state => {
      if (state === 'active') void setCliplBoard();
    });
    return () => appState.remove();
  }, []);

  const capture = useIdentityCapture({
    fingerprintEvent: 'sendInformation',
    onFingerprint(pid, {aadharNumber, consentGiven}) {
      track(
        isAgent
          ? EventConst.TrovikOnboarding_Pg4AadhaarVerification_Biometric
          : EventConst.RKYC_RET_KUA_GIVE_BIOMETRIC,
      );
      dispatch.consentInitiated(!!consentGiven);
      showDeviceMessage(false);
      if (mayTakeResult()) checkIdentity({by: 'BIOMETRIC_AUTHENTICATION', pid}, aadharNumber ?? number);
    },
    onFingerprintFailed: () => showDeviceMessage(true),
    faceEvent: 'sendPromoterFaceAuthKUAInformation',
    onFace(pid) {
      const captured = pid.aadharNumber ?? number;
      setNumber(captured);
      checkIdentity({by: 'FACE_AUTHENTICATION', pid}, captured);
    },
    offerFaceApp: checkfaceAuthAppInstallation,
  });

  /** One at a time: a capture may be reported twice. */
  const checkIdentity = useSingleRun(async (by: Capture, checkedNumber: string) => {
    const {onBoardData, consentGiven} = store.getState();
    if (!onBoardData) return;
    const claim = {appType, number: checkedNumber, capture: by};
    const state = await underLoader(async () => {
      const verdict = await (consentGiven ? sendAadhaarDoc(claim, life) : getKUAConsent(claim, ticks, life));
      if (!verdict) return undefined;
      track(EventConst.RKYC_PRM_INITIATE_CUSTOMER_DETAILS);
      if (verdict.result === 'success') return saveCustomer(verdict.identity);
      onErrorHandler({
        message2: verdict.message,
        callbackfn: verdict.result === 'error' ? undefined : leave,
      });
      return undefined;
    });
    // Only now, as the next step switches the loader on again.
    if (state && !life.aborted) goOn(state);
  });

  /** Nobody on the blacklist can go on. */
  const leave = () => openRoute(store.getState().getCategory === 'PRM' ? 'login' : 'Dashboard');

  /** Gives the state that the application is in then. */
  async function saveCustomer(identity: KuaReply) {
    // A reply without data comes as a mere id.
    if (Object.keys(identity).every(key => key === 'id')) {
      onErrorHandler({message2: MessageConst.KUA_TECHNICAL_ERROR});
      return undefined;
    }
    const details = await getPRMCustomerDetails(appType, identity);
    if (!details) return undefined;
    if (isAgent && details.customerId) dispatch.saveCustomerId(details.customerId);
    return finalalizePhoneState(appType);
  }

  function goOn(state: OnboardingAppState) {
    if (state.appState !== '7002' && state.appState !== '5003') {
      onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
    } else if (isAgent) {
      track(EventConst.TrovikOnboarding_Pg4AadhaarDetails_Verify_Screen);
      dispatch.updateSignupScreen({screen: 'SCREEN-AADHAR_DETAILS', data: null});
    } else {
      dispatch.consentInitiated(false);
      openRoute('PanGstRetailerDetails', {
        fromScreen: 'PanGstRetailerDetails',
        arrIncome: incomeResult,
        isPanMandatory: isPanMandatory(state),
      });
    }
  }

  /** The event and the popup of what still stands in the way of a capture. */
  function findObstacle(): [event: string, message2: string] | undefined {
    if (!isComplete(appType, ticks)) {
      return [EventConst.Trovik_KUA_Consent_Declaration_Error, OnboardingConst.CHECK_DECLARATION_FIRST];
    }
    if (isAadhaarOrVid(number)) return undefined;
    return [
      /^\d+$/.test(number)
        ? EventConst.Trovik_KUA_Invalid_AadharNum_Error
        : EventConst.Trovik_KUA_Empty_AadharNum_Error,
      OnboardingConst.ENTER_AADHAR_NUMBER_ERROR,
    ];
  }

  function onProceedClickHandler(by: Capture['by']) {
    const isFace = by === 'FACE_AUTHENTICATION';
    track(
      isFace
        ? EventConst.TrovikOnboarding_Pg4AadhaarVerification_Face_Auth_Scanner
        : EventConst.TrovikOnboarding_Pg4AadhaarVerification_Biometric_Scanner,
    );
    dispatch.savePromoterAuthenticationType(by);
    const obstacle = findObstacle();
    if (obstacle) {
      const [event, message2] = obstacle;
      track(event);
      onErrorHandler({message2});
      return;
    }
    track(
      isAgent
        ? EventConst.TrovikOnboarding_Pg4AadhaarVerification_EnterAadhaarNumber
        : EventConst.RKYC_RET_KUA_ENTER_AADHAAR,
    );
    if (isFace) {
      capture.captureFace(() => initiateKUAFaceAuthSession(number));
    } else {
      const {consentGiven} = store.getState();
      showDeviceMessage(true);
      capture.captureFingerprint(() =>
        getNewBioMetricDetectDevice(number, consentGiven, appType, getCustomerToken() ?? getJwtToken()),
      );
    }
  }

  return {
    ticks,
    toggle({box, event}: Declaration) {
      setTicks({...ticks, [box]: !ticks[box]});
      if (event) track(event);
    },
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
