import {compressPhoto, type PhotoOptions, takePhoto} from '@/device/camera';
import {openAppSettings} from '@/device/links';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {frameLife} from '../frameLife';
import {coverBetweenPopups} from '../overlays/loaderFor';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {mayUseCamera, showCameraBarred} from './cameraPermission';

/** The largest file that the current-account services accept: 4.5 MiB. The user is told 5 MB (`Cont.FILE_SIZE`). */
const LARGEST_FILE = 4718592;

/** A refused permission or a failure was shown to the user. */
type Picked = {end: 'taken'; path: string} | {end: 'cancelled' | 'refused' | 'failed'; path?: undefined};

/** The `frameLife` in which a photo is being taken. If the host closes the app meanwhile, the photo may never come. */
const busy = new WeakSet<AbortSignal>();

async function pick(options: PhotoOptions, largestFile = Infinity): Promise<Picked> {
  const life = frameLife();
  // The second of two buttons pressed at once. The picker would answer only one of them.
  if (busy.has(life)) return {end: 'cancelled'};
  busy.add(life);
  // Once the camera has closed, scaling the photo takes a second or more. Until then nothing may be sent without it.
  const stopCovering = coverBetweenPopups();
  try {
    if (!(await mayUseCamera('readStorage'))) return {end: 'refused'};
    const {uri, fileSize = 0} = (await takePhoto(options)) ?? {};
    if (!uri) return {end: 'cancelled'};
    return {end: 'taken', path: fileSize > largestFile ? await compressPhoto(uri) : uri};
  } catch (failure) {
    const {code, message} = failure as {code?: string; message?: string};
    if (code === 'E_PERMISSION_MISSING') {
      showCameraBarred();
      return {end: 'refused'};
    }
    onErrorHandler(
      message ? {message2: message} : {message2: CommonConst.AN_ERROR_OCCURED, callbackfn: openAppSettings},
    );
    return {end: 'failed'};
  } finally {
    stopCovering();
    busy.delete(life);
  }
}

export const ImagePickerHandler = () => pick({quality: 0.8, maxWidth: 720, maxHeight: 1280});

export const ImagePickerHandlerCa = () => pick({quality: 1, maxWidth: 1000}, LARGEST_FILE);
