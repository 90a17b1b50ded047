import {Pressable, StyleSheet, Text} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {CommonConst} from '../../texts/CommonConst';
import {MainButton} from '../MainButton';
import {Sheet} from './Sheet';

interface CheckoutProps {
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a check-out. */
export const CheckoutPopup = ({onClose, onConfirm}: CheckoutProps) => (
  <Sheet
    height={0.56}
    picture="confirmCheckOut"
    title={CommonConst.CONFIRM_CHECK_OUT}
    text={CommonConst.CHECKOUT_DESCRIPTION}
    onClose={onClose}
    onDrag={onClose}
  >
    <MainButton title={CommonConst.FILLED_FORM} onPress={onConfirm} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={CommonConst.NO}
      onPress={onClose}
      style={styles.no}
    >
      <Text style={styles.noLabel}>{CommonConst.NO}</Text>
    </Pressable>
  </Sheet>
);

interface FinalProps {
  /** Puts the sheet away; the screen stays. */
  onDrag: () => void;
  onConfirm: () => void;
}

/** Thanks a retail promoter for the visit. */
export const FinalCheckoutPopup = ({onDrag, onConfirm}: FinalProps) => (
  <Sheet
    height={0.45}
    picture="tick"
    title={CommonConst.GREAT_WORK}
    text={CommonConst.CHECK_IN_COMPLETED}
    onClose={onConfirm}
    onDrag={onDrag}
  >
    <MainButton title={CommonConst.OK_LABEL} onPress={onConfirm} />
  </Sheet>
);

const styles = StyleSheet.create({
  no: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.black,
  },
  noLabel: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 20, color: COLORS.black},
});
