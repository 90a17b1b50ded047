import {commonBody} from '@/trovik/onboarding/common/application/applicationRequests';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {currentApplication} from '../application';
import {post} from '../retailerRequests';

export function verifyOtp(otpCode: string, signal: AbortSignal) {
  // The stored token belongs to the former applicant.
  const {authToken: _, ...common} = commonBody();
  return post<{authToken?: string}>('RET_VERIFY_OTP', {
    suffix: currentApplication().appId,
    headers: {feSessionId: common.feSessionId},
    body: {...common, otpCode, appType: MessageConst.APP_TYPE_VALUE},
    signal,
  });
}
