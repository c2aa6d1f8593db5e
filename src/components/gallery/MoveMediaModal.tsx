/*
 * Lets the user pick a destination folder for a number of media items and passes the choice to the
 * caller's move function. Folders of the given media type are loaded from the server, the source
 * folder is left out, and a folder created from here joins the list and becomes the selection. The
 * sheet closes itself only after a successful move.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ChoiceSheet } from '@/components/kit/form/ChoiceSheet';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import type { Gallery, MediaType } from '@/types/media';
import { getFolderDisplayName } from './FolderRow';
import { useCreateFolderDialog } from './useCreateFolderDialog';

interface Props {
  mediaType: MediaType;
  count: number;
  fromId: string;
  /** Returns whether moving succeeded; otherwise the dialog stays open. */
  onMove: (galleryId: string) => Promise<boolean>;
  onClose: () => void;
}

const TITLES: Record<MediaType, string> = {
  image: 'gallery.movePhotos',
  video: 'gallery.moveVideos',
  music: 'music.moveTracks',
};

export function MoveMediaModal({ mediaType, count, fromId, onMove, onClose }: Props) {
  const { t } = useTranslation();
  // A ref, so the close handler reads the current value without waiting for a render; closing is
  // ignored while a move is pending.
  const isMoving = useRef(false);
  const { value, error, isLoading, setValue } = useServerRecord({
    key: mediaType,
    load: async () => (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [],
  });
  // Puts the new folder first in the loaded list without fetching again; before loading has
  // finished, the list starts from just that folder.
  const { createdId, button, dialog } = useCreateFolderDialog(mediaType, created =>
    setValue([created, ...(value ?? [])]),
  );
  const galleries = value?.filter(({ _id }) => _id !== fromId) ?? [];
  // Preselected unless a folder was just created: the default folder, or the first remaining one
  // when the default is the source.
  const usual = galleries.find(({ isDefault }) => isDefault) ?? galleries[0];

  async function move(galleryId: string) {
    isMoving.current = true;
    const isMoved = await onMove(galleryId);
    isMoving.current = false;
    if (isMoved) onClose();
  }
  return (
    <>
      <ChoiceSheet
        title={t(TITLES[mediaType], { count })}
        searchable
        options={galleries.map(one => ({
          key: one._id,
          label: getFolderDisplayName(one),
          description: one.description,
        }))}
        selected={createdId ?? usual?._id}
        empty={error ? userErrorMessage(error) : isLoading ? t('common.loading') : t('gallery.noGalleriesFound')}
        onSelect={move}
        onClose={() => !isMoving.current && onClose()}
        confirmButtonText={t('gallery.confirmMove')}
        confirmButtonIcon={isLoading ? <Spinner /> : undefined}
        isConfirmDisabled={!galleries.length}
        {...button}
      />
      {dialog}
    </>
  );
}
