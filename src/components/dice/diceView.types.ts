import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How a die on the screen is moved. */
export interface DiceViewHandle {
  /** Throws the die; without a target, for any of its values. */
  roll(target?: number | null): void;
  /** Drops the throw, without a report. */
  reset(): void;
  /** Ends the throw at once, with its report; false when there is none. */
  forceComplete(): boolean;
  /** Of the twenty-sided die: its model was loaded, or could not be. */
  readonly camerasLoaded?: boolean;
  readonly status?: 'loading' | 'idle';
}

export interface DiceViewProps {
  /** The die takes throws now. */
  onReady?: () => void;
  /** Called once for every throw that ends, with the value on the die. */
  onRollComplete?: (value: number) => void;
  /** There is no die to be seen, and will be none in this view. */
  onFail?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<DiceViewHandle>;
}
