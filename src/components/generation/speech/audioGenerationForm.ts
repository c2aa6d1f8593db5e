/*
 * Holds the rules for the speech form as functions that return a new form instead of changing the
 * given one. Changes of model, voice and picture go through them, which keeps the voices within
 * the model's limit and prevents a voice and a style picture from being set together. Before
 * generating, `findAudioGenerationProblem` has to return null; `buildAudioGenerationRequest` then
 * splits the form into the request and the settings to remember, and `restoreAudioGenerationForm`
 * turns the latter back into a form.
 */
import {
  getAudioGenerationLimits,
  getAudioGenerationPrice,
  isMultiSpeakerAudioModel,
  MAX_SPOKEN_SCRIPT_CHARACTERS,
  VOICE_CONTROL_RANGES,
  type VoiceControlName,
} from '@/helpers/media/audioGenerationRules';
import type { GenerationJob } from '@/types/generation';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';

/** An uploaded picture that describes the style of the speech. */
export interface SpeechStylePicture {
  /**
   * Sent with the request, while `url` is used for showing the picture.
   */
  tempPath: string;
  url: string;
}

export interface AudioGenerationForm {
  model: GenerationModel | null;
  /** The script refers to the voices by their order. */
  voices: readonly TtsVoice[];
  picture: SpeechStylePicture | null;
  controls: Readonly<Record<VoiceControlName, number>>;
}

export const VOICE_CONTROL_NAMES = Object.keys(VOICE_CONTROL_RANGES) as VoiceControlName[];
/**
 * The starting value of the controls. Initial forms share this object, so a change has to copy it.
 */
const UNTURNED = { speechRate: 0, loudnessRate: 0, pitchRate: 0 };

export function createInitialAudioGenerationForm(
  models: readonly GenerationModel[],
  modelId?: string,
  voices: readonly TtsVoice[] = [],
) {
  // Tries the requested model, then the default one, then the first in the list. An empty list
  // gives null, which `findAudioGenerationProblem` reports.
  const model = models.find(({ _id }) => _id === modelId) ?? models.find(one => one.default) ?? models[0] ?? null;
  // Goes through the model change so that the given voices are cut to the limit: three voices with
  // a one-voice model become one.
  return changeAudioGenerationModel({ model, voices, picture: null, controls: UNTURNED }, model);
}

/**
 * Voices are dropped from the end and don't return when the earlier model is chosen again. Picture
 * and controls stay in the form even if the new model isn't sent them.
 */
export const changeAudioGenerationModel = (
  form: AudioGenerationForm,
  model: GenerationModel | null,
): AudioGenerationForm => ({
  ...form,
  model,
  voices: form.voices.slice(0, getAudioGenerationLimits(model).voices),
});

export const canAddVoice = ({ model, voices }: AudioGenerationForm) =>
  voices.length < getAudioGenerationLimits(model).voices;

/** The style picture is removed, because a request can't contain both a voice and a style picture. */
export function addVoiceToForm(form: AudioGenerationForm, voice: TtsVoice): AudioGenerationForm {
  const isKnown = form.voices.some(({ _id }) => _id === voice._id);
  // One voice replaces the old one for a reading. In a scene, a known voice or a full list leaves
  // the voices unchanged.
  const voices = !isMultiSpeakerAudioModel(form.model)
    ? [voice]
    : isKnown || !canAddVoice(form)
      ? form.voices
      : [...form.voices, voice];
  return { ...form, voices, picture: null };
}

/**
 * Setting a picture empties the voices; removing it with null leaves them alone.
 */
export const changeSpeechStylePicture = (
  form: AudioGenerationForm,
  picture: SpeechStylePicture | null,
): AudioGenerationForm => ({
  ...form,
  picture,
  voices: picture ? [] : form.voices,
});

/** Translation key of the reason why speech can't be generated, if any. */
export function findAudioGenerationProblem({ model, voices }: AudioGenerationForm, script: string) {
  // The checks run from the model to the script, and the first problem is the one reported. The
  // later checks rely on the model being there.
  if (!model) return 'audioGen.error.noModel';
  if (!isMultiSpeakerAudioModel(model) && !voices.length) return 'audioGen.error.noVoice';
  if (!script.trim()) return 'audioGen.error.noScript';
  return isMultiSpeakerAudioModel(model) && script.length > getAudioGenerationLimits(model).letters
    ? 'audioGen.error.promptTooLong'
    : null;
}

/**
 * Applies to both kinds of model and disables the generate button. It is separate from the shorter
 * limit for scenes above.
 */
export const isScriptTooLong = (script: string) => script.length > MAX_SPOKEN_SCRIPT_CHARACTERS;

/** The price is in credits. */
export const computeAudioGenerationCost = ({ model }: AudioGenerationForm, script: string, example: string) =>
  getAudioGenerationPrice(model, script, example);

/** `body` is sent to the server; `about` contains the settings that are stored with the job. */
export function buildAudioGenerationRequest(
  { model, voices, picture, controls }: AudioGenerationForm,
  typedTitle: string,
  typed: string,
) {
  const [script, title] = [typed.trim(), typedTitle.trim()];
  const isScene = isMultiSpeakerAudioModel(model);
  const ids = voices.map(({ _id }) => _id);
  // Requires a form without problems: the model must be set, and a reading must have a voice for
  // `ids[0]`. Empty titles, voice lists and pictures are left out of the body.
  const body = {
    _ttsModelId: model!._id,
    script,
    ...(title && { title }),
    ...(isScene
      ? {
          ...(ids.length && { _ttsVoiceIds: ids }),
          ...(picture && { tempImagePath: picture.tempPath }),
          audioConfig: controls,
        }
      : { _ttsVoiceId: ids[0] }),
  };
  // Remembers everything, including the picture and controls that a reading doesn't send. Voices
  // are kept whole, so that names and pictures can be shown later without loading them.
  const about = {
    prompt: script,
    title,
    modelId: model!._id,
    voices,
    picture,
    controls,
  } satisfies StoredAudioGenerationSettings;
  return { body, about };
}

/**
 * Everything is optional, so readers of a stored job need a fallback for each setting.
 */
export interface StoredAudioGenerationSettings extends Partial<GenerationJob> {
  title?: string;
  voices?: readonly TtsVoice[];
  picture?: SpeechStylePicture | null;
  controls?: AudioGenerationForm['controls'];
}

/**
 * Voices and picture are restored as a pair. A job with a picture and no voices gives an empty
 * list, because keeping the current voices would combine both. If the job has neither, the current
 * voices stay. An unknown model id keeps the current model, and the voices are cut to its limit at
 * the end.
 */
export const restoreAudioGenerationForm = (
  { modelId, voices, picture, controls }: StoredAudioGenerationSettings,
  form: AudioGenerationForm,
  models: readonly GenerationModel[],
): AudioGenerationForm =>
  changeAudioGenerationModel(
    {
      model: null,
      voices: voices?.length || picture ? (voices ?? []) : form.voices,
      picture: picture ?? null,
      controls: controls ?? form.controls,
    },
    models.find(({ _id }) => _id === modelId) ?? form.model,
  );
