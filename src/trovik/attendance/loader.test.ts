import {waitFor} from '@testing-library/react-native';
import {answer} from '~sandbox/host/answers';
import {answerNext} from '~sandbox/testing/network';
import {isLoaderOn} from '~sandbox/testing/shown';
import {underLoader} from '../core/overlays/underLoader';
import {uploadAttendance} from './attendanceRequests';
import {checkInWithoutOtp} from './checkin/checkInRequests';
import {uploadPhoto} from './visit/photoRequests';

const outlet = '9876543210';

test.each<[string, () => Promise<unknown>]>([
  ['A check-in', () => checkInWithoutOtp(outlet, false, new AbortController().signal)],
  ['The start of the day', () => uploadAttendance('photo', Promise.resolve(''))],
  ["A visit's photo", () => uploadPhoto('Compliance', outlet, 'photo')],
])('%s is sent under the loader, even if other work has ended meanwhile', async (_, run) => {
  let endOtherWork = () => {};
  const otherWork = underLoader(() => new Promise<void>(resolve => (endOtherWork = resolve)));
  answer('device.position', async () => {
    endOtherWork();
    await otherWork;
    return {latitude: 28.6139, longitude: 77.209};
  });
  let reply = (_: object) => {};
  const sent = answerNext(new Promise<object>(resolve => (reply = resolve)));
  const running = run();
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(isLoaderOn()).toBe(true);
  reply({data: {documentId: '1'}});
  await running;
  expect(isLoaderOn()).toBe(false);
});
