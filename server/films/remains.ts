import { drawnAs } from '../drawing/reading';
import { people, places } from '../drawing/words';
import { isAlive } from './doers';

/** What could be filmed of a wish in which nothing that happens can be: whoever it is about, and where they are. */

const NAMED = /(?<!\p{L})((?:an?|the|my|his|her|their|our|two|three|some) )((?:[\p{L}-]{2,16}(?: |(?!\p{L}))){1,3})/giu;
const PLACED = /(?<!\p{L})((?:in|at|on|inside|under|by) (?:an?|the) )((?:[\p{L}-]{2,16}(?: |(?!\p{L}))){1,3})/giu;
/** Nobody asks for a film of these. */
const ANYBODY =
  /^(?:person|people|somebody|someone|man|woman|boy|girl|kid|child|guy|lady|thing|side|end|wall|floor|ceiling|room)$/;

export const isSomebody = (noun: string) => people.has(noun) || isAlive(drawnAs(noun) ?? '');
const lowered = (text: string) => text.replace(/^\p{Lu}(?=\p{Ll}* )/u, letter => letter.toLowerCase());

/** "A huge wave made …" as far as the first of its words that is one of these. */
export function namedIn(wish: string, pattern: RegExp, is: (noun: string) => boolean) {
  for (const [, lead = '', said = ''] of wish.matchAll(pattern)) {
    const words = said.trim().split(' ');
    const at = words.findIndex(word => is(word.toLowerCase()));
    if (at >= 0) return { text: lead + words.slice(0, at + 1).join(' '), noun: words[at]!.toLowerCase() };
  }
  return undefined;
}

/** The most of it first. */
export function remainsOf(wish: string): string[] {
  const who = namedIn(wish, NAMED, isSomebody);
  const where = namedIn(wish, PLACED, noun => places.has(noun));
  const land = namedIn(wish, NAMED, noun => places.has(noun) || places.has(`${noun}s`));
  // "Exam hall, …"
  const [first] =
    [...wish.matchAll(/(?<!\p{L})(?:[\p{L}-]{2,12} )?([\p{L}-]{3,14})(?=$|[,.;])/giu)].find(([, noun = '']) =>
      places.has(noun.toLowerCase()),
    ) ?? [];
  return [
    who && where && `${who.text} ${where.text}`,
    who && !ANYBODY.test(who.noun) && who.text,
    land && !ANYBODY.test(land.noun) && land.text,
    first && `${/^[aeiou]/i.test(first) ? 'an' : 'a'} ${lowered(first)}`,
  ].flatMap(one => (one ? lowered(one) : []));
}
