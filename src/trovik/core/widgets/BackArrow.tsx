import {useNavigation} from '@react-navigation/native';
import {IconButton} from '../../../shared/ui/Touch';
import {Picture} from '../../assets/pictures';

interface Props {
  onPress: () => void;
  /** What a screen reader says. */
  label?: string;
  color?: string;
}

/** The arrow at the left of a header, whoever draws that. */
export function BackArrow({onPress, label = 'Back', color}: Props) {
  const navigation = useNavigation();
  // On a busy phone two presses may come before anything is drawn: the second would leave the next screen, too.
  const leave = () => navigation.isFocused() && onPress();
  return (
    <IconButton label={label} onPress={leave}>
      <Picture name="backbutton" size={27} color={color} />
    </IconButton>
  );
}
