/*
 * Works out who speaks from the words of a script. For the parser, it picks a speaker out of the
 * clause beside a quotation; for the choice of a voice, it adds a likely gender to a speaker's
 * name. Both paths share the same set of nouns for people, which is looked up in the singular, and
 * the same small word lists. The lists are in lower case, so words have to be converted before
 * they are looked up.
 */
import { genderImpliedByWords } from '../../language/pronouns';

/**
 * The list has to be separated by single spaces, and an entry can't contain a space itself. The
 * same helper also builds the sets of names and verbs below.
 */
const nouns = (list: string) => new Set(list.split(' '));

/**
 * Singular forms in lower case. Animals and other beings count as well, since "robot" or "owl" can
 * speak in a script. A new entry has two effects: findSpeakerInClause can then pick the word as a
 * speaker, and addImpliedGender no longer guesses a gender for a name that contains it.
 */
const PERSONS = nouns(
  'man woman boy girl child kid baby teenager teen person guy lady gentleman friend buddy mate neighbour neighbor stranger couple pair twin brother sister sibling mother mom mum father dad parent son daughter grandmother grandma granny grandfather grandpa aunt uncle cousin husband wife lover boyfriend girlfriend ex roommate flatmate colleague coworker boss manager employee customer waiter waitress barista chef cook baker butcher farmer fisherman gardener teacher student pupil professor scientist researcher inventor engineer programmer doctor nurse patient surgeon therapist psychologist vet detective inspector cop policeman policewoman officer suspect witness lawyer judge thief burglar robber criminal spy agent assassin soldier general captain sergeant commander pilot astronaut sailor pirate driver passenger conductor traveller traveler tourist guide explorer king queen prince princess knight lord wizard witch sorcerer sorceress mage elf dwarf orc goblin fairy dragon vampire werewolf ghost zombie demon angel god goddess monster alien robot android computer ai villain hero heroine superhero narrator host presenter reporter journalist announcer commentator broadcaster coach player athlete fan singer musician drummer guitarist artist painter writer poet author actor actress director priest monk nun bride groom politician president mayor salesman saleswoman seller librarian keeper guard butler maid servant hunter ranger cowboy sheriff bandit merchant blacksmith innkeeper bartender apprentice candidate applicant cashier clerk receptionist caller operator mechanic plumber carpenter tailor barber dentist postman hacker owner guest client shopkeeper referee trainer dancer baron duke duchess emperor empress cat dog fox bear wolf owl',
);
/**
 * Plurals that can't be found by cutting off an ending: "wolves" without "es" would be "wolv". The
 * singular on the right has to be in PERSONS too, or the lookup fails in spite of the entry.
 */
const MANY = new Map([
  ['men', 'man'],
  ['women', 'woman'],
  ['people', 'person'],
  ['children', 'child'],
  ['wives', 'wife'],
  ['thieves', 'thief'],
  ['wolves', 'wolf'],
  ['elves', 'elf'],
  ['dwarves', 'dwarf'],
  ['gentlemen', 'gentleman'],
  ['cops', 'cop'],
]);

/** Returns undefined for words that are no nouns for people. */
export function toSingularPersonNoun(word: string): string | undefined {
  // The candidates are tried from left to right, and the first one in PERSONS wins. The unchanged
  // word comes first, so "boss" and "princess" keep their final s. "ladies" is found as "lady"
  // through "ies", "witches" as "witch" through "es", and "pirates" fails as "pirat" before it is
  // found as "pirate". The check for an empty value below skips words that have no entry in MANY.
  const known = [word, MANY.get(word), word.replace(/ies$/, 'y'), word.replace(/es$/, ''), word.replace(/s$/, '')];
  return known.find(one => one && PERSONS.has(one));
}

/**
 * An s at the end is not enough: "boss" is in PERSONS itself and so counts as singular, while
 * "cops" is not and leads to "cop".
 */
export const isPluralPersonNoun = (word: string) => !PERSONS.has(word) && toSingularPersonNoun(word) !== undefined;

/**
 * These words end the search for adjectives before a noun, so that "two old pirates" gives "old
 * pirates". findSpeakerInClause also uses them to reject capitalized words such as "The" or "But"
 * as names.
 */
const WORDS_BEFORE_NOUNS = nouns(
  'a an the his her their my our your and or of to with for from by in on at as is are was were says say said asks asked while then when where between but one two three four that this who whose',
);

/**
 * Expects words in lower case and the index of the noun. The noun is returned as it stands in the
 * text, so a plural stays a plural.
 */
export function getNounWithAdjectives(words: readonly string[], at: number): string {
  // Moves to the left from the noun, and marks the first word that belongs to the description.
  let from = at;
  // The index is checked first, so that no word before the start is read. At most three words are
  // taken before the noun. In "an old man says", the search starts at "man", accepts "old" and
  // stops at "an", which leaves "old man". Words in -ing and -ly belong to the action and not to
  // the person: "laughing girl" gives "girl".
  while (
    from > 0 &&
    at - from < 3 &&
    !WORDS_BEFORE_NOUNS.has(words[from - 1]!) &&
    !/(?:ing|ly)$/.test(words[from - 1]!)
  )
    from--;
  // The end of slice is exclusive, so one is added to keep the noun itself.
  return words.slice(from, at + 1).join(' ');
}

/**
 * Needed for names that have none of the endings tested in addImpliedGender, such as "ruth" or
 * "mary". Without an entry, such a name would be taken for a man's.
 */
const WOMEN = nouns(
  'mary ann anne jane alice emily emma lucy kate sarah ruth rose grace claire chloe zoe amy beth elizabeth helen ellen karen susan linda nancy betty judy molly sally lily ivy daisy violet iris pearl hazel eve eleanor margaret charlotte sophie juliet scarlet scarlett rachel lauren megan erin jennifer jessica ashley nicole michelle stephanie isabel mabel ingrid astrid yuki sakura',
);
/**
 * Exceptions to the test of endings in addImpliedGender: without its entry, "luca" would count as
 * a woman's name because of the final a.
 */
const MEN = nouns('joshua luca noah elijah ezra nikita sasha mustafa');

/**
 * The result goes into the description by which assignVoicesToSpeakers finds a voice. Words that
 * imply a gender are asked first, then nouns for people stop the guess, and the form of the name
 * decides last. If the words imply nothing, "Old Tom" becomes "Old Tom, a man", because "old" is
 * skipped and "tom" has no ending from the list.
 */
export function addImpliedGender(name: string): string {
  const words = name.toLowerCase().split(' ');
  const known = genderImpliedByWords(words);
  // An answer other than "she" or "he" is written as "person", so that the description names
  // neither gender.
  if (known) return `${name}, a ${known === 'she' ? 'woman' : known === 'he' ? 'man' : 'person'}`;
  // A capitalized word is a name, unless it is a noun for people.
  const first = words.find(
    word => !toSingularPersonNoun(word) && !/^(?:old|young|little|dr|mr|mrs|ms|captain|aunt|uncle)$/.test(word),
  );
  // The name stays unchanged if there is nothing to judge by, as in "Old", or if a noun for people
  // is in it, as in "Nurse Ruth". In the second case, the noun already describes the speaker.
  if (!first || words.some(toSingularPersonNoun)) return name;
  // One word decides, so in "Mara Stone" only "mara" counts, and its final a makes it a woman's
  // name. MEN overrules the endings but not the entries in WOMEN. All names without a match become
  // "man", so an unlisted woman's name with another ending needs an entry in WOMEN.
  return `${name}, a ${WOMEN.has(first) || (/(?:a|ie|elle|ette)$/.test(first) && !MEN.has(first)) ? 'woman' : 'man'}`;
}

/**
 * A capitalized word directly before or after one of these verbs can be the speaker's name, as in
 * "Mara whispers" or "says Tom". Each form has to be listed, because the words are compared whole.
 */
const SAYS = nouns(
  'says said asks asked answers answered replies replied whispers whispered shouts shouted murmurs murmured cries cried calls called yells yelled mutters muttered laughs laughed sighs sighed adds added begins began explains explained',
);

/** Finds the speaker in a clause: a voice that the user has selected, a name, or a description. */
export function findSpeakerInClause(clause: string): string {
  const [, chosen] = /@audio ?([1-9])/i.exec(clause) ?? [];
  if (chosen) return `@${chosen}`;
  // The original spelling is kept beside the lower-case copy, since capital letters show which
  // words are names. Both arrays have the same indexes, so a position found in one can be used in
  // the other.
  const written = clause.match(/[\p{L}'’-]+/gu) ?? [];
  const words = written.map(word => word.toLowerCase());
  // This is -1 if there is no such verb. The position after it would then be 0, a real word, which
  // is why the search for a name below checks the verb's index again.
  const verb = words.findIndex(word => SAYS.has(word));
  // The word before the verb is tried first, then the one after it. In "says Tom", the verb has
  // index 0, nothing stands before it, and "Tom" at index 1 is taken. A name needs a capital
  // followed by a small letter, so "I" and words in capitals don't count, and neither does a
  // capitalized word such as "The". The empty default covers positions outside the clause.
  const named = [written[verb - 1], written[verb + 1]].find(
    (word = '', i) =>
      verb >= 0 && /^\p{Lu}\p{Ll}/u.test(word) && !WORDS_BEFORE_NOUNS.has(word.toLowerCase()) && (i || verb > 0),
  );
  // A capitalized noun such as "Captain" is left to the search below, which also collects its
  // adjectives: "Old Captain says" gives "old captain" instead of "Captain".
  if (named && !toSingularPersonNoun(named.toLowerCase())) return named;
  // Takes the first noun for people in the clause, wherever the verb stands, so "An old man says
  // slowly" gives "old man".
  const at = words.findIndex(word => toSingularPersonNoun(word));
  // An empty result means that nobody was found. For a quotation, cited then tries the words after
  // it, and finally keeps the speaker of the quotation before.
  return at < 0 ? '' : getNounWithAdjectives(words, at);
}
