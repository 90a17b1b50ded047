import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {OtpStep} from '../../common/otp/OtpStep';
import {LocationDisclaimer} from './LocationDisclaimer';
import {useVerifyOtp} from './useVerifyOtp';

export function DistributorVerifyOtp({route: {params}}: ScreenProps<'distributorVerifyOtp'>) {
  const {otp, verify} = useVerifyOtp(params);
  return (
    <OtpStep
      label={OnboardingConst.ENTER_DISTRIBUTOR_MOBILE_NUMBER}
      mobileNo={params.keymobile}
      otp={otp}
      verifyStops
      onVerify={verify}
      note={<LocationDisclaimer />}
    />
  );
}
