import { replaceQuotedSpeech } from '../../language/quotes';

export interface PortraitVideoSettings {
  seconds: number;
  /** Frames per second. */
  rate: number;
  isLoop: boolean;
  /** The camera must not come closer. */
  isStill?: boolean;
}

/** Words for directions, which can be paired, as in "up and down". */
const WAY =
  '(?:up|down|on|off|in|out|left|right|back|forth|forwards?|backwards?|open|shut|closed|over|again|round|around)';
/** Matches words for repeated movements, such as "on and off" or "again and again". */
export const REPETITION_PATTERN = new RegExp(`\\b(?:${WAY} and ${WAY}|again and again|repeatedly)\\b`, 'i');
const ENDS = new RegExp(
  `[.;:!?,]|(?<!\\b${WAY} )\\band\\b|\\band\\b(?! ${WAY}\\b)|\\b(?:then|while|as|before|until|till)\\b`,
  'i',
);

/** Splits a prompt into clauses, without quoted speech. */
export const splitPromptIntoClauses = (text: string) =>
  replaceQuotedSpeech(text, ' speaks, ')
    .split(ENDS)
    .map(clause => clause.trim().replace(/^(?:just|slowly|suddenly|now|also|finally) /i, ''))
    .filter(clause => /\p{L}{2}/u.test(clause));

/** Rounds all values of a pose. Differences too small to see disappear, so that equal frames are drawn only once. */
export const roundToVisibleDifference = <T>(moment: T): T =>
  JSON.parse(JSON.stringify(moment, (_, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value)));
