import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';

interface Props {
  onPress: () => void;
  /** What a screen reader says. */
  label?: string;
  color?: string;
}

/** The arrow on the left of a header. */
export const BackArrow = ({onPress, label = 'Back', color}: Props) => (
  <IconButton label={label} onPress={onPress}>
    <Picture name="backbutton" size={27} color={color} />
  </IconButton>
);
