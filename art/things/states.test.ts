import { read } from '../../models/artist/reading';
import { createEmptySketch } from '../../models/artist/reading/sketch';
import { LightCanvas } from '../lib/light';
import { paintThingState, type ThingState } from './states';

const lit = { key: '#FFFFFF', shadow: '#8090A0' };

function block() {
  const canvas = new LightCanvas(120, 120);
  canvas.paint(null, [0.1, 0.2, 0.9]);
  const before = canvas.data.slice();
  const mask = canvas.shape('<path d="M250 300H750V900H250Z"/>');
  canvas.paint(mask, [0.3, 0.3, 0.3]);
  return { canvas, mask, before };
}
const at = ({ data, width }: LightCanvas, x: number, y: number) =>
  Array.from(data.slice((y * width + x) * 3, (y * width + x) * 3 + 3));

test('snow lies on what looks up, and on nothing else', () => {
  const { canvas, mask } = block();
  paintThingState(canvas, mask, { isSnowy: true }, lit);
  expect(at(canvas, 60, 37)[1]).toBeGreaterThan(0.6);
  expect(at(canvas, 60, 70)[1]).toBeCloseTo(0.3, 1);
  expect(at(canvas, 60, 10)[2]).toBeCloseTo(0.9, 1);
});

test('where a ruin has fallen one sees what lies behind it, and its foot still stands', () => {
  const { canvas, mask, before } = block();
  const left = paintThingState(canvas, mask, { isRuined: true }, lit, { before });
  const seen = Array.from({ length: 50 }, (_, i) => at(canvas, 33 + i, 38)[2]!);
  expect(seen.some(blue => blue > 0.8)).toBe(true);
  expect(at(canvas, 60, 104)[2]).toBeCloseTo(0.3, 1);
  expect(left.reduce((sum, one) => sum + one, 0)).toBeLessThan(mask.reduce((sum, one) => sum + one, 0));
});

test.each<[string, ThingState, 'thing' | 'place']>([
  ['an abandoned car in the forest', { isOvergrown: true }, 'thing'],
  ['a ruined windmill', { isRuined: true }, 'thing'],
  ['a pocket watch with a cracked glass on a table', { isCracked: true }, 'thing'],
  ['a ship with torn sails', { isTorn: true }, 'thing'],
  ['a haunted forest', { isHaunted: true }, 'place'],
  ['a flooded city', { isFlooded: true }, 'place'],
  ['a messy bedroom', { isMessy: true }, 'place'],
  ['a burning forest', { isBurning: true }, 'place'],
])('%s', (wish, state, whose) => {
  const { things, state: own } = read(wish, createEmptySketch(), 1, true);
  expect(whose === 'thing' ? things[0] : own).toMatchObject(state);
});

test('lanterns hang from a tree, and a treehouse has its own ladder', () => {
  const { things } = read('a treehouse with lanterns and a rope ladder', createEmptySketch(), 1, true);
  expect(
    things.filter(({ name }) => name === 'lantern').every(({ how, on }) => how === 'hung' && on === 'treehouse'),
  ).toBe(true);
  expect(things.map(({ name }) => name)).not.toContain('ladder');
});

test('a city is a city, and what it consists of is not drawn before it once more', () => {
  const { place, things } = read(
    'a desert city with domes and towers, camels walking towards the gate',
    createEmptySketch(),
    1,
    true,
  );
  expect(place).toBe('desertcity');
  expect(new Set(things.map(({ name }) => name))).toEqual(new Set(['camel']));
});
