/*
 * Turns a song's facts and named things into stanzas, which are lists of finished lines. Facts
 * become sentences first, then leave a queue one or two at a time, and the pen's answer follows
 * the told lines. Things that are merely named come last, in one stanza of their own. A part of
 * the song with its own text takes the same path, borrowing the song's hero, theme and voice.
 */
import type { Pen } from './answering';
import { readClauses } from './clauses';
import { type Fact, factOf, marksOfFact } from './facts';
import { capital, inLines, inWords, LONGEST_LINE, loosened, lowered, syllablesIn, withoutEnd } from './lines';
import type { Song } from './song';
import { sentenceOf } from './voice';

const NOISE = /\b(?:leaf ?blower|lawn ?mower|drill|trumpet|drums|alarm|construction|vacuum|barking|snoring)\b/i;

/** What was told, and what is said to it. */
const stanza = (told: readonly string[], fact: Fact, pen: Pen) =>
  [...told, ...pen.answerTo(fact, told.length % 2 === 0)].map(line => capital(withoutEnd(loosened(line))));

/** What is told, a stanza each; what is short shares one. */
export function stanzasOf(song: Song, pen: Pen): string[][] {
  const { facts, things, hero, hook, theme } = song;
  const stanzas: string[][] = [];
  let isNamed = false;
  const told = facts.map(fact => {
    // True at most once, for the first fact not told of "I" or "we", and only where there is a
    // hero. The flag outlives each step, so facts must be walked in order.
    const isFirst = !isNamed && Boolean(hero) && fact.clause.who !== 'I' && fact.clause.who !== 'we';
    isNamed ||= isFirst;
    return { fact, text: sentenceOf(fact.clause, song, isFirst) };
  });
  const isShared = told.length > 2 && theme.name !== 'lullaby';
  while (told.length) {
    const { fact, text } = told.shift()!;
    // The current fact has already left the queue, so told[0] is the one after it. A sentence too
    // long for one line shares its stanza with nothing.
    const next = isShared && syllablesIn(text) <= LONGEST_LINE ? told[0] : undefined;
    if (next && syllablesIn(next.text) <= LONGEST_LINE) {
      told.shift();
      const both = `${text}, ${lowered(next.text)}`;
      // One joined line if it fits, else two. The pen answers the second fact of the pair, not the
      // first.
      stanzas.push(stanza(syllablesIn(both) <= LONGEST_LINE ? [both] : [text, next.text], next.fact, pen));
    } else stanzas.push(stanza(inLines(text), fact, pen));
  }
  // "Dead serious" is nothing that there is.
  const isThing = (one: string) =>
    things.length > 1 ||
    !facts.length ||
    /^(?:the|an?|my|our|his|her|their|thank you for|thanks for) /i.test(one) ||
    /^\p{Lu}|(?<!ou)s$/u.test(one);
  const [first = '', second = '', ...others] = things.filter(isThing);
  const isPlace = Boolean(hero && !hero.isSomebody && second && /^(?:the|an?|my|our) |s$/i.test(first));
  // What there is in a place is no list.
  const named = isPlace
    ? [
        `There's ${lowered(first)}`,
        `there's ${lowered(second)}`,
        ...(others.length ? [`there's ${others.join(', ')}`] : []),
      ].join(', ')
    : things.filter(isThing).join(', ');
  if (named && named.toLowerCase() !== hook.toLowerCase()) {
    const isAlone = things.length === 1;
    // "The war" alone is no line.
    const text =
      isAlone && syllablesIn(named) < 5
        ? `I think about ${lowered(named)}`
        : isAlone && /^an? /i.test(named)
          ? `There's ${named}`
          : named;
    const isTheirs = Boolean(hero?.isSomebody && things.includes(hero.text));
    const kinds = [
      ...(isTheirs ? ['someone'] : []),
      ...(NOISE.test(named) ? ['noise'] : []),
      ...(/^(?:no|never|always|just|only) /i.test(named) ? ['slogan'] : []),
    ];
    // Names carry no deed, so a fact is made up for the pen to answer, its kinds running from the
    // particular to "any".
    const fact: Fact = {
      clause: { who: isTheirs ? hero!.text : 'it', does: '' },
      kinds: [...kinds, 'named', 'any'],
      marks: marksOfFact(named),
    };
    stanzas.push(stanza(inLines(capital(inWords(text))), fact, pen));
  }
  return stanzas;
}

/** What one part of the song is to tell, in a song that is about more. */
export function stanzasAbout(about: string, song: Song, pen: Pen) {
  if (!about.trim()) return [];
  const { clauses, named } = readClauses([about.trim()]);
  // With an empty hook, no list of names is dropped for being the same as the chorus.
  return stanzasOf({ ...song, hook: '', facts: clauses.map(clause => factOf(clause, song)), things: named }, pen);
}
