/*
 * Sets the stanzas of a lyric to music and returns both the score and the timed notes of every
 * sung line. An intro comes first, then each stanza gets its chords, a bar count per line,
 * syllable times, pitches and a set of instruments. The shared counter `at` holds the song
 * position in bars; `add` moves it on with every part, so the notes of a stanza must be placed
 * before its part is added. Inside a stanza, times are counted in characters of the score, and
 * they become bars only in the list of sung lines.
 */
import { type MusicTheme, type SongScore, splitIntoBars } from '../../world/songs/score';
import { type ArrangedPart, applyVolumeCurve, formatPartNotation, isCalmMusic } from './arranging';
import {
  ChordProgression,
  composeMelody,
  composeSecondVoice,
  createPitchContour,
  formatMelodyAsText,
  type MelodyNote,
} from './melody';
import type { MelodySettings, SungLine } from './sung';

/** Part of the lyrics; without lines, it is instrumental. */
export interface Stanza {
  kind: 'verse' | 'chorus' | 'bridge' | 'solo';
  lines: readonly Words[];
  /** The singer, if the lyrics name one. */
  by?: 'female' | 'male';
}

/** A line of the lyrics, with the length of each syllable in speech, in seconds. */
interface Words {
  text: string;
  syllables: readonly number[];
}

/**
 * These two are syllables per second, sung and spoken; the next is the shortest time in seconds
 * that a line may take.
 */
const MAX_SYLLABLES_PER_SECOND = 3.6;
const SPOKEN = 5.4;
const SLOWEST_LINE = 1.7;
/** Limits in seconds: above the first, the song is sung faster; above the second, its end is cut off. */
const [MAX_LENGTH, ENOUGH] = [280, 420];
/**
 * A bar of four beats is therefore 16 characters long, and no syllable can be shorter than a
 * quarter of a beat.
 */
const CHARACTERS_PER_BEAT = 4;
/** Lowest and highest note of the singers, as MIDI numbers. Men sing an octave lower than the score says. */
const [LOWEST, HIGHEST] = [57, 74];
const LETTERS = 'ABCDEFGHJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Small movements of a melody around its main pitch, in semitones, with one value per beat. */
const TURNS: readonly (readonly number[])[] = [
  [0, 2, 4, 2, 5, 4, 0, -2],
  [0, 0, 3, 5, 3, 0, -2, 0],
  [4, 2, 0, 2, 4, 5, 2, 0],
  [0, 4, 2, 5, 4, 0, 2, -3],
  [5, 4, 2, 0, 2, 4, 0, 0],
];

/**
 * Solos need no lines, but other stanzas without lines are left out, because the longest line of a
 * stanza decides its length.
 */
const isThere = (stanza: Stanza) => stanza.kind === 'solo' || stanza.lines.length > 0;

export function setLyricsToMusic(
  { band, brief, frame, random, progression, way, isSpoken }: MelodySettings,
  stanzas: readonly Stanza[],
  isFree: (seat: string) => boolean,
  singer: string,
): { score: SongScore; sung: SungLine[] } {
  const beats = frame.beats ?? 4;
  // Seconds per bar: at tempo 120 with four beats it is 2.
  const bar = (60 / frame.tempo) * beats;
  const key = frame.key;
  // The contours, chords and turns are made once per kind, so all verses share one melody shape,
  // and so do all choruses and bridges.
  const arches = {
    verse: createPitchContour(random, ranged(key, 0, 0.62)),
    chorus: createPitchContour(random, ranged(key, 0.35, 1)),
    bridge: createPitchContour(random, ranged(key, 0.2, 0.85)),
  };
  const grounds = { verse: progression(0), chorus: progression(1), bridge: progression(2), solo: progression(1) };
  const turnOf = (i: number) => TURNS[(way + i) % TURNS.length]!;
  const turns = { verse: turnOf(0), chorus: turnOf(2), bridge: turnOf(3) };
  // The estimate is two bars per line. With bars of 2 seconds, 71 lines give 284 seconds, which is
  // above 280, so more syllables are allowed per second.
  const isShort = stanzas.reduce((sum, { lines }) => sum + lines.length, 0) * bar * 2 > MAX_LENGTH;

  const themes: Record<string, MusicTheme> = {};
  const form: ArrangedPart[] = [];
  const sung: SungLine[] = [];
  let at = 0;
  const max = Object.keys(band.players).filter(isFree);
  // The intro is part 0, so the last stanza has exactly this index, which is how `add` recognizes
  // the end.
  const count = stanzas.filter(isThere).length;
  const add = (theme: MusicTheme, manner: ArrangedPart['manner'], seats: string[]) => {
    // There are 61 different names, and each part takes the next one, even if it repeats the
    // chords of an earlier part.
    const name = LETTERS[form.length % LETTERS.length]!;
    themes[name] = theme;
    const share = form.length / Math.max(1, count);
    // The singer always takes part, even if only a few instruments play.
    const own = seats.filter(seat => seat === singer);
    // The singer is taken out before the seats are changed and put back afterwards, so no thinning
    // out can remove the voice.
    const others = { theme: name, manner, seats: seats.filter(seat => seat !== singer) };
    const isEnd = form.length === count;
    const played = brief.arc
      ? applyVolumeCurve(brief.arc, share, others, max)
      : isCalmMusic(brief)
        ? {
            ...others,
            manner: isEnd || manner === 'soft' ? ('soft' as const) : ('' as const),
            seats: isEnd ? others.seats.slice(0, 2) : others.seats,
          }
        : others;
    form.push({ ...played, seats: [...played.seats, ...own] });
    at += splitIntoBars(theme.chords).length;
  };
  // With an arc, the plain first entry is used, so that the volume curve alone varies the
  // accompaniment.
  const build = brief.arc ? ACCOMPANIMENT_SIZES[0]! : ACCOMPANIMENT_SIZES[way % ACCOMPANIMENT_SIZES.length]!;
  const seatsOf = (kind: Stanza['kind'], count: number) => {
    const bare = band.form[0]!.seats;
    const how = kind === 'verse' ? build.verses[count % 2] : kind === 'bridge' ? build.bridge : undefined;
    // The bare seats are used only if an instrument among them is free; otherwise the stanza gets
    // its usual ones.
    if (how === 'bare' && bare.some(isFree)) return bare;
    return chooseInstruments(band.form, how === 'full' ? 'chorus' : kind, count);
  };
  const leads = Object.keys(band.players).filter(name => !isFree(name));

  const played = (chords: string) => composeMelody(chords, key, random, { low: 0, high: 14, busy: 0.45, beats });
  const second = (chords: string) => composeSecondVoice(chords, key, beats, 3);
  // Calm songs and songs with an arc choose only between openings 0 and 2, the soft ones: way 3
  // gives 2 * 1 = 2.
  const opening = chooseIntro(band, isCalmMusic(brief) || brief.arc ? 2 * (way % 2) : way, isFree);
  const hook = splitIntoBars(grounds.chorus).slice(0, opening.bars).join(' | ');
  add({ chords: hook, tune: played(hook), second: second(hook) }, opening.manner, opening.seats);

  const counts = { verse: 0, chorus: 0, bridge: 0, solo: 0 };
  for (const { kind, lines: all, by } of stanzas.filter(isThere)) {
    if (at * bar > ENOUGH) break;
    // Keeps only as many lines as could still begin in time. At 400 seconds with bars of 2
    // seconds, 20 / 2 leaves 10 lines.
    const lines = all.slice(0, Math.ceil((ENOUGH - at * bar) / Math.max(bar, SLOWEST_LINE)));
    const stanza = counts[kind];
    // The count is raised only after it is read, so the first verse is number 0 here and in
    // `stanza`.
    const seats = seatsOf(kind, counts[kind]++);
    if (kind === 'solo') {
      // A solo takes the chorus chords, and the first lead plays the tune. The set prevents that
      // this seat is listed twice.
      add({ chords: grounds.solo, tune: played(grounds.solo), second: second(grounds.solo) }, '', [
        ...new Set([...seats, ...leads.slice(0, 1)]),
      ]);
      continue;
    }
    const longest = Math.max(...lines.map(({ syllables }) => syllables.length));
    const rate = isSpoken ? SPOKEN : isShort ? MAX_SYLLABLES_PER_SECOND * 1.5 : MAX_SYLLABLES_PER_SECOND;
    // A line needs enough time for its syllables with 15% to spare, enough characters with half a
    // beat to spare, and the minimum duration. With bars of 2 seconds and 8 syllables, one bar
    // allows 2 * 0.85 * 3.6 = 6.12, so the line gets two bars.
    const fits = (bars: number) =>
      longest <= bars * bar * 0.85 * rate &&
      longest <= (bars * beats - 0.5) * CHARACTERS_PER_BEAT &&
      bars * bar >= SLOWEST_LINE;
    const each = [1, 2, 4].find(fits) ?? 4;
    const bars = lines.length * each;
    const round = splitIntoBars(grounds[kind]);
    // The chords of this kind start again from the first bar when the stanza is longer than they
    // are.
    const chords = Array.from({ length: bars }, (_, i) => round[i % round.length]).join(' | ');
    const ground = new ChordProgression(chords, key);
    const low = ranged(key, 0, 1).low;
    const isSaid = isSpoken && kind === 'verse';
    // Spoken verses stay near one low pitch, without contour or turns; the other stanzas of a
    // spoken song keep their melody.
    const head = isSaid ? () => low + 3 : arches[kind];
    const notes = lines.flatMap(({ text, syllables }, i) => {
      const begins = i * each;
      // After four lines, the melody repeats.
      const rows = Math.min(4, lines.length);
      const found = calculateSyllableTimes(syllables, each * beats * CHARACTERS_PER_BEAT, isSpoken).map(
        ({ at: sign, length }, k): MelodyNote => {
          const share = sign / (each * beats * CHARACTERS_PER_BEAT);
          const time = begins + share * each;
          const isLast = k === syllables.length - 1;
          const turn = isSaid ? 0 : turns[kind][Math.floor((sign / CHARACTERS_PER_BEAT) % turns[kind].length)]!;
          // The contour spans up to four lines: halfway through the sixth line, it is read at (1 +
          // 0.5) / 4 = 0.375.
          const wish = head(((i % rows) + share) / rows) + turn;
          const isHome = isLast && i === lines.length - 1;
          // The stanza ends on the tonic, or an octave above it if the melody is closer to that.
          // The flag is also set for line ends and for syllables that start on every second beat.
          const pitch = isHome
            ? ground.nearest(wish > 6 ? 12 : 0, time, true)
            : ground.nearest(wish, time, isLast || sign % (2 * CHARACTERS_PER_BEAT) === 0);
          return { at: begins * beats * CHARACTERS_PER_BEAT + sign, length, pitch };
        },
      );
      const signs = beats * CHARACTERS_PER_BEAT;
      // `at` is still the start of this stanza, because its part is added only after all lines are
      // done.
      sung.push({
        line: text,
        kind,
        stanza,
        by,
        notes: found.map(note => ({ at: at + note.at / signs, length: note.length / signs, pitch: note.pitch })),
      });
      return found;
    });
    // While someone sings, the other lead seats are silent: only free seats and the singer remain.
    add(
      {
        chords,
        tune: formatMelodyAsText(notes, bars, beats * CHARACTERS_PER_BEAT, ground.scale),
        second: second(chords),
      },
      kind === 'chorus' ? 'loud' : '',
      [...seats.filter(isFree), singer],
    );
  }
  return { score: { ...frame, themes, form: form.map(formatPartNotation) }, sung };
}

/** Returns a part of the singers' range, in semitones above the tonic; `from` and `to` are between 0 and 1. */
function ranged(key: string, from: number, to: number) {
  // The limits are relative to the tonic. With a tonic of 60, the shares 0.35 and 1 become 63 and
  // 74, so 3 and 14.
  const tonic = new ChordProgression('I', key).tonic;
  const at = (share: number) => Math.round(LOWEST + (HIGHEST - LOWEST) * share) - tonic;
  return { low: at(from), high: at(to) };
}

function chooseIntro({ players, form }: MelodySettings['band'], way: number, isFree: (seat: string) => boolean) {
  const names = Object.keys(players);
  const lead = names.filter(name => !isFree(name)).slice(0, 1);
  const bare = form[0]!.seats.filter(isFree);
  // Seats are sorted by what their player has: those with `rows` are the beats, free ones in the
  // middle of the stereo field are low, and the other free ones play chords.
  const beats = names.filter(name => 'rows' in players[name]!);
  const low = names.filter(name => isFree(name) && !beats.includes(name) && players[name]!.pan === 0);
  const chords = names.filter(name => isFree(name) && !beats.includes(name) && !low.includes(name));
  const openings = [
    { bars: 4, manner: 'soft' as const, seats: [...bare, ...lead] },
    { bars: 4, manner: '' as const, seats: [...names.filter(isFree), ...lead] },
    { bars: 4, manner: 'soft' as const, seats: chords.slice(0, 1) },
    { bars: 2, manner: '' as const, seats: [...beats, ...low] },
  ];
  const chosen = openings[way % openings.length]!;
  // A band may lack the seats for an opening, such as chords; then the first opening is used.
  return chosen.seats.length ? chosen : openings[0]!;
}

type Company = 'bare' | 'usual' | 'full';
/**
 * The two verse entries alternate, so the third verse is accompanied like the first. Here "bare"
 * means the seats of the band's first part, and "full" those of a chorus.
 */
const ACCOMPANIMENT_SIZES: readonly { verses: readonly [Company, Company]; bridge: Company }[] = [
  { verses: ['usual', 'usual'], bridge: 'usual' },
  { verses: ['bare', 'usual'], bridge: 'full' },
  { verses: ['usual', 'bare'], bridge: 'usual' },
  { verses: ['bare', 'full'], bridge: 'bare' },
  { verses: ['usual', 'full'], bridge: 'bare' },
];

/** Each verse gets more instruments, the chorus all of them, and the bridge few. */
function chooseInstruments(form: readonly ArrangedPart[], kind: Stanza['kind'], count: number) {
  const later = form.slice(1);
  const verses = later.filter(({ theme }) => theme === 'A');
  const choruses = later.filter(({ theme }) => theme !== 'A');
  // Sorting a copy leaves the band's form in its order.
  const max = [...later].sort((a, b) => b.seats.length - a.seats.length)[0] ?? form[0]!;
  if (kind === 'chorus' || kind === 'solo') return max.seats;
  if (kind === 'bridge') return (later.find(({ manner }) => manner === 'soft') ?? choruses[0] ?? form[0]!).seats;
  // Verses beyond the last one in the band's form keep its seats.
  return (verses[Math.min(count, verses.length - 1)] ?? later[0] ?? form[0]!).seats;
}

/** The start and the length of each syllable are in characters of the score. */
function calculateSyllableTimes(syllables: readonly number[], signs: number, isSpoken: boolean) {
  // Some characters at the end stay free for breathing. Of 32, 28 remain; 8 syllables don't fit
  // with 4 characters each, so each gets 2.
  const room = signs - Math.max(2, Math.round(signs / 8));
  const unit = [4, 2, 1].find(one => one * syllables.length <= room) ?? 1;
  const lengths = syllables.map(() => unit);
  // Time that is left is given to syllables that are long in speech. The last syllable needs none, because it is held
  // until the end.
  const order = syllables
    .map((_, i) => i)
    .slice(0, -1)
    .sort((a, b) => syllables[b]! - syllables[a]!);
  // Singing reserves one more unit for the held last syllable. In the example, 28 - 2 * 9 = 10 is
  // left, so the five longest of the first seven syllables grow to 4. The value may be negative,
  // and then nothing is given away.
  let left = room - unit * (syllables.length + (isSpoken ? 0 : 1));
  for (const i of order) {
    if (left < unit) break;
    lengths[i]! += unit;
    left -= unit;
  }
  let at = 0;
  return lengths.map((length, i) => {
    const begins = at;
    at += length;
    // The last syllable ends at least one character before the next line, unless its minimum
    // length of 1 prevents that. In the example, it begins at 24 and lasts min(7, 6) = 6.
    return {
      at: begins,
      length:
        i === lengths.length - 1 ? Math.max(1, Math.min(signs - 1 - begins, isSpoken ? unit : length + 4)) : length,
    };
  });
}
