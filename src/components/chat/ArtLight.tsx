import { StyleSheet, View } from 'react-native';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { ArtLayers } from './ArtLayers';
import { COLUMN_GROUND } from './colours';
import { useArt } from './useArt';

/** The colours of the scene behind the words beside it, as they lie behind those below it in a narrow window. */
export const ArtLight = () => (
  <View aria-hidden style={styles.light}>
    <ArtLayers {...useArt()} isSoft />
    <View style={styles.fall} />
  </View>
);

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  // It comes from the art's side, and is spent before the far edge.
  fall: { ...StyleSheet.absoluteFill, ...gradientStyle('to right', `${COLUMN_GROUND}00`, `${COLUMN_GROUND} 85%`) },
});
