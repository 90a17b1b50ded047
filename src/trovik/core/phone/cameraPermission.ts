import {openAppSettings} from '@/device/links';
import {askPermission, type PermissionName} from '@/device/permissions';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {onErrorHandler} from '../overlays/onErrorHandler';

/** Shows that the camera isn't permitted. The popup's button opens the settings for it. */
export const showCameraBarred = () =>
  onErrorHandler({message2: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION, callbackfn: openAppSettings});

/** Asks for permission to use the camera. If it is refused, the user is told. */
export async function mayUseCamera(...alsoAsked: PermissionName[]): Promise<boolean> {
  const [granted] = await askPermission('camera', ...alsoAsked);
  if (!granted) showCameraBarred();
  return granted;
}
