import { table } from '../../../../kit/table';
import { LYRIC_LINES_ABOUT_ANIMALS } from './animals';
import { LYRIC_LINES_ABOUT_SINGER_OR_THINGS } from './answersOfOthers';
import { LYRIC_LINES_ABOUT_PERSON } from './answersOfThem';
import { LYRIC_LINES_ABOUT_ACTIONS } from './deeds';
import { LYRIC_LINES_ABOUT_HABITS } from './habits';
import { parseTextTable } from './paragraphs';
import { LYRIC_LINES_ABOUT_TURNING_POINTS } from './turningPoints';

/** Lines that respond to one specific kind of fact. */
interface Known {
  /** Pattern that recognizes this kind of fact. */
  said?: RegExp;
  /** Responses of three lines, in the format of `answersOfThem.ts`. */
  lines: string;
  /** Four lines that continue the topic in a later verse. */
  further?: string;
  chorus?: string;
  /** Lines that are used instead if the person has died. */
  memory?: string;
}

/**
 * Lines for each kind of fact. A paragraph begins with the name of the kind, and with a pattern if `facts.ts` doesn't
 * recognize the kind.
 */
const KNOWN: Readonly<Record<string, Known>> = table(
  Object.fromEntries(
    parseTextTable(
      [
        LYRIC_LINES_ABOUT_ANIMALS,
        LYRIC_LINES_ABOUT_TURNING_POINTS,
        LYRIC_LINES_ABOUT_ACTIONS,
        LYRIC_LINES_ABOUT_HABITS,
        LYRIC_LINES_ABOUT_PERSON,
        LYRIC_LINES_ABOUT_SINGER_OR_THINGS,
      ].join(''),
    ).map(({ head, ...lines }) => {
      const [kind = '', said] = head.split(/: (.*)/);
      return [kind, { ...lines, said: said ? new RegExp(said, 'u') : undefined }];
    }),
  ),
);

export const findLyricsForFactKind = (kind: string): Known | undefined => KNOWN[kind];

const HOW =
  /^(?:(?:always|still|often|only|secretly|constantly|really|once|finally|just|also|even|usually|sometimes|(?:loves?|likes?|used|tends?|insists?) (?:to|on)|never stops|can't stop|keeps(?: on)?) )+/;

export function findFactKindsWithOwnLyrics(does: string) {
  const plain = does.replace(HOW, '');
  const at = does.indexOf(' who ');
  const more = at < 0 ? plain : does.slice(at + 5).replace(HOW, '');
  return Object.entries(KNOWN).flatMap(([kind, { said }]) =>
    said && [does, plain, more].some(one => said.test(one)) ? kind : [],
  );
}

export const hasLyricsForFactKind = ({ kinds: [kind = ''] }: { kinds: readonly string[] }) =>
  KNOWN[kind]?.said !== undefined;
