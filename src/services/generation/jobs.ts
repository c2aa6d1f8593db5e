import AsyncStorage from '@react-native-async-storage/async-storage';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { type ImageSliceState, setJobs } from '@/redux/imageSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import { tellRefusal } from '@/services/refusals';
import { watchStore } from '@/services/watch';
import type { GenerationJob } from '@/types/generation';
import { createJobs } from './createJobs';
import { JOB_KINDS, type JobKind } from './kinds';
import { createMediaPolls } from './mediaPolls';

/** Waits for media that the server is making; every screen asks through this. */
export const followMedia = createMediaPolls({ api });

const placeOf = (userId: string) => `generations_${userId}`;
const userId = () => store.getState().auth.user?._id;

let keeping = Promise.resolve();
/** Only what has changed: other windows keep jobs of their own there. */
function keep(place: string, jobs: Partial<ImageSliceState>) {
  keeping = keeping
    .then(async () => {
      const kept = JSON.parse((await AsyncStorage.getItem(place)) ?? '{}');
      await AsyncStorage.setItem(place, JSON.stringify({ ...kept, ...jobs }));
    })
    .catch(error => console.error('A generation could not be kept on the device:', error));
}

const controller = createJobs({
  stream: api.stream,
  followMedia,
  jobs: {
    get: () => store.getState().image,
    put(jobs) {
      store.dispatch(setJobs(jobs));
      const id = userId();
      if (id) keep(placeOf(id), jobs);
    },
  },
  tell(kind, reason) {
    if (reason) tellRefusal(reason, { otherwise: i18n.t(kind.failed) });
    else say(i18n.t('progress.mayStillCome'), 'warning');
  },
  made: cutOutIfWanted,
});

/** Frees a picture of its background, where that was wanted with it: once, however many windows have waited for it. */
async function cutOutIfWanted({ cutOut }: JobKind, job: GenerationJob) {
  const { id, mediaId, galleryId, autoRemoveBackground, removeBackgroundModelId: modelId, dimensions } = job;
  if (!cutOut || !mediaId || !autoRemoveBackground || !modelId) return;
  const kept = await AsyncStorage.getItem(placeOf(userId() ?? '')).catch(() => null);
  const begun = (JSON.parse(kept ?? '{}') as Partial<ImageSliceState>)[JOB_KINDS[cutOut].slot];
  if (begun?.originalJobId === id) return;
  void controller.start(cutOut, {
    body: { mediaId, galleryId, _imageGenModelId: modelId, compositionType: 'foreground' },
    about: { originalJobId: id, originalMediaId: mediaId, galleryId, modelId: `${modelId}`, dimensions },
  });
}

const NOBODYS = Object.fromEntries(Object.values(JOB_KINDS).map(({ slot }) => [slot, null]));
let owner: string | undefined;

/** They belong to whoever asked for them; the device knows those from before a reload. */
async function takeUp(id: string) {
  const kept = await AsyncStorage.getItem(placeOf(id)).catch(() => null);
  if (owner !== id || !kept) return;
  const known = Object.entries(JSON.parse(kept) as ImageSliceState);
  const { image } = store.getState();
  store.dispatch(setJobs(Object.fromEntries(known.filter(([slot]) => !image[slot as keyof ImageSliceState]))));
  controller.resume();
}
watchStore(
  ({ auth }) => [auth.user?._id],
  id => {
    // Nobody, for a moment, is still the same person.
    if (!id || id === owner) return;
    if (owner) store.dispatch(setJobs(NOBODYS));
    owner = id;
    void takeUp(id);
  },
);

export const { start: startJob, dismiss: dismissJob } = controller;
