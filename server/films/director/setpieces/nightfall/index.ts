import { dentist } from '../beasts';
import type { Reader } from '../reading';
import { crimes } from './crimes';
import { haunted } from './dolls';
import { beyond } from './doors';
import { eerie } from './eerie';
import { enquiries } from './enquiries';
import { ghosts } from './ghosts';
import { lamplit } from './keepers';
import { society } from './society';
import { streets } from './streets';
import { mistaken, queueing, shopping, spurned } from './undead';
import { vampires } from './vampires';

/** Dolls, doors and whoever is not quite dead. */
// biome-ignore format: a line for each kind, so that two who add one don't meet
export const nightfall: readonly Reader[] = [
  haunted,
  dentist,
  beyond,
  ...enquiries,
  ...crimes,
  ...eerie,
  ...society,
  ...streets,
  ...ghosts,
  ...vampires,
  lamplit,
  spurned,
  mistaken,
  shopping,
  queueing,
];
