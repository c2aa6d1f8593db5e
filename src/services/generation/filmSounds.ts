/*
 * Takes an audio file from the device's picker through two steps: the file is uploaded first, then
 * its temporary path is registered as reference audio, which yields the media id.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { i18n } from '@/config/i18n';
import { uploadOne } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { askTwice } from '@/helpers/net/twice';
import { Told } from '@/helpers/net/whatFailed';

/** Has a sound chosen on the device and keeps it for films; null when none was. Fails with words for people. */
export async function uploadFilmSound(onPicked: () => void) {
  const { assets } = await getDocumentAsync({ type: 'audio/*', copyToCacheDirectory: true });
  const file = assets?.[0];
  // Nothing was picked, so the caller isn't told of a pick and nothing is uploaded.
  if (!file) return null;
  onPicked();
  // The picker may not know the type, so MP3 is assumed.
  const sound = { ...file, mimeType: file.mimeType || 'audio/mpeg', name: file.name || 'audio.mp3' };
  const sent = await uploadOne(sound, 'audios');
  if (!sent) throw new Told(i18n.t('videoGeneration.audioRefs.uploadFailed'));
  const { tempPath } = sent;
  const { data } = await askTwice(() => api.post('video-generation/reference-audio', { tempPath }));
  if (!data.mediaId) throw new Told(i18n.t('videoGeneration.audioRefs.uploadFailed'));
  return { mediaId: data.mediaId, title: file.name || 'audio', duration: data.duration ?? null };
}
