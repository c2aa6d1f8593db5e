import type { Shift } from '../../../assets/src/world/posters/moved';
import type { Moment } from '../../drawing/parts';
import { kindsOf } from '../../language/ancestry';
import { eased, within } from '../easing';
import { movesIn } from '../moves';
import { belongings } from './belongings';
import { clausesIn, type Film } from './clauses';

/** Covers and places whose parts have names: what is told of one of these, it does in the picture itself. */

type Names = readonly (readonly string[])[];

/** So long a loop is moved, and then is back where it began. */
const CLOSING = [0.8, 0.97] as const;
const FIRST = 0.05;
const LIVELY = /\b(?:mov(?:e|es|ing|ement)|loop\w*|animat\w*|alive|life|everything|subtle|gentl\w*|slight\w*)\b/i;
const OTHER = /\b(?:open|wak|blink|clos|shut|wink)\w*/i;
const BLINKS = /\b(?:blink|wink)\w*/i;

const singular = (word: string) => word.replace(/(?<=[^su])s$/, '');
const wave = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

/** What things do by themselves, so that a picture is alive. */
const HABITS: readonly (readonly [RegExp, (part: number, seconds: number) => Shift])[] = [
  [/^(?:boat|ship|duck|pod|barge|ferry)$/, (_, s) => ({ turn: 3 * wave(s, 2.5), y: 7 * wave(s, 1.67) })],
  [/^(?:light|beam)$/, part => ({ narrow: Math.cos(part * 2 * Math.PI) })],
  [/^(?:steam|smoke)$/, (_, s) => ({ x: 10 * wave(s, 2.5), narrow: 1 + 0.2 * wave(s, 1.67) })],
  [/^(?:bird|crane)$/, (_, s) => ({ x: 12 * wave(s, 5), y: 14 * wave(s, 2.5) })],
  [/^(?:train|car|tram)$/, (_, s) => ({ y: 2 * wave(s, 0.4) })],
  [/^(?:eye|house|card|mouth)$/, () => ({})],
];
const habitOf = (names: readonly string[]) =>
  HABITS.find(([said]) => names.some(name => said.test(name)))?.[1] ??
  ((_: number, s: number): Shift => ({ turn: 1.6 * wave(s, 2.5) }));

/** Of which parts a clause tells: all of a kind, if there are several. */
function meantBy(clause: string, names: Names) {
  const words = (clause.toLowerCase().match(/\p{L}{3,}/gu) ?? []).map(singular);
  const all = (is: (name: string, word: string) => boolean) =>
    names.flatMap((own, i) => (own.some(name => words.some(word => is(name, word))) ? [i] : []));
  const called = all((name, word) => name === word);
  return called.length ? called : all((name, word) => kindsOf(name).includes(word) || kindsOf(word)[0] === name);
}

interface Doing {
  parts: readonly number[];
  shift?: (seconds: number) => Shift;
  isPassing?: boolean;
  /** They are as they also can be. */
  isOther?: boolean;
  isBlinking?: boolean;
}

function doingIn(clause: string, names: Names, isLoop = false): Doing | undefined {
  const parts = meantBy(clause, names);
  if (!parts.length) return undefined;
  if (OTHER.test(clause) && parts.some(i => names[i]!.includes('eye')))
    return { parts: parts.filter(i => names[i]!.includes('eye')), isOther: true, isBlinking: BLINKS.test(clause) };
  if (/\b(?:rocks?|bobs?|sways?|swings?)\b/i.test(clause))
    return { parts, shift: s => ({ turn: 5 * wave(s, 1.67), y: 9 * wave(s, 1.25) }), isPassing: true };
  if (/\b(?:round|around|rotat\w*|sweeps?|spins?|circles?|turns)\b/i.test(clause))
    return { parts, shift: s => ({ narrow: Math.cos((s * 2 * Math.PI) / 2.5) }), isPassing: true };
  const row = belongings.find(([said]) => said.test(clause));
  if (!row) return undefined;
  const shift = row[1](clause);
  // Whatever leaves a picture that goes round would be gone for most of it.
  if (isLoop && !row[2])
    return {
      parts,
      shift: s => ({ x: 26 * wave(s, 5), y: 8 * wave(s, 1.25), turn: 2 * wave(s, 1.67) }),
      isPassing: true,
    };
  return { parts, shift: typeof shift === 'function' ? shift : () => shift, isPassing: row[2] };
}

const OF_PICTURE =
  /\b(?:everything|nothing|all) (?:else|stays?|remains?)|\bstays? (?:as|the same|still)|\b(?:cover|picture|video|film|loop)\b/i;

/** Whether all that happens there is done by what has a name. */
export const isDoneBy = (names: Names, told: string, deeds: readonly string[]) =>
  names.length > 0 &&
  deeds.every(deed => OF_PICTURE.test(deed) || clausesIn(deed).some(clause => doingIn(clause, names))) &&
  (LIVELY.test(told) || clausesIn(told).some(clause => doingIn(clause, names)));

/** How everything is in each frame. */
export function doneBy(names: Names, told: string, { seconds, rate, isLoop }: Film): Moment[] {
  const doings = clausesIn(told).flatMap(clause => doingIn(clause, names, isLoop) ?? []);
  const busy = new Set(doings.flatMap(({ parts }) => parts));
  const isLively = isLoop || LIVELY.test(told) || !doings.length || movesIn(told).air !== undefined;
  const count = Math.max(2, Math.round(seconds * rate));
  return Array.from({ length: count }, (_, frame) => {
    const part = frame / count;
    const now = part * seconds;
    const open = isLoop ? 1 - eased(within(part, ...CLOSING)) : 1;
    const shifts: Record<number, Shift> = {};
    const others: number[] = [];
    for (const [i, own] of names.entries()) if (isLively && !busy.has(i)) shifts[i] = habitOf(own)(part, now);
    for (const [i, { parts, shift, isPassing, isOther, isBlinking }] of doings.entries()) {
      // What happens first is seen first, and goes on.
      const from = FIRST + (isPassing ? 0 : (i / doings.length) * 0.7);
      const way = eased(within(part, from, isPassing ? from + 0.1 : Math.min(0.97, from + 0.88))) * open;
      for (const one of parts) {
        if (shift) shifts[one] = along(shift(Math.max(0, part - from) * seconds), way);
        if (isOther && way > 0.3 && (!isBlinking || Math.floor(now * 5) % 6 > 0)) others.push(one);
      }
    }
    return { ...(isLively && { time: part }), shifts, ...(others.length && { others }) };
  });
}

const REST = { x: 0, y: 0, turn: 0, size: 1, opacity: 1, narrow: 1, tall: 1, glow: 0 } as const;
const along = (shift: Shift, way: number): Shift =>
  Object.fromEntries(
    (Object.keys(REST) as (keyof typeof REST)[]).flatMap(name =>
      shift[name] === undefined ? [] : [[name, REST[name] + (shift[name] - REST[name]) * way]],
    ),
  );
