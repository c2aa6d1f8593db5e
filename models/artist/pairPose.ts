/*
 * Works out postures, spacing, raised feet, hand targets and gaze for two people who do something
 * together. poseTwoPeople chooses a starting stance from the action, the seat and who is small,
 * and inStances turns one stance into two placements plus a score for how far the hands miss. If
 * the hands matter and nobody is seated, carried or in bed, it scores closer, raised, stooping or
 * kneeling stances too and keeps the best. Distances between people are in heights of a person,
 * but hand points are in thousandths, with negative values above the feet.
 */
import { bodyProportionsByBuild, type PoseName, personPoses as postures } from '../../art/bodies/body';
import type { HandPositions } from '../../art/bodies/grasp';
import { handDistanceTo, measureBuild } from '../../art/bodies/personMeasurements';
import type { Point } from '../../art/bodies/pose';
import type { Face } from '../../art/heads/face';
import type { DrawnThing } from '../../art/things/drawThing';
import { isSmall, type Posture } from './acts/postures';
import { type PairAction, type PairActionName, pairActions, type TouchPoint } from './pairActions';

/**
 * poseTwoPeople reads `pose` only from the first person, so that a pair holding each other can
 * run, walk or dance in step.
 */
export type PersonInPair = Face & { isAway?: boolean; pose?: PoseName };

/** Positions are in heights of a person, measured from the middle between the two people. */
export interface PoseInPair {
  pose: Posture;
  x: number;
  /**
   * Height of the feet above the ground, so a larger value means higher, unlike the vertical hand
   * coordinates.
   */
  up: number;
  flip: boolean;
  /** Positions of the hands, measured from the feet, for a person who looks to the right. */
  touch?: HandPositions;
  /** Point at which the person looks. */
  eyed?: Point;
}

type Shared = 'palm' | 'high' | 'above' | 'side' | 'arch' | 'hilt' | 'edge';
/**
 * `part` is a share of the gap, counted from the first person, so both hands meet: at 600 apart,
 * 'above' lies 180 from the first and 420 from the second. 'hilt' and 'edge' are counted from each
 * person's own feet instead. The three heights serve two grown people, a mixed pair and two small
 * ones.
 */
const SHARED_SPOTS: Record<Shared, readonly [part: number, high: number, mixed: number, low: number]> = {
  palm: [0.5, -600, -440, -330],
  above: [0.3, -690, -400, -400],
  high: [0.5, -960, -560, -560],
  side: [0.5, -440, -410, -240],
  arch: [0.5, -1000, -470, -420],
  hilt: [0.29, -640, -440, -330],
  edge: [0.36, -600, -440, -360],
};

/** Points on the body that a hand can touch, measured from the neck. */
const SPOTS: Record<Exclude<TouchPoint, Shared | 'cheek'>, Point> = {
  shoulder: [52, 50],
  chest: [30, 110],
  throat: [40, -4],
  arm: [96, 170],
  wrist: [116, 232],
  hand: [226, 66],
  forearm: [160, 78],
  waist: [52, 270],
  back: [-40, 170],
  mouth: [76, -46],
  crown: [36, -250],
  hair: [-64, -108],
  nape: [-58, 44],
  blade: [-20, 180],
  loin: [-20, 250],
};

const ofHead = ({ build }: Face) => measureBuild(build ?? 'slim').head / 0.302;

/** Additional distance that a stout or bent person needs in an embrace, so that the heads don't overlap. */
function roomInEmbrace({ build = 'slim' }: Face) {
  // Slim builds shouldn't lose distance, so widths below 1 count as 0. A width of 1.4 without a
  // stoop adds 0.02.
  const { wide, stoop } = bodyProportionsByBuild[build];
  return Math.max(0, wide - 1) * 0.05 + stoop * 0.0012;
}

const neckOn = ({ build }: Face, pose: Posture) => measureBuild(build ?? 'slim').neckOf(postures[pose as PoseName]);

export const SITTING_POSTURES = new Set<Posture>(['wrestle', 'play', 'sit', 'proffer']);
/**
 * Only these actions put both people on the seat; with others, a seat is for the second person
 * alone.
 */
const TOGETHER = new Set<PairActionName>(['hold', 'talk', 'kiss', 'hug', 'whisper', 'give', 'feed', 'read']);
export const isSeatedPair = (name: PairActionName, seat?: DrawnThing) => seat !== undefined && TOGETHER.has(name);

interface Stances {
  poses: readonly [Posture, Posture];
  apart: number;
  up: readonly [number, number];
}

function inStances(
  name: PairActionName,
  both: readonly [PersonInPair, PersonInPair],
  { poses, apart, up }: Stances,
  areBeside: boolean,
  sizes: Sizes,
): { both: [PoseInPair, PoseInPair]; missed: number } {
  const action: PairAction = pairActions[name];
  // People side by side on a seat turn towards each other, so the action's order of one behind the
  // other no longer holds.
  const isBehind = action.isBehind && !areBeside;
  const small = [isSmall(both[0]), isSmall(both[1])] as const;
  const isUneven = small[0] !== small[1];
  let missed = 0;
  const standing = (i: 0 | 1): PoseInPair => {
    const [own, partner] = [both[i], both[1 - i]!];
    const [size, theirs] = [sizes[i], sizes[1 - i]!];
    const at = (spot?: TouchPoint): Point | undefined => {
      const point = spot && spotAt(spot);
      // The body is drawn enlarged by `size`, so targets are divided by it first: 400 becomes 500
      // for a person of size 0.8.
      return point && [point[0] / size, point[1] / size];
    };
    const spotAt = (spot: TouchPoint): Point => {
      // Vertical values grow downwards, so a person who stands 0.1 higher finds the partner's body
      // 100 further down.
      const rise = (up[i] - up[1 - i]!) * 1000;
      if (spot === 'cheek') return [76 * size, (neckOn(own, poses[i])[1] - 28) * size];
      if (spot in SHARED_SPOTS) {
        const [part, high, mixed, low] = SHARED_SPOTS[spot as Shared];
        // Spots halfway move towards the small person, whose arms are shorter: at 500 apart, the
        // grown one reaches 300 and the child 200.
        const along = isUneven && part === 0.5 ? (small[1] ? 0.6 : 0.4) : part;
        const far = i && spot !== 'hilt' && spot !== 'edge' ? 1 - along : along;
        const seated = areBeside ? (small[0] && small[1] ? 115 : 230) : 0;
        return [apart * 1000 * (isBehind && i ? -far : far), (isUneven ? mixed : small[0] ? low : high) + seated];
      }
      const [nx, ny] = neckOn(partner, poses[1 - i]!);
      const [x, y] = SPOTS[spot as Exclude<TouchPoint, Shared | 'cheek'>];
      // Points above the neck grow with the head. Lower ones shrink on a small partner, where the
      // chest lies 66 below the neck instead of 110.
      const [wide, high] = y < 0 ? [ofHead(partner), ofHead(partner)] : small[1 - i] ? [0.9, 0.6] : [1, 1];
      // A partner who faces this person is mirrored, so points on the front come nearer: 500
      // apart, an offset of 30 gives 470.
      return [apart * 1000 + (isBehind ? 1 : -1) * (nx + x * wide) * theirs, (ny + y * high) * theirs + rise];
    };
    const [far, near] = (areBeside && !action.isClasped ? undefined : action.hands?.[i]) ?? [];
    const touch =
      far || near
        ? ([at(far), at(near)] as const)
        : areBeside && name === 'hold'
          ? ([undefined, [apart * 500, small[0] && small[1] ? -180 : -300]] as const)
          : undefined;
    const gaps = (touch ?? []).map((spot, hand) =>
      spot ? handDistanceTo(own, postures[poses[i] as PoseName], hand as 0 | 1, spot) : 0,
    );
    missed += gaps.reduce((sum, one) => sum + one, 0);
    const isMet = (!isBehind || action.areFond) && !action.isAbed && !action.up && !action.table && !own.isAway;
    // Only the first person watches the near hand at work; otherwise the eyes go to the partner's
    // head, if the two face each other or are fond.
    const isLooking = !i && near && !action.areClose && !action.isClasped && !/^(?:hold|dance)$/.test(name);
    const eyed = isLooking
      ? touch![1]
      : isMet
        ? ([
            ((isBehind && i ? -apart : apart) * 1000) / size,
            ((neckOn(partner, poses[1 - i]!)[1] - 110) * theirs) / size,
          ] as const)
        : undefined;
    // Only a far hand loses its target for missing by more than MAX_HAND_MISS, and only if the
    // near hand has one; any other target stays, however distant.
    return {
      pose: poses[i],
      x: action.isAbed ? (i ? 0.1 : -0.14) : (i ? 0.5 : -0.5) * apart,
      up: up[i],
      flip: action.areTurned ? i === 0 : (i === 1 && !isBehind) || Boolean(action.isAbed),
      ...(touch && { touch: near && gaps[0]! > MAX_HAND_MISS ? [undefined, touch[1]] : touch }),
      ...(eyed && { eyed }),
    };
  };
  // `both` must come before `missed`, because the two calls to `standing` add to that total while
  // the object is built.
  return { both: [standing(0), standing(1)], missed };
}

/** In thousandths of a grown person's height. A hand that would miss its target by more doesn't move. */
const MAX_HAND_MISS = 40;

const NEAREST = { before: 0.24, low: 0.44, behind: 0.12 };
const STEPS = [0, 0.12, 0.24, 0.36];
const KNEELING = new Set<Posture>(['kneel', 'tend', 'knee', 'pray', 'crouch', 'sit', 'lie', 'proffer']);

/** On the same bench as an adult, a child's feet don't reach the ground. */
const CHILD_BESIDE_ADULT = 0.1;

/** A size of 1 is average for the person's build. */
type Sizes = readonly [number, number];

export function poseTwoPeople(
  name: PairActionName,
  both: readonly [PersonInPair, PersonInPair],
  seat?: DrawnThing,
  sizes: Sizes = [1, 1],
): [PoseInPair, PoseInPair] {
  const action: PairAction = pairActions[name];
  const { poses: usual, up = 0 } = action;
  const areBeside = isSeatedPair(name, seat);
  const [first, second] = [isSmall(both[0]), isSmall(both[1])];
  const isUneven = first !== second;
  const isClose = action.isLevel && isUneven;
  const room = action.isClasped ? roomInEmbrace(both[0]) + roomInEmbrace(both[1]) : 0;
  // A shared seat needs at least 0.5 between people who don't embrace: an action at 0.35 gets 0.5,
  // one at 0.45 gets 0.55.
  const apart = areBeside
    ? action.isClasped
      ? 0.27 + room
      : Math.max(action.apart + 0.1, 0.5)
    : isClose
      ? 0.26
      : action.apart + (seat ? 0.25 : 0) + room;
  const { pose = 'stand' } = both[0];
  const poses: readonly [Posture, Posture] = areBeside
    ? ['sit', 'sit']
    : seat
      ? [name === 'drape' ? 'tuck' : usual[0], 'sit']
      : name === 'hold' && /^(?:run|walk|dance)$/.test(pose)
        ? [pose, pose]
        : usual;
  const steps: [number, number] = areBeside
    ? [isUneven && first ? CHILD_BESIDE_ADULT : 0, isUneven && second ? CHILD_BESIDE_ADULT : 0]
    : [0, name === 'shoulder' && !second ? up - 0.2 : up];
  const start = { poses, apart, up: steps };
  if (action.carried) {
    const [aside, high] = action.carried[second ? 'small' : 'grown'];
    const [x, y] = action.carried.hold;
    // A small carrier has lower arms, so the carried person sinks by 0.28. The sideways distance
    // `aside` is then split, one third to the carrier and two thirds to the other.
    const [lower, upper] = inStances(name, both, { ...start, up: [0, high - (first ? 0.28 : 0)] }, false, sizes).both;
    return [
      { ...lower, x: -aside / 3, ...(second && { touch: [undefined, first ? [x * 0.7, y * 0.5] : [x, y]] as const }) },
      { ...upper, x: (aside * 2) / 3 },
    ];
  }
  if (areBeside || seat || action.isAbed || !action.hands) return inStances(name, both, start, areBeside, sizes).both;
  // Only the grown person of a mixed pair goes down, and only from a posture that isn't low
  // already.
  const kneeling = poses.map((one, i) =>
    isUneven && !(i ? second : first) && !KNEELING.has(one)
      ? SITTING_POSTURES.has(poses[1 - i]!) || (action.isBehind && !action.hands![i])
        ? 'tend'
        : 'pray'
      : one,
  ) as unknown as Stances['poses'];
  const isLow = isUneven && second && SITTING_POSTURES.has(poses[1]) && !action.isBehind;
  // The limit can't exceed `apart`, so the list of distances below has at least one entry.
  const least = Math.min(apart, action.isBehind ? NEAREST.behind : isLow ? NEAREST.low : NEAREST.before);
  const bending = poses.map((one, i) =>
    isUneven && !(i ? second : first) && /^(?:offer|ease|stand|reach)$/.test(one) ? 'stoop' : one,
  ) as unknown as Stances['poses'];
  const ways = [
    ...(isClose || isLow ? [] : [poses, ...(action.isBehind ? [] : [bending])]),
    ...(isUneven ? [kneeling] : []),
  ];
  // From 0.5 down to 0.24 this gives ten distances: 0.5, 0.47 and so on, with the last one raised
  // from 0.23 to the limit.
  const closer = Array.from({ length: Math.ceil((apart - least) / 0.03) + 1 }, (_, i) =>
    Math.max(least, apart - i * 0.03),
  );
  const tried = ways.flatMap(poses =>
    (first || second ? STEPS : [0]).flatMap(step =>
      closer.map(apart => ({
        poses,
        apart,
        up: [
          steps[0] + (first ? step : 0),
          steps[1] + (second && !first && !SITTING_POSTURES.has(poses[1]) ? step : 0),
        ] as const,
      })),
    ),
  );
  // The widest distance is tried first. Sorting is stable, so at equal distance the usual postures
  // precede stooping and kneeling, and lower steps precede higher ones.
  if (!action.isBehind) tried.sort((a, b) => b.apart - a.apart);
  let best = inStances(name, both, start, false, sizes);
  // The starting stance isn't among the permitted ways here, so an infinite miss lets the first
  // candidate replace it.
  if (isClose || isLow) best.missed = Number.POSITIVE_INFINITY;
  for (const one of tried) {
    if (best.missed < 12) break;
    const next = inStances(name, both, one, false, sizes);
    // A later candidate must win by more than 1, so that tiny gains don't bring people closer or
    // onto their knees: 29.5 doesn't replace 30, but 28 does.
    if (next.missed < best.missed - 1) best = next;
  }
  return best.both;
}
