/*
 * Builds the grasps with which a person holds, carries, drinks from, swings or aims a thing. A
 * grasp's drawing has its origin at the main hand, `at` places that hand relative to the neck, and
 * `other` and `span` are measured from the hand. createGrasp handles the ordinary case from the
 * grip tables; most special holds tilt its result and then override the position, while the rest
 * place the thing directly through heldAt. Grip points are first moved onto solid parts of the
 * thing, using a small raster that is cached by name.
 */
import { Resvg } from '@resvg/resvg-js';
import type { Grasp } from '../bodies/grasp';
import { reduceOutlineWidth } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { ThingName } from './drawings';
import { type DrawnThing, drawThing, measureThing } from './drawThing';
import { findAnimalHeadArea } from './dressing';
import { findGripOfThing, type GripMeasurements, type HoldingPose, holdingPoses } from './grips';
import { thingsHeldWithBothHands } from './thingProperties';

/**
 * Cells per side of the raster. The thing is stretched to fill the square, so a cell index
 * converts directly into a fraction of the bounding box.
 */
const SIDE = 48;
const shapes = new Map<ThingName, Uint8Array>();

/**
 * Rendering is slow, so each name is rendered once. The raster shows the plain drawing, without
 * the size, material or omitted parts of a particular thing.
 */
function shapeOf(name: ThingName): Uint8Array {
  const known = shapes.get(name);
  if (known) return known;
  const { x, y, width, height } = measureThing({ name });
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="none">${drawThing({ name })}</svg>`;
  const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
  const shape = Uint8Array.from({ length: SIDE * SIDE }, (_, i) => Number(pixels[i * 4 + 3]! > 140));
  shapes.set(name, shape);
  return shape;
}

/** `across` and the result are fractions of the thing's bounding box. */
export function findUpperEdgeOfThing(name: ThingName, across: number): number {
  const shape = shapeOf(name);
  const column = Math.min(SIDE - 1, Math.max(0, Math.floor(across * SIDE)));
  const row = Array.from({ length: SIDE }, (_, i) => shape[i * SIDE + column]!).indexOf(1);
  // A column without ink gives -1, which becomes 0, the top of the box. Column 24 with its first
  // ink in row 12 gives 0.25.
  return Math.max(0, row) / SIDE;
}

/** Finds the nearest point that lies on the thing itself, so that no hand closes in the air beside it. */
export function nearestPointOnThing(name: ThingName, [u, v]: Point): Point {
  const shape = shapeOf(name);
  let [best, nearest]: [number, Point] = [Number.POSITIVE_INFINITY, [u, v]];
  for (const [i, isThere] of shape.entries()) {
    // The result is the centre of a cell, even when the requested point is already on the thing:
    // [0.1, 0.86] becomes about [0.094, 0.865]. An empty raster returns the request unchanged.
    const [a, b] = [((i % SIDE) + 0.5) / SIDE, (Math.floor(i / SIDE) + 0.5) / SIDE];
    const far = (a - u) ** 2 + (b - v) ** 2;
    if (isThere && far < best) [best, nearest] = [far, [a, b]];
  }
  return nearest;
}

/**
 * Matches SVG's rotate with y pointing down, so positive degrees turn clockwise: [0, -100] turned
 * by 90 becomes [100, 0].
 */
const turned = ([x, y]: Point, degrees: number): Point => {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return [x * cos - y * sin, x * sin + y * cos];
};

function heldAt(thing: DrawnThing, [u, v]: Point, turn: number, scale: number, { side = 1, edge = 0 } = {}) {
  const { x, y, width, height } = measureThing(thing);
  const drawing = drawThing(thing.isRusty ? { ...thing, material: thing.material ?? 'rust' } : thing);
  // Transforms apply from right to left: the grip point moves to the origin, then the thing is
  // scaled and mirrored, then turned. It therefore stays in the hand whatever the turn.
  return `<g transform="rotate(${turn}) scale(${side * scale} ${scale}) translate(${-x - width * u} ${-y - height * v})">${edge ? reduceOutlineWidth(drawing, edge) : drawing}</g>`;
}

/** Parts that aren't visible in a hand: the viewer sees a letter or book from behind, because the person reads it. */
const HIDDEN_PARTS: Partial<Record<ThingName, string>> = {
  cup: 'saucer',
  telescope: 'tripod',
  letter: 'writing',
  logbook: 'pages',
};

export function createGrasp(thing: DrawnThing, isFar = false, { way, row } = findGripOfThing(thing.name)): Grasp {
  // The far hand can't take part in a two-handed pose, so it gets a plain grip at 80% of the
  // length, without turn or flip.
  const isOnHand = isFar && 'other' in holdingPoses[way];
  const [long, across, down, turn = 0, flip] = isOnHand ? ([row[0] * 0.8, 0.5, 0.9] as GripMeasurements) : row;
  const [u, v] = nearestPointOnThing(thing.name, [across, down]);
  const { at, other, ...rest }: HoldingPose = isOnHand ? { at: [150, 214] } : holdingPoses[way];
  const hidden = HIDDEN_PARTS[thing.name];
  const given = hidden ? { ...thing, less: [...(thing.less ?? []), hidden] } : thing;
  const { width, height } = measureThing(given);
  const least = findAnimalHeadArea(thing.name) ? 1 : 0.7;
  // The size factor stays between 0.7 and 1.6, or from 1 for animals. A sword of size 2 is
  // therefore drawn 560 * 1.6 = 896 long.
  const scale = (long * Math.min(1.6, Math.max(least, thing.size ?? 1))) / Math.max(width, height);
  // Mirroring for the far hand cancels a flip from the grip. The turn must change sign too,
  // because the rotation is applied after the mirroring.
  const side = (flip ? -1 : 1) * (isFar ? -1 : 1);
  const lean = isFar ? -turn : turn;
  // Converts a fraction of the thing into an offset from the hand, repeating the steps of heldAt.
  // The two must stay in agreement, or the second hand and the span would drift off the drawing.
  const from = ([a, b]: Point) => turned([(a - u) * width * scale * side, (b - v) * height * scale], lean);
  const isMirrored = isFar && at[0] > 0;
  const corners = [0, 1].flatMap(a => [0, 1].map(b => from([a, b])));
  const span = {
    left: Math.min(...corners.map(([x]) => x)),
    right: Math.max(...corners.map(([x]) => x)),
    top: Math.min(...corners.map(([, y]) => y)),
    foot: Math.max(...corners.map(([, y]) => y)),
  };
  // A hand at 172 moves to -172 + 12 = -160 on the far side. The outline factor falls as the scale
  // rises, from 0.7 at scale 1 to 0.4 at scale 2, so enlarged things don't get heavy outlines.
  return {
    ...rest,
    drawing: heldAt(given, [u, v], lean, scale, { side, edge: Math.min(1, Math.max(0.4, 0.7 / scale)) }),
    span,
    at: isMirrored ? [-at[0] + 12, at[1]] : at,
    ...(other && { other: from(nearestPointOnThing(thing.name, other)) }),
    ...((isFar || way === 'arm') && { isFar: true }),
  };
}

const MOUTH_FROM_NECK: Point = [52, -30];
const LIPS: Point = [50, -57];
const DRINKS = new Set<ThingName>([
  'cup',
  'wine',
  'whisky',
  'goblet',
  'beer',
  'milk',
  'juice',
  'cocktail',
  'bottle',
  'glass',
  'potion',
]);
export const isDrinkThing = (name: ThingName) => DRINKS.has(name);
const STICKS = new Set<ThingName>(
  'lollipop icelolly icecream spoon chickenleg toothbrush microphone carrot rose tulip poppy daisy sunflower lily lavender bouquet baguette banana corn candybar'.split(
    ' ',
  ) as ThingName[],
);

const SLANTED = new Set<ThingName>(['spoon', 'toothbrush']);

/** The raised hand holds the thing between its fingers, not at the wrist. */
const FINGER_LENGTH = 30;
/**
 * Here `mouth` and `hand` are the fractions that touch the lips and the hand, and `long` is the
 * width of the drawn thing, not its longer side.
 */
const AT_LIPS: Partial<Record<ThingName, { mouth: Point; hand: Point; long: number; side: 1 | -1 }>> = {
  chickenleg: { mouth: [0.04, 0.2], hand: [0.92, 0.9], long: 128, side: 1 },
  cigarette: { mouth: [0.03, 0.94], hand: [0.66, 0.86], long: 150, side: 1 },
  tobaccopipe: { mouth: [0.97, 0.56], hand: [0.14, 0.82], long: 170, side: -1 },
};

export function holdAtMouth(thing: DrawnThing): Grasp {
  const given = thing.name === 'cup' ? { ...thing, less: [...(thing.less ?? []), 'saucer', 'steam', 'drink'] } : thing;
  const { width, height } = measureThing(given);
  const isDrink = DRINKS.has(thing.name);
  const lips = AT_LIPS[thing.name];
  if (lips) {
    const { mouth, hand, long, side } = lips;
    const scale = long / width;
    // The drawing is raised by the finger length and the hand lowered by the same amount, so the
    // thing stays at the lips. The pipe's side of -1 turns its negative offset positive: (0.14 -
    // 0.97) * 170 * -1 = 141.1 to the right.
    return {
      drawing: `<g transform="translate(0 ${-FINGER_LENGTH})">${heldAt(thing, hand, 0, scale, { side, edge: Math.min(1, 0.7 / scale) })}</g>`,
      at: [
        LIPS[0] + (hand[0] - mouth[0]) * width * scale * side,
        LIPS[1] + (hand[1] - mouth[1]) * height * scale + FINGER_LENGTH,
      ],
      span: { left: -long, right: long, top: -long },
      isAtFace: true,
      isOpen: true,
    };
  }
  // Slender things count as sticks even if unlisted, but drinks are excluded so that a tall bottle
  // is tipped like a glass.
  const isStick = STICKS.has(thing.name) || (!isDrink && height > width * 1.6);
  const isSlanted = SLANTED.has(thing.name);
  const long =
    thing.name === 'cup'
      ? 110
      : isDrink || isSlanted
        ? 150
        : isStick
          ? 190
          : thingsHeldWithBothHands.has(thing.name)
            ? 210
            : 120;
  const scale = long / Math.max(width, height);
  const turn = thing.name === 'cup' ? -26 : isDrink ? -38 : isSlanted ? -74 : isStick ? -34 : 0;
  const [u, v] = nearestPointOnThing(
    thing.name,
    thing.name === 'cup'
      ? [0.92, 0.6]
      : isDrink
        ? [0.62, 0.66]
        : isSlanted
          ? [0.14, 0.86]
          : isStick
            ? [0.5, 0.84]
            : [0.6, 0.86],
  );
  // This is the point that must meet the mouth. A drink 50 by 100 has scale 1.5, and its offset to
  // the hand of about [42, 94.5] turns by -38 degrees into [91, 49], which puts the hand near
  // [143, 19].
  const [a, b] = isDrink ? [0.06, 0.03] : isSlanted ? [0.84, 0.14] : isStick ? [0.4, 0.04] : [0.02, 0.42];
  const [dx, dy] = turned([(u - a) * width * scale, (v - b) * height * scale], turn);
  return {
    drawing: heldAt(given, [u, v], turn, scale, { edge: Math.min(1, 0.7 / scale) }),
    at: [MOUTH_FROM_NECK[0] + dx, MOUTH_FROM_NECK[1] + dy - (isSlanted ? 46 : 0)],
    span: { left: -long, right: long, top: -long },
    isAtFace: true,
  };
}

export const placeInHair = (thing: DrawnThing): Grasp => {
  const { width, height } = measureThing(thing);
  return {
    drawing: heldAt(thing, [0.5, 0.2], -82, 100 / Math.max(width, height)),
    at: [-122, -40],
    span: { left: 0, right: 0, top: 0 },
    isFar: true,
    isAtFace: true,
  };
};

/**
 * The spread comes first, so that the position and flag given after it replace those of the
 * ordinary grip.
 */
export const holdOverShoulder = (thing: DrawnThing): Grasp => ({
  ...tilted(createGrasp(thing), -64),
  at: [98, 62],
  isBehind: true,
});

export function carryOnYoke(thing: DrawnThing): Grasp {
  const { x, y, width, height } = measureThing(thing);
  const scale = 620 / Math.max(width, height * 1.2);
  // Adding the drawing's shift to the hand's position, [128 - 128, 116 - 196], centres the yoke at
  // [0, -80] from the neck. Changing one requires changing the other.
  return {
    drawing: `<g transform="translate(-128 -196) scale(${scale}) translate(${-x - width * 0.46} ${-y - height * 0.34})">${reduceOutlineWidth(drawThing(thing), 0.6)}</g>`,
    at: [128, 116],
    other: [-262, 4],
    span: { left: -440, right: 190, top: -260 },
    isBehind: true,
  };
}

/** A broom or shovel usually hangs down from the upper end of its handle. */
const RAISED_POLE = { way: 'fist', row: [620, 0.66, 0.34, 190] } as const;

export function holdReadyToSwing(thing: DrawnThing): Grasp {
  const { way, row } = findGripOfThing(thing.name);
  // Poles gripped within the top tenth get a new grip near the middle, because tilting them as
  // they hang would leave the working end low.
  const isHanging = way === 'pole' && row[2] <= 0.1;
  return { ...(isHanging ? createGrasp(thing, false, RAISED_POLE) : tilted(createGrasp(thing), 34)), at: [236, 10] };
}

export const holdLikeLance = (thing: DrawnThing): Grasp => ({ ...tilted(createGrasp(thing), 82), at: [196, 150] });

export const drawCrossedWeapon = (thing: DrawnThing) => tilted(createGrasp(thing), 30).drawing;

export const holdLeaningOnGround = (thing: DrawnThing): Grasp => {
  const isBlade = /^(?:sword|katana|axe|warclub|hammer)$/.test(thing.name);
  // A blade is gripped at its lower end and turned upside down, so the point faces the ground.
  // Other things are held by the top and stay upright.
  const end = nearestPointOnThing(thing.name, isBlade ? [findGripOfThing(thing.name).row[1], 0.97] : [0.5, 0.03]);
  return {
    drawing: heldAt(thing, end, isBlade ? 180 : 0, 540 / measureThing(thing).height),
    at: [132, 262],
    other: [-26, 8],
    span: { left: -60, right: 90, top: 0 },
  };
};

export const holdAimedForward = (thing: DrawnThing): Grasp =>
  thing.name === 'rifle'
    ? { ...tilted(createGrasp(thing), 50), at: [212, 36], other: [-96, 6], span: { left: 0, right: 420, top: -60 } }
    : createGrasp(thing);

export function holdWhileFiring(thing: DrawnThing): Grasp {
  const grasp = holdAimedForward(thing);
  const { right, top } = grasp.span;
  // The flash is placed from the span, so the span must fit the drawing: a right of 130 and a top
  // of -60 give [170, -37.2].
  const [x, y] = thing.name === 'rifle' ? [360, -60] : [right + 40, top * 0.62];
  const flash = `<g transform="translate(${x} ${y})"><path d="M-30 0L10 -22L20 -64L46 -26L110 -30L66 0L110 30L46 26L20 64L10 22Z" fill="#FFB02E"/><path d="M-10 0L20 -14L60 0L20 14Z" fill="#FFF6D0"/></g>`;
  return { ...grasp, drawing: grasp.drawing + flash };
}

/**
 * Turns a finished grasp around its hand. The second hand is removed because its offset isn't
 * turned along, and the new span is a rough estimate from the longest reach: 500 with a positive
 * turn gives 350 to the right and 500 upwards.
 */
function tilted(grasp: Grasp, turn: number): Grasp {
  const { left, right, top } = grasp.span;
  const long = Math.max(-left, right, -top);
  return {
    ...grasp,
    drawing: `<g transform="rotate(${turn})">${grasp.drawing}</g>`,
    other: undefined,
    span: turn < 0 ? { left: -long, right: 90, top: -long * 0.7 } : { left: 0, right: long * 0.7, top: -long },
  };
}
