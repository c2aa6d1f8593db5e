import { chance } from '../../art/lib/random';
import { answer, barsOf, type Score, secondsOf, tune } from '../../world/songs/score';
import { arrange, isLead, type Passage, swell, written } from './arranging';
import { type Brief, readBrief } from './brief';
import { genreOf } from './genres';
import { progressionsOf } from './harmony';
import { answerOver, tuneOver } from './melody';
import type { SungLine, Tools } from './sung';
import { type Stanza, setWords } from './wordSetting';

export interface SongWish {
  /** What it should sound like. */
  prompt: string;
  genres: readonly string[];
  isInstrumental: boolean;
  /** Which of the versions that are made of it. */
  take: number;
  /** The same number composes the same song. */
  seed: number;
}

export interface Piece {
  score: Score;
  brief: Brief;
  sung: SungLine[];
  singer: 'female' | 'male';
}

/** The name under which whoever sings the words sits in the band. */
export const SINGER = 'singer';

const TONICS = ['C', 'D', 'A', 'G', 'E', 'F', 'Bb'];
const USUAL_SECONDS = 100;
/** What gets faster and faster ends at more than twice its pace. */
const HURRY = 1.2;
/** How much faster or slower the second take is, where nobody has said how fast. */
const DRIFT = 0.1;

/** Composes a song for what was asked. Of one with words, it has to be known how many syllables their lines have. */
export function compose(wish: SongWish, stanzas: readonly Stanza[] = []): Piece {
  const { take, seed } = wish;
  const brief = readBrief(wish.prompt, wish.genres);
  const shared = chance(seed);
  const random = chance(seed + 7919 * (take + 1));
  const isSung = !wish.isInstrumental && stanzas.some(({ lines }) => lines.length);

  const genre = genreOf(brief.genres[0]);
  const mode = brief.mode ?? shared.pick(['major', 'minor'] as const);
  const first = Math.floor(shared.next() * TONICS.length);
  const key = `${brief.tonic ?? TONICS[(first + 3 * take) % TONICS.length]} ${mode}`;
  const all = progressionsOf(genre.harmony, mode);
  const begin = Math.floor(shared.next() * all.length);
  /** Another one for each theme, and none that the other take begins with. */
  const progression = (i: number) => all[(begin + take + 2 * i) % all.length]!;

  const band = arrange(brief, random, take, wish.isInstrumental || isSung);
  // What is to be slow has a second take that is slower, and never one that isn't slow any more.
  const drift = take % 2 ? (brief.lean || random.pick([-1, 1])) * DRIFT : 0;
  const room = brief.lean ? DRIFT : 0;
  const [slowest, fastest] = [brief.pace[0] * (1 - room), brief.pace[2] * (1 + room)];
  const paced = (share: number) => Math.round(Math.min(fastest, Math.max(slowest, brief.tempo * (1 + share))));
  // What is as slow as it can be gets faster, and the other way round.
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
  return { ...(isSung ? song(tools, stanzas, singer) : piece(tools)), brief, singer };
}

/** A piece without words: the themes come and go as the band is used to. */
function piece({ band, frame, brief, random, progression }: Tools): Pick<Piece, 'score' | 'sung'> {
  const beats = frame.beats ?? 4;
  const share = frame.hurries ? Math.log(1 + frame.hurries) / frame.hurries : 1;
  const bar = (60 / frame.tempo) * beats * share;
  const wanted = brief.seconds ?? USUAL_SECONDS;
  const names = [...new Set(band.form.map(({ theme }) => theme))];
  const themes = Object.fromEntries(
    names.map((name, i) => {
      const whole = progression(i);
      // A short piece has no room for long themes.
      const isShort = name === 'I' || wanted < bar * barsOf(whole).length * 2.5;
      const chords = isShort ? barsOf(whole).slice(0, 4).join(' | ') : whole;
      const busy = Math.min(1, Math.max(0, 0.45 + 0.35 * brief.energy + random.between(-0.15, 0.15)));
      const isHigh = name === 'B';
      const manner = { low: isHigh ? 2 : -3, high: isHigh ? 17 : 13, busy: isHigh ? busy * 0.8 : busy, beats };
      const tune = tuneOver(chords, frame.key, random, manner);
      return [name, { chords, tune, second: answerOver(chords, frame.key, beats, isHigh ? 5 : 3) }];
    }),
  );
  const secondsFor = ({ theme }: Passage) => barsOf(themes[theme]!.chords).length * bar;
  const whole = fitted(band.form, secondsFor, wanted - 1.25 * bar - 1.8);
  const { arc } = brief;
  const max = whole.reduce((a, b) => (b.seats.length > a.seats.length ? b : a)).seats;
  const last = Math.max(1, whole.length - 1);
  const form = whole.map((passage, i) => written(arc ? swell(arc, i / last, passage, max) : passage));
  return { score: { ...frame, themes, form }, sung: [] };
}

/** As much of a form as fits: its middle comes again, or is left out, and its end stays its end. */
function fitted(form: readonly Passage[], secondsOf: (passage: Passage) => number, wanted: number) {
  const lengthOf = (passages: readonly Passage[]) => passages.reduce((sum, passage) => sum + secondsOf(passage), 0);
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

/** So long a song still has room for a solo. */
const SOLO_SECONDS = 150;

/** Whoever would play the tune is silent while somebody sings it: those who were asked for answer the singer instead. */
function withAnswers(tools: Tools): Tools {
  const { band, brief, frame } = tools;
  const asked = Object.entries(band.players).flatMap(([name, player]) =>
    isLead(player) && 'plays' in player && brief.wanted.includes(player.plays) ? [[name, player] as const] : [],
  );
  if (!asked.length) return tools;
  const own = asked.map(([name, { plays, pan }]) => [`${name}Too`, answer(plays, { volume: 0.7, pan })] as const);
  const players = { ...band.players, ...Object.fromEntries(own) };
  const form = band.form.map((passage, i) => ({
    ...passage,
    seats: i ? [...passage.seats, ...own.map(([name]) => name)] : passage.seats,
  }));
  return { ...tools, band: { ...band, players, form }, frame: { ...frame, players } };
}

/** A song: each stanza is a theme of its own, and those that are of a kind have the same tune. */
function song(all: Tools, stanzas: readonly Stanza[], singer: Piece['singer']): Pick<Piece, 'score' | 'sung'> {
  const tools = withAnswers(all);
  const { band, frame } = tools;
  const players = { ...frame.players, [SINGER]: tune('voice', { octave: singer === 'male' ? -1 : 0 }) };
  const isFree = (name: string) => !isLead(band.players[name]!);
  const set = (all: readonly Stanza[]) => setWords({ ...tools, frame: { ...frame, players } }, all, isFree, SINGER);
  let whole = [...stanzas];
  let made = set(whole);
  const { seconds = 0 } = tools.brief;
  // Whoever leads and was asked for has a solo before the last chorus, where there is time.
  const last = whole.findLastIndex(({ kind }) => kind === 'chorus');
  // Of two takes that may differ neither in their pace nor in who plays, only one has it.
  const isOther = tools.way % 2 === 1 && (tools.brief.isTempoAsked || tools.brief.isAlone);
  if ((tools !== all) !== isOther && !tools.brief.seconds && last > 1 && secondsOf(made.score) < SOLO_SECONDS) {
    whole = whole.toSpliced(last, 0, { kind: 'solo', lines: [] });
    made = set(whole);
  }
  // What is to last longer is played between its stanzas, from the end on.
  for (let at = whole.length - 1; at > 0 && secondsOf(made.score) < seconds * 0.85; at--) {
    whole = whole.toSpliced(at, 0, { kind: 'solo', lines: [] });
    made = set(whole);
  }
  return made;
}
