import {Dimensions} from 'react-native';

const {width} = Dimensions.get('window');

/** A size as drawn for a window 360 wide. It grows with the window, on a tablet up to half as much again. */
export const scaled = (size: number) => Math.round(size * Math.min(width / 360, 1.5));
