/*
 * Orders videos from a remote server that works in jobs: a request is posted, the returned id is
 * polled until the job completes, and then the file and a poster are fetched. Requests with
 * features that the remote protocol has no field for go to the built-in model. Durations and sizes
 * that the server rejected are remembered as long as the model object lives, so later requests
 * skip them. Calls, transfers and pauses share one abort controller, through which `close`
 * interrupts them.
 */
import { rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import sharp from 'sharp';
import { newId } from '../../kit/collection';
import { ApiError } from '../../kit/errors';
import { readVideoSizeAndDuration } from '../../kit/video/videoSizes';
import type { GeneratedVideo, VideoModel, VideoRequest } from '../video/videoModel';
import { fetchRemoteFile, streamRemoteFile } from './address';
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

/**
 * Limits a single HTTP call. `JOB_MS` covers polling and download of one video together and starts
 * with `finish`, so a resumed job gets a new half hour.
 */
const CALL_MS = 60_000;
const JOB_MS = 30 * 60_000;
const PAUSE_MS = 5000;
const LARGEST_FILE = 200 * 1024 * 1024;
const LARGEST_POSTER = 20 * 1024 * 1024;
const LARGEST_ANSWER = 1024 * 1024;

/** Durations in seconds that most models support. One of them is used if the requested duration is rejected. */
const COMMON_SECONDS = [4, 5, 6, 8, 10, 12, 15, 16, 20];
const COMMON_SIZES: readonly ImageSize[] = [
  { width: 1280, height: 720 },
  { width: 720, height: 1280 },
  { width: 1920, height: 1080 },
  { width: 1080, height: 1920 },
  { width: 1792, height: 1024 },
  { width: 1024, height: 1792 },
  { width: 1024, height: 1024 },
  { width: 832, height: 480 },
  { width: 480, height: 832 },
];

/**
 * The answer's JSON is not validated, so each field may be absent. `seconds` can arrive as text
 * such as "8", which is why `finish` converts it.
 */
interface Job {
  id?: string;
  status?: 'queued' | 'in_progress' | 'completed' | 'failed';
  seconds?: string | number;
}

/**
 * Both helpers create an `ApiError`, which `untilDone` treats as final. Other errors are retried
 * there.
 */
const refused = () => new ApiError(422, 'Videos like this are not allowed. Please change the description.');
const failed = (why: string) => new ApiError(502, `The video model ${why}. You were not charged.`);

/**
 * Uses a video model on any server that supports the videos protocol. It makes videos from text, with or without a
 * first picture. All other videos are made by the built-in model.
 */
export function createRemoteVideoModel(
  settings: RemoteModelServiceSettings,
  log: LogLineWriter,
  builtIn: VideoModel,
  pauseMs = PAUSE_MS,
): VideoModel {
  const { url, model, key } = settings;
  const root = normalizeServiceUrl(url, '/videos');
  const complain = createServiceErrorLogger('The video model', settings, log);
  const sizes = createImageSizeChooser(COMMON_SIZES);
  const refusedSeconds = new Set<number>();
  const closing = new AbortController();
  // A function rather than a constant, because the minute starts to run as soon as the signal is
  // created.
  const timeout = () => AbortSignal.any([closing.signal, AbortSignal.timeout(CALL_MS)]);

  // Picks the shortest duration that covers the wish and was not refused, otherwise the longest
  // one left. A wish of 7 is tried as it is; once 7 is refused, 8 follows. A refused 30 becomes
  // 20. If nothing is left, the result is undefined and the request goes out without `seconds`.
  const chooseSupportedDuration = (wished: number) => {
    const left = [wished, ...COMMON_SECONDS].filter(one => !refusedSeconds.has(one)).toSorted((a, b) => a - b);
    return left.find(one => one >= wished) ?? left.at(-1);
  };

  async function call(path: string, init?: RequestInit) {
    // `headers` comes after `...init` and would replace headers given there. The content type of a
    // form is set by `fetch` itself, including its boundary.
    const response = await fetch(`${root}${path}`, {
      ...init,
      headers: createAuthorizationHeader(key),
      signal: timeout(),
    });
    return { status: response.status, text: (await readLimitedResponse(response, LARGEST_ANSWER)).toString() };
  }

  /**
   * Starts a video and returns the id of the job. If the server rejects the duration or the size, it tries others;
   * rejected requests are free.
   */
  async function begin({ prompt, isCameraFixed, firstPicture, ...wish }: VideoRequest): Promise<string> {
    // Another round follows only after a duration or size was marked as refused; every other
    // outcome returns or throws. The form is rebuilt each time, because the picture has to match
    // the new size.
    for (;;) {
      const seconds = chooseSupportedDuration(wish.seconds);
      const size = sizes.nearest(wish);
      const body = new FormData();
      if (model) body.append('model', model);
      body.append('prompt', isCameraFixed ? `${prompt}\nThe camera does not move.` : prompt);
      if (seconds) body.append('seconds', `${seconds}`);
      if (size) body.append('size', size);
      if (firstPicture) {
        // The first picture is scaled to the size of the video, because models reject all other sizes.
        const [width, height] = (size ?? '').split('x').map(Number);
        // `rotate()` without an angle applies the orientation stored in the photo, so it has to
        // come before the resizing. `cover` crops what sticks out: for 1280x720, a square picture
        // is scaled to 1280x1280 and loses 560 rows.
        const picture = await sharp(firstPicture.file)
          .rotate()
          .resize(width, height, { fit: 'cover' })
          .png()
          .toBuffer();
        body.append('input_reference', new Blob([new Uint8Array(picture)], { type: 'image/png' }), 'first.png');
      }
      // A broken POST is not repeated, unlike the calls in `untilDone`: the server may already
      // have started the job, and a second POST would start another.
      const { status, text } = await call('/videos', { method: 'POST', body }).catch(error => {
        complain('broke off', error.cause ?? error);
        throw failed(error.name === 'TimeoutError' ? 'has taken too long' : 'cannot be reached just now');
      });
      if (status < 300) {
        const { id } = jobIn(text);
        if (id) return id;
        throw failed('has failed');
      }
      complain(`answered with status ${status}`, text);
      // Checked before the fields, so that a refused description ends the request instead of
      // leading to a round with another size.
      if (CONTENT_REFUSAL_PATTERN.test(text)) throw refused();
      // Only fields that were really sent are candidates. The `!` assertions below rely on this.
      const field = findRejectedRequestField(text, status, [
        ...(seconds ? ['seconds'] : []),
        ...(size ? ['size'] : []),
      ]);
      if (field === 'seconds') refusedSeconds.add(seconds!);
      else if (field === 'size') sizes.refuse(size!);
      else throw failed(status === 429 ? 'is busy at the moment' : 'has failed');
    }
  }

  // `Object` turns a JSON `null` into an empty object, so reading a field can't throw. An empty
  // job means failure in `begin`, where the id is needed, but "still running" in `getFinishedJob`.
  function jobIn(text: string): Job {
    try {
      return Object(JSON.parse(text));
    } catch {
      complain('answered with no JSON', text);
      return {};
    }
  }

  /** Returns undefined while the job is running. */
  async function getFinishedJob(id: string): Promise<Job | undefined> {
    const { status, text } = await call(`/videos/${encodeURIComponent(id)}`);
    // A 404 ends the job, whereas 408, 429 and 5xx count as temporary: `job` stays empty, the
    // result is undefined, and `untilDone` asks again.
    const isLost = status >= 400 && status < 500 && status !== 408 && status !== 429;
    const job = status < 300 ? jobIn(text) : {};
    if (status >= 300 || job.status === 'failed') complain(`answered with status ${status}`, text);
    if (job.status === 'failed' && CONTENT_REFUSAL_PATTERN.test(text)) throw refused();
    if (job.status === 'failed' || isLost) throw failed('has failed');
    return job.status === 'completed' ? job : undefined;
  }

  const contentOf = (id: string) => `${root}/videos/${encodeURIComponent(id)}/content`;
  // Built anew for each transfer, because the signal's time limit starts at once.
  const limits = (max: number) => ({
    most: max,
    trusted: new URL(root).origin,
    signal: timeout(),
    headers: createAuthorizationHeader(key),
  });

  // On success the temporary file stays and belongs to the caller, who gets its path as `content`.
  // After any error it is removed, and a retry writes to a new name.
  async function download(id: string) {
    const content = join(tmpdir(), `veskara-video-${newId()}`);
    try {
      await writeFile(content, streamRemoteFile(contentOf(id), limits(LARGEST_FILE)), { mode: 0o600 });
      const facts = await readVideoSizeAndDuration(content);
      if (facts) return { content, ...facts };
      throw failed('has returned no video');
    } catch (error) {
      // `force` keeps this from failing if the file was never created, which would hide the first
      // error.
      await rm(content, { force: true });
      // A `RangeError` is taken as exceeding the size limit and becomes final, since a repeated
      // download would be just as large.
      throw error instanceof RangeError ? failed('has returned a video that is too large') : error;
    }
  }

  async function choosePoster(id: string, { width, height }: ImageSize, firstPicture?: string) {
    const asPoster = (picture: string | Buffer) =>
      sharp(picture).rotate().resize(width, height, { fit: 'cover' }).webp({ quality: 86 }).toBuffer();
    // `catch` stands after `then(asPoster)`, so a thumbnail that can't be decoded also leads to
    // the first picture. Without one, the video has no poster.
    return fetchRemoteFile(`${contentOf(id)}?variant=thumbnail`, limits(LARGEST_POSTER))
      .then(asPoster)
      .catch(() => (firstPicture ? asPoster(firstPicture) : undefined));
  }

  /** Repeats a request after network errors, because the job continues on the server and has to be paid. */
  async function untilDone<T>(end: number, work: () => Promise<T | undefined>): Promise<T> {
    for (;;) {
      const done = await work().catch(error => {
        if (error instanceof ApiError || closing.signal.aborted) throw error;
        complain('broke off', error.cause ?? error);
      });
      if (done) return done;
      // Checked after the work, so a download gets at least one try even if polling used up the
      // time.
      if (Date.now() > end) throw failed('has taken too long');
      await sleep(pauseMs, undefined, { signal: closing.signal });
    }
  }

  async function finish(id: string, { seconds, firstPicture }: VideoRequest): Promise<GeneratedVideo> {
    const end = Date.now() + JOB_MS;
    const job = await untilDone(end, () => getFinishedJob(id));
    const video = await untilDone(end, () => download(id));
    const poster = await choosePoster(id, video, firstPicture?.file);
    // The measured length comes first, then the server's, then the requested one. An absent
    // `job.seconds` gives NaN, which `||` skips.
    return { ...video, seconds: video.seconds ?? (Number(job.seconds) || seconds), poster };
  }

  /**
   * When this application stops, the promise stays pending instead of failing: the job continues on the remote server,
   * and is requested again after the next start.
   */
  const unlessClosed = (work: Promise<GeneratedVideo>) =>
    work.catch(error => (closing.signal.aborted ? new Promise<never>(() => {}) : Promise.reject(error)));

  // Empty lists of references or sounds don't count, so such requests still go to the remote
  // server.
  const isBuiltIn = ({ isLoop, isDraftFinal, lastPicture, references, sounds }: VideoRequest) =>
    Boolean(isLoop || isDraftFinal || lastPicture || references?.length || sounds?.length);

  return {
    hasDrafts: false,
    check: async request => (isBuiltIn(request) ? builtIn.check(request) : []),
    async make(request, onJob) {
      if (isBuiltIn(request)) return builtIn.make(request);
      // `onJob` receives the id before the waiting starts. Passed to `resume` later, it continues
      // at `finish` without ordering a second video.
      const begun = begin(request).then(id => {
        onJob?.(id);
        return finish(id, request);
      });
      return unlessClosed(begun);
    },
    resume: (id, request) => unlessClosed(finish(id, request)),
    async close() {
      // Aborting comes first, so that pending work stops without waiting for the built-in model.
      closing.abort();
      await builtIn.close?.();
    },
  };
}
