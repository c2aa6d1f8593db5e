import type { TFunction } from 'i18next';
import type { MusicPlaylist } from '@/types/music';

/** Up to so many tracks an album is a single. */
const SINGLE = 3;

/** What a collection is called: what is no album is a playlist. */
export function releaseTypeLabel({ type, trackCount, tracks }: Partial<MusicPlaylist>, t: TFunction) {
  if (type !== 'album') return t('music.playlist.playlistBadge');
  const count = trackCount ?? tracks?.length ?? 0;
  return t(count >= 1 && count <= SINGLE ? 'music.playlist.singleBadge' : 'music.playlist.albumBadge');
}

/** Those of a line that are there. */
export const joined = (...parts: (string | null | undefined | false)[]) => parts.filter(Boolean).join(' · ');

/** What a collection shows of itself: its own picture, or those of its tracks, four of them or the first. */
export function coverPictures({ imageUrl, collageCovers = [] }: MusicPlaylist) {
  return imageUrl ? [imageUrl] : collageCovers.slice(0, collageCovers.length >= 4 ? 4 : 1);
}

/** How long a collection is; nothing where that isn't known. */
export function lengthText(seconds: number | undefined, t: TFunction) {
  if (!seconds) return '';
  const whole = Math.floor(seconds / 3600);
  const m = Math.round((seconds % 3600) / 60);
  if (!whole) return t('music.playlist.durationM', { m });
  return t('music.playlist.durationHM', m === 60 ? { h: whole + 1, m: 0 } : { h: whole, m });
}
