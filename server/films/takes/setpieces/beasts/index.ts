import { barroom } from './bar';
import { bathing } from './bathing';
import { birthday } from './birthday';
import { carrying } from './cradling';
import { dentist } from './dentist';
import { pestering } from './desk';
import { devouring } from './dining';
import { drinking } from './drinking';
import { driving } from './driving';
import { greeted } from './greeted';
import { alighting, hiding } from './hiding';
import { moonsong } from './howling';
import { lantern } from './lantern';
import { conferring, late } from './office';
import { cuddling, unmoved } from './pairs';
import { party } from './party';
import { discovering, portrait } from './portrait';
import { prowling } from './prowling';
import { quarrel } from './quarrel';
import { roaming } from './roaming';
import { shoving } from './shoving';
import { sliding } from './sliding';
import { storytime } from './storytime';
import { stretching } from './stretching';
import { surfing } from './surfing';
import { toppling } from './toppling';
import { weightless } from './weightless';
import { wheel } from './wheel';
import { yoga } from './yoga';

/** Animals, and whoever is wished for like them. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const beasts = {
  alighting,
  barroom,
  bathing,
  birthday,
  conferring,
  carrying,
  cuddling,
  dentist,
  devouring,
  discovering,
  drinking,
  driving,
  greeted,
  hiding,
  moonsong,
  lantern,
  late,
  party,
  pestering,
  portrait,
  prowling,
  quarrel,
  roaming,
  shoving,
  sliding,
  storytime,
  stretching,
  surfing,
  toppling,
  unmoved,
  weightless,
  wheel,
  yoga,
};
