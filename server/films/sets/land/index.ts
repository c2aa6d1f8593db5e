import type { Maker } from '../kit';
import { battlefield, farm, graveyard, motorway, playground, road, stadium, village } from './country';
import { canyon, cave, cliff, desert, meadow, mountains, savannah, snowfield, volcano } from './heights';
import { beach, deck, depths, harbour, lake, lighthouseRock, ocean, river } from './waters';
import { corn, forest, garden, jungle, park, pines, swamp } from './woods';

/** All places out of doors. */
// biome-ignore format: a line for each family
export const lands: readonly Maker[] = [
  forest, pines, jungle, swamp, garden, park, corn,
  beach, deck, ocean, harbour, lake, river, depths, lighthouseRock,
  meadow, mountains, snowfield, desert, canyon, cliff, cave, volcano, savannah,
  road, motorway, farm, village, playground, stadium, graveyard, battlefield,
];
