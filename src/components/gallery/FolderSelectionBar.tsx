/*
 * Offers moving or deleting the selected items of one folder. Both requests end in the same step,
 * which reports the ids to the parent only when the request succeeded, so the parent can take them
 * off its list.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MediaType } from '@/types/media';
import { deleteSelectedMedia, moveMediaToFolder } from './galleryRequests';
import { MoveMediaModal } from './MoveMediaModal';
import { SelectionBar } from './SelectionBar';

interface Props {
  mediaType: MediaType;
  galleryId: string;
  ids: readonly string[];
  /** Receives the ids that are no longer in the folder. */
  onGone: (ids: readonly string[]) => void;
}

export function FolderSelectionBar({ mediaType, galleryId, ids, onGone }: Props) {
  const { t } = useTranslation();
  const [isMoving, setMoving] = useState(false);
  // Sits below the hooks, since React needs the same hook calls on every render.
  if (!ids.length) return null;
  // Passes the outcome through, so the move dialog learns whether its request succeeded; after a
  // failure the ids are not reported.
  const take = (isDone: boolean) => {
    if (isDone) onGone(ids);
    return isDone;
  };
  return (
    <>
      <SelectionBar
        text={t('gallery.selection.count', { count: ids.length })}
        start={{ icon: 'folder-open', label: t('gallery.confirmMove'), onPress: () => setMoving(true) }}
        end={{
          icon: 'trash',
          label: t('gallery.deleteSelected'),
          onPress: async () => void take(await deleteSelectedMedia(ids)),
        }}
      />
      {isMoving && (
        <MoveMediaModal
          mediaType={mediaType}
          count={ids.length}
          fromId={galleryId}
          onMove={async target => take(await moveMediaToFolder(ids, target))}
          onClose={() => setMoving(false)}
        />
      )}
    </>
  );
}
