/*
 * Checks arm outlines by rendering them to pixels and looking for holes along both bones. The hand
 * circles the elbow in 24 steps of 15 degrees, and the angles that fail are collected, so a failed
 * run lists them.
 */
import { Resvg } from '@resvg/resvg-js';
import { computeArmOutline, type Profile } from './armForm';
import { findLimbBendSide } from './limbOutline';
import type { Point } from './pose';

const upper: Profile = [
  [0, 27, 27],
  [0.5, 30, 29],
  [1, 26, 25],
];
const lower: Profile = [
  [0, 26, 25],
  [1, 17, 17],
];

test('an arm is drawn without gaps from shoulder to wrist for every position of the hand', () => {
  const from: Point = [0, 0];
  const joint: Point = [20, 140];
  const broken = Array.from({ length: 24 }, (_, i) => i * 15).filter(degrees => {
    const turn = (degrees * Math.PI) / 180;
    const to: Point = [joint[0] + Math.cos(turn) * 150, joint[1] + Math.sin(turn) * 150];
    const side = findLimbBendSide(from, joint, to, -1);
    const { outline } = computeArmOutline({ from: from, joint: joint, to, side, upper, lower, isLit: true });
    const text = `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="60" viewBox="-200 -100 440 440"><path d="${outline}"/></svg>`;
    const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
    // Maps a point on the bone to its pixel and reads the alpha byte. The shoulder at 0, 0 falls
    // in column 27 and row 13, so the index is (13 * 60 + 27) * 4 + 3 = 3231.
    const isThere = ([ax, ay]: Point, [bx, by]: Point, part: number) => {
      const [x, y] = [ax + (bx - ax) * part, ay + (by - ay) * part];
      return pixels[(Math.floor(((y + 100) / 440) * 60) * 60 + Math.floor(((x + 200) / 440) * 60)) * 4 + 3]! > 200;
    };
    return [0, 0.25, 0.5, 0.75, 0.95].some(part => !isThere(from, joint, part) || !isThere(joint, to, part));
  });
  expect(broken).toEqual([]);
});
