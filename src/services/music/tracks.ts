/*
 * Converts music tracks and playlists from the API into the smaller shapes the player works with.
 * toLeanTrack does the main conversion, and the other functions build lists, a context or media
 * items around its result. All of them return new values and leave their input unchanged.
 */
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { LeanTrack, PlayerContext, PlayerMediaItem } from '@/types/player';

export function toLeanTrack(track: MusicTrack | null | undefined): LeanTrack | null {
  if (!track) return null;
  // _userId holds either a plain id or the whole user object, so the owner is taken from it only
  // in the second case.
  const owner = track.user ?? (typeof track._userId === 'object' ? track._userId : undefined);
  return {
    _id: track._id,
    title: track.songTitle ?? '',
    artistName: owner?.username ?? '',
    artistId: owner?._id ?? (typeof track._userId === 'string' ? track._userId : null),
    url: track.media?.url ?? track.url ?? null,
    imageUrl: track.imageUrl ?? null,
    ...(track.largeImageUrl && { largeImageUrl: track.largeImageUrl }),
    duration: Number(track.media?.duration ?? track.duration ?? 0),
    lyrics: track.lyrics ?? null,
    isInstrumental: track.isInstrumental,
    aiGenerated: Boolean(track._musicGenModelId || track.musicGenModel),
    playCount: track.engagement?.playCount ?? track.playCount ?? 0,
  };
}

/**
 * Tracks count as playable only through media.url; the top-level url that toLeanTrack also accepts
 * is not enough here.
 */
export const listPlayableTracks = (tracks: readonly MusicTrack[] = []) =>
  tracks.filter(({ media }) => media?.url).map(track => toLeanTrack(track)!);

export const createPlayerContextOfCollection = ({
  _id,
  type,
  title,
  imageUrl,
  collageCovers,
}: MusicPlaylist): PlayerContext => ({
  type: type === 'album' ? 'album' : 'playlist',
  id: _id,
  title,
  imageUrl: imageUrl ?? collageCovers?.[0] ?? null,
});

export const isCollectionContext = (context: PlayerContext | null): context is PlayerContext =>
  Boolean(context?.id) && (context?.type === 'album' || context?.type === 'playlist');

/**
 * The track's own album title and image win; the collection only fills gaps.
 */
export const addCollectionDetailsToTracks = (
  collection: PlayerContext | null,
  tracks: readonly LeanTrack[],
): LeanTrack[] =>
  tracks.map(track => ({
    ...track,
    albumTitle: track.albumTitle ?? collection?.title,
    imageUrl: track.imageUrl ?? collection?.imageUrl ?? null,
  }));

/**
 * Track "t1" played from collection "c1" gets the mediaId "t1|c1". A duration of 0 means unknown
 * and is passed on as undefined.
 */
export const trackToPlayerMediaItem = (track: LeanTrack, collectionId?: string): PlayerMediaItem => ({
  mediaId: collectionId ? `${track._id}|${collectionId}` : track._id,
  url: track.url ?? '',
  title: track.title || 'Untitled',
  artist: track.artistName ?? '',
  albumTitle: track.albumTitle,
  artworkUrl: track.imageUrl ?? undefined,
  duration: track.duration || undefined,
  mimeType: 'audio/mpeg',
  extras: { artistId: track.artistId ?? null },
});
