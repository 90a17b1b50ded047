import {Pressable, StyleSheet, Text, View} from 'react-native';
import {SvgUri} from 'react-native-svg';
import {scaled} from '../../../shared/ui/scaling';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {viewMoreIcon} from '../../core/look/icons';
import {openRoute} from '../../core/navigation/openRoute';
import type {FormIcon} from '../../core/state/areas/home';

interface Props {
  formIconList?: FormIcon[];
  /** For a place whose background is white too. */
  bordered?: boolean;
}

/** The bank's web forms, two in a row; each opens inside the app. */
export const FormLinkIcons = ({formIconList = [], bordered = false}: Props) => (
  <View style={styles.grid}>
    {formIconList.map(({iconURL, name, link}, position) => (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: the bank may list a form twice
        key={position}
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={() => openRoute('CustomWebView', {formlink: link})}
        style={({pressed}) => [styles.cell, bordered && styles.bordered, pressed && styles.pressed]}
      >
        <View style={styles.icon}>
          <SvgUri uri={iconURL} width={scaled(25)} height={scaled(25)} />
        </View>
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        {viewMoreIcon(COLORS.color_075EE8, 20, 20)}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaled(10)},
  cell: {
    width: '48.5%',
    minHeight: scaled(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    padding: scaled(8),
    borderRadius: scaled(12),
    backgroundColor: COLORS.white,
  },
  bordered: {borderWidth: 1, borderColor: COLORS.color_EAEAEA},
  pressed: {opacity: 0.6},
  icon: {width: scaled(25), height: scaled(25), borderRadius: 5, overflow: 'hidden'},
  name: {
    flex: 1,
    fontFamily: FONT_FAMILY.HeroNewMedium,
    fontSize: scaled(10.5),
    color: COLORS.color_292C31,
  },
});
