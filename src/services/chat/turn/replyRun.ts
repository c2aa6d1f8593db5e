import type { ApiError, StreamHandle, StreamHandlers } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import type { MessageChoice } from '@/types/message';

/** After the player has stopped a reply, the server may finish its last text within this time. */
const STOP_LIMIT_MS = 15_000;

/**
 * How a reply ended: complete; stopped by the player, who keeps or discards the text; failed with the server's error;
 * or left, because the connection broke or the screen was closed. In the last case the server continues writing.
 */
export type ReplyOutcome =
  | { how: 'told' | 'stopped'; choice: MessageChoice }
  | { how: 'discarded'; choice: MessageChoice | null }
  | { how: 'failed'; error: unknown }
  | { how: 'lost'; error: unknown; choice: MessageChoice | null }
  | { how: 'left'; choice: MessageChoice | null };

interface Options {
  open: (handlers: StreamHandlers<MessageChoice>) => StreamHandle;
  /** Asks the server to stop the reply; with `discard`, it also deletes the text. */
  requestStop: (choiceId: string, options: { discard: boolean }) => void;
  onFrame: (choice: MessageChoice) => void;
  onStopping: () => void;
  /** Called exactly once, when the reply has ended. */
  onEnd: (end: ReplyOutcome) => void;
}

/** Each reply has its own state, so that late events can't change the next one. */
export function startReplyLifecycle({ open, requestStop, onFrame, onStopping, onEnd }: Options) {
  let choice: MessageChoice | null = null;
  let phase: 'streaming' | 'stopping' | 'unwanted' | 'over' = 'streaming';
  let timer: ReturnType<typeof setTimeout> | undefined;

  const end = (result: ReplyOutcome) => {
    const isTold = phase !== 'over' && phase !== 'unwanted';
    phase = 'over';
    clearTimeout(timer);
    stream.stop();
    if (isTold) onEnd(result);
  };
  const fail = (error: ApiError) =>
    end(isConnectionLost(error) ? { how: 'lost', error, choice } : { how: 'failed', error });

  const stream = open({
    onFrame(frame) {
      if (phase === 'over') return;
      choice = frame;
      if (phase === 'unwanted') {
        // The player discarded the reply before its id was known, so the request is only sent now.
        requestStop(choice._id, { discard: true });
        end({ how: 'left', choice });
      } else onFrame(choice);
    },
    onEnd(last) {
      if (phase === 'over') return;
      if (last.how === 'failed') fail(last.error);
      else if (!choice) fail({});
      else end({ how: phase === 'stopping' ? 'stopped' : 'told', choice });
    },
  });

  return {
    start: () => void stream.start(),

    stop({ discard = false } = {}) {
      if (phase === 'over' || phase === 'unwanted') return;
      if (!choice) {
        phase = 'unwanted';
        return onEnd({ how: 'discarded', choice: null });
      }
      requestStop(choice._id, { discard });
      if (discard) return end({ how: 'discarded', choice });
      phase = 'stopping';
      onStopping();
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (!choice) return;
        requestStop(choice._id, { discard });
        end({ how: 'stopped', choice });
      }, STOP_LIMIT_MS);
    },

    /** Stops listening to the stream; the server continues writing. */
    leave: () => end({ how: 'left', choice }),
  };
}

export type ReplyLifecycle = ReturnType<typeof startReplyLifecycle>;
