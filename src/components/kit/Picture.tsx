import { Image, type ImageProps } from 'expo-image';
import { transformImageUrl } from '@/helpers/media/mediaUrls';

/** A cached picture. Without `alt` it is decoration, which screen readers pass over. */
export function Picture({ alt = '', source, ...props }: ImageProps) {
  // In the browser the library forgets `alt` and writes the label in its place.
  return <Image accessibilityLabel={alt} source={fromHost(source)} {...props} />;
}

const fromHost = (source: ImageProps['source']) =>
  typeof source === 'object' && source && 'uri' in source
    ? { ...source, uri: transformImageUrl(source.uri) }
    : transformImageUrl(source);
