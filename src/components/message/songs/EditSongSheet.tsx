import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomizeTextInput } from '@/components/kit/CustomizeTextInput';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import type { SongRequest } from '@/services/chat/chat';
import type { MusicScene } from '@/types/message';

interface Props {
  scene: MusicScene;
  onClose: () => void;
  onRegenerate: (request: SongRequest) => void;
}

/** Writes a song anew from a prompt and lyrics of the player's own. */
export function EditSongSheet({ scene, onClose, onRegenerate }: Props) {
  const { t } = useTranslation();
  const [musicPrompt, setPrompt] = useState(scene.musicPrompt ?? '');
  const [lyrics, setLyrics] = useState(scene.lyrics ?? '');
  function confirm() {
    onClose();
    if (!musicPrompt.trim()) return;
    const { songTitle, genres, isInstrumental = false } = scene;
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
        <Text style={styles.hint}>{t('chatMusic.editHint')}</Text>
        <CustomizeTextInput
          multiline
          maxLength={2000}
          accessibilityLabel={t('chatMusic.promptLabel')}
          placeholder={t('chatMusic.promptLabel')}
          value={musicPrompt}
          onChangeText={setPrompt}
        />
        {Boolean(scene.lyrics) && (
          <>
            <Text style={styles.label}>{t('music.lyrics')}</Text>
            <CustomizeTextInput
              multiline
              maxLength={3000}
              accessibilityLabel={t('music.lyrics')}
              placeholder={t('chatMusic.lyricsAutoPlaceholder')}
              value={lyrics}
              onChangeText={setLyrics}
              style={styles.lyrics}
            />
          </>
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10, padding: 16 },
  hint: { color: palette.whiteAlpha[70], fontSize: 13, lineHeight: 18 },
  label: { color: palette.white, fontSize: 14, fontWeight: '600' },
  lyrics: { minHeight: 160 },
});
