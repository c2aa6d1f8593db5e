/*
 * Draws the controls along the bottom edge of a video: a seek bar and a mute button over a dark
 * gradient. It keeps no playback state, because progress and sound come in as props and changes go
 * out through callbacks. The bar fades instead of unmounting, so its buttons stay in place for
 * keyboard focus, which also makes it visible.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { useHasKeyboardFocusInside } from '../keyboard/useHasKeyboardFocusInside';
import { TransitionView } from '../motion/TransitionView';
import { PressableElement } from '../PressableElement';
import { SeekBar } from '../SeekBar';

interface Props {
  progress: number;
  onSeek: (fraction: number) => void;
  visible: boolean;
  onActivity: () => void;
  isMuted: boolean;
  onToggleMute: () => void;
}

const FADE_MS = 200;
/**
 * The gradient runs from top to bottom, so the darkest part lies behind the controls.
 */
const SHADE = [palette.transparent, palette.blackAlpha[60]] as const;

export function ProgressBar({ progress, onSeek, visible, onActivity, isMuted, onToggleMute }: Props) {
  const { t } = useTranslation();
  const bar = useRef<View>(null);
  // Keyboard focus overrides visible, so the bar can't disappear under someone who is tabbing
  // through it. While hidden it also ignores touches, which would otherwise hit invisible buttons.
  const isShown = useHasKeyboardFocusInside(bar) || visible;
  return (
    <TransitionView
      ref={bar}
      pointerEvents={isShown ? 'box-none' : 'none'}
      style={[styles.bar, !isShown && styles.hidden]}
    >
      <LinearGradient colors={SHADE} pointerEvents="none" style={StyleSheet.absoluteFill} />
      <SeekBar
        label={t('mediaViewer.seekVideo')}
        progress={progress}
        onSeek={onSeek}
        onActivity={onActivity}
        style={styles.seek}
      />
      <PressableElement
        label={t(isMuted ? 'hero.unmute' : 'hero.mute')}
        hitSlop={6}
        onPress={() => {
          // Report the activity as well, since pressing this button doesn't go through the seek
          // bar's own onActivity.
          onActivity();
          onToggleMute();
        }}
        style={styles.mute}
      >
        <Ionicons name={isMuted ? 'volume-mute' : 'volume-high'} size={18} color={palette.white} />
      </PressableElement>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingTop: 20,
    paddingBottom: 8,
    transitionProperty: 'opacity',
    transitionDuration: FADE_MS,
  } as ViewStyle,
  hidden: { opacity: 0 },
  seek: { flex: 1 },
  mute: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
});
