/*
 * Decides where heads stand in a panel and where caption, balloons and noise go around them.
 * `composePanel` works through `TRIES`, from large lettering and heads to small; for each,
 * `placeHeadsInPanel` sets the heads and `placeWords` fits the texts and adds up `crowding`. The
 * first try without crowding wins, otherwise the one with the least. Heads are measured from the
 * panel's corner but text boxes in the coordinates of `panel` and `room`, so the panel's position
 * is added whenever the two meet.
 */
import type { BodyBuild } from '../../../art/bodies/pose';
import type { Face } from '../../../art/heads/face';
import { isWearingHat } from '../../../art/heads/visage';
import { findFaceLook } from '../../../art/heads/visage/findFaceLook';
import type { Point as Corner } from './layout';
import { type LetteringTextBlock, wrapTextBlock } from './lettering';
import type { ComicShot } from './shot';

/** Position of a head in its panel, in pixels. */
export interface HeadPosition {
  x: number;
  y: number;
  size: number;
  looksLeft: boolean;
  /** Distance from the middle of the head to the top of the hair or hat, in head sizes. */
  crown?: number;
  isTight?: boolean;
}

/**
 * Head size as a share of the panel height; in narrow panels a share of the width limits it
 * further.
 */
const HEADS: Record<ComicShot['view'], number> = {
  wide: 0.24,
  back: 0.4,
  over: 0.4,
  middle: 0.44,
  close: 0.6,
  face: 0.74,
};
const [BARE, HATTED] = [0.82, 1.12];
const isHigh = (face: Face) =>
  isWearingHat(face) ||
  Boolean(face.wear?.includes('horns')) ||
  /^(?:up|top|mohawk|afro)$/.test(findFaceLook(face).hair);
const FACE_TO_HANDS_DISTANCE = 2;

/** Size of the head for builds other than adults, and how much lower it is, in head sizes. */
const STATURES: Partial<Record<BodyBuild, [part: number, lower: number]>> = { child: [0.82, 0.24], old: [0.97, 0.06] };

/**
 * Returns one head per person, in the same order, which callers use to match the two. In a 500 by
 * 600 panel, a single person in view `close` gets a head of min(360, 270) = 270 at x 160 and y
 * 360.
 */
export function placeHeadsInPanel(
  { people, view, isOther = false, near = 1 }: ComicShot,
  width: number,
  height: number,
  depth = view === 'close' ? 0.6 : view === 'face' ? 0.62 : 0.56,
): HeadPosition[] {
  const isPair = people.length > 1 && view !== 'over';
  const max = isPair ? 0.33 : view === 'face' ? 0.62 : view === 'close' ? 0.54 : 0.42;
  const size = near * Math.min(HEADS[view] * height, width * max);
  // Smaller heads also move down, which frees room for text above them: at `near` 0.62 they sink
  // by 15% of the height. At least 0.75 of a head stays between the middle and the bottom edge.
  const y = Math.min(height * (depth + (1 - near) * 0.4), height - size * 0.75);
  const aside = isPair ? 0.26 : view === 'face' ? 0.1 : 0.18;
  return people.map(({ face, isPlayer }, i) => {
    // The first person stands on the left and the others on the right; `isOther` swaps the sides.
    // Heads on the right look left, so a pair faces each other.
    const isRight = (i === 0) === isOther;
    // In view `over` the player is a large head in a lower corner, cut off by the bottom edge,
    // whatever `near` says.
    if (view === 'over' && isPlayer) {
      const large = Math.min(height * 0.6, width * 0.42);
      return { x: width * (isRight ? 0.9 : 0.1), y: height * 0.94, size: large, looksLeft: isRight };
    }
    const x = width * (0.5 + (isRight ? aside : -aside));
    const [part, lower] = (face?.build && STATURES[face.build]) ?? [1, 0];
    const own = size * part * (i ? 0.94 : 1);
    // Anyone after the first is slightly smaller and lower, and `lower` shifts other builds
    // further. The limit keeps the middle of the head inside the panel.
    const middle = Math.min(y + size * (lower + (i ? 0.1 : 0)), height - own * 0.6);
    return {
      x,
      y: middle,
      isTight: isPair || height - middle < own * FACE_TO_HANDS_DISTANCE,
      size: own,
      looksLeft: isRight,
      crown: face && isHigh(face) ? HATTED : BARE,
    };
  });
}

export interface PanelBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

interface Lettered {
  block: LetteringTextBlock;
  size: number;
  box: PanelBox;
}

/** If `isJoined` is set, the balloon is attached to the previous one instead of pointing to the speaker. */
export interface SpeechBalloon extends Lettered {
  tail?: Point;
  isJoined?: boolean;
}

export interface PanelText {
  caption?: Lettered;
  balloons: SpeechBalloon[];
  noise?: { size: number; box: PanelBox };
  /** Penalty for faces and texts that are covered or cut off; 0 if everything fits. */
  crowding: number;
}

/**
 * Shares of the largest noise size, tried in this order until one fits.
 */
const QUIETER = [1, 0.8, 0.62];
/**
 * Steps on each axis of the search grid, which makes 15 * 15 = 225 positions for a text.
 */
const STEPS = 14;

/**
 * Shared area in square pixels; 0 for boxes that only touch.
 */
const overlap = (a: PanelBox, b: PanelBox) =>
  Math.max(0, Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x)) *
  Math.max(0, Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y));

/**
 * Kept around each placed text, so that later ones do not stand right against it.
 */
const GAP = 8;
const padded = ({ x, y, width, height }: PanelBox): PanelBox => ({
  x: x - GAP,
  y: y - GAP,
  width: width + 2 * GAP,
  height: height + 2 * GAP,
});

const middleOf = ({ x, y, width, height }: PanelBox): Point => ({ x: x + width / 2, y: y + height / 2 });

/**
 * Tells whether a line passes through a box, by narrowing the part of the line that lies within
 * its limits on each axis. From (0, 0) to (10, 0), a box from x 4 to 6 leaves 0.4 to 0.6, so it is
 * crossed. A line without movement on an axis is checked separately to avoid dividing by zero, and
 * touching a corner does not count.
 */
function crosses(from: Point, to: Point, { x, y, width, height }: PanelBox) {
  let [first, last] = [0, 1];
  for (const [start, way, low, high] of [
    [from.x, to.x - from.x, x, x + width],
    [from.y, to.y - from.y, y, y + height],
  ] as const) {
    if (!way) {
      if (start < low || start > high) return false;
      continue;
    }
    const [a, b] = [(low - start) / way, (high - start) / way];
    first = Math.max(first, Math.min(a, b));
    last = Math.min(last, Math.max(a, b));
  }
  return first < last;
}

/**
 * The area texts should leave free, from the top of the hair or hat to below the chin. A bare head
 * of size 100 gives 124 by 154, one with a hat 124 by 184.
 */
const faceBox = ({ x, y, size, crown = BARE }: HeadPosition, panel: PanelBox): PanelBox => ({
  x: panel.x + x - size * 0.62,
  y: panel.y + y - size * crown,
  width: size * 1.24,
  height: size * (crown + 0.72),
});

const findTailEnd = ({ x, y, size, looksLeft }: HeadPosition, panel: PanelBox): Point => ({
  x: panel.x + x + size * (looksLeft ? -0.2 : 0.2),
  y: panel.y + y + size * 0.3,
});

interface Hand {
  /** Font size. */
  size: number;
  /** Width of balloons relative to their height. */
  shape: number;
  /** Corner where the first text stands: 0 is the upper left, 1 the upper right. */
  corner?: number;
}

/**
 * Places texts one at a time in reading order. `read` holds the padded boxes placed so far and
 * `tails` their lines, and both steer every later choice. No text is moved once it is placed.
 */
function placeWords(
  { caption, isCaptionLast, speech, noise }: ComicShot,
  heads: readonly HeadPosition[],
  panel: PanelBox,
  room: PanelBox,
  { size, shape, corner }: Hand,
): PanelText {
  const faces = heads.map(head => faceBox(head, panel));
  const read: PanelBox[] = [];
  const tails: [Point, Point][] = [];
  const edge = Math.max(12, room.width * 0.022);
  const inner = { x: room.x + edge, y: room.y + edge, width: room.width - 2 * edge, height: room.height - 2 * edge };
  let crowding = 0;

  // Tries every grid position and returns the cheapest, with the share of it that is covered. It
  // changes no shared state, so a noise can be tried at several sizes without adding to
  // `crowding`.
  function placeFor(width: number, height: number, mouth?: Point) {
    let best: PanelBox = { x: inner.x, y: inner.y, width, height };
    let [least, hidden] = [Number.POSITIVE_INFINITY, 0];
    for (let row = 0; row <= STEPS; row++) {
      for (let column = 0; column <= STEPS; column++) {
        const x = inner.x + ((inner.width - width) * column) / STEPS;
        const y = inner.y + ((inner.height - height) * row) / STEPS;
        const box = { x, y, width, height };
        const covered = [...faces, ...read].reduce((sum, one) => sum + overlap(box, one), 0) / (width * height);
        // Counts earlier texts that would be read after this one here. Boxes at about the same
        // height are compared from left to right, others from top to bottom.
        const before = read.filter(one => {
          const isBeside = y < one.y + one.height * 0.7 && one.y < y + height * 0.7;
          return isBeside ? x < one.x + one.width * 0.6 : y < one.y;
        }).length;
        const crossed =
          tails.filter(([from, to]) => crosses(from, to, box)).length +
          (mouth ? read.filter(one => crosses(middleOf(box), mouth, one)).length : 0);
        // `corner` guides only the first text; the others are drawn towards their speaker, or to
        // the left if there is none.
        const isFirst = corner !== undefined && !read.length;
        const aside = mouth ? Math.abs(x + width / 2 - mouth.x) / panel.width : column / STEPS;
        const far = isFirst ? 5 * Math.abs(column / STEPS - corner) + 5 * (row / STEPS) : aside;
        // Being covered weighs most: a box hidden by 10% costs 2, more than breaking the reading
        // order once (1.5) but less than one crossed line (3). Height and distance mainly settle
        // what is left.
        const cost = covered * 20 + crossed * 3 + before * 1.5 + (row / STEPS) * 0.35 + far * 0.22;
        if (cost < least) [best, least, hidden] = [box, cost, covered];
      }
    }
    return { box: best, hidden };
  }

  // Places a text that has to appear and adds its faults to `crowding`: the covered share, 0.3 for
  // each tail it lies on, and 1 if it is larger than the room.
  function lay(width: number, height: number, mouth?: Point) {
    const { box, hidden } = placeFor(width, height, mouth);
    crowding += 0.3 * tails.filter(([from, to]) => crosses(from, to, box)).length;
    crowding += hidden + (width > inner.width || height > inner.height ? 1 : 0);
    return box;
  }

  const words: PanelText = { balloons: [], crowding: 0 };
  function tell() {
    if (!caption) return;
    const block = wrapTextBlock(caption, size, inner.width * 0.92 - size * 2, shape * 2.2);
    const box = lay(block.width + size * 1.1, block.height + size * 0.7);
    read.push(padded(box));
    words.caption = { block, size, box };
  }
  if (!isCaptionLast) tell();
  for (const [i, { text, by }] of speech.entries()) {
    const head = heads[by];
    const mouth = head && findTailEnd(head, panel);
    const block = wrapTextBlock(text, size, inner.width - size * 2.5, shape);
    const box = lay(block.width + size * 2.1, block.height + size * 1.7, mouth);
    const isFree = mouth && !read.some(one => crosses(middleOf(box), mouth, one));
    // If another text blocks the way to the mouth, a balloon of the same speaker is attached to
    // the previous one instead.
    const isJoined = i > 0 && speech[i - 1]!.by === by && !isFree;
    if (mouth && !isFree && !isJoined) crowding += 0.2;
    // The last entry of `read` is the previous balloon here, since the caption comes before or
    // after all speech.
    const tail = isJoined ? middleOf(read.at(-1)!) : isFree ? mouth : undefined;
    if (tail) tails.push([middleOf(box), tail]);
    // The box is added only after its tail is settled; otherwise the line, which starts in its
    // middle, would count as blocked by the balloon itself.
    read.push(padded(box));
    words.balloons.push({ block, size, box, tail, isJoined });
  }
  if (isCaptionLast) tell();
  if (noise) {
    const largest = Math.min(panel.width / (noise.length * 0.46), panel.height * 0.3, 150);
    for (const part of QUIETER) {
      const high = largest * part;
      const { box, hidden } = placeFor(high * noise.length * 0.5, high * 1.25);
      const isCrossed = tails.some(([from, to]) => crosses(from, to, box));
      // A noise is optional: if no size fits without covering or crossing something, it is left
      // out and `crowding` stays as it is.
      if (hidden || isCrossed) continue;
      words.noise = { size: high, box };
      break;
    }
  }
  // The running total replaces the 0 that `words` started with.
  return { ...words, crowding };
}

/** Sizes to try until the texts fit: first the font gets smaller, then the people. */
const TRIES = [1, 0.86, 0.74, 0.62].flatMap((near, i) =>
  [34, 31, 28, 25, 22]
    .slice(0, i ? 5 : 4)
    .flatMap(size =>
      [undefined, 0, 1].flatMap(corner => [1.9, 1.2, 2.8].map(shape => ({ near, hand: { size, shape, corner } }))),
    ),
);

/**
 * `shot` carries the `near` of the chosen try, so drawing from it puts the heads where the texts
 * expect them.
 */
interface Composed {
  shot: ComicShot;
  heads: HeadPosition[];
  arranged: PanelText;
}

export function composePanel(shot: ComicShot, panel: PanelBox, room: PanelBox): Composed {
  let best: Composed | undefined;
  // There are 36 tries with full-size heads and 45 for each of the three smaller sizes, 171 in
  // all.
  for (const { near, hand } of TRIES) {
    const seen = { ...shot, near };
    const heads = placeHeadsInPanel(seen, panel.width, panel.height);
    const arranged = placeWords(seen, heads, panel, room, hand);
    // Only a strictly lower value replaces the best, so on a tie the earlier try, with larger
    // heads or lettering, is kept.
    if (!best || arranged.crowding < best.arranged.crowding) best = { shot: seen, heads, arranged };
    if (!arranged.crowding) break;
  }
  // If two or more people still leave a crowded panel with speech, it is composed again with the
  // first person alone. That happens at most once, as one person no longer meets the condition.
  // Lines of the people dropped have no head to point to.
  const isFull = best!.arranged.crowding > 0 && shot.people.length > 1 && shot.speech.length > 0;
  return isFull ? composePanel({ ...shot, view: 'middle', people: shot.people.slice(0, 1) }, panel, room) : best!;
}

/**
 * Returns an upright box inside a slanted panel. The corners must run clockwise from the upper
 * left: (0, 0), (500, 40), (480, 600) and (20, 580) give x 20, y 40, width 460 and height 540.
 */
export function largestUprightRectangle(corners: readonly Corner[]) {
  const [[ax, ay], [bx, by], [cx, cy], [dx, dy]] = corners as [Corner, Corner, Corner, Corner];
  const [x, y] = [Math.max(ax, dx), Math.max(ay, by)];
  return { x, y, width: Math.min(bx, cx) - x, height: Math.min(cy, dy) - y };
}
