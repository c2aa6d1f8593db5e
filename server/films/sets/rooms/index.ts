import type { Use } from '../furniture';
import type { Maker } from '../kit';
import type { Where } from '../set';
import { below } from './below';
import { build, type Room } from './build';
import { castles } from './castles';
import { crafts } from './crafts';
import { furnitureIn } from './furnishing';
import { homes } from './homes';
import { inns } from './inns';
import { journeys } from './journeys';
import { learning } from './learning';
import { offices } from './offices';
import { resorts } from './resorts';
import { shops } from './shops';
import { stages } from './stages';
import { stations } from './stations';

const tables: Readonly<Record<string, Room>>[] = [
  homes,
  learning,
  stages,
  castles,
  inns,
  shops,
  offices,
  crafts,
  stations,
  journeys,
  below,
  resorts,
];

const made = new Map<Maker, Room>(
  tables
    .flatMap(table => Object.values(table))
    .map(room => [{ names: room.names, hour: room.hour, make: where => build(room, where) }, room]),
);

/** All places indoors. */
export const rooms: readonly Maker[] = [...made.keys()];

export const furnishing = (maker: Maker, where: Where, use: Use) => furnitureIn(made.get(maker), where, use);
