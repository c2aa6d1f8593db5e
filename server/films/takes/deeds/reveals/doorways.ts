/*
 * Stages three thresholds. In the first a door already stands open, with somebody in it or nobody;
 * in the second two leaves part and a person walks through; in the third a face nears a window
 * from the dark or the daylight. They share no state, and each sizes its opening first, then fits
 * the figure, then lays frame and door over it.
 */
import { shade } from '../../../../../art/lib/colour';
import { box } from '../../../../../art/lib/path';
import { cut, disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** What is behind a door: somebody whom nobody has expected, nobody at all, or another world. */

/** It stands open, light falls on the floor, and whoever has knocked is there; or nobody is. */
export function doorway(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const now = time * seconds;
  const found: Player | undefined = by[0];
  const [wide, high] = [300, 640];
  const swing = 0.16 + 0.05 * Math.sin(now * 1.3) * (1 - from(0.3, 1));
  // The leaf sways a little around 0.16 of the door's width, and the swaying dies away towards the
  // end of the scene.
  const edge = wide * swing;
  // Whoever is small is looked down at.
  const size = found ? Math.min(1.6, (high * 0.84) / found.tall, (wide * 1.25) / found.wide) : 1;
  // A thing 50 high and 50 wide would be 80 high at the cap of 1.6, under the limit of 170, so it
  // is scaled by 4.2 to 210. That is still under 330, so the view also sinks and closes in on it.
  const scale = found && found.tall * size < 170 ? Math.min((wide * 0.95) / found.wide, 210 / found.tall) : size;
  const low = found && found.tall * scale < 330 ? from(0.2, 0.6) : 0;
  // With nobody found, the figure is an empty piece and the light and the leaves remain. The
  // leaves wrap around between -300 and 300, but the opening cuts them at 150 on either side, so
  // nobody sees them jump.
  return {
    drawing:
      rect(-wide / 2 - 26, -high - 26, wide + 52, high + 26, '#3E2C3A', 4) +
      rect(-wide / 2, -high, wide, high, '#0E1424') +
      cut(
        box(-wide / 2, -high, wide, high),
        `${
          shine(20, -high * 0.55, 360, '#8FB4E8', 0.55) +
          many(6, 3, ({ between }) => {
            const x = ((between(-300, 300) + now * 60 + 300) % 600) - 300;
            return fill(`M${x} ${-between(40, high)}q9 -9 18 0q-9 9 -18 0Z`, '#C88A4A');
          })
        }`,
      ) +
      fill(`M${-wide / 2} 0H${wide / 2}L${wide * 1.1} 190H${-wide * 0.3}Z`, '#A8C4F0', { opacity: 0.28 }) +
      (found?.draw({
        x: 10,
        y: 14,
        scale,
        as: { phase: 0 },
        ...(found.isPerson && { pose: { face: scene.mood ?? 'calm', gaze: 0.1 } }),
      }) ?? '') +
      fill(`M${-wide / 2} ${-high}L${-wide / 2 - edge * 2} ${-high - 40}V34L${-wide / 2} 0Z`, '#6A4458') +
      disc(-wide / 2 - edge * 1.7, -high * 0.46, 9, '#E0B04A'),
    view: { x: 0, y: mix(-330, -130, low), zoom: mix(1.05, 1.5, time) * mix(1, 1.5, low), isExact: true },
    isAlone: true,
  };
}

/** The doors part, and there is a place behind them that can't be there; whoever has opened them goes in. */
export function beyond(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  // Steel is for a lift that is told of but not given as a target; a target with a colour of its
  // own lends that to the doors.
  const isSteel = !to.length && /\b(?:elevator|lift)\b/i.test(scene.beat.told ?? '');
  const wood = to[0]?.thing?.colour ?? (isSteel ? '#A4AEBE' : '#7A4A30');
  const open = from(0, 0.45);
  const near = from(0.3, 1);
  const [wide, high] = [mix(190, 560, near), mix(330, 520, near)];
  // Closed, a leaf is as wide as half the opening, so the two meet at x 0; fully open, 14 percent
  // of it still shows at the side.
  const turned = wide * (1 - 0.86 * open);
  const leaf = (side: number) =>
    fill(
      `M${side * wide} ${-high}L${side * (wide - turned)} ${-high - 40 * open}V${high + 40 * open}L${side * wide} ${high}Z`,
      shade(wood, 0.1),
    ) +
    line(`M${side * (wide - turned * 0.5)} ${-high * 0.8}V${high * 0.8}`, shade(wood, 0.3), 7) +
    disc(side * (wide - turned * 0.9), 20, 11, '#E0B04A');
  // The even-odd rule makes the inner box a hole in the big wall, so the way through stays clear.
  const frame =
    `<path fill-rule="evenodd" fill="${shade(wood, 0.45)}" d="M-1800 -1400H1800V1400H-1800Z${box(-wide, -high, 2 * wide, 2 * high, 10)}"/>` +
    line(box(-wide - 14, -high - 14, 2 * wide + 28, 2 * high + 28, 14), shade(wood, 0.2), 30) +
    times(6, i => line(`M${(i < 3 ? -1 : 1) * (wide + 70 + (i % 3) * 90)} -1000V1000`, shade(wood, 0.55), 8));
  // Frame and leaves go into over, apart from the person. The opening grows from 380 to 1120 wide
  // while the person shrinks from 1.15 to 0.85, and that reads as walking in.
  return {
    drawing: by[0]?.isPerson
      ? by[0].draw({ x: -60, y: mix(90, 20, near), scale: mix(1.15, 0.85, near), pose: { isBehind: true } })
      : '',
    over: frame + leaf(-1) + leaf(1),
    view: { x: 0, y: -300, zoom: mix(1, 1.14, time), isExact: true },
    isAlone: true,
  };
}

/** A face at the window, from inside; nobody has heard them come. */
export function atWindow(scene: Scene): Shown {
  const { by, time, seconds, from, isNight } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const near = from(0.15, 0.6);
  const [wide, high, low] = [430, 470, -150];
  // People are brought to one height and stand so low that the sill cuts them off; anything else
  // is fitted into 90 percent of the window and rests on the sill.
  const scale = one.isPerson ? 1.15 / one.high : Math.min((wide * 0.9) / one.wide, (high * 0.9) / one.tall);
  const frame = '#E9E0D2';
  const fog = from(0.55, 0.75) * (0.7 + 0.3 * Math.sin(now * 2.2));
  // The haze is painted over the figure and thins from 0.55 to 0.14 as it comes near. The breath
  // on the pane comes later, and frame and sill cover the edges of all this.
  return {
    drawing:
      rect(-wide / 2, low - high, wide, high, isNight ? '#101A34' : '#A8CCDC') +
      cut(
        box(-wide / 2, low - high, wide, high),
        `${one.draw({
          x: mix(-70, 0, near),
          y: mix(one.isPerson ? 130 : low, one.isPerson ? 70 : low, near),
          scale: scale * mix(0.82, 1, near),
          isAloft: true,
          ...(one.isPerson && { pose: { gaze: 0, face: scene.mood ?? 'calm' } }),
        })}${rect(-wide / 2, low - high, wide, high, isNight ? '#0C1430' : '#FFFFFF', 0, { opacity: mix(0.55, 0.14, near) })}${disc(0, low - 200, 90, '#FFFFFF', 50, { opacity: 0.3 * fog })}`,
      ) +
      line(box(-wide / 2, low - high, wide, high), frame, 26) +
      line(`M0 ${low - high}V${low}M${-wide / 2} ${low - high * 0.5}H${wide / 2}`, frame, 13) +
      rect(-wide / 2 - 44, low, wide + 88, 26, shade(frame, 0.12), 5),
    view: { x: 0, y: low - high * 0.5, zoom: mix(1.15, 1.5, time), isExact: true },
    isAlone: true,
  };
}
