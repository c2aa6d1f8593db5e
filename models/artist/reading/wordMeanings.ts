/*
 * Answers questions about single words of a prompt: whether a word is a noun that can be drawn, a
 * person, an animal or a garment, and which colour, pattern or kind of person the words around it
 * describe. Nearly all lookups go through one singularising helper, so the tables need few plural
 * entries. On top of it, isKnownNoun and isMainNoun decide which noun in a row counts, and the
 * searches for colours and persons rely on that decision. The functions keep no state and take
 * either a token list with a position or raw text. They compare with lowercase patterns, and those
 * that take raw text lowercase it themselves, so tokens must arrive in lowercase.
 */
import type { Face } from '../../../art/heads/face';
import { mix } from '../../../art/lib/colour';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { accessoryByWord, findAnimalHeadArea, toAnimalAccessory } from '../../../art/things/dressing';
import type { PersonAppearancePreset } from '../fantasyRaces';
import { thingByWord } from '../nouns';
import * as words from '../words';

export const WORDS_REQUESTING_ADDITIONS = new Set('add another second also put bring include'.split(' '));
export const GENERIC_PERSON_WORDS = new Set('people person persons anybody anyone characters humans'.split(' '));

/**
 * Tries the word as written first, then its possible singulars, and gives undefined when none is
 * in the table. The exact form has priority so that a word listed in the plural keeps its own
 * entry.
 */
export const lookUpSingularWord = <T>(table: ReadonlyMap<string, T>, word: string): T | undefined => {
  const known = table.get(word);
  // "firemen" becomes "fireman", and this result is final even when it is undefined. The letter
  // before "men" must not be "o", so "women" is not altered and is found only if the table lists
  // it.
  if (known === undefined && /[^o]men$/.test(word)) return table.get(word.replace(/men$/, 'man'));
  // "wolves" is tried as "wolf", and "knives" as "knif" and then "knife". Words in "-aves" are
  // excluded and handled as ordinary plurals below.
  if (known === undefined && /[^a]ves$/.test(word)) {
    const one = table.get(word.replace(/ves$/, 'f')) ?? table.get(word.replace(/ves$/, 'fe'));
    // Returns only on a hit, because many words in "-ves" simply end in "-ve": "gloves" fails as
    // "glof" and "glofe" and must go on to find "glove".
    if (one !== undefined) return one;
  }
  if (known !== undefined || !word.endsWith('s')) return known;
  // The shortest cut is tried first. "cars" succeeds as "car", "foxes" fails as "foxe" and
  // succeeds as "fox", and "ponies" fails as "ponie" and "poni" before "pony" is tried.
  return table.get(word.slice(0, -1)) ?? table.get(word.replace(/es$/, '')) ?? table.get(word.replace(/ies$/, 'y'));
};

/**
 * Words for parts and features of a body, matched as whole tokens. They count as known nouns, so
 * they end a search for a colour: in "red hair and a coat", the red is not carried over to the
 * coat.
 */
export const BODY_FEATURE_PATTERN =
  /^(?:hair|haired|skin|skinned|eyes?|eyed|beard|bearded|mou?stache|locks|curls|ponytail|braids?|complexion|freckles?|face|cheeks?|lips?|forehead|nose|lipstick|braces|tooth|teeth|tusks?|fangs?|gap|eye|wing|hands|arms|legs|feet|afro|earrings?|monocle|mohawk|fringe|bangs|pigtails|gloves?|mittens|hookhand|pegleg|plume|warts?)$/;
/**
 * Garments and accessories live in two separate tables, and a hit in either is enough.
 */
export const isClothingWord = (token: string) =>
  Boolean(lookUpSingularWord(words.garmentByWord, token) ?? lookUpSingularWord(words.accessoryNameByWord, token));
/**
 * The default lets callers ask about a neighbour beyond either end of the token list. Places are
 * looked up only in the exact form, whereas things, persons and clothes may also be plural.
 */
export const isKnownNoun = (token = '') =>
  Boolean(
    lookUpSingularWord(thingByWord, token) ??
      lookUpSingularWord(words.personKindByWord, token) ??
      words.placeByWord.get(token),
  ) ||
  isClothingWord(token) ||
  BODY_FEATURE_PATTERN.test(token);

/**
 * After a word for a person, these make that person a mere description: in "pirate hat" no pirate
 * is asked for. The exception is a following word that starts with "wrestl", so that in "pirate
 * arm wrestling" the pirate remains.
 */
const LIMBS = /^(?:arms?|legs?|hands?|foot|feet|costume|mask|hat)$/;
/**
 * A noun directly before one of these words is never a main noun, whatever it is: "dragon hunters"
 * contains no dragon. This is tested before the other conditions in isMainNoun, so the exceptions
 * for two persons in a row cannot override it. A word added here therefore hides every noun that
 * precedes it.
 */
const HEADS =
  /^(?:hunters?|slayers?|tamers?|headlights?|taillights?|seeds?|food|tracks?|prints?|footprints?|collars?|noises?|sounds?|smell|funeral|feast|festival|ceremony|ritual|village|academy|costume|shadows?|reflections?|silhouettes?|engines?|parts|tattoos?|rides?|lessons?|season|stories|lovers?|owners?|whisperer)$/;
/** Only the last of several nouns in a row is drawn: "a pirate ship" contains no pirate. */
export const isMainNoun = (tokens: string[], i: number) =>
  !HEADS.test(tokens[i + 1] ?? '') &&
  !(
    LIMBS.test(tokens[i + 1] ?? '') &&
    !/^wrestl/.test(tokens[i + 2] ?? '') &&
    lookUpSingularWord(words.personKindByWord, tokens[i]!)
  ) &&
  (!(isKnownNoun(tokens[i + 1]) || words.isOccupationName(tokens[i + 1] ?? '')) ||
    // "An old man's face" asks for the man, although "face" is the last noun.
    /^(?:face|smile|head|eyes)$/.test(tokens[i + 1] ?? '') ||
    (lookUpSingularWord(words.personKindByWord, tokens[i]!) &&
      (lookUpSingularWord(words.personKindByWord, tokens[i + 1]!) ||
        (words.isOccupationName(tokens[i + 1]!) &&
          !/(?:hunter|keeper|tamer|trainer|seller|dealer|maker)$/.test(tokens[i + 1]!)))));

/**
 * Detects an animal in a role, such as "cat wizard", and returns the animal, where i is the
 * position of the animal and i + 1 that of the role. The animal must have a known head area.
 */
export const findAnimalBeforeRole = (tokens: string[], i: number) => {
  const animal = lookUpSingularWord(thingByWord, tokens[i] ?? '');
  const kind = lookUpSingularWord(words.personKindByWord, tokens[i + 1] ?? '');
  // A preset with just one field, for example only a sex, does not count as a role. The word after
  // the animal then remains a person in its own right.
  return animal && kind && Object.keys(kind).length > 1 && findAnimalHeadArea(animal) ? animal : undefined;
};

/**
 * Derives the sex from the ending of an occupation name. "woman" has to be tested first because it
 * also ends in "man". Other occupations give an empty preset, which still stands for a person.
 */
const tradeOf = (token: string): PersonAppearancePreset =>
  /woman$/.test(token) ? { she: true } : /man$/.test(token) ? { she: false } : {};

/**
 * Merges all words for persons in the tokens into one appearance. Presets without a colour are
 * treated as plain descriptions and those with a colour as trades; trades are applied over plain
 * ones, and a few values are then restored or adjusted. If a trade has a separate female look, the
 * result carries a second complete preset under her.
 */
export const findPersonKind = (tokens: string[]) => {
  // Each token yields one preset or nothing, and flatMap drops the empty lists. Passing i - 1 asks
  // whether this token is the role of an animal just before it; if so, the token describes the
  // animal and adds no person. An occupation that is also a drawable thing is left to the things.
  const kinds = tokens.flatMap((token, i) =>
    isMainNoun(tokens, i) && !findAnimalBeforeRole(tokens, i - 1)
      ? (lookUpSingularWord(words.personKindByWord, token) ??
        (words.isOccupationName(token) && !lookUpSingularWord(thingByWord, token) ? tradeOf(token) : []))
      : [],
  );
  // Undefined means that no person was found, which callers can tell apart from a person with an
  // empty preset.
  if (!kinds.length) return undefined;
  const plain = kinds.filter(one => !one.colour);
  // Ghosts are moved to the front and the other trades keep their order. Later presets overwrite
  // earlier ones in the merge, so a ghost's values give way to those of any other trade.
  const trades = kinds
    .filter(one => one.colour)
    .toSorted((a, b) => Number(Boolean(b.isGhost)) - Number(Boolean(a.isGhost)));
  // The last plain word that states a sex decides. Comparing with undefined matters, because false
  // is a real answer here.
  const she = plain.findLast(one => one.she !== undefined)?.she;
  // A ghost combined with another kind or with a stated sex is drawn as a see-through person. A
  // ghost alone keeps its isGhost flag.
  const isSeen = kinds.some(one => one.isGhost) && (she !== undefined || kinds.length > 1);
  // Gathers the clothes of all kinds without duplicates. For the female look, a kind's own female
  // list replaces its general list, even when that list is empty.
  const wornBy = (isShe: boolean) => {
    const worn = [...new Set(kinds.flatMap(one => (isShe && one.her?.wear) || (one.wear ?? [])))];
    // Only one hat can be worn, so the last in the list is kept. With a hat, a cape and a second
    // hat, the result is the cape and the second hat.
    const hat = worn.findLast(one => words.hatNames.has(one));
    return worn.filter(one => one === hat || !words.hatNames.has(one));
  };
  // Trades are merged after plain presets and could overwrite the hair. For a female person, the
  // hair of the last plain female word is therefore saved here and applied again later.
  const hair = she ? plain.findLast(one => one.hair !== undefined && one.she)?.hair : undefined;
  // Uses the first trade with a female colour, after ghosts were moved to the front. Its trim
  // travels with the colour even when undefined, so that the colour is not paired with the trim of
  // another trade.
  const { colour, trim } = trades.find(one => one.her?.colour)?.her ?? {};
  const her = colour && { colour, trim };
  // Later arguments win, so their order is the order of priority: plain words, trades, female
  // colours, sex, hair, clothes and finally the flags. Object.assign skips false, 0 and undefined,
  // which is why conditions can stand directly in the list. Each trade's nested her is taken out,
  // and for the female look its fields are spread over the trade's own.
  const together = (isShe: boolean): PersonAppearancePreset =>
    Object.assign(
      {},
      ...plain,
      ...trades.map(({ her: hers, ...one }) => (isShe ? { ...one, ...hers } : one)),
      isShe && her,
      she !== undefined && { she },
      hair !== undefined && { hair },
      wornBy(isShe).length && { wear: wornBy(isShe) },
      isSeen && { isGhost: undefined, isSpectral: true },
      trades.length > 0 && kinds.some(one => one.isBones) && { isClad: true },
    );
  // Covers words such as "fireman" whose preset says nothing about sex. "woman" and "human" are
  // excluded by the lookbehind, and a trade that states a sex prevents the assumption. The result
  // has no female variant because the person is taken to be male.
  if (
    she === undefined &&
    tokens.some(token => /(?<!wo|hu)man$/.test(token)) &&
    trades.every(one => one.she === undefined)
  )
    return { ...together(false), she: false };
  return trades.some(one => one.her) ? { ...together(false), her: together(true) } : together(false);
};

/**
 * Takes the word directly before the colour. "dark" and "deep" mix in a near-black, "light",
 * "pale", "pastel" and "soft" mix in white, and any other word returns the colour unchanged.
 */
const adjustBrightness = (colour: string, how = '') =>
  /^(?:dark|deep)$/.test(how)
    ? mix(colour, '#14141E', 0.45)
    : /^(?:light|pale|pastel|soft)$/.test(how)
      ? mix(colour, '#FFFFFF', 0.5)
      : colour;

/**
 * Looks to the left first and to the right only if nothing was found there. The search to the left
 * ends at a main noun, since a colour beyond it belongs to that noun: in "a red dog and a car",
 * the dog stops the search for the car.
 */
export function findColourOfWord(tokens: string[], at: number) {
  // Other nouns may stand between a colour and its noun, as in "a yellow camper van".
  for (let i = at - 1; i >= 0 && !(isKnownNoun(tokens[i]) && isMainNoun(tokens, i)); i--) {
    const colour = words.colourByWord.get(tokens[i]!);
    // In "a yellow camper van", the search from "van" passes "camper", which is no main noun
    // before "van", and finds "yellow". The preceding word is "a", so the shade stays as it is; in
    // "dark green van", it would be "dark".
    if (colour) return adjustBrightness(colour, tokens[i - 1]);
  }
  for (let i = at + 1; i < tokens.length; i++) {
    // Another noun comes before any colour, so a colour further on would describe that noun.
    if (isKnownNoun(tokens[i])) return;
    const colour = words.colourByWord.get(tokens[i]!);
    // A colour after the noun counts only if no known noun follows it. "a car painted red" gives
    // red, while in "a car and red roses" the red belongs to the roses and the result is
    // undefined.
    if (colour) return tokens.slice(i + 1).some(isKnownNoun) ? undefined : colour;
  }
}

/**
 * Reads the text backwards to find out whether the latest subject is a person or an animal, for
 * example to resolve a pronoun that follows. It gives false when neither turns up.
 */
export function isLastSubjectPerson(before: string) {
  // This local list hides the imported module of the same name inside the function, so the word
  // tables can be reached here only through helpers such as isPersonNoun.
  const words = before.toLowerCase().match(/\p{L}+/gu) ?? [];
  // Looks at no more than the last 14 words, so a subject mentioned long before has no influence.
  for (let i = words.length - 1; i >= Math.max(0, words.length - 14); i--) {
    const word = words[i]!;
    // These pronouns point back to someone named earlier, so the search goes on. At the very start
    // nothing can precede them, and "he", "she" or "they" is then accepted as a person by the next
    // test.
    if (/^(?:s?he|they|who)$/.test(word) && i > 0) continue;
    if (/^(?:s?he|they|i|we|me|us)$/.test(word) || isPersonNoun(word)) return true;
    const name = lookUpSingularWord(thingByWord, word);
    // An animal within three words after such a preposition is a companion and not the subject. In
    // "an old woman with a black cat", the cat is skipped and the woman gives true; in "an old
    // woman sees a dog", the dog gives false.
    const isBeside = words
      .slice(Math.max(0, i - 3), i)
      .some(one => /^(?:with|wearing|in|on|holding|at|near|by)$/.test(one));
    if (name && findAnimalHeadArea(name) && !isBeside) return false;
  }
  return false;
}
/**
 * Unlike isLastSubjectPerson, this searches the whole text and ignores position and role, so an
 * animal that merely accompanies someone counts too.
 */
export const hasAnimalWord = (before: string) =>
  (before.toLowerCase().match(/\p{L}+/gu) ?? []).some(word =>
    findAnimalHeadArea(lookUpSingularWord(thingByWord, word) ?? ''),
  );
/**
 * A word in the table of persons always counts, even if it also names a thing. An occupation name
 * counts only when no drawable thing has the same name.
 */
export const isPersonNoun = (word: string) =>
  Boolean(lookUpSingularWord(words.personKindByWord, word)) ||
  (words.isOccupationName(word) && !lookUpSingularWord(thingByWord, word));
export const hasPersonWord = (text: string) => (text.toLowerCase().match(/\p{L}+/gu) ?? []).some(isPersonNoun);

/**
 * Things are looked up before persons, so a word found in both tables is drawn as the thing,
 * although isPersonNoun would accept it as a person.
 */
export const findDrawingForNoun = (word: string): Drawn['name'] | 'person' | undefined =>
  lookUpSingularWord(thingByWord, word) ??
  (lookUpSingularWord(words.personKindByWord, word) || words.isOccupationName(word) ? 'person' : undefined);

/**
 * The widest test here: a word passes if any table or pattern knows it, including colours, moods,
 * poses and numbers. The tables hold values of different types, hence the unknown, and the
 * comparison with undefined lets a stored value such as 0 count as known.
 */
export const isKnownWord = (token: string) =>
  isKnownNoun(token) ||
  accessoryByWord.has(token) ||
  /^(?:bespectacled|earrings?|monocle)$/.test(token) ||
  [
    words.colourByWord,
    words.hours,
    words.weatherByWord,
    words.moodByWord,
    words.feelingByWord,
    words.numbers,
    words.hairColourByWord,
    words.hairstyleByNoun,
    words.hairstyleByAdjective,
    words.skinColourByWord,
    words.poseByVerb,
    words.animalGaitByWord,
    words.bodyBuildByWord,
  ].some(table => lookUpSingularWord<unknown>(table, token) !== undefined) ||
  words.oldAgeWords.has(token) ||
  words.isPersonWord(token) ||
  WORDS_REQUESTING_ADDITIONS.has(token) ||
  GENERIC_PERSON_WORDS.has(token);

/**
 * Carries a person's clothes over to an animal, which gets a single accessory. The first worn item
 * with an animal equivalent wins; failing that, a robe together with a beard gives a pointed hat
 * and a suit gives a tie. A robe without a beard gives nothing.
 */
export const chooseAnimalAccessoryForClothes = ({ dress, beard, wear = [] }: Partial<Face>) =>
  wear.map(toAnimalAccessory).find(Boolean) ??
  (dress === 'robe' && beard ? 'pointedHat' : dress === 'suit' ? 'tie' : undefined);

/**
 * Stripes have priority over spots, and both over rainbow. "rainbow" as the last token is the noun
 * itself, as in "a unicorn under a rainbow", so it is a pattern only when another word follows.
 */
export const findSurfacePattern = (tokens: string[]): Drawn['pattern'] =>
  tokens.some(token => /^strip(?:ed|y|es)$/.test(token))
    ? 'striped'
    : tokens.some(token => /^(?:spotted|dotted|spotty|polka)$/.test(token))
      ? 'spotted'
      : tokens.includes('rainbow') && tokens.at(-1) !== 'rainbow'
        ? 'rainbow'
        : undefined;

/** "Weighing" is such an action, "smiling" is not. */
export const isWholeBodyAction = (token: string) =>
  /^\p{L}{2,}ing$/u.test(token) &&
  !words.moodByWord.has(token) &&
  !/^(?:evening|morning|looking|gazing|staring|standing|posing|wearing|glowing|flowing|lighting|painting|drawing|being|having|king|ring|wing|spring|string|thing|building|clothing|wedding|travelling|traveling|striking|charming|piercing|curling|matching|morning|winning|award-winning|trending|living|during|taking|ceiling|stocking|earring)$/.test(
    token,
  );
