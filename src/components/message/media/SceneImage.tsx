import { Picture } from '@/components/kit/Picture';

interface Props {
  uri: string | undefined;
  alt?: string;
  /** Width of the original picture in pixels. If the size is unknown, the picture is shown as a square. */
  mediaWidth?: number;
  mediaHeight?: number;
}

/** A picture at full width in its own aspect ratio. */
export function SceneImage({ uri, alt, mediaWidth, mediaHeight }: Props) {
  if (!uri) return null;
  const aspectRatio = mediaWidth && mediaHeight ? mediaWidth / mediaHeight : 1;
  return (
    <Picture source={{ uri }} alt={alt} contentFit="cover" transition={300} style={{ width: '100%', aspectRatio }} />
  );
}
