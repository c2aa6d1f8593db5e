import type { PoseName } from '../../../assets/src/world/body';
import type { Feeling } from '../../../assets/src/world/feelings';
import { feelings, moodWords } from '../../drawing/words';
import type { Deed } from '../deeds';

/** What verbs have people, animals and things do in a film, and what of it a picture shows. */

export interface Way {
  /** None for whoever only stands or sits there. */
  deed?: Deed;
  /** What has to follow; all that it takes is part of the verb: "out the candles on". */
  after?: RegExp | string;
  /** Stands in the place of the verb in what is drawn; nothing, or "and" where a thing follows. */
  seen?: string;
  /** How they look then, how they stand, and what they have in their hand for it. */
  feel?: Feeling;
  pose?: PoseName;
  tool?: string;
}

const ONE = '(?:an?|the|his|her|its|their|my|some|two|three|four|one|another|each)';
/** Something follows that it is done with. */
export const TO = new RegExp(
  `^(?= ${ONE} | (?!(?:across|towards|upwards|downwards|always|perhaps) )[\\p{L}-]{3,}s\\b)`,
  'iu',
);
const of = (words: string) => new RegExp(`^ ?(?:${words})`, 'iu');
const BODY =
  'heads?|eyes?|hands?|arms?|tails?|wings?|feet|hair|ears?|mouths?|faces?|back|legs?|chest|belly|paws?|trunks?|necks?|nose|lips|horns?';
/** "its tail", "his beautiful big wings" */
/** Every word for how somebody feels. */
export const moods = new Map<string, Feeling>([
  ...moodWords,
  ...feelings,
  ...Object.entries({
    joy: 'laugh',
    happiness: 'laugh',
    fear: 'fear',
    panic: 'fear',
    horror: 'fear',
    anger: 'anger',
    rage: 'anger',
    sadness: 'sorrow',
    grief: 'crying',
    surprise: 'surprise',
    shock: 'surprise',
    confusion: 'thinking',
  } as const),
]);
export const MOOD = of(
  `(?:from [\\w-]+ (?:in)?to |very |so |really |suddenly )?(${[...moods.keys()].join('|')})(?:ly)?\\b`,
);
/** Whoever comes out of these was below. */
export const EARTH = of(
  '(?:up |right )?(?:out of|out from|from|through) (?=(?:an?|the|his|her|its) (?:[\\w-]+ )?(?:graves?|ground|earth|soil|floor|tomb|hole|well|water|sea|ocean|lake|river|swamp|sand|snow|mud))',
);
export const OWN = of(`(?:his|her|its|their|both|the) (?:[\\w-]+ ){0,2}?(?:${BODY})\\b`);

export type Row = readonly [verbs: string, ...ways: Way[]];
