import type { ViewStyle } from 'react-native';

export interface KeyframeAnimation {
  frames: Record<
    string,
    { opacity?: number; transform?: ({ translateY: number } | { translateX: number } | { scale: number })[] }
  >;
  /** In milliseconds. */
  duration: number;
  easing?: 'ease-in-out' | 'ease-out';
  /** Repeats the animation forwards and backwards without end. */
  pulses?: boolean;
}

export type CreateKeyframeAnimationStyle = (motion: KeyframeAnimation) => ViewStyle;
