/**
 * Derives a speaker's gender and age group from a free description by looking for English words.
 * Each table gives one pattern per result, and the earliest mention in the text wins unless a
 * negation stands shortly before it. An age written in digits goes before the age words. A result
 * is undefined if nothing fits.
 */
const AGES = {
  child:
    /\b(?:child(?:ish|like)?|(?:three|four|five|six|seven|eight|nine|ten|eleven)[- ]years?[- ]old|kids?|toddler|school(?:boy|girl)|(?:little|small|tiny) (?:boy|girl)|infant)\b/i,
  young: /\b(?:teen(?:s|ager?|aged?)?|adolescent|boy(?:ish)?|girl(?:ish)?|youth(?:ful)?)\b/i,
  adult: /\b(?:young(?:er)?|twent(?:y|ies)|thirt(?:y|ies)|(?:2|3)0s)\b/i,
  middle: /\b(?:middle[- ]aged?|mature|fort(?:y|ies)|fift(?:y|ies)|(?:4|5)0s)\b/i,
  senior:
    /\b(?:(?<!years?[- ])old(?!-?(?:fashioned|school)| (?:friend|english|west|world))(?:er)?|elder(?:ly)?|aged|ancient|senior|wizened|grand(?:ma|pa|mother|father|parent)|granny|crone|(?:six|seven|eigh|nine)t(?:y|ies)|(?:6|7|8|9)0s)\b/i,
} as const;
type Age = keyof typeof AGES;

/**
 * Words ending in "man" need three letters before it and none of the listed endings: "policeman"
 * is male, but "policewoman" and "German" are not.
 */
const GENDERS = {
  female:
    /\b(?:\w*wom[ae]n|females?|girl(?:ish|s)?|lady|ladies|she|hers?|feminine|(?:grand)?mother|grandma|granny|mum|aunt|daughter|sister|wife|queen|princess|duchess|empress|mermaid|lass|witch|sorceress|priestess|goddess|nun|maid|crone|heroine|actress|soprano|contralto)\b/i,
  male: /\b(?:m[ae]n|\w{3,}(?<!wo|hu|ger|nor|otto|sha|talis)man|males?|boy(?:ish|s)?|gentlem[ae]n|guy|he|his|him|masculine|(?:grand)?father|grandpa|dad|uncle|son|brother|husband|king|prince|duke|emperor|lad|chap|fellow|cowboy|pirate|viking|dwarf|troll|ogre|wizard|sorcerer|priest|monk|knight|lord|butler|god|baritone|bass|tenor)\b/i,
} as const;
type Gender = keyof typeof GENDERS;

/**
 * Looks at the end of the text before a mention. In "not a man" the negation reaches the word; in
 * "not old, a man" the comma stops it.
 */
const DENIED = /\b(?:not|never|no|nothing|without|hardly|isn['’]?t|aren['’]?t|doesn['’]?t|nor)\b[^,.;:]{0,16}$/i;
export const endsWithNegation = (before: string) => DENIED.test(before);

function findFirstMentionedKey<Key extends string>(table: Readonly<Record<Key, RegExp>>, text: string) {
  const found = (Object.keys(table) as Key[])
    .map(key => ({ key, at: text.search(table[key]) }))
    .filter(({ at }) => at >= 0 && !endsWithNegation(text.slice(0, at)));
  // In "a middle-aged man", "middle" matches at 2 and "senior" at 9 through "aged", so the earlier
  // one wins.
  return found.sort((a, b) => a.at - b.at)[0]?.key;
}

function ageOf(text: string): Age | undefined {
  const [, years] = /\b(\d{1,3})[- ]?(?:years?[- ]old|yo\b)/i.exec(text) ?? /\baged (\d{1,3})\b/i.exec(text) ?? [];
  const age = Number(years);
  // The upper bounds are exclusive: 12 is "young", 40 is "middle". Without digits the number is
  // NaN, and the words decide.
  if (age) return age < 12 ? 'child' : age < 19 ? 'young' : age < 40 ? 'adult' : age < 60 ? 'middle' : 'senior';
  return findFirstMentionedKey(AGES, text);
}

export const findSpeakerGenderAndAge = (description: string): { gender?: Gender; age?: Age } => ({
  gender: findFirstMentionedKey(GENDERS, description),
  age: ageOf(description),
});
