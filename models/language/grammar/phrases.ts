/*
 * Rewrites parsed phrases whose grammar hides what happens: nouns that name an event, light verbs
 * such as "have" in "have a fight", requests to show something, and clauses that only name a
 * place. It also recognises sentences in which "it" stands for nobody. The functions return new
 * phrases or the given one and change nothing in place, so they can be applied one after the
 * other.
 */
import { categorizeNounWord, isNounForMovingThing, isTimePhrase } from './nounKinds';
import type { NounPhrase, VerbPhrase } from './tree';
import { objectUsageOfVerb } from './verbObjectUsage';
import { FILM_TERMS, REQUEST_VERBS } from './videoWords';

export function findEventInNounPhrase(noun: NounPhrase): VerbPhrase | undefined {
  const { words, deeds, leads, from, to } = noun;
  // In "a car crash", `first` is "car", the possible doer, and `last` is "crash", the event.
  const [first = '', last = ''] = [words.at(-2), words.at(-1)];
  // A noun that already has deeds brings its own events, so its last word isn't turned into
  // another.
  if (deeds.length || FILM_TERMS.has(last) || categorizeNounWord(last) !== 'idea' || !isDoable(last)) return undefined;
  const verbPhrase: VerbPhrase = { from, to, verb: last, form: 'do', qualities: [], leads, how: [], asides: [] };
  // "Between" can name those who take part, as in "a fight between two dragons", or only a place, as in "a kiss between
  // the shelves".
  const between = leads.find(
    ({ how, noun }) => how === 'between' && categorizeNounWord(noun.words.at(-1) ?? '') !== 'thing',
  );
  // The doers are taken out of `leads`, or they would be resolved a second time as a place.
  if (between) return { ...verbPhrase, by: between.noun, leads: leads.filter(lead => lead !== between) };
  // Without "between", the word before the event has to be something that moves by itself. Places
  // stay with the verb, so the doer gets no `leads`.
  return isNounForMovingThing(first)
    ? { ...verbPhrase, by: { ...noun, words: words.slice(0, -1), leads: [], to: from + 1 } }
    : undefined;
}

/**
 * The share of uses without an object must exceed 0.4; a word without an entry counts as 0 and is
 * no event.
 */
const isDoable = (word: string) => (objectUsageOfVerb(word)?.alone ?? 0) > 0.4;

/** Changes "have a fight" to "fight", and "do a jump" to "jump". */
export function simplifyVerbPhrase(verbPhrase: VerbPhrase): VerbPhrase {
  // In "have a quick sword fight" the verb becomes "fight", and "quick" and "sword" move to `how`.
  // Only "a" or "an" allows this, and a list is left alone, because its further members would be
  // lost with `what`.
  const { verb, what } = verbPhrase;
  const [word = '', more] = what?.words ?? [];
  const isLight = /^(?:have|do|take)$/.test(verb) && /^an?$/.test(what?.article ?? '') && !what?.and;
  const last = more ?? word;
  // "Take a break" must not turn into the verb "break", which means something else.
  if (!isLight || categorizeNounWord(last) !== 'idea' || !isDoable(last) || /^(?:break|turn|rest|look)$/.test(last))
    return verbPhrase;
  return {
    ...verbPhrase,
    verb: last,
    what: undefined,
    how: [...verbPhrase.how, ...(what?.qualities ?? []), ...(more ? [word] : [])],
  };
}

/** Returns the requested content in phrases such as "we see a man", "I want to see a castle" or "show a hedgehog". */
export function findRequestedPictureContent(verbPhrase: VerbPhrase): NounPhrase | undefined {
  // Without a subject, only the plain form counts, as in the command "show a hedgehog".
  const isOurs = verbPhrase.by ? /^(?:i|we|you)$/.test(verbPhrase.by.pronoun ?? '') : verbPhrase.form === 'do';
  if (!isOurs || verbPhrase.isNot) return undefined;
  if (verbPhrase.inner && !verbPhrase.what)
    return findRequestedPictureContent({ ...verbPhrase.inner, by: verbPhrase.by });
  // In "show me a hedgehog", `what` is "me" and `second` is the hedgehog.
  const noun = verbPhrase.second ?? verbPhrase.what;
  if (!REQUEST_VERBS.has(verbPhrase.verb) || !noun) return undefined;
  // What follows the request is done by the thing shown, so it moves into the deeds of that noun
  // with the gap "by".
  const more = [
    ...verbPhrase.asides.filter(({ link }) => !link).map(aside => aside.deed),
    ...(verbPhrase.inner ? [verbPhrase.inner] : []),
  ];
  return {
    ...noun,
    leads: [...noun.leads, ...verbPhrase.leads],
    deeds: [...noun.deeds, ...more.map(one => ({ ...one, gap: 'by' as const }))],
  };
}

export function convertClausesToLocations(verbPhrase: VerbPhrase): VerbPhrase {
  // "Where the boats are" becomes the place "at the boats" instead of a state of its own. Other
  // clauses remain in `asides`.
  const places = verbPhrase.asides.filter(({ link, deed: { verb, by } }) => link === 'where' && verb === 'be' && by);
  if (!places.length) return verbPhrase;
  return {
    ...verbPhrase,
    leads: [...verbPhrase.leads, ...places.map(({ deed: { by } }) => ({ how: 'at', noun: by! }))],
    asides: verbPhrase.asides.filter(one => !places.includes(one)),
  };
}

export const isImpersonalSentence = ({ by, verb, inner, what, how }: VerbPhrase): boolean => {
  if (by?.pronoun !== 'it') return false;
  if (verb === 'be' && (what ? isTimePhrase(what) : categorizeNounWord(how.at(-1) ?? '') === 'time')) return true;
  // "It starts to rain" is found through the inner phrase. A weather verb with an object, as in
  // "it pours the tea", keeps its subject.
  return (WEATHER.test(verb) && !what) || (inner !== undefined && isImpersonalSentence({ ...inner, by }));
};
const WEATHER = /^(?:rain|pour|snow|storm|drizzle|hail|thunder)$/;
