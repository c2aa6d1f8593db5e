/*
 * Checks the three-way merge of character sheets. The player's version is passed as the second
 * argument and the story's as the third, which is the side that wins conflicts.
 */
import { mergeCharacterStates } from './mergeSheets';

const rope = { name: 'Rope' };
const lamp = { name: 'Lamp' };
const coat = { name: 'Red coat' };

// Columns: original, player's version, story's version, expected result.
test.each([
  [
    'keeps items added by the player and by the story',
    [rope],
    [rope, coat],
    [rope, lamp],
    ['Rope', 'Red coat', 'Lamp'],
  ],
  ['removes an item that the story removed', [rope, lamp], [rope, lamp, coat], [lamp], ['Lamp', 'Red coat']],
  ['removes an item that the player removed', [rope, lamp], [lamp], [rope, lamp, coat], ['Lamp', 'Red coat']],
])('merging the player’s and the story’s changes to an inventory %s', (_, before, player, story, expected) => {
  // Wraps an inventory in the sheet of a single character, since the merge works on states keyed
  // by character ID.
  const sheet = (inventory: { name: string }[]) => ({ mo: { inventory } });
  const { mo } = mergeCharacterStates(sheet(before), sheet(player), sheet(story));
  // Both lists are sorted because rows added by the player end up after the story's.
  expect(mo!.inventory!.map(({ name }) => name).sort()).toEqual([...expected].sort());
});

test('story’s change wins a conflict with the player’s, and new characters are included', () => {
  const stats = (base: number) => [{ name: 'HP', base }];
  const merged = mergeCharacterStates(
    { mo: { stats: stats(10), custom: 'a' } },
    { mo: { stats: stats(8), custom: 'b' }, bo: { custom: 'c' } },
    { mo: { stats: stats(5), custom: 'a' }, di: {} },
  );
  // HP changed on both sides, from 10 to 8 and to 5, so 5 stays. The story left custom at 'a', so
  // the player's 'b' gets through.
  expect(merged).toEqual({ mo: { stats: stats(5), custom: 'b' }, bo: { custom: 'c' }, di: {} });
});
