import {StyleSheet, View} from 'react-native';
import {asText} from '@/shared/asSent';
import {Column, Row} from '@/shared/ui/layout';
import {useSpokenTitle} from '@/shared/ui/ScreenTitle';
import {Txt} from '@/shared/ui/Txt';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {identityOf, isMerchant} from '../outletTypes';
import type {Task} from '../records';
import {OutletButtons, type OutletEvents} from './OutletButtons';
import {OutletDetail} from './OutletDetail';
import {OutletHead} from './OutletHead';
import {TaskChip} from './TaskChip';
import type {OutletDetails} from './useOutletDetails';

const distributorRows: string[] = [
  CommonConst.OUTLET_TYPE_LABEL,
  CommonConst.OUTLET_STATUS_LABEL,
  CommonConst.REKYC_STATUS_LABEL,
];

interface Props {
  content: OutletDetails;
  events: OutletEvents;
  callSummaryAPI: (useCase: string) => void;
}

export function BottomSheetContent({content: {outlet, outletType, rows}, events, callSummaryAPI}: Props) {
  const forMerchant = isMerchant(outletType);
  const {name, address} = identityOf(outlet, outletType);
  // The sheet is no window, so a screen reader wouldn't notice that it has opened.
  const title = useSpokenTitle(asText(name));
  const shown = forMerchant ? rows : rows.filter(({key}) => distributorRows.includes(key));
  return (
    <Column style={styles.content}>
      <Row gap={0}>
        <OutletHead ref={title} outlet={outlet} outletType={outletType} hasStars={forMerchant} />
        <OutletButtons outlet={outlet} outletType={outletType} events={events} />
      </Row>
      <Txt size={12} tone="muted" numberOfLines={4}>
        {/* The service sends "null" in place of a missing line of the address. */}
        {address?.replace('null', '')}
      </Txt>
      {!!outlet.task?.length && <Tasks tasks={outlet.task} />}
      <View>
        {shown.map((row, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same name
          <OutletDetail key={position} row={row} onCheck={callSummaryAPI} />
        ))}
      </View>
    </Column>
  );
}

/** The tasks, in two rows at most. */
function Tasks({tasks}: {tasks: (Task | null)[]}) {
  const columns = tasks.length === 2 ? 2 : Math.ceil(tasks.length / 2);
  return (
    <Row wrap gap={0} align="stretch" style={styles.tasks}>
      {tasks.map((task, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: tasks have no id
        <View key={position} style={[styles.task, {width: `${Math.floor(100 / columns)}%`}]}>
          <TaskChip title={task?.title || 'NA'} createdBy={task?.createdBy} lines={2} style={styles.chip} />
        </View>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 16, paddingBottom: 16},
  // Makes the chip as high as the one beside it.
  chip: {flexGrow: 1, alignContent: 'center', textAlignVertical: 'center'},
  tasks: {marginHorizontal: -4},
  task: {padding: 4},
});
