import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { ApiClient, StreamHandle, StreamingClient, StreamOutcome } from '@/helpers/net/apiTypes';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { GenerationJob } from '@/types/generation';
import { GENERATION_JOB_KINDS, type GenerationJobKind, type GenerationJobKindName } from './jobKinds';
import type { createMediaPoller } from './mediaPolls';

const ENDS = ['complete', 'failed', 'timeout', 'previews_ready'];

/** Whether the server has finished and the user has to choose a result; such jobs don't expire. */
export const isJobWaitingForChoice = (job: GenerationJob | null | undefined) => job?.progress === 'previews_ready';

export const isRunning = (job: GenerationJob | null | undefined): job is GenerationJob =>
  Boolean(job && !ENDS.includes(job.progress));

export interface GenerationJobEvents {
  type?: string;
  progress?: string;
  message?: string;
  mediaId?: string;
  galleryId?: string | null;
  url?: string;
  [member: string]: unknown;
}

interface Request {
  body: object;
  /** The form's values; they are stored with the job, so that a screen opened later can show them. */
  about?: Partial<GenerationJob>;
  /**
   * Called with every event of the server. Some arrive after the result, such as the cover or another version of a
   * song.
   */
  onNews?: (events: GenerationJobEvents) => void;
  /** Called first when a job fails; returns true if it has already shown the error. */
  onRefused?: (reason: unknown) => boolean;
}

interface Tools {
  stream: StreamingClient['stream'];
  post: ApiClient['post'];
  /**
   * Searches for the result of a job whose response was lost. Returns the id of the new media, or an event of the type
   * "complete" with the result.
   */
  find?: (kind: GenerationJobKind, job: GenerationJob) => Promise<GenerationJobEvents | undefined>;
  followMedia: ReturnType<typeof createMediaPoller>;
  /** `put` removes a job if its value is null. */
  jobs: {
    get: () => Readonly<Record<string, GenerationJob>>;
    put: (jobs: Readonly<Record<string, GenerationJob | null>>) => void;
  };
  /** Shows why a job failed; without a reason, the result may still arrive later. */
  tell: (kind: GenerationJobKind, reason?: unknown) => void;
  /** Called for every finished job, also for those continued after a reload. */
  made?: (kind: GenerationJobKind, job: GenerationJob) => void;
  clock?: Clock;
}

/** Minimum timeout in milliseconds for a job that is continued after a reload, however old it is. */
const LAST_LOOK = 30_000;
/** Number of attempts to find a lost job: the connection may return late, and a busy server starts late. */
const LOOKS = 15;
const LOOK_MS = 2000;
/** A reload also breaks the stream. The old page is gone after this time, so only the new page reports the lost job. */
const UNLOAD_MS = 1000;

/** A job continues when its screen is closed; if its stream breaks, the server is polled for the result. */
export function createGenerationJobs({
  stream,
  post,
  find,
  followMedia,
  jobs,
  tell,
  made,
  clock = systemClock,
}: Tools) {
  const running = new Map<string, Promise<GenerationJob>>();
  /** Used to detect that the user has pressed the button twice. */
  const jobIdByRequest = new Map<string, string>();

  function runJob(kind: GenerationJobKind, first: GenerationJob) {
    let job = first;
    let handle: StreamHandle | null = null;
    let stopAsking: (() => void) | null = null;
    let answer: (job: GenerationJob) => void = () => {};
    let isTold: Request['onRefused'];
    const ended = new Promise<GenerationJob>(resolve => {
      answer = resolve;
    });
    running.set(job.id, ended);

    const change = (members: Partial<GenerationJob>) => {
      job = { ...job, ...members };
      // The user may have removed the job meanwhile.
      if (jobs.get()[job.id]) jobs.put({ [job.id]: job });
    };
    const end = (members: Partial<GenerationJob> & Pick<GenerationJob, 'progress'>, reason?: unknown) => {
      if (!isRunning(job)) return;
      clock.clear(limit);
      stopAsking?.();
      change(members);
      running.delete(job.id);
      if (members.progress === 'complete') made?.(kind, job);
      else if (!isJobWaitingForChoice(job)) {
        handle?.stop();
        if (reason && isTold?.(reason)) change({ isRefused: true });
        else tell(kind, reason);
      }
      answer(job);
    };
    const age = clock.now() - Date.parse(job.startTime);
    const limit = clock.set(() => end({ progress: 'timeout' }), Math.max(kind.limit - age, LAST_LOOK));

    /** Polls the server for the result, because the stream has ended. */
    function ask() {
      const { mediaId, galleryId } = job;
      if (kind.foundAs && !mediaId && find) return void seek(find);
      if (!kind.hasMedia || !mediaId) return void clock.set(() => end({ progress: 'timeout' }), UNLOAD_MS);
      stopAsking ??= followMedia(mediaId, {
        galleryId,
        limit: kind.limit,
        onEnd(result) {
          if (result.how === 'late') end({ progress: 'timeout' });
          else if (result.how === 'failed') end({ progress: 'failed', message: result.message }, result);
          else {
            const { media } = result;
            end({ progress: 'complete', mediaId: media._id, resultUrl: media.url, ...(kind.keepsRecord && { media }) });
          }
        },
      });
    }

    /**
     * Searches for the result of a job whose response was lost. The server may still be creating it, and the user may
     * have paid already.
     */
    async function seek(find: NonNullable<Tools['find']>) {
      for (let look = 0; look < LOOKS; look++) {
        const news = await find(kind, job).catch(() => undefined);
        if (!isRunning(job)) return;
        if (news?.type === 'complete') return receive(news);
        if (news) {
          change({ ...news, progress: 'progress' });
          return ask();
        }
        await new Promise<void>(resolve => clock.set(resolve, LOOK_MS));
      }
      end({ progress: 'timeout' });
    }

    function receive({ type, id, url, additional, ...news }: GenerationJobEvents) {
      if (!isRunning(job) || additional) return;
      if (type === 'start' || type === 'progress') {
        const stage = news.progress && !ENDS.includes(news.progress) ? news.progress : type;
        change({ ...news, progress: stage });
      } else if (type === 'complete') {
        const mediaId = news.mediaId ?? (id as string | undefined) ?? job.mediaId;
        if (kind.rests) return end({ ...news, progress: kind.rests });
        if (url || kind.hasNoAddress) return end({ ...news, mediaId, resultUrl: url, progress: 'complete' });
        change({ ...news, mediaId, progress: 'progress' });
        ask();
      }
    }

    function streamEnded(how: StreamOutcome) {
      const error = how.how === 'failed' ? how.error : null;
      if (error && !isNoResponseError(error) && (error.status || error.message || error.data)) {
        end({ progress: 'failed', message: error.message }, error);
      } else if (isRunning(job)) ask();
    }

    return {
      ended,
      ask,
      open({ body, onNews, onRefused }: Request) {
        isTold = onRefused;
        const hear = (events: GenerationJobEvents) => {
          onNews?.(events);
          if (kind.learns) change(kind.learns(job, events));
          receive(events);
        };
        const { path, useBaseUrl } = kind;
        if (kind.answersAtOnce) {
          return void post<GenerationJobEvents>(path, body).then(
            ({ data }) => {
              hear({ ...data, type: 'start' });
              ask();
            },
            error => streamEnded({ how: 'failed', error }),
          );
        }
        handle = stream<GenerationJobEvents, GenerationJobEvents>(
          path,
          { onFrame: hear, onEvent: (type, events) => hear({ ...events, type }), onEnd: streamEnded },
          { method: 'POST', body, useBaseUrl },
        );
        void handle.start();
      },
    };
  }

  function newJob({ slot, path }: GenerationJobKind, about?: Partial<GenerationJob>): GenerationJob {
    const now = clock.now();
    const id = `${now}_${Math.random().toString(36).slice(2, 8)}`;
    return { ...about, id, slot, path, startTime: new Date(now).toISOString(), progress: 'starting' };
  }

  return {
    /** Resolves to the job's final state. If the same request is already running, this returns its job. */
    start(name: GenerationJobKindName, request: Request): Promise<GenerationJob> {
      const kind: GenerationJobKind = GENERATION_JOB_KINDS[name];
      const prompt = `${name} ${JSON.stringify(request.body)}`;
      const askedFor = jobIdByRequest.get(prompt) ?? '';
      const known = jobs.get()[askedFor] && running.get(askedFor);
      if (known) return known;
      const job = newJob(kind, request.about);
      jobs.put({ [job.id]: job });
      const { ended, open } = runJob(kind, job);
      jobIdByRequest.set(prompt, job.id);
      open(request);
      return ended;
    },

    /** Waits for media that were requested elsewhere, and shows them as a job. */
    follow(name: GenerationJobKindName, about: Partial<GenerationJob> & { mediaId: string }): Promise<GenerationJob> {
      const kind: GenerationJobKind = GENERATION_JOB_KINDS[name];
      const job = { ...newJob(kind, about), progress: 'progress' };
      jobs.put({ [job.id]: job });
      const { ended, ask } = runJob(kind, job);
      ask();
      return ended;
    },

    /** Continues jobs whose streams were lost in a reload. */
    resume() {
      for (const job of Object.values(jobs.get())) {
        // Several kinds can share a slot in the store or a URL path, so both are compared.
        const kind = Object.values<GenerationJobKind>(GENERATION_JOB_KINDS).find(
          ({ slot, path }) => slot === job.slot && path === (job.path ?? path),
        );
        if (kind && isRunning(job) && !running.has(job.id)) runJob(kind, job).ask();
      }
    },

    dismiss(id: string) {
      if (jobs.get()[id]) jobs.put({ [id]: null });
    },
  };
}
