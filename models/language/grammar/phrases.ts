import { isMovingThing, isTimePhrase, kindOfNounWord } from './nounKinds';
import type { NounPhrase, VerbPhrase } from './tree';
import { verbUsageOf } from './verbObjectUsage';
import { FILM_TERMS, REQUEST_VERBS } from './videoWords';

/** Nouns that describe an event: "Spaceship crash in a desert", "a fight between two dragons". */
export function eventInNounPhrase(noun: NounPhrase): VerbPhrase | undefined {
  const { words, deeds, leads, from, to } = noun;
  const [first = '', last = ''] = [words.at(-2), words.at(-1)];
  if (deeds.length || FILM_TERMS.has(last) || kindOfNounWord(last) !== 'idea' || !isDoable(last)) return undefined;
  const deed: VerbPhrase = { from, to, verb: last, form: 'do', qualities: [], leads, how: [], asides: [] };
  // "Between" may name the people involved, or only a place ("a kiss between the shelves").
  const between = leads.find(
    ({ how, noun }) => how === 'between' && kindOfNounWord(noun.words.at(-1) ?? '') !== 'thing',
  );
  if (between) return { ...deed, by: between.noun, leads: leads.filter(lead => lead !== between) };
  return isMovingThing(first)
    ? { ...deed, by: { ...noun, words: words.slice(0, -1), leads: [], to: from + 1 } }
    : undefined;
}

const isDoable = (word: string) => (verbUsageOf(word)?.alone ?? 0) > 0.4;

/** Replaces "have a fight" and "do a jump" by "fight" and "jump". */
export function simplifyVerbPhrase(deed: VerbPhrase): VerbPhrase {
  const { verb, what } = deed;
  const [word = '', more] = what?.words ?? [];
  const isLight = /^(?:have|do|take)$/.test(verb) && /^an?$/.test(what?.article ?? '') && !what?.and;
  const last = more ?? word;
  if (!isLight || kindOfNounWord(last) !== 'idea' || !isDoable(last) || /^(?:break|turn|rest|look)$/.test(last))
    return deed;
  return {
    ...deed,
    verb: last,
    what: undefined,
    how: [...deed.how, ...(what?.qualities ?? []), ...(more ? [word] : [])],
  };
}

/** The object of phrases such as "We see a man", "I want to see a castle", "show a hedgehog" is the actual content. */
export function requestedObjectOf(deed: VerbPhrase): NounPhrase | undefined {
  const isOurs = deed.by ? /^(?:i|we|you)$/.test(deed.by.pronoun ?? '') : deed.form === 'do';
  if (!isOurs || deed.isNot) return undefined;
  if (deed.inner && !deed.what) return requestedObjectOf({ ...deed.inner, by: deed.by });
  const noun = deed.second ?? deed.what;
  if (!REQUEST_VERBS.has(deed.verb) || !noun) return undefined;
  const more = [
    ...deed.asides.filter(({ link }) => !link).map(aside => aside.deed),
    ...(deed.inner ? [deed.inner] : []),
  ];
  return {
    ...noun,
    leads: [...noun.leads, ...deed.leads],
    deeds: [...noun.deeds, ...more.map(one => ({ ...one, gap: 'by' as const }))],
  };
}

/** A clause such as "Where the island is" is a location. */
export function convertClausesToLocations(deed: VerbPhrase): VerbPhrase {
  const places = deed.asides.filter(({ link, deed: { verb, by } }) => link === 'where' && verb === 'be' && by);
  if (!places.length) return deed;
  return {
    ...deed,
    leads: [...deed.leads, ...places.map(({ deed: { by } }) => ({ how: 'at', noun: by! }))],
    asides: deed.asides.filter(one => !places.includes(one)),
  };
}

/** Sentences without a real subject: "It is raining", "it is midnight". */
export const isImpersonalSentence = ({ by, verb, inner, what, how }: VerbPhrase): boolean => {
  if (by?.pronoun !== 'it') return false;
  if (verb === 'be' && (what ? isTimePhrase(what) : kindOfNounWord(how.at(-1) ?? '') === 'time')) return true;
  return (WEATHER.test(verb) && !what) || (inner !== undefined && isImpersonalSentence({ ...inner, by }));
};
const WEATHER = /^(?:rain|pour|snow|storm|drizzle|hail|thunder)$/;
