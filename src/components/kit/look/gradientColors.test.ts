import { createIntermediateColors, interpolateGradient, splitTextByColours } from './gradientColors';

it('interpolates between two colours, including both ends', () => {
  expect(createIntermediateColors('#000000', '#FFFFFF', 3)).toEqual(['#000000', '#808080', '#ffffff']);
  expect(createIntermediateColors('#000000', '#FFFFFF', 1)).toEqual(['#FFFFFF']);
});

it.each([
  [['#000000', '#808080', '#FFFFFF'], 3, ['#808080', '#ffffff']],
  [['#000000', '#FFFFFF'], 2, ['#000000', '#ffffff']],
  [['#123456'], 5, ['#123456']],
  [[], 5, ['#000000']],
])('interpolates the gradient %j in %i steps', (colors, count, steps) => {
  expect(interpolateGradient(colors, count)).toEqual(steps);
});

it.each([
  ['Hi', ['H', 'i']],
  ['Hello', ['He', 'llo']],
  ['x', ['x']],
  ['😀😀', ['😀', '😀']],
  ['a😀', ['a', '😀']],
  ['ab😀', ['ab', '😀']],
  ['a😀b', ['a😀', 'b']],
])('splits %s between colours without breaking a character', (text, runs) => {
  expect(splitTextByColours(text, ['red', 'blue']).map(run => run.text)).toEqual(runs);
});
