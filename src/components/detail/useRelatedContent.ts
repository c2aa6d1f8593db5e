/*
 * Loads the items related to a character or storyline and leaves out those the hidden filter
 * removes.
 */
import { useHiddenFilter } from '@/components/kit/lists/useHiddenFilter';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { isValidObjectId } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import type { DetailKind } from '@/types/detailPage';
import type { FeedItem } from '@/types/feed';

interface Options {
  category: DetailKind;
  id: string | undefined;
  getCharacter: boolean;
  getStoryline: boolean;
  pageSize?: number;
}

export function useRelatedContent({ category, id, getCharacter, getStoryline, pageSize = 10 }: Options) {
  const nsfw = useAppSelector(state => state.setting.nsfw);
  // With an invalid id nothing is requested, and the hook reports an error instead of loading.
  const isKnown = isValidObjectId(id);
  // Serves as both the query and part of the key, so a change of the nsfw setting counts as a
  // different request.
  const params = { _id: id, pageSize, getCharacter, getStoryline, nsfw };
  const { value, isLoading, error } = useServerRecord({
    key: JSON.stringify([category, params]),
    enabled: isKnown,
    load: async signal => {
      const { data } = await api.get<{ data?: FeedItem[] }>(`/search/related/${category}`, { params, signal });
      return data?.data ?? [];
    },
  });
  // The filter runs on the loaded value outside the request, so its outcome is not part of what
  // was loaded.
  return {
    relatedItems: useHiddenFilter(value),
    isLoadingRelated: isKnown && isLoading,
    relatedError: isKnown ? (error ? 'Could not load related content.' : null) : 'No ID provided',
  };
}
