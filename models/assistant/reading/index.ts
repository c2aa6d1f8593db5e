/*
 * Turns a free-form message into PersonaFacts, and merges the facts of later messages into those
 * already known. parsePersonaFacts first reads name, gender, age and traits from the whole
 * message, then looks in each sentence for a phrase that says who the persona is. Whatever follows
 * that phrase, and every other sentence, goes through findMoreStatements, which cuts it into
 * clauses and keeps those that tell something. These are put into the third person and filed by
 * topic. The name has to be found first, because it is removed from the text before the sentences
 * are split.
 */
import { chooseIndefiniteArticle, type Gender, upperFirst } from '../../language/pronouns';
import { replaceCurlyQuotes } from '../../language/quotes';
import { isVerb } from '../../storyteller/reading/verbs';
import { isClothingPhrase } from '../words/clothes';
import { type Occupation, occupations } from '../words/occupations';
import { type PersonalityTrait, personalityTraits } from '../words/traits';
import { detectPersonaGender, isOnlyGender, parsePersonaAge, parsePersonaName } from './identity';
import { findTopicOfStatement, isPastTenseVerb, type PersonaTopic, toThirdPerson } from './statements';

export { type PersonaTopic, toThirdPerson } from './statements';

/** Sentences begin with their verb, and have placeholders instead of pronouns. */
export interface PersonaFacts extends Record<PersonaTopic, string[]> {
  name?: string;
  gender?: Gender;
  /** Age in the user's words, such as "34" or "thirties". */
  age?: string;
  /** Who the persona is, for example "a shy botanist". */
  phrase?: string;
  /** The main word of each personality trait that the user named. */
  tempers: string[];
}

export const PERSONA_TOPICS = [
  'looks',
  'habits',
  'past',
  'wants',
  'fears',
  'secret',
  'ties',
] as const satisfies PersonaTopic[];
/**
 * The fields that hold arrays; merging and the check for emptiness go through this list, so a new
 * array field has to be added here to be seen by them.
 */
const lists = [...PERSONA_TOPICS, 'tempers'] as const;
export const createEmptyFacts = () =>
  Object.fromEntries(lists.map(name => [name, [] as string[]])) as unknown as PersonaFacts;

/** Single values such as the name are replaced; sentences are added. */
export function mergePersonaFacts(known: PersonaFacts, facts: PersonaFacts): PersonaFacts {
  // A Set drops sentences that are already known word for word and keeps the older ones in front.
  // The arrays are new, so neither argument is changed.
  const joined = Object.fromEntries(lists.map(name => [name, [...new Set([...known[name], ...facts[name]])]]));
  // Fields that are absent or undefined are left out here, so a message without an age can't erase
  // the known one.
  const said = Object.fromEntries(Object.entries(facts).filter(([, value]) => typeof value === 'string'));
  // "Make her a man" changes only the gender, not the occupation.
  if (known.phrase && facts.phrase && isOnlyGender(facts.phrase)) delete said.phrase;
  return { ...known, ...said, ...joined };
}

/**
 * A persona with a single trait or sentence already counts as having facts; the empty arrays from
 * createEmptyFacts do not.
 */
export const hasAnyFacts = (facts: PersonaFacts) =>
  Boolean(facts.name || facts.gender || facts.age || facts.phrase || lists.some(name => facts[name].length));

function named<Entry extends { words: string }>(entries: readonly Entry[], text: string) {
  // Spaces around the text and around each word make the search match whole words, with an
  // optional plural "s": "baker" is found in "two bakers" but not in "bakery".
  const words = ` ${text.toLowerCase().replace(/[^\p{L}' -]/gu, ' ')} `;
  return entries.filter(entry =>
    entry.words.split('|').some(word => word && (words.includes(` ${word} `) || words.includes(` ${word}s `))),
  );
}
/**
 * With several matches the order of the occupations table decides, not the order in the text.
 */
export const findOccupation = (text: string): Occupation | undefined => named(occupations, text)[0];
const tempersIn = (text: string): PersonalityTrait[] => named(personalityTraits, text);

const wordsBeforeIdentity =
  /^(?:,|be|i'm|am|is|she's|he's|they're|are|as|play|me|her|him|them|maybe|perhaps|about|for|or|like|it's|someone|somebody|myself|:)$/;
/**
 * Words that close the identity phrase. What comes after them describes the persona further and is
 * left to findMoreStatements.
 */
const phraseEnd =
  /^(?:,|who|that|which|with|from|in|and|but|because|aged?|named|called|whose|on|at|for|where|when|trying|looking|searching|living|working|running|hiding|to)$/;
const someone = /^(?:i|my|me|she|her|he|his|him|they|their|them|am|is|are|was|were)(?:'\w+)?$/;
const otherThings =
  /\b(?:persona|character|scene|scenario|opening|portrait|picture|image|bit|lot|few|name|summary|story|question|idea|minute|moment)\b/i;
/**
 * "Old" counts as part of an age after "year" or "years" alone, so "an old baker" keeps its
 * adjective while "34 years old" is dropped whole.
 */
const isAge = (word: string, before = '') =>
  /^\d|^years?$|-old$/.test(word) || (word === 'old' && /^years?$/.test(before));

/**
 * In "her brother is a baker" the article follows "is", and "her" stands three words before it, so
 * the baker is the brother. "My character is a baker" is let through.
 */
const isAboutOtherPerson = (words: readonly string[], at: number) =>
  /^(?:is|are)$/.test(words[at - 1] ?? '') &&
  /^(?:whose|her|his|their|my)$/.test(words[at - 3] ?? '') &&
  !/^(?:character|persona)$/.test(words[at - 2]!);

/** In "I want to be a shy botanist who talks to moss", the phrase is "a shy botanist". */
export function findPersonaPhrase(words: readonly string[]): { phrase: string; end: number } | undefined {
  const small = words.map(word => word.toLowerCase());
  const endAfter = (start: number) => {
    const length = small.slice(start).findIndex(word => phraseEnd.test(word));
    return length < 0 ? words.length : start + length;
  };
  for (const [i, word] of small.entries()) {
    const isArticle =
      /^(?:an?|the)$/.test(word) &&
      (i === 0 || wordsBeforeIdentity.test(small[i - 1]!)) &&
      !isAboutOtherPerson(small, i);
    // Accepts a message that starts without an article, such as "shy botanist, 34". It must name
    // an occupation and contain no pronoun or verb before the phrase ends, otherwise a whole
    // sentence would be taken for a phrase.
    const isWordList = () => {
      const own = small.slice(0, endAfter(0));
      return i === 0 && Boolean(findOccupation(own.join(' '))) && !own.some(part => someone.test(part) || isVerb(part));
    };
    if (!isArticle && !isWordList()) continue;
    const start = isArticle ? i + 1 : i;
    const end = endAfter(start);
    // Ages are filtered out because they are stored separately, and the article is chosen again
    // afterwards: "a 34-year-old engineer" leaves "engineer", which needs a new one. The limit of
    // nine words keeps a run-on sentence from becoming the phrase.
    const own = words
      .slice(start, Math.min(end, start + 9))
      .filter((part, at, rest) => !isAge(part.toLowerCase(), rest[at - 1]));
    const phrase = own.join(' ');
    if (phrase && !otherThings.test(phrase))
      return { phrase: `${word === 'the' ? word : chooseIndefiniteArticle(phrase)} ${phrase}`, end };
  }
  return undefined;
}
/**
 * Cuts out " called Mo" or " named Mo" together with the space before it. In "a baker called Mo
 * who sings" the match is at 7, the space after "called" at 14, and the text resumes at 14 + 1 + 2
 * = 17, giving "a baker who sings".
 */
function removeName(text: string, name = '') {
  const small = text.toLowerCase();
  const found = [' called ', ' named '].map(word => small.indexOf(word + name.toLowerCase())).find(at => at >= 0);
  if (!name || found === undefined) return text;
  return text.slice(0, found) + text.slice(text.indexOf(' ', found + 1) + 1 + name.length);
}

export function parsePersonaFacts(message: string, known?: Gender): PersonaFacts {
  const facts = createEmptyFacts();
  const plain = replaceCurlyQuotes(message.slice(0, 4000)).replace(/["*_]/g, '');
  // Marks stay in this list as separate words because the readers of name and age depend on them.
  // The parts below keep just the commas.
  const all = plain.match(/[\p{L}\p{N}][\p{L}\p{N}'/-]*|[,.!?;:\n]/gu) ?? [];
  const name = parsePersonaName(all);
  const parts = removeName(plain, name)
    .split(/[.!?;\n]/)
    .map(part => part.match(/[\p{L}\p{N}][\p{L}\p{N}'/-]*|,/gu) ?? []);
  const phrases = parts.map(findPersonaPhrase);
  // The first sentence with a phrase decides who the persona is. At -1 there is no phrase, and no
  // sentence below is shortened.
  const first = phrases.findIndex(Boolean);
  const { phrase } = phrases[first] ?? {};
  const gender = detectPersonaGender(phrase, all);
  const given = { name, gender, age: parsePersonaAge(all), phrase };
  Object.assign(facts, Object.fromEntries(Object.entries(given).filter(([, value]) => value)));
  // "Years old" is removed first so that the "old" in an age can't be matched as a trait.
  facts.tempers = tempersIn(plain.replace(/years?[ -]old/gi, '')).map(({ words }) => words.split('|')[0]!);

  for (const [i, words] of parts.entries()) {
    for (const clause of findMoreStatements(words.slice(i === first ? phrases[i]!.end : 0))) {
      // A gender found in this message wins over the known one when pronouns are chosen.
      const text = upperFirst(toThirdPerson(clause, gender ?? known).trim());
      if (text.includes(' ')) facts[findTopicOfStatement(text)].push(text);
    }
  }
  return facts;
}

const clauseWithoutFacts =
  /^(?:i (?:don't|do not) (?:know|care|mind)|i can't decide|i want to (?:be|play)|i'd like to (?:be|play)|i would like|make|build|give|create|write|draw|paint|call|name|my name|her name|his name|their name|can|could|please|let|hi|hello|hey|ok|okay|yes|no|thanks|thank|what|how|why|do|are|you|aged?|named|called|\d\S*)(?![\w'])/i;
const naming =
  /^(?:[Ii]'m|[Ii] am|[Ss]he's|[Ss]he is|[Hh]e's|[Hh]e is|[Tt]hey are|[Tt]hey're)(?: an?| the| \p{Lu}\S*| \S*\d\S*)(?: |$)/u;
const doing =
  /^(?:i|she|he|they|i'm|i've|she's|he's|they're|they've|never|always|often|secretly|can't|cannot|won't|doesn't|has|is|was|had)$/i;
const owned = /^(?:my|her|his|their)$/i;

/**
 * Splits at commas and at relative pronouns that refer to the persona, then gives each clause a
 * verb: "with two dogs" becomes "has two dogs", "from Leeds" becomes "comes from Leeds". "Whose"
 * starts its clause with "my", so "whose brother left" reads like "my brother left".
 */
function findMoreStatements(words: readonly string[]): string[] {
  const clauses: string[][] = [[]];
  for (const word of /^(?:somebody|someone)$/i.test(words[0] ?? '') ? words.slice(1) : words) {
    const clause = clauses.at(-1)!;
    // Whether "who" refers to the persona. It does in "a baker from Leeds who can't sleep", but not in "she has a twin
    // who can't sleep".
    const isOfThem =
      /^(?:who|whose|that)$/i.test(word) &&
      (!clause.length || (!/^that$/i.test(word) && /^(?:with|from|named|called)$/i.test(clause[0]!)));
    if (word === ',' || isOfThem) clauses.push(/^whose$/i.test(word) ? ['my'] : []);
    else clause.push(word);
  }
  return clauses.flatMap(clause => {
    const [first = '', ...rest] = /^(?:and|but)$/i.test(clause[0] ?? '') ? clause.slice(1) : clause;
    const text = [first, ...rest].join(' ');
    if (/^with$/i.test(first))
      return [findTopicOfStatement(rest.join(' ')) === 'looks' ? rest.join(' ') : `has ${rest.join(' ')}`];
    const worn = /^in$/i.test(first) && rest.join(' ').replace(/ (?:called|named) \S+$/i, '');
    if (worn && isClothingPhrase(worn)) return [`wears ${worn}`];
    if (/^from$/i.test(first)) return [`comes ${text}`];
    if (clauseWithoutFacts.test(text) || naming.test(text)) return [];
    const isTold =
      owned.test(first) && rest.some(word => /^(?:is|are|has|have)$/.test(word) || isPastTenseVerb(word.toLowerCase()));
    return doing.test(first) || isVerb(first.toLowerCase()) || isTold || findTopicOfStatement(text) === 'looks'
      ? [text]
      : [];
  });
}
