import { disc, line, many, type Point, times } from '../../kit';
import type { Player } from '../../stage';
import { sat } from '../beasts/sitter';
import { loveHeart, seenAs } from '../kit';

/** When two blades meet, and what flies from there. */

/** A blow takes so much of the film. */
const BLOW = 0.17;

/** How far a blade is drawn back, and whether it has just met the other one. */
export function blowAt(time: number) {
  const nth = Math.floor(time / BLOW);
  const own = time / BLOW - nth;
  return {
    nth,
    back: own < 0.5 ? Math.sin(Math.PI * own) : Math.max(0, 1 - (own - 0.5) / 0.12),
    meets: own > 0.6 ? 1 - (own - 0.6) / 0.3 : 0,
  };
}

export const sparks = (meet: Point, clash: number, nth: number, isFood: boolean) =>
  many(clash > 0 ? 16 : 0, nth + 3, ({ between }) => {
    const [a, far] = [between(0, 6.28), (1 - clash) * between(90, 260)];
    const [x, y] = [meet[0] + Math.cos(a) * far, meet[1] + Math.sin(a) * far + 140 * (1 - clash) ** 2];
    return isFood
      ? disc(x, y, between(5, 13), '#E8B86A', undefined, { opacity: clash })
      : line(`M${x} ${y}l${Math.cos(a) * 26} ${Math.sin(a) * 26}`, '#FFE08A', 7, { opacity: clash });
  });

/** It comes between them, and sits down; and nobody thinks of anything else. */
export function petted(
  pet: Player,
  { x, y, tall, now, comes, later }: { x: number; y: number; tall: number; now: number; comes: number; later: number },
) {
  const sits =
    comes >= 1
      ? sat(pet, { x: 0, y, high: tall * 0.4, clock: now, face: 'love', nod: 4 * Math.sin(now * 5) })
      : undefined;
  const drawn =
    sits ??
    pet.draw({
      x: x * (1 - comes),
      y,
      scale: seenAs(pet, tall * 0.3, tall * 0.42),
      flip: true,
      as: comes < 1 ? { gait: 'walk', phase: (now * 1.6) % 1 } : { gait: 'sit' },
    });
  const hearts = times(5, i => {
    const own = (now * 0.5 + i / 5) % 1;
    return later > 0.5
      ? loveHeart(own, { x: (i - 2) * 46 + 20 * Math.sin(now * 2 + i), y: y - tall * 0.48 - 260 * own, scale: 1.5 })
      : '';
  });
  return drawn + hearts;
}
