/*
 * Loads suggested replies for the player once a chat id is known, and appends more on request
 * while adding up their cost. Both paths go through `ask`, which refreshes the profile after a
 * successful answer, shows errors, and returns data only to the newest request. Callers therefore
 * treat undefined as "change nothing".
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { refreshProfile } from '@/services/profile/profile';
import { showRequestError } from '@/services/requestErrors';

interface ResponseOption {
  label?: string;
  content?: string;
}

interface Answer {
  responseOptions?: ResponseOption[];
  llmUsage?: { totalCost?: number };
}

interface Options {
  chatId: string | undefined;
  onFail: () => void;
}

const creditsOf = ({ llmUsage }: Answer) => baseUnitsToCredits(llmUsage?.totalCost ?? 0);

/** Generating more replies costs credits. */
export function useSuggestedPlayerMessages({ chatId, onFail }: Options) {
  const [newest] = useState(createLatestLoadTracker);
  // Null until the first answer arrives; an empty array means that it contained no suggestions.
  const [options, setOptions] = useState<readonly ResponseOption[] | null>(null);
  /** Total cost in credits; null if no response contained a cost. */
  const [cost, setCost] = useState<number | null>(null);
  const [isLoadingMore, setLoadingMore] = useState(false);

  /** Resolves with undefined if the request failed or the dialog was closed. */
  async function ask(onRefused?: () => void) {
    const turn = newest.begin();
    try {
      const path = `chats/${chatId}/response-options`;
      const { data } = await api.get<Answer>(path, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
      // The suggestions cost credits, so the displayed balance must be updated.
      void refreshProfile(api);
      if (turn.isNewest()) return data;
    } catch (reason) {
      // The error of an overtaken or abandoned request isn't shown, and `onFail` isn't called for
      // it.
      if (!turn.isNewest()) return;
      onRefused?.();
      showRequestError(reason, { chatId });
    }
  }

  const begin = useEffectEvent(async () => {
    // Only the first load passes `onFail`. When `loadMore` fails, the error is shown and the
    // existing suggestions stay.
    const first = await ask(onFail);
    if (!first) return;
    setOptions(first.responseOptions ?? []);
    // An answer with usage but no total gives 0, while one without usage gives null.
    setCost(first.llmUsage ? roundTo(creditsOf(first), 2) : null);
  });
  useEffect(() => {
    if (!chatId) return;
    void begin();
    return newest.leave;
  }, [chatId, newest]);

  async function loadMore() {
    setLoadingMore(true);
    const more = await ask();
    // Cleared before the check below, so that a failed request doesn't leave the loading state on.
    setLoadingMore(false);
    if (!more) return;
    setOptions(known => [...(known ?? []), ...(more.responseOptions ?? [])]);
    // A first answer without a cost counts as 0 here. With 1.23 known and 0.456 added, the sum
    // 1.686 becomes 1.69.
    if (more.llmUsage) setCost(known => roundTo((known ?? 0) + creditsOf(more), 2));
  }

  return { options, cost, isLoadingMore, loadMore };
}
