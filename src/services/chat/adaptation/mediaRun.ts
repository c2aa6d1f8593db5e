import type { StreamEnd, StreamHandle, StreamHandlers } from '@/helpers/net/apiTypes';
import { isNoResponse } from '@/helpers/net/networkError';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatSession } from '../chatSession';
import { selectedChoice } from '../messages/messages';
import { awaitMade, idsIn, type MadeKey } from './lostMedia';
import type { RunTarget } from './runTarget';

interface Options<Frame, Data> extends Omit<StreamHandlers<Frame, Data>, 'onEnd'> {
  /** Below the reply's own address. */
  route: string;
  body?: object;
  /** Where its results stand in the reply: there they are looked for when the connection breaks. */
  makes?: MadeKey;
  /** `isFound` when the connection broke, and the reply had its results all the same. */
  onEnd?: (end: StreamEnd, isFound: boolean) => void;
  /** Told whether the server has done it, after `onEnd`. */
  onOver?: (isDone: boolean) => void;
}

/** The reply that a run works on, by what it is known by: the list may have moved on when the results arrive. */
export function targetOf({ messages }: ChatSession, message?: Message): (RunTarget & { choice: MessageChoice }) | null {
  const current = message && messages.find(message._id);
  const choice = selectedChoice(current);
  return current && choice?._id ? { messageId: current._id, choiceId: choice._id, choice } : null;
}

/**
 * Streams what the server makes of one reply. The server goes on, and is paid, when the connection breaks: a run has
 * failed only when the reply is without its results then.
 */
export function startMediaRun<Frame, Data = Record<string, unknown>>(
  session: ChatSession,
  target: RunTarget,
  { route, body, makes, onFrame, onEvent, onEnd, onOver }: Options<Frame, Data>,
): Pick<StreamHandle, 'stop'> {
  const { messageId, choiceId } = target;
  const known = makes ? idsIn(session, target, makes) : [];
  let stopWaiting: (() => void) | null = null;
  const end = (how: StreamEnd, isFound = false) => {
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
        if (!makes || how.how !== 'failed' || !isNoResponse(how.error)) return end(how);
        stopWaiting = awaitMade(session, target, makes, {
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
