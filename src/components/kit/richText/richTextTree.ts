import type { TextStyle, ViewStyle } from 'react-native';

export type RichTextBlock =
  | TextBlock
  | BoxBlock
  | ListBlock
  | TableBlock
  | SpoilerBlock
  | CodeBlock
  | PictureBlock
  | VideoBlock
  | HorizontalRuleBlock;

/** Text with the same formatting; the outermost format is first. */
export interface FormattedTextRun {
  text: string;
  marks: readonly TextFormatMark[];
  /** The text is the short code of an emoji. */
  emoji?: true;
}

export interface TextFormatMark {
  tag: InlineHtmlTag;
  style?: TextStyle;
}

export type InlineHtmlTag = (typeof INLINE_TAGS)[number];
const INLINE_TAGS = [
  'strong',
  'em',
  'u',
  'del',
  'a',
  'code',
  'span',
  'q',
  'mark',
  't',
  'small',
  'big',
  'sub',
  'sup',
] as const;

export interface TextBlock {
  kind: 'text';
  /** A "div" has no paragraph spacing. */
  tag: 'p' | 'div' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
  runs: readonly FormattedTextRun[];
  style?: TextStyle;
  /** The closing quotation mark that is missing because dialogue is open at the end. */
  speaking?: string;
}

export interface BoxBlock {
  kind: 'box';
  tag: 'div' | 'blockquote';
  children: readonly RichTextBlock[];
  style?: BoxAndTextStyle;
}

export interface BoxAndTextStyle {
  box?: ViewStyle;
  text?: TextStyle;
}

export interface ListBlock {
  kind: 'list';
  /** Number of the first item; undefined for a bulleted list. */
  start?: number;
  items: readonly (readonly RichTextBlock[])[];
}

export interface TableBlock {
  kind: 'table';
  rows: readonly TableRow[];
}

export interface TableRow {
  head: boolean;
  cells: readonly TableCell[];
}

export interface TableCell {
  head: boolean;
  span: number;
  children: readonly RichTextBlock[];
  style?: BoxAndTextStyle;
}

export interface SpoilerBlock {
  kind: 'fold';
  summary: readonly RichTextBlock[];
  children: readonly RichTextBlock[];
  open: boolean;
}

export interface CodeBlock {
  kind: 'code';
  text: string;
}

export interface PictureBlock {
  kind: 'picture';
  src: string;
  alt: string;
  /** Written in Markdown, so it is shown at full text width. */
  markdown: boolean;
  width?: number;
  height?: number;
  maxWidth?: number;
  /** Width relative to the parent. */
  share?: `${number}%`;
  centred?: boolean;
}

export interface VideoBlock {
  kind: 'video';
  src: string;
  poster?: string;
  width?: number;
  height?: number;
}

export interface HorizontalRuleBlock {
  kind: 'rule';
}
