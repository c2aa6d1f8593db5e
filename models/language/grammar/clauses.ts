/*
 * Finds the possible readings of a clause from a given word on, each with its end and a cost that
 * is higher the less likely it is. Plain clauses join a subject to a verb phrase, inverted ones
 * have the subject after the verb, and fronted ones put a place, time or other clause before a
 * complete clause. The costs of the parts are added up, so doubtful readings stay possible but
 * lose against better ones. The parts come from the shared reader, and each result spans the words
 * from its own start up to `to`.
 */
import { isCompoundTerm, isNounForMovingThing, isTimePhrase } from './nounKinds';
import { costOfActionAttachedToWrongNoun, costOfUnlikelySubject } from './nounPhrases';
import { parsePrepositionalPhrasesAt } from './prepositionalPhrases';
import {
  best,
  findPossibleWordClass,
  isOneOfWords,
  isProbablyNoun,
  type PossibleParse,
  type SentenceParser,
} from './sentenceParser';
import type { NounPhrase, VerbForm, VerbPhrase } from './tree';
import { objectUsageOfVerb } from './verbObjectUsage';

/**
 * With a gap, only the plain order is tried, since the other two parse their clauses without one.
 */
export function parseClausesAt(reader: SentenceParser, from: number, gap: boolean): PossibleParse<VerbPhrase>[] {
  const plain = plainAt(reader, from, gap);
  return best(
    gap ? plain : [...plain, ...parseInvertedClausesAt(reader, from), ...frontedAt(reader, from)],
    () => 0,
    MAX_COUNT,
  );
}

const MAX_COUNT = 12;

function plainAt(reader: SentenceParser, from: number, gap: boolean): PossibleParse<VerbPhrase>[] {
  const found: PossibleParse<VerbPhrase>[] = [];
  // Every reading of the subject is combined with every verb form that can follow at its end.
  for (const { to, cost, it: by } of reader.nouns(from))
    for (const form of ['does', 'do', 'did', 'doing'] as const)
      for (const one of reader.deeds(to, form, gap))
        found.push({
          to: one.to,
          cost: cost + one.cost + getSubjectCost(by, one.it) + getNounAsVerbCost(reader, to, by, form),
          it: { ...one.it, from, by },
        });
  return found;
}

/** Whether a noun stands alone, as in "city lights"; a following word is then rarely its verb. */
const isBare = ({ article, possessive, whose, called, isMany, words }: NounPhrase) =>
  !article && !possessive && !whose && !called && !isMany && !isNounForMovingThing(words.at(-1) ?? '');

/**
 * Extra cost for reading a word as a verb right after a noun if it is probably a noun itself. If
 * "lights" is one, "city lights" costs 2.2, but "the city lights" only 0.6, because the article
 * makes "city" a complete subject.
 */
function getNounAsVerbCost({ words }: SentenceParser, at: number, by: NounPhrase, form: VerbForm): number {
  const [before, own] = [findPossibleWordClass(words[at - 1], 'noun'), findPossibleWordClass(words[at], 'noun')];
  // In "a bus stop", "stop" is not a verb.
  if (before && own && form === 'do' && isCompoundTerm(`${before.base} ${own.base}`)) return 3;
  if (!isProbablyNoun(words[at]) || !before) return 0;
  if (form === 'do') return 1.2;
  if (by.leads.length) return 1.2;
  return isBare(by) ? 2.2 : isNounForMovingThing(by.words.at(-1) ?? '') ? 0 : 0.6;
}

function getSubjectCost(by: NounPhrase, { verb, form }: VerbPhrase): number {
  const { pronoun = '' } = by;
  // "Me" can be a subject only together with others, as in "me and my dog walking".
  if (/^(?:him|me|us|them)$|sel(?:f|ves)$/.test(pronoun) && !by.and) return 5;
  let cost = by.deeds.length ? 0.8 : 0;
  // A repeated pronoun means the same person and no additional one, as in "a man who sits there and he catch fish".
  if (/^(?:he|she|it)$/.test(by.and?.pronoun ?? '')) cost += 4;
  const areMany = by.isMany || by.and !== undefined || pronoun === 'i' || pronoun === 'you';
  if (form === 'does' && areMany) cost += verb === 'be' ? 1 : 2.5;
  // Words for groups may take a plural verb at a lower cost, as in "the family walk".
  if (form === 'do' && !areMany) cost += GROUPS.has(by.words.at(-1) ?? '') ? 1.2 : 3;
  if (form === 'doing') cost += 0.3 + costOfActionAttachedToWrongNoun(by);
  return cost + costOfUnlikelySubject(by, verb);
}
const GROUPS = new Set('family team crew village police crowd couple'.split(' '));

const FINITE = ['does', 'do', 'did'] as const;
/**
 * Only these verbs may stand before their subject after a place, as in "here stands a man"; after
 * quoted speech, it must be a verb of talking.
 */
const BEING = new Set('be stand sit lie hang come appear rise wait hover lurk'.split(' '));

function parseInvertedClausesAt(reader: SentenceParser, from: number): PossibleParse<VerbPhrase>[] {
  const { words } = reader;
  // The verb phrase is parsed as usual, so the noun after the verb is first taken for its object;
  // then it is moved from `what` to `by`. Pronouns are not accepted there.
  const turn = (at: number, more: number, deed: Partial<VerbPhrase>): PossibleParse<VerbPhrase>[] =>
    FINITE.flatMap(form =>
      reader
        .deeds(at, form)
        .filter(
          ({ it }) =>
            it.what &&
            !it.what.pronoun &&
            (deed.says === undefined ? BEING.has(it.verb) : objectUsageOfVerb(it.verb)?.talks),
        )
        .map(({ to, cost, it }) => ({
          to,
          cost: cost + more,
          it: { ...it, ...deed, from, by: it.what, what: undefined },
        })),
    );
  if (isOneOfWords(words[from], 'there', 'here')) return turn(from + 1, 0, {});
  const says = words[from]?.says;
  // The comma between the speech and its verb is optional.
  if (says !== undefined) return turn(isOneOfWords(words[from + 1], ',') ? from + 2 : from + 1, 0, { says });
  const inside =
    findPossibleWordClass(words[from], 'adverb') && /side$|^(?:above|below|nearby)$/.test(words[from]!.word);
  return [
    ...(inside ? turn(from + 1, 0.6, { how: [words[from]!.word] }) : []),
    ...parsePrepositionalPhrasesAt(reader, from).flatMap(({ to, cost, it: { how, noun } }) =>
      noun ? turn(to, cost + 0.8, { leads: [{ how, noun }] }) : [],
    ),
  ];
}

/**
 * Finds clauses that begin with a place or another clause, such as "In the library, the maid pulls out a book" or "When
 * she looks up, the swing is empty".
 */
function frontedAt(reader: SentenceParser, from: number): PossibleParse<VerbPhrase>[] {
  const { words } = reader;
  const word = words[from]!;
  const found: PossibleParse<VerbPhrase>[] = [];
  // In the middle of a sentence, a place usually belongs to the clause before it.
  const before = words[from - 1];
  // Free at the beginning, after a mark, "and" or a linking word, and after a single opening
  // adverb; elsewhere it costs 3.
  const late =
    !before ||
    findPossibleWordClass(before, 'mark') ||
    findPossibleWordClass(before, 'and') ||
    findPossibleWordClass(before, 'link') ||
    (from === 1 && findPossibleWordClass(before, 'adverb'))
      ? 0
      : 3;
  // Parses the clause that follows and adds the opening to it. After "In the library", a comma
  // adds 0.2 and a missing one 0.5. The start is set back to `from`, so that the result includes
  // the opening.
  const go = (at: number, cost: number, change: (verbPhrase: VerbPhrase) => Partial<VerbPhrase>) => {
    const comma = isOneOfWords(words[at], ',') ? 1 : 0;
    for (const one of reader.clauses(at + comma))
      found.push({
        to: one.to,
        cost: cost + late + one.cost + (comma ? 0.2 : 0.5),
        it: { ...one.it, ...change(one.it), from },
      });
  };
  const adverb = findPossibleWordClass(word, 'adverb');
  if (adverb) go(from + 1, adverb.cost + 0.2, ({ how }) => ({ how: [word.word, ...how] }));
  // A leading "and" is skipped and leaves no trace in the clause except its start.
  if (findPossibleWordClass(word, 'and')) go(from + 1, 0.2, () => ({}));
  for (const { to, cost, it } of parsePrepositionalPhrasesAt(reader, from)) {
    const { how, noun } = it;
    go(to, cost + 0.4, ({ leads, how: own }) => (noun ? { leads: [{ how, noun }, ...leads] } : { how: [how, ...own] }));
  }
  // The first clause becomes an aside of the second. For "when", its link is "when first", which
  // records that it came before the main clause.
  if (findPossibleWordClass(word, 'link'))
    for (const one of reader.clauses(from + 1))
      go(one.to, one.cost + 0.3, ({ asides }) => ({
        asides: [{ link: `${word.word} first`, deed: one.it }, ...asides],
      }));
  // Times may open a clause without a preposition; their words are kept together as one entry at
  // the end of `how`.
  for (const { to, cost, it } of reader.nouns(from))
    if (isTimePhrase(it)) {
      const time = words.slice(from, to).map(({ word }) => word);
      go(to, cost + 0.5, ({ how }) => ({ how: [...how, time.join(' ')] }));
    }
  return found;
}
