/*
 * Draws one row of reference images or videos, with buttons to view, reorder and remove each item
 * and two ways to add more. It owns no data: each press is reported through a callback, and the
 * row changes once the parent passes new items. The kind selects the texts, the icon and the tag
 * prefix, and the rest of the layout is the same for both. A fragment is returned, so the heading,
 * the strip and the add buttons take their spacing from the parent view.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { OverPictureButton } from '@/components/kit/OverPictureButton';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MediaRecord } from '@/types/media';

interface Props {
  kind: 'image' | 'video';
  items: readonly MediaRecord[];
  /** Shows the name that the prompt uses for each picture, such as "@Image1". */
  hasTags: boolean;
  /**
   * Set when images and videos have separate rows; it also adds the row's title to the spoken text
   * of the add buttons, which otherwise sound the same in both rows.
   */
  hasTitle: boolean;
  /**
   * False hides the add buttons, and with them the heading too if the row is empty.
   */
  canAdd: boolean;
  /**
   * Shows the spinner and blocks both add buttons of this row, but the items already there can
   * still be viewed, moved and removed.
   */
  isUploading: boolean;
  disabled: boolean;
  onView: (item: MediaRecord) => void;
  onRemove: (item: MediaRecord) => void;
  /**
   * Passes the neighbour itself and not an index, because a position in this row need not be the
   * position in the parent's list.
   */
  onMove: (item: MediaRecord, neighbour: MediaRecord) => void;
  onChoose: () => void;
  onUpload: () => void;
}

/**
 * The constant assertion keeps the icon names as literal types, so they are accepted where an icon
 * name is expected. Titles and galleries are translation keys, while the tags are used as they
 * stand.
 */
const KINDS = {
  image: { title: 'imageEdit.images', gallery: 'imageEdit.imageGallery', icon: 'images-outline', tag: '@Image' },
  video: { title: 'imageEdit.videos', gallery: 'imageEdit.videoGallery', icon: 'film-outline', tag: '@Video' },
} as const;

export function ReferenceMediaRow({
  kind,
  items,
  hasTags,
  hasTitle,
  canAdd,
  isUploading,
  disabled,
  onView,
  onRemove,
  onMove,
  onChoose,
  onUpload,
}: Props) {
  const { t } = useTranslation();
  const { title, gallery, icon, tag } = KINDS[kind];
  // Builds one of the two add buttons. Its `icon` parameter hides the row's icon of the same name,
  // so the gallery button has to pass that one in.
  const way = (icon: ComponentProps<typeof Ionicons>['name'], label: string, onPress: () => void) => (
    <PillButton
      quiet
      label={label}
      spoken={hasTitle ? `${label}, ${t(title)}` : undefined}
      icon={<Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />}
      disabled={disabled || isUploading}
      onPress={onPress}
      style={styles.way}
    />
  );
  return (
    <>
      {hasTitle && (items.length > 0 || canAdd) && (
        <StyledText size="note">
          {t(title)} ({items.length})
        </StyledText>
      )}
      {items.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {items.map((item, i) => {
            const { _id, url, thumbnailUrl, width, height, description } = item;
            const name = hasTags ? `${tag}${i + 1}` : t('imageEdit.imageIndex', { index: i + 1 });
            // The item's name is part of the spoken label, since the same buttons recur on each
            // tile. The buttons sit only 2 apart, and a `hitSlop` of zero adds no press area that
            // could reach over the next one.
            const button = (icon: 'close' | 'chevron-back' | 'chevron-forward', label: string, press: () => void) => (
              <OverPictureButton icon={icon} label={`${label}, ${name}`} hitSlop={0} onPress={press} />
            );
            // Undefined for the first item, as `after` is for the last, so the arrow that would
            // lead out of the row isn't drawn.
            const before = items[i - 1];
            const after = items[i + 1];
            return (
              <View key={_id} style={styles.tile}>
                <PressableElement
                  label={[name, description].filter(Boolean).join(', ')}
                  disabled={disabled}
                  onPress={() => onView(item)}
                >
                  <Picture
                    source={{ uri: thumbnailUrl ?? url }}
                    contentFit="cover"
                    style={[styles.picture, { aspectRatio: width && height ? width / height : 1 }]}
                  />
                  {hasTags && <Text style={styles.tag}>{name}</Text>}
                </PressableElement>
                {!disabled && (
                  <View style={styles.buttons}>
                    {before && button('chevron-back', t('media.moveEarlier'), () => onMove(item, before))}
                    {after && button('chevron-forward', t('media.moveLater'), () => onMove(item, after))}
                    {button('close', t('common.remove'), () => onRemove(item))}
                  </View>
                )}
              </View>
            );
          })}
        </ScrollView>
      )}
      {canAdd && (
        <View style={styles.ways}>
          {isUploading && <Spinner alone />}
          {way(icon, t(gallery), onChoose)}
          {way('cloud-upload-outline', t('imageEdit.uploadFromDevice'), onUpload)}
        </View>
      )}
    </>
  );
}

/**
 * The height is fixed and the width follows from the aspect ratio within limits. A picture of 1600
 * by 900 would be 302 wide and is held at 300; one of 900 by 1600 would be 96 and is widened to
 * 120, where `cover` crops it to fill the space.
 */
const HEIGHT = 170;

const styles = StyleSheet.create({
  strip: { gap: 10 },
  tile: { overflow: 'hidden', borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  picture: { height: HEIGHT, minWidth: 120, maxWidth: 300 },
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row', gap: 2 },
  tag: {
    ...TEXT_SIZES[12],
    position: 'absolute',
    left: 6,
    bottom: 6,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
  },
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  way: { flexGrow: 1, flexBasis: 140 },
});
