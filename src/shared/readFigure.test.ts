import {readFigure} from './readFigure';

test.each([
  ['1,05,000.50', 105000.5],
  ['₹ 1,499', 1499],
  ['150 m', 150],
  ['1.05E7', 10500000],
  ['-3.4%', -3.4],
  ['.5', 0.5],
  [250.75, 250.75],
  ['m 150', Number.NaN],
  ['', Number.NaN],
  [null, Number.NaN],
])('%j is read as %j', (sent, figure) => {
  expect(readFigure(sent)).toBe(figure);
});
