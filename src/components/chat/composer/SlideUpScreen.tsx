/*
 * Renders its children as a full-screen sheet through the portal and slides it up from below the
 * screen when it mounts.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Portal } from '@/components/layout/Portal';

export function SlideUpScreen({ children }: { children: ReactNode }) {
  return (
    <Portal layer="sheet">
      <Sliding>{children}</Sliding>
    </Portal>
  );
}

function Sliding({ children }: { children: ReactNode }) {
  const [isUp, setUp] = useState(false);
  // The first frame has to be drawn with the sheet 100% below, because a transition needs a
  // starting position. Unmounting before the next frame cancels the pending state change.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setUp(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return <TransitionView style={[styles.screen, !isUp && styles.below]}>{children}</TransitionView>;
}

const GROUND = '#0B0912';

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: GROUND,
    transitionProperty: 'transform',
    transitionDuration: '250ms',
  } as ViewStyle,
  below: { transform: [{ translateY: '100%' }] },
});
