/**
 * Pure helpers for editing the input text: they set marks around a selection, put a prefix before
 * lines, and move through an undo history. Selections may arrive reversed or incomplete, so they
 * are ordered first, with 0 for a missing position. In a history, the last entry of `past` is the
 * next one to undo and the last entry of `future` the next one to redo. The current text is in
 * neither list, so callers pass it in and store the returned text and history together.
 */
export interface Selection {
  start: number;
  end: number;
}

export interface TextWithSelection {
  text: string;
  selection: Selection;
}

const ordered = ({ start = 0, end = 0 }: Partial<Selection>): Selection => ({
  start: Math.min(start, end),
  end: Math.max(start, end),
});

/** Some keyboards insert curly quotes, but speech is recognised by straight ones. */
export const straightenQuotes = (text: string) => text.replace(/[“”„‟＂]/g, '"');

export function wrapSelection(
  text: string,
  selection: Partial<Selection>,
  open: string,
  close = open,
): TextWithSelection {
  const { start, end } = ordered(selection);
  return {
    text: text.slice(0, start) + open + text.slice(start, end) + close + text.slice(end),
    selection: { start: start + open.length, end: end + open.length },
  };
}

export function prefixSelectedLines(text: string, selection: Partial<Selection>, prefix: string): string {
  const { start, end } = ordered(selection);
  // With a start of 0 the search must be skipped: lastIndexOf treats -1 as 0 and would find a line
  // break at the very beginning, which would leave the empty first line without its prefix.
  const from = start && text.lastIndexOf('\n', start - 1) + 1;
  const lines = text.slice(from, end).split('\n');
  // The slice may end in the middle of a line; the rest of that line follows unchanged from `end`.
  // For "o|ne\n|two" the lines are "one" and "", which gives "# one\n# " and then "two".
  return text.slice(0, from) + lines.map(line => prefix + line).join('\n') + text.slice(end);
}

const MAX_STEPS = 200;

export interface UndoHistory {
  past: readonly string[];
  future: readonly string[];
}
export const EMPTY_UNDO_HISTORY: UndoHistory = { past: [], future: [] };

/**
 * `text` is the text before the edit, not after it. When the limit is reached, the oldest step is
 * dropped.
 */
export const addToUndoHistory = ({ past }: UndoHistory, text: string): UndoHistory => ({
  past: [...past, text].slice(-MAX_STEPS),
  future: [],
});

export function undoTextEdit(
  { past, future }: UndoHistory,
  text: string,
): { text: string; history: UndoHistory } | null {
  const before = past.at(-1);
  // Compared with undefined, because an empty text is a valid step to return to.
  return before === undefined
    ? null
    : { text: before, history: { past: past.slice(0, -1), future: [...future, text] } };
}

export function redoTextEdit({ past, future }: UndoHistory, text: string) {
  // Redo is undo with the two lists swapped, and the result is swapped back. Both only move one
  // entry across, so the total stays within the limit.
  const back = undoTextEdit({ past: future, future: past }, text);
  return back && { text: back.text, history: { past: back.history.future, future: back.history.past } };
}
