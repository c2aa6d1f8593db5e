/*
 * Covers the scene with two invisible halves, the left for going back and the right for going on,
 * and reports when either is held. A press is sorted by duration and sideways movement, so a tap
 * changes the scene while a hold or a swipe doesn't. The hint is a separate pulsing arrow at the
 * right edge.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';

interface Props {
  onBack: () => void;
  onNext: () => void;
  /**
   * Called with false at the end of every press, even a short one that never reported true, so the
   * receiver must accept a repeated false.
   */
  onHold: (isHeld: boolean) => void;
}

const HOLD_MS = 200;
const MAX_TAP_MOVEMENT_PX = 14;

export function SceneTapZones({ onBack, onNext, onHold }: Props) {
  const { t } = useTranslation();
  // Page position where the press began. A ref is enough, since nothing drawn depends on it.
  const start = useRef(0);
  // Since onLongPress is set, Pressable drops onPress after a long press. Releasing a held scene
  // therefore doesn't also change it.
  const zone = (label: string, onTap: () => void) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      delayLongPress={HOLD_MS}
      onPressIn={({ nativeEvent }) => {
        start.current = nativeEvent.pageX;
      }}
      onLongPress={() => onHold(true)}
      onPressOut={() => onHold(false)}
      onPress={({ nativeEvent }: GestureResponderEvent) => {
        // Presses by keyboard have no coordinates.
        const moved = Math.abs((nativeEvent.pageX ?? start.current) - start.current);
        // Only horizontal movement counts. From 100 to 113 is 13 px and still a tap, while 114
        // gives 14 and is ignored.
        if (moved < MAX_TAP_MOVEMENT_PX) onTap();
      }}
      style={styles.zone}
    />
  );
  return (
    <View style={styles.zones}>
      {zone(t('chat.previousScene'), onBack)}
      {zone(t('chat.nextScene'), onNext)}
    </View>
  );
}

export const NextSceneHint = () => (
  <TransitionView style={[styles.hint, pulse]} aria-hidden>
    <Ionicons name="chevron-forward" size={34} color={palette.white} />
  </TransitionView>
);

const pulse = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0.4 }, to: { opacity: 0.95 } },
  duration: 900,
  easing: 'ease-in-out',
  pulses: true,
});

/**
 * The hint lies one level above the zones and ignores touches, so a tap on the arrow lands in the
 * right half.
 */
const styles = StyleSheet.create({
  zones: { ...StyleSheet.absoluteFill, zIndex: 2, flexDirection: 'row' },
  zone: { flex: 1, cursor: 'pointer' },
  hint: { position: 'absolute', right: 8, top: '48%', zIndex: 3, pointerEvents: 'none' },
});
