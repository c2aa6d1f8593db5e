import type { Setpiece } from '../kit';
import { beyond } from './beyond';
import { burgling, getaway } from './crimes';
import { haunted } from './doll';
import { exhumed, stalked, strawman, unswung } from './eerie';
import { calling, clue, enquiring, intruder } from './enquiries';
import { embraced, grasping, nearing, rinsing, startled } from './ghosts';
import { lamplit } from './lamproom';
import { paying, trolleying } from './shops';
import { mistaken, queueing, spurned } from './undead';
import { sunstruck, unphotographed } from './vampires';

/** What people wish for who like the dark: most of it ends in a joke. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const night = {
  beyond,
  burgling,
  calling,
  clue,
  enquiring,
  embraced,
  exhumed,
  getaway,
  grasping,
  haunted,
  intruder,
  lamplit,
  mistaken,
  nearing,
  paying,
  queueing,
  rinsing,
  spurned,
  stalked,
  startled,
  strawman,
  sunstruck,
  trolleying,
  unphotographed,
  unswung,
} satisfies Record<string, Setpiece>;
