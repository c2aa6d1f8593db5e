import { distanceOfTwoSteps, type PersonGait } from '../../art/bodies/steps';
import { findAnimalHeadArea } from '../../art/things/dressing';
import type { PlacedUnit } from './arranging/unit';
import { isLookingLeft, type Journey, mirrorAt } from './journeys';

interface WalkSettings {
  /** Progress of the video, from 0 to 1. */
  part: number;
  /** Usual number of step cycles in the whole video. */
  steps: number;
  /** A room ends at its wall, so it can't pass by. */
  isRoom: boolean;
  follower?: string;
  journeyOf: (one: PlacedUnit) => Journey | undefined;
}

const PHASE_BETWEEN_UNITS = 0.37;
const MARGIN = 0.07;
/** Maximum width of all walkers; a wider group becomes smaller, so that the camera doesn't cut it off. */
const WIDEST = 0.75;
/** Maximum distance that the background passes by during a video, so that it doesn't flicker. */
const MAX_PASSED = 1.8;
/** Minimum share of the usual number of steps, if there is little room. */
const MIN_STEPS = 0.5;
/** Distance of a cycle of an animal's steps, in heights of the animal. */
const ANIMAL_STRIDE = { walk: 0.55, run: 2 } as const;

const isAlive = ({ unit }: PlacedUnit) => unit.name === 'person' || unit.isTaken || findAnimalHeadArea(unit.name);

function gaitOf({ unit, isFree }: PlacedUnit, journey?: Journey): PersonGait | undefined {
  if (unit.isTaken && unit.where === 'sky' && !journey) return 'run';
  const isOther = journey && (journey.across === undefined || Object.keys(journey).length > 1);
  if (isOther || isFree || unit.where !== 'ground' || unit.isLeaping) return undefined;
  return unit.gait ?? unit.face?.stir?.now?.stride?.[0] ?? (journey ? 'walk' : undefined);
}

/**
 * People and animals that are drawn walking or running cross the picture, as far as their steps carry them. If they would
 * leave it, the background passes by instead: `passed` is its distance in picture widths.
 */
export function planWalk(there: readonly PlacedUnit[], settings: WalkSettings) {
  const { part, steps, isRoom, follower, journeyOf } = settings;
  const strides = new Map<PlacedUnit, number>();
  for (const one of there) {
    const gait = gaitOf(one, journeyOf(one));
    const long = gait && (one.unit.name === 'person' ? distanceOfTwoSteps(gait) : ANIMAL_STRIDE[gait]);
    if (long) strides.set(one, long * one.unit.high * one.scale);
  }
  const group = [...strides.keys()].toSorted((a, b) => a.x - b.x);
  if (!group.some(isAlive)) return undefined;
  const halfOf = ({ unit, scale }: PlacedUnit) => (unit.wide * scale) / 2;
  const left = Math.min(...group.map(one => one.x - halfOf(one)));
  const right = Math.max(...group.map(one => one.x + halfOf(one)));
  // People who skate or slide stand face to face in the picture, but move in the same direction.
  const areGliding = group.some(one => one.unit.name === 'person' && !one.unit.gait && journeyOf(one));
  const areMeeting = group.length === 2 && !areGliding && !isLookingLeft(group[0]!) && isLookingLeft(group[1]!);
  const fit = Math.min(1, WIDEST / (right - left));
  const room = 1 - 2 * MARGIN - (right - left) * fit;
  const canPass =
    !isRoom && !areMeeting && there.every(one => strides.has(one) || /^(?:sky|heaven)$/.test(one.unit.where));
  const way = Math.min(steps * Math.max(...strides.values()), canPass ? room + MAX_PASSED : room);
  const across = Math.min(way, room);
  const side = group.every(isLookingLeft) ? -1 : 1;
  const first = group.at(side > 0 ? -1 : 0)!;
  const isFollowerFirst = first.unit.name === follower && group.some(({ unit }) => unit.name !== follower);
  const placeOf = (one: PlacedUnit) => {
    if (areMeeting)
      return 0.5 + (one === first ? 1 : -1) * (halfOf(one) + (0.5 - MARGIN - 2 * halfOf(one)) * (1 - part));
    const own = isFollowerFirst ? left + right - one.x : one.x;
    return 0.5 + (own - (left + right) / 2) * fit + side * across * (part - 0.5);
  };
  const walkerAt = (one: PlacedUnit): PlacedUnit | undefined => {
    const stride = strides.get(one);
    if (!stride) return undefined;
    const x = placeOf(one);
    const isMirrored = !areMeeting && isLookingLeft(one) === side > 0;
    const phase = part * Math.max(way / stride, steps * MIN_STEPS) + PHASE_BETWEEN_UNITS * group.indexOf(one);
    return {
      ...one,
      x,
      scale: one.scale * fit,
      phase: phase % 1,
      isGoing: true,
      ...(isMirrored && { transform: (drawing: string) => mirrorAt(x * 1000, drawing) }),
    };
  };
  return { walkerAt, ...(canPass && { passed: side * (way - across) * part }) };
}
