// The differences between the e-KYC (KUA) and the final authentication (AUA).
import * as auaFace from '@/host/CurrAccAuaFaceAuth';
import * as kuaFace from '@/host/CurrAccKuaFaceAuth';
import type {BiometricCaptureEvent} from '@/host/KestrovaApp';
import * as auaFinger from '@/host/NewAuaCurrAccBiometric';
import * as kuaFinger from '@/host/NewCurrAccKuaBioMetric';
import type {FaceEnvironment} from '@/host/PromoterFaceAuthKUA';
import type {Headers} from '@/shared/requests/http';
import {getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import type {FaceEvent, FingerEvent} from '@/trovik/onboarding/common/capture/useCaptureEvents';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import type {RequestEvents} from '../common/service/apiCall';
import {handleHeaders} from '../common/service/applicant';
import {Configs} from '../common/tables/Configs';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

export type CaptureMethod = 'finger' | 'face';

/**
 * Whatever is not a face counts as a finger. The result is the key for `kind.finger` or
 * `kind.face`, and also for the errors on the screen.
 */
export const methodOf = ({by}: Capture): CaptureMethod => (by === 'FACE_AUTHENTICATION' ? 'face' : 'finger');

/** How a finger or a face is posted. */
interface Post {
  /**
   * Chosen by the method of the capture, so one function can post all four combinations of step
   * and method.
   */
  path: string;
  events: RequestEvents;
  /** Further fields of the body. */
  fields?: object;
  /**
   * "incomplete": a number or id is missing. "zeroAsText": the status is the text "0". "lost": any other failure
   * without a reason.
   */
  codes: {incomplete: string; zeroAsText: string; lost: string};
  /** Id of the message for the last two. */
  errorId: string;
}

/**
 * The hooks and requests take one of these objects and hold no test for the step themselves. A new
 * difference between the steps belongs here.
 */
export interface CaptureKind {
  /**
   * The group in which the step's error texts are looked up, for the vault as well as for a post.
   */
  errorGroup: string;
  /**
   * `refused` is the code once all reads of the vault are used up. `lost` is the code when a read
   * gives no number and wasn't refused, which ends the lookup at once.
   */
  vault: {events: RequestEvents; refused: string; lost: string};
  /**
   * Decides only which identifier type is sent. The number itself goes out unchanged.
   */
  isVid: (number: string) => boolean;
  /**
   * Added to the post between the common content headers and those of the device.
   */
  headers?: (mobileNumber: string) => Headers;
  finger: Post & {
    event: FingerEvent;
    /** The message from the tap on, until a result arrives. */
    notFound: string;
    /** `consentGiven` is the value that came with the last result. */
    start: (number: string, consentGiven: boolean) => void;
    /** Used instead of `start` in test builds. */
    read: () => Promise<BiometricCaptureEvent['devicePid']>;
    /** The Aadhaar number or VID that is sent with a result. */
    numberOf: (event: BiometricCaptureEvent, fromVault: string) => string | undefined;
  };
  /**
   * Starting a face needs neither the number nor the consent. The number from the vault is added
   * when the result arrives.
   */
  face: Post & {
    event: FaceEvent;
    start: (environment: FaceEnvironment) => void;
    install: (environment: FaceEnvironment) => void;
  };
  /**
   * `callType` tells the service which step a report belongs to. The other two are names of events
   * logged around the request.
   */
  report: {callType: string; start: string; returned: string};
}

/**
 * The finger's result brings its own number here, and the kind of number is told from its length.
 * No step-specific headers are sent.
 */
export const KUA: CaptureKind = {
  errorGroup: Cont.biometricCaptureError,
  vault: {
    events: {
      start: FCont.CA_BIOMETRIC_CAPTURE_GET_AADHAAR_VAULT_START,
      success: FCont.CA_BIOMETRIC_CAPTURE_GET_AADHAAR_VAULT_END,
    },
    refused: Err.FE_171,
    lost: Err.FE_172,
  },
  // A VID has 16 digits and an Aadhaar number 12, so 9123456789012345 is a VID and 234567890124 is
  // not.
  isVid: number => number.length === 16,
  finger: {
    event: Cont.BIOMETRIC_EVENT_KUA,
    notFound: Cont.DEVICE_NOT_FOUND,
    // The second argument, the consent, is left out because this host call doesn't take it. The
    // token is read at each start, not once when the module loads.
    start: number => kuaFinger.getNewBioMetricDetectDeviceCAKUA(number, getJwtToken()),
    read: kuaFinger.getFingerPrintsData,
    // Uses the number that came back with the fingerprint, not the one from the vault. If the
    // event has none, the step shows the code for an incomplete capture and posts nothing.
    numberOf: event => event.aadharNumber,
    path: URL.BIOMETRIC_KUA_BIO,
    events: {
      start: FCont.CA_BIOMETRIC_CAPTURE_CALL_KUA_START,
      success: FCont.CA_BIOMETRIC_CAPTURE_CALL_KUA_END,
    },
    codes: {incomplete: Err.FE_125, zeroAsText: Err.FE_131, lost: Err.FE_132},
    errorId: Cont.EBiometricElse,
  },
  face: {
    event: Cont.FACE_AUTH_EVENT_KUA,
    start: kuaFace.getFaceAuthCAKUA,
    install: kuaFace.getFaceAuthAppInstall,
    path: URL.BIOMETRIC_KUA,
    events: {start: FCont.CA_FACE_AUTH_CALL_KUA_START, success: FCont.CA_FACE_AUTH_CALL_KUA_END},
    codes: {incomplete: Err.FE_127, zeroAsText: Err.FE_129, lost: Err.FE_130},
    errorId: Cont.somethingWentWrong,
  },
  report: {
    callType: Cont.CALL_KUA,
    start: FCont.CA_FACE_AUTH_KUA_REP_START,
    returned: FCont.CA_FACE_AUTH_KUA_REP_END,
  },
};

/**
 * Here the consent goes to the host with the finger, the number comes from the vault, and extra
 * headers carry the customer's mobile number.
 */
export const AUA: CaptureKind = {
  errorGroup: Cont.finalBiometricError,
  vault: {
    events: {
      start: FCont.CA_FINAL_BIOMETRIC_GET_AADHAAR_VAULT_START,
      success: FCont.CA_FINAL_BIOMETRIC_GET_AADHAAR_VAULT_END,
    },
    refused: Err.FE_173,
    lost: Err.FE_174,
  },
  // Goes by the type recorded in the store, read at the moment of the post. A number of 16 digits
  // is therefore sent as an Aadhaar number if the store doesn't say VID.
  isVid: () => store.getState().caAadhaarRecords?.type === Cont.VID,
  headers: handleHeaders,
  finger: {
    event: Cont.BIOMETRIC_EVENT_AUA,
    notFound: OnboardingConst.DEVICE_NOT_FOUND,
    // The host gets the consent instead of the number. The value returns with the result, where
    // the step reads it again.
    start: (_, consentGiven) => auaFinger.getNewBioMetricDetectDeviceCAAUA(consentGiven, getJwtToken()),
    read: auaFinger.getFingerPrintsData,
    // The event is ignored, because the number wasn't given to the host at the start.
    numberOf: (_, fromVault) => fromVault,
    path: URL.BIOMETRIC_AUA_BIO,
    events: {start: FCont.CA_FINAL_BIOMETRIC_AUA_CALL_START, success: FCont.CA_FINAL_BIOMETRIC_AUA_CALL_END},
    fields: {channel: Configs.CA_CHANNEL},
    codes: {incomplete: Err.FE_159, zeroAsText: Err.FE_163, lost: Err.FE_164},
    errorId: Cont.EBiometricElse,
  },
  face: {
    event: Cont.FACE_AUTH_EVENT_AUA,
    start: auaFace.getFaceAuthCaAUA,
    install: auaFace.getFaceAuthAppInstall,
    path: URL.BIOMETRIC_AUA,
    events: {start: FCont.CA_FACE_AUTH_AUA_CALL_START, success: FCont.CA_FACE_AUTH_AUA_CALL_END},
    codes: {incomplete: Err.FE_161, zeroAsText: Err.FE_157, lost: Err.FE_158},
    errorId: Cont.SOMETHINGWENTWRONG,
  },
  report: {
    callType: Cont.CALL_AUA,
    start: FCont.CA_FACE_AUTH_AUA_REP_START,
    returned: FCont.CA_FACE_AUTH_AUA_REP_END,
  },
};
