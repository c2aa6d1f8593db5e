/*
 * Holds the rules of the voice form: its defaults, its checks, and the conversions between form,
 * stored voice, generation job and request body. These are plain functions without requests or
 * shared state. Data flow into the form from a voice or a job, and out of it into request bodies
 * and job data. Copying goes mostly through one helper that skips missing values, so defaults and
 * existing values survive. The checks return a translation key for the first problem, or null.
 */
import { BYTES_PER_MB } from '@/constants/media';
import {
  MAX_RECORDING_SECONDS,
  MAX_VOICE_DESCRIPTION_CHARACTERS,
  MAX_VOICE_RECORDING_MB,
  MIN_RECORDING_SECONDS,
  MIN_VOICE_DESCRIPTION_CHARACTERS,
} from '@/constants/voices';
import { findSpeakerGenderAndAge } from '@/helpers/media/describedVoice';
import { roundTo } from '@/helpers/text/decimal';
import type { GenerationJob } from '@/types/generation';
import type { TtsVoice, VoiceDesignPreview, VoiceForm } from '@/types/voice';
import type { UploadedVoiceFiles } from './voiceFiles';

/** "design" creates a voice from a description, "clone" from a recording. */
export type VoiceCreationMode = 'design' | 'clone';

/**
 * All types other than "design" count as clones, including "fixed" and a missing type.
 */
export const getCreationModeOfVoice = ({ type }: Pick<TtsVoice, 'type'>): VoiceCreationMode =>
  type === 'design' ? 'design' : 'clone';

export const MAX_VOICE_PREVIEWS = 3;

/**
 * Only the first part of the language code is kept, so "pt-BR" becomes "pt". An empty code becomes
 * "en".
 */
export const createEmptyVoiceForm = (language: string): VoiceForm => ({
  name: '',
  description: '',
  gender: 'female',
  ageGroup: 'young-adult',
  visibility: 'private',
  supportedLanguageCodes: [language.split('-')[0] || 'en'],
  imageUrl: null,
  cover: null,
  designPrompt: '',
  previewText: '',
  numberOfSamples: MAX_VOICE_PREVIEWS,
  chosenId: null,
  recording: null,
  script: '',
});

/**
 * Translates the ages found in a description into the age groups of the form. Children and young
 * people share one group.
 */
const GROUPS = {
  child: 'young',
  young: 'young',
  adult: 'young-adult',
  middle: 'middle-age',
  senior: 'senior',
} as const;

/**
 * Returns only the changes to the form. A gender or age group that still equals what the previous
 * description gave is regarded as automatic and follows the new text; one that differs was chosen
 * by the user and is left out. Example: after "An old fisherman" the form has "male" and "senior".
 * If the user picks "female" and then writes "A middle-aged man", only the age group changes.
 */
export function applyVoiceDescription(form: VoiceForm, designPrompt: string): Partial<VoiceForm> {
  const { gender, ageGroup } = createEmptyVoiceForm('en');
  // What the text doesn't mention gets the default of the empty form, the same for both texts, so
  // the comparison below also works for an empty description.
  const told = (text: string) => {
    const speaker = findSpeakerGenderAndAge(text);
    return { gender: speaker.gender ?? gender, ageGroup: speaker.age ? GROUPS[speaker.age] : ageGroup };
  };
  const [before, now] = [told(form.designPrompt), told(designPrompt)];
  return {
    designPrompt,
    ...(form.gender === before.gender && { gender: now.gender }),
    ...(form.ageGroup === before.ageGroup && { ageGroup: now.ageGroup }),
  };
}

/**
 * The fields that have the same name in a form, a voice and a job. A name added here is copied
 * when a voice is opened and when a job is stored or restored, but the request bodies list their
 * fields separately.
 */
const SHARED_FIELDS = [
  'name',
  'description',
  'gender',
  'ageGroup',
  'visibility',
  'supportedLanguageCodes',
  'imageUrl',
  'designPrompt',
  'previewText',
] as const;

/**
 * The order matters: the defaults come first, then the values that the voice has, then the fields
 * that are stored under other names in a voice.
 */
export const voiceToForm = (voice: TtsVoice): VoiceForm => ({
  ...createEmptyVoiceForm('en'),
  ...given(voice, ['_id', ...SHARED_FIELDS]),
  chosenId: getCurrentVoicePreview(voice)?.voiceId ?? null,
  script: voice.samples?.[0]?.transcription ?? '',
});

/**
 * Values that the job has replace those in the form, even if they are empty strings. The form's
 * own ID is kept, so restoring a job can't redirect the changes to another voice.
 */
export const fillVoiceFormFromJob = (job: GenerationJob, form: VoiceForm): VoiceForm => ({
  ...form,
  ...given(job as Partial<VoiceForm>, FIELDS_STORED_WITH_JOB),
  _id: form._id,
});

/** Local files are not included, because they can't be stored. */
const FIELDS_STORED_WITH_JOB = [...SHARED_FIELDS, 'numberOfSamples', 'script'] as const;

/**
 * Copies the named members except undefined and null ones. Empty strings, 0 and false are kept.
 * Leaving the others out, instead of copying them, keeps them from overwriting a value when the
 * result is spread over another object.
 */
function given<Members extends object>(source: Members, names: readonly (keyof Members)[]) {
  const known = names.filter(name => source[name] !== undefined && source[name] !== null);
  return Object.fromEntries(known.map(name => [name, source[name]])) as Partial<VoiceForm>;
}

/**
 * Presents the sound of a saved design voice as a preview, so that it can be offered next to new
 * ones. Undefined for other types, or if the sample or the ID is missing.
 */
export function getCurrentVoicePreview({
  type,
  samples = [],
  inworldVoiceId,
}: TtsVoice): VoiceDesignPreview | undefined {
  const [sample] = samples;
  return type === 'design' && sample && inworldVoiceId
    ? { voiceId: inworldVoiceId, audioUrl: sample.voiceUrl }
    : undefined;
}

export const listVoicePreviewsOfJob = ({ previews }: GenerationJob) =>
  (previews as VoiceDesignPreview[] | undefined) ?? [];

/**
 * The stored voice comes first, and generated previews with its ID are left out. Without a stored
 * voice all generated previews are kept, in the order of the jobs.
 */
export const listVoicePreviews = (
  voice: TtsVoice | undefined,
  jobs: readonly GenerationJob[],
): VoiceDesignPreview[] => {
  const own = voice && getCurrentVoicePreview(voice);
  const made = jobs.flatMap(listVoicePreviewsOfJob);
  return [...(own ? [own] : []), ...made.filter(({ voiceId }) => voiceId !== own?.voiceId)];
};

/** The description must be in English, so only ASCII characters and line breaks are allowed. */
const ENGLISH = /^[\x20-\x7e\n\r\t]*$/;

/**
 * The length is checked before the characters, so a short text with an accent is reported as too
 * short.
 */
export function findVoiceDesignProblem({ designPrompt, previewText }: VoiceForm) {
  if (designPrompt.length < MIN_VOICE_DESCRIPTION_CHARACTERS) return 'voiceEdit.designPromptMinLength';
  if (designPrompt.length > MAX_VOICE_DESCRIPTION_CHARACTERS) return 'voiceEdit.designPromptMaxLength';
  if (!ENGLISH.test(designPrompt)) return 'voiceEdit.designPromptEnglishOnly';
  return previewText.trim().length < MIN_VOICE_DESCRIPTION_CHARACTERS ? 'voiceEdit.previewTextMinLength' : null;
}

/** `seconds` is 0 until a player has loaded the recording. */
export function formatRecordingInfo(size = 0, seconds = 0) {
  // The limits are compared with the rounded numbers, so the verdict agrees with the numbers
  // returned. A length of 0 passes, because it can't be judged yet.
  const [megabytes, length] = [roundTo(size / BYTES_PER_MB, 2), roundTo(seconds, 2)];
  return {
    megabytes,
    length,
    isLight: megabytes < MAX_VOICE_RECORDING_MB,
    isLong: !length || (length >= MIN_RECORDING_SECONDS && length <= MAX_RECORDING_SECONDS),
  };
}

export function findVoiceCloneProblem(form: VoiceForm, voice: TtsVoice | undefined, seconds: number) {
  const { name, recording } = form;
  if (!name.trim()) return 'voiceEdit.nameRequired';
  // A new recording is optional if the voice has stored references or is of the type "fixed". Size
  // and length are not checked then.
  if (!recording) return voice?.references || voice?.type === 'fixed' ? null : 'voiceEdit.noRecording';
  const { isLight, isLong } = formatRecordingInfo(recording.size, seconds);
  if (!isLight) return 'voiceEdit.recordingTooLarge';
  return isLong ? null : 'voiceEdit.recordingLength';
}

/**
 * Fields without a value are left out of the request.
 */
export const createVoiceDesignBody = (form: VoiceForm) =>
  given(form, ['designPrompt', 'previewText', 'numberOfSamples', 'supportedLanguageCodes']);

/**
 * The ID is left out, not sent as undefined, if the voice is new.
 */
const detailsOf = ({ _id, name, description, gender, ageGroup, visibility, supportedLanguageCodes }: VoiceForm) => ({
  ...(_id && { _id }),
  name: name.trim(),
  description,
  gender,
  ageGroup,
  visibility,
  supportedLanguageCodes,
});

/**
 * The voice is identified by the chosen preview, whose ID and sound are sent along with the texts
 * it was made from.
 */
export const createVoicePublishBody = (
  form: VoiceForm,
  { voiceId, audioUrl }: VoiceDesignPreview,
  files: UploadedVoiceFiles,
) => ({
  ...detailsOf(form),
  selectedVoiceId: voiceId,
  selectedAudioUrl: audioUrl,
  designPrompt: form.designPrompt,
  previewText: form.previewText,
  ...coverOf(form, files),
});

/** The complete voice with the changes, because the server replaces the whole record. */
export const createVoiceCloneBody = (form: VoiceForm, voice: TtsVoice | undefined, files: UploadedVoiceFiles) => ({
  ...voice,
  ...detailsOf(form),
  samples: withScript(voice?.samples, form.script),
  ...coverOf(form, files),
  ...(files.tempAudioPath && { audioUrl: files.audioUrl, tempAudioPath: files.tempAudioPath }),
});

/**
 * Changes the transcription of the first sample and keeps its other members and the remaining
 * samples. With neither a sample nor a script the list stays empty. A script without a sample
 * creates an entry that has just the transcription.
 */
const withScript = (
  [first, ...rest]: Partial<NonNullable<TtsVoice['samples']>[number]>[] = [],
  transcription: string,
) => (first || transcription ? [{ ...first, transcription }, ...rest] : []);

/**
 * A new upload takes the place of the old address, so the two are never sent together.
 */
const coverOf = ({ imageUrl }: VoiceForm, { coverUrl, tempCoverPath }: UploadedVoiceFiles) =>
  tempCoverPath ? { coverUrl, tempCoverPath } : { imageUrl };

/**
 * The uploaded cover comes after the form fields, because it must replace the old image address.
 * The result can be read back by fillVoiceFormFromJob.
 */
export const createVoiceJobData = (
  form: VoiceForm,
  mode: VoiceCreationMode,
  files: UploadedVoiceFiles = {},
): Partial<GenerationJob> => ({
  ...given(form, ['_id', ...FIELDS_STORED_WITH_JOB]),
  ...(files.coverUrl && { imageUrl: files.coverUrl }),
  voiceMode: mode,
});
