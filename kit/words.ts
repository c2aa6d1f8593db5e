import { table } from './table';

const ALIKE: Record<string, string> = table({ '’': "'", '‘': "'", '“': '"', '”': '"', '„': '"', '–': '-', '—': '-' });

/** One letter for one letter. What is left of a letter without its accents may be a vowel sign of Korean: that one stays. */
function plain(letter: string) {
  const [base = letter, ...rest] = ALIKE[letter] ?? letter.normalize('NFKD');
  const lower = rest.every(mark => mark >= '\u0300' && mark <= '\u036f') ? base.toLowerCase() : letter;
  return lower.length === 1 ? lower : letter;
}

/** To take a letter apart takes a while, and a long text has the same ones over and over. */
const plains = new Map<string, string>();
function plainly(letter: string) {
  const known = plains.get(letter) ?? plain(letter);
  plains.set(letter, known);
  return known;
}

/** A text as people compare it: without case, accents and kinds of quotation marks. Every letter keeps its place. */
export const normalize = (text: string) => text.replace(/[^\0-\x7f]/g, plainly).toLowerCase();

/** What a record says of itself, to look for words in it. */
export const normalizeAll = (...texts: (string | undefined)[]) => normalize(texts.join('\n').normalize('NFC'));

export const holdsAll = (folded: string, words: readonly string[]) => words.every(word => folded.includes(word));

/** More than anybody types into a search. */
const MAX_WORDS = 20;
const EDGES = /^[^\p{L}\p{M}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu;

/** What somebody typed, word by word, to be found in texts that were folded. */
export function wordsOf(typed: string): string[] {
  const parts = normalize(typed.normalize('NFC')).split(/\s+/).filter(Boolean);
  const words = parts.map(part => part.replace(EDGES, '')).filter(Boolean);
  return [...new Set(words.length ? words : parts)].slice(0, MAX_WORDS);
}

/** A shorter word with a slip is another word. */
const SHORTEST_WITH_SLIP = 5;
/** A thousand pages: enough to learn what somebody may have meant. */
const MAX_LETTERS = 2_000_000;

/** The words of a text, with where each of them stands. */
export const wordsIn = (folded: string) => folded.matchAll(/[\p{L}\p{M}\p{N}]+/gu);

/**
 * Learns from texts, one after the other, which of their words may be meant by those that were typed, each with the places
 * of these in their list: what is long enough may have begun with one letter wrong, missing, too many or in its neighbour's
 * place.
 */
export function learnSlips(typed: readonly string[]) {
  const known = new Set<string>();
  const slips = new Map<string, number[]>();
  let left = MAX_LETTERS;
  return {
    slips,
    learn(text: string) {
      if (left <= 0) return;
      for (const [word] of wordsIn(text.slice(0, left))) {
        if (known.has(word)) continue;
        known.add(word);
        const meant = typed.flatMap((one, i) => (one.length >= SHORTEST_WITH_SLIP && beginsAlmost(word, one) ? i : []));
        if (meant.length) slips.set(word, meant);
      }
      left -= text.length;
    },
  };
}

function beginsAlmost(text: string, word: string) {
  let same = 0;
  while (same < word.length && text[same] === word[same]) same++;
  const rest = word.slice(same + 1);
  return (
    text.startsWith(rest, same + 1) ||
    text.startsWith(rest, same) ||
    text.startsWith(word.slice(same), same + 1) ||
    (text[same] === word[same + 1] && text[same + 1] === word[same] && text.startsWith(word.slice(same + 2), same + 2))
  );
}
