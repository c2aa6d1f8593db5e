import { bases } from '../../language/inflect';
import { usesOf } from '../../language/wordClasses';
import { isJoint } from '../../language/wordsOf';
import { drawnAs } from '../reading';
import { named } from '../unknown';
import { colours, dresses, hours, places, wears } from '../words';
import type { Measure, Weighed } from './measure';
import type { Part, Taken } from './parts';
import { gerundOf } from './verbs';

const OWNERS = /^(?:my|your|his|her|their|our|its|the|this|that|these|those|some|another|all|both) /i;
const COUNTS =
  /^(?:two|three|four|five|six|seven|eight|nine|ten|several|many|some) |\b(?:children|men|women|people|mice|geese|clothes|bread|cheese|rice|pasta|snow|water|fire|lightning|money|fruit|sushi|ramen)$/i;

/** Somebody or something as a sentence names it: "a shy girl", "two cats". */
function nounOf({ text, isTranslated }: Taken, part: Part) {
  const said = isTranslated ? part.head : text.slice(part.from, part.to).replace(OWNERS, '');
  return COUNTS.test(said) ? said : named(said);
}

/** Said in another language, and not understood: it is named as it was typed. */
const isForeign = ({ isTranslated, said }: Taken, { head, isForeign }: Part) =>
  isForeign || (isTranslated && said.toLowerCase().includes(head) && drawnAs(head) === undefined && !places.has(head));
const quoted = (word: string) => `“${word}”`;

/** "Whispering a secret to her horse": what is done, as far as it is one thing. */
function deedOf(taken: Taken, deed: Part): string {
  const { parts, text, isTranslated } = taken;
  const at = parts.indexOf(deed);
  let last = at;
  const isToDo = (one: Part) => one.kind === 'deed' && /\bto\s*$/.test(text.slice(0, one.from));
  while (
    parts[last + 1]?.clause === deed.clause &&
    last < at + 2 &&
    !hours.has(parts[last + 1]!.head) &&
    (isToDo(parts[last + 1]!) ||
      (parts[last + 1]!.lead !== '' &&
        (last === at || /^(?:to|from|into|onto|off|out|over)$/.test(parts[last + 1]!.lead))))
  )
    last++;
  const verb = gerundOf(deed.head);
  if (isTranslated) return last > at ? `${verb} ${nounOf(taken, parts[at + 1]!)}` : verb;
  return verb + text.slice(deed.to, parts[last]!.to);
}

/** "The red eyes", and "drinking tea": what was asked for, as one speaks of it. */
export function theOne(phrase: string, { parts }: Taken): string {
  const [first = ''] = phrase.toLowerCase().split(' ');
  const isDeed = parts.some(({ kind, head }) => kind === 'deed' && gerundOf(head) === first);
  const { adverb = 0, noun = 0, adjective = 0 } = usesOf(first);
  const isHow = phrase === first && adverb > 0 && adverb >= noun + adjective;
  return isDeed || isHow || isJoint(first) || /^(?:“|no |anything |[a-z]+ed by )/.test(phrase)
    ? phrase
    : `the ${phrase}`;
}

/** "The window is lit", "while their mum steers": what is said of somebody or something alone says nothing. */
export function withWhom(said: string, { from }: Pick<Part, 'from'>, { text, parts }: Taken): string {
  if (said.includes(' ')) return said;
  const before = parts.filter(({ kind, to, isLess }) => kind === 'noun' && to <= from && !isLess);
  // "She has clearly already won"
  const [clause] = /\b(?:he|she|they)(?:['’]\p{L}+)?(?: \p{L}+){0,3} $/iu.exec(text.slice(0, from)) ?? [];
  if (clause) return clause.toLowerCase() + said;
  const who = before.at(-1);
  const { verb = 0, noun = 0, adjective = 0 } = usesOf(said.toLowerCase());
  if (!who) return said;
  if (verb > noun + adjective && /ing$/.test(said)) return `${who.head} ${said}`;
  const isDone = verb > noun && (bases.has(said) || /ed$/.test(said));
  if (isDone && drawnAs(who.head) === 'person') return `${who.head} who has ${said}`;
  return isDone || adjective > noun + verb || /(?:y|ful|less|ish)$/.test(said) ? `${said} ${who.head}` : said;
}

/** What the picture will lack, each in a few words of whoever asked. */
export function lacksOf(taken: Taken, weighed: readonly Weighed[]): string[] {
  const { text, parts } = taken;
  const all = weighed.flatMap(({ part, isShown, isAstray }, i) => {
    if (isShown && !isAstray) return [];
    if (isForeign(taken, part)) return quoted(part.text);
    if (part.kind === 'deed' && /\bto\s*$/.test(text.slice(0, part.from))) return [];
    if (part.kind === 'deed') return withWhom(deedOf(taken, part), part, taken);
    if (part.isLess) return `no ${part.text}`;
    if (isAstray) return `${part.lead} ${text.slice(part.from, part.to)}`;
    // What was to be done to it names it already.
    const before = weighed[i - 1];
    const isNamed =
      before?.part.kind === 'deed' && !before.isShown && parts.indexOf(part) === parts.indexOf(before.part) + 1;
    if (isNamed) return [];
    // "A cold" is none that is cold.
    return isJoint(text.slice(part.from).split(' ')[0]!.toLowerCase()) ? part.text : withWhom(part.text, part, taken);
  });
  return [...new Set(all)].filter(one => !all.some(other => other !== one && other.includes(one)));
}

/** Why there is no picture, in a sentence. */
export function lostIn(taken: Taken, { weighed, lost, subject }: Measure): string {
  const missing = weighed.filter(({ isShown, isAstray }) => !isShown || isAstray);
  const strange = missing.find(({ part }) => isForeign(taken, part));
  if (strange) return `I don't understand ${quoted(strange.part.text)} yet.`;
  const deed = missing.find(({ part }) => part.kind === 'deed')?.part;
  if (lost === 'deed' && subject && deed) return `I can't draw ${nounOf(taken, subject)} ${deedOf(taken, deed)} yet.`;
  const astray = missing.find(({ isAstray }) => isAstray)?.part;
  if (lost === 'place' && subject && astray)
    return `I can't draw ${nounOf(taken, subject)} ${astray.lead} ${nounOf(taken, astray)} yet.`;
  const [first] = missing;
  if (!first) return "I can't tell what to draw from this.";
  return `I can't draw ${first.part.kind === 'deed' ? `somebody ${deedOf(taken, first.part)}` : nounOf(taken, first.part)} yet.`;
}

const CREATURE = /\b(?:creatures?|monsters?|beasts?|animals?|aliens?)\b/i;

/** What could be drawn of the same wish. */
export function offered(taken: Taken, weighed: readonly Weighed[]): string {
  const shown = weighed.filter(({ part, isShown }) => part.kind === 'noun' && isShown && !part.isLess);
  const names = shown
    .filter(
      ({ part: { head, lead } }) =>
        (lead === '' || drawnAs(head) !== undefined) &&
        !/^hands?$/.test(head) &&
        !colours.has(head) &&
        !places.has(head) &&
        !dresses.has(head) &&
        !wears.has(head),
    )
    .slice(0, 2);
  const place = shown.find(
    ({ part }) => places.has(part.head) && /^(?:in|on|at|by|over|through|)$/.test(part.lead),
  )?.part;
  const things = [...new Set(names.map(({ part }) => nounOf(taken, part)))].join(' and ');
  const where = place?.lead && !taken.isTranslated ? `${place.lead} ${taken.text.slice(place.from, place.to)}` : '';
  if (things) return `I could draw ${things}${where && ` ${where}`} instead.`;
  if (place) return `I could draw ${nounOf(taken, place)} instead.`;
  return CREATURE.test(taken.text) ? 'Try a fox, an owl or a dragon.' : 'Try a person, a place or a creature.';
}
