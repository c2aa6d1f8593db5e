import type { ViewStyle } from 'react-native';
import { IS_WEB } from '@/constants/platform';

/**
 * A gradient as the ground of a view: "to bottom", "135deg" and the colours, each with its place where needed
 * ("#000 80%"). It takes no view of its own and measures nothing, which long lists of cards feel.
 */
export const gradientStyle = (direction: string, ...colours: string[]) => ground('linear', direction, colours);

/** The same from a place outwards: "circle at 50% 40%". */
export const glowStyle = (place: string, ...colours: string[]) => ground('radial', place, colours);

function ground(kind: 'linear' | 'radial', place: string, colours: string[]): ViewStyle {
  const gradient = `${kind}-gradient(${place}, ${colours.join(', ')})`;
  return IS_WEB ? ({ backgroundImage: gradient } as ViewStyle) : { experimental_backgroundImage: gradient };
}
