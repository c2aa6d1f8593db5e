/*
 * Holds the two ends of the gallery header and moves them inward on wide windows, to line up with
 * a centred content column.
 */
import type { Href } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { HeaderBackButton } from '@/components/shell/HeaderBackButton';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';

/**
 * Half of the width beyond the content limit: a window 200 wider gives 100, and a narrower one
 * gives 0. It reads a context, so call it only while rendering.
 */
const useMargin = () => Math.max(0, (useLayoutContext().windowWidth - DESKTOP_CONTENT_MAX_WIDTH) / 2);

export const HeaderButtons = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, { marginRight: useMargin() }]}>{children}</View>
);

export const GalleryBackButton = ({ fallback }: { fallback?: Href }) => (
  <View style={{ marginLeft: useMargin() }}>
    <HeaderBackButton fallback={fallback} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingRight: 6 },
});
