import { i18n } from '@/config/i18n';
import { compressImageAsset, type UploadFile, uploadOne } from '@/helpers/media/upload';
import { showMessage } from '@/services/ask';
import { pickFromDevice } from '@/services/uploads/deviceLibrary';

/** A square picture chosen on the device, ready to be shown and sent; null when there is none. */
export async function pickCover(): Promise<UploadFile | null> {
  try {
    const [asset] = await pickFromDevice('image', { isMany: false, crop: [1, 1], quality: 0.8 });
    return asset ? await compressImageAsset(asset) : null;
  } catch (error) {
    showMessage((error as Error).message, 'error');
    return null;
  }
}

/** Where the server finds it. Fails rather than have something saved without the cover that was chosen for it. */
export const uploadCover = async (cover: UploadFile) => (await sendCover(cover)).tempPath;

/** The same, with the address that shows it. */
export async function sendCover(cover: UploadFile) {
  const file = { ...cover, name: cover.name || cover.fileName || 'cover.jpg' };
  const sent = await uploadOne(file, 'music');
  if (!sent) throw { message: i18n.t('upload.failed') };
  return sent;
}
