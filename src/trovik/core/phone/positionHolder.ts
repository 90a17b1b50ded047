// The last known position, in memory only. The onboarding services keep a second one of their own.

export interface GeoPosition {
  latitude: number;
  longitude: number;
}

export function createPositionHolder() {
  let held: GeoPosition | null = null;
  return {
    setLocation: (position: GeoPosition) => {
      held = position;
    },
    getLocation: () => held,
    /** The position as requests carry it; fails while none is known. */
    positionHeaders: () => {
      if (!held) throw new Error('No position yet');
      return {latitude: held.latitude.toFixed(6), longitude: held.longitude.toFixed(6)};
    },
  };
}

export const {setLocation, getLocation, positionHeaders} = createPositionHolder();
