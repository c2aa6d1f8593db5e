/*
 * Shows a GIF that starts or stops when tapped, with a badge while it is stopped. The picture is
 * keyed by the playing state, so each tap mounts a new one with the matching autoplay value. Its
 * load and error handlers come from the ratio hook, and after a failure nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { Picture } from '../Picture';
import { PressableElement } from '../PressableElement';
import { useContentImageRatio } from './pictureRatio';
import { useMarkdownPictureWidth } from './pictureWidth';
import type { PictureBlock } from './richTextTree';

export function TapToPlayGif({ picture: { src, alt, width, height } }: { picture: PictureBlock }) {
  const lowDataMode = useAppSelector(state => state.setting.lowDataMode);
  // Low data mode only decides the starting state; changing the setting later doesn't affect a GIF
  // that is already mounted.
  const [isPlaying, setIsPlaying] = useState(!lowDataMode);
  // The frame is square while there is no ratio, because the absolutely positioned picture gives
  // it no height.
  const { ratio = 1, failed, ...handlers } = useContentImageRatio(src, width, height);
  // Upper limit for the declared width: on a page width of 400, a GIF of 900 becomes 400 and one
  // of 120 stays 120.
  const pageWidth = useMarkdownPictureWidth();
  if (failed) return null;
  return (
    <PressableElement
      label={alt || 'GIF'}
      onPress={() => setIsPlaying(!isPlaying)}
      style={[styles.frame, { width: Math.min(width ?? pageWidth, pageWidth), aspectRatio: ratio }]}
    >
      <Picture
        key={String(isPlaying)}
        source={src}
        autoplay={isPlaying}
        contentFit="contain"
        {...handlers}
        style={[StyleSheet.absoluteFill, styles.picture]}
      />
      {!isPlaying && (
        <Text pointerEvents="none" style={styles.badge}>
          ▶ GIF
        </Text>
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', maxWidth: '100%', marginBottom: 8 },
  picture: { borderRadius: 6 },
  badge: {
    ...TEXT_SIZES[10],
    position: 'absolute',
    bottom: 6,
    left: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
    fontWeight: 'bold',
  },
});
