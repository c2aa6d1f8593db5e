/*
 * Offers two ways to add pictures: uploading from the device or choosing from the gallery. Both
 * reduce the result to media ids and hand them to onAdd. They differ in when the dialog closes: an
 * upload keeps it open until the pictures have been added, while the gallery route closes it
 * first.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { showMessage } from '@/services/dialogs';
import { uploadOwnPictures } from '@/services/generation/ownPictures';
import { pick } from '@/services/pickerNavigation';
import type { MediaRecord } from '@/types/media';

interface Props {
  /** Returns whether the pictures were added. */
  onAdd: (ids: string[]) => Promise<boolean>;
  onClose: () => void;
}

/**
 * Applies to both routes; the gallery receives it as the string "10" because route params are
 * text.
 */
const MAX_COUNT = 10;

export function AddPictureDialog({ onAdd, onClose }: Props) {
  const { t } = useTranslation();
  const [isUploading, setUploading] = useState(false);
  // Closes only when something was uploaded and onAdd reports success. Otherwise the dialog stays
  // open and the user can try again, since the finally block ends the busy state in every case.
  async function upload() {
    try {
      const added = await uploadOwnPictures({ most: MAX_COUNT, onPicked: () => setUploading(true) });
      if (added.length && (await onAdd(added.map(({ _id }) => _id)))) onClose();
    } catch (error) {
      showMessage((error as Error).message || t('upload.failed'), 'error');
    } finally {
      setUploading(false);
    }
  }
  // Closes before navigating, so the dialog does not cover the gallery. Pictures without an id are
  // dropped, and if none remain onAdd is not called.
  async function choose() {
    onClose();
    const params = { mode: 'select', type: 'media', multiSelect: 'true', maxSelect: String(MAX_COUNT) };
    const picked = await pick<MediaRecord[]>({ pathname: '/creation/gallery', params });
    const ids = (picked ?? []).flatMap(({ _id }) => _id || []);
    if (ids.length) await onAdd(ids);
  }
  // Dismissal and the gallery button are both blocked during an upload, so the dialog stays until
  // the result is known.
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('editCharacter.addImage').replace('\n', ' ')}
      dismissDisabled={isUploading}
      onClose={onClose}
      maxWidth={480}
    >
      <View style={styles.body}>
        <StyledText>{t('editCharacter.addImageDescription')}</StyledText>
        <PillButton
          label={t(isUploading ? 'editCharacter.uploading' : 'imageEdit.uploadFromDevice')}
          icon={<Ionicons aria-hidden name="cloud-upload-outline" size={18} color={palette.white} />}
          busy={isUploading}
          onPress={upload}
        />
        <PillButton
          quiet
          label={t('imageEdit.imageGallery')}
          icon={<Ionicons aria-hidden name="images-outline" size={18} color={palette.white} />}
          disabled={isUploading}
          onPress={choose}
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: 16 },
});
