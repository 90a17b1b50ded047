// Drawings for which an icon isn't enough.
import type {ReactNode} from 'react';
import Svg, {Circle, Ellipse, G, Path, Rect} from 'react-native-svg';

/**
 * What `Picture` hands to each scene. Only `Information`, `Marker`, `Position` and
 * `CornerTriangle` use `color`. The others are drawn in several fixed colours and ignore it.
 */
export interface SceneProps {
  /** The width. Wide pictures are less high. */
  size: number;
  /**
   * Undefined counts as not given, so `Picture` can pass it on unchecked and a marker stays blue.
   */
  color?: string;
}

const BLUE = '#075EE8';
/**
 * The ground of `Wide`. White and `MID` parts stand out against it, so a darker tone here would
 * flatten the shop scenes.
 */
const PALE = '#ECEDFF';
const MID = '#CDD0F5';
const GREEN = '#10A848';
/**
 * A bright yellow for filled areas. pictures.tsx has a darker colour under the same name.
 */
const AMBER = '#FFCD38';
const SKIN = '#E8B88F';
const DARK = '#292C4F';
const WHITE = '#fff';

/**
 * The dot of the "i" is a line of almost no length (`h.01`), which the round caps turn into a dot
 * 2.4 units wide. With another `strokeLinecap` it would all but vanish.
 */
export const Information = ({size, color = BLUE}: SceneProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={color} />
    <Path d="M12 11v6.5M12 7h.01" stroke={WHITE} strokeWidth={2.4} strokeLinecap="round" />
  </Svg>
);

/**
 * The tip lies at (12, 23) of 24, not on the lower edge: at size 48 it is 46 down and 24 across,
 * which matters when the marker is anchored to a place. The head's top is at 0.5, so the white
 * outline, 1 unit wide, just reaches the edge. A thicker one would run past it.
 */
export const Marker = ({size, color = BLUE}: SceneProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M12 23s8.5-8 8.5-14A8.5 8.5 0 0 0 3.5 9c0 6 8.5 14 8.5 14z" fill={color} stroke={WHITE} />
    <Circle cx={12} cy={9} r={3.2} fill={WHITE} />
  </Svg>
);

/** The user's position on a map. */
export const Position = ({size, color = BLUE}: SceneProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={color} opacity={0.2} />
    <Circle cx={12} cy={12} r={6} fill={color} stroke={WHITE} strokeWidth={2} />
  </Svg>
);

/**
 * Fills the upper left half of the square, with the right angle in the corner. The other half
 * stays transparent.
 */
export const CornerTriangle = ({size, color = GREEN}: SceneProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M0 0h24L0 24z" fill={color} />
  </Svg>
);

/**
 * The frame of the wide scenes. Children use its grid of 160 by 96 units, whatever the size: at
 * `size` 320 one unit is 2 wide and the picture 192 high. The factor 0.6 is 96 / 160, so the two
 * have to change together, or the drawing no longer fills its box. Later children cover earlier
 * ones, so their order is part of the drawing.
 */
const Wide = ({size, children}: {size: number; children: ReactNode}) => (
  <Svg width={size} height={size * 0.6} viewBox="0 0 160 96">
    <Rect width={160} height={96} rx={10} fill={PALE} />
    {children}
  </Svg>
);

/**
 * Head and shoulders around a local origin near the brow, from 8 units above it to 40 below. The
 * move comes before the scaling, so `x` and `y` are units of the frame and don't grow with `size`.
 * To stand on the lower edge a figure needs `y` = 96 - 40 * `size`: 38 for 1.45, 40 for 1.4. In
 * `InsideShop` 26 + 40 = 66 puts the shoulders exactly on the counter. Hair comes last because it
 * overlaps the face.
 */
const Person = ({x, y, size = 1}: {x: number; y: number; size?: number}) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Path d="M-17 40c0-13 7-19 17-19s17 6 17 19z" fill={BLUE} />
    <Rect x={-4} y={14} width={8} height={10} rx={3} fill={SKIN} />
    <Ellipse cx={0} cy={6} rx={9.5} ry={11} fill={SKIN} />
    <Path d="M-10 4c0-9 4-12 10-12S10-5 10 4C7 2 6-1 5-2-1 1-7 1-10 4z" fill={DARK} />
  </G>
);

/** Shelves, the poster on the wall, the retailer behind the counter. */
export const InsideShop = ({size}: SceneProps) => (
  <Wide size={size}>
    {[18, 40].map(y => (
      <G key={y}>
        <Rect x={12} y={y} width={9} height={13} rx={2} fill={BLUE} />
        <Rect x={24} y={y + 3} width={11} height={10} rx={2} fill={AMBER} />
        <Rect x={38} y={y - 2} width={8} height={15} rx={2} fill={GREEN} />
        <Rect x={8} y={y + 13} width={44} height={3} rx={1.5} fill={DARK} />
      </G>
    ))}
    <Rect x={112} y={12} width={34} height={42} rx={3} fill={WHITE} stroke={BLUE} strokeWidth={2} />
    <Path d="M118 21h22M118 28h22M118 35h13" stroke={MID} strokeWidth={3} strokeLinecap="round" />
    <Path
      d="m130 45 3 3 6-7"
      stroke={GREEN}
      strokeWidth={3}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Person x={80} y={26} />
    <Rect x={8} y={66} width={144} height={6} rx={3} fill={DARK} />
    <Path d="M14 72h132v24H14z" fill={MID} />
  </Wide>
);

/** An open shop of brick, with the bank's banner over the door. */
export const OutsideShop = ({size}: SceneProps) => (
  <Wide size={size}>
    <Rect x={22} y={30} width={116} height={56} fill={WHITE} />
    <Rect x={22} y={10} width={116} height={18} rx={3} fill={BLUE} />
    <Path d="M50 19h60" stroke={WHITE} strokeWidth={4} strokeLinecap="round" />
    {[0, 1, 2, 3, 4, 5, 6, 7].map(stripe => (
      <Path
        key={stripe}
        d={`M${22 + stripe * 14.5} 28h14.5v8a7.25 7.25 0 0 1-14.5 0z`}
        fill={stripe % 2 ? WHITE : AMBER}
        stroke={AMBER}
      />
    ))}
    <Rect x={32} y={50} width={48} height={26} rx={2} fill={MID} />
    <Path d="M40 76V64h10v12M56 76V60h12v16" fill={GREEN} />
    <Rect x={94} y={50} width={30} height={36} fill={DARK} />
    <Path d="M94 50l-10 4v32h10z" fill={BLUE} />
    <Path d="M0 86h160" stroke={DARK} strokeWidth={3} />
  </Wide>
);

/** A face with the same light from both sides. */
export const EvenLighting = ({size}: SceneProps) => (
  <Wide size={size}>
    <Path d="M28 30 62 22v52L28 50zM132 30 98 22v52l34-24z" fill={AMBER} opacity={0.35} />
    {[20, 140].map(x => (
      <G key={x}>
        <Circle cx={x} cy={40} r={9} fill={AMBER} />
        <Path d={`M${x} 49v34M${x - 8} 84h16`} stroke={DARK} strokeWidth={3} strokeLinecap="round" />
      </G>
    ))}
    <Person x={80} y={38} size={1.45} />
  </Wide>
);

/** A face that fills the circle on the phone, an arm's length away. */
export const ProperDistance = ({size}: SceneProps) => (
  <Wide size={size}>
    <Person x={36} y={40} size={1.4} />
    <Path
      d="M64 48h28M69 43l-5 5 5 5M87 43l5 5-5 5"
      stroke={GREEN}
      strokeWidth={3}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={104} y={8} width={42} height={80} rx={7} fill={DARK} />
    <Rect x={108} y={14} width={34} height={66} rx={3} fill={WHITE} />
    <Circle cx={125} cy={44} r={15} fill={PALE} stroke={GREEN} strokeWidth={2.5} />
    <Person x={125} y={38} size={0.5} />
  </Wide>
);

/** Four corners around a bar code, for a dark background. */
export const ScanFrame = ({size}: SceneProps) => (
  <Svg width={size} height={size} viewBox="0 0 96 96">
    <Path
      d="M2 22V10a8 8 0 0 1 8-8h12M74 2h12a8 8 0 0 1 8 8v12M94 74v12a8 8 0 0 1-8 8H74M22 94H10a8 8 0 0 1-8-8V74"
      stroke={WHITE}
      strokeWidth={2.5}
      fill="none"
      strokeLinecap="round"
    />
    <Path
      d="M22 32h4v32h-4zM29 32h2v32h-2zM35 32h5v32h-5zM43 32h2v32h-2zM48 32h2v32h-2zM54 32h6v32h-6zM63 32h2v32h-2zM70 32h4v32h-4z"
      fill={WHITE}
      opacity={0.4}
    />
    <Path d="M12 48h72" stroke={AMBER} strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);

/** A carton and a speaking sound box, for a dark background. */
export const SoundBoxes = ({size}: SceneProps) => (
  <Svg width={size} height={size / 2} viewBox="0 0 160 80">
    <Rect x={14} y={30} width={48} height={38} rx={3} fill={AMBER} />
    <Path d="M33 30h10v13H33z" fill={WHITE} opacity={0.7} />
    <Path d="M20 54v8M23.5 54v8M28 54v8M31 54v8" stroke={DARK} strokeWidth={1.5} />
    <Rect x={72} y={12} width={42} height={56} rx={7} fill={WHITE} />
    <Rect x={80} y={19} width={26} height={9} rx={2} fill={MID} />
    <Circle cx={93} cy={48} r={13} fill={BLUE} />
    <Circle cx={93} cy={48} r={5} fill={PALE} />
    <Path
      d="M122 33a12 12 0 0 1 0 14M130 27a22 22 0 0 1 0 26M138 21a32 32 0 0 1 0 38"
      stroke={MID}
      strokeWidth={3}
      fill="none"
      strokeLinecap="round"
    />
  </Svg>
);
