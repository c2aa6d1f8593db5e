import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SheetSnapPoints } from './sheetRules';

export interface SheetMotionOptions {
  stops: SheetSnapPoints;
  /** The sheet's final top position in pixels; null until its content has been measured. */
  rest: number | null;
  /**
   * A sheet with automatic height starts close to its final position, other sheets start at the bottom of the window.
   */
  opensInPlace: boolean;
  /** A centred dialog doesn't move, and only fades out. */
  isDialog: boolean;
  dismissDisabled: boolean;
  onClose: () => unknown;
}

export interface AnimatedSheetPartProps<Motion> {
  motion: Motion;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const SHEET_OPENING_DISTANCE = 48;

/** Duration of the closing animation; the parent is notified after `SHEET_CLOSE_MS`. */
export const CLOSE_ANIM_MS = 150;
export const SHEET_CLOSE_MS = 180;
