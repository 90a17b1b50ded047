import {View} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';
import {encode} from 'uqr';

/** All dark squares as one path. Those that follow each other in a row are joined into one bar. */
function pathOf(rows: boolean[][]): string {
  const bars = rows.flatMap((row, y) =>
    row.map((isDark, x) => {
      if (!isDark || row[x - 1]) return '';
      // Every row ends with the light border, so a light square always follows.
      const length = row.indexOf(false, x) - x;
      return `M${x} ${y}h${length}v1h-${length}z`;
    }),
  );
  return bars.join('');
}

/** A QR code, black on white, with the border of four squares that scanners need. */
export function QrCode({text, size}: {text: string; size: number}) {
  const code = encode(text, {ecc: 'M', border: 4});
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="QR code">
      <Svg width={size} height={size} viewBox={`0 0 ${code.size} ${code.size}`}>
        <Rect width={code.size} height={code.size} fill="#fff" />
        <Path d={pathOf(code.data)} fill="#000" />
      </Svg>
    </View>
  );
}
