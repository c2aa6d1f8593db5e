/*
 * Lists the signed-in user's generated voice audio page by page, together with the audio jobs
 * still running. The list is refreshed on return to the screen and whenever the number of running
 * jobs falls, so new results show up without a manual reload.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { api } from '@/helpers/net/api';
import { dataOfResponse } from '@/helpers/net/apiTypes';
import { selectGenerationJobsOfKind } from '@/redux/imageSlice';
import { useAppSelector } from '@/redux/store';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { AudioGeneration } from '@/types/voice';
// Resumes jobs that were running before a reload.
import '@/services/generation/generationJobs';

export function useOwnAudioGenerations(term: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const list = usePagedList<AudioGeneration>({
    key: `${userId} ${term}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE_MD, type: 'voice', ...(term && { searchTerm: term }) };
      const data = dataOfResponse(await api.get('audio-generations/my', { params, signal }));
      const items = data.generations ?? [];
      // A page shorter than PAGE_SIZE_MD counts as the last one. If the last page is exactly full,
      // one more request returns no items and ends the paging.
      return { items, total: data.total ?? 0, next: items.length < PAGE_SIZE_MD ? undefined : page + 1 };
    },
  });
  useOnReturnToScreen(() => void list.refresh());

  const image = useAppSelector(state => state.image);
  const inMaking = selectGenerationJobsOfKind(image, 'currentGeneratingAudio').filter(isRunning);
  const before = useRef(inMaking.length);
  // As an effect event this sees the latest `list` without becoming a dependency of the effect.
  const made = useEffectEvent(() => void list.refresh());
  useEffect(() => {
    // Going from 2 running jobs to 1 refreshes the list; going from 1 to 2 only updates the ref.
    const isDone = inMaking.length < before.current;
    before.current = inMaking.length;
    if (isDone) made();
  }, [inMaking.length]);
  return { ...list, inMaking };
}

export type OwnAudioGenerations = ReturnType<typeof useOwnAudioGenerations>;
