import { inEnglish } from './abroad';
import { homeOf } from './habits';
import { belongings, drawnAs, isDeed, isNoun, type Sketch } from './reading';
import { mannerOf } from './retouch';
import { isPassingWord } from './unknown';
import { dresses, hours, places, wears } from './words';

/** Whole sentences that nothing in the picture answers to. */
const SENTENCE = /^(?:we|he|she|it|they|one|i)\b/i;
/** What the relation of two things is called, when they stand side by side. */
const RELATION = /^(?:in|inside|on|under|underneath|having|holding|\w+ (?:is |are )?(?:way |much )?too) /i;

/** What whoever or whatever is there has anyway. */
const PARTS =
  /^(?:windows?|doors?|roofs?|walls?|chimneys?|wheels?|sails?|beards?|hairs?|eyes?|faces?|hands?|heads?|tails?)$/;

/** Whether the picture has what a word names, under whatever name it is drawn. */
function isDrawn(word: string, sketch: Sketch): boolean {
  const { people, things, act, place, field, swarm, crowd, sights = [] } = sketch;
  const name = drawnAs(word);
  const all = [...things, ...(act?.things ?? []), ...(field ? [field] : []), ...(swarm ? [swarm] : [])];
  if (name === 'person') return people.length > 0 || Boolean(crowd) || all.length > 0;
  const own = places.get(word) ?? places.get(word.replace(/s$/, ''));
  const shown = place ?? (all[0] && homeOf(all[0].name)[0]);
  if (own && (own === shown || sights.includes(own))) return true;
  if (hours.has(word)) return true;
  if (dresses.has(word) && people.some(({ dress }) => dress === dresses.get(word))) return true;
  if (people.some(({ wear = [] }) => wear.some(one => one === wears.get(word)))) return true;
  if (PARTS.test(word) && people.length + all.length > 0) return true;
  if (!name) return false;
  return (
    all.some(one => one.name.startsWith(name) || name.startsWith(one.name)) ||
    people.some(({ wear = [], beast }) => beast === name || wear.some(one => one === word)) ||
    Boolean(place && belongings[place]?.includes(name))
  );
}

/**
 * Whether it is sure that the picture lacks what these words name. A note that denies what is plainly there is worse than
 * none: so what is drawn at all is never called missing, however much was said of it.
 */
export function isLacking(phrase: string, sketch: Sketch): boolean {
  if (RELATION.test(phrase) || (SENTENCE.test(phrase) && phrase.split(' ').length > 3)) return true;
  const words =
    inEnglish(phrase)
      .toLowerCase()
      .match(/[\p{L}'’-]+/gu) ?? [];
  if (mannerOf(phrase).style || (sketch.isWet && /\bwet\b/i.test(phrase))) return false;
  const nouns = words.filter(word => isNoun(word) || PARTS.test(word) || places.has(word) || hours.has(word));
  if (nouns.some(word => isDrawn(word, sketch) || (isNoun(word) && !drawnAs(word) && sketch.people.length > 0)))
    return false;
  // How something is done or looks is for whoever sees it to judge.
  if (nouns.length === 0 && isDeed(words[0] ?? '')) return false;
  return nouns.length > 0 || words.some(word => !isDeed(word) && !isPassingWord(word));
}
