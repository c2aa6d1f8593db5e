import { setStreaming } from '@/redux/chatSlice';
import { store } from '@/redux/store';

/**
 * Counts the running streams of a chat (turn, narration, visual novel). The store's `streaming` flag stays true until
 * the last one has ended.
 */
export function createRunningStreamCounter() {
  const running = new Set<object>();
  const tell = () => {
    if (store.getState().chat.streaming !== running.size > 0) store.dispatch(setStreaming(running.size > 0));
  };
  return {
    begin(run: object) {
      running.add(run);
      tell();
    },
    end(run: object) {
      if (running.delete(run)) tell();
    },
  };
}

export type RunningStreamCounter = ReturnType<typeof createRunningStreamCounter>;
