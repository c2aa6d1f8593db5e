/*
 * Turns a score into a finished stereo recording. Positions stay in bars until `timeOf` converts
 * them to seconds, just before a sound is added to the tape. The order of mixing matters: pitched
 * players come first, then the ducking under the kicks, then the drums, then recorded clips, whose
 * level is measured against the band already on the tape. Balancing of the sections and the final
 * fade come last. Timing, force and synthesis draw from one seeded random sequence, so an extra
 * draw anywhere changes everything after it.
 */
import { createDrawingRandom } from '../../../art/lib/random';
import { table } from '../../../kit/table';
import type { Drum, Instrument } from '../../../world/songs/instruments';
import {
  createScoreTimeCalculator,
  type DrumMusician,
  getMidiPitch,
  getScoreDurationSeconds,
  LAST_CHORD_BARS,
  listPartsOfScore,
  type MelodicMusician,
  type MusicalChord,
  parseChord,
  parseNotationNotes,
  type ScorePart,
  type SongScore,
  splitIntoBars,
} from '../../../world/songs/score';
import { instrumentSynthesizers, synthesizeDrum } from './sound/instruments';
import type { StereoSound } from './sound/loudness';
import { StereoMix } from './sound/stereoMix';
import { MUSIC_SAMPLE_RATE } from './sound/tone';

/**
 * Drums without an entry, such as the woodblock or the cowbell, are mixed at 0.35. The value is
 * multiplied by the player's volume and the strength of the stroke: an `X` on the soft kick gives
 * 0.6 * 1.1 = 0.66 in a part of strength 1.
 */
const DRUM_VOLUMES: Partial<Record<Drum, number>> = {
  kick: 0.85,
  hardKick: 0.8,
  softKick: 0.6,
  boom: 0.7,
  snare: 0.42,
  clap: 0.4,
  taiko: 0.85,
  frameDrum: 0.5,
  tom: 0.5,
  highTom: 0.45,
  heart: 0.8,
  crash: 0.24,
  hat: 0.2,
  openHat: 0.2,
  ride: 0.24,
  brush: 0.16,
  shaker: 0.2,
  noise: 0.2,
  crackle: 0.3,
};
/**
 * Loudness of the signs in a drum row. Every sign that is a stroke needs an entry, because
 * `strokesOf` looks it up without a fallback.
 */
const STRENGTHS: Record<string, number> = table({ o: 0.45, x: 0.8, X: 1.1 });
/**
 * Sides for accompanying players without their own `pan`, chosen by their position in the band.
 * The sixth player gets the first side again. Drummers count as positions too, so moving one
 * shifts the players after it.
 */
const SIDES = [-0.35, 0.35, -0.6, 0.6, 0.15];
/** Volume to which the notes of all instruments are adjusted, measured at the loudest moment of the note. */
const EVEN = 0.2;

/** Recording that is mixed into the piece; `at` is its start in seconds. */
export interface RecordedClip {
  /**
   * Samples at `MUSIC_SAMPLE_RATE`; a recording with another rate must be converted before it is
   * passed in.
   */
  sound: Float32Array;
  at: number;
}

/**
 * Plays a score; the same score always gives the same sound. Instruments and singers in `recorded` already have
 * recordings.
 */
export function renderScore(
  score: SongScore,
  recorded: Readonly<Record<string, readonly RecordedClip[]>> = {},
): StereoSound {
  const { beats = 4, players, isMachine, pump = 0 } = score;
  const parts = listPartsOfScore(score);
  // The total is also the position of the closing chord, which starts right after the last part.
  const bars = parts.reduce((sum, part) => sum + part.bars, 0);
  const seconds = getScoreDurationSeconds(score);
  const tape = new StereoMix(seconds);
  // The seed depends only on length and tempo: 32 bars at tempo 120 give 32120.
  const random = createDrawingRandom(bars * 1000 + score.tempo);

  const timeOf = createScoreTimeCalculator(score);
  // Human players are up to 7 milliseconds early or late; machines are exactly on time.
  const early = () => (isMachine ? 0 : random.between(-0.007, 0.007));
  const force = () => (isMachine ? 1 : random.between(0.86, 1.08));

  const notes = new Map<string, Float32Array>();
  const note = (plays: Instrument, pitch: number, length: number) => {
    // Lengths are rounded to twentieths of a second, so that notes of nearly equal length share
    // one synthesized sound: 0.33 seconds becomes 0.35. The minimum is 0.05.
    const held = Math.max(1, Math.round(length * 20)) / 20;
    const id = `${plays} ${pitch} ${held}`;
    // Converts semitones to hertz, with pitch 69 at 440 and 57 at 220. The level is evened before
    // the sound is stored, so a repeated note is neither synthesized nor adjusted again.
    const known =
      notes.get(id) ?? evened(instrumentSynthesizers[plays](440 * 2 ** ((pitch - 69) / 12), held, random.next));
    notes.set(id, known);
    return known;
  };
  const drums = new Map<string, Float32Array>();
  const drum = (name: Drum) => {
    // Each drum has up to three takes, chosen at random, so that repeated strokes don't sound
    // identical. A take is synthesized when it is first chosen.
    const take = `${name} ${Math.floor(random.next() * 3)}`;
    const known = drums.get(take) ?? synthesizeDrum(name, random.next);
    drums.set(take, known);
    return known;
  };

  /** Returns how much a note is out of tune, in semitones; the pitch drops towards the end of the song. */
  const wilted = (pitch: number, at: number) =>
    score.wilts ? Math.round((at / bars) ** 1.4 * (-6 + 5 * Math.sin(pitch * 2.4))) / 10 : 0;
  // `from` and `to` are in bars from the start of the song. The length is measured from the
  // shifted start to 15 milliseconds before `to`, so a late note becomes shorter instead of
  // running into the next one, apart from the rounding in `note`.
  const play = (player: MelodicMusician, pitch: number, from: number, to: number, strength: number) => {
    const start = timeOf(from) + early();
    const sound = note(
      player.plays,
      pitch + wilted(pitch, from) + 12 * (player.octave ?? 0),
      Math.max(0.05, timeOf(to) - start - 0.015),
    );
    tape.add(sound, start, (player.volume ?? 1) * strength * force());
  };

  const closing = parts.at(-1)!;
  // Without an explicit ending, the song closes on its tonic chord, which is minor if the third
  // step of the scale is three semitones above the tonic.
  const home = parseChord(score.end ?? (closing.key.scale[2] === 3 ? 'i' : 'I'), closing.key);
  // Strokes are only collected while the players are visited. They are mixed later, because the
  // ducking needs all kicks and has to happen before the drums are on the tape.
  const strokes: Stroke[] = [];
  Object.entries(players).forEach(([name, player], seat) => {
    const theirs = parts.filter(part => part.players.includes(name));
    if ('rows' in player) {
      strokes.push(...theirs.flatMap(part => strokesOf(part, player)));
      const [first] = Object.keys(player.rows) as Drum[];
      if (theirs.includes(closing)) strokes.push({ player, drum: first!, at: bars, strength: 0.9 });
      return;
    }
    // An empty list of clips also silences the synthesized player.
    if (recorded[name]) return;
    // If a player has no notes, its closing note is the plain tonic.
    let last = closing.key.tonic;
    for (const part of theirs)
      for (const { pitch, at, length, strength } of player.line ? sung(part, player) : accompanied(part, player)) {
        play(player, pitch, part.at + at, part.at + at + length, strength * part.strength);
        last = pitch;
      }
    if (theirs.includes(closing)) {
      // A melody ends on the tonic in the octave nearest to its last note: with tonic 60 and last
      // note 74, 14 / 12 rounds to 1, which gives 72.
      const tonic = closing.key.tonic + 12 * Math.round((last - closing.key.tonic) / 12);
      // Accompanying players in the lowest octave, -2, close with the root alone; others play the
      // full chord.
      const tones = player.line ? [tonic] : pitchesOf(player.octave === -2 ? '1' : 'x', home, home, player);
      tones.forEach((pitch, i) => {
        // Human players spread the closing chord upwards, with a twentieth of a beat between its
        // tones. All tones end together.
        play(player, pitch, bars + (isMachine ? 0 : (i * 0.05) / beats), bars + LAST_CHORD_BARS, player.line ? 1 : 0.5);
      });
    }
    const side = player.line ? (player.line === 'tune' ? 0.05 : -0.3) : SIDES[seat % SIDES.length]!;
    tape.place({ pan: player.pan ?? side, room: player.room ?? 0.3, isWide: player.isWide });
  });

  if (pump) {
    // The pattern ignores case, so that it also finds `softKick` and `hardKick`.
    const kicks = strokes.filter(({ drum }) => /kick/i.test(drum)).map(({ at }) => timeOf(at));
    // The dip lasts a little less than a beat, but at most 0.3 seconds: tempo 220 gives 0.25, and
    // tempo 174 would give 0.316 and is limited.
    tape.duck(kicks, pump, Math.min(0.3, 55 / score.tempo));
  }
  // Strokes are mixed drum by drum instead of player by player, because side and room belong to
  // the kind of drum. Two drummers with the same drum therefore share its place.
  for (const kind of new Set(strokes.map(({ drum }) => drum))) {
    for (const { player, drum: one, at, strength } of strokes)
      if (one === kind)
        tape.add(
          drum(kind),
          timeOf(at) + early() * 0.5,
          (player.volume ?? 1) * (DRUM_VOLUMES[kind] ?? 0.35) * strength * force(),
        );
    // Low drums stay in the centre and get little room.
    const isLow = /kick|boom|heart/i.test(kind);
    tape.place({ pan: isLow ? 0 : sideOf(kind), room: isLow ? 0.04 : 0.14 });
  }
  for (const clips of Object.values(recorded)) {
    // All levels are measured before the first clip is added, so that overlapping clips of one
    // singer don't raise each other's level.
    const levels = clips.map(({ sound, at }) => getAudibleGain(tape, sound, at));
    clips.forEach(({ sound, at }, i) => {
      tape.add(sound, at, levels[i]!);
    });
    tape.place({ pan: 0, room: 0.3 });
  }
  // Quiet parts are made louder. In a crescendo they may stay much softer, but must be audible.
  tape.ride(
    parts.map(({ at }) => timeOf(at)),
    score.isFree ? FAR_SOFTER : undefined,
  );
  return faded(tape.finish(score.room ?? 1, score.softer));
}

const FAR_SOFTER = 9;

/** Volume of a singer relative to the band, and the minimum volume. */
const [OVER, LEAST] = [1.5, 0.13];

/**
 * Returns the factor that makes a clip 1.5 times as loud as the band during the same time,
 * compared by root mean square. Every second sample is enough for this. With the band at 0.1 and
 * the clip at 0.05, the factor is 0.15 / 0.05 = 3; without a band, the minimum gives 0.13 / 0.05 =
 * 2.6.
 */
function getAudibleGain({ left, right }: StereoSound, sound: Float32Array, at: number) {
  const start = Math.max(0, Math.round(at * MUSIC_SAMPLE_RATE));
  // The starting values of `ours` and `count` keep the divisions below defined if no sample is
  // loud enough to be counted.
  let [ours, theirs, count] = [1e-9, 0, 1];
  for (let i = 0; i < sound.length && start + i < left.length; i += 2) {
    // Pauses in the singing are left out of both sums; otherwise they would make the voice seem
    // softer than it is.
    if (Math.abs(sound[i]!) < 0.01) continue;
    ours += sound[i]! ** 2;
    theirs += ((left[start + i]! + right[start + i]!) / 2) ** 2;
    count++;
  }
  return Math.max(LEAST, Math.sqrt(theirs / count) * OVER) / Math.sqrt(ours / count);
}

/**
 * A drum stroke, with `at` in bars from the start of the song. Its strength already includes that
 * of the part.
 */
interface Stroke {
  player: DrumMusician;
  drum: Drum;
  at: number;
  strength: number;
}

function strokesOf(part: ScorePart, player: DrumMusician): Stroke[] {
  return Array.from({ length: part.bars }, (_, bar) => {
    // In the last bar of a part, the fill replaces rows of the same drum and adds its others,
    // while the remaining rows go on. A part of one bar is played with the fill at once.
    const rows = bar === part.bars - 1 ? { ...player.rows, ...player.fill } : player.rows;
    return (Object.entries(rows) as [Drum, string][]).flatMap(([drum, row]) => {
      const pattern = splitIntoBars(row);
      return parseNotationNotes(pattern[bar % pattern.length]!).map(({ sign, at }) => ({
        player,
        drum,
        at: part.at + bar + at,
        strength: STRENGTHS[sign]! * part.strength,
      }));
    });
  }).flat();
}

/**
 * A pitched note, with `at` and `length` in bars from the start of its part. Unlike in `Stroke`,
 * the strength of the part is not included yet; `renderScore` multiplies it in.
 */
interface Note {
  pitch: number;
  at: number;
  length: number;
  strength: number;
}

/**
 * A theme without this line gives a silent bar. Notes on the first beat of a bar are slightly
 * stronger.
 */
const sung = ({ theme, key }: ScorePart, { line, steps }: MelodicMusician): Note[] =>
  parseNotationNotes(theme[line!] ?? '.').map(({ sign, at, length }) => ({
    pitch: getMidiPitch(sign, key, steps),
    at,
    length,
    strength: at % 1 === 0 ? 1.25 : 1.12,
  }));

function accompanied(part: ScorePart, player: MelodicMusician): Note[] {
  const harmony = harmonyOf(part);
  const pattern = splitIntoBars(player.pattern!);
  // The pattern is repeated to the length of the part and parsed as one line, so that times run on
  // from bar to bar. Two bars in a part of five become 1, 2, 1, 2, 1.
  const line = Array.from({ length: part.bars }, (_, i) => pattern[i % pattern.length]).join('|');
  return parseNotationNotes(line).flatMap(({ sign, at, length }) => {
    const strength = sign === 'X' ? 0.6 : sign === 'x' ? 0.44 : 0.55;
    // The second chord is the one that sounds when the note ends, which the approach note `a`
    // needs. At the end of the part this is the part's first chord again.
    return pitchesOf(sign, harmony(at), harmony(at + length), player).map(pitch => ({ pitch, at, length, strength }));
  });
}

/**
 * Derives a fixed side from the drum's name, between -0.33 and about 0.34. For `hat`, (104 * 7 +
 * 15) % 9 is 5, which gives about 0.09.
 */
const sideOf = (drum: Drum) => ((drum.charCodeAt(0) * 7 + drum.length * 5) % 9) / 12 - 0.33;

/** Returns the chord at a time within a part, in bars. A bar can have several chords. */
function harmonyOf({ theme, key, bars }: ScorePart) {
  const all = splitIntoBars(theme.chords).map(bar => bar.split(/\s+/).map(name => parseChord(name, key)));
  return (at: number): MusicalChord => {
    // The small addition keeps a time such as 1.9999, left by rounding, from falling into the
    // previous bar or chord. In a bar of two chords, time 1.5 finds the second chord of the second
    // bar.
    const bar = all[Math.floor(at + 0.001) % bars]!;
    return bar[Math.floor(((at + 0.001) % 1) * bar.length)]!;
  };
}

/** Moves a note by octaves to the pitch nearest to `middle`, so that there are no large steps between chords. */
const near = (pitch: number, middle: number) => pitch + 12 * Math.ceil((middle - 5 - pitch) / 12);

/**
 * Turns one pattern sign into pitches. Around centre 62, `near` returns 57 to 68, so the tones of
 * successive chords stay in the same octave. Apart from `x` and `a`, a sign must contain a digit.
 */
function pitchesOf(sign: string, chord: MusicalChord, next: MusicalChord, { octave = 0 }: MelodicMusician) {
  // The notes are moved to the instrument's octave later; here they are only arranged around a common centre.
  const middle = octave === -2 ? 60 : 62;
  const root = near(chord.root, middle);
  if (sign.toLowerCase() === 'x')
    return [...new Set(chord.tones.map(tone => near(chord.root + tone, middle)))].sort((a, b) => a - b);
  if (sign[0] === 'a') return [near(next.root, middle) - 1];
  const place = Number(sign.match(/\d/)) - 1;
  const { tones } = chord;
  const up = [...sign].reduce((sum, one) => sum + (one === "'" ? 12 : one === ',' ? -12 : 0), 0);
  // Digits beyond the number of chord tones continue an octave higher: in a triad, 4 is the root
  // plus 12. Each apostrophe adds an octave and each comma subtracts one.
  return [root + tones[place % tones.length]! + 12 * Math.floor(place / tones.length) + up];
}

/**
 * Scales a note in place so that its loudest twentieth of a second, searched in the first second
 * only, reaches `EVEN`: a peak of 0.05 is multiplied by 4. Silence stays silent. The window must
 * be a whole number of samples, because it is used to step through the array.
 */
function evened(sound: Float32Array) {
  const window = MUSIC_SAMPLE_RATE / 20;
  let loudest = 0;
  for (let from = 0; from < Math.min(sound.length, MUSIC_SAMPLE_RATE); from += window) {
    let sum = 0;
    for (let i = from; i < Math.min(from + window, sound.length); i++) sum += sound[i]! * sound[i]!;
    loudest = Math.max(loudest, Math.sqrt(sum / window));
  }
  const gain = EVEN / (loudest || 1);
  for (let i = 0; i < sound.length; i++) sound[i] = sound[i]! * gain;
  return sound;
}

/**
 * Fades the last 1.5 seconds in place, linearly down to zero at the final sample. `i` counts
 * backwards from the end, so halfway through the fade the factor is 0.5.
 */
function faded(sound: StereoSound) {
  const length = MUSIC_SAMPLE_RATE * 1.5;
  for (const channel of [sound.left, sound.right])
    for (let i = 0; i < length; i++) {
      const at = channel.length - 1 - i;
      channel[at] = channel[at]! * Math.min(1, i / length);
    }
  return sound;
}
