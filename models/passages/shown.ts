import type { Character } from '@/types/character';
import { isSight } from '../../art/things/habits';
import { read } from '../artist/reading';
import { hashOf } from '../artist/reading/sketch';
import { withArticle } from '../language/pronouns';
import { skyIn } from '../language/sky';
import { plainlyTold } from '../language/telling';
import { isNoun, isVerb } from '../storyteller/reading';
import { aboutOf, genderOf, isCalledSo } from './cast';
import { describedIn, isStranger } from './company';

const MAX_THINGS = 3;
/** As much of a passage as is looked through for them: others wait meanwhile. */
const MAX_LETTERS = 4000;

/** More than three are drawn as three. */
const MANY = /^(?:two|three|four|five|six|seven|eight|nine|ten|twelve|several)$/i;
const LEADS = /^(?:an?|the|his|her|your|their|my|its|one|another|some)$/i;
/** What may stand between "the" and its noun; with another noun there it is another thing: a fish market is no fish. */
const ADJECTIVES =
  /^(?:old|new|little|small|tiny|big|large|great|huge|tall|long|short|round|red|blue|green|yellow|white|black|grey|brown|pink|purple|orange|golden|silver|wooden|paper|glass|iron|rusty|wet|warm|cold|hot|empty|open|broken|lit|burning|sleeping|single|only|same|other|last|first|second|third|good|best|second-best|\p{L}+(?:ed|y))$/u;
/** Nobody describes a thing at greater length before they name it. */
const LONGEST_PHRASE = 12;
/** They mean something else as often, or belong to a body. */
const VAGUE = /^(?:chest|heart|box|plate|letters?|book)$/;

/** What the artist knows a word as, if it is something to look at. "The boat" is where everybody is, "a boat" comes. */
function drawnAs(word: string, isNew: boolean) {
  const {
    things: [thing],
    people,
    place,
  } = read(word);
  return !thing || people.length || place || !isSight(thing.name, isNew) ? undefined : thing.name;
}

/** The things that a passage plainly tells of, as far as anybody here can draw them: "a red umbrella", "a cat". */
export function thingsIn(text: string, people: readonly Character[] = []): string[] {
  const words = [...plainlyTold(text.slice(0, MAX_LETTERS)).matchAll(/[\p{L}-]+|[^\s\p{L}]/gu)].map(([word]) => word);
  const found = new Map<string, string>();
  for (const [i, lead] of words.entries()) {
    if (found.size === MAX_THINGS) break;
    if (!(LEADS.test(lead) || MANY.test(lead)) || /^from$/i.test(words[i - 1] ?? '')) continue;
    const after = words.slice(i + 1, i + 1 + LONGEST_PHRASE);
    const length = after.findIndex(word => !ADJECTIVES.test(word));
    const [noun = '', next = ''] = after.slice(length);
    if (length < 0 || !/^\p{Ll}/u.test(noun) || (!/[^s]s$/.test(noun) && describes(next)) || isVague(noun, lead))
      continue;
    const thing = drawnAs(noun, MANY.test(lead) || /^(?:an?|another)$/i.test(lead));
    if (!thing || found.has(thing) || people.some(person => isCalledSo(person, [noun]))) continue;
    const many = MANY.test(lead) && (/^two$/i.test(lead) ? 'two' : 'three');
    // "The charts say so" shows none of them.
    if (!many && /[^s]s$/.test(noun)) continue;
    const colour = words.slice(i + 1, i + 1 + length).find(one => read(one).accent);
    const whole = [colour, noun].filter(Boolean).join(' ');
    found.set(thing, many ? `${many} ${whole}` : withArticle(whole));
  }
  return [...found.values()];
}

const SMALL =
  /^(?:of|in|on|at|to|with|from|by|for|and|or|but|that|which|who|is|are|was|were|has|had|he|she|it|you|they|as|into|onto|over|under|behind|beside|between|through|across|against|near|off|out|up|down|away|back|again|there|here|so|then|too|not|when|where|while|before|after|above|below|inside|outside|around|along)$/;
/** An umbrella stand is no umbrella. */
const KEEPS = /^(?:stand|rack|case|hook|shelf|holder)$/;
/** Whether the noun before a word only says of which kind this one is: "fish market". */
const describes = (next: string) =>
  KEEPS.test(next) ||
  (/^\p{Ll}/u.test(next) && !SMALL.test(next) && (isNoun(next) || !(isVerb(next) || /(?:s|ed|ing|ly)$/.test(next))));

const isVague = (noun: string, lead: string) => VAGUE.test(noun) && !/^(?:an?|the)$/i.test(lead);

const GROUNDS = ['meadow', 'forest', 'mountains', 'sea', 'village'];
const HOURS = ['day', 'dusk', 'dawn'];

const placeIn = (text: string) => read(plainlyTold(text.slice(0, MAX_LETTERS))).place;
const hourIn = (text: string) => /night|dawn|dusk|day/.exec(skyIn(text.slice(0, MAX_LETTERS)))?.[0];

/** What the first of some texts says that says anything: the others aren't read. */
function firstOf<Found>(texts: readonly string[], find: (text: string) => Found | undefined) {
  for (const text of texts) {
    const found = find(text);
    if (found) return found;
  }
  return undefined;
}

/**
 * Where and when a reply plays whose story has no picture of its place. What it leaves out was told before, the newest
 * first; where nobody has ever said it, the same words always say the same.
 */
export function settingIn(text: string, before: readonly string[] = []): string {
  const sky = skyIn(text);
  const seed = hashOf(text);
  const place = firstOf([text, ...before], placeIn) ?? GROUNDS[seed % GROUNDS.length];
  const hour = hourIn(text) ? '' : (firstOf(before, hourIn) ?? HOURS[seed % HOURS.length]);
  return [place, hour, sky].filter(Boolean).join('. ');
}

/** Whoever has no picture is drawn from what is said of them: "a woman with red hair". */
const lookOf = (person: Character) =>
  isStranger(person)
    ? person.description
    : (describedIn(aboutOf(person))?.description ?? (genderOf(person) === 'she' ? 'a woman' : 'a man'));

/** What is to be seen of a passage beside the story's people, in words for the artist; its place where it has no picture. */
export function alsoIn(
  text: string,
  people: readonly Character[],
  hasPlace: boolean,
  before: readonly string[] = [],
): string {
  const looks = people.filter(one => !one.cover?.url).map(lookOf);
  const around = hasPlace ? skyIn(text) : settingIn(text, before);
  return [...[...looks, ...thingsIn(text, people)].map(one => `Also ${one}`), around].filter(Boolean).join('. ');
}
