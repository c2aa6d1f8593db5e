/*
 * Turns a music prompt into an arrangement: who plays, on which instruments and patterns, and who
 * is seated in which passage. The first genre and the take number choose a band, its form lines
 * are parsed into passages, and a chain of steps then swaps, adds and removes players. These steps
 * share `players` and `form`, which are replaced by new objects, never edited in place. Order
 * matters: requested instruments join after unwanted ones are removed, patterns are fitted to the
 * beat once everyone is present, and empty seats are dropped before loudness is set.
 */
import type { DrawingRandom } from '../../art/lib/random';
import type { Instrument } from '../../world/songs/instruments';
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type DrumMusician,
  type MelodicMusician,
  type ScoreMusician,
} from '../../world/songs/score';
import { type Band, bandsForRareGenres } from './bands';
import { createPlayerVariation } from './bandVariations';
import { findBandByName, findGenreSettings } from './genres';
import {
  ACCOMPANIMENT_PATTERNS,
  BASS_INSTRUMENTS,
  DRUM_PATTERNS,
  instrumentFamilyOf,
  instrumentsReplacingVoice,
  isHummingVoice,
  REPLACEMENT_INSTRUMENTS,
} from './instrumentRoles';
import type { MusicPrompt } from './musicPrompt';

/** `seats` are the instruments that play the part. */
export interface ArrangedPart {
  theme: string;
  manner: '' | 'soft' | 'loud';
  seats: string[];
}

/**
 * Seats in the parsed form are keys of `players`, such as `strum`, and not instrument names such
 * as `guitar`. Renaming a player without renaming its seats silences it, because seats without a
 * player are filtered out.
 */
export interface Arrangement extends Omit<Band, 'form'> {
  form: ArrangedPart[];
}

/**
 * Melodic fields such as `line`, `pan` and `plays` are read only after this test has ruled out a
 * drummer.
 */
const isBeat = (player: ScoreMusician): player is DrumMusician => 'rows' in player;
export const isMelodyPlayer = (player: ScoreMusician) => !isBeat(player) && player.line === 'tune';
const isAnswer = (player: ScoreMusician) => !isBeat(player) && player.line === 'second';
/** The bass is always in the middle of the stereo image. */
const isBass = (player: ScoreMusician) => !isBeat(player) && !player.line && player.pan === 0;
/**
 * A player without a `line` is told apart by `pan` alone: exactly 0 means bass, anything else
 * means chords. Moving a bass off the centre therefore turns it into a chord player for every step
 * that looks for one.
 */
const isChords = (player: ScoreMusician) => !isBeat(player) && !player.line && !isBass(player);

/**
 * Each step works on the result of the one before, so a new step has to be placed with care: one
 * that swaps instruments after the removal of unwanted ones could bring them back.
 */
export function arrangeSong(
  brief: MusicPrompt,
  random: DrawingRandom,
  take: number,
  isInstrumental: boolean,
): Arrangement {
  const { bands: names, harmony } = findGenreSettings(brief.genres[0]);
  // Takes walk through the genre's bands and wrap around: with three bands, take 4 gives index 1.
  const band = findBandByName(names[take % names.length]!);
  const isAsked = (one: Instrument) => brief.wanted.includes(one);
  let { players } = band;
  // With a single band the index above is 0 for every take, so odd takes differ by swapping
  // instruments instead. Drummers, requested instruments and those without a replacement stay.
  if (take % 2 && names.length === 1) {
    players = mapped(players, player => {
      const other = isBeat(player) || isAsked(player.plays) ? undefined : REPLACEMENT_INSTRUMENTS[player.plays];
      return other ? { ...(player as MelodicMusician), plays: other } : player;
    });
  }
  let form = band.form.map(passageOf);
  // Only `players` shrinks here. The seats of a removed player stay in `form` until the filter
  // near the end.
  const keep = (isKept: (player: ScoreMusician, name: string) => boolean) => {
    players = Object.fromEntries(Object.entries(players).filter(([name, player]) => isKept(player, name)));
  };
  // Adds a player, or replaces the one of the same name, who then keeps the seats already held.
  // The name is also added to each passage from index `from` on that lacks it, so the default of 1
  // leaves the opening passage as it was.
  const seat = (name: string, player: ScoreMusician, from = 1) => {
    players = { ...players, [name]: player };
    form = form.map((passage, i) =>
      i < from || passage.seats.includes(name) ? passage : { ...passage, seats: [...passage.seats, name] },
    );
  };

  // A voice that was asked for by name stays, even in an instrumental.
  if (isInstrumental) {
    players = mapped(players, player => {
      const others =
        isBeat(player) || isAsked(player.plays) ? undefined : instrumentsReplacingVoice(player.plays, harmony);
      return others ? { ...(player as MelodicMusician), plays: random.pick(others) } : player;
    });
  }
  // The pattern changes together with the instrument, so the guitar doesn't go on playing the
  // power chord figure.
  if (isCalmMusic(brief) && !isAsked('powerChord')) {
    players = mapped(players, player =>
      !isBeat(player) && player.plays === 'powerChord'
        ? { ...(player as MelodicMusician), plays: 'guitar', pattern: ACCOMPANIMENT_PATTERNS.guitar }
        : player,
    );
  }
  // The variation patterns have eight signs per bar, for four beats, so bands in another metre
  // skip them. A band without `beats` counts as four.
  const variation = (band.beats ?? 4) === 4 && createPlayerVariation(brief, random);
  if (variation) players = mapped(players, variation);
  // The call seats guest players through `seat`, which reassigns `players`. The argument is the
  // list from before the guests, while the drum change on the next line runs over the list that
  // includes them.
  const change = addSecondGenreInstruments(brief, seat, players);
  if (change && (band.beats ?? 4) === 4) players = mapped(players, change);

  // A wish for one instrument wins over the rejection of its family: it is taken out of the set
  // even if its family is unwanted.
  const away = new Set(brief.unwanted.flatMap(instrumentFamilyOf).filter(one => !isAsked(one)));
  const invited = brief.wanted;
  // `hasDrums` has three states: false removes the drummers, undefined leaves the band's own, and
  // true also adds a kit further down if none is left.
  keep(player => (isBeat(player) ? brief.hasDrums !== false : !away.has(player.plays)));
  // A solo replaces the band with five empty passages: A soft, A, B, A loud, B soft. Without a
  // requested instrument nobody would be left to fill them, so the band is kept in that case.
  if (brief.isAlone && invited.length) {
    players = {};
    form = (['soft', '', '', 'loud', 'soft'] as const).map((manner, i) => ({
      theme: i % 2 ? 'A' : i ? 'B' : 'A',
      manner,
      seats: [],
    }));
  }
  // `players` is read again in each round, so the second instrument sees where the first one was
  // placed. The first one plays from the opening passage, later ones from the second passage
  // unless it is a solo.
  invited.forEach((one, i) => {
    for (const [name, player] of addRequestedInstrument(one, players, brief, take))
      seat(name, player, brief.isAlone || i === 0 ? 0 : 1);
  });
  // Requested drums come as extra players next to the band's kit. They are seated after the
  // removal above, so they play even when `hasDrums` is false.
  for (const drum of brief.drums) seat(`${drum}s`, beat({ [drum]: DRUM_PATTERNS[drum] ?? 'x...x...' }), 1);
  if (brief.hasDrums && !Object.values(players).some(isBeat))
    seat('drums', bandsForRareGenres.bandstand!.players.drums!, 1);

  // Patterns are cut only when a four-beat band has to play another metre. This comes after all
  // additions, so that requested and guest players are fitted too.
  const usual = band.beats ?? 4;
  const beats = brief.beats ?? usual;
  if (beats !== usual && usual === 4) players = mapped(players, player => fitPatternToBeats(player, beats));
  // Removed players leave names without a player behind, and a passage made up only of such names
  // disappears. If no passage remains, a single one with all players takes their place.
  form = form
    .map(passage => ({ ...passage, seats: passage.seats.filter(name => players[name]) }))
    .filter(({ seats }) => seats.length);
  return {
    ...band,
    beats,
    players,
    form: adaptPartVolumes(form.length ? form : [everybody(players)], brief),
    ...getVolumeSettings(brief),
  };
}

const everybody = (players: Band['players']): ArrangedPart => ({ theme: 'A', manner: '', seats: Object.keys(players) });

/**
 * Reads a form line: 'B loud: wall bass' becomes theme B, manner loud and the seats wall and bass.
 * A shift after the letter, as in 'A+2', is accepted but not kept. A head that doesn't match falls
 * back to theme A with no manner.
 */
function passageOf(line: string): ArrangedPart {
  const [head = '', seats = ''] = line.split(':');
  const [, theme = 'A', manner = ''] = /^(\w)(?:[+-]\d+)?(?: (soft|loud))?$/.exec(head.trim()) ?? [];
  return { theme, manner: manner as ArrangedPart['manner'], seats: seats.trim().split(/\s+/) };
}

/**
 * The reverse of `passageOf`, giving 'A soft: piano' or, with an empty manner, 'A: piano bass'.
 */
export const formatPartNotation = ({ theme, manner, seats }: ArrangedPart) =>
  `${theme}${manner && ` ${manner}`}: ${seats.join(' ')}`;

const mapped = (players: Band['players'], change: (player: ScoreMusician) => ScoreMusician) =>
  Object.fromEntries(Object.entries(players).map(([name, player]) => [name, change(player)]));

type Seat = (name: string, player: ScoreMusician, from?: number) => void;

/**
 * Lends the song up to one melody player and one chord player from the second genre's first band,
 * seated from the third passage on. If tempo and metre fit, it also returns a function that hands
 * over that band's drum rows; otherwise it returns undefined and the drums stay.
 */
function addSecondGenreInstruments({ genres: [, second], tempo }: MusicPrompt, seat: Seat, players: Band['players']) {
  if (!second) return;
  const { bands: names, tempo: pace } = findGenreSettings(second);
  const other = findBandByName(names[0]!);
  const lent = Object.entries(other.players);
  // Taken before any guest is seated, so a guest always brings an instrument that the band doesn't
  // have yet.
  const known = new Set(Object.values(players).map(player => (isBeat(player) ? '' : player.plays)));
  const isNew = (player: ScoreMusician) => !isBeat(player) && !known.has(player.plays) && !isHummingVoice(player.plays);
  for (const is of [isMelodyPlayer, isChords]) {
    const guest = lent.find(([, player]) => is(player) && isNew(player));
    if (guest) seat(`${guest[0]}2`, guest[1], 2);
  }
  const drums = lent.filter(([, player]) => isBeat(player));
  // The tempo may lie 10 percent outside the second genre's bounds: with bounds of 100 and 120, a
  // song at 92 or 130 still takes the drums.
  const isNear = tempo >= pace[0] * 0.9 && tempo <= pace[2] * 1.1;
  if (!drums.length || !isNear || (other.beats ?? 4) !== 4) return;
  // Joins the rows of all lent drummers into one kit. If two of them use the same drum, the later
  // one wins.
  const rows = (of: 'rows' | 'fill') =>
    Object.assign({}, ...drums.map(([, player]) => (player as DrumMusician)[of])) as DrumMusician['rows'];
  // Only the first drummer takes the merged kit, otherwise several would double the same rows. The
  // flag lives in the closure, so the returned function works for one pass over the players.
  let isFirst = true;
  return (player: ScoreMusician): ScoreMusician => {
    if (!isBeat(player) || !isFirst) return player;
    isFirst = false;
    return { ...player, rows: rows('rows'), fill: rows('fill') };
  };
}

/**
 * Both figures last sixteen signs; even takes use the first and odd takes the second.
 */
const SOLO_ACCOMPANIMENTS = ['1.2.3.4.3.2.3.2.', '1---x---x---x---'];

/**
 * Finds a place for one requested instrument and returns name and player pairs for `seat`. An
 * existing name means that the newcomer takes over that player's seats; a new name adds a player.
 * The cases are tried in order: already in the band, bass, solo, melody instrument, accompaniment.
 */
function addRequestedInstrument(
  one: Instrument,
  players: Band['players'],
  { isAlone, wanted }: MusicPrompt,
  take: number,
): [string, ScoreMusician][] {
  const entries = Object.entries(players);
  const theirs = entries.filter(([, player]) => !isBeat(player) && player.plays === one);
  // Already in the band, so it is only brought forward by 15 percent: volume 0.8 becomes 0.92.
  if (theirs.length) return theirs.map(([name, player]) => [name, { ...player, volume: (player.volume ?? 1) * 1.15 }]);
  // Players on requested instruments can't be displaced, so a later request never pushes out an
  // earlier one.
  const isFree = ([, player]: [string, ScoreMusician]) => isBeat(player) || !wanted.includes(player.plays);
  const place = (is: (player: ScoreMusician) => boolean) => entries.find(entry => is(entry[1]) && isFree(entry))?.[0];
  if (BASS_INSTRUMENTS.includes(one)) return [[place(isBass) ?? 'low', createBassMusician(one, '1---3-a-')]];
  const pattern = ACCOMPANIMENT_PATTERNS[one];
  const lead = createMelodyMusician(one, { volume: 1, room: 0.35 });
  // A lone instrument that can accompany plays both roles, chords slightly to the left and melody
  // slightly to the right. A held pattern of one long stroke is left to the general case below.
  if (isAlone && wanted.length === 1 && pattern && pattern !== 'x-------')
    return [
      [
        'left',
        createChordMusician(one, SOLO_ACCOMPANIMENTS[take % SOLO_ACCOMPANIMENTS.length]!, {
          octave: -1,
          volume: 0.55,
          pan: -0.15,
        }),
      ],
      ['right', createMelodyMusician(one, { volume: 1.1, pan: 0.1 })],
    ];
  // Without an accompaniment pattern the instrument plays a line. It leads if it can take over a
  // melody player or if there is none; when all the melody players were requested themselves, it
  // becomes a second voice.
  if (!pattern)
    return [
      [
        place(isMelodyPlayer) ?? place(isAnswer) ?? one,
        place(isMelodyPlayer) || !entries.some(([, player]) => isMelodyPlayer(player))
          ? lead
          : createSecondVoiceMusician(one, { volume: 0.9 }),
      ],
    ];
  const octave = one === 'powerChord' || one === 'horns' ? -1 : one === 'ukulele' ? 1 : 0;
  const isLong = pattern === 'x-------';
  const accompanies = createChordMusician(one, pattern, {
    octave,
    volume: isLong ? 0.7 : 0.85,
    isWide: isLong,
    pan: isLong ? undefined : -0.25,
  });
  // If nobody plays the tune, as with the first instrument of a solo, the same instrument gets a
  // second player for it, named with an added 's'.
  const hasLead = entries.some(([, player]) => isMelodyPlayer(player));
  return [
    [place(isChords) ?? one, accompanies],
    ...(hasLead ? [] : ([[`${one}s`, lead]] as [string, ScoreMusician][])),
  ];
}

/**
 * Changes the metre of a four-beat pattern bar by bar. Five beats get three quarters of the bar
 * plus its first half; any other number gets just the three quarters.
 */
function fitPatternToBeats(player: ScoreMusician, beats: number): ScoreMusician {
  const cut = (line: string) =>
    line
      .split('|')
      .map(bar => {
        // One sign is a note with its accidental and octave marks, so "#3'" counts as one step and
        // is never split. Counting characters would shift the rhythm.
        const signs = bar.match(/[#b]?[1-9a][',]*|[xXo.-]/g) ?? [];
        // Eight signs keep six, so 'x..x..x.' becomes 'x..x..'.
        const first = signs.slice(0, Math.ceil((signs.length * 3) / 4));
        // For five beats, eight signs become 6 + 4 = 10, and 'x..x..x.' turns into 'x..x..x..x'.
        return [...first, ...(beats === 5 ? signs.slice(0, Math.floor(signs.length / 2)) : [])].join('');
      })
      .join('|');
  const rows = (all: DrumMusician['rows'] = {}) =>
    Object.fromEntries(Object.entries(all).map(([drum, row]) => [drum, cut(row)]));
  if (isBeat(player)) return { ...player, rows: rows(player.rows), fill: rows(player.fill) };
  return player.pattern ? { ...player, pattern: cut(player.pattern) } : player;
}

/** Maximum energy of very quiet music. Energy is between -1 and 1. */
const CALM = -0.4;
/**
 * The limit itself is not calm: an energy of exactly -0.4 counts as ordinary.
 */
export const isCalmMusic = ({ energy }: Pick<MusicPrompt, 'energy'>) => energy < CALM;

const getVolumeSettings = (brief: MusicPrompt) => ({
  ...(isCalmMusic(brief) && { softer: 5 }),
  ...(brief.arc && { isFree: true }),
});

/** `share` is the progress of the crescendo or fade-out, from 0 to 1. */
export function applyVolumeCurve(
  arc: NonNullable<MusicPrompt['arc']>,
  share: number,
  passage: ArrangedPart,
  max: readonly string[],
): ArrangedPart {
  // Both directions use one scale of fullness: a fade-out at 0.2 is as full as a crescendo at 0.8.
  const size = arc === 'grows' ? share : 1 - share;
  const { seats } = passage;
  // Keeps the first two seats, so the order within a form line decides who is heard in the
  // quietest part.
  if (size < 0.35) return { ...passage, manner: 'soft', seats: seats.slice(0, 2) };
  // In the middle range the last seat pauses, but passages of up to three seats stay complete.
  // With five seats and a size of 0.6, four play at normal volume.
  if (size < 0.7)
    return { ...passage, manner: size < 0.5 ? 'soft' : '', seats: seats.slice(0, Math.max(3, seats.length - 1)) };
  // Adds the seats of `max` behind those already present; the set prevents a player from being
  // seated twice.
  return { ...passage, manner: 'loud', seats: [...new Set([...seats, ...max])] };
}

/**
 * Calm songs lose their loud passages, while energetic ones become loud from the second passage
 * on. Energies from -0.4 to 0.5 leave the form unchanged.
 */
function adaptPartVolumes(form: ArrangedPart[], brief: MusicPrompt): ArrangedPart[] {
  const { energy } = brief;
  const last = form.length - 1;
  return form.map((passage, i) => {
    const { manner, seats } = passage;
    if (isCalmMusic(brief)) {
      // A calm song with several passages ends softly with at most three seats. A single passage
      // is not treated as an ending, so it keeps all its players.
      const isEnd = i === last && i > 0;
      return {
        ...passage,
        manner: isEnd || (manner !== 'loud' && i % 2 === 0) ? 'soft' : '',
        seats: isEnd ? seats.slice(0, 3) : seats,
      };
    }
    return energy > 0.5 && i > 0 ? { ...passage, manner: 'loud' } : passage;
  });
}
