/*
 * Reads whole wishes with `scriptOf` and checks that the deed between two people comes out as one
 * `pair` beat with the expected pose. The last test looks at the wording alone, before any script
 * is made.
 */
import { scriptOf } from './reading';
import { inOwnWords } from './wording';

/** What two people do with each other is one deed, in whatever words it is told. */
test.each([
  ['a man lifts a woman up and spins her around', 'spun'],
  ['a dad picks up his little son and twirls him around in the garden', 'spun'],
  ['two people almost kiss in the rain', 'lingering'],
  ['a boy and a girl are about to kiss', 'lingering'],
  ['a man pins a woman against the wall', 'cornered'],
  ['a man wipes a tear off her cheek', 'soothed'],
  ['a mother plaits her daughter’s hair', 'plaited'],
  ['a boy ties her shoelaces', 'laced'],
  ['a grandpa pushes his granddaughter on the swing', 'swing'],
  ['two friends share their earphones', 'wired'],
  ['a girl and a boy on a bench, she lays her head on his shoulder', 'leaning'],
  ['a thief steals the crown off a sleeping king', 'uncrowned'],
  ['a prince kisses her hand', 'honoured'],
  ['a king asks a girl in red for a dance', 'invited'],
])('%s', (told, pose) => {
  const { beats, roles } = scriptOf(told, 3);
  const beat = beats.find(({ deed }) => deed === 'pair');
  expect(beat?.pose).toBe(pose);
  // Both must take part, whether as doers or as those it is done to; props among these ids, which
  // have other names, don't count.
  expect([...beat!.by, ...(beat!.to ?? [])].filter(id => roles[id]!.name === 'person')).toHaveLength(2);
});

// “Her hand” before “against the wall” must not be taken for somebody who is pinned there.
test('hands that press something else press nobody', () => {
  expect(inOwnWords('a woman presses her hand against the wall')).toBe('a woman touches the wall');
});
