/*
 * Loads one folder for the signed-in user and returns its display name.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Gallery } from '@/types/media';
import { getFolderDisplayName } from './FolderRow';

export function useFolderName(galleryId: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const { value: gallery } = useServerRecord({
    key: `${userId} ${galleryId}`,
    enabled: userId !== undefined,
    load: async () => (await api.get<{ gallery?: Gallery }>(`galleries/${galleryId}`)).data?.gallery,
  });
  // Empty until the folder has loaded, and also if the answer contains none, so callers can render
  // the result directly.
  return gallery ? getFolderDisplayName(gallery) : '';
}
