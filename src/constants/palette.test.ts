/*
 * Checks the finished palette: sample opacities and the completeness of all gradients.
 */
import { gradients, palette } from './palette';

it('derives the opacity of transparent colours from their key, apart from two exceptions', () => {
  expect(palette.whiteAlpha[50]).toBe('rgba(255,255,255,0.5)');
  expect(palette.brandBlueAlpha[37]).toBe('rgba(107,38,197,0.376)');
  expect(palette.softBlueAlpha[15]).toBe('rgba(105,23,211,0.15)');
});

it('has no gradient with a missing colour stop', () => {
  for (const [name, stops] of Object.entries(gradients)) {
    // Comparing the name together with the result makes a failure show which gradient is
    // incomplete.
    expect([name, stops.every(stop => stop !== undefined)]).toEqual([name, true]);
  }
});
