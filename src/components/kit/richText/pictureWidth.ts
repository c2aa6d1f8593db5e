import { type DimensionValue, useWindowDimensions } from 'react-native';
import { MAX_WIDTH } from '@/constants/window';
import type { PictureBlock } from './richTextTree';

/** Width in pixels of Markdown pictures: the width of a text page. */
export const useMarkdownPictureWidth = () => Math.min(useWindowDimensions().width, MAX_WIDTH) - 30;

/** The width that the author has set in HTML. */
export function getAuthorPictureWidth({ width, share, maxWidth }: PictureBlock): DimensionValue {
  if (width || maxWidth) return Math.min(width ?? maxWidth!, maxWidth ?? width!);
  return share ?? '100%';
}
