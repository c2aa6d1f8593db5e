/*
 * Offers the folders as a searchable choice and lets the user create another one from the same
 * sheet. The parent owns the folders and the selection; the hook of the dialog supplies the
 * button, the dialog and the id of a folder just created.
 */
import { useTranslation } from 'react-i18next';
import { ChoiceField } from '@/components/kit/form/ChoiceField';
import type { Gallery, MediaType } from '@/types/media';
import { getFolderDisplayName } from './FolderRow';
import { useCreateFolderDialog } from './useCreateFolderDialog';

interface Props {
  galleries: readonly Gallery[];
  gallery: Gallery | null;
  onSelect: (gallery: Gallery) => void;
  onCreate: (gallery: Gallery) => void;
  mediaType?: MediaType;
  disabled?: boolean;
  /**
   * Replaces the usual label and also drops the explanation, which belongs to the usual label.
   */
  label?: string;
  /** Text shown until the folder is known. */
  fallback?: string;
}

export function FolderPickerField({
  galleries,
  gallery,
  onSelect,
  onCreate,
  mediaType = 'image',
  disabled,
  label,
  fallback,
}: Props) {
  const { t } = useTranslation();
  // Until it is forgotten, `createdId` goes before the parent's folder as the marked option.
  const { createdId, forget, button, dialog } = useCreateFolderDialog(mediaType, onCreate);
  return (
    <>
      <ChoiceField
        label={label ?? t('imageGeneration.selectGallery')}
        sheetTitle={t('imageGeneration.gallery')}
        description={label ? undefined : t('imageGeneration.galleryTooltip')}
        value={gallery ? getFolderDisplayName(gallery) : (fallback ?? t('gallery.others'))}
        subtext={gallery?.isDefault ? t('common.default') : undefined}
        disabled={disabled}
        searchable
        empty={t('gallery.noGalleriesFound')}
        options={galleries.map(one => ({
          key: one._id,
          label: getFolderDisplayName(one),
          description: one.description,
        }))}
        selected={createdId ?? gallery?._id}
        onSelect={id => {
          // Forgets the created folder first, because its id would otherwise stay marked instead
          // of the one chosen now.
          forget();
          // The options are made from the same `galleries`, so the id is always found.
          onSelect(galleries.find(({ _id }) => _id === id)!);
        }}
        sheet={button}
      />
      {dialog}
    </>
  );
}
