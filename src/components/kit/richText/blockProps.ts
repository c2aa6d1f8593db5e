import type { ReactNode } from 'react';
import type { Block } from './tree';

export interface BlockProps<Kind extends Block['kind']> {
  block: Extract<Block, { kind: Kind }>;
  draw: (blocks: readonly Block[]) => ReactNode;
}
