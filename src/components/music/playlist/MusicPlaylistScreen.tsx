/*
 * Shows the page of one album or playlist: a header, its songs and related storylines, with
 * playing, reporting and the owner's editing tools. The screen loads the page by the id in the
 * route and shows a placeholder until there is data. The loaded page then feeds the song player,
 * the editing state and the list, and edits flow back through change and reload. A song named in
 * the URL is played and scrolled to once per request. On phones, ordering songs swaps the normal
 * list for a draggable one under the same header.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { AccessibleRowOrderCell } from '@/components/kit/lists/AccessibleRowOrderCell';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { usePageTitle } from '@/components/kit/usePageTitle';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { selectCurrentTrack, setPlayerExpanded } from '@/redux/playerSlice';
import { store, useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { createPlayerContextOfCollection } from '@/services/music/tracks';
import type { MusicTrack } from '@/types/music';
import { Cover } from '../Cover';
import { EmptyMusicList } from '../EmptyMusicList';
import { getRecordId } from '../hub/HomeShelves';
import { MusicPageLayout } from '../MusicPageLayout';
import { MusicPagePlaceholder } from '../MusicPagePlaceholder';
import { SongOptions } from '../SongOptions';
import { createPageSongPlayer } from '../songPlayState';
import { TrackRow } from '../TrackRow';
import { useRemoveStalePlaylistPage } from '../useRemoveStalePlaylistPage';
import {
  AddFirstSongButton,
  HAS_SONG_ORDER_ARROWS,
  PlaylistEditingSheets,
  PlaylistEditingTools,
  PlaylistOwnerButtons,
  PlaylistSongEditingButtons,
} from './PlaylistEditingTools';
import { PlaylistHero } from './PlaylistHero';
import { PlaylistStories } from './PlaylistStories';
import { SongOrderList } from './SongOrderList';
import { useLeaveDeletedPlaylist } from './useLeaveDeletedPlaylist';
import { usePlaylistEditing } from './usePlaylistEditing';
import { type PlaylistPageData, usePlaylistPage } from './usePlaylistPage';

/** The page scrolls to a song only after its opening animation. */
const SETTLE_MS = 400;
/**
 * Used both as padding under the last row and as the covered strip in the visibility check, so the
 * two agree on what the player hides.
 */
const PLAYER_HEIGHT_PX = 96;

/**
 * playTrack names a song to start, expand opens the full player, and t tells repeated requests for
 * the same song apart.
 */
type Route = { _musicPlaylistId: string; playTrack?: string; expand?: string; t?: string };

export function MusicPlaylistScreen() {
  const { t } = useTranslation();
  const { _musicPlaylistId: id } = useRouteParams<Route>();
  const { page, error, reload, change, saved } = usePlaylistPage(id);
  useRemoveStalePlaylistPage(id);
  useLeaveDeletedPlaylist(id, error);
  usePageTitle(page?.playlist.title);
  // Loaded data wins over an error, so the error placeholder appears only when there is no page to
  // show. The key remounts Collection when the id changes, so compact mode, the chosen song and an
  // open report don't carry over to another playlist.
  return (
    <MusicPageLayout docked={{ picture: page?.playlist.imageUrl }}>
      {page ? (
        <Collection key={id} page={page} saved={saved} change={change} reload={reload} />
      ) : (
        <MusicPagePlaceholder
          error={error}
          retry={reload}
          notFound={t('music.playlist.notFound')}
          icon="playlist-remove"
        />
      )}
    </MusicPageLayout>
  );
}

interface Props extends Pick<ReturnType<typeof usePlaylistPage>, 'change' | 'reload'> {
  page: PlaylistPageData;
  saved?: boolean;
}

function Collection({ page, saved, change, reload }: Props) {
  const { playlist, tracks, storylines } = page;
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  // In wide windows the player covers the end of the page.
  const isCovered = useAppSelector(state => isDesktopLayout && selectCurrentTrack(state) !== null);
  const [isCompact, setCompact] = useState(false);
  const [chosen, setChosen] = useState<MusicTrack | null>(null);
  // Holds the endpoint to report to, for the collection or for one song, so a single modal serves
  // both. Null keeps it closed.
  const [reported, setReported] = useState<string | null>(null);
  const list = useRef<FlashListRef<MusicTrack>>(null);
  const player = createPageSongPlayer(tracks, createPlayerContextOfCollection(playlist));
  const isAlbum = playlist.type === 'album';
  const owner = usePlaylistEditing({ page, change, reload });

  usePlayTrackFromUrl({
    tracks,
    play: player.playFrom,
    // Scrolls only when the row isn't fully visible already, and then places it about a third of
    // the way down the screen.
    show: index =>
      !isInSight(list.current, index, isCovered ? PLAYER_HEIGHT_PX : 0) &&
      void list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.35 }),
  });

  // Built once and given to whichever list is shown, so both lists carry the same header.
  const hero = (
    <PlaylistHero
      playlist={playlist}
      tracks={tracks}
      saved={saved}
      player={player}
      isCompact={isCompact}
      onCompact={() => setCompact(!isCompact)}
      onReport={() => setReported(`music/playlists/${playlist._id}/report`)}
      onShare={() => void owner.share()}
      hasColumns={!owner.isOrdering}
      ownerButtons={owner.isOwner && <PlaylistOwnerButtons owner={owner} />}
      ownerTools={owner.isEditing && <PlaylistEditingTools owner={owner} />}
    />
  );
  // The draggable list needs at least one song. An empty collection stays in the normal list,
  // which has the empty message and the button for adding songs.
  return (
    <View style={styles.page}>
      {owner.isOrdering && !HAS_SONG_ORDER_ARROWS && tracks.length > 0 ? (
        <SongOrderList
          tracks={tracks}
          isCompact={isCompact}
          cover={playlist.imageUrl}
          hasCovers={!isAlbum}
          onMove={owner.moveTrack}
          header={hero}
        />
      ) : (
        <FlashList
          ref={list}
          data={tracks as MusicTrack[]}
          keyExtractor={getRecordId}
          CellRendererComponent={AccessibleRowOrderCell}
          extraData={[isCompact, owner.isEditing, owner.isOrdering]}
          renderItem={({ item, index }) => {
            // Index 0 is shown as place 1. Playlist rows outside compact mode have a cover and
            // fall back to the playlist's own picture when the song has none; album rows have
            // none.
            const { _id, songTitle, imageUrl, user, nsfw, explicit, engagement, media } = item;
            return (
              <TrackRow
                trackId={_id}
                place={index + 1}
                title={songTitle}
                subtitle={isCompact ? undefined : user?.username}
                cover={!isAlbum && !isCompact && <Cover pictures={[imageUrl || playlist.imageUrl]} size={44} />}
                nsfw={nsfw}
                explicit={explicit}
                plays={owner.isOrdering ? undefined : (engagement?.playCount ?? 0)}
                duration={media?.duration ?? null}
                isCompact={isCompact}
                onPress={() => player.playFrom(_id)}
              >
                {owner.isEditing ? (
                  <PlaylistSongEditingButtons owner={owner} track={item} index={index} />
                ) : (
                  <IconButton
                    icon="ellipsis-vertical"
                    label={`${t('common.moreOptions')}: ${songTitle || t('music.untitled')}`}
                    onPress={() => setChosen(item)}
                    size={18}
                    color={palette.blueGray[200]}
                  />
                )}
              </TrackRow>
            );
          }}
          ListHeaderComponent={hero}
          ListEmptyComponent={
            <EmptyMusicList icon="playlist-music" text={t('music.playlist.noTracks')}>
              <AddFirstSongButton owner={owner} />
            </EmptyMusicList>
          }
          ListFooterComponent={<PlaylistStories storylines={storylines} />}
          contentContainerStyle={{ paddingBottom: isCovered ? PLAYER_HEIGHT_PX : 24 }}
        />
      )}
      <SongOptions
        track={chosen}
        onClose={() => setChosen(null)}
        leadsToSong={!isAlbum}
        onReport={track => setReported(`music/tracks/${track._id}/report`)}
      />
      <ReportModal
        visible={reported !== null}
        onClose={() => setReported(null)}
        reportEndpoint={reported ?? ''}
        subtitle={t('report.contentSubtitle')}
      />
      {owner.isOwner && <PlaylistEditingSheets owner={owner} />}
    </View>
  );
}

/**
 * Tells whether a whole row is visible above the covered strip at the bottom. A missing list or a
 * row not laid out yet counts as out of sight, which makes the caller scroll.
 */
function isInSight(list: FlashListRef<MusicTrack> | null, index: number, covered: number) {
  const row = list?.getLayout(index);
  if (!list || !row) return false;
  // With the first item at 500, the row at 600 and a scroll of 400, top is 700. A row 60 high ends
  // at 760: visible in a window of 800, but not when 96 of it is covered, as the limit is then
  // 704.
  const top = list.getFirstItemOffset() + row.y - list.getAbsoluteLastScrollOffset();
  return top >= 0 && top + row.height <= list.getWindowSize().height - covered;
}

interface Named {
  tracks: readonly MusicTrack[];
  /**
   * False means the song didn't start, which leaves the request open for another try.
   */
  play: (trackId: string) => boolean;
  show: (index: number) => void;
}

function usePlayTrackFromUrl({ tracks, play, show }: Named) {
  const { playTrack, expand, t: turn = '' } = useRouteParams<Route>();
  // The last request carried out. Song a with t=1 is stored as a|1, so a re-render doesn't replay
  // it, while t=2 makes it a new request.
  const handled = useRef('');
  // An effect event sees the latest play and show, which are new functions on each render, without
  // making the effect depend on them.
  const handle = useEffectEvent((trackId: string) => {
    const request = `${trackId}|${turn}`;
    // With no songs yet, this returns without marking the request, so it runs again when tracks
    // arrive.
    if (handled.current === request || !tracks.length) return;
    // A song already in the player isn't restarted, but it is still scrolled to and can still
    // expand the player.
    if (!MusicPlayerService.isCurrentTrack(trackId) && !play(trackId)) return;
    handled.current = request;
    if (expand) store.dispatch(setPlayerExpanded(true));
    const index = tracks.findIndex(({ _id }) => _id === trackId);
    // The timer passes the index on to show. If the page is gone by then, the list ref is empty
    // and nothing scrolls.
    if (index >= 0) setTimeout(show, SETTLE_MS, index);
  });
  useEffect(() => {
    if (playTrack) handle(playTrack);
  }, [playTrack, turn, tracks]);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
