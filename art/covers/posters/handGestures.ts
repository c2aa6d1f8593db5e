/*
 * Draws an arm whose hand makes a gesture, along with the forearm shared by other poses. The acts
 * table gives wrist, elbow and hand for an arm on the right of the drawing, measured from the head
 * or from the body's half width. drawHandGesture keeps these points within the available room,
 * mirrors them for the far arm and stacks upper arm, forearm and hand. Mirroring comes last, so
 * the limits and the swelling of the sleeve are worked out for one side only.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { strokedPath } from '../../heads/visage/lines';
import { type Point, smooth } from '../../lib/path';
import { type BustMeasurements, drawCloth, drawShadowShape } from './clothDrawing';
import { creaseColour } from './details';
import { drawHand, type HandShapeName } from './hands';

interface Act {
  wrist: HeadPoint;
  /**
   * Without one, the elbow rests at the side of the body, at y 1800.
   */
  elbow?: HeadPoint;
  hand: HandShapeName;
  /** Direction of the hand in degrees: 0 is up, -90 points to the other side of the body. */
  turn: number;
  /**
   * Picks which way round the hand is drawn; the far arm reverses it.
   */
  isBack?: boolean;
  isRaised?: boolean;
  /**
   * Keeps the wrist within the room even for a near arm, whose other gestures may go beyond it.
   */
  isFree?: boolean;
}

const from = ([x, y]: HeadPoint, dx: number, dy: number): HeadPoint => [x + dx, y + dy];
/**
 * Puts the elbow outside the shoulder: half 300 and out 190 give x 990.
 */
const lifted = (half: number, out: number, y: number) => ({ elbow: [500 + half + out, y] as const, isRaised: true });

/**
 * Gestures that touch the head start from its points and follow the face, while the others follow
 * the width of the body. Checking with satisfies keeps the exact keys, from which HandGestureName
 * is made.
 */
const acts = {
  chin: (_, { chin }) => ({ wrist: from(chin, 84, 250), hand: 'chin', turn: -22, isBack: true }),
  rest: (_, { chin }) => ({ wrist: from(chin, 40, 216), hand: 'knuckles', turn: -8, isBack: true }),
  cheek: (_, { temple }) => ({ wrist: from(temple, 96, 480), hand: 'lying', turn: -8, isBack: true }),
  mouth: (_, { mouth }) => ({ wrist: from(mouth, 230, 180), hand: 'lying', turn: -64, isBack: true }),
  bite: (_, { mouth }) => ({ wrist: from(mouth, 70, 214), hand: 'knuckles', turn: -18, isBack: true }),
  psst: (_, { mouth }) => ({ wrist: from(mouth, 107, 326), hand: 'point', turn: -6 }),
  temple: (_, { temple }) => ({ wrist: from(temple, 240, 280), hand: 'point', turn: -26 }),
  ear: (_, { temple }) => ({ wrist: from(temple, 120, 400), hand: 'flat', turn: -10, isBack: true }),
  salute: ({ half }, { temple }) => ({
    wrist: from(temple, 345, 96),
    hand: 'flat',
    turn: -66,
    isBack: true,
    ...lifted(half, 190, 1190),
  }),
  spectacles: (_, { temple }) => ({ wrist: from(temple, 210, 300), hand: 'pinch', turn: -24 }),
  rim: (_, { temple }) => ({ wrist: from(temple, 134, 318), hand: 'pinch', turn: -24 }),
  brow: ({ half }, { temple }) => ({
    wrist: from(temple, 170, 90),
    hand: 'lying',
    turn: -76,
    isBack: true,
    ...lifted(half, 130, 1330),
  }),
  hair: ({ half }, { crown }) => ({
    wrist: from(crown, 190, 130),
    hand: 'lying',
    turn: -62,
    isBack: true,
    ...lifted(half, 180, 1060),
  }),
  heart: ({ half }) => ({ wrist: [500 + half * 0.42, 1350], hand: 'lying', turn: -70, isBack: true }),
  belly: ({ half }) => ({ wrist: [500 + half * 0.44, 1740], hand: 'lying', turn: -84, isBack: true }),
  lapel: ({ half }) => ({ wrist: [500 + half * 0.6, 1360], hand: 'fist', turn: -40, isBack: true }),
  hold: ({ half }) => ({ wrist: [500 - half * 0.3, 1640], hand: 'lying', turn: -70, isBack: true }),
  palm: ({ half }) => ({ wrist: [500 + half + 110, 1340], hand: 'open', turn: 44, isFree: true }),
  stop: ({ half }) => ({ wrist: [500 + half + 50, 1110], hand: 'open', turn: 6, isFree: true }),
  warn: ({ half }) => ({ wrist: [500 + half + 20, 1100], hand: 'point', turn: -4, isFree: true }),
  fist: ({ half }) => ({ wrist: [500 + half * 0.56, 1400], hand: 'fist', turn: -16, isBack: true }),
  two: ({ half }) => ({ wrist: [500 + half + 20, 1100], hand: 'two', turn: -8, isFree: true }),
  // Takes its height from the chin but its distance from the body, so it moves with both.
  guard: ({ half }, { chin }) => ({ wrist: [500 + half * 0.72, chin[1] + 190], hand: 'fist', turn: -14, isBack: true }),
  thumb: ({ half }) => ({ wrist: [500 + half * 0.84, 1310], hand: 'thumb', turn: -82, isBack: true }),
} satisfies Record<string, (worn: BustMeasurements, head: HeadTouchPoints) => Act>;
export type HandGestureName = keyof typeof acts;

/**
 * Has to name the same gestures that use lifted, because the upper arm and the straight forearm
 * are chosen by this test.
 */
export const isRaisedHandGesture = (name: HandGestureName) => name === 'brow' || name === 'hair' || name === 'salute';

/**
 * A missing cuff takes the sleeve's colour, and an empty string means no cuff at all.
 */
export interface SleeveColours {
  sleeve: string;
  skin: string;
  cuff?: string;
}

export const HAND_SCALE = 1.08;
const [LONG, WRIST] = [370, 70];

/**
 * For the far arm the points in head must already be mirrored, since the result is mirrored again.
 * A temple at 300 is passed as 700; a wrist 240 further out is 940, which ends at 60.
 */
export function drawHandGesture(
  name: HandGestureName,
  isFar: boolean,
  worn: BustMeasurements,
  head: HeadTouchPoints,
  stuff: SleeveColours,
  { room, isNear }: { room: number; isNear?: boolean },
) {
  const make: (worn: BustMeasurements, head: HeadTouchPoints) => Act = acts[name];
  const { wrist, elbow = [500 + worn.half - 6, 1800], hand: kind, turn, isBack = false, isFree } = make(worn, head);
  // Limits only the outer side and leaves the height alone. Room 600 with 112 beside gives at most
  // x 988.
  const within = ([x, y]: HeadPoint, beside: number): HeadPoint => [
    isNear && !isFree ? x : Math.min(x, 500 + room - beside),
    y,
  ];
  const bend = within(elbow, 112);
  // A hand turned outwards needs its own length as well. At 44 degrees that is 0.695 * 399.6,
  // about 278, so with room 700 the wrist stops near 812. A hand turned inwards reserves just 110.
  const end = within(wrist, 110 + Math.max(0, Math.sin((turn * Math.PI) / 180)) * LONG * HAND_SCALE);
  const placed = (...joints: Joint[]) => (isFar ? joints.map(([x, y, r]): Joint => [1000 - x, y, r]) : joints);
  const upper = isRaisedHandGesture(name)
    ? limb(stuff.sleeve, isFar, placed([500 + worn.half - 84, 1160 + worn.drop, 120], [...bend, 104]))
    : '';
  const middle = [
    ...(isRaisedHandGesture(name) ? halfway(bend, end) : swelling(bend, end)),
    isRaisedHandGesture(name) ? 90 : 102,
  ] as const;
  const lower = drawForearm(stuff, isFar, ...placed([...bend, 104], middle, [...end, WRIST]));
  const at = isFar ? mirrorHeadPoint(end) : end;
  // Mirroring takes both steps: the angle changes sign and the hand is turned over.
  const own = drawHand(
    kind,
    { at, turn: isFar ? -turn : turn, isTurned: isBack !== isFar, size: HAND_SCALE },
    stuff.skin,
  );
  // A sleeve covers the wrist, but on a bare arm the hand is painted over the forearm.
  return upper + (stuff.sleeve === stuff.skin ? lower + own : own + lower);
}

const halfway = ([ax, ay]: HeadPoint, [bx, by]: HeadPoint): HeadPoint => [(ax + bx) / 2, (ay + by) / 2];

/**
 * Lies 40 % along the forearm, pushed out by 6 % of its length. From 800, 1800 to 600, 1300 it
 * gives 750, 1588 instead of 720, 1600. The sign changes with the direction so that the bulge
 * stays on the outer side.
 */
function swelling([ax, ay]: HeadPoint, [bx, by]: HeadPoint): HeadPoint {
  const [dx, dy] = [bx - ax, by - ay];
  const out = dy < 0 ? 0.06 : -0.06;
  return [ax + dx * 0.4 - dy * out, ay + dy * 0.4 + dx * out];
}

function limb(sleeve: string, isFar: boolean, joints: readonly Joint[]) {
  const d = tubePath(...joints);
  const [[ax, ay], [bx, by, r]] = joints as [Joint, Joint];
  // Joints on the same spot would otherwise divide by zero.
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [ox, oy] = [((by - ay) / long) * r, (-(bx - ax) / long) * r];
  // Chooses the lower side of the arm for the crease, which runs from the middle to the elbow.
  const way = oy > 0 ? 1 : -1;
  const [mx, my] = [(ax + bx) / 2, (ay + by) / 2];
  const edge = `M${mx + way * ox} ${my + way * oy}L${bx + way * ox} ${by + way * oy}`;
  return drawCloth(d, sleeve) + (isFar ? drawShadowShape(d) : '') + strokedPath(edge, creaseColour(sleeve), 9);
}

/**
 * Takes the joints from elbow to wrist, each with its radius; at least two are needed.
 */
export function drawForearm({ sleeve, cuff }: SleeveColours, isFar: boolean, ...joints: Joint[]) {
  const grown = (by: number) => tubePath(...joints.map(([x, y, r]): Joint => [x, y, r + by]));
  const d = grown(0);
  const low = tubePath(...joints.map(([x, y, r]): Joint => [x - r * 0.8, y + r * 0.5, r]));
  const [elbow, next] = joints as [Joint, Joint, ...Joint[]];
  // The edge lines start halfway to the second joint, which leaves the elbow without an outline.
  // Joints at 790 and 500 with radii 110 and 104 start them at 645 with radius 107.
  const along = [[0, 1, 2].map(k => elbow[k]! * 0.5 + next[k]! * 0.5) as unknown as Joint, ...joints.slice(1)];
  const edge = (way: 1 | -1) =>
    smooth(
      along.map(([x, y, r], i): Point => {
        // The neighbours on both sides give the direction at a joint; at either end the joint
        // stands in for the missing one.
        const [a, b] = [along[Math.max(0, i - 1)]!, along[Math.min(along.length - 1, i + 1)]!];
        const long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
        return [x - (way * r * (b[1] - a[1])) / long, y + (way * r * (b[0] - a[0])) / long];
      }),
      { closed: false },
    );
  // Painted first and shifted left and down, so it shows beneath the sleeve as a shadow.
  const shade = `<g transform="translate(-16 30)">${drawShadowShape(d)}</g>`;
  // The far arm's shadow is 3 units wider on each side, so it also covers the sleeve's rim.
  const drawn = isFar ? drawCloth(d, sleeve) + drawShadowShape(grown(3)) : drawCloth(d, sleeve, low);
  return (
    shade +
    drawn +
    strokedPath(edge(-1) + edge(1), creaseColour(sleeve), 9) +
    (cuff === '' ? '' : cuffAt(joints, cuff ?? sleeve, isFar))
  );
}

/**
 * Follows the direction of the last two joints. It reaches from 16 to 76 units beyond the wrist,
 * and at radius 70 narrows from 76 to 74 on either side of the middle.
 */
function cuffAt(joints: readonly Joint[], colour: string, isFar: boolean) {
  const [[ax, ay], [x, y, r]] = joints.slice(-2) as [Joint, Joint];
  const long = Math.hypot(x - ax, y - ay) || 1;
  const [dx, dy] = [(x - ax) / long, (y - ay) / long];
  const corner = (along: number, across: number) =>
    `${(x + dx * along - dy * across).toFixed(1)} ${(y + dy * along + dx * across).toFixed(1)}`;
  const d = `M${corner(16, r + 6)}L${corner(76, r + 4)}L${corner(76, -r - 4)}L${corner(16, -r - 6)}Z`;
  return (
    drawCloth(d, colour) +
    (isFar ? drawShadowShape(d) : '') +
    strokedPath(`M${corner(16, r + 6)}L${corner(16, -r - 6)}`, creaseColour(colour), 8)
  );
}

export type HeadPoint = readonly [x: number, y: number];

/**
 * Points in drawing units that gestures measure from, so they must come from the head as it is
 * placed on the bust.
 */
export interface HeadTouchPoints {
  chin: HeadPoint;
  mouth: HeadPoint;
  temple: HeadPoint;
  crown: HeadPoint;
}

/**
 * Mirrors about the middle at 500, so doing it twice gives the same point back.
 */
export const mirrorHeadPoint = ([x, y]: HeadPoint): HeadPoint => [1000 - x, y];
