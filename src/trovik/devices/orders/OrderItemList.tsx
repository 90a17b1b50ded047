// One order. A press shows its delivery details, with buttons that accept or reject it.
import {StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Card} from '@/shared/ui/Card';
import {Detail} from '@/shared/ui/Detail';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {showSheet} from '@/trovik/core/overlays/bottomSheet';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {DeviceOrder, DeviceOrderDetails, Figure} from '../deviceRecords';
import type {ScanPurpose} from '../scanner/scanPurpose';
import {ReasonsList} from './ReasonsList';

interface Props {
  order: DeviceOrder;
  isExpanded: boolean;
  /** Missing until they are loaded. */
  details?: DeviceOrderDetails;
  onToggle: (order: DeviceOrder, isExpanded: boolean) => void;
}

export const OrderItemList = ({order, isExpanded, details, onToggle}: Props) => (
  <Card gap={12} style={styles.card}>
    <Touch aria-expanded={isExpanded} onPress={() => onToggle(order, isExpanded)}>
      <Row gap={12}>
        <Picture name="soundbox" size={40} />
        <Column fill gap={0}>
          <Txt weight="semiBold">{order.device_name}</Txt>
          <Txt size={12} tone="muted">
            {CommonConst.ORDER_ID}
            {order.order_id}
          </Txt>
          <Txt size={12} weight="medium" color={order.color || undefined}>
            {order.order_status}
          </Txt>
        </Column>
        <Txt size={18} weight="semiBold">
          {order.inventory_count}
        </Txt>
        <Picture name={isExpanded ? 'chevron' : 'downArrow'} size={20} />
      </Row>
    </Touch>
    {details && <Delivery order={order} details={details} />}
  </Card>
);

const scanCarton = (order: DeviceOrder, decision: Pick<ScanPurpose, 'action' | 'rejectionReason'>) =>
  openRoute('barcodescanningwrapper', {
    ...decision,
    selectedOrderID: order.order_id,
    deviceName: order.device_name,
    fromScreen: CommonConst.MY_ORDERS,
  });

function askForReason(order: DeviceOrder) {
  track(EventConst.TVK_CLICK_DM_REJECT_ORDER_BTN);
  showSheet(
    <ReasonsList
      onReject={rejectionReason => scanCarton(order, {action: CommonConst.REJECTED, rejectionReason})}
    />,
  );
  track(EventConst.TVK_VIEW_DM_REJECT_REASON_SCREEN);
}

const Delivery = ({order, details}: {order: DeviceOrder; details: DeviceOrderDetails}) => (
  <>
    <Divider />
    <Row align="flex-start">
      <Cell label={CommonConst.DISPATCH_DATE} value={details.dispatchDate} />
      <Cell label={CommonConst.AWB_NUMBER} value={details.awbNumber} />
    </Row>
    <Row align="flex-start">
      <Cell label={CommonConst.DELIVERY_DATE} value={details.deliveryDate} />
      <Cell label={CommonConst.DELIVERY_PARTNER} value={details.orderTrackingLink} />
    </Row>
    {order.partiallyRecieved === true && (
      <Row align="flex-start">
        <Cell label={CommonConst.DEVICES_ACCEPTED} value={order.acceptedCount} />
        <Cell label={CommonConst.DEVICES_REJECTED} value={order.rejectedCount} />
      </Row>
    )}
    {order.acceptRejectFlag === true && (
      <DualButtonWrapper
        leftButton={{label: CommonConst.REJECT_ORDER, onPress: () => askForReason(order)}}
        rightButton={{
          label: CommonConst.ACCEPT_ORDER,
          onPress: () => scanCarton(order, {action: CommonConst.ACCEPTED}),
        }}
      />
    )}
  </>
);

const Cell = ({label, value}: {label: string; value?: Figure}) => (
  <Detail label={label} value={value || CommonConst.HYPHEN_SYMBOL} style={styles.cell} />
);

const styles = StyleSheet.create({card: {marginBottom: 12}, cell: {flex: 1}});
