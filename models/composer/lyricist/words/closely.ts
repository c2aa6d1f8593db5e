import { table } from '../../../../kit/table';
import { ANIMALS } from './animals';
import { OF_OTHERS } from './answersOfOthers';
import { OF_THEM } from './answersOfThem';
import { DEEDS } from './deeds';
import { HABITS } from './habits';
import { paragraphsIn } from './paragraphs';
import { TURNINGS } from './turnings';

/** Lines that respond to one specific kind of fact. */
interface Known {
  /** The pattern that recognises this fact. */
  said?: RegExp;
  /** Three lines, as in `answersOfThem.ts`. */
  lines: string;
  /** Four lines for a later verse. */
  further?: string;
  /** Two lines for the chorus. */
  chorus?: string;
  /** Lines for when the person has died. */
  memory?: string;
}

/** A paragraph begins with its kind, followed by a pattern if `facts.ts` has none. */
const KNOWN: Readonly<Record<string, Known>> = table(
  Object.fromEntries(
    paragraphsIn([ANIMALS, TURNINGS, DEEDS, HABITS, OF_THEM, OF_OTHERS].join('')).map(({ head, ...lines }) => {
      const [kind = '', said] = head.split(/: (.*)/);
      return [kind, { ...lines, said: said ? new RegExp(said, 'u') : undefined }];
    }),
  ),
);

export const knownOf = (kind: string): Known | undefined => KNOWN[kind];

const HOW =
  /^(?:(?:always|still|often|only|secretly|constantly|really|once|finally|just|also|even|usually|sometimes|(?:loves?|likes?|used|tends?|insists?) (?:to|on)|never stops|can't stop|keeps(?: on)?) )+/;

/** Finds the specific kind of an action, with or without adverbs such as "always". */
export function closelyKnown(does: string) {
  const plain = does.replace(HOW, '');
  // The relative clause counts too: "Is a smuggler who hides letters".
  const at = does.indexOf(' who ');
  const more = at < 0 ? plain : does.slice(at + 5).replace(HOW, '');
  return Object.entries(KNOWN).flatMap(([kind, { said }]) =>
    said && [does, plain, more].some(one => said.test(one)) ? kind : [],
  );
}

/** Whether there are lines for exactly this kind of fact. */
export const isClose = ({ kinds: [kind = ''] }: { kinds: readonly string[] }) => KNOWN[kind]?.said !== undefined;
