/*
 * Puts others into the boat by giving them the rower as their `pillion`: at most one idle person,
 * and the things that belong there. This is written into the roles of the cast itself, while the
 * doings come back as a new list. If nobody rows, nothing changes.
 */
import type { Cast } from './cast';
import type { Done } from './settling';

/** Whoever and whatever else is in the boat that somebody rows. */

const BOAT = /(?:boat|canoe)$/;
const SWIMS = /^(?:mermaid|merman|swimmer|diver|surfer)$/;

export function crewed(doings: readonly Done[], { roles }: Cast): readonly Done[] {
  const rower = roles.findIndex(({ name, mount }) => name === 'person' && BOAT.test(mount ?? ''));
  if (rower < 0) return doings;
  const isBoat = (id?: number) => id !== undefined && BOAT.test(roles[id]!.name) && Boolean(roles[id]!.isHidden);
  // Somebody who only looks around is still free to come along.
  const isBusy = (id: number) => doings.some(({ by, deed }) => by.includes(id) && deed !== 'look');
  const guest = roles.findIndex(
    ({ name, noun, on, mount, isCrowd, pillion }, id) =>
      id !== rower &&
      name === 'person' &&
      !mount &&
      !isCrowd &&
      pillion === undefined &&
      !SWIMS.test(noun) &&
      !isBusy(id) &&
      (on === undefined || isBoat(on)),
  );
  if (guest >= 0)
    Object.assign(roles[guest]!, { pillion: rower, on: undefined, beside: undefined, isSitting: undefined });
  // What is held stays in its hands. A lantern comes aboard from wherever it stood, other things
  // only from the hidden boat.
  for (const role of roles)
    if (
      role.heldBy === undefined &&
      role.name !== 'person' &&
      (isBoat(role.on) || /^(?:lantern|basket|box|suitcase)$/.test(role.name))
    )
      Object.assign(role, { pillion: rower, on: undefined, beside: undefined, isTool: undefined });
  // Asked only now, since the steps above decide who is aboard.
  const isFull = roles.some(({ pillion }) => pillion === rower);
  return doings.map(one => {
    if (!one.by.includes(rower)) return one;
    // "At the front of the boat" isn't where they are going.
    if (one.deed === 'approach' && isBoat(one.to?.[0])) return { ...one, deed: 'go', to: undefined };
    // The camera stays with all of them.
    return one.deed === 'go' && isFull ? { ...one, way: undefined } : one;
  });
}
