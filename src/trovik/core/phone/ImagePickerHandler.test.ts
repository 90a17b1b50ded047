import {answer, calls, silence} from '~sandbox/host/answers';
import {isLoaderOn} from '~sandbox/testing/shown';
import {closeFrame} from '../frameLife';
import {onErrorHandler} from '../overlays/onErrorHandler';
import {dispatch, store} from '../state/store';
import {ImagePickerHandler, ImagePickerHandlerCa} from './ImagePickerHandler';

const failing = (failure: object) => () => {
  throw failure;
};

test.each([
  ['with a photo', {uri: 'file:///a.jpg'}, {end: 'taken', path: 'file:///a.jpg'}],
  ['without one', null, {end: 'cancelled'}],
  ['for want of a permission', failing({code: 'E_PERMISSION_MISSING'}), {end: 'refused'}],
  ['with a failure', failing({message: 'No camera'}), {end: 'failed'}],
])('tells that the camera ended %s', async (_, photo, picked) => {
  answer('device.camera', photo);
  expect(await ImagePickerHandler()).toEqual(picked);
  dispatch.showError(false);
  expect(isLoaderOn()).toBe(false);
});

test('until the photo is there, the loader covers the screen, also after a popup, and no second camera opens', async () => {
  const taking = ImagePickerHandler();
  expect(isLoaderOn()).toBe(true);
  onErrorHandler({message2: 'A notice'});
  dispatch.showError(false);
  expect(isLoaderOn()).toBe(true);
  expect(await ImagePickerHandler()).toEqual({end: 'cancelled'});
  expect((await taking).end).toBe('taken');
  expect(isLoaderOn()).toBe(false);
});

test('after the host has closed the app behind the camera, photos can be taken again', async () => {
  silence('device.camera');
  void ImagePickerHandler();
  closeFrame();
  answer('device.camera', {uri: 'file:///a.jpg'});
  expect((await ImagePickerHandler()).end).toBe('taken');
  expect(isLoaderOn()).toBe(false);
});

test('without permission the camera does not open, and the user is told', async () => {
  answer('device.permission', false);
  expect(await ImagePickerHandler()).toEqual({end: 'refused'});
  expect(calls.map(({name}) => name)).not.toContain('device.camera');
  expect(store.getState().showError).toMatchObject({message2: 'Please provide camera permission'});
});

test('only a picture above 4.5 MiB is compressed for the current-account services', async () => {
  const largest = {uri: 'file:///a.jpg', fileSize: 4718592};
  answer('device.compress', 'file:///smaller.jpg');
  answer('device.camera', largest);
  expect((await ImagePickerHandlerCa()).path).toBe('file:///a.jpg');
  answer('device.camera', {...largest, fileSize: 4718593});
  expect((await ImagePickerHandlerCa()).path).toBe('file:///smaller.jpg');
});
