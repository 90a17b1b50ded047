import {Dimensions, PixelRatio} from 'react-native';

const {width} = Dimensions.get('window');

/** For the field-force cards and tiles, drawn for a window 360 wide. Unlike `scaleSize` it stops at half as much again. */
export const scaled = (size: number) => Math.round(size * Math.min(width / 360, 1.5));

// Sizes as drawn for a screen of 375 x 667. The screen is measured once: turning the phone changes nothing.
export const {width: WINDOW_WIDTH, height: WINDOW_HEIGHT} = Dimensions.get('screen');

/** Hairlines and negative margins keep their fraction. */
const whole = (size: number) => (size < 1 ? size : Math.floor(size));

export const scaleSize = (size: number) => whole((WINDOW_WIDTH / 375) * size);

export const scaleSizeHeight = (size: number) => whole((WINDOW_HEIGHT / 667) * size);

export const scaleSizeWidth = (size: number) => Math.floor((WINDOW_WIDTH / 375) * size);

/** A length that grows with the system's text, such as a row's height. Not for a font size, which grows by itself. */
export const scaleFont = (size: number) => Math.floor(size * PixelRatio.getFontScale());
