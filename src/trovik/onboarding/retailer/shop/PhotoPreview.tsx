import {useEffect} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {Screen} from '@/shared/ui/Screen';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export interface PreviewProps {
  path?: string;
  /** Whether a photo was taken. Before that there is only the button to the camera. */
  wasCaptured?: boolean;
  onCapture: () => void;
  onSubmit: () => void;
}

/** Shows a photo of the shop in full size, to be accepted or taken again. */
export function PhotoPreview({path, wasCaptured = true, onCapture, onSubmit}: PreviewProps) {
  // A field of the form beneath may still have the focus.
  useEffect(dismissKeyboard, []);
  const buttons = wasCaptured ? (
    <>
      <AppButton title={OnboardingConst.BTN_SUBMIT} onPress={onSubmit} />
      <Button kind="text" title="Retake" onPress={onCapture} />
    </>
  ) : (
    <AppButton title={CommonConst.Capture} onPress={onCapture} />
  );
  return (
    <Screen ground="card" fixed footer={buttons}>
      <View style={styles.frame}>
        {!!path && (
          <Image
            accessibilityLabel="Shop photo"
            source={{uri: path}}
            resizeMode="contain"
            style={styles.photo}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden', borderRadius: RADIUS.card, backgroundColor: COLORS.black},
  photo: {flex: 1},
});
