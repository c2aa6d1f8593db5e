/*
 * Sorts nouns into broad kinds such as person, animal, thing or place, and answers related
 * questions about them. A hand-made list decides first; then come digits, gender words, the
 * frequency of living meanings and finally the more general terms above the noun. The other checks
 * mostly build on this kind, while those for food and compound terms ask the dictionary directly.
 * Results are cached by word, so they must depend on the word alone and not on its context.
 */
import { createCachedFunction } from '../../../kit/cachedFunction';
import { hypernymsOfNoun } from '../hypernyms';
import { findWordMeanings, type WordMeaningCategory } from '../meanings';
import { genderImpliedByWords } from '../pronouns';
import type { EntityKind } from './parsedText';
import type { NounPhrase } from './tree';

const MAX_LENGTH = 40;
const MAX_KNOWN = 10_000;

export const categorizeNounWord = createCachedFunction(
  MAX_KNOWN,
  (noun: string): EntityKind => found(noun.slice(0, MAX_LENGTH)),
);

function found(noun: string): EntityKind {
  // The list overrides everything else, but only for the exact spelling: forms that aren't listed,
  // such as most plurals, go on to the rules below.
  const own = OWN.get(noun);
  if (own) return own;
  if (/^\d/.test(noun)) return 'time';
  if (genderImpliedByWords([noun])) return 'person';
  const alive = aliveAs(noun);
  if (alive) return alive;
  const above = hypernymsOfNoun(noun);
  // A noun without any more general term is probably unknown, and "thing" is the neutral choice
  // for it.
  if (!above.length) return 'thing';
  // The first matching row wins. If none matches, the noun is abstract, unless its meanings often
  // name something visible.
  const kind = ABOVE.find(([, names]) => names.some(name => above.includes(name)))?.[0] ?? 'idea';
  return kind === 'idea' && isOftenVisibleThing(noun) ? 'thing' : kind;
}

/** The animal is preferred: a gull is a bird, although the word can also mean a person. */
function aliveAs(noun: string): EntityKind | undefined {
  const counts: Partial<Record<WordMeaningCategory | 'other', number>> = {};
  // Frequencies are added up per field, and each meaning adds 0.3 so that those with a count of 0
  // matter too.
  for (const { kind, field = 'other', count } of findWordMeanings(noun))
    if (kind === 'noun') counts[field] = (counts[field] ?? 0) + count + RARE;
  const { animal = 0, person = 0, ...others } = counts;
  // Living meanings compete with the strongest single other field, not with the sum of all others.
  const max = Math.max(0, ...Object.values(others));
  // Endings such as "-er" or "-ist" suggest somebody who does something, so these nouns aren't
  // taken for animals and need less evidence to be a person.
  const isDoer = /(?:er|or|ist|man|ee)$/.test(noun) && person > 0;
  const above = animal || person ? hypernymsOfNoun(noun, 4) : [];
  // With 10.3 for the animal and 30.3 for the person, the animal still wins, because 4 * 10.3 =
  // 41.2 is more than 30.3. The other fields must stay below about 11.4.
  if (animal >= max * 0.9 && animal * 4 >= person && !isDoer && above.includes('animal')) return 'animal';
  if (!above.includes('person')) return undefined;
  // A person must outweigh every other field. Half the weight is enough for a doer, and a tie is
  // enough if the full list of general terms confirms it.
  return person > max || (isDoer && person * 2 >= max) || (person >= max && hypernymsOfNoun(noun).includes('person'))
    ? 'person'
    : undefined;
}
const RARE = 0.3;

function isOftenVisibleThing(noun: string): boolean {
  const senses = findWordMeanings(noun).filter(({ kind }) => kind === 'noun');
  const sum = (found: typeof senses) => found.reduce((all, { count }) => all + count + RARE, 0);
  // A quarter of the total frequency is enough. With 3.3 for things and 9.3 for the rest, 3.3
  // exceeds 0.25 * 12.6 = 3.15, so the noun counts as visible.
  return sum(senses.filter(({ field }) => field === 'thing' || field === 'food')) > 0.25 * sum(senses);
}

/**
 * The order matters: the broad terms in the last row, such as "object", can also stand above
 * places or body parts, so the specific rows must be tried first.
 */
const ABOVE: readonly (readonly [EntityKind, readonly string[]])[] = [
  ['person', ['spiritual being', 'imaginary being']],
  ['animal', ['animal group']],
  ['part', ['body part', 'external body part', 'body covering', 'hair']],
  ['weather', ['atmospheric phenomenon', 'weather', 'precipitation', 'atmosphere']],
  ['time', ['time period', 'time unit', 'clock time', 'calendar month', 'season']],
  [
    'thing',
    [
      'furniture',
      'container',
      'vehicle',
      'device',
      'fabric',
      'covering',
      'food',
      'plant',
      'clothing',
      'artwork',
      'art',
      'paper',
      'obstruction',
    ],
  ],
  [
    'place',
    [
      'structure',
      'location',
      'workplace',
      'celestial body',
      'excavation',
      'landing',
      'port',
      'institution',
      'room',
      'geological formation',
      'body of water',
      'way',
      'region',
      'land',
      'vegetation',
      'building',
      'establishment',
      'facility',
      'tract',
      'area',
    ],
  ],
  ['thing', ['object', 'whole', 'physical entity', 'substance', 'matter', 'artifact', 'physical object']],
];

/**
 * A tilde stands for a space within an entry, because entries are split at whitespace. If a word
 * is in two rows, the later one wins.
 */
const OWN = new Map<string, EntityKind>(
  (
    [
      [
        'person',
        `giant monster robot android ghost skeleton werewolf zombie vampire alien hero superhero team crew crowd family figure doll couple golem character agent spirit mum
         legion army police audience people cyborg person crowd audience queue gathering choir jury orchestra trio medusa private~eye genie angel demon devil elf dwarf orc troll goblin gnome fairy snowman scarecrow troupe gang captain knight samurai ronin ninja pilot mermaid statue`,
      ],
      [
        'animal',
        'dragon unicorn griffin phoenix crane bear whale seal slug koi dinosaur mouse donkey cub duckling swan mole bat pony beast creature caterpillar worm tiger pegasus wyvern cerberus adder gryphon hippogriff beaver sloth fawn bull kraken chicken clownfish labrador chihuahua akita kitsune salamander otter fox wolf',
      ],
      [
        'thing',
        `door gate window curtain wall table bed fence chair candle lamp lantern carousel sun moon star portrait photograph photo picture painting letter note book map light rover drone
         fire torch campfire bonfire treasure coin ring drink badge crown spotlight headlight streetlamp searchlight beam bubble footprint footstep shadow reflection spark cable drawer
         locker barrel porthole sheet ladder bar chimney bench stall cage well plant yard~stick swing sign crossword mug wrench ace nightcap blueprint hologram gold coral wheel piano ball
         bunting hull reed peach wiper medal drink meal snack caravan slice door horn~of~a~car ramp kite cupboard post hot~dog snow~globe teapot card rope sail track sledge trap fountain crack smoke steam flame dust ice wave pumpkin party~hat scroll ticket chart carton diary journal heart branch staff sceptre scepter speaker digger excavator burger
         toaster printer charger hoover vacuum toilet socket ruler stretcher doormat calendar
         quiche taco smoothie zeppelin blimp monitor washer racket football basketball banknote fan arrow gift present money cash chain signpost placard haystack raindrop fry grill barbecue`,
      ],
      [
        'place',
        `diner scene world hell heaven forest garden shop market street village town city moor rooftop roof dome yard corridor graveyard battlefield bunker stage space island dungeon arena sky ground
         platform attic basement hill shore coast home edge middle corner center centre bridge stairs staircase steps camp estate ruin ruins line~of~sight outside inside nowhere background foreground front`,
      ],
      [
        'weather',
        'wind rain snow storm thunderstorm fog mist moonlight sunlight sunshine lightning thunder sandstorm snowstorm blizzard lamplight heat cold rainbow',
      ],
      [
        'time',
        'sunset sunrise dawn dusk night morning evening noon midnight christmas moment second while today autumn winter summer spring halloween',
      ],
      [
        'idea',
        'red green blue yellow grey gray white black pink purple orange~light brown jam silence angle style way side shot close-up view frame format take kind sort',
      ],
    ] as const
  ).flatMap(([kind, words]) => words.split(/\s+/).map(word => [word.replaceAll('~', ' '), kind] as const)),
);

/**
 * Groups such as "crowd" or "army" are listed as persons, so they count as alive too.
 */
export const isAlive = (kind: EntityKind) => kind === 'person' || kind === 'animal';

/**
 * Tells whether several words together are a noun of their own in the dictionary.
 */
export const isCompoundTerm = createCachedFunction(MAX_KNOWN, (words: string) =>
  findWordMeanings(words.slice(0, 2 * MAX_LENGTH)).some(({ kind }) => kind === 'noun'),
);

/**
 * A bare time such as "the next morning" qualifies. With an owner, a list, a preposition or a
 * clause, the phrase says more than when something happens.
 */
export const isTimePhrase = ({ words, article, possessive, whose, and, leads, deeds }: NounPhrase) =>
  categorizeNounWord(words.at(-1) ?? '') === 'time' &&
  !possessive &&
  !whose &&
  !and &&
  !deeds.length &&
  !leads.length &&
  article !== 'another';

/**
 * Besides living beings, parts count because arms or hair can move, and so do the camera and
 * vehicles.
 */
export const isNounForMovingThing = createCachedFunction(
  MAX_KNOWN,
  (noun: string) =>
    isAlive(categorizeNounWord(noun)) ||
    categorizeNounWord(noun) === 'part' ||
    noun === 'camera' ||
    hypernymsOfNoun(noun).some(one => /^(?:vehicle|craft|conveyance|transport)$/.test(one)),
);

/**
 * The list of kinds isn't asked here, so "chicken", an animal there, can still be food.
 */
export const isFood = createCachedFunction(MAX_KNOWN, (noun: string) => hypernymsOfNoun(noun, 3).includes('food'));
