/*
 * Creates and updates voices on the server, from a written description or from a recording. A
 * designed voice takes two steps: generateVoicePreviews starts a job that yields previews, and
 * saveDesignedVoice later publishes the chosen one. A cloned voice takes one step, in which
 * saveClonedVoice uploads the files and then starts a job that refers to them. The request bodies
 * come from voiceForm, and updated user counts in the answers go to the Redux store. Errors from
 * requests and uploads are passed on to the caller.
 */
import { i18n } from '@/config/i18n';
import { table } from '@/constants/table';
import { api } from '@/helpers/net/api';
import { createRecordOnce } from '@/helpers/net/retries';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { updateUserCounts } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { isJobWaitingForChoice } from '@/services/generation/createGenerationJobs';
import { startJob } from '@/services/generation/generationJobs';
import { mergeFormWithServerVersion } from '@/services/writing/mergeWithServer';
import type { GenerationJob } from '@/types/generation';
import type { UserProfile } from '@/types/user';
import type { TtsVoice, VoiceDesignPreview, VoiceForm } from '@/types/voice';
import { uploadVoiceFiles } from './voiceFiles';
import {
  createVoiceCloneBody,
  createVoiceDesignBody,
  createVoiceJobData,
  createVoicePublishBody,
  listVoicePreviewsOfJob,
  voiceToForm,
} from './voiceForm';

type Tell = (message: string) => void;

/**
 * Answers without user counts leave the store unchanged.
 */
const count = (userCounts: unknown) => {
  if (userCounts) store.dispatch(updateUserCounts(userCounts as Partial<UserProfile>));
};

/**
 * Resolves without a message if the job didn't stop to wait for the user's choice.
 */
export async function generateVoicePreviews(form: VoiceForm) {
  const job = await startJob('voiceDesign', {
    body: createVoiceDesignBody(form),
    about: createVoiceJobData(form, 'design'),
  });
  if (!isJobWaitingForChoice(job)) return;
  count(job.userCounts);
  const { length } = listVoicePreviewsOfJob(job);
  // A missing or unreadable cost becomes 0, and then the message below is left out.
  const cost = roundTo(baseUnitsToCredits(Number(job.cost) || 0), 2);
  if (cost) showMessage(i18n.t('voiceEdit.previewsGenerated', { count: length, cost }));
}

export const loadVoice = async (id: string): Promise<TtsVoice> => (await api.get<TtsVoice>(`tts/voices/id/${id}`)).data;

/** Resolves to nothing if the user keeps the version from another device. */
export async function mergeVoiceFormWithServer(
  form: VoiceForm,
  opened: Partial<VoiceForm>,
): Promise<VoiceForm | undefined> {
  // A form without an ID belongs to a new voice, so there is no server version to merge with.
  if (!form._id) return form;
  const voice = await loadVoice(form._id);
  // A three-way merge: the form as it was opened is the common base, against which the server's
  // version and the user's edits can be compared. The stored voice is turned into a form first, so
  // that all three have the same fields.
  const versions = { before: opened as VoiceForm, theirs: voiceToForm(voice), mine: form };
  return mergeFormWithServerVersion(versions, {
    // Fields without a label of their own, such as chosenId, are called a preview.
    nameOf: name => i18n.t(FIELD_LABEL_KEYS[name] ?? 'voiceEdit.preview'),
  });
}

/**
 * It may stand below the function that reads it, because it is read only when a field name is
 * needed, after the module has loaded.
 */
const FIELD_LABEL_KEYS: Readonly<Record<string, string>> = table({
  name: 'voiceEdit.name',
  description: 'voiceEdit.description',
  gender: 'voiceEdit.gender',
  ageGroup: 'voiceEdit.ageGroup',
  visibility: 'voiceEdit.visibility',
  supportedLanguageCodes: 'voiceEdit.language',
  imageUrl: 'voiceEdit.cover',
  designPrompt: 'voiceEdit.designPrompt',
  script: 'voiceEdit.sampleVoiceScript',
  previewText: 'voiceEdit.sampleVoiceScript',
});

export async function saveDesignedVoice(form: VoiceForm, preview: VoiceDesignPreview, tell: Tell): Promise<TtsVoice> {
  if (form.cover) tell(i18n.t('voiceEdit.uploadingCover'));
  // Only the cover is uploaded, since a designed voice has no recording. Without a cover this
  // resolves to an empty object at once. The progress is ignored because the message above already
  // covers it.
  const files = await uploadVoiceFiles({ cover: form.cover, recording: null }, () => {});
  tell(i18n.t('voiceEdit.publishingVoice'));
  // The upload stays outside this function, so repeating the request doesn't send the cover again.
  const publish = async () => {
    const body = createVoicePublishBody(form, preview, files);
    const { data } = await api.post('tts/voices/publish-design', body, { timeoutMs: LONG_REQUEST_TIMEOUT_MS });
    count(data.userCounts);
    // The answer is either an object that contains the voice or the voice itself.
    return 'voice' in data ? data.voice : (data as TtsVoice);
  };
  // Changing an existing voice can be repeated without harm, but a new voice must be created only once.
  return form._id
    ? publish()
    : createRecordOnce(`voice ${preview.voiceId}`, publish, () => findPublished(preview.voiceId));
}

/**
 * Tells whether a preview has already become a voice, by looking for its ID among up to 20 voices
 * requested for the current user. Resolves to undefined if none matches.
 */
async function findPublished(voiceId: string) {
  const _userId = store.getState().auth.user?._id;
  const { data } = await api.get<{ data?: TtsVoice[] }>('tts/voices', { params: { _userId, pageSize: 20 } });
  return data.data?.find(({ inworldVoiceId }) => inworldVoiceId === voiceId);
}

export async function saveClonedVoice(
  form: VoiceForm,
  voice: TtsVoice | undefined,
  tell: Tell,
): Promise<GenerationJob> {
  // The upload must come first, because both the job data and the request body contain its
  // results. If it fails, no job is started.
  const files = await uploadVoiceFiles(form, tell);
  tell(i18n.t('voiceEdit.processingAudioMessage'));
  // The trimmed name replaces the one from the form, so it must follow the spread. The version is
  // undefined for a new voice.
  const about = { ...createVoiceJobData(form, 'clone', files), name: form.name.trim(), version: voice?.version };
  const job = await startJob('voiceClone', { body: createVoiceCloneBody(form, voice, files), about });
  count(job.userCounts);
  return job;
}
