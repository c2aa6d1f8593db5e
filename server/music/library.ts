import type { MusicArtist, MusicPlaylist, MusicTrack } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import { notFound } from '../../kit/errors';
import { cleanText } from '../../kit/plainText';
import { inSteps, mapInSteps } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import type { TrackBrief } from '../feeds/briefs';
import { shownOf } from '../media/shown';
import { isNotBlocked } from '../users/blocks';
import { interleaveAuthors, newestOfEach } from '../users/published';
import type { User } from '../users/types';
import type { StoredPlaylist, StoredTrack } from './types';

export interface Listener {
  store: Store;
  user: User | null;
}

const publicUser = (store: Store, id: string | null | undefined) => {
  const known = store.users.get(id);
  return known && { _id: known._id, username: known.username, cover: known.cover ?? undefined };
};

/** A track as it is sent: with its file and its owner as they are now. What it was made of, only they read. */
export function trackFor(
  { store, user }: Listener,
  track: StoredTrack,
  owner = publicUser(store, track._userId),
): MusicTrack {
  const file = store.media.get(track._mediaId);
  const isOwn = user !== null && track._userId === user._id;
  const sent = { ...track, user: owner ?? track.user };
  if (isOwn) return { ...sent, media: file ?? track.media };
  // Until its owner writes about it, a song has the words that it was made after.
  const isWritten = track.description !== cleanText(track.musicPrompt ?? '');
  return {
    ...sent,
    musicPrompt: undefined,
    description: isWritten ? track.description : undefined,
    media: file ? shownOf(file) : track.media,
  };
}

/** What is not public can still be opened by whoever has the link, unless it is private. */
export const mayHear = ({ user }: { user: { _id: string } | null }, track: StoredTrack) =>
  track.visibility !== 'private' || track._userId === user?._id;
const maySee = ({ user }: Pick<Listener, 'user'>, playlist: StoredPlaylist) =>
  playlist.visibility === 'public' || playlist._userId === user?._id;

export function audibleTrack(listener: Listener, id: string) {
  const track = listener.store.tracks.need(id);
  if (!mayHear(listener, track)) throw notFound('This track');
  return track;
}

export function visiblePlaylist(listener: Listener, id: string) {
  const playlist = listener.store.playlists.need(id);
  if (!maySee(listener, playlist)) throw notFound('This playlist');
  return playlist;
}

/**
 * Whether a song stands in somebody's collection for everybody: their own does, and what all can find anyhow. What another
 * shows only to whoever has the link is not theirs to publish.
 */
export function shownIn(store: Store, { _userId }: StoredPlaylist) {
  const isOut = outReader(store);
  return (track: StoredTrack) => track._userId === _userId || isOut(track);
}

/** Whether a song can be found by everybody: by itself, or in what its owner has published, which is read once for each. */
function outReader(store: Store) {
  const published = new Map<string | null | undefined, Set<string>>();
  const isOut = ({ _id, _userId, visibility }: StoredTrack) => {
    if (visibility === 'public') return true;
    const all = () => store.playlists.where({ _userId, visibility: 'public' }).flatMap(({ _trackIds }) => _trackIds);
    if (!published.has(_userId)) published.set(_userId, new Set(all()));
    return published.get(_userId)!.has(_id);
  };
  /** Reads that before. */
  const learn = async ({ _userId, visibility }: StoredTrack) => {
    if (visibility !== 'public' && !published.has(_userId)) published.set(_userId, await publishedBy(store, _userId));
  };
  return Object.assign(isOut, { learn });
}

/**
 * The ids of all songs in what somebody has published: it may be hundreds of long collections, and others have their turn
 * in between.
 */
export async function publishedBy(store: Store, _userId: StoredTrack['_userId']) {
  const found = new Set<string>();
  for await (const { _trackIds } of store.playlists.gently({ _userId, visibility: 'public' }))
    for (const id of _trackIds) found.add(id);
  return found;
}

/**
 * A story with the collections that its author has chosen for it, under the names that they have now. What belongs to others
 * stands there for as long as everybody may see it.
 */
export function withSoundtrack<T extends Pick<Storyline, '_userId' | 'musicPlaylists'>>(store: Store, story: T): T {
  if (!story.musicPlaylists?.length) return story;
  const musicPlaylists = story.musicPlaylists.flatMap(known => {
    const playlist = store.playlists.get(known._id);
    if (!playlist || !(playlist.visibility === 'public' || playlist._userId === story._userId)) return [];
    const { title, description, imageUrl, _userId } = playlist;
    return { ...known, title, description, imageUrl, user: publicUser(store, _userId) ?? playlist.user };
  });
  return { ...story, musicPlaylists };
}

/** Finds tracks as they are sent, and reads each once: many collections may hold the same. */
export function trackReader(listener: Listener) {
  const { store } = listener;
  const known = new Map<
    string,
    { track: StoredTrack; sent: MusicTrack; isOut: boolean; isHere: boolean } | undefined
  >();
  const isOut = outReader(store);
  const isHere = isNotBlocked(listener);
  const owners = new Map<string | undefined, ReturnType<typeof publicUser>>();
  const ownerOf = ({ _userId }: StoredTrack) => {
    if (!owners.has(_userId)) owners.set(_userId, publicUser(store, _userId));
    return owners.get(_userId);
  };
  const find = (id: string) => {
    if (!known.has(id)) {
      const track = store.tracks.get(id);
      const sent = track && trackFor(listener, track, ownerOf(track));
      known.set(id, track && sent && { track, sent, isOut: isOut(track), isHere: isHere(track) });
    }
    return known.get(id);
  };
  /** The same while others have their turn. */
  const ahead = async (id: string) => {
    const track = known.has(id) ? undefined : store.tracks.get(id);
    if (track) await isOut.learn(track);
    find(id);
  };
  return Object.assign(find, { ahead });
}

/** The same for a collection whose hundreds of tracks were read already, while others had their turn. */
export async function readAhead({ _trackIds }: StoredPlaylist, find: ReturnType<typeof trackReader>) {
  for await (const id of inSteps(_trackIds)) await find.ahead(id);
  return find;
}

/** What a collection holds for this listener, in its order. */
export const tracksOf = (listener: Listener, playlist: StoredPlaylist, nsfw = false, find = trackReader(listener)) => {
  const { _trackIds, _userId } = playlist;
  const isOwn = Boolean(_userId) && _userId === listener.user?._id;
  // Their own collections stay as their owners put them together.
  return _trackIds
    .flatMap(id => find(id) ?? [])
    .filter(({ track }) => mayHear(listener, track) && (nsfw || !track.nsfw || track._userId === listener.user?._id))
    .filter(({ track, isOut, isHere }) => isOwn || (isHere && (isOut || track._userId === _userId)))
    .map(({ sent }) => sent);
};

const COLLAGE = 4;

/** A collection as it is sent. What it holds is counted, not listed. */
export function playlistFor(listener: Listener, playlist: StoredPlaylist, find = trackReader(listener)): MusicPlaylist {
  const { _trackIds, ...record } = playlist;
  const tracks = tracksOf(listener, playlist, true, find);
  const covers = tracks.flatMap(({ imageUrl }) => imageUrl ?? []);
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

/** Many of them: each may hold hundreds of songs, and others have their turn in between. */
export async function playlistsFor(listener: Listener, playlists: readonly StoredPlaylist[]): Promise<MusicPlaylist[]> {
  const find = trackReader(listener);
  const sent: MusicPlaylist[] = [];
  for await (const playlist of inSteps(playlists))
    sent.push(playlistFor(listener, playlist, await readAhead(playlist, find)));
  return sent;
}

export const isFit = (nsfw: boolean) => (record: { nsfw?: boolean }) => nsfw || !record.nsfw;

/** Every song in the lists that this listener may come across, as `store.overview` has it. */
export const publicTracks = (listener: Listener, nsfw = false) =>
  newestOfEach('tracks', listener.store.overview.tracks()).filter(isFit(nsfw)).filter(isNotBlocked(listener));

/** The whole records, as they are sent. */
export const tracksFor = (listener: Listener, found: readonly Pick<TrackBrief, '_id'>[]) =>
  found.map(({ _id }) => trackFor(listener, listener.store.tracks.need(_id)));

/** Those of these collections that everybody may hear. */
export const openPlaylists = async (listener: Listener, ids: readonly string[]) => {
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

/** All songs that somebody has published. */
export const tracksBy = (listener: Listener, _userId: string, nsfw = false) =>
  listener.store.tracks.where({ _userId, visibility: 'public' }).filter(isFit(nsfw)).filter(isNotBlocked(listener));

/** All collections that somebody has published. */
export const playlistsBy = async (listener: Listener, _userId: string, nsfw = false) =>
  heardIn(listener, await listener.store.playlists.gather({ _userId, visibility: 'public' }), nsfw);

const heardIn = async (listener: Listener, playlists: StoredPlaylist[], nsfw: boolean) =>
  (await playlistsFor(listener, playlists.filter(isNotBlocked(listener)))).filter(
    playlist => Boolean(playlist.trackCount) && isFit(nsfw)(playlist),
  );

export const plays = ({ engagement }: Pick<MusicTrack, 'engagement'>) => engagement?.playCount ?? 0;
const saves = ({ engagement }: MusicPlaylist) => engagement?.collectCount ?? 0;
const timeOf = ({ publishedAt, createdAt }: Pick<MusicPlaylist, 'publishedAt' | 'createdAt'>) =>
  Date.parse(publishedAt ?? createdAt ?? '') || 0;

const MONTH_MS = 30 * 24 * 3600_000;

/** Saves count for less the older a collection is: half after a month. */
const lately = (playlist: MusicPlaylist) => saves(playlist) / (1 + (Date.now() - timeOf(playlist)) / MONTH_MS);

export const PLAYLIST_ORDERS = { new: timeOf, hot: lately, trending: lately, top: saves };
export const TRACK_ORDERS = {
  new: timeOf,
  top: plays,
  hot: (track: TrackBrief) => plays(track) / (1 + (Date.now() - timeOf(track)) / MONTH_MS),
};

export const highestFirst = <T>(records: readonly T[], score: (record: T) => number) =>
  records
    .map(record => ({ record, value: score(record) }))
    .sort((a, b) => b.value - a.value)
    .map(({ record }) => record);

/**
 * Everybody's, in one of these orders. What is new is shared by all who make it, and so are the places of what nobody has
 * heard yet.
 */
export const inOrder = <T extends { _userId?: string | null }, Order extends string>(
  found: readonly T[],
  orders: Record<Order, (one: T) => number>,
  order: Order,
) =>
  order === 'new'
    ? interleaveAuthors(highestFirst(found, orders[order]))
    : highestFirst(interleaveAuthors(found), orders[order]);

/** Whoever has made public music, the most heard first. */
export function artists(listener: Listener, nsfw = false): MusicArtist[] {
  const heard = new Map<string, number>();
  for (const track of publicTracks(listener, nsfw)) {
    const id = track._userId;
    if (id) heard.set(id, (heard.get(id) ?? 0) + plays(track));
  }
  const known = [...heard].flatMap(([_userId, playCount]) => {
    const user = publicUser(listener.store, _userId);
    return user ? { _userId, user, playCount } : [];
  });
  return highestFirst(interleaveAuthors(known), ({ playCount }) => playCount);
}

export function genres(tracks: readonly TrackBrief[]) {
  const found = new Map<string, { slug: string; count: number; images: string[] }>();
  for (const { genres, imageUrl } of highestFirst(tracks, plays)) {
    for (const slug of genres) {
      const genre = found.get(slug) ?? { slug, count: 0, images: [] };
      genre.count += 1;
      if (imageUrl) genre.images.push(imageUrl);
      found.set(slug, genre);
    }
  }
  const listed = highestFirst([...found.values()], ({ count }) => count);
  const pictures = ownPictures(listed.map(({ images }) => images.slice(0, MAX_PICTURES)));
  return listed.map(({ slug, count }, i) => ({ slug, count, imageUrl: pictures[i] }));
}

/** Of a genre's songs, the most heard ones: one of them lends it its picture. */
const MAX_PICTURES = 20;

/** Gives each its first picture that no other is known by; whoever had that takes another, where they have one. */
function ownPictures(choices: readonly (readonly string[])[]) {
  const holders = new Map<string, number>();
  const settle = (at: number, asked: Set<string>): boolean =>
    choices[at]!.some(picture => {
      if (asked.has(picture)) return false;
      asked.add(picture);
      const holder = holders.get(picture);
      if (holder !== undefined && !settle(holder, asked)) return false;
      holders.set(picture, at);
      return true;
    });
  for (const at of choices.keys()) settle(at, new Set());
  const own = new Map([...holders].map(([picture, at]) => [at, picture]));
  return choices.map((pictures, at) => own.get(at) ?? pictures[0]);
}
