/*
 * Draws a frame around a control while the current tutorial step highlights it, and nothing
 * otherwise. The mode comes from the store by the control's id and also serves as the style's
 * name, so the styles need one entry for each mode: a still frame for "info" and a pulsing,
 * glowing one for "action".
 */
import { StyleSheet } from 'react-native';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { createTutorialAccentColour, TUTORIAL_ACCENT } from './colours';
import { useTutorialHighlightMode } from './useTutorialTarget';

interface Props {
  id: string;
  borderRadius?: number;
  /** Distance in pixels from the control's edges; negative values are outside. */
  inset?: number;
}

export function TutorialHighlightRing({ id, borderRadius = 14, inset = -3 }: Props) {
  const mode = useTutorialHighlightMode(id);
  // The default of -3 puts the frame outside the control: around one of 100 by 40 it measures 106
  // by 46.
  const place = { borderRadius, top: inset, right: inset, bottom: inset, left: inset };
  // The key replaces the view when the mode changes, so the pulse of "action" is not carried over
  // to or from "info".
  return mode && <TransitionView key={mode} style={[styles.ring, styles[mode], place]} />;
}

const styles = StyleSheet.create({
  ring: { position: 'absolute', zIndex: 10, pointerEvents: 'none' },
  info: {
    borderWidth: 1.5,
    borderColor: createTutorialAccentColour(0.75),
    backgroundColor: createTutorialAccentColour(0.05),
  },
  action: {
    borderWidth: 2,
    borderColor: TUTORIAL_ACCENT,
    backgroundColor: createTutorialAccentColour(0.1),
    boxShadow: `0 0 12px ${createTutorialAccentColour(0.9)}`,
    ...createKeyframeAnimationStyle({
      frames: { from: { opacity: 0.55 }, to: { opacity: 1 } },
      duration: 900,
      easing: 'ease-in-out',
      pulses: true,
    }),
  },
});
