/*
 * Completes a short prompt with a few stock phrases. The prompt is read for a place and an hour,
 * and only the missing ones are added, while light and view are added regardless. A hash of the
 * prompt makes the choices, so no random number is involved.
 */
import { read } from './reading';
import { hashPrompt } from './reading/sketch';

const lights = [
  'soft light from one side',
  'warm light that falls from above',
  'a bright edge of light around everything',
];
const views = ['seen from close by', 'with a wide view behind', 'clear shapes and deep colours'];
const hours = [
  'at dusk, under a sky of orange and violet',
  'at dawn, in pale colours',
  'on a bright day',
  'at night, under many stars',
];
const places = ['in a forest', 'by the sea', 'before far mountains', 'in a quiet village', 'in an old library'];

/**
 * A place or hour named after this point isn't noticed, so another one may be added; the hash
 * below still covers the whole prompt.
 */
const MAX_SEARCHED_CHARACTERS = 500;

export function enhancePrompt(prompt: string) {
  const { place, hour } = read(prompt.slice(0, MAX_SEARCHED_CHARACTERS));
  const seed = hashPrompt(prompt);
  // Each list uses a different shift, so the choices don't move in step. With a seed of 100, the
  // hours get 100 >> 3 = 12 and 12 % 4 = 0, "at dusk", and the lights get 100 >> 6 = 1, "warm
  // light".
  const pick = (list: string[], turn: number) => list[(seed >> turn) % list.length]!;
  // A place or hour that was found leaves `false` here, which the filter drops, so two to four
  // phrases are normally joined.
  const more = [!place && pick(places, 0), !hour && pick(hours, 3), pick(lights, 6), pick(views, 9)].filter(Boolean);
  // Trailing spaces and punctuation go first, so "a cat. " continues as "a cat, ". The lookbehind
  // lets a match start only at the beginning of such a run; otherwise a long run in the middle of
  // the prompt would be tried again from each of its characters.
  return `${prompt.replace(/(?<![\s.,;])[\s.,;]+$/, '')}, ${more.join(', ')}.`;
}
