import { Image, type ImageProps } from 'expo-image';

/** A cached picture. Without `alt` it is decoration, which screen readers pass over. */
export function Picture({ alt = '', ...props }: ImageProps) {
  return <Image alt={alt} {...props} />;
}
