import { within } from '../grips';
import type { Beat, Deed, Script } from './script';

/** A film that goes round ends where it began: what is done there goes on all the time, or is undone again. */

const named = (deeds: string) => new Set(deeds.split(' ') as Deed[]);
/** Where these end they begin again. */
const TURNING = named('go chase pelt juggle spray shower toast leap');
/** Whoever does this is at it all the time. */
const LASTING = named(
  'pose feel look perform dance hover work glow burn speak howl eat fight fume cradle shake flicker hide lurk wield hug turn greet kindle blow surge strike loom stay',
);
/** There and back, with a rest between. */
const [THERE, BACK] = [0.46, 0.56];

/** The part of a film that is seen then. */
export function partOf({ isLoop }: Pick<Script, 'isLoop'>, part: number): number {
  if (!isLoop) return part;
  const own = part - Math.floor(part);
  return Math.min(within(own, 0, THERE), 1 - within(own, BACK, 1));
}

/** How much of it has been done by then, and whether that is undone just now. */
export function roundAt(beat: Beat, part: number): { own: number; isReturning: boolean } {
  const isAlways = beat.from === 0 && beat.till === 1;
  const now = part - Math.floor(part);
  if (isAlways && TURNING.has(beat.deed)) return { own: now || 0.0001, isReturning: false };
  if (isAlways && LASTING.has(beat.deed)) return { own: 0.8, isReturning: false };
  return { own: within(partOf({ isLoop: true }, part), beat.from, beat.till), isReturning: now > BACK };
}

/** They are on the way from the beginning to the end, and the camera goes with them. */
const isGoing = ({ deed, way, from, till }: Beat) =>
  /^(?:go|chase)$/.test(deed) && way !== 'past' && from === 0 && till === 1;

/** Somebody who gets on and on in it, or is on what does. */
export function isUnderway({ beats, roles }: Pick<Script, 'beats' | 'roles'>, id: number): boolean {
  const { on, heldBy, pillion } = roles[id]!;
  const isGoer = beats.some(beat => isGoing(beat) && (beat.by.includes(id) || beat.to?.includes(id)));
  const base = on ?? heldBy ?? pillion;
  return isGoer || (base !== undefined && base !== id && isUnderway({ beats, roles }, base));
}
export const isTreading = ({ isLoop, isIndoors, ground, beats }: Script) =>
  Boolean(isLoop) && !isIndoors && !/^(?:gorge|stairs|slope|gaps|roofs|deck)$/.test(ground) && beats.some(isGoing);
