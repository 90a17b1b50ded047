import {Image, StyleSheet} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import type {SimRecord} from '@/trovik/core/state/areas/signUp';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  sim: SimRecord;
  logo: string;
  selected: boolean;
  onPress: () => void;
}

export function SimRow({sim, logo, selected, onPress}: Props) {
  const slot = `${CommonConst.SIM}${sim.id}`;
  return (
    <Choice
      kind="radio"
      label={[sim.operatorName, slot].filter(Boolean).join(', ')}
      checked={selected}
      onPress={onPress}
      style={[styles.row, selected && styles.selected]}
    >
      <Image source={{uri: logo}} style={styles.logo} />
      <Txt size={16} fill>
        {sim.operatorName}
      </Txt>
      <Txt tone="muted">{slot}</Txt>
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: 12, borderWidth: 1, borderRadius: RADIUS.control, borderColor: COLORS.black},
  selected: {borderColor: COLORS.color_075EE8},
  logo: {width: 25, height: 25},
});
