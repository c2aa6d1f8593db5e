import type { FormattedTextRun, RichTextBlock, TableRow } from './richTextTree';

/**
 * Maximum number of elements (text runs, cells, list items and so on) that are rendered at first. The longest chapters
 * have a few hundred.
 */
export const MAX_INITIAL_ELEMENTS = 1500;
/**
 * Browsers search for a font at each change of script within a word, so tens of thousands of changes would block the
 * page.
 */
const CHANGES = /[!-~\u00A1-\u024F](?=[^\s\0-\u024F])|[^\s\0-\u024F](?=[!-~\u00A1-\u024F])/g;
/** Number of script changes that take as long to render as one text run. */
const CHANGES_A_RUN = 4;
/**
 * Time for rendering each kind of block, compared to a text run (1). Pictures and videos also have to be downloaded.
 */
const PRICES = { picture: 25, video: 25, code: 1, rule: 1 };

interface Purse {
  left: number;
}

/** A short text can create thousands of table cells, which would block the page. */
export function limitRenderedBlocks(blocks: readonly RichTextBlock[], max: number): readonly RichTextBlock[] {
  const purse = { left: max };
  const shown = take(blocks, purse);
  return purse.left < 0 ? shown : blocks;
}

const weights = new WeakMap<RichTextBlock, number>();

function weightOf(block: RichTextBlock): number {
  const known = weights.get(block);
  if (known !== undefined) return known;
  const weight = weigh(block);
  weights.set(block, weight);
  return weight;
}

const sum = (blocks: readonly RichTextBlock[]) => blocks.reduce((all, block) => all + weightOf(block), 0);

function weigh(block: RichTextBlock): number {
  switch (block.kind) {
    case 'text':
      return block.runs.reduce((all, run) => all + weightOfRun(run), 1);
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

const weightOfRun = ({ text }: FormattedTextRun) => 1 + Math.floor((text.match(CHANGES)?.length ?? 0) / CHANGES_A_RUN);

function take(blocks: readonly RichTextBlock[], purse: Purse): RichTextBlock[] {
  return upTo(blocks, purse, block => {
    const weight = weightOf(block);
    if (weight > purse.left) return limitBlock(block, purse);
    purse.left -= weight;
    return block;
  });
}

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

function limitBlock(block: RichTextBlock, purse: Purse): RichTextBlock {
  pay(purse);
  switch (block.kind) {
    case 'text': {
      purse.left = Math.max(1, purse.left);
      const runs = upTo(block.runs, purse, run => cutRun(run, purse));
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

function cutRun(run: FormattedTextRun, purse: Purse): FormattedTextRun {
  const room = purse.left * CHANGES_A_RUN;
  purse.left -= weightOfRun(run);
  const last = purse.left < 0 ? [...run.text.matchAll(CHANGES)][room] : undefined;
  return last ? { ...run, text: run.text.slice(0, last.index + 1) } : run;
}

function cutRow(row: TableRow, purse: Purse): TableRow {
  pay(purse);
  return { ...row, cells: upTo(row.cells, purse, cell => ({ ...cell, children: take(cell.children, pay(purse)) })) };
}
