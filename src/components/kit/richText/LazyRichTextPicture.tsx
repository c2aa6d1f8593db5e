import { type DimensionValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../Picture';
import { useNearViewport } from '../video/ContentViewport';
import { useContentImageRatio } from './pictureRatio';
import { useRichTextStyles } from './richTextStyles';
import type { PictureBlock } from './richTextTree';

interface Props {
  picture: PictureBlock;
  /** Width of the picture; at most the width of its parent. */
  width: DimensionValue;
  style?: ViewStyle;
}

/**
 * Reserves space for a picture (a square until its aspect ratio is known), and loads it when it is near the visible
 * area.
 */
export function LazyRichTextPicture({
  picture: { src, alt, width: ownWidth, height, centred, markdown },
  width,
  style,
}: Props) {
  const { ratio = 1, failed, ...handlers } = useContentImageRatio(src, markdown ? 0 : ownWidth, height);
  const { near, ...gate } = useNearViewport();
  const { text } = useRichTextStyles();
  if (failed) return null;
  const isCentred = centred || markdown || text.textAlign === 'center';
  return (
    <View {...gate} style={[styles.frame, { width, aspectRatio: ratio }, isCentred && styles.centred, style]}>
      {near && (
        <Picture
          source={src}
          alt={alt}
          cachePolicy="memory-disk"
          contentFit="contain"
          {...handlers}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  centred: { alignSelf: 'center' },
});
