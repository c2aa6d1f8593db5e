import { PERCENT_TO_DECIMAL } from '@/constants/money';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { priceOf } from '@/helpers/text/prices';
import type { LyricsRate } from '@/types/answers/songs';
import type { GenerationModel } from '@/types/media';

/** Limits and prices of music models. The form and the server both use them. */

export const SONG_TITLE_LIMIT = 200;
export const SONG_PROMPT_LIMIT = 2000;
export const SHORTEST_SONG_PROMPT = 10;
export const LYRICS_LIMIT = 3500;
/** Generated lyrics may be longer than lyrics that users type. */
export const LONGEST_LYRICS = 5000;
export const SONG_NOTE_LIMIT = 300;

/** Number of versions that a model generates for the price of one song. */
export const takesOf = (model: GenerationModel | null | undefined) => (model?.apiProvider === 'suno' ? 2 : 1);

export const canSing = (model: GenerationModel | null | undefined) => model?.supportsLyrics === true;

/** In credits. */
export const songPrice = (model: GenerationModel | null | undefined) => toCredits(priceOf(model, { kind: 'song' }));

/** In credits. */
export const lyricsPrice = ({ costPerGeneration, markupPercent = 0 }: LyricsRate) =>
  roundTo(toCredits(costPerGeneration * (1 + markupPercent / PERCENT_TO_DECIMAL)), 1);
