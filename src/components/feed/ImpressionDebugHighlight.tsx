/*
 * Lays a coloured frame over a card while the debug service reports its id as flashing. The layer
 * ignores touches, so the card below can still be pressed.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { isFlashing, subscribeImpressionDebug } from '@/services/feeds/impressionDebug';

export function ImpressionDebugHighlight({ id }: { id: string }) {
  // The snapshot is a boolean, so a change renders only those cards again whose own state has
  // switched.
  const isLit = useSyncExternalStore(subscribeImpressionDebug, () => isFlashing(id));
  return isLit && <View pointerEvents="none" style={styles.light} />;
}

const styles = StyleSheet.create({
  light: {
    ...StyleSheet.absoluteFill,
    borderWidth: 4,
    borderRadius: 16,
    borderColor: palette.green[450],
    backgroundColor: palette.greenAlpha[40],
  },
});
