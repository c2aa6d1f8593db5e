import { i18n } from '@/config/i18n';
import { compressImageAsset, processBatchUpload } from '@/helpers/media/upload';
import { Told } from '@/helpers/net/whatFailed';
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
  const { results } = await processBatchUpload([picture], null, 'audios', { concurrent: 1 });
  const [sent] = results;
  if (!sent?.success || !sent.tempPath) throw new Told(i18n.t('audioGen.error.imageUpload'));
  return { tempPath: sent.tempPath, url: sent.url };
}
