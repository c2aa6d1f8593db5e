import { i18n } from '@/config/i18n';
import { compressImageAsset, uploadOne } from '@/helpers/media/upload';
import { UserFacingError } from '@/helpers/net/errorText';
import { pickFromDevice } from '../uploads/deviceLibrary';

/**
 * Has a picture chosen on the device that speech is styled after, and sends it: what is asked for later only names it.
 * Null when none was chosen; fails with words for people.
 */
export async function pickStylePicture(onPicked: () => void) {
  const [asset] = await pickFromDevice('image', { isMany: false, quality: 0.9 });
  if (!asset) return null;
  onPicked();
  const picture = await compressImageAsset(asset);
  const sent = await uploadOne(picture, 'audios');
  if (!sent) throw new UserFacingError(i18n.t('audioGen.error.imageUpload'));
  return sent;
}
