/*
 * Checks the text helpers of the input field and the dice command built from the roll form. The
 * selection tests write positions as | marks, which read turns into a text and a selection, so
 * input and expected result can be compared in the same notation. The undo test drives a history
 * to its limit and back, passing the history returned by one call into the next, since the helpers
 * return new objects instead of changing their arguments.
 */
import { DEFAULT_ROLL_FORM, formatRollCommand } from '../commands/rollCommand';
import {
  addToUndoHistory,
  EMPTY_UNDO_HISTORY,
  prefixSelectedLines,
  redoTextEdit,
  undoTextEdit,
  wrapSelection,
} from './textEdits';

/** In these test texts, two | characters enclose the selection, and a single one is the cursor. */
const read = (marked: string) => {
  // A text with a single mark splits into two parts, so `inside` then holds what follows the
  // cursor, and `after` stays empty.
  const [before = '', inside = '', after = ''] = marked.split('|');
  const isCursor = marked.split('|').length === 2;
  const start = before.length;
  return { text: before + inside + after, selection: { start, end: isCursor ? start : start + inside.length } };
};

test.each([
  ['say |hello| now', '*', 'say *|hello|* now'],
  ['say |', '**', 'say **|**'],
])('formatting marks are inserted around the selection or cursor in %j', (from, mark, to) => {
  const { text, selection } = read(from);
  expect(wrapSelection(text, selection, mark)).toEqual(read(to));
  // A selection dragged from right to left has its end before its start, and must give the same
  // result.
  const backwards = { start: selection.end, end: selection.start };
  expect(wrapSelection(text, backwards, mark)).toEqual(read(to));
});

// The second case has its cursor on an empty first line. The third ends its selection just before
// "two", at the very start of that line, which still counts as selected.
test.each([
  ['one\nt|wo\nthree\nfo|ur\nfive', 'one\n# two\n# three\n# four\nfive'],
  ['|\nrest', '# \nrest'],
  ['o|ne\n|two', '# one\n# two'],
  ['one\n|two', 'one\n# two'],
])('a prefix is added to each selected line of %j', (from, to) => {
  const { text, selection } = read(from);
  expect(prefixSelectedLines(text, selection, '# ')).toBe(to);
});

test('the undo history keeps 200 steps, and a new edit clears the redo steps', () => {
  let history = EMPTY_UNDO_HISTORY;
  // Adds "0" to "204". The limit of 200 drops "0" to "4", so undoing everything from "205" ends at
  // "5".
  for (let step = 0; step < 205; step++) history = addToUndoHistory(history, `${step}`);
  let text = '205';
  for (let step = undoTextEdit(history, text); step; step = undoTextEdit(history, text)) ({ text, history } = step);
  expect([text, history.future.length]).toEqual(['5', 200]);
  ({ text, history } = redoTextEdit(history, text)!);
  expect(text).toBe('6');
  // After one redo there are still steps to redo, so null here shows that the new edit removed
  // them.
  expect(redoTextEdit(addToUndoHistory(history, text), 'new')).toBeNull();
});

test('the roll form creates the dice command that a player would type', () => {
  expect(formatRollCommand(DEFAULT_ROLL_FORM)).toBe('d20');
  // The expected command has no word for the advantage, because three dice are rolled.
  const pool = { ...DEFAULT_ROLL_FORM, die: 6, count: 3, modifier: 2, advantage: 'advantage' } as const;
  expect(formatRollCommand(pool)).toBe('3d6+2');
  const climb = { modifier: -1, advantage: 'disadvantage', difficulty: '015', reason: ' climb the wall ' } as const;
  expect(formatRollCommand({ ...DEFAULT_ROLL_FORM, ...climb })).toBe('d20-1 dis dc 15 climb the wall');
  expect(formatRollCommand({ ...DEFAULT_ROLL_FORM, difficulty: '0' })).toBe('d20 dc 0');
});
