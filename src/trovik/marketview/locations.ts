import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {openMapApp} from '@/trovik/core/phone/positions';
import type {LatLon} from './records';

/** Returns nothing for an invalid position, which would crash the native map. Services send 0 for an unknown place. */
export function toPosition(location?: LatLon | null): GeoPosition | undefined {
  const [latitude, longitude] = [Number(location?.lat), Number(location?.lon)];
  const isPlace = latitude && longitude && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return isPlace ? {latitude, longitude} : undefined;
}

export const toLatLon = ({latitude, longitude}: GeoPosition) => ({lat: latitude, lon: longitude});

/** What a screen reader says. It names the place, since a list has many of these buttons. */
export const directionsTo = (name?: string | null) => (name ? `Directions to ${name}` : 'Directions');

/** Opens the phone's map app, if there is a place to show. */
export function showDirections(location?: LatLon | null): void {
  const position = toPosition(location);
  if (position) openMapApp(position.latitude, position.longitude);
}
