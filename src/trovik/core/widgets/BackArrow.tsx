import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';

interface Props {
  onPress: () => void;
  /** What a screen reader says. */
  label?: string;
  color?: string;
}

/** The arrow at the left of a header, whoever draws that. */
export const BackArrow = ({onPress, label = 'Back', color}: Props) => (
  <IconButton label={label} onPress={onPress}>
    <Picture name="backbutton" size={27} color={color} />
  </IconButton>
);
