import { apes, beastSkull, beasts, type Gait } from './beasts';
import { birdSkull, birds, creatures, swimmers } from './birds';
import { buildings } from './buildings';
import { cases } from './cases';
import { finds } from './finds';
import { food } from './food';
import { belongings, devices, furniture, instruments } from './household';
import { landmarks } from './landmarks';
import { manors } from './manors';
import { clothes, odds } from './odds';
import { flowers, nature, trees } from './plants';
import { relics } from './relics';
import { tools } from './tools';
import { boats, flyers, wheels } from './vehicles';

export const plants = { ...flowers, ...trees };
export const kinds = {
  ...clothes,
  ...odds,
  ...beasts,
  ...apes,
  ...birds,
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
  ...manors,
  ...cases,
  ...finds,
  ...relics,
  ...tools,
};
export type KindName = keyof typeof kinds;
export type { Gait };

export function skullOf(name: string, gait?: Gait) {
  const skull = beastSkull(name, gait) ?? birdSkull(name, gait);
  return skull && { ...skull, isSide: true };
}
