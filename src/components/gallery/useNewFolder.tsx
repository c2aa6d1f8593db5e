import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import type { Gallery, MediaType } from '@/types/media';
import { GalleryModal } from './GalleryModal';
import { createGallery } from './galleryCalls';

/** A way to a new folder from the sheet in which one is chosen: its button, and the dialog that this opens. */
export function useNewFolder(mediaType: MediaType, onCreate: (gallery: Gallery) => void) {
  const { t } = useTranslation();
  const [isNaming, setNaming] = useState(false);
  const [createdId, setCreatedId] = useState<string | null>(null);
  return {
    /** The choice in the sheet from then on, until `forget`. */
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
