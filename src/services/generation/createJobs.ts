import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { ApiClient, StreamEnd, StreamHandle, StreamingClient } from '@/helpers/net/apiTypes';
import { isNoResponse } from '@/helpers/net/networkError';
import type { GenerationJob } from '@/types/generation';
import { JOB_KINDS, type JobKind, type JobKindName } from './kinds';
import type { createMediaPolls } from './mediaPolls';

const ENDS = ['complete', 'failed', 'timeout', 'previews_ready'];

/** Whether the server has done its part and somebody has to choose: that does not expire. */
export const isWaiting = (job: GenerationJob | null | undefined) => job?.progress === 'previews_ready';

export const isRunning = (job: GenerationJob | null | undefined): job is GenerationJob =>
  Boolean(job && !ENDS.includes(job.progress));

/** What the server tells while it works, be it by name or in a frame's `type`. */
export interface JobUpdates {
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
  /** What the form was asked for: kept with the job, so that a screen opened later can show it. */
  about?: Partial<GenerationJob>;
  /** Hears everything the server tells, also what comes after the result: a cover, a further take. */
  onNews?: (news: JobUpdates) => void;
  /** Hears first why there is no result; true where that is told already. */
  onRefused?: (reason: unknown) => boolean;
}

interface Tools {
  stream: StreamingClient['stream'];
  post: ApiClient['post'];
  /** Looks for what a job is making whose answer was lost: the id of its media, or "complete" with what was made. */
  find?: (kind: JobKind, job: GenerationJob) => Promise<JobUpdates | undefined>;
  followMedia: ReturnType<typeof createMediaPolls>;
  /** The jobs by their ids; null puts one away. */
  jobs: {
    get: () => Readonly<Record<string, GenerationJob>>;
    put: (jobs: Readonly<Record<string, GenerationJob | null>>) => void;
  };
  /** Says why there is no result: the server's reason, or none when nobody knows whether it still comes. */
  tell: (kind: JobKind, reason?: unknown) => void;
  /** Hears of everything that was made, also of what was taken up again after a reload. */
  made?: (kind: JobKind, job: GenerationJob) => void;
  clock?: Clock;
}

/** However old a job is that is taken up again, the server is given this long to say what has become of it. */
const LAST_LOOK = 30_000;
/** A line that was lost comes back, and a busy server reads a wish for a while before it begins. */
const LOOKS = 15;
const LOOK_MS = 2000;

/**
 * Everything that the server makes for somebody, from the request to the result. A job goes on without its screen, and
 * when its stream breaks off the server is asked for what it was making.
 */
export function createJobs({ stream, post, find, followMedia, jobs, tell, made, clock = systemClock }: Tools) {
  const running = new Map<string, Promise<GenerationJob>>();
  /** What is being asked for, so that a second press is known for what it is. */
  const wishes = new Map<string, string>();

  /** Leads a job to its one end. */
  function lead(kind: JobKind, first: GenerationJob) {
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
      // Somebody may have put it away.
      if (jobs.get()[job.id]) jobs.put({ [job.id]: job });
    };
    const end = (members: Partial<GenerationJob> & Pick<GenerationJob, 'progress'>, reason?: unknown) => {
      if (!isRunning(job)) return;
      clock.clear(limit);
      stopAsking?.();
      change(members);
      running.delete(job.id);
      if (members.progress === 'complete') made?.(kind, job);
      else if (!isWaiting(job)) {
        handle?.stop();
        if (reason && isTold?.(reason)) change({ isRefused: true });
        else tell(kind, reason);
      }
      answer(job);
    };
    const age = clock.now() - Date.parse(job.startTime);
    const limit = clock.set(() => end({ progress: 'timeout' }), Math.max(kind.limit - age, LAST_LOOK));

    /** The stream says nothing more: the server knows what has become of it. */
    function ask() {
      const { mediaId, galleryId } = job;
      if (kind.foundAs && !mediaId && find) return void seek(find);
      if (!kind.hasMedia || !mediaId) return end({ progress: 'timeout' });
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

    /** The answer was lost, and with it the name of what may be in the making, and paid. */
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

    function receive({ type, id, url, additional, ...news }: JobUpdates) {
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

    function streamEnded(how: StreamEnd) {
      const error = how.how === 'failed' ? how.error : null;
      if (error && !isNoResponse(error) && (error.status || error.message || error.data)) {
        end({ progress: 'failed', message: error.message }, error);
      } else if (isRunning(job)) ask();
    }

    return {
      ended,
      ask,
      open({ body, onNews, onRefused }: Request) {
        isTold = onRefused;
        const hear = (news: JobUpdates) => {
          onNews?.(news);
          if (kind.learns) change(kind.learns(job, news));
          receive(news);
        };
        const { path, useBaseUrl } = kind;
        if (kind.answersAtOnce) {
          return void post<JobUpdates>(path, body).then(
            ({ data }) => {
              hear({ ...data, type: 'start' });
              ask();
            },
            error => streamEnded({ how: 'failed', error }),
          );
        }
        handle = stream<JobUpdates, JobUpdates>(
          path,
          { onFrame: hear, onEvent: (type, news) => hear({ ...news, type }), onEnd: streamEnded },
          { method: 'POST', body, useBaseUrl },
        );
        void handle.start();
      },
    };
  }

  function newJob({ slot, path }: JobKind, about?: Partial<GenerationJob>): GenerationJob {
    const now = clock.now();
    const id = `${now}_${Math.random().toString(36).slice(2, 8)}`;
    return { ...about, id, slot, path, startTime: new Date(now).toISOString(), progress: 'starting' };
  }

  return {
    /**
     * Has something made. Answers the job as it ended; meanwhile it stands in the store, beside others of its kind. The
     * same wish, sent while it is being fulfilled, is a second press.
     */
    start(name: JobKindName, request: Request): Promise<GenerationJob> {
      const kind: JobKind = JOB_KINDS[name];
      const wish = `${name} ${JSON.stringify(request.body)}`;
      const askedFor = wishes.get(wish) ?? '';
      const known = jobs.get()[askedFor] && running.get(askedFor);
      if (known) return known;
      const job = newJob(kind, request.about);
      jobs.put({ [job.id]: job });
      const { ended, open } = lead(kind, job);
      wishes.set(wish, job.id);
      open(request);
      return ended;
    },

    /** Waits for media that something else has ordered, as for a job of one's own. */
    follow(name: JobKindName, about: Partial<GenerationJob> & { mediaId: string }): Promise<GenerationJob> {
      const kind: JobKind = JOB_KINDS[name];
      const job = { ...newJob(kind, about), progress: 'progress' };
      jobs.put({ [job.id]: job });
      const { ended, ask } = lead(kind, job);
      ask();
      return ended;
    },

    /** Goes on with the jobs that nobody leads: after a reload, their streams are lost. */
    resume() {
      for (const job of Object.values(jobs.get())) {
        // Two kinds may share a place in the store, and two of them a path.
        const kind = Object.values<JobKind>(JOB_KINDS).find(
          ({ slot, path }) => slot === job.slot && path === (job.path ?? path),
        );
        if (kind && isRunning(job) && !running.has(job.id)) lead(kind, job).ask();
      }
    },

    /** Puts a job away whose result was seen. */
    dismiss(id: string) {
      if (jobs.get()[id]) jobs.put({ [id]: null });
    },
  };
}
