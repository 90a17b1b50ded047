import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';

interface Props {
  titles: string[];
  /** From 1. */
  current: number;
  onSelect: (step: number) => void;
}

/** Where the user is among the steps; a tap leads to any of them. */
export const StepIndicator = ({titles, current, onSelect}: Props) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {titles.map((title, index) => {
      const step = index + 1;
      const isDone = step < current;
      const isLast = step === titles.length;
      return (
        <Pressable
          key={title}
          accessibilityRole="tab"
          accessibilityState={{selected: step === current}}
          onPress={() => onSelect(step)}
          style={styles.step}
        >
          {!isLast && <View style={[styles.line, isDone && styles.doneLine]} />}
          <View style={[styles.circle, step === current && styles.current, isDone && styles.done]}>
            {isDone ? (
              <Picture name="check" size={18} />
            ) : (
              <Text style={[styles.number, step === current && styles.currentNumber]}>{step}</Text>
            )}
          </View>
          <Text style={[styles.title, step === current && styles.currentTitle]}>{title.toLowerCase()}</Text>
        </Pressable>
      );
    })}
  </View>
);

const CIRCLE = 30;

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  step: {flex: 1, alignItems: 'center', gap: 6, minHeight: 56},
  line: {
    position: 'absolute',
    top: CIRCLE / 2,
    left: '50%',
    width: '100%',
    height: 1,
    backgroundColor: COLORS.color_D3D3D3,
  },
  doneLine: {top: CIRCLE / 2 - 1, height: 3, backgroundColor: COLORS.color_013165},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: CIRCLE / 2,
    borderColor: COLORS.color_C4C4C4,
    backgroundColor: COLORS.white,
  },
  current: {borderColor: COLORS.color_075EE8},
  done: {borderColor: COLORS.color_013165, backgroundColor: COLORS.color_013165},
  number: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_A0A2A4},
  currentNumber: {color: COLORS.color_075EE8},
  title: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 12,
    textAlign: 'center',
    color: COLORS.color_696B6F,
  },
  currentTitle: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.color_292C31},
});
