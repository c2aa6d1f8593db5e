/*
 * Checks the words for sample colours, with shade and hue joined into one phrase.
 */
import { describeColour } from './describeColour';

test.each([
  ['#FFFFFF', 'white'],
  ['#000000', 'black'],
  ['#ADADAD', 'grey'],
  ['#E18A24', 'orange'],
  ['#F4C77B', 'pale orange'],
  ['#C19AF4', 'pale violet'],
  ['#1A0F0F', 'dark red'],
])('describes the colour %s as %s', (colour, name) => {
  // Black, white and grey carry no shade, hence the default.
  const { hue, shade } = { shade: undefined, ...describeColour(colour) };
  expect([shade, hue].filter(Boolean).join(' ')).toBe(name);
});
