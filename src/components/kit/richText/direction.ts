import type { ViewStyle } from 'react-native';
import { getPlainTextOfBlock } from './blockText';
import type { RichTextBlock } from './richTextTree';

const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdfd\ufe70-\ufefc]/;

/** Paragraphs detect their direction automatically, but bullets and table cells need this style. */
export function getTextDirectionStyle(block: RichTextBlock): ViewStyle | undefined {
  const letter = Array.from(getPlainTextOfBlock(block)).find(sign => RIGHT_TO_LEFT.test(sign) || /[^\W\d_]/.test(sign));
  return letter && RIGHT_TO_LEFT.test(letter) ? RIGHT : undefined;
}

const RIGHT: ViewStyle = { direction: 'rtl' };
