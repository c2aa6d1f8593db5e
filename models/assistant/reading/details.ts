/*
 * Turns phrases from a request into changes by testing them against patterns in a fixed order,
 * from special to general. Separate readers take what follows "is", what follows "has", a noun
 * with its description, and a whole sentence. They hand text to one another: a sentence with "is"
 * is passed on as a description, and a description that starts with a verb is made into a sentence
 * again. Undefined means that the phrase was not understood as a change, so callers must expect it
 * as well as a single change or a list.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { byOneOf } from '../../language/inflect';
import { upperFirst } from '../../language/pronouns';
import { isAnimal, isNoun } from '../../storyteller/reading/nouns';
import { isVerb } from '../../storyteller/reading/verbs';
import { isLook } from '../editing/looks';
import { isRelated } from '../words/related';
import { toneIn, toneOf } from '../words/tones';
import { callingIn, readFacts } from '.';
import { aboutThem } from './about';
import { add, BODY, type Change, type Invention, named } from './change';
import { degreeIn } from './quality';
import { ageIn, ageWithin, genderIn, isGenderAlone, numberIn } from './who';

export const isThing = (word: string) => isRelated(word) || isNoun(word.toLowerCase());
/**
 * BODY is set in a group because it is inserted into a larger pattern. "A long beard" splits into
 * "long" and "beard".
 */
const ofBody = new RegExp(`^(?:an? )?(.+?) (${BODY})$`, 'i');
const body = new RegExp(`^(?:${BODY})$`, 'i');
export const isBody = (noun: string) => body.test(noun);
/**
 * Way is 1 for older and -1 for younger. "Few" and "couple" count as three, so "a couple of years
 * younger" gives -3. A count that is zero or can't be read gives undefined.
 */
export const yearsBy = (years: string, way: number): Change | undefined => {
  const by = /^a$/i.test(years) ? 1 : /^few|couple$/i.test(years) ? 3 : numberIn(years);
  return by ? { kind: 'years', by: by * way, isExact: true } : undefined;
};

const inventions = new Map<string, Invention>([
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

export function having(what: string): Change | Change[] | undefined {
  const plain = what.replace(/^(?:an?|some) /i, '');
  // Removes one leading adjective and any clause after the noun, so "new nickname that suits her"
  // is looked up as "nickname". The rest must equal a key: "secret lover" is not a secret to
  // invent.
  const invention = inventions.get(
    plain.toLowerCase().replace(/^(?:new|different|french|nice|better) | (?:that|which|with) .*$/g, ''),
  );
  if (invention) return { kind: 'invent', what: invention };
  // A request for a picture, scene or sheet is not a possession, and "back" asks for something to
  // return. Neither may end up as "Has …" in the text.
  if (NOT_OF_THEM.test(plain) || /^back | back$/i.test(plain)) return undefined;
  const [, how, noun] = ofBody.exec(what) ?? [];
  if (noun) return formed(noun, how!);
  const [, more = '', of] = /^(?:an? )?(\S+er|(?:more|less) \S+) (\S+)$/i.exec(what) ?? [];
  // The pattern also fits words such as "silver" in "silver ring", so degreeIn decides whether it
  // is a comparison.
  const degree = of && degreeIn(more);
  if (degree) return { kind: 'degree', of, ...degree };
  const job = /^(?:job|work|career) as (.+)$/i.exec(plain)?.[1];
  if (job) return { kind: 'become', phrase: job };
  // Whatever is left becomes a sentence. A phrase that has its own verb, like "wears a hat", keeps
  // it; others get "Has". Words for visible things file it under looks, the rest under habits.
  const thing = aboutThem(what);
  return add(
    /^(?:wears?|carries|owns?) /i.test(what) ? upperFirst(thing) : `Has ${thing}`,
    /\b(?:hair|eyes?|scars?|freckles|beard|glasses|tattoos?|skin|face|horns|wings|tail|limp|teeth|hat|coat)\b/i.test(
      what,
    )
      ? 'looks'
      : 'habits',
  );
}
/** Nouns for what a persona makes or does, not owns. */
const NOT_OF_THEM =
  /^(?:opening |new |first |better |nice |good )*(?:portrait|picture|image|avatar|face|scene|scenario|opening|first page|stats|sheet|inventory|skills|more (?:details?|text)|more)$/i;

/**
 * Whether the adjective belongs to the noun ("make her laugh quieter") and not to the person ("make her look older").
 */
export const isOfNoun = (noun: string, how: string) =>
  (Boolean(degreeIn(how)) || isLook(how)) &&
  !/^(?:look|seem|feel|sound|act|be|an?|a bit|bit|much|more|less|very|slightly|even|far|way|quite|not|never|grow|get|too)$|ly$/i.test(
    noun,
  ) &&
  !isLook(noun) &&
  !degreeIn(noun);
export const STORY = /^(?:backstory|background|past|history|life|childhood|personality|character)$/i;

/** Example: "Her eyes are green", "her shop is a bakery", "her hair longer". */
export function formed(noun: string, how: string): Change | Change[] | undefined {
  if (/^(?:with|like|to) /i.test(how)) return undefined;
  const plain = how.replace(/^(?:be|become|look|to be) /i, '');
  // The last word decides what kind of noun it is, so "older sister" is treated as a sister.
  const thing = noun.split(' ').at(-1)!;
  if (/^(?:job|profession|occupation|trade|career|work|race|species|class)$/i.test(thing))
    return { kind: 'become', phrase: plain };
  // A word of mood sets the tone of the story. Only "character" and "personality" may otherwise
  // describe the person, as in "her personality is shy".
  if (STORY.test(thing)) return toned(plain) ?? (/^(?:character|personality)$/i.test(thing) ? being(plain) : undefined);
  if (/^(?:name)$/i.test(thing)) return named(plain);
  if (/^(?:gender|sex)$/i.test(thing)) return being(`a ${plain}`);
  // A capital letter marks a place name. "A small town" has none and goes on to the later checks.
  if (/^(?:home ?town|home|city|town|birthplace)$/i.test(thing) && /^\p{Lu}/u.test(plain))
    return add(`Lives in ${plain}`, 'habits');
  if (/^(?:eye|hair) colou?r$/i.test(noun))
    return { kind: 'look', noun: /^eye/i.test(noun) ? 'eyes' : 'hair', how: plain };
  const degree = degreeIn(plain);
  if (degree) return { kind: 'degree', of: thing, ...degree };
  // Drops a repeated noun, so "green eyes" said of eyes leaves "green". The noun comes from the
  // user's text and is escaped before it enters the expression.
  const look = plain.replace(new RegExp(`^(?:an? )?(.+) ${escapeRegExp(thing)}$`, 'i'), '$1');
  if (isRelated(thing) && /^\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?$/u.test(plain)) return named(plain, thing);
  // The first word is tested too, for relations such as "mother in law", where the last word says
  // nothing about kinship.
  const isKin = isRelated(thing) || isRelated(noun.split(' ')[0]!);
  // Two animals are left for the exchange below, so "her dog is a cat" replaces the dog. A look of
  // a relative is also left for later.
  if (isKin && !(isAnimal(thing) && isAnimal(plain.split(' ').at(-1)!)) && !isLook(look)) {
    return add(`{Her} ${noun} ${/s$/.test(thing) ? 'are' : 'is'} ${aboutThem(plain)}`, 'ties');
  }
  if (/^(?:an?|the|her|his|their|my|two|three) /i.test(plain) || isThing(plain))
    return { kind: 'swap', what: noun, by: plain };
  // A single unknown word is accepted as a look, but not adverbs or states such as "missing",
  // which describe no appearance.
  return isLook(look) ||
    (/^[\p{L}-]+$/u.test(look) && !/^(?:alive|dead|gone|missing|back|here|there|away)$|ly$/i.test(look))
    ? { kind: 'look', noun: thing, how: look }
    : undefined;
}

export function being(how: string): Change | Change[] | undefined {
  const plain = how.replace(/^(?:be|become|look|seem) /i, '').trim();
  const exact = /(?:, |\b(?:maybe|about|around|say|perhaps|like) )(\d{1,4})$/i.exec(plain)?.[1];
  if (exact) return { kind: 'age', age: Number(exact) };
  const [, way, bound] =
    /^(older than|more than|over|at least|younger than|less than|under) (\d{1,3})(?: years old)?$/i.exec(plain) ?? [];
  // A limit becomes a definite age just beyond it: "over 30" gives 32, "under 20" gives 18, and
  // "at least 30" stays 30.
  if (way)
    return { kind: 'age', age: Number(bound) + (/^(?:older|more|over)/i.test(way) ? 2 : /^at/i.test(way) ? 0 : -2) };
  // "Too quiet" is understood as a request for the opposite.
  const tooMuch = /^(?:much |way |a bit |a little |far )?too ([a-z-]+)$/i.exec(plain)?.[1];
  if (tooMuch) return { kind: 'degree', quality: tooMuch.toLowerCase(), step: -2 };
  const years = /^(?:(?:about|around|maybe|at least) )?(?:an? )?(\w+|couple of) years? (older|younger)$/i.exec(plain);
  if (years) return yearsBy(years[1]!.split(' ')[0]!, /older/i.test(years[2]!) ? 1 : -1);
  // Lists are split only if each part is a degree, an age or one lower-case word. "Anna and Bob"
  // stays whole because of its capitals. Each part is then read by itself, and parts without a
  // result drop out.
  const parts = plain.split(/,? and |, /);
  if (
    parts.length > 1 &&
    parts.every(part => degreeIn(part) || ageIn(['is', ...part.split(' ')]) || /^[a-z-]+$/.test(part))
  ) {
    return parts.flatMap(part => being(part) ?? []);
  }
  if (/^like /i.test(plain)) return add(`Looks ${aboutThem(plain)}`, 'looks');
  const degree = degreeIn(plain);
  // This comes before the general degree, so a stronger mood word changes the tone of the text and
  // not a trait.
  if (degree && degree.step > 0 && toneIn(degree.quality)) return { kind: 'tone', word: toneIn(degree.quality)! };
  if (degree && /^(?:old|young)$/.test(degree.quality)) {
    // Steps of 1, 2 and 3 mean 5, 10 and 25 years. The signs multiply: "younger" at step 1 gives
    // -5, and "less young" at step -1 gives +5.
    const size = [0, 5, 10, 25][Math.abs(degree.step)]!;
    return { kind: 'years', by: size * Math.sign(degree.step) * (degree.quality === 'old' ? 1 : -1) };
  }
  if (degree) return { kind: 'degree', ...degree };
  const age = ageIn([
    'is',
    ...plain.replace(/^(?:an? |in (?:her|his|their|my) (?:early |mid |late )?|maybe |about |around )/i, '').split(' '),
  ]);
  // The age must be the whole phrase. "40 years old" leaves "40", but "40 year old baker" leaves
  // several words and is read further as a description.
  const isAge =
    age &&
    !/ /.test(
      plain.replace(
        /^(?:in (?:her|his|their|my) (?:early |mid |late )?|maybe |about |around )|[ -]years?[ -]old$/gi,
        '',
      ),
    );
  // If the age is not a plain number, ageWithin gets the full phrase, which still holds words such
  // as "early" or "late".
  if (isAge)
    return {
      kind: 'age',
      age: numberIn(age) ?? ageWithin(age, plain),
    };
  if (isGenderAlone(plain)) {
    const phrase = /^(?:an? |non|(?:fe)?male$)/i.test(plain) ? plain : `a ${plain}`;
    return { kind: 'gender', gender: genderIn(plain, []) ?? 'they', phrase };
  }
  const phrase = plain.replace(/,? (?:with|who|from) .*$/is, '');
  // "A good cook" is a skill, not an occupation.
  if (/^an? (?:very )?(?:good|great|bad|terrible|excellent|passionate|talented|lousy) /i.test(plain))
    return add(`Is ${plain}`, 'habits');
  const [, who, name] =
    /^(an? [\p{L} -]+?) (?:called|named) (\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?)$/u.exec(plain) ?? [];
  // Words such as "with" show that the name belongs to someone else: in "a baker with a dog named
  // Rex", the persona must not become Rex.
  if (who && !/ (?:with|whose|who|of|in|on|at|from|for) /i.test(who))
    return [named(name!), ...[being(who) ?? []].flat()];
  if (/^(?:an?|the) /i.test(plain)) return { kind: 'become', phrase: plain };
  if (callingIn(phrase) && !/ /.test(phrase)) return { kind: 'become', phrase: readFacts(phrase).phrase ?? phrase };
  const [verb = '', ...rest] = plain.split(' ');
  // A phrase that starts with a thing, like "hair longer", is not about the person. Words that are
  // also verbs may go on.
  if (rest.length && (isThing(verb) || isBody(verb)) && !isVerb(verb.toLowerCase())) return undefined;
  if (/^(?:not|never) /i.test(plain)) return { kind: 'go', what: rest.join(' '), otherwise: 'said' };
  // "Live in Paris" becomes a sentence with "she" and goes to said. Endings like those of
  // "retired" or "broken" are kept out, since such words describe a state.
  if (
    rest.length &&
    (isVerb(verb.toLowerCase()) || /^(?:dislike|enjoy|adore|detest|despise)$/i.test(verb)) &&
    !/(?:ed|ing|n)$/.test(verb)
  )
    return said(`she ${byOneOf(verb.toLowerCase())} ${rest.join(' ')}`);
  // One unknown word counts as a trait with step 0, which asks for the quality itself and not for
  // more or less of it.
  return /^[\p{L}-]+$/u.test(plain)
    ? { kind: 'degree', quality: plain.toLowerCase(), step: 0 }
    : add(`Is ${aboutThem(plain)}`, 'habits');
}

/** Converts a new statement about the persona into changes. */
export function said(sentence: string): Change | Change[] | undefined {
  const [whose = '', whom = ''] = sentence.toLowerCase().split(' ');
  const gender = genderIn(undefined, [
    /^(?:her|his|their|my)$/.test(whose) ? ({ her: 'she', his: 'he' }[whose as 'her'] ?? 'they') : whose,
  ]);
  // "Her brother is a sailor" is about somebody else, so it is added as told. "My character" means
  // the persona and goes on.
  if (/^(?:her|his|their|my)$/.test(whose) && whom !== 'character') return add(upperFirst(aboutThem(sentence, gender)));
  const is = /^(?:\w+ (?:is|am|are|was)|\w+'(?:s|m|re)) (?:now |also |really |actually )?(.+)$/i.exec(sentence);
  if (is && !/^(?:\w+ing|\w+ed|from|in|on|at|afraid|scared|the|not) ?/i.test(is[1]!)) {
    const read = being(is[1]!);
    const [first] = [read].flat();
    // A list is accepted only if it starts with a name, and a single change only if it is more
    // than an addition. Otherwise the user's own sentence is kept below.
    if (first && (Array.isArray(read) ? first.kind === 'name' : first.kind !== 'add')) return read;
  }
  const has = /^(?:\w+ (?:has|have)|\w+'ve) (?:now |also |got )?(.+)$/i.exec(sentence)?.[1];
  if (has && !/^(?:been|to|never|always|\w+ed)\b/i.test(has)) return having(has);
  return add(upperFirst(aboutThem(sentence.replace(/^(?:my|the) character /i, 'she '), gender)));
}

export function toned(how: string): Change | undefined {
  const degree = degreeIn(how);
  const quality = degree?.quality ?? how.split(' ').at(-1)!;
  if (degree && degree.step < 0) {
    const other = /^(?:funny|silly|playful|humorous|light)$/.test(quality) ? 'serious' : 'cheerful';
    // "Less funny" asks for serious, and less of another mood for cheerful. There is no change if
    // the word has no tone or already shares the tone of its replacement, as with "less cheerful".
    return toneOf(quality) && toneOf(quality) !== toneOf(other) ? { kind: 'tone', word: other } : undefined;
  }
  return toneOf(quality) ? { kind: 'tone', word: quality } : undefined;
}
