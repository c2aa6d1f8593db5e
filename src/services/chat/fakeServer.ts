/*
 * Plays the server's side of a streaming client, so that a test decides when and how requests end.
 * Requests wait in `requests` as pending promises until the test takes one out with `waiting` and
 * settles it through `answer` or `refuse`. Each `stream` call adds a set of controls to `streams`,
 * while the caller gets a handle to start and stop it; both work on the same open flag. The
 * builders at the end make small messages and choices, and `settle` gives pending promise
 * callbacks time to run.
 */
import type { StreamEventName, StreamingClient, StreamOptions } from '@/helpers/net/apiTypes';
import type { Message, MessageChoice } from '@/types/message';
import type { ChatScreenHands } from './desk';

/** The server of a chat, played by a test: every request waits for its answer, every stream for its frames. */
export function createFakeServer() {
  const requests: FakeRequest[] = [];
  const streams: FakeStream[] = [];

  const ask = (method: string) => (path: string, body?: unknown) =>
    new Promise<never>((resolve, reject) => {
      requests.push({
        method,
        path,
        body,
        // The payload is wrapped in `data`, the shape that callers destructure from a response;
        // `refuse` passes its error on unchanged.
        answer: data => resolve({ data } as never),
        refuse: reject,
      });
    });

  const client: StreamingClient = {
    get: ask('GET'),
    post: ask('POST'),
    put: ask('PUT'),
    patch: ask('PATCH'),
    delete: ask('DELETE'),
    stream(path, onMessage, onDone, onStop, onError, onCleanup, options = {}) {
      let isOpen = false;
      const close = () => {
        // A callback may stop the stream while `finish` or `breakOff` is still running, so this
        // check keeps `onCleanup` from running twice.
        if (!isOpen) return;
        isOpen = false;
        onCleanup?.();
      };
      const tell = onMessage as (frame: unknown, detail: unknown) => void;
      streams.push({
        path,
        options,
        isOpen: () => isOpen,
        // Frames sent before `start` or after the end are dropped without an error, so a test has
        // to let the code start its stream first.
        send: frame => isOpen && tell(frame, ''),
        event: (name, data) => isOpen && tell(name, data),
        finish() {
          if (isOpen) onDone?.('');
          close();
        },
        breakOff(error = { type: 'error', message: 'Network Error' }) {
          if (isOpen) onError?.(error);
          close();
        },
        mark: close,
      });
      return {
        async start() {
          isOpen = true;
        },
        stop() {
          if (!isOpen) return;
          onStop?.();
          close();
        },
        isActive: () => isOpen,
      };
    },
  };

  /** The newest request to this address that nobody has answered yet. */
  const waiting = (method: string, path: string) => {
    // Of several equal requests, the one made first is taken. Removing it means that what is left
    // in `requests` is still unanswered, which tests rely on when they expect an empty list.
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
  event: (name: StreamEventName, data: object) => void;
  finish: () => void;
  breakOff: (error?: unknown) => void;
  /** Ends with the mark of a failure: nobody says why. */
  mark: () => void;
}

export const noScreen: ChatScreenHands = {
  scrollToEnd() {},
  scrollToStart() {},
  push() {},
  replace() {},
  back() {},
  dockSettings: () => false,
};

/** Lets everything that was answered run on. */
export const settle = () => new Promise<void>(resolve => setImmediate(resolve));

export const choice = (_id: string, content = _id, more: Partial<MessageChoice> = {}): MessageChoice => ({
  _id,
  content,
  ...more,
});
export const told = (_id: string, ...choices: MessageChoice[]): Message => ({
  _id,
  _chatId: 'chat',
  role: 'assistant',
  choices,
  choiceIndex: Math.max(0, choices.length - 1),
});
export const said = (_id: string, content = _id): Message => ({
  _id,
  _chatId: 'chat',
  role: 'user',
  choices: [choice(`${_id}-text`, content)],
  choiceIndex: 0,
});
