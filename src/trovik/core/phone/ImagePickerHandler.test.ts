import {answer, calls} from '../../../../sandbox/host/answers';
import {store} from '../state/store';
import {ImagePickerHandler, ImagePickerHandlerCa} from './ImagePickerHandler';

test.each([
  ['taken', {uri: 'file:///a.jpg'}, 'file:///a.jpg'],
  ['cancelled', null, undefined],
])('a picture %s', async (_, photo, path) => {
  answer('device.camera', photo);
  expect(await ImagePickerHandler()).toBe(path);
});

test('without permission the camera stays shut and the user is told', async () => {
  answer('device.permission', false);
  expect(await ImagePickerHandler()).toBeUndefined();
  expect(calls.map(({name}) => name)).not.toContain('device.camera');
  expect(store.getState().showError).toMatchObject({message2: 'Please provide camera permission'});
});

test('only a picture above 4.5 MiB is compressed for the current-account services', async () => {
  const largest = {uri: 'file:///a.jpg', fileSize: 4718592};
  answer('device.compress', 'file:///smaller.jpg');
  answer('device.camera', largest);
  expect(await ImagePickerHandlerCa()).toBe('file:///a.jpg');
  answer('device.camera', {...largest, fileSize: 4718593});
  expect(await ImagePickerHandlerCa()).toBe('file:///smaller.jpg');
});
