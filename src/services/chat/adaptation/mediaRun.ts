import type { StreamHandle, StreamHandlers, StreamOutcome } from '@/helpers/net/apiTypes';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatSession } from '../chatSession';
import { selectedChoice } from '../messages/messages';
import type { MediaTargetReplyIds } from './runTarget';
import { type GeneratedMediaKey, listGeneratedMediaIds, pollForGeneratedMedia } from './unfinishedMedia';

interface Options<Frame, Data> extends Omit<StreamHandlers<Frame, Data>, 'onEnd'> {
  /** URL path of the stream, relative to the path of the reply. */
  route: string;
  body?: object;
  /** Name of the reply's field that will contain the results. It is polled if the connection breaks. */
  makes?: GeneratedMediaKey;
  /**
   * Called when the stream has ended. `isFound` is true if the connection broke, but the results were found in the
   * reply.
   */
  onEnd?: (end: StreamOutcome, isFound: boolean) => void;
  /** Called after `onEnd`. `isDone` is true if the server has finished the media. */
  onOver?: (isDone: boolean) => void;
}

/** Call this at the start, because the message list may change before the results arrive. */
export function findMediaTargetReplyIds(
  { messages }: ChatSession,
  message?: Message,
): (MediaTargetReplyIds & { choice: MessageChoice }) | null {
  const current = message && messages.find(message._id);
  const choice = selectedChoice(current);
  return current && choice?._id ? { messageId: current._id, choiceId: choice._id, choice } : null;
}

/**
 * If the connection breaks, the server continues and the player still pays. So this counts as failed only if the reply
 * has no results afterwards.
 */
export function streamReplyMedia<Frame, Data = Record<string, unknown>>(
  session: ChatSession,
  target: MediaTargetReplyIds,
  { route, body, makes, onFrame, onEvent, onEnd, onOver }: Options<Frame, Data>,
): Pick<StreamHandle, 'stop'> {
  const { messageId, choiceId } = target;
  const known = makes ? listGeneratedMediaIds(session, target, makes) : [];
  let stopWaiting: (() => void) | null = null;
  const end = (how: StreamOutcome, isFound = false) => {
    stopWaiting = null;
    onEnd?.(how, isFound);
    onOver?.(how.how !== 'failed');
  };
  const stream = session.api.stream<Frame, Data>(
    session.path(`messages/${messageId}/choices/${choiceId}/${route}`),
    {
      onFrame,
      onEvent,
      onEnd(how) {
        if (!makes || how.how !== 'failed' || !isNoResponseError(how.error)) return end(how);
        stopWaiting = pollForGeneratedMedia(session, target, makes, {
          known,
          onEnd: isMade => end(isMade ? { how: 'done', text: '' } : how, isMade),
        });
      },
    },
    { body: body && Object.keys(body).length ? body : undefined },
  );
  void stream.start();
  return {
    stop() {
      stream.stop();
      if (!stopWaiting) return;
      stopWaiting();
      end({ how: 'stopped' });
    },
  };
}
