// Small drawings, for which the screen chooses colour, width and height.
import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {Circle, Defs, G, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

type Icon = (color: string, width: number, height: number) => ReactElement;

const HANDSET =
  'M6.6 10.8a15.1 15.1 0 0 0 6.6 6.6l2.2-2.2a1 1 0 0 1 1-.25 11.4 11.4 0 0 0 3.6.57 1 1 0 0 1 1 1V20a1 1 0 0 1-1 1A17 17 0 0 1 3 4a1 1 0 0 1 1-1h3.5a1 1 0 0 1 1 1c0 1.25.2 2.45.57 3.57a1 1 0 0 1-.25 1.02z';

/** A dot in the top right corner, to be laid over a picture. */
export const outletIcon: Icon = (fill, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 21 18">
    <Circle cx={17} cy={4} r={4} fill={fill} />
  </Svg>
);

export const downChevronIcon: Icon = (fill, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 16 16">
    <Path
      fill={fill}
      d="M3.2 5.2a.8.8 0 0 1 1.13 0L8 8.87l3.67-3.67a.8.8 0 0 1 1.13 1.13l-4.23 4.24a.8.8 0 0 1-1.14 0L3.2 6.33a.8.8 0 0 1 0-1.13z"
    />
  </Svg>
);

export const callIcon: Icon = (fill, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 21 20">
    <Path transform="translate(-1.5 -2)" fill={fill} d={HANDSET} />
  </Svg>
);

export const phoneOutlineIcon: Icon = (color, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 10 11">
    <G transform="translate(-0.4 0.1) scale(0.45)">
      <Path
        d={HANDSET}
        fill="none"
        stroke={color}
        strokeWidth={0.8 / 0.45}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  </Svg>
);

export const successIcon: Icon = (color, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 14 18">
    <G fill="none" stroke={color} strokeWidth={1.2} strokeLinecap="round" strokeLinejoin="round">
      <Circle cx={7} cy={9} r={5.25} />
      <Path d="M4.7 9.1 6.3 10.7 9.4 7.5" />
    </G>
  </Svg>
);

export const viewMoreIcon: Icon = (color, width, height) => (
  <Svg width={width} height={height} viewBox="0 0 16 16">
    <Path
      d="M6 12.67 10.67 8 6 3.33"
      fill="none"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Always 32 wide and 48 high, so that the rows of a hierarchy line up. */
export const heirarchyUserIcon = (fill: string) => (
  <Svg width={32} height={48} viewBox="0 0 32 48">
    <Circle cx={16} cy={24} r={16} fill={fill} />
    <Circle cx={16} cy={20} r={4} />
    <Path d="M8.5 32.5a7.5 6.5 0 0 1 15 0z" />
  </Svg>
);

export const linearGradient = (width: number, height: number) => (
  <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
    <Defs>
      <LinearGradient id="peach">
        <Stop offset={0} stopColor="#FEF4EC" />
        <Stop offset={1} stopColor="#FFD2E4" />
      </LinearGradient>
    </Defs>
    <Rect width={width} height={height} fill="url(#peach)" />
  </Svg>
);

export const linearGradiant = ({width, height}: {width: number; height: number}) => (
  <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
    <Defs>
      <LinearGradient id="meadow">
        <Stop offset={0} stopColor="#E1FCE6" />
        <Stop offset={0.5} stopColor="#F1F7D0" />
      </LinearGradient>
    </Defs>
    <Rect width={width} height={height} rx={12} fill="url(#meadow)" />
  </Svg>
);
