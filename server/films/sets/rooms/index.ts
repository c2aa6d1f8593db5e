import type { Use } from '../furniture';
import type { Maker } from '../kit';
import type { Where } from '../set';
import { isOldIn, THEN } from './ages';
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

const all: readonly Room[] = [
  ...homes,
  ...learning,
  ...stages,
  ...castles,
  ...inns,
  ...shops,
  ...offices,
  ...crafts,
  ...stations,
  ...journeys,
  ...below,
  ...resorts,
];
const called = (name: string) => all.find(({ names }) => names.split('|').includes(name));
/** A knight is in no cocktail bar. */
const older = new Map(THEN.map(([now, then]) => [called(now), called(then)]));
const asThen = (room: Room, where: Where) => (older.has(room) && isOldIn(where) && older.get(room)) || room;

const made = new Map<Maker, Room>(
  all.map(room => [{ names: room.names, hour: room.hour, make: where => build(asThen(room, where), where) }, room]),
);

/** All places indoors. */
export const rooms: readonly Maker[] = [...made.keys()];

export const furnishing = (maker: Maker, where: Where, use: Use) => furnitureIn(made.get(maker), where, use);
