/*
 * Marks the things of a picture as fierce or aged, according to adjectives and verbs in the text.
 * Patterns capture the words next to such an adjective or verb, `namedIn` turns these words into
 * names of things, and things with those names are copied with a flag. Fierceness is for beasts
 * only and can fall back to the first beast, whereas age needs a thing that is named and excludes
 * animals, plants and tall things. The things passed in are not changed.
 */
import { natureDrawings, trees } from '../../art/creatures/kinds/plants';
import type { DrawnThing } from '../../art/things/drawThing';
import { findAnimalHeadArea } from '../../art/things/dressing';
import { thingHeight } from '../../art/things/thingProperties';
import { thingByWord as nouns } from './nouns';
import { lookUpSingularWord } from './reading/wordMeanings';

/**
 * Captures up to four words after the adjective, so "angry old grey wolf" still reaches the wolf.
 * Each word needs at least two characters, which makes the article "a" end the capture: "angry dog
 * and a cat" gives only "dog and". There is no `i` flag, so capitals don't match.
 */
const FIERCE =
  /\b(?:terrible|terrifying|fierce|ferocious|angry|furious|scary|frightening|evil|monstrous|menacing|dangerous|vicious|savage|raging|snarling|growling|roaring|rabid|bloodthirsty|hungry-eyed|wild-eyed|enraged|mad|aggressive|threatening|demonic)\b[ ,-]*(?:and )?((?:[\w-]{2,14} ?){1,4})/g;
/**
 * Here the beast comes before the verb, so only the one word in front is captured, as "wolf" in "a
 * wolf is growling".
 */
const ATTACKING =
  /\b([\w-]{3,14}) (?:is |are |was )?(?:attack\w*|snarl\w*|growl\w*|roar\w*|hunting|charging|sinking|destroy\w*|crush\w*|threaten\w*|pounc\w*|lung\w*|fighting|breathing fire|spitting fire)\b/g;
const MILD =
  /\b(?:friendly|kind|gentle|cute|happy|smiling|playful|sweet|funny|harmless|baby|toy|gentle-eyed|good-natured)\b/;

/**
 * A spider counts as a beast by its name alone, whether or not a head area is found for it.
 */
const isBeast = (name: string) => Boolean(findAnimalHeadArea(name)) || name === 'spider';
/**
 * Looks up each word by itself and also joined to the next one, so "teddy bear" is tried as
 * "teddy", "teddybear" and "bear". Words without a meaning do no harm, because the results are
 * only compared with names of things.
 */
const namedIn = (said: string) => {
  const words = said.trim().split(/[ -]/);
  return words.flatMap((word, i) => [
    lookUpSingularWord(nouns, word),
    lookUpSingularWord(nouns, word + (words[i + 1] ?? '')),
  ]);
};

export function applyFierceness<T extends DrawnThing>(things: readonly T[], text: string): T[] {
  // One mild word anywhere in the text keeps all beasts calm, even if another one is called
  // fierce. The result is a new array here too.
  if (!things.some(({ name }) => isBeast(name)) || MILD.test(text)) return [...things];
  const found = [...text.matchAll(FIERCE), ...text.matchAll(ATTACKING)];
  const fierce = new Set(found.flatMap(([, said]) => namedIn(said!)));
  // True if the text is fierce but none of the things present is named by it. If the words do name
  // a thing, even one that isn't a beast, no other beast is chosen instead.
  const isAny = found.length > 0 && !things.some(({ name }) => fierce.has(name));
  const first = things.findIndex(({ name }) => isBeast(name));
  return things.map((one, i) =>
    isBeast(one.name) && (fierce.has(one.name) || (isAny && i === first)) ? { ...one, isFierce: true } : one,
  );
}

/**
 * Up to three words are captured after the adjective, so "dusty old wooden chair" matches at
 * "dusty" and still reaches "chair".
 */
const OLD =
  /\b(?:ancient|antique|old|weathered|battered|time-?worn|well-?worn|dusty|centuries-old|age-?old|faded|tarnished|worn-out|dirty|muddy|filthy|grimy|stained|burnt|charred|scorched|rotten|mou?ldy|greasy)\b[ ,-]*((?:[\w-]{2,14} ?){1,3})/g;

/** Buildings get no stains or scratches. */
export function applyAge<T extends DrawnThing>(things: readonly T[], text: string): T[] {
  // Unlike fierceness, age has no fallback: if the words name nothing in the picture, nothing is
  // marked.
  const old = new Set([...text.matchAll(OLD)].flatMap(([, said]) => namedIn(said!)));
  // A name in the text is not enough: animals, natural things and trees stay as they are, and so
  // does everything with a height of 1.3 or more.
  return things.map(one =>
    old.has(one.name) &&
    !findAnimalHeadArea(one.name) &&
    thingHeight(one.name) < 1.3 &&
    !(one.name in natureDrawings) &&
    !(one.name in trees)
      ? { ...one, isAged: true }
      : one,
  );
}
