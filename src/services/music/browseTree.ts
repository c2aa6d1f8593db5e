/*
 * Builds the menu of playable music for the car and lock screen media browser and hands it over as
 * one tree. A refresh fetches lists of collections and the radio, then the tracks of each listed
 * collection, and keeps only what can be played. It is skipped while another one is running or
 * while the last tree is still fresh for the same user. The regular refresh also stores the flag
 * that the refresh on launch checks.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { i18n } from '@/config/i18n';
import { carAndLockScreenMediaBrowser } from '@/helpers/device/carAndLockScreenMediaBrowser';
import api from '@/helpers/net/api';
import { store } from '@/redux/store';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { BrowseCollection, BrowseSection, BrowseTrack } from '@/types/player';
import type { CollectionTracksResponse, RadioTracksResponse } from './queueContinuation';
import { createPlayerContextOfCollection, toLeanTrack, trackToPlayerMediaItem } from './tracks';

const PLAYED = 'browseTree:hasPlayedMusic';
const FRESH_MS = 30 * 60_000;
/**
 * Each collection costs a request of its own for its tracks, so full sections lead to 8 + 10 + 10
 * = 28 of them.
 */
const MOST = { library: 8, charts: 10, recents: 10 };

interface Lists {
  playlists?: MusicPlaylist[];
  charts?: MusicPlaylist[];
}

let isBuilding = false;
/**
 * Describes the last published tree; stays undefined until there is one.
 */
let built: { at: number; user: string | undefined } | undefined;

export async function refreshMusicBrowseTree() {
  // Not awaited, and a failed write is ignored, because the tree itself doesn't depend on the
  // flag.
  void AsyncStorage.setItem(PLAYED, '1').catch(() => {});
  await refresh();
}

/** Users who have never played music on this device are skipped, to save requests. */
export async function refreshMusicBrowseTreeOnLaunch() {
  if (await AsyncStorage.getItem(PLAYED).catch(() => null)) await refresh();
}

async function refresh() {
  const user = store.getState().auth.user?._id;
  // Before the first tree and without a user, both ids are undefined and match; `at` then counts
  // as 0, which is far too old to be fresh.
  const isFresh = built?.user === user && Date.now() - (built?.at ?? 0) < FRESH_MS;
  // There is no `await` between this check and setting `isBuilding`, so two simultaneous calls
  // can't both pass. The later one returns without waiting for the tree.
  if (!carAndLockScreenMediaBrowser || isBuilding || isFresh) return;
  isBuilding = true;
  try {
    const sections = await buildSections();
    // Also the case when every request failed, since `getOrNull` swallows errors. The old tree
    // stays and `built` is untouched, so the next call tries again.
    if (!sections.length) return;
    carAndLockScreenMediaBrowser.setBrowseTree(sections);
    // `user` was read before the requests, so if the user changed meanwhile, the next refresh
    // doesn't take this tree for fresh.
    built = { at: Date.now(), user };
  } catch (error) {
    console.warn('[browseTree] refresh failed:', (error as Error).message);
  } finally {
    isBuilding = false;
  }
}

async function buildSections(): Promise<BrowseSection[]> {
  const [own, saved, radio, home, recent] = await Promise.all([
    getOrNull<Lists>('music/playlists/my', { type: 'playlist', pageSize: MOST.library }),
    getOrNull<Lists>('music/playlists/saved', { pageSize: MOST.library }),
    getOrNull<RadioTracksResponse>('music/radio/next'),
    getOrNull<Lists>('music/home'),
    getOrNull<Lists>('music/playlists/recent', { pageSize: MOST.recents }),
  ]);
  // Own playlists come first and win when space is short: of 6 own and 5 saved ones, the limit of
  // 8 keeps only 2 saved.
  const library = [...(own?.playlists ?? []), ...(saved?.playlists ?? [])];
  const sections: BrowseSection[] = [
    {
      mediaId: 'cat:library',
      title: 'Library',
      tabSystemImage: 'books.vertical.fill',
      items: await loadTracksOfCollections(library.slice(0, MOST.library)),
    },
    {
      mediaId: 'cat:radio',
      title: radio?.title ?? i18n.t('music.radio.title'),
      tabSystemImage: 'dot.radiowaves.left.and.right',
      items: browseTracks(radio?.tracks),
    },
    {
      mediaId: 'cat:charts',
      title: 'Charts',
      tabSystemImage: 'chart.bar.fill',
      items: await loadTracksOfCollections(home?.charts?.slice(0, MOST.charts)),
    },
    {
      mediaId: 'cat:recents',
      title: 'Recents',
      tabSystemImage: 'clock.fill',
      items: await loadTracksOfCollections(recent?.playlists?.slice(0, MOST.recents)),
    },
  ];
  return sections.filter(({ items }) => items.length > 0);
}

const getOrNull = <Answer>(path: string, params?: Record<string, string | number>) =>
  api.get<Answer>(path, { params }).then(
    ({ data }) => data ?? null,
    () => null,
  );

/**
 * Loads the collections in parallel but keeps their order. One whose request fails ends up without
 * children and is filtered out like an empty one.
 */
async function loadTracksOfCollections(playlists: readonly MusicPlaylist[] = []) {
  const expanded = await Promise.all(
    playlists.map(async (playlist): Promise<BrowseCollection> => {
      const { id, title, imageUrl } = createPlayerContextOfCollection(playlist);
      const answer = await getOrNull<CollectionTracksResponse>(`music/playlists/${id}`, { pageSize: 50 });
      return {
        mediaId: `collection:${id}`,
        title: title || 'Untitled',
        artworkUrl: imageUrl ?? undefined,
        children: browseTracks(answer?.tracks, id),
      };
    }),
  );
  return expanded.filter(({ children }) => children.length > 0);
}

/**
 * Passing `collectionId` makes the media id differ by place: song 's' is 's|P' within playlist P,
 * but plain 's' in the radio.
 */
const browseTracks = (tracks: readonly MusicTrack[] = [], collectionId?: string): BrowseTrack[] =>
  tracks.flatMap(track => {
    const entry = toLeanTrack(track);
    if (!entry?._id || !entry.url) return [];
    const named = { ...entry, title: entry.title || (track.title ?? '') };
    const { mediaId, title, artist, artworkUrl, url } = trackToPlayerMediaItem(named, collectionId);
    return { mediaId, title, artist, artworkUrl, url };
  });
