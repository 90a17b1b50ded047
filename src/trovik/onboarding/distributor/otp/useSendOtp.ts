/*
 * Sends the first OTP and opens the verification step with what was sent.
 */
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useFirstOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {sendOTP} from './otpRequests';

export const useSendOtp = () => useFirstOtp(sendOTP, sent => openRoute('distributorVerifyOtp', sent));
