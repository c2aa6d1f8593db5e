/*
 * Serves a user's own music library: listing, editing, uploading and deleting tracks, and managing
 * playlists and albums. Handlers check ownership first, clean the texts, then write to the store
 * and answer in the form meant for listeners. Playlists, albums and track visibility depend on
 * each other, so most handlers that touch them take turns per user through `trackVisibilityMutex`.
 * Where a handler waits for something in between, it tends to look its record up again afterwards,
 * because the record may have changed meanwhile.
 */
import { MAX_GENRES_PER_TRACK, MUSIC_GENRES } from '@/constants/musicGenres';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { cleanPublicLine, cleanPublicText } from '../../kit/plainText';
import { flag, list, number, oneOf, optional, optionalOrNull, shortText, textUpTo } from '../../kit/shape';
import { markUploadedPictureAsUsed, requireOwnPicture } from '../media/pictures';
import { createDateRangeFilter, dateRange, groupMediaByGallery } from '../media/userGalleries';
import { createBlockedUserFilter } from '../users/blocks';
import { createProfileForOwner } from '../users/profile';
import { requireUnofficialTitles } from '../users/published';
import { requireOwnEditableWork } from '../users/requireAccount';
import {
  createTrackFinder,
  findPublicPlaylistsByIds,
  preloadPlaylistTracks,
  requireAudibleTrack,
  sortByScoreDescending,
  toPlaylistForListener,
  toPlaylistsForListener,
  toTrackForListener,
} from './library';
import {
  editable,
  publish,
  removeAlbumFromTrack,
  removePlaylist,
  requireOwnTrack,
  requirePublishablePlaylist,
  requireUnofficialTitlesOfOwnSongs,
  trackVisibilityMutex,
  updateTrackVisibility,
} from './publishing';
import type { StoredPlaylist, StoredTrack } from './types';
import { markUploadedSongAsUsed } from './uploads';

/**
 * Limits both the ids in one request and the total length of a playlist.
 */
const MAX_TRACKS = 500;
/**
 * Editing refuses longer titles, while an upload has its title cut to this length.
 */
const LONGEST_TITLE = 200;

const paged = { page: optional(number), pageSize: optional(number) };
/**
 * Shared by creating and editing a playlist. Editing overrides `title` to make it optional.
 */
const words = { title: textUpTo(120), description: optional(textUpTo(1000)), tempCoverPath: optional(shortText) };
const trackIds = { _musicIds: list(shortText, MAX_TRACKS) };

export const userMusicRoutes = defineApiArea(({ get, post, put, patch, delete: del }) => {
  get(
    'music/tracks/my',
    {
      query: {
        ...paged,
        _galleryId: optional(shortText),
        searchTerm: optional(shortText),
        source: optional(oneOf('generated', 'uploaded')),
        sortBy: optional(oneOf('newest', 'oldest', 'title-asc')),
        trackType: optional(oneOf('vocal', 'instrumental')),
        modelId: optional(shortText),
        minDuration: optional(number),
        maxDuration: optional(number),
        dateRange,
        starred: optional(flag),
      },
    },
    async ({ query, ...call }) => {
      const isRecent = createDateRangeFilter(query.dateRange);
      const { _galleryId } = query;
      const gallery = _galleryId && requireOwner(call.store.galleries.need(_galleryId), call.user);
      // Folders hold media, not tracks, so this is a set of media ids that is compared with
      // `_mediaId` below. Without a folder it stays empty-handed and the filter lets every track
      // through.
      const inGallery =
        gallery && new Set((await groupMediaByGallery(call.store, call.user._id, 'music')).itemsOf(gallery).map(idOf));
      // Without a search term this is an empty string, which every title includes, so nothing is
      // filtered out.
      const wanted = query.searchTerm?.trim().toLowerCase() ?? '';
      const mine: MusicTrack[] = [];
      // Tracks are converted before filtering because the length and the star are read from the
      // `media` of the converted track.
      for await (const track of call.store.tracks.gently({ _userId: call.user._id }))
        mine.push(toTrackForListener(call, track));
      const found = mine.filter(({ songTitle = '', _musicGenModelId, isInstrumental, media, _mediaId, createdAt }) => {
        // A missing or unreadable duration counts as 0: the track is listed without a minimum
        // length and drops out as soon as a minimum above 0 is set.
        const seconds = Number(media?.duration) || 0;
        // Both two-way filters compare booleans. A track is 'generated' if it has a model id, so
        // for 'uploaded' the comparison is false === false and a track without a model passes.
        // Filters that aren't set let everything through.
        return (
          songTitle.toLowerCase().includes(wanted) &&
          (!inGallery || inGallery.has(_mediaId ?? '')) &&
          (!query.source || (query.source === 'generated') === Boolean(_musicGenModelId)) &&
          (!query.trackType || (query.trackType === 'instrumental') === Boolean(isInstrumental)) &&
          (!query.modelId || _musicGenModelId === query.modelId) &&
          seconds >= (query.minDuration ?? 0) &&
          seconds <= (query.maxDuration ?? Infinity) &&
          (!query.starred || media?.starred) &&
          isRecent(createdAt)
        );
      });
      const sorted =
        query.sortBy === 'title-asc'
          ? [...found].sort((a, b) => (a.songTitle ?? '').localeCompare(b.songTitle ?? ''))
          : sortNewestFirst(found);
      // 'oldest' is the newest-first order turned round. It can't disturb the title order, since
      // `sortBy` has one value at a time.
      if (query.sortBy === 'oldest') sorted.reverse();
      // Pages are cut after filtering and sorting, so each page is filled from the matching tracks
      // alone.
      const { data, total } = getPageOfList(sorted, { page: query.page, limit: query.pageSize });
      return { tracks: data, total };
    },
  );

  get('music/tracks/:musicId', call =>
    toTrackForListener(call, requireOwner(call.store.tracks.need(call.params.musicId), call.user)),
  );

  patch(
    'music/tracks/:musicId',
    {
      body: {
        songTitle: optional(textUpTo(LONGEST_TITLE)),
        description: optional(textUpTo(2000)),
        genres: optional(list(oneOf(...MUSIC_GENRES.map(({ slug }) => slug)), MAX_GENRES_PER_TRACK)),
        explicit: optional(flag),
        pickerNote: optional(textUpTo(300)),
        tempCoverPath: optional(shortText),
        imageUrl: optionalOrNull(shortText),
        lyrics: optional(textUpTo(3500)),
        isInstrumental: optional(flag),
      },
    },
    async ({ body: { tempCoverPath, songTitle, description, ...rest }, ...call }) => {
      // Looks the track up anew on each call and refuses a published one. It runs again after the
      // upload step, because the track may have been published or removed during that wait.
      const find = () => {
        const track = requireOwnTrack(call, call.params.musicId);
        if (track.visibility === 'public')
          throw badRequest('This track belongs to a published album. Unpublish the album first.');
        return track;
      };
      // A client may send the current picture back unchanged. Ownership is checked only for a
      // picture that differs from the stored one.
      if (rest.imageUrl && rest.imageUrl !== find().imageUrl) requireOwnPicture(call, rest.imageUrl);
      // A field that wasn't sent stays as it is. An empty description is a real value and clears
      // the old one, whereas an empty title is refused by `named`.
      const change = {
        ...rest,
        ...(songTitle !== undefined && { songTitle: named(songTitle) }),
        ...(description !== undefined && { description: cleanPublicText(description) }),
      };
      // Spread last when the track is changed, so an uploaded cover wins over an `imageUrl` in the
      // same request.
      const cover = tempCoverPath ? { imageUrl: await markUploadedPictureAsUsed(call, tempCoverPath) } : {};
      const { _id, visibility } = find();
      // `find` has already refused public tracks, so this concerns tracks that are neither private
      // nor public, such as unlisted ones.
      if (visibility !== 'private') requireUnofficialTitles([songTitle]);
      return toTrackForListener(call, call.store.tracks.change(_id, { ...change, ...cover }));
    },
  );

  del('music/tracks/:musicId', call => {
    const { store, user } = call;
    // The track and its media entry go together. The count in the answer is taken after the
    // removal, so it no longer includes this track. Playlists may still hold the id, which is why
    // adding tracks to them filters out ids that no longer exist.
    const { _id, _mediaId } = requireOwnTrack(call, call.params.musicId);
    store.tracks.remove(_id);
    if (_mediaId) store.media.remove(_mediaId);
    return { userCounts: { audioGalleryCount: createProfileForOwner(store, user).audioGalleryCount } };
  });

  /** A repeated call with the same file returns the existing track. */
  post(
    'music/tracks/from-upload',
    { body: { tempPath: shortText, title: optional(shortText), _galleryId: optional(shortText) } },
    async ({ body: { tempPath, title = '', _galleryId }, ...call }) => {
      const { store, user } = call;
      // The folder is checked before the upload is marked as used, so a wrong folder leaves the
      // upload untouched.
      if (_galleryId) {
        const { mediaType } = requireOwner(store.galleries.need(_galleryId), user);
        if (mediaType !== 'music') throw badRequest('This folder is for another type of file.');
      }
      const sound = await markUploadedSongAsUsed(call, tempPath);
      // Searching and adding happen in one callback without `await`, so two equal requests can't
      // both find nothing and add the same song twice.
      return store.together(() => {
        // The URL identifies the file. If its media entry exists but the track doesn't, a new
        // track is attached to the existing entry.
        const known = store.media.one({ _userId: user._id, url: sound.url });
        const media = known ?? store.media.add({ ...sound, type: 'music', _userId: user._id, _galleryId });
        const track = store.tracks.one({ _userId: user._id, _mediaId: media._id });
        if (track) return toTrackForListener(call, track);
        // The title doesn't go through `named`, so an upload without a title is accepted. The
        // track starts private and without a model id, which is what makes the list above count it
        // as uploaded.
        const added: Omit<StoredTrack, '_id'> = {
          songTitle: cleanPublicLine(title).slice(0, LONGEST_TITLE),
          lyrics: '',
          isInstrumental: false,
          genres: [],
          visibility: 'private',
          _userId: user._id,
          _mediaId: media._id,
        };
        return toTrackForListener(call, store.tracks.add(added));
      });
    },
  );

  get(
    'music/playlists/my',
    { query: { ...paged, type: optional(oneOf('album', 'playlist')), containsTrackId: optional(shortText) } },
    async ({ query: { type, containsTrackId, page, pageSize }, ...call }) => {
      // Whatever isn't an album counts as a playlist, including stored types with another name.
      const isWanted = (playlist: StoredPlaylist) =>
        !type || (playlist.type === 'album' ? 'album' : 'playlist') === type;
      const mine = await call.store.playlists.gather({ _userId: call.user._id }, isWanted);
      const { data, total } = getPageOfList(sortNewestFirst(mine), { page, limit: pageSize });
      const sent = await toPlaylistsForListener(call, data);
      // Playlists are matched with their stored records by position, so `toPlaylistsForListener`
      // must return one result per record in the same order. `containsTrack` is present only when
      // a track was asked about.
      const playlists = sent.map((playlist, i) => ({
        ...playlist,
        ...(containsTrackId && { containsTrack: data[i]!._trackIds.includes(containsTrackId) }),
      }));
      return { playlists, total };
    },
  );

  get('music/playlists/saved', { query: paged }, async ({ query, ...call }) => {
    const saved = sortNewestFirst(call.store.activities.where({ _userId: call.user._id, type: 'collects' }));
    const ids = saved.flatMap(({ _musicPlaylistId }) => _musicPlaylistId ?? []);
    // The page is cut after looking up the public playlists, so saved ones that are no longer
    // public leave no gaps in it.
    return {
      playlists: getPageOfList(await findPublicPlaylistsByIds(call, ids), { page: query.page, limit: query.pageSize })
        .data,
    };
  });

  get('music/playlists/recent', { query: paged }, async ({ query, ...call }) => {
    const heard = call.store.players.where({ _userId: call.user._id }).flatMap(({ heard }) => heard);
    // Sorted by listening time, latest first. The set below keeps the first occurrence of an id: A
    // at 1, B at 2 and A at 3 give A, B, A and then A, B. Entries without a playlist drop out.
    const ids = sortByScoreDescending(heard, ({ at }) => at).flatMap(({ _playlistId }) => _playlistId ?? []);
    const found = [...new Set(ids)].flatMap(id => call.store.playlists.get(id) ?? []);
    // Users see their own playlists whatever the visibility, but those of others only while
    // public. The limit is applied after both filters, so hidden playlists don't use up places.
    const seen = found
      .filter(({ visibility, _userId }) => visibility === 'public' || _userId === call.user._id)
      .filter(createBlockedUserFilter(call));
    return { playlists: await toPlaylistsForListener(call, seen.slice(0, query.pageSize ?? 30)) };
  });

  post(
    'music/playlists',
    { body: { ...words, type: optional(oneOf('album', 'playlist')) } },
    async ({ body, ...call }) => {
      const { type = 'playlist', title, description = '', tempCoverPath } = body;
      // The title is checked before the cover is marked as used, because the properties are
      // evaluated in order. A refused title therefore leaves the upload alone. A new playlist
      // starts private and empty.
      const added = call.store.playlists.add({
        type,
        title: named(title),
        description: cleanPublicText(description),
        imageUrl: tempCoverPath ? await markUploadedPictureAsUsed(call, tempCoverPath) : null,
        _userId: call.user._id,
        visibility: 'private',
        explicit: false,
        nsfw: false,
        _trackIds: [],
      } as Omit<StoredPlaylist, '_id'>);
      return toPlaylistForListener(call, added);
    },
  );

  patch(
    'music/playlists/:playlistId',
    { body: { ...words, title: optional(textUpTo(120)), visibility: optional(oneOf('public', 'private')) } },
    async ({ body: { title, description, tempCoverPath, visibility }, ...call }) => {
      const find = () => requireOwnEditableWork(call.store.playlists, call.params.playlistId, call.user);
      // The result is not needed. This call refuses strangers and unknown ids before the upload is
      // marked as used.
      find();
      const change: Partial<MusicPlaylist> = {
        ...(title !== undefined && { title: named(title) }),
        ...(description !== undefined && { description: cleanPublicText(description) }),
        ...(tempCoverPath && { imageUrl: await markUploadedPictureAsUsed(call, tempCoverPath) }),
      };
      // Takes turns with the user's other requests that change tracks or visibility. The playlist
      // is read again inside, since it may have changed during the upload or while waiting for the
      // turn.
      return trackVisibilityMutex(call.user._id, async () => {
        const playlist = find();
        // Changing only the visibility passes, or a playlist could never be unpublished. A request
        // that sends 'private' together with a new title is refused as long as the playlist is
        // public.
        if (Object.keys(change).length && playlist.visibility === 'public')
          throw badRequest("Published playlists can't be edited. Unpublish it first to make changes.");
        // Sending the current visibility again is no change, so nothing is published twice.
        const isOther = visibility !== undefined && visibility !== playlist.visibility;
        // Stands before the first write, so a playlist that can't be published keeps its old texts
        // too.
        if (isOther && visibility === 'public') requirePublishablePlaylist(call, playlist);
        const changed = call.store.playlists.change(playlist._id, change);
        if (isOther) await publish(call, changed, visibility);
        // Read again because publishing may have stored further changes, and the answer should
        // show the final state.
        const kept = call.store.playlists.need(playlist._id);
        return toPlaylistForListener(call, kept, await preloadPlaylistTracks(kept, createTrackFinder(call)));
      });
    },
  );

  // The ownership check runs inside the turn, so the playlist handed to the removal is the one
  // that exists at that moment.
  del('music/playlists/:playlistId', ({ params, ...call }) =>
    trackVisibilityMutex(call.user._id, () =>
      removePlaylist(call, requireOwnEditableWork(call.store.playlists, params.playlistId, call.user)),
    ),
  );

  post('music/playlists/:playlistId/tracks', { body: trackIds }, ({ params, body, ...call }) =>
    trackVisibilityMutex(call.user._id, async () => {
      const playlist = editable(call, params.playlistId);
      const isAlbum = playlist.type === 'album';
      // Ids of deleted tracks are dropped here. They don't count towards the limit, and the next
      // write removes them from the playlist.
      const there = playlist._trackIds.filter(id => call.store.tracks.get(id));
      // With a and b in the playlist, a request for b, c and c adds just c.
      const added = [...new Set(body._musicIds)].filter(id => !there.includes(id));
      if (there.length + added.length > MAX_TRACKS) throw badRequest(`You can add at most ${MAX_TRACKS} tracks.`);
      // The whole list is checked before anything is stored, so one unsuitable track refuses the
      // request as a whole. An album takes only the user's own tracks that aren't in an album yet,
      // while a playlist takes what the user may listen to.
      for (const id of added) {
        const track = isAlbum ? requireOwnTrack(call, id) : requireAudibleTrack(call, id);
        if (isAlbum && track._albumId) throw badRequest(`"${track.songTitle}" belongs to another album.`);
      }
      if (playlist.visibility === 'public') requireUnofficialTitlesOfOwnSongs(call, added);
      call.store.playlists.change(playlist._id, { _trackIds: [...there, ...added] });
      // Tracks of an album carry its id and a copy of its title, besides being listed in the album
      // itself.
      const place = { _albumId: playlist._id, _albumTitle: playlist.title };
      // A track may be deleted while the others are being changed, so each one is looked up again
      // before it is written.
      if (isAlbum)
        await call.store.oneByOne(added, id => call.store.tracks.get(id) && call.store.tracks.change(id, place));
      // Comes last, when the new list and the album of each track are already stored.
      await updateTrackVisibility(call, added);
    }),
  );

  /** Tracks missing from the new order are kept at the end. */
  put('music/playlists/:playlistId/tracks/reorder', { body: trackIds }, ({ params, body, ...call }) => {
    const { _id, _trackIds } = editable(call, params.playlistId);
    // Ids that aren't in the playlist are ignored, as are repeated ones. With a, b, c stored and
    // c, x, a sent, this gives c, a, and b follows from `rest`.
    const named = [...new Set(body._musicIds)].filter(id => _trackIds.includes(id));
    const rest = _trackIds.filter(id => !named.includes(id));
    call.store.playlists.change(_id, { _trackIds: [...named, ...rest] });
  });

  del('music/playlists/:playlistId/tracks/:trackId', ({ params, ...call }) =>
    trackVisibilityMutex(call.user._id, async () => {
      const playlist = editable(call, params.playlistId);
      // The track's link to the album and the list of the album change together, so no other
      // request sees one without the other. The visibility is updated afterwards, from the new
      // state.
      call.store.together(() => {
        removeAlbumFromTrack(call, playlist, params.trackId);
        const _trackIds = playlist._trackIds.filter(id => id !== params.trackId);
        call.store.playlists.change(playlist._id, { _trackIds });
      });
      await updateTrackVisibility(call, [params.trackId]);
    }),
  );
});

const idOf = ({ _id }: { _id: string }) => _id;

/**
 * The title is cleaned before it is tested, so one of which nothing remains after cleaning is
 * refused like an empty one.
 */
function named(title: string) {
  const name = cleanPublicLine(title);
  if (!name) throw badRequest('Please enter a title.');
  return name;
}
