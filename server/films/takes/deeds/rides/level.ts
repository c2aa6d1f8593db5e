/*
 * Draws up to five flyers in a row, level or hovering, against clouds or stars. The distance
 * passed comes from time and pace and moves the background, while the flyers themselves just drift
 * and bob a little. `framed` proposes a view from their extent, which is then adjusted when they
 * fly over something that must stay recognisable. In space a planet may be added behind them.
 */
import { framed, inRow } from '../../framing';
import { disc, fill, line, mix, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clouds, starlines } from '../../ways';
import { isHasty } from '../moving';
import { air } from './air';
import { isInSpace } from './kinds';

/** What flies level: through clouds or stars, or over what one is told of. */

const bodies = /^(?:planet|earth|moon|sun|star|galaxy)$/;

export function flying(scene: Scene): Shown {
  const { by, time, seconds, players, beat } = scene;
  const now = time * seconds;
  const inSpace = isInSpace(scene);
  // Hovering wins over haste: `passed` is then 0 whatever `isFast` says.
  const isStill = beat.deed === 'hover' || /\b(?:hover|hang)s?\b/.test(beat.told ?? '');
  const isFast = isHasty(scene) || /\b(?:hyperspace|warp|jump)/.test(beat.told ?? '');
  const passed = isStill ? 0 : now * (isFast ? 900 : 300);
  const { spots, left, right, high } = inRow(by.slice(0, 5), 0.24);
  const size = Math.max(right - left, high * 1.4);
  // Of what they fly over one still sees what it is.
  const isOver = !inSpace && /\b(?:over|above)\b/.test(beat.told ?? '');
  // Small flyers over land are enlarged: 100 high gives 2.3, and from 230 up they keep their size.
  const grown = isOver ? Math.max(1, 230 / high) : 1;
  const y = isOver ? Math.min(-430, -high * 1.1) : -high * 1.1;
  const way = isStill ? 0 : mix(-size * 0.16, size * 0.16, time);
  const near = framed(scene, {
    left: left * 1.15,
    right: right * 1.15,
    high: high * 2,
    fill: inSpace ? 0.62 : 0.74,
    push: 0.05,
  });
  // Over land the zoom stays between 0.86 and 1, however many flyers there are.
  const zoom = isOver ? Math.max(0.86, Math.min(near.zoom, 1)) : near.zoom;
  // Where many are there they are smaller, and the land isn't.
  const fit = isOver ? grown * Math.min(1, near.zoom / zoom) : 1;
  const view = { ...near, zoom };
  // With more than one, odd places move up and even ones down, so neighbours are staggered; `i`
  // also shifts the bobbing.
  const drawing = spots
    .map(({ one, x }, i) =>
      one.draw({
        x: x * fit + way * Math.min(1, isOver ? 0.4 * fit : 1),
        scale: fit,
        y:
          y +
          high * 0.5 +
          (i % 2 ? -1 : 1) * (spots.length > 1 ? high * fit * 0.34 : 0) +
          high * 0.05 * Math.sin(now * 1.7 + i),
        isAloft: true,
        turn: isStill || inSpace ? 0 : -3 + 1.5 * Math.sin(now * 1.3 + i),
        as: { phase: (now * 2) % 1 },
      }),
    )
    .join('');
  // A planet that is itself flying must not appear again as the backdrop.
  const world = players.find(one => bodies.test(one.name) && !by.includes(one));
  const told = /\b(gas giant|planet|moon|earth|world)\b/.test(`${beat.told}`);
  // The view takes the flyers' own `y`, so the picture stays on them at any height.
  return {
    drawing:
      air(
        zoom,
        (inSpace ? starlines(passed, isFast ? 1 : 0.05) : '') +
          (inSpace && (world || told) ? giant(world, now) : '') +
          (inSpace || isStill ? '' : clouds(passed, scene.isNight ? '#8A94B4' : '#F6ECE0')),
        y,
      ) + drawing,
    passed: inSpace ? 0 : passed * 0.3,
    view: { ...view, y },
    isAlone: true,
  };
}

/** A world that fills half of the sky, in the light of a far sun. */
const giant = (world: Player | undefined, now: number) => {
  // Without a player for the world, as when it is merely told of, a default colour serves. Bands
  // and shadow are clipped to the same circle of radius 560; the shadow is that disc moved right
  // and down, which leaves the upper left lit.
  const colour = world?.thing?.colour ?? '#C8845A';
  const x = 330 - now * 8;
  return (
    shine(x, 140, 900, colour, 0.35) +
    disc(x, 140, 560, colour) +
    times(6, i =>
      fill(
        `M${x - 560} ${-140 + i * 110}Q${x} ${-100 + i * 116} ${x + 560} ${-150 + i * 110}v${26 + (i % 3) * 16}Q${x} ${-60 + i * 116} ${x - 560} ${-112 + i * 110}Z`,
        '#FFF0D8',
        { opacity: 0.13, clip: `M${x - 560} 140a560 560 0 1 0 1120 0a560 560 0 1 0 -1120 0Z` },
      ),
    ) +
    disc(x + 210, 230, 560, '#0A0A22', undefined, {
      opacity: 0.5,
      clip: `M${x - 560} 140a560 560 0 1 0 1120 0a560 560 0 1 0 -1120 0Z`,
    }) +
    line(`M${x - 860} 250Q${x - 100} 420 ${x + 860} 20`, '#E8D0B0', 22, { opacity: 0.6 })
  );
};
