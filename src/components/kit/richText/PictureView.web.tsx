/*
 * Draws a picture block in a browser. A Markdown picture is measured first and appears once its
 * ratio is known; other pictures go straight to the lazy picture with the width set by their
 * author. Both are keyed by address, so a new address starts with fresh state.
 */
import { useEffect } from 'react';
import { Image } from 'react-native';
import type { RichTextBlockProps } from './blockProps';
import { LazyRichTextPicture } from './LazyRichTextPicture';
import { useContentImageRatio } from './pictureRatio';
import { getPictureWidthSetByAuthor, useMarkdownPictureWidth } from './pictureWidth';
import { pictureStyle } from './richTextStyles';
import type { PictureBlock } from './richTextTree';

export const PictureView = ({ block }: RichTextBlockProps<'picture'>) =>
  block.markdown ? (
    <MarkdownPicture key={block.src} picture={block} />
  ) : (
    <LazyRichTextPicture key={block.src} picture={block} width={getPictureWidthSetByAuthor(block)} />
  );

function MarkdownPicture({ picture }: { picture: PictureBlock }) {
  const { src } = picture;
  const { ratio, failed, onLoad, onError } = useContentImageRatio(src);
  const width = useMarkdownPictureWidth();
  // No picture is mounted before the ratio is known, so none could report its size. The file is
  // measured here instead and the result goes through the same handlers.
  useEffect(() => {
    if (ratio || failed) return;
    Image.getSize(src, (width, height) => onLoad({ source: { width, height } }), onError);
  }, [src]);
  return ratio && !failed ? <LazyRichTextPicture picture={picture} width={width} style={pictureStyle} /> : null;
}
