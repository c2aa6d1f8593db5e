import type { Mark, Run } from './tree';

export interface SpeechOptions {
  /** Speech that the paragraph leaves open counts as speech. Otherwise a lone mark is only a mark. */
  closes: boolean;
  /** All marks become straight ones. */
  straighten: boolean;
  /** The paragraph before ended within speech. */
  speaking: boolean;
}

const CLOSING: Record<string, string> = { '"': '"', '“': '”', '«': '»', '「': '」', '『': '』', '＂': '＂' };
const OPENING = new RegExp(`[${Object.keys(CLOSING).join('')}]`, 'g');

/** Lays the mark of dialogue over what is said, and tells which mark closes what is still said at the end. */
export function markSpeech(runs: readonly Run[], { closes, straighten, speaking }: SpeechOptions) {
  let text = runs.map(run => run.text).join('');
  if (straighten) text = text.replace(/[«»„‟“”]/g, '"');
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
    const end = text.indexOf(closing, at);
    if (end < 0 && !closes) continue;
    if (end < 0) open = closing;
    at = end < 0 ? text.length : end + 1;
    if (text[start] === '“') text = replaceAt(replaceAt(text, start), end);
    spoken.push([start, at]);
  }
  return { runs: spoken.length || straighten ? layOver(runs, text, spoken) : runs, speaking: open };
}

/** 6" is a length: a mark that hugs only what stands before it opens nothing. */
const mayOpen = (text: string, at: number) =>
  text[at] !== '"' || !/\S/.test(text[at - 1] ?? ' ') || /[^\s.,;:!?)\]…]/.test(text[at + 1] ?? ' ');

const replaceAt = (text: string, at: number) => (at < 0 ? text : `${text.slice(0, at)}"${text.slice(at + 1)}`);

/** Cuts the runs where speech begins and ends. What was open when it began stays outside, what opens in it inside. */
function layOver(runs: readonly Run[], text: string, spoken: [number, number][]) {
  const result: Run[] = [];
  let at = 0;
  let around: readonly Mark[] = [];
  let speech: Mark = { tag: 'q' };
  for (const run of runs) {
    const end = at + run.text.length;
    while (at < end) {
      while (spoken[0] && spoken[0][1] <= at) spoken.shift();
      const [from = text.length, to = text.length] = spoken[0] ?? [];
      const isSpoken = from <= at;
      if (from === at) {
        around = run.marks;
        speech = { tag: 'q' };
      }
      const next = Math.min(end, isSpoken ? to : from);
      const marks = isSpoken
        ? [
            ...around.filter(mark => run.marks.includes(mark)),
            speech,
            ...run.marks.filter(mark => !around.includes(mark)),
          ]
        : run.marks;
      result.push({ ...run, text: text.slice(at, next), marks });
      at = next;
    }
  }
  return result;
}
