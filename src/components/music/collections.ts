/*
 * Turns the data of a music collection into what the screens show: a release label, a joined line
 * of facts, the cover pictures and the total length.
 */
import type { TFunction } from 'i18next';
import type { MusicPlaylist } from '@/types/music';

const MAX_TRACKS_OF_SINGLE = 3;

/**
 * One to three tracks make an album a single. A count of 0 keeps the album label.
 */
export function releaseTypeLabel({ type, trackCount, tracks }: Partial<MusicPlaylist>, t: TFunction) {
  if (type !== 'album') return t('music.playlist.playlistBadge');
  const count = trackCount ?? tracks?.length ?? 0;
  return t(count >= 1 && count <= MAX_TRACKS_OF_SINGLE ? 'music.playlist.singleBadge' : 'music.playlist.albumBadge');
}

export const joined = (...parts: (string | null | undefined | false)[]) => parts.filter(Boolean).join(' · ');

export function listCollectionCovers({ imageUrl, collageCovers = [] }: MusicPlaylist) {
  // Without an own image, four covers make a collage; two or three are too few, so just the first
  // is used.
  return imageUrl ? [imageUrl] : collageCovers.slice(0, collageCovers.length >= 4 ? 4 : 1);
}

export function formatTotalDuration(seconds: number | undefined, t: TFunction) {
  if (!seconds) return '';
  const whole = Math.floor(seconds / 3600);
  // Rounding can give 60: 10790 seconds are 2 hours and 3590 seconds, shown as 3 hours 0 minutes.
  const m = Math.round((seconds % 3600) / 60);
  if (!whole) return t('music.playlist.durationM', { m });
  return t('music.playlist.durationHM', m === 60 ? { h: whole + 1, m: 0 } : { h: whole, m });
}
