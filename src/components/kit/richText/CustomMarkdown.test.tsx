/*
 * Checks how much `CustomMarkdown` renders, and when, by replacing the paragraph component with a
 * mock. Its recorded calls show which paragraphs were rendered and with how many runs, so tests
 * clear them before a measurement. The last test covers the choice of text colours separately.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { CHAT_TEXT_COLOR_DEFAULTS } from '@/constants/chatText';
import { store } from '@/redux/store';
import { CustomMarkdown } from './CustomMarkdown';
import { RichTextParagraph } from './RichTextParagraph';
import { mergeWithDefaultTextColors } from './useChatTextColors';

jest.mock('@/helpers/net/api', () => ({ api: {} }));
// The mock draws nothing, so the content of paragraphs appears in its calls and not in the
// rendered tree.
jest.mock('./RichTextParagraph', () => ({ RichTextParagraph: jest.fn(() => null) }));

/**
 * Each call creates a new `style` object, as real callers do, so an unchanged style has to be
 * recognised by its content.
 */
const draw = (text: string, props?: Partial<ComponentProps<typeof CustomMarkdown>>) => (
  <Provider store={store}>
    <CustomMarkdown autoWrapDialogue applyTextColors style={{ marginTop: 4 }} {...props}>
      {text}
    </CustomMarkdown>
  </Provider>
);

it('rerenders only the newest paragraph of a streamed text', () => {
  const text = 'One.\n\nTwo.\n\n- a\n- b\n\nThree "is" *here*, and so on';
  // These 30 characters end with `Three "is`, so the loop starts inside an open quotation and then
  // passes its end and the emphasis.
  const { rerender } = render(draw(text.slice(0, 30)));
  for (let length = 31; length <= text.length; length++) {
    jest.mocked(RichTextParagraph).mockClear();
    rerender(draw(text.slice(0, length)));
    // One added character may render one paragraph at most; the finished ones above must keep
    // their block objects.
    expect(jest.mocked(RichTextParagraph).mock.calls.length).toBeLessThan(2);
  }
});

it('does not rerender paragraphs when only the playback state changes', () => {
  const { rerender } = render(
    draw('One.\n\nTwo.', { trackPlayerState: { state: 'playing', currentChunkText: 'Two.' } }),
  );
  jest.mocked(RichTextParagraph).mockClear();
  // The new player object does render `CustomMarkdown` again, but the passage being read is the
  // same, so the parsed blocks are reused.
  rerender(draw('One.\n\nTwo.', { trackPlayerState: { state: 'paused', currentChunkText: 'Two.' } }));
  expect(RichTextParagraph).not.toHaveBeenCalled();
});

it.each([
  ['a wide table', `${'|a'.repeat(9000)}\n|-|-|\n${'|b'.repeat(9000)}`],
  ['nested lists', '- a\n  - b\n'.repeat(4000)],
  ['a line that alternates between bold and plain text', '**a** b '.repeat(5000)],
])('renders only the beginning of %s at first, and more on request', (_, text) => {
  const drawn = () => JSON.stringify(screen.toJSON()).length;
  // Counts the runs given to paragraphs, which `drawn` cannot see because the mock returns null.
  const pieces = () =>
    jest.mocked(RichTextParagraph).mock.calls.reduce((sum, [{ block }]) => sum + block.runs.length, 0);
  jest.mocked(RichTextParagraph).mockClear();
  render(draw(text));
  const first = drawn();
  expect(pieces()).toBeLessThan(2000);
  expect(first).toBeLessThan(2_000_000);
  fireEvent.press(screen.getByText('common.showMore'));
  // The sum is compared because the added content may show up in the tree, as with list items, or
  // in the paragraphs.
  expect(drawn() + pieces()).toBeGreaterThan(first);
});

// Latin and Thai letters alternate here, which makes 60,000 characters of constant switching.
it('renders a text that keeps switching scripts in parts, and a long chapter at once', () => {
  const drawn = () =>
    jest
      .mocked(RichTextParagraph)
      .mock.calls.at(-1)![0]
      .block.runs.reduce((sum, { text }) => sum + text.length, 0);
  render(draw('aก'.repeat(30_000)));
  const first = drawn();
  expect(first).toBeLessThan(20_000);
  fireEvent.press(screen.getByText('common.showMore'));
  expect(drawn()).toBeGreaterThan(first + 5000);
  // At about 55,000 characters this text is similarly long, but its curly quotes and single
  // Cyrillic word must not count as constant switching.
  screen.rerender(draw('“Don’t,” said Анна, and he didn’t. The rest of it was quiet. '.repeat(900)));
  expect(screen.queryByText('common.showMore')).toBeNull();
});

// Short hex, colour names, `rgba()` and null are passed over, and the default for that entry
// stays.
it.each([
  [{ narration: '#AABBCC', dialogue: '#fff', bold: null }, { narration: '#AABBCC' }],
  [{ dialogue: 'red', thoughts: 'rgba(0,0,0,1)' }, {}],
  [undefined, {}],
])('uses only six-digit hex colours from %j', (chosen, taken) => {
  expect(mergeWithDefaultTextColors(chosen)).toEqual({ ...CHAT_TEXT_COLOR_DEFAULTS, ...taken });
});
