import {openRoute} from '../../../core/navigation/openRoute';
import {useFirstOtp} from '../../common/otp/useOtpLogin';
import {sendOTP} from './otpRequests';

export const useSendOtp = () => useFirstOtp(sendOTP, sent => openRoute('distributorVerifyOtp', sent));
