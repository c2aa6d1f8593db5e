/*
 * Shows a tear running out of a painted eye while the camera goes in on it. isWeeping tells
 * whether the scene has both tear and portrait; weeping itself needs only the portrait among the
 * players and throws without it. lookedAt gives the first framing, which is then drawn nearer.
 */
import { disc, mix, place } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { EYE } from '../../things/portraits';
import { lookedAt } from './table';

const isPicture = ({ name }: Player) => name === 'portrait';
const isTear = ({ name }: Player) => name === 'drop';
/** Somebody painted, and a tear. */
export const isWeeping = ({ by, to, players }: Scene) => [...by, ...to].some(isTear) && players.some(isPicture);

/** Out of a painted eye, and it is wet. */
export function weeping(scene: Scene): Shown {
  const one = scene.players.find(isPicture)!;
  const run = scene.from(0.3, 0.95);
  const size = one.tall;
  const [x, y] = [one.wide * EYE.x * 1.05, -size * (EYE.y - 0.012)];
  // The power makes the drop hesitate and then run: at run = 0.5 it has gone only 0.38 of its way.
  const low = mix(y, -size * 0.2, run ** 1.4);
  // With high set to 1 the picture never counts as small, so lookedAt puts no table under it and
  // doesn't shift the camera.
  const shown = lookedAt(
    scene,
    { ...one, high: 1 },
    one.draw({ isAloft: true }) +
      (run > 0
        ? place(
            `<path d="M0 0V${(low - y).toFixed(1)}" stroke="#CFE8F4" stroke-width="${(size * 0.007).toFixed(2)}" stroke-linecap="round" opacity="0.75"/>`,
            { x, y },
          ) +
          disc(x, low, size * 0.012, '#EAF8FF', size * 0.018) +
          disc(x - size * 0.003, low - size * 0.004, size * 0.004, '#FFFFFF')
        : ''),
    { high: 1.05, wide: 1.3, fill: 0.94, push: 0 },
  );
  // The camera sets out before the tear and arrives while it still runs.
  const near = scene.from(0.1, 0.7);
  const view = shown.view!;
  return {
    ...shown,
    view: { ...view, x: x * near, y: mix(view.y, -size * 0.58, near), zoom: view.zoom * mix(1, 2.1, near) },
    isNear: true,
  };
}
