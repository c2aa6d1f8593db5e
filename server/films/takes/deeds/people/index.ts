import type { Deed } from '../../../scenes/script';
import type { Staging } from '../../stage';
import type { Deeds } from '..';
import { blades } from './blades';
import { hats } from './hats';
import { seats } from './sitting';
import { standings } from './standing';
import { turns } from './turning';
import { wraps } from './wraps';

/** What people do with their bodies, hands and faces, seen from as near as one has to be to understand it. */
export const people: Deeds = {};

const all: readonly Deeds[] = [hats, wraps, blades, turns, seats, standings];
for (const some of all)
  for (const [deed, stagings] of Object.entries(some) as [Deed, Staging[]][])
    people[deed] = [...(people[deed] ?? []), ...stagings];
