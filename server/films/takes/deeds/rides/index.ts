/*
 * Decides which staging plays a deed done by a vehicle or another carrier. The table maps a deed
 * to entries, where `when` tests the scene and `play` draws it; the tests are built from the kinds
 * of carrier, mostly leaving out scenes in which everyone is mounted. The exported table wraps
 * both functions in `fitted`, so a test and its drawing see the same converted scene, and a ship
 * in space is judged as a spaceship.
 */
import type { Scene, Staging } from '../../stage';
import type { Deeds } from '..';
import { falling, landing, riding, rising } from './air';
import { dwindling, plunging } from './away';
import { isJump, jumping } from './jumps';
import { areRidden, atSea, fitted, inAir, onRails, onRoad } from './kinds';
import { flying } from './level';
import { railing } from './rails';
import { crashing, departing, driving, pursuing, stopping } from './road';
import { battling, sailing, sinking } from './sea';
import { downhill, isDownhill, isSurfed, surfing } from './slopes';
import { arriving, duelling, exploding, released } from './space';
import { aboard, isAboard } from './vessels';

/** What carries people over land, over water and through the air. */

const alone = (fits: (scene: Scene) => boolean) => (scene: Scene) => fits(scene) && !areRidden(scene);
/**
 * One on either side is enough, as are two in `by` with nobody in `to`.
 */
const isTwo = ({ by, to }: Scene) => by.length + to.length > 1;
const LOOSE = /^(?:balloon|balloons|paperlantern|kite|papercrane|bubbles)$/;
/** Whoever had it in their hand looks after it. */
const isLetGo = ({ by, to, others }: Scene) =>
  by.length === 1 && LOOSE.test(by[0]!.name) && [...to, ...others].some(one => one.isPerson);
/** "Until it's tiny": one sees how far it has got. */
const isGone = (scene: Scene) =>
  scene.by.length === 1 &&
  alone(inAir)(scene) &&
  (LOOSE.test(scene.by[0]!.name) || /\b(?:tiny|dot|speck|out of sight|disappears?)\b/.test(scene.beat.told ?? ''));
/**
 * Puts `to` in the place of `by` to run the same test on the other side. The length check also
 * lets the staging read `to[0]`.
 */
const areApart = (fits: (scene: Scene) => boolean) => (scene: Scene) =>
  alone(fits)(scene) && scene.to.length > 0 && fits({ ...scene, by: scene.to });
/**
 * Looks at the first one there, from `by` if it has any, otherwise from `to`; with both empty the
 * length check stops before the `!`.
 */
const isThing = ({ by, to }: Scene) => [...by, ...to].length > 0 && ![...by, ...to][0]!.isPerson;

/**
 * A scene that passes `isJump` passes `areRidden` as well, so the jump has to stand ahead of the
 * general riding entry.
 */
const going = [
  { when: isAboard, play: aboard },
  { when: isJump, play: jumping },
  { when: isSurfed, play: surfing },
  { when: isDownhill, play: downhill },
  { when: areRidden, play: riding },
  { when: alone(onRails), play: railing },
  { when: alone(onRoad), play: driving },
  { when: alone(atSea), play: sailing },
  { when: alone(inAir), play: flying },
];

const battles = [
  { when: (scene: Scene) => alone(atSea)(scene) && isTwo(scene), play: battling },
  { when: (scene: Scene) => alone(inAir)(scene) && isTwo(scene), play: duelling },
];

/**
 * Special cases stand before general ones. Under `soar`, a lone balloon passes `isGone` by its
 * name, while a paper crane held by someone can pass just `isLetGo`, as it is not among the flying
 * carriers. Under `crash`, a flyer with nothing in `to` falls, and one with a target runs into it.
 */
const all: Deeds = {
  go: going,
  pass: going,
  hover: going,
  skid: going,
  surge: [{ when: alone(atSea), play: sailing }],
  shake: [{ when: alone(atSea), play: sailing }],
  leave: [{ when: alone(onRoad), play: departing }, ...going],
  arrive: [{ when: alone(onRoad), play: stopping }, { when: alone(inAir), play: arriving }, ...going],
  approach: [{ when: alone(onRoad), play: stopping }, { when: alone(inAir), play: arriving }, ...going],
  emerge: [{ when: alone(atSea), play: sailing }],
  appear: [
    { when: alone(atSea), play: sailing },
    { when: alone(inAir), play: arriving },
  ],
  soar: [
    { when: areRidden, play: riding },
    { when: isGone, play: dwindling },
    { when: isLetGo, play: released },
    { when: alone(inAir), play: rising },
  ],
  land: [{ when: alone(inAir), play: landing }],
  sink: [{ when: alone(atSea), play: sinking }],
  dive: [{ when: alone(onRoad), play: plunging }],
  fall: [{ when: scene => alone(inAir)(scene) && scene.by[0]!.high > 0.6, play: falling }],
  crash: [
    { when: scene => alone(inAir)(scene) && scene.to.length === 0, play: falling },
    { when: scene => [onRoad, onRails, atSea, inAir].some(fits => alone(fits)(scene)), play: crashing },
  ],
  burst: [{ when: isThing, play: exploding }],
  chase: [
    { when: areApart(onRoad), play: pursuing },
    { when: areApart(inAir), play: duelling },
  ],
  follow: [{ when: areApart(onRoad), play: pursuing }],
  fight: battles,
  shoot: battles,
  battle: battles,
};

/** What sails flies where there is no sea. */
export const carriers: Deeds = Object.fromEntries(
  Object.entries(all).map(([deed, stagings]) => [
    deed,
    stagings.map(
      ({ when, play }): Staging => ({ when: scene => when!(fitted(scene)), play: scene => play(fitted(scene)) }),
    ),
  ]),
);
