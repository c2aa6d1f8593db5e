import type { FastifyReply, FastifyRequest } from 'fastify';
import { ApiError, type ErrorBody } from './errors';
import type { Pace } from './pace';
import { translated } from './texts';

const KEEP_ALIVE_MS = 15_000;

export interface StreamWriter<Frame extends object = object> {
  /** One data frame, as it is. */
  frame(data: Frame): void;
  /** One named event, such as "progress". */
  event(name: string, data: object): void;
  /** The newest state of the one record the stream is about. A client that reads deltas gets only what changed. */
  update(state: Frame): void;
  /** Waits as long as a person would expect the work to take; tests may have switched the waiting off. */
  pause(ms: number): Promise<void>;
  /** The client has left. The work goes on; nothing more is sent. */
  readonly gone: boolean;
}

export interface Sending {
  /** An answer's text, with the addresses that its reader can open. */
  withAddresses(request: FastifyRequest, text: string): string;
  /** Waits until the disk has all that was changed so far. */
  settled(): Promise<void>;
}

type Work<Frame extends object> = (out: StreamWriter<Frame>) => Promise<void> | void;

/**
 * Answers with an event stream. The work runs to its end even when the client leaves, so what it stores is complete.
 * When it ends the client reads "[DONE]"; when it throws, an error frame and "[ERROR]".
 */
export const stream = <Frame extends object = object>(work: Work<Frame>) => new EventStream(work);

/** Bytes that wait for somebody to read them. */
const MAX_UNREAD = 8 * 1024 * 1024;

export class EventStream<Frame extends object = object> {
  /** Whoever asks for the same meanwhile reads it from the beginning. */
  isShared = false;
  /** Fails with the work. */
  readonly over: Promise<void>;
  private begin!: (work: Promise<void>) => void;
  private hasBegun = false;
  private readonly readers: Reader[] = [];
  private readonly told: Telling[] = [];

  constructor(private readonly work: Work<Frame>) {
    this.over = new Promise(resolve => {
      this.begin = resolve;
    });
    // Its readers are told.
    this.over.catch(() => {});
  }

  async answer(server: Sending & { pace: Pace }, request: FastifyRequest, reply: FastifyReply) {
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

  private async run({ pace, settled }: Sending & { pace: Pace }) {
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

/** One who listens to a stream. */
function openReader({ withAddresses }: Sending, request: FastifyRequest, reply: FastifyReply) {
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
    // Whoever has stopped reading is gone, and what is made goes on without them.
    if (framesLeft-- <= 0 || raw.writableLength > MAX_UNREAD) raw.destroy();
    else raw.write(withAddresses(request, text));
  };
  const go = () => {
    gone = true;
  };
  // Whoever has left before their turn came closes nothing any more.
  if (raw.destroyed) go();
  else raw.on('close', go);
  const keepAlive = setInterval(() => !gone && raw.write('event: ping\ndata: {}\n\n'), KEEP_ALIVE_MS);

  const data = (value: object) => write(`data: ${JSON.stringify(value)}\n\n`);
  const change = request.headers['x-stream-format'] === 'delta' ? deltas() : (state: object) => state;
  return {
    write,
    data,
    update(state: object) {
      const changed = change(state);
      if (changed) data(changed);
    },
    fail(error: ErrorBody) {
      data(translated(request, error));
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

/** Flags for the screen stand in `data`; a code that opens a dialog lies one level deeper, where the client looks for it. */
function errorFrame(error: unknown) {
  if (!(error instanceof ApiError)) {
    console.error('A stream failed:', error);
    return { error: true, message: 'Something went wrong on the server.' };
  }
  const { data, ...body } = error.body;
  return { error: true, ...body, data: typeof data === 'string' ? { data } : data };
}

/**
 * Turns successive states of a record into the frames `{d: 1, a: texts to append, s: members to set}`.
 * The first state, and one that lost a member, goes whole; an unchanged state needs no frame.
 */
export function deltas() {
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
