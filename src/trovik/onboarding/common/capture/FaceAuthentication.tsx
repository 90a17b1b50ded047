import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../../assets/pictures';
import {COLORS} from '../../../core/look/colors';
import {FONT_FAMILY} from '../../../core/look/fonts';
import {openRoute} from '../../../core/navigation/openRoute';
import {CommonConst} from '../../../texts/CommonConst';
import {CaptureButton} from './CaptureButton';
import type {FaceError} from './useIdentityCapture';

interface Props {
  faceAuthSuccess: boolean;
  error?: FaceError;
  onPress: () => void;
}

/** The face as one of two ways to prove who somebody is; the screen draws the finger below it. */
export const FaceAuthentication = ({faceAuthSuccess, error, onPress}: Props) => (
  <View style={styles.area}>
    <Text style={styles.title}>{CommonConst.CHOOSE_AUTHENTICATION_LABEL}</Text>
    <CaptureButton
      picture="face"
      label={CommonConst.FACE_AUTHENTICATION_LABEL}
      isDone={faceAuthSuccess}
      onPress={onPress}
    />
    <View style={styles.caption}>
      <Text style={styles.label}>{CommonConst.FACE_AUTHENTICATION_LABEL}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={CommonConst.FACE_AUTH_GAUDANCE_LABEL}
        onPress={() => openRoute('FaceAuthenticationConsent')}
        style={styles.info}
      >
        <Picture name="information" size={20} />
      </Pressable>
    </View>
    {!!error?.code && <Text style={styles.error}>Error code: {error.code}</Text>}
    {!!error && <Text style={styles.error}>{error.message}</Text>}
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.or}>OR</Text>
      <View style={styles.line} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: {gap: 8},
  title: {
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 16,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  caption: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  label: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_292C31},
  info: {width: 48, height: 48, marginRight: -48, alignItems: 'center', justifyContent: 'center'},
  error: {fontSize: 14, lineHeight: 19, textAlign: 'center', color: COLORS.red},
  divider: {flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8},
  line: {flex: 1, height: 1, backgroundColor: COLORS.color_D3D3D3},
  or: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 14, color: COLORS.color_292C31},
});
