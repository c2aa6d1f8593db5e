import type { Maker } from '../kit';
import { clouds, planet, space, wonderland } from './beyond';
import { bridge, petrol, rooftops, site, station, street } from './city';
import { battlefield, farm, graveyard, mansion, motorway, playground, road, stadium, village } from './country';
import { canyon, cave, cliff, desert, meadow, mountains, savannah, snowfield, volcano } from './heights';
import { alley, castleOutside, castleWall, market, oldTown, ruins, temple } from './old';
import { beach, deck, depths, harbour, lake, lighthouseRock, ocean, river } from './waters';
import { corn, forest, garden, jungle, park, pines, swamp } from './woods';

/** All places out of doors. */
// biome-ignore format: a line for each family
export const lands: readonly Maker[] = [
  forest, pines, jungle, swamp, garden, park, corn,
  beach, deck, ocean, harbour, lake, river, depths, lighthouseRock,
  meadow, mountains, snowfield, desert, canyon, cliff, cave, volcano, savannah,
  road, motorway, farm, village, playground, stadium, graveyard, battlefield,
  mansion,
  castleOutside, castleWall, oldTown, market, ruins, temple, alley,
  street, rooftops, station, petrol, bridge, site,
  space, planet, clouds, wonderland,
];
