/*
 * Gets the local files of a voice from the device to the server. pickRecording lets the user
 * choose an audio file and reports problems itself, while uploadVoiceFiles throws, so that its
 * caller doesn't continue to save a voice with files missing.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { i18n } from '@/config/i18n';
import { SUPPORTED_AUDIO_FORMATS, SUPPORTED_AUDIO_MIMES } from '@/constants/media';
import { splitFileExtension } from '@/helpers/media/audioFile';
import { type BatchUploadProgress, processBatchUpload } from '@/helpers/media/upload';
import { UserFacingError, userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import type { PickedFile, VoiceForm } from '@/types/voice';

/**
 * Resolves to null if the user cancels, if the format is not supported or if the picker fails.
 * Only the last two show a message.
 */
export async function pickRecording(): Promise<PickedFile | null> {
  try {
    const { assets } = await getDocumentAsync({ type: SUPPORTED_AUDIO_MIMES, copyToCacheDirectory: true });
    const file = assets?.[0];
    if (!file) return null;
    const { extension } = splitFileExtension(file.name ?? '');
    // A name without an extension is accepted, because then there is nothing to check the format
    // by.
    if (!extension || SUPPORTED_AUDIO_FORMATS.includes(extension)) {
      const { uri, name, size, mimeType } = file;
      return { uri, name, size, type: mimeType || 'audio/mpeg' };
    }
    showMessage(i18n.t('voiceEdit.unsupportedAudioFormat', { formats: SUPPORTED_AUDIO_FORMATS.join(', ') }), 'warning');
  } catch (error) {
    showMessage(userErrorMessage(error), 'error');
  }
  return null;
}

/**
 * The URL and the temporary path of a file are set together. Both are absent if that file was not
 * part of the upload.
 */
export interface UploadedVoiceFiles {
  coverUrl?: string;
  tempCoverPath?: string;
  audioUrl?: string;
  tempAudioPath?: string;
}

export async function uploadVoiceFiles(
  { recording, cover }: Pick<VoiceForm, 'recording' | 'cover'>,
  tell: (message: string) => void,
): Promise<UploadedVoiceFiles> {
  // Recording and cover are both optional, and with neither of them no request is made.
  const files = [recording, cover].filter(file => file !== null);
  if (!files.length) return {};
  const total = files.length;
  tell(i18n.t('voiceEditMessages.preparingUpload', { count: total }));
  // With two files, a count of 1 is reported as uploading 1 of 2, and a count of 2 as processing.
  const onProgress = ({ completed: done }: BatchUploadProgress) =>
    tell(
      done < total
        ? i18n.t('voiceEditMessages.uploadingFiles', { done, total })
        : i18n.t('voiceEditMessages.processingFiles', { total }),
    );
  const { results } = await processBatchUpload(files, onProgress, 'TTSVoices', { concurrent: 4 });
  // Results are matched to files by position, so they must be in the same order as the files. A
  // failed upload is stored as undefined.
  const sent = new Map(results.map((result, i) => [files[i], result.success ? result : undefined]));
  const [sound, picture] = [sent.get(recording!), sent.get(cover!)];
  // It is all or nothing: if one of two files fails, the other one is not returned either. A
  // result without a temporary path counts as failed.
  if ((recording && !sound?.tempPath) || (cover && !picture?.tempPath))
    throw new UserFacingError(i18n.t('upload.failed'));
  return {
    ...(sound && { audioUrl: sound.url, tempAudioPath: sound.tempPath }),
    ...(picture && { coverUrl: picture.url, tempCoverPath: picture.tempPath }),
  };
}
