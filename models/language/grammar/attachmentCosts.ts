import { createCachedFunction } from '../../../kit/cachedFunction';
import { findWordMeanings } from '../meanings';
import { categorizeNounWord } from './nounKinds';
import type { NounPhrase, VerbPhrase } from './tree';
import {
  AUXILIARY_VERBS,
  CHANGE_OF_STATE_VERBS,
  GIVING_VERBS,
  MAKING_VERBS,
  PLACEMENT_VERBS,
  STATE_VERBS,
} from './verbLists';
import { objectUsageOfVerb } from './verbObjectUsage';

export const isPhrasalVerb = createCachedFunction(10_000, (words: string) =>
  findWordMeanings(words).some(({ kind }) => kind === 'verb'),
);

export function costOfAttachingObjectToVerb(
  { verb, particle, form }: VerbPhrase,
  { pronoun, article, possessive, whose, isMany, count, called }: NounPhrase,
): number {
  if (pronoun && /^(?:i|he|she|we|they)$/.test(pronoun)) return 5;
  // A noun after a passive form is rarely its object, so this reading is unlikely.
  if (form === 'done' && !isTwoObjectVerb(verb)) return 1.5;
  if (verb === 'be') return article || possessive || whose || isMany || count || called || pronoun ? 0 : 2.4;
  if (verb === 'have') return 0;
  if (verb === 'do') return 1;
  const use = (particle && objectUsageOfVerb(`${verb} ${particle}`)) || objectUsageOfVerb(verb);
  return !use ? 0.5 : use.withObject > 0.5 ? 0 : use.withObject > 0.15 ? 0.6 : 1.8;
}

/**
 * How unlikely it is that a word such as "down" belongs to the verb. It does in "puts down a letter", but usually not
 * before a noun, as in "walks down the stairs".
 */
export function costOfAttachingParticleToVerb({ verb, particle = '' }: VerbPhrase, noun = ''): number {
  if (PATH_PREPOSITION_PATTERN.test(particle)) return 2.5;
  const isWay = categorizeNounWord(noun) === 'place' || WAYS.has(noun);
  const { alone = 0, withObject = 0 } = objectUsageOfVerb(verb) ?? {};
  if (/^(?:in|on|over)$/.test(particle) && (!PLACEMENT_VERBS.has(verb) || (verb === 'turn' && particle === 'in')))
    return 2;
  return isWay && alone > 0.5 && withObject < 0.9 ? 1.8 : 0;
}
export const PATH_PREPOSITION_PATTERN = /^(?:through|along|across|past|by|around|round|about)$/;
const WAYS = new Set(
  'stair stairs step ladder rope tree wall mast side page face neck leg arm back door window canvas cheek street road roof sky water bridge fence floor ground hill'.split(
    ' ',
  ),
);

const OF = new Set('dream think speak talk tell hear smell taste remind sing die let go'.split(' '));

export function costOfAttachingPrepositionToVerb({ verb, leads }: VerbPhrase, how: string, noun = ''): number {
  const many = leads.length * 0.1;
  // "Of" belongs to some verbs, as in "dreams of a beach"; otherwise it belongs to the noun, as in "a cup of tea".
  if (how === 'of' && OF.has(verb)) return 0.2;
  if (how === 'of' || how === 'as') return 1.5 + many;
  // "Up" is a direction in "climbs up a tree", but belongs to the verb in "winds up a toy".
  if (how === 'up' || how === 'down' || how === 'out')
    return many + (categorizeNounWord(noun) === 'place' || WAYS.has(noun) ? 0.2 : 0.9);
  return many + (verb === 'be' ? 0.2 : 0.4);
}

export function costOfMissingSentenceParts(
  { verb, particle, what, inner, says, form, asides, qualities, leads, how }: VerbPhrase,
  gap: boolean,
): number {
  if (gap) return what && verb !== 'be' ? 2 : 0;
  if (what || inner || says !== undefined || asides.length || form === 'done') return 0;
  if (verb === 'be') return qualities.length || leads.length || how.length ? 0 : 1;
  if (AUXILIARY_VERBS.has(verb)) return 4;
  if (qualities.length && isStateVerb(verb)) return 0;
  const use = (particle && objectUsageOfVerb(`${verb} ${particle}`)) || objectUsageOfVerb(verb);
  return !use ? 0 : use.alone > 0.4 ? 0 : use.alone > 0.1 ? 0.7 : 1.8;
}

export const isStateVerb = (verb: string) => STATE_VERBS.has(verb) || CHANGE_OF_STATE_VERBS.has(verb);

export const isTwoObjectVerb = (verb: string) =>
  GIVING_VERBS.has(verb) || MAKING_VERBS.has(verb) || (objectUsageOfVerb(verb)?.withTwo ?? 0) > 0.05;
