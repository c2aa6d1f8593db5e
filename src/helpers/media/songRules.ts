import { PERCENT_TO_DECIMAL } from '@/constants/money';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { priceOf } from '@/helpers/text/prices';
import type { LyricsRate } from '@/types/answers/songs';
import type { GenerationModel } from '@/types/media';

/** What the models for music can do, and what it costs: the form goes by it, and the server, too. */

export const SONG_TITLE_LIMIT = 200;
export const SONG_PROMPT_LIMIT = 2000;
export const SHORTEST_SONG_PROMPT = 10;
export const LYRICS_LIMIT = 3500;
/** Written lyrics may be longer than what people can type. */
export const LONGEST_LYRICS = 5000;
export const SONG_NOTE_LIMIT = 300;

/** How many versions of a song a model makes for its price. */
export const takesOf = (model: GenerationModel | null | undefined) => (model?.apiProvider === 'suno' ? 2 : 1);

/** Only some models sing. */
export const canSing = (model: GenerationModel | null | undefined) => model?.supportsLyrics === true;

/** In credits as they are shown. */
export const songPrice = (model: GenerationModel | null | undefined) => toCredits(priceOf(model, { kind: 'song' }));

/** In credits as they are shown. */
export const lyricsPrice = ({ costPerGeneration, markupPercent = 0 }: LyricsRate) =>
  roundTo(toCredits(costPerGeneration * (1 + markupPercent / PERCENT_TO_DECIMAL)), 1);
