/*
 * Draws a figure in sunglasses walking towards the viewer down a street while three explosions go
 * off behind. The picture is stacked from back to front: sky, houses, bursts, ground, road,
 * figure, glasses, sparks. Bursts and the figure's approach follow scene time, while road marks,
 * steps and sparks run on the clock. The glasses are placed by the head that the walking figure
 * reports, so the figure must be worked out first.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf, going, seenAs } from '../kit';

/** Behind it everything flies into the air. It doesn't look round. */
export function unfazed(scene: Scene): Shown {
  const { by, time } = scene;
  const clock = clockOf(scene);
  const { wide, high } = canvasOf(scene);
  const unit = Math.min(wide, high);
  const one = by[0]!;
  const low = high * 0.2;
  const burst = (x: number, at: number, size: number, seed: number) => {
    // Measured in halves of the scene, and free to pass 1: a burst begun at 0.12 stands at 1.76
    // when time is 1. That is why the fades below have a floor and the flying pieces a cap.
    const own = (time - at) / 0.5;
    if (own <= 0) return '';
    // The root makes it spring open: at 0.1 it already has 0.47 of its size, and it is full from
    // about 0.45.
    const grown = Math.min(1, own * 2.2) ** 0.5;
    return (
      shine(x, low - unit * 0.2, unit * 1.5 * size * grown, '#FFC85A', Math.max(0.3, 1 - own * 0.5)) +
      many(26, seed, ({ between }, i) => {
        // Angles from -PI to 0 point upward, because y grows downward here.
        const [a, far] = [between(-Math.PI, 0), between(0.1, 0.62) * unit * size * grown];
        return disc(
          x + far * Math.cos(a) * 1.1,
          low + far * Math.sin(a) * 1.4 - 40 * own,
          unit * size * between(0.08, 0.2) * grown,
          ['#FFE27A', '#FF9A2E', '#E8502E', '#5A3A3A'][i % 4]!,
          undefined,
          { opacity: Math.max(0.25, 1 - own * 0.4) },
        );
      }) +
      many(14, seed + 3, ({ between }, i) => {
        const [way, up] = [between(-1, 1), between(0.5, 1.1)];
        // The pieces rise until about 0.81 and would be back at the horizon at 1.61, so stopping
        // at 1.6 leaves them just above it.
        const t = Math.min(1.6, own);
        return place(rect(-22, -14, 44, 28, i % 2 ? '#4A4456' : '#E8503A', 5), {
          x: x + way * unit * t,
          y: low - unit * 2.4 * up * t * (1 - t * 0.62),
          turn: 500 * t * way,
          scale: size,
        });
      })
    );
  };
  const road =
    fill(`M${-wide * 0.3} ${low}H${wide * 0.3}L${wide * 1.9} ${high * 1.3}H${-wide * 1.9}Z`, '#4A4A58') +
    times(6, i => {
      // Squaring gives the road its depth: marks crowd together at the horizon and spread as they
      // come near. Halfway through its run a mark has covered only a quarter of the way down.
      const part = ((i / 6 + clock * 0.12) % 1) ** 2;
      return rect(-8 - 26 * part, mix(low, high * 1.2, part), 16 + 52 * part, 20 + 90 * part, '#F2D85A', 5);
    });
  // The term (i * 7) % 4 runs 0, 3, 2, 1, which makes the roofs uneven without chance. The walls
  // reach below the horizon, where the ground is later painted over them.
  const houses = times(
    9,
    i =>
      rect(
        -wide * 1.2 + i * wide * 0.28,
        low - unit * (0.36 + 0.22 * ((i * 7) % 4) * 0.6),
        wide * 0.24,
        unit * 1.2,
        i % 2 ? '#5A4A6A' : '#6A5878',
      ) +
      times(4, k =>
        rect(
          -wide * 1.16 + i * wide * 0.28 + (k % 2) * wide * 0.1,
          low - unit * (0.28 - 0.14 * Math.floor(k / 2)),
          wide * 0.05,
          unit * 0.07,
          '#FFD88A',
        ),
      ),
  );
  const step = clock * 150;
  const y = mix(high * 0.66, high * 0.84, time);
  const size = (one.isPerson ? (unit * 1.3) / one.tall : seenAs(one, unit * 0.9, unit * 1.1)) * mix(0.9, 1.1, time);
  // The distance is divided by the size, so a bigger figure gets a smaller step: at clock 2 and
  // size 1.5, 300 becomes 200.
  const seen = going(one, { x: mix(-wide * 0.12, wide * 0.08, time), y, scale: size }, step / size, false, {
    face: 'stern',
    gaze: 0.4,
  });
  const [hx, hy] = seen.head;
  // For a person the glasses follow the frame, for others the drawn body. Long, low animals count
  // by 0.6 of their width, or their glasses would come out tiny.
  const g = (one.isPerson ? unit * 0.09 : Math.max(one.tall, one.wide * 0.6) * size * 0.09) * 1.1;
  const shades = place(
    rect(-62, -18, 56, 36, '#14141E', 9) +
      rect(8, -18, 56, 36, '#14141E', 9) +
      line('M-10 -8H12M-62 -8H-96', '#14141E', 9) +
      line('M-52 -8l20 -4M18 -8l20 -4', '#FFFFFF', 5),
    { x: hx + g * 0.3, y: hy + (one.isPerson ? g * 0.2 : g * 0.5), scale: g / 52 },
  );
  // Sparks stay invisible until 0.14, just after the first burst has begun.
  const sparks = many(40, 9, ({ between }, i) => {
    const own = (clock * 0.5 + i / 40) % 1;
    return disc(
      between(-1.1, 1.1) * wide,
      mix(low, -high, own) + between(-0.3, 0.9) * high * 0.4,
      6 * (1 - own),
      '#FFD36A',
      undefined,
      { opacity: time > 0.14 ? 1 - own : 0 },
    );
  });
  return {
    ...whole(
      rect(-2000, -2000, 4000, 4000, '#F2804A') +
        rect(-2000, -2000, 4000, 2000 - high * 0.4, '#C84A5A', 0, { opacity: 0.6 }) +
        houses +
        burst(-wide * 0.44, 0.12, 0.9, 3) +
        burst(wide * 0.5, 0.34, 1.05, 11) +
        burst(0, 0.54, 1.3, 19) +
        rect(-2000, low, 4000, 2000, '#8A6A5E') +
        road +
        disc(mix(-wide * 0.12, wide * 0.08, time), y + 8, unit * 0.4, '#000000', unit * 0.05, { opacity: 0.35 }) +
        seen.drawing +
        shades +
        sparks,
      time,
      0.12,
      undefined,
      [0, high * 0.3],
    ),
    isLit: true,
  };
}
