/*
 * Draws the tiles of the media grids: one for a picture or video with its marks and description,
 * and a dashed one for adding. A tile takes its width from the parent and its height from the
 * aspect ratio, and the marks and the description band lie over the picture in absolute positions.
 * What the icons show is repeated as words in the tile's label, since the icons are hidden from
 * screen readers.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { groupOfMedia } from '@/helpers/media/mediaEntries';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaEntry } from '@/types/media';
import { Picture } from '../../Picture';
import { PressableElement } from '../../PressableElement';
import { StyledText } from '../../StyledText';

interface Props {
  entry: MediaEntry;
  /** Width / height. */
  ratio?: number;
  onPress: () => void;
  /**
   * Leave undefined where tiles can't be selected: then no selected state is announced, whereas
   * false announces "not selected".
   */
  isChosen?: boolean;
  /**
   * Drawn last, so it lies above the picture, the marks and the description.
   */
  children?: ReactNode;
}

export function MediaTile({ entry, ratio = 0.75, onPress, isChosen, children }: Props) {
  const { t } = useTranslation();
  const { url, type, description, hidden, selectByAI, nsfw } = entry;
  const isVideo = type === 'video';
  // Entries in the 'appearance' group get no AI mark, and their picture is dimmed when hidden.
  const group = groupOfMedia(entry);
  // Flags that are off leave a falsy item, which the label filters out. A hidden entry described
  // as "Beach" is read as "Beach" followed by the word for hidden; without a description, the
  // general word for a video or image comes first.
  const marks = [
    hidden && t('media.hiddenLabel'),
    selectByAI && group !== 'appearance' && t('media.aiSelectionLabel'),
    nsfw && t('media.nsfw'),
  ];
  // A video is represented by its poster with a play symbol on top. Illustrations use `contain`,
  // so they stay whole even if the tile's ratio differs from theirs; other pictures fill the tile
  // and lose what sticks out. The adult mark sits in the right corner, away from the icons on the
  // left.
  return (
    <PressableElement
      label={[description || t(isVideo ? 'title.video' : 'title.image'), ...marks].filter(Boolean).join(', ')}
      accessibilityState={isChosen === undefined ? undefined : { selected: isChosen }}
      onPress={onPress}
      style={[styles.tile, { aspectRatio: ratio }, isChosen && styles.chosen]}
    >
      <Picture
        source={(isVideo ? videoPosterUrl(entry) : url) ?? undefined}
        loading="lazy"
        contentFit={group === 'illustration' ? 'contain' : 'cover'}
        style={[StyleSheet.absoluteFill, hidden && group === 'appearance' && styles.dim]}
      />
      {isVideo && (
        <View style={styles.middle}>
          <View style={styles.play}>
            <Ionicons aria-hidden name="play" size={16} color={palette.white} />
          </View>
        </View>
      )}
      <View style={styles.marks}>
        {hidden && <MediaTileIcon icon="eye-off" />}
        {selectByAI && group !== 'appearance' && <MediaTileIcon icon="sparkles" />}
      </View>
      {nsfw && (
        <StyledText size="small" style={styles.adult}>
          {t('media.nsfw')}
        </StyledText>
      )}
      {Boolean(description) && (
        <View style={styles.band}>
          <StyledText size="small" numberOfLines={2} style={styles.words}>
            {description}
          </StyledText>
        </View>
      )}
      {children}
    </PressableElement>
  );
}

/**
 * Silent for screen readers, so whoever uses it must put its meaning into the label of the
 * surrounding element.
 */
export const MediaTileIcon = ({
  icon,
  color = palette.white,
}: {
  /**
   * Limits the name to glyphs that the icon font has, so a misspelt one fails type checking.
   */
  icon: keyof typeof Ionicons.glyphMap;
  color?: string;
}) => (
  <View style={styles.mark}>
    <Ionicons aria-hidden name={icon} size={13} color={color} />
  </View>
);

/**
 * Pass the same ratio as for the neighbouring tiles, so that it lines up with them in a row; the
 * defaults of both tiles agree.
 */
export const AddTile = ({ ratio = 0.75, label, onPress }: { ratio?: number; label: string; onPress: () => void }) => (
  <PressableElement onPress={onPress} style={[styles.tile, styles.add, { aspectRatio: ratio }]}>
    <View style={styles.plus}>
      <Ionicons aria-hidden name="add" size={22} color={palette.white} />
    </View>
    <StyledText size="small" numberOfLines={2} style={styles.words}>
      {label}
    </StyledText>
  </PressableElement>
);

/**
 * `tile` has a transparent border that `chosen` only recolours, so selecting a tile doesn't shift
 * its content. `add` must come after `tile` in the style array, because it overrides the border
 * with a thin dashed one. `overflow: 'hidden'` clips the picture and the band to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: palette.transparent,
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { borderColor: palette.pink[250] },
  dim: { opacity: 0.35 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[60],
    backgroundColor: palette.blackAlpha[60],
  },
  marks: { position: 'absolute', top: 6, left: 6, flexDirection: 'row', gap: 4 },
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  adult: {
    position: 'absolute',
    top: 6,
    right: 6,
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: palette.red[500],
    color: palette.white,
    fontWeight: 'bold',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 40,
    justifyContent: 'center',
    padding: 6,
    backgroundColor: palette.blackAlpha[60],
  },
  words: { color: palette.white, textAlign: 'center' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[40],
  },
  plus: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.brandBlueAlpha[50],
  },
});
