/*
 * Picks a square cover on the device and uploads it in a separate step. Picking shows its own
 * errors and returns null, whereas uploading throws.
 */
import { i18n } from '@/config/i18n';
import { compressImageAsset, type UploadFile, uploadSingleFile } from '@/helpers/media/upload';
import { showMessage } from '@/services/dialogs';
import { pickMediaFromDevice } from '@/services/uploads/deviceLibrary';

export async function pickCover(): Promise<UploadFile | null> {
  try {
    const [asset] = await pickMediaFromDevice('image', { isMany: false, crop: [1, 1], quality: 0.8 });
    // Without this `await`, a failed compression would bypass the `catch` below.
    return asset ? await compressImageAsset(asset) : null;
  } catch (error) {
    showMessage((error as Error).message, 'error');
    return null;
  }
}

/** Rejects if the upload fails, so that nothing is saved without its cover. */
export const uploadMusicCover = async (cover: UploadFile) => (await uploadMusicCoverAndGetUrl(cover)).tempPath;

export async function uploadMusicCoverAndGetUrl(cover: UploadFile) {
  const file = { ...cover, name: cover.name || cover.fileName || 'cover.jpg' };
  const sent = await uploadSingleFile(file, 'music');
  // Turns an upload without a result into a rejection, since `uploadMusicCover` reads `tempPath`
  // from it.
  if (!sent) throw { message: i18n.t('upload.failed') };
  return sent;
}
