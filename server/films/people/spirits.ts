/*
 * Draws those who have no common body as SVG text, from joints that were worked out beforehand.
 * The fish tail and the smoke are larger drawings borrowed from the art, which are passed through
 * plain and then shrunk. Bones and sheet are built here from the far arm to the near one, so the
 * order of the strings is the order of depth. The bones are handed a finished skull, while the
 * sheet makes its own face from lids and lips.
 */
import { fishTail, wisp } from '../../../art/creatures/apparitions';
import { BONE, type Face } from '../../../art/heads/people';
import { mix } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { disc, fill, line } from '../kit';
import type { Held } from './figure';
import type { Frame } from './frames';
import { type Spot, taper } from './limbs';
import type { Mien } from './miens';
import { plain } from './plain';

/** Bodies that aren't of flesh, or not wholly. */

interface Body {
  face: Face;
  frame: Frame;
  hips: readonly Spot[];
  knees: readonly Spot[];
  feet: readonly Spot[];
  shoulders: readonly Spot[];
  elbows: readonly Spot[];
  hands: readonly Spot[];
  neck: Spot;
  wave: number;
  holds: readonly (Held | undefined)[];
}

/**
 * Borrowed drawings shrink by this, so places given to them are divided by it first: a knee at 40
 * is told as 100 and ends up at 40 again.
 */
const SMALLER = 0.4;
const times = ({ x, y }: Spot): [number, number] => [x / SMALLER, y / SMALLER];

/** From the waist down a fish. */
export const finned = ({ face, knees, feet }: Body) => {
  // One tail for two legs: it bends at the middle between the knees and ends at the middle between
  // the feet.
  const [knee, foot] = [0, 1].map(i => {
    const [a, b] = i ? [feet[0]!, feet[1]!] : [knees[0]!, knees[1]!];
    return times({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
  }) as [[number, number], [number, number]];
  // The face must have a fin; nothing here checks that.
  return place(plain(fishTail(face.fin!, [0, 0], [knee, foot], 84)), { scale: SMALLER });
};

/** Who comes out of a lamp. */
export const smoking = ({ face, feet }: Body) => {
  // The lower foot counts, as y grows downwards.
  const ground = Math.max(...feet.map(({ y }) => y)) + 12;
  // The far end is told from the ground, so it lands on 0, 0: with the ground at 160 it is -400,
  // which shrinks to -160 and is moved down by 160.
  const drawing = plain(wisp(face.wisp!, [0, -ground / SMALLER], 80, 1));
  return place(drawing, { y: ground, scale: SMALLER });
};

/**
 * Both bones are 5 at the middle joint, so they meet without a step, and the discs cover the
 * seams.
 */
const limb = (a: Spot, b: Spot, c: Spot, tone: string) =>
  fill(taper(a, b, 6, 5), tone) +
  fill(taper(b, c, 5, 4), tone) +
  [a, b, c].map(({ x, y }) => disc(x, y, 8, tone)).join('');

/** Nothing but bones. */
export function boned({ hips, knees, feet, shoulders, elbows, hands, neck, holds }: Body, skull: string) {
  const dark = mix(BONE, '#6A5A7A', 0.3);
  const arm = (i: number) =>
    (holds[i] ? place(holds[i].drawing, { ...hands[i]!, turn: holds[i].turn }) : '') +
    limb(shoulders[i]!, elbows[i]!, hands[i]!, i ? BONE : dark) +
    disc(hands[i]!.x, hands[i]!.y, 11, i ? BONE : dark);
  const leg = (i: number) =>
    limb(hips[i]!, knees[i]!, feet[i]!, i ? BONE : dark) +
    fill(
      `M${feet[i]!.x - 9} ${feet[i]!.y - 2}H${feet[i]!.x + 10}L${feet[i]!.x + 32} ${feet[i]!.y + 12}H${feet[i]!.x - 12}Z`,
      i ? BONE : dark,
    );
  // A place on the spine: 0 is the neck and 1 the hips. Ribs therefore follow a body that leans.
  const at = (part: number) => ({ x: neck.x * (1 - part), y: neck.y * (1 - part) });
  const ribs = [0.16, 0.32, 0.48, 0.62].map((part, i) => {
    const { x, y } = at(part);
    const wide = 38 - i * 4;
    return line(`M${x - wide} ${y + 2}Q${x} ${y + 20} ${x + wide} ${y + 2}`, BONE, 8);
  });
  // The spine comes after the skull and the ribs after the spine, each over the one before.
  return (
    arm(0) +
    leg(0) +
    leg(1) +
    skull +
    line(`M${neck.x} ${neck.y}L0 0`, dark, 10) +
    line(`M${shoulders[1]!.x} ${shoulders[1]!.y}L${shoulders[0]!.x} ${shoulders[0]!.y}`, BONE, 9) +
    ribs.join('') +
    fill('M-32 -14Q0 4 32 -14Q34 8 12 14H-12Q-34 8 -32 -14Z', BONE) +
    arm(1)
  );
}

/** Nobody but a sheet with eyes. */
export function sheeted({ hands, feet, neck, wave, holds }: Body, { lids, lips }: Mien) {
  const low = Math.max(...feet.map(({ y }) => y)) - 6;
  const [x, y] = [neck.x, neck.y - 66];
  // Four scallops of 34 go from 68 to -68, so their count and width belong to the outline below.
  // They swing by 6, each 0.3 of a turn after the last, and are back where they were when wave has
  // grown by 1.
  const hem = [0, 1, 2, 3]
    .map(i => `q-14 ${(i % 2 ? 20 : -22) + 6 * Math.sin((wave + i * 0.3) * 6.283)} -34 0`)
    .join('');
  const eye = (side: number) =>
    lids === 'shut' || lids === 'glad'
      ? line(`M${x + side * 20 - 9} ${y}q9 8 18 0`, '#2A2440', 6)
      : disc(x + side * 20, y, 9, '#2A2440', lids === 'wide' ? 15 : 12);
  // The sleeves start beside the neck and not at the shoulders, the far one on the right.
  const arm = (i: number) =>
    (holds[i] ? place(holds[i].drawing, { ...hands[i]!, turn: holds[i].turn }) : '') +
    fill(taper({ x: x + (i ? -34 : 34), y: neck.y + 14 }, hands[i]!, 26, 14), '#E6EEFC');
  return (
    arm(0) +
    fill(
      `M${x - 50} ${y + 6}C${x - 56} ${y - 74} ${x + 56} ${y - 74} ${x + 50} ${y + 6}Q${x + 60} ${neck.y + 100} 68 ${low}${hem}Q${x - 60} ${neck.y + 100} ${x - 50} ${y + 6}Z`,
      '#F4F8FF',
    ) +
    eye(-1) +
    eye(1) +
    (lips === 'round' || lips === 'shout' || lips === 'wail' || lips === 'laugh'
      ? disc(x, y + 28, 9, '#2A2440', 12)
      : '') +
    arm(1)
  );
}
