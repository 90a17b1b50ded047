// The outlets and villages of one reply, clustered once for every zoom, so that a pan only looks up what is in view.
import Supercluster from 'supercluster';
import type {Point, Region} from '@/device/StreetMap';
import {toPosition} from '../locations';
import {keyOf} from '../outletTypes';
import type {MarketViewActor, MarketViewVillage} from '../records';
import {calculateCircleRadius, regionAround} from './geometry';

type Subject = {outlet: MarketViewActor} | {village: MarketViewVillage} | {count: number};
export type Place = Subject & {key: string; at: Point};

export const CLOSEST_ZOOM = 20;

/** At zoom 0 the world is so many points wide; each step doubles it. */
const WORLD = 256;

/** How much of the view's size is drawn beyond each of its edges, so that a short pan meets no empty map. */
const MARGIN = 0.25;

function place(key: string, subject: Subject, at?: Point): Place[] {
  return at ? [{...subject, key, at}] : [];
}

export function chart(centre: Point, outlets: MarketViewActor[], villages: MarketViewVillage[]) {
  const places = [
    ...outlets.flatMap((outlet, index) => place(keyOf(outlet, index), {outlet}, toPosition(outlet.location))),
    ...villages.flatMap((village, index) =>
      place(`village ${index}`, {village}, toPosition(village.location)),
    ),
  ];
  const clusters = new Supercluster<Place>({extent: WORLD, radius: 44, maxZoom: CLOSEST_ZOOM - 1}).load(
    places.map(properties => ({
      type: 'Feature',
      properties,
      geometry: {type: 'Point', coordinates: [properties.at.longitude, properties.at.latitude]},
    })),
  );
  const radius = calculateCircleRadius(centre, places);

  /** `width` is that of the map, in points. */
  function placesIn({latitude, longitude, latitudeDelta, longitudeDelta}: Region, width: number): Place[] {
    const [across, up] = [longitudeDelta * (0.5 + MARGIN), latitudeDelta * (0.5 + MARGIN)];
    const zoom = Math.round(Math.log2((360 * width) / WORLD / longitudeDelta));
    return clusters
      .getClusters([longitude - across, latitude - up, longitude + across, latitude + up], zoom)
      .map(({properties, geometry: {coordinates}}) =>
        'cluster' in properties
          ? {
              key: `cluster ${properties.cluster_id} of ${properties.point_count}`,
              count: properties.point_count,
              at: {latitude: coordinates[1], longitude: coordinates[0]},
            }
          : properties,
      );
  }

  return {centre, radius, region: regionAround(centre, radius), placesIn};
}

export type Chart = ReturnType<typeof chart>;
