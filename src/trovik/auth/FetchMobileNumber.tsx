import {useState} from 'react';
import {useSingleRun} from '../../shared/useSingleRun';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {underLoader} from '../core/underLoader';
import {useBriefly} from '../core/useBriefly';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';
import {MessageConst} from '../texts/MessageConst';
import {FieldError} from './FieldError';
import {MobileField} from './MobileField';
import {type StepProps, showStep} from './roads';

export function FetchMobileNumber({road, navigation}: StepProps) {
  const {events} = road;
  const [mobileNo, setMobileNo] = useState('');
  const [error, showError] = useBriefly<string>();

  const onProceedClickHandler = useSingleRun(async () => {
    track(events.numberProceed);
    store.dispatch(actions.getCategory('PRM'));
    store.dispatch(actions.gotoDashboardScreen(false));
    store.dispatch(actions.showRetryErrorPopup(false));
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
    if (!(await underLoader(() => road.sendOtp(mobileNo, navigation)))) return;
    track(events.otpScreen);
    showStep('SCREEN-2');
  });

  return (
    <>
      <MobileField label="Enter mobile number" text={mobileNo} onChange={setMobileNo} />
      <FieldError text={error} />
      <MyButtonPaper title="Proceed" onPress={onProceedClickHandler} />
    </>
  );
}
