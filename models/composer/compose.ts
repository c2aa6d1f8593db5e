import { createDrawingRandom } from '../../art/lib/random';
import {
  createMelodyMusician,
  createSecondVoiceMusician,
  getScoreDurationSeconds,
  type SongScore,
  splitIntoBars,
} from '../../world/songs/score';
import { type ArrangedPart, applyVolumeCurve, arrangeSong, formatPartNotation, isMelodyPlayer } from './arranging';
import { findGenreSettings } from './genres';
import { chordProgressionsOf } from './harmony';
import { composeMelody, composeSecondVoice } from './melody';
import { type MusicPrompt, parseMusicPrompt } from './musicPrompt';
import type { MelodySettings, SungLine } from './sung';
import { type Stanza, setLyricsToMusic } from './wordSetting';

export interface SongCompositionRequest {
  prompt: string;
  genres: readonly string[];
  isInstrumental: boolean;
  /** Number of the version. Each song is made in two versions. */
  take: number;
  seed: number;
}

export interface ComposedSong {
  score: SongScore;
  brief: MusicPrompt;
  sung: SungLine[];
  singer: 'female' | 'male';
}

export const SINGER_PART_NAME = 'singer';

const TONICS = ['C', 'D', 'A', 'G', 'E', 'F', 'Bb'];
const USUAL_SECONDS = 100;
/**
 * Tempo increase of songs that get faster, as a share of the first tempo: the end is 2.2 times as fast as the
 * beginning.
 */
const HURRY = 1.2;
const VERSION_TEMPO_DIFFERENCE = 0.1;

/** For a song with lyrics, `stanzas` contains the syllables of each line. */
export function composeSong(wish: SongCompositionRequest, stanzas: readonly Stanza[] = []): ComposedSong {
  const { take, seed } = wish;
  const brief = parseMusicPrompt(wish.prompt, wish.genres);
  const shared = createDrawingRandom(seed);
  const random = createDrawingRandom(seed + 7919 * (take + 1));
  const isSung = !wish.isInstrumental && stanzas.some(({ lines }) => lines.length);

  const genre = findGenreSettings(brief.genres[0]);
  const mode = brief.mode ?? shared.pick(['major', 'minor'] as const);
  const first = Math.floor(shared.next() * TONICS.length);
  const key = `${brief.tonic ?? TONICS[(first + 3 * take) % TONICS.length]} ${mode}`;
  const all = chordProgressionsOf(genre.harmony, mode);
  const begin = Math.floor(shared.next() * all.length);
  /** Chooses another chord progression for each theme, and a different first one for each version. */
  const progression = (i: number) => all[(begin + take + 2 * i) % all.length]!;

  const band = arrangeSong(brief, random, take, wish.isInstrumental || isSung);
  // If the prompt asks for a slow song, the second version is slower than the first, and never faster.
  const drift = take % 2 ? (brief.lean || random.pick([-1, 1])) * VERSION_TEMPO_DIFFERENCE : 0;
  const room = brief.lean ? VERSION_TEMPO_DIFFERENCE : 0;
  const [slowest, fastest] = [brief.pace[0] * (1 - room), brief.pace[2] * (1 + room)];
  const paced = (share: number) => Math.round(Math.min(fastest, Math.max(slowest, brief.tempo * (1 + share))));
  // If the genre's maximum tempo is reached, the second version is slower instead of faster, and vice versa.
  const tempo =
    Math.abs(paced(drift) - brief.tempo) < Math.abs(paced(-drift) - brief.tempo) ? paced(-drift) : paced(drift);
  const frame = {
    ...band,
    tempo: brief.isTempoAsked ? brief.tempo : brief.hurries ? brief.pace[0] : tempo,
    key,
    wilts: brief.wilts,
    ...(brief.hurries && { hurries: HURRY }),
  };
  const singer =
    brief.singer ??
    (brief.company === 'duet' ? 'female' : undefined) ??
    ((Math.floor(shared.next() * 2) + take) % 2 ? 'male' : 'female');
  const way = take + Math.floor(shared.next() * 4);
  const tools = { band, frame, brief, random, progression, way, isSpoken: Boolean(genre.isSpoken) };
  return { ...(isSung ? composeWithLyrics(tools, stanzas, singer) : composeInstrumental(tools)), brief, singer };
}

function composeInstrumental({
  band,
  frame,
  brief,
  random,
  progression,
}: MelodySettings): Pick<ComposedSong, 'score' | 'sung'> {
  const beats = frame.beats ?? 4;
  const share = frame.hurries ? Math.log(1 + frame.hurries) / frame.hurries : 1;
  const bar = (60 / frame.tempo) * beats * share;
  const wanted = brief.seconds ?? USUAL_SECONDS;
  const names = [...new Set(band.form.map(({ theme }) => theme))];
  const themes = Object.fromEntries(
    names.map((name, i) => {
      const match = progression(i);
      const isShort = name === 'I' || wanted < bar * splitIntoBars(match).length * 2.5;
      const chords = isShort ? splitIntoBars(match).slice(0, 4).join(' | ') : match;
      const busy = Math.min(1, Math.max(0, 0.45 + 0.35 * brief.energy + random.between(-0.15, 0.15)));
      const isHigh = name === 'B';
      const manner = { low: isHigh ? 2 : -3, high: isHigh ? 17 : 13, busy: isHigh ? busy * 0.8 : busy, beats };
      const tune = composeMelody(chords, frame.key, random, manner);
      return [name, { chords, tune, second: composeSecondVoice(chords, frame.key, beats, isHigh ? 5 : 3) }];
    }),
  );
  const secondsFor = ({ theme }: ArrangedPart) => splitIntoBars(themes[theme]!.chords).length * bar;
  const whole = fitToLength(band.form, secondsFor, wanted - 1.25 * bar - 1.8);
  const { arc } = brief;
  const max = whole.reduce((a, b) => (b.seats.length > a.seats.length ? b : a)).seats;
  const last = Math.max(1, whole.length - 1);
  const form = whole.map((passage, i) =>
    formatPartNotation(arc ? applyVolumeCurve(arc, i / last, passage, max) : passage),
  );
  return { score: { ...frame, themes, form }, sung: [] };
}

function fitToLength(form: readonly ArrangedPart[], secondsOf: (passage: ArrangedPart) => number, wanted: number) {
  const lengthOf = (passages: readonly ArrangedPart[]) =>
    passages.reduce((sum, passage) => sum + secondsOf(passage), 0);
  const fit = [...form];
  const middle = form.slice(1);
  for (let i = 0; lengthOf(fit) + secondsOf(middle[i % middle.length] ?? form[0]!) / 2 < wanted; i++)
    fit.splice(Math.max(1, fit.length - 1), 0, middle[i % middle.length] ?? form[0]!);
  while (fit.length > 1) {
    const [left] = fit.length > 2 ? fit.slice(-2) : fit;
    if (lengthOf(fit) - secondsOf(left!) / 2 <= wanted) break;
    fit.splice(fit.indexOf(left!), 1);
  }
  return fit;
}

const MAX_SECONDS_WITH_SOLO = 150;

/**
 * Instruments that normally play the melody pause while it is sung. If the user asked for them, they play between the
 * sung lines.
 */
function withAnswers(tools: MelodySettings): MelodySettings {
  const { band, brief, frame } = tools;
  const asked = Object.entries(band.players).flatMap(([name, player]) =>
    isMelodyPlayer(player) && 'plays' in player && brief.wanted.includes(player.plays) ? [[name, player] as const] : [],
  );
  if (!asked.length) return tools;
  const own = asked.map(
    ([name, { plays, pan }]) => [`${name}Too`, createSecondVoiceMusician(plays, { volume: 0.7, pan })] as const,
  );
  const players = { ...band.players, ...Object.fromEntries(own) };
  const form = band.form.map((passage, i) => ({
    ...passage,
    seats: i ? [...passage.seats, ...own.map(([name]) => name)] : passage.seats,
  }));
  return { ...tools, band: { ...band, players, form }, frame: { ...frame, players } };
}

function composeWithLyrics(
  all: MelodySettings,
  stanzas: readonly Stanza[],
  singer: ComposedSong['singer'],
): Pick<ComposedSong, 'score' | 'sung'> {
  const tools = withAnswers(all);
  const { band, frame } = tools;
  const players = {
    ...frame.players,
    [SINGER_PART_NAME]: createMelodyMusician('voice', { octave: singer === 'male' ? -1 : 0 }),
  };
  const isFree = (name: string) => !isMelodyPlayer(band.players[name]!);
  const set = (all: readonly Stanza[]) =>
    setLyricsToMusic({ ...tools, frame: { ...frame, players } }, all, isFree, SINGER_PART_NAME);
  let whole = [...stanzas];
  let made = set(whole);
  const { seconds = 0 } = tools.brief;
  // A requested lead instrument plays a solo before the last chorus, if the song isn't too long.
  const last = whole.findLastIndex(({ kind }) => kind === 'chorus');
  // If the prompt fixes the tempo or the instruments, only one of the two versions gets the solo, so that they differ.
  const isOther = tools.way % 2 === 1 && (tools.brief.isTempoAsked || tools.brief.isAlone);
  if (
    (tools !== all) !== isOther &&
    !tools.brief.seconds &&
    last > 1 &&
    getScoreDurationSeconds(made.score) < MAX_SECONDS_WITH_SOLO
  ) {
    whole = whole.toSpliced(last, 0, { kind: 'solo', lines: [] });
    made = set(whole);
  }
  for (let at = whole.length - 1; at > 0 && getScoreDurationSeconds(made.score) < seconds * 0.85; at--) {
    whole = whole.toSpliced(at, 0, { kind: 'solo', lines: [] });
    made = set(whole);
  }
  return made;
}
