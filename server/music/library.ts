/*
 * Turns stored tracks and playlists into what one listener may see, hear and sort. A stored record
 * first passes a visibility test, then loses the fields meant for its owner, and only then goes
 * out. Playlists are built from their songs through a track finder, which remembers its answers
 * for one listener, so a list of playlists shares one finder and loads it in steps beforehand.
 * Totals, covers and the nsfw flag of a playlist depend on the songs this listener can hear, so
 * filters on them must run after the conversion. The rest ranks the results and derives artists
 * and genres from the public tracks.
 */
import type { MusicArtist, MusicPlaylist, MusicTrack } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import { notFound } from '../../kit/errors';
import { cleanPublicText } from '../../kit/plainText';
import { iterateInSteps, mapInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import type { TrackSummary } from '../feeds/workSummaries';
import { toMediaEntry } from '../media/mediaEntry';
import { createBlockedUserFilter } from '../users/blocks';
import { interleaveAuthors, newestWorkOfEachUser } from '../users/published';
import type { User } from '../users/types';
import type { StoredPlaylist, StoredTrack } from './types';

export interface MusicListener {
  store: Store;
  user: User | null;
}

/**
 * Picks the few user fields that may go out. It gives undefined for an unknown user, so callers
 * can fall back on the user stored in the record.
 */
const publicUser = (store: Store, id: string | null | undefined) => {
  const known = store.users.get(id);
  return known && { _id: known._id, username: known.username, cover: known.cover ?? undefined };
};

/**
 * Makes no visibility check, so callers must have settled that before. The owner gets the full
 * record with the prompt and the stored media; everyone else gets a reduced one.
 */
export function toTrackForListener(
  { store, user }: MusicListener,
  track: StoredTrack,
  owner = publicUser(store, track._userId),
): MusicTrack {
  const file = store.media.get(track._mediaId);
  const isOwn = user !== null && track._userId === user._id;
  const sent = { ...track, user: owner ?? track.user };
  if (isOwn) return { ...sent, media: file ?? track.media };
  // Until the owner writes a description, it is the same as the prompt, which other users must not see.
  const isWritten = track.description !== cleanPublicText(track.musicPrompt ?? '');
  // The overrides must follow the spread, or the stored prompt and description would win.
  return {
    ...sent,
    musicPrompt: undefined,
    description: isWritten ? track.description : undefined,
    media: file ? toMediaEntry(file) : track.media,
  };
}

/**
 * An unlisted song passes here for anyone who asks for it by id. Playlists are stricter: `maySee`
 * lets others in only while they are public.
 */
export const canHearTrack = ({ user }: { user: { _id: string } | null }, track: StoredTrack) =>
  track.visibility !== 'private' || track._userId === user?._id;
const maySee = ({ user }: Pick<MusicListener, 'user'>, playlist: StoredPlaylist) =>
  playlist.visibility === 'public' || playlist._userId === user?._id;

/**
 * Somebody else's private track is reported as not found instead of forbidden.
 */
export function requireAudibleTrack(listener: MusicListener, id: string) {
  const track = listener.store.tracks.need(id);
  if (!canHearTrack(listener, track)) throw notFound('This track');
  return track;
}

export function requireVisiblePlaylist(listener: MusicListener, id: string) {
  const playlist = listener.store.playlists.need(id);
  if (!maySee(listener, playlist)) throw notFound('This playlist');
  return playlist;
}

/**
 * Returns a test that tells whether a song is visible to others in this playlist: the playlist owner's own songs, and
 * songs that are public anyway. Unlisted songs of other users stay hidden.
 */
export function createPlaylistTrackFilter(store: Store, { _userId }: StoredPlaylist) {
  const isOut = createPublicSongTest(store);
  return (track: StoredTrack) => track._userId === _userId || isOut(track);
}

/**
 * A song counts as out if it is public itself or stands in a public playlist of its own owner; a
 * stranger's playlist does not publish it. The ids are remembered per owner for as long as the
 * test lives, so later changes to playlists are not noticed.
 */
function createPublicSongTest(store: Store) {
  const published = new Map<string | null | undefined, Set<string>>();
  const isOut = ({ _id, _userId, visibility }: StoredTrack) => {
    if (visibility === 'public') return true;
    const all = () => store.playlists.where({ _userId, visibility: 'public' }).flatMap(({ _trackIds }) => _trackIds);
    if (!published.has(_userId)) published.set(_userId, new Set(all()));
    return published.get(_userId)!.has(_id);
  };
  /** Reads the owner's playlists beforehand in steps, because `isOut` would read them all at once. */
  const learn = async ({ _userId, visibility }: StoredTrack) => {
    if (visibility !== 'public' && !published.has(_userId))
      published.set(_userId, await findPublishedTrackIds(store, _userId));
  };
  return Object.assign(isOut, { learn });
}

export async function findPublishedTrackIds(store: Store, _userId: StoredTrack['_userId']) {
  const found = new Set<string>();
  for await (const { _trackIds } of store.playlists.gently({ _userId, visibility: 'public' }))
    for (const id of _trackIds) found.add(id);
  return found;
}

/** Playlists of other users are included only while they are public. */
export function refreshPlaylistsInStory<T extends Pick<Storyline, '_userId' | 'musicPlaylists'>>(
  store: Store,
  story: T,
): T {
  // Without playlists the same story object comes back, not a copy.
  if (!story.musicPlaylists?.length) return story;
  const musicPlaylists = story.musicPlaylists.flatMap(known => {
    const playlist = store.playlists.get(known._id);
    if (!playlist || !(playlist.visibility === 'public' || playlist._userId === story._userId)) return [];
    const { title, description, imageUrl, _userId } = playlist;
    // Current playlist data replaces what the story had saved; other saved fields stay.
    return { ...known, title, description, imageUrl, user: publicUser(store, _userId) ?? playlist.user };
  });
  return { ...story, musicPlaylists };
}

/**
 * The remembered entries hold the form made for one listener, so a finder must not be shared
 * between listeners or kept for long.
 */
export function createTrackFinder(listener: MusicListener) {
  const { store } = listener;
  const known = new Map<
    string,
    { track: StoredTrack; sent: MusicTrack; isOut: boolean; isHere: boolean } | undefined
  >();
  const isOut = createPublicSongTest(store);
  const isHere = createBlockedUserFilter(listener);
  const owners = new Map<string | undefined, ReturnType<typeof publicUser>>();
  const ownerOf = ({ _userId }: StoredTrack) => {
    if (!owners.has(_userId)) owners.set(_userId, publicUser(store, _userId));
    return owners.get(_userId);
  };
  const find = (id: string) => {
    // Asks `has`, not `get`, because a deleted track is remembered as undefined and should not be
    // looked up again.
    if (!known.has(id)) {
      const track = store.tracks.get(id);
      const sent = track && toTrackForListener(listener, track, ownerOf(track));
      known.set(id, track && sent && { track, sent, isOut: isOut(track), isHere: isHere(track) });
    }
    return known.get(id);
  };
  const ahead = async (id: string) => {
    const track = known.has(id) ? undefined : store.tracks.get(id);
    // Must finish before `find`, whose `isOut` would otherwise read all the owner's public
    // playlists in one go.
    if (track) await isOut.learn(track);
    find(id);
  };
  return Object.assign(find, { ahead });
}

export async function preloadPlaylistTracks({ _trackIds }: StoredPlaylist, find: ReturnType<typeof createTrackFinder>) {
  for await (const id of iterateInSteps(_trackIds)) await find.ahead(id);
  return find;
}

/**
 * In somebody else's playlist a song must also be out or belong to the playlist's owner, and its
 * owner must pass the block filter. In their own playlist listeners keep such songs, as long as
 * they are not private. An id listed twice yields the song twice.
 */
export const listAudibleTracksOfPlaylist = (
  listener: MusicListener,
  playlist: StoredPlaylist,
  nsfw = false,
  find = createTrackFinder(listener),
) => {
  const { _trackIds, _userId } = playlist;
  // Without the first test, a playlist that has no owner would count as the visitor's own, since
  // undefined equals undefined.
  const isOwn = Boolean(_userId) && _userId === listener.user?._id;
  return _trackIds
    .flatMap(id => find(id) ?? [])
    .filter(
      ({ track }) => canHearTrack(listener, track) && (nsfw || !track.nsfw || track._userId === listener.user?._id),
    )
    .filter(({ track, isOut, isHere }) => isOwn || (isHere && (isOut || track._userId === _userId)))
    .map(({ sent }) => sent);
};

const COLLAGE = 4;

export function toPlaylistForListener(
  listener: MusicListener,
  playlist: StoredPlaylist,
  find = createTrackFinder(listener),
): MusicPlaylist {
  // Takes the ids out of the record, because they include songs this listener may not see.
  const { _trackIds, ...record } = playlist;
  // Asks for nsfw songs too, so that the playlist's own nsfw flag can be derived from them below.
  const tracks = listAudibleTracksOfPlaylist(listener, playlist, true, find);
  const covers = tracks.flatMap(({ imageUrl }) => imageUrl ?? []);
  // A missing or unreadable duration adds 0 instead of turning the sum into NaN. One explicit or
  // nsfw song is enough to mark the whole playlist.
  return {
    ...record,
    user: publicUser(listener.store, playlist._userId) ?? playlist.user,
    trackCount: tracks.length,
    totalDurationSec: tracks.reduce((sum, { media }) => sum + (Number(media?.duration) || 0), 0),
    collageCovers: [...new Set(covers)].slice(0, COLLAGE),
    explicit: playlist.explicit || tracks.some(({ explicit }) => explicit),
    nsfw: playlist.nsfw || tracks.some(({ nsfw }) => nsfw),
  };
}

export async function toPlaylistsForListener(
  listener: MusicListener,
  playlists: readonly StoredPlaylist[],
): Promise<MusicPlaylist[]> {
  // One finder for all playlists, so a song that is in several of them is prepared once.
  const find = createTrackFinder(listener);
  const sent: MusicPlaylist[] = [];
  for await (const playlist of iterateInSteps(playlists))
    sent.push(toPlaylistForListener(listener, playlist, await preloadPlaylistTracks(playlist, find)));
  return sent;
}

export const createNsfwFilter = (nsfw: boolean) => (record: { nsfw?: boolean }) => nsfw || !record.nsfw;

export const listPublicTracks = (listener: MusicListener, nsfw = false) =>
  newestWorkOfEachUser('tracks', listener.store.overview.tracks())
    .filter(createNsfwFilter(nsfw))
    .filter(createBlockedUserFilter(listener));

/**
 * Checks no visibility, so the summaries must come from a list that is already filtered.
 */
export const loadTracksOfSummaries = (listener: MusicListener, found: readonly Pick<TrackSummary, '_id'>[]) =>
  found.map(({ _id }) => toTrackForListener(listener, listener.store.tracks.need(_id)));

export const findPublicPlaylistsByIds = async (listener: MusicListener, ids: readonly string[]) => {
  const found = await mapInSteps(
    ids,
    (id): StoredPlaylist | StoredPlaylist[] => listener.store.playlists.get(id) ?? [],
  );
  return heardIn(
    listener,
    found.filter(({ visibility }) => visibility === 'public'),
    true,
  );
};

export const findPublicTracksByUser = (listener: MusicListener, _userId: string, nsfw = false) =>
  listener.store.tracks
    .where({ _userId, visibility: 'public' })
    .filter(createNsfwFilter(nsfw))
    .filter(createBlockedUserFilter(listener));

export const findPublicPlaylistsByUser = async (listener: MusicListener, _userId: string, nsfw = false) =>
  heardIn(listener, await listener.store.playlists.gather({ _userId, visibility: 'public' }), nsfw);

/**
 * Blocked owners go first, which saves converting their playlists. Song count and nsfw flag are
 * only known after the conversion.
 */
const heardIn = async (listener: MusicListener, playlists: StoredPlaylist[], nsfw: boolean) =>
  (await toPlaylistsForListener(listener, playlists.filter(createBlockedUserFilter(listener)))).filter(
    playlist => Boolean(playlist.trackCount) && createNsfwFilter(nsfw)(playlist),
  );

export const getPlayCount = ({ engagement }: Pick<MusicTrack, 'engagement'>) => engagement?.playCount ?? 0;
const saves = ({ engagement }: MusicPlaylist) => engagement?.collectCount ?? 0;
/**
 * A record without a readable date gets 0 and so sorts last among the newest.
 */
const timeOf = ({ publishedAt, createdAt }: Pick<MusicPlaylist, 'publishedAt' | 'createdAt'>) =>
  Date.parse(publishedAt ?? createdAt ?? '') || 0;

const MONTH_MS = 30 * 24 * 3600_000;

/** Saves count less for older playlists: half after a month. */
const lately = (playlist: MusicPlaylist) => saves(playlist) / (1 + (Date.now() - timeOf(playlist)) / MONTH_MS);

export const PLAYLIST_SORT_VALUES = { new: timeOf, hot: lately, trending: lately, top: saves };
export const TRACK_SORT_VALUES = {
  new: timeOf,
  top: getPlayCount,
  // 90 plays at 60 days old give 90 / (1 + 2) = 30, so a song from today with 31 plays ranks
  // higher.
  hot: (track: TrackSummary) => getPlayCount(track) / (1 + (Date.now() - timeOf(track)) / MONTH_MS),
};

/**
 * Scores each record once before sorting, so values that depend on the current time stay fixed
 * during the comparisons. Equal scores keep their incoming order.
 */
export const sortByScoreDescending = <T>(records: readonly T[], score: (record: T) => number) =>
  records
    .map(record => ({ record, value: score(record) }))
    .sort((a, b) => b.value - a.value)
    .map(({ record }) => record);

/**
 * For `new`, authors are mixed after sorting, so the mix has the last word. For other orders they
 * are mixed first, and as the sort is stable, the mix survives only between equal scores.
 */
export const sortPublicMusic = <T extends { _userId?: string | null }, Order extends string>(
  found: readonly T[],
  orders: Record<Order, (one: T) => number>,
  order: Order,
) =>
  order === 'new'
    ? interleaveAuthors(sortByScoreDescending(found, orders[order]))
    : sortByScoreDescending(interleaveAuthors(found), orders[order]);

export function artists(listener: MusicListener, nsfw = false): MusicArtist[] {
  const heard = new Map<string, number>();
  for (const track of listPublicTracks(listener, nsfw)) {
    const id = track._userId;
    if (id) heard.set(id, (heard.get(id) ?? 0) + getPlayCount(track));
  }
  // Play counts of users who can no longer be found are dropped here.
  const known = [...heard].flatMap(([_userId, playCount]) => {
    const user = publicUser(listener.store, _userId);
    return user ? { _userId, user, playCount } : [];
  });
  return sortByScoreDescending(interleaveAuthors(known), ({ playCount }) => playCount);
}

export function genres(tracks: readonly TrackSummary[]) {
  const found = new Map<string, { slug: string; count: number; images: string[] }>();
  // Going from most to least played puts each genre's images in that order too, so its first
  // picture comes from its most played song that has one.
  for (const { genres, imageUrl } of sortByScoreDescending(tracks, getPlayCount)) {
    for (const slug of genres) {
      const genre = found.get(slug) ?? { slug, count: 0, images: [] };
      genre.count += 1;
      if (imageUrl) genre.images.push(imageUrl);
      found.set(slug, genre);
    }
  }
  const listed = sortByScoreDescending([...found.values()], ({ count }) => count);
  const pictures = chooseDifferentPictures(listed.map(({ images }) => images.slice(0, MAX_SONGS_FOR_GENRE_IMAGE)));
  return listed.map(({ slug, count }, i) => ({ slug, count, imageUrl: pictures[i] }));
}

const MAX_SONGS_FOR_GENRE_IMAGE = 20;

/**
 * Gives as many genres as possible a picture of their own. With choices [a, b] and [a], the first
 * genre takes a; the second wants a as well, so the first moves to b and both have one.
 */
function chooseDifferentPictures(choices: readonly (readonly string[])[]) {
  const holders = new Map<string, number>();
  const settle = (at: number, asked: Set<string>): boolean =>
    choices[at]!.some(picture => {
      // Each picture is tried once per round, which keeps genres from pushing each other around
      // forever.
      if (asked.has(picture)) return false;
      asked.add(picture);
      const holder = holders.get(picture);
      if (holder !== undefined && !settle(holder, asked)) return false;
      holders.set(picture, at);
      return true;
    });
  for (const at of choices.keys()) settle(at, new Set());
  const own = new Map([...holders].map(([picture, at]) => [at, picture]));
  // A genre left without its own picture shares its first choice, and one without images gets
  // undefined.
  return choices.map((pictures, at) => own.get(at) ?? pictures[0]);
}
