import {Pressable, StyleSheet, Text, View} from 'react-native';
import {track} from '../../../../shared/track';
import {COLORS} from '../../../core/look/colors';
import {FONT_FAMILY} from '../../../core/look/fonts';
import {dispatch, useAppState} from '../../../core/state/store';
import {MaskedTextInput} from '../../../core/widgets/MaskedTextInput';
import {EventConst} from '../../../texts/EventConst';
import {MessageConst} from '../../../texts/MessageConst';
import {CaptureButton} from '../capture/CaptureButton';
import {FaceAuthentication} from '../capture/FaceAuthentication';
import {DeclarationBox} from './DeclarationBox';
import {declarations, isComplete} from './declarations';
import {type BioMetricVerificationProps, useBioMetricVerification} from './useBioMetricVerification';

function showVidHelp() {
  track(EventConst.TrovikOnboarding_Pg4AadhaarVerification_GenerateVID);
  dispatch.showVIDPopup(true);
}

/** The Aadhaar identity check of an agent who signs up, or of a retailer who is brought in. */
export function BioMetricVerification(props: BioMetricVerificationProps) {
  const {ticks, toggle, number, enterNumber, deviceMessage, faceError, onProceedClickHandler} =
    useBioMetricVerification(props);
  const faceAuthSuccess = useAppState('faceAuthSuccess');
  const biometricSuccess = useAppState('biometricSuccess');
  const boxes = [...declarations[props.appType]].sort((one, other) => one.box - other.box);
  return (
    <View style={styles.screen}>
      <View>
        {boxes.map(declaration => (
          <DeclarationBox
            key={declaration.box}
            text={declaration.text}
            isOptional={declaration.isOptional}
            isTicked={!!ticks[declaration.box]}
            onPress={() => toggle(declaration)}
          />
        ))}
      </View>

      <View>
        <MaskedTextInput
          label="Enter Aadhaar number/Virtual ID*"
          secret="number"
          text={number}
          onChange={enterNumber}
          disabled={!isComplete(props.appType, ticks)}
          keyboardType="number-pad"
          maxLength={16}
          contextMenuHidden
          caretHidden
          eyeEvent={EventConst.TrovikOnboarding_Pg4AadhaarVerification_ViewAadhaarNumber}
          style={styles.field}
        />
        <Pressable accessibilityRole="link" onPress={showVidHelp} style={styles.link}>
          <Text style={styles.linkText}>How to generate VID?</Text>
        </Pressable>
      </View>

      <FaceAuthentication
        faceAuthSuccess={faceAuthSuccess}
        error={faceError}
        onPress={() => onProceedClickHandler('FACE_AUTHENTICATION')}
      />
      <CaptureButton
        picture="fingerprint"
        label="Fingerprint"
        isDone={biometricSuccess}
        onPress={() => onProceedClickHandler('BIOMETRIC_AUTHENTICATION')}
      />
      <Text style={styles.caption}>{MessageConst.PLACE_YOUR_FINGER}</Text>
      <Text accessibilityLiveRegion="polite" style={styles.error}>
        {deviceMessage}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {gap: 12, paddingTop: 12},
  field: {width: '100%', backgroundColor: COLORS.white, fontSize: 14},
  link: {alignSelf: 'flex-end', minHeight: 48, justifyContent: 'center'},
  linkText: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_075EE8},
  caption: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  error: {minHeight: 38, fontSize: 14, lineHeight: 19, textAlign: 'center', color: COLORS.red},
});
