/*
 * Maps the deed of a beat to the ways an animal can play it, each entry pairing a test on the
 * scene with the function that draws it. The small tests at the top read who acts, whom it is done
 * to, the ground and the words told, and the table combines them. Within a list the narrower test
 * stands before the wider one, so their order carries meaning. The tests also protect the plays,
 * which take the first actor or the goal for granted.
 */
import type { Player, Scene } from '../../stage';
import type { Deeds } from '..';
import { dying, kindling, reborn } from './ashes';
import { isBeast, isSwimming, isWinged, sitting } from './bodies';
import { carrying, nuzzling, partying } from './company';
import { blazing, clashing } from './fighting';
import { feeding, stroking, together } from './fond';
import { flying, following, going, leaping } from './going';
import { digging, knocking, stealing } from './hunting';
import { dragging, pairIn } from './kraken';
import { isOnto, leapingOnto } from './mounting';
import { landing, tentacles } from './perching';
import { rising, shaking, sleeping, staring, waking } from './resting';
import { breaching, gliding } from './sea';
import { eating, roaring } from './voices';
import { dressed } from './wearing';

/** What animals do, alone and with people. */

const areBeasts = ({ by }: Scene) => by.length > 0 && by.every(one => isBeast(one) && !one.mount);
/** An eye alone is seen elsewhere. */
const isOne = (scene: Scene) => scene.by.length === 1 && areBeasts(scene) && scene.beat.pose !== 'eye';
/**
 * Ground, way or words can each put a scene under water. One word may stand before "water", so
 * "through cold water" counts and "through the cold water" does not, unless "deep" is told as
 * well.
 */
const isBelow = ({ ground, beat }: Scene) =>
  ground === 'below' ||
  beat.way === 'water' ||
  /\bunder ?water|\bthrough (?:\w+ )?water|\bdeep\b/.test(beat.told ?? '');
/**
 * Going through areBeasts first matters, because every() on an empty list is true and a scene
 * without actors would pass.
 */
const areSwimming = (scene: Scene) => areBeasts(scene) && scene.by.every(isSwimming);
/**
 * On the ground "water" swimmers need a further sign of depth to glide. On any other ground they
 * glide anyway, so a fish is not sent walking over a floor.
 */
const areGliding = (scene: Scene) => areSwimming(scene) && (isBelow(scene) || scene.ground !== 'water');
const isAirborne = ({ beat }: Scene) =>
  beat.way === 'air' || /\b(?:fl(?:y|ies|ying|ew)|soar\w*|flutter\w*|glid\w*)\b/.test(beat.told ?? '');
const areFlying = (scene: Scene) => areBeasts(scene) && scene.by.every(isWinged);
/**
 * Names what is not level, so a ground that is missing from this list, "water" among them, counts
 * as level.
 */
const isLevel = ({ ground }: Scene) => !/^(?:stairs|slope|air|below)$/.test(ground);
/**
 * Leaves out the actors and the thing handled, so a beast that is itself the gift is not counted
 * as the one receiving it.
 */
const others = ({ by, to, what }: Scene, fits: (one: Player) => boolean) =>
  to.filter(one => !by.includes(one) && one !== what && fits(one));
/**
 * The thing handled comes first, and the first one in "to" stands in when there is none.
 */
const hasPrey = (scene: Scene) => isOne(scene) && Boolean(scene.what ?? scene.to[0]);
/**
 * Tied at both ends: "dragon" passes and "dragonfly" does not.
 */
const FIERY = /^(?:dragon|hydra|phoenix|griffin|cerberus)$/;
/**
 * One beast among the two is enough, and the other may be a person, a beast or a thing. isPair is
 * stricter and wants a person too.
 */
const areTwo = ({ by, to }: Scene) => by.length + to.length === 2 && [...by, ...to].some(isBeast);
const isPair = ({ by, to }: Scene) => {
  const all = [...by, ...to];
  return all.length === 2 && all.some(one => one.isPerson) && all.some(isBeast);
};

/** People and animals, where nothing else is told of them. */
const isMixed = ({ by, to, players }: Scene) => {
  // With nobody named as acting or acted on, everyone in the scene is looked at instead.
  const there = by.length + to.length ? [...by, ...to] : players;
  return (
    there.length > 1 &&
    there.some(isBeast) &&
    there.filter(one => one.isPerson || isBeast(one)).length > 1 &&
    // With what they share.
    there.every(one => one.isPerson || isBeast(one) || one.high < 0.7)
  );
};

/**
 * Shared by four deeds. Winged animals need a word or way of the air to fly here, and without it
 * they fall through to going, which takes level ground and nobody in "to".
 */
const onTheWay = [
  { when: areGliding, play: gliding },
  { when: (scene: Scene) => areFlying(scene) && isAirborne(scene), play: flying },
  { when: (scene: Scene) => areBeasts(scene) && isLevel(scene) && !scene.to.length, play: going },
];

/**
 * Asks the same pairIn that dragging unpacks without a check, so behind this test both beast and
 * ship are there.
 */
const kraken = { when: ({ by, to }: Scene) => pairIn([...by, ...to]) !== undefined, play: dragging };

export const animals: Deeds = {
  go: onTheWay,
  leave: onTheWay,
  pass: onTheWay,
  advance: onTheWay,
  wield: [
    {
      when: scene => hasPrey(scene) && /\b(?:puts? on|wears?|tries on|wearing)\b/.test(scene.beat.told ?? ''),
      play: dressed,
    },
    { when: scene => isOne(scene) && isLevel(scene), play: going },
  ],
  follow: [{ when: scene => areBeasts(scene) && scene.to.length > 0, play: following }],
  soar: [
    { when: areGliding, play: gliding },
    { when: areFlying, play: flying },
  ],
  hover: [
    { when: areGliding, play: gliding },
    { when: areFlying, play: flying },
  ],
  hop: [
    { when: scene => areSwimming(scene) && isBelow(scene), play: gliding },
    { when: scene => isOne(scene) && isOnto(scene), play: leapingOnto },
    { when: isOne, play: leaping },
  ],
  leap: [
    { when: areSwimming, play: breaching },
    { when: isOne, play: leaping },
  ],
  stay: [
    { when: scene => areBeasts(scene) && scene.by.some(({ part }) => part.isAsleep), play: sleeping },
    { when: isMixed, play: together },
    { when: scene => areBeasts(scene) && scene.by.length > 1, play: together },
  ],
  stand: [{ when: isOne, play: rising }],
  wake: [{ when: isOne, play: waking }],
  feel: [{ when: scene => areBeasts(scene) && scene.beat.feel === 'asleep', play: sleeping }],
  look: [{ when: isOne, play: staring }],
  turn: [{ when: isOne, play: staring }],
  shake: [{ when: isOne, play: shaking }],
  take: [
    {
      // by[0] can be read without a check because hasPrey has already asked for exactly one actor.
      when: scene => hasPrey(scene) && sitting(scene.by[0]!) === 'walk' && scene.to.some(one => one.isPerson),
      play: feeding,
    },
    { when: hasPrey, play: stealing },
  ],
  catch: [{ when: hasPrey, play: stealing }],
  swoop: [{ when: hasPrey, play: stealing }],
  don: [{ when: hasPrey, play: dressed }],
  dig: [{ when: isOne, play: digging }],
  tip: [{ when: hasPrey, play: knocking }],
  hug: [
    kraken,
    { when: isPair, play: stroking },
    {
      // An empty "to" passes every(), so two animals in "by" may nuzzle each other. The sum keeps
      // out one animal alone: 1 + 0 is not more than 1.
      when: scene => areBeasts(scene) && scene.to.every(isBeast) && scene.by.length + scene.to.length > 1,
      play: nuzzling,
    },
  ],
  burn: [
    { when: scene => isOne(scene) && scene.beat.pose === 'ashes', play: reborn },
    { when: isOne, play: kindling },
  ],
  fall: [{ when: scene => isOne(scene) && scene.beat.pose === 'dying', play: dying }],
  haul: [{ when: scene => isOne(scene) && /octopus/.test(scene.by[0]!.name) && scene.to.length > 0, play: dragging }],
  toast: [{ when: areBeasts, play: partying }],
  hoist: [{ when: scene => areFlying(scene) && scene.to.length > 0, play: carrying }],
  eat: [
    { when: scene => isOne(scene) && [...scene.to, ...scene.others].some(one => one.isPerson), play: feeding },
    { when: isOne, play: eating },
  ],
  howl: [{ when: isOne, play: roaring }],
  speak: [{ when: isOne, play: roaring }],
  blaze: [{ when: scene => isOne(scene) && FIERY.test(scene.by[0]!.name), play: blazing }],
  fight: [kraken, { when: areTwo, play: clashing }],
  battle: [kraken],
  strike: [kraken, { when: areTwo, play: clashing }],
  shoot: [{ when: scene => areTwo(scene) && FIERY.test(scene.by[0]!.name), play: blazing }],
  land: [{ when: scene => isOne(scene) && areFlying(scene), play: landing }],
  arrive: [
    {
      when: scene => isOne(scene) && /^octopus/.test(scene.by[0]!.name) && /^(?:deck|water)$/.test(scene.ground),
      play: tentacles,
    },
  ],
  give: [
    {
      // Exactly one beast may receive it; with two in "to" this entry doesn't match.
      when: scene => scene.by[0]?.isPerson === true && others(scene, isBeast).length === 1 && scene.what !== undefined,
      play: feeding,
    },
  ],
};
