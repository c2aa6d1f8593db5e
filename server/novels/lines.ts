/** As much as reads well at once, under a picture. */
const LONGEST = 210;
/** One sentence a little over it is better than two halves. */
const SLACK = 1.25;

const SENTENCE_END = /\s(?<=[.!?…][”"’'*_)]*\s)\s*/;

const count = (text: string, mark: string) => text.split(mark).length - 1;
const isEmphasised = (text: string) => count(text, '*') % 2 === 1;
const isOpen = (text: string) => count(text, '“') > count(text, '”');

/** A passage in pieces of about the same length, cut between its sentences. Speech that goes on is opened again. */
export function linesOf(passage: string): string[] {
  const text = passage.replace(/\s+/g, ' ').trim();
  const pieces = Math.ceil(text.length / (LONGEST * SLACK));
  const wanted = text.length / pieces;
  const lines: string[] = [];
  let line = '';
  for (const sentence of text.split(SENTENCE_END)) {
    const longer = line ? `${line} ${sentence}` : sentence;
    // A star that nobody closes holds nothing together.
    const isWhole = !isEmphasised(line) || line.length > 2 * LONGEST;
    const isFull = line && longer.length > wanted * 1.15 && isWhole;
    if (isFull) lines.push(line);
    line = isFull ? sentence : longer;
  }
  let wasOpen = false;
  return [...lines, line].map(one => {
    const begun = wasOpen ? `“${one}` : one;
    wasOpen = isOpen(begun);
    return wasOpen ? `${begun}”` : begun;
  });
}

export const isSpoken = (line: string) => /[“"„«「]/.test(line);
