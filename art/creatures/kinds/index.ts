import type { Gait } from './anatomy';
import { apes } from './apes';
import { beastSkull, beasts } from './beasts';
import { birdSkull, birds } from './birds';
import { buildings } from './buildings';
import { cases } from './cases';
import { creatures } from './creatures';
import { curios } from './curios';
import { finds } from './finds';
import { food } from './food';
import { gear } from './gear';
import { hoard } from './hoard';
import { belongings, devices, furniture, instruments } from './household';
import { landmarks } from './landmarks';
import { lights } from './lights';
import { manors } from './manors';
import { morsels } from './morsels';
import { murals } from './murals';
import { clothes, odds } from './odds';
import { flowers, nature, trees } from './plants';
import { relics } from './relics';
import { sitters } from './sitters';
import { swimmers } from './swimmers';
import { tools } from './tools';
import { vases } from './vases';
import { boats, flyers, wheels } from './vehicles';
import { wonders } from './wonders';

export const plants = { ...flowers, ...trees };
export const kinds = {
  ...clothes,
  ...odds,
  ...beasts,
  ...apes,
  ...birds,
  ...sitters,
  ...morsels,
  ...murals,
  ...creatures,
  ...swimmers,
  ...wheels,
  ...boats,
  ...flyers,
  ...food,
  ...plants,
  ...nature,
  ...furniture,
  ...devices,
  ...instruments,
  ...belongings,
  ...buildings,
  ...landmarks,
  ...wonders,
  ...manors,
  ...cases,
  ...finds,
  ...relics,
  ...tools,
  ...hoard,
  ...curios,
  ...gear,
  ...vases,
  ...lights,
};

export function skullOf(name: string, gait?: Gait) {
  const skull = beastSkull(name, gait) ?? birdSkull(name, gait);
  return skull && { ...skull, isSide: true };
}
