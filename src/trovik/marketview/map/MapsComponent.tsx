import {useRef, useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {type Point, type Region, StreetMap, type StreetMapHandle} from '@/device/StreetMap';
import {COLORS} from '@/trovik/core/look/colors';
import {type Chart, CLOSEST_ZOOM} from './chart';
import {AgentMarker, PlaceMarker} from './markers';
import type {MarkerPresses} from './useMarkerPresses';

const FITTING = 1000;
const ZOOMING = 300;

interface Props {
  chart: Chart;
  actorDropDownKey?: string;
  villageDropDownKey?: string;
  presses: MarkerPresses;
}

/** Draws what is in view of a chart, and moves to each new one. */
export function MapsComponent({chart, actorDropDownKey, villageDropDownKey, presses}: Props) {
  const {centre, radius, region, placesIn} = chart;
  const {width} = useWindowDimensions();
  const map = useRef<StreetMapHandle>(null);
  const [rested, setRested] = useState<{on: Chart; view: Region}>();
  const view = rested?.on === chart ? rested.view : region;

  async function onClusterPress(center: Point) {
    const zoom = (await map.current?.zoom()) ?? 10;
    map.current?.moveCamera({center, zoom: Math.min(zoom + 2, CLOSEST_ZOOM)}, ZOOMING);
  }

  return (
    <StreetMap
      ref={map}
      region={region}
      duration={FITTING}
      circle={{center: centre, radius, strokeColor: COLORS.color_blue, fillColor: '#075EE814'}}
      onRest={shown => setRested({on: chart, view: shown})}
    >
      {placesIn(view, width).map(place => (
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
