import type { DrawingRandom } from '../../../../art/lib/random';
import { parseTextTable } from '../words/paragraphs';

export interface FactResponse {
  words: RegExp;
  /**
   * Alternative responses, one per row. A row can begin with marks for its mood, such as "-" for sad, and "/" separates
   * its lines.
   */
  lines: string;
}

/** Parses a text table. Each paragraph begins with the pattern of the facts to which its lines respond. */
export const parseFactResponses = (text: string): FactResponse[] =>
  parseTextTable(text).map(({ head, lines }) => ({ words: new RegExp(head, 'i'), lines }));

const MARKS = /^[-.*~+]+/;

interface Quill {
  /** Chooses a row, if possible one that the song hasn't used, and fills its placeholders. */
  next(rows: string): string[] | undefined;
  answer(text: string): string[];
}

interface Writing {
  answers: readonly FactResponse[];
  /** Mood mark: "-" is sad, "." a lullaby, "*" a song that tells a story. */
  mood: string;
  values: Readonly<Record<string, string | undefined>>;
  /** Conditions that are true for this song, such as "pet" or "person"; some rows need one of them. */
  truths: readonly string[];
  /** The song tells a funny story, so solemn lines don't fit. */
  isLight: boolean;
  random: DrawingRandom;
  heard: Set<string>;
}

export function createSongLinePicker({ answers, mood, values, truths, isLight, random, heard }: Writing): Quill {
  const used = new Set<string>();
  const isStrict = /[-.]/.test(mood);

  function open(rows: string, isAnswer = false) {
    return rows
      .trim()
      .split('\n')
      .flatMap(row => {
        const [text = '', truth] = row.split(' | ');
        const marks = MARKS.exec(text)?.[0] ?? '';
        const isFitting = marks ? marks.includes(mood) : !(isAnswer && isStrict);
        const lines = text.slice(marks.length).trim();
        const isFull = [...lines.matchAll(/\{(\w+)\}/g)].every(([, name]) => values[name!]);
        return isFitting && isFull && !used.has(row) && (!truth || truths.includes(truth))
          ? [{ row, lines, marks }]
          : [];
      });
  }
  function take(found: ReturnType<typeof open>) {
    const fresh = found.filter(({ row }) => !heard.has(row));
    const max = (fresh.length ? fresh : found).toSorted((a, b) => b.marks.length - a.marks.length);
    if (!max.length) return undefined;
    const best = random.pick(max.filter(({ marks }) => marks.length === max[0]!.marks.length));
    used.add(best.row);
    heard.add(best.row);
    return best.lines.replace(/\{(\w+)\}/g, (_, name: string) => values[name]!).split(' / ');
  }
  return {
    next: rows => take(open(rows)),
    answer(text) {
      const fitting = answers.flatMap(({ words, lines }, i) => {
        const isLast = i === answers.length - 1;
        const rows = words.test(text)
          ? open(lines, true).filter(({ marks }) => !(isLast && isLight && marks.includes('*')))
          : [];
        const hasMoodMarks = !isLast && rows.some(({ marks }) => marks);
        return rows.length ? [{ rows, order: hasMoodMarks ? 0 : 1 }] : [];
      });
      return take(fitting.sort((a, b) => a.order - b.order)[0]?.rows ?? []) ?? [];
    },
  };
}
