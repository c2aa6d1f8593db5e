/*
 * Gathers what hands can do into two tables, from a kind of deed to a list of tests and the
 * functions that play them. Most of the playing is imported; only the shaking of a head is drawn
 * here. In the first table a later spread replaces an earlier list under the same key, so place,
 * tip and wield are written out after the spreads to join their lists again. The tests look at who
 * acts, at the words told and at the names of the things involved.
 */
import { closeTo, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';
import { consuming } from './consuming';
import { bubbling, dicing, lacing, pinned, shaken, slicing, slid, tornApart, underDoor } from './crafts';
import { feats } from './feats';
import { grasping } from './grasping';
import { lights } from './lights';
import { foundInside, isFoundInside, openings, unlocking } from './openings';
import { passing } from './passing';
import { performing } from './playing';
import { wearing } from './wearing';
import { working } from './working';

const telling = (words: RegExp) => (scene: Scene) =>
  scene.by[0]?.isPerson === true && words.test(scene.beat.told ?? '');
/** What it is done to, or what is told of in the same words. */
const objectsOf = ({ to, what, others, beat }: Scene) =>
  [...to, what, ...others.filter(({ isPerson, noun }) => !isPerson && beat.told?.includes(noun))].filter(
    one => one !== undefined,
  );
/**
 * Passes if a single one of the objects fits, so two calls with different patterns may be met by
 * two different things.
 */
const isAt = (names: RegExp) => (scene: Scene) => objectsOf(scene).some(({ name }) => names.test(name));
/**
 * Needs a door and also something that isn't one: a letter and a door pass, a door alone doesn't.
 * The last pattern fits every name but exactly "door".
 */
const isUnderDoor = (scene: Scene) => telling(/\bunder\b/)(scene) && isAt(/^door$/)(scene) && isAt(/^(?!door$)/)(scene);
const isPinned = (scene: Scene) =>
  scene.what?.thing !== undefined &&
  (isAt(/^(?:wall|brickwall|evidenceboard)$/)(scene) ||
    (isAt(/^(?:painting|photo|photoprint|mirror|wanted|clock)$/)(scene) && telling(/\bhang/)(scene)));

/** What people do with things that fit into their hands, or that they stand before. */
export const hands: Deeds = {
  ...grasping,
  ...openings,
  ...passing,
  ...consuming,
  ...wearing,
  ...performing,
  ...lights,
  ...feats,
  place: [
    { when: isUnderDoor, play: underDoor },
    { when: isPinned, play: pinned },
    ...wearing.place!,
    ...passing.place!,
  ],
  tip: [{ when: isUnderDoor, play: underDoor }, ...feats.tip!],
  wield: [...wearing.wield!, ...feats.wield!],
  work: working,
};

/** From side to side. */
function refusing({ by: [one], time, seconds }: Scene): Shown {
  // The gaze swings by the seconds elapsed, so its pace is the same in long and short takes. The
  // one doer must exist, which the test in the table below makes sure of.
  const seen = one!.act({ pose: { gaze: 0.8 * Math.sin(time * seconds * 8), face: 'stern' } });
  return { drawing: seen.drawing, view: closeTo(seen.head, 2.5), isNear: true, isAlone: true };
}

/** Of what others show in general, what only hands do. */
export const handiwork: Deeds = {
  approach: [{ when: isFoundInside, play: foundInside }],
  look: [{ when: isFoundInside, play: foundInside }],
  break: [
    {
      when: scene =>
        /^(?:knife|scissors)$/.test(scene.beat.tool ?? '') &&
        scene.by[0]?.isPerson === true &&
        objectsOf(scene).some(one => one.thing && one.high < 0.5),
      play: slicing,
    },
  ],
  push: [{ when: isAt(/^die$/), play: dicing }],
  slide: [
    { when: ({ by, what }) => by[0]?.isPerson === true && what?.thing !== undefined && what.high < 0.6, play: slid },
  ],
  turn: [{ when: scene => telling(/\bkey\b/)(scene) && isAt(/^key$/)(scene), play: unlocking }],
  shake: [
    {
      when: scene => scene.by[0]?.isPerson === true && objectsOf(scene).some(one => one.thing && one.high < 0.5),
      // The thing may have been found as what or among the others, so the whole list is handed on
      // as to. A box that is only in what thus arrives as the first goal.
      play: scene => shaken({ ...scene, to: objectsOf(scene) }),
    },
    { when: ({ by }) => by.length === 1 && by[0]!.isPerson, play: refusing },
  ],
  tear: [
    {
      when: scene =>
        scene.by[0]?.isPerson === true &&
        isAt(/^(?:letter|photo|photoprint|chart|newspaper|ticket|painting|money|envelope)$/)(scene),
      play: tornApart,
    },
  ],
  pose: [{ when: ({ beat, by }) => beat.pose === 'lace' && by[0]?.isPerson === true, play: lacing }],
  blow: [{ when: scene => telling(/\bbubble/)(scene), play: bubbling }],
};
