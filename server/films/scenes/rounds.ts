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
  const now = part - Math.floor(part);
  if (isAlways(beat) && TURNING.has(beat.deed)) return { own: now || 0.0001, isReturning: false };
  if (isAlways(beat) && LASTING.has(beat.deed)) return { own: 0.8, isReturning: false };
  return { own: within(partOf({ isLoop: true }, part), beat.from, beat.till), isReturning: now > BACK };
}

const isAlways = ({ from, till }: Beat) => from === 0 && till === 1;
/** They are on the way from the beginning to the end. */
const isWay = (beat: Beat) => /^(?:go|chase)$/.test(beat.deed) && isAlways(beat);

/** Somebody who gets on and on in it, or is on what does. */
export function isUnderway({ beats, roles }: Pick<Script, 'beats' | 'roles'>, id: number): boolean {
  const { on, heldBy, pillion } = roles[id]!;
  const isGoer = beats.some(
    beat => isWay(beat) && beat.way !== 'past' && [...beat.by, ...(beat.to ?? [])].includes(id),
  );
  const base = on ?? heldBy ?? pillion;
  return isGoer || (base !== undefined && base !== id && isUnderway({ beats, roles }, base));
}

/** A loop in which all are on the way goes with them; where others stay, whoever passes leaves the picture and comes again. */
export function inRound(told: Script): Script & { isTreading: boolean } {
  if (!told.isLoop) return { ...told, isTreading: false };
  // Whoever rides into the sunset rides on and on.
  const isAway = (beat: Beat) => /^(?:enter|leave|arrive)$/.test(beat.deed) && !beat.to?.length && isAlways(beat);
  const script: Script = {
    ...told,
    beats: told.beats.map(beat => (isAway(beat) ? { ...beat, deed: 'go', way: undefined } : beat)),
  };
  const { isIndoors, ground, beats, roles } = script;
  // Along a fence one goes there and back.
  const isLedge = ({ by }: Beat) =>
    by.some(
      id => roles[id]!.on !== undefined && !/boat|ship|canoe|carriage|truck|balloon/.test(roles[roles[id]!.on!]!.name),
    );
  const ways = beats.filter(isWay);
  const goers = new Set(ways.flatMap(({ by, to = [] }) => [...by, ...to]));
  if (!goers.size || ways.some(isLedge)) return { ...script, isTreading: false };
  const isOpen = !isIndoors && !/^(?:gorge|stairs|slope|gaps|roofs|deck|balcony|bank)$/.test(ground);
  const isTreading =
    isOpen &&
    beats.every(beat => isWay(beat) || beat.by.every(id => goers.has(id))) &&
    roles.every(
      ({ name, isHidden, isTool, on, heldBy, isCrowd }, id) =>
        goers.has(id) || isHidden || isTool || isCrowd || on !== undefined || heldBy !== undefined || !isAlive(name),
    );
  const wayOf = (way: Beat['way']) => (isTreading ? (way === 'past' ? undefined : way) : 'past');
  return {
    ...script,
    isTreading,
    beats: beats.map(beat => (isWay(beat) && beat.deed === 'go' ? { ...beat, way: wayOf(beat.way) } : beat)),
  };
}
