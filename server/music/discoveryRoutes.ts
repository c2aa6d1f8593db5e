/*
 * Answers what listeners ask for: the home page, lists to browse, search, radio, single songs and
 * playlists, and what to play next. Most handlers take a list that the library has already
 * narrowed to what the caller may see, then filter, sort and cut it. Songs stay summaries until
 * the end, and only the chosen ones are loaded in full. The last two routes count plays: a player
 * is first linked to a user, and its progress reports are then matched to that link by a hash of
 * its id.
 */
import { createHash } from 'node:crypto';
import type { MusicPlaylist } from '@/types/music';
import { defineApiArea } from '../../kit/area';
import { getPageOfList } from '../../kit/lists';
import { createMediaRef } from '../../kit/mediaRef';
import { containsAllWords, joinTextsForSearch, parseSearchWords } from '../../kit/searchWords';
import { flag, number, oneOf, optional, shortText } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import { createStorylineCard } from '../feeds/cards';
import { countSongPlay } from '../statistics/counting';
import { createBlockedUserFilter, createFilterOfUsersBlockedByOwners } from '../users/blocks';
import { canAppearOnHomePage, interleaveAuthors } from '../users/published';
import {
  artists,
  createTrackFinder,
  findPublicPlaylistsByUser,
  findPublicTracksByUser,
  genres,
  getPlayCount,
  listAudibleTracksOfPlaylist,
  listPublicTracks,
  loadTracksOfSummaries,
  PLAYLIST_SORT_VALUES,
  preloadPlaylistTracks,
  requireAudibleTrack,
  requireVisiblePlaylist,
  sortByScoreDescending,
  sortPublicMusic,
  TRACK_SORT_VALUES,
  toPlaylistForListener,
  toTrackForListener,
} from './library';
import { findMusicHomePlaylists, listPublicPlaylists, loadPlaylistsWithGenres } from './publicPlaylists';

/**
 * Also the page size when a caller names none, and the limit for the stories shown with a
 * playlist.
 */
const SHELF = 12;
const RADIO = 12;
/**
 * Three songs still make a single; with the fourth an album moves to the shelves for long ones.
 */
const MAX_TRACKS_OF_SINGLE = 3;
const MAX_PLAYERS_PER_USER = 50;
/**
 * The home page and the radio itself share this card, so the two can't differ in title or picture.
 */
const RADIO_CARD = { title: 'Lumari Radio', imageUrl: createMediaRef('music/station.webp') };

const paged = { page: optional(number), pageSize: optional(number) };
const nsfw = { nsfw: optional(flag) };
/**
 * Translates the query into what getPageOfList takes: pageSize becomes the limit, 12 if it is left
 * out.
 */
const asked = ({ page, pageSize }: { page?: number; pageSize?: number }) => ({ page, limit: pageSize ?? SHELF });

export const music = defineApiArea(({ get, post }) => {
  get('music/home', { access: 'anyone', query: nsfw }, async ({ query, ...call }) => {
    // One list feeds all the playlist shelves, so a long album can be among the new, the trending
    // and the all-time ones at once.
    const all = await findMusicHomePlaylists(call, query.nsfw);
    const albums = all.filter(({ type }) => type === 'album');
    // An album without a count is taken for one with 0 songs, and so for a single.
    const long = albums.filter(({ trackCount = 0 }) => trackCount > MAX_TRACKS_OF_SINGLE);
    const charts = all.filter(({ system }) => system?.chartKey);
    // Sorts before it cuts, so that a shelf holds the best 12 and not the first 12. Charts don't
    // pass through here and are all shown.
    const shelf = (list: MusicPlaylist[], order: keyof typeof PLAYLIST_SORT_VALUES) =>
      sortPublicMusic(list, PLAYLIST_SORT_VALUES, order).slice(0, SHELF);
    // Genres come from songs that the home page may show to this user, so none is offered that
    // rests on other songs alone.
    return {
      genres: genres(listPublicTracks(call, query.nsfw).filter(one => canAppearOnHomePage(call.store, one, call.user))),
      charts,
      radio: RADIO_CARD,
      newAlbums: shelf(albums, 'new'),
      hotSingles: shelf(
        albums.filter(album => !long.includes(album)),
        'hot',
      ),
      topAlbums: shelf(long, 'trending'),
      allTimeAlbums: shelf(long, 'top'),
      topPlaylists: shelf(
        all.filter(({ type, system }) => type !== 'album' && !system?.chartKey),
        'trending',
      ),
      topArtists: artists(call, query.nsfw)
        .filter(({ playCount }) => playCount)
        .slice(0, SHELF),
    };
  });

  // Wider than the genres of the home page: any listed song counts, without the check for that
  // page.
  get('music/genres', { access: 'anyone', query: nsfw }, ({ query, ...call }) =>
    genres(listPublicTracks(call, query.nsfw)),
  );

  get('music/artists/discover', { access: 'anyone', query: { ...paged, ...nsfw } }, ({ query, ...call }) => ({
    artists: getPageOfList(artists(call, query.nsfw), asked(query)).data,
  }));

  get(
    'music/playlists/discover',
    {
      access: 'anyone',
      query: {
        ...paged,
        ...nsfw,
        type: optional(oneOf('album', 'playlist')),
        sort: optional(oneOf('new', 'hot', 'trending', 'top')),
        searchTerm: optional(shortText),
        minTracks: optional(number),
        maxTracks: optional(number),
      },
    },
    async ({
      query: { type, sort = 'trending', searchTerm = '', minTracks = 1, maxTracks = Infinity, ...query },
      ...call
    }) => {
      // Used only if there is a search term; the filter below tests the term first.
      const words = parseSearchWords(searchTerm);
      // Whatever isn't an album counts as a playlist. Empty playlists are left out unless
      // minTracks is set to 0, and charts turn up only when somebody searches, by title or user
      // name.
      const found = (await listPublicPlaylists(call, query.nsfw)).filter(
        ({ title, user, trackCount = 0, system, ...one }) =>
          (!type || (one.type === 'album' ? 'album' : 'playlist') === type) &&
          trackCount >= minTracks &&
          trackCount <= maxTracks &&
          (searchTerm ? containsAllWords(joinTextsForSearch(title, user?.username), words) : !system?.chartKey),
      );
      // The totals belong to the whole filtered list, not to the page.
      const { data, total, totalPages } = getPageOfList(
        sortPublicMusic(found, PLAYLIST_SORT_VALUES, sort),
        asked(query),
      );
      return { playlists: data, total, totalPages };
    },
  );

  get(
    'music/tracks/discover',
    {
      access: 'anyone',
      query: {
        ...paged,
        ...nsfw,
        sortBy: optional(oneOf('hot', 'top', 'new')),
        genre: optional(shortText),
      },
    },
    ({ query: { sortBy = 'hot', genre, ...query }, ...call }) => {
      const found = listPublicTracks(call, query.nsfw).filter(({ genres }) => !genre || genres.includes(genre));
      const { data, total } = getPageOfList(sortPublicMusic(found, TRACK_SORT_VALUES, sortBy), asked(query));
      // Loads just the songs of this page; the total was counted on summaries.
      return { tracks: loadTracksOfSummaries(call, data), total };
    },
  );

  get('music/search', { access: 'anyone', query: { q: shortText, ...nsfw } }, async ({ query, ...call }) => {
    const words = parseSearchWords(query.q);
    // A query without any words finds nothing, where an unchecked filter could let everything
    // through. The cut at 30 keeps the order of the list it is given.
    const find = <T>(list: T[], read: (one: T) => string) =>
      words.length ? list.filter(one => containsAllWords(read(one), words)).slice(0, 30) : [];
    const everything = await listPublicPlaylists(call, query.nsfw);
    const people = artists(call, query.nsfw);
    // Made from the same list as the artists, so each of them has an entry. The owner of a song
    // may have none, and then the song is searched by its own names alone.
    const nameOf = new Map(people.map(({ _userId, user }) => [_userId, joinTextsForSearch(user.username)]));
    // Sorted before the search cuts at 30, so the most played matches are the ones that remain.
    const tracks = sortByScoreDescending(listPublicTracks(call, query.nsfw), getPlayCount);
    return {
      tracks: loadTracksOfSummaries(
        call,
        find(tracks, ({ names, _userId = '' }) => `${names}\n${nameOf.get(_userId) ?? ''}`),
      ),
      artists: find(people, ({ _userId }) => nameOf.get(_userId)!),
      albums: find(
        everything.filter(({ type }) => type === 'album'),
        ({ title, user }) => joinTextsForSearch(title, user?.username),
      ),
    };
  });

  get('music/radio/next', { access: 'anyone', query: nsfw }, ({ query, ...call }) => {
    // A draw with weights: a song without plays gets up to 1, one with 100 plays up to 1 + ln 101,
    // about 5.6. Popular songs come up more often, but the logarithm leaves the others a chance.
    const chance = sortByScoreDescending(
      listPublicTracks(call, query.nsfw),
      track => Math.random() * (1 + Math.log1p(getPlayCount(track))),
    );
    // The authors are mixed before the cut; the other way round, the 12 songs could already be
    // mostly by one of them.
    return { ...RADIO_CARD, tracks: loadTracksOfSummaries(call, interleaveAuthors(chance).slice(0, RADIO)) };
  });

  get(
    'music/users/:userId/tracks',
    { access: 'anyone', query: { ...paged, ...nsfw, sortBy: optional(shortText) } },
    call => {
      const { params, query } = call;
      const theirs = findPublicTracksByUser(call, params.userId, query.nsfw);
      const { data, total } = getPageOfList(sortByScoreDescending(theirs, getPlayCount), asked(query));
      return { tracks: data.map(track => toTrackForListener(call, track)), total };
    },
  );

  get('music/users/:userId/playlists', { access: 'anyone', query: { ...paged, ...nsfw } }, async call => {
    const theirs = await findPublicPlaylistsByUser(call, call.params.userId, call.query.nsfw);
    // Newest first, unlike this user's songs above, which go by plays.
    const { data, total } = getPageOfList(sortByScoreDescending(theirs, PLAYLIST_SORT_VALUES.new), asked(call.query));
    return { playlists: data, total };
  });

  get('music/tracks/:musicId/public', { access: 'anyone' }, call =>
    toTrackForListener(call, requireAudibleTrack(call, call.params.musicId)),
  );

  get(
    'music/playlists/:playlistId',
    { access: 'anyone', query: { ...paged, ...nsfw } },
    async ({ params, query, ...call }) => {
      // Loading takes time, and the playlist may be hidden, changed or deleted meanwhile. That is
      // why it is asked for again below, with the access check, and only the second result is
      // shown.
      const find = await preloadPlaylistTracks(
        requireVisiblePlaylist(call, params.playlistId),
        createTrackFinder(call),
      );
      const playlist = requireVisiblePlaylist(call, params.playlistId);
      const { overview, storylines } = call.store;
      // Open stories that use this playlist, without those that the block filters for the caller
      // and for the playlist's owner take out. The cut comes last, so blocked ones don't use up
      // places.
      const attached = overview
        .storylines()
        .filter(({ isOpen, playlists }) => isOpen && playlists.includes(playlist._id))
        .filter(createBlockedUserFilter(call))
        .filter(createFilterOfUsersBlockedByOwners(call.store, [playlist._userId]))
        .slice(0, SHELF);
      // Up to 500 songs if no page size is given. The overview knows only the outline of a story,
      // so its card is made from the full row.
      return {
        playlist: toPlaylistForListener(call, playlist, find),
        tracks: listAudibleTracksOfPlaylist(call, playlist, query.nsfw, find).slice(0, query.pageSize ?? 500),
        attachedStorylines: await mapInSteps(attached, ({ _id }) => createStorylineCard(storylines.need(_id), call)),
      };
    },
  );

  get(
    'music/playlists/:playlistId/next-up',
    { access: 'anyone', query: { exclude: optional(shortText), ...nsfw } },
    async ({ params, query: { exclude = '', ...query }, ...call }) => {
      const current = requireVisiblePlaylist(call, params.playlistId);
      const find = await preloadPlaylistTracks(current, createTrackFinder(call));
      // Passes true where other calls pass the caller's nsfw choice: all genres of the current
      // playlist count for the comparison, and the choice applies only to what is suggested.
      const liked = new Set(
        listAudibleTracksOfPlaylist(call, current, true, find).flatMap(({ genres = [] }) => genres),
      );
      // The caller sends the playlists to skip as ids with commas between them; the current one is
      // skipped in any case.
      const heard = new Set([current._id, ...exclude.split(',')]);
      const rest = (await loadPlaylistsWithGenres(call, query.nsfw)).filter(
        ({ card }) =>
          !heard.has(card._id) &&
          card.type === current.type &&
          !card.system?.chartKey &&
          // The next playlist starts automatically, so it must be one that the home page may show.
          canAppearOnHomePage(call.store, card, call.user),
      );
      /** Compares shares of genres, because long playlists would otherwise always win. */
      const kinship = ({ genres }: (typeof rest)[number]) => {
        // With pop and rock liked, a playlist with the genres pop, pop, rock, jazz has 3 alike of
        // 2 kinds: 2 + 3 / 5 = 2.6. The fraction stays below 1, so the number of shared kinds
        // decides and the share only breaks ties. The 1 added below the line also prevents 0 / 0
        // for a playlist without genres.
        const alike = genres.filter(genre => liked.has(genre));
        return new Set(alike).size + alike.length / (genres.length + 1);
      };
      // Without any candidate the playlist is undefined, and callers must expect that.
      return { playlist: sortByScoreDescending(rest, kinship)[0]?.card };
    },
  );

  // The one route here that names no access of its own: it counts on there being a user. A
  // playlist that doesn't exist is simply not saved.
  get('music/playlists/:playlistId/engagement-status', ({ params, store, user }) => ({
    saved: Boolean(store.activities.one({ _userId: user._id, type: 'collects', _musicPlaylistId: params.playlistId })),
  }));

  /** Links a player to the signed-in user, so that its later reports count for that user. */
  post('music/player-session', { access: 'anyone', body: { sid: shortText } }, ({ body, store, user }) => {
    if (!user) return { registered: false };
    // The helper stands further down as a const. That works because handlers run on requests, when
    // the whole module has been loaded.
    const _id = sessionId(body.sid);
    const known = store.players.get(_id);
    // Keeps what this player has heard. With a fresh row, signing in again would let the same song
    // count twice within the hour.
    if (known?._userId === user._id) store.players.change(_id, {});
    else {
      // The old row must go first, since the new one takes the same id.
      store.players.remove(_id);
      // The previous user of this player keeps their history.
      if (known?.heard.length) store.players.add({ _userId: known._userId, heard: known.heard });
      // Starts with nothing heard, so the new user's plays aren't held back by those of the
      // previous one.
      store.players.add({ _id, _userId: user._id, heard: [] });
      // Skips the 50 newest rows, the one just added among them, and removes the rest. Rows that
      // only keep the history of a lost player belong to the user too and take up places.
      const older = store.players.where({ _userId: user._id }, { newest: true, skip: MAX_PLAYERS_PER_USER });
      for (const one of older) store.players.remove(one._id);
    }
    return { registered: true };
  });

  post(
    'music/progress-sync/:sid',
    { access: 'public', body: { mediaId: shortText, position: number } },
    ({ params, body, store }) => {
      // Found only if the session route has stored the same hash; the report itself needs no
      // signed-in caller.
      const player = store.players.get(sessionId(params.sid));
      // "t1|p9" gives the song t1 and the playlist p9; a song played on its own has no bar, and
      // its playlist stays undefined.
      const [trackId, _playlistId] = body.mediaId.split('|');
      const track = store.tracks.get(trackId);
      // Unknown players, unknown songs and positions below 10 are passed over without an error.
      if (!player || !track || body.position < 10) return;
      const since = Date.now() - 3600_000;
      // The hour runs from the report that counted. Later ones for the same song are dropped
      // without renewing it, so a song on repeat counts again once the hour is over.
      const lately = player.heard.filter(({ at }) => at > since);
      if (lately.some(({ _musicId }) => _musicId === track._id)) return;
      // Remembers the play before it is counted, so that the next report finds it. Only the last
      // 100 are kept, the oldest dropping out first.
      store.players.change(player._id, {
        heard: [...player.heard, { _musicId: track._id, _playlistId, at: Date.now() }].slice(-100),
      });
      // Credits the user linked to the player, whoever sent the report.
      countSongPlay(store, track, player._userId);
    },
  );
});

/** Any caller who knows a player's id could report for it, so only a hash is stored. */
const sessionId = (sid: string) => createHash('sha256').update(sid).digest('hex').slice(0, 24);
