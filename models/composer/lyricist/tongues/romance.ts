import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../../language/pronouns';
import { isForeignVerb, isPersonOrAnimal, translateWordToEnglish } from '../../abroad';
import {
  type ForeignFact,
  type ForeignPromptFacts,
  type ForeignSongSubject,
  protectQuotedSpaces,
  restoreQuotedSpaces,
} from './promptFacts';

export interface RomanceGrammar {
  language: 'es' | 'fr';
  /** Patterns for the words before the topic, the most reliable first. */
  leads: readonly RegExp[];
  articles: RegExp;
  /** Words that can't belong to the topic, so it ends before them. */
  stops: RegExp;
  and: string;
  women: RegExp;
  she: RegExp;
  men: RegExp;
  many: RegExp;
  own: RegExp;
  strange: RegExp;
  calls: readonly (readonly [RegExp, string])[];
  who: RegExp;
  /** Short words that may stand before a verb. */
  before: RegExp;
  /** Words that are followed by a noun and not by an action. */
  things: RegExp;
  ofMusic: RegExp;
  age: RegExp;
  /** The words for "he is". */
  is: string;
  was: string;
  moves: RegExp;
  /** Subject pronouns, for languages whose sentences need one. */
  subjects?: Record<ForeignSongSubject['he'], string>;
  hasSubject: RegExp;
  /** Changes "a knight" to "the knight", for songs that address him. */
  definite: (found: string) => string;
  toYou: (does: string) => string | undefined;
  isPast: RegExp;
  /** Changes possessives to the second person, such as "his" to "your". */
  possessed: (text: string) => string;
  isClause: (words: readonly string[]) => boolean;
}

const NAME = "\\p{Lu}[\\p{L}\u00a0'’-]*";

/** The pattern requires a space between words, because it would be slow in long texts otherwise. */
function phraseOf({ articles, stops, and: too }: RomanceGrammar) {
  const and = escapeRegExp(too);
  const article = `(?:(?:${articles.source.replace(/\|l'/, '')}) |l')`;
  const common = `(?!(?:${stops.source}|${and})(?!\\p{L}))\\p{Ll}[\\p{L}'’-]*`;
  const proper = `${NAME}(?: ${NAME}){0,4}`;
  const either = `(?:${article})?(?:${proper}|${common}(?: ${common}){0,3}(?: ${proper})?)`;
  return new RegExp(`(${either}(?: ${and} (?=${article}|\\p{Lu})${either})?)`, 'u');
}

function heroOf(found: string, tongue: RomanceGrammar): ForeignSongSubject {
  const words = found.trim().split(' ');
  const names = words.filter(word => /^\p{Lu}/u.test(word));
  const isBoth = words.includes(tongue.and);
  const plain =
    words.find(word => /^\p{Ll}/u.test(word) && !new RegExp(`^(?:${tongue.articles.source})$`, 'u').test(word)) ?? '';
  const isOwn = tongue.own.test(found);
  const he: ForeignSongSubject['he'] =
    isBoth || tongue.many.test(found)
      ? 'they'
      : tongue.men.test(found)
        ? 'he'
        : tongue.women.test(found)
          ? 'she'
          : /[aeé]$/.test(plain || names.join('')) && !plain
            ? 'she'
            : 'he';
  const both = isBoth
    ? found
        .trim()
        .split(` ${tongue.and} `)
        .map(
          one =>
            one
              .split(' ')
              .filter(word => /^\p{Lu}/u.test(word))
              .join(' ') || one,
        )
        .join(` ${tongue.and} `)
    : '';
  const usual = tongue.calls.find(([words]) => words.test(plain))?.[1];
  return {
    text: upperFirst(restoreQuotedSpaces(found.trim())),
    call: restoreQuotedSpaces(both || names.join(' ') || (isOwn && usual) || tongue.definite(found.trim())),
    he,
    isOwn,
    isStranger: tongue.strange.test(found),
    hasName: names.length > 0,
    isSomebody:
      (isBoth && names.length > 1) ||
      (isOwn && names.length > 0) ||
      words.some(word => isPersonOrAnimal(translateWordToEnglish(tongue.language, word) ?? '')),
  };
}

const JOB = /^\p{Ll}{3,}(?:ero|era|ista|iste|or|ora|eur|euse|ier|ière|ien|ienne|ante|ente|ant)$/u;
/** The words for "for" before a period. "A postman for 38 years" is described in the past tense. */
const LASTED = /^(?:pendant|durante)$/;
const YEARS = /^\d{1,3} (?:años|ans) (?:\p{L}+ ){1,5}\p{L}+$/u;
const createUnchangedFact = (words: readonly string[]): ForeignFact => {
  const text = restoreQuotedSpaces(upperFirst(words.join(' ')));
  return { of: text, to: text, isTheirs: false };
};

export function parseRomanceLanguagePrompt(prompt: string, tongue: RomanceGrammar): ForeignPromptFacts {
  const text = protectQuotedSpaces(prompt)
    .replace(/’/g, "'")
    .replace(/[ \n\t]+/g, ' ')
    .trim();
  const phrase = phraseOf(tongue);
  const lead = tongue.leads
    .map(one => new RegExp(`(?<!\\p{L})(?:${one.source})(?: |(?<='))${phrase.source}`, 'u').exec(text))
    .find(Boolean);
  const hero = lead ? heroOf(lead[1]!, tongue) : undefined;
  // Finds names after a group of people, as in "des jumeaux, Tom et Lou".
  const called = new RegExp(`^, (${NAME} ${escapeRegExp(tongue.and)} ${NAME})(?=$|[,.])`, 'u').exec(
    lead ? text.slice(lead.index + lead[0].length) : '',
  )?.[1];
  if (hero && called && !hero.hasName) Object.assign(hero, { call: called, hasName: true });
  if (hero?.he === 'he' && tongue.she.test(text)) hero.he = 'she';
  // If a person moves to another town, both places belong to the topic: "from Lyon to Brest".
  const route = tongue.moves.exec(text)?.[1];
  if (hero && !hero.isSomebody && route) hero.call = upperFirst(route);
  // The age is removed here, because it gets a line of its own in the lyrics.
  const rest = (lead ? text.slice(lead.index + lead[0].length) : text).replace(tongue.age, ' ');
  const age = Number(tongue.age.exec(text)?.slice(1).find(Boolean) ?? 0);
  const said: ForeignFact[] = [];
  const isVerb = (word = '') => isForeignVerb(tongue.language, word.replace(/^[a-z]'/, ''));
  const begins = (words: readonly string[]) => {
    const at = words.findIndex(word => !tongue.before.test(word));
    if (at < 0 || tongue.things.test(words[at]!)) return false;
    return isVerb(words[at]) || at > 0 || tongue.isClause(words.slice(at));
  };
  for (const clause of rest.split(/[,;.:!?()\n–]+(?=\s|$)| (?=(?:pero|mais|porque|car|aunque|parce que) )/)) {
    let words = clause.trim().split(' ').filter(Boolean);
    while (words.length && /^(?:y|et|pero|mais|porque|car|además|aussi|aunque)$/.test(words[0]!)) words.shift();
    if (/^(?:parce|puisque)$/.test(words[0] ?? '')) words = words.slice(2);
    if (words.length && !/^\p{Lu}\p{L}*$/u.test(words[1] ?? '')) words[0] = words[0]!.toLowerCase();
    const isWho = tongue.who.test(words[0] ?? '');
    if (isWho) words = words.slice(1);
    // Whether the clause has a verb. Descriptions without one become their own sentence, as in "a miner in Asturias, 40
    // years below ground".
    const isTold = words.some(word => isVerb(word) || tongue.isPast.test(word)) || tongue.isClause(words);
    const isTheirJob = JOB.test(words[0] ?? '') && !said.length && !isWho;
    if (isTheirJob && (hero?.isOwn || hero?.hasName) && (!isTold || LASTED.test(words[1] ?? ''))) {
      const of = `${LASTED.test(words[1] ?? '') ? tongue.was : tongue.is} ${words.join(' ')}`;
      said.push({
        of: restoreQuotedSpaces(upperFirst(of)),
        to: restoreQuotedSpaces(upperFirst(tongue.toYou(of) ?? of)),
        isTheirs: true,
      });
      continue;
    }
    if (hero && !isTold && YEARS.test(words.join(' '))) {
      said.push(createUnchangedFact(words));
      continue;
    }
    if (
      !words.length ||
      (!isWho && !begins(words) && !words.slice(0, 9).some(word => isVerb(word) || tongue.isPast.test(word)))
    )
      continue;
    const all: string[][] = [[]];
    words.forEach((word, i) => {
      const next = words.slice(i + 1).filter((one, k) => k || !tongue.who.test(one));
      if (word === tongue.and && i && next.length > 1 && begins(next)) all.push([]);
      else if (!(tongue.who.test(word) && !all.at(-1)!.length)) all.at(-1)!.push(word);
    });
    for (const part of all) {
      const does = part.join(' ');
      if (YEARS.test(does) && !part.some(word => isVerb(word) || tongue.isPast.test(word))) {
        said.push(createUnchangedFact(part));
        continue;
      }
      if (part.length < 2 || tongue.ofMusic.test(does)) continue;
      const isOwn = tongue.hasSubject.test(does) || (!isWho && tongue.things.test(part[0]!));
      const match = isOwn || !tongue.subjects ? does : `${tongue.subjects[hero?.he ?? 'he']} ${does}`;
      const isTheirs = !isOwn || Boolean(tongue.subjects && does.startsWith(`${tongue.subjects[hero?.he ?? 'he']} `));
      const you = hero && hero.he !== 'they' ? tongue.toYou(match) : undefined;
      said.push({
        of: restoreQuotedSpaces(upperFirst(match)),
        to: restoreQuotedSpaces(upperFirst(you ?? tongue.possessed(match))),
        isTheirs,
      });
    }
  }
  const [more = ''] = rest.split(/[,;.:!?()\n–]/);
  return { hero, said, age: age || undefined, topic: lead ? hero!.text + restoreQuotedSpaces(more) : undefined };
}
