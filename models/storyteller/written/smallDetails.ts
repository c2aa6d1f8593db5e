/*
 * Picks a ready-made sentence about a thing, given a deed and a noun. Going and leaving draw on
 * the group for places; looking, opening, reading and working draw on the group that the noun
 * belongs to; other deeds draw on lines that don't depend on the noun. Nothing is remembered here:
 * the caller's isTold decides which sentences are used up, and the first one left in list order
 * wins, so the same input gives the same answer.
 */
import { table } from '../../../kit/table';

/** Invented details for things that the author hasn't described. They fit most things of a kind and are no clues. */
const seen: [RegExp, string[]][] = [
  [
    /^(?:book|ledger|diary|letter|note|list|page|paper|card|scorecard|map|photo|photograph|picture|newspaper|envelope|form|sheet|log|file)s?$/,
    [
      'The corners have gone soft with handling.',
      'Somebody has set a cup down on it once, and the ring is still there.',
      'The handwriting leans to the right, as if into a wind.',
    ],
  ],
  [
    /^(?:drawer|cupboard|box|case|bag|suitcase|trunk|chest|basket|locker|cabinet|handbag|tin|pocket|crate|tool ?box)(?:e?s)?$/,
    [
      'There is string in it, a stub of candle, and two keys that belong to nothing.',
      'There is less in it than it weighs: a folded cloth, a pencil, a button.',
      'It smells of wood and of other people’s pockets.',
    ],
  ],
  [
    /^(?:door|gate|window|shutter|hatch|lid|curtain)s?$/,
    [
      'It sticks, and then gives all at once.',
      'The paint is worn through where hands go.',
      'The hinge has something to say about it.',
    ],
  ],
  [
    /^(?:cup|mug|jug|bowl|plate|saucer|glass|bottle|flask|pot|teapot|kettle|urn|vase)(?:e?s)?$/,
    [
      'There is a chip in the rim, and it has been there for years.',
      'It is still a little warm.',
      'Somebody has wiped it, and missed a place.',
    ],
  ],
  [
    /^(?:towel|cloth|coat|cardigan|apron|jacket|scarf|glove|hat|dress|shirt|blanket|sheet|suit|shoe|boot|sleeve|jumper|rope|bandage)(?:e?s)?$/,
    [
      'One seam has been mended, in thread that nearly matches.',
      'It has been washed more often than it was made for.',
      'A thread hangs loose at one corner.',
    ],
  ],
  [
    /^(?:chair|table|bench|stool|shelf|shelves|bed|desk|stairs?|step|floor|wall|boat|wheel|crank|lamp|clock|radio|telephone|phone|pump|engine|machine|tool|clamp|chain|van|car)s?$/,
    [
      'It is worn smooth in the place where everybody takes hold of it.',
      'There is a scratch in it, and the scratch is not new.',
      'It has been mended once, by somebody who was in no hurry.',
    ],
  ],
  [
    /^(?:garden|yard|field|road|street|path|harbour|bay|sea|river|sky|rain|water|fog|tent|hall|kitchen|room|house|church|workshop|shed|cellar|attic|landing|deck|cabin)s?$/,
    [
      'Nothing moves in it but the light.',
      'It is smaller than it was from further away.',
      'There is more quiet in it than you expected.',
    ],
  ],
];

/**
 * Looked up by deed alone, so a line has to suit a book as well as a kettle. A deed without a key
 * here yields no detail.
 */
const sensed: Record<string, string[]> = table({
  smell: [
    'It smells of soap, and of rain a long way off.',
    'It smells of itself, and of nothing else.',
    'It smells faintly of somebody’s kitchen.',
  ],
  taste: ['It tastes better than it looks.', 'It is a little dry, and there is lemon in it somewhere.'],
  eat: [
    'It is gone sooner than you thought. You were hungrier than you knew.',
    'It is a little dry, and you finish it all the same.',
    'It is better than it looks, and there are crumbs to show for it.',
  ],
  drink: ['It is stronger than you thought.', 'It has stood a while, and is none the worse for it.'],
  touch: ['It is colder than you expected.', 'It is smoother than it looks.'],
  listen: ['For a moment there is only your own breath.', 'Somewhere something drips, and stops when you listen.'],
});

/** Returns a small detail about the thing; undefined if all have been used. */
export function findSmallDetail(deed: string, noun: string, isTold: (text: string) => boolean): string | undefined {
  // Places get a description when the player goes there.
  const [places, ofPlaces] = seen.at(-1)!;
  // Relies on the places being the last group of seen, so a new group has to go before them.
  // Leaving something that isn't a place gives the same sentence each time without asking isTold,
  // and going to it gives nothing.
  if (/^(?:go|leave)$/.test(deed))
    return places.test(noun) ? ofPlaces.find(text => !isTold(text)) : deed === 'leave' ? 'It is not far.' : undefined;
  // The first matching group wins: “sheet” stands under both paper and cloth, and gets the lines
  // for paper. An unknown noun gets an empty list, which ends as undefined.
  const own = seen.find(([things]) => things.test(noun))?.[1] ?? [];
  const lines = /^(?:look|open|read|work)$/.test(deed) ? own : (sensed[deed] ?? []);
  const found = lines.find(text => !isTold(text));
  // Turns the opening into the plural if the noun ends in a single s: for “cups”, “It is still a
  // little warm.” becomes “They are still a little warm.”, while “glass” keeps “It is”.
  return found && /[^s]s$/.test(noun)
    ? found.replace(/^It is\b/, 'They are').replace(/^It smells\b/, 'They smell')
    : found;
}
