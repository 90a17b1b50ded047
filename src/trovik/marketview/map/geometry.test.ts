import {getDestinationPoint} from '@/shared/distance';
import {calculateCircleRadius, getBoundaryByRadius, regionAround} from './geometry';

const centre = {latitude: 28.6, longitude: 77.2};

test.each([
  [[], 750],
  [[0], 750],
  [[300, 1001], 1502],
])('markers at %j m lie in a circle of %d m', (distances, radius) => {
  const markers = distances.map(metres => ({at: getDestinationPoint(centre, metres, 70)}));
  expect(calculateCircleRadius(centre, markers)).toBe(radius);
});

const near = (value: number) => expect.closeTo(value, 5);

test('the view shows the whole circle', () => {
  expect(regionAround(centre, 750)).toEqual({
    ...centre,
    latitudeDelta: near(0.013514),
    longitudeDelta: near(0.015392),
  });
});

test('the search box has its corners in the north-west and the south-east', () => {
  expect(getBoundaryByRadius(centre, 1000)).toEqual({
    topLeft: {latitude: near(28.606359), longitude: near(77.192757)},
    bottomRight: {latitude: near(28.593641), longitude: near(77.207242)},
  });
});
