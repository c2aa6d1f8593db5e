import AsyncStorage from '@react-native-async-storage/async-storage';
import { i18n } from '@/config/i18n';
import { livingTabs, thisTab } from '@/helpers/device/window/tabs';
import { api } from '@/helpers/net/api';
import { forgetJobs, putJobs } from '@/redux/imageSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import { tellRefusal } from '@/services/refusals';
import { watchStore } from '@/services/watch';
import type { GenerationJob } from '@/types/generation';
import type { MediaRecord } from '@/types/media';
import type { TtsVoice } from '@/types/voice';
import { createJobs, isRunning, isWaiting, type JobNews } from './createJobs';
import { JOB_KINDS, type JobKind } from './kinds';
import { createMediaPolls } from './mediaPolls';

/** Waits for media that the server is making; every screen asks through this. */
export const followMedia = createMediaPolls({ api });

const placeOf = (userId: string) => `jobs_${userId}`;
/** A result that nobody came to see is in the gallery all the same. */
const KEPT_MS = 24 * 60 * 60_000;
const isKept = (job: GenerationJob | null) =>
  Date.parse(job?.startTime ?? '') > Date.now() - KEPT_MS || isRunning(job) || isWaiting(job);
/** The device's and the server's. */
const CLOCKS_APART_MS = 60_000;
const userId = () => store.getState().auth.user?._id;

type Jobs = Readonly<Record<string, GenerationJob>>;
/** What the device remembers; it may be nothing, or nothing that can be read. */
async function keptAt(place: string): Promise<Jobs> {
  try {
    return JSON.parse((await AsyncStorage.getItem(place)) ?? '{}');
  } catch {
    return {};
  }
}

let keeping = Promise.resolve();
/** Only what has changed: other windows keep jobs of their own there. */
function keep(place: string, changes: Readonly<Record<string, GenerationJob | null>>) {
  keeping = keeping
    .then(async () => {
      const tab = await thisTab();
      const ours = Object.entries(changes).map(([id, job]) => [id, isRunning(job) ? { ...job, tab } : job] as const);
      const all = Object.entries({ ...(await keptAt(place)), ...Object.fromEntries(ours) });
      await AsyncStorage.setItem(place, JSON.stringify(Object.fromEntries(all.filter(([, job]) => isKept(job)))));
    })
    .catch(error => console.error('A generation could not be kept on the device:', error));
}

const controller = createJobs({
  stream: api.stream,
  post: api.post,
  find: findLost,
  followMedia,
  jobs: {
    get: () => store.getState().image.jobs,
    put(jobs) {
      store.dispatch(putJobs(jobs));
      const id = userId();
      if (id) keep(placeOf(id), jobs);
    },
  },
  tell(kind, reason) {
    if (reason) tellRefusal(reason, { otherwise: i18n.t(kind.failed) });
    else say(i18n.t(kind.lost ?? 'progress.mayStillCome'), 'warning');
  },
  made: cutOutIfWanted,
});

/** What was begun since, with the same words, and is no other job's. */
async function findLost(kind: JobKind, job: GenerationJob): Promise<JobNews | undefined> {
  if (kind.hasNoAddress) return findVoice(job);
  if (kind.isListed) return findRecital(job);
  const { startTime, prompt } = job;
  const { data } = await api.get<{ media?: MediaRecord[] }>('media', { params: { type: 'video', limit: 10 } });
  const taken = new Set(Object.values(store.getState().image.jobs).map(({ mediaId }) => mediaId));
  const since = Date.parse(startTime) - CLOCKS_APART_MS;
  const found = data?.media?.find(
    one => !taken.has(one._id) && one.imagePrompt === prompt && Date.parse(one.createdAt ?? '') > since,
  );
  return found && { mediaId: found._id };
}

/** Speech that was finished since, with the same words. */
async function findRecital({ startTime, prompt }: GenerationJob): Promise<JobNews | undefined> {
  const { data } = await api.get('audio-generations/my', { params: { page: 1, pageSize: 10, type: 'voice' } });
  const taken = new Set(Object.values(store.getState().image.jobs).map(({ mediaId }) => mediaId));
  const since = Date.parse(startTime) - CLOCKS_APART_MS;
  const found = data.generations?.find(
    ({ media, prompt: said, createdAt = '' }) =>
      media && !taken.has(media._id) && said === prompt && Date.parse(createdAt) > since,
  );
  return found && { type: 'complete', mediaId: found.media!._id, url: found.media!.url, durationMs: found.durationMs };
}

/** A voice that was cloned since, or changed. */
async function findVoice({ _id, version, name, startTime }: GenerationJob): Promise<JobNews | undefined> {
  const since = Date.parse(startTime) - CLOCKS_APART_MS;
  const read = async () => {
    if (_id) return [(await api.get<TtsVoice>(`tts/voices/id/${_id}`)).data];
    const { data } = await api.get<{ data?: TtsVoice[] }>('tts/voices', {
      params: { _userId: userId(), pageSize: 20 },
    });
    return data.data ?? [];
  };
  const voice = (await read()).find(one =>
    _id ? one.version !== version : one.name === name && Date.parse(one.createdAt ?? '') > since,
  );
  const [sample] = voice?.samples ?? [];
  return (
    voice && {
      type: 'complete',
      voiceId: voice._id,
      name: voice.name,
      sampleUrl: sample?.voiceUrl,
      sampleScript: sample?.transcription,
      imageUrl: voice.imageUrl,
    }
  );
}

/** Frees a picture of its background, where that was wanted with it: once, however many windows have waited for it. */
async function cutOutIfWanted({ cutOut }: JobKind, job: GenerationJob) {
  const { id, mediaId, galleryId, autoRemoveBackground, removeBackgroundModelId: modelId, dimensions } = job;
  if (!cutOut || !mediaId || !autoRemoveBackground || !modelId) return;
  const kept = await keptAt(placeOf(userId() ?? ''));
  if (Object.values(kept).some(({ originalJobId }) => originalJobId === id)) return;
  void controller.start(cutOut, {
    body: { mediaId, galleryId, _imageGenModelId: modelId, compositionType: 'foreground' },
    about: { originalJobId: id, originalMediaId: mediaId, galleryId, modelId: `${modelId}`, dimensions },
  });
}

let owner: string | undefined;

/** What is told only once, to the window that asked for it. Media can be followed from anywhere. */
const TOLD_ONCE = Object.values<JobKind>(JOB_KINDS).flatMap(({ hasMedia, slot }) => (hasMedia ? [] : slot));

/** Jobs belong to whoever asked for them; the device knows those from before a reload. */
async function takeUp(id: string) {
  const [kept, own, living] = await Promise.all([keptAt(placeOf(id)), thisTab(), livingTabs()]);
  if (owner !== id) return;
  const { jobs } = store.getState().image;
  const isElsewhere = (job: GenerationJob) =>
    isRunning(job) && TOLD_ONCE.includes(job.slot) && job.tab !== own && living.has(`${job.tab}`);
  const found = Object.entries(kept).filter(([id, job]) => !jobs[id] && !isElsewhere(job));
  store.dispatch(putJobs(Object.fromEntries(found)));
  controller.resume();
}
watchStore(
  ({ auth }) => [auth.user?._id],
  id => {
    // The user is briefly null while the profile reloads: their jobs stay.
    if (!id || id === owner) return;
    if (owner) store.dispatch(forgetJobs());
    owner = id;
    void takeUp(id);
  },
);

export const { start: startJob, follow: followJob, dismiss: dismissJob } = controller;
