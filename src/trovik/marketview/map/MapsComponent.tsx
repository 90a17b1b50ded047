import {useIsFocused} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {type Point, type Region, StreetMap, type StreetMapHandle} from '@/device/StreetMap';
import {COLORS} from '@/trovik/core/look/colors';
import {CLOSEST_ZOOM, type MapContent} from './mapContent';
import {AgentMarker, PlaceMarker} from './markers';
import type {MarkerPresses} from './useMarkerPresses';

const FIT_DURATION = 1000;
const ZOOM_DURATION = 300;

/** What was in view when the map last stood still. */
interface Rested {
  on: MapContent;
  view: Region;
}

interface Props {
  mapContent: MapContent;
  actorDropDownKey?: string;
  villageDropDownKey?: string;
  presses: MarkerPresses;
}

/** Renders the places in view, and moves the map when it gets new content. */
export function MapsComponent({mapContent, actorDropDownKey, villageDropDownKey, presses}: Props) {
  const {centre, radius, region, placesIn} = mapContent;
  const {width} = useWindowDimensions();
  const map = useRef<StreetMapHandle>(null);
  const isInFront = useIsFocused();
  const [rested, setRested] = useState<Rested>();
  // Where the agent left the map for another screen. It starts there again.
  const [start, setStart] = useState<Rested>();
  if (!isInFront && start !== rested) setStart(rested);
  const viewOf = (seen?: Rested) => (seen?.on === mapContent ? seen.view : region);

  async function onClusterPress(center: Point) {
    const zoom = (await map.current?.zoom()) ?? 10;
    map.current?.moveCamera({center, zoom: Math.min(zoom + 2, CLOSEST_ZOOM)}, ZOOM_DURATION);
  }

  // Android would build another map whenever the screen comes back, and keep all former ones in memory.
  if (!isInFront) return null;
  return (
    <StreetMap
      ref={map}
      region={viewOf(start)}
      duration={FIT_DURATION}
      circle={{center: centre, radius, strokeColor: COLORS.color_blue, fillColor: '#075EE814'}}
      onRest={shown => setRested({on: mapContent, view: shown})}
    >
      {placesIn(viewOf(rested), width).map(place => (
        <PlaceMarker
          key={place.key}
          place={place}
          outletType={actorDropDownKey}
          villageKey={villageDropDownKey}
          presses={presses}
          onClusterPress={onClusterPress}
        />
      ))}
      <AgentMarker at={centre} onPress={presses.agentMarkerClick} />
    </StreetMap>
  );
}
