/*
 * Synthesizes sound for videos out of words alone: patterns pick noises from a text, and small
 * generators compute them sample by sample. One function lays all noises of a text over its whole
 * length as floats; the other gives each step an equal stretch, adds chords, then speech, and
 * returns 16-bit samples. Both go through `add`, which builds a fresh generator from the seed and
 * sums it into a shared buffer. Generators keep state between calls, so they must be asked once
 * per sample, with time going forwards.
 */
import { dice } from '../../art/lib/light';
import { WAV_SAMPLE_RATE_HZ } from '../voices/wav';

/**
 * One word may start several noises: "storm" gives rain and wind, "thunderstorm" gives rain and
 * thunder. The patterns know lower case only, so `noisesIn` lowers the text first.
 */
const NOISES = {
  rain: /\b(rain(s|ing|y)?|downpour|drizzle|storm|thunderstorm)\b/,
  wind: /\b(wind(y)?|breeze|storm|snow(s|ing|y)?|blizzard|mountains?|desert|cliffs?)\b/,
  sea: /\b(sea|ocean|waves?|harbou?r|beach|shore|ship|boat|lighthouse)\b/,
  water: /\b(river|stream|brook|fountain|waterfall|lake|pond|underwater)\b/,
  fire: /\b(fires?|flames?|campfire|fireplace|torch(es)?|burning|burns|hearth|embers)\b/,
  birds: /\b(forest|meadow|garden|morning|birds?|woods|park|spring|dawn)\b/,
  crickets: /\b(night|midnight|evening|dusk|fireflies|crickets)\b/,
  thunder: /\b(thunder(storm)?|lightning|explosions?|explodes?|earthquake)\b/,
  hum: /\b(space(ship)?|city|street|neon|machines?|robots?|engine|train|cyber\w*)\b/,
  steps: /\b(walks?|walking|runs?|running|steps?|marches|marching)\b/,
  bells: /\b(bells?|chimes?|magic|spell|fairy|church|temple)\b/,
} as const;
type Noise = keyof typeof NOISES;

/** Returns null if the place is quiet. */
export function createBackgroundNoise(text: string, seconds: number, seed: number): Float32Array | null {
  const noises = noisesIn(text);
  if (!noises.length) return null;
  const heard = new Float32Array(Math.ceil(seconds * WAV_SAMPLE_RATE_HZ));
  for (const noise of noises) add(heard, 0, heard.length, make[noise], seed);
  return heard;
}

const noisesIn = (text: string) => {
  const words = text.toLowerCase();
  return (Object.keys(NOISES) as Noise[]).filter(noise => NOISES[noise].test(words));
};

const DARK =
  /\b(dark|night|storm|ghosts?|horror|death|dead|blood|sad|cries|lonely|war|battle|fear|haunted|villain|danger)\b/;

export interface SoundtrackRequest {
  seconds: number;
  steps: readonly string[];
  /** Spoken parts; `from` is the start in seconds. */
  voices: readonly { from: number; sound: Int16Array }[];
  seed: number;
}

export function mixSoundtrack({ seconds, steps, voices, seed }: SoundtrackRequest): Int16Array {
  const length = Math.ceil(seconds * WAV_SAMPLE_RATE_HZ);
  const mixed = new Float32Array(length);
  // Without steps this is Infinity, but then the loop below does not run and only music and voices
  // remain.
  const share = length / steps.length;
  for (const [i, step] of steps.entries()) {
    const from = Math.floor(i * share);
    // Rounding the start down and the length up leaves no gap between steps; they overlap by a
    // sample or so, and `add` stops at the end of the buffer. `seed + i` gives two steps with the
    // same noise different random numbers.
    for (const noise of noisesIn(step)) add(mixed, from, Math.ceil(share), make[noise], seed + i);
  }
  // A single dark word in any step makes the music of the whole video dark. Music has to be added
  // before the voices so that it is turned down with the noises.
  addMusic(mixed, seed, DARK.test(steps.join(' ').toLowerCase()));

  // Music and noises become quieter during speech.
  for (const { from, sound } of voices) {
    // Samples are copied one to one, so `sound` must have the rate WAV_SAMPLE_RATE_HZ. Speech that
    // runs past the end is cut off.
    const at = Math.round(from * WAV_SAMPLE_RATE_HZ);
    for (let i = 0; i < sound.length && at + i < length; i++)
      mixed[at + i] = mixed[at + i]! * 0.35 + sound[i]! / 32_768;
  }
  // Half a second, or a quarter of a short track: one second of sound fades for 0.25 s at each
  // end.
  const fade = Math.min(WAV_SAMPLE_RATE_HZ * 0.5, length / 4);
  return Int16Array.from(mixed, (value, i) => {
    const seen = Math.min(1, i / fade, (length - i) / fade);
    // The sum can exceed 1, and Int16Array would wrap such values around into loud cracks. `tanh`
    // bends them to within ±1, so the result stays within ±30,000.
    return Math.tanh(value * 1.1) * seen * 30_000;
  });
}

/**
 * The outer call sets up the state of one noise; the inner one gives the sample at a time in
 * seconds since that noise began.
 */
type Source = (random: () => number) => (time: number) => number;

function add(mixed: Float32Array, from: number, length: number, source: Source, seed: number) {
  const at = source(dice(seed));
  // Ramps of 0.4 s at both ends blend neighbouring steps. A stretch shorter than 0.8 s never
  // reaches full volume: 0.4 s peaks at half.
  const edge = WAV_SAMPLE_RATE_HZ * 0.4;
  for (let i = 0; i < length && from + i < mixed.length; i++) {
    mixed[from + i] = mixed[from + i]! + at(i / WAV_SAMPLE_RATE_HZ) * Math.min(1, i / edge, (length - i) / edge);
  }
}

/** Creates noise without high frequencies; a smaller `share` removes more of them. */
function dull(random: () => number, share: number) {
  let value = 0;
  return () => {
    value += share * (random() * 2 - 1 - value);
    return value;
  };
}
const slow = (time: number, period: number, phase = 0) => 0.5 + 0.5 * Math.sin((time / period) * 2 * Math.PI + phase);

/**
 * Plays `sound` for `lasting` seconds, then waits up to `pause` seconds. `which` is drawn once per
 * event, so pitch or loudness stays the same within it. With a pause of 1.3, an event that ends at
 * 1.32 s and a draw of 0.5 put the next at about 1.97 s.
 */
function repeatIrregularly(
  random: () => number,
  pause: number,
  lasting: number,
  sound: (time: number, which: number) => number,
) {
  let next = random() * pause;
  let which = random();
  return (time: number) => {
    if (time > next + lasting) {
      next = time + random() * pause;
      which = random();
    }
    return time >= next ? sound(time - next, which) : 0;
  };
}

const make: Record<Noise, Source> = {
  rain: random => {
    const low = dull(random, 0.5);
    return () => (random() * 2 - 1 - low()) * 0.09;
  },
  wind: random => {
    const noise = dull(random, 0.05);
    return time => noise() * (0.35 + 0.9 * slow(time, 5.3) * slow(time, 2.1, 1));
  },
  // The phase of -1.5 starts the swell near its lowest point, and squaring makes the crests
  // shorter than the lulls.
  sea: random => {
    const noise = dull(random, 0.16);
    return time => noise() * (0.12 + 0.5 * slow(time, 5.5, -1.5) ** 2);
  },
  water: random => {
    const noise = dull(random, 0.35);
    return time => noise() * 0.13 * (0.7 + 0.3 * Math.sin(time * 31 + 3 * Math.sin(time * 7)));
  },
  fire: random => {
    const noise = dull(random, 0.06);
    const crack = repeatIrregularly(
      random,
      0.22,
      0.012,
      (time, which) => (random() - 0.5) * which * Math.exp(-time * 260),
    );
    return time => noise() * 0.35 + crack(time) * 0.8;
  },
  birds: random =>
    repeatIrregularly(random, 1.3, 0.32, (time, which) => {
      const pitch = 2400 + which * 1800;
      const trill = Math.sin(time * 2 * Math.PI * (9 + which * 8));
      // The last sine is zero at both ends of the call, which avoids clicks; its 0.32 must equal
      // the duration given above.
      return 0.05 * Math.sin(2 * Math.PI * pitch * time + 5 * trill) * Math.sin((time / 0.32) * Math.PI);
    }),
  crickets: random => {
    const phase = random();
    return time => {
      // A chirp fills 35% of each 0.625 s, about 0.22 s, and is chopped into 26 pulses per second.
      const on = (time * 1.6 + phase) % 1 < 0.35 ? Math.max(0, Math.sin(time * 2 * Math.PI * 26)) : 0;
      return 0.018 * on * Math.sin(time * 2 * Math.PI * 4100);
    };
  },
  thunder: random => {
    const noise = dull(random, 0.025);
    return repeatIrregularly(random, 1.5, 3.2, time => noise() * 3.2 * Math.min(1, time * 18) * Math.exp(-time * 1.3));
  },
  hum: random => {
    const noise = dull(random, 0.03);
    return time => 0.035 * Math.sin(time * 2 * Math.PI * 58) + noise() * 0.3;
  },
  steps: random => {
    const noise = dull(random, 0.2);
    return time => noise() * 0.7 * Math.exp(-((time * 1.9) % 1) * 22);
  },
  bells: random =>
    repeatIrregularly(random, 1.8, 1.6, (time, which) => {
      // `which` must stay below 1 to hit one of the four pitches: 0.6 gives index 2, so 784 Hz.
      const pitch = [523, 659, 784, 988][Math.floor(which * 4)]!;
      const tone = Math.sin(2 * Math.PI * pitch * time) + 0.4 * Math.sin(2 * Math.PI * pitch * 2.76 * time);
      return 0.05 * tone * Math.exp(-time * 3);
    }),
};

const CHORDS = {
  dark: [
    [110, 164.81, 220, 261.63],
    [87.31, 174.61, 220, 261.63],
    [82.41, 164.81, 207.65, 246.94],
  ],
  bright: [
    [130.81, 196, 261.63, 329.63],
    [110, 220, 261.63, 329.63],
    [87.31, 174.61, 261.63, 349.23],
    [98, 196, 246.94, 293.66],
  ],
};
const CHORD_S = 2.6;

function addMusic(mixed: Float32Array, seed: number, isDark: boolean) {
  const chords = CHORDS[isDark ? 'dark' : 'bright'];
  for (let i = 0; i < mixed.length; i++) {
    const time = i / WAV_SAMPLE_RATE_HZ;
    const at = time / CHORD_S;
    // The volume is zero whenever the chord changes, so the jump in pitch makes no click.
    const rise = Math.sin((at % 1) * Math.PI) ** 0.7;
    let tone = 0;
    // `seed` must be a whole number of at least 0, or the index finds no chord. At 6.5 s `at` is
    // 2.5, so seed 5 gives (2 + 5) % 4 = 3, the last bright chord. Higher parts are quieter: 1/2,
    // 1/3, 1/4, 1/5.
    for (const [part, pitch] of chords[(Math.floor(at) + seed) % chords.length]!.entries())
      tone += Math.sin(2 * Math.PI * pitch * time + 0.4 * Math.sin(time * 4 + part)) / (part + 2);
    mixed[i] = mixed[i]! + tone * rise * 0.075;
  }
}
