import { scriptOf } from './scenes/testing';

test.each([
  // Whoever flies is above the land, and whoever wades is in the water.
  ['a girl with wings flying over a forest', 'air', /hills/],
  ['a wolf crossing a river', 'water', /river/],
  ['an old man fishing on a lake, a fish jumps', 'bank', /./],
  ['a thief runs over the rooftops', 'gaps', /./],
  // From which side of a window it is seen.
  ['a woman reads a letter by the window and cries', 'flat', /^(?!.*windowsill).*livingroom/],
  ['a ghost stands outside my window', 'flat', /^livingroom/],
  ['an astronaut looks out of a round window', 'flat', /shipinside/],
  // Nobody has to say where these are.
  ['a jellyfish glows in the dark', 'below', /underwater/],
  ['underwater shot, a girl sinks slowly', 'below', /underwater/],
  ['a black hole swallows a planet', 'air', /space/],
  ['a griffin lands on the castle wall', 'flat', /courtyard/],
  ['women laughing and running through a garden', 'flat', /garden/],
])('%s', (wish, ground, setting) => {
  expect(scriptOf(wish)).toMatchObject({ ground, setting: expect.stringMatching(setting) });
});

test.each([
  // A word that is only said, mistyped or belongs to a manner of speaking puts nobody there.
  ['a teddy bear waves and says happy birthday Emma', ['teddybear']],
  ['a ninja stands on a roof and dissapears', ['person']],
  ['a big wave crashes over the bow of a ship', ['ship']],
  ['a man smiles, two men behind him', ['person', 'person', 'person']],
])('%s', (wish, names) => {
  expect(scriptOf(wish)?.roles.map(({ name }) => name)).toEqual(names);
});

test('those who are said to be behind somebody who walks go with them', () => {
  expect(scriptOf('a queen walks through a hall, two knights behind her')?.beats).toMatchObject([{ by: [0, 1, 2] }]);
});
