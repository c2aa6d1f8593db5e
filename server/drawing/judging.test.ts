import { judge } from './judging';

test.each([
  ['a sousaphone', ['sousaphone'], "I can't draw a sousaphone yet. Try a person, a place or a creature."],
  [
    'an old sousaphone on a table',
    ['sousaphone'],
    "I can't draw a sousaphone yet. Try a person, a place or a creature.",
  ],
  ['a cat with a sousaphone', ['sousaphone'], undefined],
  ['a forest with a sousaphone', ['sousaphone'], undefined],
  ['Elara and Finn on a cliff, 8k, masterpiece, octane render, highly detailed, by Jane Painter', [], undefined],
  ['a herd of cows', [], undefined],
  ['a lonely tree, cinematic lighting, sharp focus, bokeh', [], undefined],
  [
    'the inside of a clock',
    ['the inside of a clock'],
    "I can't draw the inside of a clock yet. Try a person, a place or a creature.",
  ],
  ['a castle built out of books', ['books'], undefined],
  ['???', [], "I can't tell what to draw from this. Try a person, a place or a creature."],
])('%s', (prompt, leftOut, refusal) => {
  expect(judge(prompt, {})).toEqual({ leftOut, ...(refusal && { refusal }) });
});

test('a photograph changes as a whole', () => {
  const photograph = { isPhotograph: true, photographs: 1 };
  expect(judge('a little brighter, please', photograph)).toEqual({ leftOut: [] });
  expect(judge('make it darker and give her a hat', photograph)).toEqual({ leftOut: ['hat'] });
  expect(judge('give her a hat', photograph).refusal).toMatch(/I can only change the light.*, not the hat\.$/);
});
