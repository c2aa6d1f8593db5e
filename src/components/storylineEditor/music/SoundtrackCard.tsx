/*
 * Shows the music attached to a storyline draft and lets the user add it, remove it or open the
 * notes on its tracks. The ids in the draft decide what is listed, and the loaded playlist objects
 * only supply titles, covers and track counts. Adding goes through the picker route and waits for
 * its answer, while removing and switching chat use write to the draft directly. The add button is
 * shown only while nothing is attached, so attached music has to be removed before other music can
 * be added.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import type { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { CollectionCover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { pick } from '@/services/pickerNavigation';
import { attachSoundtrack } from '@/services/storyline/soundtrack';
import type { MusicPlaylist } from '@/types/music';

export function SoundtrackCard({ draft }: { draft: ReturnType<typeof useRecordDraft<'storyline'>> }) {
  const { t } = useTranslation();
  const router = useRouter();
  const { record: storyline, place } = draft;
  const ids = storyline._musicPlaylistIds ?? [];
  // Chat use is on unless it was switched off explicitly: an undefined value counts as on.
  const isOn = storyline.soundtrackChatEnabled !== false;
  const notes = storyline.musicTrackNotes?.length ?? 0;

  async function choose() {
    const path = `/storylines/music-picker?selected=${ids.join(',')}`;
    const picked = await pick<MusicPlaylist[]>(path as Href);
    // The picker may end without an answer, and then the draft stays as it is. An empty array is
    // truthy, so clearing the choice in the picker does reach attachSoundtrack.
    if (picked) attachSoundtrack(place, storyline, picked);
  }
  // The ids and the playlist objects are filtered together so that the two lists stay in step. The
  // track notes and the default track are cleared in the same change, even if other playlists
  // remain attached, so neither can refer to a track of the removed one.
  const remove = (id: string) =>
    draft.change({
      _musicPlaylistIds: ids.filter(other => other !== id),
      musicPlaylists: storyline.musicPlaylists?.filter(({ _id }) => _id !== id),
      musicTrackNotes: [],
      _defaultMusicId: '',
    });
  return (
    <Card>
      <StyledText size="title">{t('storylineEdit.attachedMusic')}</StyledText>
      <StyledText size="note">{t('storylineEdit.attachedMusicDescription')}</StyledText>
      {ids.map(id => {
        // The object can be missing although its id is attached. The row then shows the untitled
        // label, a cover made from the id alone and no track count, but it can still be removed.
        const album = storyline.musicPlaylists?.find(({ _id }) => _id === id);
        const title = album?.title || t('music.untitled');
        return (
          <View key={id} style={styles.album}>
            <CollectionCover item={album ?? { _id: id }} size={52} />
            <View style={styles.words}>
              <StyledText size="label" numberOfLines={1}>
                {title}
              </StyledText>
              {album && (
                <StyledText size="small">{t('music.playlist.trackCount', { count: album.trackCount ?? 0 })}</StyledText>
              )}
            </View>
            <IconButton icon="close" label={t('storylineEdit.removeMusic', { title })} onPress={() => remove(id)} />
          </View>
        );
      })}
      {ids.length ? (
        <>
          <EditSwitch
            title={t('musicNotes.useInChat')}
            tooltip={t('musicNotes.useInChatDesc')}
            value={isOn}
            onValueChange={soundtrackChatEnabled => draft.change({ soundtrackChatEnabled })}
          />
          {isOn && (
            <PillButton
              quiet
              label={notes ? t('storylineEdit.musicAiNotesCount', { count: notes }) : t('storylineEdit.musicAiNotes')}
              icon={<Ionicons name="sparkles" size={16} color={notes ? palette.gold[500] : palette.white} />}
              labelStyle={notes > 0 && { color: palette.gold[500] }}
              onPress={() => router.push('/storylines/music-notes')}
            />
          )}
        </>
      ) : (
        <PillButton
          quiet
          label={t('storylineEdit.addMusic')}
          icon={<Ionicons name="musical-notes" size={16} color={palette.white} />}
          onPress={() => void choose()}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  album: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
