import { withoutSpeech } from '../../language/quotes';

export interface Video {
  seconds: number;
  /** Frames a second. */
  rate: number;
  isLoop: boolean;
  /** The camera may not move. */
  isStill?: boolean;
}

/** "Up and down" is one way to go. */
const WAY =
  '(?:up|down|on|off|in|out|left|right|back|forth|forwards?|backwards?|open|shut|closed|over|again|round|around)';
/** "On and off", "again and again": it goes on. */
export const OVER_AND_OVER = new RegExp(`\\b(?:${WAY} and ${WAY}|again and again|repeatedly)\\b`, 'i');
const ENDS = new RegExp(
  `[.;:!?,]|(?<!\\b${WAY} )\\band\\b|\\band\\b(?! ${WAY}\\b)|\\b(?:then|while|as|before|until|till)\\b`,
  'i',
);

/** A wish in the parts in which it is told. Whatever is said is only said. */
export const clausesIn = (told: string) =>
  withoutSpeech(told, ' speaks, ')
    .split(ENDS)
    .map(clause => clause.trim().replace(/^(?:just|slowly|suddenly|now|also|finally) /i, ''))
    .filter(clause => /\p{L}{2}/u.test(clause));

/** Nobody sees less than that, and what is the same is drawn once. */
export const rounded = <T>(moment: T): T =>
  JSON.parse(JSON.stringify(moment, (_, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value)));
