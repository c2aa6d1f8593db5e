import { WAV_SAMPLE_RATE_HZ } from './wav';

export interface SpeakerMeasurements {
  /** Median of the pitch, in hertz. */
  tone: number;
  /** How much the pitch changes while speaking, in semitones. */
  melody: number;
  /** Syllables per second; pauses between sentences don't count. */
  pace: number;
  /** Number of seconds in which a voice can be heard. */
  voiced: number;
}

/** The samples must have the sample rate `WAV_SAMPLE_RATE_HZ`. */
export function measureSpeaker(samples: Int16Array): SpeakerMeasurements {
  const tones = measurePitches(samples);
  const usual = quantile(tones, 0.5);
  // Pitches far from the usual one are measuring errors, often by an octave.
  const heard = tones.filter(tone => tone > usual * 0.6 && tone < usual * 1.7);
  const [low, high] = [quantile(heard, 0.1), quantile(heard, 0.9)];
  return {
    tone: quantile(heard, 0.5),
    melody: low ? 12 * Math.log2(high / low) : 0,
    pace: paceOf(samples),
    voiced: (heard.length * STEP) / HALF,
  };
}

/** Sample rate for measuring the pitch. Voices have only 60 to 420 hertz, so half the original rate is enough. */
const HALF = WAV_SAMPLE_RATE_HZ / 2;
const [SHORTEST, MAX_LENGTH] = [Math.floor(HALF / 420), Math.ceil(HALF / 60)];
const [FRAME, STEP] = [320, 160];
/** Minimum similarity (correlation) of two neighbouring vibrations of a voice; noise has less. */
const LIKE = 0.62;

function measurePitches(samples: Int16Array) {
  const half = Float32Array.from(
    { length: samples.length >> 1 },
    (_, i) => (samples[2 * i]! + samples[2 * i + 1]!) / 65_536,
  );
  const starts = Array.from({ length: Math.max(0, Math.floor((half.length - FRAME) / STEP)) }, (_, i) => i * STEP);
  const loud = starts.map(start => loudnessOf(half, start, FRAME));
  const least = quantile(loud, 0.9) * 0.12;
  return starts.filter((_, i) => loud[i]! > least).flatMap(start => toneAt(half, start) ?? []);
}

function quantile(values: readonly number[], part: number) {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.floor((sorted.length - 1) * part)] ?? 0;
}

function loudnessOf(sound: Float32Array, start: number, length: number) {
  let sum = 0;
  for (let i = start; i < start + length; i++) sum += sound[i]! ** 2;
  return Math.sqrt(sum / length);
}

/** Returns the pitch at a position, in hertz; undefined if there is only noise. */
function toneAt(sound: Float32Array, start: number) {
  const likeness = new Float32Array(MAX_LENGTH + 2);
  let own = 1e-9;
  for (let i = start; i < start + FRAME; i++) own += sound[i]! ** 2;
  let best = 0;
  for (let lag = SHORTEST - 1; lag <= MAX_LENGTH + 1; lag++) {
    let [sum, other] = [0, 1e-9];
    for (let i = start; i < start + FRAME; i++) {
      const later = sound[i + lag] ?? 0;
      sum += sound[i]! * later;
      other += later * later;
    }
    likeness[lag] = sum / Math.sqrt(own * other);
    if (lag >= SHORTEST && lag <= MAX_LENGTH) best = Math.max(best, likeness[lag]!);
  }
  if (best < LIKE) return;
  for (let lag = SHORTEST; lag <= MAX_LENGTH; lag++) {
    const [before, here, after] = [likeness[lag - 1]!, likeness[lag]!, likeness[lag + 1]!];
    if (here < best * 0.9 || here < before || here < after) continue;
    // Estimates the exact period between two samples, because whole samples are too inexact.
    const bend = before - 2 * here + after;
    return HALF / (lag + (bend ? (before - after) / (2 * bend) : 0));
  }
}

/** Distance between two measurements of the volume, and length of the measured part, in samples. */
const [MOMENT, EAR] = [WAV_SAMPLE_RATE_HZ / 100, WAV_SAMPLE_RATE_HZ / 50];
/**
 * How much the volume drops between two syllables, and the volume below which a recording counts as silent, in
 * decibels.
 */
const [DIP, QUIET] = [1, -22];
/** Minimum length of a pause, in measurements of the volume (100 per second). */
const PAUSE = 25;

/** Syllables are counted by the rise and fall of the volume. */
function paceOf(samples: Int16Array) {
  const levels = levelsOf(samples);
  let syllables = 0;
  let [isRising, top, valley] = [true, -100, levels[0] ?? 0];
  for (const level of levels) {
    if (isRising) {
      top = Math.max(top, level);
      if (top - level <= DIP) continue;
      if (top > QUIET && top - valley > DIP) syllables++;
      [isRising, valley] = [false, level];
    } else {
      valley = Math.min(valley, level);
      if (level - valley > DIP) [isRising, top] = [true, level];
    }
  }
  const seconds = (levels.length - pausesIn(levels)) / 100;
  return seconds > 0 ? syllables / seconds : 0;
}

/** Frequencies in hertz at which vowels are louder than consonants. */
const VOWELS = { from: 300, to: 900 };

/** Returns the volume of the vowels at regular intervals, in decibels relative to the loudest one. */
function levelsOf(samples: Int16Array) {
  const sound = removeFrequencies(
    removeFrequencies(Float32Array.from(samples), VOWELS.from, 'above'),
    VOWELS.to,
    'below',
  );
  const count = Math.max(0, Math.floor((sound.length - EAR) / MOMENT));
  const loud = Array.from({ length: count }, (_, i) => loudnessOf(sound, i * MOMENT, EAR));
  const max = quantile(loud, 0.95) || 1;
  return loud.map((here, i) => {
    const mean = ((loud[i - 1] ?? here) + here + (loud[i + 1] ?? here)) / 3;
    return 20 * Math.log10(mean / max + 1e-4);
  });
}

function removeFrequencies(sound: Float32Array, edge: number, side: 'above' | 'below') {
  const turn = (2 * Math.PI * edge) / WAV_SAMPLE_RATE_HZ;
  const [bend, cosine] = [Math.sin(turn) / Math.SQRT2, Math.cos(turn)];
  const middle = side === 'below' ? 1 - cosine : -(1 + cosine);
  const outer = Math.abs(middle) / 2;
  let [in1, in2, out1, out2] = [0, 0, 0, 0];
  return sound.map(now => {
    const sum = outer * (now + in2) + middle * in1 + 2 * cosine * out1 - (1 - bend) * out2;
    [in2, in1, out2, out1] = [in1, now, out1, sum / (1 + bend)];
    return out1;
  });
}

function pausesIn(levels: readonly number[]) {
  let [sum, length] = [0, 0];
  for (const level of [...levels, 0]) {
    if (level < QUIET) length++;
    else {
      if (length >= PAUSE) sum += length;
      length = 0;
    }
  }
  return sum;
}
