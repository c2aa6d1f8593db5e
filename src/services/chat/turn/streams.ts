import { setStreaming } from '@/redux/chatSlice';
import { store } from '@/redux/store';

/**
 * Whoever streams into the chat: a turn, a narration, a visual novel. The store's flag is true as long as one of them
 * does, so that none of them ends another's.
 */
export function createStreams() {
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

export type Streams = ReturnType<typeof createStreams>;
