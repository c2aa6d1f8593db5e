/*
 * Draws a pressable cover for a record, using the first of these that exists: a looping video, a
 * custom picture, the background and foreground pictures stacked, or a dashed placeholder.
 * Everything is derived from the record on each render, so the preview follows draft changes
 * without state of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { filterMediaByGroup } from '@/helpers/media/mediaEntries';
import type { RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaEntry } from '@/types/media';
import { Picture } from '../Picture';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';
import { LoopingVideoCover } from '../video/LoopingVideoCover';

interface Props {
  record: RecordWithMedia;
  onPress: () => void;
  width?: number;
}

/**
 * An entry without a type counts as an image; videos are skipped when the layers are chosen.
 */
const isImage = ({ type = 'image' }: MediaEntry) => type === 'image';

export function CoverPreview({ record, onPress, width = 150 }: Props) {
  const { t } = useTranslation();
  const { media = [], cover, _customCoverMediaId, videoCover, videoCoverThumbnail } = record;
  // Takes the first image of the group, so the order of `media` decides which one appears on the
  // cover.
  const foreground = filterMediaByGroup(media, 'foreground').find(isImage)?.url;
  const background = filterMediaByGroup(media, 'background').find(isImage)?.url;
  // The thumbnail's URL wins over the full video's. While a video is used, the pictures serve only
  // as its `coverImage`.
  const video = videoCoverThumbnail?.url || videoCover?.url;
  // A custom cover needs both its id and a URL, and then replaces the layers. Otherwise the
  // background comes first because later pictures are drawn over earlier ones. With only a
  // foreground the list is `[foreground]`, and with neither it is empty, which selects the
  // placeholder.
  const layers = _customCoverMediaId && cover?.url ? [cover.url] : [background, foreground].filter(Boolean);
  return (
    <PressableElement
      label={video || layers.length ? t('storylineEdit.coverPreview') : undefined}
      onPress={onPress}
      style={[styles.box, { width }]}
    >
      {video ? (
        <LoopingVideoCover videoUrl={video} coverImage={cover?.url || foreground || background} />
      ) : layers.length ? (
        layers.map(url => <Picture key={url} source={url} contentFit="cover" style={StyleSheet.absoluteFill} />)
      ) : (
        <View style={styles.empty}>
          <Ionicons aria-hidden name="image-outline" size={30} color={palette.blue[100]} />
          <StyledText size="small" style={styles.none}>
            {t('storylineEdit.noCoverImage')}
          </StyledText>
        </View>
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  box: { aspectRatio: 0.75, overflow: 'hidden', borderRadius: 12, backgroundColor: '#0F0A1D' },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[40],
    backgroundColor: palette.navy[450],
  },
  none: { textAlign: 'center' },
});
