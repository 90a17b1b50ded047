import {act} from '@testing-library/react-native';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {answer} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openScreen} from '~sandbox/testing/openScreen';
import {logIn} from '~sandbox/testing/selfService';
import {pass, press} from '~sandbox/testing/user';

jest.useFakeTimers();

const told = () => [...callsOf('device.readOut'), ...callsOf('device.announce')].flat();

test('the title of a new screen is read out, but not while a popup is open or just after it', async () => {
  await openScreen('Help');
  act(() => onErrorHandler({message2: 'A notice'}));
  await pass(2900);
  await press('Ok');
  await pass(300);
  expect(told()).toEqual([]);
  await pass(1000);
  expect(told()).toEqual(['Help And Support']);
});

test('a title that changes is read out again, without taking the focus from a field', async () => {
  await logIn();
  await pass(1000);
  answer('device.caret', true);
  await press('Transaction History');
  await pass(1000);
  expect([callsOf('device.readOut').at(-1), callsOf('device.announce')]).toEqual([
    ['Current Account'],
    [['Verify Passcode']],
  ]);
});
