import {StyleSheet, View} from 'react-native';
import {MapMarker, type MapMarkerProps, type Point} from '@/device/StreetMap';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {useRemotePicture} from '@/trovik/core/phone/useRemotePicture';
import {validateNullString} from '@/trovik/core/validators';
import {RemotePicture} from '@/trovik/core/widgets/RemotePicture';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {isMerchant} from '../outletTypes';
import type {MarketViewActor, MarketViewVillage} from '../records';
import {WithDot} from '../widgets/WithDot';
import type {Place} from './mapContent';
import type {MarkerPresses} from './useMarkerPresses';

type Props = Pick<MapMarkerProps, 'at' | 'onPress'>;

const MIDDLE = {x: 0.5, y: 0.5};

export const AgentMarker = (marker: Props) => (
  <MapMarker {...marker} name="My position" anchor={MIDDLE}>
    <Picture name="position" size={36} />
  </MapMarker>
);

interface PlaceProps {
  place: Place;
  outletType?: string;
  villageKey?: string;
  presses: MarkerPresses;
  onClusterPress: (at: Point) => void;
}

/** Moving the map doesn't change its props, so an outlet or a village that stays in view isn't rendered again. */
export function PlaceMarker({place, outletType, villageKey, presses, onClusterPress}: PlaceProps) {
  const {at} = place;
  if ('count' in place)
    return <ClusterMarker at={at} count={place.count} onPress={() => onClusterPress(at)} />;
  if ('outlet' in place) {
    const {outlet} = place;
    return (
      <OutletMarker
        at={at}
        outlet={outlet}
        outletType={outletType}
        onPress={() => presses.outletMarkerClick(outlet)}
      />
    );
  }
  const {village} = place;
  return (
    <VillageMarker
      at={at}
      village={village}
      villageKey={villageKey}
      onPress={() => presses.villageMarkersClick(village)}
    />
  );
}

const ClusterMarker = ({count, ...marker}: Props & {count: number}) => (
  <MapMarker {...marker} name={`Group of ${count}`} anchor={MIDDLE}>
    <View style={styles.cluster}>
      <Txt size={12} weight="bold" tone="inverse">
        {count}
      </Txt>
    </View>
  </MapMarker>
);

function OutletMarker({
  outlet,
  outletType,
  ...marker
}: Props & {outlet: MarketViewActor; outletType?: string}) {
  const name = (isMerchant(outletType) ? outlet.name : outlet.outletName) ?? undefined;
  const callout = validateNullString(outlet.name) !== 'NA' && (
    <Txt weight="bold" align="center" style={styles.callout}>
      {name}
    </Txt>
  );
  return isMerchant(outletType) ? (
    <MapMarker {...marker} name={name} callout={callout}>
      <Picture name="marker" size={32} color={outlet.markerColour ?? undefined} />
    </MapMarker>
  ) : (
    <IconMarker
      {...marker}
      name={name}
      callout={callout}
      icon={outlet.outletImageIcon}
      size={30}
      dot={outlet.dotMarkerColor}
    />
  );
}

function VillageMarker({
  village,
  villageKey,
  ...marker
}: Props & {village: MarketViewVillage; villageKey?: string}) {
  const hasIcon = villageKey === CommonConst.ALL || villageKey === CommonConst.P1P2;
  return (
    <IconMarker
      {...marker}
      name={village.locationInfo?.lgdVillageName}
      icon={hasIcon ? village.villageImageIcon : undefined}
      size={25}
      dot={village.markerColour}
    />
  );
}

/** Without an icon, the map draws its own pin. */
function IconMarker({
  icon,
  size,
  dot,
  ...marker
}: MapMarkerProps & {icon?: string | null; size: number; dot?: string | null}) {
  const picture = useRemotePicture(icon);
  if (picture === 'loading') return null;
  return (
    // The map copies a marker's picture only once. An icon that comes after a failure needs a new marker.
    <MapMarker key={typeof picture} {...marker} anchor={icon ? MIDDLE : undefined}>
      {!!icon && (
        <WithDot color={dot}>
          <RemotePicture address={icon} size={size} />
        </WithDot>
      )}
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  cluster: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: COLORS.white,
    backgroundColor: COLORS.headerBackground,
  },
  callout: {width: 200, padding: 8, borderRadius: RADIUS.card, backgroundColor: COLORS.white},
});
