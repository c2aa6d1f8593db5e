/*
 * Sends one request and reports the server-sent events of its response through `onEvent`. An
 * accepted response gives an open event; then text goes from the reader through the decoder to the
 * parser, which calls `deliver`. A refused response, a failed request and the end of the stream
 * each become an error event.
 */
import { createServerEventParser } from './eventParser';
import { streamingFetch } from './streamingFetch';
import { createConnectionError } from './transport';

export interface EventSourceRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string;
}

/**
 * `type` is "open", "message", the name of an event, or "error". An error has `data` if the server sent it; otherwise
 * the request failed.
 */
export interface EventSourceEvent {
  type: string;
  data?: string;
  message?: string;
  status?: number;
}

/** The stream never reconnects by itself. */
export type OpenEventSource = (request: EventSourceRequest, onEvent: (event: EventSourceEvent) => void) => () => void;

export const openEventSource: OpenEventSource = ({ url, ...init }, onEvent) => {
  const connection = new AbortController();
  const deliver = (event: EventSourceEvent) => {
    if (!connection.signal.aborted) onEvent(event);
  };

  async function read(deliverPiece: (piece: string) => void) {
    const response = await streamingFetch(url, { ...init, signal: connection.signal });
    const isStream = response.headers.get('Content-Type')?.startsWith('text/event-stream');
    if (!response.ok || !isStream || !response.body) {
      return { type: 'error', status: response.status, message: await response.text() };
    }
    deliver({ type: 'open' });
    const reader = response.body.getReader();
    const decoder = new TextDecoder();
    for (;;) {
      const { done, value } = await reader.read();
      // Even an orderly end of the body counts as a lost connection, so a caller with its own end
      // marker has to close first.
      if (done) throw createConnectionError();
      // With `stream`, the bytes of a character cut by a chunk border wait for the next piece.
      deliverPiece(decoder.decode(value, { stream: true }));
    }
  }

  read(createServerEventParser(deliver)).then(deliver, error =>
    deliver({ type: 'error', message: createConnectionError(error).message }),
  );
  // Aborting makes a pending fetch or read reject, but `deliver` then drops that error.
  return () => connection.abort();
};
