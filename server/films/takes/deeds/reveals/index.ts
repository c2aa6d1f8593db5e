/*
 * Maps the deed `reveal` to a list of stagings, one for each pose. An entry joins a condition to
 * the function that draws the scene, and a scene must meet both the pose and the condition. The
 * conditions matter to the drawing functions, several of which read the first of `by` or `to`
 * without a check of their own. No pose occurs twice, so the order of the entries decides nothing
 * between them.
 */
import type { Scene, Staging } from '../../stage';
import type { Deeds } from '..';
import { beneath } from './beneath';
import { blank, unmirrored } from './blanks';
import { overEdge } from './depths';
import { atWindow, beyond, doorway } from './doorways';
import { openingEyes, underPatch, unmasked } from './faces';
import { inPalm, stained } from './hands';
import { hatching, unearthed } from './hatching';
import { inside } from './inside';
import { empty, gone } from './missing';
import { toothed } from './mouths';
import { storybook } from './storybook';
import { underBed } from './underbed';

/** The turn at the end of a tale: what something is, has or hides, seen as a change from how it was. `pose` says which. */

const isA = (pose: string, when: (scene: Scene) => boolean, play: Staging['play']): Staging => ({
  when: scene => scene.beat.pose === pose && when(scene),
  play,
});
/**
 * `inside` reads `to[0]!` as its vessel, so a looser test here would let it run with nothing to
 * look into.
 */
const hasBoth = ({ by, to }: Scene) => by.length > 0 && to.length > 0 && !to[0]!.isPerson;
/**
 * One thing in either list is enough; it also proves that `to[0] ?? by[0]!` finds somebody in
 * `gone`, `empty` and `toothed`.
 */
const hasThing = ({ by, to }: Scene) => [...to, ...by].some(one => !one.isPerson);

export const reveals: Deeds = {
  reveal: [
    isA('inside', hasBoth, inside),
    isA('underbed', () => true, underBed),
    isA('under', hasBoth, beneath),
    isA('reaching', hasBoth, beneath),
    isA('storybook', hasBoth, storybook),
    isA('teeth', hasThing, toothed),
    isA('gone', hasThing, gone),
    isA('empty', hasThing, empty),
    isA('nobody', () => true, doorway),
    isA('door', ({ by }) => by.length > 0, doorway),
    isA('window', ({ by }) => by.length > 0, atWindow),
    isA('hatched', ({ by }) => by.length > 0, hatching),
    isA('unearthed', hasThing, unearthed),
    isA('beyond', () => true, beyond),
    isA('blank', () => true, blank),
    isA('unmirrored', ({ by }) => by[0]?.isPerson === true, unmirrored),
    isA('palm', ({ what, to }) => Boolean((what ?? to[0])?.thing), inPalm),
    isA('stained', ({ by, to }) => by.length + to.length > 0, stained),
    isA('mask', ({ by }) => by.length > 0, unmasked),
    isA('eyes', ({ by }) => by[0]?.isPerson === true, openingEyes),
    isA('over', ({ by }) => by[0]?.isPerson === true, overEdge),
    isA('patch', ({ by }) => by.length > 0, underPatch),
  ],
};
