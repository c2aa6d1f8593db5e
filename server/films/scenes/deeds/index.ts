import type { Deed } from '../script';
import type { Play } from '../world';
import { advancing } from './advancing';
import { battling } from './battling';
import { behaving } from './behaving';
import { catching } from './catching';
import { changing } from './changing';
import { climbing } from './climbing';
import { embracing } from './embracing';
import { facing } from './facing';
import { falling } from './falling';
import { flying } from './flying';
import { going } from './going';
import { handling } from './handling';
import { hanging } from './hanging';
import { hoisting } from './hoisting';
import { kicking } from './kicking';
import { meeting } from './meeting';
import { pairing } from './pairing';
import { passing } from './passing';
import { playing } from './playing';
import { riding } from './riding';
import { sheltering } from './sheltering';
import { skidding } from './skidding';
import { striking } from './striking';
import { stuck } from './stuck';
import { swooping } from './swooping';
import { tugging } from './tugging';
import { upheaving } from './upheaving';
import { wearing } from './wearing';
import { windowing } from './windowing';
import { writing } from './writing';

/** Each deed changes the stage: "part" says how much of it has been done, and after 1 it stays done. */
export const plays: Partial<Record<Deed, Play>> = {
  ...going,
  ...falling,
  ...climbing,
  ...flying,
  ...handling,
  ...hoisting,
  ...hanging,
  ...wearing,
  ...riding,
  ...sheltering,
  ...changing,
  ...meeting,
  ...striking,
  ...embracing,
  ...pairing,
  ...facing,
  ...kicking,
  ...behaving,
  ...battling,
  ...playing,
  ...passing,
  ...stuck,
  ...swooping,
  ...catching,
  ...tugging,
  ...writing,
  ...skidding,
  ...upheaving,
  ...advancing,
  ...windowing,
};
