/*
 * Checks which part of the frames is kept when a picture 120 pixels high is cut to 60.
 */
import sharp from 'sharp';
import { cropToMovingParts } from './framing';

const lit = (at?: number) =>
  sharp({ create: { width: 60, height: 120, channels: 3, background: '#000000' } })
    .composite(
      at === undefined
        ? []
        : [{ input: { create: { width: 20, height: 10, channels: 3, background: '#FFFFFF' } }, left: 20, top: at }],
    )
    .png()
    .toBuffer();

test.each([
  ['at the bottom', [105], 54],
  ['at the top', [5], 0],
  ['in the middle', [70], 20],
  ['nothing moves, so the top is kept', [], 0],
])('a picture is cropped to the part that moves: %s', async (_, places, top) => {
  const files = await Promise.all([lit(), ...places.map(lit)]);
  const cut = await cropToMovingParts(files, { width: 60, height: 120 }, { width: 60, height: 60 });
  expect(cut.left).toBe(0);
  // A patch at 105 fills about rows 52.5 to 57.5 of the 60 compared, so the first window of 30
  // rows with enough movement starts near row 27, which is 54 pixels.
  expect(Math.abs(cut.top - top)).toBeLessThanOrEqual(4);
});
