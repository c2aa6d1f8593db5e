/*
 * Checks the character tint against backgrounds of one colour, where the expected direction of
 * each factor is plain, and checks that three-channel and four-channel pixels give the same
 * result.
 */
import { computeCharacterTintFromBackground } from './sceneLight';

/**
 * Repeats one pixel 12 times. For grey pixels all three factors equal the clamped power: 0.74 for
 * 16, 1.05 for 250.
 */
const room = (...rgb: number[]) => Array.from({ length: 12 }, () => rgb).flat();

it.each([
  ['a green background makes the character greener', room(20, 140, 60), ([r, g, b]: number[]) => g! > b! && b! > r!],
  ['a dark background darkens all colours', room(16, 16, 16), (light: number[]) => Math.max(...light) < 0.8],
  ['a bright background does not darken any colour', room(250, 250, 250), (light: number[]) => Math.min(...light) >= 1],
  [
    'a black background does not cause a division by zero',
    room(0, 0, 0),
    (light: number[]) => light.every(part => part > 0 && part < 1),
  ],
])('tints a character by the colour of the background: %s', (_, pixels, isSo) => {
  expect(isSo(computeCharacterTintFromBackground(pixels))).toBe(true);
});

it('ignores the alpha channel of the background', () => {
  expect(computeCharacterTintFromBackground(room(20, 140, 60, 255), 4)).toEqual(
    computeCharacterTintFromBackground(room(20, 140, 60)),
  );
});
