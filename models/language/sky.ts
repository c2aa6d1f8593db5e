import { keepVisibleNarration } from './narrationText';

const SKIES: readonly (readonly [string, RegExp])[] = [
  ['night', /\b(?:night|midnight|moonlight|moonlit|moon|stars)\b/i],
  ['dawn', /\b(?:dawn|sunrise|daybreak|in the morning|early morning)\b/i],
  ['dusk', /\b(?:dusk|sunset|twilight|evening)\b/i],
  ['day', /\b(?:noon|midday|afternoon|sunlight|sunshine|daylight)\b/i],
];
const WEATHERS: readonly (readonly [string, RegExp])[] = [
  ['snow', /\b(?:snow(?:s|ing|flakes?)?|blizzard)\b(?! (?:on|against|outside))/i],
  ['rain', /\b(?:rain(?:s|ing|y)?|drizzle|downpour|thunderstorm)\b(?! (?:on|against|outside))/i],
  ['fog', /\b(?:fog|mist)\b/i],
];

/** Finds time of day and weather in a text, and returns them as words for an image prompt, such as "night. rain". */
export function findTimeAndWeather(text: string): string {
  const told = keepVisibleNarration(text);
  const found = [SKIES, WEATHERS].map(table => table.find(([, words]) => words.test(told))?.[0]);
  return found.filter(Boolean).join('. ');
}
