/*
 * Finds a spoken passage in a source text and wraps the part of it that lies in a given block in
 * mark tags. The range counts from the start of the whole text, and the block's own start converts
 * it.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SourceTextBlock } from './splitIntoBlocks';

export interface SpokenPassageRange {
  from: number;
  to: number;
}

/** Lines without letters are ignored, because they are not read aloud. */
export function findSpokenPassage(text: string, spoken: string): SpokenPassageRange | undefined {
  if (!spoken) return undefined;
  // A line break in the spoken text matches any run of non-letters, so "One\nTwo" also finds
  // "One\n\n2. Two".
  const found = new RegExp(spoken.split('\n').map(escapeRegExp).join('[^\\p{L}]*'), 'u').exec(text);
  return found ? { from: found.index, to: found.index + found[0].length } : undefined;
}

/** Each line is marked separately, so that the Markdown stays valid. */
export function markSpokenPassage({ kind, start, text }: SourceTextBlock, passage: SpokenPassageRange) {
  const from = Math.max(passage.from - start, 0);
  const to = Math.min(passage.to - start, text.length);
  if (kind === 'fence' || from >= to) return text;
  const part = kind === 'table' ? /[^|\n]+/g : /[^\n]+/g;
  const marked = text.slice(from, to).replace(part, words => {
    // List, quote and heading signs stay outside the tag: "- word" becomes "- <mark>word</mark>".
    const signs = /^\s*(?:(?:>|[-*+]\s|\d+[.)]\s|#+)\s*)*/.exec(words)![0];
    return /^[\s:=*_-]*$/.test(words) ? words : `${signs}<mark>${words.slice(signs.length)}</mark>`;
  });
  return text.slice(0, from) + marked + text.slice(to);
}
