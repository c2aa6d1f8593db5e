import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Press } from '@/components/kit/Press';
import { HEADER_HEIGHT } from './artPlace';

export const SHADE_MS = 500;

type Props = Omit<ComponentProps<typeof Press>, 'style' | 'children'> & {
  label: string;
  isOnArt: boolean;
  children: ReactNode;
};

export function HeaderButton({ isOnArt, children, ...press }: Props) {
  return (
    <Press {...press} style={styles.button}>
      <TransitionView style={[styles.disc, isOnArt && styles.discOnArt]}>{children}</TransitionView>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disc: {
    transitionProperty: 'backgroundColor',
    transitionDuration: SHADE_MS,
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(0,0,0,0)',
  } as ViewStyle,
  discOnArt: { backgroundColor: 'rgba(0,0,0,0.45)' },
});
