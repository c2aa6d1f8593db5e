import type { FastifyReply, FastifyRequest } from 'fastify';
import { ApiError, type ErrorBody } from './errors';
import type { SimulatedDelays } from './simulatedDelays';
import { translateErrorBody } from './translations';

const KEEP_ALIVE_MS = 15_000;

export interface StreamWriter<Frame extends object = object> {
  frame(data: Frame): void;
  event(name: string, data: object): void;
  /** Sends the latest state of the record. Clients that support deltas get only the changes. */
  update(state: Frame): void;
  /** Simulates the time that the work would take; tests can switch it off. */
  pause(ms: number): Promise<void>;
  /** The client has disconnected. The work continues, but nothing more is sent. */
  readonly gone: boolean;
}

export interface StreamSendingSteps {
  /** Replaces media references by URLs that this client can open. */
  withAddresses(request: FastifyRequest, text: string): string;
  /** Waits until all changes so far are saved on disk. */
  settled(): Promise<void>;
}

type Work<Frame extends object> = (out: StreamWriter<Frame>) => Promise<void> | void;

/**
 * Responds with an event stream. The work runs to its end even if the client disconnects, so its results are saved. The
 * stream ends with "[DONE]", or after an error with an error frame and "[ERROR]".
 */
export const stream = <Frame extends object = object>(work: Work<Frame>) => new EventStream(work);

const MAX_UNREAD_BYTES = 8 * 1024 * 1024;

export class EventStream<Frame extends object = object> {
  /** Further clients that ask for the same stream get it from the beginning. */
  isShared = false;
  /** Resolves when the work is done, and rejects if it fails. */
  readonly over: Promise<void>;
  private begin!: (work: Promise<void>) => void;
  private hasBegun = false;
  private readonly readers: Reader[] = [];
  private readonly told: Telling[] = [];

  constructor(private readonly work: Work<Frame>) {
    this.over = new Promise(resolve => {
      this.begin = resolve;
    });
    // The clients get the error through the stream.
    this.over.catch(() => {});
  }

  async answer(server: StreamSendingSteps & { pace: SimulatedDelays }, request: FastifyRequest, reply: FastifyReply) {
    const reader = openReader(server, request, reply);
    for (const tell of this.told) tell(reader);
    this.readers.push(reader);
    if (!this.hasBegun) this.begin(this.run(server));
    this.hasBegun = true;
    await this.over.catch(() => {});
    reader.end();
  }

  private tell(tell: Telling) {
    if (this.isShared) this.told.push(tell);
    for (const reader of this.readers) tell(reader);
  }

  private async run({ pace, settled }: StreamSendingSteps & { pace: SimulatedDelays }) {
    const { readers } = this;
    const out: StreamWriter<Frame> = {
      frame: data => this.tell(reader => reader.data(data)),
      event: (name, value) => this.tell(reader => reader.write(`event: ${name}\ndata: ${JSON.stringify(value)}\n\n`)),
      update: state => this.tell(reader => reader.update(state)),
      pause: pace.wait,
      get gone() {
        return readers.every(reader => reader.gone);
      },
    };
    try {
      await this.work(out);
      await settled();
      this.tell(reader => reader.write('data: [DONE]\n\n'));
    } catch (error) {
      const frame = errorFrame(error);
      this.tell(reader => reader.fail(frame));
      throw error;
    }
  }
}

type Telling = (reader: Reader) => void;
type Reader = ReturnType<typeof openReader>;

function openReader({ withAddresses }: StreamSendingSteps, request: FastifyRequest, reply: FastifyReply) {
  reply.hijack();
  const { raw } = reply;
  raw.writeHead(200, {
    ...(reply.getHeaders() as Record<string, string>),
    'Content-Type': 'text/event-stream; charset=utf-8',
    'Cache-Control': 'no-cache, no-transform',
    'X-Accel-Buffering': 'no',
  });
  raw.flushHeaders();

  let gone = false;
  let framesLeft = request.cutAfter ?? Number.POSITIVE_INFINITY;
  const write = (text: string) => {
    if (gone || raw.writableEnded) return;
    if (framesLeft-- <= 0 || raw.writableLength > MAX_UNREAD_BYTES) raw.destroy();
    else raw.write(withAddresses(request, text));
  };
  const go = () => {
    gone = true;
  };
  // The client has already disconnected, so the close event will not come.
  if (raw.destroyed) go();
  else raw.on('close', go);
  const keepAlive = setInterval(() => !gone && raw.write('event: ping\ndata: {}\n\n'), KEEP_ALIVE_MS);

  const data = (value: object) => write(`data: ${JSON.stringify(value)}\n\n`);
  const change = request.headers['x-stream-format'] === 'delta' ? createDeltaEncoder() : (state: object) => state;
  return {
    write,
    data,
    update(state: object) {
      const changed = change(state);
      if (changed) data(changed);
    },
    fail(error: ErrorBody) {
      data(translateErrorBody(request, error));
      write('data: [ERROR]\n\n');
    },
    end() {
      clearInterval(keepAlive);
      if (!gone) raw.end();
    },
    get gone() {
      return gone;
    },
  };
}

/** The application expects flags in `data`, and a code that opens a dialog in `data.data`. */
function errorFrame(error: unknown) {
  if (!(error instanceof ApiError)) {
    console.error('A stream failed:', error);
    return { error: true, message: 'Something went wrong on the server.' };
  }
  const { data, ...body } = error.body;
  return { error: true, ...body, data: typeof data === 'string' ? { data } : data };
}

/**
 * Turns successive states of a record into frames `{d: 1, a: texts to append, s: fields to set}`. The first state, and
 * one that lost a field, is sent in full; an unchanged state needs no frame.
 */
export function createDeltaEncoder() {
  let last: Record<string, unknown> | null = null;
  return (state: object): object | null => {
    const next = { ...state } as Record<string, unknown>;
    const before = last;
    last = next;
    if (!before || Object.keys(before).some(key => before[key] !== undefined && next[key] === undefined)) return next;
    const appended: Record<string, string> = {};
    const set: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(next)) {
      const old = before[key];
      if (value === old) continue;
      if (typeof value === 'string' && typeof old === 'string' && value.startsWith(old)) {
        appended[key] = value.slice(old.length);
      } else if (typeof value !== 'object' || JSON.stringify(value) !== JSON.stringify(old)) set[key] = value;
    }
    const hasAppended = Object.keys(appended).length > 0;
    const hasSet = Object.keys(set).length > 0;
    if (!hasAppended && !hasSet) return null;
    return { d: 1, ...(hasAppended && { a: appended }), ...(hasSet && { s: set }) };
  };
}
