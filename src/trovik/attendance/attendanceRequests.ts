import {toForm} from '../../shared/photoForm';
import {initEncryption} from '../core/encryption';
import {getApiUrl} from '../core/endpoints';
import {load} from '../core/load';
import {getAPITechnicalError} from '../core/onboardingRequests';
import {refreshLocation} from '../core/positions';
import {actions} from '../core/state';
import {store} from '../core/store';

/** Starts the agent's day here and now; tells whether that worked. The user has been told of a failure. */
export async function uploadAttendance(photo: string, address: string): Promise<boolean> {
  store.dispatch(actions.toggleLoader(true));
  if (!(await refreshLocation())) return false;
  // A form travels as it is: what is private in it is encrypted by itself.
  const encrypted = await initEncryption({address: address || 'NA'}).catch(() => undefined);
  if (!encrypted) {
    getAPITechnicalError();
    return false;
  }
  const reply = await load({
    url: getApiUrl('ATTENDANCE_UPLOAD'),
    headers: {'Content-Type': 'multipart/form-data'},
    payload: toForm({
      address: encrypted,
      file: {uri: photo, type: 'multipart/form-data', name: 'image.jpg'},
    }),
    whenIdle: 'attendance',
  });
  return !!reply;
}
