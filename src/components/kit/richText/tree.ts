import type { TextStyle, ViewStyle } from 'react-native';

/** What a text is drawn from: blocks one below the other. Nothing else ever reaches the screen. */
export type Block = TextBlock | Box | List | Table | Fold | Code | PictureBlock | VideoBlock | Rule;

/** Letters that look alike: everything that lies over them, outermost first. */
export interface Run {
  text: string;
  marks: readonly Mark[];
  /** The text is the short code of an emoji. */
  emoji?: true;
}

export interface Mark {
  tag: InlineTag;
  style?: TextStyle;
}

export type InlineTag = (typeof INLINE_TAGS)[number];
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
  /** A "div" stands close to its neighbours. */
  tag: 'p' | 'div' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
  runs: readonly Run[];
  style?: TextStyle;
  /** It ends within speech that this mark would close. */
  speaking?: string;
}

export interface Box {
  kind: 'box';
  tag: 'div' | 'blockquote';
  children: readonly Block[];
  style?: BoxStyle;
}

/** What an element says of itself, and what it hands on to the text inside it. */
export interface BoxStyle {
  box?: ViewStyle;
  text?: TextStyle;
}

export interface List {
  kind: 'list';
  /** The number of the first item; without it the items have bullets. */
  start?: number;
  items: readonly (readonly Block[])[];
}

export interface Table {
  kind: 'table';
  rows: readonly Row[];
}

export interface Row {
  head: boolean;
  cells: readonly Cell[];
}

export interface Cell {
  head: boolean;
  span: number;
  children: readonly Block[];
  style?: BoxStyle;
}

/** Shows its content only when it is opened. */
export interface Fold {
  kind: 'fold';
  summary: readonly Block[];
  children: readonly Block[];
  open: boolean;
}

export interface Code {
  kind: 'code';
  text: string;
}

export interface PictureBlock {
  kind: 'picture';
  src: string;
  alt: string;
  /** Written as markdown: it spans the line, whatever its size. */
  markdown: boolean;
  width?: number;
  height?: number;
  maxWidth?: number;
  /** Of the width of its place. */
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

export interface Rule {
  kind: 'rule';
}
