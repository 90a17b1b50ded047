import {poll} from '@/shared/requests/poll';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';
import {type CaAppStateRecord, verifiedDocuments} from '../common/application/appState';
import {getAppState} from '../common/application/getAppState';
import type {CaReply} from '../common/service/apiCall';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {KUA} from './captureKinds';
import {useCapture} from './useCapture';

/** For these codes the reply's description is the key for the failure screen. */
const rejectionCodes: unknown[] = [
  Err.CODE_7051,
  Err.CODE_7056,
  Err.CODE_7059,
  Err.CODE_7106,
  Err.CODE_7107,
  Err.CODE_7108,
];

function exitOf({end, meta, data}: CaReply<CaAppStateRecord>): Exit | undefined {
  if (end === 'refused') return undefined;
  if (end !== 'accepted') return toFailure(Err.FE_135);
  if (rejectionCodes.includes(meta?.code)) return toFailure(meta?.description);
  if (!data?.documents) return toFailure(Err.FE_133);

  const kua = verifiedDocuments(data, 'AADHAAR', 'VID')
    .flatMap(one => one.docAuxiliaryInfo?.KUA_DETAILS ?? [])
    .at(-1);
  const pan = verifiedDocuments(data, 'PAN')
    .flatMap(one => one.docAuxiliaryInfo?.PAN_AADHAAR_DETAILS ?? [])
    .at(-1);
  if (!kua || !pan) return undefined;
  return () => {
    dispatch.saveCABiometricKUA(kua);
    dispatch.saveCABiometricPAN(pan);
    track(FCont.CA_BIOMETRIC_CAPTURE_GET_APP_STATE_END);
    openRoute('BasicDetails', {fromScreen: 'BasicDetails'});
  };
}

/**
 * Waits for the customer's details: the service adds them to the application some time after it accepted the capture.
 */
async function afterPost(reply: CaReply, stay: AbortSignal): Promise<Exit | undefined> {
  if (reply.meta?.status === 1 && reply.meta.code === Err.E_4108) return toFailure(Cont.suspicious_codes);
  if (reply.end !== 'accepted') return undefined;
  return poll({
    firstPause: Cont.Time_Interval_5000,
    read: () => getAppState(FCont.CA_BIOMETRIC_CAPTURE_GET_APP_STATE_START),
    decide: exitOf,
    pause: () => Cont.Time_Interval_5000,
    limit: 1 + Cont.AADHAR_VAULT_RETRIAL,
    giveUp: () => toFailure(Err.FE_134),
    signal: stay,
  });
}

export const useEkyc = () => useCapture(KUA, {afterPost, onConsent: dispatch.consentInitiated});
