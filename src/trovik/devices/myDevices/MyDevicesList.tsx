// One page of devices. If the bank allows it, a press on a returned device offers to redeploy or to repair it.
import {type ReactNode, useState} from 'react';
import {LayoutAnimation, StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Badge} from '@/shared/ui/Badge';
import {Banner} from '@/shared/ui/Banner';
import {Card} from '@/shared/ui/Card';
import {Detail} from '@/shared/ui/Detail';
import {Column, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {DeviceListPage, ListedDevice} from '../deviceRecords';
import {openScanner} from '../openScanner';

interface Props {
  page: DeviceListPage;
  tab: DevicesTab;
  fromScreen?: string;
}

export function MyDevicesList({page: {deviceImeiList, highLevelUser}, tab, fromScreen}: Props) {
  const [expanded, setExpanded] = useState<ListedDevice>();
  const isReturned = tab === CommonConst.RETURNED_DEVICES;
  const mayDecide = isReturned && highLevelUser === true;

  const toggle = (device: ListedDevice) => {
    if (mayDecide) track(EventConst.TVK_C_DM_MY_DEVICES_RETURNED_DETAILS);
    LayoutAnimation.easeInEaseOut();
    setExpanded(device === expanded ? undefined : device);
  };

  return (
    <Column gap={12}>
      {deviceImeiList?.map(device => {
        const isInRepair = isReturned && device.status === CommonConst.FILTER_REFURBISHED;
        const opens = mayDecide && !isInRepair;
        const isOpen = device === expanded;
        return (
          <Card key={device.deviceImei}>
            {isInRepair && <Badge text={CommonConst.REFURBISHED} mood="warning" style={styles.banner} />}
            <Touch aria-expanded={opens ? isOpen : undefined} onPress={() => toggle(device)}>
              <Summary
                device={device}
                dateLabel={isReturned ? CommonConst.RETURN_DATE : CommonConst.ACCEPTED_DATE}
              >
                {opens && <Picture name={isOpen ? 'chevron' : 'downArrow'} size={16} />}
              </Summary>
            </Touch>
            {isReturned && !!device.returnedReason && (
              <Banner mood="error" size={12} style={styles.reason}>
                {device.returnedReason}
              </Banner>
            )}
            {opens && isOpen && <Decision fromScreen={fromScreen} />}
          </Card>
        );
      })}
    </Column>
  );
}

const Summary = ({
  device,
  dateLabel,
  children,
}: {
  device: ListedDevice;
  dateLabel: string;
  children: ReactNode;
}) => (
  <Row>
    <Picture name="soundbox" size={32} />
    {/* With large text the date moves below the number, so that the number isn't broken. */}
    <Row fill wrap justify="space-between">
      <Detail label={CommonConst.DEVICE_IMEI} value={device.deviceImei} style={styles.number} />
      <Detail label={dateLabel} value={device.acceptedDate} />
    </Row>
    {children}
  </Row>
);

/** The scanner isn't told which device was pressed: the agent scans the one in hand. */
const Decision = ({fromScreen}: Pick<Props, 'fromScreen'>) => (
  <DualButtonWrapper
    leftButton={{
      label: CommonConst.REDEPLOY,
      kind: 'filled',
      color: COLORS.color_12853D,
      onPress: () =>
        openScanner(EventConst.TVK_C_DM_RETURNED_REDPLOY_BUTTON, {
          action: CommonConst.REDEPLOY_STATUS,
          fromScreen,
        }),
    }}
    rightButton={{
      label: CommonConst.REPAIR,
      color: COLORS.defaultRed,
      onPress: () =>
        openScanner(EventConst.TVK_C_DM_RETURNED_REPAIR_BUTTON, {
          action: CommonConst.REPAIR_CLICKED,
          fromScreen,
        }),
    }}
  />
);

const styles = StyleSheet.create({
  // The negative margins put the banner over the card's padding, into its corner.
  banner: {
    margin: -12,
    marginBottom: -4,
    borderRadius: 0,
    borderTopLeftRadius: RADIUS.card,
    borderBottomRightRadius: RADIUS.card,
  },
  number: {flexShrink: 1},
  reason: {paddingVertical: 8, borderWidth: 0},
});
