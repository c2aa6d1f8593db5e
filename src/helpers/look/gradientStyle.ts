import type { ViewStyle } from 'react-native';
import { IS_WEB } from '@/constants/platform';

/**
 * Gradient as a background style, for example "to bottom" or "135deg" and colours with optional positions ("#000 80%").
 * It needs no extra view, which keeps long lists fast.
 */
export const gradientStyle = (direction: string, ...colours: string[]) => ground('linear', direction, colours);

/** `place` is a position such as "circle at 50% 40%". */
export const radialGradientStyle = (place: string, ...colours: string[]) => ground('radial', place, colours);

function ground(kind: 'linear' | 'radial', place: string, colours: string[]): ViewStyle {
  const gradient = `${kind}-gradient(${place}, ${colours.join(', ')})`;
  return IS_WEB ? ({ backgroundImage: gradient } as ViewStyle) : { experimental_backgroundImage: gradient };
}
