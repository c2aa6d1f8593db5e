/*
 * Plays wishes about a canal boat with a walker beside it, and checks over the whole scene that
 * the walker and the one on board keep their distance while both move on.
 */
import { scenesIn } from '.';
import { worldsOf } from './testing';

test.each([
  ['Bea on the canal boat pouring tea while the police officer walks alongside'],
  ['The canal boat with Bea making tea at the tiller and the policewoman walking along the towpath beside her'],
  ['The old woman on the canal boat hands a sandwich to the policewoman walking next to it'],
])('%s: one on the boat, one beside it, and neither falls behind', wish => {
  const { roles } = scenesIn(wish, 1)![0]!;
  const idOf = (test: (role: (typeof roles)[0]) => boolean) => roles.findIndex(test);
  const boat = idOf(({ name }) => name === 'narrowboat');
  const [host, walker] = [
    idOf(({ name, on }) => name === 'person' && on === boat),
    idOf(({ noun }) => /police|officer/.test(noun)),
  ];
  const worlds = worldsOf(wish);
  const apart = worlds.map(({ bodies }) => bodies[walker]!.x - bodies[host]!.x);
  // With 0 digits the distance may differ by less than 0.5 from the first.
  for (const one of apart) expect(one).toBeCloseTo(apart[0]!, 0);
  // Two who stand still would keep their distance as well, so the walker has to get on by more
  // than 2.
  expect(worlds.at(-1)!.bodies[walker]!.x - worlds[0]!.bodies[walker]!.x).toBeGreaterThan(2);
});
