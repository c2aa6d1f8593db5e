import type { BlockProps } from './blockProps';
import { authorPictureWidth, useMarkdownPictureWidth } from './pictureWidth';
import { pictureStyle } from './richTextStyles';
import { SizedImage } from './SizedImage';
import { TapToPlayGif } from './TapToPlayGif';

export function PictureView({ block }: BlockProps<'picture'>) {
  const pageWidth = useMarkdownPictureWidth();
  // The key resets the aspect ratio for each new picture.
  if (/\.gif(?:$|[?#])/i.test(block.src)) return <TapToPlayGif key={block.src} picture={block} />;
  return block.markdown ? (
    <SizedImage key={block.src} picture={block} width={pageWidth} style={pictureStyle} />
  ) : (
    <SizedImage key={block.src} picture={block} width={authorPictureWidth(block)} />
  );
}
