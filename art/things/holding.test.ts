/*
 * Checks the held things by drawing them: that they sit near a hand, that there is ink where the
 * hands close, and that they leave the face visible. The first test reads positions out of the SVG
 * markup, while the other two render it and inspect pixels. Each test gathers the names of
 * offending things and compares that list with an empty one, so a failure shows which things are
 * wrong.
 */
import { Resvg } from '@resvg/resvg-js';
import { read } from '../../models/artist/reading';
import { findDrawingForNoun } from '../../models/artist/reading/wordMeanings';
import type { PoseName } from '../bodies/body';
import { person } from '../bodies/person';
import type { ThingName } from './drawings';
import { createGrasp, holdAtMouth } from './holding';
import { handheldThings, thingsHeldAloft, thingsHeldWithBothHands } from './thingProperties';

const [man, child] = ['a bald man', 'a little boy'].map(who => read(who).people[0]!) as [never, never];
const isDrawn = (name: string) => findDrawingForNoun(name) === name;
/**
 * The lists overlap, so duplicates are removed, and a name stays only if looking it up as a noun
 * leads to the drawing of the same name.
 */
const things: ThingName[] = [
  ...handheldThings,
  ...thingsHeldWithBothHands,
  ...thingsHeldAloft,
  ...('apple cup key wine candle rose gun torch lantern newspaper letter hammer knife microphone bucket' as string)
    .split(' ')
    .map(name => name as ThingName),
].filter((name, i, all) => all.indexOf(name) === i && isDrawn(name) && !/^(?:kite|parachute|cello)$/.test(name));

const places = (drawing: string, scaled: RegExp) =>
  [...drawing.matchAll(scaled)].map(([, x, y]) => [Number(x), Number(y)] as const);

/**
 * Both patterns rely on the exact order of transforms in the markup, including the rotate group
 * that heldAt opens with. A change there must be repeated here. If no hand matches, the minimum is
 * Infinity and the thing is reported.
 */
function gapOf(drawing: string): number {
  const hands = places(drawing, /translate\((\S+) (\S+)\) rotate\([^)]+\) scale\([^)]+\)"><(?:path|g fill)/g);
  const [thing] = places(drawing, /translate\((\S+) (\S+)\) scale\([^)]+\)"><g transform="rotate/g);
  return Math.min(...hands.map(([x, y]) => Math.hypot(x - thing![0], y - thing![1])));
}

function hiddenBy(name: ThingName, somebody: typeof man, pose: PoseName): number {
  const pixelsOf = (grasps: ReturnType<typeof createGrasp>[]) => {
    const drawing = person(somebody, { pose, grasps });
    const text = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="-300 -1180 600 600">${drawing}</svg>`;
    return new Resvg(text, { font: { loadSystemFonts: false } }).render().pixels;
  };
  // The second grasp keeps the position and flags and loses just its drawing, so the two pictures
  // differ by the thing alone.
  const [own, without] = [createGrasp({ name }), { ...createGrasp({ name }), drawing: '' }];
  const [a, b] = [pixelsOf([own]), pixelsOf([without])];
  // One pixel covers two units, so this block of 46 by 64 pixels spans x from -30 to 62 and y from
  // -956 to -828. The factor 4 steps over RGBA values.
  const face = Array.from({ length: 46 * 64 }, (_, i) => ((112 + Math.floor(i / 46)) * 300 + 135 + (i % 46)) * 4);
  return face.filter(i => Math.abs(a[i]! - b[i]!) + Math.abs(a[i + 1]! - b[i + 1]!) > 40).length / face.length;
}

test('things that people hold are drawn at their hands in every pose', () => {
  const poses = ['ease', 'sit', 'ride', 'kneel'] as const;
  const far = things.flatMap((name, i) =>
    ([man, child] as const).flatMap((face, k) => {
      // Each thing meets two neighbouring poses, one per person, and one thing in three is held at
      // the mouth.
      const pose = poses[(i + k) % poses.length]!;
      const gap = gapOf(person(face, { pose, grasps: [(i % 3 ? createGrasp : holdAtMouth)({ name })] }));
      return gap > 20 ? `${name} ${k ? 'child' : 'man'} ${pose} ${Math.round(gap)}` : [];
    }),
  );
  expect(far).toEqual([]);
});

test('a held thing is drawn at the points where the hands grasp it', () => {
  const inkAt = (drawing: string, x: number, y: number) => {
    const text = `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40" viewBox="${x - 400} ${y - 400} 800 800">${drawing}</svg>`;
    const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
    // A pixel is 20 units wide here, so looking at its neighbours too tolerates a small miss.
    return [-1, 0, 1].some(j => [-1, 0, 1].some(i => pixels[((20 + j) * 40 + 20 + i) * 4 + 3]! > 60));
  };
  const empty = things.filter(name => {
    const { drawing, other } = createGrasp({ name });
    return !inkAt(drawing, 0, 0) || (other && !inkAt(drawing, other[0], other[1]));
  });
  expect(empty).toEqual([]);
});

test('things that people hold do not hide their face', () => {
  const hidden = things.flatMap(name => {
    const part = hiddenBy(name, man, 'ease');
    // The limit is 8% of 2944 pixels, so 236 changed pixels are too many.
    return part > 0.08 ? `${name} ${part.toFixed(2)}` : [];
  });
  expect(hidden).toEqual([]);
});
