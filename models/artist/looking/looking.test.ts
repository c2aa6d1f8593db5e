/*
 * Sends whole prompts through reading, planning and arranging, and checks where people and things
 * end up and how large they are. Several tests compare the plain rows of arrangeInRows with the
 * result of arrangeVisibleUnits, so that they show what the later steps improve. Positions and
 * sizes are in picture widths, with y growing downwards, and are divided by the depth of the
 * canvas wherever a share of the picture height is meant.
 */
import { arrangeVisibleUnits } from '../arranging';
import { arrangeInRows } from '../arranging/rows';
import type { SceneContext } from '../arranging/unit';
import { judgePrompt } from '../judging';
import { planPainting } from '../painting';
import { read } from '../reading';
import { createEmptySketch } from '../reading/sketch';
import { findMainArea, fitFiguresForVideo } from './mainArea';
import { OutlineCanvas } from './outlineCanvas';
import { measureVisibility, UnitOutline } from './unitVisibility';

/**
 * The depth is 1024 / 768, about 1.33, so a foot at 0.67 of the height has a y of about 0.89.
 */
const [WIDTH, HEIGHT, SEED] = [768, 1024, 7];

/**
 * Builds the sketch and the scene for a prompt without painting anything, since an OutlineCanvas
 * keeps masks only. The scene has to be cropped, because moveCameraToPeople returns its input
 * unchanged otherwise.
 */
function set(prompt: string) {
  const sketch = read(prompt, createEmptySketch(), SEED, true);
  const canvas = new OutlineCanvas(HEIGHT / WIDTH);
  const plan = planPainting(sketch, { width: WIDTH, height: HEIGHT, composition: 'illustration', seed: SEED });
  const scene: SceneContext = { canvas, ...plan, seed: SEED, isComposed: true, isCropped: true };
  return { sketch, canvas, scene };
}

function look(prompt: string) {
  const { sketch, canvas, scene } = set(prompt);
  // The shares are keyed by name, so among units of the same name only the last one counts.
  const shares = (placed: ReturnType<typeof arrangeInRows>) =>
    Object.fromEntries(
      measureVisibility(
        placed,
        placed.map(one => UnitOutline.of(one, scene)),
        canvas.depth,
      ).map(({ share }, i) => [placed[i]!.unit.name, share]),
    );
  return { before: shares(arrangeInRows(sketch, scene)), after: shares(arrangeVisibleUnits(sketch, scene)) };
}

test.each([
  ['an old man next to an elephant', 'elephant'],
  ['a lighthouse keeper with a lantern in front of his lighthouse', 'lighthouse'],
])('a partly hidden object becomes more visible in %j', (prompt, name) => {
  const { before, after } = look(prompt);
  // The thing must be well hidden in the plain rows first; otherwise the gain checked below would
  // say little.
  expect(before[name]).toBeLessThan(0.75);
  expect(after[name]).toBeGreaterThan(before[name]! + 0.1);
});

test.each([
  ['three children building a snowman', 0.34],
  ['a knight kneeling before a queen in a throne room', 0.6],
  ['a girl in a yellow raincoat under the Eiffel Tower', 0.6],
])('people are drawn large enough in the picture for %j', (prompt, least) => {
  const { sketch, scene } = set(prompt);
  const { depth } = scene.canvas;
  // Drops everything but people. If nobody is in the picture, Math.max returns -Infinity and the
  // test fails.
  const tall = arrangeVisibleUnits(sketch, scene).flatMap(({ unit, scale, isPerson }) =>
    isPerson ? (unit.high * scale) / depth : [],
  );
  expect(Math.max(...tall)).toBeGreaterThan(least);
});

test.each(['a wardrobe in a bedroom', 'a husband with a wardrobe and a box'])(
  'the wardrobe stands on the floor at the back wall in %j',
  prompt => {
    const { sketch, canvas, scene } = set(prompt);
    const { unit, x, foot, scale } = arrangeVisibleUnits(sketch, scene).find(one => one.unit.name === 'wardrobe')!;
    // The distance from the middle plus half the width gives the outer edge, so the wardrobe has
    // to stay between 0.15 and 0.85 of the picture width.
    expect(Math.abs(x - 0.5) + (unit.wide * scale) / 2).toBeLessThan(0.35);
    expect(foot / canvas.depth).toBeCloseTo(0.67, 1);
    // One digit of precision accepts anything within 0.05 of 0.67; this raises the lower limit
    // from 0.62 to 0.64.
    expect(foot / canvas.depth).toBeGreaterThan(0.64);
  },
);

test.each([
  ['an old couple dancing in the kitchen, radio on, dirty dishes', 'plate', 0.5],
  ['a woman at the door in a living room', 'door', 0.645],
  ['a woman knitting in the living room, a cup of tea', 'table', 0.828],
  ['a girl watching television in a living room', 'television', 0.884],
])('things that no person holds stand on a worktop, a table or the floor in %j', (prompt, name, foot) => {
  const { sketch, canvas, scene } = set(prompt);
  const found = arrangeVisibleUnits(sketch, scene).find(one => one.unit.name === name);
  // Two digits allow a difference of 0.005, so a door expected at 0.645 may stand between 0.64 and
  // 0.65 of the height.
  expect(found!.foot / canvas.depth).toBeCloseTo(foot, 2);
});

test('no bystander in a crowd seems to grow out of a main figure', () => {
  const { sketch, canvas, scene } = set('a couple hugging in a crowded train station');
  const bystanders = (placed: ReturnType<typeof arrangeInRows>) => {
    const outlines = placed.map(one => UnitOutline.of(one, scene));
    const seen = measureVisibility(placed, outlines, canvas.depth);
    // The visibilities come in the order of the placed units, so the index finds the unit that
    // belongs to each. Main figures are left out.
    return seen.filter((_, i) => !placed[i]!.isPerson);
  };
  // Slightly looser than the share of 0.85 that removeCoveredBystanders demands of bystanders
  // behind the main figures.
  const isCovered = ({ share }: { share: number }) => share < 0.8;
  expect(bystanders(arrangeInRows(sketch, scene)).some(isCovered)).toBe(true);
  const left = bystanders(arrangeVisibleUnits(sketch, scene));
  // More than one bystander has to remain, or removing the whole crowd would pass as well.
  expect([left.length > 1, left.some(isCovered)]).toEqual([true, false]);
});

test.each([
  ['a snail on the road in front of a truck', 'snail', 'truck', 0.4],
  ['a mouse and an elephant', 'mouse', 'elephant', 0.25],
  ['a spider and a piano', 'spider', 'piano', 0.35],
])('small things stay small beside large ones in %j', (prompt, small, large, most) => {
  const { sketch, scene } = set(prompt);
  const placed = arrangeVisibleUnits(sketch, scene);
  const heightOf = (name: string) => {
    const { unit, scale } = placed.find(one => one.unit.name === name)!;
    return unit.high * scale;
  };
  // Compares the drawn heights, not those of the units: a mouse must stay below a quarter of the
  // elephant's height.
  expect(heightOf(small)).toBeLessThan(heightOf(large) * most);
});

test('flying things are placed above the heads of people', () => {
  const { sketch, scene } = set('soldiers marching through the desert, a helicopter above them');
  const placed = arrangeVisibleUnits(sketch, scene);
  const above = placed.find(({ unit }) => unit.name === 'helicopter')!;
  // A head is at the foot minus the drawn height. As y grows downwards, the smallest value belongs
  // to the highest head.
  const heads = placed.flatMap(one => (one.isPerson ? one.foot - one.unit.high * one.scale : []));
  // The helicopter may hang at most 0.05 of the picture width below the highest head.
  expect(above.foot).toBeLessThan(Math.min(...heads) + 0.05);
});

test('people without a boat stand in the water or on the shore', () => {
  const placeOf = (prompt: string) => {
    const { sketch, scene } = set(prompt);
    const { unit } = arrangeVisibleUnits(sketch, scene).find(({ isPerson }) => isPerson)!;
    // The flag can be absent on the unit, so it is turned into a real boolean for the exact
    // comparison.
    return [scene.place, Boolean(unit.isWading)];
  };
  expect(placeOf('a woman standing in the sea')).toEqual(['sea', true]);
  expect(placeOf('a mermaid singing')).toEqual(['sea', true]);
  expect(placeOf('a girl and a swan at the lake')).toEqual(['shore', false]);
});

test('a person in front of an object is moved sideways instead of being made smaller', () => {
  const { sketch, scene } = set('two women in front of a tent');
  const firstOf = (placed: ReturnType<typeof arrangeInRows>) => placed.find(({ isPerson }) => isPerson)!;
  const [before, after] = [firstOf(arrangeInRows(sketch, scene)), firstOf(arrangeVisibleUnits(sketch, scene))];
  // Shrinking the person would also uncover the tent, so the scale must not fall while x has to
  // change.
  expect(after.scale).toBeGreaterThanOrEqual(before.scale);
  expect(after.x).not.toBe(before.x);
});

// An empty object matches anything: rows with an empty second value check only the thing, and the
// first row checks the sketch and that it has at least one thing.
test.each([
  ['a witch flying across the full moon', { before: 'moon' }, {}],
  ['a pilot standing next to his helicopter', {}, { name: 'helicopter', isLanded: true }],
  ['a bear carrying a basket of mushrooms', {}, { name: 'mushroom', on: 'basket', isIn: true }],
  ['a dog with a bone in a basket', {}, { name: 'bone', on: 'basket' }],
  ['a princess next to a big frog', {}, { name: 'frog', isBeside: true }],
  ['a girl on a hill, a castle in the distance', {}, { name: 'castle', isDistant: true }],
  ['un gato negro en el tejado de una casa', {}, { name: 'cat', on: 'house' }],
])('the positions of people and things are read from %j', (prompt, whole, thing) => {
  const sketch = read(prompt, createEmptySketch(), SEED, true);
  expect(sketch).toMatchObject(whole);
  expect(sketch.things).toContainEqual(expect.objectContaining(thing));
});

test('objects hidden in the picture are reported as left out, and visible objects are not', () => {
  expect(judgePrompt('a raven on a windowsill, full moon behind it', {}).leftOut).toEqual(['the full moon']);
  expect(judgePrompt('a girl sitting on a stone wall beside a white goose', {}).leftOut).toEqual([]);
});

test('a dragon flies above the roofs of a city, and a mushroom is taller than the girl under it', () => {
  const { sketch, canvas, scene } = set('a dragon flying above a city');
  // Looks at the plain rows, so the dragon must be up there before any later step moves it.
  expect(arrangeInRows(sketch, scene)[0]!.foot).toBeLessThan(canvas.depth * 0.45);
  const tall = (prompt: string) => {
    const { sketch, scene } = set(prompt);
    // The first unit stands behind the others; it is taken to be the mushroom in one prompt and
    // the girl in the other.
    return arrangeInRows(sketch, scene)[0]!.unit.high;
  };
  expect(tall('a girl under a mushroom')).toBeGreaterThan(tall('a girl') * 1.3);
});

test('people are drawn large enough to show their faces, and a pet beside them stays in the picture', () => {
  const headOf = (prompt: string) => {
    const { sketch, scene, canvas } = set(prompt);
    const placed = arrangeVisibleUnits(sketch, scene);
    // The lowest edge of everything that is not a person, in picture widths, which is why it is
    // compared with the depth itself.
    const lowest = Math.max(...placed.filter(one => !one.isPerson).map(one => UnitOutline.of(one, scene).bounds.low));
    return { tall: placed.find(({ isPerson }) => isPerson)!.scale / canvas.depth, isIn: lowest <= canvas.depth };
  };
  expect(headOf('a couple dancing in the kitchen').tall).toBeGreaterThan(0.9);
  expect(headOf('a witch with her black cat in the forest')).toMatchObject({ isIn: true });
});

test.each(['a dog chases a ball through the park', 'a man next to a police car'])(
  'figures have space at the sides of a video of %s',
  prompt => {
    const { sketch, scene } = set(prompt);
    // Replaces the portrait canvas with a wide one, while the rest of the scene keeps the plan
    // made for the portrait size.
    const placed = arrangeVisibleUnits(sketch, { ...scene, canvas: new OutlineCanvas(9 / 16) });
    const { left, right, top, low } = findMainArea(fitFiguresForVideo(placed, 9 / 16), 9 / 16)!;
    // Figures shrunk to the maximum width of 0.88 leave 0.06 on each side. The limits are a little
    // wider, as one pixel of an outline is 1/80 of the picture width.
    expect(left).toBeGreaterThan(0.04);
    expect(right).toBeLessThan(0.96);
    expect(top).toBeGreaterThan(0.04);
    expect(low).toBeLessThan(0.98);
  },
);

test('the main area of a video contains a small animal, but not the furniture around it', () => {
  const { sketch, scene } = set('a mouse with a piece of cheese beside a table');
  const { top, low } = findMainArea(arrangeVisibleUnits(sketch, scene), scene.canvas.depth)!;
  // Things at least twice as high as the tallest person or animal count as scenery, so a table
  // beside a mouse must not stretch the area.
  expect(low - top).toBeLessThan(0.3);
});

test.each(['bicycle', 'scooter'])('a %s is smaller if a child rides it', name => {
  const [grown, small] = ['woman', 'girl'].map(who => {
    const { sketch, scene } = set(`a ${who} riding a ${name}`);
    const { unit } = arrangeVisibleUnits(sketch, scene).find(one => one.unit.name === name)!;
    // Without a rider on the unit this gives NaN, and the comparison below fails.
    return unit.wide / unit.rider!;
  });
  expect(small! / grown!).toBeLessThan(0.7);
});
