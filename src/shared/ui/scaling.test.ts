import {act, renderHook} from '@testing-library/react-native';
import {Dimensions} from 'react-native';
import {useScaleFont} from './scaling';

const sized = (width: number, height: number, fontScale = 1) => ({width, height, scale: 2, fontScale});

test.each([
  ['upright', sized(360, 640), sized(360, 640)],
  ['sideways', sized(640, 360), sized(640, 336)],
  ['in half of a wide screen', sized(960, 720), sized(360, 720), [720, 960]],
])('a phone that is started %s has the same sizes', (_, screen, window, [width, height] = [360, 640]) => {
  jest.isolateModules(() => {
    require('react-native').Dimensions.set({screen, window});
    const {WINDOW_WIDTH, WINDOW_HEIGHT, scaled} = require('./scaling') as typeof import('./scaling');
    expect({width: WINDOW_WIDTH, height: WINDOW_HEIGHT, ten: scaled(10)}).toEqual({width, height, ten: 10});
  });
});

test('lengths grow when the text is enlarged while the app is open', () => {
  const {result} = renderHook(useScaleFont);
  const lengths = [1, 1.3].map(fontScale => {
    act(() => Dimensions.set({screen: sized(360, 640), window: sized(360, 640, fontScale)}));
    return result.current(40);
  });
  expect(lengths).toEqual([40, 52]);
});
