/*
 * Checks that figures change height during a video and get no flight in a still picture, and that
 * things that are dropped or kicked move to the right and end on the ground.
 */
import type { ActName } from './acts';
import { flightAt, moveObjectOfAct } from './flights';

test.each<ActName>(['leap', 'plunge', 'somersault', 'fallOff', 'fall', 'drop'])(
  'nobody hangs in the air for a whole video: %s',
  name => {
    const heights = Array.from({ length: 30 }, (_, i) => flightAt(name, i / 30)!.up);
    expect(Math.max(...heights) - Math.min(...heights)).toBeGreaterThan(80);
    expect(flightAt(name, undefined)).toBeUndefined();
  },
);

// Part 0.4 lies within the movement of all three, which starts at 0.3.
test.each<ActName>(['letFall', 'topple', 'kick'])('a thing moves and ends on the ground in a video: %s', name => {
  const at = (part: number) => moveObjectOfAct(name, { thing: { name: 'vase' }, x: 0.3, up: 0, high: 0.2 }, part, 1);
  expect(at(1).x).toBeGreaterThan(at(0).x);
  expect(at(0.4).up).toBeGreaterThan(0.1);
  expect(at(1).up).toBeCloseTo(0);
});
