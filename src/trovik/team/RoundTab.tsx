import {StyleSheet, View} from 'react-native';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';

interface Props {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

export const RoundTab = ({title, isSelected, onPress}: Props) => (
  <Touch accessibilityRole="tab" aria-selected={isSelected} onPress={onPress} style={styles.target}>
    <View style={[styles.tab, isSelected && styles.selected]}>
      <Txt
        size={12}
        weight={isSelected ? 'bold' : 'medium'}
        color={isSelected ? COLORS.white : COLORS.black}
        align="center"
      >
        {title}
      </Txt>
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  target: {flexGrow: 1},
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: '#F3F3F3',
  },
  selected: {backgroundColor: COLORS.black},
});
