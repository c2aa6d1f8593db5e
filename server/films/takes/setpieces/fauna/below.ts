/*
 * Paints one moment of a scene cut in two by a water line: a rower singing in a small boat above,
 * and the first of `by`, drawn huge, drifting along underneath. Nearly everything is measured from
 * `level`, the height of the surface, so the two halves stay joined on any canvas. `time` carries
 * the slow one-way moves of boat and swimmer, while `clock` drives the loops. The parts are
 * strings joined in paint order, so a later one covers an earlier one.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf, extra } from '../kit';

/** Above, somebody hums and rows. Below, something passes for a very long time. */
export function below(scene: Scene): Shown {
  const { by, to, time } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const unit = Math.min(wide, high);
  const one = by[0]!;
  const sailor = to.find(each => each.isPerson) ?? extra('an old man in a straw hat');
  const level = -high * (isTall ? 0.36 : 0.4);
  // The smaller ratio wins, so a long body is held to two and a half canvas widths and a tall one
  // to just over the canvas height.
  const size = Math.min((wide * 2.5) / one.wide, (high * 1.06) / one.tall);
  const x = mix(-wide * 0.9, wide * 0.34, time);
  const y = level + 50 + one.tall * size * 0.98 + 20 * Math.sin(clock);
  // Fourteen curves of 0.18 widths run from -1.2 to 1.32 widths, past both edges. Their ends stay
  // at `at` while the control points swing alternately up and down; the path then closes far
  // below, making a filled body of water.
  const wave = (at: number, up: number) =>
    `M${-wide * 1.2} ${at}${times(14, i => `Q${-wide * 1.2 + (i + 0.5) * wide * 0.18} ${at + (i % 2 ? up : -up) * Math.sin(clock * 1.2 + 1)} ${-wide * 1.2 + (i + 1) * wide * 0.18} ${at}`)}V${high * 1.4}H${-wide * 1.2}Z`;
  const bob = 7 * Math.sin(clock * 1.7);
  const u = unit / 620;
  const row = Math.sin(clock * 2.4);
  // The hull is painted after the sailor and hides his legs. Hands, lean and oar share `row`, so
  // they must change together or the oar leaves his grip.
  const boat = place(
    sailor.draw({
      x: -20,
      y: 6,
      scale: 0.5 * (520 / sailor.tall),
      isAloft: true,
      hands: [
        [70 + 26 * row, -76],
        [50 + 26 * row, -80],
      ],
      pose: {
        isAloft: true,
        legs: [
          [84, 10],
          [78, 4],
        ],
        face: Math.sin(clock * 1.4) > 0 ? 'sing' : 'glad',
        gaze: -0.3,
        lean: 9 * row,
      },
    }) +
      fill('M-190 -34Q0 -14 190 -44Q170 44 110 50H-100Q-160 44 -190 -34Z', '#B8703E') +
      fill('M-190 -34Q0 -14 190 -44L184 -24Q0 6 -184 -16Z', '#D8904E') +
      line(`M60 -62L${170 + 60 * row} ${64 - 16 * row}`, '#8A5A34', 12),
    { x: mix(unit * 0.1, unit * 0.26, time), y: level - 8 + bob, scale: u * 1.25, turn: 2.4 * Math.sin(clock * 1.7) },
  );
  // A note is at its smallest when `own` wraps from 1 to 0, which hides the jump back down.
  const notes = times(3, i => {
    const own = (clock * 0.4 + i / 3) % 1;
    return place(disc(0, 0, 13, '#FFFFFF', 10) + line('M11 0V-50Q30 -46 30 -28', '#FFFFFF', 7), {
      x: unit * (0.2 + 0.16 * i),
      y: level - unit * (0.42 + 0.3 * own),
      scale: 0.8 * Math.sin(own * Math.PI) + 0.1,
    });
  });
  const rays = times(6, i =>
    fill(
      `M${-wide + i * wide * 0.36} ${level}h${wide * 0.12}l${wide * 0.2} ${high * 1.6}h${-wide * 0.34}Z`,
      '#FFFFFF',
      { opacity: 0.07 + 0.04 * Math.sin(clock + i) },
    ),
  );
  const bubbles = many(34, 7, ({ between }, i) => {
    const own = (clock * between(0.1, 0.24) + i / 34) % 1;
    return disc(between(-1, 1) * wide, mix(high, level + 20, own), between(4, 12), '#D4F2FF', undefined, {
      opacity: 0.5,
    });
  });
  // The wrap spans 2.6 widths and is shifted back by 1.3, so a fish leaves and re-enters beyond
  // the visible edges.
  const fish = times(9, i => {
    const fx = ((clock * (50 + i * 9) + i * 170) % (wide * 2.6)) - wide * 1.3;
    const fy = level + high * (0.2 + 0.06 * (i % 4)) + 10 * Math.sin(clock * 2 + i);
    return place(fill('M-30 0Q0 -20 30 0Q0 20 -30 0ZM-26 0L-46 -14V14Z', '#FFD36A'), { x: fx, y: fy, scale: u * 1.1 });
  });
  return {
    ...whole(
      rect(-2000, -2000, 4000, 4000, beam(['#4E9AE0', '#BFE4F6', '#FFF0D0'], 0, -high, 0, level)) +
        disc(-wide * 0.5, -high * 0.76, unit * 0.14, '#FFF6C8') +
        fill(wave(level - 14, 12), '#5AB4D8') +
        boat +
        notes +
        fill(wave(level, 10), beam(['#2E9AC8', '#145A94', '#062248'], 0, level, 0, high)) +
        rays +
        fish +
        one.draw({ x, y, scale: size, isAloft: true, turn: 2 * Math.sin(clock * 0.8) }) +
        bubbles,
      time,
      0.05,
    ),
    isLit: true,
  };
}
