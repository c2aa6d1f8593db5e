import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TutorialHighlightRing } from './TutorialHighlightRing';
import { useTutorialLocked, useTutorialTarget } from './useTutorialTarget';

interface TutorialTargetProps extends Pick<ViewProps, 'style' | 'pointerEvents' | 'onLayout'> {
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
  const locked = useTutorialLocked(id, enabled && lockable);
  return (
    <View {...view} ref={ref} collapsable={false} pointerEvents={locked ? 'none' : pointerEvents}>
      {children}
      {enabled && <TutorialHighlightRing id={id} borderRadius={borderRadius} inset={inset} />}
    </View>
  );
}
