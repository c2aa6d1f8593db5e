/*
 * Draws a wall painting that grows from left to right while the painter walks along with it. One
 * value, grows, moves the edge of the paint, the painter and the brush; then back takes over, the
 * brush goes and whoever watches claps. by[0] and what must be there, while to[0] may be missing.
 */
import { shade } from '../../../../../art/lib/colour';
import { only } from '../../insert';
import { disc, fill, line, mix, type Point, rect, times } from '../../kit';
import { postures } from '../../postures';
import { faded, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, shown } from '../kit';

/** On a wall as large as a house there is more and more of it, until whoever paints steps back. */

const WALL = '#D9C3A6';
const DRIPS = ['#E2543E', '#2E8EC8', '#F2B632', '#4EA05A'];

export function muraling(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const [grows, back] = [from(0.06, 0.72), from(0.74, 0.84)];
  const [left, right] = isUpright(scene) ? [-330, 330] : [-560, 560];
  const [low, high] = [-90, 820];
  const thing = what!;
  const size = Math.min(600 / thing.tall, ((right - left) * 0.9) / thing.wide);
  const picture = thing.draw({ x: 0, y: low - 130, scale: size, isAloft: true, pose: { face: 'glad' } });
  // The full picture shows from left - 40 up to this edge, over a faint copy of itself. At grows
  // 0.5 on the broad view the edge is at 10, so the strip is 610 wide. The extra 20 makes it end
  // at 580, exactly the painter's last x of 430 plus the 150 of the arm.
  const edge = mix(left, right + 20, grows);
  const wall =
    rect(-2000, -1500, 4000, 1430, WALL) +
    times(12, j =>
      times(26, i => rect(-2000 + i * 160 + (j % 2) * 80, -1490 + j * 118, 84, 30, shade(WALL, 0.07), 4)),
    ) +
    rect(-2000, -86, 4000, 30, shade(WALL, 0.4));
  // What isn't painted yet is there in chalk.
  const painted =
    disc(0, low - 400, 330, '#7CC4E0', 320, { opacity: 0.55 * grows }) +
    faded(picture, 0.16) +
    only(
      disc(0, low - 400, 330, '#7CC4E0', 320, { opacity: 0.3 }) + picture,
      left - 40,
      low - high,
      Math.max(1, edge - left + 40),
      high,
    );
  const x = mix(left + 20, right - 130, grows) - 60 * back;
  // The smaller of the two keeps the brush on the edge of the paint, also early on, when the arm
  // would reach beyond it.
  const brush: Point = [
    Math.min(edge, x + 150),
    -one.tall * (0.94 + 0.22 * Math.sin(clock * 6)) * (one.isPerson ? 1 : 0.8),
  ];
  const artist = one.act({
    x,
    y: 46,
    hands: one.isPerson && back < 0.5 ? [undefined, brush] : undefined,
    pose: back > 0.4 ? { ...postures.up(clock, back), face: 'laugh' } : { face: 'glad', gaze: 0.9, nod: -8 },
  });
  // Hangs on the hand that act gives back, and goes at back 0.5, where hands is no longer set
  // either.
  const tool =
    back < 0.5
      ? line(
          `M${artist.near[0] - 12} ${artist.near[1] + 26}L${artist.near[0] + 22} ${artist.near[1] - 44}`,
          '#8A5A34',
          10,
        ) + disc(artist.near[0] + 26, artist.near[1] - 52, 15, '#E2543E', 20)
      : '';
  const pots = times(4, i => {
    const px = (isUpright(scene) ? -200 : -330) + i * 74;
    return fill(`M${px - 26} 20H${px + 26}L${px + 22} 76H${px - 22}Z`, '#C9CED6') + disc(px, 20, 26, DRIPS[i]!, 8);
  });
  const watcher = to[0]?.draw({
    x: right - 60,
    y: 60,
    flip: true,
    pose: { nod: -8, gaze: 0.9, ...answering('clap', clock, back) },
  });
  return shown(scene, wall + painted + pots + artist.drawing + tool + (watcher ?? ''), {
    left,
    right,
    top: low - high + 60,
    low: 90,
  });
}
