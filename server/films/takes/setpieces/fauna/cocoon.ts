/*
 * Plays a hatching on a twig: the cocoon shakes, splits, and a butterfly comes out and unfolds
 * until it is larger than the shell it left. The stages are ramps over `time` that overlap on
 * purpose, so one movement starts before the last has ended. Shell and butterfly share the `hang`
 * point, and glow and dust take the butterfly's `y`, so they travel with it.
 */
import { disc, done, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** It is shut, it stirs, it tears; and what was crumpled becomes the largest thing there is. */
export function cocoon(scene: Scene): Shown {
  const { by, time } = scene;
  const clock = clockOf(scene);
  const land = landIn(scene, 'field');
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  const tone = by[0]?.thing?.colour ?? '#F2842E';
  // One ramp brings the shaking in and the other takes it out, so the cocoon is still before 0.06
  // and again after 0.5, when it is empty.
  const stirs = Math.sin(clock * 9) * 5 * done(time, 0.06, 0.2) * (1 - done(time, 0.42, 0.5));
  const tears = done(time, 0.24, 0.4);
  const comes = done(time, 0.3, 0.5);
  const opens = done(time, 0.48, 0.74);
  // While the wings unfold this simply follows `opens`. Once they are fully open it becomes a flap
  // between 0.64 and 1.
  const beat = opens >= 1 ? 0.82 + 0.18 * Math.sin(clock * 5) : opens;
  const twig =
    line(`M${-wide * 1.2} ${-high * 0.5}Q${-wide * 0.2} ${-high * 0.66} ${wide * 1.2} ${-high * 0.54}`, '#6A4630', 34) +
    [-0.7, -0.34, 0.5, 0.82]
      .map((x, i) =>
        place(fill('M0 0Q-60 90 0 210Q60 90 0 0Z', i % 2 ? '#5AA84A' : '#7CC85A') + line('M0 10V180', '#4A8A3E', 5), {
          x: x * wide,
          y: -high * 0.57,
          turn: 24 * Math.sin(i * 2) + 5 * Math.sin(clock * 1.6 + i),
          scale: unit / 520,
        }),
      )
      .join('');
  const hang: Point = [-unit * 0.02, -high * 0.56];
  // The stalk is at the origin, so `stirs` swings the shell from the twig and not about its
  // middle. The tear has its full length from the start but its width is multiplied by `tears`, so
  // it grows from a thin slit.
  const shell = place(
    line('M0 -6V26', '#8A7A5A', 9) +
      fill('M0 16C-74 40 -84 170 -50 270Q-24 330 0 352Q24 330 50 270C84 170 74 40 0 16Z', '#9CC46A') +
      times(4, i =>
        line(`M${-62 + i * 4} ${110 + i * 50}Q0 ${140 + i * 50} ${62 - i * 4} ${110 + i * 50}`, '#7AA24E', 7),
      ) +
      times(5, i => disc(-34 + i * 17, 84, 6, '#F2D04A')) +
      (tears > 0
        ? fill(
            `M0 60L${-34 * tears} 130L${-20 * tears} 200L${-32 * tears} 300L0 344L${32 * tears} 290L${20 * tears} 210L${36 * tears} 140Z`,
            '#4A5A34',
          )
        : ''),
    { x: hang[0], y: hang[1], scale: (unit / 450) * 1.06, turn: stirs },
  );
  // `side` is -1 or 1 and mirrors the same drawing. The floor of 0.12 keeps a folded wing a narrow
  // strip; at a width of zero it would vanish. The height grows from 0.4 to 1 with `opens`.
  const wing = (side: number) => {
    const wave = side * Math.max(0.12, beat);
    return `<g transform="scale(${wave.toFixed(3)} ${(0.4 + 0.6 * opens).toFixed(3)})">${
      fill('M0 -20C60 -190 250 -270 330 -190C370 -90 240 10 20 20Z', '#2A1E2C') +
      fill('M16 -24C70 -170 240 -238 302 -176C330 -96 220 -8 30 6Z', tone) +
      fill('M10 10C130 0 260 60 230 170C190 250 60 170 0 40Z', '#2A1E2C') +
      fill('M22 22C130 20 232 70 206 156C176 216 74 150 16 46Z', tone) +
      [
        [268, -186, 17],
        [232, -120, 24],
        [170, -170, 15],
        [176, 110, 19],
        [130, 70, 13],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, '#FFF4DC'))
        .join('') +
      line('M20 -16L210 -150M20 -10L260 -110M20 24L190 130', '#2A1E2C', 5)
    }</g>`;
  };
  // Starts inside the lower half of the shell and ends near the middle of the picture. The bobbing
  // is scaled by `opens`, so there is none while it is still folded.
  const y = mix(hang[1] + unit * 0.6, -unit * 0.06, comes) + 14 * Math.sin(clock * 2.4) * opens;
  const butterfly =
    comes > 0.02
      ? place(
          wing(-1) +
            wing(1) +
            disc(0, 20, 19, '#2A1E2C', 92) +
            disc(0, -84, 25, '#2A1E2C') +
            disc(-9, -90, 6, '#FFFFFF') +
            disc(10, -90, 6, '#FFFFFF') +
            line('M-8 -104Q-20 -160 -52 -176M8 -104Q20 -160 52 -176', '#2A1E2C', 6) +
            disc(-52, -176, 8, '#2A1E2C') +
            disc(52, -176, 8, '#2A1E2C'),
          { x: hang[0], y, scale: (unit / 450) * mix(0.7, 1.22, opens), turn: 4 * Math.sin(clock * 1.5) },
        )
      : '';
  // A grain shrinks to nothing and its opacity is zero at both ends of the loop, so its jump back
  // to the start can't be seen.
  const dust =
    opens > 0.2
      ? many(26, 7, ({ between }, i) => {
          const own = (clock * 0.5 + i / 26) % 1;
          return disc(
            between(-0.9, 0.9) * unit,
            y + between(-0.5, 0.7) * unit - 120 * own,
            7 * (1 - own),
            '#FFF0B0',
            undefined,
            { opacity: opens * Math.sin(own * Math.PI) },
          );
        })
      : '';
  return {
    ...whole(
      painted(land) +
        rect(-2000, -2000, 4000, 4000, '#FFFFFF', 0, { opacity: 0.16 }) +
        shine(hang[0], y, unit * 1.1, '#FFF4C8', 0.3 + 0.5 * opens) +
        twig +
        shell +
        butterfly +
        dust,
      time,
      0.08,
      undefined,
      [hang[0], y * 0.5],
    ),
    isLit: true,
  };
}
