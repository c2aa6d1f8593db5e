import { angleAt, angleFor } from './angle';
import { isInRoom } from './grounds';
import { setOut } from './placing';
import type { Script } from './script';
import { worldAt } from './staging';
import { right } from './world';

/** Whoever and whatever is told, stands there, and never comes into the picture. */

const SAMPLES = 12;

export function unframedIn(told: Script, total = 5): string[] {
  const script = { ...told, isIndoors: isInRoom(told.setting) };
  const start = setOut(script, total);
  const angle = angleFor(script, start, 16 / 9, 0.85, total, 'drift', false);
  const seen = new Set<number>();
  for (let i = 0; i <= SAMPLES; i++) {
    const world = worldAt(script, start, (i / SAMPLES) * total, total, angle.half);
    const { x, zoom } = angleAt(angle, i / SAMPLES);
    for (const [id, { wide }] of script.roles.entries()) {
      const body = right(world, id);
      // Sizes are only known roughly before anybody is drawn.
      if (body.held !== undefined || (body.seen > 0.3 && Math.abs(body.x - x) < angle.half / zoom + 0.35 * wide))
        seen.add(id);
    }
  }
  // Of a train the wagon is enough in which somebody is.
  for (const [id, { aboard, name }] of script.roles.entries())
    if (aboard !== undefined || name === 'rainbow') seen.add(aboard ?? id);
  return script.roles.flatMap(({ told, isHidden, isTool, isCrowd, isBackdrop }, id) =>
    seen.has(id) || isHidden || isTool || isCrowd || isBackdrop ? [] : told.replace(/^an? /, ''),
  );
}
