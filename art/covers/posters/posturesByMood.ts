/*
 * Chooses how a person holds arms, hands, shoulders and head in each mood. Some cast members have
 * a table of their own; everyone else borrows the table of a cast member picked by build or
 * lashes, so a lookup by mood gives a posture for any face. Small helpers fill the two hand slots,
 * and shoulder constants are spread in beside the angles. The tables are shared objects handed out
 * as they are, so a caller that changed one would change it for everybody.
 */
import type { Face } from '../../heads/face';
import type { FaceName } from '../../heads/faces';
import type { MoodName } from '../../heads/moods';
import type { HandGestureName } from './handGestures';
import type { PortraitStance } from './stance';

/**
 * All parts are optional, and an entry names just what its mood needs. A `pose` can be combined
 * with `acts` for single hands, as in a carrying pose with one hand at the mouth.
 */
export type PortraitPosture = Pick<PortraitStance, 'arms' | 'acts' | 'pose' | 'shoulders' | 'lean' | 'tilt'>;

/**
 * Record demands an entry for every mood, so a new name in MoodName stops the tables from
 * compiling until each of them has it.
 */
export type PostureByMood = Record<MoodName, PortraitPosture>;

/**
 * Fills the second slot, the near hand, and gives the far one no gesture. one('chin', { tilt: 7 })
 * becomes { acts: [undefined, 'chin'], tilt: 7 }. `more` is spread last, so `acts` inside it would
 * replace the gesture.
 */
const one = (act: HandGestureName, more: PortraitPosture = {}): PortraitPosture => ({
  acts: [undefined, act],
  ...more,
});
/**
 * The far hand comes first, so the order matters when the gestures differ: two('belly', 'hair')
 * puts the near hand in the hair. A one-element list such as acts: ['mouth'] fills the far slot
 * alone.
 */
const two = (far: HandGestureName, near: HandGestureName, more: PortraitPosture = {}): PortraitPosture => ({
  acts: [far, near],
  ...more,
});
const hips: PortraitPosture = { arms: ['hip', 'hip'] };

/**
 * This constant and the next two set `shoulders` alone, so they can be spread beside `lean` or
 * `tilt` in either order. Two of them in one entry would not add up; the later one would win.
 */
const UP = { shoulders: [-16, -54] } as const;
const DOWN = { shoulders: [-34, 44] } as const;
const BROAD = { shoulders: [26, -18] } as const;

/**
 * Not every face needs a table, so a lookup may give undefined, which findPosturesByMood has to
 * catch.
 */
export const castPosturesByMood: Partial<Record<FaceName, PostureByMood>> = {
  'borrowed-winters/caelan': {
    smile: one('heart'),
    laugh: one('mouth', { lean: -4, tilt: -8 }),
    smirk: one('rest', { tilt: 7 }),
    calm: { arms: ['back', 'back'] },
    thinking: one('temple', { tilt: 8 }),
    surprise: one('lapel', { ...UP, lean: -5 }),
    worry: { pose: 'laced', ...DOWN },
    anger: one('warn', { ...BROAD, lean: 4 }),
    sorrow: one('brow', { ...DOWN, tilt: 10 }),
    wink: one('psst', { tilt: -7 }),
  },
  'borrowed-winters/sorrel': {
    smile: one('palm', { tilt: 4 }),
    laugh: two('belly', 'hair', { lean: -6, tilt: -9 }),
    smirk: { pose: 'folded', tilt: 6 },
    calm: one('lapel'),
    thinking: one('chin', { tilt: 7 }),
    surprise: two('stop', 'stop', { ...UP, lean: -5 }),
    worry: one('bite', { ...UP, tilt: -5 }),
    anger: two('fist', 'fist', { ...BROAD, lean: 5 }),
    sorrow: one('hold', { ...DOWN, tilt: 8 }),
    wink: one('two', { tilt: -8, arms: ['hip', 'hang'] }),
  },
  'borrowed-winters/ysolt': {
    smile: { pose: 'carry', tilt: 4 },
    laugh: { pose: 'carry', acts: ['mouth'], tilt: -5 },
    smirk: { pose: 'carry', acts: ['rest'], tilt: 6 },
    calm: { pose: 'joined' },
    thinking: one('cheek', { tilt: 8 }),
    surprise: one('heart', UP),
    worry: { pose: 'laced', ...UP },
    anger: { pose: 'folded', ...BROAD },
    sorrow: two('hold', 'cheek', { ...DOWN, tilt: 9 }),
    wink: one('psst', { tilt: -5 }),
  },
  'villain-probation/malgrath': {
    smile: one('heart', { tilt: 5 }),
    laugh: two('belly', 'heart', { lean: -4, tilt: -9 }),
    smirk: one('chin', { tilt: 6 }),
    calm: { pose: 'folded' },
    thinking: two('hold', 'rest', { tilt: 7 }),
    surprise: two('cheek', 'cheek', UP),
    worry: { pose: 'laced', ...UP, tilt: -5 },
    anger: one('warn', { ...UP, lean: 2, arms: ['hip', 'hang'] }),
    sorrow: one('brow', { ...DOWN, tilt: 9 }),
    wink: one('thumb', { tilt: -6 }),
  },
  'villain-probation/dottie': {
    smile: hips,
    laugh: two('belly', 'mouth', { lean: -5, tilt: -8 }),
    smirk: { pose: 'folded', tilt: 6 },
    calm: { pose: 'laced' },
    thinking: one('rest', { tilt: 8 }),
    surprise: two('cheek', 'cheek', { ...UP, lean: -4 }),
    worry: one('bite', { ...UP, tilt: -6 }),
    anger: { acts: [undefined, 'warn'], arms: ['hip', 'hang'], ...BROAD, lean: 6 },
    sorrow: two('hold', 'heart', { ...DOWN, tilt: 8 }),
    wink: one('thumb', { arms: ['hip', 'hang'], tilt: -8 }),
  },
  'villain-probation/finch': {
    smile: one('salute'),
    laugh: one('belly', { lean: -5, tilt: -7 }),
    smirk: one('lapel', { tilt: 5 }),
    calm: { pose: 'carry' },
    thinking: one('chin', { tilt: 7 }),
    surprise: { pose: 'carry', acts: ['stop'], ...UP, lean: -5 },
    worry: { pose: 'carry', acts: ['bite'], ...UP },
    anger: one('stop', { ...BROAD, lean: 3 }),
    sorrow: { pose: 'carry', acts: ['hold'], ...DOWN, tilt: 7 },
    wink: one('two', { tilt: -8 }),
  },
  'wrong-window/theo': {
    smile: one('stop', { ...UP, tilt: 6 }),
    laugh: one('mouth', { ...UP, tilt: -7 }),
    smirk: one('spectacles', { tilt: 5 }),
    calm: { arms: ['hang', 'back'] },
    thinking: one('temple', { tilt: 8 }),
    surprise: two('stop', 'stop', { ...UP, lean: -7 }),
    worry: two('hold', 'bite', { ...UP, tilt: -6 }),
    anger: { pose: 'folded', ...UP, tilt: 4 },
    sorrow: one('hold', { ...DOWN, tilt: 10 }),
    wink: one('thumb', { tilt: -8 }),
  },
  'wrong-window/abara': {
    smile: two('palm', 'palm', { tilt: 5 }),
    laugh: two('belly', 'heart', { lean: -5, tilt: -8 }),
    smirk: { pose: 'carry', acts: ['rest'], tilt: 6 },
    calm: { pose: 'carry' },
    thinking: one('cheek', { tilt: 8 }),
    surprise: two('cheek', 'cheek', UP),
    worry: { pose: 'laced', ...UP, tilt: -5 },
    anger: { acts: [undefined, 'warn'], arms: ['hip', 'hang'], ...BROAD, lean: 5 },
    sorrow: one('heart', { ...DOWN, tilt: 9 }),
    wink: one('psst', { tilt: -7 }),
  },
  'hollin-moor/ottoline': {
    smile: { pose: 'laced', tilt: 4 },
    laugh: one('mouth', { tilt: -7 }),
    smirk: one('spectacles', { tilt: 5 }),
    calm: { pose: 'joined' },
    thinking: two('hold', 'chin', { tilt: 7 }),
    surprise: one('heart', { ...UP, lean: -4 }),
    worry: two('hold', 'cheek', { tilt: -6 }),
    anger: one('warn', BROAD),
    sorrow: one('heart', { ...DOWN, tilt: 9 }),
    wink: one('psst', { tilt: -6 }),
  },
  'hollin-moor/bram': {
    smile: one('stop', { tilt: 5 }),
    laugh: two('belly', 'belly', { lean: -7, tilt: -10 }),
    smirk: { arms: ['hip', 'hip'], tilt: 6 },
    calm: { arms: ['hang', 'hang'] },
    thinking: one('hair', { tilt: 9 }),
    surprise: two('cheek', 'cheek', { ...UP, lean: -6 }),
    worry: two('bite', 'bite', { ...UP, tilt: -6 }),
    anger: { pose: 'folded', ...UP, tilt: 6 },
    sorrow: one('hold', { ...DOWN, tilt: 11 }),
    wink: one('thumb', { tilt: -9 }),
  },
  'hollin-moor/isaure': {
    smile: { pose: 'carry', tilt: 3 },
    laugh: { pose: 'carry', acts: ['mouth'], tilt: -6 },
    smirk: { pose: 'folded', tilt: 5 },
    calm: { pose: 'carry' },
    thinking: { pose: 'carry', acts: ['temple'], tilt: 6 },
    surprise: { pose: 'carry', acts: ['heart'], ...UP, lean: -4 },
    worry: { pose: 'carry', acts: ['bite'], ...UP },
    anger: { arms: ['hip', 'hip'], ...BROAD, lean: 4 },
    sorrow: one('brow', { ...DOWN, tilt: 9 }),
    wink: { pose: 'carry', acts: ['two'], tilt: -6 },
  },
};

/**
 * A missing name, or one without its own table, falls back on the face. The name wins over the
 * build, so a listed cast member drawn with another build keeps the same gestures.
 */
export function findPosturesByMood(name: FaceName | undefined, { build, lashes, look }: Face): PostureByMood {
  // The first match counts, so an old person with lashes gets the table for old people. In the
  // last test a look.isLashed that is set, even to false, overrides `lashes`.
  const like: FaceName =
    build === 'child' || build === 'small' || build === 'imp'
      ? 'hollin-moor/bram'
      : build === 'old'
        ? 'hollin-moor/ottoline'
        : build === 'strong' || build === 'hulk' || build === 'stout'
          ? 'villain-probation/malgrath'
          : (look?.isLashed ?? lashes)
            ? 'borrowed-winters/sorrel'
            : 'wrong-window/theo';
  // The `!` holds because all five names that `like` can take have a table above. Removing one of
  // those would make this return undefined for the faces that borrow it, without a compile error.
  return (name && castPosturesByMood[name]) ?? castPosturesByMood[like]!;
}
