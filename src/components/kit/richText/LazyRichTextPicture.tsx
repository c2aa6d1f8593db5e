/*
 * Reserves a frame of the right shape for a picture and loads the file once the frame comes near
 * the viewport. The picture's load and error handlers feed the ratio hook, which reshapes the
 * frame or removes it.
 */
import { type DimensionValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../Picture';
import { useNearViewport } from '../video/ContentViewport';
import { useContentImageRatio } from './pictureRatio';
import { useRichTextStyles } from './richTextStyles';
import type { PictureBlock } from './richTextTree';

interface Props {
  picture: PictureBlock;
  width: DimensionValue;
  style?: ViewStyle;
}

export function LazyRichTextPicture({
  picture: { src, alt, width: ownWidth, height, centred, markdown },
  width,
  style,
}: Props) {
  // The frame is square until a ratio is known.
  const { ratio = 1, failed, ...handlers } = useContentImageRatio(src, markdown ? 0 : ownWidth, height);
  // The `gate` props belong on the frame, which exists before the picture does.
  const { near, ...gate } = useNearViewport();
  const { text } = useRichTextStyles();
  // Returns after the hooks, because React needs them called in the same order on each render.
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
