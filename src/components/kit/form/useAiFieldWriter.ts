import { useState } from 'react';
import { askConfirmation } from '@/services/dialogs';
import { useIsUnmounted } from '../useIsUnmounted';

interface Wish<Answer> {
  /** Confirmation before typed text is replaced; not needed if the field is empty. */
  question?: Parameters<typeof askConfirmation>[0] | false | '';
  ask: () => Promise<Answer>;
  take: (answer: Answer) => void;
  fail: (error: unknown) => void;
}

/** `busy` names the running action; the result is ignored if the user has left the screen. */
export function useAiFieldWriter<Hand extends string = 'write'>(onBusy: (isBusy: boolean) => void = () => {}) {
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
