// A bottom sheet that leads the user on by itself after five seconds, unless they choose before.

import {StyleSheet, Text, View} from 'react-native';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import {dispatch} from '../core/state/store';
import {DualButtonWrapper} from '../core/widgets/DualButtonWrapper';
import {CommonConst} from '../texts/CommonConst';

interface Redirect {
  heading: string;
  lines: string[];
  /** The button that doesn't wait. */
  label: string;
  go: () => void;
}

let pending: ReturnType<typeof setTimeout> | undefined;

/** Hides the sheet; the user stays where they are. */
export function cancelRedirect(): void {
  if (pending === undefined) return;
  clearTimeout(pending);
  pending = undefined;
  dispatch.showCustomBottomSheet(false);
}

/** There is one sheet: a redirect that still waits gives way. */
export function showRedirectSheet({heading, lines, label, go}: Redirect): void {
  const leadOn = () => {
    cancelRedirect();
    go();
  };
  dispatch.showCustomBottomSheetContent(
    <View style={styles.content}>
      <Picture name="fseRegistration" size={60} />
      <Text style={styles.heading}>{heading}</Text>
      {lines.map(line => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
      <View style={styles.buttons}>
        <DualButtonWrapper
          leftButton={{
            label: CommonConst.LABEL_BUTTON_CANCEL,
            onPress: cancelRedirect,
            style: [styles.button, styles.cancel],
            textStyle: styles.cancelLabel,
          }}
          rightButton={{
            label,
            onPress: leadOn,
            style: [styles.button, styles.go],
            textStyle: styles.goLabel,
          }}
        />
      </View>
    </View>,
  );
  dispatch.showCustomBottomSheet(true);
  clearTimeout(pending);
  pending = setTimeout(leadOn, 5000);
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 24},
  heading: {
    marginTop: 8,
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 18,
    textAlign: 'center',
    color: COLORS.black,
  },
  line: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: COLORS.color_656567,
  },
  buttons: {alignSelf: 'stretch', marginTop: 12},
  button: {minHeight: 44, borderRadius: 10},
  cancel: {backgroundColor: COLORS.buttonBackground},
  cancelLabel: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.black},
  go: {backgroundColor: COLORS.black},
  goLabel: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.white},
});
