/*
 * Chooses prepared lines that answer, continue or sum up the facts of a song. A table has one row
 * per candidate; rows that clash with the song are dropped, gaps such as {he} are filled, and the
 * row with the lowest price wins. All methods of one writer share the sets of used rows and rhyme
 * words, so the order of calls affects later choices. The set of heard rows comes from the caller
 * and can outlive the writer.
 */
import type { DrawingRandom } from '../../../art/lib/random';
import type { LyricFact } from './facts';
import { withDefiniteArticles } from './hooks';
import { capitalizeLine, countSyllables } from './lines';
import { isSongSubject } from './narrativeVoice';
import { resolveSongSubject } from './songSubject';
import type { SongContents } from './types';
import { findLyricsForFactKind } from './words/specificActions';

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

/**
 * Builds the values for gaps in a row, with verb forms that agree with the person. For "she", {is}
 * gives "is" and tr{ies} gives "tries"; for "they", the same gaps give "are" and "try". An ending
 * that isn't needed is an empty string rather than undefined, because a row with an undefined gap
 * is dropped.
 */
function getPronounPlaceholders(person: Person): Record<string, string> {
  const [he, him, his] = PRONOUNS[person].split(' ') as [string, string, string];
  const isOne = /^(?:he|she|it)$/.test(person);
  const be = isOne ? 'is' : person === 'I' ? 'am' : 'are';
  const short = { is: "'s", am: "'m", are: "'re" }[be];
  return {
    he,
    him,
    his,
    He: capitalizeLine(he),
    His: capitalizeLine(his),
    is: be,
    was: /^(?:you|we|they)$/.test(person) ? 'were' : 'was',
    has: isOne ? 'has' : 'have',
    does: isOne ? 'does' : 'do',
    s: isOne ? 's' : '',
    es: isOne ? 'es' : '',
    ies: isOne ? 'ies' : 'y',
    "he's": `${he}${short}`,
    "He's": capitalizeLine(`${he}${short}`),
    "He'd": capitalizeLine(`${he}'d`),
    "he'd": `${he}'d`,
    "He'll": capitalizeLine(`${he}'ll`),
    "he'll": `${he}'ll`,
  };
}

/**
 * Up to six symbols may stand before the text of a row, so "-* Some line" has the marks "-*".
 */
const MARKS = /^[-+~!*.]{1,6} ?/;
const BRACKETED_OPTIONAL_LINE = /^\((.*)\)$/;
/** Matches words such as "we", which don't fit a person who is alone. */
const OF_MANY = /\b(?:we|us|our|both|you said)\b/i;
/**
 * The global flag is needed by matchAll and by the replacement of every gap. With test or exec,
 * the expression would keep its position between calls.
 */
const GAP = /\{([\w']+)\}/g;

const removeHumorousLines = (rows: string) =>
  rows
    .split('\n')
    .filter(row => row.startsWith('-'))
    .join('\n');

export interface FactResponseWriter {
  /** Returns two or three lines that respond to a fact; the first rhymes with the last. */
  answerTo(fact: LyricFact, isShort?: boolean): string[];
  /** Returns four lines that continue a fact in a later verse. */
  goOn(fact: LyricFact): string[] | undefined;
  /**
   * Returns lines for a chorus from the kinds of the facts, or undefined if no row fits.
   */
  refrainFor(facts: readonly LyricFact[]): string[] | undefined;
  /** `rows` is a table of general lines for this kind of song. */
  next(rows: string, isStrict?: boolean): string[] | undefined;
}

/**
 * "Down the road!" gives "road". A line without letters gives an empty string.
 */
const lastWord = (line: string) => /([\p{L}']+)[^\p{L}']*$/u.exec(line)?.[1]?.toLowerCase() ?? '';

/** Serious kinds of facts, whose lines are used only once. */
const GRAVE = /^(?:died|bereft|ill|mistaken|disaster)$/;

export function createFactResponseWriter(
  song: SongContents,
  random: DrawingRandom,
  heard = new Set<string>(),
): FactResponseWriter {
  // A used row can't return within this writer. A heard row can, at a higher price, unless the
  // caller asks for new rows.
  const used = new Set<string>();
  // Last words of the lines chosen so far, which make a repeated rhyme more expensive.
  const ends = new Set<string>();
  const { truths } = song;

  // Finds the cheapest row that fits, records it and returns its lines. Nothing is recorded and no
  // random number is drawn when every row is dropped, and the result is then undefined.
  function pickUnusedLine(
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
        // A row has the form "marks text | truth", where the truth is optional and names a
        // condition that the song must meet. " / " within the text separates sung lines.
        const [text = '', truth] = row.split(' | ');
        const own = MARKS.exec(text)?.[0].trim() ?? '';
        const line = text.replace(MARKS, '');
        const needs = [...line.matchAll(GAP)].map(([, name]) => name!);
        // A serious song drops rows marked "~" unless their marks begin with "-". Gaps are
        // compared with undefined, so an empty value still counts as filled.
        if (
          used.has(row) ||
          (truths.has('alone') && OF_MANY.test(line)) ||
          (isSeriousSong && own.includes('~') && !own.startsWith('-')) ||
          (isNew && heard.has(row)) ||
          (truth && !truths.has(truth)) ||
          // If another person did it, the line must not say "you" to the person whom the song addresses.
          (isOthers && truth === 'you') ||
          needs.some(name => values[name] === undefined)
        )
          return [];
        // Lines marked `*` fit only songs that tell a story, and lines marked `.` only lullabies.
        const isStrange = isTale
          ? own !== '' && !/^[-+~!]?\*/.test(own)
          : (isHushed && !own.startsWith('.')) || (/^[*.]/.test(own) && !marks.includes(own[0]!));
        // After a leading "*" or ".", at least one of the further marks must also suit the song.
        // With the marks "*+", a row marked "*-" is therefore off.
        const isOff = /^[*.]./.test(own) && ![...own.slice(1)].some(mark => marks.includes(mark));
        // The position of the best matching mark is the rank of the row. With the marks "+-~", a
        // row marked "~-" gets 1, an unmarked row 0, and a row without any match 9.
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
        // A strict search drops rows of rank 9. Otherwise they stay as a last resort, at a price
        // of 18 before the other terms.
        if (isStrict && at > 8) return [];
        // Gaps are filled before the capital is set, because a line may begin with a gap. An
        // opening bracket is skipped, so "({he} waited)" becomes "(He waited)".
        const lines = line
          .split(' / ')
          .map(part =>
            part
              .replace(GAP, (_, name: string) => values[name]!)
              .replace(/^(\(?)(\p{Ll})/u, (_, open: string, letter: string) => open + letter.toUpperCase()),
          );
        // The line with the lowest price is chosen. Details of this song reduce the price; repeated lines and rhymes
        // increase it.
        const price =
          at * 2 +
          (heard.has(row) ? 5 : 0) +
          lines.filter(part => ends.has(lastWord(part))).length * 3 -
          (needs.some(name => /^(?:x|o|C|age)$/.test(name)) ? 1.5 : 0) +
          // Specific lines are preferred to general ones. A fact that takes two lines needs a response of two lines,
          // because a stanza has four.
          (truth && !/^(?:light|you)$/.test(truth) ? -1.5 : 0) +
          (isShort && !lines.some(part => BRACKETED_OPTIONAL_LINE.test(part)) ? 2.5 : 0) +
          random.next() * 1.5;
        // For example, rank 1, a heard row and one repeated rhyme cost 2 + 5 + 3 = 10, and a gap
        // for a detail of the song takes off 1.5, before the random part.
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
  // The function above reads this constant although it is declared later. That works because no
  // line is picked before the writer has been returned.
  const isSeriousSong =
    isMourned || /^-/.test(song.marks) || song.facts.some(({ kinds }) => kinds.some(kind => GRAVE.test(kind)));

  // Derives the gap values and the order of marks from one fact. If the singer did it, there are
  // no pronoun values, so rows with {he} or {his} drop out.
  function getPlaceholderValues({ clause, x, o, place, marks: own = '' }: LyricFact) {
    const isMine = clause.who === 'I' || clause.who === 'we';
    const person = isMine
      ? undefined
      : isSongSubject(clause, hero)
        ? heroPerson
        : /^(?:he|she|they|it)$/.test(clause.who)
          ? (clause.who as Person)
          : resolveSongSubject(clause.who, '').he;
    // In a song that addresses the hero, "his old boat" becomes "your old boat".
    const theirs = (text?: string) => (isSungTo && text ? text.replace(/^(?:his|her|their) /, 'your ') : text);
    // "boats" and "salt and pepper" become "them", while "glass" and "bus" stay "it" despite the
    // final letter.
    const it = /(?:[^su]s|children|people)$/.test(x ?? '') || / and /.test(x ?? clause.does) ? 'them' : 'it';
    const isLong = countSyllables(x ?? '') > 6;
    // "tea, cake and rain" gives "tea" for a and "cake" for b; the third item is ignored. A text
    // of more than six syllables gives neither, so rows with these gaps drop out.
    const [a, b] = isLong
      ? []
      : (/^loves? to /.test(clause.does) ? '' : (theirs(x) ?? '')).split(/, | and /).filter(Boolean);
    const values = {
      ...(person && getPronounPlaceholders(person)),
      x: theirs(x),
      o: theirs(o),
      O: o && withDefiniteArticles(o),
      it,
      a,
      b,
      place: place?.replace(/ an? /, ' the '),
    };
    // In a warm song ("+"), the mood of the fact comes first, because a small accident may be funny there.
    const [first = ''] = song.marks;
    // Earlier marks are cheaper, so the order sets the preference. A fact marked "-" gives "-+~"
    // in a song marked "+~", but "*-+" in one marked "*+". The set keeps the first of equal marks.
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
      // Two facts of the same kind add the same rows twice. This does no harm, because rows are
      // recorded by their text and one choice blocks both copies.
      const rows = facts
        .flatMap(({ kinds }) => kinds.flatMap(kind => findLyricsForFactKind(kind)?.chorus ?? []))
        .join('\n');
      return pickUnusedLine(
        isMourned ? removeHumorousLines(rows) : rows,
        { ...getPronounPlaceholders(heroPerson), ...song.values },
        { isStrict: true },
      );
    },
    goOn(fact) {
      const { values: all, marks, isTale } = getPlaceholderValues(fact);
      // Objects with more than four syllables are too long for the prepared lines.
      const values = { ...all, ...(countSyllables(all.o ?? '') > 4 && { o: undefined, O: undefined }) };
      // Kinds are tried in order, and the first with a fitting row wins.
      for (const kind of fact.kinds) {
        const { said, further = '' } = findLyricsForFactKind(kind) ?? {};
        const lines = pickUnusedLine(said && isMourned ? removeHumorousLines(further) : further, values, {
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
      const isSorry = truths.has('apology') && fact.clause.who === 'I';
      // When the singer apologizes, kinds with a `said` entry come first, then the general
      // apology. The full list follows as a fallback.
      const kinds = isSorry
        ? [...fact.kinds.filter(kind => findLyricsForFactKind(kind)?.said), 'sorry', ...fact.kinds]
        : fact.kinds;
      const { values, marks, isTale } = getPlaceholderValues(fact);
      for (const kind of kinds) {
        const { said, lines: answers, memory } = findLyricsForFactKind(kind) ?? {};
        // In mourning, a kind with a `said` entry uses only its memory rows, and is skipped if it
        // has none.
        const rows = said && isMourned ? memory : answers;
        if (!rows) continue;
        const lines = pickUnusedLine(rows, values, {
          isNew: said !== undefined,
          isOthers: !isSongSubject(fact.clause, hero),
          isStrict: true,
          isShort,
          isHushed: song.theme.name === 'lullaby',
          marks,
          isTale,
        });
        // A short answer leaves out a line that is wholly in brackets; a full answer sings it
        // without the brackets.
        if (lines)
          return lines
            .filter(line => !isShort || !BRACKETED_OPTIONAL_LINE.test(line))
            .map(line => line.replace(BRACKETED_OPTIONAL_LINE, '$1'));
      }
      // No answer is an empty list here, while the other methods return undefined.
      return [];
    },
    next: (rows, isStrict = false) =>
      pickUnusedLine(rows, { ...getPronounPlaceholders(heroPerson), ...song.values }, { isStrict }),
  };
}
