import type { ViewStyle } from 'react-native';

export interface Motion {
  /** The styles at each point of the way: `from`, `to` or a percentage. */
  frames: Record<
    string,
    { opacity?: number; transform?: ({ translateY: number } | { translateX: number } | { scale: number })[] }
  >;
  /** Milliseconds. */
  duration: number;
  easing?: 'ease-in-out' | 'ease-out';
  /** Goes up and down without end. */
  pulses?: boolean;
}

export type MakeMotion = (motion: Motion) => ViewStyle;
