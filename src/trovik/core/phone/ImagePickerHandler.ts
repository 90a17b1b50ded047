import {compressPhoto, type PhotoOptions, takePhoto} from '../../../device/camera';
import {openAppSettings} from '../../../device/links';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {mayUseCamera, showCameraBarred} from './cameraPermission';

/** What the current-account services take at most: 4.5 MiB. */
const LARGEST_FILE = 4718592;

/** Takes a picture and gives its address; nothing when none was taken, of which the user knows. */
async function pick(options: PhotoOptions, largestFile = Infinity): Promise<string | undefined> {
  try {
    if (!(await mayUseCamera('readStorage'))) return undefined;
    const {uri, fileSize = 0} = (await takePhoto(options)) ?? {};
    return uri && fileSize > largestFile ? await compressPhoto(uri) : uri;
  } catch (failure) {
    const {code, message} = failure as {code?: string; message?: string};
    if (code === 'E_PERMISSION_MISSING') showCameraBarred();
    else if (message) onErrorHandler({message2: message});
    else onErrorHandler({message2: 'An error occured', callbackfn: openAppSettings});
  }
  return undefined;
}

export const ImagePickerHandler = () => pick({quality: 0.8, maxWidth: 720, maxHeight: 1280});

export const ImagePickerHandlerCa = () => pick({quality: 1, maxWidth: 1000}, LARGEST_FILE);
