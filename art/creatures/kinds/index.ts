import { adventureItems } from './adventureItems';
import type { Gait } from './anatomy';
import { animalDrawings, findAnimalSkull } from './animalDrawings';
import { apes } from './apes';
import { birdSkull, birds } from './birds';
import { buildings } from './buildings';
import { cornerWalls } from './cornerWalls';
import { creatures } from './creatures';
import { curioDrawings } from './curios';
import { food } from './food';
import { gearDrawings } from './gear';
import { glassCases } from './glassCases';
import { historicalObjects } from './historicalObjects';
import { hoard } from './hoard';
import { devices, furniture, householdItems, instruments } from './household';
import { landmarks } from './landmarks';
import { largeBuildings } from './largeBuildings';
import { lights } from './lights';
import { clothingItems, otherThings } from './otherThings';
import { flowers, natureDrawings, trees } from './plants';
import { seaAnimals } from './seaAnimals';
import { sittingPets } from './sittingPets';
import { smallExtras } from './smallExtras';
import { tools } from './tools';
import { vases } from './vases';
import { aircraft, boats, landVehicles } from './vehicles';
import { worldSights } from './worldSights';

export const plants = { ...flowers, ...trees };
export const animalAndThingDrawings = {
  ...clothingItems,
  ...otherThings,
  ...animalDrawings,
  ...apes,
  ...birds,
  ...sittingPets,
  ...smallExtras,
  ...cornerWalls,
  ...creatures,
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
  ...worldSights,
  ...largeBuildings,
  ...glassCases,
  ...adventureItems,
  ...historicalObjects,
  ...tools,
  ...hoard,
  ...curioDrawings,
  ...gearDrawings,
  ...vases,
  ...lights,
};

export function findCreatureSkull(name: string, gait?: Gait) {
  const skull = findAnimalSkull(name, gait) ?? birdSkull(name, gait);
  return skull && { ...skull, isSide: true };
}
