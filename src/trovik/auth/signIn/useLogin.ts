import {useRef, useState} from 'react';
import {clearCookies} from '@/device/cookies';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnEveryShow, useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {disableBackgroundLocationTracking} from '@/trovik/core/phone/positions';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import {setJwtToken} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {requestPermissions} from '../binding/simCards';
import {getConfigApi} from './payloadKey';
import {signIn} from './signIn';

interface Fault {
  field: 'mobileNo' | 'password';
  text: string;
  event: string;
}

function findFault(mobileNo: string, password: string): Fault | undefined {
  if (!mobileNo) {
    return {
      field: 'mobileNo',
      text: MessageConst.ENTER_MOBILE_NUMBER,
      event: EventConst.Trovik_LOGIN_EnterMobile_Error,
    };
  }
  if (mobileNo.length !== 10) {
    return {
      field: 'mobileNo',
      text: MessageConst.ENTER_VALID_MOBILE_NUMBER,
      event: EventConst.Trovik_LOGIN_Invalid_MobileNum_Error,
    };
  }
  if (!password) {
    return {
      field: 'password',
      text: MessageConst.ENTER_PASSWORD,
      event: EventConst.Trovik_LOGIN_EmptyPwd_Error,
    };
  }
  return undefined;
}

const wizardEvents = {
  SignUp: {
    press: EventConst.TrovikOnboarding_Pg1Landing_SignUp,
    view: EventConst.TrovikOnboarding_SignUp_EnterMobile_Screen,
  },
  ForgotPassword: {
    press: EventConst.TrovikOnboarding_Forgot_Password,
    view: EventConst.TrovikOnboarding_Forgot_Password_Screen,
  },
};

export function useLogin() {
  const [mobileNo, setMobileNo] = useState('');
  const [password, setPassword] = useState('');
  const [fault, showFault] = useBriefly<Fault>();
  const life = useLifetime();
  const keyIsInstalled = useRef(Promise.resolve(false));

  /** Runs once after the screen has opened. After a failure the next press tries again. */
  const installKey = () => {
    keyIsInstalled.current = keyIsInstalled.current.then(done => done || getConfigApi());
    return keyIsInstalled.current;
  };

  useOnFirstShow(() => {
    // A stored cookie would be sent instead of the new session's, and the bank's web pages would show the former user's
    // data.
    clearCookies();
    void installKey();
    dispatch.getCategory('PRM');
    void requestPermissions();
    disableBackgroundLocationTracking();
  });

  // An applicant's login ends here: if a late reply says that their session is over, nobody else is told. At the first
  // step of the wizard there is none yet: the token may be that of an agent who registers the phone.
  useOnEveryShow(() => {
    if (store.getState().signupScreen.screen !== 'SCREEN-1') setJwtToken();
  });

  const clearFields = () => {
    setMobileNo('');
    setPassword('');
  };

  const onAuthenticationHandler = useSingleRun(async () => {
    if (!(await installKey())) return;
    track(EventConst.Trovik_LoginScreen_Login_Button);
    dispatch.gotoDashboardScreen(false);
    dispatch.showRetryErrorPopup(false);
    const found = findFault(mobileNo, password);
    if (found) {
      showFault(found);
      track(found.event);
      return;
    }
    // `signIn` throws if the host gives no data about the phone.
    await underLoader(() => signIn({mobileNo, password}, clearFields, life).catch(getAPITechnicalError));
  });

  const openWizard = async (fromScreen: keyof typeof wizardEvents) => {
    track(wizardEvents[fromScreen].press);
    if (!(await installKey())) return;
    clearFields();
    track(wizardEvents[fromScreen].view);
    dispatch.updateSignupScreen({screen: 'SCREEN-1', data: null});
    if (fromScreen === 'SignUp') {
      dispatch.merSignUp(false);
      dispatch.biometricSuccessful(false);
      dispatch.faceAuthSuccessful(false);
    }
    openRoute('signup', {fromScreen});
  };

  return {
    mobileNo,
    setMobileNo: (text: string) => setMobileNo(regexOnlyNumbers(text)),
    password,
    setPassword,
    errorOf: (field: Fault['field']) => (fault?.field === field ? fault.text : undefined),
    onAuthenticationHandler,
    onForgotPasswordHandler: () => openWizard('ForgotPassword'),
    onSignUpHandler: () => openWizard('SignUp'),
  };
}
