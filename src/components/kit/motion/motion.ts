import type { CreateKeyframeAnimationStyle } from './motion.types';

/** Style with a keyframe animation that starts when its `TransitionView` is mounted. */
export const createKeyframeAnimationStyle: CreateKeyframeAnimationStyle = ({
  frames,
  duration,
  easing = 'ease-out',
  pulses,
}) =>
  ({
    animationName: frames,
    animationDuration: duration,
    animationTimingFunction: easing,
    ...(pulses && { animationIterationCount: 'infinite', animationDirection: 'alternate' }),
  }) as ReturnType<CreateKeyframeAnimationStyle>;
