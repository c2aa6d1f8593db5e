/*
 * Draws one page of the media viewer: an error message, a still picture or a playing video. A
 * failed generation is handled first, because it may have nothing to display. Pictures fill the
 * whole page, while a video is fitted into the room above the viewer's buttons. A video page that
 * isn't the current one shows just its poster.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMediaViewerSize } from '@/components/kit/modal/MediaViewerFrame';
import { Picture } from '@/components/kit/Picture';
import { InlineVideo } from '@/components/kit/video/InlineVideo';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRecord } from '@/types/media';
import { getMediaGenerationState } from '../galleryItemList';
import { isVideoMedia } from './mediaDetails';

/** Videos end above the viewer's buttons, to keep their own controls free. */
const BUTTONS_HEIGHT_PX = 68;

export function MediaPage({ item, isShown }: { item: MediaRecord; isShown: boolean }) {
  const { t } = useTranslation();
  const { width, height } = useMediaViewerSize();
  const { bottom } = useSafeAreaInsets();
  const isVideo = isVideoMedia(item);
  // The description serves as alternative text; an empty one is replaced by a general title as
  // well, hence `||`.
  const alt = item.description || t(isVideo ? 'title.video' : 'title.image');
  if (getMediaGenerationState(item) === 'failed') {
    return (
      <View style={styles.failed}>
        <Ionicons aria-hidden name="alert-circle" size={44} color={palette.pink[250]} />
        <Text style={styles.title}>{t('media.generationFailed')}</Text>
        <Text style={styles.reason}>
          {item.error || t(isVideo ? 'media.videoGenerationFailedMessage' : 'media.generationFailedMessage')}
        </Text>
      </View>
    );
  }
  // For a video this is the poster or, failing that, the cover thumbnail. It can be missing, so it
  // is turned into undefined where it is used.
  const still = isVideo ? videoPosterUrl(item) || item.videoCoverThumbnailUrl : item.url;
  // Keeps the player off pages that aren't shown; otherwise their videos would start as well,
  // since the player has `autoPlay`.
  if (!isVideo || !isShown) {
    return (
      <Picture alt={alt} source={{ uri: still ?? undefined }} contentFit="contain" style={StyleSheet.absoluteFill} />
    );
  }
  // With a height of 800 and a bottom inset of 34, this leaves 800 - 68 - 34 = 698 for the film.
  const room = height - BUTTONS_HEIGHT_PX - bottom;
  // A missing or zero size falls back to 16:9, which also avoids dividing by zero. In a room 698
  // high, a 1080 × 1920 video has the ratio 0.5625 and gets a width of about 393, or the page
  // width if that is smaller.
  const ratio = item.width && item.height ? item.width / item.height : 16 / 9;
  return (
    <View aria-label={alt} style={[styles.film, { height: room }]}>
      <View style={{ width: Math.min(width, room * ratio) }}>
        <InlineVideo
          autoPlay
          isLoop={item.isLoop}
          src={item.url}
          poster={still ?? undefined}
          width={item.width}
          height={item.height}
          fit="contain"
          style={styles.frame}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  film: { alignItems: 'center', justifyContent: 'center' },
  frame: { marginVertical: 0 },
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...TEXT_STYLES.title, textAlign: 'center' },
  reason: { ...TEXT_SIZES[15], maxWidth: 420, color: palette.blueGray[200], textAlign: 'center' },
});
