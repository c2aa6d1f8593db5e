import type { ComponentProps } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';

/**
 * A view that animates style changes, like CSS transitions. There is no animation if the system's "reduce motion"
 * setting is on.
 */
export function TransitionView({ style, ...rest }: ComponentProps<typeof Animated.View>) {
  return <Animated.View {...rest} style={[style, useReducedMotion() && STILL]} />;
}

const STILL = { animationName: 'none', transitionDuration: 0 } as const;
