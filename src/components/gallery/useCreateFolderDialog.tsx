/*
 * Supplies a folder sheet with the props of a "create" button and the naming dialog that it opens.
 * A successful submit passes the new folder to the caller and remembers its id until the sheet
 * clears it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import type { Gallery, MediaType } from '@/types/media';
import { GalleryModal } from './GalleryModal';
import { createGallery } from './galleryRequests';

export function useCreateFolderDialog(mediaType: MediaType, onCreate: (gallery: Gallery) => void) {
  const { t } = useTranslation();
  const [isNaming, setNaming] = useState(false);
  const [createdId, setCreatedId] = useState<string | null>(null);
  return {
    /** Id of the new folder. The sheet shows it as selected until `forget` is called. */
    createdId,
    forget: () => setCreatedId(null),
    button: {
      showSecondaryButton: true,
      onSecondaryPress: () => setNaming(true),
      secondaryButtonLabel: t('gallery.modal.createTitle'),
      secondaryButtonIcon: <Ionicons aria-hidden name="add" size={24} color={palette.white} />,
    },
    dialog: isNaming && (
      <GalleryModal
        onClose={() => setNaming(false)}
        onSubmit={async words => {
          // Null means that no folder was created: the caller isn't told, the previous `createdId`
          // stays, and the dialog receives false instead of true.
          const gallery = await createGallery(words, mediaType);
          if (!gallery) return false;
          onCreate(gallery);
          setCreatedId(gallery._id);
          return true;
        }}
      />
    ),
  };
}
