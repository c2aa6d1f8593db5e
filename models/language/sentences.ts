/** Where a sentence ends and another begins, in the languages that the storyteller tells in. */
const border = /(?<=[.!?…]["”’»]?) (?=["“„«]?\p{Lu})|(?<=[。！？]」?)(?=[^」])/u;

/** Without marks and choices. */
const clean = (text: string) =>
  text
    .replace(/^\d+\.\s.*$/gm, '')
    .replace(/[*_#>]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** The whole sentences of a text. */
export const sentencesOf = (text: string): string[] =>
  clean(text)
    .split(border)
    .filter(sentence => /[.!?…。！？]["”’»」]?$/.test(sentence));

const isClosed = (text: string) => text.split('“').length === text.split('”').length || text.includes('„');

/** The first sentence; with all that is said in it, when somebody speaks. */
export function firstSentence(text: string): string {
  const [first = text] = text.split(border);
  return isClosed(first) ? first : text;
}

const isStarred = (text: string) => text.split('*').length % 2 === 0;
/** A star that nobody closes holds nothing together. */
const LONGEST_STARRED = 420;

const BORDER = /(?<=[.!?…][”"“»’'*_)]{0,3})\s+(?=[^\s\p{Ll}])|(?<=[。！？][」』]?)(?=[^」』])/gu;

/** Every sentence of a text, marks and all; what is said and who says it stay one, and so do words between stars. */
export function sentencesIn(text: string): string[] {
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
