import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';

interface Props {
  titles: string[];
  /** Counted from 1. */
  current: number;
  onSelect: (step: number) => void;
}

/** Shows the steps and the current one. A tap on a step opens it. */
export const StepIndicator = ({titles, current, onSelect}: Props) => (
  <Row accessibilityRole="tablist" gap={0} align="flex-start">
    {titles.map((title, index) => {
      const step = index + 1;
      const isDone = step < current;
      const isCurrent = step === current;
      return (
        <Touch
          key={title}
          accessibilityRole="tab"
          aria-selected={isCurrent}
          onPress={() => onSelect(step)}
          style={styles.step}
        >
          {step < titles.length && <View style={[styles.line, isDone && styles.doneLine]} />}
          <View style={[styles.circle, isCurrent && styles.current, isDone && styles.done]}>
            {isDone ? (
              <Picture name="check" size={18} />
            ) : (
              <Txt weight="semiBold" tone={isCurrent ? 'link' : 'muted'}>
                {step}
              </Txt>
            )}
          </View>
          <Txt
            size={12}
            weight={isCurrent ? 'semiBold' : 'regular'}
            tone={isCurrent ? 'text' : 'muted'}
            align="center"
          >
            {title.toLowerCase()}
          </Txt>
        </Touch>
      );
    })}
  </Row>
);

const CIRCLE = 30;

const styles = StyleSheet.create({
  step: {flex: 1, alignItems: 'center', gap: 4},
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
});
