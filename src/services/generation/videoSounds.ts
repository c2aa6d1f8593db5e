/*
 * Lets the user pick an audio file, uploads it, and then passes its temporary path to the server,
 * which answers with the media id that the caller gets. Cancelling gives null; a missing upload
 * result or media id gives the same translated error.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { i18n } from '@/config/i18n';
import { uploadSingleFile } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { UserFacingError } from '@/helpers/net/errorText';
import { retryIfNoResponse } from '@/helpers/net/retries';

export async function pickAndUploadVideoSound(onPicked: () => void) {
  const { assets } = await getDocumentAsync({ type: 'audio/*', copyToCacheDirectory: true });
  const file = assets?.[0];
  if (!file) return null;
  onPicked();
  // The picker may not know the type or the name, so the upload falls back to MP3 values.
  const sound = { ...file, mimeType: file.mimeType || 'audio/mpeg', name: file.name || 'audio.mp3' };
  const sent = await uploadSingleFile(sound, 'audios');
  if (!sent) throw new UserFacingError(i18n.t('videoGeneration.audioRefs.uploadFailed'));
  const { tempPath } = sent;
  const { data } = await retryIfNoResponse(() => api.post('video-generation/reference-audio', { tempPath }));
  if (!data.mediaId) throw new UserFacingError(i18n.t('videoGeneration.audioRefs.uploadFailed'));
  return { mediaId: data.mediaId, title: file.name || 'audio', duration: data.duration ?? null };
}
