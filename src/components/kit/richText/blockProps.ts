/*
 * Props of block components: the block narrowed to its kind, and the function for nested blocks.
 */
import type { ReactNode } from 'react';
import type { RichTextBlock } from './richTextTree';

export interface RichTextBlockProps<Kind extends RichTextBlock['kind']> {
  block: Extract<RichTextBlock, { kind: Kind }>;
  draw: (blocks: readonly RichTextBlock[]) => ReactNode;
}
