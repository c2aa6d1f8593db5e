/*
 * Checks that only the topic of a prompt is kept: a singer or an instrument counts as style,
 * unless it is the topic itself, as in "a song about a woman singing in the rain".
 */
import { separateContentFromStyle } from './splitPrompt';

test.each([
  ['A slow folk song with accordion and a woman singing', []],
  ['pirate song with a man singing over drums', []],
  ['a sad waltz on the accordion, sung by an old man', []],
  ['jazz with trumpet and an old man singing about his lost dog', ['his lost dog']],
  ['A diver collects lost voices in bottles. Sea shanty with fiddle.', ['a diver collects lost voices in bottles']],
  ["my grandfather's accordion", ["my grandfather's accordion"]],
  ['a song about a woman singing in the rain', ['a woman singing in the rain']],
])('the topic of a song is separated from instructions about its sound: %s', (prompt, told) =>
  expect(separateContentFromStyle(prompt).told).toEqual(told),
);
