/*
 * Collects the text of nested blocks and replaces blocks that would show nothing with text from
 * their source. Both the text search and the blank check descend through the same list of nested
 * parts.
 */
import { addLineBreakPoints } from '@/helpers/text/lineBreaks';
import type { RichTextBlock } from './richTextTree';

function partsOf(block: RichTextBlock): readonly RichTextBlock[] {
  switch (block.kind) {
    case 'box':
      return block.children;
    case 'list':
      return block.items.flat();
    case 'table':
      return block.rows.flatMap(row => row.cells.flatMap(cell => cell.children));
    case 'fold':
      return [...block.summary, ...block.children];
    default:
      return [];
  }
}

export const getPlainTextOfBlock = (block: RichTextBlock): string =>
  block.kind === 'text' ? block.runs.map(run => run.text).join('') : partsOf(block).map(getPlainTextOfBlock).join('');

const isBlank = (block: RichTextBlock): boolean => {
  if (block.kind === 'text') return !block.runs.some(run => run.text.trim());
  if (block.kind === 'code') return !block.text.trim();
  // Pictures, videos and rules count as visible. A container without parts is blank, because every
  // returns true for an empty array.
  return !['picture', 'video', 'rule'].includes(block.kind) && partsOf(block).every(isBlank);
};

/**
 * If invalid markup leaves no visible text, the source text is returned without tags, so that a reply is never empty.
 */
export function replaceBlankBlocksWithSourceText(blocks: RichTextBlock[], source: string): RichTextBlock[] {
  if (!source.trim() || !blocks.every(isBlank)) return blocks;
  const [first = '', ...rest] = source.split(/<h(?=[\s>])[^<>]*>/i);
  // Drops the contents of closed h elements: a, an h element around b, then c gives ac. An
  // unclosed one keeps its text.
  const seen = first + rest.map(part => part.split(/<\/h\s*>/i)[1] ?? part).join('');
  const words = seen.replace(/<!--|-->|<[^<>]*>/g, ' ').trim();
  // The ellipsis keeps the contents of h elements hidden. Without such an element, the last resort
  // is the source with its tags.
  const text = words || (rest.length ? '…' : source.trim());
  return [{ kind: 'text', tag: 'p', runs: [{ text: addLineBreakPoints(text), marks: [] }] }];
}
