import type { MakeMotion } from './motion.types';

/** A style that moves by itself from the moment its `TransitionView` is there. */
export const motion: MakeMotion = ({ frames, duration, easing = 'ease-out', pulses }) =>
  ({
    animationName: frames,
    animationDuration: duration,
    animationTimingFunction: easing,
    ...(pulses && { animationIterationCount: 'infinite', animationDirection: 'alternate' }),
  }) as ReturnType<MakeMotion>;
