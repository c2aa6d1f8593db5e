/*
 * Varies a band so that songs of the same genre don't all share one accompaniment. For genres with
 * a free choice of rhythm it draws a soft and a loud drum pattern from the prompt's mood and
 * returns a function that is applied to each player in turn. Drummers get one of the two patterns,
 * while accompanying players may change their instrument or their figure. Melody players and
 * requested instruments pass through unchanged.
 */
import type { DrawingRandom } from '../../art/lib/random';
import type { Drum, Instrument } from '../../world/songs/instruments';
import type { ScoreMusician } from '../../world/songs/score';
import type { MusicPrompt } from './musicPrompt';

const GENRES_WITH_ANY_RHYTHM = new Set([
  'pop',
  'indie',
  'acoustic',
  'folk',
  'country',
  'ballad',
  'rock',
  'soul',
  'kpop',
  'jpop',
  'songwriter',
]);

/** Alternative accompaniment patterns, in eighth notes. */
const FIGURES: Partial<Record<Instrument, readonly string[]>> = {
  piano: ['x.x.x.x.', '1.3.5.3.|1.4.5.3.', 'x--x--x-', 'x---x.x.', '1.x.3.x.', '..x...x.'],
  electricPiano: ['x..x..x.', 'x---x---', '1.3.4.3.', '..x..x..'],
  guitar: ['x.xxx.xx', '1.3.2.3.|1.4.2.3.', 'x--x--x.', '..x...x.', 'x.x.xxx.'],
  nylonGuitar: ['1.3.x.3.', '1.3.2.3.', 'x.xx.xx.', '1.4.3.4.'],
  organ: ['x---x---', 'x-------', '..x...x.'],
  strings: ['x-------', 'x---x---', 'x--x--x-'],
};
/**
 * Each list contains its own key, so the draw can also leave the instrument as it is.
 */
const INSTRUMENT_ALTERNATIVES: Partial<Record<Instrument, readonly Instrument[]>> = {
  strings: ['strings', 'organ', 'accordion', 'pad', 'cello'],
  electricPiano: ['electricPiano', 'organ', 'vibraphone', 'celesta'],
  violin: ['violin', 'clarinet', 'accordion', 'harmonica', 'flute'],
  celesta: ['celesta', 'marimba', 'kalimba', 'bells'],
};

type Rows = Partial<Record<Drum, string>>;
/**
 * Every pattern here has a `softKick`, the drum by which a soft kit is recognised below.
 */
const CALM: readonly Rows[] = [
  { softKick: 'x..x....', rim: '....x...', shaker: 'oxoxoxox' },
  { softKick: 'x...x...', brush: 'oxoxoxox' },
  { softKick: 'x.......', brush: 'o.x.o.xo' },
];
/**
 * Includes the calm patterns, so brighter songs can draw those too. The pattern with claps is
 * found only here and not in `CALM`.
 */
const SOFT: readonly Rows[] = [
  ...CALM,
  { softKick: 'x...x...', tambourine: '..o...o.' },
  { frameDrum: 'x..x..x.', shaker: 'o.x.o.x.' },
  { softKick: 'x.x.x.x.', clap: '..x...x.' },
];
/**
 * Drawn without regard to mode or energy, so a sad song with a loud kit can get any of these.
 */
const LOUD: readonly Rows[] = [
  { kick: 'X...X.x.', snare: '..X...X.', hat: 'xxxxxxxx' },
  { kick: 'X.X.X.X.', clap: '..X...X.', hat: '.x.x.x.x' },
  { kick: 'X..X..x.', snare: '....X...', hat: 'x.x.x.x.' },
  { kick: 'X..x.x..', snare: '..X...X.', ride: 'x.xxx.xx', tambourine: '..x...x.' },
  { kick: 'X...X...', snare: '.x.X.x.X', shaker: 'xoxoxoxo' },
];

export function createPlayerVariation(
  { genres, wanted, mode, energy }: MusicPrompt,
  random: DrawingRandom,
): ((player: ScoreMusician) => ScoreMusician) | undefined {
  // A prompt without a genre is treated as pop. Other genres return undefined, and the caller
  // keeps their rhythm untouched.
  if (!GENRES_WITH_ANY_RHYTHM.has(genres[0] ?? 'pop')) return undefined;
  // Sad songs get drum patterns without hand claps.
  const [soft, loud] = [random.pick(mode === 'minor' || energy < 0 ? CALM : SOFT), random.pick(LOUD)];
  // The drum patterns were drawn once outside, so all matching drummers of a song share them.
  // Instruments and figures are drawn anew for each player.
  return player => {
    if ('rows' in player) {
      // A kit with both kick and snare is loud, and one with only a `softKick` is soft. Others
      // keep their rows, such as a kick with claps but no snare. Fills are not replaced.
      const isLoud = Boolean(player.rows.kick && player.rows.snare);
      return isLoud || player.rows.softKick ? { ...player, rows: isLoud ? loud : soft } : player;
    }
    if (player.line === 'tune' || wanted.includes(player.plays)) return player;
    const plays = random.pick(INSTRUMENT_ALTERNATIVES[player.plays] ?? [player.plays]);
    // A new figure is drawn only if the instrument stayed the same and already had a pattern. A
    // player who switches from strings to organ keeps the old pattern.
    const figures = player.pattern && plays === player.plays ? FIGURES[plays] : undefined;
    return { ...player, plays, ...(figures && { pattern: random.pick(figures) }) };
  };
}
