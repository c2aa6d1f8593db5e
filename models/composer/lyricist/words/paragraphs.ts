/** One paragraph of a table of lines. */
interface Paragraph {
  /** Its first line: what it is for. */
  head: string;
  /** Rows of lines that are sung together, with " / " between them. */
  lines: string;
  /** Rows that begin with "chorus", "further" or "memory". */
  chorus?: string;
  further?: string;
  memory?: string;
}

const MARKED = /^(chorus|further|memory) (.+)$/;

/** Reads a table of lines, whose paragraphs have an empty line between them. */
export const paragraphsIn = (text: string): Paragraph[] =>
  text
    .trim()
    .split('\n\n')
    .map(paragraph => {
      const [head = '', ...rows] = paragraph.split('\n');
      const found: Paragraph = { head, lines: '' };
      for (const row of rows) {
        const [, mark = 'lines', line = row] = MARKED.exec(row) ?? [];
        const key = mark as Exclude<keyof Paragraph, 'head'>;
        found[key] = found[key] ? `${found[key]}\n${line}` : line;
      }
      return found;
    });
