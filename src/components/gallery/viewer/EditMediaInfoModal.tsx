/*
 * Lets the user change the folder, the description and, for pictures, the composition type of one
 * media record. The folders are loaded for the record's media type, and the description is held as
 * persisted text under the record's id. Saving first fetches the current record and merges the
 * description with it, then sends the result together with the folder and type. After that the
 * persisted text is dropped, and the parent receives the updated record and is asked to close the
 * dialog.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { COMPOSITION_TYPES, type StoryPictureType } from '@/constants/media';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { Gallery, MediaRecord } from '@/types/media';
import { getFolderDisplayName } from '../FolderRow';
import { isVideoMedia } from './mediaDetails';

interface Props {
  item: MediaRecord;
  onSaved: (item: MediaRecord) => void;
  onClose: () => void;
}

/**
 * The part of a record that is merged on saving. A missing description counts as empty, so all
 * three versions have the same shape.
 */
const wordsOf = ({ description = '' }: MediaRecord) => ({ description });

export function EditMediaInfoModal({ item, onSaved, onClose }: Props) {
  const { t } = useTranslation();
  const isVideo = isVideoMedia(item);
  const mediaType = isVideo ? 'video' : 'image';
  const { value, isLoading } = useServerRecord({
    key: mediaType,
    load: async () => (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [],
  });
  // The record as it was when the dialog opened. It is the common base of the merge, so it must
  // not follow later changes of `item`.
  const [opened] = useState(item);
  const description = usePersistedText(`media_info_${item._id}`, item.description);
  // A picture without a type starts with 'foreground'.
  const [composition, setComposition] = useState(item.compositionType ?? 'foreground');
  // Null until the user picks a folder; until then the record's own folder is shown.
  const [chosenId, choose] = useState<string | null>(null);
  const [isBusy, setBusy] = useState(false);
  // If the folders can't be loaded, the item stays in its current one.
  const galleries: readonly Gallery[] = value ?? (item.gallery ? [item.gallery] : []);
  // The user's choice comes first, then the folder on the record, then its bare folder id. If the
  // list contains no such folder, this is undefined and the request leaves the folder out.
  const gallery = galleries.find(({ _id }) => _id === (chosenId ?? item.gallery?._id ?? item._galleryId));

  async function save() {
    setBusy(true);
    try {
      // Fetched anew at each save, so that a description changed elsewhere since opening enters
      // the merge as `theirs`.
      const { data: now } = await api.get<{ media: MediaRecord }>(`media/${item._id}`);
      const versions = { before: wordsOf(opened), theirs: wordsOf(now.media), mine: { description: description.text } };
      const merged = await mergeFormWithServerVersion(versions, { nameOf: () => t('imageEdit.description') });
      // Without a merge result nothing is sent, and the dialog stays open with the user's text.
      if (!merged) return setBusy(false);
      const { data } = await api.put<{ media: MediaRecord }>('media/info', {
        mediaId: item._id,
        ...merged,
        ...(gallery && { _galleryId: gallery._id }),
        // Pictures of a character's appearance keep their type until the user selects another.
        ...(!isVideo &&
          COMPOSITION_TYPES.includes(composition as StoryPictureType) && { compositionType: composition }),
      });
      // Reached only after the server accepted the change. Forgetting earlier would lose the
      // user's text if the request failed.
      description.forget();
      showMessage(t('gallery.mediaInfoUpdated'));
      onSaved(data!.media);
      onClose();
    } catch (error) {
      showMessage(t('gallery.mediaInfoUpdateFailed', { error: userErrorMessage(error) }), 'error');
      // Enables the button for another try. After a success it stays disabled, as the dialog is
      // about to close.
      setBusy(false);
    }
  }
  return (
    <ReusableModal
      visible
      autoHeight
      zIndex={LAYER_Z_INDEXES.raisedSheet}
      title={t('mediaViewer.editInfo')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t(isBusy ? 'common.saving' : 'common.save')}
      isConfirmDisabled={isBusy}
      onConfirm={save}
      maxWidth={480}
    >
      <View style={styles.form}>
        {isLoading ? (
          <Spinner alone />
        ) : (
          <EditSelection
            title={t('imageGeneration.selectGallery')}
            selection={galleries.map(one => ({
              key: one._id,
              title: getFolderDisplayName(one),
              description: one.isDefault ? t('common.default') : undefined,
            }))}
            value={gallery?._id}
            onChange={choose}
            disabled={!value?.length}
          />
        )}
        {!isVideo && (
          <EditSelection
            title={t('imageEdit.compositionType')}
            selection={COMPOSITION_TYPES.map(key => ({ key, title: t(`imageEdit.compositionTypes.${key}`) }))}
            value={composition as StoryPictureType}
            onChange={setComposition}
          />
        )}
        <EditInput
          title={t('imageEdit.description')}
          value={description.text}
          onChangeText={description.setText}
          inputProps={{ multiline: true, placeholder: t('mediaViewer.descriptionPlaceholder') }}
        />
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ form: { gap: 18, padding: 16 } });
