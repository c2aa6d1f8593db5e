import type { StreamHandle, StreamHandlers } from '@/helpers/net/apiTypes';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatDesk } from './desk';
import { selectedChoice } from './messages';

export interface RunTarget {
  messageId: string;
  choiceId: string;
}

interface Options {
  /** Below the reply's own address. */
  route: string;
  body?: object;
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
  { route, body }: Options,
  handlers: StreamHandlers<Frame, Data>,
): StreamHandle {
  const address = path(`messages/${messageId}/choices/${choiceId}/${route}`);
  const stream = api.stream(address, handlers, { body: body && Object.keys(body).length ? body : undefined });
  void stream.start();
  return stream;
}
