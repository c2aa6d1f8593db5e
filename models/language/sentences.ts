const sentenceEnd = /(?<=[.!?…]["”’»]?) (?=["“„«]?\p{Lu})|(?<=[。！？]」?)(?=[^」])/u;

const removeFormattingAndChoices = (text: string) =>
  text
    .replace(/^\d+\.\s.*$/gm, '')
    .replace(/[*_#>]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

export const findCompleteSentences = (text: string): string[] =>
  removeFormattingAndChoices(text)
    .split(sentenceEnd)
    .filter(sentence => /[.!?…。！？]["”’»」]?$/.test(sentence));

const isClosed = (text: string) => text.split('“').length === text.split('”').length || text.includes('„');

/** A quotation in the sentence is never cut. */
export function firstSentence(text: string): string {
  const [first = text] = text.split(sentenceEnd);
  return isClosed(first) ? first : text;
}

const isStarred = (text: string) => text.split('*').length % 2 === 0;
/**
 * Maximum length of text between two stars, in characters. Without this limit, a single star would join all following
 * sentences.
 */
const LONGEST_STARRED = 420;

const BORDER = /(?<=[.!?…][”"“»’'*_)]{0,3})\s+(?=[^\s\p{Ll}])|(?<=[。！？][」』]?)(?=[^」』])/gu;

/** Speech stays in one piece with the words that name its speaker, and so does text between stars. */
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
