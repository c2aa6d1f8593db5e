/**
 * Splits a text into sentences line by line and puts it back together after each has been changed
 * or removed. Labels, gaps and end marks are kept apart from the words, so a callback sees only
 * the words it may change. Both exported functions number sentences in the same order across
 * lines, so an index from one fits the other.
 */
export interface PositionedSentence {
  label: string;
  /** The sentence without its final punctuation mark. */
  text: string;
  end: string;
  /** Text before the sentence on the same line, including the label. */
  before: string;
}

const LABEL =
  /^(?:[-*•] )?(?:\*\*[^*:\n]{1,40}:\*\* ?|\*\*[^*:\n]{1,40}\*\*: ?|\p{Lu}[\p{L} ]{1,24}: ?)|^[-*•#]{1,3} /u;
const BORDER = /(?<=[.!?…][”"’)*]{0,2})(?<!\b(?:Mr|Mrs|Ms|Dr|St|vs)\.)\s+(?=[^\s\p{Ll}])/gu;
const END = /[.!?…]{1,3}[”"’)*]{0,2}$/;

/**
 * "- Hair: Black. Curly." gives the label "- Hair: " and the texts "Black" and "Curly". The extra
 * match at the end of the line closes the last sentence.
 */
function toldIn(line: string): PositionedSentence[] {
  const [label = ''] = LABEL.exec(line) ?? [];
  const found: PositionedSentence[] = [];
  let from = label.length;
  let before = label;
  for (const { 0: gap, index } of [...line.matchAll(BORDER), { 0: '', index: line.length }]) {
    if (index < from) continue;
    const sentence = line.slice(from, index);
    const [end = ''] = END.exec(sentence) ?? [];
    found.push({ label, before, end, text: sentence.slice(0, sentence.length - end.length) });
    from = index + gap.length;
    before = gap;
  }
  return found.filter(({ text, end }) => text || end);
}

/** If the function returns nothing, the sentence is removed; empty lines are removed, too. */
export function rewriteSentences(
  text: string,
  change: (sentence: PositionedSentence, at: number) => string | undefined,
): string {
  let at = 0;
  let isShorter = false;
  const lines = text.split('\n').flatMap(line => {
    const told = toldIn(line);
    if (!told.length) return line;
    const kept = told.flatMap(one => {
      const now = change(one, at++);
      return now ? { ...one, text: now } : [];
    });
    // Blank lines are collapsed only if a whole line disappeared.
    if (!kept.length) isShorter = true;
    const words = kept.map(({ before, text, end }, i) => (i ? before || ' ' : '') + text + end).join('');
    return kept.length ? (told[0]!.label + words).trimEnd() : [];
  });
  const now = lines.join('\n');
  return isShorter ? now.replace(/\n{3,}/g, '\n\n').trim() : now;
}

export function splitPositionedSentences(text: string): PositionedSentence[] {
  return text.split('\n').flatMap(toldIn);
}
