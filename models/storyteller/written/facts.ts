import { table } from '../../../kit/table';
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { findAnswerMatcher } from '../answerFit';
import { findPhraseMeaning, isNoun, isVerb } from '../reading';

export interface StoryFact {
  text: string;
  /** Sentences of the same paragraph share a block, in order. */
  block: string;
  /** The codex entry that contains the sentence. */
  slug?: string;
  title?: string;
  isHidden?: boolean;
}

interface IndexedFact extends StoryFact {
  words: ReadonlySet<string>;
}

interface FactQuery {
  words: ReadonlySet<string>;
  /** The main words as typed: "lamp" doesn't mean other lights. */
  typed?: readonly string[];
  /** Names in the question. They count less than its other words. */
  names?: ReadonlySet<string>;
  /** A test for the answer, such as a place for "where". */
  fits?: (fact: StoryFact) => boolean;
  /** The question asks for a reason, which may be in the next sentence. */
  isWhy?: boolean;
  isOpen?: (fact: StoryFact) => boolean;
}

export interface FactSearchResult {
  facts: StoryFact[];
  /** The share of the question that is covered, from 0 to 1. */
  share: number;
  hits: number;
}

/** Groups of related words: a question about talking also finds a telephone call. */
const kinds: Record<string, string> = table(
  Object.fromEntries(
    Object.entries({
      talking: 'say tell speak talk phone call ring quarrel argue conversation row',
      dying: 'dead kill murder fall drown body corpse',
      finding: 'find see look discover meet notice visit',
      digging: 'dig bury hide',
      measuring: 'deep far long high metre meter mile distance tall',
      losing: 'lose miss go steal take vanish disappear',
      weighing: 'heavy light weigh pound weight',
      paying: 'money pay cost price debt owe',
      raising: 'child son daughter kid',
      marrying: 'marry husband wife wed divorce',
    }).flatMap(([kind, words]) => words.split(' ').map(word => [word, `~${kind}`])),
  ),
);

export const findWordMeaningsAndGroups = (text: string): Set<string> => {
  const { words } = findPhraseMeaning(
    text
      .replace(/\b(?:Miss|Mrs?|Ms|Dr)\.? (?=\p{Lu})/gu, '')
      .replace(/(?<!\b(?:an?|the|his|her) )\bsaw\b/g, 'see')
      .replace(/\b(grand)?children\b/gi, '$1child')
      .replace(/\p{Ll}{3,}/gu, word => baseFormsOfIrregularVerbs.get(word) ?? word)
      // Shortens "quarrelled" to "quarrel".
      .replace(/(?<=\p{L}{3}l)led\b/gu, ''),
  );
  // A person's activity also matches its verb: "buyer" matches "buy".
  const doing = [...words].flatMap(word =>
    /(?:er|or)$/.test(word) ? [word.slice(0, -2), word.slice(0, -1)].filter(isVerb) : [],
  );
  const baseFormsOfPastVerbs = [...words].flatMap(word =>
    /ed$/.test(word)
      ? [word.slice(0, -1), word.slice(0, -2)].flatMap(one =>
          isNoun(one) || isVerb(one) ? [...findPhraseMeaning(one).words] : [],
        )
      : [],
  );
  const all = [...words, ...doing, ...baseFormsOfPastVerbs];
  return new Set([...all, ...all.flatMap(word => kinds[word] ?? [])]);
};

const dependentSentence =
  /^(?:(?:He|She|They|It|Its|His|Her|Their|This|That|These|Those|There|Then|But|And|So|Or|Neither|Nobody else|Below|Above|Inside|Since then)\b|[^.]{0,40}\b(?:did|does|has|was|is) (?:not|n’t)\.$)|^[^,.]{0,60}\b(?:in|on|under|behind|with|of|to) (?:it|them)\b/;
const continuingSentence =
  /^(?:He|She|They|It|Its|His|Her|Their|“|But|And|So|Inside|[^.]{0,40}\b(?:did|does) not\.$)|\b(?:it|them)\b|\bthat (?:he|she|they)\b/;

/** Names and word groups have a lower weight, because they match too many facts. */
const NAMED = 0.45;
const KIND = 0.4;
/** Words that occur in no fact have a lower weight, because they may be synonyms. */
const UNKNOWN = 0.6;
const NEAR = 0.55;

export class FactIndex {
  readonly all: readonly IndexedFact[];
  private readonly places = new Map<string, number[]>();

  constructor(facts: readonly StoryFact[]) {
    this.all = facts.map(fact => ({
      ...fact,
      // The title of a codex entry counts, too: "What’s in the soup?" finds the entry about the soup.
      words: findWordMeaningsAndGroups(`${fact.title ?? ''} ${fact.text}`),
    }));
    for (const [i, { words }] of this.all.entries())
      for (const word of words) {
        const known = this.places.get(word);
        if (known) known.push(i);
        else this.places.set(word, [i]);
      }
  }

  /** Rare words have a high weight. Words that occur nowhere are reduced, because the question may use a synonym. */
  private weightOf = (word: string, names?: ReadonlySet<string>) =>
    Math.log(2 + this.all.length / (1 + (this.places.get(word)?.length ?? 0))) *
    (this.places.has(word) ? 1 : UNKNOWN) *
    (names?.has(word) ? NAMED : word.startsWith('~') ? KIND : 1);

  has = (word: string) => this.places.has(word);

  /** Whether the author mentions a person of this name. */
  isNamed = (name: string) => this.all.some(({ text }) => text.split(/[^\p{L}]+/u).includes(name));

  isSecret = (word: string) => this.places.get(word)?.every(at => this.all[at]!.isHidden) === true;

  /** Returns the sentence before (-1) or after (1) this one, if it belongs to the same paragraph. */
  beside = (fact: StoryFact, by: -1 | 1): StoryFact | undefined => {
    const next = this.all[this.all.findIndex(({ text }) => text === fact.text) + by];
    return next?.block === fact.block ? next : undefined;
  };

  /** Returns the first sentence that begins with the name and passes the test. */
  of = (name: string, fits: (text: string) => boolean): StoryFact | undefined =>
    this.all.find(({ text, isHidden }) => !isHidden && text.startsWith(`${name} `) && fits(text));

  find({
    words,
    names,
    fits,
    typed = [],
    isWhy = false,
    isOpen = () => true,
  }: FactQuery): FactSearchResult | undefined {
    const weights = new Map([...words].map(word => [word, this.weightOf(word, names)]));
    const sum = [...weights.values()].reduce((a, b) => a + b, 0);
    const near = new Set(
      [...words].flatMap(word => this.places.get(word) ?? []).flatMap(at => (fits ? [at, at + 1] : at)),
    );
    const areOnlyNames = [...words].every(word => names?.has(word));
    let best: { at: number; score: number; share: number; hits: number } | undefined;
    for (const at of near) {
      const fact = this.all[at];
      if (!fact || !isOpen(fact)) continue;
      const [before, after] = [this.all[at - 1], this.all[at + 1]].map(one =>
        one?.block === fact.block ? one : undefined,
      );
      // Without the sentence before it, the player wouldn't know what "It lies in the attic" is about.
      if (!(before && isOpen(before)) && /^(?:He|She|It|They) /.test(fact.text)) continue;
      // In "Finch vanished. His coat is still here" the first sentence tells whose coat it is.
      const sentences = before && dependentSentence.test(fact.text) ? [fact, before] : [fact];
      if (fits && !sentences.some(fits)) continue;
      let share = 0;
      let said = 0;
      let named = 0;
      let hits = 0;
      for (const [word, weight] of weights) {
        const isHere = fact.words.has(word);
        const isNear = !isHere && (before?.words.has(word) || after?.words.has(word));
        if (!isHere && !isNear) continue;
        share += (weight / sum) * (isHere ? 1 : NEAR);
        if (names?.has(word)) named++;
        else said++;
        if (isHere && !names?.has(word) && !word.startsWith('~')) hits++;
      }
      // For "When did you find her?" a sentence with both people and a time is enough.
      if (!said && !areOnlyNames && !(fits && named > 1)) continue;
      const isExplained = isWhy && after !== undefined && continuingSentence.test(after.text);
      const score =
        share +
        (isExplained ? 0.3 : 0) +
        (typed.some(word => fact.text.toLowerCase().includes(word)) ? 0.12 : 0) -
        Math.min(0.12, fact.words.size / 200);
      if (!best || score > best.score) best = { at, score, share, hits };
    }
    // A question such as "where" needs only one sentence.
    const isBrief = fits !== undefined && !isWhy && !dependentSentence.test(this.all[best?.at ?? 0]?.text ?? '');
    return (
      best && {
        share: best.share,
        hits: best.hits,
        facts: isBrief ? [this.all[best.at]!] : this.withNeighbours(best.at, isWhy, isOpen),
      }
    );
  }

  private withNeighbours(at: number, isWhy: boolean, isOpen: (fact: StoryFact) => boolean): StoryFact[] {
    const fact = this.all[at]!;
    const isBeside = (one: IndexedFact | undefined): one is IndexedFact => one?.block === fact.block && isOpen(one);
    const [before, after, more] = [this.all[at - 1], this.all[at + 1], this.all[at + 2]];
    const goesOn = (one: IndexedFact | undefined): one is IndexedFact =>
      isBeside(one) && continuingSentence.test(one.text);
    // For "why" the known fact is left out: only the reason after it is returned.
    if (isWhy && goesOn(after) && !/^And\b/.test(after.text)) return [after, ...(goesOn(more) ? [more] : [])];
    if (isWhy && !findAnswerMatcher('why')!(fact.text)) return [];
    const found: StoryFact[] = [...(dependentSentence.test(fact.text) && isBeside(before) ? [before] : []), fact];
    return found.length < 2 && goesOn(after) ? [...found, after] : found;
  }
}
