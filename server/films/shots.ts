import { literally } from '@/helpers/text/literally';
import { hasHome, homeOf as homesOf, movers } from '../drawing/habits';
import { drawnAs, read } from '../drawing/reading';
import { places, workplaces } from '../drawing/words';
import { type Clause, clausesIn } from './clauses';
import { type Deed, isHandling } from './deeds';
import { isAlive, NATURE } from './doers';
import { stepsIn } from './moves';
import { inKnownWords } from './synonyms';
import { forms, wayOf } from './verbs';

/** What a film shows in one picture after the other. */
export interface Step {
  text: string;
  /** Somebody else is seen then, elsewhere in the same place: nothing leads over to them. */
  isCut?: boolean;
}

const SHORTEST_SHOT = 2.4;
const MOST_SHOTS = 5;
export const mostShotsIn = (seconds: number) =>
  Math.min(MOST_SHOTS, Math.max(1, Math.floor(seconds / SHORTEST_SHOT + 0.01)));

/** One after the other as it is told; where there is time, whoever has nothing to do with the others is seen alone. */
export function shotsIn(prompt: string, most: number): Step[] {
  const steps = stepsIn(prompt, most);
  let left = most - steps.length;
  return steps.flatMap(text => {
    const cut = left > 0 ? cutsIn(text).slice(0, left + 1) : [text];
    const all = cut.length > left + 1 ? [text] : cut;
    left -= all.length - 1;
    return all.map((own, i): Step => (i ? { text: own, isCut: true } : { text: own }));
  });
}

/** This happens to what the others do, and is seen together with it. */
const JOINT = new Set<Deed>(
  'appear vanish become grow alight burst break collapse cheer hatch fade drop struck glow splash open close burn melt'.split(
    ' ',
  ) as Deed[],
);
const WHOM = /\b(at |for )?(?:it|them|him|her)\b(?! \p{L}+(?:$|[,.;]))/iu;
const LOOKING = /^(?:search|watch|see|look|stare|gaze|observe|admire|notice)$/;
const BODY = 'face|hand|cheek|hair|shoulder|arm|neck|head|leg|feet|foot|back|nose|ear';
/** They have to do with whoever was told of before. */
const TIED = new RegExp(
  `\\b(?:it|them|him|each other|one another|the other|together|her(?= *(?:$|[,.;]| (?:and|in|on|at|with|from|to)\\b))|(?:his|her|their|its) (?:\\w+ )?(?:${BODY})s?)\\b`,
  'i',
);
const JOIN =
  /^(?:[,;]|\s|and\b|while\b|as\b|then\b|when\b|meanwhile\b)+|(?<![,;\s])(?:[,;]|\s|\band|\bwhile|\bas|\bthen|\bwhen|\bbut)+$/gi;

/** Whoever is in or on it has no hands for anything else, and what lies on the way has to be seen first. */
const DRIVING = /^(?:ride|drive|row|paddle|sail|steer|cycle|fly)$/;
const ON_THE_WAY = /^ (?:up|down|through|across|over|along) (?:an?|the|his|her)\b/i;

function cutsIn(text: string): string[] {
  const told = clausesIn(text, forms);
  const next = told.find(
    ({ who, verb, rest }, i) =>
      who === told[i - 1]?.who &&
      (DRIVING.test(told[i - 1]!.verb) || ON_THE_WAY.test(told[i - 1]!.rest)) &&
      !/^ ?\w* ?(?:it|them)\b/.test(rest) &&
      isHandling(wayOf(verb, rest)?.deed ?? 'go'),
  );
  if (next && drawnAs(next.head) === 'person')
    return settled(text, [text.slice(0, next.from), `${next.who} ${text.slice(next.from)}`]);
  const acts = told.filter(clause => wayOf(clause.verb, clause.rest)?.deed && !NATURE.test(clause.head));
  const at = acts.findIndex((clause, i) => i > 0 && isApart(text, acts[i - 1]!, clause, acts[i + 1]));
  if (at < 0) return revealedIn(text);
  const { starts, verb } = acts[at]!;
  const rest = text.slice(starts);
  const own = LOOKING.test(verb) ? rest.replace(WHOM, (_, at) => (at ? 'up' : '')) : rest;
  return settled(text, [text.slice(0, starts), own]);
}

/** Whether somebody else does something by themselves there. */
function isApart(
  text: string,
  before: Clause,
  { head, verb, rest, starts, to, isWho, pronoun }: Clause,
  next?: Clause,
) {
  const name = /^every(?:one|body)$/.test(head) ? 'person' : drawnAs(head);
  const way = wayOf(verb, rest);
  if (
    isWho ||
    (pronoun && pronoun !== head) ||
    !name ||
    !(isAlive(name) || movers.has(name) || name === 'monster') ||
    head === before.head ||
    starts <= before.to
  )
    return false;
  if (!way?.deed || JOINT.has(way.deed)) return false;
  // Whoever was named before is still there.
  if (new RegExp(`\\b${literally(head)}\\b`, 'i').test(text.slice(0, starts))) return false;
  return LOOKING.test(verb) || !TIED.test(text.slice(to, next?.starts ?? text.length));
}

const SEEING =
  /^(.{8,}?),? (?:and|then) (?:(?:\w+ly|finally) )?(?:sees?|discovers?|notices?|spots?|finds?) ((?:an?|the|two|three|many|hundreds of|thousands of) [^,.;]{3,}?)[.!]?$/i;
/** "Comes up and sees a burning ship": first they come, then there is the ship. */
function revealedIn(text: string): string[] {
  const [, before = '', sight = ''] = SEEING.exec(text) ?? [];
  const { things } = read(sight);
  return things.length && /\b(?:on fire|burning|in flames|\w{3,}ing)\b/i.test(sight)
    ? settled(text, [before, sight], false)
    : [text];
}

const PLACED =
  /\b(in|on|at|inside|near|by|through|across|over|along|down|into|above) ((?:an?|the|his|her|their) (?:[\w-]+ ){0,3}?)([\w-]+)(?= (?:in|on|at|with|and|while|as|by|under|during)\b|[,.;]|$)/gi;
const WHEN =
  /\b(?:at (?:night|midnight|dawn|dusk|sunset|sunrise|noon)|in the (?:evening|morning|moonlight|dark)|(?:in|through) (?:the |thick |heavy )*(?:rain|snow|fog|mist)|in (?:winter|autumn|spring)|during a (?:thunder)?storm|in a (?:thunder|snow)?storm)\b/i;

/** Nobody is only at home there. */
const ANYWHERE = new Set([
  'meadow',
  'studio',
  'night',
  'clouds',
  'space',
  'underwater',
  'lake',
  'tabletop',
  'corridor',
]);
/** Where somebody of this trade works, or where these things stand. */
function homeOf(part: string) {
  const { place, things } = read(part);
  const trades = (part.toLowerCase().match(/\p{L}+/gu) ?? []).flatMap(word => workplaces.get(word) ?? []);
  const standing = things.filter(({ name }) => hasHome(name) && !movers.has(name));
  return [place, ...trades, ...standing.flatMap(({ name }) => homesOf(name))].find(one => one && !ANYWHERE.has(one));
}

/** Each of them where and when all of it happens. */
function settled(text: string, parts: readonly string[], isNear = true): string[] {
  const own = parts.map(part => part.replace(JOIN, '').trim());
  const where = [...inKnownWords(text).matchAll(PLACED)].find(([, , , noun]) => places.has(noun!.toLowerCase()));
  const [when] = WHEN.exec(text) ?? [];
  const lead = where && (/^(?:in|on|at|inside|near|by)$/i.test(where[1]!) ? where[1] : 'in');
  const home = where ? `${lead} ${where[2]}${where[3]}` : isNear && own.flatMap(part => homeOf(part) ?? [])[0];
  return own.map((part, i) => {
    const place = home && (i || !where) && !read(part).place ? ` ${where ? '' : 'in a '}${home}` : '';
    return `${part}${place}${when && !part.includes(when) ? ` ${when}` : ''}`;
  });
}
