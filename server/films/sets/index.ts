import { makerFor } from './finding';
import { kitFor, type Maker, skylife } from './kit';
import { lands } from './land';
import { asTold } from './land/states';
import { rooms } from './rooms';
import { greened } from './rooms/overgrown';
import { stateOf } from './rooms/states';
import type { FilmSet, Hour, Where } from './set';

/** The place of a film. Whatever nobody has drawn goes by what it is, and without any place there are only colour and light. */
export function setFor(where: Where): FilmSet {
  const maker = makerFor(where);
  const { names, hour, make } = maker;
  const found = {
    ...where,
    hour: where.hour ?? hourOf(where, hour, names === 'nowhere'),
    place: where.place ?? names.split('|')[0],
  };
  const kit = kitFor(found);
  const set = make(found, kit);
  // Rooms know by themselves what has become of them.
  if (set.isIndoors) return lands.includes(maker) && stateOf(found) === 'overgrown' ? greened(set, found) : set;
  // No film stands still.
  const isCalm = !set.alive && set.ground !== 'air';
  return asTold(isCalm ? { ...set, alive: skylife(kit), aliveFar: 0.95 } : set, kit);
}

/** Nobody says when it is: it is when that fits, and not always the same. */
function hourOf({ told, company, seed }: Where, usual: Hour = 'dusk', isNowhere = false): Hour {
  const text = `${told} ${company.join(' ')}`;
  if (DARK.test(text)) return 'night';
  if (usual === 'night') return usual;
  if (isNowhere) return (['day', 'dawn', 'day', 'dusk'] as const)[seed % 4]!;
  const hours: readonly Hour[] = BRIGHT.test(text) ? ['day', 'day', 'dawn'] : [usual, 'day', 'dusk', 'day', 'dawn'];
  return hours[(seed * 7) % hours.length]!;
}
const DARK =
  /\b(?:ghosts?|haunted|vampires?|werewol(?:f|ves)|zombies?|burglars?|thie(?:f|ves)|fireflies|lantern|owls?|bats?|wol(?:f|ves)|nightmare|horror|spooky|campfire|bonfire|fireworks|stars?|moons?|city lights?|streetlamps?|neon|ufos?)\b/i;
const BRIGHT =
  /\b(?:pupp(?:y|ies)|kittens?|picnic|children|kids?|ducklings?|lambs?|butterfl(?:y|ies)|rabbits?|bunn(?:y|ies)|farmers?|chickens?|cows?|kites?|soldiers?|football\w*|summer|bicycle)\b/i;

export { makerFor } from './finding';
export const makers: readonly Maker[] = [...lands, ...rooms];
