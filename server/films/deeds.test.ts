import { goingIn, isFromBehind, viewsFor } from './stances';
import { doingIn } from './telling';

test.each<[string, string[], string]>([
  [
    'A cat knocks a cup of coffee off the kitchen table and looks innocent.',
    ['knock cat'],
    'A cat on the kitchen table beside a cup of coffee on the kitchen table and innocent.',
  ],
  [
    'Movie trailer: a dragon lands on a tower and breathes fire.',
    ['land dragon', 'fire dragon'],
    'a dragon on a tower.',
  ],
  [
    'A penguin slips on the ice and slides into the sea',
    ['fall penguin', 'slide penguin'],
    'A penguin on the ice on the sea',
  ],
  ['A playground slide in the rain', [], 'A playground slide in the rain'],
  [
    'A dog waits for the bus and jumps when the bus comes',
    ['jump dog', 'come bus'],
    'A dog standing for the bus and the bus',
  ],
  ['A lighthouse at night', [], 'A lighthouse at night'],
  [
    'The door of a cottage opens and a cat comes out',
    ['open door door', 'come cat'],
    'The door of a cottage and a cat in',
  ],
  [
    'a girl blows on a dandelion and the seeds fly away',
    ['blow person dandelion'],
    'a girl and a dandelion and the seeds',
  ],
  [
    'an old baker pulls a tray of bread out of a stone oven, steam comes up',
    ['pull person breadtray oven'],
    'an old baker and a tray of bread beside a stone oven, steam',
  ],
  [
    'a raccoon steals a sandwich from a blanket and runs into the bushes',
    ['take raccoon sandwich blanket'],
    'a raccoon and a sandwich on a blanket and running and the bushes',
  ],
  [
    'a tiny knight pushes a strawberry across the kitchen table',
    ['push person strawberry table'],
    'a knight and a colossal strawberry on the tabletop',
  ],
  ['two kids carry a pumpkin', ['carry person pumpkin'], 'two kids and a pumpkin'],
  ['a horse leaps over a river', ['jump horse'], 'a horse and a river'],
  [
    'a cat jumps from a bookshelf onto a desk and knocks over a cup',
    ['onto cat desk bookshelf', 'tip cat cup'],
    'a cat and a bookshelf and a desk and a cup',
  ],
  [
    'a boy blows out the candles on his cake and everybody claps',
    ['snuff person cake', 'cheer person'],
    'a boy and his cake and two people',
  ],
  [
    'a girl lets go of a lantern and it floats up to hundreds of others',
    ['release person lantern'],
    'a girl and a lantern',
  ],
  ['a deer lifts its head, looks right at us and runs away', ['look deer', 'away deer'], 'a deer, and running'],
  ['a woman in a raincoat opens a door', ['open person door'], 'a woman in a raincoat and a door'],
])('%s', (told, deeds, seen) => {
  const { acts, seen: shown } = doingIn(told);
  expect([acts.map(({ deed, by, thing, other }) => [deed, by, thing, other].filter(Boolean).join(' ')), shown]).toEqual(
    [deeds, seen],
  );
});

test('knows whether the camera goes along', () => {
  const told = ['The camera follows him', 'The camera circles around them', 'She follows the rules'];
  expect(told.map(goingIn)).toEqual(['along', 'around', undefined]);
});

test.each<[string, string[]]>([
  ['An astronaut walks, stops and turns around, camera behind him', ['behind', 'stood', 'stoodBehind']],
  ['A knight walks towards a castle, seen from behind', ['behind']],
  ['A dancer spins in a hall', ['behind']],
  ['A man runs, then stops', ['stood']],
  ['A cat hides behind the sofa and jumps', []],
])('draws people from each side that is seen: %s', (text, views) => {
  const seen = Object.keys(viewsFor(doingIn(text).acts, isFromBehind(text), false));
  expect(seen.filter(name => /^(?:behind|stood)/.test(name))).toEqual(views);
});
