/*
 * Checks how mentions are found while typing, completed, and cut out of drafts and saved comments.
 */
import { completeMention, findMentionBeforeCursor, findMentionsInComment, findMentionsInDraft } from './mentions';

// A mention needs a space, a line break or nothing before the "@", and ends at a space. 30
// characters are one too many.
it.each([
  ['Hello @so', 'so'],
  ['@', ''],
  ['a\n@marg-1_', 'marg-1_'],
  ['mail@so', undefined],
  ['@so ', undefined],
  [`@${'x'.repeat(30)}`, undefined],
])('finds in %j the unfinished mention %j', (text, term) => {
  expect(findMentionBeforeCursor(text, text.length)?.term).toBe(term);
});

test('a selected mention replaces the typed part and is followed by one space', () => {
  const text = 'Ask @so about it';
  expect(completeMention(text, findMentionBeforeCursor(text, 7)!, 'softowl')).toEqual({
    text: 'Ask @softowl about it',
    caret: 13,
  });
  expect(completeMention('@s', findMentionBeforeCursor('@s', 2)!, 'softowl')).toEqual({ text: '@softowl ', caret: 9 });
});

test('mentions are found in drafts and comments, and no text is lost', () => {
  const names = (pieces: ReturnType<typeof findMentionsInComment>) => pieces.flatMap(({ name }) => name ?? []);
  const text = 'hi@Ada, @bo_1 and @x';
  expect(names(findMentionsInDraft(text))).toEqual(['bo_1', 'x']);
  expect(names(findMentionsInComment(text))).toEqual(['Ada', 'bo_1']);
  expect(
    findMentionsInComment(text)
      .map(piece => piece.text)
      .join(''),
  ).toBe(text);
});
