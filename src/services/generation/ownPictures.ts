/*
 * Lets the user pick pictures on the device, compresses and uploads them, then registers them as
 * media records in one request. An upload that failed is marked by an empty `tempPath`, which
 * stops the process before that request.
 */
import { i18n } from '@/config/i18n';
import { compressImageAsset, processBatchUpload } from '@/helpers/media/upload';
import { api } from '@/helpers/net/api';
import { UserFacingError } from '@/helpers/net/errorText';
import type { MediaRecord } from '@/types/media';
import { pickMediaFromDevice } from '../uploads/deviceLibrary';

interface Options {
  /** Maximum number of pictures; further ones are ignored. */
  most: number;
  galleryId?: string;
  /**
   * Receives the number picked before the cut to `most`: 7 picked with a maximum of 5 reports 7.
   * It isn't called when nothing was picked.
   */
  onPicked?: (picked: number) => void;
}

export async function uploadOwnPictures({ most: max, galleryId, onPicked }: Options): Promise<MediaRecord[]> {
  const assets = await pickMediaFromDevice('image', { isMany: max > 1 });
  if (!assets.length) return [];
  onPicked?.(assets.length);
  const files = await Promise.all(assets.slice(0, max).map(compressImageAsset));
  const { results } = await processBatchUpload(files, null, 'gallery', { concurrent: 4 });
  const mediaItems = results.map(result => ({
    _id: null,
    tempPath: result.success ? result.tempPath : '',
    type: 'image',
    description: '',
    imagePrompt: '',
  }));
  // One failed upload rejects the whole batch, so no records are requested for the others.
  if (mediaItems.some(({ tempPath }) => !tempPath)) throw new UserFacingError(i18n.t('upload.failed'));
  const { data } = await api.post<{ media?: MediaRecord[] }>('/media', {
    mediaItems,
    ...(galleryId && { _galleryId: galleryId }),
  });
  return data?.media ?? [];
}
