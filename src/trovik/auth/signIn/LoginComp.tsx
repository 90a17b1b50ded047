import {Pressable, StyleSheet, Text, View} from 'react-native';
import {appVersion, idProdEnvironment} from '../../core/environment';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {MyButtonPaper} from '../../core/widgets/MyButtonPaper';
import {EventConst} from '../../texts/EventConst';
import {MessageConst} from '../../texts/MessageConst';
import {AuthFrame} from '../widgets/AuthFrame';
import {FieldError} from '../widgets/FieldError';
import {MobileField} from '../widgets/MobileField';
import {PasswordField} from '../widgets/PasswordField';
import {EnvironmentPickers} from './EnvironmentPickers';
import {useLogin} from './useLogin';

export function LoginComp() {
  const login = useLogin();
  return (
    <AuthFrame description={MessageConst.LOGIN_HEADER}>
      <MobileField
        label={MessageConst.MOBILE_NUMBER_LABEL}
        text={login.mobileNo}
        onChange={login.setMobileNo}
      />
      <FieldError text={login.errorOf('mobileNo')} />
      <PasswordField
        label={MessageConst.PASSWORD_LABEL}
        text={login.password}
        onChange={login.setPassword}
        eyeEvent={EventConst.Trovik_LOGIN_SCREEN_SHOW_PASSWORD}
      />
      <FieldError text={login.errorOf('password')} />
      <MyButtonPaper title="Log in" onPress={login.onAuthenticationHandler} />
      <Link title="Forgot Password?" onPress={login.onForgotPasswordHandler} />
      <View style={styles.row}>
        <Text style={styles.text}>Not registered yet?</Text>
        <Link title="Sign up" onPress={login.onSignUpHandler} />
      </View>
      {!idProdEnvironment && <EnvironmentPickers />}
      <Text style={styles.version}>Version:{appVersion}</Text>
    </AuthFrame>
  );
}

const Link = ({title, onPress}: {title: string; onPress: () => void}) => (
  <Pressable accessibilityRole="link" accessibilityLabel={title} onPress={onPress} style={styles.link}>
    <Text style={[styles.text, styles.linkText]}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center'},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 16, color: COLORS.grey},
  link: {minHeight: 44, paddingHorizontal: 8, alignSelf: 'center', justifyContent: 'center'},
  linkText: {color: COLORS.color_075EE8},
  version: {marginTop: 'auto', paddingTop: 8, fontSize: 12, textAlign: 'center', color: COLORS.grey},
});
