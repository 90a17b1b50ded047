// The home of device management. The bank's settings say what it offers, and in which order.
import {Image, StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {IconButton} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {DeviceMenuEntry} from '@/trovik/core/state/areas/devices';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {AddDeviceButton} from './AddDeviceButton';
import {openScanner} from './openScanner';

/**
 * The press is tracked before the route opens, and the view as soon as `openRoute` returns,
 * without waiting for the new screen to be drawn.
 */
function openOrders() {
  track(EventConst.TVK_CLICK_DM_MY_ORDERS_BTN);
  openRoute('MyOrders');
  track(EventConst.TVK_VIEW_DM_MY_ORDERS_SCREEN);
}

function openMyDevices() {
  track(EventConst.TVK_C_DM_MY_DEVICES_BTN);
  openRoute('MyDevices');
  track(EventConst.TVK_V_DM_MY_DEVICES_SCREEN);
}

/**
 * The press isn't tracked here: `openScanner` is given the event, together with the screen it was
 * opened from.
 */
const addDevice = () =>
  openScanner(EventConst.TVK_CLICK_DM_ADD_NEW_DEVICE, {fromScreen: CommonConst.DEVICE_MANAGEMENT_WRAPPER});

/**
 * What the app knows about the tiles, by menu id. An entry without `open` has a picture but can't
 * be pressed. The `undefined` in the type makes callers allow for ids that aren't listed.
 */
const tiles: Record<string, {picture: PictureName; open?: () => void} | undefined> = {
  [CommonConst.SM01]: {picture: 'MyDevices_Icon', open: openMyDevices},
  [CommonConst.SM02]: {picture: 'MyTeamDevices_Icon', open: () => openRoute('MyTeamDevices')},
  [CommonConst.SM03]: {picture: 'DeviceHistory_Icon'},
};

/**
 * Such entries are taken out of the list, and the first of them becomes the footer. Any further
 * one is not drawn.
 */
const isButton = ({menuId}: DeviceMenuEntry) => menuId === CommonConst.M03;

/**
 * Without settings the menu counts as empty, which leaves the banner alone on the screen.
 */
export function DeviceManagementWrapper() {
  const menu = useAppState('fetchDeviceManagementConfigData')?.deviceTypeList ?? [];
  const button = menu.find(isButton);
  return (
    <Screen footer={button && <AddDeviceButton title={button.menuName ?? ''} onPress={addDevice} />}>
      <Picture name="soundBoxes" size={240} style={styles.banner} />
      {menu
        .filter(entry => !isButton(entry))
        .map(entry => (
          <Section key={entry.menuId + entry.menuName} {...entry} />
        ))}
    </Screen>
  );
}

/**
 * The id decides the form: M01 is a card of tiles, M02 opens the orders, and any other id gives a
 * card that shows its name but does nothing when pressed. An entry's own `imageUrl` is used just
 * in that last form, so a new id from the bank still appears.
 */
function Section({menuId, menuName, imageUrl, menuList}: DeviceMenuEntry) {
  if (menuId === CommonConst.M01) {
    return (
      <Card gap={12}>
        <Heading>{menuName}</Heading>
        <Row wrap gap={24} align="flex-start">
          {menuList?.map(tile => (
            <Tile key={tile.menuId + tile.menuName} {...tile} />
          ))}
        </Row>
      </Card>
    );
  }
  const name = (
    <Txt fill size={16} weight="semiBold">
      {menuName}
    </Txt>
  );
  return menuId === CommonConst.M02 ? (
    <Card row onPress={openOrders}>
      <Picture name="MyOrders_Icon" size={30} />
      {name}
      <Picture name="arrowRight" />
    </Card>
  ) : (
    <Card row>
      {!!imageUrl && <Image aria-hidden source={{uri: imageUrl}} style={styles.picture} />}
      {name}
    </Card>
  );
}

/**
 * A listed tile that has no `open` gets a disabled picture, and an id that isn't listed gets its
 * name alone. Both are faded. The name defaults to an empty text because it also serves as the
 * picture's label.
 */
function Tile({menuId, menuName = ''}: DeviceMenuEntry) {
  const tile = tiles[menuId];
  return (
    <Column gap={4} align="center" style={[styles.tile, !tile?.open && styles.dead]}>
      {tile && (
        <IconButton label={menuName} disabled={!tile.open} onPress={tile.open}>
          <Picture name={tile.picture} size={48} />
        </IconButton>
      )}
      <Txt size={12} align="center">
        {menuName}
      </Txt>
    </Column>
  );
}

/**
 * The fixed tile width makes longer names wrap under their picture instead of widening the column.
 */
const styles = StyleSheet.create({
  banner: {borderRadius: RADIUS.card, backgroundColor: COLORS.darkBlue},
  picture: {width: 30, height: 30},
  tile: {width: 70},
  dead: {opacity: 0.45},
});
