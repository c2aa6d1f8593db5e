/*
 * Draws the tiles of the gallery grid: one for a picture or video the user may see, and one for a
 * picture that is still locked. Both take their size from the given width and report presses to
 * the parent, holding no state themselves. The corners of a media tile carry small badges that
 * tell hidden, show-once, generated and video items apart.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl, videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRecord } from '@/types/media';
import { CHAT_GALLERY_FILTERS } from './galleryRules';

interface TileProps {
  width: number;
  onPress: () => void;
}

/**
 * Keeps a 3:4 portrait shape: a width of 90 gives a height of 120.
 */
const sizeOf = (width: number) => ({ width, height: (width * 4) / 3 });

/**
 * The unlocked flag only swaps the icon inside the hidden badge, so it has no effect on media that
 * isn't hidden.
 */
interface Props extends TileProps {
  media: MediaRecord;
  /** The picture was hidden until the story revealed it. */
  unlocked?: boolean;
}

export function MediaTile({ media, width, unlocked, onPress }: Props) {
  const { t } = useTranslation();
  const isVideo = media.type === 'video';
  // The || also skips an empty thumbnail URL, not just a missing one. If no address results at
  // all, the tile shows a film icon instead of a picture.
  const uri = isVideo ? media.videoCoverThumbnailUrl || videoPosterUrl(media) : coverCardUrl(media);
  // Just these three kinds get a badge: 'foreground' and 'manga' are in the filter list too, but
  // leave kind undefined. The 'glyph' in kind test below is for the types, since the entry for
  // 'all' has no glyph.
  const kind = CHAT_GALLERY_FILTERS.find(
    one => one.value === media.compositionType && ['background', 'illustration', 'appearance'].includes(one.value),
  );
  return (
    <PressableElement
      label={media.description || t(isVideo ? 'chatInput.video' : 'storyMedia.image')}
      onPress={onPress}
      style={[styles.tile, sizeOf(width)]}
    >
      {uri ? (
        <Picture source={{ uri }} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
      ) : (
        <Ionicons name="film-outline" size={24} color={palette.whiteAlpha[40]} />
      )}
      {media.hidden && (
        <Badge style={styles.topLeft}>
          <Ionicons name={unlocked ? 'lock-open' : 'eye-off'} size={12} color={palette.orange[300]} />
        </Badge>
      )}
      {media.showOnce && (
        <Badge style={styles.topRight}>
          <Text style={styles.once}>1×</Text>
        </Badge>
      )}
      <View style={styles.bottomLeft}>
        {kind && 'glyph' in kind && (
          <Badge>
            <GlyphIcon glyph={kind.glyph} size={12} color={palette.white} />
          </Badge>
        )}
        {media.generated && (
          <Badge>
            <Ionicons name="sparkles" size={12} color={palette.pink[250]} />
          </Badge>
        )}
      </View>
      {isVideo && (
        <Badge style={styles.bottomRight}>
          <Ionicons name="play" size={12} color={palette.white} />
        </Badge>
      )}
    </PressableElement>
  );
}

/**
 * The optional style places the badge in a corner. Those inside the bottom left row go without it,
 * because the row itself is positioned and spaces them.
 */
const Badge = ({ style, children }: { style?: object; children: ReactNode }) => (
  <View style={[styles.badge, style]}>{children}</View>
);

/**
 * Gets no media record, so neither the tile nor its accessibility label can give away what is
 * locked.
 */
export const LockedTile = ({ width, onPress }: TileProps) => (
  <PressableElement label="???" onPress={onPress} style={[styles.tile, styles.locked, sizeOf(width)]}>
    <Ionicons name="lock-closed" size={18} color={palette.goldenrod} />
    <Text style={styles.unknown}>???</Text>
  </PressableElement>
);

/**
 * The picture fills the tile absolutely, so overflow 'hidden' is what clips it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[6],
  },
  locked: { gap: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: palette.goldenrod },
  unknown: { ...TEXT_SIZES[14], color: palette.goldenrod, fontFamily: 'Roboto-Medium' },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  once: { ...TEXT_SIZES[11], color: palette.white },
  topLeft: { position: 'absolute', top: 4, left: 4 },
  topRight: { position: 'absolute', top: 4, right: 4 },
  bottomLeft: { position: 'absolute', bottom: 4, left: 4, flexDirection: 'row', gap: 3 },
  bottomRight: { position: 'absolute', bottom: 4, right: 4 },
});
