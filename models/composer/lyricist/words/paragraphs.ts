/** One paragraph of a text table with song lines. */
interface Paragraph {
  /** The first line, which says what the paragraph is for. */
  head: string;
  /** Rows of lines that belong together, separated by " / ". */
  lines: string;
  /** Rows that begin with "chorus", "further" or "memory". */
  chorus?: string;
  further?: string;
  memory?: string;
}

const MARKED = /^(chorus|further|memory) (.+)$/;

/** Parses a text table whose paragraphs are separated by empty lines. */
export const parseTextTable = (text: string): Paragraph[] =>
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
