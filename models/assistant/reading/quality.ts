/*
 * Reads comparatives such as "a bit braver" or "less shy" into a base adjective and a signed step.
 * parseQualityChange first cuts off a word of amount, then looks for "more" or "less", and leaves
 * a single word in -er to findBaseForm. Text that fits neither form gives undefined.
 */
import { ADJECTIVES_ENDING_IN_E } from '../words/qualities';

export interface QualityChange {
  quality: string;
  /** How much the quality changes, from 1 (a little) to 3 (a lot). Negative values mean less of it. */
  step: number;
}

/**
 * "even" and "still" are cut off without a group, so they leave the size at its default.
 */
const AMOUNT =
  /^(?:(?<little>(?:just )?(?:a )?(?:tiny |little )?(?:bit|little|touch|tad|slightly|somewhat))|(?<much>much|far|way|a lot|lots|significantly|considerably|a great deal)|even|still) /i;
const irregular = new Map([
  ['better', 'good'],
  ['worse', 'bad'],
  ['nastier', 'nasty'],
]);
const NOT_COMPARATIVES =
  /^(?:her|never|ever|other|another|under|over|after|sober|clever|bitter|eager|tender|slender|proper|silver|former|sister|brother|mother|father|daughter|\w+(?:maker|monger|keeper|smither|worker|teacher|officer|soldier|ster))$/i;

/**
 * "heavier" becomes "heavy", "bigger" becomes "big", and "taller" keeps its double l. Irregular
 * forms go first: the rules would turn "better" into "bet".
 */
function findBaseForm(word: string): string | undefined {
  const small = word.toLowerCase();
  if (irregular.has(small)) return irregular.get(small);
  if (NOT_COMPARATIVES.test(small) || !/^[a-z-]{3,18}er$/.test(small)) return undefined;
  const stem = small.slice(0, -2);
  if (/i$/.test(stem)) return `${stem.slice(0, -1)}y`;
  if (ADJECTIVES_ENDING_IN_E.test(stem)) return `${stem}e`;
  return /([bdgmnpt])\1$/.test(stem) ? stem.slice(0, -1) : stem;
}

export function parseQualityChange(text: string): QualityChange | undefined {
  const found = AMOUNT.exec(text);
  // "braver" alone has size 2, "a bit braver" 1 and "much braver" 3. The step is never 0, so its
  // sign can be relied on.
  const size = found?.groups?.little ? 1 : found?.groups?.much ? 3 : 2;
  const rest = (found ? text.slice(found[0].length) : text).toLowerCase();
  const [, way, quality] = /^(more|less|not so|not as|not quite so|not that) ([a-z][a-z-]{1,20})$/.exec(rest) ?? [];
  if (quality) return { quality, step: way === 'more' ? size : -size };
  const plain = /^[a-z-]{4,20}$/.test(rest) ? findBaseForm(rest) : undefined;
  return plain ? { quality: plain, step: size } : undefined;
}
