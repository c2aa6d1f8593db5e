/*
 * Finds out how movable parts of a picture carry out one clause. `movementOfPictureParts` tries
 * the most specific answer first: drawings that the parts have for the action, then special cases
 * such as eyes and lamps, then turning and breaking, and last the verb table shared with
 * belongings. The result mostly holds a function from seconds to a shift, and undefined means that
 * the clause moves nothing. `movementOfActionObject` enters the same path with parts that it finds
 * in the clause itself.
 */
import type { ItemShift } from '../../../art/heads/personMovementTypes';
import type { MovablePart, MovablePartAction } from '../../../art/lib/movableParts';
import { table } from '../../../kit/table';
import { belongingMovements } from './belongings';
import { REPETITION_PATTERN } from './clauses';
import {
  BLINKING_PATTERN,
  findPicturePartsNamedInText,
  isPicturePartOnlyLocation,
  type MovableParts,
  toSingularNoun,
} from './partsInClause';
import { oscillate } from './poseMovements';

const OPENS = /\b(?:open|wak|blink|wink)\w*/i;
const SHUTS = /\b(?:clos|shut)\w*|\bfalls? asleep\b/i;
const CHEERS = /\b(?:smil|laugh|grin|cheer|happ|warm|hot)\w*/i;
const COMES = /\b(?:arriv|com|pull|enter|appear|pass|driv|stop|roll|approach|rush|rac|speed|thunder)\w*/i;
const SPEAKS = /\b(?:speak|talk|sing|say|whisper|shout|scream|chew|open|mov)\w*/i;
const MEETS = /\b(?:touch|meet|join|kiss|hug|com\w* (?:together|closer)|reach\w* (?:for )?each)\w*/i;
const STOPPING_VERBS = /\b(?:stop|end|ceas|clear)(?:s|es|ped)?\b/i;
const REMAINS = /\bbehind$|\b(?:stays?|remains?|keeps? still)\b/i;
/**
 * Up to three words may stand between: "puts the old lamp out" matches.
 */
const GOES_OUT =
  /\b(?:go|goes|turns?|blows?|blown|puts?|dies|switch(?:es)?|snuffs?|burns?) (?:\w+ ){0,3}?(?:out|off|dark)\b/i;
const BREAKS = /\b(?:break|broke|shatter|crack|split|burst|explod|crumbl|collaps|smash)\w*/i;
/**
 * Round things, which turn in the plane of the picture; other things turn by getting narrower.
 */
const WHEEL = /^(?:storm|sun|wheel|clock|coin|moon|apple|ball|football)$/;
export const [WEATHER, LIGHT] = [/^(?:snow|rain)$/, /^(?:light|flame|lamp|candle)$/];

export interface PicturePartMovement {
  parts: readonly number[];
  /** Movements for which the part has drawings of its own, such as blinking. */
  able?: readonly MovablePartAction[];
  shift?: (seconds: number) => ItemShift;
  isPassing?: boolean;
  /** The part changes to its second drawing, for example from closed to open eyes. */
  isOther?: boolean;
  isBlinking?: boolean;
  isStaying?: boolean;
  /** The part enters the picture during the video. */
  isComing?: boolean;
  isMeeting?: boolean;
}

/**
 * Closing wins over blinking and keeps the lids at 0.05 of their height.
 */
const createEyelidMovement = (text: string): PicturePartMovement['shift'] => {
  if (SHUTS.test(text)) return () => ({ tall: 0.05 });
  const long = /\bslow/i.test(text) ? 1.5 : 0.5;
  // Each blink takes `long` seconds, followed by 0.9 seconds with open eyes, where `Math.min`
  // holds the sine at the end of its curve. Normally the cycle is 1.4 seconds: `tall` is 1 at 0,
  // 0.05 at 0.25 and 1 again from 0.5 on. A slow blink is closed at 0.75 and repeats after 2.4.
  return s => ({ tall: 1 - 0.95 * Math.sin(Math.PI * Math.min(1, (s % (long + 0.9)) / long)) ** 2 });
};

/**
 * The first matching case wins, so the order is part of the behaviour. Undefined sends the caller
 * on to its general rules.
 */
function findSpecialMovement(
  clause: string,
  all: MovableParts,
  parts: readonly number[],
): PicturePartMovement | undefined {
  const called = (name: RegExp) => parts.filter(i => all[i]!.names.some(one => name.test(one)));
  const away = called(/^away$/);
  // Parts that wait outside the picture react only to verbs of arriving; with other verbs, none of
  // the cases below is tried.
  if (away.length) return COMES.test(clause) ? { parts: away, shift: () => ({ x: -1150 }), isComing: true } : undefined;
  const [eyes, asleep] = [called(/^eye$/), called(/^lid$/)];
  if (asleep.length && OPENS.test(clause))
    return { parts: asleep, isOther: true, isBlinking: BLINKING_PATTERN.test(clause) };
  // Eyes are squeezed only if no lids are among the parts, because lids have a second drawing for
  // this.
  if (eyes.length && !asleep.length && (BLINKING_PATTERN.test(clause) || SHUTS.test(clause)))
    return { parts: eyes, shift: createEyelidMovement(clause), isPassing: BLINKING_PATTERN.test(clause) };
  const [faces, mouths, lights] = [called(/^sun$/), called(/^mouth$/), called(LIGHT)];
  if (faces.length && CHEERS.test(clause)) return { parts: faces, isOther: true };
  // The square keeps `tall` from exceeding 1, so the mouth only gets flatter than drawn and never
  // taller.
  if (mouths.length && SPEAKS.test(clause))
    return { parts: mouths, shift: s => ({ tall: 1 - 0.5 * oscillate(s, 0.9) ** 2 }), isPassing: true };
  if (lights.length && GOES_OUT.test(clause)) return { parts: lights, shift: () => ({ opacity: 0 }) };
  if (REMAINS.test(clause)) return { parts, isStaying: true };
  // Rain or snow that stops fades out. Other parts get an empty shift, which keeps them in place.
  if (STOPPING_VERBS.test(clause)) return { parts, shift: () => (called(WEATHER).length ? { opacity: 0 } : {}) };
  // One part alone has nothing to meet.
  return parts.length > 1 && MEETS.test(clause) ? { parts, isMeeting: true } : undefined;
}

/** Matches verbs before the actual one: in "he starts to cry", the action is "cry". */
const STARTS = /^(?:start|begin|beg[au]n|let|keep|kept)(?:s|ting|ning|ed)?$/;
/** Short words that must match completely, so that "one" doesn't count as "on". */
const WAYS = /^(?:on|off|out|up|in|lit)$/;
/**
 * Comparing only the beginning would be too loose here: "go" would match "gold", "light" would
 * match "lightning" and "star" would match "start".
 */
const FORMS = table<Record<string, RegExp>>({
  go: /^go(?:es|ing|ne)?$/,
  light: /^light(?:s|ed|ing|ens?)?$/,
  star: /^star(?:e[sd]?|ing)$/,
});
const isSaid = (one: string, word: string) =>
  FORMS[one]?.test(word) ?? (WAYS.test(one) ? word === one : word.startsWith(one));

/** The part's name is ignored: "the rider waves" doesn't ask for riding. */
export function findPartActionInClause(clause: string, { names, able = [] }: MovablePart) {
  // Without this, "falls asleep" would ask for falling.
  const said = clause.toLowerCase().replace(/\bfall(?:s|ing)? asleep\b/, 'sleeps');
  const words = (said.match(/[\p{L}']+/gu) ?? []).filter(word => !STARTS.test(word));
  const own = words.filter(word => !names.includes(toSingularNoun(word)));
  const told = (by: readonly string[]) => {
    // The order of `able` decides between several matches, not the order of words in the clause.
    // Repetition prefers an action that passes.
    const those = able.filter(({ said }) => said.some(one => by.some(word => isSaid(one, word))));
    return (REPETITION_PATTERN.test(clause) && those.find(({ isPassing }) => isPassing)) || those[0];
  };
  // The part's own name counts only if no other word has found an action.
  return told(own) ?? told(words);
}

/**
 * The verb table mostly lists forms with "s", so these are appended to each "ing" form: "running"
 * adds "runs", "flying" adds "flies" and "dancing" adds "dances". Misspelt forms such as "flys"
 * are added too and simply match nothing useful. A doubled consonant is reduced to one, except for
 * letters such as "l", so that "falling" gives "falls".
 */
const simplifyVerb = (clause: string) =>
  clause.replace(/\b(\p{L}{2,}?)(?:([bdgmnprt])\2)?ing\b/giu, (match, stem: string, twice = '') => {
    const verb = stem + twice;
    return `${match} ${verb}s ${verb}es ${verb.replace(/y$/, 'ie')}s`;
  });

export function movementOfPictureParts(
  clause: string,
  all: MovableParts,
  parts: readonly number[],
  isLoop: boolean,
): PicturePartMovement | undefined {
  if (!parts.length) return undefined;
  // Parts without a suitable drawing add nothing here, so `able` can be shorter than `parts`.
  const able = parts.flatMap(i => findPartActionInClause(clause, all[i]!) ?? []);
  if (able.length) return { parts, able, isPassing: able.every(one => one.isPassing) };
  if (parts.every(i => all[i]!.isWithin)) return undefined;
  // Must come before the weather check below, so that rain can stop although it doesn't move.
  const own = findSpecialMovement(clause, all, parts);
  if (own) return own;
  if (isPicturePartOnlyLocation(clause, all, parts)) return undefined;
  // Snow falls as a weather effect, so the snow in the picture doesn't move.
  if (parts.every(i => all[i]!.names.some(name => WEATHER.test(name)))) return undefined;
  if (/\b(?:rocks?|bobs?|sways?|swings?)\b/i.test(clause))
    return { parts, shift: s => ({ turn: 5 * oscillate(s, 1.67), y: 9 * oscillate(s, 1.25) }), isPassing: true };
  if (
    parts.some(i => all[i]!.names.some(name => WHEEL.test(name))) &&
    /\b(?:round|around|rotat\w*|spin\w*|turn\w*|whirl\w*)\b/i.test(clause)
  )
    return { parts, shift: s => ({ turn: 144 * s }) };
  if (/\b(?:round|around|rotat\w*|sweeps?|spins?|circles?|turns)\b/i.test(clause))
    return { parts, shift: s => ({ narrow: Math.cos((s * 2 * Math.PI) / 2.5) }), isPassing: true };
  if (BREAKS.test(clause)) return { parts, shift: () => ({ apart: 1 }) };
  const text = simplifyVerb(clause);
  const row = belongingMovements.find(([said]) => said.test(text));
  if (!row) return undefined;
  const shift = row[1](text);
  // In a loop, a part can't leave the picture, because it would be missing most of the time.
  if (isLoop && !row[2])
    return {
      parts,
      shift: s => ({ x: 26 * oscillate(s, 5), y: 8 * oscillate(s, 1.25), turn: 2 * oscillate(s, 1.67) }),
      isPassing: true,
    };
  return { parts, shift: typeof shift === 'function' ? shift : () => shift, isPassing: row[2] };
}

/** Moves the object of an action if the subject can't do it: in "the girl opens her backpack", the backpack moves. */
export function movementOfActionObject(clause: string, all: MovableParts): PicturePartMovement | undefined {
  // Only parts with a drawing for the action remain, so the call below ends at its first case, or
  // returns undefined for an empty list.
  const parts = findPicturePartsNamedInText(clause, all).filter(i => findPartActionInClause(clause, all[i]!));
  return movementOfPictureParts(clause, all, parts, false);
}
