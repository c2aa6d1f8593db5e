/*
 * Checks how states are painted, by sampling pixels, and how states and parts are recognised in a
 * prompt. The painting tests start from a grey block on a blue background, change it with
 * paintThingState and compare single pixels. The prompt tests call read with an empty sketch and
 * look at the resulting place, things and state.
 */
import { read } from '../../models/artist/reading';
import { createEmptySketch } from '../../models/artist/reading/sketch';
import { LightCanvas } from '../lib/light';
import { paintThingState, type ThingState } from './states';

const lit = { key: '#FFFFFF', shadow: '#8090A0' };

function block() {
  const canvas = new LightCanvas(120, 120);
  canvas.paint(null, [0.1, 0.2, 0.9]);
  // Copied before the block is painted, because a ruin fills its gaps from the bare background.
  const before = canvas.data.slice();
  // The path uses 1000 units per picture width, so on 120 pixels the block covers columns 30 to 90
  // and rows 36 to 108.
  const mask = canvas.shape('<path d="M250 300H750V900H250Z"/>');
  canvas.paint(mask, [0.3, 0.3, 0.3]);
  return { canvas, mask, before };
}
const at = ({ data, width }: LightCanvas, x: number, y: number) =>
  Array.from(data.slice((y * width + x) * 3, (y * width + x) * 3 + 3));

test('snow is painted only on the top of a thing', () => {
  const { canvas, mask } = block();
  paintThingState(canvas, mask, { isSnowy: true }, lit);
  // Row 37 lies just below the top edge at row 36, while row 70 must stay grey and row 10 blue.
  expect(at(canvas, 60, 37)[1]).toBeGreaterThan(0.6);
  expect(at(canvas, 60, 70)[1]).toBeCloseTo(0.3, 1);
  expect(at(canvas, 60, 10)[2]).toBeCloseTo(0.9, 1);
});

test('a ruin shows the background where it has collapsed, and keeps its base', () => {
  const { canvas, mask, before } = block();
  const left = paintThingState(canvas, mask, { isRuined: true }, lit, { before });
  // Fifty columns are sampled because only some parts of the top break off; blue above 0.8 is
  // background, as the block has 0.3.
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
])('the state of a thing or place in a prompt is recognised: %s', (wish, state, whose) => {
  const { things, state: own } = read(wish, createEmptySketch(), 1, true);
  expect(whose === 'thing' ? things[0] : own).toMatchObject(state);
});

test('lanterns hang from a treehouse, and its ladder is not drawn a second time', () => {
  const { things } = read('a treehouse with lanterns and a rope ladder', createEmptySketch(), 1, true);
  expect(
    things.filter(({ name }) => name === 'lantern').every(({ how, on }) => how === 'hung' && on === 'treehouse'),
  ).toBe(true);
  expect(things.map(({ name }) => name)).not.toContain('ladder');
});

test('parts of a city, such as domes and towers, are not drawn again as separate things', () => {
  const { place, things } = read(
    'a desert city with domes and towers, camels walking towards the gate',
    createEmptySketch(),
    1,
    true,
  );
  expect(place).toBe('desertcity');
  // The set ignores how many camels are read.
  expect(new Set(things.map(({ name }) => name))).toEqual(new Set(['camel']));
});
