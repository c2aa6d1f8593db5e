import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';

/** The event that is on now: null when there is none, undefined as long as nobody knows. */
export function useGiftEvent(userId: string | undefined) {
  const { value, ...rest } = useRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    load: async signal => ({ event: (await api.get('gifts/active-event', { signal })).data?.data ?? null }),
  });
  return { ...rest, event: value?.event };
}
