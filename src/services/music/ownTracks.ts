/*
 * Actions on a single track: starring, downloading and deleting it. Each one calls the server or a
 * download helper and tells the user the result. Deleting also updates the player's queue and the
 * user's counts in the store.
 */
import { i18n } from '@/config/i18n';
import { downloadAudioFile } from '@/helpers/media/audioFile';
import { api } from '@/helpers/net/api';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { updateUserCounts } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { MusicTrack } from '@/types/music';
import type { UserProfile } from '@/types/user';
import { MusicPlayerService } from './musicPlayer';

export const mediaIdOfTrack = ({ media, _mediaId }: MusicTrack) => media?._id ?? _mediaId ?? '';

/**
 * Without a second argument the star is toggled. The track object itself is not changed; the
 * result tells the caller whether the request succeeded.
 */
export async function starTrack(track: MusicTrack, starred = !track.media?.starred) {
  try {
    await api.post(`media/${mediaIdOfTrack(track)}/star`, { starred });
  } catch (error) {
    console.error('Star toggle error:', error);
    showMessage(i18n.t('mediaViewer.starError'), 'error');
    return false;
  }
  showMessage(i18n.t(`mediaViewer.${starred ? 'starred' : 'unstarred'}`));
  return true;
}

export async function downloadTrack({ media, songTitle }: MusicTrack) {
  try {
    // A track without media throws here too, inside the `try`, so the user sees the same error
    // message.
    await downloadAudioFile(media!.url!, songTitle || 'track');
  } catch {
    showMessage(i18n.t('music.downloadError'), 'error');
  }
}

export async function deleteTrack({ _id, songTitle }: MusicTrack) {
  const { t } = i18n;
  const message = t('music.confirm.delete', { name: songTitle || t('music.untitled') });
  if (!(await askConfirmation({ message, confirmText: t('common.confirm') }))) return false;
  return runWithLoadingLayer(async () => {
    const data = await deleteRecordIfExists<{ userCounts?: Partial<UserProfile> } | undefined>(`music/tracks/${_id}`);
    // Comes after the request, so a track whose deletion fails stays in the queue.
    MusicPlayerService.dropTrack(_id);
    if (data?.userCounts) store.dispatch(updateUserCounts(data.userCounts));
    showMessage(t('music.success.deleted'));
  });
}
