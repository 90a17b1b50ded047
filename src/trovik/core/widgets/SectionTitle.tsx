import {StyleSheet, Text} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

/** The heading of a part of a retailer's profile. */
export const SectionTitle = ({children}: {children: string}) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    marginBottom: scaled(8),
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: scaled(16),
    color: COLORS.color_292C31,
  },
});
