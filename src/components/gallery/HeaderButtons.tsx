import type { Href } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { HeaderBack } from '@/components/shell/HeaderBack';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';

/** The title of a gallery begins, and what can be done with it ends, where the list below does. */
const useMargin = () => Math.max(0, (useLayoutContext().windowWidth - DESKTOP_CONTENT_MAX_WIDTH) / 2);

/** What can be done with the whole of a gallery, at the end of its title. */
export const HeaderButtons = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, { marginRight: useMargin() }]}>{children}</View>
);

/** The way out of a gallery, before its title. */
export const GalleryBack = ({ fallback }: { fallback?: Href }) => (
  <View style={{ marginLeft: useMargin() }}>
    <HeaderBack fallback={fallback} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingRight: 6 },
});
