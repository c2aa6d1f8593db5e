/*
 * Collects, in the words of the wish, what is pictured but differs from what was told, such as too
 * small a crowd, one figure drawn as two, a place without its set or clothes of another colour.
 * Cast indices tie the told names to the pictures, where a figure is recognised by its told words
 * and its nth together. The checks don't depend on each other and end in one flat list; isNobody
 * and isThere also serve accountOf.
 */
import { drawnAs } from '../../../../models/artist/reading';
import { kindsOf } from '../../../../models/language/ancestry';
import type { Named, Told } from '../../../../models/language/grammar/told';
import { makerFor } from '../../sets';
import type { Take } from '../../takes/take';
import type { Company } from '../cast';
import { hasSet } from '../places';
import type { Place } from '../where';
import { wrongColours } from './colours';

/**
 * Whoever and whatever is there, and not as it was told: ten thousand are five, and a president who is a penguin is two.
 */
export function otherwiseIn(told: Told, company: Company, pictures: readonly Take[], text: string): readonly string[] {
  const { named, events, sights } = told;
  const { members, cast } = company;
  const isIn = (take: Take, id: number) =>
    take.cast.some(one => one.told === cast[id]!.told && one.part.nth === cast[id]!.part.nth);
  // All of them must be in the same picture; spread over several they don't count, and an empty
  // list is never seen.
  const areSeen = (ids: readonly number[]) => ids.length > 0 && pictures.some(take => ids.every(id => isIn(take, id)));
  const phraseOf = (ids: readonly number[], other: string) =>
    sights.find(sight => ids.every(id => sight.ids.includes(id)))?.told ?? other;

  const few = named.filter(one => {
    const { ids } = members[one.id]!;
    // Some shortfall is allowed: a hundred drawn as five is reported, as 100 is more than 10,
    // while twenty drawn as ten is not.
    return areSeen(ids) && numberIn(one) > 2 * ids.length;
  });
  const twice = named.flatMap(one =>
    one.bonds.flatMap(({ how, id }) => {
      // Where both names share a cast index they are one figure, as told. Only two separate
      // figures, both seen, show that the one wasn't drawn as the other.
      const [own, other] = [members[one.id]!.ids, members[id]!.ids];
      const areApart = !own.some(each => other.includes(each)) && areSeen(own) && areSeen(other);
      return how === 'is' && areApart ? phraseOf([one.id, id], named[id]!.told) : [];
    }),
  );
  // A voyage or a setpiece brings its own surroundings, so places, ideas and flickering lights are
  // not held against it.
  const isComposed = pictures.some(({ beat, voyage }) => voyage ?? beat?.deed === 'setpiece');
  const places = isComposed
    ? []
    : named.filter(
        one =>
          one.kind === 'place' && !members[one.id]!.ids.length && isSomewhere(one, told) && !isThere(one, pictures),
      );
  // Nobody has drawn such a place: then they are where they are at home, or anywhere.
  const guessed = pictures.flatMap(({ where, place, beat, voyage }) => {
    // Without an id this looks up -1, which finds nothing, and the picture is passed over.
    const at = named[(where as Place | undefined)?.id ?? -1];
    return at?.kind === 'place' && !voyage && beat?.deed !== 'setpiece' && !hasSet(place) && !ANYWHERE.test(at.noun)
      ? at
      : [];
  });
  const faces = named.flatMap(({ id, kind, bonds, told: words }) =>
    kind === 'thing' && areSeen(members[id]!.ids)
      ? bonds.flatMap(bond =>
          bond.how === 'with' && FACES.test(named[bond.id]!.noun) ? phraseOf([id, bond.id], words) : [],
        )
      : [],
  );
  // Where nothing happens, what is only told of is all that one wants to see.
  const ideas =
    events.length || isComposed
      ? []
      : sights.flatMap(({ ids }) => ids.map(id => named[id]!)).filter(one => one.kind === 'idea' && isSeenAsEvent(one));
  // LESS and FLICKERS search the whole text and give just the words they match, such as "without a
  // shadow", once at most.
  return [
    ...few.map(one => one.told),
    ...twice.map(one => one),
    ...places.map(one => one.told),
    ...ideas.map(one => one.told),
    ...guessed.map(one => one.told),
    ...(LESS.exec(text)?.slice(0, 1) ?? []),
    ...(isComposed ? [] : (FLICKERS.exec(text)?.slice(0, 1) ?? [])),
    ...faces,
    ...wrongColours(told, company).map(one => one.told),
  ];
}

/** "A d20", "a Viking longship": no person, though somebody would stand there. */
export function isNobody({ kind, noun, told, called = '' }: Named) {
  if (kind !== 'person') return false;
  const words = told.split(/[^\p{L}\d'’-]+/u);
  // If the noun isn't among the words, this is the first word, which is why the next line looks
  // for the noun again. In "a Viking longship" the word after the noun is drawn as something else
  // than a person, and that decides.
  const next = words[words.findIndex(word => word.toLowerCase() === noun) + 1] ?? '';
  const drawn = words.some(word => word.toLowerCase() === noun) && /^\p{Ll}/u.test(next) ? drawnAs(next) : undefined;
  return /\d/.test(called) || (drawn !== undefined && drawn !== 'person' && drawn !== drawnAs(noun));
}

/** All who are drawn have all of themselves, and what is lifted has something under it. */
const LESS =
  /\b(?:(?:none of (?:them|us) (?:has|have)|(?:has|have|had|with) no|without (?:an?|his|her|its|their|any)?) ?(?:legs?|feet|head|face|eyes?|mouth|nose|arms?|hands?|body|shadow|reflection)\b|(?:there )?is nothing(?: (?:underneath|inside|behind|beneath|in it|under it))?(?=[.,!;]|$))/i;
/** The light of a place only burns. */
const FLICKERS = /\blights? (?:is |are )?flicker(?:s|ing)?\b/i;
/** … and things have none of these. */
const FACES = /^(?:face|eye|mouth|tooth|leg|arm|hand|finger)s?$/;

/**
 * These are lowest values, not exact ones: "fifty" counts as 20, which is enough to compare with
 * the few who are drawn.
 */
const NUMBERS: readonly (readonly [RegExp, number])[] = [
  [/\b(?:twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety)\b/, 20],
  [/\bhundreds?\b/, 100],
  [/\b(?:thousand|million)s?\b/, 1000],
];
function numberIn({ told }: Named): number {
  // Only what comes before the first such word counts them: "a man with 30 balloons" is cut to "a
  // man" and gives 0.
  const [first = ''] = told.toLowerCase().split(/ (?:with|in|on|at|from|who|that|of(?! \p{L}+s\b)) /u);
  const word = NUMBERS.find(([one]) => one.test(first))?.[1] ?? 0;
  // Numbers followed by a time or a measure count nobody, so "25 years old" gives 0. Those below
  // 20 are ignored as well.
  const [digits = '0'] = /\b\d{2,7}\b(?![-:.,]?\d|-| ?(?:am|pm|years?|ft|m|km|metres?|meters?)\b)/.exec(first) ?? [];
  return Math.max(word, Number(digits) >= 20 ? Number(digits) : 0);
}

/** Where somebody or something is: nobody is where they come from, or what they only have. */
const isSomewhere = ({ id }: Named, { named, events, sights }: Told) =>
  sights.some(({ ids }) => ids[0] === id) ||
  [...named.flatMap(({ bonds }) => bonds), ...events.flatMap(({ where }) => where)].some(
    bond => bond.id === id && /^(?:in|on|at|through|across|over|into|onto|inside|under|down|along|up)$/.test(bond.how),
  );

export function isThere({ id, noun, name, told, qualities }: Named, pictures: readonly Take[]) {
  // General places and those told with a capital, like "Paris", pass without a look at the
  // pictures.
  if (ANYWHERE.test(noun) || /^(?:the )?\p{Lu}\p{L}/u.test(told)) return true;
  const own = [...qualities, name].join(' ');
  // Only the place's own words go in, with nobody there and nothing told, so that the maker found
  // depends on the place. A picture whose set has the same maker then shows it, even under another
  // name.
  const known = hasSet(own) ? makerFor({ place: own, told: '', company: [], seed: 1 }) : undefined;
  return pictures.some(
    ({ where, place }) =>
      (where && makerFor(where) === known) || (hasSet(place) && (place.includes(noun) || (where as Place).id === id)),
  );
}
/**
 * Both the places and the guessed ones go by this list, so a noun added here is no longer reported
 * by either.
 */
const ANYWHERE =
  /^(?:place|room|home|side|end|top|bottom|middle|corner|edge|background|foreground|distance|ground|floor|air|sky|world|way|land|area|scene|spot|front|back|inside|outside|door|doorway|window|wall|earth|water|sea|horizon|line|universe|track|path|road|street|hole|everywhere)$/;

const isSeenAsEvent = ({ noun, name }: Named) => {
  // The name is looked up first, and the plain noun only where the name has no kinds.
  const kinds = kindsOf(name).length ? kindsOf(name) : kindsOf(noun);
  return !FILM.test(noun) && kinds.some(kind => /^(?:event|shape|utterance|language unit)$/.test(kind));
};
const FILM =
  /^(?:shot|view|scene|moment|intro|opening|style|look|idea|film|video|clip|montage|zoom|angle|party|light)$/;
