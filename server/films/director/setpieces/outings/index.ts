import type { Reader } from '../reading';
import { aloft } from './aloft';
import { games } from './games';
import { green } from './green';
import { rides } from './rides';
import { seasons } from './seasons';
import { shows } from './shows';
import { tables } from './tables';
import { walks } from './walks';
import { waters } from './waters';
import { wild } from './wild';

/** A day out, as people wish for it again and again. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const outings: readonly Reader[] = [
  ...aloft,
  ...games,
  ...green,
  ...rides,
  ...seasons,
  ...shows,
  ...tables,
  ...walks,
  ...waters,
  ...wild,
];
