import {toForm} from '../../shared/requests/photoForm';
import {refreshLocation} from '../core/phone/positions';
import {initEncryption} from '../core/requests/encryption';
import {getApiUrl} from '../core/requests/endpoints';
import {load} from '../core/requests/load';
import {getAPITechnicalError} from '../core/requests/onboardingRequests';
import {dispatch} from '../core/state/store';

/** Starts the agent's day here and now; tells whether that worked. The user has been told of a failure. */
export async function uploadAttendance(photo: string, address: string): Promise<boolean> {
  dispatch.toggleLoader(true);
  if (!(await refreshLocation())) return false;
  // A form travels as it is: what is private in it is encrypted by itself.
  const encrypted = await initEncryption({address: address || 'NA'}).catch(() => undefined);
  if (!encrypted) {
    getAPITechnicalError();
    return false;
  }
  const isStarted = await load({
    url: getApiUrl('ATTENDANCE_UPLOAD'),
    headers: {'Content-Type': 'multipart/form-data'},
    payload: toForm({
      address: encrypted,
      file: {uri: photo, type: 'multipart/form-data', name: 'image.jpg'},
    }),
    whenIdle: 'attendance',
    read: () => true,
  });
  return !!isStarted;
}
