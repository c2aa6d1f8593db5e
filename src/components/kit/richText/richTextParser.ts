/*
 * Turns a message into a tree of blocks, again and again as it grows. The normalized text is split
 * into pieces, and the reader for each kind of piece either builds blocks directly, reads its
 * inner text as blocks again, or hands it to the inline parser, after which dialogue is marked.
 * Results are remembered by the piece's text and the state it was read in, and carried from one
 * call to the next. The missing closing quotation mark is added last, outside what is remembered.
 */
import { table } from '@/constants/table';
import { markDialogue } from './dialogue';
import { type HtmlParserOptions, parseHtmlElementBlocks, type RichTextParserOptions } from './elements';
import { parseInlineText } from './inline';
import { normalizeSourceText } from './normalizeSourceText';
import type { RichTextBlock, TableRow, TextBlock } from './richTextTree';
import { LIST_ITEM_REGEX, type SourceTextBlock, splitIntoBlocks } from './splitIntoBlocks';
import { findSpokenPassage, markSpokenPassage, type SpokenPassageRange } from './spokenPassage';

/** Unchanged blocks stay the same objects, so that only changes are parsed and rendered again. */
export function createRichTextParser(options: RichTextParserOptions) {
  let known = new Map<string, RichTextBlock[]>();
  /** `spoken` is the passage that is being read aloud. */
  return (source: string, spoken = ''): RichTextBlock[] => {
    const kept = new Map<string, RichTextBlock[]>();
    const remember = (key: string, read: () => RichTextBlock[]) => {
      // Looking in `kept` too lets equal pieces within one text share their blocks. Shared blocks
      // must not be changed in place; later steps copy them.
      const blocks = known.get(key) ?? kept.get(key) ?? read();
      kept.set(key, blocks);
      return blocks;
    };
    const text = normalizeSourceText(source, options.growing);
    const blocks = readBlocks(
      text,
      { ...options, flowing: false, depth: 0, remember },
      findSpokenPassage(text, spoken),
    );
    // Only what this call used is carried on, so the blocks of outdated text do not pile up while
    // a message streams.
    known = kept;
    // The mark goes into copies after the blocks are remembered. Otherwise it would still be there
    // when the real one arrives.
    return options.growing ? addClosingQuotationMark(blocks) : blocks;
  };
}

interface Context extends RichTextParserOptions {
  flowing: boolean;
  depth: number;
  remember: (key: string, read: () => RichTextBlock[]) => RichTextBlock[];
}

/** Maximum nesting of elements. Deeper ones are removed, because thousands of levels would crash the page. */
const DEEPEST = 24;

function readBlocks(source: string, context: Context, passage?: SpokenPassageRange): RichTextBlock[] {
  if (context.depth > DEEPEST) return [];
  // Dialogue left open carries over to the next piece of the same level only. Nested text starts
  // without it.
  let speaking = false;
  return splitIntoBlocks(source, context).flatMap(piece => {
    const text = passage ? markSpokenPassage(piece, passage) : piece.text;
    // In a complete text, an opening quotation mark starts dialogue only if a closing one follows.
    const closes = context.growing || source.includes('"', piece.start + piece.text.length);
    // The same text reads differently in each of these states, so they belong in the key. A
    // paragraph `Hi` with only `closes` set gets `text001Hi`. Any new state that affects the
    // result must be added.
    const key = `${piece.kind}${Number(piece.flowing)}${Number(speaking)}${Number(closes)}${text}`;
    const reading: HtmlParserOptions = {
      ...context,
      flowing: piece.flowing,
      readText: (inner, tag) => readText(inner, reading, tag, { speaking, closes }),
      read: (inner, flowing) => readBlocks(inner, { ...context, flowing, depth: context.depth + 1 }),
    };
    const blocks = context.remember(key, () => READERS[piece.kind](text, reading));
    const last = blocks.at(-1);
    // A piece that ends in something other than text, or yields nothing, ends the dialogue.
    speaking = last?.kind === 'text' && Boolean(last.speaking);
    return blocks;
  });
}

function readText(
  source: string,
  reading: HtmlParserOptions,
  tag: TextBlock['tag'],
  { speaking, closes }: { speaking: boolean; closes: boolean },
): RichTextBlock[] {
  return parseInlineText(source, reading).map(part => {
    // A picture or video cuts the text: `a ![x](…) b` gives a paragraph, the picture and another
    // paragraph.
    if (!Array.isArray(part)) return part;
    if (!reading.speech) return { kind: 'text', tag, runs: part };
    const { runs, speaking: open } = markDialogue(part, { speaking, closes, straighten: reading.growing });
    return { kind: 'text', tag, runs, ...(open && { speaking: open }) };
  });
}

const READERS: Record<SourceTextBlock['kind'], (text: string, reading: HtmlParserOptions) => RichTextBlock[]> = {
  text: (text, { readText, flowing }) => readText(text, flowing ? 'div' : 'p'),
  rule: () => [{ kind: 'rule' }],
  // Drops the line with the opening signs, then the closing ones, which are absent while the block
  // is still streaming.
  fence: text => [{ kind: 'code', text: text.replace(/^[^\n]*\n/, '').replace(/\n?```$/, '') }],
  heading(text, { readText }) {
    const [, signs, line = ''] = /^\s*(#{1,6})\s*([\s\S]*)$/.exec(text) ?? [];
    // Closing signs are not part of the title: `## Two ##` becomes `Two`. The lookbehind lets a
    // match begin only at the start of a run of signs, which keeps long runs from being tried at
    // each position.
    const title = line.replace(/(?<![\s#])[\s#]+$/, '');
    if (signs && title) return readText(title, `h${signs.length}` as TextBlock['tag']);
    // The heading is underlined instead: `Title` above `====` is an h1, above `----` an h2.
    return readText(text.slice(0, text.indexOf('\n')), text.trimEnd().endsWith('=') ? 'h1' : 'h2');
  },
  // One `>` is removed per line, so `> > a` leaves `> a`, which becomes a quote within the quote.
  quote: (text, { read }) => [
    { kind: 'box', tag: 'blockquote', children: read(text.replace(/^[ \t]*>[ \t]?/gm, ''), false) },
  ],
  list: readList,
  table: readTable,
  element: parseHtmlElementBlocks,
};

function readList(text: string, { read }: HtmlParserOptions): RichTextBlock[] {
  const items: string[][] = [];
  let start: number | undefined;
  let indent = 0;
  let width = 0;
  for (const line of text.split('\n')) {
    // The pattern is sticky and shared, so it would otherwise start in the middle of this line,
    // where its last match ended.
    LIST_ITEM_REGEX.lastIndex = 0;
    const [marker, blanks = '', number] = LIST_ITEM_REGEX.exec(line) ?? [];
    // A marker indented by two or more columns beyond the first one belongs to the current item.
    // In `- a`, `  1. b`, `- c` the middle line loses its two blanks and is read as a list inside
    // `a`.
    if (marker !== undefined && (!items.length || blanks.length < indent + 2)) {
      if (!items.length) {
        indent = blanks.length;
        if (number) start = Number(number);
      }
      width = marker.length;
      items.push([line.slice(width)]);
    } else items.at(-1)?.push(line.slice(Math.min(width, line.search(/[^ \t]|$/))));
  }
  return [{ kind: 'list', start, items: items.map(lines => close(read(lines.join('\n'), false))) }];
}

/** A list item with a single paragraph needs no paragraph spacing. */
function close(blocks: RichTextBlock[]): RichTextBlock[] {
  const paragraphs = blocks.filter(block => block.kind === 'text' && block.tag === 'p');
  // Changes copies, because the blocks may be remembered ones.
  return paragraphs.length > 1
    ? blocks
    : blocks.map(block => (block.kind === 'text' && block.tag === 'p' ? { ...block, tag: 'div' } : block));
}

function readTable(text: string, { readText }: HtmlParserOptions): RichTextBlock[] {
  const [head = [], rule = [], ...rows] = text.split('\n').map(line =>
    line
      .trim()
      .replace(/^\||\|$/g, '')
      .split(/(?<!\\)\|/),
  );
  // Dashes are reduced to one before the lookup: `:---:` becomes `:-:` and is centred, while plain
  // `---` finds nothing and sets no style.
  const aligned = rule.map(cell => ALIGNMENT[cell.trim().replace(/-+/, '-')]);
  const row = (cells: string[], isHead: boolean): TableRow => ({
    head: isHead,
    cells: cells.map((cell, i) => ({
      head: isHead,
      span: 1,
      children: readText(cell, 'div'),
      style: aligned[i] && { text: { textAlign: aligned[i] } },
    })),
  });
  return [{ kind: 'table', rows: [row(head, true), ...rows.map(cells => row(cells, false))] }];
}

const ALIGNMENT: Record<string, 'left' | 'center' | 'right' | undefined> = table({
  ':-': 'left',
  ':-:': 'center',
  '-:': 'right',
});

function addClosingQuotationMark(blocks: readonly RichTextBlock[]): RichTextBlock[] {
  const last = blocks.at(-1);
  const closed = last && closeLast(last);
  return closed ? [...blocks.slice(0, -1), closed] : [...blocks];
}

function closeLast(block: RichTextBlock): RichTextBlock | undefined {
  if (block.kind === 'text' && block.speaking) {
    // The added mark takes the formats of the last run, so it looks like the dialogue it closes.
    const { marks } = block.runs.at(-1)!;
    return { ...block, runs: [...block.runs, { text: block.speaking, marks }] };
  }
  if (block.kind === 'box') return { ...block, children: addClosingQuotationMark(block.children) };
  if (block.kind === 'list') {
    return { ...block, items: [...block.items.slice(0, -1), addClosingQuotationMark(block.items.at(-1) ?? [])] };
  }
  return undefined;
}
