import { StyleSheet, View } from 'react-native';
import { ArtLayers } from './ArtLayers';
import { useArt } from './useArt';

/** The colours of the scene behind the words beside it, as they lie behind those below it in a narrow window. */
export const ArtLight = () => (
  <View aria-hidden style={styles.light}>
    <ArtLayers {...useArt()} isSoft />
  </View>
);

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
