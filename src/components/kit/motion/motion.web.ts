/*
 * Turns the shared description of a keyframe animation into CSS animation styles for browsers,
 * converting each frame's transform list into a CSS string.
 */
import type { CreateKeyframeAnimationStyle } from './motion.types';

const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

/** Style with a keyframe animation that starts when its `TransitionView` is mounted. */
export const createKeyframeAnimationStyle: CreateKeyframeAnimationStyle = ({
  frames,
  duration,
  easing = 'ease-out',
  pulses,
}) => {
  // Checked at each call, so styles created earlier keep their animation if the setting changes.
  if (stillness.matches) return {};
  const css = Object.entries(frames).map(([at, { transform, ...rest }]) => [
    at,
    { ...rest, ...(transform && { transform: transform.map(asCss).join(' ') }) },
  ]);
  return {
    animationKeyframes: Object.fromEntries(css),
    animationDuration: `${duration}ms`,
    animationTimingFunction: easing,
    ...(pulses && { animationIterationCount: 'infinite', animationDirection: 'alternate' }),
  } as ReturnType<CreateKeyframeAnimationStyle>;
};

/**
 * CSS needs a unit for distances but not for factors: `{ translateY: 8 }` gives `translateY(8px)`,
 * `{ scale: 1.1 }` gives `scale(1.1)`.
 */
const asCss = (move: object) =>
  Object.entries(move)
    .map(([name, way]) => `${name}(${way}${name === 'scale' ? '' : 'px'})`)
    .join(' ');
