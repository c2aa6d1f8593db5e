import { table } from '../../../kit/table';
import { bases } from '../../language/inflect';
import { isNoun, isVerb, meaningIn } from '../reading';
import { nearness } from '../sense';

/** One sentence that an author has written, as it can be told to whoever asks for it or looks there. */
export interface Fact {
  text: string;
  /** Sentences of one breath have the same block, and follow each other. */
  block: string;
  /** The entry of the codex that it stands in, and what that is about. */
  slug?: string;
  title?: string;
  /** Whoever has said it, and may say it again. */
  by?: string;
  /** It is seen by whoever looks just there, and told by nobody. */
  isHidden?: boolean;
  /** Its author wants it to be found by playing: no look tells what somebody is, only where something lies. */
  isKept?: boolean;
  /** It has not happened yet: nobody knows of it before the story has told it. */
  isAhead?: boolean;
  /** What has to have been told before, where that has other words. */
  after?: string;
}

/** What has happened by now may be spoken of. */
export const hasHappened = ({ text, after = text, isAhead }: Fact, isTold: (text: string) => boolean) =>
  !isAhead || isTold(after.replace(/^\p{L}+,? /u, ''));

interface Kept extends Fact {
  words: ReadonlySet<string>;
  /** What its page is called. */
  named: ReadonlySet<string>;
}

export interface Sought {
  /** What is asked or looked for, by what it means. */
  words: ReadonlySet<string>;
  /** The same in the words that were typed: whoever says "lamp" means no other light. */
  typed?: string;
  /** Names among it: they say whom it is about, and not what. */
  names?: ReadonlySet<string>;
  /** What an answer has to have in it: a place, for whoever asks where. */
  fits?: (fact: Fact) => boolean;
  /** Whether it has to be so now: what was is no sight. */
  isNow?: boolean;
  /** Whether it wants a reason: that stands beside what is asked about. */
  isWhy?: boolean;
  isOpen?: (fact: Fact) => boolean;
}

export interface Found {
  facts: Fact[];
  /** How much of what was sought stands there, from 0 to 1. */
  share: number;
  /** How many of its words do. */
  hits: number;
}

/** Words for the same kind of thing: whoever asks when two people spoke hears of a telephone call. */
const kinds: Record<string, string> = table(
  Object.fromEntries(
    Object.entries({
      talking: 'say tell speak talk phone call ring quarrel argue conversation row',
      dying: 'dead kill murder fall drown',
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

/** What a sentence is about, and what kind of thing that is. */
export const wordsIn = (text: string): Set<string> => {
  const { words } = meaningIn(
    text
      .replace(/\b(?:Miss|Mrs?|Ms|Dr)\.? (?=\p{Lu})/gu, '')
      .replace(/(?<!\b(?:an?|the|his|her) )\bsaw\b/g, 'see')
      .replace(/\b(grand)?children\b/gi, '$1child')
      // "forgot", "heard"
      .replace(/\p{Ll}{3,}/gu, word => bases.get(word) ?? word)
      // "quarrelled"
      .replace(/(?<=\p{L}{3}l)led\b/gu, ''),
  );
  // Whoever buys is the buyer.
  const doing = [...words].flatMap(word =>
    /(?:er|or)$/.test(word) ? [word.slice(0, -2), word.slice(0, -1)].filter(isVerb) : [],
  );
  // "telephoned"
  const done = [...words].flatMap(word =>
    /ed$/.test(word)
      ? [word.slice(0, -1), word.slice(0, -2)].flatMap(one =>
          isNoun(one) || isVerb(one) ? [...meaningIn(one).words] : [],
        )
      : [],
  );
  const all = [...words, ...doing, ...done];
  return new Set([...all, ...all.flatMap(word => kinds[word] ?? [])]);
};

/** These say nothing without what stands before them. */
const hanging =
  /^(?:(?:He|She|They|It|Its|His|Her|Their|This|That|These|Those|There|Then|But|And|So|Or|Neither|Nobody else|Below|Above|Inside|Since then)\b|[^.]{0,40}\b(?:did|does|has|was|is) (?:not|n’t)\.$)|^[^,.]{0,60}\b(?:in|on|under|behind|with|of|to) (?:it|them)\b/;
/** And these go on with it. */
const goingOn =
  /^(?:He|She|They|It|Its|His|Her|Their|“|But|And|So|Inside|[^.]{0,40}\b(?:did|does) not\.$)|\b(?:it|them)\b|\bthat (?:he|she|they)\b/;

/** Names say whom something is about, and what is told of them is told of everybody. */
const NAMED = 0.45;
const KIND = 0.4;
/** What nobody has written of may be another word for what is meant. */
const UNKNOWN = 0.6;
const NEAR = 0.55;

/** Nobody waits until all of a long story has been compared. */
const MAX_COMPARED = 400;
/** What has nothing to do with a question comes up to a fifth. */
const LIKE = 0.28;
const SURELY_LIKE = 0.4;
const AHEAD = 0.035;

const was = /\b(?:was|were|had)\b/;

/** These ask, and name nothing. */
const asked = /^(?:what|when|where|whose|which|does|have|that|this|with|from|your|about)$/;

/** All that an author has written and anybody may know, to be found again by its words. */
export class Facts {
  private readonly all: readonly Kept[];
  private readonly places = new Map<string, number[]>();

  constructor(facts: readonly Fact[]) {
    this.all = facts.map(fact => ({ ...fact, words: wordsIn(fact.text), named: wordsIn(fact.title ?? '') }));
    for (const [i, { words, named }] of this.all.entries())
      for (const word of new Set([...words, ...named])) {
        const known = this.places.get(word);
        if (known) known.push(i);
        else this.places.set(word, [i]);
      }
  }

  /** A word that stands everywhere says little, and one that stands nowhere asks for something else. */
  private weightOf = (word: string, names?: ReadonlySet<string>) =>
    Math.log(2 + this.all.length / (1 + (this.places.get(word)?.length ?? 0))) *
    (this.places.has(word) ? 1 : UNKNOWN) *
    (names?.has(word) ? NAMED : word.startsWith('~') ? KIND : 1);

  has = (word: string) => this.places.has(word);

  /** What is quoted beside a thing: the words on a note. */
  said(words: ReadonlySet<string>, isOpen: (fact: Fact) => boolean): string | undefined {
    const found = this.all.find(
      one =>
        /: “[^“”]+”/.test(one.text) &&
        isOpen(one) &&
        [...words].some(word => wordsIn(one.text.split(': “')[0]!).has(word)),
    );
    return found && /: (“[^”]+”)/.exec(found.text)?.[1];
  }

  /** What everybody knows from the beginning. */
  open = (): Fact[] => this.all.filter(({ isHidden, isAhead }) => !isHidden && !isAhead);

  /** Everything that stands in one place. */
  ofBlock = (block: string): Fact[] => this.all.filter(one => one.block.startsWith(block));

  /** The sentence that has most of what is sought, with what it needs to be understood. */
  find({
    words,
    typed = '',
    isNow = false,
    names,
    fits,
    isWhy = false,
    isOpen = () => true,
  }: Sought): Found | undefined {
    const weights = new Map([...words].map(word => [word, this.weightOf(word, names)]));
    const sum = [...weights.values()].reduce((a, b) => a + b, 0);
    const near = new Set(
      [...words].flatMap(word => this.places.get(word) ?? []).flatMap(at => (fits ? [at, at + 1] : at)),
    );
    const areOnlyNames = [...words].every(word => names?.has(word));
    // "What nobody wants" is said so.
    const spoken = typed.split(/[^\p{L}']+/u);
    const phrases = spoken.flatMap((word, i) =>
      i && word.length > 3 && !asked.test(word) && spoken[i - 1]!.length > 3 && !asked.test(spoken[i - 1]!)
        ? `${spoken[i - 1]} ${word}`
        : [],
    );
    // "What’s in the soup?" asks about whatever has a page of its own.
    const isOfTitle = ({ words: own, named }: Kept) =>
      [...named].some(word => !word.startsWith('~') && !names?.has(word) && words.has(word)) &&
      // "The tea towel" is no tea.
      [...words].every(word => !isNoun(word) || names?.has(word) || own.has(word) || named.has(word));
    let best: { at: number; worth: number; share: number; hits: number } | undefined;
    for (const at of near) {
      const fact = this.all[at];
      if (!fact || !isOpen(fact) || (fits && !fits(fact))) continue;
      const [before, after] = [this.all[at - 1], this.all[at + 1]].map(one =>
        one?.block === fact.block ? one : undefined,
      );
      const isTitled = isOfTitle(fact);
      let share = 0;
      let said = 0;
      let named = 0;
      let hits = 0;
      for (const [word, weight] of weights) {
        const isHere = fact.words.has(word) || (isTitled && fact.named.has(word));
        const isNear = !isHere && (before?.words.has(word) || after?.words.has(word));
        if (!isHere && !isNear) continue;
        share += (weight / sum) * (isHere ? 1 : NEAR);
        if (names?.has(word)) named++;
        else said++;
        if (isHere && !names?.has(word) && !word.startsWith('~')) hits++;
      }
      // "When did you find her?" is answered by what both of them have to do with at an hour.
      if (!said && !areOnlyNames && !(fits && named > 1)) continue;
      const isNamed = typed
        .split(' ')
        .some(word => word.length > 3 && !asked.test(word) && fact.text.toLowerCase().includes(word));
      const together = phrases.filter(phrase => fact.text.toLowerCase().includes(phrase)).length;
      const isExplained = isWhy && after !== undefined && goingOn.test(after.text);
      // What a plot has is more to the point than a page about a place, and of two that say as much the shorter one says it more plainly.
      const worth =
        share +
        (isExplained ? 0.3 : 0) +
        (isNamed ? 0.12 : 0) +
        Math.min(2, together) * 0.1 +
        (fact.by ? 0.05 : 0) -
        (isNow && was.test(fact.text) ? 0.2 : 0) -
        (fact.slug && !isTitled ? 0.08 : 0) +
        (isTitled ? 0.15 : 0) -
        (fact.isAhead ? 0.1 : 0) -
        Math.min(0.12, fact.words.size / 200);
      if (!best || worth > best.worth) best = { at, worth, share, hits };
    }
    // Whoever asks where it is wants nothing else.
    const isBrief = fits !== undefined && !isWhy && !hanging.test(this.all[best?.at ?? 0]?.text ?? '');
    return (
      best && {
        share: best.share,
        hits: best.hits,
        facts: isBrief ? [this.all[best.at]!] : this.withNeighbours(best.at, isWhy, isOpen),
      }
    );
  }

  /** The sentence that is about what was asked, though it has none of its words: "does anyone have honey?" finds who keeps bees. */
  near(asked: string, isOpen: (fact: Fact) => boolean): Found | undefined {
    const [best, next] = [...this.all.keys()]
      .slice(0, MAX_COMPARED)
      .filter(at => isOpen(this.all[at]!))
      .map(at => ({ at, worth: nearness(asked, this.all[at]!.text) }))
      .sort((a, b) => b.worth - a.worth);
    const ahead = best ? best.worth - (next?.worth ?? 0) : 0;
    if (!best || best.worth < LIKE || ahead < (best.worth < SURELY_LIKE ? AHEAD : 0)) return undefined;
    return { share: best.worth, hits: 1, facts: this.withNeighbours(best.at, false, isOpen) };
  }

  private withNeighbours(at: number, isWhy: boolean, isOpen: (fact: Fact) => boolean): Fact[] {
    const fact = this.all[at]!;
    const isBeside = (one: Kept | undefined): one is Kept => one?.block === fact.block && isOpen(one);
    const [before, after, more] = [this.all[at - 1], this.all[at + 1], this.all[at + 2]];
    const goesOn = (one: Kept | undefined): one is Kept => isBeside(one) && goingOn.test(one.text);
    // Whoever asks why knows that it is so.
    if (isWhy && goesOn(after)) return [after, ...(goesOn(more) ? [more] : [])];
    const found: Fact[] = [...(hanging.test(fact.text) && isBeside(before) ? [before] : []), fact];
    return found.length < 2 && goesOn(after) ? [...found, after] : found;
  }
}
