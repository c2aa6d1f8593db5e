const ALIKE: Record<string, string> = { '’': "'", '‘': "'", '“': '"', '”': '"', '„': '"', '–': '-', '—': '-' };

/** One letter for one letter. What is left of a letter without its accents may be a vowel sign of Korean: that one stays. */
function plain(letter: string) {
  const [base = letter, ...rest] = ALIKE[letter] ?? letter.normalize('NFKD');
  const lower = rest.every(mark => mark >= '\u0300' && mark <= '\u036f') ? base.toLowerCase() : letter;
  return lower.length === 1 ? lower : letter;
}

/** A text as people compare it: without case, accents and kinds of quotation marks. Every letter keeps its place. */
export const fold = (text: string) => text.replace(/[^\0-\x7f]/g, plain).toLowerCase();

/** What a record says of itself, to look for words in it. */
export const foldAll = (...texts: (string | undefined)[]) => fold(texts.join('\n').normalize('NFC'));

/** More than anybody types into a search. */
const MOST_WORDS = 20;
const EDGES = /^[^\p{L}\p{M}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu;

/** What somebody typed, word by word, to be found in texts that were folded. */
export function wordsOf(typed: string): string[] {
  const parts = fold(typed.normalize('NFC')).split(/\s+/).filter(Boolean);
  const words = parts.map(part => part.replace(EDGES, '')).filter(Boolean);
  return [...new Set(words.length ? words : parts)].slice(0, MOST_WORDS);
}
