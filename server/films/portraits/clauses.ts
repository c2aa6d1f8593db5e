import { withoutSpeech } from '../../language/quotes';

export interface Film {
  seconds: number;
  /** Frames a second. */
  rate: number;
  isLoop: boolean;
}

/** A wish in the parts in which it is told. Whatever is said is only said. */
export const clausesIn = (told: string) =>
  withoutSpeech(told, ' speaks, ')
    .split(/[.;:!?,]|\b(?:and|then|while|as|before|until)\b/i)
    .map(clause => clause.trim().replace(/^(?:just|slowly|suddenly|now|also|finally) /i, ''))
    .filter(clause => /\p{L}{2}/u.test(clause));

/** Nobody sees less than that, and what is the same is drawn once. */
export const rounded = <T>(moment: T): T =>
  JSON.parse(JSON.stringify(moment, (_, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value)));
