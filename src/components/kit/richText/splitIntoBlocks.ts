import { BLOCK_TAGS, findHtmlElementEnd } from './html';

export interface SourceTextBlock {
  kind: 'element' | 'fence' | 'heading' | 'rule' | 'quote' | 'list' | 'table' | 'text';
  start: number;
  text: string;
  /** Line breaks count as spaces, as in HTML. */
  flowing: boolean;
}

interface Grammar {
  /** The text may still be streaming, so an open code block extends to the end. */
  growing: boolean;
  /** Inside HTML, Markdown is recognized only after an empty line. */
  flowing: boolean;
}

export function splitIntoBlocks(source: string, { growing, flowing }: Grammar): SourceTextBlock[] {
  const pieces: SourceTextBlock[] = [];
  for (let at = 0; at < source.length; ) {
    const gap = match(/(?:[ \t]*\n)*/y, source, at)![0];
    at += gap.length;
    if (/\n[ \t]*\n/.test(gap)) flowing = false;
    if (at === source.length) break;
    const [kind, end] = nextPiece(source, at, { growing, flowing });
    const text = source.slice(at, end);
    if (text.trim()) pieces.push({ kind, start: at, text, flowing });
    at = end;
  }
  return pieces;
}

type Kind = SourceTextBlock['kind'];

function nextPiece(source: string, at: number, grammar: Grammar): [Kind, number] {
  const element = endOfBlockElement(source, at);
  if (element) return ['element', element];
  const fence = endOfFence(source, at, grammar.growing);
  if (fence) return ['fence', fence];
  if (!grammar.flowing) {
    const below = underline(source, at);
    for (const [kind, pattern, isUnderlined] of LINES) {
      const found = (below || !isUnderlined) && match(pattern, source, at);
      if (found) return [kind, kind === 'list' ? endOfList(source, at) : at + found[0].length];
    }
  }
  return ['text', endOfText(source, at, grammar)];
}

export const LIST_ITEM_REGEX = /([ \t]*)(?:[-*+]|(\d{1,9})[.)])(?:[ \t]+|(?=\n|$))/y;
const RULE = '[ \\t]*(?<sign>[-*_])(?:[ \\t]*\\k<sign>){2,}[ \\t]*(?=\\n|$)';
const TABLE_HEAD = '(?=[^\\n]*\\|)[^\\n]+\\n(?=[^\\n]*\\|)(?=[^\\n]*-)[ \\t|:-]+(?=\\n|$)';
// A single `#` needs a space after it, because `#word` is a hashtag.
const HEADING = '[ \\t]{0,3}(?:#[ \\t]+|#{2,6}(?!#)[ \\t]*)[^\\s#]';

/**
 * The first matching pattern determines the kind of a block. Three dashes below text are a scene break; more dashes
 * make the text a heading.
 */
const LINES: [Kind, RegExp, isUnderlined?: true][] = [
  ['rule', new RegExp(RULE, 'y')],
  ['heading', new RegExp(`${HEADING}[^\\n]*`, 'y')],
  ['quote', /(?:[ \t]*>[^\n]*(?:\n|$))+/y],
  ['list', LIST_ITEM_REGEX],
  ['table', new RegExp(`${TABLE_HEAD}(?:\\n[^\\n]*\\|[^\\n]*)*`, 'y'), true],
  ['heading', /[^\n]+\n[ \t]*(?:={3,}|-{4,})[ \t]*(?=\n|$)/y, true],
];

let measured = { source: '', end: -1, isUnderlined: false };

/** Whether the next line could turn this line into a heading or a table header. */
function underline(source: string, at: number) {
  if (measured.source !== source || at > measured.end || at === 0) {
    const end = endOfLine(source, at);
    measured = { source, end, isUnderlined: match(/\n[ \t]*[=|:-][ \t|:=-]*(?=\n|$)/y, source, end) !== null };
  }
  return measured.isUnderlined;
}

const BLOCK_START = `<(?:${BLOCK_TAGS})(?=[\\s/>])`;
const FENCE = '```[^`\\n]*\\n';
const TEXT_ENDS = {
  flowing: new RegExp(`\\n[ \\t]*\\n|${BLOCK_START}|${FENCE}`, 'gi'),
  lines: new RegExp(
    `\\n(?=[ \\t]*(?:\\n|>|[-*+][ \\t]|1[.)][ \\t])|${RULE}|${HEADING}|${TABLE_HEAD})|${BLOCK_START}|${FENCE}`,
    'gi',
  ),
};

function endOfText(source: string, at: number, { growing, flowing }: Grammar) {
  const ends = flowing ? TEXT_ENDS.flowing : TEXT_ENDS.lines;
  ends.lastIndex = at + 1;
  for (let found = ends.exec(source); found; found = ends.exec(source)) {
    if (!found[0].startsWith('```') || endOfFence(source, found.index, growing)) return found.index;
  }
  return source.length;
}

/** An inline element is treated as a block if it contains an empty line or a block element. */
function endOfBlockElement(source: string, at: number) {
  const [blanks, tag] = match(/[ \t]*(?:<([a-z][\w-]*)(?=[\s/>]))/iy, source, at) ?? [];
  if (!blanks || !tag) return undefined;
  const start = source.indexOf('<', at);
  const extent = findHtmlElementEnd(source, start);
  if (!extent) return undefined;
  if (IS_BLOCK.test(tag)) return extent.end;
  const reaches = extent.closed && HOLDS_BLOCKS.test(source.slice(start + 1, extent.end));
  return reaches ? extent.end : undefined;
}

const IS_BLOCK = new RegExp(`^(?:${BLOCK_TAGS})$`, 'i');
const HOLDS_BLOCKS = new RegExp(`\\n[ \\t]*\\n|${BLOCK_START}`, 'i');

function endOfFence(source: string, at: number, growing: boolean) {
  const open = match(/[ \t]*```[^`\n]*\n/y, source, at);
  if (!open) return undefined;
  // The search starts one character earlier, because an empty code block has only one line break.
  const close = source.indexOf('\n```', at + open[0].length - 1);
  return close >= 0 ? close + 4 : growing ? source.length : undefined;
}

/** A list continues with its next item or an indented line, even after an empty line. */
function endOfList(source: string, at: number) {
  const isNumbered = Boolean(match(LIST_ITEM_REGEX, source, at)![2]);
  let end = endOfLine(source, at);
  for (;;) {
    const next = end + match(/(?:\n[ \t]*(?=\n|$))*\n?/y, source, end)![0].length;
    if (next >= source.length) return end;
    const item = !match(LINES[0]![1], source, next) && match(LIST_ITEM_REGEX, source, next);
    const goesOn = match(/ {2}|\t/y, source, next) || (item && Boolean(item[2]) === isNumbered);
    if (!goesOn) return end;
    end = endOfLine(source, next);
  }
}

function endOfLine(source: string, at: number) {
  const end = source.indexOf('\n', at);
  return end < 0 ? source.length : end;
}

function match(pattern: RegExp, source: string, at: number) {
  pattern.lastIndex = at;
  return pattern.exec(source);
}
