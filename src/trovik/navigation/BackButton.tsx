import {useBackKey} from '@/shared/hooks/useBackKey';
import {BackArrow} from '@/trovik/core/widgets/BackArrow';

interface Props {
  onPress: () => void;
  color?: string;
}

/**
 * The back arrow of a header. The phone's back key does the same, unless the screen handles it: the screen is asked
 * first, because it is rendered later.
 */
export function BackButton({onPress, color}: Props) {
  useBackKey(true, () => {
    onPress();
    return true;
  });

  return <BackArrow onPress={onPress} color={color} />;
}
