import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Colors} from '../shell/tokens';

interface Props {
  hideShadow?: boolean;
  /** How far the shadow is blurred. */
  border?: number;
  radius?: number;
  opacity?: number;
  x?: number;
  y?: number;
  customStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The shadow of the landing's cards. */
export const cardShadow = {border: 15, opacity: 0.1, radius: 8, y: 2};

export function CustomBoxShadow(props: Props) {
  const {hideShadow, border = 1, radius = 1, opacity = 0.5, x = 0, y = 0, customStyles, children} = props;
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
  const shadow = {
    backgroundColor: Colors.WHITE,
    // The shadow alone is too pale to set off a white card from the white page.
    borderWidth: 1,
    borderColor: Colors.COLOR_ededed,
    borderRadius: radius,
    boxShadow: `${x}px ${y}px ${border}px ${Colors.COLOR_c5c5c8}${alpha}`,
  };
  return <View style={[!hideShadow && shadow, customStyles]}>{children}</View>;
}
