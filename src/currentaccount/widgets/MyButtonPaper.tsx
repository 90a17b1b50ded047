import {useNavigation} from '@react-navigation/native';
import {Button, type ButtonProps} from '../../shared/ui/Button';

/** The main button. It is deaf once its screen is no longer in front, so a second press leads nowhere twice. */
export function MyButtonPaper({title, onPress, ...look}: ButtonProps) {
  const navigation = useNavigation();
  return <Button {...look} title={title.toUpperCase()} onPress={() => navigation.isFocused() && onPress()} />;
}
