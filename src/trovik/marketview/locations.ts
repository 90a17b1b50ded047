import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {openMapApp} from '@/trovik/core/phone/positions';
import type {LatLon} from './records';

/** Nothing for what is no place: the native map crashes on it. Services write 0 for a place that they don't know. */
export function toPosition(location?: LatLon | null): GeoPosition | undefined {
  const [latitude, longitude] = [Number(location?.lat), Number(location?.lon)];
  const isPlace = latitude && longitude && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return isPlace ? {latitude, longitude} : undefined;
}

export const toLatLon = ({latitude, longitude}: GeoPosition) => ({lat: latitude, lon: longitude});

/** For a screen reader, which meets many of these buttons in a list. */
export const directionsTo = (name?: string | null) => (name ? `Directions to ${name}` : 'Directions');

/** Opens the phone's map app, if there is a place to show. */
export function showDirections(location?: LatLon | null): void {
  const position = toPosition(location);
  if (position) openMapApp(position.latitude, position.longitude);
}
