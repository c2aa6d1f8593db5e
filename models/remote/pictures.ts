import sharp from 'sharp';
import { ApiError } from '../../kit/errors';
import { fetchRemoteFile } from './address';
import {
  CONTENT_REFUSAL_PATTERN,
  createAuthorizationHeader,
  createServiceErrorLogger,
  findRejectedRequestField,
  type LogLineWriter,
  normalizeServiceUrl,
  type RemoteModelServiceSettings,
  readLimitedResponse,
} from './service';
import { createImageSizeChooser, type ImageSize } from './sizes';

interface PictureWish extends ImageSize {
  prompt: string;
}

/** Timeout for a picture. Browsers wait a minute longer, so they receive the error message. */
const TIMEOUT_MS = 4 * 60_000;
const LARGEST_FILE = 20 * 1024 * 1024;
/** Maximum number of pixels of a returned picture, because large pictures need much memory. */
const MAX_PIXELS = 8192 * 8192;

/** Optional fields of a request. If a model rejects it without a reason, they are removed in this order. */
const OPTIONAL = ['response_format', 'n', 'size'] as const;
type Optional = (typeof OPTIONAL)[number];

/** Sizes that most models support. One of them is used if the requested size is rejected. */
const COMMON: readonly ImageSize[] = [
  { width: 1024, height: 1024 },
  { width: 1024, height: 1536 },
  { width: 1536, height: 1024 },
  { width: 1024, height: 1792 },
  { width: 1792, height: 1024 },
  { width: 512, height: 512 },
];

interface Drawn {
  data?: { b64_json?: string | null; url?: string | null }[] | null;
}

/** Error message for users. The error message of the model is written to the log. */
const refused = () => new ApiError(422, 'Images like this are not allowed. Please change the description.');
const failed = (why: string) => new ApiError(502, `The image model ${why}. You were not charged.`);

/** Each picture is one paid request. */
export function createRemoteImageModel(settings: RemoteModelServiceSettings, log: LogLineWriter) {
  const { url, model, key } = settings;
  const root = normalizeServiceUrl(url, '/images/generations');
  const complain = createServiceErrorLogger('The artist’s model', settings, log);
  const unknown = new Set<Optional>();
  const sizes = createImageSizeChooser(COMMON);
  /** Whether the server can edit pictures; false after it has rejected an edit. */
  let canEdit = true;
  /** Name of the form field for several source pictures, which depends on the server. */
  let sourceName = 'image[]';

  /** Sends a request. If the server rejects a field, the request is repeated without it; rejected requests are free. */
  async function ask(
    call: string,
    request: PictureWish,
    send: (fields: Record<string, string | number>) => RequestInit,
  ) {
    const signal = AbortSignal.timeout(TIMEOUT_MS);
    for (let tries = 0; ; tries++) {
      const size = sizes.nearest(request);
      const all = { model, prompt: request.prompt, n: 1, size, response_format: 'b64_json' };
      const fields = Object.fromEntries(
        Object.entries(all).filter(([name, value]) => value !== undefined && !unknown.has(name as Optional)),
      ) as Record<string, string | number>;
      const response = await fetch(`${root}${call}`, { method: 'POST', signal, ...send(fields) }).catch(error => {
        complain('broke off', signal.aborted ? 'silence' : (error.cause ?? error));
        throw failed(signal.aborted ? 'has taken too long' : 'cannot be reached just now');
      });
      // The limit is higher than the maximum file size, because Base64 makes files a third larger.
      const answer = await readLimitedResponse(response, 1.5 * LARGEST_FILE).catch(error => {
        complain('broke off', signal.aborted ? 'silence' : error);
        throw failed('has stopped early');
      });
      const text = answer.toString();
      if (response.ok) return await pictureIn(text, signal);
      const { status } = response;
      complain(`answered with status ${status}`, text);
      if (CONTENT_REFUSAL_PATTERN.test(text)) throw refused();
      if (call === '/images/edits' && [404, 405, 501].includes(status)) return null;
      if (tries > OPTIONAL.length + COMMON.length) throw failed('has failed');
      const sent = OPTIONAL.filter(name => name in fields);
      const field =
        findRejectedRequestField(text, status, sent) ?? (status === 400 || status === 422 ? sent[0] : undefined);
      if (call === '/images/edits' && status === 400 && /image\[\]/.test(text) && sourceName === 'image[]')
        sourceName = 'image';
      else if (field === 'size' && size) sizes.refuse(size);
      else if (field) unknown.add(field);
      else throw failed(status === 429 ? 'is busy at the moment' : 'has failed');
      if (!sizes.nearest(request)) unknown.add('size');
    }
  }

  async function pictureIn(text: string, signal: AbortSignal): Promise<Buffer> {
    let drawn: Drawn;
    try {
      drawn = JSON.parse(text);
    } catch {
      complain('answered with no JSON', text);
      throw failed('has failed');
    }
    const [first] = drawn.data ?? [];
    if (!first) throw refused();
    try {
      if (first.b64_json) return Buffer.from(first.b64_json.replace(/^data:[^,]*,/, ''), 'base64');
      return await fetchRemoteFile(first.url ?? '', { trusted: new URL(root).origin, most: LARGEST_FILE, signal });
    } catch (error) {
      complain('has named a picture that cannot be had', error);
      throw failed('has returned an image that can’t be loaded');
    }
  }

  /** Decodes and encodes the picture again, so that no file from outside is passed on unchanged. */
  async function asWished(bytes: Buffer | null, { width, height }: ImageSize) {
    if (!bytes) return null;
    try {
      const picture = sharp(bytes, { limitInputPixels: MAX_PIXELS }).resize(width, height, { fit: 'cover' });
      return await picture.webp({ quality: 86, alphaQuality: 90 }).toBuffer();
    } catch (error) {
      complain('has returned no image', error);
      throw failed('has returned no image');
    }
  }

  return {
    async draw(request: PictureWish): Promise<Buffer> {
      const send = (fields: object) => ({
        headers: { 'Content-Type': 'application/json', ...createAuthorizationHeader(key) },
        body: JSON.stringify(fields),
      });
      return (await asWished(await ask('/images/generations', request, send), request))!;
    },

    /** Returns null if the model can't change pictures. */
    async edit(request: PictureWish, files: readonly string[]): Promise<Buffer | null> {
      if (!canEdit) return null;
      const pictures = await Promise.all(files.map(file => sharp(file).rotate().png().toBuffer()));
      const send = (fields: Record<string, string | number>) => {
        const body = new FormData();
        for (const [name, value] of Object.entries(fields)) body.append(name, `${value}`);
        const sources = sourceName === 'image' ? pictures.slice(0, 1) : pictures;
        for (const [i, picture] of sources.entries())
          body.append(
            sources.length > 1 ? sourceName : 'image',
            new Blob([new Uint8Array(picture)], { type: 'image/png' }),
            `${i}.png`,
          );
        return { headers: createAuthorizationHeader(key), body };
      };
      const made = await ask('/images/edits', request, send);
      canEdit = made !== null;
      return asWished(made, request);
    },
  };
}

export type RemoteImageModel = ReturnType<typeof createRemoteImageModel>;
