/*
 * Finds a word with a drawing to stand in for a noun without one, by climbing from the noun
 * through ever broader terms. Each likely meaning is resolved on its own, and the results have to
 * agree or be harmless to mix up. Whether a candidate fits is decided by comparing its drawing
 * with the noun's whole chain of broader terms.
 */
import { usualPositionOfThing } from '../../../art/things/thingProperties';
import { createCachedFunction } from '../../../kit/cachedFunction';
import {
  hypernymChainOf,
  hypernymsOfNoun,
  isPartOfLargerThing,
  isProperNoun,
  isSpeciesNotBreed,
} from '../../language/hypernyms';
import { findWordMeanings, type WordMeaning, type WordMeaningCategory } from '../../language/meanings';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { accessoryNameByWord, garmentByWord, personKindByWord } from '../words';

export function findSimilarKnownWord(noun: string): string | undefined {
  return NEVER_REPLACED_WORDS.has(noun) ? undefined : likeliestOf(noun);
}

const likeliestOf = createCachedFunction(5000, noun => {
  // Meanings that lead to the same word merge here. One that leads nowhere stays as undefined and
  // blocks the others; a noun without likely meanings gives an empty list and so undefined.
  const relatives = [...new Set(findLikelyMeanings(noun).map(one => drawnFor(noun, one)))];
  // Words with several possible meanings are not replaced.
  const isSure = relatives.length === 1 || relatives.every(one => one && (personKindByWord.has(one) || floats(one)));
  return isSure ? relatives[0] : undefined;
});

function drawnFor(noun: string, { at, field }: WordMeaning) {
  const nearest = SEEN.has(field!) ? nearestOf(noun, at) : undefined;
  // Any person can be drawn as a plain one, but not a ghostly or mythical being.
  const isSomebody = field === 'person' && !hypernymsOfNoun(noun).includes('imaginary being');
  return nearest ?? (isSomebody ? 'person' : undefined);
}

const floats = (word: string) => {
  const drawing = findDrawingForNoun(word);
  return drawing !== undefined && drawing !== 'person' && usualPositionOfThing(drawing) === 'water';
};

/** Other rules handle these words. */
const NEVER_REPLACED_WORDS = new Set(
  (
    'stingray killer pouch falconer escalator victor oxen convent greenery derelict launch apache chief bagpiper champion lederhosen fool shipwreck viewer steps starship wench western drawbridge lover shoot ' +
    'snowball hostage tarot poppy tyrannosaurus manhattan lieutenant spacecraft stalls biker leviathan hatter samba ferry owner soul guide buccaneer mount pushchair mobile valentine tote kennel savage beholder mimic'
  ).split(' '),
);

const SEEN = new Set<WordMeaningCategory>(['animal', 'thing', 'food', 'person', 'plant']);
/**
 * Compared with the last word of a term, so "musical instrument" ends the climb as "instrument"
 * does.
 */
const TOO_DIVERSE_CATEGORIES = new Set(
  'bird building machine gear instrument vegetable meat jewelry jewellery weapon container toy plant shrub cutlery monster creature beast cart'.split(
    ' ',
  ),
);

const nounsOf = (word: string): WordMeaning[] =>
  findWordMeanings(word).filter(({ kind, at }) => kind === 'noun' && !isProperNoun(word, at));

/**
 * Keeps meanings at least half as frequent as the top one: of counts 10, 6 and 4, the first two
 * remain. If all counts are 0, all meanings with a field stay.
 */
function findLikelyMeanings(noun: string): WordMeaning[] {
  const nouns = nounsOf(noun);
  const max = Math.max(...nouns.map(({ count }) => count));
  return nouns.filter(({ count, field }) => count * 2 >= max && field);
}

function nearestOf(noun: string, at: number): string | undefined {
  if (isPartOfLargerThing(at) || hypernymsOfNoun(noun).includes('wildcat')) return undefined;
  const lineage = hypernymChainOf(noun, at);
  // Holds the names of all steps, also those above the current one, since isLike has to know what
  // the noun is in the end.
  const kinds = new Set(lineage.flatMap(({ names }) => names));
  const places = new Set(lineage.flatMap(one => one.places));
  /** Whether a word really belongs to the same category: a sailing ship is a ship, but a "top dog" is not a dog. */
  const isKin = (word: string) => {
    const [own] = nounsOf(word);
    return own !== undefined && hypernymChainOf(word, own.at)[1]?.places.some(place => places.has(place));
  };
  for (const [step, { names }] of lineage.entries()) {
    // A species may use its own synonyms at step 0, but nothing broader.
    if (step && isSpeciesNotBreed(at)) return undefined;
    if (names.some(name => TOO_DIVERSE_CATEGORIES.has(name.slice(name.lastIndexOf(' ') + 1)))) return undefined;
    for (const name of names) {
      const last = name.slice(name.lastIndexOf(' ') + 1);
      // The joined form comes first: "sailing ship" is tried as "sailingship", then as "ship".
      const words = [name.replaceAll(' ', ''), ...(last !== name && isKin(last) ? [last] : [])];
      const found = words.find(word => isLike(word, kinds, step));
      if (found) return found;
    }
  }
  return undefined;
}

function isLike(word: string, kinds: ReadonlySet<string>, step: number): boolean {
  if (personKindByWord.has(word)) return kinds.has('person');
  // At step 0 the garment would be a mere synonym of the noun; it has to be a broader term.
  if (accessoryNameByWord.has(word) || garmentByWord.has(word)) return step > 0;
  const drawing = findDrawingForNoun(word);
  if (!drawing || drawing === 'person') return false;
  if (drawing === word || kinds.has(drawing) || drawing.endsWith(word)) return true;
  // The last chance is that the drawing is itself a kind of the word, at most two steps below it.
  const [own] = nounsOf(drawing);
  return (
    own !== undefined &&
    hypernymChainOf(drawing, own.at)
      .slice(0, 3)
      .some(({ names }) => names.includes(word))
  );
}
