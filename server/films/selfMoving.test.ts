/*
 * Turns wishes into lists of moments and compares early, middle and late ones: doors have to move
 * in turn, and the tide has to hide a sandcastle.
 */
import { plainly } from './manner';
import { worldsOf } from './scenes/testing';

test.each([
  ['a nurse walks down a corridor and every door she goes past shuts by itself', 'close'],
  ['doors slam shut one after another as a girl runs down a hallway', 'close'],
  ['a ghost floats through the hotel and all the doors open by themselves', 'open'],
])('%s: one after the other, as they are passed', (wish, way) => {
  const told = plainly(wish);
  expect(told).toContain(`the doors ${way}`);
  // One list per moment; a door without a value counts as shut, 0.
  const doors = worldsOf(told).map(({ bodies, roles }) =>
    bodies.flatMap(({ open }, id) => (roles[id]!.name === 'door' ? (open ?? 0) : [])),
  );
  const half = doors[Math.floor(doors.length / 2)]!;
  // Doors that move all at once fail here, and so does a film without doors: undefined equals
  // undefined.
  expect(half[0] !== half[2]).toBe(true);
  const [from, till] = way === 'close' ? [1, 0] : [0, 1];
  expect(doors[0]!.every(open => open === from)).toBe(true);
  expect(doors.at(-1)!.slice(0, 2)).toEqual([till, till]);
});

test('the tide rises and takes with it what it covers', () => {
  const worlds = worldsOf('a sandcastle on the beach and the tide comes in and takes it away');
  const levelOf = ({ effects }: (typeof worlds)[number]) => effects.find(({ kind }) => kind === 'breakers')?.y ?? -1;
  expect(levelOf(worlds.at(-1)!)).toBeGreaterThan(levelOf(worlds[4]!));
  // Keeps only offending values: below 1 in moments 0 to 3, above 0 from 20 on. Those between are
  // free.
  expect(
    worlds.map(({ bodies }) => bodies[0]!.seen).filter((seen, i) => (i < 4 ? seen < 1 : i > 19 && seen > 0)),
  ).toEqual([]);
});
