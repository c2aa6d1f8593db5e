/*
 * Turns the setting of a take into the place, hour and weather it names, by looking for words in
 * lists; a place already worked out is handed back untouched.
 */
import type { Hour, Weather, Where } from '../sets/set';
import type { Take } from './take';

/** Where a take is, for whoever draws the place: "castle, night, rain" where nobody has told more. */
export function whereOf({ setting, place, isNight, where, cast }: Take, seed: number): Where {
  if (where) return where;
  const [first = ''] = setting.split(',');
  // Only the words before the first comma can name a place, and not if they tell an hour or
  // weather: "night, castle" leaves it undefined.
  return {
    place: place || (wordIn<Hour>(HOURS, first) || wordIn<Weather>(WEATHERS, first) ? undefined : first) || undefined,
    told: setting,
    hour: isNight ? 'night' : wordIn<Hour>(HOURS, setting),
    weather: wordIn<Weather>(WEATHERS, setting),
    company: cast.map(({ noun }) => noun),
    seed,
  };
}

const HOURS: readonly [RegExp, Hour][] = [
  [/\b(?:night|midnight|moonl\w+|stars|starry)\b/, 'night'],
  [/\b(?:dusk|sunset|evening|twilight|golden hour)\b/, 'dusk'],
  [/\b(?:dawn|sunrise|daybreak)\b/, 'dawn'],
  [/\b(?:day|noon|morning|afternoon|sunny|daylight)\b/, 'day'],
];
const WEATHERS: readonly [RegExp, Weather][] = [
  [/\b(?:storm\w*|thunder\w*|lightning|hurricane)\b/, 'storm'],
  [/\b(?:rain\w*|downpour|drizzle)\b/, 'rain'],
  [/\b(?:snow\w*|blizzard)\b/, 'snow'],
  [/\b(?:fog\w*|mist\w*)\b/, 'fog'],
  [/\b(?:wind\w*|gale)\b/, 'wind'],
];
/**
 * The order of the list decides, not that of the text: "rain and thunder" is a storm.
 */
const wordIn = <T extends string>(words: readonly [RegExp, T][], text: string) =>
  words.find(([said]) => said.test(text))?.[1];
