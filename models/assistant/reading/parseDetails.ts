/*
 * Turns fragments of a player's wish into change objects for the persona form. statementToChanges
 * takes a whole sentence and, by its opening words, sends the remainder to parsePhraseAfterIs or
 * parsePhraseAfterHas, or keeps it as text in the third person. These readers call each other and
 * parseNounDescription when a phrase turns out to belong to another case. They are chains of tests
 * in which the first match wins, so moving a test changes the meaning of phrases that fit several.
 * A result of undefined means that the phrase was not understood.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { thirdPersonSingularOf } from '../../language/inflect';
import { upperFirst } from '../../language/pronouns';
import { isAnimal, isNoun } from '../../storyteller/reading/nouns';
import { isVerb } from '../../storyteller/reading/verbs';
import { isAppearanceOnly } from '../editing/looks';
import { isRelativeOrFriend } from '../words/related';
import { findToneAdjectiveForNoun, findToneByWord } from '../words/tones';
import { findOccupation, parsePersonaFacts } from '.';
import {
  BODY_PARTS_PATTERN,
  createNameChange,
  createTextAdditionChange,
  type InventableFact,
  type PersonaChange,
} from './change';
import { ageInDecade, detectPersonaGender, isOnlyGender, parseNumberWord, parsePersonaAge } from './identity';
import { parseQualityChange } from './quality';
import { toThirdPerson } from './statements';

export const isThingWord = (word: string) => isRelativeOrFriend(word) || isNoun(word.toLowerCase());
/**
 * The description is matched lazily, so the split falls at the first point where the whole rest is
 * a body part.
 */
const ofBody = new RegExp(`^(?:an? )?(.+?) (${BODY_PARTS_PATTERN})$`, 'i');
const body = new RegExp(`^(?:${BODY_PARTS_PATTERN})$`, 'i');
export const isBodyPart = (noun: string) => body.test(noun);
/**
 * The sign comes from the caller: 1 for older, -1 for younger. A number word that can't be read,
 * or a zero, gives undefined instead of a change without effect.
 */
export const createAgeStepChange = (years: string, way: number): PersonaChange | undefined => {
  const by = /^a$/i.test(years) ? 1 : /^few|couple$/i.test(years) ? 3 : parseNumberWord(years);
  return by ? { kind: 'years', by: by * way, isExact: true } : undefined;
};

/**
 * Keys are in lower case and without an article, because parsePhraseAfterHas looks them up in that
 * form.
 */
const inventions = new Map<string, InventableFact>([
  ['surname', 'surname'],
  ['nickname', 'nickname'],
  ['last name', 'surname'],
  ['family name', 'surname'],
  ['secret', 'secret'],
  ['wish', 'wants'],
  ['goal', 'wants'],
  ['dream', 'wants'],
  ['motivation', 'wants'],
  ['name', 'name'],
]);

/**
 * Reads what follows "has". Facts to invent come first, then parts of the form, body parts,
 * comparatives and jobs; whatever is left becomes a line of text.
 */
export function parsePhraseAfterHas(what: string): PersonaChange | PersonaChange[] | undefined {
  const plain = what.replace(/^(?:an?|some) /i, '');
  // One leading adjective and a trailing clause are cut for the lookup: "a new secret that haunts
  // her" becomes "secret".
  const invention = inventions.get(
    plain.toLowerCase().replace(/^(?:new|different|french|nice|better) | (?:that|which|with) .*$/g, ''),
  );
  if (invention) return { kind: 'invent', what: invention };
  // Gives up on parts of the form, so that "a new picture" doesn't end up as the text "Has a new
  // picture".
  if (FORM_NOUNS.test(plain) || /^back | back$/i.test(plain)) return undefined;
  const [, how, noun] = ofBody.exec(what) ?? [];
  if (noun) return parseNounDescription(noun, how!);
  // "a sharper tongue" gives "sharper" and "tongue". "a silver ring" fits the pattern too, but
  // parseQualityChange knows that "silver" is no comparative, so it goes on and becomes "Has a
  // silver ring".
  const [, more = '', of] = /^(?:an? )?(\S+er|(?:more|less) \S+) (\S+)$/i.exec(what) ?? [];
  const degree = of && parseQualityChange(more);
  if (degree) return { kind: 'degree', of, ...degree };
  const job = /^(?:job|work|career) as (.+)$/i.exec(plain)?.[1];
  if (job) return { kind: 'become', phrase: job };
  const thing = toThirdPerson(what);
  // A phrase that brings its own verb keeps it: "carries a lantern" becomes "Carries a lantern".
  return createTextAdditionChange(
    /^(?:wears?|carries|owns?) /i.test(what) ? upperFirst(thing) : `Has ${thing}`,
    /\b(?:hair|eyes?|scars?|freckles|beard|glasses|tattoos?|skin|face|horns|wings|tail|limp|teeth|hat|coat)\b/i.test(
      what,
    )
      ? 'looks'
      : 'habits',
  );
}
/**
 * Words for the form and its pictures, with any number of the listed adjectives before them. Other
 * adjectives don't match, so "a new face" is a form noun but "a scarred face" is not.
 */
const FORM_NOUNS =
  /^(?:opening |new |first |better |nice |good )*(?:portrait|picture|image|avatar|face|scene|scenario|opening|first page|stats|sheet|inventory|skills|more (?:details?|text)|more)$/i;

/**
 * Whether an adjective describes a noun, as in "make her laugh quieter", and not the person, as in "make her look
 * older".
 */
export const isAdjectiveOfNoun = (noun: string, how: string) =>
  (Boolean(parseQualityChange(how)) || isAppearanceOnly(how)) &&
  !/^(?:look|seem|feel|sound|act|be|an?|a bit|bit|much|more|less|very|slightly|even|far|way|quite|not|never|grow|get|too)$|ly$/i.test(
    noun,
  ) &&
  !isAppearanceOnly(noun) &&
  !parseQualityChange(noun);
export const BACKSTORY_PATTERN = /^(?:backstory|background|past|history|life|childhood|personality|character)$/i;

/**
 * Reads a noun together with what is said of it, as in "her hair" and "red". Special nouns come
 * first, since a job, a name or a town would otherwise pass as a look or a swap.
 */
export function parseNounDescription(noun: string, how: string): PersonaChange | PersonaChange[] | undefined {
  if (/^(?:with|like|to) /i.test(how)) return undefined;
  const plain = how.replace(/^(?:be|become|look|to be) /i, '');
  const thing = noun.split(' ').at(-1)!;
  if (/^(?:job|profession|occupation|trade|career|work|race|species|class)$/i.test(thing))
    return { kind: 'become', phrase: plain };
  // A backstory only takes a tone. Character and personality can also be read like a phrase after
  // "is"; for the others an unknown tone gives undefined.
  if (BACKSTORY_PATTERN.test(thing))
    return (
      parseToneChange(plain) ?? (/^(?:character|personality)$/i.test(thing) ? parsePhraseAfterIs(plain) : undefined)
    );
  if (/^(?:name)$/i.test(thing)) return createNameChange(plain);
  if (/^(?:gender|sex)$/i.test(thing)) return parsePhraseAfterIs(`a ${plain}`);
  // The capital letter tells a place from a description: "London" becomes "Lives in London", while
  // "small" goes on to the later tests.
  if (/^(?:home ?town|home|city|town|birthplace)$/i.test(thing) && /^\p{Lu}/u.test(plain))
    return createTextAdditionChange(`Lives in ${plain}`, 'habits');
  // Tests the whole noun, because its last word alone would be "color" and no longer say of what.
  if (/^(?:eye|hair) colou?r$/i.test(noun))
    return { kind: 'look', noun: /^eye/i.test(noun) ? 'eyes' : 'hair', how: plain };
  const degree = parseQualityChange(plain);
  if (degree) return { kind: 'degree', of: thing, ...degree };
  // Drops the noun if the description repeats it: "long red hair" for "hair" leaves "long red".
  // The noun comes from the player's text, so it is escaped before it goes into the pattern.
  const look = plain.replace(new RegExp(`^(?:an? )?(.+) ${escapeRegExp(thing)}$`, 'i'), '$1');
  // One or two capitalized words said of a relative are a name for that relative, not for the
  // persona.
  if (isRelativeOrFriend(thing) && /^\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?$/u.test(plain))
    return createNameChange(plain, thing);
  const isKin = isRelativeOrFriend(thing) || isRelativeOrFriend(noun.split(' ')[0]!);
  // If both the noun and the last word of the description are animals, this is skipped, so that "a
  // cat" can reach the swap below.
  if (isKin && !(isAnimal(thing) && isAnimal(plain.split(' ').at(-1)!)) && !isAppearanceOnly(look)) {
    return createTextAdditionChange(`{Her} ${noun} ${/s$/.test(thing) ? 'are' : 'is'} ${toThirdPerson(plain)}`, 'ties');
  }
  // A thing in place of a thing is a replacement: "sword" and "an axe" give a swap of the sword
  // for an axe.
  if (/^(?:an?|the|her|his|their|my|two|three) /i.test(plain) || isThingWord(plain))
    return { kind: 'swap', what: noun, by: plain };
  // Beyond known looks, only a single word counts as one. Words of state or place, such as "gone",
  // and words in -ly are turned down.
  return isAppearanceOnly(look) ||
    (/^[\p{L}-]+$/u.test(look) && !/^(?:alive|dead|gone|missing|back|here|there|away)$|ly$/i.test(look))
    ? { kind: 'look', noun: thing, how: look }
    : undefined;
}

/**
 * Reads what follows "is". It calls itself for lists and for "a pilot called Ash", and can then
 * return several changes.
 */
export function parsePhraseAfterIs(how: string): PersonaChange | PersonaChange[] | undefined {
  const plain = how.replace(/^(?:be|become|look|seem) /i, '').trim();
  // A number at the end beats the words before it: "older, maybe 40" is the age 40, not a step.
  const exact = /(?:, |\b(?:maybe|about|around|say|perhaps|like) )(\d{1,4})$/i.exec(plain)?.[1];
  if (exact) return { kind: 'age', age: Number(exact) };
  const [, way, bound] =
    /^(older than|more than|over|at least|younger than|less than|under) (\d{1,3})(?: years old)?$/i.exec(plain) ?? [];
  // The bound itself is outside "over" and "under", so two years are added or taken: "over 30"
  // gives 32, "under 18" gives 16, "at least 30" stays 30.
  if (way)
    return { kind: 'age', age: Number(bound) + (/^(?:older|more|over)/i.test(way) ? 2 : /^at/i.test(way) ? 0 : -2) };
  // "She is too quiet" asks for a persona who is less quiet.
  const tooMuch = /^(?:much |way |a bit |a little |far )?too ([a-z-]+)$/i.exec(plain)?.[1];
  // The words before "too" are matched but not weighed: "a bit too loud" and "much too loud" both
  // give -2.
  if (tooMuch) return { kind: 'degree', quality: tooMuch.toLowerCase(), step: -2 };
  const years = /^(?:(?:about|around|maybe|at least) )?(?:an? )?(\w+|couple of) years? (older|younger)$/i.exec(plain);
  // "a couple of years younger" captures "couple of", passes on "couple" and gives -3. In "a year
  // older" the article itself is captured and counts as 1.
  if (years) return createAgeStepChange(years[1]!.split(' ')[0]!, /older/i.test(years[2]!) ? 1 : -1);
  const parts = plain.split(/,? and |, /);
  // A list is split only if each part can stand alone. One part of several words that is neither a
  // comparative nor an age keeps the phrase whole.
  if (
    parts.length > 1 &&
    parts.every(
      part => parseQualityChange(part) || parsePersonaAge(['is', ...part.split(' ')]) || /^[a-z-]+$/.test(part),
    )
  ) {
    return parts.flatMap(part => parsePhraseAfterIs(part) ?? []);
  }
  // The leading "look" was cut above, so "look like a pirate" and "like a pirate" both become
  // "Looks like a pirate".
  if (/^like /i.test(plain)) return createTextAdditionChange(`Looks ${toThirdPerson(plain)}`, 'looks');
  const degree = parseQualityChange(plain);
  // Only an increase can set a tone; "less" of the same quality goes on to the plain degree below.
  if (degree && degree.step > 0 && findToneAdjectiveForNoun(degree.quality))
    return { kind: 'tone', word: findToneAdjectiveForNoun(degree.quality)! };
  if (degree && /^(?:old|young)$/.test(degree.quality)) {
    // Steps 1 to 3 stand for 5, 10 and 25 years. "much older" gives +25, "a bit younger" gives -5,
    // and "less old" gives -10, because the sign of the step and the direction of the word are
    // multiplied.
    const size = [0, 5, 10, 25][Math.abs(degree.step)]!;
    return { kind: 'years', by: size * Math.sign(degree.step) * (degree.quality === 'old' ? 1 : -1) };
  }
  if (degree) return { kind: 'degree', ...degree };
  const age = parsePersonaAge([
    'is',
    ...plain.replace(/^(?:an? |in (?:her|his|their|my) (?:early |mid |late )?|maybe |about |around )/i, '').split(' '),
  ]);
  // Accepts the age only if nothing else is left: "about 34 years old" shrinks to "34", but "34
  // year old detective" keeps its spaces and is read further down.
  const isAge =
    age &&
    !/ /.test(
      plain.replace(
        /^(?:in (?:her|his|their|my) (?:early |mid |late )?|maybe |about |around )|[ -]years?[ -]old$/gi,
        '',
      ),
    );
  if (isAge)
    return {
      kind: 'age',
      age: parseNumberWord(age) ?? ageInDecade(age, plain),
    };
  if (isOnlyGender(plain)) {
    const phrase = /^(?:an? |non|(?:fe)?male$)/i.test(plain) ? plain : `a ${plain}`;
    return { kind: 'gender', gender: detectPersonaGender(plain, []) ?? 'they', phrase };
  }
  // The shortened phrase serves the search for an occupation; the tests on the whole wording keep
  // using the full one.
  const phrase = plain.replace(/,? (?:with|who|from) .*$/is, '');
  // "A good cook" is a skill, not an occupation.
  if (/^an? (?:very )?(?:good|great|bad|terrible|excellent|passionate|talented|lousy) /i.test(plain))
    return createTextAdditionChange(`Is ${plain}`, 'habits');
  const [, who, name] =
    /^(an? [\p{L} -]+?) (?:called|named) (\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?)$/u.exec(plain) ?? [];
  // With a word like "with" before "called", the name may belong to something else, as in "a pilot
  // with a parrot called Rex", so the phrase stays whole. The name change goes first because
  // statementToChanges accepts a list only if it starts with one.
  if (who && !/ (?:with|whose|who|of|in|on|at|from|for) /i.test(who))
    return [createNameChange(name!), ...[parsePhraseAfterIs(who) ?? []].flat()];
  if (/^(?:an?|the) /i.test(plain)) return { kind: 'become', phrase: plain };
  if (findOccupation(phrase) && !/ /.test(phrase))
    return { kind: 'become', phrase: parsePersonaFacts(phrase).phrase ?? phrase };
  const [verb = '', ...rest] = plain.split(' ');
  // A thing at the start, as in "hair red", describes that thing and not the persona, unless the
  // word is also a verb.
  if (rest.length && (isThingWord(verb) || isBodyPart(verb)) && !isVerb(verb.toLowerCase())) return undefined;
  if (/^(?:not|never) /i.test(plain)) return { kind: 'go', what: rest.join(' '), otherwise: 'said' };
  // "love dogs" becomes the sentence "she loves dogs". The pronoun only lends it a subject;
  // toThirdPerson drops it again. Endings such as -ed and -ing are left out, as they describe a
  // state.
  if (
    rest.length &&
    (isVerb(verb.toLowerCase()) || /^(?:dislike|enjoy|adore|detest|despise)$/i.test(verb)) &&
    !/(?:ed|ing|n)$/.test(verb)
  )
    return statementToChanges(`she ${thirdPersonSingularOf(verb.toLowerCase())} ${rest.join(' ')}`);
  // A single word states a quality without a direction, hence step 0.
  return /^[\p{L}-]+$/u.test(plain)
    ? { kind: 'degree', quality: plain.toLowerCase(), step: 0 }
    : createTextAdditionChange(`Is ${toThirdPerson(plain)}`, 'habits');
}

export function statementToChanges(sentence: string): PersonaChange | PersonaChange[] | undefined {
  const [whose = '', whom = ''] = sentence.toLowerCase().split(' ');
  const gender = detectPersonaGender(undefined, [
    /^(?:her|his|their|my)$/.test(whose) ? ({ her: 'she', his: 'he' }[whose as 'her'] ?? 'they') : whose,
  ]);
  // With a possessive at the start, the subject is someone or something else, so the sentence is
  // kept as text. "my character" is the persona and goes on.
  if (/^(?:her|his|their|my)$/.test(whose) && whom !== 'character')
    return createTextAdditionChange(upperFirst(toThirdPerson(sentence, gender)));
  const is = /^(?:\w+ (?:is|am|are|was)|\w+'(?:s|m|re)) (?:now |also |really |actually )?(.+)$/i.exec(sentence);
  if (is && !/^(?:\w+ing|\w+ed|from|in|on|at|afraid|scared|the|not) ?/i.test(is[1]!)) {
    const read = parsePhraseAfterIs(is[1]!);
    const [first] = [read].flat();
    // A reading that is mere text is dropped. The sentence then reaches the end of the function,
    // where its pronouns are converted with the gender, which parsePhraseAfterIs doesn't know.
    if (first && (Array.isArray(read) ? first.kind === 'name' : first.kind !== 'add')) return read;
  }
  const has = /^(?:\w+ (?:has|have)|\w+'ve) (?:now |also |got )?(.+)$/i.exec(sentence)?.[1];
  // Leaves out "has" as a helper, as in "has to leave" or "has been ill", which is not about
  // owning something.
  if (has && !/^(?:been|to|never|always|\w+ed)\b/i.test(has)) return parsePhraseAfterHas(has);
  return createTextAdditionChange(
    upperFirst(toThirdPerson(sentence.replace(/^(?:my|the) character /i, 'she '), gender)),
  );
}

/**
 * Without a comparative the last word decides, so "very dark" is tested as "dark".
 */
export function parseToneChange(how: string): PersonaChange | undefined {
  const degree = parseQualityChange(how);
  const quality = degree?.quality ?? how.split(' ').at(-1)!;
  if (degree && degree.step < 0) {
    // Less of a tone needs another one: "less funny" asks for "serious", "less serious" for
    // "cheerful". If the replacement is the same tone, as for "less cheerful", there is no change.
    const other = /^(?:funny|silly|playful|humorous|light)$/.test(quality) ? 'serious' : 'cheerful';
    return findToneByWord(quality) && findToneByWord(quality) !== findToneByWord(other)
      ? { kind: 'tone', word: other }
      : undefined;
  }
  return findToneByWord(quality) ? { kind: 'tone', word: quality } : undefined;
}
