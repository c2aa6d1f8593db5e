/*
 * Lets the user add their own songs to a playlist, several at a time, from a sheet with folder
 * filter and search. Tracks come page by page from the server, and those without audio or already
 * in the playlist are filtered out here. Ticked ids collect in a set; confirming posts them
 * together, then hides them from the list. Two buttons lead away instead, to upload a file or to
 * generate a song, and tell the parent through onFlowNavigate that the user left for that purpose.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { SearchField } from '@/components/kit/form/SearchField';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { formatPlaybackTime } from '@/helpers/text/format';
import { showMessage } from '@/services/dialogs';
import { pickAndUploadMusicTrack } from '@/services/music/trackUpload';
import type { Gallery } from '@/types/media';
import type { MusicTrack } from '@/types/music';
import { Cover } from '../Cover';
import { joined } from '../collections';
import { EmptyMusicList } from '../EmptyMusicList';
import { formatPlayCount } from '../SongRow';

interface Props {
  visible: boolean;
  onClose: () => void;
  playlistId: string;
  /**
   * Ids to hide from the choice. Tracks added while the sheet is open are tracked separately, so
   * the list is right even before the parent updates this.
   */
  existingTrackIds: readonly string[];
  /** Called when the user leaves to create a new song, and will return afterwards. */
  onFlowNavigate: () => void;
}

/**
 * The chosen folder is held here, outside the part that unmounts on closing. Reopening the sheet
 * thus returns to the same folder, while search text, ticks and the record of added tracks start
 * afresh, as long as this component itself stays mounted.
 */
export function AddTracksToPlaylistSheet({ visible, ...props }: Props) {
  const [folderId, setFolderId] = useState<string | null>(null);
  return visible ? <OpenSheet {...props} folderId={folderId} onFolder={setFolderId} /> : null;
}

type OpenProps = Omit<Props, 'visible'> & { folderId: string | null; onFolder: (id: string | null) => void };

const PAGE = 100;
/**
 * One shared empty set for the initial and cleared states. It must not be changed in place, which
 * the read-only type enforces; toggle works on a copy.
 */
const NONE: ReadonlySet<string> = new Set();

function OpenSheet({ onClose, playlistId, existingTrackIds, onFlowNavigate, folderId, onFolder }: OpenProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [picked, setPicked] = useState(NONE);
  const [added, setAdded] = useState<readonly string[]>([]);
  const [isAdding, setAdding] = useState(false);
  // A track can be offered only if it has an audio URL and isn't in the playlist yet, by the
  // parent's list or by this sheet's own additions. The same test is given to the paged list and
  // used for the visible rows, so both agree on what the user can see.
  const isOffered = ({ _id, media }: MusicTrack) =>
    Boolean(media?.url) && !existingTrackIds.includes(_id) && !added.includes(_id);
  const tracks = usePagedList<MusicTrack>({
    key: folderId ?? '',
    isSeen: isOffered,
    load: async (page = 1, signal) => {
      // The folder id is sent only if a folder is chosen; "all folders" has the id null and leaves
      // the parameter out.
      const params = { page, pageSize: PAGE, ...(folderId && { _galleryId: folderId }) };
      const { data } = await api.get<{ tracks?: MusicTrack[] }>('music/tracks/my', { params, signal });
      const items = data?.tracks ?? [];
      // A page with fewer than 100 tracks is the last. Exactly 100 leads to one more request,
      // which may come back empty and then ends the list. The raw length counts here, not the
      // filtered one; otherwise a page with hidden tracks would stop the paging early.
      return { items, next: items.length < PAGE ? undefined : page + 1 };
    },
  });
  const folders = useServerRecord({
    key: '',
    load: async signal =>
      (await api.get<Gallery[]>('galleries', { params: { mediaType: 'music' }, signal })).data ?? [],
  });
  const wanted = text.trim().toLowerCase();
  // The search runs on the device over the pages loaded so far, ignoring case and outer spaces.
  // Tracks are tested again here because added grows after they were loaded, and its ids must
  // vanish at once.
  const shown = tracks.items.filter(
    track => isOffered(track) && (track.songTitle ?? '').toLowerCase().includes(wanted),
  );

  // Ticks are dropped on a change of folder, since they could refer to tracks the new list doesn't
  // show and would be added unseen.
  function choose(id: string | null) {
    setPicked(NONE);
    onFolder(id);
  }
  function toggle(id: string) {
    const next = new Set(picked);
    // Set.delete reports whether the id was present, so one call both unticks and tells whether to
    // tick. From {a, b}, pressing a gives {b} and pressing c gives {a, b, c}. Working on a copy
    // gives React a new reference to notice.
    if (!next.delete(id)) next.add(id);
    setPicked(next);
  }
  async function add() {
    // Guards against a second submission while one is running, in addition to the disabled confirm
    // button.
    if (isAdding) return;
    setAdding(true);
    // Freezes the selection for this request, so the count in the message and the ids marked as
    // added match what was sent.
    const ids = [...picked];
    try {
      await api.post(`music/playlists/${playlistId}/tracks`, { _musicIds: ids });
      showMessage(t('music.playlist.tracksAdded', { count: ids.length }));
      setAdded([...added, ...ids]);
      setPicked(NONE);
    } catch (error) {
      // After a failure the ticks remain, so the user can simply confirm again. The busy flag is
      // reset below in both cases, because the error is handled here and not thrown on.
      showMessage(userErrorMessage(error), 'error');
    }
    setAdding(false);
  }
  // Closes the sheet before the file picker starts. onFlowNavigate is passed on as the upload's
  // callback rather than called here, so starting an upload doesn't yet count as leaving.
  function upload() {
    onClose();
    void pickAndUploadMusicTrack({ onCreated: onFlowNavigate });
  }
  // The parent hears of the departure before onClose, so while handling the close it can already
  // know that the user intends to come back.
  function create() {
    onFlowNavigate();
    onClose();
    router.push('/creation/generate-music');
  }
  return (
    <ReusableModal
      visible
      title={t('music.playlist.addTracks')}
      onClose={onClose}
      initialHeightPercent={0.8}
      showConfirmButton={picked.size > 0}
      confirmButtonText={t('music.playlist.addSelected', { count: picked.size })}
      confirmButtonIcon={isAdding ? <Spinner /> : undefined}
      isConfirmDisabled={isAdding}
      onConfirm={add}
      maxWidth={560}
    >
      <View style={styles.head}>
        <View style={styles.ways}>
          <PillButton quiet label={t('music.playlist.uploadAudio')} onPress={upload} style={styles.way} />
          <PillButton quiet label={t('music.playlist.createMusic')} onPress={create} style={styles.way} />
        </View>
        {(folders.value?.length ?? 0) > 1 && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.folders}>
            {[{ _id: null, name: t('music.playlist.allFolders') }, ...folders.value!].map(({ _id, name }) => (
              <OptionButton
                key={_id}
                text={name}
                label={name}
                isChosen={_id === folderId}
                accessibilityRole="radio"
                accessibilityState={{ checked: _id === folderId }}
                onPress={() => choose(_id)}
              />
            ))}
          </ScrollView>
        )}
        <SearchField label={t('music.playlist.searchTracks')} onChangeText={setText} />
      </View>
      <FlatList
        data={shown}
        keyExtractor={({ _id }) => _id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <Row track={item} isPicked={picked.has(item._id)} onPress={() => toggle(item._id)} />}
        ListEmptyComponent={
          tracks.loading ? (
            <Spinner alone size="large" style={styles.waiting} />
          ) : tracks.error ? (
            <LoadErrorMessage error={tracks.error} retry={tracks.retry} />
          ) : (
            <EmptyMusicList text={t(`music.playlist.${wanted ? 'noSearchResults' : 'noTracksToAdd'}`)} />
          )
        }
        ListFooterComponent={<ListFooter list={tracks} />}
        onEndReached={tracks.loadMore}
        style={styles.list}
      />
    </ReusableModal>
  );
}

/**
 * The whole row acts as one checkbox for assistive technology, and the icon is hidden from it as
 * mere decoration. A duration that is missing, zero or not a number becomes null and is given
 * '--:--' as its placeholder, so it isn't shown as a real length.
 */
function Row({ track, isPicked, onPress }: { track: MusicTrack; isPicked: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { songTitle, imageUrl, media, engagement } = track;
  return (
    <PressableElement
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isPicked }}
      onPress={onPress}
      style={[styles.row, isPicked && styles.picked]}
    >
      <Cover pictures={[imageUrl]} size={44} />
      <View style={styles.words}>
        <StyledText numberOfLines={1} size="label">
          {songTitle || t('music.untitled')}
        </StyledText>
        <Text style={styles.facts}>
          {joined(formatPlaybackTime(Number(media?.duration) || null, '--:--'), formatPlayCount(engagement?.playCount))}
        </Text>
      </View>
      <Ionicons
        aria-hidden
        name={isPicked ? 'checkmark-circle' : 'ellipse-outline'}
        size={24}
        color={isPicked ? palette.blue[100] : palette.whiteAlpha[40]}
      />
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  ways: { flexDirection: 'row', gap: 10 },
  way: { flex: 1 },
  folders: { gap: 8 },
  list: { flex: 1 },
  waiting: { marginTop: 40 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  picked: { backgroundColor: palette.blueAlpha[8] },
  words: { flex: 1, minWidth: 0, gap: 2 },
  facts: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
