/*
 * Runs a streaming request as a restartable handle that reports frames, named events and one
 * outcome per run. `start` opens a connection, whose events pass through `receive` to `readFrame`,
 * `onEvent` or `readFailure`. If the server requires a confirmation, `startAfter` closes the
 * connection, waits for the dialog and starts again. All steps share `run`, the number of the
 * current attempt: each callback carries its own number and does nothing once the two differ.
 */
import type { StreamEventName, StreamHandle, StreamHandlers, StreamingClient, StreamOutcome } from './apiTypes';
import { applyDeltaFrame } from './deltaFrame';
import type { EventSourceEvent, OpenEventSource } from './eventSource';
import { asStreamError } from './streamError';
import type { RequiredUserCheckHandler, RequiredUserCheckHandlers } from './userChecks';

/** The server sends regular pings, so a longer silence means that the connection is broken. */
const MAX_IDLE_MS = 60_000;

const HUMAN_CHECK = 'TURNSTILE_CHALLENGE_REQUIRED';
const AGE_CHECK = 'UK_AGE_VERIFICATION_REQUIRED';
const OTHER_BRANCH = 'OTHER_BRANCH';

/**
 * These restart the idle timer but aren't passed on. Names in neither list are ignored and don't
 * restart it.
 */
const KEEP_ALIVE = ['open', 'ping'];
const NAMED_EVENTS = ['start', 'progress', 'complete', 'previews_ready', 'cover', 'brief', 'preview', 'usage'];

type Frame = Record<string, unknown>;

interface StreamTools {
  open: OpenEventSource;
  /** Creates the headers for each connection. */
  prepare(): Promise<Record<string, string>>;
  addressOf(path: string, useBaseUrl?: boolean): string;
  gates: RequiredUserCheckHandlers;
}

const isAgeGate = (frame: Frame | null) =>
  Boolean(frame?.error) && (frame?.data as Frame | null | undefined)?.data === AGE_CHECK;

/**
 * Returns undefined for missing or unreadable text, so that the caller can fall back to the whole
 * event.
 */
function parse(text: string | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export function createStreamRequestFunction({
  open,
  prepare,
  addressOf,
  gates,
}: StreamTools): StreamingClient['stream'] {
  return (path, handlers, options = {}) => {
    const { onFrame, onEvent, onEnd } = handlers as StreamHandlers<Frame, unknown>;
    const isDelta = options.streamFormat === 'delta';
    // Belongs to the handle and isn't refilled by `start`, so a server that keeps refusing can't
    // cause an endless series of dialogs.
    const unusedGates = new Set<keyof RequiredUserCheckHandlers>(['human', 'age', 'branch']);

    // Each start and each confirmation dialog gets a number, so that late events of an earlier one can be ignored.
    let lastRun = 0;
    // Zero means that nothing is active. Numbers aren't reused, because `lastRun` only grows.
    let run = 0;
    const begin = () => {
      run = ++lastRun;
      return run;
    };

    let close: (() => void) | null = null;
    let idleTimer: ReturnType<typeof setTimeout> | undefined;
    // The text so far, and below it the last merged frame, to which the next delta is applied.
    // Both are valid for one connection only.
    let told = '';
    let base: Frame | null = null;

    function disconnect() {
      clearTimeout(idleTimer);
      close?.();
      close = null;
      told = '';
      base = null;
    }

    function end(mine: number, how: StreamOutcome) {
      if (mine !== run) return;
      // Cleared before `onEnd` runs, so the handler sees an inactive stream and may call `start`
      // without the new run being overwritten.
      run = 0;
      disconnect();
      try {
        onEnd?.(how);
      } catch (error) {
        console.error('The end of a stream could not be told:', error);
      }
    }

    const fail = (mine: number, reason: unknown) => end(mine, { how: 'failed', error: asStreamError(reason) });

    function watchSilence(mine: number) {
      clearTimeout(idleTimer);
      idleTimer = setTimeout(() => {
        console.warn(`[API] Stream idle for ${MAX_IDLE_MS}ms — treating as a dead connection`);
        fail(mine, new Error('STREAM_TIMEOUT'));
      }, MAX_IDLE_MS);
    }

    /** Returns the dialog for a required confirmation, once for each stream; null if none is registered. */
    function takeGate(name: keyof RequiredUserCheckHandlers) {
      const gate = gates[name];
      // `delete` is true only the first time. If no dialog is registered, the name stays unused
      // and can still be taken later.
      return gate && unusedGates.delete(name) ? gate : null;
    }

    async function startAfter(gate: RequiredUserCheckHandler, onRefused: (mine: number) => void) {
      disconnect();
      // The dialog gets a run of its own: the handle stays active without an idle timer, and a
      // stop or a new start makes the answer irrelevant.
      const mine = begin();
      try {
        await gate(addressOf(path, options.useBaseUrl));
      } catch {
        if (mine === run) onRefused(mine);
        return;
      }
      if (mine === run) await start();
    }

    function readFrame(mine: number, text: string) {
      if (text === '[DONE]') return end(mine, { how: 'done', text: told });
      if (text === '[ERROR]') return fail(mine, undefined);
      const frame = JSON.parse(text) as Frame;
      // Without an available dialog, an age frame falls through to the next branch and fails like
      // any other error.
      const gate = isAgeGate(frame) && takeGate('age');
      if (gate) {
        void startAfter(gate, waiting => fail(waiting, frame));
      } else if (frame?.error) {
        fail(mine, frame);
      } else if (isDelta) {
        base = applyDeltaFrame(base, frame);
        // A merged frame holds the whole content, so the text is replaced here, whereas plain
        // frames append theirs.
        told = typeof base?.content === 'string' ? base.content : '';
        onFrame?.(base as Frame, told);
      } else {
        if (typeof frame?.content === 'string') told += frame.content;
        onFrame?.(frame, told);
      }
    }

    function readFailure(mine: number, event: EventSourceEvent) {
      // An error sent by the server has its text in `data`, a refused or failed request in
      // `message`; the codes are searched in both.
      const text = [event.data, event.message].filter(Boolean).join(' ');
      console.error('EventSource error:', text);
      const reason = parse(event.data) ?? event;
      // `takeGate` runs only after its code was found, so a dialog isn't used up by an unrelated
      // error.
      const gate =
        (text.includes(HUMAN_CHECK) && takeGate('human')) ||
        (text.includes(AGE_CHECK) && takeGate('age')) ||
        (text.includes(OTHER_BRANCH) && takeGate('branch')) ||
        null;
      if (gate) void startAfter(gate, waiting => fail(waiting, reason));
      else fail(mine, reason);
    }

    function receive(mine: number, event: EventSourceEvent) {
      if (mine !== run) return;
      const { type, data = '' } = event;
      if (type === 'error') return readFailure(mine, event);
      const isNamed = NAMED_EVENTS.includes(type);
      if (type !== 'message' && !isNamed && !KEEP_ALIVE.includes(type)) return;
      // Restarted before the event is read, because reading may end the stream and must then leave
      // no timer behind.
      watchSilence(mine);
      // Also catches errors thrown by `onFrame` and `onEvent`, which therefore end the stream as
      // failed.
      try {
        if (type === 'message') readFrame(mine, data);
        else if (isNamed) onEvent?.(type as StreamEventName, JSON.parse(data));
      } catch (error) {
        // The stream ends after an unreadable event, because the server sends only changes and all later ones depend on
        // it.
        console.error('A frame could not be read:', error);
        fail(mine, error);
      }
    }

    async function start() {
      disconnect();
      const mine = begin();
      try {
        // Later entries win: prepared headers override those from the options, and both can
        // override the content type.
        const headers = {
          'Content-Type': 'application/json',
          ...options.headers,
          ...(await prepare()),
          ...(isDelta && { 'X-Stream-Format': 'delta' }),
        };
        // The stream may have been stopped or started again while the headers were being prepared.
        if (mine !== run) return;
        const request = {
          url: addressOf(path, options.useBaseUrl),
          method: options.method ?? 'POST',
          headers,
          body: options.body === undefined ? undefined : JSON.stringify(options.body),
        };
        close = open(request, event => receive(mine, event));
        // The idle limit starts here, so the time spent on preparing headers doesn't count.
        watchSilence(mine);
      } catch (error) {
        console.error('Stream start error:', error);
        fail(mine, error);
      }
    }

    const handle: StreamHandle = {
      start,
      stop() {
        // Without an active run there is nothing to end, so repeated stops don't call `onEnd`
        // again.
        if (run) end(run, { how: 'stopped' });
      },
      isActive: () => run !== 0,
    };
    return handle;
  };
}
