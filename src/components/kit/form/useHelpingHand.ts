import { useState } from 'react';
import { askConfirmation } from '@/services/ask';
import { useIsUnmounted } from '../useIsUnmounted';

interface Wish<Answer> {
  /** Asked first, where words that somebody has typed would go. */
  question?: Parameters<typeof askConfirmation>[0] | false | '';
  ask: () => Promise<Answer>;
  /** Puts the words where they belong. */
  take: (answer: Answer) => void;
  fail: (error: unknown) => void;
}

/**
 * Has the words of a field written in its writer's place. `busy` names the hand that is at it, and locks the field; whoever
 * has left hears nothing more of it.
 */
export function useHelpingHand<Hand extends string = 'write'>(onBusy: (isBusy: boolean) => void = () => {}) {
  const isUnmounted = useIsUnmounted();
  const [busy, setBusy] = useState<Hand | null>(null);

  async function help<Answer>(hand: Hand, { question, ask, take, fail }: Wish<Answer>) {
    if (question && !(await askConfirmation(question))) return;
    const tell = (now: Hand | null) => {
      setBusy(now);
      onBusy(now !== null);
    };
    tell(hand);
    try {
      const answer = await ask();
      if (!isUnmounted()) take(answer);
    } catch (error) {
      if (!isUnmounted()) fail(error);
    }
    if (!isUnmounted()) tell(null);
  }
  return { busy, help };
}
