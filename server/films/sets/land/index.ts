import type { Maker } from '../kit';
import { balcony, ledge, steelBeam } from './above';
import { forum, marblePool } from './ancient';
import { clouds, planet, space, wonderland } from './beyond';
import { blossoms } from './blossoms';
import { castleOutside, castleWall, ruins, temple } from './castles';
import { rooftops, street } from './city';
import { farm, motorway, road, village } from './country';
import { bridge, petrol, site, station } from './crossings';
import { driedLake } from './dried';
import { desert, savannah, volcano } from './drylands';
import { battlefield, graveyard, mansion } from './estates';
import { cathedral, fire } from './faith';
import { corn, garden, park } from './gardens';
import { canyon, cave, cliff, mountains, snowfield } from './heights';
import { meadow, moor, tracks } from './moors';
import { alley, market, oldTown } from './old';
import { desertCity, junkyard, oasis } from './sands';
import { deck, depths, lighthouseRock, ocean } from './seas';
import { beach, harbour, lake, river } from './shores';
import { playground, stadium } from './sports';
import { tiledRoof } from './tiles';
import { westernTown } from './times';
import { underground } from './underground';
import { forest, jungle, pines, swamp } from './woods';
import { wreckedCity } from './wrecked';

/** All places out of doors. */
// biome-ignore format: a line for each family
export const lands: readonly Maker[] = [
  forest, pines, jungle, swamp,
  garden, park, corn, blossoms,
  beach, harbour, lake, river, driedLake,
  deck, ocean, depths, lighthouseRock,
  mountains, snowfield, canyon, cliff, cave,
  desert, meadow, volcano, savannah, moor, tracks,
  forum, marblePool, wreckedCity,
  oasis, desertCity, junkyard,
  road, motorway, farm, village,
  playground, stadium,
  mansion, graveyard, battlefield, cathedral, fire,
  castleOutside, castleWall, ruins, temple,
  oldTown, market, alley,
  street, rooftops, tiledRoof, westernTown, underground, steelBeam, ledge, balcony,
  station, petrol, bridge, site,
  space, planet, clouds, wonderland,
];
