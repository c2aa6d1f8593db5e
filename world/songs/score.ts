import { table } from '../../kit/table';
import type { Drum, Instrument } from './instruments';

/**
 * Music notation. Each bar is divided into as many equal parts as it has symbols: `5-3-2-1-` are four quarter notes, `5
 * 3 2` are three notes in the time of one bar. `-` holds a note, `.` is a rest, `|` ends a bar, and spaces have no
 * meaning.
 *
 * Tunes use the steps of the scale from 1 to 7, with `'` for an octave up, `,` for an octave down, and `#` and `b` for
 * notes outside the scale. Accompaniments use the tones of the chord, from the root (1) upwards; `x` is the whole
 * chord, `a` leads to the next one. Drums use `x`, `X` (louder) and `o` (softer).
 */
export interface MusicTheme {
  /** One chord per bar, as steps of the key: `i | VI | ii7 V7 | i`. Capitals are major. */
  chords: string;
  tune?: string;
  second?: string;
  /** The key of this theme, if it differs from the piece. */
  key?: string;
}

interface Seat {
  volume?: number;
  octave?: number;
  pan?: number;
  /** Amount of reverb, which makes the instrument sound farther away. */
  room?: number;
  isWide?: boolean;
}

export interface MelodicMusician extends Seat {
  plays: Instrument;
  /** The melody of the theme that this instrument plays. `steps` transposes it by this number of steps of the scale. */
  line?: 'tune' | 'second';
  steps?: number;
  pattern?: string;
}

type Rows = Partial<Record<Drum, string>>;

export interface DrumMusician extends Seat {
  rows: Rows;
  /** Drum pattern of the last bar before a new part. */
  fill?: Rows;
}

export type ScoreMusician = MelodicMusician | DrumMusician;

export interface SongScore {
  tempo: number;
  /** Beats per bar. */
  beats?: number;
  /** Delay of the second half of each beat, as a share of the beat; 0.33 is a third. */
  swing?: number;
  key: string;
  themes: Record<string, MusicTheme>;
  players: Record<string, ScoreMusician>;
  /** `B+2 soft: flute harp` plays the second theme softly, two semitones higher, with these two instruments. */
  form: string[];
  end?: string;
  room?: number;
  /** How much the drums lower the volume of the other instruments. */
  pump?: number;
  /** Reduction of the volume in decibels, compared with other pieces. */
  softer?: number;
  /** Keeps the full difference in volume between soft and loud parts. */
  isFree?: boolean;
  /** The notes slowly go out of tune, like an old music box. */
  wilts?: boolean;
  /** Increase of the tempo until the end; 1 means twice as fast. */
  hurries?: number;
  /** Plays exactly in time, without slowing down at the end. */
  isMachine?: boolean;
}

export const createMelodyMusician = (plays: Instrument, seat: Seat & { steps?: number } = {}): MelodicMusician => ({
  plays,
  line: 'tune',
  ...seat,
});
export const createSecondVoiceMusician = (plays: Instrument, seat: Seat = {}): MelodicMusician => ({
  plays,
  line: 'second',
  ...seat,
});
export const createChordMusician = (plays: Instrument, pattern: string, seat: Seat = {}): MelodicMusician => ({
  plays,
  pattern,
  ...seat,
});
export const createBassMusician = (plays: Instrument, pattern: string, seat: Seat = {}): MelodicMusician => ({
  plays,
  pattern,
  octave: -2,
  pan: 0,
  room: 0.03,
  volume: 1.15,
  ...seat,
});
export const beat = (rows: Rows, fill?: Rows, seat: Seat = {}): DrumMusician => ({ rows, fill, ...seat });

const SCALES = {
  major: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  phrygian: [0, 1, 3, 5, 7, 8, 10],
  lydian: [0, 2, 4, 6, 7, 9, 11],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
};
const LETTERS = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

export interface MusicalKey {
  /** MIDI note number; 60 is middle C. */
  tonic: number;
  scale: readonly number[];
}

export function parseMusicalKey(name: string): MusicalKey {
  const [note = '', mode] = name.split(' ');
  const semitone = LETTERS[note[0] as 'C'] + (note[1] === '#' ? 1 : note[1] === 'b' ? -1 : 0);
  const scale = SCALES[mode as 'major'];
  if (!scale || Number.isNaN(semitone)) throw new Error(`There is no key "${name}".`);
  return { tonic: semitone > 6 ? 48 + semitone : 60 + semitone, scale };
}

export const splitIntoBars = (line: string) => line.split('|').map(bar => bar.trim());

export interface NotationNote {
  sign: string;
  /** Start of the note, in bars from the beginning. `length` is in bars too. */
  at: number;
  length: number;
}

/** Returns the notes of a line; a note held over the end of a bar is one note. */
export function parseNotationNotes(line: string): NotationNote[] {
  const found: NotationNote[] = [];
  splitIntoBars(line).forEach((bar, i) => {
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

export function getMidiPitch(sign: string, { tonic, scale }: MusicalKey, steps = 0) {
  const step = Number(sign.match(/\d/)) - 1 + steps;
  const octave = Math.floor(step / 7);
  return tonic + scale[step - octave * 7]! + octave * 12 + octaves(sign) + accidental(sign);
}

export interface MusicalChord {
  root: number;
  /** Tones of the chord, in semitones above its root. */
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

export function parseChord(name: string, { tonic, scale }: MusicalKey): MusicalChord {
  const [, sharp = '', step = '', kind = ''] = /^([#b]?)([IViv]+)(.*)$/.exec(name) ?? [];
  const place = STEPS.indexOf(step.toUpperCase());
  const tones = KINDS[kind];
  if (place < 0 || !tones) throw new Error(`There is no chord "${name}".`);
  return { root: tonic + scale[place]! + accidental(sharp), tones: tones(step === step.toUpperCase() ? 4 : 3) };
}

export interface ScorePart {
  theme: MusicTheme;
  key: MusicalKey;
  bars: number;
  /** Start of the chord, in bars from the beginning. */
  at: number;
  players: string[];
  strength: number;
}

export function listPartsOfScore({ key, themes, form, players }: SongScore): ScorePart[] {
  let at = 0;
  return form.map(line => {
    const [head = '', seats = ''] = line.split(':');
    const [, name = '', shift = '0', manner] = /^(\w)([+-]\d+)?(?: (soft|loud))?$/.exec(head.trim()) ?? [];
    const theme = themes[name];
    const names = seats.trim().split(/\s+/);
    const stranger = names.find(one => !players[one]);
    if (!theme || stranger !== undefined) throw new Error(`"${line}" asks for what is not there.`);
    const home = parseMusicalKey(theme.key ?? key);
    const bars = splitIntoBars(theme.chords).length;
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

/** Returns the time of each beat in seconds. The piece slows down towards the end, as human players do. */
export function createBeatTimeCalculator({ tempo, beats = 4, isMachine, hurries }: SongScore, bars: number) {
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

/** Returns the time of a position in the score in seconds, including swing. */
export function createScoreTimeCalculator(score: SongScore) {
  const { beats = 4, swing = 0 } = score;
  const clock = createBeatTimeCalculator(
    score,
    listPartsOfScore(score).reduce((sum, part) => sum + part.bars, 0),
  );
  return (bar: number) => {
    const at = bar * beats;
    const half = Math.abs((at % 1) - 0.5) < 0.02 ? swing * 0.5 : 0;
    return clock(at + half);
  };
}

/** Length of the last chord in bars. `RING` is the duration of its reverberation in seconds. */
export const LAST_CHORD_BARS = 1.25;
const RING = 1.8;

export function getScoreDurationSeconds(score: SongScore) {
  const parts = listPartsOfScore(score);
  const bars = parts.reduce((sum, part) => sum + part.bars, 0);
  return createBeatTimeCalculator(score, bars)((bars + LAST_CHORD_BARS) * (score.beats ?? 4)) + RING;
}
