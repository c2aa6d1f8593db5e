import { doingIn, goingIn } from './deeds';

test.each<[string, string[], string]>([
  [
    'A cat knocks a cup of coffee off the kitchen table and looks innocent.',
    ['knock'],
    'A cat on the kitchen table beside a cup of coffee on the kitchen table and looks innocent.',
  ],
  ['Movie trailer: a dragon lands on a tower and breathes fire.', ['land', 'fire'], 'a dragon on a tower.'],
  ['A penguin slips on the ice and slides into the sea', ['fall', 'slide'], 'A penguin on the ice and into the sea'],
  ['A playground slide in the rain', [], 'A playground slide in the rain'],
  ['A lighthouse at night', [], 'A lighthouse at night'],
])('%s', (told, deeds, seen) => expect(doingIn(told)).toEqual({ deeds, seen }));

test('knows whether the camera goes along', () => {
  const told = ['The camera follows him', 'The camera circles around them', 'She follows the rules'];
  expect(told.map(goingIn)).toEqual(['along', 'around', undefined]);
});
