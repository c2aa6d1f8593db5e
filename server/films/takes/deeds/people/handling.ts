/*
 * Stages bare hands on a thing in three ways: a small one pressed to heart or face, a small one
 * turned about and studied, and a large one worked at where it stands. thingIn finds the thing for
 * the drawing functions and for most of the conditions, and byEdge fits it to the hand. The
 * conditions sort by told words and by height, and under work they build on each other's order,
 * from the most particular to the most general.
 */
import type { Held } from '../../../people/figure';
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { mix, type Point } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** What hands do that have no tool: they turn a thing and look at it, hold it to a heart, or lie on something large. */

const HEART = /\b(?:to|against) (?:his|her|their|my) (?:chest|heart|breast|cheek|face|lips)\b/;

/** Held close, with shut eyes. */
function treasuring(scene: Scene): Shown {
  const { by, from } = scene;
  const one = by[0]!;
  const k = one.high;
  const thing = thingIn(scene)!;
  const near = from(0.08, 0.4);
  const isHigh = /\b(?:cheek|face|lips)\b/.test(scene.beat.told ?? '');
  // Cheek, face or lips bring the hand up to 420, chest or heart only to 356, both scaled by the
  // person's height.
  const hand: Point = [mix(70, isHigh ? 22 : 8, near) * k, mix(-290, isHigh ? -420 : -356, near) * k];
  const seen = standing(scene, one, {
    hands: [
      [hand[0] + 14, hand[1] + 8],
      [hand[0] - 10, hand[1] + 2],
    ],
    holds: [undefined, byEdge(thing, { turn: mix(12, 0, near) })],
    pose: {
      nod: mix(6, 12, near),
      gaze: 0.4,
      face: near > 0.7 ? faceIn(scene, 'tender') : 'calm',
      miming: near > 0.8 ? { lids: 'shut' } : undefined,
      gestures: ['flat', 'flat'],
    },
  });
  return shot(scene, seen.drawing, [one], { size: 'chest', nearer: 1.12 });
}

/** Turned this way and that, as if it had a secret. */
function studying(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  // There may be nothing to hold: the condition for this staging lets an absent thing through, so
  // the hand then stays empty.
  const thing = thingIn(scene);
  const turn = Math.sin(time * seconds * 2.6);
  const busy = Math.sin(time * seconds * 5);
  const hand: Point = [66 * k, (-322 + 5 * turn) * k];
  const seen = standing(scene, one, {
    hands: [[hand[0] + (34 + 8 * busy) * k, hand[1] - (4 + 12 * busy) * k], hand],
    holds: [undefined, thing && byEdge(thing, { turn: 4 + 12 * turn, size: 1.1 })],
    pose: { nod: 13, gaze: 0.6, eyes: [0.5, 0.8], face: faceIn(scene, 'thinking') },
  });
  return shot(scene, seen.drawing, [one], { x: 30, size: 'waist', nearer: 1.22 });
}

/** Both hands on what stands there. */
function atIt(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const thing = thingIn(scene)!;
  // Something 800 tall shrinks to 0.8 and fits into 640; something 320 tall would double, but
  // stops at 1.4.
  const size = Math.min(1.4, 640 / Math.max(thing.tall, 1));
  const [wide, tall] = [thing.wide * size, thing.tall * size];
  const busy = Math.sin(time * seconds * 4.4);
  // Half the width is added so that the near edge stands 96 from the middle, however wide the
  // thing is.
  const x = 96 * k + wide / 2;
  // The hands lie at 0.72 of the thing's height, but not under 150 nor over 390 for a person of
  // height 1: a thing drawn 640 tall would ask for 461 and gets 390.
  const high = -Math.min(390 * k, Math.max(150, tall * 0.72));
  const seen = standing(scene, one, {
    x: -20,
    hands: [
      [x - wide * 0.38 + 12 * busy, high - 16 - 14 * busy],
      [x - wide * 0.46 - 8 * busy, high + 30 + 10 * busy],
    ],
    pose: { lean: 8, nod: 8, gaze: 0.8, eyes: [0.6, 0.5], face: faceIn(scene, 'thinking') },
  });
  return shot(scene, thing.draw({ x, scale: size }) + seen.drawing, [one], {
    x: Math.min(150, 60 + wide * 0.2),
    size: 'knees',
    nearer: 1.15,
  });
}

/**
 * What the beat names comes first, then its targets; people, actors and players without a thing of
 * their own are passed over.
 */
const thingIn = ({ what, to, by }: Scene): Player | undefined =>
  [what, ...to].find(one => one && !one.isPerson && one.thing && !by.includes(one));

/** What is flat or broad is held by its edge, so that one sees it. */
function byEdge(thing: Player, { turn = 0, size = 1 } = {}): Held {
  // The turn is left out here and handed on with the result, so that it is not applied twice.
  const { drawing } = held(thing, { turn: 0, size: size * 0.8 });
  const isSlim = thing.wide < thing.tall * 0.5;
  return { drawing: isSlim ? drawing : `<g transform="translate(24 6)">${drawing}</g>`, turn };
}

/** Those that are told in other words have stagings of their own. */
const OTHERWISE =
  /\b(?:cook\w*|stir\w*|wash\w*|clean\w*|wip\w+|polish\w*|scrub\w*|dust\w*|repair\w*|fix\w*|mend\w*|build\w*|assembl\w*|tinker\w*|types?|typing|hack\w*|draws?|sketch\w*|paint\w*|write\w*|chop\w*|dig\w*|fish\w*|pack\w*|rings?|feed\w*|play\w*|touch\w*|strok\w*|press\w* (?:a|the) (?:\w+ )?button)\b/;
/**
 * One person without a tool or company, and no word that belongs to another staging, such as
 * cooking or painting.
 */
const isPlain = ({ by, beat, to }: Scene) =>
  by.length === 1 && by[0]!.isPerson && !beat.tool && !to.some(one => one.isPerson) && !OTHERWISE.test(beat.told ?? '');

const isTreasured = (scene: Scene) =>
  by1(scene) && thingIn(scene) !== undefined && thingIn(scene)!.high < 0.6 && HEART.test(scene.beat.told ?? '');

export const handling: Deeds = {
  wield: [{ when: isTreasured, play: treasuring }],
  take: [{ when: isTreasured, play: treasuring }],
  work: [
    {
      when: scene =>
        by1(scene) && thingIn(scene) !== undefined && thingIn(scene)!.high < 0.6 && HEART.test(scene.beat.told ?? ''),
      play: treasuring,
    },
    { when: scene => isPlain(scene) && (thingIn(scene)?.high ?? 0) < 0.5, play: studying },
    {
      // This reads the name of the thing without asking if there is one, so it has to be tried
      // after the entry above, which takes the scenes without a thing.
      when: scene =>
        isPlain(scene) && !/^(?:chessboard|cards|dice|bell|button|footprint|log|logs)$/.test(thingIn(scene)!.name),
      play: atIt,
    },
  ],
  place: [
    {
      when: scene => by1(scene) && (scene.what?.high ?? 1) < 0.6 && HEART.test(scene.beat.told ?? ''),
      play: treasuring,
    },
  ],
  push: [
    {
      // Here a missing thing counts as height 1 and fails the test, because treasuring cannot do
      // without one.
      when: scene => by1(scene) && (thingIn(scene)?.high ?? 1) < 0.6 && HEART.test(scene.beat.told ?? ''),
      play: treasuring,
    },
  ],
};
/**
 * Declared after the table that uses it, which works because the conditions run later and not
 * while the table is built.
 */
const by1 = ({ by }: Scene) => by.length === 1 && by[0]!.isPerson;
