import { detached } from '@/helpers/text/detached';
import { deedsOf, framesOf, kindsOf } from '../ancestry';
import { meaningsOf } from '../meanings';
import type { Kind } from './told';

/** What a noun names, roughly: by the dictionary, and by a few words that it takes for something else. */
export function kindOf(noun: string): Kind {
  const known = kinds.get(noun);
  if (known) return known;
  if (/^\d/.test(noun)) return 'time';
  const above = kindsOf(noun.slice(0, LONGEST));
  const kind =
    OWN.get(noun) ??
    ABOVE.find(([, names]) => names.some(name => above.includes(name)))?.[0] ??
    (above.length ? 'idea' : 'thing');
  if (kinds.size > MOST_KNOWN) kinds.clear();
  kinds.set(detached(noun), kind);
  return kind;
}

const kinds = new Map<string, Kind>();
const LONGEST = 40;
const MOST_KNOWN = 10_000;

const ABOVE: readonly (readonly [Kind, readonly string[]])[] = [
  ['person', ['person', 'spiritual being', 'people', 'social group', 'imaginary being']],
  ['animal', ['animal', 'animal group']],
  ['part', ['body part', 'external body part', 'body covering', 'hair']],
  ['weather', ['atmospheric phenomenon', 'weather', 'precipitation', 'light', 'atmosphere']],
  ['time', ['time period', 'time', 'clock time', 'calendar month', 'season']],
  [
    'place',
    [
      'structure',
      'location',
      'room',
      'area',
      'geological formation',
      'body of water',
      'way',
      'region',
      'land',
      'vegetation',
      'building',
      'establishment',
      'facility',
    ],
  ],
  [
    'thing',
    ['object', 'whole', 'physical entity', 'substance', 'matter', 'artifact', 'physical object', 'food', 'plant'],
  ],
];

const OWN = new Map<string, Kind>(
  (
    [
      [
        'person',
        'giant monster robot android ghost skeleton werewolf zombie vampire alien hero superhero team crew crowd family figure doll couple figure golem',
      ],
      ['animal', 'dragon unicorn griffin phoenix crane mount bear'],
      [
        'thing',
        'door gate window curtain wall table bed fence chair candle lamp lantern bridge~of~cards carousel snowman sun moon star portrait photograph photo picture painting letter note book map light',
      ],
      ['place', 'scene world hell heaven forest garden shop market street'],
      ['weather', 'wind rain snow storm thunderstorm fog mist moonlight sunlight sunshine lightning thunder'],
      ['time', 'sunset sunrise dawn dusk night morning evening noon midnight christmas'],
    ] as const
  ).flatMap(([kind, words]) => words.split(' ').map(word => [word, kind] as const)),
);

export const isAlive = (kind: Kind) => kind === 'person' || kind === 'animal';

/** How a verb stands in sentences, each from 0 for never to 1 for always. */
export interface Use {
  /** "Breaks a window" */
  withObject: number;
  /** "The window breaks" */
  alone: number;
  /** Things do it too. */
  byThings: number;
  /** "Sees that he is gone" */
  withClause: number;
  /** "Looks worried" */
  withQuality: number;
  /** "Whispers" */
  talks: boolean;
  /** "Gives her a letter" */
  withTwo: number;
}

export function standingOf(verb: string): Use | undefined {
  const known = uses.get(verb);
  if (known || uses.has(verb)) return known;
  const frames = framesOf(verb);
  const counts = meaningsOf(verb)
    .filter(({ kind }) => kind === 'verb')
    .map(({ count }) => count + 0.3)
    .sort((a, b) => b - a);
  const total = counts.reduce((sum, count) => sum + count, 0);
  const share = (...wanted: number[]) =>
    frames.reduce((sum, of, i) => sum + (of.some(frame => wanted.includes(frame)) ? (counts[i] ?? 0) : 0), 0) / total;
  const use = frames.length
    ? {
        withObject: share(8, 9, 10, 11, 14, 15, 16, 17, 18, 19, 20, 21, 30, 31),
        alone: share(1, 2, 3, 4, 12, 13, 22, 23, 27),
        byThings: share(1, 3, 4, 5, 6, 10, 11, 12, 31),
        withClause: share(26, 29, 34),
        withQuality: share(5, 6, 7),
        withTwo: share(14, 15),
        talks: deedsOf(verb).includes('talk'),
      }
    : undefined;
  if (uses.size > MOST_KNOWN) uses.clear();
  uses.set(detached(verb), use);
  return use;
}
const uses = new Map<string, Use | undefined>();

/** "Gas station" is one thing. */
export const isCompound = (words: string) => {
  const known = compounds.get(words);
  if (known !== undefined) return known;
  const isOne = meaningsOf(words.slice(0, 2 * LONGEST)).some(({ kind }) => kind === 'noun');
  if (compounds.size > MOST_KNOWN) compounds.clear();
  compounds.set(detached(words), isOne);
  return isOne;
};
const compounds = new Map<string, boolean>();
