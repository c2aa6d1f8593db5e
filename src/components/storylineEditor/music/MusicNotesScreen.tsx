/*
 * Lets the author write a note for each soundtrack track and star one as the default. Data arrives
 * in steps: the storyline id, the record, the tracks of its first playlist, and then a working
 * copy that merges stored notes with default ones. Typing and starring change that copy, and
 * applying moves it into the storyline draft. The form counts as ready once the copy exists.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { EditInput } from '@/components/kit/form/EditInput';
import { IconButton } from '@/components/kit/IconButton';
import { StyledText } from '@/components/kit/StyledText';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { EditorSubScreen } from '@/components/kit/writing/EditorSubScreen';
import { useEditStoryline } from '@/components/kit/writing/useEditStoryline';
import { useWorkingCopy } from '@/components/kit/writing/useWorkingCopy';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import {
  createDefaultTrackNotes,
  loadSoundtrackTracks,
  TRACK_NOTE_MAX_CHARACTERS,
} from '@/services/storyline/soundtrack';
import type { MusicTrack } from '@/types/music';
import { WithLastEditedStoryline } from '../WithLastEditedStoryline';

/**
 * Notes is mounted once an id is known, so its hooks never have to deal with a missing one.
 */
export const MusicNotesScreen = () => <WithLastEditedStoryline>{id => <Notes id={id} />}</WithLastEditedStoryline>;

function Notes({ id }: { id: string }) {
  const { t } = useTranslation();
  const edited = useEditStoryline(id);
  const { storyline, draft, isReady } = edited;
  // Takes the first playlist of the list; a missing or empty list leaves albumId undefined.
  const [albumId] = storyline._musicPlaylistIds ?? [];
  // Waits for the storyline, because before that a missing albumId would be mistaken for a story
  // without music.
  const album = useServerRecord({
    key: albumId ?? '',
    enabled: isReady,
    // Without a playlist this still yields an empty list. Tracks are then defined, so the copy can
    // start and the empty message can appear.
    load: async signal => (albumId ? loadSoundtrackTracks(albumId, signal) : []),
  });
  const tracks = album.value;
  // Passes a falsy value until the tracks are loaded, since the default notes can't be built
  // without them.
  const { copy, change, finish } = useWorkingCopy(
    tracks && { notes: notesOf(storyline.musicTrackNotes, tracks), defaultId: storyline._defaultMusicId ?? '' },
    `/storylines/${id}/edit`,
    'musicNotes',
  );
  const { notes = {}, defaultId = '' } = copy ?? {};

  // Notes are trimmed and blank ones dropped: { a: ' calm ', b: '  ' } stores 'calm' for a and
  // nothing for b. Stored notes for songs outside the loaded tracks are also in the copy, so they
  // are kept. An empty defaultId means no default track.
  function apply() {
    const written = Object.entries(notes).map(([_musicId, note]) => ({ _musicId, note: note.trim() }));
    draft.change({ musicTrackNotes: written.filter(({ note }) => note), _defaultMusicId: defaultId });
    finish();
  }
  // An error of the storyline comes before one of the album, and reload follows the same choice,
  // so a retry repeats the load whose error is shown.
  return (
    <EditorSubScreen
      width={720}
      isReady={copy !== undefined}
      error={edited.error ?? album.error}
      reload={edited.error ? edited.reload : album.reload}
      onApply={apply}
    >
      {() => (
        <>
          <View style={styles.hints}>
            <StyledText>{t('musicNotes.description')}</StyledText>
            <StyledText size="note">{t('musicNotes.noteRequiredHint')}</StyledText>
            <View style={styles.star}>
              <Ionicons aria-hidden name="star" size={14} color={palette.gold[500]} />
              <StyledText size="note" style={styles.title}>
                {t('musicNotes.defaultHint')}
              </StyledText>
            </View>
          </View>
          {!tracks?.length && <EmptyListMessage icon={['ion', 'musical-notes-outline']} text={t('musicNotes.empty')} />}
          {tracks?.map(track => (
            <Track
              key={track._id}
              track={track}
              note={notes[track._id] ?? ''}
              isDefault={track._id === defaultId}
              onNote={note => change({ notes: { ...notes, [track._id]: note } })}
              onStar={() => change({ defaultId: track._id === defaultId ? '' : track._id })}
            />
          ))}
        </>
      )}
    </EditorSubScreen>
  );
}

/** The author's notes; tracks without one use the note of the song's owner. */
function notesOf(written: readonly { _musicId: string; note: string }[] = [], tracks: readonly MusicTrack[]) {
  // The order matters: for a repeated id, Object.fromEntries keeps the last entry, so the author's
  // note replaces the default one. Blank notes are filtered out first, or they would erase that
  // default. A note emptied and applied therefore shows the default again the next time.
  const all = [...createDefaultTrackNotes(tracks), ...written.filter(({ _musicId, note }) => _musicId && note)];
  return Object.fromEntries(all.map(({ _musicId, note }) => [_musicId, note]));
}

interface TrackProps {
  track: MusicTrack;
  note: string;
  isDefault: boolean;
  onNote: (note: string) => void;
  /**
   * Pressing the star of the default track clears the default; pressing another moves it there, so
   * no two tracks are starred.
   */
  onStar: () => void;
}

/**
 * Holds no state of its own. The check mark uses the trimmed note, as applying does, so mere
 * spaces don't count as a note.
 */
function Track({ track, note, isDefault, onNote, onStar }: TrackProps) {
  const { t } = useTranslation();
  const title = track.songTitle || track.title || t('music.untitled');
  return (
    <View style={styles.track}>
      <View style={styles.head}>
        <Cover pictures={[track.imageUrl]} size={44} />
        <StyledText size="label" numberOfLines={2} style={styles.title}>
          {title}
        </StyledText>
        {Boolean(note.trim()) && <Ionicons aria-hidden name="checkmark-circle" size={20} color={palette.green[350]} />}
        <IconButton
          icon={isDefault ? 'star' : 'star-outline'}
          label={`${t('musicNotes.defaultTrack')}: ${title}`}
          color={isDefault ? palette.gold[500] : undefined}
          isOn={isDefault}
          onPress={onStar}
        />
      </View>
      <EditInput
        value={note}
        onChangeText={onNote}
        minHeight={64}
        inputProps={{
          multiline: true,
          maxLength: TRACK_NOTE_MAX_CHARACTERS,
          placeholder: t('musicNotes.placeholder'),
          accessibilityLabel: title,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hints: { gap: 8 },
  star: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { gap: 10, padding: 14, borderRadius: 16, borderWidth: 1, borderColor: palette.whiteAlpha[12] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
