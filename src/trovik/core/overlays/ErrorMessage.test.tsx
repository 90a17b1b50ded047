import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {settings} from '@/settings';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {host} from '~sandbox/host/host';
import {callsOf, eventsLogged} from '~sandbox/testing/hostCalls';
import {pass, press, pressTwice} from '~sandbox/testing/user';
import {sessionExpire} from '../requests/sessionExpiry';
import {endSession, fetchNativeHeaders, setNativeHeaders} from '../session';
import type {ErrorInfo} from '../state/areas/overlays';
import {dispatch, store, useAppState} from '../state/store';
import {ErrorMessage} from './ErrorMessage';
import {loaderFor} from './loaderFor';
import {onErrorHandler} from './onErrorHandler';

function Popup() {
  const info = useAppState('showError') || undefined;
  return info?.flag && <ErrorMessage info={info} />;
}

const show = (info: Partial<ErrorInfo>) => act(() => onErrorHandler({message2: 'A notice', ...info}));

beforeEach(() => {
  dispatch.showError(false);
  dispatch.showRetryErrorPopup(false);
  dispatch.getCategory('PRM');
  render(
    <Provider store={store}>
      <Popup />
    </Provider>,
  );
});

test.each<[string, Partial<ErrorInfo>]>([
  ['Ok', {}],
  ['Ok', {showOkButton: undefined}],
  ['Sign up', {type: 'redirect', retry: true}],
  ['Retry', {type: 'timeout', retry: true}],
  ['Home', {type: 'timeout'}],
  ['Register Device', {registerButtonText: 'Register Device'}],
  ['Ok', {registerButtonText: 'register device'}],
  ['Reset Password', {type: 'redirect', message2: CommonConst.Your_password_has_expired}],
])('the button is labelled "%s" for %j', (label, info) => {
  show(info);
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', {name: label})]);
});

test('a screen reader begins with the text, not with the sign above it', () => {
  show({type: 'error'});
  expect([screen.queryByText('X'), screen.getByText('A notice')]).toEqual([null, expect.anything()]);
});

test('an expired password has its own text and button, and a double press counts once', async () => {
  show({message2: CommonConst.Your_password_has_expired});
  expect(screen.getByText('Your password has expired! Kindly reset your password.')).toBeOnTheScreen();
  await pressTwice('Reset Password');
  expect(eventsLogged()).toEqual([EventConst.TVK_C_Reset_Password_Button]);
});

test('the button runs the callback, then hides the popup', async () => {
  const atCallback: unknown[] = [];
  show({callbackfn: () => atCallback.push(store.getState().showError)});
  await press('Ok');
  expect(atCallback).toEqual([expect.objectContaining({flag: true})]);
  expect(screen.queryByText('A notice')).toBeNull();
});

test('a message that the callback shows stays', async () => {
  show({callbackfn: () => onErrorHandler({message2: 'The next one'})});
  await press('Ok');
  expect(screen.getByText('The next one')).toBeOnTheScreen();
});

test('the popup of an expired session is not replaced by a later one, until the session ends', async () => {
  act(() => sessionExpire('Expired'));
  act(loaderFor().show);
  show({});
  expect(store.getState()).toMatchObject({toggleLoader: false, showError: {message2: 'Expired'}});
  await press('Ok');
  expect(store.getState().appFlow).toBe('AUTHENTICATION');
  show({});
  expect(screen.getByText('A notice')).toBeOnTheScreen();
});

test('the popup can be shown without a button', () => {
  show({showOkButton: false});
  expect(screen.queryByRole('button')).toBeNull();
});

describe('in retry mode', () => {
  beforeEach(() => act(() => dispatch.showRetryErrorPopup(true)));

  test('"Retry" calls the callback and leaves the mode on', async () => {
    const repeat = jest.fn();
    show({showOkButton: false, callbackfn: repeat});
    await press('Retry');
    expect(repeat).toHaveBeenCalledTimes(1);
    expect(store.getState()).toMatchObject({showRetryErrorPopup: true, showError: {flag: false}});
  });

  test('"Close" leads home, and requests name field staff again even if the host gives no new headers', async () => {
    setNativeHeaders({channel: 'PAPP', apptype: 'PRM_FSE'});
    host.answer('GeoLocation.getDeviceInfo', undefined);
    const repeat = jest.fn();
    show({callbackfn: repeat});
    await press('Close');
    await waitFor(() =>
      expect(store.getState()).toMatchObject({appFlow: 'DASHBOARDFLOW', showRetryErrorPopup: false}),
    );
    expect(store.getState()).toMatchObject({gotoDashboardScreen: true, showError: {flag: false}});
    expect(fetchNativeHeaders()).toEqual({channel: 'PAPP', apptype: 'PRM'});
    expect(repeat).not.toHaveBeenCalled();
  });

  test('"Close" opens no home once the session is over', async () => {
    show({});
    await press('Close');
    await act(async () => endSession());
    expect(store.getState().appFlow).toBe('AUTHENTICATION');
  });
});

describe('for a retailer', () => {
  beforeEach(async () => {
    jest.useFakeTimers({advanceTimers: true});
    dispatch.getCategory('RET');
    host.answer('TextToSpeech.translateText', undefined);
    show({});
    await press('Read aloud');
  });
  afterEach(() => jest.useRealTimers());

  test('it is read aloud, and finished speech can be played again', () => {
    expect(host.calls).toContainEqual({
      name: 'TextToSpeech.translateText',
      args: ['English', 'Delhi', 'A notice'],
    });
    expect(eventsLogged()).toContain('Click_Error_VoiceAudioMessage_Play');
    expect(screen.queryByRole('button', {name: 'Read aloud'})).toBeNull();
    act(() => host.emit('tts-event', 'onDone'));
    expect(screen.getByRole('button', {name: 'Read aloud'})).toBeOnTheScreen();
  });

  test.each<[string, () => unknown]>([
    ['"Stop reading"', () => press('Stop reading')],
    ['the end of its popup', () => press('Ok')],
    ['the next popup', () => show({message2: 'Another notice'})],
  ])('%s stops the speech once', async (_, stop) => {
    act(() => host.emit('tts-event', 'onStop'));
    await stop();
    act(() => dispatch.showError(false));
    expect(callsOf('TextToSpeech.stopSpeak')).toHaveLength(1);
  });

  test('speech that has ended is not stopped', async () => {
    act(() => host.emit('tts-event', 'onDone'));
    await press('Ok');
    expect(callsOf('TextToSpeech.stopSpeak')).toEqual([]);
  });

  test('the speech can be stopped even if the host never answers', async () => {
    await pass(settings.limits.hostCall);
    expect(screen.getByRole('button', {name: 'Stop reading'})).toBeOnTheScreen();
  });

  test('a phone that cannot read aloud shows no speaker', () => {
    act(() => host.emit('tts-event', '00000'));
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });
});

test.each([
  'See https://help.example/kyc?step=2. Then try again.',
  'https://help.example/kyc?step=2। फिर प्रयास करें।',
])('a web address opens without the full stop behind it: %s', message2 => {
  show({message2});
  fireEvent.press(screen.getByText('https://help.example/kyc?step=2'));
  expect(host.calls).toContainEqual({name: 'device.link', args: ['https://help.example/kyc?step=2']});
  expect(store.getState().showError).toMatchObject({flag: true});
});
