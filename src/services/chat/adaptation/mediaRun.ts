import type { StreamHandle, StreamHandlers } from '@/helpers/net/apiTypes';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatDesk } from '../desk';
import { selectedChoice } from '../messages/messages';

export interface RunTarget {
  messageId: string;
  choiceId: string;
}

interface Options<Frame, Data> extends StreamHandlers<Frame, Data> {
  /** Below the reply's own address. */
  route: string;
  body?: object;
  /** Told whether the server has done it, after `onEnd`. */
  onOver?: (isDone: boolean) => void;
}

/** The reply that a run works on, by what it is known by: the list may have moved on when the results arrive. */
export function targetOf({ messages }: ChatDesk, message?: Message): (RunTarget & { choice: MessageChoice }) | null {
  const current = message && messages.find(message._id);
  const choice = selectedChoice(current);
  return current && choice?._id ? { messageId: current._id, choiceId: choice._id, choice } : null;
}

/** Streams what the server makes of one reply. */
export function startMediaRun<Frame, Data = Record<string, unknown>>(
  { api, path }: ChatDesk,
  { messageId, choiceId }: RunTarget,
  { route, body, onFrame, onEvent, onEnd, onOver }: Options<Frame, Data>,
): StreamHandle {
  const stream = api.stream<Frame, Data>(
    path(`messages/${messageId}/choices/${choiceId}/${route}`),
    {
      onFrame,
      onEvent,
      onEnd(end) {
        onEnd?.(end);
        onOver?.(end.how !== 'failed');
      },
    },
    { body: body && Object.keys(body).length ? body : undefined },
  );
  void stream.start();
  return stream;
}
