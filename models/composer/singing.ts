/*
 * Turns a spoken line into a sung one by copying single periods of the recorded voice to new
 * places in time. The recording is first brought to the music sample rate and marked once per
 * period. A list of stretches then tells which moment of the speech belongs to each moment of the
 * song, and the pitch curve tells how far apart the copies go. Syllable and note with the same
 * index belong together, and the notes must be in order of time.
 */
import { SPEECH_SAMPLE_RATE, type SpokenLyricLine, type Syllable, splitSpokenLineIntoSyllables } from './speaking';
import { MUSIC_SAMPLE_RATE, sineOfAngleInTurns } from './studio/sound/tone';

/** Note for a syllable; its times are in seconds. */
interface SungNote {
  from: number;
  to: number;
  hertz: number;
}

/**
 * Used as a loop count and an index step when the recording is resampled, so it must be a whole
 * number.
 */
const FINER = MUSIC_SAMPLE_RATE / SPEECH_SAMPLE_RATE;
/**
 * Works as an upper limit: short vowels and short notes get shorter edges.
 */
const MIN_VOWEL_EDGE_SECONDS = 0.045;
const NOTE_TRANSITION_SECONDS = 0.07;
/**
 * Also sets how far the sound starts before the first note, so the first consonants, which are
 * limited to this length, fit into the buffer.
 */
const MAX_LEADING_CONSONANT_SECONDS = 0.3;

interface Stretch {
  /** Start in the song, in seconds. */
  at: number;
  /** End in the song, in seconds. */
  to: number;
  /** Start in the spoken recording, in seconds. */
  from: number;
  /** End in the spoken recording, in seconds. */
  until: number;
}

/**
 * The returned "at" is the song time of the first sample, 0.3 seconds before the first note, so
 * the sound has to be placed there and not at the note. Syllables without a note are dropped.
 */
export function synthesizeSungLine(spoken: SpokenLyricLine, notes: readonly SungNote[], { isSpoken = false } = {}) {
  const syllables = splitSpokenLineIntoSyllables(spoken).slice(0, notes.length);
  const [first] = notes;
  if (!first || !syllables.length) return { sound: new Float32Array(0), at: 0 };
  const start = first.from - MAX_LEADING_CONSONANT_SECONDS;
  const said = tripleSampleRate(spoken.samples);
  const marks = findVoicePeriods(said, spoken.pitch);
  // The last stretch ends with its note; the extra time leaves room for the final periods to fade
  // out.
  const end = notes[syllables.length - 1]!.to + 0.35;
  const sound = new Float32Array(Math.ceil((end - start) * MUSIC_SAMPLE_RATE));
  const usual = MUSIC_SAMPLE_RATE / spoken.pitch;
  const fade = createFadeCurve(Math.round(usual));
  const pitchAt = createPitchCurve(notes, isSpoken);

  // The position moves by whole periods of the voice, because a cut within one would be heard as a click.
  let time = start;
  for (const { at, to, from, until } of mapSpeechToSong(syllables, notes)) {
    // Seconds of speech per second of song. A vowel of 0.2 seconds held for 1 second gives 0.2, so
    // each of its periods is used about five times. The lower limit prevents a division by zero
    // for empty stretches.
    const pace = (until - from) / Math.max(0.001, to - at);
    // Jumps over pauses between stretches. If the last period already reached into this stretch,
    // the time stays, and the source position below makes up for the difference.
    time = Math.max(time, at);
    while (time < to) {
      const source = from + (time - at) * pace;
      const near = marks.around(source * MUSIC_SAMPLE_RATE);
      const isVoiced = near.every(mark => mark.isVoiced);
      // The distance between copies makes the pitch: a voice spoken at 200 Hz is sung at 400 Hz
      // when its periods follow at half their usual distance. Parts without a pitch keep the usual
      // distance.
      const period = isVoiced ? MUSIC_SAMPLE_RATE / pitchAt(time) : usual;
      // Closer periods overlap more and would get louder. At half the distance, the volume is
      // about 0.71.
      const volume = Math.sqrt(period / usual);
      // Neighbouring periods are mixed only in vowels, because mixed noise would be too quiet.
      const heard = isVoiced
        ? near
        : [near[0]!.share > 0.5 ? near[0]! : near.at(-1)!].map(mark => ({ ...mark, share: 1 }));
      // Both neighbours are added at the same place in the song, and their shares add up to 1.
      for (const { at, share } of heard)
        addVoicePeriod(said, at, fade, sound, (time - start) * MUSIC_SAMPLE_RATE, volume * share);
      time += period / MUSIC_SAMPLE_RATE;
    }
  }
  return { sound, at: start };
}

const MIN_BREATH_PAUSE_SECONDS = 0.12;

/**
 * Splits each syllable into five stretches: leading consonants, start of the vowel, its middle,
 * its end and closing consonants. The vowel starts exactly on the note, so the leading consonants
 * lie before it. Both edges of the vowel keep their spoken speed, and only the middle is stretched
 * to fill the note.
 */
function mapSpeechToSong(syllables: readonly Syllable[], notes: readonly SungNote[]): Stretch[] {
  // Notes with a shorter gap than a breath are sung through. False for index -1 and for the last
  // syllable, so both ends of the line count as pauses.
  const isJoined = (i: number) =>
    i >= 0 && i + 1 < syllables.length && notes[i + 1]!.from - notes[i]!.to < MIN_BREATH_PAUSE_SECONDS;
  // The closing consonants and the next syllable's leading ones share at most 55% of the room, so
  // that the vowel stays audible. With 0.4 seconds of room and 0.3 needed, the factor is 0.22 /
  // 0.3 = 0.73, and the vowel keeps 0.18 seconds.
  const getConsonantShortening = (i: number) => {
    const { end, to } = syllables[i]!;
    const next = isJoined(i) ? syllables[i + 1]! : null;
    const needed = to - end + (next ? next.vowel - next.from : 0);
    const room = (next ? notes[i + 1]!.from : notes[i]!.to) - notes[i]!.from;
    return { room, needed, by: Math.min(1, (room * 0.55) / Math.max(0.001, needed)) };
  };
  return syllables.flatMap(({ from, vowel, end, to }, i) => {
    const begins = notes[i]!.from;
    const { room, needed, by } = getConsonantShortening(i);
    // Must use the factor of the previous syllable, which reserved exactly this time before the
    // note. With another factor, the consonants would overlap or leave a gap.
    const before = isJoined(i - 1)
      ? (vowel - from) * getConsonantShortening(i - 1).by
      : Math.min(vowel - from, MAX_LEADING_CONSONANT_SECONDS);
    const held = begins + room - needed * by;
    // A third at most, so that both edges fit and the middle never gets a negative length: a vowel
    // of 0.09 seconds gets edges of 0.03.
    const edge = Math.min(MIN_VOWEL_EDGE_SECONDS, (end - vowel) / 3, (held - begins) / 3);
    return [
      { at: begins - before, to: begins, from, until: vowel },
      { at: begins, to: begins + edge, from: vowel, until: vowel + edge },
      { at: begins + edge, to: held - edge, from: vowel + edge, until: end - edge },
      { at: held - edge, to: held, from: end - edge, until: end },
      { at: held, to: held + (to - end) * by, from: end, until: to },
    ];
  });
}

/**
 * The returned function remembers the current note between calls, so rising times need few steps;
 * earlier times work too. For rap, each note falls by three semitones over its length instead of
 * getting a vibrato.
 */
function createPitchCurve(notes: readonly SungNote[], isSpoken: boolean) {
  let i = 0;
  return (time: number) => {
    while (i > 0 && time < notes[i]!.from - NOTE_TRANSITION_SECONDS) i--;
    // The next note takes over half a transition early, so the glide is centred on its start:
    // halfway at the start itself, finished 0.035 seconds later.
    while (i + 1 < notes.length && time >= notes[i + 1]!.from - NOTE_TRANSITION_SECONDS / 2) i++;
    const { from, to, hertz } = notes[i]!;
    const age = time - from;
    const before = notes[i - 1];
    const since = Math.min(1, Math.max(0, (age + NOTE_TRANSITION_SECONDS / 2) / NOTE_TRANSITION_SECONDS));
    // After a pause there is no pitch to come from, so the note is approached from 4% below: 400
    // Hz starts at 384 Hz.
    const origin = before && from - before.to < 0.12 ? before.hertz : hertz * 0.96;
    // Glides by ratio and not by difference, which sounds even to the ear: halfway from 200 to 400
    // Hz is 283 Hz.
    const glided = origin * (hertz / origin) ** (since * since * (3 - 2 * since));
    // In rap, the pitch falls at the end of each word.
    if (isSpoken) return glided * 2 ** ((-3 * Math.max(0, age)) / Math.max(0.2, to - from) / 12);
    // Vibrato in cents, hundredths of a semitone. It begins 0.28 seconds into the note and reaches
    // its full 28 cents at 0.58, so short notes stay straight.
    const sway = 28 * Math.min(1, Math.max(0, age - 0.28) / 0.3) * sineOfAngleInTurns(5.4 * Math.max(0, time));
    return glided * 2 ** (sway / 1200);
  };
}

/**
 * Draws a cubic curve through four neighbouring samples. The original samples are kept unchanged
 * (k = 0), and neighbours outside the recording count as silence.
 */
function tripleSampleRate(samples: Float32Array) {
  const sound = new Float32Array(samples.length * FINER);
  for (let i = 0; i < samples.length; i++) {
    const [a = 0, b = 0, c = 0, d = 0] = [samples[i - 1], samples[i], samples[i + 1], samples[i + 2]];
    for (let k = 0; k < FINER; k++) {
      const t = k / FINER;
      sound[i * FINER + k] = b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
  }
  return sound;
}

/**
 * The position is a sample index in the recording after resampling, not a time in seconds.
 */
interface Mark {
  at: number;
  isVoiced: boolean;
}

/** Parts without a pitch, such as "s", get marks at regular distances. */
function findVoicePeriods(sound: Float32Array, pitch: number) {
  const period = MUSIC_SAMPLE_RATE / pitch;
  const marks: Mark[] = [];
  // Each peak is searched within 20% of the expected place. With a period of 240 samples, that is
  // 192 to 288 samples after the last mark, so the marks follow a voice whose pitch drifts but do
  // not skip a period.
  const reach = Math.round(period * 0.2);
  for (let expected = period; expected < sound.length - period; ) {
    let best = Math.round(expected);
    for (let i = Math.round(expected) - reach; i <= expected + reach; i++) if (sound[i]! > sound[best]!) best = i;
    const isVoiced = likeness(sound, best, Math.round(period)) > 0.5;
    // Without a pitch, the highest sample is chance, so the expected place is used instead.
    const at = isVoiced ? best : Math.round(expected);
    marks.push({ at, isVoiced });
    expected = at + period;
  }
  return {
    /** Returns the periods before and after a position, and their weights. */
    around(place: number): (Mark & { share: number })[] {
      // Binary search for the first mark at or after the place. If there is none, it ends at the
      // last mark.
      let [low, high] = [0, marks.length - 1];
      while (low < high) {
        const middle = (low + high) >> 1;
        if (marks[middle]!.at < place) low = middle + 1;
        else high = middle;
      }
      const [before, after] = [marks[low - 1], marks[low]];
      // A recording too short for a single mark is still played, as a part without a pitch.
      if (!after) return [{ at: Math.round(place), isVoiced: false, share: 1 }];
      if (!before || after.at <= place) return [{ ...after, share: 1 }];
      // The nearer mark weighs more: for marks at 100 and 200, the place 125 gives 0.75 and 0.25.
      const share = (after.at - place) / (after.at - before.at);
      return [
        { ...before, share },
        { ...after, share: 1 - share },
      ];
    },
  };
}

/** Similarity of a period of the voice to the previous one, from -1 to 1. */
function likeness(sound: Float32Array, at: number, period: number) {
  // The tiny start values prevent a division by zero: silence gives 0 and counts as having no
  // pitch.
  let [both, one, other] = [0, 1e-9, 1e-9];
  for (let i = at - (period >> 1); i < at + (period >> 1); i += 2) {
    const [now, before] = [sound[i] ?? 0, sound[i - period] ?? 0];
    both += now * before;
    one += now * now;
    other += before * before;
  }
  return both / Math.sqrt(one * other);
}

/**
 * Reaches one period to each side. Two neighbouring curves at the usual distance add up to 1, so
 * an unchanged voice keeps its volume.
 */
const createFadeCurve = (width: number) =>
  Float64Array.from({ length: 2 * width + 1 }, (_, i) => 0.5 + 0.5 * Math.cos((Math.PI * (i - width)) / width));

/**
 * Adds to what is already in the sound, because neighbouring periods overlap. Parts that reach
 * beyond either end of the sound are cut off.
 */
function addVoicePeriod(
  said: Float32Array,
  mark: number,
  fade: Float64Array,
  sound: Float32Array,
  place: number,
  volume: number,
) {
  const width = fade.length >> 1;
  const at = Math.ceil(place);
  // The place is rarely a whole sample. For 10.25, writing starts from sample 11, which is 0.75
  // samples late, so the voice is also read 0.75 samples later. Rounding instead would make the
  // periods uneven.
  const late = at - place;
  const end = Math.min(width, sound.length - 1 - at);
  for (let i = Math.max(-width, -at); i <= end; i++) {
    // Interpolates between two samples; otherwise high voices would sound hoarse.
    const a = said[mark + i] ?? 0;
    const b = said[mark + i + 1] ?? 0;
    sound[at + i]! += (a + (b - a) * late) * fade[width + i]! * volume;
  }
}
