// Keeps the last known position, in memory only. The onboarding services have a second holder of their own.

export interface GeoPosition {
  latitude: number;
  longitude: number;
}

/** The headers for a position. */
export const asHeaders = ({latitude, longitude}: GeoPosition) => ({
  latitude: latitude.toFixed(6),
  longitude: longitude.toFixed(6),
});

export function createPositionHolder() {
  let lastPosition: GeoPosition | null = null;
  return {
    setLocation: (position: GeoPosition) => {
      lastPosition = position;
    },
    getLocation: () => lastPosition,
    /** Throws while no position is known. */
    positionHeaders: () => {
      if (!lastPosition) throw new Error('No position yet');
      return asHeaders(lastPosition);
    },
  };
}

export const {setLocation, getLocation, positionHeaders} = createPositionHolder();
