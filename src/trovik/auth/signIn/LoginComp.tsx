import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {ButtonHandle} from '@/shared/ui/Button';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {appVersion, idProdEnvironment} from '@/trovik/core/environment';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {AuthFrame} from '../widgets/AuthFrame';
import {MobileField} from '../widgets/MobileField';
import {PasswordField} from '../widgets/PasswordField';
import {EnvironmentPickers} from './EnvironmentPickers';
import {useLogin} from './useLogin';

export function LoginComp() {
  const login = useLogin();
  const button = useRef<ButtonHandle>(null);
  return (
    <AuthFrame description={MessageConst.LOGIN_HEADER}>
      <Column gap={0}>
        <MobileField
          label={MessageConst.MOBILE_NUMBER_LABEL}
          error={!!login.errorOf('mobileNo')}
          text={login.mobileNo}
          onChange={login.setMobileNo}
        />
        <FieldError text={login.errorOf('mobileNo')} keepsPlace />
        <PasswordField
          label={MessageConst.PASSWORD_LABEL}
          error={!!login.errorOf('password')}
          text={login.password}
          onChange={login.setPassword}
          eyeEvent={EventConst.Trovik_LOGIN_SCREEN_SHOW_PASSWORD}
          submit={button}
        />
        <FieldError text={login.errorOf('password')} keepsPlace />
      </Column>
      <MyButtonPaper ref={button} title="Log in" onPress={login.onAuthenticationHandler} />
      <Column gap={0} align="center">
        <Link title="Forgot Password?" size={16} onPress={login.onForgotPasswordHandler} />
        <Row wrap justify="center">
          <Txt size={16} tone="muted">
            Not registered yet?
          </Txt>
          <Link title="Sign up" size={16} onPress={login.onSignUpHandler} />
        </Row>
      </Column>
      {!idProdEnvironment && <EnvironmentPickers />}
      <Txt size={12} tone="muted" align="center" style={styles.version}>
        Version:{appVersion}
      </Txt>
    </AuthFrame>
  );
}

const styles = StyleSheet.create({version: {marginTop: 'auto'}});
