import { table } from '../../../../kit/table';
import { ANIMALS } from './animals';
import { OF_OTHERS } from './answersOfOthers';
import { OF_THEM } from './answersOfThem';
import { DEEDS } from './deeds';
import { HABITS } from './habits';
import { paragraphsIn } from './paragraphs';
import { TURNINGS } from './turnings';

/** What songs answer to one kind of thing that was told, and how they go on. */
interface Known {
  /** What many people do, and songs know more closely than others: how it is said. */
  said?: RegExp;
  /** Three lines, as in `answersOfThem.ts`. */
  lines: string;
  /** Four lines, a verse later. */
  further?: string;
  /** Two lines for the chorus. */
  chorus?: string;
  /** Answers where whoever it is about has died. */
  memory?: string;
}

/** A paragraph begins with its kind, and with the pattern for how it is said where `facts.ts` has none. */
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

/** What somebody does, and whether they always do it, is known as the same thing. */
export function closelyKnown(does: string) {
  const plain = does.replace(HOW, '');
  // "Is a smuggler who hides letters" tells of the letters, too.
  const at = does.indexOf(' who ');
  const more = at < 0 ? plain : does.slice(at + 5).replace(HOW, '');
  return Object.entries(KNOWN).flatMap(([kind, { said }]) =>
    said && [does, plain, more].some(one => said.test(one)) ? kind : [],
  );
}

/** Whether there are lines that were written for just that. */
export const isClose = ({ kinds: [kind = ''] }: { kinds: readonly string[] }) => KNOWN[kind]?.said !== undefined;
