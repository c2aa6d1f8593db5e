import type { ComponentProps } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';

/** A view that goes over to a changed style in the time its `transitionDuration` says, or at once where nothing is to move. */
export function TransitionView({ style, ...rest }: ComponentProps<typeof Animated.View>) {
  return <Animated.View {...rest} style={[style, useReducedMotion() && STILL]} />;
}

const STILL = { animationName: 'none', transitionDuration: 0 } as const;
