import { Picture } from '@/components/kit/Picture';

interface Props {
  uri: string | undefined;
  /** What it shows. */
  alt?: string;
  /** Of the picture itself. Without them it is shown square. */
  mediaWidth?: number;
  mediaHeight?: number;
}

/** A picture of a scene, as wide as its place and in its own proportions. */
export function SceneImage({ uri, alt, mediaWidth, mediaHeight }: Props) {
  if (!uri) return null;
  const aspectRatio = mediaWidth && mediaHeight ? mediaWidth / mediaHeight : 1;
  return (
    <Picture source={{ uri }} alt={alt} contentFit="cover" transition={300} style={{ width: '100%', aspectRatio }} />
  );
}
