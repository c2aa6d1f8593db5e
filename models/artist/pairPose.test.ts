/*
 * Poses and draws each pair action with several combinations of builds and checks every requested
 * touch twice. A drawn hand has to be near the touch point, and the partner has to be visible
 * there unless the point is a shared one. The first check reads hand positions from the SVG text,
 * the second renders the partner and looks at pixels.
 */
import { Resvg } from '@resvg/resvg-js';
import type { PoseName } from '../../art/bodies/body';
import { person } from '../../art/bodies/person';
import type { Point } from '../../art/bodies/pose';
import { type PairAction, type PairActionName, pairActions } from './pairActions';
import { type PoseInPair, poseTwoPeople } from './pairPose';
import { read } from './reading';

/**
 * Each phrase has to yield a person: if `people` were empty, the spread would silently leave an
 * object with nothing but `machine`.
 */
const [man, woman, boy, girl, dwarf] = ['a bald man', 'a woman', 'a little boy', 'a little girl', 'a dwarf'].map(
  // The test uses robots, because they render fastest.
  who => ({ ...read(who).people[0]!, machine: true }),
) as [never, never, never, never, never];
/**
 * The first of a pair takes the first role, so the list covers a smaller partner in either role.
 * The index appears in the messages: 2 is the woman with the boy.
 */
const PAIRS = [
  [woman, dwarf],
  [man, woman],
  [woman, boy],
  [girl, man],
  [boy, girl],
] as const;
/**
 * Points where hands may meet away from the body, so they skip the pixel check.
 */
const SHARED = /^(?:palm|high|above|side|arch|hilt|edge|cheek)$/;
/** In thousandths of a grown person's height. */
const MAX_HAND_DISTANCE = 46;

const drawn = (face: typeof man, { pose, touch, eyed }: PoseInPair) =>
  person(face, { pose: pose as PoseName, touch, eyed });

function isThere(drawing: string, [x, y]: Point) {
  // The window is centred on the point and shows 800 units on 80 pixels, so a pixel covers 10
  // units.
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80" viewBox="${x - 400} ${y - 400} 800 800">${drawing}</svg>`;
  const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
  const reach = MAX_HAND_DISTANCE / 10;
  return pixels.some((value, i) => {
    // Four bytes make a pixel: byte 12963 belongs to pixel 3240, column 40 and row 40, which gives
    // the centre, 0 and 0.
    const [across, down] = [((i >> 2) % 80) - 40, Math.floor((i >> 2) / 80) - 40];
    // Every fourth byte is opacity. The reach is 4.6 pixels, so an offset of (4, 2) counts and (4,
    // 3) does not.
    return i % 4 === 3 && value > 120 && Math.hypot(across, down) <= reach;
  });
}

test('the hands of two people reach the points where they touch each other', () => {
  // Faults are gathered as text, so one run reports them all.
  const faults = (Object.keys(pairActions) as PairActionName[]).flatMap(name =>
    PAIRS.flatMap((faces, k) => {
      const action: PairAction = pairActions[name];
      const both = poseTwoPeople(name, faces);
      const drawings = both.map((one, i) => drawn(faces[i]!, one));
      return both.flatMap(({ touch = [], x, flip, up }, i) =>
        touch.flatMap((spot, hand) => {
          if (!spot) return [];
          // Depends on how `person` writes a hand in SVG. If nothing matches, the minimum is
          // Infinity and the touch is reported as a miss.
          const hands = [
            ...drawings[i]!.matchAll(/translate\((\S+) (\S+)\) rotate\([^)]+\) scale\([^)]+\)"><(?:path|g fill)/g),
          ].map(([, x, y]) => Math.hypot(Number(x) - spot[0], Number(y) - spot[1]));
          const gap = Math.round(Math.min(...hands));
          const other = both[1 - i]!;
          // Converts the point into the partner's coordinates, mirrored if the partner is flipped.
          // With x 0, a spot at 400 and the partner at 0.5, the result is -100, or 100 for a
          // flipped partner.
          const wide = (x + ((flip ? -1 : 1) * spot[0]) / 1000 - other.x) * 1000;
          // SVG y grows downwards, so standing 0.2 higher than the partner subtracts 200.
          const at: Point = [other.flip ? -wide : wide, spot[1] - (up - other.up) * 1000];
          const what = `${name} ${k} ${i ? 'second' : 'first'} ${hand ? 'near' : 'far'}`;
          const isMet = SHARED.test(action.hands?.[i]?.[hand] ?? '') || isThere(drawings[1 - i]!, at);
          return gap > MAX_HAND_DISTANCE ? `${what} misses by ${gap}` : isMet ? [] : `${what} on nobody`;
        }),
      );
    }),
  );
  expect(faults).toEqual([]);
});
