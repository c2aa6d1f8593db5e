import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SheetStops } from './sheetRules';

export interface SheetMotionOptions {
  stops: SheetStops;
  /** The top at which the sheet comes to rest; null until its content has been measured. */
  rest: number | null;
  /** A sheet as tall as its content opens nearly where it rests, others come all the way from below. */
  opensInPlace: boolean;
  /** In the middle of a wide window it stands still: it only fades when it closes. */
  isDialog: boolean;
  dismissDisabled: boolean;
  onClose: () => unknown;
}

export interface MovedProps<Motion> {
  motion: Motion;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet whose content was just measured rises this far, so that the eye sees where it comes from. */
export const RISE = 48;

/** How long it takes to slide out of sight, and when its owner hears of it. */
export const CLOSE_ANIM_MS = 150;
export const CLOSE_MS = 180;
