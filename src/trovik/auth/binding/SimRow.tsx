import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {SimRecord} from '../../core/state/areas/signUp';
import {CommonConst} from '../../texts/CommonConst';

interface Props {
  sim: SimRecord;
  logo: string;
  selected: boolean;
  onPress: () => void;
}

export const SimRow = ({sim, logo, selected, onPress}: Props) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={[sim.operatorName, `${CommonConst.SIM}${sim.id}`].filter(Boolean).join(', ')}
    aria-checked={selected}
    onPress={onPress}
    style={[styles.row, selected && styles.selected]}
  >
    <Image source={{uri: logo}} style={styles.logo} />
    <Text style={styles.name}>{sim.operatorName}</Text>
    <Text style={styles.slot}>
      {CommonConst.SIM}
      {sim.id}
    </Text>
    <View style={[styles.ring, selected && styles.selected]}>{selected && <View style={styles.dot} />}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.black,
  },
  selected: {borderColor: COLORS.color_075EE8},
  logo: {width: 25, height: 25},
  name: {flex: 1, fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 16, color: COLORS.color_292C31},
  slot: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.grey},
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: COLORS.gray,
  },
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.color_075EE8},
});
