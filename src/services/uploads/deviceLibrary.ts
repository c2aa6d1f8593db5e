import { type ImagePickerAsset, launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { i18n } from '@/config/i18n';
import { IS_WEB } from '@/constants/platform';

/** What the phone's library says of a photo that lies elsewhere. */
const IS_ELSEWHERE = /3164|cannot load representation of type/i;

/** Has pictures or films chosen on the device, none when it was left. Fails with words for people. */
export async function pickFromDevice(
  mediaType: 'image' | 'video',
  { isMany, isSquare = false }: { isMany: boolean; isSquare?: boolean },
) {
  const { granted } = await requestMediaLibraryPermissionsAsync();
  if (!granted) throw new Error(i18n.t('media.libraryPermissionError'));
  let assets: ImagePickerAsset[] | null;
  try {
    ({ assets } = await launchImageLibraryAsync({
      mediaTypes: mediaType === 'video' ? 'videos' : 'images',
      allowsMultipleSelection: isMany,
      ...(isSquare ? { allowsEditing: true, aspect: [1, 1], quality: 0.8 } : { quality: 1 }),
    }));
  } catch (error) {
    const why = (error as Error | undefined)?.message ?? String(error);
    throw new Error(
      IS_ELSEWHERE.test(why) ? i18n.t('media.icloudAssetUnavailable') : `${i18n.t('media.pickFailed')}: ${why}`,
    );
  }
  const found = assets?.filter(({ uri }) => uri) ?? [];
  if (assets?.length && !found.length) throw new Error(i18n.t('media.icloudAssetUnavailable'));
  // A browser counts the seconds of a film, a phone its milliseconds.
  return found.map(one => ({ ...one, duration: one.duration && (IS_WEB ? one.duration : one.duration / 1000) }));
}
