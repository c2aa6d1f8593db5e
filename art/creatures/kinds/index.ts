/*
 * Merges the drawing groups of the neighbouring modules into one lookup by name, and finds the
 * head area for a creature's name. Both parts depend on order. In the lookup a later group
 * replaces an earlier one under the same key, and in the head search the animals are asked before
 * the birds.
 */
import { adventureItems } from './adventureItems';
import type { AnimalGait } from './anatomy';
import { animalDrawings, findHeadAreaOfAnimalKind } from './animalDrawings';
import { apes } from './apes';
import { birds, findBirdHeadArea } from './birds';
import { buildings } from './buildings';
import { cornerWalls } from './cornerWalls';
import { curiosityDrawings } from './curios';
import { food } from './food';
import { equipmentDrawings } from './gear';
import { glassCases } from './glassCases';
import { historicalObjects } from './historicalObjects';
import { hoard } from './hoard';
import { devices, furniture, householdItems, instruments } from './household';
import { insectsAndOtherAnimals } from './insectsAndOtherAnimals';
import { landmarks } from './landmarks';
import { largeBuildings } from './largeBuildings';
import { lights } from './lights';
import { clothingItems, otherThings } from './otherThings';
import { flowers, natureDrawings, trees } from './plants';
import { seaAnimals } from './seaAnimals';
import { sittingPets } from './sittingPets';
import { tools } from './tools';
import { vases } from './vases';
import { aircraft, boats, landVehicles } from './vehicles';
import { waterJetAndTallPlants } from './waterJetAndTallPlants';
import { worldFamousLandmarks } from './worldFamousLandmarks';

export const plants = { ...flowers, ...trees };
/**
 * A name found in two groups raises no error: the group spread last supplies the drawing. A key
 * added to vases would therefore hide the same key in animalDrawings.
 */
export const animalAndThingDrawings = {
  ...clothingItems,
  ...otherThings,
  ...animalDrawings,
  ...apes,
  ...birds,
  ...sittingPets,
  ...waterJetAndTallPlants,
  ...cornerWalls,
  ...insectsAndOtherAnimals,
  ...seaAnimals,
  ...landVehicles,
  ...boats,
  ...aircraft,
  ...food,
  ...plants,
  ...natureDrawings,
  ...furniture,
  ...devices,
  ...instruments,
  ...householdItems,
  ...buildings,
  ...landmarks,
  ...worldFamousLandmarks,
  ...largeBuildings,
  ...glassCases,
  ...adventureItems,
  ...historicalObjects,
  ...tools,
  ...hoard,
  ...curiosityDrawings,
  ...equipmentDrawings,
  ...vases,
  ...lights,
};

export function findHeadAreaOfCreatureKind(name: string, gait?: AnimalGait) {
  const skull = findHeadAreaOfAnimalKind(name, gait) ?? findBirdHeadArea(name, gait);
  // Copying keeps the finder's own object unchanged, and isSide comes last so that it wins over a
  // value already there. With no match in either finder the empty result is passed on, so callers
  // must check it.
  return skull && { ...skull, isSide: true };
}
