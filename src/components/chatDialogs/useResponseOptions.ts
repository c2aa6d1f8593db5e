import { useEffect, useEffectEvent, useState } from 'react';
import { createLatestOnly } from '@/helpers/flow/latestOnly';
import { api } from '@/helpers/net/api';
import { LONG_TIMEOUT_MS } from '@/helpers/net/transport';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { refreshProfile } from '@/services/profile/profile';
import { showRefusal } from '@/services/refusals';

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
  /** Nothing can be offered. */
  onFail: () => void;
}

const creditsOf = ({ llmUsage }: Answer) => toCredits(llmUsage?.totalCost ?? 0);

/** Replies that the player could give, thought up by the storyteller; each further few are paid for. */
export function useResponseOptions({ chatId, onFail }: Options) {
  const [newest] = useState(createLatestOnly);
  const [options, setOptions] = useState<readonly ResponseOption[] | null>(null);
  /** Credits for all of them; null where no answer named a price. */
  const [cost, setCost] = useState<number | null>(null);
  const [isLoadingMore, setLoadingMore] = useState(false);

  /** Answers nothing when it failed, or when nobody waits for it any more. */
  async function ask(onRefused?: () => void) {
    const turn = newest.begin();
    try {
      const path = `chats/${chatId}/response-options`;
      const { data } = await api.get<Answer>(path, { timeoutMs: LONG_TIMEOUT_MS });
      // They are paid for, and the settings may stand beside with the balance.
      void refreshProfile(api);
      if (turn.isNewest()) return data;
    } catch (reason) {
      if (!turn.isNewest()) return;
      onRefused?.();
      showRefusal(reason, { chatId });
    }
  }

  const begin = useEffectEvent(async () => {
    const first = await ask(onFail);
    if (!first) return;
    setOptions(first.responseOptions ?? []);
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
    setLoadingMore(false);
    if (!more) return;
    setOptions(known => [...(known ?? []), ...(more.responseOptions ?? [])]);
    // The first few may have been free.
    if (more.llmUsage) setCost(known => roundTo((known ?? 0) + creditsOf(more), 2));
  }

  return { options, cost, isLoadingMore, loadMore };
}
