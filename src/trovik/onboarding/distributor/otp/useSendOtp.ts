import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../../core/navigation/openRoute';
import {underLoader} from '../../../core/overlays/underLoader';
import {useCustomerSession} from '../../common/service/useCustomerSession';
import {sendOTP} from './otpRequests';

export function useSendOtp() {
  useCustomerSession();
  const inFront = useTimeInFront();
  return async (keymobile: string) => {
    const life = inFront();
    const keytoken = await underLoader(() => sendOTP(keymobile));
    if (keytoken && !life.aborted) openRoute('distributorVerifyOtp', {keymobile, keytoken});
  };
}
