import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DiceViewHandle {
  /** Rolls the die; without a target, to a random value. */
  roll(target?: number | null): void;
  /** Cancels the roll without calling `onRollComplete`. */
  reset(): void;
  /** Finishes the roll at once and calls `onRollComplete`; returns false if no roll is running. */
  forceComplete(): boolean;
  /** Only for the d20: its model has loaded, or has failed to load. */
  readonly camerasLoaded?: boolean;
  readonly status?: 'loading' | 'idle';
}

export interface DiceViewProps {
  onReady?: () => void;
  onRollComplete?: (value: number) => void;
  /** The die can't be displayed, and this view will not try again. */
  onFail?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<DiceViewHandle>;
}
