/*
 * Computes where people and things are at a moment of a video, given as a part from 0 to 1.
 * `flightAt` looks up the movement of a person and `placeInFlight` turns the result into SVG,
 * while `moveObjectOfAct` does the same job for the things. People and things share the moments
 * `BEGUN` and `LANDED`, which keeps a drop in step with the hand that lets go. An undefined part
 * stands for a still picture, in which nothing is moved.
 */
import { clamp, smoothstep } from '../../../art/lib/light';
import { measureThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { PlacedObject } from './actObjects';
import type { ActName } from './acts';
import { handPositionInPosture, type Posture } from './postures';

/** Position of a person who jumps, dives or falls, in thousandths of their height. */
interface Flight {
  /**
   * Positive is higher, the opposite of y in SVG.
   */
  up: number;
  aside?: number;
  turned?: number;
  /** Without a pose, the person has the one of the action. */
  pose?: Posture;
  /** The water hides what is below its surface. */
  isInWater?: boolean;
  /** Progress of the drops that fly up, from 0 to 1. */
  splash?: number;
}

const [ANGLE_OF_FLIP, ANGLE_OF_DIVE] = [140, 50];
const BELOW_WATER = -1200;
const SWIMMING = -560;

/**
 * Four jumps per video, each with a rest before and after. At exactly 0 and 1 `rise % 1` is 0,
 * which selects the pose on the ground; at part 0.1375 the rise is 0.5 and `up` peaks at 100.
 */
const hop = (part: number): Flight => {
  const rise = clamp((((part * 4) % 1) - 0.2) / 0.7);
  return rise % 1 ? { up: 250 * Math.sin(rise * Math.PI) - 150 } : { pose: 'ease', up: 0 };
};

/** Moments at which people begin to fall or throw, and at which things reach the ground. */
const [BEGUN, LANDED] = [0.3, 0.46];

/**
 * Squared, so that a fall speeds up: halfway in time, at 0.38, only a quarter of the way is done.
 */
const downAt = (part: number) => clamp((part - BEGUN) / (LANDED - BEGUN)) ** 2;
/**
 * The walk ends at `aside` 0, where the fall begins, so there is no jump sideways.
 */
const stumble = (part: number): Flight =>
  part < BEGUN
    ? { pose: 'walk', up: 0, aside: 260 * (part - BEGUN) }
    : { up: 70 - 300 * downAt(part), aside: 120 * downAt(part), turned: 58 * downAt(part) - 20 };
const slip = (part: number): Flight =>
  part < BEGUN
    ? { pose: 'walk', up: 0 }
    : { up: -60 - 170 * downAt(part), aside: 160 * downAt(part), turned: 34 - 66 * downAt(part) };

const FRAGILE =
  /^(?:vase|glass|wine|goblet|cup|beer|juice|milk|plate|bottle|jar|bowl|mirror|teapot|egg|snowglobe|tray|potion|crystalball|lightbulb|flowerpot)$/;

/** In a video, things fall from a hand or a table, and fly after they were thrown. `broken` is from 0 to 1. */
export function moveObjectOfAct(
  name: ActName,
  one: PlacedObject,
  part: number | undefined,
  k: number,
): PlacedObject & { broken?: number } {
  if (part === undefined) return one;
  if (/^(?:kick|score)$/.test(name)) {
    const flown = clamp((part - BEGUN) / 0.3);
    return { ...one, x: one.x + 0.9 * flown, up: one.up + 0.4 * Math.sin(flown * Math.PI) };
  }
  if (name === 'throw') {
    const [swing, flown] = [clamp(part / 0.4), clamp((part - 0.5) / 0.34)];
    if (!flown) return { ...one, x: (0.25 - 0.33 * swing) * k, up: 0.9 * k };
    return { ...one, x: 0.3 * k + flown, up: 0.9 * k * (1 - flown ** 2) + 0.16 * Math.sin(flown * Math.PI) };
  }
  if (!/^(?:letFall|topple|toppleShelf)$/.test(name)) return one;
  // Things with an animal head don't drop or tip over, but stand upright on the ground.
  if (findAnimalHeadArea(one.thing.name)) return { ...one, up: 0, thing: { ...one.thing, turn: 0 } };
  // The start is the hand for `letFall` and a fixed spot for the others. Here y is negative
  // upwards and in thousandths.
  const [x, y] = name === 'letFall' ? handPositionInPosture('hold', k < 1) : [330 * k, -500 * k - 300 * one.high];
  const down = clamp((part - BEGUN) / (LANDED - BEGUN));
  const thing = { ...one.thing, turn: 84 * down };
  const upright = measureThing({ ...thing, turn: 0 });
  // The height of a thing changes as it turns, so `high` is adjusted to keep its drawn size.
  // Things much wider than tall get smaller: 2 wide and 1 high gives 1 / 1.6 even before turning.
  const high = (one.high * measureThing(thing).height) / Math.max(upright.height, upright.width * 0.8);
  const bounce = 0.06 * Math.sin(clamp((part - LANDED) / 0.1) * Math.PI);
  return {
    ...one,
    thing,
    high,
    x: x / 1000 + (one.x + 0.06 - x / 1000) * down,
    up: (-y / 1000 - 0.3 * one.high) * (1 - down ** 2) + bounce,
    broken: FRAGILE.test(one.thing.name) ? clamp((part - LANDED) / 0.14) : 0,
  };
}

/** By the progress of a video, from 0 to 1. */
const flights: Partial<Record<ActName, (part: number) => Flight>> = {
  leap: hop,
  splash: hop,
  // The dive ends below the water, and from 0.55 to 0.68 the swimmer comes up to -560, then bobs
  // by 24.
  plunge(part) {
    if (part > 0.5) {
      const out = smoothstep(0.55, 0.68, part);
      const bob = 24 * Math.sin(part * 40);
      return { pose: 'up', up: BELOW_WATER + (SWIMMING - BELOW_WATER + bob) * out, aside: 210, isInWater: true };
    }
    const down = clamp(part / 0.42);
    const up = 640 + 340 * down - 2300 * down ** 2.4;
    const splash = clamp((part - 0.3) / 0.2);
    return { up, aside: 270 * down - 120, turned: ANGLE_OF_DIVE * (down - 0.7), isInWater: true, splash };
  },
  somersault(part) {
    const rise = clamp((((part * 2) % 1) - 0.2) / 0.55);
    if (!(rise % 1)) return { pose: 'ease', up: 0 };
    // Turns from 140 to -220, which is the same angle after one full flip.
    return { up: 420 * Math.sin(rise * Math.PI), turned: ANGLE_OF_FLIP - 360 * rise };
  },
  fallOff(part) {
    const high = 1 - clamp(part / 0.3) ** 2;
    const bounce = 70 * Math.sin(clamp((part - 0.3) / 0.12) * Math.PI);
    return { up: 330 * high + bounce - 140, aside: 260 * high, turned: 40 * high - 14 };
  },
  slip,
  trip: stumble,
  // Spreading `false` adds nothing, so between 0.3 and 0.6 the person keeps the pose of the
  // action.
  kick: part => ({ up: 0, ...((part < BEGUN || part > 0.6) && { pose: 'ease' }) }),
  collapse: stumble,
  letFall: part => ({ up: 0, ...(part < BEGUN ? { pose: 'hold' } : part > 0.7 && { pose: 'ease' }) }),
  fall: part => ({ up: 760 - 420 * part, turned: 14 * Math.sin(part * 12) }),
  drop: part => ({ up: 200 + 50 * Math.sin(part * 9), turned: 12 * Math.sin(part * 12) }),
};

export const flightAt = (name: ActName, part: number | undefined) =>
  part === undefined ? undefined : flights[name]?.(part);

/**
 * Drops spread from the middle one, i 9, and the sine brings them back to the surface at the end.
 */
const drawSplash = (part: number) =>
  Array.from({ length: 19 }, (_, i) => {
    const high = (200 + 70 * ((i * 7) % 5)) * Math.sin(part * Math.PI);
    const aside = (i - 9) * (6 + 26 * part);
    return `<ellipse cx="${210 + aside}" cy="${-high}" rx="${24 - (i % 3) * 5}" ry="${44 - (i % 2) * 16}" fill="#F2FBFF"/>`;
  }).join('');

export const placeInFlight = (
  figure: string,
  size: number,
  { up, aside = 0, turned = 0, isInWater, splash }: Flight,
) => {
  // Only movement below 0 is scaled by `size`: -150 at size 0.5 gives 75 down. SVG applies the
  // rotation before the shift. In water everything below y 10 is cut off, and a `splash` of 0
  // draws no drops.
  const placed = `<g transform="translate(${aside} ${up < 0 ? -up * size : -up}) rotate(${turned} -60 -360)">${figure}</g>`;
  return isInWater
    ? `<clipPath id="water"><path d="M-2000 -3000H2000V10H-2000Z"/></clipPath><g clip-path="url(#water)">${placed}${splash ? drawSplash(splash) : ''}</g>`
    : placed;
};
