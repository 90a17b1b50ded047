import {useRef, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import type {ButtonHandle} from '@/shared/ui/Button';
import {FieldError} from '@/shared/ui/FieldError';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {dispatch} from '@/trovik/core/state/store';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {MobileField} from '../widgets/MobileField';
import {type StepProps, showStep} from './wizardFlows';

export function FetchMobileNumber({flow}: StepProps) {
  const {events} = flow;
  const life = useLifetime();
  const [mobileNo, setMobileNo] = useState('');
  const [error, showError] = useBriefly<string>();
  const button = useRef<ButtonHandle>(null);

  const onProceedClickHandler = useSingleRun(async () => {
    track(events.numberProceed);
    dispatch.getCategory('PRM');
    dispatch.gotoDashboardScreen(false);
    dispatch.showRetryErrorPopup(false);
    if (!/^\d+$/.test(mobileNo)) {
      showError(MessageConst.ENTER_MOBILE_NUMBER);
      track(events.numberMissing);
      return;
    }
    if (mobileNo.length !== 10) {
      showError(MessageConst.ENTER_VALID_MOBILE_NUMBER);
      track(events.numberInvalid);
      return;
    }
    if (!(await underLoader(() => flow.sendOtp(mobileNo, life)))) return;
    track(events.otpScreen);
    showStep('SCREEN-2');
  });

  return (
    <>
      <MobileField
        label="Enter mobile number"
        text={mobileNo}
        error={!!error}
        onChange={setMobileNo}
        submit={button}
      />
      <FieldError text={error} keepsPlace />
      <MyButtonPaper ref={button} title="Proceed" onPress={onProceedClickHandler} />
    </>
  );
}
