/*
 * Turns the objects of an act into positions and sizes, then derives from them where a hand lands,
 * how far an object extends, how a sheet lies flat and how a limb reaches for the person. `layOut`
 * produces the `Laid` records that the other helpers take. Those records count in heights of a
 * person with up as positive, while points for drawing are in thousandths with up as negative;
 * `handOn` converts one way, and `touching` goes there and back.
 */
import type { Joint } from '../../../art/bodies/limbs';
import { hide } from '../../../art/creatures/hide';
import { coatOf } from '../../../art/creatures/kinds/beasts';
import { boxOf, drawingOf } from '../../../art/things/drawn';
import { skullOf } from '../../../art/things/dressing';
import { tallOf, whereOf } from '../../../art/things/habits';
import { onThing } from '../../../art/things/holding';
import type { Thing } from '../reading/sketch';
import type { ActName, Target } from './acts';

export interface Laid {
  thing: Thing;
  /** Centre, lower edge and height of an object, in heights of a person. */
  x: number;
  up: number;
  high: number;
  isFar?: boolean;
}

export const CHILD = 0.62;
export const SMALL = 0.74;
export const MOST = 3;
const FALLING = new Set<ActName>(['topple', 'toppleShelf', 'letFall']);
const FLOCKS = new Set<ActName>(['leash', 'feed', 'feedSeated', 'chase']);

const between = (value: number, [least, max]: readonly [number, number]) => Math.min(max, Math.max(least, value));
export const wideOf = ({ thing, high }: Laid) => (high * boxOf(thing).width) / boxOf(thing).height;
export const WALLS = new Set<Thing['name']>(['brickwall', 'graffitiwall']);
export const isFlying = ({ name }: Thing) => whereOf(name) === 'sky';

/** Places all objects of an act, for a person who looks to the right. */
export function layOut(
  name: ActName,
  things: Thing[],
  { gap = 300, centre, up = 0, high = [0.2, 1.4] }: Target,
  k: number,
  hasRider = false,
): Laid[] {
  const isTable = up > 300 && up < 500;
  let x = (gap / 1000) * (k < 1 && gap > 0 ? 0.76 : 1);
  const isLoaded = things.some(({ on }) => on !== undefined) || hasRider;
  const laidOut = things.slice(0, name === 'throw' ? 1 : FLOCKS.has(name) ? 6 : MOST).map((given, i, { length }) => {
    const thing = name === 'leash' && !given.gait ? { ...given, gait: 'walk' as const } : given;
    const box = boxOf(thing);
    const lying = /^(?:sleep|lie)$/.test(thing.gait ?? '') ? 0.55 : 1;
    const tall = between(tallOf(thing.name) * (thing.size ?? 1) * lying, high) * (isTable && k < 1 ? 0.8 : 1);
    // Width limits the height too, so the proportions survive. A thing twice as wide as it is
    // high, alone on a table, gets at most 0.32 / 2 = 0.16.
    const each = Math.min(
      tall,
      ((name === 'paint' ? 0.27 : isTable ? 0.32 / Math.min(2, length) : isLoaded ? 0.85 : 1.6) * box.height) /
        box.width,
    );
    const laid: Laid = { thing, x: 0, up: (up / 1000) * k, high: each };
    if (name === 'mendLarge' && thing.isAloft) laid.up = 0.24;
    if (name === 'throw' && box.height > box.width * 3) {
      const flying = { ...thing, turn: 78 };
      const own = boxOf(flying);
      return { thing: flying, x: 0.9, up: 0.94, high: (0.9 * own.height) / own.width };
    }
    if (FALLING.has(name)) return { ...laid, thing: { ...thing, turn: 38 }, x: x + wideOf(laid) / 2 };
    // For k = 1 three objects hang at x -0.01, 0.16 and 0.33, with the middle one at 1.18 and the
    // outer ones at 1.02.
    if (name === 'juggle') return { ...laid, x: 0.16 * k + (i - 1) * 0.17, up: (0.72 + (i % 2 ? 0.46 : 0.3)) * k };
    if (name === 'chase' && isFlying(thing)) laid.up = 0.5 * k;
    const wide = wideOf(laid);
    if (name === 'embrace') {
      const own = k < 1 ? 0.84 : 1;
      return { ...laid, high: each * own, x: (wide * 0.24 + 0.07) * own };
    }
    if (name === 'climbHouse') return { ...laid, high: high[1], x: -0.185 * ((high[1] * box.width) / box.height) };
    if (name === 'lean' && WALLS.has(thing.name)) {
      // The wall's right edge ends at -0.118 * k, behind a person who looks to the right.
      const high = 1.95 * k;
      return { ...laid, high, x: -0.118 * k - (high * box.width) / box.height / 2 };
    }
    if (name === 'lean') return { ...laid, high: each, x: wide > 0.8 ? wide * 0.22 : 0.02 };
    if (name === 'paint') return { ...laid, high: each * k, x: 0.485 * k };
    // Keeps the left edge from going further left than 0.04 for an oak or -0.08 for other things.
    // It takes effect only when `centre` is set.
    const out = name === 'peek' ? wideOf(laid) / 2 + (thing.name === 'oak' ? 0.04 : -0.08) : 0;
    if (centre !== undefined)
      return { ...laid, high: each * (k < 1 ? 0.8 : 1), x: out ? Math.max(centre / 1000, out) : centre / 1000 };
    laid.x = x + wide / 2 - (thing.name === 'flag' ? 0.07 : 0);
    // Moves the left edge for the next object, so it must follow the use of `x` above. Things on a
    // table keep a gap of 0.02, others overlap: two things 0.5 wide, starting at 0.3, get the
    // centres 0.55 and 0.3 + 0.31 + 0.25 = 0.86.
    x += isTable ? wide + 0.02 : wide * (length > 3 ? 0.46 : 0.62);
    if (name === 'slice') return { ...laid, isFar: true };
    return !isTable && i % 2 ? { ...laid, up: laid.up + 0.07, isFar: true } : laid;
  });
  const [base, ...load] = laidOut;
  // A single later object with `on` is enough to stack all later ones on the first. An empty list
  // also leaves here.
  if (!base || !load.some(({ thing }) => thing.on)) return laidOut;
  const wide = wideOf(base);
  return [
    base,
    ...load.map((one, i): Laid => {
      const box = boxOf(one.thing);
      const high = Math.min(base.high * 0.8, (wide * 0.42 * box.height) / box.width);
      return {
        ...one,
        x: base.x + ((i - (load.length - 1) / 2) * 0.24 + 0.08) * wide,
        up: base.up + base.high * 0.62,
        high,
        isFar: true,
      };
    }),
  ];
}

/**
 * Right end of the part that counts, measured from the left edge: an object up to 0.72 wide counts
 * in full, one of 1.0 up to 0.72, and one of 2.0 up to 1.2.
 */
export const seenTo = (one: Laid) => {
  const wide = wideOf(one);
  return one.x - wide / 2 + Math.min(wide, Math.max(0.72, wide * 0.6));
};

/** Position of a hand on an object, measured from the object's middle and from the ground. */
export const handOn = (one: Laid, [across, up]: readonly [number, number, ...unknown[]]): readonly [number, number] => [
  (one.x + wideOf(one) * (across - 0.5)) * 1000,
  -(one.up + one.high * up) * 1000,
];

export const isFacing = (name: ActName, { thing }: Laid, to?: Target) =>
  Boolean(skullOf(thing.name)) && !to?.isTied && name !== 'chase' && name !== 'milk';

/** Nearest point that is really on the object, so that no hand closes in the air beside it. */
export function touching(one: Laid, [x, y]: readonly [number, number], isTurned: boolean): readonly [number, number] {
  // Undoes `handOn` to get fractions of the object. `onThing` receives the height counted from the
  // top, hence `1 - up`, and a turned object is mirrored before the lookup and again after it.
  const across = (x / 1000 - one.x) / wideOf(one) + 0.5;
  const up = (-y / 1000 - one.up) / one.high;
  const [u, v] = onThing(one.thing.name, [isTurned ? 1 - across : across, 1 - up]);
  return handOn(one, [isTurned ? 1 - u : u, 1 - v]);
}

/**
 * For k < 1 a grip higher than 0.56 above the object's lower edge drops to 0.5: on an object 0.8
 * high, 0.75 means 0.6, so it becomes 0.5 / 0.8 = 0.625.
 */
export const handleOf = (one: Laid, hand: NonNullable<Target['hand']>, k = 1): NonNullable<Target['hand']> =>
  one.thing.name === 'flag'
    ? [0.02, 0.42, 'both']
    : k < 1 && one.high * hand[1] > 0.56
      ? [0.2, 0.5 / one.high, hand[2] as 'both']
      : hand;

const PAPERS = new Set<Thing['name']>(['letter', 'logbook', 'chart', 'newspaper', 'photoprint']);
export const PENS = new Set<Thing['name']>(['pen', 'pencil', 'feather']);
export const isWritten = (name: ActName, { thing }: Laid) => name === 'write' && PAPERS.has(thing.name);
/**
 * The transforms apply from right to left: the middle of the lower edge goes to the origin, the
 * drawing is scaled and pressed to 0.3 of its height, slanted, and only then moved into place.
 * Slanting after the move would shift it sideways.
 */
export const flatOf = (one: Laid) => {
  const { x, y, width, height } = boxOf(one.thing);
  const scale = (one.high * 1000) / height;
  return `<g transform="translate(${one.x * 1000} ${-one.up * 1000}) skewX(-30) scale(${scale} ${scale * 0.3}) translate(${-x - width / 2} ${-y - height})">${drawingOf(one.thing)}</g>`;
};

/**
 * Without a colour of its own or a known coat there is nothing to draw. Otherwise three joints
 * lead from just left of the object's middle to x = -66 * k. Their height is 0.43 of the object's,
 * capped at 560 * k: an object 1.4 high gives 602, so 560 is used for k = 1.
 */
export function pawOf(one: Laid, k: number) {
  const coat = one.thing.colour ?? coatOf(one.thing.name);
  if (!coat) return '';
  const [r, x, up] = [one.high * 50, one.x * 1000, Math.min(one.high * 430, 560 * k)];
  const joints: Joint[] = [
    [x - wideOf(one) * 60, -up - r * 0.4, r * 1.2],
    [x - wideOf(one) * 260, -up + r * 0.6, r],
    [-66 * k, -up + r * 1.1, r * 0.8],
  ];
  return hide({ limbs: [{ joints }], fill: coat });
}
