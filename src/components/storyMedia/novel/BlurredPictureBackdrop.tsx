/*
 * Fills the area around the visual novel with a blurred, faint copy of the scene's picture.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';

interface Props {
  url?: string | false;
  /** Width in pixels of the visual novel in the middle of the window. */
  width: number;
}

export function BlurredPictureBackdrop({ url, width }: Props) {
  const { windowWidth } = useLayoutContext();
  // At equal or smaller window width the novel leaves no space at its sides, so nothing is drawn.
  if (!url || windowWidth <= width) return null;
  return (
    <View style={styles.surroundings}>
      <Picture source={url} contentFit="cover" blurRadius={40} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * The scale extends the layer by 5% beyond each edge, and presses pass through it.
 */
const styles = StyleSheet.create({
  surroundings: { ...StyleSheet.absoluteFill, opacity: 0.35, pointerEvents: 'none', transform: [{ scale: 1.1 }] },
});
