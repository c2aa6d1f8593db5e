import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

export interface TutorialTargetProps extends Pick<ViewProps, 'style' | 'pointerEvents' | 'onLayout'> {
  /** What the steps of the tutorial call this control. */
  id: string;
  enabled?: boolean;
  /** A control that is not the current step's takes no touches while the tutorial runs. */
  lockable?: boolean;
  /** Of the ring that highlights the control. */
  borderRadius?: number;
  inset?: number;
  children?: ReactNode;
}

/** Wraps one control that the first-chat tutorial can point at. */
export function TutorialTarget({ style, pointerEvents, onLayout, children }: TutorialTargetProps) {
  return (
    <View style={style} pointerEvents={pointerEvents} onLayout={onLayout}>
      {children}
    </View>
  );
}
