import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {SHADOW, TARGET} from '@/shared/ui/tokens';
import {Color} from '../look/theme';

interface Props {
  /** The two labels, each with the value that it stands for. */
  sides: readonly (readonly [label: string, value: boolean])[];
  value: boolean;
  /** A press on the side that is selected does nothing. */
  onChange: (value: boolean) => void;
}

export const ToggleButton = ({sides, value, onChange}: Props) => (
  <Row gap={0} align="stretch" accessibilityRole="tablist" style={styles.track}>
    {sides.map(([label, side]) => (
      <Touch
        key={label}
        accessibilityRole="tab"
        aria-selected={side === value}
        onPress={() => side !== value && onChange(side)}
        style={[styles.side, side === value && styles.selected]}
      >
        <Txt weight="medium" tone={side === value ? 'inverse' : 'muted'} align="center">
          {label}
        </Txt>
      </Touch>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  track: {borderRadius: TARGET / 2, backgroundColor: Color.WHITE, boxShadow: SHADOW},
  side: {flexGrow: 1, flexShrink: 1, paddingHorizontal: 12, paddingVertical: 4, borderRadius: TARGET / 2},
  selected: {backgroundColor: Color.BLUE_BG},
});
