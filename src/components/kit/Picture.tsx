import { Image, type ImageProps } from 'expo-image';
import { transformImageUrl } from '@/helpers/media/mediaUrls';

/** Pictures without `alt` are decoration, which screen readers skip. */
export function Picture({ alt = '', source, ...props }: ImageProps) {
  // In browsers, expo-image ignores `alt` and uses the accessibility label instead.
  return <Image accessibilityLabel={alt} source={fromHost(source)} {...props} />;
}

const fromHost = (source: ImageProps['source']) =>
  typeof source === 'object' && source && 'uri' in source
    ? { ...source, uri: transformImageUrl(source.uri) }
    : transformImageUrl(source);
