/*
 * Draws a grid of media with its empty, error and loading states and decides what a tap means. A
 * tap can pick an item, toggle it in the selection, open the screen of its work or show it in the
 * viewer, in that order of precedence. The list and the selection come from the parent, as do the
 * callbacks for picking, deleting and saving; the viewed item and the one opened from the URL are
 * remembered here.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type Href, router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { playErrorHaptic, playImpactHaptic, playSelectionHaptic } from '@/helpers/device/touch/haptics';
import { askConfirmation, showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import { ConfirmPickedBar } from './ConfirmPickedBar';
import { type GalleryItem, getMediaGenerationState } from './galleryItemList';
import { MediaCard } from './MediaCard';
import { MediaGrid } from './MediaGrid';
import { findMediaPickProblem } from './mediaPicking';
import { NewMediaButtons } from './NewMediaButtons';
import type { GalleryItemsState } from './useGalleryItems';
import type { Selection } from './useGallerySelection';
import type { MediaPicker } from './useMediaPicker';
import { GalleryItemViewer } from './viewer/GalleryItemViewer';

interface Props {
  shelf: GalleryItemsState;
  selection: Selection;
  mediaType: 'image' | 'video';
  picker: MediaPicker | null;
  onUpload: () => void;
  onPicked: (items: GalleryItem[]) => void;
  /**
   * Resolves to whether the items were deleted.
   */
  onDelete: (ids: readonly string[]) => Promise<boolean>;
  onSaved: (item: MediaRecord) => void;
  header?: ReactNode;
  /** Selection bar for the user's own items. */
  bar: ReactNode;
}

export function GalleryItems(props: Props) {
  const { shelf, selection, mediaType, picker, onUpload, onPicked, onDelete, onSaved, header, bar } = props;
  const { t } = useTranslation();
  const { isRefreshing, pull } = usePullToRefresh(shelf.refresh);
  const [viewed, view] = useState<GalleryItem | null>(null);
  // The URL may name an item, which opens once as soon as it is loaded.
  const { openMediaId } = useRouteParams<{ openMediaId?: string }>();
  // Remembers which URL item has been opened, so closing the viewer doesn't bring it back.
  const [openedId, setOpenedId] = useState<string>();
  const isAsked = !picker && openMediaId !== undefined && openMediaId !== openedId;
  const named = isAsked ? shelf.items.find(({ _id }) => _id === openMediaId) : undefined;
  // State is set during rendering, which React answers by rendering again at once; openedId then
  // equals openMediaId, so the condition no longer holds. An item without a url is left until it
  // has one.
  if (named?.url) {
    setOpenedId(openMediaId);
    view(named);
  }
  const rules = picker?.rules;
  const isSelecting = rules ? rules.isMany : selection.isOn;
  // A missing or zero limit means no limit. With most = 3, the third picked item makes this true.
  const isFull = Boolean(rules?.most && selection.picked.size >= rules.most);
  // Once the limit is reached this is true for picked items too; the card veils only those that
  // aren't selected.
  const isBarred = (item: GalleryItem) => Boolean(rules) && (isFull || findMediaPickProblem(item, rules!) !== null);

  // Single picks skip the selection and go straight to the parent. The question is only for videos
  // under rules that ask first, and declining it picks nothing.
  async function pickOne(item: GalleryItem) {
    const question = { message: t('media.videoCoverReplaceConfirm'), confirmText: t('media.changeVideoCover') };
    if (rules?.asksFirst && item.type === 'video' && !(await askConfirmation(question))) return;
    onPicked([item]);
  }
  function press(item: GalleryItem) {
    // Selected items skip these checks, so they can be unpicked even when the limit is reached.
    if (rules && !selection.has(item._id)) {
      const objection = findMediaPickProblem(item, rules);
      // A problem with the item itself is reported ahead of the limit.
      const refusal = objection ? t(objection) : isFull && t('gallery.error.maxSelectReached', { max: rules.most });
      if (refusal) {
        playErrorHaptic();
        return showMessage(refusal, 'warning');
      }
      if (!rules.isMany) return void pickOne(item);
    }
    if (isSelecting) {
      playSelectionHaptic();
      return selection.toggle(item);
    }
    if (item.work) return router.push(item.work.screen as Href);
    // A running item without a work screen does nothing on a tap, while a failed one still opens
    // in the viewer.
    if (getMediaGenerationState(item) !== 'running') view(item);
  }
  // Begins selecting with this item already chosen. The cards don't get this handler while
  // picking.
  function hold(item: GalleryItem) {
    playImpactHaptic('Medium');
    selection.start(item);
  }

  // Stays false during loading, so the empty message doesn't show before the first answer. With no
  // items, an error takes the place of that message; with items on screen, the list footer is
  // drawn instead.
  const isEmpty = !shelf.items.length && !shelf.loading;
  return (
    <View style={styles.shelf}>
      <MediaGrid
        items={shelf.items}
        isWaiting={shelf.loading === 'first' && !shelf.items.length}
        renderCard={(item, size) => (
          <MediaCard
            item={item}
            {...size}
            onPress={press}
            onLongPress={picker ? undefined : hold}
            isSelecting={isSelecting}
            isSelected={selection.has(item._id)}
            isBarred={isBarred(item)}
          />
        )}
        header={header}
        footer={
          isEmpty ? (
            shelf.error ? (
              <LoadErrorMessage error={shelf.error} retry={shelf.retry} />
            ) : (
              <Empty>{picker && <NewMediaButtons mediaType={mediaType} picker={picker} onUpload={onUpload} />}</Empty>
            )
          ) : (
            <ListFooter list={shelf} />
          )
        }
        refreshing={isRefreshing}
        onRefresh={pull}
        onEndReached={shelf.loadMore}
      />
      {picker
        ? rules?.isMany && (
            <ConfirmPickedBar
              count={selection.picked.size}
              most={rules.most}
              onClear={selection.clear}
              onConfirm={() => onPicked([...selection.picked.values()])}
            />
          )
        : bar}
      {viewed && <GalleryItemViewer shelf={shelf} item={viewed} onShow={view} onDelete={onDelete} onSaved={onSaved} />}
    </View>
  );
}

function Empty({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const text = `${t('gallery.empty.noMedia')}\n${t('gallery.empty.uploadMedia')}`;
  return (
    <EmptyListMessage isLarge={isWideLayout} picture={curious} text={text}>
      {children}
    </EmptyListMessage>
  );
}

const styles = StyleSheet.create({
  shelf: { flex: 1 },
});
