/** Sentence boundaries in all supported languages. */
const border = /(?<=[.!?…]["”’»]?) (?=["“„«]?\p{Lu})|(?<=[。！？]」?)(?=[^」])/u;

/** Removes markup and choices. */
const clean = (text: string) =>
  text
    .replace(/^\d+\.\s.*$/gm, '')
    .replace(/[*_#>]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

export const completeSentencesOf = (text: string): string[] =>
  clean(text)
    .split(border)
    .filter(sentence => /[.!?…。！？]["”’»」]?$/.test(sentence));

const isClosed = (text: string) => text.split('“').length === text.split('”').length || text.includes('„');

/** The first sentence, including all of a quotation in it. */
export function firstSentence(text: string): string {
  const [first = text] = text.split(border);
  return isClosed(first) ? first : text;
}

const isStarred = (text: string) => text.split('*').length % 2 === 0;
/** Maximum length of text between two stars; otherwise an unclosed star would join everything. */
const LONGEST_STARRED = 420;

const BORDER = /(?<=[.!?…][”"“»’'*_)]{0,3})\s+(?=[^\s\p{Ll}])|(?<=[。！？][」』]?)(?=[^」』])/gu;

/**
 * Splits a text into sentences and keeps its markup. Speech stays with its speaker, and text between stars stays
 * together.
 */
export function splitSentencesKeepingMarkup(text: string): string[] {
  const found: string[] = [];
  let from = 0;
  for (const { 0: gap, index } of text.matchAll(BORDER)) {
    const sentence = text.slice(from, index);
    if (isStarred(sentence) && sentence.length < LONGEST_STARRED) continue;
    found.push(sentence);
    from = index + gap.length;
  }
  return [...found, text.slice(from)].map(sentence => sentence.trim()).filter(Boolean);
}
