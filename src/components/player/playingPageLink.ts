/*
 * Finds the page that belongs to the playing music and turns it into a link. The context is tried
 * first, for a playlist or radio page; the track's own page is the fallback, and null means that
 * there is neither.
 */
import type { LeanTrack, PlayerContext } from '@/types/player';

interface PlayingPlace {
  route: string;
  path: string;
  query: Record<string, string>;
}

const isCollection = (context: PlayerContext | null) => context?.type === 'album' || context?.type === 'playlist';

export function findPageOfPlayingMusic(context: PlayerContext | null, track: LeanTrack | null): PlayingPlace | null {
  // A story counts only through its playlistId; without one, the search goes on to the track.
  const playlistId = isCollection(context) ? context?.id : context?.type === 'story' ? context.playlistId : undefined;
  if (playlistId) {
    return {
      route: 'music/playlist/[_musicPlaylistId]',
      path: `/music/playlist/${playlistId}`,
      query: track?._id ? { playTrack: track._id, t: String(Date.now()) } : {},
    };
  }
  if (context?.type === 'radio') return { route: 'music/radio', path: '/music/radio', query: {} };
  if (!track?._id) return null;
  return { route: 'music/track/[_musicId]', path: `/music/track/${track._id}`, query: {} };
}

/**
 * An empty query gives the bare path, without a question mark.
 */
export const createPlayingMusicHref = ({ path, query }: Pick<PlayingPlace, 'path' | 'query'>) => {
  const asked = new URLSearchParams(query).toString();
  return asked ? `${path}?${asked}` : path;
};
