import type { FormattedTextRun, TextFormatMark } from './richTextTree';

interface SpeechOptions {
  /**
   * Whether dialogue without a closing quotation mark ends with the paragraph. If not, a single quotation mark is a
   * normal character.
   */
  closes: boolean;
  /** Whether typographic quotation marks are converted to straight ones. */
  straighten: boolean;
  /** Whether the previous paragraph ended within dialogue. */
  speaking: boolean;
}

const CLOSING: Record<string, string> = { '"': '"', '“': '”', '«': '»', '「': '」', '『': '』', '＂': '＂' };
const OPENING = new RegExp(`[${Object.keys(CLOSING).join('')}]`, 'g');

export const hasDialogueQuotationMarks = (text: string) => text.search(OPENING) >= 0;

/** Marks the dialogue in a text. Also returns the missing closing quotation mark if dialogue is open at the end. */
export function markDialogue(runs: readonly FormattedTextRun[], { closes, straighten, speaking }: SpeechOptions) {
  const written = runs.map(run => run.text).join('');
  const text = straighten ? written.replace(/[«»„‟“”]/g, '"') : written;
  const curly: number[] = [];
  /** Quotation marks that don't occur in the rest of the text, so that they are not searched for again. */
  const gone = new Set<string>();
  const spoken: [number, number][] = [];
  let at = 0;
  if (speaking) {
    const end = text.indexOf('"');
    if (end >= 0 && !mayOpen(text, end)) {
      at = end + 1;
      spoken.push([0, at]);
    }
  }
  let open: string | undefined;
  while (!open) {
    OPENING.lastIndex = at;
    const start = OPENING.exec(text)?.index;
    if (start === undefined) break;
    at = start + 1;
    if (!mayOpen(text, start)) continue;
    const closing = CLOSING[text[start]!]!;
    const end = gone.has(closing) ? -1 : text.indexOf(closing, at);
    if (end < 0) gone.add(closing);
    if (end < 0 && !closes) continue;
    if (end < 0) open = closing;
    at = end < 0 ? text.length : end + 1;
    if (text[start] === '“') curly.push(start, end);
    spoken.push([start, at]);
  }
  return {
    runs: spoken.length || straighten ? splitRunsAtDialogue(runs, straightened(text, curly), spoken) : runs,
    speaking: open,
  };
}

/** In `6"` the mark means inches: a mark directly after a character and before a space doesn't open dialogue. */
const mayOpen = (text: string, at: number) =>
  text[at] !== '"' || !/\S/.test(text[at - 1] ?? ' ') || /[^\s.,;:!?)\]…]/.test(text[at + 1] ?? ' ');

function straightened(text: string, places: readonly number[]) {
  let from = 0;
  const parts = places.flatMap(at => {
    if (at < 0) return [];
    const part = text.slice(from, at);
    from = at + 1;
    return [part];
  });
  return [...parts, text.slice(from)].join('"');
}

function splitRunsAtDialogue(runs: readonly FormattedTextRun[], text: string, spoken: readonly [number, number][]) {
  const result: FormattedTextRun[] = [];
  let next = 0;
  let at = 0;
  let around: readonly TextFormatMark[] = [];
  let speech: TextFormatMark = { tag: 'q' };
  for (const run of runs) {
    const end = at + run.text.length;
    while (at < end) {
      while ((spoken[next]?.[1] ?? text.length + 1) <= at) next += 1;
      const [from = text.length, to = text.length] = spoken[next] ?? [];
      const isSpoken = from <= at;
      if (from === at) {
        around = run.marks;
        speech = { tag: 'q' };
      }
      const until = Math.min(end, isSpoken ? to : from);
      const marks = isSpoken
        ? [
            ...around.filter(mark => run.marks.includes(mark)),
            speech,
            ...run.marks.filter(mark => !around.includes(mark)),
          ]
        : run.marks;
      result.push({ ...run, text: text.slice(at, until), marks });
      at = until;
    }
  }
  return result;
}
