import type { Setpiece } from '../kit';
import { beyond } from './beyond';
import { boneband } from './bones';
import { burgling } from './burgling';
import { calling } from './calling';
import { clinging } from './clinging';
import { clue } from './clue';
import { rinsing } from './dishes';
import { haunted } from './doll';
import { enquiring } from './enquiring';
import { strawman, unswung } from './fields';
import { stalked } from './forest';
import { getaway } from './getaway';
import { exhumed } from './grave';
import { intruder } from './intruder';
import { lamplit } from './lamproom';
import { concealing, pickpockets } from './masquerade';
import { mistaken } from './mistaken';
import { nearing } from './nearing';
import { sleuthing } from './office';
import { queueing } from './queueing';
import { embraced, startled } from './scares';
import { paying, trolleying } from './shops';
import { spurned } from './spurned';
import { commuting, outlined } from './streets';
import { grasping } from './teacup';
import { sunstruck, unphotographed } from './vampires';

/** What people wish for who like the dark: most of it ends in a joke. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const night = {
  beyond,
  boneband,
  burgling,
  calling,
  clinging,
  clue,
  commuting,
  concealing,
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
  outlined,
  paying,
  pickpockets,
  queueing,
  rinsing,
  sleuthing,
  spurned,
  stalked,
  startled,
  strawman,
  sunstruck,
  trolleying,
  unphotographed,
  unswung,
} satisfies Record<string, Setpiece>;
