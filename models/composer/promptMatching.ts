/**
 * Decides whether a prompt asks for something or rules it out; a single mention without a negation
 * before it makes it wanted. Patterns need the g flag, or matchAll throws.
 */
export type PromptPattern<Name> = readonly [words: RegExp, ...names: Name[]];

const NEGATED =
  /\b(?:no|not|non|never|without|minus|avoid|except|instead of|don[’']?t (?:want|use|like|add))\b[^,.;:!?\n]*$/;
const CLAUSE_ENDS = /\b(?:but|just|only|with)\b/g;

/** Returns null if the text mentions none of the words. */
export function findWantedOrUnwantedMention(text: string, words: RegExp): 'wanted' | 'unwanted' | null {
  let found: 'unwanted' | null = null;
  for (const { index } of text.matchAll(words)) {
    const clause = text.slice(Math.max(0, index - 60), index);
    // Forgets negations before the last "but" or "with": in "no drums but piano", the piano is
    // wanted.
    const start = [...clause.matchAll(CLAUSE_ENDS)].at(-1)?.index ?? 0;
    if (!NEGATED.test(clause.slice(start))) return 'wanted';
    found = 'unwanted';
  }
  return found;
}
