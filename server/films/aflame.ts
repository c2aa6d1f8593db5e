import { drawnAs } from '../drawing/reading';

/** What burns from the beginning: the artist draws it whole, and the film sets it on fire. */

const LIT = /^(?:campfire|candle|torch|lantern|fireplace|oven|person|sun|cigarette|hair)$/;
const ADJECTIVE = /\b(?:burning|flaming|blazing) ((?:[\p{L}-]+ )??([\p{L}-]+))\b/iu;
const STATE =
  /\b([\p{L}-]+) (?:that (?:is|are) |(?:is|are) )?(?:(?:completely|all) )?(?:on fire|in flames|ablaze|aflame|engulfed in flames)\b/iu;

export function aflameIn(text: string): { text: string; aflame?: string } {
  const [found, all, noun = all] = ADJECTIVE.exec(text) ?? STATE.exec(text) ?? [];
  const name = noun && drawnAs(noun.toLowerCase());
  return found && name && !LIT.test(name) ? { text: text.replace(found, () => all!), aflame: name } : { text };
}
