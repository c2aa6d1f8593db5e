/*
 * Sends the simulated phone's requests to the test server over Node's HTTP client. Two native
 * interfaces lead to the same `send`: `Networking`, which answers with device events, and the Expo
 * fetch module, which answers through a request and a response object. `send` also records calls
 * and tracks open connections, so that `setOnline` can cut those under way and refuse new ones.
 * `awaited` is filled by the Expo module alone, and `isBusy` reads it.
 */
import { type ClientRequest, type IncomingMessage, request } from 'node:http';
import { type Any, Emitter } from './native';

interface Call {
  method: string;
  headers: [string, string][];
}

export function createNetwork(server: string, tell: (event: string, ...values: unknown[]) => void) {
  const open = new Set<ClientRequest>();
  let isOnline = true;
  const calls: { url: string; token?: string }[] = [];
  /** Requests that a screen waits for. Songs and streamed replies are not included, because they take longer. */
  const awaited = new Set<ClientRequest>();

  function send(url: string, { method, headers }: Call, onAnswer: (answer: IncomingMessage) => void) {
    const fields = Object.fromEntries(headers);
    calls.push({ url, token: fields.authorization ?? fields.Authorization });
    // The fixed local address is replaced by that of the test server; other addresses stay
    // unchanged.
    const call = request(url.replace('http://localhost:8787', server), { method, headers: fields });
    open.add(call);
    call.on('response', onAnswer).on('close', () => open.delete(call));
    // The request is still returned, so that callers can add their error handlers; Node emits the
    // error afterwards.
    if (!isOnline) call.destroy(new Error('The phone is offline.'));
    return call;
  }
  const headersOf = ({ headers }: IncomingMessage) => Object.entries(headers).map(([key, value]) => [key, `${value}`]);

  class NativeResponse extends Emitter {
    private answer?: IncomingMessage;
    private pieces: Buffer[] = [];
    private end?: 'didComplete' | 'didFailWithError';
    private onEnd = () => {};
    receive(answer: IncomingMessage) {
      this.answer = answer;
      answer.on('data', piece => {
        // Pieces are both kept and announced, because the application may read the body as a
        // stream or as a whole, and may start late.
        this.pieces.push(piece);
        this.emit('didReceiveResponseData', new Uint8Array(piece));
      });
      answer.on('end', () => this.close('didComplete'));
      answer.on('error', () => this.close('didFailWithError'));
    }
    private close(end: NonNullable<NativeResponse['end']>) {
      this.end = end;
      this.onEnd();
      this.emit(end, 'The connection is gone.');
    }
    get url() {
      return '';
    }
    get status() {
      return this.answer?.statusCode;
    }
    get _rawHeaders() {
      return headersOf(this.answer!);
    }
    async startStreaming() {
      // Repeats what arrived before the application began to stream. The timers let it receive the
      // result of this call first, and they keep the pieces ahead of the end.
      for (const piece of this.pieces) setTimeout(() => this.emit('didReceiveResponseData', new Uint8Array(piece)));
      if (this.end) setTimeout(() => this.emit(this.end!, 'The connection is gone.'));
      return null;
    }
    async arrayBuffer() {
      if (!this.end) await new Promise<void>(done => (this.onEnd = done));
      if (this.end === 'didFailWithError') throw new Error('The connection is gone.');
      return new Uint8Array(Buffer.concat(this.pieces)).buffer;
    }
    async text() {
      return Buffer.from(await NativeResponse.prototype.arrayBuffer.call(this)).toString();
    }
  }

  class NativeRequest extends Emitter {
    cancel = () => {};
    constructor(private response: NativeResponse) {
      super();
    }
    start(url: string, head: Call, body: Uint8Array | null) {
      // Settles when the headers arrive, not the body; the body continues through `response`.
      return new Promise<void>((done, fail) => {
        const call = send(url, head, answer => {
          this.response.receive(answer);
          // The content type is known only now, so a streamed reply counts as awaited until its
          // headers arrive.
          if (answer.headers['content-type']?.startsWith('text/event-stream')) awaited.delete(call);
          done();
        });
        if (url.includes('/api/')) awaited.add(call);
        call.on('close', () => awaited.delete(call));
        this.cancel = () => call.destroy();
        call.on('error', fail).end(body && Buffer.from(body));
      });
    }
  }

  const sent = new Map<number, ClientRequest>();
  const Networking = {
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: Call['headers'],
      data: Any,
      type: string,
      parts: boolean,
    ) {
      const body = data.string ?? (data.base64 ? Buffer.from(data.base64, 'base64') : null);
      // Deleting the ID decides who reports the end: only the first call finds it, so the
      // application is told once.
      const end = (error: string | null) => sent.delete(id) && tell('didCompleteNetworkResponse', [id, error, false]);
      const call = send(url, { method, headers }, answer => {
        tell('didReceiveNetworkResponse', [id, answer.statusCode, Object.fromEntries(headersOf(answer)), url]);
        const pieces: Buffer[] = [];
        answer.on('data', piece => {
          // With `parts`, pieces are passed on as they come; otherwise the body follows once at
          // the end, as text or Base64.
          if (parts) tell('didReceiveNetworkIncrementalData', [id, piece.toString(), 0, 0]);
          else pieces.push(piece);
        });
        answer.on('end', () => {
          const whole = Buffer.concat(pieces);
          if (!parts) tell('didReceiveNetworkData', [id, whole.toString(type === 'text' ? 'utf8' : 'base64')]);
          end(null);
        });
        answer.on('error', () => end('The connection is gone.'));
      });
      sent.set(id, call);
      call.on('error', error => end(error.message)).end(body);
    },
    abortRequest(id: number) {
      const call = sent.get(id);
      // Removed before `destroy`, so that an error from the closing connection finds no ID and an
      // aborted request reports nothing.
      sent.delete(id);
      call?.destroy();
    },
    clearCookies: (done: (isCleared: boolean) => void) => done(true),
    addListener() {},
    removeListeners() {},
  };

  return {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    Networking,
    calls,
    isBusy: () => awaited.size > 0,
    setOnline(next: boolean) {
      isOnline = next;
      if (!next) for (const call of open) call.destroy(new Error('The phone is offline.'));
    },
  };
}
