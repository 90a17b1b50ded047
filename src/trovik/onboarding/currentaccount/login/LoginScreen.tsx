import {openRoute} from '@/trovik/core/navigation/openRoute';
import {toFirstScreen} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {codeLine, ErrorLines} from '../common/widgets/ErrorLines';
import {ErrorMsgHyperLink} from '../common/widgets/ErrorMsgHyperLink';
import {OKCancelPopUp} from '../common/widgets/OKCancelPopUp';
import {OkPopup} from '../common/widgets/OkPopup';
import {LoginForm} from './LoginForm';
import {useCustomerLogin} from './useCustomerLogin';

/** The applicant's login, with which an opening begins. */
export function LoginScreen() {
  const {message, deadEnd, noPincode, retryPincode, ...form} = useCustomerLogin();
  return (
    <LoginForm {...form}>
      <ErrorLines code={form.code} message={typeof message === 'string' ? message : undefined} />
      {typeof message === 'object' && <ErrorMsgHyperLink message={message} tone="error" />}
      {deadEnd !== undefined && (
        <OkPopup msg1={codeLine(form.code)} msg2={deadEnd} btnText={Cont.HOME_BTN} onPress={toFirstScreen} />
      )}
      {noPincode && (
        <OKCancelPopUp
          msg1={noPincode.message}
          btn1Text="CLOSE"
          btn2Text="RETRY"
          firstBtnFn={() => openRoute('Dashboard')}
          secondBtnFn={() => retryPincode(noPincode.appId)}
        />
      )}
    </LoginForm>
  );
}
