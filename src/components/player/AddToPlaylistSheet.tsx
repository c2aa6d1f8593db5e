/*
 * Lets the user put one track into one of their playlists, or into a new playlist made on the
 * spot. The button opens a modal whose body loads the playlists together with a flag telling
 * whether each holds the track. A press on a row and the name field both end in the same runner,
 * which allows one request at a time, reports the result and closes the sheet on success. On
 * failure the sheet stays open so that the user can try again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CustomizeTextInput } from '@/components/kit/form/CustomizeTextInput';
import { IconButton } from '@/components/kit/IconButton';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import api from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showMessage } from '@/services/dialogs';
import { createMusicCollection } from '@/services/music/newCollection';
import type { MusicPlaylist } from '@/types/music';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * May be missing while nothing is chosen; the sheet then stays hidden even if visible is true.
   */
  trackId: string | null | undefined;
}

/**
 * containsTrack is optional because a playlist fresh from createMusicCollection is a plain
 * MusicPlaylist; a missing flag counts as not added.
 */
type Listed = MusicPlaylist & { containsTrack?: boolean };

/**
 * The track id is also the key of the body, so another track remounts it: the busy mark and the
 * remembered new playlist never carry over from one song to the next.
 */
export function AddToPlaylistSheet({ visible, onClose, trackId }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible && Boolean(trackId)}
      onClose={onClose}
      title={t('music.playlist.addToPlaylist')}
      autoHeight
    >
      <Playlists key={trackId} trackId={trackId!} onClose={onClose} />
    </ReusableModal>
  );
}

/**
 * Opens its own sheet, but not before requireFullAccount returns a truthy value; otherwise the
 * press leaves the sheet closed.
 */
export function AddToPlaylistButton({ trackId, size = 22 }: { trackId: string; size?: number }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <IconButton
        icon="add-circle-outline"
        label={t('music.playlist.addToPlaylist')}
        onPress={() => requireFullAccount() && setOpen(true)}
        size={size}
      />
      <AddToPlaylistSheet visible={isOpen} onClose={() => setOpen(false)} trackId={trackId} />
    </>
  );
}

function Playlists({ trackId, onClose }: { trackId: string; onClose: () => void }) {
  const { t } = useTranslation();
  const [name, setName] = useState('');
  /** Id of the playlist to which the song is being added, or of the new playlist that is being created. */
  const [busy, setBusy] = useState<string | null>(null);
  /**
   * The playlist created for this song. If adding the song fails, the next attempt uses it again instead of creating
   * another one.
   */
  const [made, setMade] = useState<MusicPlaylist | null>(null);
  // The key is the track, since the containsTrack flags in the answer hold for that track alone.
  const { value, error, reload } = useServerRecord({
    key: trackId,
    // Passing containsTrackId ties the answer to this track. A response without playlists becomes
    // an empty list, which shows the "no playlists" text instead of the spinner.
    load: async () => {
      const params = { type: 'playlist', pageSize: 100, containsTrackId: trackId };
      return (await api.get<{ playlists?: Listed[] }>('music/playlists/my', { params })).data?.playlists ?? [];
    },
  });

  // Runs either kind of adding under one lock. The place is a playlist id or NEW, and decides
  // which row or button shows the spinner. Work that resolves to undefined ends quietly, with no
  // message and the sheet still open.
  async function run(place: string, work: () => Promise<MusicPlaylist | undefined>) {
    // One request at a time: the rows and the add button are disabled too, but the keyboard's
    // submit key reaches this point without passing them.
    if (busy) return;
    setBusy(place);
    try {
      const playlist = await work();
      if (playlist) {
        showMessage(t('music.playlist.addedTo', { title: playlist.title }));
        onClose();
      }
    } catch (failure) {
      showMessage(userErrorMessage(failure), 'error');
      // Creating has two steps, so the playlist may exist although adding the song failed. Loading
      // again lets it appear among the rows.
      if (place === NEW) reload();
    }
    // Reached after success, failure and an undefined result alike, so the controls never stay
    // locked.
    setBusy(null);
  }
  // Gives back the playlist it was handed, because run needs its title for the message.
  const add = async (playlist: MusicPlaylist) => {
    await api.post(`music/playlists/${playlist._id}/tracks`, { _musicIds: [trackId] });
    return playlist;
  };
  // Takes two requests: make the playlist, then add the track. If "Mix" is made but adding fails,
  // submitting "Mix" again skips the first request, while submitting "Mix 2" makes another
  // playlist.
  const create = async () => {
    const title = name.trim();
    const playlist = made?.title === title ? made : await createMusicCollection({ type: 'playlist', title });
    // Without an id there is no address to post the track to.
    if (!playlist?._id) return undefined;
    // Must come before add: when add throws, this remembered playlist is what keeps the next
    // attempt from making a duplicate.
    setMade(playlist);
    return add(playlist);
  };
  // Shared by the keyboard and the add button; a name of spaces alone does nothing.
  const submit = () => name.trim() && run(NEW, create);

  // The error view appears only while there is no list at all. If a later reload fails while a
  // list is still held, the rows stay on screen.
  return (
    <View style={styles.content}>
      <View style={styles.create}>
        <CustomizeTextInput
          onChangeText={setName}
          onSubmitEditing={submit}
          placeholder={t('music.playlist.newPlaylistPlaceholder')}
          accessibilityLabel={t('music.playlist.newPlaylistPlaceholder')}
          maxLength={120}
          returnKeyType="done"
          style={styles.field}
        />
        <IconButton
          icon="add"
          label={t('music.playlist.addToPlaylist')}
          onPress={submit}
          disabled={!name.trim() || busy !== null}
          isBusy={busy === NEW}
          style={styles.add}
        />
      </View>
      {error && !value ? (
        <ListLoadError error={error} retry={reload} />
      ) : !value ? (
        <Spinner alone style={styles.waiting} />
      ) : !value.length ? (
        <Text style={styles.none}>{t('music.playlist.noPlaylists')}</Text>
      ) : (
        <ScrollView style={styles.list}>
          {value.map(playlist => (
            <Row
              key={playlist._id}
              playlist={playlist}
              isBusy={busy === playlist._id}
              disabled={busy !== null}
              onPress={() => run(playlist._id, () => add(playlist))}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Stands in busy where a playlist id would otherwise be, so it must never equal a real id.
 */
const NEW = 'new';

interface RowProps {
  playlist: Listed;
  isBusy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * A playlist that already holds the track is dimmed, cannot be pressed and shows a check mark
 * instead of its song count. The disabled flag covers all rows while any request runs, but isBusy
 * puts the spinner on one.
 */
function Row({ playlist: { title, imageUrl, trackCount, containsTrack }, isBusy, disabled, onPress }: RowProps) {
  const { t } = useTranslation();
  return (
    <PressableElement
      disabled={disabled || containsTrack}
      onPress={onPress}
      style={[styles.row, containsTrack && styles.has]}
    >
      <Cover pictures={[imageUrl]} size={40} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {title || t('music.untitled')}
        </Text>
        <Text numberOfLines={1} style={styles.facts}>
          {containsTrack
            ? t('music.playlist.alreadyAdded')
            : t('music.playlist.trackCount', { count: trackCount ?? 0 })}
        </Text>
      </View>
      {isBusy ? (
        <Spinner />
      ) : (
        <Ionicons aria-hidden name={containsTrack ? 'checkmark' : 'add'} size={22} color={palette.whiteAlpha[80]} />
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  content: { maxHeight: 420, gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  create: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
  add: { backgroundColor: palette.blueAlpha[20] },
  waiting: { paddingVertical: 24 },
  none: { ...TEXT_SIZES[14], paddingVertical: 20, color: palette.blueGray[200], textAlign: 'center' },
  list: { maxHeight: 320 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  has: { opacity: 0.5 },
  words: { flex: 1, minWidth: 0, gap: 2 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Poppins-Medium' },
  facts: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
});
