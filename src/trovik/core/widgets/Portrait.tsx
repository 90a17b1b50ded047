import {Image} from 'react-native';
import {Picture} from '@/trovik/assets/pictures';

interface Props {
  /** A PNG picture in Base64. */
  photo?: string | null;
  size: number;
}

/** A person's photo in a circle, or a general picture if there is no photo. */
export const Portrait = ({photo, size}: Props) =>
  photo ? (
    <Image
      accessibilityLabel="Profile photo"
      source={{uri: `data:image/png;base64,${photo}`}}
      style={{width: size, height: size, borderRadius: size / 2}}
    />
  ) : (
    <Picture name="DefaultUserProfile" size={size} />
  );
