/*
 * Gathers the drawings of all crafts into one table, from which hullOf takes the one asked for.
 * Next to it halfOf says how long a craft must be for its crew; deckAt asks for that first, as the
 * hull is drawn to this half.
 */
import { boats } from './boats';
import { decks } from './decks';
import { engines } from './engines';
import { floating } from './floats';
import type { Hull, Look } from './hull';
import { cabin } from './inside';
import type { Craft } from './voyage';
import { wheels } from './wheels';
import { wings } from './wings';

/** What carries them, by its name. */

const none = (): Hull => ({ behind: '', before: '', rim: 0, floor: 0, isSeated: false, room: [-0.5, 0.5] });

/**
 * The type demands an entry for every Craft. If two groups shared a name, the later one would win.
 */
const CRAFTS: Readonly<Record<Craft, (look: Look) => Hull>> = {
  ...boats,
  ...decks,
  ...floating,
  ...wheels,
  ...engines,
  ...wings,
  cabin,
  none,
};
export const hullOf = (craft: Craft, look: Look) => CRAFTS[craft](look);

/** So much room one needs in it, and the least half of its length. */
const NEEDS: Partial<Record<Craft, readonly [each: number, least: number]>> = {
  rowboat: [150, 300],
  canoe: [150, 330],
  gondola: [170, 400],
  raft: [130, 290],
  longship: [120, 560],
  barge: [130, 470],
  sailboat: [140, 360],
  trawler: [150, 480],
  ferry: [110, 420],
  galleon: [110, 420],
  pier: [150, 300],
  cliff: [150, 260],
  beach: [150, 260],
  basket: [96, 170],
  float: [120, 210],
  swan: [140, 330],
  jetski: [100, 260],
  lilypad: [130, 260],
  floe: [130, 300],
  cabin: [60, 420],
  surfboard: [100, 260],
  convertible: [110, 430],
  jeep: [110, 400],
  car: [110, 430],
  bus: [130, 620],
  tractor: [40, 430],
  truck: [60, 600],
  fireengine: [60, 680],
  racer: [40, 470],
  saucer: [10, 560],
  plane: [110, 400],
  rocket: [10, 300],
};
/**
 * A rowboat with one aboard stays at 300, as 210 is too little; with three it grows to 510.
 * Unlisted crafts take 150 and 260.
 */
export function halfOf(craft: Craft, crew: number) {
  const [each, least] = NEEDS[craft] ?? [150, 260];
  return Math.max(least, each * crew + 60);
}
