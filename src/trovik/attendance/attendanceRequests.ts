import {toForm} from '@/shared/requests/photoForm';
import {fetchAttendanceOfToday, isDayStarted} from '@/trovik/common/visit/attendance';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {currentSession, onSessionEnd} from '@/trovik/core/session';

/**
 * True if a photo has started the day, or may have, without an answer. Another photo, which may still wait on a "Start My
 * Day" in another tab, would be refused or counted twice.
 */
let mayHaveBegun = false;
onSessionEnd(() => {
  mayHaveBegun = false;
});

/** Starts the agent's day at the phone's position. Returns false after a failure, which was shown to the user. */
export const uploadAttendance = async (photo: string, address: Promise<string>): Promise<boolean> =>
  !!(await underLoader(() => startDay(photo, address)));

async function startDay(photo: string, address: Promise<string>): Promise<boolean> {
  const session = currentSession();
  if (!(await refreshLocation())) return false;
  // A form isn't encrypted as a whole, so the address is encrypted by itself.
  const encrypted = await initEncryption({address: (await address) || 'NA'});
  // By now the photo could start the next user's day.
  if (session.isOver) return false;
  if (mayHaveBegun) {
    const today = await fetchAttendanceOfToday();
    if (!today) return false;
    if (isDayStarted(today)) return true;
  }
  const {end} = await initiateAPICall({
    url: getApiUrl('ATTENDANCE_UPLOAD'),
    headers: {'Content-Type': 'multipart/form-data'},
    payload: toForm({
      address: encrypted,
      file: {uri: photo, type: 'multipart/form-data', name: 'image.jpg'},
    }),
    whenIdle: 'attendance',
  });
  mayHaveBegun = end === 'lost' || end === 'accepted';
  return end === 'accepted';
}
