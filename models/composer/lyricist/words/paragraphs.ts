interface Paragraph {
  /** First line of the paragraph, which says when its lines are used. */
  head: string;
  /** Alternatives, one per row; " / " separates the lines within a row. */
  lines: string;
  chorus?: string;
  further?: string;
  memory?: string;
}

const MARKED = /^(chorus|further|memory) (.+)$/;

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
