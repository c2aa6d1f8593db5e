import { type DimensionValue, useWindowDimensions } from 'react-native';
import { MAX_WIDTH } from '@/constants/window';
import type { PictureBlock } from './tree';

/** A picture written as markdown is as wide as a page of text. */
export const usePageWidth = () => Math.min(useWindowDimensions().width, MAX_WIDTH) - 30;

/** A picture written as HTML has the width that its author gave it. */
export function widthOf({ width, share, maxWidth }: PictureBlock): DimensionValue {
  if (width || maxWidth) return Math.min(width ?? maxWidth!, maxWidth ?? width!);
  return share ?? '100%';
}
