import { withLineBreaks } from '@/helpers/text/breakable';
import type { Block } from './tree';

function partsOf(block: Block): readonly Block[] {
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

/** The words of a block, in order. */
export const textOf = (block: Block): string =>
  block.kind === 'text' ? block.runs.map(run => run.text).join('') : partsOf(block).map(textOf).join('');

const isBlank = (block: Block): boolean => {
  if (block.kind === 'text') return !block.runs.some(run => run.text.trim());
  if (block.kind === 'code') return !block.text.trim();
  return !['picture', 'video', 'rule'].includes(block.kind) && partsOf(block).every(isBlank);
};

/**
 * The blocks, or when markup has swallowed them all, the words between its tags: odd markup must not make a reply vanish.
 * What was hidden on purpose stays hidden.
 */
export function neverBlank(blocks: Block[], source: string): Block[] {
  if (!source.trim() || !blocks.every(isBlank)) return blocks;
  const [first = '', ...rest] = source.split(/<h(?=[\s>])[^<>]*>/i);
  const seen = first + rest.map(part => part.split(/<\/h\s*>/i)[1] ?? part).join('');
  const words = seen.replace(/<!--|-->|<[^<>]*>/g, ' ').trim();
  const text = words || (rest.length ? '…' : source.trim());
  return [{ kind: 'text', tag: 'p', runs: [{ text: withLineBreaks(text), marks: [] }] }];
}
