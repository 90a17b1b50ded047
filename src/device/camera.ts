import ImageResizer from '@bam.tech/react-native-image-resizer';
import {launchCamera, type PhotoQuality} from 'react-native-image-picker';

export interface PhotoOptions {
  quality: PhotoQuality;
  maxWidth?: number;
  maxHeight?: number;
}

export interface Photo {
  uri?: string;
  fileSize?: number;
}

// The library ignores one limit without the other.
const unlimited = 100_000;

/** Takes one picture with the back camera. Returns null if the user took none; a failure rejects with its code. */
export async function takePhoto({quality, maxWidth, maxHeight}: PhotoOptions): Promise<Photo | null> {
  const {errorCode, errorMessage, assets} = await launchCamera({
    mediaType: 'photo',
    cameraType: 'back',
    quality,
    ...((maxWidth || maxHeight) && {maxWidth: maxWidth ?? unlimited, maxHeight: maxHeight ?? unlimited}),
  });
  if (errorCode) {
    const code = errorCode === 'permission' ? 'E_PERMISSION_MISSING' : errorCode;
    throw Object.assign(new Error(errorMessage), {code});
  }
  return assets?.[0] ?? null;
}

/** Makes a smaller copy of a picture that has too many bytes. Returns the copy's address. */
export async function compressPhoto(uri: string): Promise<string> {
  const smaller = await ImageResizer.createResizedImage(uri, 1280, 1280, 'JPEG', 80, 0, null, false, {
    onlyScaleDown: true,
  });
  return smaller.uri;
}
