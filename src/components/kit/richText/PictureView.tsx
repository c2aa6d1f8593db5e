/*
 * Chooses how a picture is displayed: GIFs start on a tap if necessary, Markdown pictures share a
 * common width, and HTML pictures keep their author's width.
 */
import type { RichTextBlockProps } from './blockProps';
import { LazyRichTextPicture } from './LazyRichTextPicture';
import { getPictureWidthSetByAuthor, useMarkdownPictureWidth } from './pictureWidth';
import { pictureStyle } from './richTextStyles';
import { TapToPlayGif } from './TapToPlayGif';

export function PictureView({ block }: RichTextBlockProps<'picture'>) {
  // Called before the GIF branch, since hooks may not be skipped.
  const pageWidth = useMarkdownPictureWidth();
  if (/\.gif(?:$|[?#])/i.test(block.src)) return <TapToPlayGif key={block.src} picture={block} />;
  return block.markdown ? (
    <LazyRichTextPicture key={block.src} picture={block} width={pageWidth} style={pictureStyle} />
  ) : (
    <LazyRichTextPicture key={block.src} picture={block} width={getPictureWidthSetByAuthor(block)} />
  );
}
