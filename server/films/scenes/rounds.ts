import { isAlive } from '../doers';
import { within } from '../grips';
import type { Beat, Deed, Script } from './script';

/** A film that goes round ends where it began: what is done there goes on all the time, or is undone again. */

const named = (deeds: string) => new Set(deeds.split(' ') as Deed[]);
/** Where these end they begin again. */
const TURNING = named('go chase pelt juggle spray shower toast leap');
/** Whoever does this is at it all the time. */
const LASTING = named(
  'pose feel look perform dance hover work glow burn speak howl eat fight fume cradle shake flicker hide lurk wield hug turn greet kindle blow surge strike loom hop stay',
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
const isWay = ({ deed, from, till }: Beat) => /^(?:go|chase)$/.test(deed) && from === 0 && till === 1;

/** A loop in which all are on the way goes with them; where others stay, whoever passes leaves the picture and comes again. */
export function inRound(told: Script): Script & { isTreading: boolean } {
  // Whoever rides into the sunset rides on and on.
  const isAway = ({ deed, to = [], from, till }: Beat) =>
    /^(?:enter|leave|arrive)$/.test(deed) && !to.length && from === 0 && till === 1;
  const script: Script = told.isLoop
    ? { ...told, beats: told.beats.map(beat => (isAway(beat) ? { ...beat, deed: 'go', way: undefined } : beat)) }
    : told;
  const { isLoop, isIndoors, ground, beats, roles } = script;
  // Along a fence one goes there and back.
  const isLedge = ({ by }: Beat) =>
    by.some(
      id => roles[id]!.on !== undefined && !/boat|ship|canoe|carriage|truck|balloon/.test(roles[roles[id]!.on!]!.name),
    );
  if (isLoop && beats.some(beat => isWay(beat) && isLedge(beat))) return { ...script, isTreading: false };
  const goers = new Set(beats.filter(isWay).flatMap(({ by, to = [] }) => [...by, ...to]));
  const isOpen = !isIndoors && !/^(?:gorge|stairs|slope|gaps|roofs|deck|balcony|bank)$/.test(ground);
  const isTreading =
    Boolean(isLoop) &&
    isOpen &&
    goers.size > 0 &&
    beats.every(beat => isWay(beat) || beat.by.every(id => goers.has(id))) &&
    roles.every(
      ({ name, isHidden, isTool, on, heldBy, isCrowd }, id) =>
        goers.has(id) || isHidden || isTool || isCrowd || on !== undefined || heldBy !== undefined || !isAlive(name),
    );
  if (!isLoop || !goers.size) return { ...script, isTreading: false };
  const wayOf = (way: Beat['way']) => (isTreading ? (way === 'past' ? undefined : way) : 'past');
  return {
    ...script,
    isTreading,
    beats: beats.map(beat => (isWay(beat) && beat.deed === 'go' ? { ...beat, way: wayOf(beat.way) } : beat)),
  };
}
