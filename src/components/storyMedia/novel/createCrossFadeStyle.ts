import type { ViewStyle } from 'react-native';

/**
 * Transition for stacked layers, inside a `TransitionView`. The new layer fades in above the old one, which is hidden
 * only afterwards, so that the background never shows through.
 */
export const createCrossFadeStyle = (isFront: boolean, ms: number) =>
  ({
    opacity: isFront ? 1 : 0,
    zIndex: isFront ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: isFront ? `${ms}ms` : '1ms',
    transitionDelay: isFront ? '0ms' : `${ms}ms`,
  }) as ViewStyle;
