import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';

/** Returns null if there is no event, and undefined while loading. */
export function useGiftEvent(userId: string | undefined) {
  const { value, ...rest } = useServerRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    load: async signal => ({ event: (await api.get('gifts/active-event', { signal })).data?.data ?? null }),
  });
  return { ...rest, event: value?.event };
}
