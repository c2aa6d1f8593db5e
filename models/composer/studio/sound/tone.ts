export const MUSIC_SAMPLE_RATE = 48_000 as const;

const SIZE = 1 << 14;
const wave = Float32Array.from({ length: SIZE }, (_, i) => Math.sin((i / SIZE) * 2 * Math.PI));
export const sineOfAngleInTurns = (turns: number) => wave[(turns * SIZE) & (SIZE - 1)]!;

export type RandomSource = () => number;

const CYCLE = 2048;
const HIGHEST = 17_000;

/** Very high overtones are left out, because they would cause aliasing. */
function createWavePeriod(f: number, loudness: (hertz: number, overtone: number) => number) {
  const turn = new Float32Array(CYCLE + 1);
  for (let n = 1; n * f < HIGHEST && n < 400; n++) {
    const volume = loudness(n * f, n);
    if (Math.abs(volume) < 0.0004) continue;
    const phase = (n * n * 0.13) % 1;
    for (let i = 0; i < CYCLE; i++)
      turn[i] = turn[i]! + volume * wave[(((i * n) / CYCLE + phase) * SIZE) & (SIZE - 1)]!;
  }
  turn[CYCLE] = turn[0]!;
  return turn;
}

export interface SustainedToneSettings {
  /** Volume of each overtone while the tone is soft. */
  soft: (hertz: number, overtone: number) => number;
  /** Volume of each overtone while the tone is bright. */
  bright?: (hertz: number, overtone: number) => number;
  /** Seconds until the tone is bright. After `closes` seconds it is soft again; without `closes`, it stays bright. */
  opens?: number;
  closes?: number;
  /** Duration of the fade-in, in seconds. */
  attack?: number;
  /** Duration of the fade-out, in seconds. */
  release?: number;
  /** Seconds until the volume has dropped to a third; without this, it is constant. */
  falls?: number;
  /** Detuning of each musician, in hundredths of a semitone, if several play the same note. */
  players?: number[];
  vibrato?: { cents: number; hertz?: number; after?: number };
  /** How much too low the note begins, in hundredths of a semitone. */
  slide?: number;
  breath?: number;
}

const STEP = 32;

export function synthesizeSustainedTone(f: number, seconds: number, random: RandomSource, kind: SustainedToneSettings) {
  const { soft, bright, opens = 0.05, closes, attack = 0.02, release = 0.15, falls, players = [0], breath = 0 } = kind;
  const { cents = 0, hertz = 5.3, after = 0.25 } = kind.vibrato ?? {};
  const low = createWavePeriod(f, soft);
  const high = bright ? createWavePeriod(f, bright) : low;
  const sound = new Float32Array(Math.ceil((seconds + release) * MUSIC_SAMPLE_RATE));
  const phases = players.map(() => random());
  const steps = players.map(detune => ((f * 2 ** (detune / 1200)) / MUSIC_SAMPLE_RATE) * CYCLE);
  let [level, noise] = [0, 0];
  for (let from = 0; from < sound.length; from += STEP) {
    const t = (from + STEP) / MUSIC_SAMPLE_RATE;
    const held = t < seconds ? 1 : Math.max(0, 1 - (t - seconds) / release);
    const target = Math.min(1, t / attack) * held * held * (falls ? Math.exp(-t / falls) : 1);
    const open = bright ? Math.min(1, t / opens) * (closes ? Math.exp(-t / closes) : 1) : 0;
    const sway = cents * Math.min(1, Math.max(0, t - after) / 0.4) * sineOfAngleInTurns(t * hertz);
    const bend = 2 ** ((sway - (kind.slide ?? 0) * Math.exp(-t * 28)) / 1200);
    const end = Math.min(from + STEP, sound.length);
    const grow = (target - level) / STEP;
    for (let p = 0; p < players.length; p++) {
      let place = phases[p]! * CYCLE;
      const step = steps[p]! * bend;
      let volume = level;
      for (let i = from; i < end; i++) {
        const at = place | 0;
        const rest = place - at;
        const a = low[at]! + (low[at + 1]! - low[at]!) * rest;
        const b = high[at]! + (high[at + 1]! - high[at]!) * rest;
        volume += grow;
        sound[i] = sound[i]! + (a + (b - a) * open) * volume;
        place += step;
        if (place >= CYCLE) place -= CYCLE;
      }
      phases[p] = place / CYCLE;
    }
    if (breath)
      for (let i = from; i < end; i++) {
        noise += (random() * 2 - 1 - noise) * 0.3;
        sound[i] = sound[i]! + noise * breath * target;
      }
    level = target;
  }
  return sound;
}

/**
 * Overtone of a sound: its frequency relative to the lowest one, its volume, and the seconds until the volume has
 * dropped to a third.
 */
export type Overtone = readonly [ratio: number, volume: number, seconds: number];

/** With `damper`, the tone stops when the note ends. */
export function synthesizeStruckTone(f: number, seconds: number, partials: readonly Overtone[], damper?: number) {
  const heard = partials.filter(([ratio]) => ratio * f < HIGHEST);
  const longest = Math.min(6, Math.max(0.1, ...heard.map(([, , fall]) => fall * 5.5)));
  const length = Math.ceil((damper ? Math.min(longest, seconds + damper * 5) : longest) * MUSIC_SAMPLE_RATE);
  const sound = new Float32Array(length);
  for (const [ratio, volume, fall] of heard) {
    const turn = (2 * Math.PI * ratio * f) / MUSIC_SAMPLE_RATE;
    const keep = Math.exp(-1 / (fall * MUSIC_SAMPLE_RATE));
    const [a, b] = [2 * keep * Math.cos(turn), keep * keep];
    let [before, now] = [0, volume * Math.sin(turn)];
    for (let i = 0; i < length; i++) {
      sound[i] = sound[i]! + now;
      const next = a * now - b * before;
      before = now;
      now = next;
    }
  }
  if (damper) {
    const keep = Math.exp(-1 / (damper * MUSIC_SAMPLE_RATE));
    for (let i = Math.round(seconds * MUSIC_SAMPLE_RATE), left = 1; i < length; i++) {
      left *= keep;
      sound[i] = sound[i]! * left;
    }
  }
  return fadeOutEnd(sound);
}

/** A sudden end would be heard as a click. */
function fadeOutEnd(sound: Float32Array) {
  const last = Math.min(sound.length, 960);
  for (let i = 0; i < last; i++) sound[sound.length - 1 - i] = sound[sound.length - 1 - i]! * (i / last);
  return sound;
}

interface Plucked {
  /** How hard the string is plucked, from 0 (with the thumb) to 1 (with a steel pick). */
  edge: number;
  /** Seconds until the string is inaudible. */
  rings: number;
  /** Position on the string where it is plucked, from 0 to 1. */
  place?: number;
  damper?: number;
}

/**
 * Creates the tone of a plucked string with the Karplus-Strong algorithm: noise in a delay line, which gets darker with
 * each repetition.
 */
export function synthesizePluckedString(
  f: number,
  seconds: number,
  random: RandomSource,
  { edge, rings, place = 0.2, damper = 0.12 }: Plucked,
) {
  const period = MUSIC_SAMPLE_RATE / f - 0.5;
  const size = Math.floor(period);
  const rest = period - size;
  const turn = new Float32Array(size + 1);
  let soft = 0;
  for (let i = 0; i <= size; i++) {
    soft += (random() * 2 - 1 - soft) * (0.12 + 0.88 * edge);
    turn[i] = soft;
  }
  const start = Float32Array.from(turn);
  const shift = Math.max(1, Math.round(size * place));
  // Plucked with the thumb, the string has a soft tone; with a pick, more of the noise remains.
  const pulled = 0.5 + 2 * (1 - edge) ** 2;
  for (let i = 0; i <= size; i++) {
    const x = i / (size + 1);
    const corner = x < place ? x / place : (1 - x) / (1 - place);
    turn[i] = start[i]! - start[(i + shift) % (size + 1)]! + pulled * (corner - 0.5);
  }
  const keep = 10 ** (-3 / (f * rings));
  const length = Math.ceil(Math.min(rings * 0.8, seconds + damper * 5) * MUSIC_SAMPLE_RATE);
  const sound = new Float32Array(length);
  const hush = Math.exp(-1 / (damper * MUSIC_SAMPLE_RATE));
  const released = Math.round(seconds * MUSIC_SAMPLE_RATE);
  let [last, left] = [0, 1];
  for (let i = 0, at = 0; i < length; i++) {
    const next = at === size ? 0 : at + 1;
    // Interpolates between two samples so that high notes are in tune.
    const value = turn[at]! * rest + turn[next]! * (1 - rest);
    turn[at] = (value + last) * 0.5 * keep;
    last = value;
    if (i > released) left *= hush;
    sound[i] = value * left;
    at = next;
  }
  return fadeOutEnd(sound);
}
