import {useSyncExternalStore} from 'react';
import {Dimensions, PixelRatio} from 'react-native';

// Sizes are designed for a screen of 375 x 667. The screen is measured once, perhaps while it is held sideways.
const {width, height} = Dimensions.get('screen');

export const WINDOW_WIDTH = Math.min(width, height);

export const WINDOW_HEIGHT = Math.max(width, height);

/** Rounds down, but lets hairlines and negative margins keep their fraction. */
const whole = (size: number) => (size < 1 ? size : Math.floor(size));

export const scaleSize = (size: number) => whole((WINDOW_WIDTH / 375) * size);

export const scaleSizeHeight = (size: number) => whole((WINDOW_HEIGHT / 667) * size);

export const scaleSizeWidth = (size: number) => Math.floor((WINDOW_WIDTH / 375) * size);

/**
 * For the field-force cards and tiles, designed for a window 360 wide, which a split screen makes narrower. Unlike
 * `scaleSize` it enlarges them by half at most.
 */
export const scaled = (size: number) =>
  Math.round(size * Math.min(WINDOW_WIDTH / 360, Dimensions.get('window').width / 360, 1.5));

function onDimensions(changed: () => void) {
  const subscription = Dimensions.addEventListener('change', changed);
  return () => subscription.remove();
}

/**
 * Returns `scaleFont`, for a length that grows with the system's text, such as a row's height; the user may enlarge it
 * while the app is open. Not for a font size, which grows by itself.
 */
export function useScaleFont() {
  const scale = useSyncExternalStore(onDimensions, () => PixelRatio.getFontScale());
  return (size: number) => Math.floor(size * scale);
}

/** Whether the system's text is so large that a long word breaks where several columns share a phone's width. */
export const useIsTextLarge = () => useScaleFont()(100) > 115;
