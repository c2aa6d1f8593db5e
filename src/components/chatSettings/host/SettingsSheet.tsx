/*
 * Puts the chat settings on a centred sheet of limited width over a dimmed backdrop on wide
 * layouts, and returns the children untouched on narrow ones. Pressing the backdrop calls onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Backdrop } from '@/components/kit/modal/Backdrop';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';

export function SettingsSheet({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { isWideLayout, windowHeight } = useLayoutContext();
  if (!isWideLayout) return children;
  return (
    <View style={styles.page}>
      <Backdrop onPress={onClose} style={styles.story} />
      <View style={[styles.sheet, windowHeight > ROOMY && styles.low]}>{children}</View>
    </View>
  );
}

/**
 * A window must be taller than this for the sheet to start 240 lower with rounded top corners: at
 * 900 it still fills the full height, at 901 it drops.
 */
const ROOMY = 900;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  story: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[60] },
  sheet: {
    flex: 1,
    width: '100%',
    maxWidth: CONSTRAINED_WIDTH,
    overflow: 'hidden',
    boxShadow: `0 0 60px ${palette.blackAlpha[80]}`,
  },
  low: { marginTop: 240, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
