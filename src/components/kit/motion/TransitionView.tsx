/*
 * Animated view that stops keyframe animations and makes transitions immediate when reduced motion
 * is on.
 */
import type { ComponentProps } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';

export function TransitionView({ style, ...rest }: ComponentProps<typeof Animated.View>) {
  // The override comes last, so it wins over the caller's style.
  return <Animated.View {...rest} style={[style, useReducedMotion() && STILL]} />;
}

const STILL = { animationName: 'none', transitionDuration: 0 } as const;
