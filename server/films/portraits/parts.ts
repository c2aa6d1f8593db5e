import type { Ability, Movable } from '../../../assets/src/lib/named';
import type { Shift } from '../../../assets/src/world/posters/moved';
import type { Moment } from '../../drawing/parts';
import { kindsOf } from '../../language/ancestry';
import { eased, within } from '../easing';
import { movesIn } from '../moves';
import { wave } from './bearing';
import { belongings } from './belongings';
import { clausesIn, type Film, OVER_AND_OVER } from './clauses';

/** Covers and places whose parts have names: what is told of one of these, it does in the picture itself. */

type Parts = readonly Movable[];

/** So long a loop is moved, and then is back where it began. */
const CLOSING = [0.8, 0.97] as const;
const FIRST = 0.05;
const LIVELY = /\b(?:mov(?:e|es|ing|ement)|loop\w*|animat\w*|alive|life|everything|subtle|gentl\w*|slight\w*)\b/i;
const OPENS = /\b(?:open|wak|blink|wink)\w*/i;
const BLINKS = /\b(?:blink|wink)\w*/i;
const SHUTS = /\b(?:clos|shut)\w*|\bfalls? asleep\b/i;
const CHEERS = /\b(?:smil|laugh|grin|cheer|happ|warm|hot)\w*/i;
const COMES = /\b(?:arriv|com|pull|enter|appear|pass|driv|stop|roll|approach|rush|rac|speed|thunder)\w*/i;
const SPEAKS = /\b(?:speak|talk|sing|say|whisper|shout|scream|chew|open|mov)\w*/i;
const MEETS = /\b(?:touch|meet|join|kiss|hug|com\w* (?:together|closer)|reach\w* (?:for )?each)\w*/i;
/** Whatever it did before, it does no longer. */
const ENDS = /\b(?:stop|end|ceas|clear)(?:s|es|ped)?\b/i;
const REMAINS = /\bbehind$|\b(?:stays?|remains?|keeps? still)\b/i;
const GOES_OUT =
  /\b(?:go|goes|turns?|blows?|blown|puts?|dies|switch(?:es)?|snuffs?|burns?) (?:\w+ ){0,3}?(?:out|off|dark)\b/i;
const BREAKS = /\b(?:break|broke|shatter|crack|split|burst|explod|crumbl|collaps|smash)\w*/i;
const WHEEL = /^(?:storm|sun|wheel|clock|coin|moon|apple|ball|football)$/;
const [WEATHER, LIGHT] = [/^(?:snow|rain)$/, /^(?:light|flame|lamp|candle)$/];

const SINGULARS = new Map([
  ['men', 'man'],
  ['women', 'woman'],
  ['feet', 'foot'],
  ['children', 'child'],
  ['leaves', 'leaf'],
  ['wolves', 'wolf'],
  ['knives', 'knife'],
  ['mice', 'mouse'],
  ['geese', 'goose'],
  ['teeth', 'tooth'],
  ['cookies', 'cookie'],
  ['zombies', 'zombie'],
  ['thieves', 'thief'],
]);
const singular = (word: string) =>
  SINGULARS.get(word) ??
  word
    .replace(/(?<=\w{3})ies$/, 'y')
    .replace(/(?<=x|ch|sh|ss)es$/, '')
    .replace(/(?<=[^su])s$/, '');

/** What things do by themselves, so that a picture is alive. */
const HABITS: readonly (readonly [RegExp, (part: number, seconds: number) => Shift])[] = [
  [/^(?:boat|ship|duck|pod|barge|ferry)$/, (_, s) => ({ turn: 3 * wave(s, 2.5), y: 7 * wave(s, 1.67) })],
  [/^(?:light|beam)$/, part => ({ narrow: Math.cos(part * 2 * Math.PI) })],
  [/^(?:steam|smoke)$/, (_, s) => ({ x: 10 * wave(s, 2.5), narrow: 1 + 0.2 * wave(s, 1.67) })],
  [/^(?:bird|crane)$/, (_, s) => ({ x: 12 * wave(s, 5), y: 14 * wave(s, 2.5) })],
  [/^(?:train|car|tram)$/, (_, s) => ({ y: 2 * wave(s, 0.4) })],
  [/^snow$/, (_, s) => ({ x: 12 * wave(s, 5) })],
  [/^(?:eye|house|card|mouth|moon|rain|string|vase|sword|bubble|curtain|robe)$/, () => ({})],
];
/** Whoever can do something of their own doesn't sway besides. */
const habitOf = ({ names, able }: Movable) =>
  HABITS.find(([said]) => names.some(name => said.test(name) && !(able && LIGHT.test(name))))?.[1] ??
  ((_: number, s: number): Shift => (able ? {} : { turn: 1.6 * wave(s, 2.5) }));

/** "The hand lets the broom fall": it is the broom that falls. */
const LETS = /\b(?:lets?|drops?|throws?|loses?|releases?) (?=(?:the|his|her|its|their|an?) )/i;

/** Of which parts a clause tells: all of a kind, if there are several. */
function meantBy(clause: string, all: Parts): number[] {
  const lets = LETS.exec(clause);
  const dropped = lets ? meantBy(clause.slice(lets.index + lets[0].length), all) : [];
  if (dropped.length) return dropped;
  // Whoever blinks does it with their eyes.
  const eyes = BLINKS.test(clause) ? all.flatMap(({ names }, i) => (names.includes('eye') ? [i] : [])) : [];
  if (eyes.length) return eyes;
  const said = clause.toLowerCase().match(/\p{L}{2,}/gu) ?? [];
  const words = said.map(singular);
  const those = (is: (name: string, word: string) => boolean) =>
    all.flatMap(({ names }, i) => (names.some(name => words.some(word => is(name, word))) ? [i] : []));
  // Whoever does it is told of first: "the eye looks at the station"; and "the moustache man" is a man.
  const isName = (word?: string) => all.some(({ names }) => names.includes(word ?? ''));
  const first = words.find((word, i) => isName(word) && !(isName(words[i + 1]) && said[i + 1] === words[i + 1]));
  const called = those(name => name === first);
  // "The person with the umbrella" is one of several.
  const [, told = ''] = /\b(?:with|in|wearing|under|holding) ((?:\p{L}+ ?){1,3})/iu.exec(clause) ?? [];
  const theirs = told.toLowerCase().split(' ').map(singular);
  const one = called.filter(i => all[i]!.names.some(name => theirs.includes(name)));
  if (called.length) return one.length ? one : called;
  const alike = those((name, word) => kindsOf(name).includes(word) || kindsOf(word)[0] === name);
  return alike.length || !words.some(word => PRONOUN.test(word)) ? alike : those(name => name === 'hero');
}

const PRONOUN = /^(?:he|she|it|him|her|they|them)$/;

interface Doing {
  parts: readonly number[];
  /** The picture itself draws it; each of them may have its own way. */
  able?: readonly Ability[];
  shift?: (seconds: number) => Shift;
  isPassing?: boolean;
  /** They are as they also can be. */
  isOther?: boolean;
  isBlinking?: boolean;
  /** Nothing happens to them. */
  isStaying?: boolean;
  /** They weren't there yet. */
  isComing?: boolean;
  /** They come as near to each other as they can. */
  isMeeting?: boolean;
}

/** Eyes that close for a moment again and again, or for good. */
const lids = (told: string): Doing['shift'] => {
  if (SHUTS.test(told)) return () => ({ tall: 0.05 });
  const long = /\bslow/i.test(told) ? 1.5 : 0.5;
  return s => ({ tall: 1 - 0.95 * Math.sin(Math.PI * Math.min(1, (s % (long + 0.9)) / long)) ** 2 });
};

/** What only eyes, faces, mouths, lights and the weather do. */
function ownDoing(clause: string, all: Parts, parts: readonly number[]): Doing | undefined {
  const called = (name: RegExp) => parts.filter(i => all[i]!.names.some(one => name.test(one)));
  const away = called(/^away$/);
  if (away.length) return COMES.test(clause) ? { parts: away, shift: () => ({ x: -1150 }), isComing: true } : undefined;
  const [eyes, asleep] = [called(/^eye$/), called(/^lid$/)];
  if (asleep.length && OPENS.test(clause)) return { parts: asleep, isOther: true, isBlinking: BLINKS.test(clause) };
  if (eyes.length && !asleep.length && (BLINKS.test(clause) || SHUTS.test(clause)))
    return { parts: eyes, shift: lids(clause), isPassing: BLINKS.test(clause) };
  const [faces, mouths, lights] = [called(/^sun$/), called(/^mouth$/), called(LIGHT)];
  if (faces.length && CHEERS.test(clause)) return { parts: faces, isOther: true };
  if (mouths.length && SPEAKS.test(clause))
    return { parts: mouths, shift: s => ({ tall: 1 - 0.5 * wave(s, 0.9) ** 2 }), isPassing: true };
  if (lights.length && GOES_OUT.test(clause)) return { parts: lights, shift: () => ({ opacity: 0 }) };
  if (REMAINS.test(clause)) return { parts, isStaying: true };
  if (ENDS.test(clause)) return { parts, shift: () => (called(WEATHER).length ? { opacity: 0 } : {}) };
  return parts.length > 1 && MEETS.test(clause) ? { parts, isMeeting: true } : undefined;
}

/** "He starts to cry": that is no staring. */
const STARTS = /^(?:start|begin|beg[au]n|let|keep|kept)(?:s|ting|ning|ed)?$/;
/** "One" is no "on", "little" not "lit", and "goodbye" nobody's going. */
const WAYS = /^(?:on|off|out|up|in|lit)$/;
const FORMS: Record<string, RegExp> = {
  go: /^go(?:es|ing|ne)?$/,
  light: /^light(?:s|ed|ing|ens?)?$/,
  star: /^star(?:e[sd]?|ing)$/,
};
const isSaid = (one: string, word: string) =>
  FORMS[one]?.test(word) ?? (WAYS.test(one) ? word === one : word.startsWith(one));

/** What of all that a part can do a clause tells of: "the rider waves" has a rider in it, and no riding. */
function ableTo(clause: string, { names, able = [] }: Movable) {
  const said = clause.toLowerCase().replace(/\bfall(?:s|ing)? asleep\b/, 'sleeps');
  const words = (said.match(/[\p{L}']+/gu) ?? []).filter(word => !STARTS.test(word));
  const own = words.filter(word => !names.includes(singular(word)));
  const told = (by: readonly string[]) => {
    const those = able.filter(({ said }) => said.some(one => by.some(word => isSaid(one, word))));
    return (OVER_AND_OVER.test(clause) && those.find(({ isPassing }) => isPassing)) || those[0];
  };
  return told(own) ?? told(words);
}

/** Whatever goes on and on takes so long each time. */
const AGAIN_S = 1.6;

/** "A whale jumps out of the water next to the ship": it isn't the ship that jumps. */
const isBeside = (clause: string, all: Parts, parts: readonly number[]) =>
  /^an? /i.test(clause) &&
  parts.every(i => all[i]!.names.some(name => new RegExp(`${WHERE}(?:\\p{L}+ )?${name}`, 'iu').test(clause)));
const WHERE =
  '\\s(?:to|near|over|under|above|below|behind|before|beside|of|at|on|onto|in|into|inside|from|through|across|around|by|past|towards?|with) (?:the |an? |his |her |its |their )';

/** "The shoes start dancing", "boat passing": they dance, and it passes. */
const finite = (clause: string) =>
  clause.replace(/\b(\p{L}{2,}?)(?:([bdgmnprt])\2)?ing\b/giu, (whole, stem: string, twice = '') => {
    const verb = stem + twice;
    return `${whole} ${verb}s ${verb}es ${verb.replace(/y$/, 'ie')}s`;
  });

function doingOf(clause: string, all: Parts, parts: readonly number[], isLoop: boolean): Doing | undefined {
  if (!parts.length) return undefined;
  const able = parts.flatMap(i => ableTo(clause, all[i]!) ?? []);
  if (able.length) return { parts, able, isPassing: able.every(one => one.isPassing) };
  if (parts.every(i => all[i]!.isWithin)) return undefined;
  const own = ownDoing(clause, all, parts);
  if (own) return own;
  if (isBeside(clause, all, parts)) return undefined;
  // Snow that falls is in the air, and stays where it is drawn.
  if (parts.every(i => all[i]!.names.some(name => WEATHER.test(name)))) return undefined;
  if (/\b(?:rocks?|bobs?|sways?|swings?)\b/i.test(clause))
    return { parts, shift: s => ({ turn: 5 * wave(s, 1.67), y: 9 * wave(s, 1.25) }), isPassing: true };
  if (
    parts.some(i => all[i]!.names.some(name => WHEEL.test(name))) &&
    /\b(?:round|around|rotat\w*|spin\w*|turn\w*|whirl\w*)\b/i.test(clause)
  )
    return { parts, shift: s => ({ turn: 144 * s }) };
  if (/\b(?:round|around|rotat\w*|sweeps?|spins?|circles?|turns)\b/i.test(clause))
    return { parts, shift: s => ({ narrow: Math.cos((s * 2 * Math.PI) / 2.5) }), isPassing: true };
  if (BREAKS.test(clause)) return { parts, shift: () => ({ apart: 1 }) };
  const told = finite(clause);
  const row = belongings.find(([said]) => said.test(told));
  if (!row) return undefined;
  const shift = row[1](told);
  // Whatever leaves a picture that goes round would be gone for most of it.
  if (isLoop && !row[2])
    return {
      parts,
      shift: s => ({ x: 26 * wave(s, 5), y: 8 * wave(s, 1.25), turn: 2 * wave(s, 1.67) }),
      isPassing: true,
    };
  return { parts, shift: typeof shift === 'function' ? shift : () => shift, isPassing: row[2] };
}

/** "The sun stops shivering, smiles and gets warm": whoever did the last thing does the next. */
const GOES_ON =
  /^(?:(?:it|he|she|they|who|which|both|more|even) |(?!(?:his|its|this|(?:every|any|some|no)?thing|always|during|morning|evening)\b)\p{L}+(?:s|ing)\b)/iu;

/** "Lights go on": these are no deed, as in "waves at us". */
const THOSE =
  /^(\p{L}+(?:s|ing)) (?!(?:at|to|on|into?|out|up|down|off|over|away|back|from|for|with|like|an?|the|his|her|its|their|us|him|it|them)\b)\p{L}/iu;
const isOfThose = (clause: string, all: Parts) => {
  const [, those = ''] = THOSE.exec(clause) ?? [];
  return all.some(({ names }) => names.includes(singular(those.toLowerCase())));
};

/** "The wave breaks. He gallops": that is somebody else. */
const isOfOther = (clause: string, all: Parts, last: readonly number[]) =>
  /^s?he\b/i.test(clause) &&
  last.length > 0 &&
  all.some(({ names }) => names.includes('hero')) &&
  !last.some(i => all[i]!.names.some(name => name === 'hero' || kindsOf(name).includes('person')));

/** "The camera goes up to the throne" moves no throne. */
const OF_CAMERA = /^(?:(?:the|a|slow|slowly|quick|smooth) )*(?:camera|zoom|pan)\b/i;

const namedIn = (told: string, all: Parts) => {
  const words = (told.toLowerCase().match(/\p{L}{2,}/gu) ?? []).map(singular);
  return all.flatMap(({ names }, i) => (names.some(name => words.includes(name)) ? [i] : []));
};

/** "The girl opens her backpack": what she can't do by herself is done to something. */
function doneTo(clause: string, all: Parts): Doing | undefined {
  const parts = namedIn(clause, all).filter(i => ableTo(clause, all[i]!));
  return doingOf(clause, all, parts, false);
}

/** "Turns off its light", "waves his hand": what is somebody's own does it. */
const OWN = /\b(?:its|his|her|their) ((?:\p{L}+ ){0,2}?\p{L}+)/giu;
const FIRST_VERB = /^(?:(?:start|begin|keep)\w* (?:to )?)?(\p{L}+)/iu;
const PRONOUN_FIRST = /^(?:it|he|she|they) (\p{L}+)/iu;

/** What is done there, and in which words. */
function doingsIn(told: string, all: Parts, isLoop = false) {
  let last: readonly number[] = [];
  let before: readonly number[] = [];
  const heroes = all.flatMap(({ names }, i) => (names.includes('hero') ? [i] : []));
  const isAbleTo = (said: string, those: readonly number[]) => those.some(i => ableTo(said, all[i]!));
  return clausesIn(told).flatMap(clause => {
    if (OF_CAMERA.test(clause)) return [];
    const meant = meantBy(clause, all);
    const goesOn = GOES_ON.test(clause) && !isOfThose(clause, all);
    const isOther = isOfOther(clause, all, last);
    const own = [...clause.matchAll(OWN)].flatMap(([, thing = '']) => namedIn(thing, all));
    const [, verb = ''] = PRONOUN_FIRST.exec(clause) ?? [];
    // Of several one says "they kiss and hug".
    const said = goesOn ? clause : (FIRST_VERB.exec(clause)?.[1] ?? '');
    // "The hand lets the ship go and it sails away", "he opens his eyes and smiles": whoever can do that is meant.
    const those = (isOther ? [heroes] : [last, ...(goesOn ? [before, heroes] : [])])
      .map(all => all.filter(one => isAbleTo(verb || said, [one])))
      .find(all => all.length);
    last = isAbleTo(clause, own) ? own : (those ?? (meant.length ? meant : goesOn && !isOther ? last : []));
    before = namedIn(clause, all);
    const doing = doingOf(clause, all, last, isLoop) ?? doneTo(clause, all);
    return doing ? [{ ...doing, clause }] : [];
  });
}

const OF_PICTURE =
  /\b(?:everything|nothing|all) (?:else|stays?|remains?)|\bstays? (?:as|the same|still)|\b(?:cover|picture|video|film|loop)\b/i;

/** "My daughter turns nine tomorrow": that is why somebody wishes for it, and not to be seen. */
const OF_WRITER =
  /^(?:my|our) (?:\w+ ){1,3}?(?:turns?|is|are|was|will|loves?|likes?|wants?|has|have|says?|said)\b|\b(?:tomorrow|yesterday|next week)\b/i;
/** "You realise that the forest is a crown": whoever sees the film does that by themselves. */
const OF_VIEWER = /^(?:we|you|i|the viewer)\b/i;
/** "Comes towards us" is known as "comes closer". */
const isSame = (clause: string, deed: string) => /^[a-z]+s /.test(deed) && clause.includes(/^[a-z]+/.exec(deed)![0]);

/** Whether all that happens there is done by what has a name. */
export function isDoneBy(all: Parts, told: string, deeds: readonly string[]) {
  const done = doingsIn(told, all);
  return (
    all.length > 0 &&
    deeds.every(
      deed =>
        OF_PICTURE.test(deed) ||
        OF_WRITER.test(deed) ||
        OF_VIEWER.test(deed) ||
        done.some(({ clause }) => clause.includes(clausesIn(deed)[0] ?? deed) || isSame(clause, deed)) ||
        doingsIn(deed, all).length > 0,
    ) &&
    (LIVELY.test(told) || done.length > 0)
  );
}

/** What is told besides what the picture draws by itself: a sun that sets there darkens nothing else, and sprinkles that rain are no rain. */
export function restOf(all: Parts, told: string) {
  const done = new Map(
    doingsIn(told, all).map(({ clause, able = [] }) => [clause, able.flatMap(({ said }) => said)] as const),
  );
  return clausesIn(told)
    .map(clause =>
      clause.replace(/\p{L}+/gu, word =>
        done.get(clause)?.some(one => word.toLowerCase().startsWith(one)) ? '' : word,
      ),
    )
    .join(', ');
}

/** Whether most of what is told is drawn by the picture itself. */
export function isDrawnBy(all: Parts, told: string) {
  const done = doingsIn(told, all);
  return done.length > 0 && done.filter(({ able }) => able?.length).length * 2 > done.length;
}

/** Whether any of it is. */
export const isMovedBy = (all: Parts, told: string) => doingsIn(told, all).length > 0;

/** "While" and "as" something is done, something else is. */
const MEANWHILE = /\b(?:while|whilst|as|meanwhile|at the same time)\b/i;

/** How somebody is meanwhile: "and his hand is trembling". */
const STATE = /\b(?:is|are) (?:\p{L}+ly )?\p{L}+ing\b/iu;

/** At which step each of them is done: one after the other, or at the same time. */
function stepsOf(told: string, doings: readonly { clause: string }[]) {
  let [step, at] = [0, 0];
  return doings.map(({ clause }, i) => {
    const next = Math.max(at, told.indexOf(clause, at));
    const between = told.slice(at, next);
    // "The boat goes by, the duck gets out of its way": that doesn't wait for the end of it.
    if (
      i > 0 &&
      !MEANWHILE.test(between.replace(/\bas (?:\w+ )?\w+ as\b/gi, '')) &&
      (!STATE.test(clause) || /\bthen\b/i.test(between))
    )
      step += /^\s*,\s*$/.test(between) ? 0.5 : 1;
    at = next + clause.length;
    return step;
  });
}

/** Things that leave set out slowly, and are seen for most of the film. */
const isLeaving = (shift: Shift) => Math.abs(shift.x ?? 0) > 300;
const STRIDES_A_SECOND = 7;

/** When the camera has come as near as it will. */
const NEAR = 0.4;

/** How everything is in each frame. */
export function doneBy(all: Parts, told: string, { seconds, rate, isLoop, isStill }: Film): Moment[] {
  const doings = doingsIn(told, all, isLoop).filter(one => !one.isStaying);
  const steps = stepsOf(told, doings);
  const stages = (steps.at(-1) ?? 0) + 1;
  const busy = new Set(doings.flatMap(({ parts }) => parts));
  const isLively = isLoop || LIVELY.test(told) || !doings.length || movesIn(told).air !== undefined;
  const count = Math.max(2, Math.round(seconds * rate));
  const isNear = !isLoop && !isStill && !isLively && busy.size > 0 && movesIn(told).camera === 'drift';
  const near = { parts: [...busy], does: doings.flatMap(({ able = [] }) => able.map(({ so }) => so)) };
  return Array.from({ length: count }, (_, frame) => {
    const part = frame / count;
    const now = part * seconds;
    const open = isLoop ? 1 - eased(within(part, ...CLOSING)) : 1;
    const shifts: Record<number, Shift> = {};
    const others: Record<number, number> = {};
    const meets: Record<number, number> = {};
    const done: Record<string, number> = {};
    for (const [i, own] of all.entries()) {
      if (!isLively || busy.has(i) || own.isWithin) continue;
      shifts[i] = habitOf(own)(part, now);
      const usual = own.able?.find(one => one.isPassing);
      if (usual) done[usual.so] = Math.sin((now / AGAIN_S + i / 3) * Math.PI) ** 2 * eased(within(part, 0, 0.1)) * open;
      if (own.able) done.seconds = now;
    }
    for (const [i, { parts, able, shift, isPassing, isOther, isBlinking, isComing, isMeeting }] of doings.entries()) {
      // What happens first is seen first, and goes on; an eye that blinks does something else then.
      const from = FIRST + (isPassing && !able ? 0 : (steps[i]! / stages) * 0.7);
      // Whoever goes on with the same has not stopped, and others needn't wait until it is done.
      const then = doings.findIndex((one, k) => steps[k]! > steps[i]! && one.able?.[0]?.so !== able?.[0]?.so);
      const isOwn = then > 0 && doings[then]!.parts.some(one => parts.includes(one));
      const next = able && then > 0 ? Math.max(FIRST + (steps[then]! / stages) * 0.7, isOwn ? 0 : from + 0.42) : 1;
      const passed = within(part, from, isPassing ? from + 0.1 : Math.min(0.97, next, from + 0.88));
      const to = shift?.(Math.max(0, part - from) * seconds);
      const isGone = Boolean(to && !isPassing && !isComing && isLeaving(to));
      const gone = (isGone ? passed ** 2 : eased(passed)) * open;
      const way = isComing ? 1 - gone : gone;
      for (const one of able ?? []) {
        const again = Math.sin((Math.max(0, part - from) * seconds * Math.PI) / AGAIN_S) ** 2;
        const far = one.isPassing ? way * again * (1 - within(part, next - 0.05, next)) : way;
        done[one.so] = Math.max(done[one.so] ?? 0, far);
        done.seconds = now;
      }
      for (const one of parts) {
        if (to) shifts[one] = { ...shifts[one], ...along(to, way) };
        if (isComing && passed > 0) others[one] = 1;
        if (isMeeting) meets[one] = way;
        if (isGone && passed > 0 && all[one]!.names.includes('horse'))
          others[one] = Math.floor(now * STRIDES_A_SECOND) % 2;
        if (isOther && (!isBlinking || Math.floor(now * 5) % 6 > 0)) others[one] = eased(within(way, 0.1, 0.5));
      }
    }
    return {
      ...(isLively && { time: part }),
      shifts,
      ...(Object.values(others).some(Boolean) && { others }),
      ...(Object.keys(meets).length && { meets }),
      ...(Object.keys(done).length && { now: done }),
      ...(isNear && { near: { ...near, far: eased(within(part, 0, NEAR)) } }),
    };
  });
}

const REST = { x: 0, y: 0, turn: 0, size: 1, opacity: 1, narrow: 1, tall: 1, glow: 0, apart: 0 } as const;
const along = (shift: Shift, way: number): Shift =>
  Object.fromEntries(
    (Object.keys(REST) as (keyof typeof REST)[]).flatMap(name =>
      shift[name] === undefined ? [] : [[name, REST[name] + (shift[name] - REST[name]) * way]],
    ),
  );
