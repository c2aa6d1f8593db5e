/*
 * Turns one HTML element into rich text blocks. Its display style is checked first, then its tag:
 * elements with a reader of their own, paragraphs and headings, inline elements, and finally
 * everything else as a container. Nested content goes back to the caller's parser through the read
 * callback. A style ends up on a box around the blocks, or on the text block itself if a paragraph
 * consists of just one.
 */
import { table } from '@/constants/table';
import { mergeBoxAndTextStyle, parseInlineCss } from './css';
import { BLOCK_TAGS, decodeHtmlEntities, findHtmlElementEnd, type ParsedHtmlElement, parseHtmlElement } from './html';
import { INLINE_ELEMENTS, type InlineTextParserOptions } from './inline';
import { parseVideoElement } from './media';
import type { BoxAndTextStyle, RichTextBlock, TableCell, TableRow, TextBlock, TextFormatMark } from './richTextTree';
import { splitIntoBlocks } from './splitIntoBlocks';

export interface RichTextParserOptions {
  /** The text may still be streaming, so open elements are treated as closed. */
  growing: boolean;
  /** Whether dialogue is marked, so that it can have its own colour. */
  speech: boolean;
  fontSize: number;
}

export interface HtmlParserOptions extends RichTextParserOptions, InlineTextParserOptions {
  /** Parses nested blocks; `flowing` means that they are inside HTML. */
  read: (source: string, flowing: boolean) => RichTextBlock[];
  /**
   * Used for table captions, whose blocks are placed above the table.
   */
  readText: (source: string, tag: TextBlock['tag']) => RichTextBlock[];
}

export function parseHtmlElementBlocks(text: string, reading: HtmlParserOptions): RichTextBlock[] {
  const element = parseHtmlElement(text.trim());
  const style = readStyle(element, reading.fontSize);
  // A hidden element is dropped before its contents are parsed.
  if (style?.box?.display === 'none') return [];
  // This comes before the lookup by tag, so a flex layout takes precedence over the element's own
  // reader.
  if (style?.box?.display === 'flex') return wrap(readApart(element.inner, reading), style);
  const read = ELEMENTS[element.tag];
  if (read) return wrap(read(element, reading), style);
  if (/^(?:p|h[1-6])$/.test(element.tag)) return readParagraph(element, reading, style);
  const mark = INLINE_ELEMENTS[element.tag];
  // Elements that map to span add no mark. They continue to the last line, where their style is
  // applied.
  if (mark && mark !== 'span') return marked(reading.read(element.inner, false), { tag: mark });
  return wrap(reading.read(element.inner, IS_BLOCK.test(element.tag)), style);
}

/** In a row, each child element is a separate block, including inline elements. */
function readApart(inner: string, { read }: HtmlParserOptions): RichTextBlock[] {
  const parts: string[] = [];
  for (let at = 0; at < inner.length; ) {
    const start = inner.indexOf('<', at);
    const end = start < 0 ? undefined : findHtmlElementEnd(inner, start)?.end;
    // Adds the text before an element and then the element itself, so a, an element, then c become
    // three parts besides empty ones. An element without an end takes the rest of the text.
    parts.push(inner.slice(at, start < 0 ? undefined : start), inner.slice(start < 0 ? inner.length : start, end));
    at = start < 0 ? inner.length : (end ?? inner.length);
  }
  return parts.flatMap(part => {
    const children = read(part, true);
    // A part without blocks gets no box, so it doesn't take up a place in the row.
    return children.length ? [{ kind: 'box', tag: 'div', children }] : [];
  });
}

function readParagraph(
  { tag, inner }: ParsedHtmlElement,
  { read }: HtmlParserOptions,
  style: BoxAndTextStyle | undefined,
): RichTextBlock[] {
  // The tag is passed on to the text blocks directly inside; other kinds of blocks stay as they
  // are.
  const blocks = asTag(read(inner, true), tag as TextBlock['tag']);
  const [only] = blocks;
  return only?.kind === 'text' && blocks.length === 1 && style
    ? [{ ...only, style: mergeBoxAndTextStyle(style) }]
    : wrap(blocks, style);
}

const asTag = (blocks: RichTextBlock[], tag: TextBlock['tag']) =>
  blocks.map(block => (block.kind === 'text' ? { ...block, tag } : block));

/** An inline element that contains several paragraphs applies to the text of each. */
const marked = (blocks: readonly RichTextBlock[], mark: TextFormatMark): RichTextBlock[] =>
  blocks.map(block => {
    // The new mark goes first because it is the outer one. Paragraphs merge the looks of marks in
    // order, so inner marks win.
    if (block.kind === 'text')
      return { ...block, runs: block.runs.map(run => ({ ...run, marks: [mark, ...run.marks] })) };
    if (block.kind === 'box') return { ...block, children: marked(block.children, mark) };
    if (block.kind === 'list') return { ...block, items: block.items.map(item => marked(item, mark)) };
    // Other kinds, such as tables, folds and code, are returned without the mark.
    return block;
  });

const IS_BLOCK = new RegExp(`^(?:${BLOCK_TAGS})$`);

/**
 * A styled element without children gives no blocks, so no empty box with padding or borders is
 * drawn.
 */
const wrap = (children: RichTextBlock[], style: BoxAndTextStyle | undefined): RichTextBlock[] =>
  style && children.length ? [{ kind: 'box', tag: 'div', children, style }] : children;

function readStyle({ tag, attributes }: ParsedHtmlElement, fontSize: number) {
  const { align, bgcolor, style } = attributes;
  // The order sets the priority, because later declarations win: the default of the tag, then the
  // attributes, then the inline style. A center element with text-align:left is therefore aligned
  // left.
  const css = [INHERENT[tag], align && `text-align:${align}`, bgcolor && `background:${bgcolor}`, style];
  return parseInlineCss(css.filter(Boolean).join(';'), { fontSize });
}

const INHERENT: Record<string, string> = table({
  center: 'text-align:center',
  dd: 'margin-left:20px',
  dt: 'font-weight:bold',
});

type ElementReader = (element: ParsedHtmlElement, reading: HtmlParserOptions) => RichTextBlock[];

const ELEMENTS: Record<string, ElementReader> = table({
  blockquote: ({ inner }, { read }) => [{ kind: 'box', tag: 'blockquote', children: asTag(read(inner, true), 'p') }],
  details({ attributes, inner }, { read }) {
    // While text is streaming, the closing summary tag may not have arrived, so the summary then
    // runs to the end. Without a summary element, the summary is read from an empty string and
    // everything inside is content.
    const summary = /<summary(?=[\s>])[^<>]*>([\s\S]*?)(?:<\/summary\s*>|$)/i.exec(inner);
    const content = summary ? inner.replace(summary[0], '') : inner;
    return [
      {
        kind: 'fold',
        summary: read(summary?.[1] ?? '', true),
        children: read(content, true),
        open: attributes.open !== undefined,
      },
    ];
  },
  hr: () => [{ kind: 'rule' }],
  // A start that is missing or not a number counts as 1.
  ol: (element, reading) => [
    { kind: 'list', start: Number(element.attributes.start) || 1, items: readItems(element, reading) },
  ],
  // Tags are removed before entities are decoded, so that escaped angle brackets stay visible as
  // code. One line break at the start and all at the end are dropped; the lookbehind lets a match
  // begin only at the first break of a run.
  pre: ({ inner }) => [
    {
      kind: 'code',
      text: decodeHtmlEntities(inner.replace(/<[^<>]*>/g, ''))
        .replace(/^\n/, '')
        .replace(/(?<!\n)\n+$/, ''),
    },
  ],
  table({ inner }, reading) {
    const caption = /<caption(?=[\s>])[^<>]*>([\s\S]*?)<\/caption\s*>/i.exec(inner)?.[1];
    return [...(caption ? reading.readText(caption, 'div') : []), { kind: 'table', rows: readRows(inner, reading) }];
  },
  ul: (element, reading) => [{ kind: 'list', items: readItems(element, reading) }],
  // A video element that can't be parsed gives undefined, which is filtered out.
  video: ({ attributes, inner }) => [parseVideoElement(attributes, inner)].filter(video => video !== undefined),
});

/**
 * Returns the outermost elements and drops the text between them, such as line breaks between
 * table rows.
 */
const elementsIn = (inner: string) =>
  splitIntoBlocks(inner, { growing: false, flowing: true })
    .filter(piece => piece.kind === 'element')
    .map(piece => parseHtmlElement(piece.text.trim()));

/**
 * Only direct li elements become items; a list nested in an item is parsed with the contents of
 * that item.
 */
const readItems = ({ inner }: ParsedHtmlElement, { read }: HtmlParserOptions) =>
  elementsIn(inner)
    .filter(({ tag }) => tag === 'li')
    .map(item => read(item.inner, true));

function readRows(inner: string, reading: HtmlParserOptions, isHead = false): TableRow[] {
  return elementsIn(inner).flatMap(part => {
    // Goes into the sections of a table and marks the rows of a thead as head rows. Other
    // elements, such as the caption, give no rows.
    if (part.tag !== 'tr')
      return /^t(?:head|body|foot)$/.test(part.tag) ? readRows(part.inner, reading, part.tag === 'thead') : [];
    const cells = elementsIn(part.inner).filter(({ tag }) => tag === 'td' || tag === 'th');
    return [{ head: isHead, cells: cells.map(cell => readCell(cell, reading)) }];
  });
}

/**
 * A missing colspan counts as 1 and a large one is limited: 500 becomes 20, which TableView starts
 * at 20 × 80 = 1600 wide.
 */
const readCell = (cell: ParsedHtmlElement, { read, fontSize }: HtmlParserOptions): TableCell => ({
  head: cell.tag === 'th',
  span: Math.min(Number(cell.attributes.colspan) || 1, 20),
  children: read(cell.inner, true),
  style: readStyle(cell, fontSize),
});
