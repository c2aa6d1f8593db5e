/*
 * Pins down how prompts are read for effects, split into segments and reworded for drawing. The
 * patterns overlap, and the replacements build on each other, so a change for one wording easily
 * breaks another; the rows hold such neighbouring cases side by side.
 */
import {
  parseVideoEffects,
  removeUndrawableText,
  rewordPromptForDrawing,
  splitPromptIntoVideoSegments,
} from './videoEffects';

// Properties missing from a row aren't checked, but one given as `undefined` must be undefined.
// Lists must match completely: the empty `stirs` proves that people who wave aren't taken for
// waves of water.
test.each([
  ['Zoom out from the ship. No snow.', { camera: 'out', air: undefined }],
  ['The camera pans left through the rain', { camera: 'left', air: 'rain' }],
  ['She smiles as snow begins to fall', { camera: 'drift', air: 'snow', stirs: ['breath'] }],
  ['A cat jumps, camera doesnt move', { camera: 'still' }],
  ['People wave at a train, handheld', { camera: 'drift', isShaky: true, stirs: [] }],
  ['They dance, only the fridge light on', { lamp: 'fridge' }],
  ['He reads by candlelight', { lamp: 'fire' }],
  ['A boy blows out the candles of his birthday cake', { lamp: undefined }],
  ['Static camera. Night falls over the harbour.', { camera: 'still', light: 'darker', stirs: ['water'] }],
])('camera movement, weather and light are read from a prompt: %s', (text, moves) =>
  expect(parseVideoEffects(text)).toMatchObject(moves),
);

test('a prompt is split into consecutive segments, and camera instructions stay in their segment', () => {
  // "Slow zoom in." has three words, so it isn't joined for being short, but for being a camera
  // instruction. As there is no step before it, it goes to the next one.
  const text = 'Slow zoom in. A lighthouse at night. Then a girl waves; the storm ends.';
  expect(splitPromptIntoVideoSegments(text, 5)).toEqual([
    'Slow zoom in. A lighthouse at night.',
    'Then a girl waves',
    'the storm ends.',
  ]);
  // A "then" within a sentence doesn't start a new segment, even if `max` would allow it.
  expect(splitPromptIntoVideoSegments('A man lights a lamp, then a shadow moves behind him', 2)).toHaveLength(1);
  // The semicolon is lost in the split, and a comma takes its place when the two steps are joined
  // again.
  expect(splitPromptIntoVideoSegments(text, 1)).toEqual([
    'Slow zoom in. A lighthouse at night. Then a girl waves, the storm ends.',
  ]);
});

test.each([
  ['A dragon over a village. Handheld camera.', 'A dragon over a village.'],
  ['Slow camera move through an abandoned library, dust in the air', 'an abandoned library, dust in the air'],
  ['Drone shot over a snowy village at night', 'a snowy village at night'],
  ['A cat knocks a vase off the shelf', 'A cat and a vase on the shelf'],
  ['A boy pulls a sled, and then he waves', 'A boy pulls a sled, he waves'],
  ['Snow begins to fall on a knight, slow zoom in.', 'Snow begins to fall on a knight.'],
  ['wide shot of hills with a train, steam and everything', 'hills with a train'],
  ['A girl holding a camera says “At dawn we ride.”', 'A girl holding a camera says'],
])('text that cannot be drawn is removed from a prompt: %s', (text, seen) =>
  expect(removeUndrawableText(text)).toBe(seen),
);

// Only the wording changes here: "zoom out" stays in the last row, because removing camera
// instructions is the task of `removeUndrawableText`.
test.each([
  [
    'A red car drives along the coast, a woman is driving, camera next to it and then it rises up',
    'a woman driving A red car along the coast, camera next to it and rises up',
  ],
  ['A boat in a storm. The captain laughs.', 'The captain laughs, in a boat in a storm'],
  ['A boy eats cake, start close on his face and then zoom out', 'A boy eats cake and then zoom out'],
])('a video prompt is reworded for drawing: %s', (text, told) => expect(rewordPromptForDrawing(text)).toBe(told));
