/*
 * Completes the known facts to a whole persona and writes its summary, description and looks.
 * Facts that the user gave take precedence, and the gaps are filled by picks that depend on the
 * seed, so the same facts and seed give the same persona each time. inventPersona comes first, and
 * the writers work from its result. Their sentences carry pronoun placeholders, which the summary
 * and the description fill in at the very end, once the text is put together.
 */
import { impliedGenderOf } from '../language/grammar/impliedGender';
import { fillPronounPlaceholders, type Gender, lowerFirst, upperFirst } from '../language/pronouns';
import { createSeededRandom } from '../storyteller/seededRandom';
import { findOccupation, type PersonaFacts } from './reading';
import {
  inventedBodyBuilds,
  inventedEyeColours,
  inventedHair,
  inventedHairOfOldPeople,
  summaryEndings,
} from './words/inventedDetails';
import { inventedFirstNames, inventedSurnames } from './words/names';
import { DEFAULT_OCCUPATION, type Occupation } from './words/occupations';
import { DEFAULT_TRAITS, type PersonalityTrait, personalityTraits } from './words/traits';

export interface InventedPersona {
  name: string;
  gender: Gender;
  age: string;
  phrase: string;
  calling: Occupation;
  tempers: PersonalityTrait[];
  facts: PersonaFacts;
  /**
   * The details that the user didn't give.
   */
  invented: ('name' | 'age' | 'looks')[];
  /**
   * Kept so that the writers repeat the same picks later instead of storing the results.
   */
  seed: string;
}

/** Names in `others` are already taken. */
export function inventPersona(facts: PersonaFacts, seed: string, others: readonly string[] = []): InventedPersona {
  // Each detail has a generator of its own, named by `what`. If they shared one, giving a name
  // would shift the picks that follow it and change the persona's looks.
  const pick = <T>(what: string, list: readonly T[]) => createSeededRandom(seed, what).pick(list);
  // A stated gender comes first, then one suggested by the name, and only then a random one.
  const gender = facts.gender ?? genderOf(facts.name) ?? pick('gender', ['she', 'he'] as const);
  // A trait is known in the facts by the first of its alternative words.
  const told = personalityTraits.filter(({ words }) => facts.tempers.includes(words.split('|')[0]!));
  const isOld = facts.tempers.includes('old');
  // Without a phrase, the first temper describes a stranger: "old" gives "an old stranger", and no
  // temper at all gives "a stranger".
  const phrase =
    facts.phrase ?? ['a', facts.tempers[0], 'stranger'].filter(Boolean).join(' ').replace('a old', 'an old');
  const isYoung = facts.tempers.includes('young') || /\b(?:boy|girl|kid|child|teenager)\b/i.test(phrase);
  // Invented ages start at 61 for old, 18 for young and 24 for other personas. The 61 has to stay
  // above the limit of 60 in writePortraitPrompt, or old personas would get the hair of younger
  // ones.
  const age =
    facts.age ?? String((isOld ? 61 : isYoung ? 18 : 24) + createSeededRandom(seed, 'age').below(isYoung ? 6 : 22));
  // Leaves out names that appear anywhere in a cast name, even as part of a longer one. A name
  // that the user gave isn't checked.
  const free = (names: readonly string[]) => names.filter(own => !others.some(other => other.includes(own)));
  const name =
    facts.name ?? `${pick('name', free(inventedFirstNames[gender]))} ${pick('surname', free(inventedSurnames))}`;
  const invented = (['name', 'age'] as const).filter(what => !facts[what]);
  return {
    name,
    gender,
    age,
    phrase,
    calling: findOccupation(phrase) ?? DEFAULT_OCCUPATION,
    tempers: told,
    facts,
    invented: facts.looks.length ? invented : [...invented, 'looks'],
    seed,
  };
}

const genderOf = (name = '') =>
  (Object.keys(inventedFirstNames) as Gender[]).find(gender =>
    inventedFirstNames[gender].includes(name.split(' ')[0]!),
  ) ?? impliedGenderOf({ words: [], called: name.split(' ')[0] });

/**
 * "thirties" gives " in {her} thirties" and "30" gives " of 30". After a phrase that already has
 * an "of", as in "a student of life", the age follows a comma instead.
 */
const formatAgeAfterOccupation = ({ age, phrase }: InventedPersona) =>
  /ies$/.test(age) ? ` in {her} ${age}` : phrase.includes(' of ') ? `, ${age}` : ` of ${age}`;

export const ended = (text: string) => (/[.!?…]["”]?$/.test(text) ? text : `${text}.`);

export function writePersonaSummary(persona: InventedPersona): string {
  const { facts, phrase, gender, calling, seed } = persona;
  // The action has to fit after "who", so a past that begins with a placeholder such as "{She}"
  // can't be used.
  const action = facts.habits[0] ?? facts.fears[0] ?? facts.past.find(text => !text.startsWith('{'));
  const tail = action && summaryEndings.find(([start]) => start.test(action))?.[1];
  const who = `${upperFirst(phrase)}${formatAgeAfterOccupation(persona)}${action ? ` who ${lowerFirst(action)}` : ''}.`;
  // Without an action, the occupation supplies a sentence about the past. The description picks
  // with the same seed and key, so both texts tell the same past. An action without a matching
  // ending stands alone.
  const more = tail ?? (action ? undefined : createSeededRandom(seed, 'past').pick(calling.past));
  return fillPronounPlaceholders([who, more].filter(Boolean).join(' '), gender);
}

export function writePersonaDescription(persona: InventedPersona): string {
  const { facts, name, gender, age, phrase, calling, seed } = persona;
  const pick = (what: string, list: readonly string[]) => createSeededRandom(seed, what).pick(list);
  const characters = persona.tempers.length
    ? persona.tempers.map(({ shows }) => shows)
    : [pick('temper', DEFAULT_TRAITS)];
  // Told facts go before invented filler, and at most three traits are shown. Sections left empty,
  // such as a secret nobody has mentioned, are dropped below along with their titles.
  const parts: [string, string[]][] = [
    ['Looks', [...(facts.looks.length ? facts.looks : [writePortraitPrompt(persona)]), pick('looks', calling.looks)]],
    ['Character', [...characters.slice(0, 3), ...facts.habits, ...facts.fears]],
    ['Background', [...facts.past, pick('past', calling.past)]],
    ['Goal', facts.wants],
    ['People', facts.ties],
    ['Secret', facts.secret],
  ];
  const who = `**${name}**, ${/ies$/.test(age) ? `in {her} ${age}` : age}, ${pronounsOf(gender)}. ${upperFirst(phrase)}.`;
  const told = parts
    .filter(([, sentences]) => sentences.length)
    .map(([title, sentences]) => `**${title}:** ${sentences.map(ended).join(' ')}`);
  return fillPronounPlaceholders([who, ...told].join('\n\n'), gender);
}

const pronounsOf = (gender: Gender) => ({ she: 'she/her', he: 'he/him', they: 'they/them' })[gender];

/**
 * The same persona gets the same looks here each time, so the description and a painted portrait
 * agree.
 */
export function writePortraitPrompt({ seed, age }: InventedPersona): string {
  const pick = (what: string, list: readonly string[]) => createSeededRandom(seed, what).pick(list);
  // An age in words isn't a number, and the comparison with NaN is false, so "sixties" to
  // "nineties" are recognised by their spelling.
  const isOld = Number(age) > 60 || /^(?:six|seven|eigh|nine)ties$/.test(age);
  return `${pick('build', inventedBodyBuilds)}, with ${pick('hair', isOld ? inventedHairOfOldPeople : inventedHair)} hair and ${pick('eyes', inventedEyeColours)} eyes.`;
}
