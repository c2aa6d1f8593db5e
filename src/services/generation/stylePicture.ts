/*
 * Lets the user pick one image, compresses it and uploads it; the result is null if nothing was
 * picked, and an upload without a result becomes a translated error.
 */
import { i18n } from '@/config/i18n';
import { compressImageAsset, uploadSingleFile } from '@/helpers/media/upload';
import { UserFacingError } from '@/helpers/net/errorText';
import { pickMediaFromDevice } from '../uploads/deviceLibrary';

export async function pickAndUploadStylePicture(onPicked: () => void) {
  const [asset] = await pickMediaFromDevice('image', { isMany: false, quality: 0.9 });
  if (!asset) return null;
  onPicked();
  const picture = await compressImageAsset(asset);
  const sent = await uploadSingleFile(picture, 'audios');
  if (!sent) throw new UserFacingError(i18n.t('audioGen.error.imageUpload'));
  return sent;
}
