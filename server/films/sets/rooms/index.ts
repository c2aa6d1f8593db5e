/*
 * Gathers the themed lists of rooms into one array and offers each room as a Maker with names, an
 * hour and a make function. When make runs, meant may first swap the room for one that suits the
 * told text or the age, and build draws the result. The map made ties each Maker to its listed
 * room, so that furnishing can find it later.
 */
import type { Use } from '../furniture';
import type { Maker } from '../kit';
import type { Where } from '../set';
import { isOldIn, THEN } from './ages';
import { below } from './below';
import { build, type Room } from './build';
import { castles } from './castles';
import { corridors } from './corridors';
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
  ...corridors,
];
/**
 * Matches a whole name between the bars, so 'hall' alone does not match 'school hall'. Of two
 * rooms with the same name the earlier one wins; an unknown name gives undefined.
 */
const called = (name: string) => all.find(({ names }) => names.split('|').includes(name));
/** A knight is in no cocktail bar. */
const older = new Map(THEN.map(([now, then]) => [called(now), called(then)]));
/** A shop with clocks is a clockmaker's. */
const WARES: readonly (readonly [sold: RegExp, name: string])[] = [
  [/\b(?:clocks?|watches)\b/i, "clockmaker's"],
  [/\b(?:toys?|dolls?|teddy bears?|puppets?)\b/i, 'toy shop'],
  [/\b(?:antiques?|magic lamps?|curiosit(?:y|ies))\b/i, 'antique shop'],
  [/\b(?:flowers|bouquets?|roses|tulips)\b/i, 'flower shop'],
  [/\b(?:cakes?|bread|pastr(?:y|ies)|cupcakes?)\b/i, 'bakery'],
  [/\b(?:dress(?:es)?|suits?|shoes|hats)\b/i, 'clothes shop'],
  [/\bbooks\b/i, 'bookshop'],
];
const shop = called('shop');

/**
 * The plain shop goes by its wares and never reaches the look-up in older. A name that no room
 * bears leaves the room as it is.
 */
function meant(room: Room, where: Where): Room {
  const other =
    room === shop
      ? called(WARES.find(([sold]) => sold.test(where.told))?.[1] ?? 'shop')
      : older.has(room) && isOldIn(where)
        ? older.get(room)
        : room;
  return other ?? room;
}

const made = new Map<Maker, Room>(
  all.map(room => [{ names: room.names, hour: room.hour, make: where => build(meant(room, where), where) }, room]),
);

/** All places indoors. */
export const rooms: readonly Maker[] = [...made.keys()];

/**
 * Looks the Maker up by identity, so it has to be one of the objects in rooms; a copy finds
 * nothing.
 */
export const furnishing = (maker: Maker, where: Where, use: Use) => furnitureIn(made.get(maker), where, use);
