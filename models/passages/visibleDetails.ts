import type { Character } from '@/types/character';
import { isThingWorthShowingAlone } from '../../art/things/thingProperties';
import { read } from '../artist/reading';
import { hashPrompt } from '../artist/reading/sketch';
import { keepVisibleNarration } from '../language/narrationText';
import { addIndefiniteArticle } from '../language/pronouns';
import { findTimeAndWeather } from '../language/sky';
import { isNoun, isVerb } from '../storyteller/reading';
import { appearanceOfCharacter, canDescriptionMeanCharacter, pronounOfCharacter } from './cast';
import { findPersonInDescription, isUnnamedStranger } from './mentionedPeople';

const MAX_THINGS = 3;
/** Maximum number of characters in which things are searched; a longer search would delay other requests. */
const MAX_LETTERS = 4000;

/** At most three things are drawn, even if the text says "ten". */
const MANY = /^(?:two|three|four|five|six|seven|eight|nine|ten|twelve|several)$/i;
const LEADS = /^(?:an?|the|his|her|your|their|my|its|one|another|some)$/i;
/**
 * Adjectives that can stand before a noun. If there is another noun, a different thing is meant: a fish market is not a
 * fish.
 */
const ADJECTIVES =
  /^(?:old|new|little|small|tiny|big|large|great|huge|tall|long|short|round|red|blue|green|yellow|white|black|grey|brown|pink|purple|orange|golden|silver|wooden|paper|glass|iron|rusty|wet|warm|cold|hot|empty|open|broken|lit|burning|sleeping|single|only|same|other|last|first|second|third|good|best|second-best|\p{L}+(?:ed|y))$/u;
const MAX_WORDS_BEFORE_NOUN = 12;
/** Matches nouns that often mean something else, such as "heart" or "letter". They are drawn only after an article. */
const VAGUE = /^(?:chest|heart|box|plate|letters?|book)$/;

/**
 * Returns the drawing for a word; undefined if there is none. After "a", a boat is a new thing in the scene; after
 * "the", it can be the place of the scene.
 */
function drawnAs(word: string, isNew: boolean) {
  const {
    things: [thing],
    people,
    place,
  } = read(word);
  return !thing || people.length || place || !isThingWorthShowingAlone(thing.name, isNew) ? undefined : thing.name;
}

export function findDrawableThings(text: string, people: readonly Character[] = []): string[] {
  const words = [...keepVisibleNarration(text.slice(0, MAX_LETTERS)).matchAll(/[\p{L}-]+|[^\s\p{L}]/gu)].map(
    ([word]) => word,
  );
  const found = new Map<string, string>();
  for (const [i, lead] of words.entries()) {
    if (found.size === MAX_THINGS) break;
    if (!(LEADS.test(lead) || MANY.test(lead)) || /^from$/i.test(words[i - 1] ?? '')) continue;
    const after = words.slice(i + 1, i + 1 + MAX_WORDS_BEFORE_NOUN);
    const length = after.findIndex(word => !ADJECTIVES.test(word));
    const [noun = '', next = ''] = after.slice(length);
    if (length < 0 || !/^\p{Ll}/u.test(noun) || (!/[^s]s$/.test(noun) && describes(next)) || isVague(noun, lead))
      continue;
    const thing = drawnAs(noun, MANY.test(lead) || /^(?:an?|another)$/i.test(lead));
    if (!thing || found.has(thing) || people.some(person => canDescriptionMeanCharacter(person, [noun]))) continue;
    const many = MANY.test(lead) && (/^two$/i.test(lead) ? 'two' : 'three');
    if (!many && /[^s]s$/.test(noun)) continue;
    const colour = words.slice(i + 1, i + 1 + length).find(one => read(one).accent);
    const match = [colour, noun].filter(Boolean).join(' ');
    found.set(thing, many ? `${many} ${match}` : addIndefiniteArticle(match));
  }
  return [...found.values()];
}

const SMALL =
  /^(?:of|in|on|at|to|with|from|by|for|and|or|but|that|which|who|is|are|was|were|has|had|he|she|it|you|they|as|into|onto|over|under|behind|beside|between|through|across|against|near|off|out|up|down|away|back|again|there|here|so|then|too|not|when|where|while|before|after|above|below|inside|outside|around|along)$/;
/** Matches nouns that change the meaning of the noun before them: an umbrella stand is not an umbrella. */
const KEEPS = /^(?:stand|rack|case|hook|shelf|holder)$/;
/** Whether the next word shows that this noun only describes another one, as in "fish market". */
const describes = (next: string) =>
  KEEPS.test(next) ||
  (/^\p{Ll}/u.test(next) && !SMALL.test(next) && (isNoun(next) || !(isVerb(next) || /(?:s|ed|ing|ly)$/.test(next))));

const isVague = (noun: string, lead: string) => VAGUE.test(noun) && !/^(?:an?|the)$/i.test(lead);

const GROUNDS = ['meadow', 'forest', 'mountains', 'sea', 'village'];
const HOURS = ['day', 'dusk', 'dawn'];

const placeIn = (text: string) => read(keepVisibleNarration(text.slice(0, MAX_LETTERS))).place;
const hourIn = (text: string) => /night|dawn|dusk|day/.exec(findTimeAndWeather(text.slice(0, MAX_LETTERS)))?.[0];

function findFirstResult<Found>(texts: readonly string[], find: (text: string) => Found | undefined) {
  for (const text of texts) {
    const found = find(text);
    if (found) return found;
  }
  return undefined;
}

/** Missing details come from earlier replies, the newest first, or else are chosen by a hash of the text. */
export function describePlaceAndTimeOfReply(text: string, before: readonly string[] = []): string {
  const sky = findTimeAndWeather(text);
  const seed = hashPrompt(text);
  const place = findFirstResult([text, ...before], placeIn) ?? GROUNDS[seed % GROUNDS.length];
  const hour = hourIn(text) ? '' : (findFirstResult(before, hourIn) ?? HOURS[seed % HOURS.length]);
  return [place, hour, sky].filter(Boolean).join('. ');
}

const describeLook = (person: Character) =>
  isUnnamedStranger(person)
    ? person.description
    : (findPersonInDescription(appearanceOfCharacter(person))?.description ??
      (pronounOfCharacter(person) === 'she' ? 'a woman' : 'a man'));

/** This part of the image prompt describes the people, things and places that have no picture. */
export function describeOtherVisibleDetails(
  text: string,
  people: readonly Character[],
  hasPlace: boolean,
  before: readonly string[] = [],
): string {
  const looks = people.filter(one => !one.cover?.url).map(describeLook);
  const around = hasPlace ? findTimeAndWeather(text) : describePlaceAndTimeOfReply(text, before);
  return [...[...looks, ...findDrawableThings(text, people)].map(one => `Also ${one}`), around]
    .filter(Boolean)
    .join('. ');
}
