/*
 * Lets the user change the prompt and lyrics of a song and request a new one from them. Both texts
 * come from usePersistedText under keys that contain the scene id, so songs don't share their
 * drafts. Confirming passes on the edited texts together with the title, genres and instrumental
 * flag of the scene, which can't be edited here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import type { SongRequest } from '@/services/chat/chat';
import type { MusicScene } from '@/types/message';

interface Props {
  scene: MusicScene;
  onClose: () => void;
  onRegenerate: (request: SongRequest) => void;
}

export function EditSongSheet({ scene, onClose, onRegenerate }: Props) {
  const { t } = useTranslation();
  const { text: musicPrompt, setText: setPrompt } = usePersistedText(`song_${scene._id}`, scene.musicPrompt);
  const { text: lyrics, setText: setLyrics } = usePersistedText(`lyrics_${scene._id}`, scene.lyrics);
  // The sheet closes in either case, but a prompt that is empty or only spaces requests nothing.
  function confirm() {
    onClose();
    if (!musicPrompt.trim()) return;
    const { songTitle, genres, isInstrumental = false } = scene;
    // An empty title or genre list is sent as undefined. Lyrics are included only if the scene had
    // some; if the user clears them, an empty string is sent rather than no field.
    onRegenerate({
      musicPrompt: musicPrompt.trim(),
      songTitle: songTitle || undefined,
      genres: genres?.length ? genres : undefined,
      isInstrumental,
      ...(scene.lyrics && { lyrics: lyrics.trim() }),
    });
  }
  return (
    <ReusableModal
      visible
      onClose={onClose}
      title={t('chatMusic.editTitle')}
      autoHeight
      showConfirmButton
      confirmButtonText={t('chatMusic.regenerate')}
      onConfirm={confirm}
    >
      <View style={styles.form}>
        <EditInput
          title={t('chatMusic.promptLabel')}
          tooltip={t('chatMusic.editHint')}
          value={musicPrompt}
          onChangeText={setPrompt}
          inputProps={{ multiline: true, maxLength: 2000 }}
        />
        {Boolean(scene.lyrics) && (
          <EditInput
            title={t('music.lyrics')}
            value={lyrics}
            onChangeText={setLyrics}
            minHeight={160}
            inputProps={{ multiline: true, maxLength: 3000, placeholder: t('chatMusic.lyricsAutoPlaceholder') }}
          />
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ form: { gap: 18, padding: 16 } });
