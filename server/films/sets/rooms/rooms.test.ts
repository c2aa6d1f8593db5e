/*
 * Checks the rooms from both sides: each is drawn directly from the list, and the lookups by place
 * and story are asked for results that must match or differ. The cases share one helper that
 * builds a request, so a test spells out only what matters to it.
 */
import { furnitureOf, type Use } from '../furniture';
import { makerFor, setFor } from '../index';
import { kitFor } from '../kit';
import type { Hour, Where } from '../set';
import { rooms } from './index';
import { stateOf } from './states';

/**
 * The story is just the place unless a test overrides it.
 */
const where = (place: string, rest: Partial<Where> = {}): Where => ({
  place,
  told: place,
  company: [],
  seed: 3,
  ...rest,
});
const HOURS: readonly Hour[] = ['dawn', 'day', 'dusk', 'night'];

test('every room is drawn at any hour, whatever has become of it, and nothing in it is nowhere', () => {
  const told = ['', 'abandoned', 'haunted', 'burning', 'christmas in the', 'red alert in the'];
  for (const [i, { names, make }] of rooms.entries()) {
    const place = names.split('|')[0]!;
    // Prefix and hour both follow from the index, so a room gets one combination, not all: room 7
    // is abandoned at night. A room inserted earlier in the list shifts the combinations of those
    // after it.
    const asked = where(place, {
      told: `${told[i % told.length]} ${place}`,
      hour: HOURS[i % 4],
      weather: 'storm',
      seed: i,
    });
    const set = make(asked, kitFor(asked));
    const drawn = [...set.layers.map(({ drawing }) => drawing), set.near ?? '', set.alive?.(1.7) ?? ''].join('');
    // The place stands in both pairs so that a failure names the room. The pattern finds failed
    // sums and missing values that were written into the drawing as text.
    expect([place, /NaN|undefined|Infinity|\[object/.exec(drawn)?.[0]]).toEqual([place, undefined]);
    expect([place, set.isIndoors]).toEqual([place, true]);
  }
});

test('no word belongs to two rooms', () => {
  // Whole phrases are compared, so "pool" and "swimming pool" may belong to different rooms, but a
  // phrase repeated within one room fails too.
  const all = rooms.flatMap(({ names }) => names.split('|'));
  expect(all.filter((name, i) => all.indexOf(name) !== i)).toEqual([]);
});

test.each([
  ['house', 'An abandoned house. A boy walks in', 'abandoned'],
  ['kitchen', 'The burning kitchen. A cook runs', 'burning'],
  ['living room', 'living room. The house is on fire', 'burning'],
  // What burns there is no room.
  ['living room', 'living room. A burning candle on the table', undefined],
  ['living room', 'living room. She finds an abandoned puppy', undefined],
  ['bedroom', 'bedroom. A ghost sits on the bed', 'haunted'],
  ['space ship bridge', 'space ship bridge. Red alert!', 'alarm'],
] as const)('%s: "%s" is %s', (place, told, state) => {
  // The word must be about the place: a burning candle gives no state, while a house on fire does.
  expect(stateOf(where(place, { told }))).toBe(state);
});

test('furniture has the colours of its room, and outside it is there, too', () => {
  const uses: readonly Use[] = ['chair', 'armchair', 'sofa', 'stool', 'bench', 'bed', 'table', 'desk', 'counter'];
  // A meadow is no room, yet furniture must still be drawn there.
  for (const use of uses) expect(furnitureOf(where('meadow'), use).drawing).not.toBe('');
  expect(furnitureOf(where('bar'), 'stool')).not.toEqual(furnitureOf(where('kitchen'), 'stool'));
  expect(furnitureOf(where('classroom'), 'desk').wide).toBeLessThan(furnitureOf(where('study'), 'desk').wide);
});

test('a shop is one for what is told of there, and a knight is in a tavern', () => {
  // Hour and seed are fixed, so only place and story can make a difference.
  const drawn = (place: string, told: string) =>
    setFor(where(place, { told, hour: 'night', seed: 6 })).layers[0]!.drawing;
  expect(drawn('shop', 'All clocks in the shop run backwards')).toBe(drawn("clockmaker's", 'All clocks'));
  expect(drawn('bar', 'A knight at the bar')).toBe(drawn('tavern', 'A knight'));
  // The counterpart: a nurse must not turn the bar into a tavern.
  expect(drawn('bar', 'A nurse at the bar')).not.toBe(drawn('tavern', 'A nurse'));
});

test.each([
  ["wizard's tower", "wizard's tower"],
  ['wedding', 'church'],
  ['diner', 'diner'],
  ['airport', 'airport'],
])('%s is seen as %s', (place, name) => {
  // The first name identifies a room here, so reordering its names can break this.
  expect(makerFor(where(place)).names.split('|')[0]).toBe(name);
});
