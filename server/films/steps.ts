import { clausesIn, formsOf, isNamed } from './clauses';
import { verbs } from './scenes/verbs';
import { formsAlike } from './scenes/verbs/alike';

const forms = new Map(formsOf(verbs));
const JOINED = /(?:^|[,.;:!?]|\b(?:and|then|while|as|until|but|when|before|after))\s*$/i;
const JOINS = new Set('and then while as until but when before after finally'.split(' '));

/** Without what joins it to the rest of a wish. */
export function alone(text: string) {
  const words = text.split(/[\s,.;:!?]/).filter(Boolean);
  const isJoin = (word: string | undefined) => word !== undefined && JOINS.has(word.toLowerCase());
  while (isJoin(words[0])) words.shift();
  while (isJoin(words.at(-1))) words.pop();
  const [first = '', last = ''] = [words[0], words.at(-1)];
  return text.slice(text.indexOf(first), text.lastIndexOf(last) + last.length);
}

export interface Part {
  /** As somebody has typed it, and the same with whoever does it, where that was said before. */
  told: string;
  whole: string;
  /** They go on with what was told before, or do something at the same time. */
  isSame: boolean;
  isMeanwhile: boolean;
}

/** Some of them as one text. */
export const joined = ([first, ...others]: readonly Part[]) =>
  [[first!.whole, ...others.slice(0, -1).map(({ told }) => told)].join(', '), others.at(-1)?.told]
    .filter(Boolean)
    .join(' and ');

/** "And procrastinates": no dictionary here has it, and still it is done. */
const STRANGE = /(?:,| and|, and| then) (?=(\p{L}{2,}[^s]s)\b)/giu;

/** A wish in the steps that it tells: each could be left out. */
export function partsOf(text: string): Part[] {
  const known = clausesIn(text, formsAlike(text, forms));
  const clauses = [
    ...known,
    ...[...text.matchAll(STRANGE)].flatMap(({ 0: join, 1: word = '', index }) => {
      const from = index + join.length;
      const before = known.findLast(clause => clause.from < from);
      return !before || isNamed(word.toLowerCase()) || known.some(clause => clause.from === from)
        ? []
        : { ...before, starts: from, from, isWho: false, pronoun: undefined };
    }),
  ].sort((a, b) => a.from - b.from);
  const starts = clauses
    .map((clause, i) => ({ ...clause, at: i ? clause.starts : 0 }))
    .filter(({ at, isWho }, i) => !i || (!isWho && JOINED.test(text.slice(0, at))));
  return starts.flatMap(({ at, who, pronoun, from }, i) => {
    const told = alone(text.slice(at, starts[i + 1]?.at));
    // "He plants a seed, she sits under it": somebody else.
    const isOther = pronoun !== undefined && /^(?:he|she)$/.test(who) && pronoun !== who;
    const isAlone = i > 0 && !isOther && (at === from || pronoun !== undefined);
    const own = pronoun ? told.slice(pronoun.length).trim() : told;
    const isMeanwhile = /\b(?:while|as|when)\s*$/i.test(text.slice(0, at));
    return told ? { told, whole: isAlone ? `${who} ${own}` : told, isSame: isAlone, isMeanwhile } : [];
  });
}
