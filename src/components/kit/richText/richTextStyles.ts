/*
 * Provides the styles for rich text: a context that hands text and format styles down to the
 * components, functions that derive sizes and spacing from the font size, and fixed styles for
 * blocks and pictures. Format styles depend on the colors and font size of the chat, so they are
 * computed, while block styles are constant.
 */
import { createContext, use } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { FONT_FAMILY_MONO, HEADING_STYLES, MARK_HIGHLIGHT_BG } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import type { InlineHtmlTag, TextBlock } from './richTextTree';
import type { TextColors } from './useChatTextColors';

export interface RichTextStyles {
  text: TextStyle;
  marks: Record<InlineHtmlTag, TextStyle>;
}

/**
 * Without a provider each format looks up as undefined, which the cast hides from the type
 * checker.
 */
export const RichTextStylesContext = createContext<RichTextStyles>({ text: {}, marks: {} as RichTextStyles['marks'] });
export const useRichTextStyles = () => use(RichTextStylesContext);

/**
 * Large text needs relatively less space: 16 gives 24, while 24 gives 31.
 */
export const computeLineHeight = (fontSize: number) => Math.round(fontSize * (fontSize > 22 ? 1.3 : 1.5));

/** Maximum line length of about 70 characters, for readability. */
export const computeMaxLineWidth = ({ fontSize = 0, textAlign }: TextStyle) =>
  textAlign === 'center' ? undefined : fontSize * 32;

/** Text with a different font size needs its own line height. */
export const mergeNestedTextStyle = (outer: TextStyle, own: TextStyle | undefined): TextStyle => ({
  ...outer,
  ...(own?.fontSize && { lineHeight: computeLineHeight(own.fontSize) }),
  ...own,
});

/**
 * Only the exact name `color` counts as text, so `backgroundColor` goes to the box.
 */
export function splitTextAndLayoutStyle(style: TextStyle): { text: TextStyle; box: ViewStyle } {
  const isText = ([name]: [string, unknown]) => /^(?:color$|font|letter|line|text)/.test(name);
  const entries = Object.entries(style);
  return {
    text: Object.fromEntries(entries.filter(isText)),
    box: Object.fromEntries(entries.filter(entry => !isText(entry))),
  };
}

/**
 * Sizes follow the base size: at 16, `big` is 20 and `small` 12.8, but `t` stays at 15. Without a
 * bold color, bold text keeps the color around it.
 */
export const createTextMarkStyles = (
  { dialogue, thoughts, bold, tracker }: TextColors,
  fontSize: number,
): RichTextStyles['marks'] => ({
  a: { color: palette.white, textDecorationLine: 'none' },
  big: { fontSize: fontSize * 1.25 },
  code: {
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: palette.blackAlpha[40],
    color: palette.white,
    fontFamily: FONT_FAMILY_MONO,
  },
  del: { textDecorationLine: 'line-through' },
  em: { color: thoughts, fontStyle: 'italic' },
  mark: { backgroundColor: MARK_HIGHLIGHT_BG, color: palette.white },
  q: { color: dialogue },
  small: { fontSize: fontSize * 0.8 },
  span: {},
  strong: { fontWeight: 'bold', ...(bold && { color: bold }) },
  sub: { fontSize: fontSize * 0.7 },
  sup: { fontSize: fontSize * 0.7 },
  t: { color: tracker, fontSize: 15 },
  u: { textDecorationLine: 'underline' },
});

/**
 * The rounded corners show only because the overflow is cut off.
 */
export const pictureStyle: ViewStyle = { marginBottom: 8, overflow: 'hidden', borderRadius: 6 };

/**
 * The weight comes last and so overrides one from the constants.
 */
const heading = (tag: keyof typeof HEADING_STYLES): TextStyle => ({ ...HEADING_STYLES[tag], fontWeight: 'bold' });

export const textBlockStyles: Record<TextBlock['tag'], TextStyle> = StyleSheet.create({
  p: { marginVertical: 10 },
  div: {},
  h1: heading('h1'),
  h2: heading('h2'),
  h3: heading('h3'),
  h4: heading('h4'),
  h5: heading('h5'),
  h6: heading('h6'),
});
