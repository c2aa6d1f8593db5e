/*
 * Shows the gallery as small pressable pictures, either in one horizontal strip or in a wrapping
 * grid. Both compare ids to mark the selected entry and hand the pressed entry to onSelect,
 * without keeping a selection of their own. They share the same item and differ in its size and in
 * how the list scrolls. Only the strip can be scrolled from outside, through its ref.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import {
  GALLERY_ITEM_MARGIN,
  GALLERY_ITEM_TOTAL_WIDTH,
  GALLERY_ITEM_WIDTH,
  GALLERY_LIST_HEIGHT,
} from '@/constants/measures';
import { palette } from '@/constants/palette';
import { getStillPictureUrl } from '@/services/detail/heroGallery';
import type { HeroGalleryEntry } from '@/types/detailPage';

interface Props {
  gallery: readonly HeroGalleryEntry[];
  selected?: HeroGalleryEntry | null;
  onSelect: (entry: HeroGalleryEntry) => void;
}

export interface ThumbnailListHandle {
  show: (position: number) => void;
}

export function GalleryThumbnailList({ ref, gallery, selected, onSelect }: Props & { ref?: Ref<ThumbnailListHandle> }) {
  const list = useRef<FlatList<HeroGalleryEntry>>(null);
  useImperativeHandle(ref, () => ({
    // A viewPosition of 0.5 brings the thumbnail to the middle of the strip, so its neighbours on
    // both sides stay visible where there are any.
    show: index => list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 }),
  }));
  // The list computes offsets from a fixed width instead of measuring, which lets it scroll to
  // items not rendered yet. GALLERY_ITEM_TOTAL_WIDTH therefore has to match the width plus right
  // margin in styles.inStrip. extraData tells the list that its rows also depend on the selection.
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={gallery}
      extraData={selected}
      keyExtractor={({ _id, url }) => _id ?? url}
      getItemLayout={(_data, index) => ({
        index,
        length: GALLERY_ITEM_TOTAL_WIDTH,
        offset: GALLERY_ITEM_TOTAL_WIDTH * index,
      })}
      renderItem={({ item, index }) => (
        <GalleryItem
          item={item}
          index={index}
          isSelected={item._id === selected?._id}
          onSelect={onSelect}
          style={styles.inStrip}
        />
      )}
      style={styles.strip}
    />
  );
}

/**
 * Renders all items at once, unlike the strip, and scrolls inside its box once the rows exceed the
 * maximum height.
 */
export const GalleryGrid = ({ gallery, selected, onSelect }: Props) => (
  <ScrollView style={styles.box} contentContainerStyle={styles.grid}>
    {gallery.map((item, index) => (
      <GalleryItem
        key={item._id}
        item={item}
        index={index}
        isSelected={item._id === selected?._id}
        onSelect={onSelect}
        style={styles.inGrid}
      />
    ))}
  </ScrollView>
);

interface ItemProps {
  item: HeroGalleryEntry;
  index: number;
  isSelected: boolean;
  onSelect: (entry: HeroGalleryEntry) => void;
  style: object;
}

function GalleryItem({ item, index, isSelected, onSelect, style }: ItemProps) {
  const { t } = useTranslation();
  // Looks at the type alone, so looping videos and animated covers get the play icon as well.
  // Videos show their still picture, or their own url if there is none.
  const isVideo = item.type === 'video';
  return (
    <PressableElement
      label={`${t(isVideo ? 'title.video' : 'title.image')} ${index + 1}`}
      accessibilityState={{ selected: isSelected }}
      onPress={() => onSelect(item)}
      style={[styles.item, style, isSelected && styles.selected]}
    >
      <Picture
        source={(isVideo && getStillPictureUrl(item)) || item.url}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isVideo && (
        <View style={styles.veil}>
          <Ionicons name="play-circle" size={24} color={palette.white} />
        </View>
      )}
    </PressableElement>
  );
}

/**
 * The 14 added to the strip's height makes room for its padding of 2 above and 12 below. flexGrow
 * 0 keeps the scroll views from taking up spare space.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: GALLERY_LIST_HEIGHT + 14, paddingTop: 2, paddingBottom: 12 },
  box: { flexGrow: 0, maxHeight: 400 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: {
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: palette.transparent,
    backgroundColor: palette.navy[425],
  },
  inStrip: { width: GALLERY_ITEM_WIDTH, height: GALLERY_LIST_HEIGHT, marginRight: GALLERY_ITEM_MARGIN },
  inGrid: { width: 80, height: 108 },
  selected: { borderColor: palette.blue[100] },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha[30],
  },
});
