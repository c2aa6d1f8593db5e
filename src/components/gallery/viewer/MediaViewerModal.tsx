/*
 * Shows one media item full screen, with its tools, its details panel and the dialogs for editing
 * and reporting. The parent owns the choice of item: arrows and swipes only call `onShow` with a
 * neighbour, and the view moves on when a new `item` comes in. What the tools offer follows from
 * the item itself (video, failed, has a URL, has an id, owned by the user) and from which
 * callbacks the parent passes. A source item opened from the details panel appears in a second
 * viewer, which loads its own record and can in turn open a further source.
 */
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AiGeneratedBadge } from '@/components/kit/look/AiGeneratedBadge';
import {
  MediaViewerButton,
  MediaViewerFooter,
  MediaViewerFrame,
  useMediaViewerSize,
} from '@/components/kit/modal/MediaViewerFrame';
import { StyledText } from '@/components/kit/StyledText';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { Portal } from '@/components/layout/Portal';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { palette } from '@/constants/palette';
import { playImpactHaptic } from '@/helpers/device/touch/haptics';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import { getMediaGenerationState } from '../galleryItemList';
import { EditMediaInfoModal } from './EditMediaInfoModal';
import { InfoPanel } from './InfoPanel';
import { MediaPage } from './MediaPage';
import { isGeneratedMedia, isOwn, isVideoMedia } from './mediaDetails';
import { RenderFinalVideoButton } from './RenderFinalVideoButton';
import { SwipeableMediaPages } from './SwipeableMediaPages';
import { useExportMedia } from './useExportMedia';
import { useStarredMedia } from './useStarredMedia';

interface MediaViewerProps {
  /**
   * The parent replaces this in answer to `onShow`; the viewer keeps no copy of it.
   */
  item: MediaRecord;
  /** Items that the user can browse, including `item`; by default only `item`. */
  items?: readonly MediaRecord[];
  /**
   * Without it the arrows get no target and a finished swipe changes nothing.
   */
  onShow?: (item: MediaRecord) => void;
  /**
   * Also called before the viewer leaves for another page and once a final render has been
   * submitted.
   */
  onClose: () => void;
  /** Deletes the item and reports the result to the user. */
  onDelete?: (item: MediaRecord) => Promise<unknown>;
  /** Receives the saved item; without it the details can't be edited. */
  onSaved?: (item: MediaRecord) => void;
  /**
   * Called only after the server has accepted the change.
   */
  onStarChange?: (id: string, starred: boolean) => void;
  /**
   * Receives the draft and the id of the video that is being made from it, just before `onClose`.
   */
  onFinalRender?: (draft: MediaRecord, finalId: string) => void;
  /** Offers links to the pages for editing pictures. */
  canRework?: boolean;
  /** Also allows reporting media that was not generated. */
  isReportable?: boolean;
}

/**
 * The state lives in `Viewer`, inside the portal, so it begins anew each time the parent mounts
 * this component.
 */
export const MediaViewerModal = (props: MediaViewerProps) => (
  <Portal layer="sheet">
    <Viewer {...props} />
  </Portal>
);

/**
 * The omitted props have no place here: this viewer shows a single record, and saved details go to
 * its own loaded copy instead of to the parent.
 */
interface StoredProps extends Omit<MediaViewerProps, 'items' | 'onShow' | 'onSaved'> {
  /**
   * Off by default, which leaves `onSaved` undefined and so removes the edit action from the
   * details panel.
   */
  canEditInfo?: boolean;
}

/**
 * Shows the given item at once and lays the loaded record over it when that arrives, so a caller
 * may pass a partial record.
 */
export function StoredMediaViewer({ item, canEditInfo = false, ...props }: StoredProps) {
  const { _id } = item;
  // An item without an id has nothing to load and stays as it was given.
  const { value, setValue } = useServerRecord({
    key: _id,
    enabled: Boolean(_id),
    // A response without `media` gives undefined, which leaves the given item unchanged when the
    // two are merged.
    load: async () => (await api.get<{ media?: MediaRecord }>(`media/${_id}`)).data?.media,
  });
  // The order of the spreads matters: loaded fields win over given ones, and spreading an
  // undefined `value` adds nothing.
  return <MediaViewerModal {...props} item={{ ...item, ...value }} onSaved={canEditInfo ? setValue : undefined} />;
}

/**
 * `hasInfo` is kept while the item changes, so an open details panel stays open from page to page,
 * but the panel itself is keyed by item id and starts afresh for each one. The back action first
 * closes that panel and only then the viewer. The viewer for a source item gets no `onDelete` and
 * no `canEditInfo`, so it offers neither deleting nor editing.
 */
function Viewer({
  item,
  items = [item],
  onShow,
  onClose,
  onDelete,
  onSaved,
  onStarChange,
  onFinalRender,
  canRework = false,
  isReportable = false,
}: MediaViewerProps) {
  const { t } = useTranslation();
  const { width, isInset } = useMediaViewerSize();
  const insets = useSafeAreaInsets();
  // Undefined for signed-out users, for whom `isOwn` is false; that hides the star and the final
  // render.
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const stars = useStarredMedia(onStarChange);
  const keep = useExportMedia();
  // One value for both dialogs, so they can't be open together.
  const [open, setOpen] = useState<'report' | 'edit' | null>(null);
  const [hasInfo, setInfo] = useState(false);
  // Holds an id instead of a flag, so the delete button is busy only on the item being deleted,
  // not on a neighbour that the user turns to meanwhile.
  const [deletedId, setDeletedId] = useState<string | null>(null);
  const [source, setSource] = useState<MediaRecord | null>(null);

  // Items are matched by id, since `item` may be another object than its entry in the list.
  // `items` must contain it: the index also sets the position of the pages.
  const index = items.findIndex(({ _id }) => _id === item._id);
  // Returns a handler, or null when there is nowhere to go. With three items and index 2, `go(1)`
  // reads `items[3]`, which is undefined, so there is no next item.
  const go = (by: number) => {
    const to = onShow && items[index + by];
    return to ? () => onShow(to) : null;
  };
  const isVideo = isVideoMedia(item);
  const isFailed = getMediaGenerationState(item) === 'failed';
  // Failed or unfinished items may have no URL; downloading, copying the link and reworking depend
  // on it.
  const isThere = Boolean(item.url);
  // Starring, reporting and final rendering refer to the media by id, so a URL alone is not enough
  // for them.
  const isStored = isThere && Boolean(item._id);
  const isMine = isOwn(item, userId);
  const name = item.description || t(isVideo ? 'title.video' : 'title.image');

  // `item` is the one shown when the button was pressed, so the same item is deleted even if
  // another comes into view while the question is open. The busy mark is set only after the user
  // agrees.
  async function askToDelete() {
    playImpactHaptic('Medium');
    if (!(await askConfirmation({ message: t('mediaViewer.deleteConfirmation') }))) return;
    setDeletedId(item._id);
    await onDelete?.(item);
    setDeletedId(null);
  }
  // Closes the viewer first, because it is drawn through a portal and not as part of the page
  // being left. The target page receives the item as `mediaId`.
  function leaveFor(pathname: string) {
    onClose();
    router.push({ pathname, params: { mediaId: item._id } } as Href);
  }
  return (
    <>
      <MediaViewerFrame
        label={name}
        onClose={onClose}
        onBack={() => (hasInfo ? setInfo(false) : onClose())}
        previous={go(-1)}
        next={go(1)}
      >
        <SwipeableMediaPages label={name} items={items} index={index} width={width} onTurn={one => onShow?.(one)}>
          {(one, isShown) => <MediaPage item={one} isShown={isShown} />}
        </SwipeableMediaPages>

        <View style={[styles.head, { paddingTop: isInset ? 12 : insets.top + 8 }]}>
          <View style={styles.bar}>
            {onDelete ? (
              <MediaViewerButton
                icon="trash"
                label={t('common.delete')}
                isBusy={deletedId === item._id}
                onPress={askToDelete}
                style={styles.delete}
              />
            ) : (
              <View />
            )}
            <MediaViewerButton icon="close" label={t('common.close')} onPress={onClose} />
          </View>
          {!isFailed && isGeneratedMedia(item) && <AiGeneratedBadge style={styles.badge} />}
        </View>

        <MediaViewerFooter>
          {item.missing && (
            <StyledText size="note">{t('videoGeneration.missing', { things: item.missing.join(', ') })}</StyledText>
          )}
          <View style={styles.tools}>
            {canRework && !isVideo && isThere && (
              <>
                <MediaViewerButton
                  icon="sparkles"
                  label={t('gallery.edit')}
                  onPress={() => leaveFor('/creation/edit-image')}
                />
                <MediaViewerButton
                  icon="cut"
                  label={t('gallery.remove')}
                  onPress={() => leaveFor('/creation/remove-background')}
                />
              </>
            )}
            {isThere && (
              <>
                <MediaViewerButton
                  icon="arrow-down"
                  label={t('common.download')}
                  isBusy={keep.busyId === item._id}
                  onPress={() => keep.download(item)}
                  style={keep.busyId !== item._id && styles.download}
                />
                <MediaViewerButton
                  icon="link"
                  label={t('common.copyLink')}
                  onPress={() => keep.copy(item.url!, t('mediaViewer.link'))}
                />
              </>
            )}
            {isMine && isStored && !item.streaming && (
              <MediaViewerButton
                icon={stars.isStarred(item) ? 'star' : 'star-outline'}
                label={t(`mediaViewer.${stars.isStarred(item) ? 'unstar' : 'star'}`)}
                color={stars.isStarred(item) ? palette.goldenrod : palette.white}
                onPress={() => stars.toggle(item)}
              />
            )}
            {isStored && (isReportable || isGeneratedMedia(item)) && (
              <MediaViewerButton
                icon="flag-outline"
                label={t('dropdownMenu.report')}
                onPress={() => setOpen('report')}
              />
            )}
            {isVideo && isMine && isStored && !item.streaming && (
              <RenderFinalVideoButton
                key={item._id}
                draft={item}
                onBegun={finalId => {
                  // The parent learns the new id while the viewer is still open; closing may
                  // unmount this component.
                  onFinalRender?.(item, finalId);
                  onClose();
                }}
              />
            )}
            <View style={styles.gap} />
            <MediaViewerButton
              icon={hasInfo ? 'chevron-down' : 'chevron-up'}
              label={t(`storyMedia.${hasInfo ? 'hideInfo' : 'showInfo'}`)}
              isOn={hasInfo}
              onPress={() => setInfo(!hasInfo)}
            />
          </View>
          {hasInfo && (
            <InfoPanel
              key={item._id}
              item={item}
              isFailed={isFailed}
              onCopy={keep.copy}
              onEdit={onSaved && !isFailed ? () => setOpen('edit') : undefined}
              onLeave={onClose}
              onOpenSource={setSource}
            />
          )}
        </MediaViewerFooter>
      </MediaViewerFrame>
      {source && <StoredMediaViewer key={source._id || source.url} item={source} onClose={() => setSource(null)} />}
      {open === 'edit' && (
        <EditMediaInfoModal item={item} onSaved={record => onSaved?.(record)} onClose={() => setOpen(null)} />
      )}
      <AiContentReportModal
        visible={open === 'report'}
        mediaId={item._id}
        onRemove={onDelete && isMine ? () => onDelete(item) : undefined}
        onClose={() => setOpen(null)}
      />
    </>
  );
}

/**
 * The head lies over the pages, so its containers use `box-none`: buttons take touches, while the
 * space between them lets swipes through to the pager. The gap in the toolbar takes no touches at
 * all.
 */
const styles = StyleSheet.create({
  head: { position: 'absolute', top: 0, left: 0, right: 0, gap: 10, paddingHorizontal: 12, pointerEvents: 'box-none' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'box-none' },
  badge: { position: 'relative', left: 0, bottom: 0, alignSelf: 'flex-start' },
  delete: { backgroundColor: palette.deepRedAlpha[100] },
  tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, pointerEvents: 'box-none' },
  download: { backgroundColor: palette.blue[375] },
  gap: { flex: 1, pointerEvents: 'none' },
});
