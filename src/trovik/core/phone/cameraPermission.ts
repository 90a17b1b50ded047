import {openAppSettings} from '@/device/links';
import {askPermission, type PermissionName} from '@/device/permissions';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {onErrorHandler} from '../overlays/onErrorHandler';

/** Tells that the camera isn't permitted; the popup's button leads to where it can be. */
export const showCameraBarred = () =>
  onErrorHandler({message2: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION, callbackfn: openAppSettings});

/** Whether the camera may be used; if not, the user has been told. */
export async function mayUseCamera(...alsoAsked: PermissionName[]): Promise<boolean> {
  const [granted] = await askPermission('camera', ...alsoAsked);
  if (!granted) showCameraBarred();
  return granted;
}
