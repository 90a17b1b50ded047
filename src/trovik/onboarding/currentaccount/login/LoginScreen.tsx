import {openRoute} from '../../../core/navigation/openRoute';
import {toFirstScreen} from '../steps/exits';
import {Cont} from '../tables/Cont';
import {codeLine, ErrorLines} from '../widgets/ErrorLines';
import {ErrorMsgHyperLink} from '../widgets/ErrorMsgHyperLink';
import {OKCancelPopUp} from '../widgets/OKCancelPopUp';
import {OkPopup} from '../widgets/OkPopup';
import {LoginForm} from './LoginForm';
import {useLogin} from './useLogin';

/** The applicant's login, with which an opening begins. */
export function LoginScreen() {
  const {message, deadEnd, noPincode, retryPincode, ...form} = useLogin();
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
