import { doingIn, goingIn } from './deeds';

test.each<[string, string[], string]>([
  [
    'A cat knocks a cup of coffee off the kitchen table and looks innocent.',
    ['knock cat'],
    'A cat on the kitchen table beside a cup of coffee on the kitchen table and looks innocent.',
  ],
  [
    'Movie trailer: a dragon lands on a tower and breathes fire.',
    ['land dragon', 'fire dragon'],
    'a dragon on a tower.',
  ],
  [
    'A penguin slips on the ice and slides into the sea',
    ['fall penguin', 'slide penguin'],
    'A penguin on the ice and into the sea',
  ],
  ['A playground slide in the rain', [], 'A playground slide in the rain'],
  [
    'A dog waits for the bus and jumps when the bus comes',
    ['jump dog', 'come bus'],
    'A dog waits for the bus and jumps when the bus',
  ],
  ['A lighthouse at night', [], 'A lighthouse at night'],
])('%s', (told, deeds, seen) => {
  const { acts, seen: shown } = doingIn(told);
  expect([acts.map(({ deed, by }) => `${deed} ${by}`), shown]).toEqual([deeds, seen]);
});

test('knows whether the camera goes along', () => {
  const told = ['The camera follows him', 'The camera circles around them', 'She follows the rules'];
  expect(told.map(goingIn)).toEqual(['along', 'around', undefined]);
});
