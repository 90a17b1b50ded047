import {StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import type {TopUseCase} from '../../common/outlet/retailers';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {profileStyles} from './profileStyles';

/** Three in a row. */
export const TopusecaseListComponent = ({KpiList}: {KpiList: TopUseCase[]}) => (
  <View style={styles.grid}>
    {KpiList.map(({kpiName, mtd}, position) => (
      <View key={kpiName} style={[styles.box, position % 3 === 1 && styles.middle]}>
        <Text numberOfLines={1} style={[profileStyles.text, styles.name]}>
          {kpiName}
        </Text>
        <Text numberOfLines={1} style={styles.figure}>
          {mtd}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: scaled(8)},
  box: {
    width: '32%',
    gap: scaled(4),
    padding: scaled(8),
    borderRadius: scaled(8),
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 4px #0000001F',
  },
  // With all that is left, rounding would push the third box into the next row on some phones.
  middle: {marginHorizontal: '1.9%'},
  name: {fontSize: scaled(11), color: COLORS.color_696B6F},
  figure: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: scaled(16), color: COLORS.color_292C31},
});
