import AsyncStorage from '@react-native-async-storage/async-storage';
import { i18n } from '@/config/i18n';
import { currentTabId, getOpenTabIds } from '@/helpers/device/window/tabs';
import { api } from '@/helpers/net/api';
import { clearGenerationJobs, updateGenerationJobs } from '@/redux/imageSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { GenerationJob } from '@/types/generation';
import type { MusicTrack } from '@/types/music';
import { createGenerationJobs, isJobWaitingForChoice, isRunning } from './createGenerationJobs';
import { findResultOfLostJob } from './findResultOfLostJob';
import { GENERATION_JOB_KINDS, type GenerationJobKind } from './jobKinds';
import { createMediaPoller } from './mediaPolls';
import { findSongTakesInTracks, hasMissingSongTake } from './songTakes';

export const pollGeneratedMedia = createMediaPoller({ api });

const placeOf = (userId: string) => `jobs_${userId}`;
/** Results are stored on the device for this time; afterwards they are only in the gallery. */
const KEPT_MS = 24 * 60 * 60_000;
const isKept = (job: GenerationJob | null) =>
  Date.parse(job?.startTime ?? '') > Date.now() - KEPT_MS || isRunning(job) || isJobWaitingForChoice(job);
const userId = () => store.getState().auth.user?._id;

type Jobs = Readonly<Record<string, GenerationJob>>;
async function readStoredJobs(place: string): Promise<Jobs> {
  try {
    return JSON.parse((await AsyncStorage.getItem(place)) ?? '{}');
  } catch {
    return {};
  }
}

let keeping = Promise.resolve();
/** Writes only the changed jobs, because other windows store theirs in the same place. */
function keep(place: string, changes: Readonly<Record<string, GenerationJob | null>>) {
  keeping = keeping
    .then(async () => {
      const tab = await currentTabId();
      const ours = Object.entries(changes).map(([id, job]) => [id, isRunning(job) ? { ...job, tab } : job] as const);
      const all = Object.entries({ ...(await readStoredJobs(place)), ...Object.fromEntries(ours) });
      await AsyncStorage.setItem(place, JSON.stringify(Object.fromEntries(all.filter(([, job]) => isKept(job)))));
    })
    .catch(error => console.error('A generation could not be kept on the device:', error));
}

function keepJobs(jobs: Readonly<Record<string, GenerationJob | null>>) {
  store.dispatch(updateGenerationJobs(jobs));
  const id = userId();
  if (id) keep(placeOf(id), jobs);
}

const controller = createGenerationJobs({
  stream: api.stream,
  post: api.post,
  find: findResultOfLostJob,
  followMedia: pollGeneratedMedia,
  jobs: {
    get: () => store.getState().image.jobs,
    put: keepJobs,
  },
  tell(kind, reason) {
    if (reason) showRequestError(reason, { otherwise: i18n.t(kind.failed) });
    else showMessage(i18n.t(kind.lost ?? 'progress.mayStillCome'), 'warning');
  },
  made(kind, job) {
    void cutOutIfWanted(kind, job);
    void findTakes(job);
  },
});

/** The stream may send further events for this time after the result has arrived. */
const LAST_NEWS_MS = 4000;

/** If versions of a song are still missing after the result, they are searched among the user's tracks. */
async function findTakes(made: GenerationJob) {
  if (!hasMissingSongTake(made)) return;
  const { id } = made;
  await new Promise(resolve => setTimeout(resolve, LAST_NEWS_MS));
  const job = store.getState().image.jobs[id];
  if (!job || !hasMissingSongTake(job)) return;
  const params = { source: 'generated', pageSize: 20 };
  const { data } = await api
    .get<{ tracks?: MusicTrack[] }>('music/tracks/my', { params })
    .catch(() => ({ data: null }));
  if (!store.getState().image.jobs[id]) return;
  keepJobs({ [id]: { ...job, takes: findSongTakesInTracks(job, data?.tracks ?? []) } });
}

/**
 * Removes the background of a finished picture if the user has asked for it. This happens only once, even if several
 * windows wait for the picture.
 */
async function cutOutIfWanted({ cutOut }: GenerationJobKind, job: GenerationJob) {
  const { id, mediaId, galleryId, autoRemoveBackground, removeBackgroundModelId: modelId, dimensions } = job;
  if (!cutOut || !mediaId || !autoRemoveBackground || !modelId) return;
  const kept = await readStoredJobs(placeOf(userId() ?? ''));
  if (Object.values(kept).some(({ originalJobId }) => originalJobId === id)) return;
  void controller.start(cutOut, {
    body: { mediaId, galleryId, _imageGenModelId: modelId, compositionType: 'foreground' },
    about: { originalJobId: id, originalMediaId: mediaId, galleryId, modelId: `${modelId}`, dimensions },
  });
}

let owner: string | undefined;
let takingUp = Promise.resolve();
/** Resolves when the jobs from before a reload are in the store; forms must wait for it, or they would miss them. */
export const whenJobsRestored = () => takingUp;

/** Kinds of jobs whose result is only sent to the window that requested it, and can't be polled by others. */
const TOLD_ONCE = Object.values<GenerationJobKind>(GENERATION_JOB_KINDS).flatMap(({ hasMedia, slot }) =>
  hasMedia ? [] : slot,
);

async function loadStoredJobs(id: string) {
  const [kept, own, living] = await Promise.all([readStoredJobs(placeOf(id)), currentTabId(), getOpenTabIds()]);
  if (owner !== id) return;
  const { jobs } = store.getState().image;
  const isElsewhere = (job: GenerationJob) =>
    isRunning(job) && TOLD_ONCE.includes(job.slot) && job.tab !== own && living.has(`${job.tab}`);
  const found = Object.entries(kept).filter(([id, job]) => !jobs[id] && !isElsewhere(job));
  store.dispatch(updateGenerationJobs(Object.fromEntries(found)));
  controller.resume();
  for (const [, job] of found) void findTakes(job);
}
watchReduxStore(
  ({ auth }) => [auth.user?._id],
  id => {
    // The user is null for a moment while the profile reloads; their jobs must stay.
    if (!id || id === owner) return;
    if (owner) store.dispatch(clearGenerationJobs());
    owner = id;
    takingUp = loadStoredJobs(id);
  },
);

export const { start: startJob, follow: followJob, dismiss: dismissJob } = controller;
