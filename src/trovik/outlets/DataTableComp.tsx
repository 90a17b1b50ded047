import {memo} from 'react';
import {FlatList, Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import type {OutletRow} from '../core/state/areas/outlets';

interface Props {
  dataArray: OutletRow[];
  click: (row: OutletRow) => void;
}

/** Every row is as high as the next, so that the list knows where each stands and mounts only what is seen. */
const ROW = 60;

/** Numbered outlets, each with a button that opens it. */
export const DataTableComp = memo(({dataArray, click}: Props) => (
  <View style={styles.table}>
    <View style={[styles.row, styles.head]}>
      <Text style={[styles.number, styles.title]}>S.No.</Text>
      <Text style={[styles.name, styles.title]}>Name</Text>
      <Text style={[styles.more, styles.title]}>View More</Text>
    </View>
    <FlatList
      data={dataArray}
      // An outlet that is a retailer and a merchant is listed twice, with one number.
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({length: ROW, offset: ROW * index, index})}
      windowSize={5}
      nestedScrollEnabled
      persistentScrollbar
      renderItem={({item, index}) => <Row row={item} number={index + 1} click={click} />}
    />
  </View>
));

export const Row = memo(({row, number, click}: {row: OutletRow; number: number; click: Props['click']}) => (
  <View style={styles.row}>
    <View style={styles.number}>
      <Text style={styles.badge}>{number}</Text>
    </View>
    <Text numberOfLines={2} style={[styles.name, styles.text]}>
      {row.name}
    </Text>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={row.name ? `View more of ${row.name}` : 'View more'}
      onPress={() => click(row)}
      style={({pressed}) => [styles.more, styles.button, pressed && styles.pressed]}
    >
      <Picture name="downArrow" color={COLORS.color_075EE8} />
    </Pressable>
  </View>
));

const styles = StyleSheet.create({
  table: {flex: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: COLORS.color_EAEAEA,
  },
  head: {height: 44, borderRadius: 6, backgroundColor: COLORS.headerBackground},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 13, color: COLORS.white},
  number: {width: 56},
  badge: {
    alignSelf: 'flex-start',
    minWidth: 28,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 12,
    textAlign: 'center',
    color: COLORS.headerBackground,
    backgroundColor: COLORS.color_ECEDFF,
  },
  name: {flex: 1, paddingRight: 8},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_292C31},
  more: {width: 72, textAlign: 'center'},
  button: {height: 48, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.5},
});
