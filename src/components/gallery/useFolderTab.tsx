/*
 * Supplies the folder tab's content, header buttons and create dialog. The tab switches between
 * the normal folder list and an ordering mode, and the same button enters that mode and saves on
 * leaving it. Creating a folder or saving an order reloads the shared list.
 */
import { type ReactElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { IconButton } from '@/components/kit/IconButton';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import type { Gallery, MediaType } from '@/types/media';
import { FolderOrderList } from './FolderOrderList';
import { Folders } from './Folders';
import { GalleryModal } from './GalleryModal';
import { createGallery, saveFolderOrder } from './galleryRequests';
import type { FolderList } from './useFolders';
import type { MediaPicker } from './useMediaPicker';

interface Options {
  mediaType: MediaType;
  folders: FolderList;
  picker: Pick<MediaPicker, 'params'> | null;
  onDeleted: () => void;
}

export function useFolderTab({ mediaType, folders, picker, onDeleted }: Options) {
  const { t } = useTranslation();
  const [isNaming, setNaming] = useState(false);
  // Three states: null is the normal list, `{ folders: null }` is ordering with nothing moved yet,
  // and `{ folders: [...] }` holds an order that isn't saved.
  const [order, setOrder] = useState<{ folders: readonly Gallery[] | null } | null>(null);
  const isMoved = Boolean(order?.folders);
  useConfirmUnsavedLeave(isMoved);
  // The back button leaves ordering mode directly only while nothing was moved; after a move, the
  // unsaved-changes hook above is active instead.
  useAndroidHardwareBack(order !== null && !isMoved, () => setOrder(null));
  async function reorder() {
    // If saving fails, the new order stays on screen, so that the user can retry.
    if (order?.folders && !(await saveFolderOrder(order.folders))) return;
    if (order?.folders) void folders.refresh();
    // Without a move nothing is sent, and the press just toggles the mode.
    setOrder(order ? null : { folders: null });
  }
  return {
    isOrdering: order !== null,
    buttons: (
      <>
        <IconButton
          icon={order ? 'checkmark' : 'swap-vertical'}
          label={t(order ? 'common.done' : 'gallery.reorder')}
          onPress={reorder}
        />
        {!order && <IconButton icon="add" label={t('gallery.modal.createTitle')} onPress={() => setNaming(true)} />}
      </>
    ),
    page: (header: ReactElement) =>
      order ? (
        <FolderOrderList mediaType={mediaType} order={order.folders} onOrder={next => setOrder({ folders: next })} />
      ) : (
        <Folders folders={folders} mediaType={mediaType} picker={picker} header={header} onDeleted={onDeleted} />
      ),
    dialog: isNaming && (
      <GalleryModal
        onClose={() => setNaming(false)}
        onSubmit={async words => {
          const created = await createGallery(words, mediaType);
          if (created) void folders.refresh();
          return created !== null;
        }}
      />
    ),
  };
}
