import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import type {TopUseCase} from './profileRequests';

/** The month's figures of the top use cases, three in a row. */
export const TopusecaseListComponent = ({KpiList}: {KpiList: TopUseCase[]}) => (
  <View style={styles.grid}>
    {KpiList.map(({kpiName, mtd}, position) => (
      <Card key={kpiName} gap={0} style={[styles.box, position % 3 === 1 && styles.middle]}>
        <Txt size={11} tone="muted" numberOfLines={1}>
          {kpiName}
        </Txt>
        <Txt size={16} weight="semiBold" numberOfLines={1}>
          {mtd}
        </Txt>
      </Card>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: scaled(8)},
  box: {width: '32%', padding: scaled(8)},
  // Some of the width stays free: otherwise rounding pushes the third box into the next row on some phones.
  middle: {marginHorizontal: '1.9%'},
});
