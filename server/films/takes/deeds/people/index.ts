/*
 * Gathers the stagings of the neighbouring modules into one table, people, which lists them by
 * deed. The work happens once, while the module loads: the loop goes through all in order and
 * appends each module's stagings to what the deed already has. A deed that no module mentions gets
 * no entry.
 */
import type { Deed } from '../../../script';
import type { Staging } from '../../stage';
import type { Deeds } from '..';
import { babies } from './babies';
import { bedtimes } from './bedtime';
import { behinds } from './behind';
import { blades } from './blades';
import { bounces } from './bouncing';
import { cakes } from './cakes';
import { chores } from './chores';
import { courtesy } from './courtesy';
import { underCovers } from './covers';
import { crumbs } from './crumbs';
import { haircuts } from './haircuts';
import { handling } from './handling';
import { hats } from './hats';
import { holding } from './holding';
import { kites } from './kites';
import { leaps } from './leaps';
import { leaving } from './leaving';
import { makers } from './makers';
import { music } from './music';
import { needlework } from './needlework';
import { peeps } from './peeking';
import { ropes } from './ropes';
import { shoes } from './shoes';
import { seats } from './sitting';
import { sleepers } from './sleeping';
import { slices } from './slicing';
import { standings } from './standing';
import { strong } from './strong';
import { tables } from './tables';
import { tips } from './tipping';
import { touches } from './touches';
import { turns } from './turning';
import { undressing } from './undressing';
import { unmoved } from './unmoved';
import { washing } from './washing';
import { waters } from './waters';
import { wraps } from './wraps';

/** What people do with their bodies, hands and faces, seen from as near as one has to be to understand it. */
export const people: Deeds = {};

/**
 * The order here is the order within each deed. For wield, hats come before underCovers, then
 * handling, then holding, so moving a line changes which staging stands first when several fit.
 */
const all: readonly Deeds[] = [
  babies,
  shoes,
  cakes,
  bedtimes,
  unmoved,
  strong,
  bounces,
  tips,
  haircuts,
  leaps,
  kites,
  crumbs,
  slices,
  hats,
  chores,
  waters,
  undressing,
  ropes,
  courtesy,
  wraps,
  tables,
  touches,
  leaving,
  makers,
  underCovers,
  blades,
  handling,
  holding,
  turns,
  peeps,
  behinds,
  seats,
  sleepers,
  music,
  washing,
  needlework,
  standings,
];
// A new list is made each time instead of pushing into the old one, because a module may use one
// array for several deeds, as underCovers does. The cast is there because Object.entries gives its
// keys as plain strings.
for (const some of all)
  for (const [deed, stagings] of Object.entries(some) as [Deed, Staging[]][])
    people[deed] = [...(people[deed] ?? []), ...stagings];
