/*
 * Checks that a run of more than 60 characters is cut to 60, while Japanese without spaces stays
 * whole even at 140.
 */
import { shortenEndlessWords } from './longWords';

it.each([
  ['a boat on a lake', 'a boat on a lake'],
  [`a boat ${'a'.repeat(3000)} on a lake`, `a boat ${'a'.repeat(60)} on a lake`],
  ['Donaudampfschifffahrtsgesellschaftskapitän', 'Donaudampfschifffahrtsgesellschaftskapitän'],
  ['湖の上の赤い船'.repeat(20), '湖の上の赤い船'.repeat(20)],
])('shortens endless words and leaves other text unchanged: %.40s', (text, left) => {
  expect(shortenEndlessWords(text)).toBe(left);
});
