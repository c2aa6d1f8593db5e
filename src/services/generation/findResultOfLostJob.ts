/*
 * Looks on the server for what a job has produced when its response never arrived. The job's
 * foundAs value selects the list to search, and a candidate has to match what the job asked for,
 * be recent enough and not belong to another job in the store. A plain media id lets the caller go
 * on polling, whereas a "complete" event ends the job at once; undefined makes the caller look
 * again later.
 */
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import type { GenerationJob } from '@/types/generation';
import type { MediaRecord } from '@/types/media';
import type { TtsVoice } from '@/types/voice';
import type { GenerationJobEvents } from './createGenerationJobs';
import type { GenerationJobKind } from './jobKinds';

/**
 * startTime comes from the device and createdAt from the server, so their clocks may differ. A job
 * started at 12:00:00 accepts results created after 11:59:00.
 */
const MAX_CLOCK_DIFFERENCE_MS = 60_000;
const beginOf = (startTime: string) => Date.parse(startTime) - MAX_CLOCK_DIFFERENCE_MS;

/**
 * An undefined source falls back to the prompt, which is how ordinary jobs are matched.
 */
function createResultMatcher({ startTime, prompt }: GenerationJob, source = prompt) {
  // Results already assigned to a job are excluded, so two jobs with the same prompt can't claim
  // the same one.
  const taken = new Set(Object.values(store.getState().image.jobs).map(({ mediaId }) => mediaId));
  const since = beginOf(startTime);
  return (mediaId: string, madeFrom: string | null | undefined, createdAt = '') =>
    !taken.has(mediaId) && madeFrom === source && Date.parse(createdAt) > since;
}

export async function findResultOfLostJob(
  { foundAs }: GenerationJobKind,
  job: GenerationJob,
): Promise<GenerationJobEvents | undefined> {
  if (foundAs === 'voice') return findVoice(job);
  if (foundAs === 'speech') return findSpeech(job);
  const { data } = await api.get<{ media?: MediaRecord[] }>('media', { params: { type: foundAs, limit: 10 } });
  // A request to remove the background has no prompt, so the original picture is compared.
  const { originalMediaId } = job;
  const isLost = createResultMatcher(job, originalMediaId);
  const found = data?.media?.find(({ _id, imagePrompt, _editedFromMediaId, createdAt }) =>
    isLost(_id, originalMediaId ? _editedFromMediaId : imagePrompt, createdAt),
  );
  return found && { mediaId: found._id };
}

async function findSpeech(job: GenerationJob): Promise<GenerationJobEvents | undefined> {
  const { data } = await api.get('audio-generations/my', { params: { page: 1, pageSize: 10, type: 'voice' } });
  const isLost = createResultMatcher(job);
  // Entries without media are skipped, because both the id and the URL are taken from it.
  const found = data.generations?.find(({ media, prompt, createdAt }) => media && isLost(media._id, prompt, createdAt));
  return found && { type: 'complete', mediaId: found.media!._id, url: found.media!.url, durationMs: found.durationMs };
}

/**
 * A job with an _id concerns an existing voice, which counts as finished once its version differs
 * from the one stored in the job. Without an _id, a new voice is sought among the user's voices by
 * name and creation time.
 */
async function findVoice({ _id, version, name, startTime }: GenerationJob): Promise<GenerationJobEvents | undefined> {
  const since = beginOf(startTime);
  const read = async () => {
    if (_id) return [(await api.get<TtsVoice>(`tts/voices/id/${_id}`)).data];
    const { data } = await api.get<{ data?: TtsVoice[] }>('tts/voices', {
      params: { _userId: store.getState().auth.user?._id, pageSize: 20 },
    });
    return data.data ?? [];
  };
  const taken = new Set(Object.values(store.getState().image.jobs).map(({ voiceId }) => voiceId));
  const isNew = (one: TtsVoice) => one.name === name && !taken.has(one._id) && Date.parse(one.createdAt ?? '') > since;
  const voice = (await read()).find(one => (_id ? one.version !== version : isNew(one)));
  // A voice may have no samples yet; the sample fields are then undefined, but the voice still
  // counts as found.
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
