import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Gallery } from '@/types/media';
import { folderDisplayName } from './FolderRow';

/** Name of a folder; undefined while loading. */
export function useFolderName(galleryId: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const { value: gallery } = useRecord({
    key: `${userId} ${galleryId}`,
    enabled: userId !== undefined,
    load: async () => (await api.get<{ gallery?: Gallery }>(`galleries/${galleryId}`)).data?.gallery,
  });
  return gallery ? folderDisplayName(gallery) : '';
}
