import {
  LONGEST_SCRIPT,
  playsScenes,
  RECITAL_CONTROLS,
  type RecitalControl,
  recitalLimits,
  recitalPrice,
} from '@/helpers/media/recitalRules';
import type { GenerationJob } from '@/types/generation';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';

/** A picture that speech is styled after, as it lies on the server. */
export interface StylePicture {
  tempPath: string;
  url: string;
}

/** What a script is spoken with, beside its words. */
export interface RecitalForm {
  model: GenerationModel | null;
  /** In their order: the script names them by it. */
  voices: readonly TtsVoice[];
  picture: StylePicture | null;
  controls: Readonly<Record<RecitalControl, number>>;
}

export const RECITAL_CONTROL_NAMES = Object.keys(RECITAL_CONTROLS) as RecitalControl[];
const UNTURNED = { speechRate: 0, loudnessRate: 0, pitchRate: 0 };

export function firstRecital(models: readonly GenerationModel[], modelId?: string, voices: readonly TtsVoice[] = []) {
  const model = models.find(({ _id }) => _id === modelId) ?? models.find(one => one.default) ?? models[0] ?? null;
  return withRecitalModel({ model, voices, picture: null, controls: UNTURNED }, model);
}

/** Another model keeps as many voices as it can speak with. */
export const withRecitalModel = (form: RecitalForm, model: GenerationModel | null): RecitalForm => ({
  ...form,
  model,
  voices: form.voices.slice(0, recitalLimits(model).voices),
});

export const hasRoom = ({ model, voices }: RecitalForm) => voices.length < recitalLimits(model).voices;

/** A model for one voice takes the new one instead. Either way, the voices decide the style, and no picture does. */
export function withVoice(form: RecitalForm, voice: TtsVoice): RecitalForm {
  const isKnown = form.voices.some(({ _id }) => _id === voice._id);
  const voices = !playsScenes(form.model) ? [voice] : isKnown || !hasRoom(form) ? form.voices : [...form.voices, voice];
  return { ...form, voices, picture: null };
}

export const withPicture = (form: RecitalForm, picture: StylePicture | null): RecitalForm => ({
  ...form,
  picture,
  voices: picture ? [] : form.voices,
});

/** What keeps a script from being spoken, if anything does: the key of its text. */
export function recitalProblem({ model, voices }: RecitalForm, script: string) {
  if (!model) return 'audioGen.error.noModel';
  if (!playsScenes(model) && !voices.length) return 'audioGen.error.noVoice';
  if (!script.trim()) return 'audioGen.error.noScript';
  return playsScenes(model) && script.length > recitalLimits(model).letters ? 'audioGen.error.promptTooLong' : null;
}

export const isTooLong = (script: string) => script.length > LONGEST_SCRIPT;

/** In credits as they are shown. */
export const recitalCost = ({ model }: RecitalForm, script: string, example: string) =>
  recitalPrice(model, script, example);

/** The request for speech, and what its job remembers of the form. */
export function recitalRequest({ model, voices, picture, controls }: RecitalForm, typedTitle: string, typed: string) {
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
  const about = { prompt: script, title, modelId: model!._id, voices, picture, controls } satisfies RecitalMemory;
  return { body, about };
}

/** What speech was asked for with, as its job remembers it. */
export interface RecitalMemory extends Partial<GenerationJob> {
  title?: string;
  voices?: readonly TtsVoice[];
  picture?: StylePicture | null;
  controls?: RecitalForm['controls'];
}

/** Puts everything back at once. */
export const recitalFormOf = (
  { modelId, voices, picture, controls }: RecitalMemory,
  form: RecitalForm,
  models: readonly GenerationModel[],
): RecitalForm =>
  withRecitalModel(
    {
      model: null,
      voices: voices?.length || picture ? (voices ?? []) : form.voices,
      picture: picture ?? null,
      controls: controls ?? form.controls,
    },
    models.find(({ _id }) => _id === modelId) ?? form.model,
  );
