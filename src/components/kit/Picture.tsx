import { Image, type ImageProps } from 'expo-image';

/** A cached picture. Without `alt` it is decoration, which screen readers pass over. */
export function Picture({ alt = '', ...props }: ImageProps) {
  // In the browser the library forgets `alt` and writes the label in its place.
  return <Image accessibilityLabel={alt} {...props} />;
}
