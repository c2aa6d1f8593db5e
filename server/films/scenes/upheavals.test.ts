/*
 * Plays short wishes from their words to a list of worlds in order of time, and checks what land
 * and bodies do in them. The checks look at the first, the last or the most extreme moment, so
 * they don't hang on exact timing.
 */
import { plainly } from '../manner';
import { worldsOf } from './testing';

const playedAs = (wish: string) => worldsOf(plainly(wish));

test('keeps an avalanche behind whoever runs from it, and nearer in the end', () => {
  const behind = playedAs('two hikers run away from an avalanche')
    .slice(2, -1)
    .map(({ bodies, effects }) => {
      // Positive while the slide has a greater x than everybody, so the hikers run towards smaller
      // x. A moment without a slide would throw here.
      const slide = effects.find(({ kind }) => kind === 'slide')!;
      return slide.x - Math.max(...bodies.map(({ x }) => x));
    });
  expect(Math.min(...behind)).toBeGreaterThan(0.3);
  expect(behind.at(-1)).toBeLessThan(behind[0]!);
});

test.each([
  ['the ground cracks open under the knight', 'crack'],
  ['a superhero lands in the street and the street cracks', 'crack'],
  ['the frozen lake cracks under a skater', 'crack'],
  ['a unicorn drinks from a lake and the water turns to gold', 'altered'],
  ['a wizard waves his wand and the snow turns into flowers', 'altered'],
  ['an earthquake shakes the city', 'quake'],
])('shows what the land does: %s', (wish, kind) => {
  const worlds = playedAs(wish);
  // A moment without the effect counts as 0, so only the maximum proves that it was there.
  const seen = worlds.map(({ effects }) => effects.find(one => one.kind === kind)?.part ?? 0);
  expect(seen[0]).toBeLessThan(0.05);
  expect(Math.max(...seen)).toBeGreaterThan(0.9);
});

test('lets a magician saw a box, and nobody in two', () => {
  const { roles, bodies } = playedAs('a magician saws a woman in half').at(-1)!;
  // Roles and bodies share their index.
  expect(roles.flatMap(({ name }, id) => (bodies[id]!.isHalved ? name : []))).toEqual(['sawbox']);
  const duel = playedAs('a samurai cuts a zombie in half').at(-1)!;
  expect(duel.bodies.some(({ isHalved }) => isHalved)).toBe(false);
});

test('has somebody climb the ladder that leads to a house, and not walk up to that', () => {
  const worlds = playedAs('a boy climbs a ladder to a treehouse');
  expect(worlds.at(-1)!.bodies[0]!.y).toBeGreaterThan(1);
});
