import type {Point, Region} from '@/device/StreetMap';
import {getDestinationPoint, getDistanceFromLatLonInKm} from '@/shared/distance';

const METRES_PER_DEGREE = 111_000;

/** The corners of the square that is inscribed in the circle. */
export const getBoundaryByRadius = (centre: Point, metres: number) => ({
  topLeft: getDestinationPoint(centre, metres, 315),
  bottomRight: getDestinationPoint(centre, metres, 135),
});

export type SearchBox = ReturnType<typeof getBoundaryByRadius>;

/** In metres: one and a half times the distance of the farthest marker. */
export function calculateCircleRadius({latitude, longitude}: Point, markers: {at: Point}[]): number {
  const farthest = markers.reduce(
    (most, {at}) => Math.max(most, getDistanceFromLatLonInKm(latitude, longitude, at.latitude, at.longitude)),
    0,
  );
  return Math.ceil(1.5 * (Math.round(farthest * 1000) || 500));
}

/** The view that shows the whole circle. */
export const regionAround = ({latitude, longitude}: Point, radius: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: (2 * radius) / METRES_PER_DEGREE,
  longitudeDelta: (2 * radius) / (Math.cos((latitude * Math.PI) / 180) * METRES_PER_DEGREE),
});
