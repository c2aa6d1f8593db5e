import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { TAB_IMAGES, type TabName } from '@/constants/tabImages';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  name: TabName;
  focused: boolean;
  size: number;
}

/** The glyph of a tab. Both pictures are there from the start, so that a press fades between them at once. */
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

const styles = StyleSheet.create({
  glyph: { ...StyleSheet.absoluteFill, ...webStyle({ transition: 'opacity 160ms' }) },
  away: { opacity: 0 },
});
