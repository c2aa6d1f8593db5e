/*
 * Draws a tab's icon as two pictures on top of each other, one for each state, and shows the right
 * one by opacity alone.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { type MainTabName, TAB_IMAGES } from '@/constants/tabImages';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  name: MainTabName;
  focused: boolean;
  size: number;
}

/** Both versions of the icon stay mounted, so that a press can fade between them immediately. */
export function TabGlyph({ name, focused, size }: Props) {
  const images = TAB_IMAGES[name];
  return (
    <View style={{ width: size, height: size }}>
      <Picture
        source={images.unfocused}
        priority="high"
        cachePolicy="memory-disk"
        style={[styles.glyph, focused && styles.away]}
      />
      <Picture
        source={images.focused}
        priority="high"
        cachePolicy="memory-disk"
        style={[styles.glyph, !focused && styles.away]}
      />
    </View>
  );
}

/**
 * Both pictures fill the same square, so nothing shifts when they swap. The one that goes away
 * turns transparent while the other appears, over 160 ms where the transition applies.
 */
const styles = StyleSheet.create({
  glyph: { ...StyleSheet.absoluteFill, ...webStyle({ transition: 'opacity 160ms' }) },
  away: { opacity: 0 },
});
