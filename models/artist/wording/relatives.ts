import { whereOf } from '../../../art/things/habits';
import { memoized } from '../../../kit/memoized';
import { isPart, isProper, isSpecies, kindsOf, lineageOf } from '../../language/ancestry';
import { type Field, type Meaning, meaningsOf } from '../../language/meanings';
import { drawnAs } from '../reading/naming';
import { dresses, people, wears } from '../words';

/**
 * A word that the artist knows for a noun that has no drawing here, where that looks like it: a ukulele is a guitar, and an envoy a
 * diplomat. A wombat is an animal, too, and nobody would take another one for it.
 */
export function relativeOf(noun: string): string | undefined {
  return SPOKEN_OF.has(noun) ? undefined : likeliestOf(noun);
}

const likeliestOf = memoized(5000, noun => {
  const relatives = [...new Set(likelyOf(noun).map(one => drawnFor(noun, one)))];
  // Where it may be several things, nobody knows which is to be drawn.
  const isSure = relatives.length === 1 || relatives.every(one => one && (people.has(one) || floats(one)));
  return isSure ? relatives[0] : undefined;
});

function drawnFor(noun: string, { at, field }: Meaning) {
  const nearest = SEEN.has(field!) ? nearestOf(noun, at) : undefined;
  const isSomebody = field === 'person' && !kindsOf(noun).includes('imaginary being');
  return nearest ?? (isSomebody ? 'person' : undefined);
}

const floats = (word: string) => {
  const drawing = drawnAs(word);
  return drawing !== undefined && drawing !== 'person' && whereOf(drawing) === 'water';
};

/** The artist has rules of its own for these, which no table of things has. */
const SPOKEN_OF = new Set(
  (
    'stingray killer pouch falconer escalator victor oxen convent greenery derelict launch apache chief bagpiper champion lederhosen fool shipwreck viewer steps starship wench western drawbridge lover shoot ' +
    'snowball hostage tarot poppy tyrannosaurus manhattan lieutenant spacecraft stalls biker leviathan hatter samba ferry owner soul guide buccaneer mount pushchair mobile valentine tote kennel savage beholder mimic'
  ).split(' '),
);

const SEEN = new Set<Field>(['animal', 'thing', 'food', 'person', 'plant']);
/** Their members have nothing in common that one could draw. */
const WIDE = new Set(
  'bird building machine gear instrument vegetable meat jewelry jewellery weapon container toy plant shrub cutlery monster creature beast cart'.split(
    ' ',
  ),
);

const nounsOf = (word: string): Meaning[] =>
  meaningsOf(word).filter(({ kind, at }) => kind === 'noun' && !isProper(word, at));

/** What the word mostly means, of all that can be seen; of those that no text has, it may be any. */
function likelyOf(noun: string): Meaning[] {
  const nouns = nounsOf(noun);
  const max = Math.max(...nouns.map(({ count }) => count));
  return nouns.filter(({ count, field }) => count * 2 >= max && field);
}

function nearestOf(noun: string, at: number): string | undefined {
  // A wildcat is no cat that anybody has at home.
  if (isPart(at) || kindsOf(noun).includes('wildcat')) return undefined;
  const lineage = lineageOf(noun, at);
  const kinds = new Set(lineage.flatMap(({ names }) => names));
  const places = new Set(lineage.flatMap(one => one.places));
  /** "Sailing ship" is a kind of ship, and "top dog" none of dog. */
  const isKin = (word: string) => {
    const [own] = nounsOf(word);
    return own !== undefined && lineageOf(word, own.at)[1]?.places.some(place => places.has(place));
  };
  for (const [step, { names }] of lineage.entries()) {
    // A moose is no other deer, and a spaniel a dog like others.
    if (step && isSpecies(at)) return undefined;
    if (names.some(name => WIDE.has(name.slice(name.lastIndexOf(' ') + 1)))) return undefined;
    for (const name of names) {
      const last = name.slice(name.lastIndexOf(' ') + 1);
      const words = [name.replaceAll(' ', ''), ...(last !== name && isKin(last) ? [last] : [])];
      const found = words.find(word => isLike(word, kinds, step));
      if (found) return found;
    }
  }
  return undefined;
}

/** Whether that is drawn as what it is: a tuba has the drawing of a trumpet, and lends it to nobody. */
function isLike(word: string, kinds: ReadonlySet<string>, step: number): boolean {
  if (people.has(word)) return kinds.has('person');
  if (wears.has(word) || dresses.has(word)) return step > 0;
  const drawing = drawnAs(word);
  if (!drawing || drawing === 'person') return false;
  if (drawing === word || kinds.has(drawing) || drawing.endsWith(word)) return true;
  const [own] = nounsOf(drawing);
  return (
    own !== undefined &&
    lineageOf(drawing, own.at)
      .slice(0, 3)
      .some(({ names }) => names.includes(word))
  );
}
