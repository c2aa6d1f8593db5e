import type { DrawingRandom } from '../../art/lib/random';
import { type MusicalKey, parseChord, parseMusicalKey, splitIntoBars } from '../../world/songs/score';

/** Note of a melody. Its pitch is in semitones above the tonic; its start and length are in characters of the score. */
export interface MelodyNote {
  at: number;
  length: number;
  pitch: number;
}

const DEGREES = [1, 2, 3, 4, 5, 6, 7];

function formatScaleStep(pitch: number, scale: MusicalKey['scale']) {
  const octave = Math.floor(pitch / 12);
  const within = pitch - octave * 12;
  const marks = octave < 0 ? ','.repeat(-octave) : "'".repeat(octave);
  const step = scale.indexOf(within);
  if (step >= 0) return `${DEGREES[step]}${marks}`;
  const below = scale.indexOf(within - 1);
  return below >= 0 ? `#${DEGREES[below]}${marks}` : `b${DEGREES[scale.indexOf(within + 1)]}${marks}`;
}

/** `signs` is the number of characters per bar. */
export function formatMelodyAsText(
  notes: readonly MelodyNote[],
  bars: number,
  signs: number,
  scale: MusicalKey['scale'],
) {
  const line: string[] = Array.from({ length: bars * signs }, () => '.');
  for (const { at, length, pitch } of notes) {
    line[at] = formatScaleStep(pitch, scale);
    for (let i = at + 1; i < Math.min(at + length, line.length); i++) line[i] = '-';
  }
  return Array.from({ length: bars }, (_, bar) => line.slice(bar * signs, (bar + 1) * signs).join('')).join('|');
}

export class ChordProgression {
  readonly scale: MusicalKey['scale'];
  readonly tonic: number;
  private readonly bars: { tones: number[]; fitting: number[] }[][];

  constructor(chords: string, keyName: string) {
    const key = parseMusicalKey(keyName);
    this.scale = key.scale;
    this.tonic = key.tonic;
    this.bars = splitIntoBars(chords).map(bar =>
      bar.split(/\s+/).map(name => {
        const { root, tones } = parseChord(name, key);
        const held = tones.map(tone => (((root + tone - key.tonic) % 12) + 12) % 12);
        const isDissonant = (one: number) =>
          held.some(tone => !key.scale.includes(tone) && (Math.abs(tone - one) % 11 === 1 || tone === one));
        return { tones: held, fitting: [...new Set([...key.scale.filter(one => !isDissonant(one)), ...held])] };
      }),
    );
  }

  /** `time` is in bars; the progression repeats. */
  private at(time: number) {
    const bar = this.bars[Math.floor(time + 0.001) % this.bars.length]!;
    return bar[Math.floor(((time + 0.001) % 1) * bar.length)]!;
  }

  /** With `isOfChord`, the note must belong to the chord. */
  nearest(pitch: number, time: number, isOfChord: boolean, not?: number) {
    const { tones, fitting } = this.at(time);
    const allowed = isOfChord ? tones : fitting;
    for (let away = 0; away < 12; away++)
      for (const one of [pitch - away, pitch + away])
        if (one !== not && allowed.includes(((one % 12) + 12) % 12)) return one;
    return pitch;
  }
}

/** Lowest and highest note of a melody, in semitones above the tonic, and how many notes it has. */
interface Manner {
  low: number;
  high: number;
  /** Number of notes, from 0 (few long notes) to 1 (many short ones). */
  busy: number;
  beats: number;
}

/** Rhythms of a bar for each number of beats, from calm to lively. Bars with two beats are for jigs. */
const RHYTHMS: Record<number, readonly (readonly string[])[]> = {
  2: [
    ['x-----', 'x--x--'],
    ['x--x--', 'x-xx--'],
    ['x-xx-x', 'x--xxx', 'xxxx--'],
    ['xxxxxx', 'xxxx-x', 'x-xxxx'],
  ],
  4: [
    ['x-------', 'x-----x-', 'x---x---'],
    ['x---x-x-', '..x-x-x-', 'x--x----', 'x-x-x---'],
    ['x-x-x-x-', 'x--x--x-', '..x-xx--', 'x-x-xxx-'],
    ['xxx-x-x-', 'x-xx-xx-', 'xxx.xxx-', 'x.xx.xx-'],
  ],
  3: [
    ['x-----', 'x---x-'],
    ['x---x-', 'x-x-x-', 'x--x--'],
    ['x-x-x-', 'x--xx-', 'x-xxx-'],
    ['x-xxxx', 'xxx-x-', 'xxxxx-'],
  ],
  5: [
    ['x---------', 'x-----x---'],
    ['x---x-x---', 'x-x---x---', 'x--x--x---'],
    ['x-x-x-x-x-', 'x--xx-x---', 'x--x--x-x-'],
    ['x-xxx-x-xx', 'xxx-x-x-x-', 'x--xxxx-x-'],
  ],
};
const PHRASE_END_RHYTHMS: Record<number, readonly string[]> = {
  2: ['x-----', 'x--x--', 'x---..'],
  4: ['x-------', 'x-x-----', 'x---x---', 'x-----..'],
  3: ['x-----', 'x-x---', 'x---..'],
  5: ['x---------', 'x-x-------', 'x-----....'],
};

/**
 * Shapes of a melody with four phrases, from 0 (lowest pitch) to 1 (highest). The highest point is usually in the third
 * phrase.
 */
const ARCHES: readonly (readonly number[])[] = [
  [0.3, 0.5, 0.45, 0.25, 0.5, 0.95, 0.6, 0.1],
  [0.7, 0.5, 0.6, 0.35, 0.8, 1, 0.45, 0.1],
  [0.15, 0.4, 0.3, 0.55, 0.4, 0.75, 0.95, 0.45],
  [0.5, 0.25, 0.6, 0.4, 0.75, 0.55, 0.9, 0.3],
];

/** Returns a function for the approximate pitch at each point of the melody, from 0 (beginning) to 1 (end). */
export function createPitchContour(random: DrawingRandom, { low, high }: Pick<Manner, 'low' | 'high'>) {
  const arch = random.pick(ARCHES);
  return (share: number) => {
    const place = Math.min(0.9999, Math.max(0, share)) * (arch.length - 1);
    const [from = 0, to = 0] = [arch[Math.floor(place)], arch[Math.ceil(place)]];
    return Math.round(low + (high - low) * (from + (to - from) * (place % 1)));
  };
}

export function composeMelody(chords: string, key: string, random: DrawingRandom, manner: Manner) {
  const ground = new ChordProgression(chords, key);
  const bars = splitIntoBars(chords).length;
  const { busy, beats, low, high } = manner;
  const kinds = RHYTHMS[beats] ?? RHYTHMS[4]!;
  const signs = kinds[0]![0]!.length;
  const level = Math.min(3, Math.max(0, Math.round(busy * 3)));
  const motif = [random.pick(kinds[level]!), random.pick(kinds[Math.max(0, level - 1)]!)];
  const other = random.pick(kinds[level]!);
  const head = createPitchContour(random, manner);
  const notes: MelodyNote[] = [];
  let last = ground.nearest(head(0), 0, true);
  for (let bar = 0; bar < bars; bar++) {
    const place = bar % 4;
    const rhythm =
      place === 3
        ? random.pick(PHRASE_END_RHYTHMS[beats] ?? PHRASE_END_RHYTHMS[4]!)
        : place === 2
          ? other
          : motif[place]!;
    const begins = [...rhythm].flatMap((sign, i) => (sign === 'x' ? [i] : []));
    begins.forEach((begin, i) => {
      const time = bar + begin / signs;
      const isStrong = begin % 4 === 0 || i === 0;
      const target = head(time / bars);
      // Maximum step to the next note, in semitones. Melodies leap only to notes on strong beats.
      const reach = isStrong ? 5 : 2;
      const wish =
        last + Math.max(-reach, Math.min(reach, target - last)) + (isStrong ? 0 : random.pick([-1, 0, 1, 2]));
      const isEnd = bar === bars - 1 && i === begins.length - 1;
      const pitch = isEnd
        ? ground.nearest(last > 6 ? 12 : 0, time, true)
        : ground.nearest(Math.min(high, Math.max(low, wish)), time, isStrong, !isStrong ? last : undefined);
      let length = 1;
      while (rhythm[begin + length] === '-') length++;
      notes.push({ at: bar * signs + begin, length, pitch });
      last = pitch;
    });
  }
  return formatMelodyAsText(notes, bars, signs, ground.scale);
}

export function composeSecondVoice(chords: string, key: string, beats: number, from = 4) {
  const ground = new ChordProgression(chords, key);
  const bars = splitIntoBars(chords).length;
  const signs = beats * 2;
  let last = from;
  const notes = Array.from({ length: bars }, (_, bar) => {
    last = ground.nearest(Math.round(last * 0.8 + from * 0.2), bar, true);
    return { at: bar * signs, length: signs, pitch: last };
  });
  return formatMelodyAsText(notes, bars, signs, ground.scale);
}
