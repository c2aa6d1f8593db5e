/*
 * Turns the facts and things of a song into stanzas. The facts are sung in their given order,
 * mostly, alone or in pairs, and each stanza continues with what the pen answers to one of its
 * facts. The things follow in a last stanza, for which a fact is made up so that the pen can
 * answer it, too. A separate topic is parsed into facts and things and takes the same path.
 */
import { parseClauses } from './clauses';
import { classifyClause, type LyricFact, moodSymbolsOfFact } from './facts';
import {
  capitalizeLine,
  countSyllables,
  lowerCaseForMidLine,
  MAX_SYLLABLES_PER_LINE,
  removeBreakMarks,
  removeFinalPunctuation,
  splitIntoSungLines,
  writeNumbersInWords,
} from './lines';
import { clauseToSungSentence } from './narrativeVoice';
import type { FactResponseWriter } from './responseLines';
import type { SongContents } from './types';
import { hasLyricsForFactKind } from './words/specificActions';

const NOISE = /\b(?:leaf ?blower|lawn ?mower|drill|trumpet|drums|alarm|construction|barking|snoring)\b/i;

/**
 * The pen also learns whether the number of told lines is even: one line passes false, two pass
 * true. Break marks can go here because the splitting into lines is already done.
 */
const writeStanza = (told: readonly string[], fact: LyricFact, pen: FactResponseWriter) =>
  [...told, ...pen.answerTo(fact, told.length % 2 === 0)].map(line =>
    capitalizeLine(removeFinalPunctuation(removeBreakMarks(line))),
  );

/** Two short facts share a stanza. */
export function writeStanzasForFacts(song: SongContents, pen: FactResponseWriter): string[][] {
  const { facts, things, hero, hook, theme } = song;
  const stanzas: string[][] = [];
  let isNamed = false;
  // Has a side effect: the first sentence that isn't about "I" or "we" uses up the introduction of
  // the hero. Call it once per fact, in the order of singing.
  const textOf = ({ clause }: LyricFact) => {
    const isFirst = !isNamed && Boolean(hero) && clause.who !== 'I' && clause.who !== 'we';
    isNamed ||= isFirst;
    return clauseToSungSentence(clause, song, isFirst);
  };
  const told = [...facts];
  const isShared = told.length > 2 && theme.name !== 'lullaby';
  // Measures the sentence without textOf, which would use up the introduction of the hero too
  // early.
  const isShort = (fact?: LyricFact) =>
    fact &&
    fact.kinds[0] !== 'died' &&
    countSyllables(clauseToSungSentence(fact.clause, song)) <= MAX_SYLLABLES_PER_LINE;
  while (told.length) {
    const first = told.shift()!;
    const next = told[0];
    // Whether the fact needs a whole stanza, for example because it is long.
    const isAlone =
      !isShared ||
      !next ||
      !isShort(first) ||
      !isShort(next) ||
      (hasLyricsForFactKind(first) && hasLyricsForFactKind(next));
    if (isAlone) {
      stanzas.push(writeStanza(splitIntoSungLines(textOf(first)), first, pen));
      continue;
    }
    told.shift();
    const areBoth = first.clause.who === next.clause.who;
    // If both facts have the same subject, the one with its own lyrics moves to the end, directly
    // before its answer. A tale keeps its order of events.
    const pair = hasLyricsForFactKind(first) && areBoth && !theme.isTale ? [next, first] : [first, next];
    const [one = '', other = ''] = pair.map(textOf);
    const both = `${one}, ${lowerCaseForMidLine(other)}`;
    stanzas.push(
      writeStanza(
        countSyllables(both) <= MAX_SYLLABLES_PER_LINE ? [both] : [one, other],
        pair.findLast(hasLyricsForFactKind) ?? pair[1]!,
        pen,
      ),
    );
  }
  // Next to facts, a single bare word such as "coffee" is dropped, while "the sea", "Paris" and
  // "trains" stay.
  const isThing = (one: string) =>
    things.length > 1 ||
    !facts.length ||
    /^(?:the|an?|my|our|his|her|their|thank you for|thanks for) /i.test(one) ||
    /^\p{Lu}|(?<!ou)s$/u.test(one);
  const [first = '', second = '', ...others] = things.filter(isThing);
  const isPlace = Boolean(hero && !hero.isSomebody && second && /^(?:the|an?|my|our) |s$/i.test(first));
  const named = isPlace
    ? [
        `There's ${lowerCaseForMidLine(first)}`,
        `there's ${lowerCaseForMidLine(second)}`,
        ...(others.length ? [`there's ${others.join(', ')}`] : []),
      ].join(', ')
    : things.filter(isThing).join(', ');
  const isTooShortToSing = things.length === 1 && facts.length > 0 && countSyllables(named) < 5;
  if (named && !isTooShortToSing && named.toLowerCase() !== hook.toLowerCase()) {
    const isAlone = things.length === 1;
    const text =
      isAlone && countSyllables(named) < 5
        ? `I think about ${lowerCaseForMidLine(named)}`
        : isAlone && /^an? /i.test(named)
          ? `There's ${named}`
          : named;
    const isTheirs = Boolean(hero?.isSomebody && things.includes(hero.text));
    const kinds = [
      ...(isTheirs ? ['someone'] : []),
      ...(NOISE.test(named) ? ['noise'] : []),
      ...(/^(?:no|never|always|just|only) /i.test(named) ? ['slogan'] : []),
    ];
    const fact: LyricFact = {
      clause: { who: isTheirs ? hero!.text : 'it', does: '' },
      kinds: [...kinds, 'named', 'any'],
      marks: moodSymbolsOfFact(named),
    };
    stanzas.push(writeStanza(splitIntoSungLines(capitalizeLine(writeNumbersInWords(text))), fact, pen));
  }
  return stanzas;
}

/**
 * The hook is emptied so that a topic with the same words as the hook isn't skipped.
 */
export function writeStanzasAboutTopic(about: string, song: SongContents, pen: FactResponseWriter) {
  if (!about.trim()) return [];
  const { clauses, named } = parseClauses([about.trim()]);
  return writeStanzasForFacts(
    { ...song, hook: '', facts: clauses.map(clause => classifyClause(clause, song)), things: named },
    pen,
  );
}
