/*
 * Runs short wishes through shotsIn and compares the resulting steps as plain strings. A wish with
 * an independent second actor, a busy rider or a sudden sight has to split, one whose figures act
 * on each other has to stay whole, and a limit of one shot has to prevent any split.
 */
import { shotsIn } from './shots';

/**
 * Two shots are allowed unless a test says otherwise, and "| " marks a step that came back with
 * isCut.
 */
const told = (wish: string, most = 2) => shotsIn(wish, most).map(({ text, isCut }) => `${isCut ? '| ' : ''}${text}`);

test.each<[string, string[]]>([
  [
    'a lonely cowboy rides into a town at sunset while people hide behind barrels',
    ['a lonely cowboy rides into a town at sunset', '| people hide behind barrels in a town at sunset'],
  ],
  [
    'Spaceship lands in the desert and a monster watches it from behind a rock',
    ['Spaceship lands in the desert', '| a monster watches  from behind a rock in the desert'],
  ],
  ['a mermaid swims up and sees a ship on fire', ['a mermaid swims up', '| a ship on fire']],
  // Whoever has their hands full does the rest afterwards.
  ['a man rides his horse and opens a letter', ['a man rides his horse', '| a man opens a letter']],
])('whoever has nothing to do with the others is seen alone: %s', (wish, shots) => {
  // Taking "it" out of "watches it from" leaves two spaces, so runs of spaces are reduced to one
  // on both sides.
  expect(told(wish).map(text => text.replace(/ +/g, ' '))).toEqual(shots.map(text => text.replace(/ +/g, ' ')));
});

test.each([
  'A man throws a ball and his dog brings it back',
  'A wizard raises his wand and a dragon appears',
  'A girl cries and her dog licks her face',
  'A boxer lifts a trophy and the crowd cheers',
  'A wizard turns a frog into a prince',
  'A knight kneels before the queen and she smiles',
])('what belongs together is seen together: %s', wish => {
  expect(told(wish)).toEqual([wish]);
});

test('a short film has no time for a second shot', () => {
  // With a limit of 1 no shot is left over, so the text isn't even looked at for a cut.
  expect(told('a wolf howls in the snow while a girl runs through the forest', 1)).toHaveLength(1);
});
