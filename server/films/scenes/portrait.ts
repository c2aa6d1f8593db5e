import { isAlive } from '../doers';
import { between, eased } from '../grips';
import type { Angle, Look } from './angle';
import type { Script } from './script';
import { worldAt } from './staging';
import { type Body, isPerson } from './world';

/** A camera that comes near until there is nothing but a face. */

/** How tall somebody is in a close-up, in pictures: head and shoulders are seen. */
export const PORTRAIT = 1.6;
/** In the end there is nothing but a face; a close-up that was asked for has never more than that. */
const [FACE, NEAR, NEAREST] = [2.5, 2.1, 3];

/** Where a head ends, by parts of somebody's height: above it there is room for hats. */
export const CROWN = 0.88;

/** Nobody has anything in their hands that would have to be seen, too. */
export const isOfFaces = ({ beats, roles }: Script) =>
  roles.filter(({ isHidden, isScenery }) => !isHidden && !isScenery).every(({ name }) => isAlive(name)) &&
  beats.every(({ deed, what }) => what === undefined && /^(?:feel|look|speak|wake|turn|glow|howl)$/.test(deed));

/** `near` is how much of the way it has come before the film begins. */
export function ontoFace(angle: Angle, script: Script, start: readonly Body[], total: number, near = 0): Angle {
  const { path, unit, base, from, half } = angle;
  const isSomebody = (id: number | undefined) => id !== undefined && isAlive(script.roles[id]!.name);
  const last = script.beats.findLast(({ by }) => isSomebody(by[0]))?.by[0];
  const id = last ?? script.roles.findIndex(({ name }) => isAlive(name));
  if (id < 0 || script.isLoop) return angle;
  const { high } = script.roles[id]!;
  // Heads of animals are larger.
  const isHuman = isPerson(script.roles[id]!);
  const size = !isHuman ? PORTRAIT : script.isClose ? NEAREST : near ? NEAR : FACE;
  const nearest = Math.max(1.6, size / high / unit);
  return {
    ...angle,
    path: path.map((look, i): Look => {
      const way = near + (1 - near) * eased(i / (path.length - 1));
      const body = worldAt(script, start, (i / (path.length - 1)) * total, total, half).bodies[id]!;
      const y = body.y;
      // The heads of animals are before them.
      const x = body.x + (isHuman || !script.isClose ? 0 : 0.34 * body.side * script.roles[id]!.wide);
      const zoom = between(1, nearest, way ** 1.3);
      const top = base - (y + CROWN * high - look.y) * unit;
      const row = between(0.5, top + (script.isClose ? 0.3 : 0.4) / zoom, way);
      const aside = script.isIndoors ? half * (1 - 1 / zoom) : Number.POSITIVE_INFINITY;
      return {
        x: Math.min(from + aside, Math.max(from - aside, between(look.x, x, Math.min(1, 1.4 * way)))),
        y: look.y,
        zoom,
        row: Math.min(1 - 0.5 / zoom, Math.max(0.5 / zoom, row)),
      };
    }),
  };
}
