/*
 * Draws one media item as a card of a given size. Its generation state decides the layers: a
 * failed item shows a message in place of its picture, a running one a spinner over it, and a
 * ready one its video and star badges. A veil and a tick box come on top for selecting. The card
 * keeps no state of its own and passes the item to the parent's handlers even when barred, so the
 * parent can explain a refusal.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { type GalleryItem, getMediaGenerationState } from './galleryItemList';

interface Props {
  item: GalleryItem;
  width: number;
  height: number;
  onPress: (item: GalleryItem) => void;
  onLongPress?: (item: GalleryItem) => void;
  /**
   * Turns the card into a checkbox for screen readers and shows the tick box, except on a running
   * item.
   */
  isSelecting: boolean;
  isSelected: boolean;
  /** The card can't be selected. */
  isBarred: boolean;
}

/**
 * memo skips rendering when all props are identical, so a changed item should be a new object and
 * not a mutated one.
 */
export const MediaCard = memo(function MediaCard({
  item,
  width,
  height,
  onPress,
  onLongPress,
  isSelecting,
  isSelected,
  isBarred,
}: Props) {
  const { t } = useTranslation();
  const state = getMediaGenerationState(item);
  const isVideo = item.type === 'video';
  // A video's picture is its poster and not its url. Without an address to load, the card keeps
  // its plain background.
  const uri = isVideo ? videoPosterUrl(item) : item.url;
  // Whole seconds, rounded down: 12.7 gives 12. A missing or unreadable duration gives 0, which
  // leaves the time out of the badge.
  const seconds = Math.floor(Number(item.duration) || 0);
  // Selected cards stay clear, since isBarred is also true for them once the limit is reached.
  const isVeiled = isBarred && !isSelected;
  // An empty description falls back to the word for the media type.
  const what = item.description || t(isVideo ? 'title.video' : 'title.image');
  // Work can bring its own icon and label. Without a label the general text for generating is
  // used, and without an icon only the spinner and text are shown.
  const { icon, label = 'media.generating' } = item.work ?? {};
  // Spoken label. A ready item gives just its description; for a failed one described as 'Cat', a
  // comma and the translated failure follow, and for a running one the label of its work.
  const text = state === 'ready' ? what : `${what}, ${t(state === 'failed' ? 'media.failed' : label)}`;
  return (
    <PressableElement
      label={text}
      accessibilityRole={isSelecting ? 'checkbox' : 'button'}
      accessibilityState={isSelecting ? { checked: isSelected } : undefined}
      aria-disabled={isSelecting && isVeiled}
      onPress={() => onPress(item)}
      onLongPress={onLongPress && (() => onLongPress(item))}
      style={[styles.card, { width, height }, isSelected && styles.selected]}
    >
      {state === 'failed' ? (
        <View style={[StyleSheet.absoluteFill, styles.failed]}>
          <Ionicons aria-hidden name="alert-circle" size={26} color={palette.pink[250]} />
          <Text style={styles.label}>{t('media.failed')}</Text>
        </View>
      ) : (
        uri && (
          <Picture
            source={{ uri }}
            loading="lazy"
            recyclingKey={item._id}
            contentFit={item.compositionType === 'foreground' && !isVideo ? 'contain' : 'cover'}
            style={StyleSheet.absoluteFill}
          />
        )
      )}
      {state === 'running' && (
        <View style={[StyleSheet.absoluteFill, styles.making]}>
          <Spinner />
          {icon && <Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />}
          <Text style={styles.label}>{t(label)}</Text>
        </View>
      )}
      {state === 'ready' && isVideo && (
        <View style={[styles.badge, styles.topRight]}>
          <Ionicons aria-hidden name="videocam" size={13} color={palette.white} />
          {seconds > 0 && <Text style={styles.seconds}>{seconds}s</Text>}
        </View>
      )}
      {state === 'ready' && item.starred && (
        <View style={[styles.badge, styles.bottomLeft]}>
          <Ionicons aria-hidden name="star" size={13} color={palette.goldenrod} />
        </View>
      )}
      {isVeiled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      {isSelecting && state !== 'running' && (
        <View style={[styles.box, isSelected && styles.checked]}>
          {isSelected && <Ionicons aria-hidden name="checkmark-sharp" size={16} color={palette.navy[950]} />}
        </View>
      )}
    </PressableElement>
  );
});

/**
 * An outline takes no room in the layout, so selecting a card doesn't shift its content. Layers
 * stack in the order they are rendered: the veil dims the badges, while the tick box comes after
 * it and stays bright.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  selected: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: palette.blue[100] },
  failed: { alignItems: 'center', justifyContent: 'center', gap: 6, backgroundColor: palette.redAlpha[10] },
  making: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    backgroundColor: palette.blackAlpha[85],
  },
  label: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'center' },
  badge: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 22,
    paddingHorizontal: 7,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  seconds: { ...TEXT_SIZES[12], color: palette.white, fontVariant: ['tabular-nums'] },
  topRight: { top: 6, right: 6 },
  bottomLeft: { bottom: 6, left: 6 },
  veil: { backgroundColor: palette.blackAlpha[50] },
  box: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: palette.white,
    backgroundColor: palette.blackAlpha[40],
  },
  checked: { backgroundColor: palette.white },
});
