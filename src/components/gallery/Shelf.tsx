/*
 * Joins a gallery's loaded items, the selection and an optional picker into one screen with a
 * grid, a bottom bar and a viewer. A press on a card is routed by mode: it returns a single pick,
 * toggles a selection, opens the screen of the item's work, or shows the item in the viewer. With
 * a picker present its rules decide what may be chosen; without one, a long press starts
 * selecting. The shelf and selection state belong to the caller, while this code holds just the
 * viewed item and which linked item was already opened.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { type Href, router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { FailedScene } from '@/components/kit/FailedScene';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { errorHaptic, impactHaptic, selectHaptic } from '@/helpers/device/touch/haptics';
import { askConfirmation, showMessage } from '@/services/ask';
import type { MediaRecord } from '@/types/media';
import { MediaCard } from './MediaCard';
import { MediaGrid } from './MediaGrid';
import { PickBar } from './PickBar';
import { objectionTo } from './picking';
import { type ShelfItem, stateOf } from './shelfItems';
import type { Picker } from './usePicker';
import type { Selection } from './useSelection';
import type { ShelfState } from './useShelf';
import { ShelfViewer } from './viewer/ShelfViewer';
import { WaysToNew } from './WaysToNew';

interface Props {
  shelf: ShelfState;
  selection: Selection;
  mediaType: 'image' | 'video';
  picker: Picker | null;
  onUpload: () => void;
  /** Returns the picked items to the screen that asked for them. */
  onPicked: (items: ShelfItem[]) => void;
  onDelete: (ids: readonly string[]) => Promise<boolean>;
  /** Called after an item's details or folder were changed. */
  onSaved: (item: MediaRecord) => void;
  header?: ReactNode;
  /** Selection bar for the user's own items. */
  bar: ReactNode;
}

/** A gallery's grid, for viewing, organizing, or picking items for another screen. */
export function Shelf(props: Props) {
  const { shelf, selection, mediaType, picker, onUpload, onPicked, onDelete, onSaved, header, bar } = props;
  const { t } = useTranslation();
  const { isRefreshing, pull } = usePullToRefresh(shelf.refresh);
  // The setter is also handed to the viewer as `onShow`, so the viewer can change the item shown
  // here.
  const [viewed, view] = useState<ShelfItem | null>(null);
  // The address may name an item, which opens once as soon as it is loaded.
  const { openMediaId } = useRouteParams<{ openMediaId?: string }>();
  // Remembers which id was opened rather than a flag, so closing the viewer does not reopen it,
  // yet a different id in the address still opens.
  const [openedId, setOpenedId] = useState<string>();
  const isAsked = !picker && openMediaId !== undefined && openMediaId !== openedId;
  const named = isAsked ? shelf.items.find(({ _id }) => _id === openMediaId) : undefined;
  // State is set during render on purpose: the next pass sees `openedId` equal to the address,
  // which ends the cycle. An item without a url is left pending until one arrives.
  if (named?.url) {
    setOpenedId(openMediaId);
    view(named);
  }
  const rules = picker?.rules;
  // A picker's rules take precedence; the selection's own switch matters only without a picker.
  const isSelecting = rules ? rules.isMany : selection.isOn;
  // A missing or zero `most` means no limit. With a limit of 3, the third pick makes this true.
  const isFull = Boolean(rules?.most && selection.picked.size >= rules.most);
  // When full, this is true for picked cards as well, but `press` still lets those be taken out.
  const isBarred = (item: ShelfItem) => Boolean(rules) && (isFull || objectionTo(item, rules!) !== null);

  async function pickOne(item: ShelfItem) {
    const question = { message: t('media.videoCoverReplaceConfirm'), confirmText: t('media.changeVideoCover') };
    // Only videos are confirmed, and declining returns nothing to the caller.
    if (rules?.asksFirst && item.type === 'video' && !(await askConfirmation(question))) return;
    onPicked([item]);
  }
  function press(item: ShelfItem) {
    // Items already picked skip these checks, so they can be deselected even when the limit is
    // reached.
    if (rules && !selection.has(item._id)) {
      const objection = objectionTo(item, rules);
      // An objection to the item itself is reported before the limit, since removing another pick
      // would not help.
      const refusal = objection ? t(objection) : isFull && t('gallery.error.maxSelectReached', { max: rules.most });
      if (refusal) {
        errorHaptic();
        return showMessage(refusal, 'warning');
      }
      // Single picking ends here and never touches the selection.
      if (!rules.isMany) return void pickOne(item);
    }
    if (isSelecting) {
      selectHaptic();
      return selection.toggle(item);
    }
    // Checked before the running state, so an item with work leads to its screen even while
    // running; a running item without work ignores the press.
    if (item.work) return router.push(item.work.screen as Href);
    if (stateOf(item) !== 'running') view(item);
  }
  function hold(item: ShelfItem) {
    impactHaptic('Medium');
    selection.start(item);
  }

  // Nothing loaded and nothing loading. The footer then shows either the error with a retry or the
  // empty scene, which offers ways to add media only to a picker.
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
              <FailedScene error={shelf.error} retry={shelf.retry} />
            ) : (
              <Empty>{picker && <WaysToNew mediaType={mediaType} picker={picker} onUpload={onUpload} />}</Empty>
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
            <PickBar
              count={selection.picked.size}
              most={rules.most}
              onClear={selection.clear}
              onConfirm={() => onPicked([...selection.picked.values()])}
            />
          )
        : bar}
      {viewed && <ShelfViewer shelf={shelf} item={viewed} onShow={view} onDelete={onDelete} onSaved={onSaved} />}
    </View>
  );
}

function Empty({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const text = `${t('gallery.empty.noMedia')}\n${t('gallery.empty.uploadMedia')}`;
  return (
    <EmptyScene isLarge={isWideLayout} picture={curious} text={text}>
      {children}
    </EmptyScene>
  );
}

const styles = StyleSheet.create({
  shelf: { flex: 1 },
});
