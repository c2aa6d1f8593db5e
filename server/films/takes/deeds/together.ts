import type { Deed } from '../../scenes/script';
import type { Staging } from '../stage';
import type { Deeds } from '.';
import { blows } from './blows';
import { carries } from './carrying';
import { crowds } from './crowds';
import { dances } from './dances';
import { embraces } from './embraces';
import { ends } from './felled';
import { fights } from './fights';
import { games } from './games';
import { gatherings } from './gatherings';
import { greetings } from './greetings';
import { pairs } from './pairs';
import { shots } from './shots';
import { tending } from './tending';

/** What people do with each other, and to each other. */
export const together: Deeds = {};

const all: readonly Deeds[] = [
  gatherings,
  embraces,
  carries,
  dances,
  pairs,
  tending,
  greetings,
  games,
  crowds,
  shots,
  blows,
  fights,
  ends,
];
for (const some of all)
  for (const [deed, stagings] of Object.entries(some) as [Deed, Staging[]][])
    together[deed] = [...(together[deed] ?? []), ...stagings];
