/*
 * Requests a recap of the current chat on mounting and again whenever `write` is called. The
 * requests share one tracker, and a state change is applied only while its request is the newest,
 * so late answers are dropped. A failure sets the error but leaves the previous recap and cost in
 * place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { api, asApiError } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { useAppSelector } from '@/redux/store';

type Coin = 'free' | 'paid';

interface RecapAnswer {
  recap?: string;
  /** Cost of the summary in base units (one base unit is 100 credits). */
  cost?: number;
  llmUsage?: { totalCost?: number };
  balanceTypes?: Coin[];
}

interface RecapState {
  isWriting: boolean;
  recap: string | null;
  /** Cost of the last successful summary. It stays when a later request fails. */
  cost: { credits: number; coins: readonly Coin[] } | null;
  error: string | null;
}

/** Each summary costs credits. */
export function useChatRecap() {
  const { t } = useTranslation();
  const chatId = useAppSelector(({ chat }) => chat.chatInfo?._id);
  const [newest] = useState(createLatestLoadTracker);
  // Starts as writing when there is a chat, so the first render doesn't look idle before the
  // effect runs. Without a chat `write` returns at once, and the flag must be false from the
  // start.
  const [state, setState] = useState<RecapState>({ isWriting: Boolean(chatId), recap: null, cost: null, error: null });

  async function write() {
    if (!chatId) return;
    const turn = newest.begin();
    // Merges into the latest state rather than the one captured when the request began, which may
    // be outdated after the wait.
    const change = (changes: Partial<RecapState>) => turn.isNewest() && setState(now => ({ ...now, ...changes }));
    change({ isWriting: true, error: null });
    try {
      const { data } = await api.post<RecapAnswer>(`/chats/${chatId}/recap`, undefined, {
        timeoutMs: LONG_REQUEST_TIMEOUT_MS,
      });
      change({ isWriting: false, recap: data.recap ?? '', cost: costOf(data) });
    } catch (error) {
      change({ isWriting: false, error: asApiError(error).message || t('chatCommands.recap.error') });
    }
  }

  const begin = useEffectEvent(write);
  useEffect(() => {
    void begin();
    return newest.leave;
  }, [newest]);

  return { ...state, write };
}

function costOf({ cost, llmUsage, balanceTypes = [] }: RecapAnswer): RecapState['cost'] {
  // `??` keeps a reported cost of 0; the usage total is consulted only if `cost` is missing.
  const credits = roundTo(baseUnitsToCredits(cost ?? llmUsage?.totalCost ?? 0), 2);
  const [isFree, isPaid] = [balanceTypes.includes('free'), balanceTypes.includes('paid')];
  // If both kinds or neither are named, both are returned. For example, ['paid'] gives isFree =
  // false and isPaid = true, so the result is ['paid'], while a missing list gives ['free',
  // 'paid'].
  return { credits, coins: isFree === isPaid ? ['free', 'paid'] : [isPaid ? 'paid' : 'free'] };
}
