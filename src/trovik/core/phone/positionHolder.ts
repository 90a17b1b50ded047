// The last known position, in memory only. The onboarding services keep a second one of their own.

export interface GeoPosition {
  latitude: number;
  longitude: number;
}

/** A position as requests carry it. */
export const asHeaders = ({latitude, longitude}: GeoPosition) => ({
  latitude: latitude.toFixed(6),
  longitude: longitude.toFixed(6),
});

export function createPositionHolder() {
  let held: GeoPosition | null = null;
  return {
    setLocation: (position: GeoPosition) => {
      held = position;
    },
    getLocation: () => held,
    /** Fails while no position is known. */
    positionHeaders: () => {
      if (!held) throw new Error('No position yet');
      return asHeaders(held);
    },
  };
}

export const {setLocation, getLocation, positionHeaders} = createPositionHolder();
