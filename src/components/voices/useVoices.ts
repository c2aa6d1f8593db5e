/*
 * Queries the voice endpoint in two ways: as a paged list of voices that match the filters, and as
 * a count of one user's voices under the same filters. Both build their key from the filter
 * values, so a changed filter leads to a separate result.
 */
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import type { TtsVoice } from '@/types/voice';

export interface VoiceFilterValues {
  /** Language code without a region, such as "en". */
  language: string;
  gender?: 'male' | 'female';
  ageGroup?: TtsVoice['ageGroup'];
}

interface Answer {
  data?: TtsVoice[];
  pagination?: { total?: number; hasMore?: boolean };
}

const PATH = 'tts/voices';

/** Voices that match the filters. A search term searches all public voices. */
export function useVoices({
  language,
  gender,
  ageGroup,
  term,
  ownerId,
}: VoiceFilterValues & { term: string; ownerId?: string }) {
  // A non-empty term replaces the owner filter, so `ownerId` matters only while the term is empty.
  // The serialized query also serves as the list's key.
  const query = {
    languageCode: language,
    gender,
    ageGroup,
    ...(term ? { searchTerm: term } : { _userId: ownerId }),
  };
  return usePagedList<TtsVoice>({
    key: JSON.stringify(query),
    async load(page = 1, signal) {
      const { data } = await globalApi.get<Answer>(PATH, {
        params: { ...query, page, pageSize: PAGE_SIZE_MD },
        signal,
      });
      const { total, hasMore } = data.pagination ?? {};
      // Paging stops when `hasMore` is false or when the answer has no pagination block.
      return { items: data.data ?? [], total, next: hasMore ? page + 1 : undefined };
    },
  });
}

export function useOwnVoiceCount(userId: string | undefined, { language, gender, ageGroup }: VoiceFilterValues) {
  const { value, reload } = useServerRecord({
    key: [userId, language, gender, ageGroup].join(' '),
    enabled: Boolean(userId),
    async load(signal) {
      // Only the total is read, so a page of one item keeps the answer small.
      const params = { languageCode: language, gender, ageGroup, _userId: userId, page: 1, pageSize: 1 };
      return (await globalApi.get<Answer>(PATH, { params, signal })).data.pagination?.total ?? 0;
    },
  });
  // The user may have created a voice on another page.
  useOnReturnToScreen(reload);
  // Without a user the count is undefined, which keeps it distinct from a real count of 0.
  return { count: userId ? value : undefined, reload };
}
