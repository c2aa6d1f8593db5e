/*
 * Shows a picture at full width in its media's aspect ratio, or as a square when a dimension is
 * missing or zero; without a uri, nothing.
 */
import { Picture } from '@/components/kit/Picture';

interface Props {
  uri: string | undefined;
  alt?: string;
  mediaWidth?: number;
  mediaHeight?: number;
}

export function SceneImage({ uri, alt, mediaWidth, mediaHeight }: Props) {
  if (!uri) return null;
  const aspectRatio = mediaWidth && mediaHeight ? mediaWidth / mediaHeight : 1;
  return (
    <Picture source={{ uri }} alt={alt} contentFit="cover" transition={300} style={{ width: '100%', aspectRatio }} />
  );
}
