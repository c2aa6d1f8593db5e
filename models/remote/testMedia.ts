/*
 * Imitates a service for pictures, speech and videos on a local port. Each request is parsed and
 * recorded in `asked` before it is answered, so tests can also inspect requests that get an error
 * or no reply. The test's `respond` function has the first say, and `usual` answers whatever it
 * leaves undefined.
 */
import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import sharp from 'sharp';

interface Reply {
  /** The test server never answers. */
  isLost?: boolean;
  status?: number;
  body?: string | Buffer | object;
}

interface Asked {
  path: string;
  /**
   * The whole `Authorization` header, including the word `Bearer`; undefined if the request had
   * none.
   */
  key?: string;
  /** Fields of the request. For files in a form, the value is their type. */
  fields: Record<string, unknown>;
}

const VIDEO = `${__dirname}/../../world/media/films/ferrywoman-small.mp4`;

/** The server returns a picture in a single colour, a humming sound, or always the same video. */
export async function startTestMediaModels(respond: (asked: Asked) => Reply | undefined = () => undefined) {
  const asked: Asked[] = [];
  const picture = await sharp({ create: { width: 64, height: 64, channels: 3, background: '#C02040' } })
    .png()
    .toBuffer();
  const video = await readFile(VIDEO);
  const usual = ({ path }: Asked): Reply => {
    if (path.startsWith('/v1/images/')) return { body: { data: [{ b64_json: picture.toString('base64') }] } };
    if (path === '/v1/audio/speech') return { body: hum() };
    // The query belongs to `request.url`, so the thumbnail and the video itself are told apart by
    // comparing whole strings.
    if (path === '/picture.png' || path === '/v1/videos/job-1/content?variant=thumbnail') return { body: picture };
    if (path === '/v1/videos') return { body: { id: 'job-1', status: 'queued', progress: 0 } };
    if (path === '/v1/videos/job-1') return { body: { id: 'job-1', status: 'completed', progress: 100 } };
    if (path === '/v1/videos/job-1/content') return { body: video };
    return { status: 404, body: 'no such page' };
  };
  const server = createServer(async (request, response) => {
    const one = { path: request.url ?? '', key: request.headers.authorization, fields: await fieldsOf(request) };
    asked.push(one);
    // A reply from `respond` replaces the usual one completely: `{ status: 404 }` gives an empty
    // body, not the usual picture.
    const { isLost, status = 200, body = '' } = respond(one) ?? usual(one);
    if (isLost) return;
    // A Buffer is an object too, so without this check it would be sent as JSON text instead of
    // its bytes.
    const isPlain = typeof body === 'string' || Buffer.isBuffer(body);
    response.writeHead(status).end(isPlain ? body : JSON.stringify(body));
  });
  // Port 0 lets the system choose a free port, so several servers can run at once.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    url: `${origin}/v1`,
    origin,
    asked,
    async close() {
      // Unanswered requests keep their connections open, and `server.close` would wait for them.
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}

async function fieldsOf(request: IncomingMessage): Promise<Record<string, unknown>> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  const body = Buffer.concat(parts);
  const type = request.headers['content-type'] ?? '';
  if (!body.length) return {};
  if (!type.startsWith('multipart/')) return JSON.parse(body.toString());
  // `Response` does the parsing of the form; it needs the original content type because that
  // contains the boundary between the parts.
  const form = await new Response(new Uint8Array(body), { headers: { 'Content-Type': type } }).formData();
  const fields: Record<string, string[]> = {};
  // Values are collected in lists, even single ones, so that repeated names such as `image[]` keep
  // all their files.
  for (const [name, value] of form as unknown as Iterable<[string, string | Blob]>)
    fields[name] = [...(fields[name] ?? []), typeof value === 'string' ? value : value.type];
  return fields;
}

/** Creates a stereo WAV file of a tenth of a second. Its header doesn't contain the length, as in a stream. */
function hum() {
  // `i >> 1` gives both channels the same value: samples 0 and 1 form the first frame. 9600
  // samples are 4800 frames, a tenth of a second at 48 kHz.
  const samples = Int16Array.from({ length: 9600 }, (_, i) => Math.sin((i >> 1) / 20) * 12_000);
  const header = Buffer.alloc(44);
  header.write('RIFF\xff\xff\xff\xffWAVEfmt ', 'latin1');
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(2, 22);
  header.writeUInt32LE(48_000, 24);
  // Bytes per second: 48,000 frames of 2 channels with 2 bytes each. The 4 written next is the
  // size of one frame.
  header.writeUInt32LE(192_000, 28);
  header.writeUInt16LE(4, 32);
  header.writeUInt16LE(16, 34);
  header.write('data\xff\xff\xff\xff', 36, 'latin1');
  return Buffer.concat([header, Buffer.from(samples.buffer)]);
}
