import type { Block, Row } from './tree';

/** Of letters that look alike, cells, items and the like. The longest chapters have some hundreds. */
export const PORTION = 1500;
/** A picture is fetched, too. */
const PRICES = { picture: 25, video: 25, code: 1, rule: 1 };

interface Purse {
  left: number;
}

/**
 * The beginning of a text, as far as it can be drawn without making its reader wait: a few letters can ask for thousands
 * of cells. What fits stays the same object.
 */
export function portionOf(blocks: readonly Block[], most: number): readonly Block[] {
  const purse = { left: most };
  const shown = take(blocks, purse);
  return purse.left < 0 ? shown : blocks;
}

const weights = new WeakMap<Block, number>();

function weightOf(block: Block): number {
  const known = weights.get(block);
  if (known !== undefined) return known;
  const weight = weigh(block);
  weights.set(block, weight);
  return weight;
}

const sum = (blocks: readonly Block[]) => blocks.reduce((all, block) => all + weightOf(block), 0);

function weigh(block: Block): number {
  switch (block.kind) {
    case 'text':
      return 1 + block.runs.length;
    case 'box':
      return 1 + sum(block.children);
    case 'list':
      return block.items.reduce((all, item) => all + 1 + sum(item), 1);
    case 'table':
      return block.rows.reduce(
        (all, { cells }) => cells.reduce((some, cell) => some + 1 + sum(cell.children), all + 1),
        1,
      );
    case 'fold':
      return 1 + sum(block.summary) + sum(block.children);
    default:
      return PRICES[block.kind];
  }
}

function take(blocks: readonly Block[], purse: Purse): Block[] {
  return upTo(blocks, purse, block => {
    const weight = weightOf(block);
    if (weight > purse.left) return cut(block, purse);
    purse.left -= weight;
    return block;
  });
}

/** As long as there is something left. */
function upTo<From, To>(all: readonly From[], purse: Purse, draw: (one: From) => To): To[] {
  const taken: To[] = [];
  for (const one of all) {
    if (purse.left <= 0) {
      purse.left = -1;
      break;
    }
    taken.push(draw(one));
  }
  return taken;
}

function pay(purse: Purse) {
  purse.left -= 1;
  return purse;
}

/** A block of which not everything fits. */
function cut(block: Block, purse: Purse): Block {
  pay(purse);
  switch (block.kind) {
    case 'text': {
      const runs = block.runs.slice(0, Math.max(1, purse.left));
      purse.left = -1;
      return { ...block, runs };
    }
    case 'box':
      return { ...block, children: take(block.children, purse) };
    case 'list':
      return { ...block, items: upTo(block.items, purse, item => take(item, pay(purse))) };
    case 'table':
      return { ...block, rows: upTo(block.rows, purse, row => cutRow(row, purse)) };
    case 'fold':
      return { ...block, summary: take(block.summary, purse), children: take(block.children, purse) };
    default:
      purse.left = -1;
      return block;
  }
}

function cutRow(row: Row, purse: Purse): Row {
  pay(purse);
  return { ...row, cells: upTo(row.cells, purse, cell => ({ ...cell, children: take(cell.children, pay(purse)) })) };
}
