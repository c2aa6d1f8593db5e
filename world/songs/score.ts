import { table } from '../../kit/table';
import type { Drum, Instrument } from './instruments';

/**
 * Music as it is written down. A bar is as many signs as it has equal parts: `5-3-2-1-` are four quarters, `5 3 2`
 * three notes in the time of one bar. `-` holds on, `.` rests, `|` ends a bar, and blanks only help the eye.
 *
 * Tunes are steps of the scale from 1 to 7, with `'` an octave up, `,` an octave down, `#` and `b` beside the scale.
 * Accompaniments are tones of the chord from 1, its root, upwards; `x` is the whole chord, `a` leads to the next one.
 * Drums are `x`, `X` louder and `o` softer.
 */
export interface Theme {
  /** A bar each, as steps of the key: `i | VI | ii7 V7 | i`. Capitals are major. */
  chords: string;
  tune?: string;
  /** What answers the tune. */
  second?: string;
  /** Where a theme has a home of its own. */
  key?: string;
}

interface Seat {
  volume?: number;
  octave?: number;
  pan?: number;
  /** How far from the listener. */
  room?: number;
  isWide?: boolean;
}

export interface Melodic extends Seat {
  plays: Instrument;
  /** The theme's tune or what answers it, perhaps some steps of the scale above or below. */
  line?: 'tune' | 'second';
  steps?: number;
  pattern?: string;
}

type Rows = Partial<Record<Drum, string>>;

export interface Beat extends Seat {
  rows: Rows;
  /** The last bar before something new. */
  fill?: Rows;
}

export type Player = Melodic | Beat;

export interface Score {
  tempo: number;
  /** In a bar. */
  beats?: number;
  /** How much later the second half of each beat comes: a third of it is 0.33. */
  swing?: number;
  key: string;
  themes: Record<string, Theme>;
  players: Record<string, Player>;
  /** `B+2 soft: flute harp` is the second theme, a tone higher, played softly by these two. */
  form: string[];
  /** The chord that it comes to rest on. */
  end?: string;
  room?: number;
  /** How much the drums push everything else away. */
  pump?: number;
  /** How many decibels softer than other pieces it is. */
  softer?: number;
  /** Whether its soft parts stay as far below the loud ones as they are played. */
  isFree?: boolean;
  /** Its notes slowly get out of tune, as those of an old music box. */
  wilts?: boolean;
  /** By how much it is faster at its end: 1 is twice as fast. */
  hurries?: number;
  /** Never late, never early, and it does not slow down at the end. */
  isMachine?: boolean;
}

export const tune = (plays: Instrument, seat: Seat & { steps?: number } = {}): Melodic => ({
  plays,
  line: 'tune',
  ...seat,
});
export const answer = (plays: Instrument, seat: Seat = {}): Melodic => ({ plays, line: 'second', ...seat });
export const chords = (plays: Instrument, pattern: string, seat: Seat = {}): Melodic => ({ plays, pattern, ...seat });
export const bass = (plays: Instrument, pattern: string, seat: Seat = {}): Melodic => ({
  plays,
  pattern,
  octave: -2,
  pan: 0,
  room: 0.03,
  volume: 1.15,
  ...seat,
});
export const beat = (rows: Rows, fill?: Rows, seat: Seat = {}): Beat => ({ rows, fill, ...seat });

const SCALES = {
  major: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  phrygian: [0, 1, 3, 5, 7, 8, 10],
  lydian: [0, 2, 4, 6, 7, 9, 11],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
};
const LETTERS = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

export interface Key {
  /** As MIDI counts: 60 is the C in the middle. */
  tonic: number;
  scale: readonly number[];
}

export function keyOf(name: string): Key {
  const [note = '', mode] = name.split(' ');
  const semitone = LETTERS[note[0] as 'C'] + (note[1] === '#' ? 1 : note[1] === 'b' ? -1 : 0);
  const scale = SCALES[mode as 'major'];
  if (!scale || Number.isNaN(semitone)) throw new Error(`There is no key "${name}".`);
  return { tonic: semitone > 6 ? 48 + semitone : 60 + semitone, scale };
}

export const barsOf = (line: string) => line.split('|').map(bar => bar.trim());

export interface Sign {
  sign: string;
  /** In bars. */
  at: number;
  length: number;
}

/** The notes of a line: what is held over the end of a bar is one note. */
export function signsOf(line: string): Sign[] {
  const found: Sign[] = [];
  barsOf(line).forEach((bar, i) => {
    const signs = bar.match(/[#b]?[1-9a][',]*|[xXo.-]/g) ?? ['.'];
    signs.forEach((sign, k) => {
      const length = 1 / signs.length;
      if (sign !== '-') found.push({ sign, at: i + k * length, length });
      else if (found.length) found.at(-1)!.length += length;
    });
  });
  return found.filter(({ sign }) => sign !== '.');
}

const octaves = (sign: string) => [...sign].reduce((sum, one) => sum + (one === "'" ? 12 : one === ',' ? -12 : 0), 0);
const accidental = (sign: string) => (sign[0] === '#' ? 1 : sign[0] === 'b' ? -1 : 0);

export function pitchOf(sign: string, { tonic, scale }: Key, steps = 0) {
  const step = Number(sign.match(/\d/)) - 1 + steps;
  const octave = Math.floor(step / 7);
  return tonic + scale[step - octave * 7]! + octave * 12 + octaves(sign) + accidental(sign);
}

export interface Chord {
  root: number;
  /** Semitones above the root. */
  tones: number[];
}

const STEPS = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII'];
const KINDS: Record<string, (third: number) => number[]> = table({
  '': third => [0, third, 7],
  '7': third => [0, third, 7, 10],
  maj7: third => [0, third, 7, 11],
  '9': third => [0, third, 7, 10, 14],
  add9: third => [0, third, 7, 14],
  '6': third => [0, third, 7, 9],
  sus: () => [0, 5, 7],
  sus2: () => [0, 2, 7],
  dim: () => [0, 3, 6],
  dim7: () => [0, 3, 6, 9],
  half: () => [0, 3, 6, 10],
  aug: () => [0, 4, 8],
});

export function chordOf(name: string, { tonic, scale }: Key): Chord {
  const [, sharp = '', step = '', kind = ''] = /^([#b]?)([IViv]+)(.*)$/.exec(name) ?? [];
  const place = STEPS.indexOf(step.toUpperCase());
  const tones = KINDS[kind];
  if (place < 0 || !tones) throw new Error(`There is no chord "${name}".`);
  return { root: tonic + scale[place]! + accidental(sharp), tones: tones(step === step.toUpperCase() ? 4 : 3) };
}

export interface Part {
  theme: Theme;
  key: Key;
  bars: number;
  /** In bars from the beginning. */
  at: number;
  players: string[];
  strength: number;
}

/** The piece from its beginning to the bar in which it ends. */
export function partsOf({ key, themes, form, players }: Score): Part[] {
  let at = 0;
  return form.map(line => {
    const [head = '', seats = ''] = line.split(':');
    const [, name = '', shift = '0', manner] = /^(\w)([+-]\d+)?(?: (soft|loud))?$/.exec(head.trim()) ?? [];
    const theme = themes[name];
    const names = seats.trim().split(/\s+/);
    const stranger = names.find(one => !players[one]);
    if (!theme || stranger !== undefined) throw new Error(`"${line}" asks for what is not there.`);
    const home = keyOf(theme.key ?? key);
    const bars = barsOf(theme.chords).length;
    const part = {
      theme,
      key: { ...home, tonic: home.tonic + Number(shift) },
      bars,
      at,
      players: names,
      strength: manner === 'soft' ? 0.62 : manner === 'loud' ? 1.15 : 0.88,
    };
    at += bars;
    return part;
  });
}

/** When a beat comes, in seconds: people slow down towards the end. */
export function clockOf({ tempo, beats = 4, isMachine, hurries }: Score, bars: number) {
  const second = 60 / tempo;
  // Each beat is a little shorter than the one before.
  if (hurries) {
    const whole = bars * beats;
    return (at: number) => ((whole * second) / hurries) * Math.log(1 + (hurries * at) / whole);
  }
  const slower = isMachine ? Infinity : (bars - 1) * beats;
  return (at: number) => {
    const late = Math.max(0, at - slower);
    return (at + (late * late * 0.16) / beats) * second;
  };
}

/** When a time of the score comes, in seconds from the beginning: with the swing of the piece. */
export function timesOf(score: Score) {
  const { beats = 4, swing = 0 } = score;
  const clock = clockOf(
    score,
    partsOf(score).reduce((sum, part) => sum + part.bars, 0),
  );
  return (bar: number) => {
    const at = bar * beats;
    const half = Math.abs((at % 1) - 0.5) < 0.02 ? swing * 0.5 : 0;
    return clock(at + half);
  };
}

/** How many bars the last chord is held, and how many seconds it rings after that. */
export const LAST = 1.25;
const RING = 1.8;

export function secondsOf(score: Score) {
  const parts = partsOf(score);
  const bars = parts.reduce((sum, part) => sum + part.bars, 0);
  return clockOf(score, bars)((bars + LAST) * (score.beats ?? 4)) + RING;
}
