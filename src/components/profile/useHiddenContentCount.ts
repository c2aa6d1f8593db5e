/*
 * Adds up the entries hidden in the settings and, for a signed-in user, the number of blocked
 * accounts on the server.
 */
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';

export function useHiddenContentCount() {
  const userId = useAppSelector(state => state.auth.user?._id);
  const hidden = useAppSelector(
    ({ setting }) => setting.hiddenStorylineIds.length + setting.hiddenTags.length + setting.hiddenCategories.length,
  );
  const { value: blocked = 0, reload } = useServerRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    load: async signal => {
      // One entry per page is enough, because only `total` is read. With 2 storylines, 3 tags, 1
      // category and a total of 4, the hook returns 10.
      const { data } = await api.get<{ total?: number } | null>('auth/block', {
        params: { page: 1, pageSize: 1 },
        signal,
      });
      return data?.total ?? 0;
    },
  });
  useOnReturnToScreen(() => void (userId && reload()));
  return hidden + (userId ? blocked : 0);
}
