import { between, eased, within } from '../../grips';
import type { Region } from '../script';
import { right, type World } from '../world';

/** These come down from the sky when they crash. */
export const AIRBORNE =
  /^(?:spaceship|rocket|ufo|satellite|airplane|biplane|helicopter|airship|airballoon|balloon|moonball)$/;

const HIT = 0.42;
/** What comes off, and what burns from then on: its tail. */
const TAIL: Region = [0, 0, 0.3, 0.44];
const REAR: Region = [0, 0.2, 0.46, 0.8];

/** It ploughs into the ground, or into the water, and stays there as it is then. */
export function wrecked(world: World, id: number, part: number) {
  const [body, { wide, high }] = [right(world, id), world.roles[id]!];
  const { side } = body;
  const down = within(part, 0, HIT);
  const after = within(part, HIT, 1);
  const isWet = world.ground === 'water';
  const isMoon = world.roles[id]!.name === 'moonball';
  const along = eased(within(after, 0, 0.45));
  const rest = body.x;
  body.x = rest - side * (between(2.6, 0.5, down ** 1.2) - 0.5 * along);
  body.y = between(2.3, 0, down ** 1.5) - (isWet ? 0.5 : 0.2) * high * within(after, 0, 0.2);
  body.turn += side * between(20, isWet ? 26 : 13, eased(within(after, 0, 0.3)));
  Object.assign(body, {
    smoke: isMoon ? 0 : isWet ? 0.3 * (1 - after) : down < 1 ? 0.5 : 1,
    under: after > 0 ? 0 : undefined,
    z: 1,
  });
  if (after <= 0) return;
  // It is thrown about by the ground.
  body.turn += 4 * Math.sin(after * 40) * (1 - along);
  const nose = body.x + side * 0.42 * wide;
  if (isWet) {
    world.effects.push({ kind: 'splash', x: nose, y: 0, size: 1.8, part: after });
    return;
  }
  Object.assign(body, { shed: { at: TAIL, part: within(after, 0.02, 0.3) }, aflame: REAR, flames: 0.7 * along });
  world.effects.push(
    { kind: 'dust', x: nose, y: 0, size: 2, part: Math.min(1, after * 1.2) },
    { kind: 'blast', x: nose, y: 0.3, size: 0.8, part: Math.min(1, after * 1.4) },
  );
}
