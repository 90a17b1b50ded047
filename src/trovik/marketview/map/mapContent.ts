// The outlets and villages of one reply. They are clustered once for all zoom levels, so that moving the map only looks
// up what is in view.
import Supercluster from 'supercluster';
import type {Point, Region} from '@/device/StreetMap';
import {toPosition} from '../locations';
import {keyOf} from '../outletTypes';
import type {MarketViewActor, MarketViewVillage} from '../records';
import {calculateCircleRadius, regionAround} from './geometry';

type PlaceSubject = {outlet: MarketViewActor} | {village: MarketViewVillage} | {count: number};
export type Place = PlaceSubject & {key: string; at: Point};

export const CLOSEST_ZOOM = 20;

/** The width of the world in points, at zoom 0. Each zoom level doubles it. */
const WORLD = 256;

/** The share of the view's size that is also rendered beyond each edge, so that a short move shows no empty map. */
const MARGIN = 0.25;

function place(key: string, subject: PlaceSubject, at?: Point): Place[] {
  return at ? [{...subject, key, at}] : [];
}

export function createMapContent(centre: Point, outlets: MarketViewActor[], villages: MarketViewVillage[]) {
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

  /** The places in view. `width` is the map's width in points. */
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

export type MapContent = ReturnType<typeof createMapContent>;
