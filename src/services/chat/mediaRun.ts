import type { StreamEventName, StreamHandle } from '@/helpers/net/apiTypes';
import { asStreamError } from '@/helpers/net/streamError';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatDesk } from './desk';
import { selectedChoice } from './messages';

export interface RunTarget {
  messageId: string;
  choiceId: string;
}

interface Options<Frame> {
  /** Below the reply's own address. */
  route: string;
  body?: object;
  onFrame?: (frame: Frame) => void;
  onEvent?: (name: StreamEventName, data: Record<string, unknown>) => void;
  onDone?: () => void;
  /** Why the run failed: what the server sent, or the connection's own failure. */
  onFail: (error: Record<string, unknown> & { message?: string }) => void;
  /** Once, after whatever ended it. */
  onEnd: () => void;
}

/** The reply that a run works on, by what it is known by: the list may have moved on when the results arrive. */
export function targetOf({ messages }: ChatDesk, message?: Message): (RunTarget & { choice: MessageChoice }) | null {
  const current = message && messages.find(message._id);
  const choice = selectedChoice(current);
  return current && choice?._id ? { messageId: current._id, choiceId: choice._id, choice } : null;
}

/** Streams what the server makes of one reply. Every end of the stream is the end of the run. */
export function startMediaRun<Frame extends object>(
  { api, path }: ChatDesk,
  { messageId, choiceId }: RunTarget,
  { route, body, onFrame, onEvent, onDone, onFail, onEnd }: Options<Frame>,
): StreamHandle {
  let isOver = false;
  const end = (tell?: () => void) => {
    if (isOver) return;
    isOver = true;
    tell?.();
    stream.stop();
    onEnd();
  };
  const fail = (reason: unknown) => end(() => onFail(asStreamError(reason)));

  const stream = api.stream<Frame & { error?: unknown }, unknown>(
    path(`messages/${messageId}/choices/${choiceId}/${route}`),
    (frame, detail) => {
      if (isOver) return;
      if (frame === 'error') fail(detail);
      else if (typeof frame === 'string') onEvent?.(frame, (detail ?? {}) as Record<string, unknown>);
      else if (frame.error) fail(frame);
      else onFrame?.(frame);
    },
    () => end(onDone),
    () => end(),
    fail,
    () => fail(undefined),
    { body: body && Object.keys(body).length ? body : undefined },
  );
  void stream.start();
  return stream;
}
