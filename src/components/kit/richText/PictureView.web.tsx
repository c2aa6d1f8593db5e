import { useEffect } from 'react';
import { Image } from 'react-native';
import type { BlockProps } from './blockProps';
import { useContentImageRatio } from './pictureRatio';
import { authorPictureWidth, useMarkdownPictureWidth } from './pictureWidth';
import { pictureStyle } from './richTextStyles';
import { SizedImage } from './SizedImage';
import type { PictureBlock } from './tree';

export const PictureView = ({ block }: BlockProps<'picture'>) =>
  block.markdown ? (
    <MarkdownPicture key={block.src} picture={block} />
  ) : (
    <SizedImage key={block.src} picture={block} width={authorPictureWidth(block)} />
  );

/** The picture takes up no space until its aspect ratio is known. */
function MarkdownPicture({ picture }: { picture: PictureBlock }) {
  const { src } = picture;
  const { ratio, failed, onLoad, onError } = useContentImageRatio(src);
  const width = useMarkdownPictureWidth();
  useEffect(() => {
    if (ratio || failed) return;
    Image.getSize(src, (width, height) => onLoad({ source: { width, height } }), onError);
  }, [src]);
  return ratio && !failed ? <SizedImage picture={picture} width={width} style={pictureStyle} /> : null;
}
