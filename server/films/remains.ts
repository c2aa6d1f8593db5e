import { drawnAs } from '../drawing/reading';
import { people } from '../drawing/words';
import { isAlive } from './doers';

export const isSomebody = (noun: string) => people.has(noun) || isAlive(drawnAs(noun) ?? '');

/** "A huge wave made …" as far as the first of its words that is one of these. */
export function namedIn(wish: string, pattern: RegExp, is: (noun: string) => boolean) {
  for (const [, lead = '', said = ''] of wish.matchAll(pattern)) {
    const words = said.trim().split(' ');
    const at = words.findIndex(word => is(word.toLowerCase()));
    if (at >= 0) return { text: lead + words.slice(0, at + 1).join(' '), noun: words[at]!.toLowerCase() };
  }
  return undefined;
}
