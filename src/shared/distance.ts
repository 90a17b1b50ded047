type Coordinate = number | string | null | undefined;

const EARTH_RADIUS = 6371;

/** Returns NaN for a missing coordinate, and for 0, which the services send for an unknown place. */
const toRadians = (degrees: Coordinate) =>
  ((Number.parseFloat(String(degrees)) || Number.NaN) * Math.PI) / 180;

export function getDistanceFromLatLonInKm(
  latitude1: Coordinate,
  longitude1: Coordinate,
  latitude2: Coordinate,
  longitude2: Coordinate,
): number {
  const [from, to] = [toRadians(latitude1), toRadians(latitude2)];
  const halfWidth = Math.sin((toRadians(longitude2) - toRadians(longitude1)) / 2);
  const halfHeight = Math.sin((to - from) / 2);
  const a = halfHeight ** 2 + Math.cos(from) * Math.cos(to) * halfWidth ** 2;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** The point that lies `metres` away on a great circle. `bearing` is in degrees, clockwise from north. */
export function getDestinationPoint(
  {latitude, longitude}: {latitude: number; longitude: number},
  metres: number,
  bearing: number,
) {
  const degree = Math.PI / 180;
  const [from, course, arc] = [latitude * degree, bearing * degree, metres / 1000 / EARTH_RADIUS];
  const to = Math.asin(Math.sin(from) * Math.cos(arc) + Math.cos(from) * Math.sin(arc) * Math.cos(course));
  const east = Math.atan2(
    Math.sin(course) * Math.sin(arc) * Math.cos(from),
    Math.cos(arc) - Math.sin(from) * Math.sin(to),
  );
  return {latitude: to / degree, longitude: longitude + east / degree};
}
