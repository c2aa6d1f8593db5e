import type { TFunction } from 'i18next';
import type { MusicPlaylist } from '@/types/music';

/** Albums with up to this many tracks are called singles. */
const SINGLE = 3;

/** Translated name for the type of a collection: album, single or playlist. */
export function releaseTypeLabel({ type, trackCount, tracks }: Partial<MusicPlaylist>, t: TFunction) {
  if (type !== 'album') return t('music.playlist.playlistBadge');
  const count = trackCount ?? tracks?.length ?? 0;
  return t(count >= 1 && count <= SINGLE ? 'music.playlist.singleBadge' : 'music.playlist.albumBadge');
}

export const joined = (...parts: (string | null | undefined | false)[]) => parts.filter(Boolean).join(' · ');

/** A collection's own picture, or four covers of its tracks, or one if there are fewer than four. */
export function listCollectionCovers({ imageUrl, collageCovers = [] }: MusicPlaylist) {
  return imageUrl ? [imageUrl] : collageCovers.slice(0, collageCovers.length >= 4 ? 4 : 1);
}

/** Total duration as text; empty if unknown. */
export function formatTotalDuration(seconds: number | undefined, t: TFunction) {
  if (!seconds) return '';
  const whole = Math.floor(seconds / 3600);
  const m = Math.round((seconds % 3600) / 60);
  if (!whole) return t('music.playlist.durationM', { m });
  return t('music.playlist.durationHM', m === 60 ? { h: whole + 1, m: 0 } : { h: whole, m });
}
