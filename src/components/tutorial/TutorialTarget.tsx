/*
 * Wraps a control so that the tutorial can find, highlight and lock it by its id.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TutorialHighlightRing } from './TutorialHighlightRing';
import { useTutorialLocked, useTutorialTarget } from './useTutorialTarget';

interface TutorialTargetProps extends Pick<ViewProps, 'style' | 'pointerEvents' | 'onLayout'> {
  /** Name of the control in the tutorial's steps. */
  id: string;
  /**
   * When false, the wrapper is a plain view: it is not registered, locked or framed.
   */
  enabled?: boolean;
  /** Disables the control during steps that don't need it. */
  lockable?: boolean;
  borderRadius?: number;
  inset?: number;
  children?: ReactNode;
}

export function TutorialTarget({
  id,
  enabled = true,
  lockable = true,
  borderRadius,
  inset,
  pointerEvents,
  children,
  ...view
}: TutorialTargetProps) {
  const ref = useTutorialTarget(id, enabled);
  // A control that is not lockable is still registered and highlighted.
  const locked = useTutorialLocked(id, enabled && lockable);
  // `collapsable` keeps the native view on Android, which could otherwise be optimised away and
  // not be measured. The frame follows the children so that it is drawn above them.
  return (
    <View {...view} ref={ref} collapsable={false} pointerEvents={locked ? 'none' : pointerEvents}>
      {children}
      {enabled && <TutorialHighlightRing id={id} borderRadius={borderRadius} inset={inset} />}
    </View>
  );
}
