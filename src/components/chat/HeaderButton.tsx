/*
 * Draws a header button as a small round disc inside a larger press area that is as high as the
 * header. Over art the disc gets a half-transparent dark ground, which fades in and out; elsewhere
 * it is invisible.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { HEADER_HEIGHT } from './useReservedArtHeight';

export const HEADER_BACKGROUND_FADE_MS = 500;

/**
 * The style is left out because the button sets its own, so callers can change the behaviour but
 * not the look.
 */
type Props = Omit<ComponentProps<typeof PressableElement>, 'style' | 'children'> & {
  label: string;
  isOnArt: boolean;
  children: ReactNode;
};

export function HeaderButton({ isOnArt, children, ...press }: Props) {
  return (
    <PressableElement {...press} style={styles.button}>
      <TransitionView style={[styles.disc, isOnArt && styles.discOnArt]}>{children}</TransitionView>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disc: {
    transitionProperty: 'backgroundColor',
    transitionDuration: HEADER_BACKGROUND_FADE_MS,
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: 'rgba(0,0,0,0)',
  } as ViewStyle,
  discOnArt: { backgroundColor: 'rgba(0,0,0,0.45)' },
});
