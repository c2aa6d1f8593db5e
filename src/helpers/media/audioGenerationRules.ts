import { PERCENT_TO_DECIMAL } from '@/constants/money';
import type { GenerationModel } from '@/types/media';
import { countBytes } from '../text/bytes';
import { baseUnitsToCredits, roundTo } from '../text/decimal';

type Model = Pick<
  GenerationModel,
  'apiProvider' | 'outputCostPerSecond' | 'outputCostPerMByte' | 'markupPercent'
> | null;

/** Some models perform a scene with several speakers; the others read the text as it is. */
export const isMultiSpeakerAudioModel = (model: Model | undefined) => model?.apiProvider === 'byteplus';

const PLAYED = { voices: 3, letters: 2048 };
const READ = { voices: 1, letters: 5000 };
export const MAX_SPOKEN_SCRIPT_CHARACTERS = READ.letters;
export const MAX_AUDIO_TITLE_CHARACTERS = 200;
export const MAX_SCRIPT_PROMPT_CHARACTERS = 500;

export const getAudioGenerationLimits = (model: Model | undefined) => (isMultiSpeakerAudioModel(model) ? PLAYED : READ);

export const VOICE_CONTROL_RANGES = {
  speechRate: { min: -50, max: 100 },
  loudnessRate: { min: -50, max: 100 },
  pitchRate: { min: -12, max: 12 },
} as const;
export type VoiceControlName = keyof typeof VOICE_CONTROL_RANGES;

const LETTERS_A_SECOND = 12;
/** Speech with pauses takes 1.5 times as long as the words alone. */
const PAUSES = 1.5;
const SECONDS = { least: 15, most: 120 };
const MILLION = 1_000_000;

const withMarkup = (model: Model, baseUnits: number) =>
  roundTo(baseUnitsToCredits(baseUnits * (1 + (model?.markupPercent ?? 0) / PERCENT_TO_DECIMAL)), 2);

/** While the script is empty, the price of the text `example` is shown. */
export function getAudioGenerationPrice(model: Model, script: string, example = '') {
  if (!model) return 0;
  if (!isMultiSpeakerAudioModel(model))
    return withMarkup(model, (countBytes(script.trim() || example) / MILLION) * (model.outputCostPerMByte ?? 0));
  const seconds = Math.ceil((script.trim().length / LETTERS_A_SECOND) * PAUSES);
  const billed = Math.min(SECONDS.most, Math.max(SECONDS.least, seconds));
  return withMarkup(model, billed * (model.outputCostPerSecond ?? 0));
}

/** Price for comparing models: per minute of a scene, or per million bytes of text. */
export const getAudioGenerationUnitPrice = (model: Model) =>
  withMarkup(
    model,
    isMultiSpeakerAudioModel(model) ? 60 * (model?.outputCostPerSecond ?? 0) : (model?.outputCostPerMByte ?? 0),
  );

export const getDefaultAudioTitle = (title: string, voice: { name?: string } | undefined, script: string) =>
  title.trim() || voice?.name || script.trim().slice(0, 40).replace(/\s+/g, ' ').trim();

/** Price of generating a script, in base units (1 is 100 credits). */
export const SCRIPT_GENERATION_PRICE = 0.005;
