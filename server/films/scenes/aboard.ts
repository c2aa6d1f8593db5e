import type { Cast } from './cast';
import type { Done } from './settling';
import { right, type World } from './world';

/** Whoever is in a train is seen at its window, and goes where it goes. */

/** Its wagons follow the engine: where the windows of the first are from its front, and how high their sills. */
const [FIRST, NEXT, SILL] = [0.84, 0.44, 0.64];
/** As small as a head is in such a window. */
const SIZE = 0.72;
/** Nobody does this at a window. */
const ELSEWHERE =
  /^(?:go|exit|leave|hop|fall|enter|climb|approach|arrive|alight|board|emerge|chase|fight|soar|mount|push|take)$/;

/** Those who get out, or walk about in it, are not at a window; for whoever is, the train is on its way. */
export function settledAboard(told: readonly Done[], { roles }: Pick<Cast, 'roles'>, isWaiting: boolean): Done[] {
  // "In the window of the train a woman has her hand on the glass"
  const pane = roles.findIndex(({ noun, told: called }) => noun === 'window' && /\btrain\b/.test(called));
  const own = roles.findIndex(({ name }) => name === 'train');
  if (pane >= 0 && own >= 0) {
    roles[pane]!.isHidden = true;
    for (const role of roles)
      if (role.name === 'person' && (role.beside === pane || role.on === own)) role.aboard = own;
  }
  for (const [id, role] of roles.entries())
    if (role.aboard !== undefined && told.some(({ deed, by }) => by.includes(id) && ELSEWHERE.test(deed)))
      role.aboard = undefined;
  const passengers = roles.flatMap(({ aboard }, id) => (aboard === undefined ? [] : id));
  const train = roles[passengers[0] ?? -1]?.aboard;
  if (train === undefined) return [...told];
  // Whoever sits there is as high as the window.
  const free = { mount: undefined, on: undefined, beside: undefined, isSitting: undefined };
  for (const id of passengers) Object.assign(roles[id]!, free);
  Object.assign(roles[train]!, { isHidden: undefined, isScenery: undefined });
  const isOff = ({ deed, by }: Done) => by.includes(train) && /^(?:leave|go|soar)$/.test(deed);
  // Nobody runs along beside one that stands.
  const isRunning = (one: Done) => one.deed === 'go' && one.isFast === true && !one.by.includes(train);
  for (const one of told) if (isRunning(one)) one.way = undefined;
  if (isWaiting && !told.some(isOff) && !told.some(isRunning)) return [...told];
  // Whoever runs beside it is as fast at first.
  const isFast = told.some(one => one.isFast && !one.by.includes(train));
  const way: Done = { deed: 'go', by: [train], told: told.find(isOff)?.told, isFast };
  const idle = passengers.filter(id => !told.some(({ by }) => by.includes(id)));
  const waving: Done[] = idle.length && isFast ? [{ deed: 'pose', pose: 'wave', by: idle }] : [];
  return [way, ...[...waving, ...told.filter(one => !isOff(one))].map(one => ({ ...one, isMeanwhile: true }))];
}

export function atWindows(world: World) {
  const seats = new Map<number, number>();
  for (const [id, { aboard, high }] of world.roles.entries()) {
    if (aboard === undefined) continue;
    const nth = seats.get(aboard) ?? 0;
    seats.set(aboard, nth + 1);
    const [train, body] = [right(world, aboard), right(world, id)];
    const behind = world.roles[aboard]!.wide / 2 + FIRST + NEXT * nth;
    const size = SIZE / Math.max(1, high);
    Object.assign(body, {
      x: train.x - train.side * behind,
      y: SILL - 0.5 * high * size,
      z: train.z + 0.05 + 0.01 * nth,
      under: SILL + 0.02,
      wide: size,
      high: size,
      side: -train.side,
      seen: train.seen,
      isGone: train.isGone,
    });
  }
}
