import { useEffect, useState, useSyncExternalStore } from 'react';
import { createObservable } from '@/helpers/flow/observable';
import { type InlineConfirmOptions, InlineConfirmOverlay } from './InlineConfirmOverlay';

/**
 * Asks for confirmation inside the component's own area:
 * ```tsx
 * const { confirm, ConfirmDialog } = useConfirmation();
 * const remove = async () => (await confirm({ message: t('chat.confirmDeleteMessage') })) && deleteMessage();
 * return <View>…<ConfirmDialog /></View>;
 * ```
 */
export function useConfirmation() {
  const [questions] = useState(createQuestions);
  useEffect(() => questions.leave, [questions]);
  return { confirm: questions.confirm, ConfirmDialog: questions.ConfirmDialog };
}

interface Question extends InlineConfirmOptions {
  answer: (isConfirmed: boolean) => void;
}

/** A question resolves with false if another one replaces it or its component is unmounted. */
function createQuestions() {
  const pending = createObservable<Question | null>(null);
  const answer = (isConfirmed: boolean) => {
    const question = pending.get();
    pending.set(null);
    question?.answer(isConfirmed);
  };
  return {
    confirm: (options: InlineConfirmOptions = {}) =>
      new Promise<boolean>(resolve => {
        answer(false);
        pending.set({ ...options, answer: resolve });
      }),
    leave: () => answer(false),
    ConfirmDialog() {
      const question = useSyncExternalStore(pending.subscribe, pending.get);
      return question && <InlineConfirmOverlay {...question} onAnswer={answer} />;
    },
  };
}
