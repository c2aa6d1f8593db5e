import type { Maker } from '../kit';
import { clouds, planet, space, wonderland } from './beyond';
import { castleOutside, castleWall, ruins, temple } from './castles';
import { rooftops, street } from './city';
import { farm, motorway, road, village } from './country';
import { bridge, petrol, site, station } from './crossings';
import { desert, savannah, volcano } from './drylands';
import { battlefield, graveyard, mansion } from './estates';
import { corn, garden, park } from './gardens';
import { canyon, cave, cliff, mountains, snowfield } from './heights';
import { meadow, moor, tracks } from './moors';
import { alley, market, oldTown } from './old';
import { deck, depths, lighthouseRock, ocean } from './seas';
import { beach, harbour, lake, river } from './shores';
import { playground, stadium } from './sports';
import { steelBeam, underground, westernTown } from './times';
import { forest, jungle, pines, swamp } from './woods';

/** All places out of doors. */
// biome-ignore format: a line for each family
export const lands: readonly Maker[] = [
  forest, pines, jungle, swamp,
  garden, park, corn,
  beach, harbour, lake, river,
  deck, ocean, depths, lighthouseRock,
  mountains, snowfield, canyon, cliff, cave,
  desert, meadow, volcano, savannah, moor, tracks,
  road, motorway, farm, village,
  playground, stadium,
  mansion, graveyard, battlefield,
  castleOutside, castleWall, ruins, temple,
  oldTown, market, alley,
  street, rooftops, westernTown, underground, steelBeam,
  station, petrol, bridge, site,
  space, planet, clouds, wonderland,
];
