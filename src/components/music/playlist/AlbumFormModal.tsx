/*
 * Shows a modal form for the title, description and cover of a music collection, creating an album
 * when none is given and editing the given one otherwise. Typed words live in persisted text
 * fields keyed by the collection's id, while the picked cover lives only in component state.
 * Saving first merges the words with the server's version when editing, then uploads a picked
 * cover, then sends everything in one request. Success drops the persisted words, hands the saved
 * collection to the parent and closes; a failure leaves the form open for another try.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import type { UploadFile } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { type ModerationFlag, moderationFlagFromError } from '@/services/music/moderationFlag';
import { uploadMusicCover } from '@/services/music/musicCovers';
import { createMusicCollection } from '@/services/music/newCollection';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { MusicPlaylist } from '@/types/music';
import { ModerationFlagModal } from '../ModerationFlagModal';
import { CoverPicker } from './CoverPicker';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The collection to edit; without it, a new album is created. */
  album?: MusicPlaylist | null;
  onSaved: (saved: MusicPlaylist) => void;
}

/**
 * Mounts the form only while it is visible, so each opening starts with no picked cover, no flag
 * and a new snapshot of the album.
 */
export const AlbumFormModal = ({ visible, ...props }: Props) => (visible ? <AlbumForm {...props} /> : null);

function AlbumForm({ onClose, album, onSaved }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  // Without an album the id is undefined, so the unfinished words of a new album are kept under
  // album_undefined_title and album_undefined_description.
  const title = usePersistedText(`album_${album?._id}_title`, album?.title, true);
  const description = usePersistedText(`album_${album?._id}_description`, album?.description, true);
  const [cover, setCover] = useState<UploadFile | null>(null);
  const [isSaving, setSaving] = useState(false);
  const [flag, setFlag] = useState<ModerationFlag | null>(null);
  const id = album?._id;
  // Keeps the album as it was when the form opened. A later refresh of the prop doesn't replace
  // it, so the merge can still tell what the user started from.
  const [opened] = useState(album);

  async function save() {
    // The same test disables the confirm button; here it also stops a title of only spaces, which
    // trims to an empty string.
    if (isSaving || !title.text.trim()) return;
    setSaving(true);
    try {
      const mine = { title: title.text.trim(), description: description.text.trim() };
      const words = opened ? await mergeWithServerChanges(opened, mine) : mine;
      // No merged words means the save stops here, before any upload, with the form open and the
      // typed text intact.
      if (!words) return setSaving(false);
      // Without a picked cover the spread of null adds no key, so the request doesn't mention the
      // cover.
      const body = { ...words, ...(cover && { tempCoverPath: await uploadMusicCover(cover) }) };
      const saved = id
        ? (await api.patch<MusicPlaylist>(`music/playlists/${id}`, body)).data
        : await createMusicCollection({ type: 'album', ...body });
      // Reached only after the request has succeeded; an error jumps to the catch and the typed
      // words survive.
      title.forget();
      description.forget();
      onSaved(saved);
      onClose();
    } catch (error) {
      const refusal = moderationFlagFromError(error);
      // A moderation refusal opens its own modal; null clears an earlier flag, and the error goes
      // to a message instead.
      setFlag(refusal);
      if (!refusal) showMessage(userErrorMessage(error), 'error');
      setSaving(false);
    }
  }
  /** The collection may have been changed on another device while it was being edited here. */
  async function mergeWithServerChanges(opened: MusicPlaylist, mine: ReturnType<typeof wordsOf>) {
    // Only the playlist's own words are read from the answer, so a page size of 1 is enough.
    const { data } = await api.get<{ playlist: MusicPlaylist }>(`music/playlists/${id}`, { params: { pageSize: 1 } });
    const nameOf = (name: string) => t(`music.albumForm.${name}Label`);
    return mergeFormWithServerVersion({ before: wordsOf(opened), theirs: wordsOf(data.playlist), mine }, { nameOf });
  }
  const sheet = !id ? 'createTitle' : album.type === 'playlist' ? 'editPlaylistTitle' : 'editTitle';
  const idle = t(id ? 'common.save' : 'common.create');
  return (
    <>
      <ReusableModal
        visible
        autoHeight
        title={t(`music.albumForm.${sheet}`)}
        onClose={onClose}
        dismissDisabled={isSaving}
        showConfirmButton
        confirmButtonText={isSaving ? t('voiceEdit.saving') : idle}
        isConfirmDisabled={isSaving || !title.text.trim()}
        onConfirm={save}
        maxWidth={480}
      >
        <View style={styles.form}>
          <CoverPicker type={album?.type ?? 'album'} imageUrl={album?.imageUrl} picked={cover} onPick={setCover} />
          <EditInput
            title={t('music.albumForm.titleLabel')}
            value={title.text}
            onChangeText={title.setText}
            inputProps={{ maxLength: 120, placeholder: t('music.albumForm.titlePlaceholder') }}
          />
          <EditInput
            title={t('music.albumForm.descriptionLabel')}
            value={description.text}
            onChangeText={description.setText}
            inputProps={{
              multiline: true,
              maxLength: 1000,
              placeholder: t('music.albumForm.descriptionPlaceholder'),
            }}
          />
        </View>
      </ReusableModal>
      <ModerationFlagModal flag={flag} onClose={() => setFlag(null)} />
    </>
  );
}

/**
 * A missing title or description becomes an empty string, so all three versions given to the merge
 * have the same shape.
 */
const wordsOf = ({ title = '', description = '' }: MusicPlaylist) => ({ title, description });

const styles = StyleSheet.create({ form: { gap: 18, padding: 16, paddingTop: 20 } });
