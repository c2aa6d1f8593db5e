/*
 * Works out who or what a phrase is about: the name to sing, the pronoun, and whether it can be
 * addressed. Word lists and capital letters supply the clues, and the rest of the prompt helps
 * only with the pronoun. Plural words come before gendered ones, and those before pronouns in the
 * prompt and lists of first names. A phrase that gives no sign of a being ends up as "it".
 */
import { table } from '../../../kit/table';
import { mensNames, womensNames } from '../../language/firstNames';
import { toTitleCase } from './titles';

export interface SongSubject {
  /** Words for the person or thing within a line, such as "my colleague Dave". */
  text: string;
  /** Name by which the song calls the person, such as "Dave", "Grandma" or "Anna and Ben". */
  name?: string;
  /** Form of address that is used instead of the name, such as "Mum". */
  call?: string;
  he: 'he' | 'she' | 'it' | 'they';
  /** The song is about a person or an animal, so it can address them. */
  isSomebody: boolean;
  /** The person is fictional or famous, such as "Captain Redbeard". */
  isFamous?: boolean;
}

const RELATIVES =
  'grandma|grandpa|granny|grandad|granddad|nana|nan|mum|mom|mama|mummy|mommy|mam|dad|papa|daddy|grandmother|grandfather|mother|father';
/**
 * Relatives that are sung by another word; those not listed just get a capital.
 */
const CALLED: Readonly<Record<string, string>> = table({
  grandmother: 'Grandma',
  grandfather: 'Grandpa',
  mother: 'Mama',
  father: 'Dad',
});
/**
 * The group tells "my grandparents" from "my parents".
 */
const CALLED_BOTH = /^(?:my|our) (grand)?parents$/i;
const SHE =
  /\b(?:daughters?|mother|mum|mom|mama|mummy|mommy|sister|wife|grandma|grandmother|granny|nana|nan|girl|woman|queen|widow|witch|lady|aunt|auntie|girlfriend|landlady|bride|princess|niece|mermaid|goddess|waitress|Mrs|Ms|Miss|heroine|nun|actress|empress|duchess|fiancée|godmother|stepmother|stewardess|ballerina)\b/i;
const HE =
  /\b(?:son|father|dad|papa|daddy|brother|husband|grandpa|grandfather|grandad|granddad|boy|man|guy|king|knight|uncle|boyfriend|landlord|prince|cowboy|nephew|groom|Mr|Lord|Sir|fiancé|wizard|monk|emperor|duke|godfather|stepfather|fisherman|postman|fireman|salesman|milkman|policeman|snowman)\b/i;
/**
 * These words show that the subject is a being, but don't decide the pronoun. Some are also in the
 * lists above, which are checked first.
 */
const PEOPLE_OF_UNKNOWN_GENDER =
  /\b(?:friend|colleague|boss|neighbou?r|ex|coworker|co-worker|roommate|flatmate|teacher|trainer|coach|doctor|nurse|detective|pirate|captain|sailor|soldier|vampire|ghost|zombie|robot|dragon|monster|giant|alien|astronaut|hero|villain|thief|spy|assassin|clown|chef|cook|baker|farmer|driver|keeper|king|singer|dancer|baby|kid|child|grandson|granddaughter|twin|cousin|dog|puppy|cat|kitten|horse|pony|goat|parrot|bird|goldfish|fish|hamster|rabbit|bunny|turtle|tortoise|snail|raccoon|bear|fox|wolf|owl|crow|shark|whale|octopus|crab|frog|squirrel|hedgehog|mouse|rat|penguin|elephant|donkey|pig|cow|sheep|lion|tiger|monkey|giraffe|duck|goose|rooster|chicken|hen|lizard|snake|unicorn|skeleton|satellite|stranger|someone|somebody|person|player|student|artist|painter|poet|writer|musician|drummer|guitarist|president|judge|lawyer|gardener|librarian|plumber|janitor|wanderer|traveller|traveler|barista|colleagues|landlord|husky|labrador|poodle|beagle|dachshund|guinea pig|ferret|llama|alpaca|toddler|teenager|bride|waiter|sibling|grandchild|boxer|runner|knight|mayor|minister|conductor|tailor|shepherd|hermit|ferryman|leader|manager|secretary|receptionist|caretaker|hairdresser|postwoman|sheriff|marshal|officer|cop|bartender|actor|electrician|carpenter|butcher|florist|smuggler|miner|engineer|scientist|pilot|firefighter|paramedic|midwife|plumber|bouncer|referee|goalkeeper|priest|vicar|nun|witness|prisoner|beggar|queen|greyhound|spaniel|corgi|collie|in-law)\b/i;
const MANY =
  /^(?:two|three|four|five|six|the two|some|both|all|those|these|everyone|everybody)\b|\b(?:children|kids|friends|sisters|brothers|twins|parents|grandparents|nurses|teachers|colleagues|neighbou?rs|people|grandchildren|dwarves|elves|soldiers|sailors|heroes|men|women|daughters|sons|cats|dogs|crew|cousins|students|knights|pirates|lovers|couple|aunts|uncles)\b/i;

/**
 * "Anna and her dog Ben" gives "Anna" and "Ben". The lookbehind excludes pairs after words such as
 * "from" and "in", where the names may be places.
 */
const PAIR =
  /(?<!\b(?:between|from|in|to) )\b((?:Grandma |Grandpa |Aunt |Uncle )?\p{Lu}\p{Ll}+) (?:and|&) (?:(?:her|his|their|my) (?:\p{Ll}+ ){1,2})?((?:Grandma |Grandpa |Aunt |Uncle )?\p{Lu}\p{Ll}+)\b/u;
const TITLES =
  /^(?:Mrs?|Ms|Miss|Dr|Lord|Lady|King|Queen|Prince|Princess|Captain|Sir|Saint|St|Aunt|Uncle|Grandma|Grandpa|Count|General|Doctor|Professor|Father|Sister|Brother|Big|Old)$/;
const TITLED =
  /^(?:Lord|Lady|King|Queen|Prince|Princess|Captain|Sir|Saint|Count|General|Emperor|Baron|Baroness|Countess|Wizard|Pirate) /i;
/**
 * Capitalized words that don't begin a name, such as days, months and languages.
 */
const NO_NAME =
  /^(?:I|My|Our|The|A|An|Her|His|Mon|Tues|Wednes|Thurs|Fri|Satur|Sun|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)days?|Christmas|Halloween|Easter|January|February|March|April|May|June|July|August|September|October|November|December|English|German|Spanish|French|Italian|Irish|American)$/;
const PLACED = /^(?:in|to|from|at|near|of|through|across|over|around|for|on)$/i;

/**
 * Returns the first run of capitalized words that isn't a place, so "my colleague Dave" gives
 * "Dave".
 */
function findPersonName(text: string): string | undefined {
  const words = text.split(' ');
  const isName = (word = '') => /^\p{Lu}[\p{L}'’-]*$/u.test(word) && !NO_NAME.test(word);
  for (let i = 0; i < words.length; i++) {
    if (!isName(words[i])) continue;
    // A name after a preposition is taken for a place and skipped.
    if (PLACED.test(words[i - 1] ?? '')) {
      // After "at", the name is a place, as in "at St Luke's".
      while (isName(words[i + 1]?.replace(/['’]s$/, ''))) i++;
      continue;
    }
    let end = i;
    // A number may belong to a name: "Commodore 64".
    while (
      isName(words[end + 1]) ||
      /^\d{1,4}$/.test(words[end + 1] ?? '') ||
      (words[end + 1] === '&' && isName(words[end + 2]))
    )
      end++;
    // A title alone, such as "Captain", counts as a name only in a phrase of one or two words; in
    // a longer one the search goes on. "Our neighbours the Smiths" gives "the Smiths".
    const name = words
      .slice(i, end + 1)
      .join(' ')
      .replace(/['’]s$/, '');
    // After "the", a single name is a place, but "the Smiths" are people.
    if (!TITLES.test(name) || words.length < 3)
      return /^the$/i.test(words[i - 1] ?? '') && /s$/.test(name) && i > 1 ? `the ${name}` : name;
  }
  return undefined;
}

/** `around` is the whole prompt. */
export function resolveSongSubject(text: string, around: string): SongSubject {
  // After a possessive, only the last noun is meant: "my grandfather's boat" is a boat.
  const owned = text.split(/(?:['’]s|s['’]) (?=\p{Ll})/u).at(-1)!;
  const isOwned = owned !== text;
  // Everything from the first preposition or "and" is cut, so the cats in "a man with three cats"
  // don't make the subject plural.
  const head = owned.replace(/ (?:of|with|in|from|at|on|and|for|about|between) .*/, '');
  const pair = PAIR.exec(text);
  const [, here, there] = /\bbetween (\p{Lu}[\p{L}'-]+) and (\p{Lu}[\p{L}'-]+)/u.exec(text) ?? [];
  // "Dave's boat" gets no name, because the phrase is about the boat.
  const name = here ? `${here} and ${there}` : /['’]s \p{Ll}/u.test(text) ? undefined : findPersonName(text);
  const relative = new RegExp(`\\b(?:${RELATIVES})\\b`, 'i').exec(text)?.[0].toLowerCase();
  const isOwn = /^(?:my|our) /i.test(text);
  // "My mother" and "mother" alone both give "Mama", but "a mother" gives nothing, since she isn't
  // the singer's own. "My aunt Rosa" gives "Aunt", which needs a name after it.
  const family =
    relative && !isOwned && !/in[- ]law/i.test(text) && (isOwn || text.toLowerCase() === relative)
      ? (CALLED[relative] ?? toTitleCase(relative))
      : name
        ? toTitleCase(/^(?:my|our) (?:\p{L}+ )?(aunt(?:ie|y)?|uncle) (?=\p{Lu})/u.exec(text)?.[1] ?? '') || undefined
        : undefined;
  const isElder = /^Gran|^Nan|^Aunt|^Uncle/.test(family ?? '');
  const both = CALLED_BOTH.exec(text);
  // Parents come first, then a pair, then an elder with a name, such as "Aunt Rosa". Otherwise the
  // name is preferred to the word for the relative. An elder's title isn't added if the name
  // already contains it.
  const called = both
    ? both[1]
      ? 'Grandma and Grandpa'
      : 'Mum and Dad'
    : pair
      ? `${pair[1]} and ${pair[2]}`
      : family && name && isElder && !name.toLowerCase().includes(family.toLowerCase())
        ? `${family} ${name}`
        : (name ?? family);
  // The last word is looked up, because a title may come before the name, as in "Captain Anna".
  const first = (name ?? '').toLowerCase().split(' ').at(-1)!;
  // Only the first pronoun in the prompt counts. With an empty text, the word and name lists
  // decide alone.
  const spoken = /\b(?:he|she|his|her|him)\b/i.exec(around)?.[0].toLowerCase() ?? '';
  const isMany = Boolean(pair) || MANY.test(head);
  const kin = SHE.test(head) ? 'she' : HE.test(head) ? 'he' : undefined;
  const known = womensNames.has(first) ? 'she' : mensNames.has(first) ? 'he' : undefined;
  const isBeing = Boolean(kin || PEOPLE_OF_UNKNOWN_GENDER.test(head) || isMany || known);
  const meant = /^(?:she|her)$/.test(spoken) ? 'she' : spoken ? 'he' : undefined;
  // For "my colleague Sam" in a prompt with "she", the pronoun from the prompt wins over the list
  // of names. Without a pronoun or a known name, a being whose name ends in "a" becomes "she" and
  // any other "he".
  const he = isMany
    ? 'they'
    : (kin ??
      ((isBeing || name) && meant ? meant : undefined) ??
      known ??
      (isBeing ? (/a$/.test(first) ? 'she' : 'he') : 'it'));
  // An unknown name also counts as somebody if the prompt uses a personal pronoun, because the
  // result is then not "it".
  const isSomebody = isBeing || (Boolean(name) && he !== 'it');
  // "My mum Carol" has the name "Carol" and the form of address "Mum". Elders have none, since
  // their title is already part of the name.
  const call = family && name && !isElder && called === name ? family : undefined;
  return { text, name: called, ...(call && { call }), he, isSomebody, isFamous: TITLED.test(called ?? '') };
}
