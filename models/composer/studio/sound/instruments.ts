/*
 * Turns notes and drum strokes into arrays of samples. Most instruments are a set of settings
 * handed to one of the three generators in `./tone` (sustained, struck or plucked); the small
 * helpers at the top describe how loud an overtone is, given its frequency in hertz and its
 * number. A few instruments choose their settings anew for each note, or send the finished samples
 * through `addDistortion`. Drums take another path: `hits` pairs a duration with a formula for a
 * single sample, and `synthesizeDrum` evaluates that formula over time while feeding it noise.
 */
import type { Drum, Instrument } from '../../../../world/songs/instruments';
import {
  MUSIC_SAMPLE_RATE,
  type Overtone,
  type RandomSource,
  type SustainedToneSettings,
  sineOfAngleInTurns,
  synthesizePluckedString,
  synthesizeStruckTone,
  synthesizeSustainedTone,
} from './tone';

/** The volume of the note is adjusted later. */
type Play = (hertz: number, seconds: number, random: RandomSource) => Float32Array;

/**
 * Falls smoothly from 1 at low frequencies to a half at `corner`. One octave above the corner, 1 /
 * (1 + 2 ** 2) = 0.2 remains; with a `steep` of 4 it is only 1 / 17.
 */
const below = (hertz: number, corner: number, steep = 2) => 1 / (1 + (hertz / corner) ** steep);
/**
 * Bell curve that is 1 at `middle` and about 0.37 at a distance of `width` on either side. Added
 * to other curves, it makes a resonance.
 */
const hump = (hertz: number, middle: number, width: number) => Math.exp(-(((hertz - middle) / width) ** 2));

/**
 * Settings are fixed once, and the note comes later. Since all notes share the same `kind`, only
 * the `soft` and `bright` callbacks can react to pitch; instruments whose other settings depend on
 * the note call `synthesizeSustainedTone` themselves.
 */
const held =
  (kind: SustainedToneSettings): Play =>
  (f, seconds, random) =>
    synthesizeSustainedTone(f, seconds, random, kind);

/**
 * `partials` is a function so that overtones can depend on the pitch. The random source is not
 * passed on, so equal notes give equal samples. Without `damper`, the sound rings out however
 * short the note is.
 */
const struck =
  (partials: (f: number) => Overtone[], damper?: number): Play =>
  (f, seconds) =>
    synthesizeStruckTone(f, seconds, partials(f), damper);

/**
 * The type of the settings is taken from the fourth parameter of the generator, because `tone.ts`
 * does not export the interface.
 */
const plucked =
  (kind: Parameters<typeof synthesizePluckedString>[3]): Play =>
  (f, seconds, random) =>
    synthesizePluckedString(f, seconds, random, kind);

/** Overtones of a piano. They are slightly too high, because piano strings are stiff. */
const pianoPartials = (dark: number) => (f: number) =>
  Array.from({ length: 14 }, (_, i): Overtone => {
    // Counts from 1, the fundamental. The square root stretches high overtones most: the tenth
    // lies at 10.25 instead of 10. In the volume, 0.08 keeps overtones audible where the sine is
    // near zero, and a larger `dark` weakens the upper ones faster. High notes and high overtones
    // fade sooner: the first one takes 2.6 seconds at 262 Hz, but 1.9 an octave above. The entry
    // appended at 1.0012 lies so close to the first overtone that the two beat slowly against each
    // other.
    const n = i + 1;
    return [
      n * Math.sqrt(1 + 0.0005 * n * n),
      (Math.abs(Math.sin(n * 0.42)) + 0.08) / n ** dark,
      ((2.6 * (262 / f) ** 0.45) / (1 + 0.4 * i)) * (i % 2 ? 0.9 : 1),
    ];
  }).concat([[1.0012, 0.25, 3.4 * (262 / f) ** 0.45]]);

/**
 * The overtones have the same ratios and fading times at every pitch. There is no damper, so the
 * length of the note has no effect.
 */
const bars = (...partials: Overtone[]) => struck(() => partials);

/** Frequencies that make vowels recognizable (formants), in hertz. */
const vowels = [
  [730, 1090, 2440],
  [570, 840, 2410],
  [440, 1020, 2240],
  [400, 1920, 2560],
] as const;
/**
 * The humps stay at the same hertz whatever note is sung, and that is what keeps the vowel
 * recognizable. For the first vowel, an overtone at 660 Hz gets about 0.84 from the hump at 730.
 * The 0.03 keeps a little of the overtones that lie between the humps.
 */
const mouth = (vowel: readonly number[]) => (hertz: number, n: number) =>
  (hump(hertz, vowel[0]!, 170) + 0.5 * hump(hertz, vowel[1]!, 190) + 0.28 * hump(hertz, vowel[2]!, 320) + 0.03) /
  n ** 0.4;

/**
 * Overwrites `sound` and returns the same array, so pass only an array that nobody else needs. The
 * result depends on the input level: `tanh` hardly changes quiet samples but squeezes loud ones
 * towards -1 and 1, which creates new overtones.
 */
function addDistortion(sound: Float32Array, drive: number, corner: number) {
  // Share of the old value that each low-pass filter keeps per sample. A corner of 3600 Hz gives
  // about 0.62; a lower corner gives a larger share and a darker sound.
  const keep = Math.exp((-2 * Math.PI * corner) / MUSIC_SAMPLE_RATE);
  let [a, b, under] = [0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    const hot = Math.tanh(sound[i]! * drive);
    // Two equal low-pass filters in a row take the harshness off the new overtones; the second one
    // makes the slope twice as steep.
    a += (hot - a) * (1 - keep);
    b += (a - b) * (1 - keep);
    // Follows the slow average of the signal. Subtracting it below removes any constant offset,
    // along with what lies under roughly 76 Hz.
    under += (b - under) * 0.01;
    sound[i] = b - under;
  }
  return sound;
}

/**
 * Overtone volumes of a sawtooth wave. The samples do not form a straight ramp, though, because
 * `createWavePeriod` shifts the phase of each overtone.
 */
const saw = (_: number, n: number) => 1 / n;
const reed = { soft: (h: number, n: number) => below(h, 1400) / n ** 0.5, attack: 0.05, release: 0.08 };

/**
 * `steps` are semitones above the played note: 7 multiplies the frequency by about 1.5, 12 by 2.
 * At least one step is needed, because the first tone also serves as the result.
 */
const chord = (steps: readonly number[], play: Play): Play => {
  return (f, seconds, random) => {
    // The other tones are added into the first array, so `play` has to return a new array on each
    // call.
    const [first, ...others] = steps.map(step => play(f * 2 ** (step / 12), seconds, random));
    // Stops at the shorter array, since reading past the end would turn samples into NaN. Whatever
    // exceeds the first tone is dropped.
    for (const other of others)
      for (let i = 0; i < Math.min(first!.length, other.length); i++) first![i] = first![i]! + other[i]!;
    // The sum is not divided by the number of tones, so a chord drives a following distortion
    // harder than a single note does.
    return first!;
  };
};

/**
 * Sustained tone that `powerChord` distorts; the `guitar` entry in the table below is a plucked
 * string instead. The two players are 8 hundredths of a semitone apart, which makes the tone waver
 * slowly.
 */
const guitar = held({ soft: (h, n) => below(h, 2600) / n ** 0.8, players: [-4, 4], attack: 0.004, release: 0.05 });

/**
 * The returned arrays rarely last exactly `seconds`: sustained tones add their release, plucked
 * strings may die away earlier, and struck tones without a damper ignore the note length. Go by
 * the length of the array. `satisfies` demands an entry for each `Instrument`.
 */
export const instrumentSynthesizers = {
  piano: struck(pianoPartials(0.85), 0.09),
  feltPiano: struck(pianoPartials(1.7), 0.16),
  electricPiano: struck(
    f => [
      [1, 1, 1.3],
      [2, 0.22, 0.9],
      [3, 0.12, 0.5],
      [1.003, 0.3, 1.6],
      [7.1, f < 500 ? 0.12 : 0.05, 0.07],
      [14.2, 0.05, 0.03],
    ],
    0.08,
  ),
  harpsichord: plucked({ edge: 1, rings: 3, place: 0.12, damper: 0.04 }),
  celesta: bars([1, 1, 0.8], [4, 0.2, 0.25], [10.2, 0.05, 0.05]),
  musicBox: bars([1, 1, 0.7], [2.01, 0.1, 0.5], [5.42, 0.25, 0.12], [11.3, 0.06, 0.04]),
  bells: bars([0.5, 0.25, 2.2], [1, 1, 1.6], [1.19, 0.4, 1.2], [2, 0.5, 0.9], [2.74, 0.3, 0.5], [5.2, 0.12, 0.2]),
  vibraphone: bars([1, 1, 1.4], [4, 0.16, 0.4], [9.9, 0.05, 0.06]),
  marimba: bars([1, 1, 0.22], [3.93, 0.3, 0.07], [9.2, 0.1, 0.02]),
  kalimba: bars([1, 1, 0.5], [5.4, 0.16, 0.06], [2.02, 0.08, 0.3]),
  steelDrum: bars([1, 1, 0.35], [2, 0.55, 0.3], [3.01, 0.3, 0.18], [4.03, 0.12, 0.09]),
  /** Cowbells with different pitches. */
  clank: bars([1, 1, 0.11], [1.48, 0.8, 0.09], [2.9, 0.3, 0.05], [4.2, 0.16, 0.03]),
  bowl: bars([1, 1, 1.9], [1.004, 0.7, 2], [2.71, 0.35, 1.1], [5.1, 0.12, 0.5]),

  guitar: plucked({ edge: 0.5, rings: 4 }),
  nylonGuitar: plucked({ edge: 0.16, rings: 2.8, place: 0.28 }),
  ukulele: plucked({ edge: 0.3, rings: 1.1, place: 0.24 }),
  banjo: plucked({ edge: 0.85, rings: 0.9, place: 0.1 }),
  harp: plucked({ edge: 0.22, rings: 5, place: 0.42, damper: 0.5 }),
  lute: plucked({ edge: 0.32, rings: 1.9, place: 0.16 }),
  koto: plucked({ edge: 0.7, rings: 2.2, place: 0.07, damper: 0.4 }),
  pizzicato: plucked({ edge: 0.2, rings: 0.55, place: 0.3 }),
  uprightBass: plucked({ edge: 0.09, rings: 2, place: 0.3, damper: 0.05 }),
  electricBass: plucked({ edge: 0.24, rings: 3.4, place: 0.14, damper: 0.04 }),

  violin: held({
    // The humps at 480 and 2600 Hz do not move with the note, like the resonances of a wooden
    // body. Notes therefore differ in color, depending on which overtones land there.
    soft: (h, n) => (below(h, 3800) * (0.6 + hump(h, 480, 260) + 0.8 * hump(h, 2600, 900))) / n ** 0.8,
    attack: 0.09,
    release: 0.14,
    vibrato: { cents: 17, hertz: 5.7, after: 0.15 },
    breath: 0.03,
  }),
  cello: held({
    soft: (h, n) => (below(h, 1700) * (0.7 + hump(h, 240, 150) + 0.5 * hump(h, 900, 400))) / n ** 0.7,
    attack: 0.11,
    release: 0.2,
    vibrato: { cents: 14, hertz: 5.1, after: 0.2 },
    breath: 0.02,
  }),
  strings: held({
    soft: (h, n) => below(h, 2300) / n ** 0.85,
    attack: 0.28,
    release: 0.45,
    players: [-9, -3, 4, 10],
    vibrato: { cents: 5 },
  }),
  spiccato: held({
    soft: (h, n) => below(h, 3400) / n ** 0.8,
    attack: 0.012,
    release: 0.14,
    falls: 0.16,
    players: [-7, 0, 8],
  }),
  flute: held({
    // The list is indexed by overtone number, which starts at 1, so the leading 0 is never read.
    // Past its end, `?? 0` yields silence; an undefined volume would fill the whole wave with NaN.
    // The other lists of this kind work the same way.
    soft: (_, n) => [0, 1, 0.32, 0.12, 0.05][n] ?? 0,
    attack: 0.06,
    release: 0.12,
    vibrato: { cents: 11, hertz: 4.9, after: 0.3 },
    breath: 0.16,
  }),
  shakuhachi: held({
    soft: (_, n) => [0, 1, 0.12, 0.22, 0.04][n] ?? 0,
    attack: 0.12,
    release: 0.22,
    slide: 70,
    vibrato: { cents: 26, hertz: 4.4, after: 0.5 },
    breath: 0.4,
  }),
  whistle: held({
    soft: (_, n) => [0, 1, 0.2, 0.2, 0.05][n] ?? 0,
    attack: 0.015,
    release: 0.05,
    slide: 25,
    vibrato: { cents: 9, hertz: 6, after: 0.3 },
    breath: 0.09,
  }),
  clarinet: held({
    // Even overtones are nearly silent, as in a pipe that is closed at one end.
    soft: (h, n) => (n % 2 ? 1 : 0.08) * below(h, 1900) * n ** -0.6,
    attack: 0.05,
    release: 0.09,
    vibrato: { cents: 4, after: 0.4 },
    breath: 0.04,
  }),
  saxophone: held({
    soft: (h, n) => below(h, 900) / n ** 0.4,
    // The tone moves from `soft` to this curve within `opens` seconds. It stays there, because
    // `closes` is not set.
    bright: (h, n) => (below(h, 2600) * (0.6 + hump(h, 1300, 500))) / n ** 0.5,
    opens: 0.12,
    attack: 0.035,
    release: 0.1,
    slide: 45,
    vibrato: { cents: 17, hertz: 5, after: 0.3 },
    breath: 0.1,
  }),
  trumpet: held({
    soft: (h, n) => below(h, 900) / n ** 0.3,
    bright: (h, n) => below(h, 3600) / n ** 0.25,
    opens: 0.09,
    attack: 0.03,
    release: 0.08,
    vibrato: { cents: 9, after: 0.35 },
  }),
  horns: held({
    soft: (h, n) => below(h, 420) / n ** 0.5,
    bright: (h, n) => below(h, 1500) / n ** 0.4,
    opens: 0.35,
    attack: 0.08,
    release: 0.25,
    players: [-5, 0, 6],
  }),
  accordion: held({ ...reed, players: [-8, 7] }),
  harmonica: held({
    soft: (h, n) => (below(h, 3200) * (n % 2 ? 1 : 0.6)) / n ** 0.7,
    attack: 0.04,
    release: 0.08,
    slide: 60,
    vibrato: { cents: 14, hertz: 6, after: 0.2 },
  }),
  organ: held({
    // Overtones 5 and 7 are left out, so that only octaves and fifths of the fundamental sound.
    soft: (_, n) => [0, 0.8, 0.7, 0.5, 0.35, 0, 0.25, 0, 0.3][n] ?? 0,
    attack: 0.01,
    release: 0.05,
    players: [-3, 3],
    vibrato: { cents: 9, hertz: 6.4, after: 0 },
  }),
  churchOrgan: held({
    // The list ends at overtone 8. Of the higher ones, only the sixteenth is heard, four octaves
    // above the fundamental.
    soft: (_, n) => [0, 1, 0.8, 0.25, 0.6, 0.05, 0.2, 0, 0.4][n] ?? (n === 16 ? 0.15 : 0),
    attack: 0.07,
    release: 0.2,
    players: [-2, 2],
  }),
  bagpipe: held({ soft: (h, n) => below(h, 4200) / n ** 0.25, attack: 0.02, release: 0.03, players: [0, 3] }),

  choir: held({
    soft: mouth(vowels[1]),
    attack: 0.3,
    release: 0.5,
    players: [-12, -4, 5, 13],
    vibrato: { cents: 10, hertz: 5, after: 0.1 },
    breath: 0.015,
  }),
  voice: (f, seconds, random) => {
    // Number of the nearest semitone, where 440 Hz is 120. The offset keeps the number positive
    // for notes below 440 Hz, as `%` would otherwise give a negative index.
    const place = Math.round(12 * Math.log2(f / 440)) + 120;
    // Each pitch has its own pair of vowels and glides from one to the other in 0.35 seconds. At
    // 440 Hz, 120 % 3 picks the first vowel to begin with and 121 % 4 the second one to end with.
    return synthesizeSustainedTone(f, seconds, random, {
      soft: mouth(vowels[place % 3]!),
      bright: mouth(vowels[(place + 1) % 4]!),
      opens: 0.35,
      attack: 0.06,
      release: 0.16,
      slide: 55,
      vibrato: { cents: 22, hertz: 5.4, after: 0.3 },
      breath: 0.04,
    });
  },
  // Begins with a vowel chosen by the pitch, leans towards the last vowel and returns. Because
  // `closes` acts from the start, the last vowel gets a share of at most about 74%, after 0.09
  // seconds.
  robot: (f, seconds, random) =>
    synthesizeSustainedTone(f, seconds, random, {
      soft: mouth(vowels[Math.round(12 * Math.log2(f / 440) + 120) % 4]!),
      bright: mouth(vowels[3]),
      opens: 0.09,
      closes: 0.3,
      attack: 0.012,
      release: 0.05,
      players: [0, 6],
      vibrato: { cents: 12, hertz: 6.2, after: 0.25 },
    }),

  pad: held({
    soft: (h, n) => below(h, 500) / n,
    // Full brightness takes 2.4 seconds, which short notes do not reach: a note of one second
    // fades out completely after 2.2.
    bright: (h, n) => below(h, 1900) / n,
    opens: 2.4,
    attack: 0.7,
    release: 1.2,
    players: [-11, -4, 5, 12],
  }),
  glass: held({
    soft: (_, n) => [0, 1, 0, 0.3, 0, 0.1][n] ?? 0,
    attack: 0.9,
    release: 1.6,
    players: [-6, 6],
    vibrato: { cents: 6, hertz: 0.7, after: 0 },
  }),
  supersaw: held({
    soft: (h, n) => below(h, 5200) / n ** 0.9,
    attack: 0.008,
    release: 0.16,
    players: [-24, -15, -7, 0, 8, 16, 25],
  }),
  synthBrass: held({
    soft: (h, n) => below(h, 500) / n ** 0.8,
    bright: (h, n) => below(h, 3400) / n ** 0.9,
    opens: 0.06,
    closes: 0.7,
    attack: 0.015,
    release: 0.18,
    players: [-9, 0, 9],
  }),
  synthPluck: held({
    soft: (h, n) => below(h, 500) / n,
    // The brightness peaks after a few milliseconds and is down to about a third by 0.07 seconds.
    // This happens faster than the volume drops, so the end of the note is dull.
    bright: (h, n) => below(h, 6000) / n ** 0.9,
    opens: 0.003,
    closes: 0.07,
    attack: 0.003,
    release: 0.2,
    falls: 0.22,
    players: [-6, 6],
  }),
  synthLead: held({
    soft: (h, n) => below(h, 2400) / n ** 0.9,
    attack: 0.01,
    release: 0.1,
    slide: 90,
    players: [-7, 0, 7],
    vibrato: { cents: 13, hertz: 5.6, after: 0.25 },
  }),
  acid: held({
    soft: (h, n) => (below(h, 380, 3) + 0.5 * hump(h, 420, 120)) / n ** 0.8,
    // The strong hump at 2100 Hz imitates a resonant filter. It does not slide down to the one at
    // 420 Hz; the generator crossfades between the two fixed spectra.
    bright: (h, n) => (below(h, 2400, 4) + 2.6 * hump(h, 2100, 420)) / n ** 0.6,
    opens: 0.004,
    closes: 0.09,
    attack: 0.003,
    release: 0.03,
    slide: 30,
  }),
  square: held({
    // Only odd overtones, with the volumes of a square wave.
    soft: (_, n) => (n % 2 ? 1 / n : 0),
    attack: 0.002,
    release: 0.01,
    vibrato: { cents: 14, after: 0.2 },
  }),
  pulse: held({ soft: (_, n) => Math.sin(n * Math.PI * 0.25) / n, attack: 0.002, release: 0.01, falls: 0.5 }),
  triangle: held({ soft: (_, n) => (n % 2 ? 1 / (n * n) : 0), attack: 0.002, release: 0.01 }),

  synthBass: held({
    soft: (h, n) => below(h, 260, 3) / n,
    bright: (h, n) => below(h, 1300, 3) / n,
    opens: 0.004,
    closes: 0.14,
    attack: 0.004,
    release: 0.03,
    players: [0, 5],
  }),
  subBass: held({ soft: (_, n) => [0, 1, 0.16, 0.07][n] ?? 0, attack: 0.008, release: 0.06, slide: 160, falls: 1.4 }),
  // `opens` follows the length of the note, which fixed settings could not do. A note of 2 seconds
  // becomes bright over 1.1 seconds; very short ones still take 0.06.
  growl: (f, seconds, random) =>
    addDistortion(
      synthesizeSustainedTone(f, seconds, random, {
        soft: (h, n) => below(h, 240, 3) / n,
        bright: (h, n) => (below(h, 1800, 3) + 1.5 * hump(h, 900, 220)) / n ** 0.6,
        opens: Math.max(0.06, seconds * 0.55),
        attack: 0.006,
        release: 0.04,
        players: [-19, 0, 17],
      }),
      1.7,
      5200,
    ),

  // The chord is distorted as a whole. Distorting each tone before adding them would lose the
  // extra frequencies that arise between the tones.
  powerChord: (f, seconds, random) => addDistortion(chord([0, 7, 12], guitar)(f, seconds, random), 3.2, 3600),
  // Ignores the length of the note: the sound is always about 0.19 seconds long, release included.
  palmMute: (f, _seconds, random) =>
    addDistortion(
      chord([0, 7], held({ soft: saw, falls: 0.06, attack: 0.003, release: 0.03 }))(f, 0.16, random),
      2.6,
      2300,
    ),
  leadGuitar: (f, seconds, random) =>
    addDistortion(
      synthesizeSustainedTone(f, seconds, random, {
        soft: (h, n) => below(h, 2600) / n ** 0.7,
        attack: 0.006,
        release: 0.1,
        slide: 110,
        vibrato: { cents: 26, hertz: 5.8, after: 0.2 },
      }),
      3,
      3900,
    ),
  // Begins two semitones too low. The slide fades quickly, so that after 0.1 seconds only about 12
  // hundredths of a semitone are left.
  theremin: (f, seconds, random) =>
    synthesizeSustainedTone(f, seconds, random, {
      soft: (_, n) => [0, 1, 0.14, 0.05][n] ?? 0,
      attack: 0.2,
      release: 0.5,
      slide: 200,
      vibrato: { cents: 34, hertz: 5.9, after: 0.1 },
    }),
} satisfies Record<Instrument, Play>;

/**
 * Each formula gets the seconds since the stroke, plain noise and noise without low frequencies.
 * Falling pitches are written as a phase in turns: `47 * t + 3.2 * (1 - Math.exp(-t * 34))` starts
 * at 47 + 3.2 * 34 = 156 Hz and sinks to 47. In `clap`, the remainder restarts the decay every
 * 0.0105 seconds, which gives three quick bursts before the tail. `rain` and `waves` repeat their
 * duration inside the formula, so change both numbers together.
 */
const hits = {
  kick: [0.4, (t: number) => sineOfAngleInTurns(47 * t + 3.2 * (1 - Math.exp(-t * 34))) * Math.exp(-t * 9)],
  hardKick: [
    0.36,
    (t: number) => Math.tanh(3.4 * sineOfAngleInTurns(50 * t + 5.5 * (1 - Math.exp(-t * 42))) * Math.exp(-t * 8.5)),
  ],
  softKick: [0.3, (t: number) => sineOfAngleInTurns(52 * t + 0.9 * (1 - Math.exp(-t * 30))) * Math.exp(-t * 13)],
  boom: [1.5, (t: number) => sineOfAngleInTurns(41 * t + 2.4 * (1 - Math.exp(-t * 22))) * Math.exp(-t * 2.6)],
  snare: [
    0.28,
    (t: number, hiss: number) =>
      (hiss * 0.8 + sineOfAngleInTurns(185 * t) * 0.6 * Math.exp(-t * 14)) * Math.exp(-t * 17),
  ],
  clap: [
    0.3,
    (t: number, _: number, high: number) =>
      high * (t < 0.03 ? Math.exp(-(t % 0.0105) * 190) : Math.exp(-(t - 0.03) * 19)),
  ],
  rim: [
    0.06,
    (t: number, hiss: number) =>
      (sineOfAngleInTurns(1720 * t) + 0.7 * sineOfAngleInTurns(2640 * t) + hiss * 0.2) * Math.exp(-t * 95),
  ],
  brush: [0.3, (t: number, _: number, high: number) => high * Math.min(1, t / 0.05) * Math.exp(-t * 13)],
  hat: [0.07, (t: number, _: number, high: number) => high * Math.exp(-t * 75)],
  openHat: [0.35, (t: number, _: number, high: number) => high * Math.exp(-t * 11)],
  ride: [
    0.8,
    (t: number, _: number, high: number) =>
      (high * 0.35 * Math.exp(-t * 9) +
        (sineOfAngleInTurns(3370 * t) + sineOfAngleInTurns(4710 * t) + sineOfAngleInTurns(6130 * t)) * 0.16) *
      Math.exp(-t * 5.5),
  ],
  crash: [2, (t: number, _: number, high: number) => high * Math.exp(-t * 2.5)],
  shaker: [0.09, (t: number, _: number, high: number) => high * Math.min(1, t / 0.025) * Math.exp(-t * 42)],
  tambourine: [
    0.22,
    (t: number, _: number, high: number) =>
      (high + 0.3 * sineOfAngleInTurns(7900 * t) + 0.3 * sineOfAngleInTurns(6350 * t)) * Math.exp(-t * 22),
  ],
  tom: [
    0.5,
    (t: number, hiss: number) =>
      (sineOfAngleInTurns(96 * t + 1.1 * (1 - Math.exp(-t * 20))) + hiss * 0.06) * Math.exp(-t * 9),
  ],
  highTom: [0.4, (t: number) => sineOfAngleInTurns(152 * t + 1.2 * (1 - Math.exp(-t * 22))) * Math.exp(-t * 11)],
  taiko: [
    1.1,
    (t: number, hiss: number) =>
      (sineOfAngleInTurns(62 * t + 0.9 * (1 - Math.exp(-t * 18))) + hiss * 0.5 * Math.exp(-t * 60)) *
      Math.exp(-t * 4.6),
  ],
  conga: [
    0.25,
    (t: number) =>
      (sineOfAngleInTurns(205 * t + 0.3 * (1 - Math.exp(-t * 40))) + 0.2 * sineOfAngleInTurns(530 * t)) *
      Math.exp(-t * 17),
  ],
  lowConga: [
    0.35,
    (t: number) =>
      (sineOfAngleInTurns(142 * t + 0.3 * (1 - Math.exp(-t * 40))) + 0.2 * sineOfAngleInTurns(380 * t)) *
      Math.exp(-t * 12),
  ],
  frameDrum: [
    0.6,
    (t: number, hiss: number) =>
      (sineOfAngleInTurns(84 * t) + 0.25 * sineOfAngleInTurns(133 * t) + hiss * 0.1) * Math.exp(-t * 9),
  ],
  cowbell: [
    0.2,
    (t: number) =>
      (Math.sign(sineOfAngleInTurns(562 * t)) + Math.sign(sineOfAngleInTurns(845 * t))) * 0.5 * Math.exp(-t * 18),
  ],
  woodblock: [
    0.08,
    (t: number) => (sineOfAngleInTurns(880 * t) + 0.4 * sineOfAngleInTurns(1490 * t)) * Math.exp(-t * 60),
  ],
  noise: [0.12, (t: number, hiss: number) => Math.sign(hiss) * Math.exp(-t * 28)],
  crackle: [
    3,
    (_: number, hiss: number, high: number) => (Math.abs(hiss) > 0.9996 ? Math.sign(hiss) : 0) + high * 0.012,
  ],
  /** Each sound of rain fades in and out, and overlaps the next one, so that the rain never stops. */
  rain: [
    4,
    (t: number, hiss: number, high: number) =>
      (high * 0.07 + (Math.abs(hiss) > 0.9985 ? hiss * 0.16 : 0)) * Math.min(1, t * 1.5, (4 - t) * 1.5),
  ],
  waves: [7, (t: number, hiss: number) => hiss * 0.07 * Math.sin((Math.PI * t) / 7) ** 2],
  heart: [
    0.4,
    (t: number) => sineOfAngleInTurns(44 * t + 0.4 * (1 - Math.exp(-t * 16))) * Math.min(1, t * 90) * Math.exp(-t * 12),
  ],
} satisfies Record<Drum, [seconds: number, sound: (t: number, hiss: number, high: number) => number]>;

export function synthesizeDrum(drum: Drum, random: RandomSource) {
  // The formulas declare different numbers of parameters; the cast gives them one signature, so
  // that all three values can be passed.
  const [seconds, at] = hits[drum] as [number, (t: number, hiss: number, high: number) => number];
  const sound = new Float32Array(Math.round(seconds * MUSIC_SAMPLE_RATE));
  let [last, before] = [0, 0];
  for (let i = 0; i < sound.length; i++) {
    const hiss = random() * 2 - 1;
    // Second difference of the noise, which acts as a high-pass filter: equal neighbors cancel
    // out, while values that alternate between 1 and -1 reach 1.6.
    const high = (hiss - 2 * last + before) * 0.4;
    // `before` has to take the old value of `last` before that is overwritten.
    before = last;
    last = hiss;
    // Fades out the last 480 samples (10 ms). Sounds such as `crackle`, which do not decay by
    // themselves, would otherwise end with a click.
    sound[i] = at(i / MUSIC_SAMPLE_RATE, hiss, high) * Math.min(1, (sound.length - i) / 480);
  }
  return sound;
}
