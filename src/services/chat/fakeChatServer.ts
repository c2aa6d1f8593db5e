/*
 * Plays the part of the chat server in tests, without a network. Requests stay pending in a list
 * until a test takes one out and answers or refuses it, and streams are recorded with functions
 * that act for the server. The test thus decides when and in which order anything arrives.
 */
import type {
  StreamEventName,
  StreamHandlers,
  StreamingClient,
  StreamOptions,
  StreamOutcome,
} from '@/helpers/net/apiTypes';
import { asStreamError } from '@/helpers/net/streamError';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatScreenCallbacks } from './chatSession';

export function createFakeChatServer() {
  const requests: FakeRequest[] = [];
  const streams: FakeStream[] = [];

  const request = (method: string) => (path: string, body?: unknown) =>
    new Promise<never>((resolve, reject) => {
      requests.push({
        method,
        path,
        body,
        // The value is wrapped as a response body: answering with { data: [] } lets the caller
        // find the list under data.data.
        answer: data => resolve({ data } as never),
        refuse: reject,
      });
    });

  const client: StreamingClient = {
    get: request('GET'),
    post: request('POST'),
    put: request('PUT'),
    patch: request('PATCH'),
    delete: request('DELETE'),
    stream(path, handlers, options = {}) {
      const { onFrame, onEvent, onEnd } = handlers as StreamHandlers<unknown, unknown>;
      let isOpen = false;
      const end = (how: StreamOutcome) => {
        // A stream ends once. Ending it again, or before it was started, reports nothing.
        if (!isOpen) return;
        isOpen = false;
        onEnd?.(how);
      };
      const fail = (reason?: unknown) => end({ how: 'failed', error: asStreamError(reason) });
      streams.push({
        path,
        options,
        isOpen: () => isOpen,
        // A frame with an error key ends the stream as failed, just as an error event does. Frames
        // outside the open time are dropped.
        send: frame => isOpen && ('error' in frame ? fail(frame) : onFrame?.(frame, '')),
        event: (name, data) => isOpen && (name === 'error' ? fail(data) : onEvent?.(name, data)),
        finish: () => end({ how: 'done', text: '' }),
        breakOff: (error = { type: 'error', message: 'Network Error' }) => fail(error),
        mark: () => fail(),
      });
      return {
        async start() {
          isOpen = true;
        },
        stop: () => end({ how: 'stopped' }),
        isActive: () => isOpen,
      };
    },
  };

  // Takes the oldest matching request out of the list, so a path that is asked for twice can be
  // answered twice. It throws if there is none, which shows a missing request at once.
  const waiting = (method: string, path: string) => {
    const at = requests.findIndex(request => request.method === method && request.path === path);
    if (at < 0) throw new Error(`Nobody has asked ${method} ${path}: ${requests.map(one => one.path).join(', ')}`);
    return requests.splice(at, 1)[0]!;
  };
  return { client, requests, streams, waiting, newest: () => streams.at(-1)! };
}

interface FakeRequest {
  method: string;
  path: string;
  body: unknown;
  answer: (data: unknown) => void;
  refuse: (error: unknown) => void;
}

interface FakeStream {
  path: string;
  options: StreamOptions;
  isOpen: () => boolean;
  send: (frame: object) => void;
  event: (name: StreamEventName | 'error', data: object) => void;
  finish: () => void;
  breakOff: (error?: unknown) => void;
  /** Ends the stream with an error that has no message. */
  mark: () => void;
}

export const fakeChatScreen: ChatScreenCallbacks = {
  scrollToEnd() {},
  stayAtEnd() {},
  scrollToStart() {},
  scrollBy() {},
  push() {},
  replace() {},
  back() {},
  dockSettings: () => false,
};

/**
 * The immediate callback runs after the queued promise callbacks, including those that they add
 * themselves.
 */
export const flushPromises = () => new Promise<void>(resolve => setImmediate(resolve));

export const choice = (_id: string, content = _id, more: Partial<MessageChoice> = {}): MessageChoice => ({
  _id,
  content,
  ...more,
});
/**
 * The last choice is the selected one: three choices give index 2. Without choices the index is 0
 * and not -1.
 */
export const fakeAssistantMessage = (_id: string, ...choices: MessageChoice[]): Message => ({
  _id,
  _chatId: 'chat',
  role: 'assistant',
  choices,
  choiceIndex: Math.max(0, choices.length - 1),
});
export const fakeUserMessage = (_id: string, content = _id): Message => ({
  _id,
  _chatId: 'chat',
  role: 'user',
  choices: [choice(`${_id}-text`, content)],
  choiceIndex: 0,
});
