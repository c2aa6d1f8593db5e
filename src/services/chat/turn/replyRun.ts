import type { ApiError, StreamHandle, StreamHandlers } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import type { MessageChoice } from '@/types/message';

/** A reply that was asked to stop may finish its last words for this long. */
const STOP_LIMIT_MS = 15_000;

/**
 * How the telling of a reply ended: to its end; by the player, who keeps what was told or throws it away; by the server,
 * which gives its reason; or because the connection broke or nobody listens any more: then the server goes on writing.
 */
export type ReplyEnd =
  | { how: 'told' | 'stopped'; choice: MessageChoice }
  | { how: 'discarded'; choice: MessageChoice | null }
  | { how: 'failed'; error: unknown }
  | { how: 'lost'; error: unknown; choice: MessageChoice | null }
  | { how: 'left'; choice: MessageChoice | null };

interface Options {
  open: (handlers: StreamHandlers<MessageChoice>) => StreamHandle;
  /** Tells the server that no more is wanted, or that nothing of the reply is. */
  requestStop: (choiceId: string, options: { discard: boolean }) => void;
  onFrame: (choice: MessageChoice) => void;
  onStopping: () => void;
  /** Called once, whatever happens. */
  onEnd: (end: ReplyEnd) => void;
}

/**
 * One reply from its first request to its end: streaming, then perhaps stopping, then over. It has its own state, so a
 * late event of one reply never touches the next.
 */
export function startReplyRun({ open, requestStop, onFrame, onStopping, onEnd }: Options) {
  let choice: MessageChoice | null = null;
  let phase: 'streaming' | 'stopping' | 'unwanted' | 'over' = 'streaming';
  let timer: ReturnType<typeof setTimeout> | undefined;

  const end = (result: ReplyEnd) => {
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
        // It was thrown away before it had a name. Now it can be called off.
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

    /** Nobody listens any more. The server goes on writing. */
    leave: () => end({ how: 'left', choice }),
  };
}

export type ReplyRun = ReturnType<typeof startReplyRun>;
