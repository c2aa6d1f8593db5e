/*
 * Holds the length limits for songs and derives from a model or a lyrics rate how many versions a
 * generation gives, whether it can sing and what it costs in credits.
 */
import { PERCENT_TO_DECIMAL } from '@/constants/money';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { priceOfModelUse } from '@/helpers/text/prices';
import type { LyricsRate } from '@/types/answers/songs';
import type { GenerationModel } from '@/types/media';

export const MAX_SONG_TITLE_CHARACTERS = 200;
export const MAX_SONG_PROMPT_CHARACTERS = 2000;
export const MIN_SONG_PROMPT_CHARACTERS = 10;
export const MAX_TYPED_LYRICS_CHARACTERS = 3500;
/** Generated lyrics may be longer than lyrics that users type. */
export const MAX_GENERATED_LYRICS_CHARACTERS = 5000;
export const MAX_SONG_NOTE_CHARACTERS = 300;

/**
 * A missing model counts as one version.
 */
export const songVersionsPerGeneration = (model: GenerationModel | null | undefined) =>
  model?.apiProvider === 'suno' ? 2 : 1;

/**
 * The strict comparison gives false for a missing model or an unset field.
 */
export const canModelSing = (model: GenerationModel | null | undefined) => model?.supportsLyrics === true;

export const songPriceInCredits = (model: GenerationModel | null | undefined) =>
  baseUnitsToCredits(priceOfModelUse(model, { kind: 'song' }));

/**
 * The markup is added in base units, and rounding comes last, after the conversion to credits.
 * Without a markup the factor is 1.
 */
export const lyricsPriceInCredits = ({ costPerGeneration, markupPercent = 0 }: LyricsRate) =>
  roundTo(baseUnitsToCredits(costPerGeneration * (1 + markupPercent / PERCENT_TO_DECIMAL)), 1);
