/*
 * Calculates picture widths from the window or from the size in the source.
 */
import { type DimensionValue, useWindowDimensions } from 'react-native';
import { MAX_WIDTH } from '@/constants/window';
import type { PictureBlock } from './richTextTree';

export const useMarkdownPictureWidth = () => Math.min(useWindowDimensions().width, MAX_WIDTH) - 30;

export function getPictureWidthSetByAuthor({ width, share, maxWidth }: PictureBlock): DimensionValue {
  // Either value replaces a missing other: width 300 alone gives 300.
  if (width || maxWidth) return Math.min(width ?? maxWidth!, maxWidth ?? width!);
  return share ?? '100%';
}
