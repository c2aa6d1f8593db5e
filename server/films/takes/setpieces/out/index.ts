import { table } from '../../../../../kit/table';
import type { Setpiece } from '../kit';
import { bagging, knockout } from './bags';
import { bearing } from './bearing';
import { flipping } from './boards';
import { campfire } from './camp';
import { breaking, carding } from './fields';
import { hooping } from './hoops';
import { gliding } from './ice';
import { cliffing, gapping } from './leaps';
import { launching, puddling } from './learning';
import { elevating } from './lifts';
import { muraling } from './murals';
import { flaking, following, marching } from './parades';
import { cornering } from './ring';
import { rolling } from './rolling';
import { ledging } from './roofs';
import { busking, singing } from './shows';
import { sledding } from './slopes';
import { clearing, fetching, summiting } from './summits';
import { sundown } from './sundown';
import { swimming } from './swims';
import { tenting } from './tents';
import { coasting } from './thrills';
import { vaulting } from './vaulting';
import { wipeout } from './waves';
import { wheeling } from './wheel';
import { windowseat } from './windows';
import { wobbling } from './wobbling';

/** What people do in the street, at sports, in the snow and at the fair: by the name that `director/setpieces` knows it by. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const outside: Readonly<Record<string, Setpiece>> = table({
  bagging,
  bearing,
  breaking,
  busking,
  carding,
  campfire,
  clearing,
  cliffing,
  coasting,
  cornering,
  elevating,
  fetching,
  flipping,
  following,
  gapping,
  gliding,
  hooping,
  knockout,
  launching,
  ledging,
  marching,
  muraling,
  puddling,
  rolling,
  singing,
  sledding,
  summiting,
  sundown,
  swimming,
  flaking,
  tenting,
  vaulting,
  wheeling,
  windowseat,
  wipeout,
  wobbling,
});
