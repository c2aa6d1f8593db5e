/*
 * Shows the gallery of one chat: cards for its characters, illustrations and backgrounds, together
 * with pictures generated in the chat. Two sources are passed in, a collection loaded as a whole
 * and a paged list of creations, and the chosen filter decides which of their cards appear. The
 * cards are built on each render as a list whose length also decides whether the empty message
 * shows. The measured width sets the tile size, scrolling near the end loads more creations, and a
 * pressed tile opens in a modal that can edit and delete creations only.
 */
import nothing from '@assets/vesk/renvi/renvi_curiosity.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type NativeScrollEvent, ScrollView, StyleSheet, Text, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { IconButton } from '@/components/kit/IconButton';
import { ListFooter, ListLoadError } from '@/components/kit/lists/ListFooter';
import type { usePagedList } from '@/components/kit/lists/usePagedList';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import type { useServerRecord } from '@/components/kit/useServerRecord';
import { ImageModal } from '@/components/storyMedia/ImageModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ChatGalleryCollection, CollectionSection } from '@/types/gallery';
import type { MediaRecord } from '@/types/media';
import { useBannerScrollHandler } from '../useCollapsingBanner';
import {
  CardSkeleton,
  COLLECTION_CARD_PADDING,
  CollectionCard,
  CollectionProgressBar,
  TILE_GAP,
  TileGrid,
} from './CollectionCard';
import { GalleryFilters } from './GalleryFilters';
import { filterGallerySection, type GalleryFilter, STORY_MEDIA_FILTER_PARAMS } from './galleryRules';

interface Props {
  chatId: string;
  filter: GalleryFilter;
  onChangeFilter: (filter: GalleryFilter) => void;
  collection: ReturnType<typeof useServerRecord<ChatGalleryCollection>>;
  creations: ReturnType<typeof usePagedList<MediaRecord>>;
  onDeleteCreation: (media: MediaRecord) => Promise<void>;
  onEditCreation: (media: MediaRecord, prompt: string) => Promise<MediaRecord | undefined>;
}

const IN_A_ROW = 4;
/**
 * Distance from the end, in layout units, at which the next page is requested, so that it can
 * arrive before the user reaches the bottom.
 */
const NEAR_END = 600;

/**
 * True once the lower edge of the viewport is within that distance. With 3000 of content and a
 * viewport of 800, an offset of 1601 counts (2401 > 2400) and 1600 does not.
 */
const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height > contentSize.height - NEAR_END;

export function GalleryCollection({ filter, onChangeFilter, collection, creations, chatId, ...props }: Props) {
  const { t } = useTranslation();
  const [isGeneratedOnly, setGeneratedOnly] = useState(false);
  // The opened picture and its source. The source is stored because creations and collection
  // pictures share the MediaRecord type, and only creations get the edit and delete handlers.
  const [open, setOpen] = useState<{ media: MediaRecord; isCreation: boolean } | null>(null);
  const [width, setWidth] = useState(0);
  // Takes off the card's padding, 2 for its left and right borders, and the gaps between tiles. A
  // scroll view 390 wide stores 366 in width; 366 - 24 - 2 - 18 = 322, and a quarter of that
  // rounds down to 80. Rounding up would push the fourth tile onto the next row. Before the first
  // layout width is 0 and the result negative, so the cards wait for width > 0.
  const tileWidth = Math.floor((width - 2 * COLLECTION_CARD_PADDING - 2 - (IN_A_ROW - 1) * TILE_GAP) / IN_A_ROW);
  const { value, isLoading, error, reload } = collection;
  // May be undefined, so the scroll handler calls it optionally.
  const foldBanner = useBannerScrollHandler();
  const shows = (...filters: GalleryFilter[]) => filters.includes(filter);
  const openOwn = (media: MediaRecord) => setOpen({ media, isCreation: false });

  // Builds the card of a character or of the storyline, or null if the filter leaves nothing of
  // the section. The edit button is left out for the storyline, which is recognised by being the
  // same object as value.storyline, so pass the section itself and not a copy.
  const sectionCard = (section: CollectionSection, title: string | undefined, picture: ReactNode) => {
    const view = filterGallerySection(section, filter, isGeneratedOnly);
    if (!view) return null;
    // A group gets a heading only if the section shows several groups and it is not the 'regular'
    // one. A card with a single group therefore has just its own title.
    return (
      <CollectionCard
        key={section._id}
        picture={picture}
        title={title}
        line={t('chatSettings.gallery.imageCount', { count: view.count })}
        found={{ count: view.collected, total: view.total }}
        action={section !== value?.storyline && <EditButton chatId={chatId} section={section} />}
      >
        {view.groups.map(({ group, media, locked }) => (
          <TileGrid
            key={group}
            heading={view.groups.length > 1 && group !== 'regular' ? t(HEADINGS[group]) : undefined}
            media={media}
            locked={locked}
            hint={t(
              group === 'illustration'
                ? 'chatSettings.gallery.lockedIllustrationHint'
                : 'editCharacter.lockedImageHint',
            )}
            unlockedIds={section.unlockedMediaIds}
            tileWidth={tileWidth}
            onOpen={openOwn}
          />
        ))}
      </CollectionCard>
    );
  };

  // Until the collection has loaded, total is 0, and that keeps the illustrations card out of the
  // list.
  const { items = [], lockedCount = 0, total = 0 } = value?.illustrations ?? {};
  // The array order is the order on screen. Conditions that fail leave false, null or undefined
  // behind, and the final filter removes them, because cards.length must count real cards for the
  // empty message to work. The generated-only switch hides the illustrations card and is passed on
  // for sections, but does not affect the creations. The illustrations card passes no found, so it
  // has its own bar and no pill.
  const cards = [
    ...(shows('all', 'foreground', 'background', 'appearance', 'illustration') ? (value?.characters ?? []) : []).map(
      section => sectionCard(section, section.name || section.title, <Face url={section.cover?.url} />),
    ),
    shows('all', 'illustration') && !isGeneratedOnly && total > 0 && (
      <CollectionCard
        key="illustrations"
        picture={<MaterialCommunityIcons name="image-frame" size={22} color={palette.blue[100]} />}
        title={t('chatSettings.gallery.segIllustrations')}
        line={t('chatSettings.gallery.discoveredCount', { found: items.length, total })}
      >
        <CollectionProgressBar count={items.length} total={total} />
        <TileGrid
          media={items}
          locked={lockedCount}
          hint={t('chatSettings.gallery.lockedIllustrationHint')}
          unlockedIds={items.map(({ _id }) => _id)}
          tileWidth={tileWidth}
          onOpen={openOwn}
        />
      </CollectionCard>
    ),
    STORY_MEDIA_FILTER_PARAMS[filter] && creations.loading === 'first' && (
      <CardSkeleton key="creations" tileWidth={tileWidth} />
    ),
    STORY_MEDIA_FILTER_PARAMS[filter] && creations.items.length > 0 && (
      <CollectionCard
        key="creations"
        picture={<Ionicons name="sparkles" size={20} color={palette.pink[250]} />}
        title={t('chatSettings.gallery.generatedInChat')}
        line={t('chatSettings.gallery.imageCount', { count: creations.total || creations.items.length })}
      >
        <TileGrid
          media={creations.items.map(one => ({ ...one, generated: true }))}
          tileWidth={tileWidth}
          onOpen={media => setOpen({ media, isCreation: true })}
        />
        <ListFooter list={creations} />
      </CollectionCard>
    ),
    value?.storyline &&
      shows('all', 'background') &&
      sectionCard(
        value.storyline,
        t('chatSettings.gallery.backgrounds'),
        <MaterialIcons name="landscape" size={24} color={palette.blue[100]} />,
      ),
  ].filter(Boolean);

  const totals = value?.totals;
  // One error is shown at a time, and that of the collection comes first. A creations error counts
  // here only while no creations are loaded; afterwards the list is left to the ListFooter in its
  // card.
  const failed = error ? { error, retry: reload } : creations.error && !creations.items.length ? creations : null;
  return (
    <ScrollView
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 2 * COLLECTION_CARD_PADDING)}
      scrollEventThrottle={120}
      onScroll={event => {
        foldBanner?.(event);
        // Filters without an entry in STORY_MEDIA_FILTER_PARAMS show no creations, so they must
        // not load more. Several scroll events in a row can reach this call while the user stays
        // near the end.
        if (STORY_MEDIA_FILTER_PARAMS[filter] && isNearEnd(event.nativeEvent)) void creations.loadMore();
      }}
      contentContainerStyle={styles.tab}
    >
      <GalleryFilters
        filter={filter}
        onChangeFilter={onChangeFilter}
        counts={value?.counts}
        isGeneratedOnly={isGeneratedOnly}
        onGeneratedOnly={setGeneratedOnly}
      />
      {totals !== undefined && Boolean(totals.total) && (
        <View style={styles.progress}>
          <Text style={styles.progressText}>{t('chatSettings.gallery.collectionProgress', { ...totals })}</Text>
          <CollectionProgressBar count={totals.collected ?? 0} total={totals.total ?? 0} />
        </View>
      )}
      {failed && <ListLoadError error={failed.error} retry={failed.retry} />}
      {isLoading && !value ? (
        <>
          <CardSkeleton tileWidth={tileWidth} />
          <CardSkeleton tileWidth={tileWidth} />
        </>
      ) : (
        width > 0 && cards
      )}
      {!isLoading && !cards.length && !failed && (
        <EmptyListMessage picture={nothing} text={`${t('storyMedia.empty')}\n${t('chatSettings.gallery.emptyHint')}`} />
      )}
      {open && (
        <ImageModal
          key={open.media._id}
          item={open.media}
          onClose={() => setOpen(null)}
          onDelete={
            open.isCreation
              ? media => {
                  // Closes the modal before the deletion starts, so it does not stay open on a
                  // picture that is being removed.
                  setOpen(null);
                  return props.onDeleteCreation(media);
                }
              : undefined
          }
          onEdit={
            open.isCreation
              ? async (media, prompt) => {
                  const edited = await props.onEditCreation(media, prompt);
                  // The updater form matters because the edit takes time: if the modal was closed
                  // meanwhile, now is null and stays null, so it does not reopen. Fields of the
                  // edited record replace the old ones, and generated is set last so that it holds
                  // whatever the answer contains. A new _id changes the modal's key and remounts
                  // it.
                  if (edited) setOpen(now => now && { ...now, media: { ...now.media, ...edited, generated: true } });
                  // Tells the modal whether the edit produced a picture; an undefined result
                  // becomes false.
                  return Boolean(edited);
                }
              : undefined
          }
        />
      )}
    </ScrollView>
  );
}

function EditButton({ chatId, section: { _id, kind = 'character' } }: { chatId: string; section: CollectionSection }) {
  const { t } = useTranslation();
  // The edit page gets one of three types. A missing or different kind falls back to 'character',
  // while the section's _id is sent as _characterId for each type.
  const type = kind === 'player' || kind === 'story' ? kind : 'character';
  const open = () =>
    router.push({
      pathname: '/chats/[_chatId]/edit-character',
      params: { _chatId: chatId, _characterId: _id, type },
    });
  return <IconButton icon="create-outline" label={t('chatSettings.main.editCharacter')} onPress={open} />;
}

const HEADINGS = {
  regular: 'common.character',
  appearance: 'editCharacter.loadout',
  background: 'chatSettings.gallery.backgrounds',
  illustration: 'chatSettings.gallery.segIllustrations',
} as const;

/**
 * A section without a cover shows a person icon instead. CollectionCard supplies the 40 by 40
 * frame that clips the picture.
 */
const Face = ({ url }: { url?: string }) =>
  url ? (
    <Picture source={{ uri: url }} contentFit="cover" contentPosition={CROP_POSITION_FOR_FACES} style={styles.face} />
  ) : (
    <Ionicons name="person" size={20} color={palette.blue[100]} />
  );

/**
 * The horizontal padding of tab is what onLayout subtracts from the measured width. If it changes
 * here alone, the tiles no longer fit four to a row or leave a space.
 */
const styles = StyleSheet.create({
  tab: { gap: 12, padding: COLLECTION_CARD_PADDING, paddingBottom: 48 },
  progress: { gap: 8 },
  progressText: { ...TEXT_SIZES[14], color: palette.goldenrod, fontFamily: 'Roboto-Medium' },
  face: { width: '100%', height: '100%' },
});
