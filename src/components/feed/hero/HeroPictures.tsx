import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { webStyle } from '@/helpers/look/webStyle';

/** What a film shows, without what lies over it: beside its words it stands on a floor that shines. */
export const HeroPictures = ({ isWide, children }: { isWide: boolean; children: ReactNode }) => (
  <View style={[styles.pictures, isWide && styles.wide]}>{children}</View>
);

export const FILM_CORNERS = 14;

const styles = StyleSheet.create({
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  wide: {
    borderRadius: FILM_CORNERS,
    ...webStyle({ WebkitBoxReflect: 'below 4px linear-gradient(to top, rgb(0 0 0 / 45%), transparent 55%)' }),
  },
});
