import { Picture } from '@/components/kit/Picture';

interface Props {
  uri: string | undefined;
  /** Of the picture itself. Without them it is shown square. */
  mediaWidth?: number;
  mediaHeight?: number;
}

/** A picture of a scene, as wide as its place and in its own proportions. */
export function SceneImage({ uri, mediaWidth, mediaHeight }: Props) {
  if (!uri) return null;
  const aspectRatio = mediaWidth && mediaHeight ? mediaWidth / mediaHeight : 1;
  return <Picture source={{ uri }} contentFit="cover" transition={300} style={{ width: '100%', aspectRatio }} />;
}
