/*
 * Lets the user pick an audio file, uploads it and asks the server to turn it into a music track.
 * The exported function gets the file from choose and passes it to send, which uploads first and
 * then creates the track from the temporary path. Failures while picking are reported inside
 * choose, while later ones end in the catch and are worded by reasonOf. One module-wide flag keeps
 * two uploads from running together.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { MUSIC_UPLOAD_FORMATS, MUSIC_UPLOAD_MIMES } from '@/constants/media';
import { table } from '@/constants/table';
import { playSuccessHaptic } from '@/helpers/device/touch/haptics';
import { splitFileExtension } from '@/helpers/media/audioFile';
import { type UploadFile, uploadSingleFile } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { UserFacingError } from '@/helpers/net/errorText';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { hideSnackbar, setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { MusicTrack } from '@/types/music';

interface Options {
  galleryId?: string;
  onCreated?: (track: MusicTrack) => unknown;
}

const REFUSALS: Record<string, string> = table({
  AUDIO_TOO_LARGE: 'music.upload.tooLarge',
  AUDIO_TOO_LONG: 'music.upload.tooLong',
  AUDIO_UNSUPPORTED_FORMAT: 'music.upload.unsupportedFormat',
});

let isUploading = false;

export async function pickAndUploadMusicTrack({ galleryId, onCreated }: Options = {}) {
  if (isUploading) return;
  const file = await choose();
  // The flag is checked again because it is set only after picking: two calls can both pass the
  // first check while a picker is open, and the slower one stops here.
  if (!file || isUploading) return;
  isUploading = true;
  // Hides the error message of the previous file.
  store.dispatch(hideSnackbar());
  store.dispatch(setLoading(true));
  try {
    const track = await send(file, galleryId);
    playSuccessHaptic();
    // Awaited, so the edit page opens only after the callback has finished; if it throws, the
    // catch shows an error.
    await onCreated?.(track);
    if (track?._id) router.push(`/creation/music-track/${track._id}/edit`);
    else showMessage(i18n.t('music.upload.success'));
  } catch (error) {
    showMessage(reasonOf(error), 'error');
  } finally {
    isUploading = false;
    store.dispatch(setLoading(false));
  }
}

type Chosen = UploadFile & { title: string };

async function choose(): Promise<Chosen | null> {
  try {
    const { assets } = await getDocumentAsync({ type: MUSIC_UPLOAD_MIMES, copyToCacheDirectory: true });
    const file = assets?.[0];
    if (!file) return null;
    const { extension, title } = splitFileExtension(file.name || 'audio');
    // A name without an extension is let through; only a known, unlisted extension is refused
    // here.
    if (!extension || MUSIC_UPLOAD_FORMATS.includes(extension))
      return { ...file, mimeType: file.mimeType || MUSIC_UPLOAD_MIMES[0], title };
    showMessage(i18n.t('music.upload.unsupportedFormat'), 'warning');
  } catch (error) {
    showMessage(asApiError(error).message || i18n.t('music.upload.processingFailed'), 'error');
  }
  return null;
}

/**
 * The title is split off because it belongs to the second request, not to the uploaded file.
 */
async function send({ title, ...file }: Chosen, galleryId: string | undefined) {
  const sent = await uploadSingleFile(file, 'music');
  if (!sent) throw new UserFacingError(i18n.t('music.upload.processingFailed'));
  const body = { tempPath: sent.tempPath, ...(title && { title }), ...(galleryId && { _galleryId: galleryId }) };
  // Retrying is safe, because the server creates only one track per file.
  const { data } = await retryIfNoResponse(() => api.post<MusicTrack>('music/tracks/from-upload', body));
  return data;
}

function reasonOf(error: unknown) {
  const { data, message } = asApiError(error);
  // A listed error code takes precedence over the error's own message.
  const text = REFUSALS[(data as { errorCode?: string } | undefined)?.errorCode ?? ''];
  return text ? i18n.t(text) : message || i18n.t('music.upload.processingFailed');
}
