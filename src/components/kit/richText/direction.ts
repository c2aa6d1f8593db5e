import type { ViewStyle } from 'react-native';
import type { Block } from './tree';

const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdfd\ufe70-\ufefc]/;

/** A paragraph finds its direction by itself; what stands around text, such as bullets and cells, follows its first letter. */
export function directionOf(block: Block): ViewStyle | undefined {
  const letter = Array.from(textOf(block)).find(sign => RIGHT_TO_LEFT.test(sign) || /[^\W\d_]/.test(sign));
  return letter && RIGHT_TO_LEFT.test(letter) ? RIGHT : undefined;
}

const RIGHT: ViewStyle = { direction: 'rtl' };

/** The words of a block, in order. */
export function textOf(block: Block): string {
  const all = (blocks: readonly Block[]) => blocks.map(textOf).join('');
  switch (block.kind) {
    case 'text':
      return block.runs.map(run => run.text).join('');
    case 'box':
      return all(block.children);
    case 'list':
      return block.items.map(all).join('');
    case 'table':
      return block.rows.flatMap(row => row.cells.map(cell => all(cell.children))).join('');
    case 'fold':
      return all(block.summary) + all(block.children);
    default:
      return '';
  }
}
