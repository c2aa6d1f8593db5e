/*
 * Loads the user's folders of one media type page by page and reloads them when the screen is
 * returned to. A change of user, type or filters changes the key of the list.
 */
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Gallery, MediaType } from '@/types/media';

interface Answer {
  galleries?: Gallery[];
  pagination?: { hasMore?: boolean; totalCount?: number };
}

export function useFolders(mediaType: MediaType, filters: Record<string, string | number | boolean>) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const list = usePagedList<Gallery>({
    key: JSON.stringify([userId, mediaType, filters]),
    enabled: userId !== undefined,
    // A first load passes no page, so the default applies.
    load: async (page = 1, signal) => {
      const params = { ...filters, page, limit: PAGE_SIZE_MD, mediaType };
      const { data } = await api.get<Answer | undefined>('galleries', { params, signal });
      const { hasMore, totalCount } = data?.pagination ?? {};
      // The server's `hasMore` decides whether to go on: page 2 leads to 3, and a missing
      // pagination ends the list.
      return { items: data?.galleries ?? [], next: hasMore ? page + 1 : undefined, total: totalCount };
    },
  });
  useOnReturnToScreen(list.refresh);
  return list;
}

export type FolderList = ReturnType<typeof useFolders>;
