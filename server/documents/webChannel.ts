/*
 * Keeps numbered message sessions alive across separate HTTP requests. A post without a SID
 * creates a `Channel` and registers it under a new id; later posts pass their messages to the
 * connection's `receive`, and a get attaches the response that the channel writes to. Whatever the
 * connection sends is numbered and kept in `unread` until a later get confirms it, so it can be
 * sent again. A channel ends when the client terminates it, when too much is unconfirmed, after a
 * minute without a reader or when the server closes, and then removes itself from the map.
 */
import type { ServerResponse } from 'node:http';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { copySubstringToSaveMemory } from '@/helpers/text/copyString';
import { newId } from '../../kit/collection';
import { parseFormBody } from '../../kit/form';
import { readJson } from '../../kit/json';
import { runAsClient } from '../../kit/requestContext';
import { uncheckedObject } from '../../kit/shape';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import { createMediaUrlReplacer } from '../media/mediaUrls';

const KEEP_ALIVE_MS = 25_000;
const FORGOTTEN_AFTER_MS = 60_000;
/** Maximum size of unconfirmed messages, in characters. */
const MAX_UNREAD = 8 * 1024 * 1024;

export interface WebChannelConnection {
  receive(message: Record<string, unknown>): Promise<void>;
  close(): void;
}

/** Starts a session: `send` sends to the client, `token` is the client's access token. */
type Open = (send: (message: object) => void, token: string | null) => WebChannelConnection;

type UserOf = (token: string) => Promise<string | undefined>;

type Query = Record<string, string | undefined>;

type InTurn = <T>(work: () => Promise<T>) => Promise<T>;

/**
 * The browser transport of the document SDK: the client posts its messages and reads the server's from a response that
 * stays open. Messages are numbered, so that none is lost or processed twice when the connection breaks.
 */
export function serveWebChannel(app: FastifyInstance, path: string, userOf: UserOf, open: Open) {
  const channels = new Map<string, Channel>();

  const begin = async (request: FastifyRequest, reply: FastifyReply) => {
    const posted = formIn(request);
    // The form field holds several header lines as one text, so the `m` flag lets the pattern
    // match at the start of any of them.
    const token = /^authorization:\s*bearer\s+(\S+)/im.exec(posted.get('headers') ?? '')?.[1];
    const { id, channel } = await opened(
      request.ip,
      token ? copySubstringToSaveMemory(token) : null,
      createMediaUrlReplacer(request),
    );
    // The first post can already contain messages. Answers to them wait in `unread`, because no
    // reader is attached yet.
    await channel.take(() => posted);
    // The greeting has number 0, so the channel's own messages start at 1. The announced 30
    // seconds are longer than the 25 between two pulses.
    const hello = framed(JSON.stringify([[0, ['c', id, '', 8, 12, KEEP_ALIVE_MS + 5000]]]));
    return reply.header('X-HTTP-Session-Id', id).type('text/plain').send(hello);
  };

  /**
   * Created outside the request handler, because a long-living channel would otherwise keep the first request in
   * memory.
   */
  const opened = async (address: string, token: string | null, withAddresses: (json: string) => string) => {
    const id = newId();
    const clientId = (token && (await userOf(token))) || address;
    const channel = new Channel(open, token, {
      forget: () => channels.delete(id),
      // One request may contain thousands of messages, so other work can run between them.
      inTurn: work => runAsClient(clientId, () => yieldToOtherTasks().then(work)),
      addressed: message => withAddresses(JSON.stringify(message)),
    });
    channels.set(id, channel);
    return { id, channel };
  };

  app.post<{ Querystring: Query }>(path, async (request, reply) => {
    if (!request.query.SID) return begin(request, reply);
    const channel = channels.get(request.query.SID);
    if (!channel) return reply.code(400).send('Unknown SID');
    if (request.query.TYPE === 'terminate') {
      channel.end();
      return '';
    }
    // Waiting for the work first lets the status include the number of the last message sent in
    // answer.
    await channel.take(() => formIn(request));
    return reply.type('text/plain').send(framed(JSON.stringify(channel.status())));
  });

  app.get<{ Querystring: Query }>(path, async (request, reply) => {
    const { SID = '', AID = '0', CI, TYPE } = request.query;
    const channel = channels.get(SID);
    if (!channel) return reply.code(400).send('Unknown SID');
    if (TYPE === 'terminate') {
      channel.end();
      return '';
    }
    // Fastify no longer sends this response itself, so the headers already set on the reply have
    // to be copied by hand.
    reply.hijack();
    reply.raw.writeHead(200, {
      ...(reply.getHeaders() as Record<string, string>),
      'Content-Type': 'text/plain; charset=utf-8',
      'Cache-Control': 'no-cache',
    });
    reply.raw.flushHeaders();
    // `AID` is the number of the last message that the client has read. With `CI=1`, the response
    // ends after one write.
    channel.attach(reply.raw, Number(AID), CI === '1');
  });

  app.addHook('onClose', async () => {
    for (const channel of channels.values()) channel.end();
  });
}

const formIn = ({ body }: FastifyRequest) => parseFormBody(typeof body === 'string' ? body : '');

const escapes: string[] = [];
const escaped = (code: number) => {
  escapes[code] ??= `\\u${code.toString(16).padStart(4, '0')}`;
  return escapes[code];
};
/** Lengths are counted in characters, but proxies and clients may count bytes. In ASCII, both are equal. */
const inAscii = (json: string) =>
  json.replace(/[\u0080-\uffff]+/g, letters => {
    let text = '';
    // Goes through UTF-16 units, so an emoji becomes two escapes, which a JSON parser joins again.
    for (let i = 0; i < letters.length; i++) text += escaped(letters.charCodeAt(i));
    return text;
  });
/**
 * The length tells the client where a message ends in the stream: `[1]` becomes `3`, a line break
 * and `[1]`.
 */
const framed = (json: string) => `${json.length}\n${json}`;

function closeResponse(reader: ServerResponse | null) {
  // With data still in the buffer, `end` would wait for a client that may have stopped reading, so
  // the connection is cut instead.
  if (reader?.writableLength) reader.destroy();
  else reader?.end();
}

interface Numbered {
  number: number;
  text: string;
}

class Channel {
  private readonly talk: WebChannelConnection;
  private taking: Promise<void> = Promise.resolve();
  private unread: Numbered[] = [];
  unreadLetters = 0;
  private isOver = false;
  private lastSent = 0;
  /**
   * Starts below 0 so that the client's message 0 is accepted.
   */
  private lastTaken = -1;
  private reader: ServerResponse | null = null;
  private endAfterWrite = false;
  private idleTimeout: NodeJS.Timeout | undefined;
  private readonly pulse: NodeJS.Timeout;

  constructor(
    open: Open,
    token: string | null,
    private readonly keeper: {
      forget: () => void;
      inTurn: InTurn;
      /** Serializes a message, with full URLs of images. */
      addressed: (message: unknown) => string;
    },
  ) {
    this.talk = open(message => this.send(message), token);
    this.pulse = setInterval(() => this.reader && this.send('noop'), KEEP_ALIVE_MS);
    this.waitForReader();
  }

  /** Processes messages in the order of their arrival, even if the client posts again before the last response. */
  take(posted: () => Map<string, string>) {
    // The `catch` lets the next post run although an earlier one failed; the failure still reaches
    // the request that caused it.
    this.taking = this.taking.catch(() => {}).then(() => this.work(posted));
    return this.taking;
  }

  private async work(read: () => Map<string, string>) {
    const posted = await this.keeper.inTurn(async () => read());
    const first = Number(posted.get('ofs') ?? 0);
    // The claimed count is limited by the number of fields in the form, so a huge number cannot
    // cause a long loop.
    const count = Math.min(Number(posted.get('count') ?? 0), posted.size);
    for (let index = 0; index < count && !this.isOver; index += 1) {
      const data = posted.get(`req${index}___data__`);
      // Skips what was processed before: if `ofs` is 4 and `lastTaken` is 5, `req0` and `req1` are
      // passed over and `req2`, number 6, is processed.
      if (!data || first + index <= this.lastTaken) continue;
      // Noted before the processing, so a message that fails is not processed again when it is
      // posted again.
      this.lastTaken = first + index;
      await this.keeper.inTurn(async () =>
        this.talk.receive(uncheckedObject<Record<string, unknown>>()(readJson(data), 'message')),
      );
    }
  }

  status = () => [this.reader ? 1 : 0, this.lastSent, 0];

  attach(reader: ServerResponse, lastRead: number, endAfterWrite: boolean) {
    closeResponse(this.reader);
    clearTimeout(this.idleTimeout);
    this.reader = reader;
    this.endAfterWrite = endAfterWrite;
    // If 2 to 5 are unread and the client has read up to 3, then 4 and 5 stay and are written
    // again below.
    this.unread = this.unread.filter(({ number }) => number > lastRead);
    this.unreadLetters = this.unread.reduce((sum, { text }) => sum + text.length, 0);
    reader.on('close', () => {
      // A replaced response closes after the new one is attached, and must neither remove it nor
      // start the idle timeout.
      if (this.reader !== reader) return;
      this.reader = null;
      this.waitForReader();
    });
    if (this.unread.length) this.write(this.unread);
  }

  end() {
    // Set first, so that nothing is sent while the channel is being taken down.
    this.isOver = true;
    clearInterval(this.pulse);
    clearTimeout(this.idleTimeout);
    const { reader } = this;
    // Cleared before closing, because the response's close handler would otherwise start a new
    // idle timeout.
    this.reader = null;
    closeResponse(reader);
    this.keeper.forget();
    this.talk.close();
  }

  private send(message: unknown) {
    if (this.isOver) return;
    this.lastSent += 1;
    const numbered = { number: this.lastSent, text: inAscii(this.keeper.addressed(message)) };
    // Kept even if it is written at once, because a successful write does not prove that the
    // client received it. Only `attach` removes messages.
    this.unread.push(numbered);
    this.unreadLetters += numbered.text.length;
    if (this.unreadLetters > MAX_UNREAD) return this.end();
    this.write([numbered]);
  }

  private write(messages: Numbered[]) {
    // An ended response takes no more data; further messages wait for the next one.
    if (!this.reader || this.reader.writableEnded) return;
    // Unlike the limit on unconfirmed messages, this one concerns what Node still buffers for this
    // response.
    if (this.reader.writableLength > MAX_UNREAD) return this.end();
    this.reader.write(framed(`[${messages.map(({ number, text }) => `[${number},[${text}]]`).join(',')}]`));
    // Later messages stay in `unread` until the client opens its next response.
    if (this.endAfterWrite) this.reader.end();
  }

  private waitForReader() {
    // Runs from the creation of the channel and again whenever its reader closes; `attach` and
    // `end` cancel it.
    this.idleTimeout = setTimeout(() => this.end(), FORGOTTEN_AFTER_MS);
  }
}
