/*
 * Draws two views of a pizza. In `cheesy` the first slice is lifted out and pulls strings of
 * cheese behind it; in `craved` the pizza looks up at a ring of hungry faces that close in,
 * followed by forks. Both take the size of the picture from `canvasOf`, blend their positions by
 * phases of time and hand the layers, back to front, to `whole`. The toppings are shared, either
 * strewn by `slice` or set by hand on the tip in the foreground.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import type { MienName } from '../../../people/miens';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { passerby } from '../kit';

/** Pizza: as one sees it, as it sees us, and as it falls out of the sky. */

const TOPPINGS = [
  (x: number, y: number) =>
    disc(x, y, 46, '#C8382E', 38) + disc(x - 8, y - 6, 9, '#E8685A', 7) + disc(x + 16, y + 8, 8, '#A02A26', 6),
  (x: number, y: number) =>
    fill(`M${x - 24} ${y}Q${x} ${y - 30} ${x + 26} ${y - 2}Q${x + 4} ${y + 22} ${x - 24} ${y}Z`, '#3E8A3E') +
    line(`M${x - 20} ${y}L${x + 20} ${y - 3}`, '#2A6A30', 4),
  (x: number, y: number) => disc(x, y, 21, '#2A2430', 17) + disc(x, y, 9, '#F2C25A', 7),
  (x: number, y: number) => disc(x, y, 34, '#FFF6DC', 26),
];

/** A slice between two angles of a pizza as wide as `r`, seen from above at a slant. */
const slice = (r: number, from: number, till: number, seed: number) => {
  // Heights are pressed to 0.74 of the widths, which gives the slanted view. The arc, the toppings
  // and the cheese in `cheesy` use the same number and must change together, or they part from the
  // crust.
  const at = (a: number, k: number) => `${(Math.cos(a) * r * k).toFixed(0)} ${(Math.sin(a) * r * k * 0.74).toFixed(0)}`;
  const wedge = (k: number) => `M0 0L${at(from, k)}A${r * k} ${r * k * 0.74} 0 0 1 ${at(till, k)}Z`;
  return (
    place(fill(wedge(1), '#A8642E'), { y: r * 0.06 }) +
    fill(wedge(1), '#E0A04E') +
    fill(wedge(0.89), '#D8502E') +
    fill(wedge(0.86), '#F8CC5A') +
    many(5, seed, ({ between }, i) => {
      // Angles keep away from the cut edges, and the five distances belong to the five toppings
      // asked for, so a higher count needs a longer list.
      const [a, k] = [mix(from, till, between(0.24, 0.76)), [0.36, 0.54, 0.74, 0.66, 0.78][i]!];
      return TOPPINGS[(i + seed) % 4]!(Math.cos(a) * r * k, Math.sin(a) * r * k * 0.74);
    })
  );
};

/** It is hot, and somebody takes the first slice. */
export function cheesy(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const r = Math.min(wide * 0.92, high * 0.92);
  const y = high * (isTall ? 0.2 : 0.14);
  const up = from(0.24, 0.82);
  // An eighth of the circle. The first slice runs from -67.5 to -22.5 degrees, at the upper right,
  // since y grows downwards.
  const part = Math.PI / 4;
  const a = -Math.PI * 0.375;
  const [sx, sy] = [r * 0.3 * up, -r * 0.72 * up];
  // A string joins a spot in the gap to the same spot on the lifted slice, so both ends must move
  // by `sx` and `sy` alone. It thins from 30 to 7 as it is stretched, every third one from 45 to
  // 10.5.
  const cheese = times(9, i => {
    const own = a + part * ((i + 0.5) / 9);
    const k = 0.2 + (i % 4) * 0.2;
    const [x0, y0] = [Math.cos(own) * r * k, Math.sin(own) * r * k * 0.74];
    const thin = mix(30, 7, up) * (i % 3 ? 1 : 1.5);
    return up > 0.02
      ? line(
          `M${x0} ${y0}Q${x0 + sx * 0.4 + 12 * Math.sin(now * 3 + i)} ${y0 + sy * 0.4 + 50 * up} ${x0 + sx} ${y0 + sy}`,
          i % 2 ? '#FFDC7A' : '#F8CC5A',
          thin,
        )
      : '';
  });
  // Slice 0 is left out of the ring and drawn last, on the server, so that it covers the ends of
  // the cheese.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#3A1E1A', '#7A4428', '#4A2618'], 0, -high, 0, high)) +
        times(9, i => rect(-1700, -high + i * high * 0.26, 3400, 7, '#2E1610', 0, { opacity: 0.5 })) +
        many(10, 3, ({ between }) =>
          shine(between(-1, 1) * wide, -high * between(0.5, 1), between(60, 150), '#FFB45A', 0.3),
        ) +
        place(
          disc(0, r * 0.14, r * 1.1, '#1A0A08', r * 0.84, { opacity: 0.45 }) +
            disc(0, r * 0.08, r * 1.08, '#8A5A34', r * 0.82) +
            disc(0, r * 0.04, r * 1.06, '#C08A54', r * 0.8) +
            times(8, i => (i === 0 ? '' : slice(r, a + i * part, a + (i + 1) * part - 0.012, i + 2))) +
            cheese +
            place(
              fill(`M${r * 0.12} ${-r * 0.1}L${r * 0.42} ${-r * 0.9}L${-r * 0.36} ${-r * 0.9}Z`, '#C8CCD8', {
                opacity: up > 0.03 ? 1 : 0,
              }) + slice(r, a, a + part, 7),
              { x: sx, y: sy, turn: 9 * up + 1.5 * Math.sin(now * 2) * up },
            ),
          { y },
        ) +
        times(7, i => {
          // Steam fades to nothing at both ends of its way, so its return to the start isn't seen.
          const own = (now * 0.28 + i / 7) % 1;
          return line(`M${(i - 3) * r * 0.26} ${y - 40 - high * 0.6 * own}q34 -50 0 -100t0 -100`, '#FFFFFF', 26, {
            opacity: 0.3 * Math.sin(own * Math.PI),
          });
        }),
      time,
      0.12,
      shine(0, y, r * 1.2, '#FFD08A', 0.2),
    ),
    isLit: true,
  };
}

/**
 * There are never more than six heads, so no two of them wear the same face.
 */
const HUNGRY: readonly MienName[] = ['love', 'sly', 'tongue', 'wicked', 'surprise', 'laugh'];

/** Up there are all of them, and they come nearer. */
export function craved(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const told = [...by, ...to].filter(one => one.isPerson || one.thing).slice(0, 6);
  // Up to six from the scene, filled up with passers-by to at least five.
  const all = Array.from({ length: Math.max(5, told.length) }, (_, i) => told[i] ?? passerby(i));
  const near = from(0.05, 0.7);
  const forks = within(time, 0.66, 0.94) ** 1.4;
  const heads = all.map((one, i) => {
    // Counted from the bottom of the picture, where the first head is nearly upright; the turn
    // below points the crowns to the middle, so one at the top hangs upside down.
    const a = Math.PI / 2 + ((i + 0.02) / all.length) * Math.PI * 2;
    const [dx, dy] = [Math.cos(a), Math.sin(a)];
    const size = ((isTall ? wide * 1.9 : high * 2) / 520) * mix(0.86, 1.08, near);
    const ring = mix(1.02, 0.7, near) + 0.02 * Math.sin(now * 2 + i);
    const [hx, hy] = [dx * wide * ring, dy * (isTall ? high * 0.82 : high * 0.9) * ring];
    // Figures are placed by their feet, so these are pushed outwards by most of the body's height
    // to leave the head on the ring. Things count as 520 high, the size they are scaled to.
    const tall = (one.isPerson ? one.tall : 520) * size * 0.86;
    return one.draw({
      x: hx + dx * tall,
      y: hy + dy * tall,
      scale: one.isPerson ? size : (520 * size) / Math.max(one.tall, one.wide),
      turn: (Math.atan2(-dx, dy) * 180) / Math.PI + 3 * Math.sin(now * 1.7 + i * 2),
      isAloft: true,
      pose: {
        face: HUNGRY[i % HUNGRY.length],
        gaze: time > 0.34 && time < 0.56 ? (i % 2 ? 0.9 : -0.9) : 0,
        eyes: time > 0.34 && time < 0.56 ? [i % 2 ? 0.8 : -0.8, 0] : [0, 0],
      },
    });
  });
  const fork = times(all.length, i => {
    // The half step puts a fork midway between two heads: with five of them 72 degrees apart, it
    // comes in 36 degrees after its neighbour. At 1.7 it waits outside the picture, and it stops
    // at 0.3, short of the middle.
    const a = Math.PI / 2 + ((i + 0.5) / all.length) * Math.PI * 2;
    const far = mix(1.7, 0.3, forks);
    return place(
      line('M0 60V560', '#D8DEE8', 30) +
        fill('M-46 -60V10Q-46 60 0 64Q46 60 46 10V-60H30V0H10V-60H-10V0H-30V-60Z', '#E8EDF4'),
      {
        x: Math.cos(a) * wide * far,
        y: Math.sin(a) * high * far,
        turn: (Math.atan2(-Math.cos(a), Math.sin(a)) * 180) / Math.PI,
        scale: 0.9,
      },
    );
  });
  // The heads lie under the forks, and the pizza's own tip over both. It trembles more and more as
  // `near` grows.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#F4DDB4', '#E8B87A', '#C88A54'], 0, -high, 0, high)) +
        shine(0, 0, wide * 1.1, '#FFF8DC', 0.9) +
        disc(0, 0, 120, '#F8F0DC') +
        disc(0, 0, 84, '#FFFDF0') +
        heads.join('') +
        fork +
        // Its own tip, and what is left of the others.
        place(
          fill('M-330 190Q0 60 330 190L260 420H-260Z', '#E0A04E') +
            fill('M-280 210Q0 100 280 210L220 420H-220Z', '#F8CC5A') +
            TOPPINGS[0]!(-90, 190) +
            TOPPINGS[2]!(70, 200) +
            TOPPINGS[1]!(0, 160),
          { y: high - 250 + 8 * Math.sin(now * 13) * near, scale: isTall ? 0.8 : 0.7 },
        ),
      time,
      0.1,
    ),
    isLit: true,
  };
}
