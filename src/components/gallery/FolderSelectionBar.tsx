import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MediaType } from '@/types/media';
import { deleteSelected, moveMedia } from './galleryCalls';
import { MoveMediaModal } from './MoveMediaModal';
import { SelectionBar } from './SelectionBar';

interface Props {
  mediaType: MediaType;
  galleryId: string;
  /** What is selected. */
  ids: readonly string[];
  /** They lie here no more. */
  onGone: (ids: readonly string[]) => void;
}

/** Takes what is selected out of a folder, to another or for good. */
export function FolderSelectionBar({ mediaType, galleryId, ids, onGone }: Props) {
  const { t } = useTranslation();
  const [isMoving, setMoving] = useState(false);
  if (!ids.length) return null;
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
          onPress: async () => void take(await deleteSelected(ids)),
        }}
      />
      {isMoving && (
        <MoveMediaModal
          mediaType={mediaType}
          count={ids.length}
          fromId={galleryId}
          onMove={async target => take(await moveMedia(ids, target))}
          onClose={() => setMoving(false)}
        />
      )}
    </>
  );
}
