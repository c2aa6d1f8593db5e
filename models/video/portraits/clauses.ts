import { replaceQuotedSpeech } from '../../language/quotes';

export interface PortraitVideoSettings {
  seconds: number;
  /** Frames per second. */
  rate: number;
  isLoop: boolean;
  /** The camera must not come closer. */
  isStill?: boolean;
}

const DIRECTION_WORDS =
  '(?:up|down|on|off|in|out|left|right|back|forth|forwards?|backwards?|open|shut|closed|over|again|round|around)';
export const REPETITION_PATTERN = new RegExp(
  `\\b(?:${DIRECTION_WORDS} and ${DIRECTION_WORDS}|again and again|repeatedly)\\b`,
  'i',
);
const ENDS = new RegExp(
  `[.;:!?,]|(?<!\\b${DIRECTION_WORDS} )\\band\\b|\\band\\b(?! ${DIRECTION_WORDS}\\b)|\\b(?:then|while|as|before|until|till)\\b`,
  'i',
);

export const splitPromptIntoClauses = (text: string) =>
  replaceQuotedSpeech(text, ' speaks, ')
    .split(ENDS)
    .map(clause => clause.trim().replace(/^(?:just|slowly|suddenly|now|also|finally) /i, ''))
    .filter(clause => /\p{L}{2}/u.test(clause));

/** Rounds all values of a pose. Differences too small to see disappear, so that equal frames are drawn only once. */
export const roundToVisibleDifference = <T>(moment: T): T =>
  JSON.parse(JSON.stringify(moment, (_, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value)));
