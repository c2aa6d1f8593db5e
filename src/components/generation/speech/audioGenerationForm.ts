import {
  AUDIO_CONTROLS,
  type AudioGenerationControl,
  audioGenerationLimits,
  audioGenerationPrice,
  LONGEST_SCRIPT,
  playsScenes,
} from '@/helpers/media/audioGenerationRules';
import type { GenerationJob } from '@/types/generation';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';

/** A picture that speech is styled after, as it lies on the server. */
export interface StylePicture {
  tempPath: string;
  url: string;
}

/** What a script is spoken with, beside its words. */
export interface AudioGenerationForm {
  model: GenerationModel | null;
  /** In their order: the script names them by it. */
  voices: readonly TtsVoice[];
  picture: StylePicture | null;
  controls: Readonly<Record<AudioGenerationControl, number>>;
}

export const AUDIO_CONTROL_NAMES = Object.keys(AUDIO_CONTROLS) as AudioGenerationControl[];
const UNTURNED = { speechRate: 0, loudnessRate: 0, pitchRate: 0 };

export function firstAudioGeneration(
  models: readonly GenerationModel[],
  modelId?: string,
  voices: readonly TtsVoice[] = [],
) {
  const model = models.find(({ _id }) => _id === modelId) ?? models.find(one => one.default) ?? models[0] ?? null;
  return withAudioGenerationModel({ model, voices, picture: null, controls: UNTURNED }, model);
}

/** Another model keeps as many voices as it can speak with. */
export const withAudioGenerationModel = (
  form: AudioGenerationForm,
  model: GenerationModel | null,
): AudioGenerationForm => ({
  ...form,
  model,
  voices: form.voices.slice(0, audioGenerationLimits(model).voices),
});

export const hasRoom = ({ model, voices }: AudioGenerationForm) => voices.length < audioGenerationLimits(model).voices;

/** A model for one voice takes the new one instead. Either way, the voices decide the style, and no picture does. */
export function withVoice(form: AudioGenerationForm, voice: TtsVoice): AudioGenerationForm {
  const isKnown = form.voices.some(({ _id }) => _id === voice._id);
  const voices = !playsScenes(form.model) ? [voice] : isKnown || !hasRoom(form) ? form.voices : [...form.voices, voice];
  return { ...form, voices, picture: null };
}

export const withPicture = (form: AudioGenerationForm, picture: StylePicture | null): AudioGenerationForm => ({
  ...form,
  picture,
  voices: picture ? [] : form.voices,
});

/** What keeps a script from being spoken, if anything does: the key of its text. */
export function audioGenerationProblem({ model, voices }: AudioGenerationForm, script: string) {
  if (!model) return 'audioGen.error.noModel';
  if (!playsScenes(model) && !voices.length) return 'audioGen.error.noVoice';
  if (!script.trim()) return 'audioGen.error.noScript';
  return playsScenes(model) && script.length > audioGenerationLimits(model).letters
    ? 'audioGen.error.promptTooLong'
    : null;
}

export const isTooLong = (script: string) => script.length > LONGEST_SCRIPT;

/** In credits as they are shown. */
export const audioGenerationCost = ({ model }: AudioGenerationForm, script: string, example: string) =>
  audioGenerationPrice(model, script, example);

/** The request for speech, and what its job remembers of the form. */
export function audioGenerationRequest(
  { model, voices, picture, controls }: AudioGenerationForm,
  typedTitle: string,
  typed: string,
) {
  const [script, title] = [typed.trim(), typedTitle.trim()];
  const isScene = playsScenes(model);
  const ids = voices.map(({ _id }) => _id);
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
  const about = {
    prompt: script,
    title,
    modelId: model!._id,
    voices,
    picture,
    controls,
  } satisfies AudioGenerationMemory;
  return { body, about };
}

/** What speech was asked for with, as its job remembers it. */
export interface AudioGenerationMemory extends Partial<GenerationJob> {
  title?: string;
  voices?: readonly TtsVoice[];
  picture?: StylePicture | null;
  controls?: AudioGenerationForm['controls'];
}

/** Puts everything back at once. */
export const audioGenerationFormOf = (
  { modelId, voices, picture, controls }: AudioGenerationMemory,
  form: AudioGenerationForm,
  models: readonly GenerationModel[],
): AudioGenerationForm =>
  withAudioGenerationModel(
    {
      model: null,
      voices: voices?.length || picture ? (voices ?? []) : form.voices,
      picture: picture ?? null,
      controls: controls ?? form.controls,
    },
    models.find(({ _id }) => _id === modelId) ?? form.model,
  );
