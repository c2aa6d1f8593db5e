import { PERCENT_TO_DECIMAL } from '@/constants/money';
import type { GenerationModel } from '@/types/media';
import { bytesIn } from '../text/bytes';
import { roundTo, toCredits } from '../text/decimal';

/** What the models for speech make of a script, and what it costs: the form goes by it, and the server, too. */

type Model = Pick<
  GenerationModel,
  'apiProvider' | 'outputCostPerSecond' | 'outputCostPerMByte' | 'markupPercent'
> | null;

/** Some models play a whole scene: the script says who speaks, and how. The others read out what stands there. */
export const playsScenes = (model: Model | undefined) => model?.apiProvider === 'byteplus';

const PLAYED = { voices: 3, letters: 2048 };
const READ = { voices: 1, letters: 5000 };
export const LONGEST_SCRIPT = READ.letters;
export const LONGEST_AUDIO_TITLE = 200;
export const LONGEST_SCRIPT_WISH = 500;

export const audioGenerationLimits = (model: Model | undefined) => (playsScenes(model) ? PLAYED : READ);

/** How far the voices of a scene can be turned, by what the server calls it. */
export const AUDIO_CONTROLS = {
  speechRate: { min: -50, max: 100 },
  loudnessRate: { min: -50, max: 100 },
  pitchRate: { min: -12, max: 12 },
} as const;
export type AudioGenerationControl = keyof typeof AUDIO_CONTROLS;

const LETTERS_A_SECOND = 12;
/** Speech with its pauses takes longer than its letters. */
const PAUSES = 1.5;
const SECONDS = { least: 15, most: 120 };
const MILLION = 1_000_000;

const withMarkup = (model: Model, baseUnits: number) =>
  roundTo(toCredits(baseUnits * (1 + (model?.markupPercent ?? 0) / PERCENT_TO_DECIMAL)), 2);

/** A spoken script, in credits as they are shown. While there is none yet, `example` stands for it. */
export function audioGenerationPrice(model: Model, script: string, example = '') {
  if (!model) return 0;
  if (!playsScenes(model))
    return withMarkup(model, (bytesIn(script.trim() || example) / MILLION) * (model.outputCostPerMByte ?? 0));
  const seconds = Math.ceil((script.trim().length / LETTERS_A_SECOND) * PAUSES);
  const billed = Math.min(SECONDS.most, Math.max(SECONDS.least, seconds));
  return withMarkup(model, billed * (model.outputCostPerSecond ?? 0));
}

/** What models are compared by: a minute of a scene, or a million bytes that are read out. */
export const audioGenerationRate = (model: Model) =>
  withMarkup(model, playsScenes(model) ? 60 * (model?.outputCostPerSecond ?? 0) : (model?.outputCostPerMByte ?? 0));

/** A recital without a title is called by its first voice, or by how its script begins. */
export const audioGenerationTitle = (title: string, voice: { name?: string } | undefined, script: string) =>
  title.trim() || voice?.name || script.trim().slice(0, 40).replace(/\s+/g, ' ').trim();

/** A script that is written for a scene, in base units. */
export const SCRIPT_PRICE = 0.005;
