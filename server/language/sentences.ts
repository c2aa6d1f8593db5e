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

/** Every sentence of a text, marks and all; what is said and who says it stay one. */
export const sentencesIn = (text: string): string[] =>
  text
    .split(/(?<=[.!?…][”"“»’'*_)]{0,3})\s+(?=[^\s\p{Ll}])|(?<=[。！？][」』]?)(?=[^」』])/u)
    .map(sentence => sentence.trim())
    .filter(Boolean);
