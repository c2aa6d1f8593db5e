import { type ImagePickerAsset, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { i18n } from '@/config/i18n';
import { IS_WEB } from '@/constants/platform';
import { openLibrary } from '@/helpers/media/library';
import { UserFacingError } from '@/helpers/net/errorText';
import { showMessage } from '../dialogs';

/** iOS errors for photos that are in iCloud and not on the device. */
const IS_ELSEWHERE = /3164|cannot load representation of type/i;

interface Wish {
  isMany: boolean;
  /** Width and height ratio for cropping a single picture; browsers don't support it. */
  crop?: [number, number];
  quality?: number;
  /** Called with the names of files of an unsupported type. */
  onRefused?: (lines: string[]) => void;
}

export const showInvalidFilesMessage = (lines: readonly string[]) =>
  showMessage([i18n.t('media.someFilesInvalid'), ...lines].join('\n'), 'warning');

export async function pickMediaFromDevice(
  mediaType: 'image' | 'video',
  { isMany, crop, quality = 1, onRefused = showInvalidFilesMessage }: Wish,
) {
  const { granted } = await requestMediaLibraryPermissionsAsync();
  if (!granted) throw new UserFacingError(i18n.t('media.libraryPermissionError'));
  let assets: ImagePickerAsset[] | null;
  try {
    ({ assets } = await openLibrary({
      mediaTypes: mediaType === 'video' ? 'videos' : 'images',
      allowsMultipleSelection: isMany,
      quality,
      ...(crop && { allowsEditing: true, aspect: crop }),
    }));
  } catch (error) {
    const why = (error as Error | undefined)?.message ?? String(error);
    throw new UserFacingError(
      IS_ELSEWHERE.test(why) ? i18n.t('media.icloudAssetUnavailable') : `${i18n.t('media.pickFailed')}: ${why}`,
    );
  }
  const found = assets?.filter(({ uri }) => uri) ?? [];
  if (assets?.length && !found.length) throw new UserFacingError(i18n.t('media.icloudAssetUnavailable'));
  // Whether the browser can display a picked file. Some photos and many videos from phones are valid although it can't.
  const isShown = ({ mimeType = '', width }: ImagePickerAsset) =>
    !IS_WEB || mediaType === 'video' || width > 0 || /hei[cf]/.test(mimeType);
  const isFit = (one: ImagePickerAsset) =>
    one.fileSize !== 0 && (!one.mimeType || one.mimeType.startsWith(`${mediaType}/`)) && isShown(one);
  const why = i18n.t(mediaType === 'video' ? 'gallery.upload.noFilm' : 'gallery.upload.noPicture');
  const refused = found.filter(one => !isFit(one)).map(({ fileName }) => `${fileName ?? '?'}: ${why}`);
  if (refused.length) onRefused(refused);
  // Converts the length of videos to seconds. Browsers already return seconds, phones return milliseconds.
  return found
    .filter(isFit)
    .map(one => ({ ...one, duration: one.duration && (IS_WEB ? one.duration : one.duration / 1000) }));
}
