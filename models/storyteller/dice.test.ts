/*
 * Checks dice notation against fixed throws, so that the results don't depend on chance.
 */
import { rollDiceNotation } from './dice';

it.each([
  ['d20', [20], { die: 'd20', roll: 20, total: 20, nat20: true }],
  ['3d6+2', [1, 2, 3], { die: 'd6', rolls: [1, 2, 3], roll: 6, total: 8, modifier: 2 }],
  [
    'd20-1 dis dc 15 climb the wall',
    [18, 15],
    { roll: 15, total: 14, success: false, disadvantage: true, dc: 15, reason: 'climb the wall' },
  ],
  ['d20 adv', [3, 11], { roll: 11, advantage: true }],
  ['open the door', [7], { die: 'd20', roll: 7, reason: 'open the door' }],
])('rolls dice for the message "%s"', (text, thrown, expected) => {
  // Each throw is taken off the front, so a copy keeps the table's row intact. `toMatchObject`
  // lets the roll have further fields.
  const dice = [...thrown];
  expect(rollDiceNotation(text, () => dice.shift()!)).toMatchObject(expected);
});
