import {MessageConst} from '../../../texts/MessageConst';
import {commonBody} from '../../common/application/applicationRequests';
import {currentApplication} from '../application';
import {post} from '../retailerRequests';

export function verifyOtp(otpCode: string, life: AbortSignal) {
  // The token that is held is the former applicant's.
  const {authToken: _, ...common} = commonBody();
  return post<{authToken?: string}>('RET_VERIFY_OTP', {
    suffix: currentApplication().appId,
    headers: {feSessionId: common.feSessionId},
    body: {...common, otpCode, appType: MessageConst.APP_TYPE_VALUE},
    life,
  });
}
