import {StyleSheet, View} from 'react-native';
import {BackButton} from '@/bbps/common/shell/BackButton';
import {Colors} from '@/bbps/common/shell/tokens';
import {Button} from '@/shared/ui/Button';
import {Column, Row} from '@/shared/ui/layout';
import {ScreenTitle} from '@/shared/ui/ScreenTitle';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {TARGET} from '@/shared/ui/tokens';
import {BillPayHelper} from '../BillPayHelper';
import type {DateRange, RangeEnd} from './historyRange';

interface Props {
  title: string;
  goBack: () => void;
  range: DateRange;
  showDate: (end: RangeEnd) => void;
  search: () => void;
}

const ends = [
  ['fromDate', 'from'],
  ['toDate', 'to'],
] as const;

export const CustomHeader = ({title, goBack, range, showDate, search}: Props) => (
  <Column gap={0} style={styles.header}>
    {/* The dark block ends at half the height of the button, so the button overlaps its edge. */}
    <View style={styles.block}>
      <View style={styles.ring} />
    </View>
    <Row gap={0} style={styles.bar}>
      <BackButton color={Colors.WHITE} onPress={goBack} />
      <ScreenTitle fill weight="bold" tone="inverse" align="center">
        {title}
      </ScreenTitle>
    </Row>
    <Row gap={24} style={styles.range}>
      {ends.map(([end, label]) => (
        <Touch key={end} onPress={() => showDate(end)} style={styles.field}>
          <Txt size={12} color={Colors.COLOR_E2E2E2}>
            {label}
          </Txt>
          <Txt size={16} weight="semiBold" tone="inverse">
            {BillPayHelper.convertStampDate(range[end])}
          </Txt>
        </Touch>
      ))}
    </Row>
    <Button small title="search" onPress={search} style={styles.search} />
  </Column>
);

const styles = StyleSheet.create({
  header: {backgroundColor: Colors.WHITE},
  block: {
    position: 'absolute',
    inset: 0,
    bottom: TARGET / 2,
    overflow: 'hidden',
    backgroundColor: Colors.COLOR_393939,
  },
  ring: {
    position: 'absolute',
    top: -56,
    right: -56,
    width: 112,
    height: 112,
    borderRadius: 56,
    borderWidth: 16,
    borderColor: Colors.COLOR_FFBB00,
  },
  bar: {minHeight: 56, paddingLeft: 4, paddingRight: 4 + TARGET},
  range: {paddingHorizontal: 24, paddingBottom: 16},
  field: {flex: 1, paddingBottom: 4, borderBottomWidth: 1, borderColor: Colors.COLOR_9F9F9F},
  search: {alignSelf: 'center', minWidth: 160, borderRadius: TARGET},
});
