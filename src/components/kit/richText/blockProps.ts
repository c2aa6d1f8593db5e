import type { ReactNode } from 'react';
import type { Block } from './tree';

export interface BlockProps<Kind extends Block['kind']> {
  block: Extract<Block, { kind: Kind }>;
  /** Draws the blocks inside. */
  draw: (blocks: readonly Block[]) => ReactNode;
}
