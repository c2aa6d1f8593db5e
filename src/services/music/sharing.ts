/*
 * Shares a track, an album or a playlist as a link to its page, with a translated message. Both
 * entry points do nothing without an id; otherwise they hand the path, kind and title to one
 * function, which builds the link and confirms if it was copied.
 */
import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { sharePage } from '@/helpers/device/share/share';
import { kebabCase } from '@/helpers/text/words';
import { showMessage } from '@/services/dialogs';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { LeanTrack } from '@/types/player';

export function shareTrack(track: LeanTrack | MusicTrack | null | undefined) {
  if (!track?._id) return Promise.resolve();
  const title = ('songTitle' in track && track.songTitle) || track.title || '';
  return share(i18n.t('music.share.trackMessage', { title }), `track/${track._id}`, 'track', title);
}

export function shareCollection(playlist: MusicPlaylist | null | undefined) {
  if (!playlist?._id) return Promise.resolve();
  const { _id, type = 'playlist', title = '' } = playlist;
  const text = i18n.t(type === 'album' ? 'music.share.albumMessage' : 'music.share.playlistMessage', { title });
  return share(text, `playlist/${_id}`, type, title);
}

async function share(text: string, path: string, kind: string, title: string) {
  // The URL contains the title without accents. "ß", "æ", "ø" and "œ" have no separate accent, so they are replaced by
  // other letters.
  const plain = title
    .normalize('NFKD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .replace(/[ßæøœ]/gi, letter => LETTERS[letter.toLowerCase()]!);
  // Used if nothing remains of the title, so that the parameter is never empty.
  const content = encodeURIComponent(kebabCase(plain)) || 'unknown';
  const query = `utm_campaign=share&utm_medium=music-${kind}&utm_content=${content}`;
  try {
    if ((await sharePage(text, `${SITE_URL}/music/${path}?${query}`)) === 'copied')
      showMessage(i18n.t('music.share.linkCopied'));
  } catch {
    // Ignores errors, because the user has only cancelled sharing.
  }
}

/**
 * The keys are lower case because a letter is converted before the lookup, so "Æ" also becomes
 * "ae". Being declared below `share` is no problem, since that runs only after the module has
 * loaded.
 */
const LETTERS: Record<string, string> = { ß: 'ss', æ: 'ae', ø: 'o', œ: 'oe' };
