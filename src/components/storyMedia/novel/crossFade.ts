import type { ViewStyle } from 'react-native';

/**
 * For one of several layers in the same place, inside a `TransitionView`. The one in front comes up over the one before
 * it, which only then goes: nothing behind them shines through.
 */
export const crossFade = (isFront: boolean, ms: number) =>
  ({
    opacity: isFront ? 1 : 0,
    zIndex: isFront ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: isFront ? `${ms}ms` : '1ms',
    transitionDelay: isFront ? '0ms' : `${ms}ms`,
  }) as ViewStyle;
