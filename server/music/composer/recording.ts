import { type Clip, perform } from '../studio/perform';
import { packed } from '../studio/recording';
import { keyOf, timesOf } from '../studio/score';
import { RATE } from '../studio/sound/tone';
import { compose, type Piece, SINGER, type SongWish } from './compose';
import { genreOf } from './genres';
import { breaths, readSheet } from './lyricSheet';
import { sing } from './singing';
import { type Spoken, sayAll, syllablesOf } from './speaking';
import type { Stanza } from './wordSetting';

export interface RecordingWish extends SongWish {
  /** The words to be sung. */
  lyrics?: string;
}

export interface Recording {
  sound: Uint8Array;
  seconds: number;
}

/** Composes a song, plays it, sings its words and packs it as every browser can play it. Runs in a thread of its own. */
export async function make(wish: RecordingWish): Promise<Recording> {
  const { score, clips } = prepare(wish);
  const sound = perform(score, clips);
  return { sound: await packed(sound), seconds: sound.left.length / RATE };
}

/** The score of a song, and its singer's part as it was sung. */
export function prepare(wish: RecordingWish): Piece & { clips: Record<string, Clip[]> } {
  if (wish.isInstrumental || !wish.lyrics?.trim()) return { ...compose(wish), clips: {} };
  const sheets = readSheet(wish.lyrics).map(({ kind, lines }) => ({ kind, lines: lines.flatMap(breaths) }));
  const { singer } = compose(wish);
  const said = sayAll(
    sheets.flatMap(({ lines }) => lines),
    singer,
  );
  const stanzas = sheets.map(({ kind, lines }): Stanza => {
    const words = lines.flatMap(text => {
      const spoken = said.get(text);
      return spoken ? { text, syllables: syllablesOf(spoken).map(({ vowel, end }) => end - vowel) } : [];
    });
    return { kind, lines: words.filter(({ syllables }) => syllables.length) };
  });
  const piece = compose(wish, stanzas);
  return { ...piece, clips: { [SINGER]: sungBy(piece, said) } };
}

/** MIDI's A, and how much lower men sing. */
const [A, A_HERTZ] = [69, 440];

function sungBy({ score, sung, singer, brief }: Piece, said: ReadonlyMap<string, Spoken>) {
  const { tonic } = keyOf(score.key);
  const timeOf = timesOf(score);
  const lower = singer === 'male' ? 12 : 0;
  const isSpoken = Boolean(genreOf(brief.genres[0]).isSpoken);
  return sung.map(({ line, notes }) => {
    const theirs = notes.map(({ at, length, pitch }) => ({
      from: timeOf(at),
      to: timeOf(at + length),
      hertz: A_HERTZ * 2 ** ((tonic + pitch - lower - A) / 12),
    }));
    return sing(said.get(line)!, theirs, { isSpoken });
  });
}
