import {Pressable, type StyleProp, Text, type ViewStyle} from 'react-native';
import {COLORS} from '../look/colors';
import {buttonLabelStyles, buttonStyles} from './buttonStyles';

interface Props {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The main button of a screen. Unlike the kit's own, its label wraps instead of being cut. */
export function MyButtonPaper({title, onPress, disabled = false, style}: Props) {
  const look = disabled ? 'verifyButton_disabled' : 'verifyButton';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      disabled={disabled}
      onPress={onPress}
      android_ripple={{color: COLORS.color_light_transparent_black}}
      style={[buttonStyles[look], style]}
    >
      <Text style={buttonLabelStyles[look]}> {title}</Text>
    </Pressable>
  );
}
