import {useBackKey} from '@/shared/hooks/useBackKey';
import {BackArrow} from '@/trovik/core/widgets/BackArrow';

interface Props {
  onPress: () => void;
  color?: string;
}

/**
 * The arrow of a header, and the phone's back key with it. A screen that listens to the key itself is asked first,
 * since the header is drawn before it.
 */
export function BackButton({onPress, color}: Props) {
  useBackKey(true, () => {
    onPress();
    return true;
  });

  return <BackArrow onPress={onPress} color={color} />;
}
