import type {ComponentType} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

interface Props {
  title: string;
  onBackPress: () => void;
  subHeader?: string;
  /** A picture with a label, which names the button. */
  RightICon?: ComponentType;
  RightIconPress?: () => void;
}

/** The header that a screen draws itself. The shell keeps the room under the status bar free. */
export const CustomScreenHeader = ({title, onBackPress, subHeader, RightICon, RightIconPress}: Props) => (
  <View style={[styles.bar, !!subHeader && styles.spread]}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back"
      onPress={onBackPress}
      style={[styles.side, !!subHeader && styles.narrow]}
    >
      <Picture name="back-icon" />
    </Pressable>
    <View style={subHeader ? styles.wideTitle : styles.title}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.titleText}>
        {title}
      </Text>
      {!!subHeader && <Text style={styles.subHeader}>{subHeader}</Text>}
    </View>
    {!!subHeader && !RightICon && <View style={styles.blank} />}
    {RightICon && (
      <Pressable accessibilityRole="button" onPress={RightIconPress} style={styles.side}>
        <RightICon />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', minHeight: 70},
  spread: {justifyContent: 'space-between'},
  side: {width: '17%', minHeight: 48, alignItems: 'center', justifyContent: 'center'},
  narrow: {width: '15%'},
  title: {width: '66%'},
  wideTitle: {width: '70%', flexShrink: 1},
  titleText: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 20, textAlign: 'center', color: COLORS.black},
  subHeader: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 12,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  blank: {width: 40},
});
