/*
 * Lays out the head of a gallery: a row with creation buttons and search, left out if both are
 * absent, and any further content below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';

const SIDE = 14;
/**
 * Width left for content once the side padding of 14 is taken off both sides, 28 in all.
 */
export const GALLERY_MAX_WIDTH = DESKTOP_CONTENT_MAX_WIDTH - 2 * SIDE;

interface Props {
  /** Buttons for creating media. */
  ways?: ReactNode;
  search?: ReactNode;
  children?: ReactNode;
}

export const GalleryToolbar = ({ ways, search, children }: Props) => (
  <View style={styles.head}>
    {(ways || search) && (
      <View style={styles.line}>
        {ways && <View style={styles.ways}>{ways}</View>}
        {search && <View style={styles.search}>{search}</View>}
      </View>
    )}
    {children}
  </View>
);

/**
 * The two parts share a line from 500 + 12 + 320 = 832 inside the padding; below that, the search
 * wraps.
 */
const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 14, paddingHorizontal: SIDE, paddingBottom: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  ways: { flexGrow: 1, flexShrink: 1, flexBasis: 500, maxWidth: 800 },
  search: { flexGrow: 1, flexShrink: 1, flexBasis: 320 },
});
