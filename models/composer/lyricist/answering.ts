import type { Chance } from '../../../art/lib/random';
import type { Fact } from './facts';
import { definite } from './hooks';
import { capital, syllablesIn } from './lines';
import { heroOf } from './people';
import type { Song } from './types';
import { isHero } from './voice';
import { knownOf } from './words/closely';

/** Finds lines that were written for what is told, and none of them twice. */

const PRONOUNS = {
  I: 'I me my',
  we: 'we us our',
  you: 'you you your',
  he: 'he him his',
  she: 'she her her',
  it: 'it it its',
  they: 'they them their',
};
type Person = keyof typeof PRONOUNS;

/** The gaps of a line for whoever it is about: {he}, {him}, {his}, {is}, and "look{s}". */
function gapsFor(person: Person): Record<string, string> {
  const [he, him, his] = PRONOUNS[person].split(' ') as [string, string, string];
  const isOne = /^(?:he|she|it)$/.test(person);
  const be = isOne ? 'is' : person === 'I' ? 'am' : 'are';
  const short = { is: "'s", am: "'m", are: "'re" }[be];
  return {
    he,
    him,
    his,
    He: capital(he),
    His: capital(his),
    is: be,
    was: /^(?:you|we|they)$/.test(person) ? 'were' : 'was',
    has: isOne ? 'has' : 'have',
    does: isOne ? 'does' : 'do',
    s: isOne ? 's' : '',
    es: isOne ? 'es' : '',
    ies: isOne ? 'ies' : 'y',
    "he's": `${he}${short}`,
    "He's": capital(`${he}${short}`),
    "He'd": capital(`${he}'d`),
    "he'd": `${he}'d`,
    "He'll": capital(`${he}'ll`),
    "he'll": `${he}'ll`,
  };
}

const MARKS = /^[-+~!*.]{1,6} ?/;
/** What can be left out stands in brackets. */
const OPTIONAL = /^\((.*)\)$/;
/** Whoever is alone has nobody there to say "we" to. */
const OF_MANY = /\b(?:we|us|our|both|you said)\b/i;
const GAP = /\{([\w']+)\}/g;

/** Nobody jokes about somebody who has died, in words that were written for others. */
const ofLoss = (rows: string) =>
  rows
    .split('\n')
    .filter(row => row.startsWith('-'))
    .join('\n');

export interface Pen {
  /** Three lines that answer what is told, or two: the first rhymes with the last. */
  answerTo(fact: Fact, isShort?: boolean): string[];
  /** Four lines that take up again what was told. */
  goOn(fact: Fact): string[] | undefined;
  /** Two lines of a chorus that know something of what was told. */
  refrainFor(facts: readonly Fact[]): string[] | undefined;
  /** Lines for any song of its kind. */
  next(rows: string, isStrict?: boolean): string[] | undefined;
}

const lastWord = (line: string) => /([\p{L}']+)[^\p{L}']*$/u.exec(line)?.[1]?.toLowerCase() ?? '';

/** What was written for just that is sung once, or it would come with every such song. */
const GRAVE = /^(?:died|bereft|ill|mistaken|disaster)$/;

export function penFor(song: Song, random: Chance, heard = new Set<string>()): Pen {
  const used = new Set<string>();
  const ends = new Set<string>();
  const { truths } = song;

  /** Of the rows that can be filled, one that has the mood of the song, and that nobody has heard yet. */
  function pick(
    rows: string,
    values: Readonly<Record<string, string | undefined>>,
    {
      isStrict = false,
      isNew = false,
      isShort = false,
      isTale = false,
      isHushed = false,
      isOthers = false,
      marks = song.marks,
    } = {},
  ) {
    const open = rows
      .trim()
      .split('\n')
      .filter(Boolean)
      .flatMap(row => {
        const [text = '', truth] = row.split(' | ');
        const own = MARKS.exec(text)?.[0].trim() ?? '';
        const line = text.replace(MARKS, '');
        const needs = [...line.matchAll(GAP)].map(([, name]) => name!);
        if (
          used.has(row) ||
          (truths.has('alone') && OF_MANY.test(line)) ||
          (isGrave && own.includes('~') && !own.startsWith('-')) ||
          (isNew && heard.has(row)) ||
          (truth && !truths.has(truth)) ||
          // What somebody else does is no doing of whoever is sung to.
          (isOthers && truth === 'you') ||
          needs.some(name => values[name] === undefined)
        )
          return [];
        // A tale and a lullaby have lines of their own, that would be strange anywhere else.
        const isStrange = isTale
          ? own !== '' && !/^[-+~!]?\*/.test(own)
          : // Nobody falls asleep to smoke and a trumpet.
            (isHushed && !own.startsWith('.')) || (/^[*.]/.test(own) && !marks.includes(own[0]!));
        const isOff = /^[*.]./.test(own) && ![...own.slice(1)].some(mark => marks.includes(mark));
        const at =
          isStrange || isOff
            ? 9
            : own
              ? Math.min(
                  ...[...(isTale && own !== '*' ? own.replace('*', '') : own)]
                    .map(mark => marks.indexOf(mark))
                    .filter(at => at >= 0),
                  9,
                )
              : 0;
        if (isStrict && at > 8) return [];
        const lines = line
          .split(' / ')
          .map(part =>
            part
              .replace(GAP, (_, name: string) => values[name]!)
              .replace(/^(\(?)(\p{Ll})/u, (_, open: string, letter: string) => open + letter.toUpperCase()),
          );
        // What names something of this song says more, and no rhyme comes twice.
        const price =
          at * 2 +
          (heard.has(row) ? 5 : 0) +
          lines.filter(part => ends.has(lastWord(part))).length * 3 -
          (needs.some(name => /^(?:x|o|C|age)$/.test(name)) ? 1.5 : 0) +
          // Where the telling takes two lines, an answer of two makes them four.
          // What is true of few songs goes better with them.
          (truth && !/^(?:light|you)$/.test(truth) ? -1.5 : 0) +
          (isShort && !lines.some(part => OPTIONAL.test(part)) ? 2.5 : 0) +
          random.next() * 1.5;
        return [{ row, lines, price }];
      });
    const best = open.sort((a, b) => a.price - b.price)[0];
    if (!best) return undefined;
    used.add(best.row);
    heard.add(best.row);
    for (const line of best.lines) ends.add(lastWord(line));
    return best.lines;
  }

  const { hero, isSungTo } = song;
  const heroPerson: Person = song.isSelf ? 'I' : isSungTo ? 'you' : (hero?.he ?? 'it');
  const isMourned = song.theme.name === 'mourning';
  // Nobody jokes beside a sickbed, or in a song that was to be sad.
  const isGrave =
    isMourned || /^-/.test(song.marks) || song.facts.some(({ kinds }) => kinds.some(kind => GRAVE.test(kind)));

  /** What the lines for a fact can name, and what mood they may have. */
  function gapsOf({ clause, x, o, place, marks: own = '' }: Fact) {
    const isMine = clause.who === 'I' || clause.who === 'we';
    const person = isMine
      ? undefined
      : isHero(clause, hero)
        ? heroPerson
        : /^(?:he|she|they|it)$/.test(clause.who)
          ? (clause.who as Person)
          : heroOf(clause.who, '').he;
    const theirs = (text?: string) => (isSungTo && text ? text.replace(/^(?:his|her|their) /, 'your ') : text);
    const it = /(?:[^su]s|children|people)$/.test(x ?? '') || / and /.test(x ?? clause.does) ? 'them' : 'it';
    // "The moon and your rabbit": one and the other.
    const isLong = syllablesIn(x ?? '') > 6;
    const [a, b] = isLong
      ? []
      : (/^loves? to /.test(clause.does) ? '' : (theirs(x) ?? '')).split(/, | and /).filter(Boolean);
    const values = {
      ...(person && gapsFor(person)),
      x: theirs(x),
      o: theirs(o),
      O: o && definite(o),
      it,
      a,
      b,
      place: place?.replace(/ an? /, ' the '),
    };
    // A mishap may make one laugh in a warm song, and in no sad one.
    const [first = ''] = song.marks;
    const marks = [
      ...new Set(
        first === '+'
          ? [...own, ...song.marks]
          : first === '*'
            ? [first, ...own, ...song.marks]
            : [...song.marks, ...own],
      ),
    ].join('');
    const isTale = Boolean(song.theme.isTale) && person !== 'I' && person !== 'we';
    return { values, marks, isTale };
  }

  return {
    refrainFor: facts => {
      const rows = facts.flatMap(({ kinds }) => kinds.flatMap(kind => knownOf(kind)?.chorus ?? [])).join('\n');
      return pick(isMourned ? ofLoss(rows) : rows, { ...gapsFor(heroPerson), ...song.values }, { isStrict: true });
    },
    goOn(fact) {
      const { values: all, marks, isTale } = gapsOf(fact);
      // These lines have no room for much.
      const values = { ...all, ...(syllablesIn(all.o ?? '') > 4 && { o: undefined, O: undefined }) };
      for (const kind of fact.kinds) {
        const { said, further = '' } = knownOf(kind) ?? {};
        const lines = pick(said && isMourned ? ofLoss(further) : further, values, {
          isStrict: true,
          isNew: true,
          isHushed: song.theme.name === 'lullaby',
          marks,
          isTale,
        });
        if (lines) return lines;
      }
      return undefined;
    },
    answerTo(fact, isShort = false) {
      // What is told in an apology is what one is sorry for.
      const isSorry = truths.has('apology') && fact.clause.who === 'I';
      const kinds = isSorry ? [...fact.kinds.filter(kind => knownOf(kind)?.said), 'sorry', ...fact.kinds] : fact.kinds;
      const { values, marks, isTale } = gapsOf(fact);
      for (const kind of kinds) {
        const { said, lines: answers, memory } = knownOf(kind) ?? {};
        const rows = said && isMourned ? memory : answers;
        if (!rows) continue;
        const lines = pick(rows, values, {
          isNew: said !== undefined,
          isOthers: !isHero(fact.clause, hero),
          isStrict: true,
          isShort,
          isHushed: song.theme.name === 'lullaby',
          marks,
          isTale,
        });
        if (lines)
          return lines.filter(line => !isShort || !OPTIONAL.test(line)).map(line => line.replace(OPTIONAL, '$1'));
      }
      return [];
    },
    next: (rows, isStrict = false) => pick(rows, { ...gapsFor(heroPerson), ...song.values }, { isStrict }),
  };
}
