/*
 * Produces the finished audio of a song from a request. With lyrics, the song is composed twice:
 * first to learn which singer it has, then again with stanzas that carry the vowel lengths
 * measured in that singer's speech. The spoken lines are then sung on the composed notes, one clip
 * per sung line, and mixed with the instruments when the score is rendered. Purely instrumental
 * requests skip all speech work.
 */
import { createDrawingRandom } from '../../art/lib/random';
import { createScoreTimeCalculator, parseMusicalKey } from '../../world/songs/score';
import { type ComposedSong, composeSong, SINGER_PART_NAME, type SongCompositionRequest } from './compose';
import { findGenreSettings } from './genres';
import { parseLyricSections, splitAtSingerPauses } from './lyricSheet';
import { synthesizeSungLine } from './singing';
import { detectLyricsLanguage } from './songLanguages';
import { type SpokenLyricLine, speakLyricLines, splitSpokenLineIntoSyllables } from './speaking';
import { type RecordedClip, renderScore } from './studio/perform';
import { encodeAudio } from './studio/recording';
import { MUSIC_SAMPLE_RATE } from './studio/sound/tone';
import type { SungLine } from './sung';
import type { Stanza } from './wordSetting';

export interface RecordingRequest extends SongCompositionRequest {
  /** Lyrics of the song; without them, it is instrumental. */
  lyrics?: string;
}

export interface RecordedSong {
  sound: Uint8Array;
  seconds: number;
}

/** This function runs in a worker thread. */
export async function make(request: RecordingRequest): Promise<RecordedSong> {
  const { score, clips } = prepareScoreAndVocals(request);
  const sound = renderScore(score, clips);
  return { sound: await encodeAudio(sound), seconds: sound.left.length / MUSIC_SAMPLE_RATE };
}

export function prepareScoreAndVocals(
  request: RecordingRequest,
): ComposedSong & { clips: Record<string, RecordedClip[]> } {
  if (request.isInstrumental || !request.lyrics?.trim()) return { ...composeSong(request), clips: {} };
  const sheets = parseLyricSections(request.lyrics).map(sheet => ({
    ...sheet,
    lines: sheet.lines.flatMap(splitAtSingerPauses),
  }));
  // Only the singer is taken from this first composition, because the speech below must exist
  // before the words can be set to notes.
  const { singer } = composeSong(request);
  const all = sheets.flatMap(({ lines }) => lines);
  const language = detectLyricsLanguage(request.lyrics);
  const said = speakLyricLines(all, singer, language);
  const stanzas = sheets.map(({ kind, lines, by }): Stanza => {
    // Lines without speech or syllables are dropped, but their stanza stays, even if it ends up
    // with no lines.
    const words = lines.flatMap(text => {
      const spoken = said.get(text);
      return spoken
        ? { text, syllables: splitSpokenLineIntoSyllables(spoken).map(({ vowel, end }) => end - vowel) }
        : [];
    });
    return { kind, by, lines: words.filter(({ syllables }) => syllables.length) };
  });
  const piece = composeSong(request, stanzas);
  const other = singer === 'male' ? 'female' : 'male';
  // The second voice is spoken only if a duet or a section marked for that singer needs it.
  const voices = new Map([[singer, said]]);
  if (piece.brief.company === 'duet' || sheets.some(({ by }) => by === other))
    voices.set(other, speakLyricLines(all, other, language));
  return { ...piece, clips: { [SINGER_PART_NAME]: sungBy(piece, voices) } };
}

const [A, A_HERTZ] = [69, 440];

interface Voice {
  by: ComposedSong['singer'];
  /** Detuning of the voice, in hundredths of a semitone, so that several voices sound like a crowd. */
  off?: number;
  /** Delay of the voice, in seconds. */
  late?: number;
}

/**
 * The first voice is unchanged; the others are slightly out of tune and up to 50 milliseconds
 * late.
 */
const CROWD = [
  { off: 0, late: 0 },
  { off: 11, late: 0.022 },
  { off: -13, late: 0.035 },
  { off: 6, late: 0.05 },
];

/** In a duet, the singers take turns and sing the chorus together; a crowd joins in the chorus. */
function chooseVoices({ kind, stanza, by }: SungLine, { singer, brief }: ComposedSong): Voice[] {
  // A singer named for the section takes precedence over both the crowd and the duet.
  if (by) return [{ by }];
  if (brief.company === 'crowd' && kind === 'chorus') return CROWD.map(one => ({ by: singer, ...one }));
  const other = singer === 'male' ? 'female' : 'male';
  if (brief.company !== 'duet') return [{ by: singer }];
  if (kind !== 'verse') return [{ by: singer }, { by: other, late: 0.012 }];
  // Verses alternate by stanza number: even ones go to the main singer, odd ones to the other.
  return [{ by: stanza % 2 ? other : singer }];
}

function sungBy(
  piece: ComposedSong,
  voices: ReadonlyMap<ComposedSong['singer'], ReadonlyMap<string, SpokenLyricLine>>,
): RecordedClip[] {
  const { score, sung, brief } = piece;
  const { tonic } = parseMusicalKey(score.key);
  const timeOf = createScoreTimeCalculator(score);
  const isRap = Boolean(findGenreSettings(brief.genres[0]).isSpoken);
  return sung.map(one => {
    const isScreamed = brief.screams === 'all' || (brief.screams === 'verse' && one.kind === 'verse');
    const clips = chooseVoices(one, piece).flatMap(({ by, off = 0, late = 0 }) => {
      const spoken = voices.get(by)?.get(one.line);
      if (!spoken) return [];
      const lower = by === 'male' ? 12 : 0;
      // The exponent counts octaves from the reference note. If tonic and pitch add up to 69, a
      // female voice gets 440 hertz and a male voice, 12 semitones lower, 220. The delay moves
      // both ends of a note, so its length stays the same.
      const theirs = one.notes.map(({ at, length, pitch }) => ({
        from: timeOf(at) + late,
        to: timeOf(at + length) + late,
        hertz: A_HERTZ * 2 ** ((tonic + pitch - lower - A + off / 100) / 12),
      }));
      return synthesizeSungLine(spoken, theirs, { isSpoken: isRap || isScreamed });
    });
    const recording = together(clips);
    return isScreamed ? { ...recording, sound: distortVoice(recording.sound) } : recording;
  });
}

function together(clips: readonly RecordedClip[]): RecordedClip {
  // A line that no voice could sing becomes an empty clip, so there is still one recording for
  // each sung line.
  if (clips.length < 2) return clips[0] ?? { sound: new Float32Array(0), at: 0 };
  // Measuring from the earliest clip keeps all offsets at zero or above, so the delays between the
  // voices survive in the mix.
  const at = Math.min(...clips.map(recording => recording.at));
  const places = clips.map(recording => Math.round((recording.at - at) * MUSIC_SAMPLE_RATE));
  const sound = new Float32Array(Math.max(...clips.map((recording, i) => places[i]! + recording.sound.length)));
  for (const [i, recording] of clips.entries())
    for (let k = 0; k < recording.sound.length; k++)
      sound[places[i]! + k] = sound[places[i]! + k]! + recording.sound[k]!;
  return { sound, at };
}

function distortVoice(sound: Float32Array) {
  const random = createDrawingRandom(sound.length);
  // The tiny starting value prevents a division by zero when the clip is silent.
  const loudest = sound.reduce((max, value) => Math.max(max, Math.abs(value)), 1e-6);
  let breath = 0;
  let level = 0;
  return sound.map(value => {
    // The signal is scaled to its own peak and then saturated, which lifts quiet parts: a tenth of
    // the peak becomes tanh(0.9), about 0.72.
    const driven = Math.tanh((value / loudest) * 9);
    // This level follows the loudness slowly, so that the added noise swells and fades with the
    // voice instead of filling the pauses.
    level += (Math.abs(driven) - level) * 0.002;
    breath += (random.next() * 2 - 1 - breath) * 0.5;
    return (driven * 0.6 * (1 + 0.6 * breath) + breath * level * 0.7) * loudest * 0.6;
  });
}
