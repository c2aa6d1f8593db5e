import { table } from './table';

const ALIKE: Record<string, string> = table({ '’': "'", '‘': "'", '“': '"', '”': '"', '„': '"', '–': '-', '—': '-' });

/** The result is always a single character. Korean letters are excluded, because they would lose a part. */
function removeAccent(letter: string) {
  const [base = letter, ...rest] = ALIKE[letter] ?? letter.normalize('NFKD');
  const lower = rest.every(mark => mark >= '\u0300' && mark <= '\u036f') ? base.toLowerCase() : letter;
  return lower.length === 1 ? lower : letter;
}

const lettersWithoutAccent = new Map<string, string>();
function plainly(letter: string) {
  const known = lettersWithoutAccent.get(letter) ?? removeAccent(letter);
  lettersWithoutAccent.set(letter, known);
  return known;
}

/** Every character keeps its position. */
export const normalizeForSearch = (text: string) => text.replace(/[^\0-\x7f]/g, plainly).toLowerCase();

export const joinTextsForSearch = (...texts: (string | undefined)[]) =>
  normalizeForSearch(texts.join('\n').normalize('NFC'));

export const containsAllWords = (folded: string, words: readonly string[]) =>
  words.every(word => folded.includes(word));

const MAX_WORDS = 20;
const EDGES = /^[^\p{L}\p{M}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu;

export function parseSearchWords(typed: string): string[] {
  const parts = normalizeForSearch(typed.normalize('NFC')).split(/\s+/).filter(Boolean);
  const words = parts.map(part => part.replace(EDGES, '')).filter(Boolean);
  return [...new Set(words.length ? words : parts)].slice(0, MAX_WORDS);
}

/** In shorter words, one wrong letter usually makes another word. */
const MIN_LENGTH_FOR_TYPOS = 5;
const MAX_CHARACTERS_FOR_CORRECTIONS = 2_000_000;

export const findWordsWithPositions = (folded: string) => folded.matchAll(/[\p{L}\p{M}\p{N}]+/gu);

/**
 * Collects words that the user may have meant by a mistyped word: one letter is wrong, missing, added or swapped.
 * `slips` maps each of them to the indexes of the typed words.
 */
export function createTypoMatcher(typed: readonly string[]) {
  const known = new Set<string>();
  const slips = new Map<string, number[]>();
  let left = MAX_CHARACTERS_FOR_CORRECTIONS;
  return {
    slips,
    learn(text: string) {
      if (left <= 0) return;
      for (const [word] of findWordsWithPositions(text.slice(0, left))) {
        if (known.has(word)) continue;
        known.add(word);
        const meant = typed.flatMap((one, i) =>
          one.length >= MIN_LENGTH_FOR_TYPOS && beginsAlmost(word, one) ? i : [],
        );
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
