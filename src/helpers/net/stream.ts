import type { StreamEventName, StreamHandle, StreamingClient } from './apiTypes';
import { mergeFrame } from './deltaFrame';
import type { OpenEventSource, SourceEvent } from './eventSource';
import type { Gate, Gates } from './gates';

/** A server that sends nothing for this long, not even a ping, is taken for dead. */
const IDLE_LIMIT = 60_000;

const HUMAN_CHECK = 'TURNSTILE_CHALLENGE_REQUIRED';
const AGE_CHECK = 'UK_AGE_VERIFICATION_REQUIRED';

const KEEP_ALIVE = ['open', 'ping'];
const NAMED_EVENTS = ['start', 'progress', 'complete', 'previews_ready', 'cover', 'brief', 'preview', 'usage'];

type Frame = Record<string, unknown>;

export interface StreamTools {
  open: OpenEventSource;
  /** The headers that name the device, the language and the user, made anew for each connection. */
  prepare(): Promise<Record<string, string>>;
  addressOf(path: string, useBaseUrl?: boolean): string;
  gates: Gates;
}

const isAgeGate = (frame: Frame | null) =>
  Boolean(frame?.error) && (frame?.data as Frame | null | undefined)?.data === AGE_CHECK;

function parse(text: string | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** A caller's own fault must not keep a stream from ending. */
function call<Args extends unknown[]>(callback: ((...args: Args) => void) | null | undefined, ...args: Args) {
  try {
    callback?.(...args);
  } catch (error) {
    console.error('A stream handler failed:', error);
  }
}

export function createStreamer({ open, prepare, addressOf, gates }: StreamTools): StreamingClient['stream'] {
  return (path, onMessage, onDone, onStop, onError, onCleanup, options = {}) => {
    const tell = onMessage as (frame: Frame | StreamEventName, detail: unknown) => void;
    const isDelta = options.streamFormat === 'delta';
    const unusedGates = new Set<keyof Gates>(['human', 'age']);

    // Every start has a number, and so has every wait at a gate. Whatever belongs to an earlier one is late and ignored.
    let lastRun = 0;
    let run = 0;
    const begin = () => {
      run = ++lastRun;
      return run;
    };

    let close: (() => void) | null = null;
    let idleTimer: ReturnType<typeof setTimeout> | undefined;
    let told = '';
    let base: Frame | null = null;

    function disconnect() {
      clearTimeout(idleTimer);
      close?.();
      close = null;
      told = '';
      base = null;
    }

    function end(mine: number) {
      if (mine !== run) return;
      run = 0;
      disconnect();
      call(onCleanup);
    }

    function fail(mine: number, error: unknown) {
      if (mine !== run) return;
      call(onError, error);
      end(mine);
    }

    function watchSilence(mine: number) {
      clearTimeout(idleTimer);
      idleTimer = setTimeout(() => {
        console.warn(`[API] Stream idle for ${IDLE_LIMIT}ms — treating as a dead connection`);
        fail(mine, new Error('STREAM_TIMEOUT'));
      }, IDLE_LIMIT);
    }

    /** A gate that is mounted and that this stream has not been through yet. */
    function takeGate(name: keyof Gates) {
      const gate = gates[name];
      return gate && unusedGates.delete(name) ? gate : null;
    }

    async function startAfter(gate: Gate, onRefused: (mine: number) => void) {
      disconnect();
      const mine = begin();
      try {
        await gate();
      } catch {
        if (mine === run) onRefused(mine);
        return;
      }
      if (mine === run) await start();
    }

    function readFrame(mine: number, text: string) {
      if (text === '[DONE]') {
        call(onDone, told);
        return end(mine);
      }
      if (text === '[ERROR]') return end(mine);
      const frame = JSON.parse(text) as Frame;
      const gate = isAgeGate(frame) && takeGate('age');
      if (gate) {
        void startAfter(gate, waiting => fail(waiting, frame));
      } else if (isDelta) {
        base = mergeFrame(base, frame);
        tell(base, typeof base?.content === 'string' ? base.content : '');
      } else {
        if (typeof frame?.content === 'string') told += frame.content;
        tell(frame, told);
      }
    }

    function readFailure(mine: number, event: SourceEvent) {
      const text = [event.data, event.message].filter(Boolean).join(' ');
      console.error('EventSource error:', text);
      const report = (now: number) => {
        const data = parse(event.data);
        if (data === undefined) fail(now, event);
        else call(tell, 'error', data);
      };
      const gate =
        (text.includes(HUMAN_CHECK) && takeGate('human')) || (text.includes(AGE_CHECK) && takeGate('age')) || null;
      if (!gate) return report(mine);
      void startAfter(gate, waiting => {
        report(waiting);
        // The connection was closed for the gate: nothing more can come.
        end(waiting);
      });
    }

    function receive(mine: number, event: SourceEvent) {
      if (mine !== run) return;
      const { type, data = '' } = event;
      if (type === 'error') return readFailure(mine, event);
      const isNamed = NAMED_EVENTS.includes(type);
      if (type !== 'message' && !isNamed && !KEEP_ALIVE.includes(type)) return;
      watchSilence(mine);
      try {
        if (type === 'message') readFrame(mine, data);
        else if (isNamed) tell(type as StreamEventName, JSON.parse(data));
      } catch (error) {
        if (isNamed) console.error(`Parse error for ${type} event:`, error);
        call(onError, error);
      }
    }

    async function start() {
      disconnect();
      const mine = begin();
      try {
        const headers = {
          'Content-Type': 'application/json',
          ...options.headers,
          ...(await prepare()),
          ...(isDelta && { 'X-Stream-Format': 'delta' }),
        };
        if (mine !== run) return;
        const request = {
          url: addressOf(path, options.useBaseUrl),
          method: options.method ?? 'POST',
          headers,
          body: options.body === undefined ? undefined : JSON.stringify(options.body),
        };
        close = open(request, event => receive(mine, event));
        watchSilence(mine);
      } catch (error) {
        console.error('Stream start error:', error);
        fail(mine, error);
      }
    }

    const handle: StreamHandle = {
      start,
      stop() {
        const mine = run;
        if (!mine) return;
        call(onStop);
        end(mine);
      },
      isActive: () => run !== 0,
    };
    return handle;
  };
}
