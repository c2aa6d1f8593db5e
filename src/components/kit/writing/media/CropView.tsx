/*
 * Fits one media entry into a given box and, for a picture, darkens what lies outside the visible
 * part. Videos are only scaled. For pictures the size comes from the entry or, failing that, from
 * the loaded image, and `computeCrop` turns it into the view's size and the widths of the masks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { groupOfMedia } from '@/helpers/media/mediaEntries';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaEntry } from '@/types/media';
import { Picture } from '../../Picture';
import { InlineVideo } from '../../video/InlineVideo';
import { computeCrop } from './crops';

interface Props {
  entry: MediaEntry;
  width: number;
  height: number;
  /** Aspect ratio (width / height) of the visible part. */
  ratio: number;
}

export function CropView({ entry, width, height, ratio }: Props) {
  const { url } = entry;
  // Keeps the URL beside the size so that a size can be matched to the picture it was read from.
  const [loaded, setLoaded] = useState<{ url?: string; width: number; height: number }>();
  if (entry.type === 'video') {
    // A video without stored dimensions is assumed to be 16:9.
    const shape = entry.width && entry.height ? entry.width / entry.height : 16 / 9;
    // Limits the width by both sides of the box. In a 320 x 300 box a 16:9 video could be 533 wide
    // by height, so 320 wins and the height becomes 180.
    const wide = Math.min(width, Math.round(height * shape));
    return (
      <View style={{ width: wide, height: Math.round(wide / shape) }}>
        <InlineVideo
          autoPlay
          fillContainer
          src={url}
          poster={videoPosterUrl(entry) ?? undefined}
          width={entry.width}
          height={entry.height}
        />
      </View>
    );
  }
  // Stored dimensions come first. A loaded size counts only for the current URL; otherwise the
  // previous picture's shape would be used for a new one until it had loaded.
  const size =
    entry.width && entry.height ? { width: entry.width, height: entry.height } : loaded?.url === url ? loaded : null;
  // Illustrations are shown without a crop. So is a picture of unknown or zero size, which fills
  // the box until `onLoad` supplies its dimensions.
  const isWhole = groupOfMedia(entry) === 'illustration' || !size?.width || !size.height;
  const crop = isWhole ? { width, height, side: 0, edge: 0 } : computeCrop(size, { width, height }, ratio);
  // Used as border widths of an overlay: the translucent borders cover the hidden parts, `side` at
  // the left and right and `edge` at the top and bottom, and the white frame fills what remains.
  const { side, edge } = crop;
  return (
    <View style={{ width: crop.width, height: crop.height }}>
      <Picture
        source={url}
        contentFit="contain"
        onLoad={({ source }) => setLoaded({ url, width: source.width, height: source.height })}
        style={StyleSheet.absoluteFill}
      />
      {!isWhole && (
        <View
          style={[
            styles.masks,
            { borderLeftWidth: side, borderRightWidth: side, borderTopWidth: edge, borderBottomWidth: edge },
          ]}
        >
          <View style={styles.frame} />
        </View>
      )}
    </View>
  );
}

/**
 * The overlay lets touches through to what lies beneath it.
 */
const styles = StyleSheet.create({
  masks: { ...StyleSheet.absoluteFill, pointerEvents: 'none', borderColor: palette.blackAlpha[60] },
  frame: { flex: 1, borderWidth: 1.5, borderColor: palette.white },
});
