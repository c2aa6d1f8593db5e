import { i18n } from '@/config/i18n';
import { table } from '@/constants/table';
import { api } from '@/helpers/net/api';
import { createOnce } from '@/helpers/net/retries';
import { LONG_TIMEOUT_MS } from '@/helpers/net/transport';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { updateUserCounts } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/ask';
import { isWaiting } from '@/services/generation/createJobs';
import { startJob } from '@/services/generation/jobs';
import { mergeWithServer } from '@/services/writing/mergeWithServer';
import type { GenerationJob } from '@/types/generation';
import type { UserProfile } from '@/types/user';
import type { TtsVoice, VoiceDesignPreview, VoiceForm } from '@/types/voice';
import { sendVoiceFiles } from './voiceFiles';
import { aboutVoice, cloneBody, designBody, formOf, madePreviews, publishBody } from './voiceForm';

type Tell = (message: string) => void;

const count = (userCounts: unknown) => {
  if (userCounts) store.dispatch(updateUserCounts(userCounts as Partial<UserProfile>));
};

/** Has previews made from a description. They wait in their job until one of them is chosen. */
export async function designVoice(form: VoiceForm) {
  const job = await startJob('voiceDesign', { body: designBody(form), about: aboutVoice(form, 'design') });
  if (!isWaiting(job)) return;
  count(job.userCounts);
  const { length } = madePreviews(job);
  const cost = roundTo(toCredits(Number(job.cost) || 0), 2);
  if (cost) showMessage(i18n.t('voiceEdit.previewsGenerated', { count: length, cost }));
}

export const readVoice = async (id: string): Promise<TtsVoice> => (await api.get<TtsVoice>(`tts/voices/id/${id}`)).data;

/** A form over its voice as the server has it by now; nothing when what another device has saved is to stay. */
export async function renewedForm(form: VoiceForm, opened: Partial<VoiceForm>): Promise<VoiceForm | undefined> {
  if (!form._id) return form;
  const voice = await readVoice(form._id);
  const versions = { before: opened as VoiceForm, theirs: formOf(voice), mine: form };
  return mergeWithServer(versions, { nameOf: name => i18n.t(NAMES[name] ?? 'voiceEdit.preview') });
}

/** What the editor calls the fields that the server may have otherwise by now. */
const NAMES: Readonly<Record<string, string>> = table({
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

/** Makes a preview somebody's voice, or the new sound of one that they have. */
export async function publishVoice(form: VoiceForm, preview: VoiceDesignPreview, tell: Tell): Promise<TtsVoice> {
  if (form.cover) tell(i18n.t('voiceEdit.uploadingCover'));
  const files = await sendVoiceFiles({ cover: form.cover, recording: null }, () => {});
  tell(i18n.t('voiceEdit.publishingVoice'));
  const publish = async () => {
    const body = publishBody(form, preview, files);
    const { data } = await api.post('tts/voices/publish-design', body, { timeoutMs: LONG_TIMEOUT_MS });
    count(data.userCounts);
    return 'voice' in data ? data.voice : (data as TtsVoice);
  };
  // A changed voice is only changed once more.
  return form._id ? publish() : createOnce(`voice ${preview.voiceId}`, publish, () => findPublished(preview.voiceId));
}

async function findPublished(voiceId: string) {
  const _userId = store.getState().auth.user?._id;
  const { data } = await api.get<{ data?: TtsVoice[] }>('tts/voices', { params: { _userId, pageSize: 20 } });
  return data.data?.find(({ inworldVoiceId }) => inworldVoiceId === voiceId);
}

/** Has a voice made after a recording, or saves one that was. Answers how its job has ended. */
export async function cloneVoice(form: VoiceForm, voice: TtsVoice | undefined, tell: Tell): Promise<GenerationJob> {
  const files = await sendVoiceFiles(form, tell);
  tell(i18n.t('voiceEdit.processingAudioMessage'));
  const about = { ...aboutVoice(form, 'clone', files), name: form.name.trim(), version: voice?.version };
  const job = await startJob('voiceClone', { body: cloneBody(form, voice, files), about });
  count(job.userCounts);
  return job;
}
