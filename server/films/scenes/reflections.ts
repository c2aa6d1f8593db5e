import type { Angle, Look } from './angle';
import type { Cast } from './cast';
import { propFor } from './props';
import type { Role, Script } from './script';
import type { Done } from './settling';
import { type Body, isPerson, right, type World } from './world';

/** Whoever stands before a mirror is seen twice, and in there they may do something else. */

/** These see nobody there. */
const UNREFLECTED = /^(?:vampire|ghost|vampiress)$/;
const GAZING = /^(?:look|pose|work|feel|speak|stay|doff|don|turn|perform|eat|wield)$/;
/** Whoever does this is no longer where mirrors show them. */
const OUT = /^(?:exit|emerge|arrive|leave|go|approach|advance|chase|climb|hug|fight|strike)$/;
/** What a mirror shows is a little farther away. */
const SIZE = 0.94;
/** Its glass, by parts of the whole, and how high it hangs. */
const GLASS = { left: 0.08, top: 0.055, right: 0.92, low: 0.945 };
export const HUNG = 0.48;

export const reflected = (role: Role, owner: number): Role => ({
  ...role,
  noun: 'reflection',
  reflects: owner,
  before: role.before ?? owner,
  on: undefined,
  beside: undefined,
  behind: undefined,
  heldBy: undefined,
  isSitting: undefined,
  isTurned: undefined,
});

/** Sets up a mirror as large as whoever stands before it, with all whom it shows. */
export function beforeMirror(done: readonly Done[], cast: Cast): Done[] {
  const { roles, add } = cast;
  const isOwn = roles.some(
    ({ reflects, inGlass, isUnreflected }) => reflects !== undefined || inGlass !== undefined || isUnreflected,
  );
  const known = roles.findIndex(({ name, heldBy }) => /^(?:mirror|nightwindow)$/.test(name) && heldBy === undefined);
  const isPane = known >= 0 && roles[known]!.name === 'nightwindow';
  // "Looks at herself in the mirror": at that.
  const isBefore = ({ deed, by, to = [], told = '' }: Done) =>
    GAZING.test(deed) &&
    (to[0] === known || (/\bmirror\b/.test(told) && to.every(id => by.includes(id) || !isPerson(roles[id]!))));
  const areAt = (id: number) =>
    isPerson(roles[id]!) &&
    roles[id]!.reflects === undefined &&
    roles[id]!.inGlass === undefined &&
    !roles[id]!.isCrowd &&
    (roles[id]!.beside === known || done.some(one => one.by.includes(id) && isBefore(one)));
  const gazers = known < 0 || isPane ? [] : roles.flatMap((_, id) => (areAt(id) ? id : []));
  if (!isOwn && !gazers.length) return [...done];
  const [mirror] = known < 0 ? add({ told: 'a wallmirror', noun: 'mirror' }, 1).roles : [known];
  if (mirror === undefined) return [...done];
  if (!isPane) Object.assign(roles[mirror]!, { told: 'a wallmirror', scale: undefined, ...propFor('wallmirror') });
  const before = new Set([...gazers, ...roles.flatMap(({ reflects }) => reflects ?? [])]);
  // Nobody looks into it who is only beside whoever does.
  if (!before.size && !isPane) {
    const first = roles.findIndex(role => isPerson(role) && role.inGlass === undefined && !role.isUnreflected);
    if (first >= 0) before.add(first);
  }
  for (const id of before) {
    const role = roles[id]!;
    Object.assign(role, { mirror, beside: undefined, isSitting: undefined, on: undefined });
    if (isPane || role.isUnreflected || UNREFLECTED.test(role.noun)) continue;
    if (!roles.some(({ reflects }) => reflects === id)) roles.push(reflected(role, id));
  }
  for (const role of roles)
    if (role.reflects !== undefined || role.inGlass !== undefined || role.isUnreflected)
      Object.assign(role, { mirror, isAsleep: undefined });
  const outside = isPane ? roles.flatMap(({ inGlass }, id) => (inGlass === undefined ? [] : id)) : [];
  for (const role of isPane ? roles : [])
    if (role.beside === known && isPerson(role))
      Object.assign(role, { mirror: known, beside: undefined, on: undefined, isSitting: undefined });
  // They stand there already, and it is they who vanish, and not the window.
  return done.map(one =>
    one.by[0] === mirror && outside.length
      ? { ...one, by: outside }
      : GAZING.test(one.deed) && (one.to?.[0] === mirror || one.by.includes(one.to?.[0] ?? -1))
        ? { ...one, to: undefined }
        : one,
  );
}

/** Everybody before a mirror, and whom it shows, each in their place. */
export function atMirrors(world: World, { beats }: Pick<Script, 'beats'>, part: number) {
  const isOut = (id: number) => beats.some(({ deed, by, from }) => by.includes(id) && OUT.test(deed) && part > from);
  let nth = 0;
  for (const [id, { mirror, reflects, inGlass, isUnreflected }] of world.roles.entries()) {
    if (mirror === undefined) continue;
    const [glass, body] = [right(world, mirror), right(world, id)];
    if (inGlass !== undefined) {
      // Out there they stand right behind the pane, and in a mirror behind whoever looks into it.
      const [x, y, side, size] =
        world.roles[mirror]!.name === 'nightwindow' ? [0, 0.06, -1 as const, 0.96] : [-0.14, 0.17, 1 as const, 0.8];
      Object.assign(body, { x: glass.x + x, y, z: glass.z + 0.05, side, wide: size, high: size, glass: mirror });
      if (body.look.pose === 'lie') body.look = { pose: 'stand', feel: 'calm' };
      continue;
    }
    if (isOut(id)) continue;
    if (reflects === undefined && isUnreflected && nth) {
      Object.assign(body, { x: glass.x - 0.92, z: 0.5, side: 1 });
      continue;
    }
    if (reflects === undefined) {
      Object.assign(body, { x: glass.x - 0.52 - 0.42 * nth++, z: 1, side: 1 });
      body.look = { ...body.look, turn: 'side' };
      continue;
    }
    const owner = right(world, reflects);
    Object.assign(body, {
      x: glass.x + 0.08 + 0.12 * Math.max(0, nth - 1),
      y: 0.04 + owner.y,
      z: glass.z + 0.1,
      side: -1,
      wide: SIZE,
      high: SIZE,
      glass: mirror,
    });
    // As long as it does nothing else it does the same.
    if (beats.some(({ by, from }) => by.includes(id) && part >= from)) {
      // It has to be seen in so small a face.
      if (body.look.feel === 'smile') body.look = { ...body.look, feel: 'grin' };
      continue;
    }
    const { turn: _, ...look } = owner.look;
    Object.assign(body, { look: { ...look }, pace: owner.pace, turn: -owner.turn });
  }
}

/** Where the glass of a mirror is, in pixels. */
export function glassOf(
  { wide, high }: Pick<Role, 'wide' | 'high'>,
  { x, y }: { x: number; y: number },
  unit: number,
): { left: number; top: number; right: number; low: number } {
  const [left, top] = [x - (wide / 2) * unit, y - high * unit];
  return {
    left: left + GLASS.left * wide * unit,
    right: left + GLASS.right * wide * unit,
    top: top + GLASS.top * high * unit,
    low: top + GLASS.low * high * unit,
  };
}

/** As much of them as is seen in it, and whoever stands before it. */
export function ontoMirror(angle: Angle, { roles }: Script, start: readonly Body[], ratio: number): Angle | undefined {
  const mirror = roles.find(one => one.mirror !== undefined)?.mirror;
  if (mirror === undefined) return undefined;
  const { x } = start[mirror]!;
  const left = x - (roles.some(({ isUnreflected }) => isUnreflected) ? 1.16 : 0.8);
  const right = x + 0.46;
  const [low, high] = [0.47, 1.2];
  const zoom = Math.min(ratio / (right - left) / angle.unit, 1 / (high - low) / angle.unit);
  const path = angle.path.map((look, i): Look => {
    // Slowly nearer.
    const own = Math.max(1, zoom * (0.88 + (0.12 * i) / angle.path.length));
    const row = angle.base - ((low + high) / 2) * angle.unit;
    return { ...look, zoom: own, x: (left + right) / 2, row: Math.min(1 - 0.5 / own, Math.max(0.5 / own, row)) };
  });
  return { ...angle, path };
}
