/*
 * Lets the user pick the folder for new media, and create one from within the picker. The parent
 * owns both the list and the chosen folder; this component only remembers whether the naming
 * dialog is open and which folder was just created. A new folder is handed to the parent first and
 * then marked in the picker, but it becomes the choice only when the user selects it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { nameOf } from '@/components/gallery/FolderRow';
import { GalleryModal } from '@/components/gallery/GalleryModal';
import { createGallery, type GalleryWords } from '@/components/gallery/galleryCalls';
import { palette } from '@/constants/palette';
import type { Gallery, MediaType } from '@/types/media';
import { ChoiceField } from './ChoiceField';

interface Props {
  galleries: readonly Gallery[];
  gallery: Gallery | null;
  /**
   * Not called for a folder that was merely created.
   */
  onSelect: (gallery: Gallery) => void;
  /** Adds a folder that was just made to the list. */
  onCreate: (gallery: Gallery) => void;
  mediaType?: MediaType;
  disabled?: boolean;
}

/** The folder that takes what is made; a new one can be made on the way. */
export function GalleryField({ galleries, gallery, onSelect, onCreate, mediaType = 'image', disabled }: Props) {
  const { t } = useTranslation();
  const [isNaming, setNaming] = useState(false);
  // Id of the folder just created. It takes precedence over `gallery` as the marked option, while
  // the field itself still shows `gallery`.
  const [created, setCreated] = useState<string | null>(null);

  // The result tells the dialog whether a folder was made. On false, neither the parent's list nor
  // the marked option has changed.
  async function create(words: GalleryWords) {
    const gallery = await createGallery(words, mediaType);
    if (!gallery) return false;
    onCreate(gallery);
    setCreated(gallery._id);
    return true;
  }
  return (
    <>
      <ChoiceField
        label={t('imageGeneration.selectGallery')}
        sheetTitle={t('imageGeneration.gallery')}
        description={t('imageGeneration.galleryTooltip')}
        value={gallery ? nameOf(gallery) : t('gallery.others')}
        subtext={gallery?.isDefault ? t('common.default') : undefined}
        disabled={disabled}
        searchable
        empty={t('gallery.noGalleriesFound')}
        options={galleries.map(one => ({ key: one._id, label: nameOf(one), description: one.description }))}
        selected={created ?? gallery?._id}
        onSelect={id => {
          // Without this reset the created folder would stay marked whatever is chosen later.
          setCreated(null);
          // The options are built from the same `galleries`, so the id is expected to be found.
          // For a new folder this relies on the parent having added it in `onCreate`.
          onSelect(galleries.find(({ _id }) => _id === id)!);
        }}
        sheet={{
          showSecondaryButton: true,
          onSecondaryPress: () => setNaming(true),
          secondaryButtonLabel: t('gallery.modal.createTitle'),
          secondaryButtonIcon: <Ionicons aria-hidden name="add" size={24} color={palette.white} />,
        }}
      />
      {isNaming && <GalleryModal onSubmit={create} onClose={() => setNaming(false)} />}
    </>
  );
}
