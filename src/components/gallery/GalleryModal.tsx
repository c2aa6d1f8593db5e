/*
 * Shows a dialog for creating a folder or editing the name and description of an existing one. The
 * two texts are kept as persisted drafts, the parent does the saving, and its answer decides
 * whether the drafts are forgotten and the dialog closes.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import type { Gallery } from '@/types/media';
import type { FolderNameAndDescription } from './galleryRequests';

interface Props {
  /** Folder to edit; without it a new one is created. */
  gallery?: Gallery;
  /** Returns whether saving succeeded; otherwise the dialog stays open with its text. */
  onSubmit: (words: FolderNameAndDescription) => Promise<boolean>;
  onClose: () => void;
}

/**
 * Applies to both fields, and to the text before trimming.
 */
const MAX_LETTERS = 100;

export function GalleryModal({ gallery, onSubmit, onClose }: Props) {
  const { t } = useTranslation();
  // The key holds the folder's id, so each folder has its own draft: id 'a' gives gallery_a_name.
  // New folders share gallery_undefined_name.
  const name = usePersistedText(`gallery_${gallery?._id}_name`, gallery?.name, true);
  const description = usePersistedText(`gallery_${gallery?._id}_description`, gallery?.description, true);
  const [isBusy, setBusy] = useState(false);
  async function submit() {
    // Disables the confirm button while the request runs, so that another tap doesn't send it
    // twice.
    setBusy(true);
    // Outer spaces are cut only for saving, so the fields keep what was typed. A failure enables
    // the button again and leaves both drafts alone.
    if (!(await onSubmit({ name: name.text.trim(), description: description.text.trim() }))) return setBusy(false);
    name.forget();
    description.forget();
    onClose();
  }
  // Chooses the title's translation key, gallery.modal.editTitle or gallery.modal.createTitle.
  const task = gallery ? 'edit' : 'create';
  return (
    <ReusableModal
      visible
      autoHeight
      zIndex={LAYER_Z_INDEXES.raisedSheet}
      title={t(`gallery.modal.${task}Title`)}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t(gallery ? 'gallery.modal.save' : 'gallery.modal.create')}
      isConfirmDisabled={isBusy || !name.text.trim()}
      onConfirm={submit}
      maxWidth={480}
    >
      <View style={styles.form}>
        <EditInput
          title={t('gallery.modal.nameLabel')}
          required
          value={name.text}
          onChangeText={name.setText}
          inputProps={{
            autoFocus: !gallery,
            autoCapitalize: 'none',
            maxLength: MAX_LETTERS,
            placeholder: t('gallery.modal.namePlaceholder'),
          }}
        />
        <EditInput
          title={t('gallery.modal.descriptionLabel')}
          value={description.text}
          onChangeText={description.setText}
          inputProps={{
            multiline: true,
            autoCapitalize: 'none',
            maxLength: MAX_LETTERS,
            placeholder: t('gallery.modal.descriptionPlaceholder'),
          }}
          alwaysShowLength
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ form: { gap: 18, padding: 16 } });
