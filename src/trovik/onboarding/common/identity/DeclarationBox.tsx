import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../../assets/pictures';
import {COLORS} from '../../../core/look/colors';
import {FONT_FAMILY} from '../../../core/look/fonts';

interface Props {
  text: string;
  isTicked: boolean;
  isOptional?: boolean;
  onPress: () => void;
}

export const DeclarationBox = ({text, isTicked, isOptional, onPress}: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={text}
    aria-checked={isTicked}
    onPress={onPress}
    style={styles.row}
  >
    <View style={[styles.box, isTicked && styles.ticked]}>
      {isTicked && <Picture name="check" size={18} />}
    </View>
    <Text style={styles.text}>
      {text}
      {!isOptional && <Text style={styles.required}>*</Text>}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, minHeight: 48, paddingVertical: 8},
  box: {
    width: 22,
    height: 22,
    marginTop: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: COLORS.grey,
  },
  ticked: {borderColor: COLORS.blue, backgroundColor: COLORS.blue},
  text: {
    flex: 1,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.color_292C31,
  },
  required: {color: COLORS.red},
});
