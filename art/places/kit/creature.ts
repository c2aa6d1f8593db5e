/*
 * Draws an animal in the pose and place that its current movements call for, and marks it with the
 * words that start them. Progress values arrive under names prefixed with the animal's, are
 * stripped of that prefix, and are reduced to one pose, which then shifts and flips the drawing.
 * The same prefix goes back onto the word lists, so several animals can share a scene without
 * moving each other.
 */
import type { AnimalGait } from '../../creatures/kinds/anatomy';
import type { ItemShift } from '../../heads/personMovementTypes';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import type { ThingName } from '../../things/drawings';
import { shiftAroundPoint } from './moving';
import { drawStandingThing, type ThingPlacementOptions } from './placeDrawing';

const LEGS = {
  does: {
    leave: 'leav escap flee run gallop rac bolt sprint chas disappear',
    walk: 'walk stroll wander trot march step approach',
    sit: 'sit',
    lie: 'lie lies lay sleep rest nap curl doz',
    look: 'look watch star notic wait',
  },
  keeps: {
    wag: 'wag',
    jump: 'jump leap hop bounc danc play catch fetch',
    call: 'bark howl meow bleat moo neigh roar growl sing speak talk say shout call laugh',
    eat: 'eat graz drink sniff lick chew nibbl smell dig',
  },
};
const WINGS = {
  does: { leave: 'fly flies leav escap flee take soar disappear rise', lie: 'sleep rest nap lie lies' },
  keeps: {
    eat: 'eat peck pick drink nibbl div dip',
    jump: 'jump hop danc walk run',
    call: 'sing chirp tweet coo cry cries call squawk quack speak talk say shout scream caw hoot',
    flap: 'flap flutter beat spread',
  },
};
const MIN_WALKING_WIDTH = 240;
const SITTING = /^(?:tomcat|cat|dog|fox|wolf|puppy|bear|rabbit|tiger|lion|hound|dachshund|pug)/;
const BIRDS = /^(?:dove|seagull|bluebird|wheatear|duck|mallard|owlet)$/;
const SWIMMERS = /^(?:duck|mallard)$/;

interface Moment {
  gait?: AnimalGait;
  phase?: number;
  x?: number;
  /** Height above the ground, in heights of the animal. */
  up?: number;
  isTurned?: boolean;
}

/**
 * The order of the checks is the order of precedence: the first movement that applies decides the
 * pose. A finished walk, at exactly 1, falls through, so the animal can sit or eat where it
 * arrived.
 */
function momentOf(now: MovementProgress, name: ThingName, way: number, room: number): Moment {
  const isBird = BIRDS.test(name);
  const {
    leave = 0,
    walk = 0,
    swim = 0,
    sit = 0,
    lie = 0,
    jump = 0,
    call = 0,
    eat = 0,
    wag = 0,
    flap = 0,
    look = 0,
  } = now;
  const { seconds = 0 } = now;
  // With too little room ahead, the animal turns and walks 330 units the other way. One 200 high
  // at x 850, facing right, has room for 10, so it ends at 520.
  const isTurned = walk > 0 && room < MIN_WALKING_WIDTH;
  const x = walk * (isTurned ? -330 : Math.min(330, room)) + swim * 420 + leave * way;
  if (swim > 0 && !leave) return { x, up: 0.05 * Math.sin(seconds * 5) };
  if (isBird && leave > 0) return { gait: 'run', phase: (seconds * 2.6) % 1, x: leave * way, up: leave ** 1.3 * 5 };
  if (flap > 0.02) return { gait: 'run', phase: (seconds * 2.6) % 1, up: flap * 0.3 };
  if (leave > 0 && leave < 1) return { gait: 'run', phase: (seconds * 2) % 1, x };
  if (walk > 0 && walk < 1) return { gait: 'walk', phase: (seconds * 1.3) % 1, x, isTurned };
  if (jump > 0.03) return { gait: isBird ? 'stand' : 'run', x, up: jump * (isBird ? 0.3 : 0.7), isTurned };
  if (call > 0.2) return { gait: 'howl', x, isTurned };
  if (eat > 0.2) return { gait: 'graze', x, isTurned };
  if (wag > 0) return { gait: 'stand', phase: (seconds * 2.6) % 1, x, isTurned };
  if (lie > 0.45) return { gait: lie < 0.8 && !isBird ? 'lie' : 'sleep', x, isTurned };
  if (lie > 0 || sit > 0.3 || (look > 0.3 && SITTING.test(name))) return { gait: 'sit', x, isTurned };
  return { x, isTurned };
}

interface Trick {
  does: Readonly<Record<string, string>>;
  shift: ItemShift;
  as?: ThingPlacementOptions['as'];
}

interface Living extends ThingPlacementOptions {
  names: string;
  way?: number;
  trick?: Trick;
  still?: string;
}

export function drawCreature(
  name: ThingName,
  x: number,
  foot: number,
  high: number,
  now: MovementProgress = {},
  { names, way, flip, trick, still, ...put }: Living,
) {
  // Keeps `seconds` and this animal's values: for a seagull, `seagull_leave` becomes `leave`,
  // while `dog_leave` is dropped.
  const own: MovementProgress = Object.fromEntries(
    Object.entries(now).flatMap(([so, far]) => {
      const [, what] = so.split('_');
      return so === 'seconds' || so === `${name}_${what}` ? [[what ?? so, far]] : [];
    }),
  );
  const moment = momentOf(own, name, way ?? (flip ? x : 1000 - x) + high * 1.4, (flip ? x : 1000 - x) - high * 0.7);
  const at = x + (flip ? -1 : 1) * (moment.x ?? 0);
  // Comparing the two flags flips the drawing when exactly one of them holds, so an already
  // flipped animal that turns round is drawn unflipped.
  const drawing = drawStandingThing(name, at, foot - (moment.up ?? 0) * high, high, {
    ...put,
    flip: Boolean(flip) !== Boolean(moment.isTurned),
    as: trick?.as ?? (moment.gait && { gait: moment.gait, phase: moment.phase }),
  });
  const { does, keeps } = BIRDS.test(name) ? WINGS : LEGS;
  const mine = (all: Readonly<Record<string, string>>) =>
    Object.fromEntries(Object.entries(all).map(([so, said]) => [`${name}_${so}`, said]));
  // `still` replaces the drawing as long as no movement of this animal's own is present.
  const isStill = still && Object.keys(own).every(so => so === 'seconds');
  const moved = isStill ? still : trick ? shiftAroundPoint(x, foot - high / 2, trick.shift, drawing) : drawing;
  return markMovablePart(`${names} ${name} animal`, moved, {
    does: { ...trick?.does, ...mine(SWIMMERS.test(name) ? { ...does, swim: 'swim paddl float glid' } : does) },
    keeps: mine(keeps),
  });
}
