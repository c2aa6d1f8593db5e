/*
 * Draws scenes set among the stars, and a planet that other scenes can borrow, coloured by the
 * words of the beat. In one scene a body spirals along a computed path into a black disc; in the
 * other a rock flies straight to a point on a planet, and the blast grows from that point. Depth
 * comes from drawing order: a planet's ring and the disc of fire are cut in halves, the far half
 * drawn before the ball and the near half after it.
 */
import { shade } from '../../../../../art/lib/colour';
import { circle } from '../../../../../art/lib/path';
import { beam, group, lamp, stop } from '../../../../../art/lib/svg';
import { cut, disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** What happens between the stars, seen from there. */

const night = (time: number) =>
  rect(-1500, -1500, 3000, 3000, beam(['#0A0722', '#1C1146', '#0B0A26'], -900, -900, 900, 900)) +
  shine(-420, 330, 760, '#6A2E9A', 0.42) +
  shine(520, -420, 620, '#1E5AA0', 0.4) +
  starlight(150, 900, { seed: 4, time, top: -900, wide: 1000 });

/**
 * The first match wins: "the moon over the earth" gets the colours of the earth. The three tones
 * are sea, land and cloud, in that order.
 */
const WORLDS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\b(?:earth|world|globe)\b/i, ['#2F7FD0', '#4FA860', '#FFFFFF']],
  [/\bmars\b/i, ['#C8583A', '#E08A5A', '#F4C89A']],
  [/\bmoon\b/i, ['#C9CCDA', '#A0A4B8', '#E8EAF4']],
  [/\b(?:sun|star)\b/i, ['#FFB43A', '#FF8A2A', '#FFF0B0']],
];
const worldIn = (told = ''): readonly [string, string, string] =>
  WORLDS.find(([words]) => words.test(told))?.[1] ?? ['#3E8E9A', '#E0A85A', '#F4DCA0'];

/** Around 0, 0, with its seas and clouds, lit from the upper left. */
export function world(r: number, told: string | undefined, now: number) {
  const [base, land, bright] = worldIn(told);
  const round = circle(0, 0, 100);
  const lands = times(7, i => {
    // The double remainder keeps x between -165 and 165 even for a negative sum. Patches jump from
    // one end to the other outside the ball of radius 100, where the clip hides it. For i 3 at now
    // 0, x is 36.
    const x = ((((i * 67 + now * 9) % 330) + 330) % 330) - 165;
    const y = [-52, 10, 46, -14, -70, 34, 70][i]!;
    return fill(`M${x - 34} ${y}q8 -26 32 -20q30 -10 36 12q14 18 -10 26q-16 22 -34 6q-26 2 -24 -24Z`, land);
  });
  const veils = times(6, i => {
    // Bands move at 16 a second against 9 for the land, so the clouds drift over it.
    const x = ((((i * 83 + now * 16) % 340) + 340) % 340) - 170;
    return rect(x - 30, -74 + i * 27, 62, 8, bright, 4, { opacity: 0.75 });
  });
  // Only a world that matches none of the patterns gets a ring.
  const isRinged = !WORLDS.some(([words]) => words.test(told ?? ''));
  const ring = (half: string) =>
    isRinged
      ? cut(
          half,
          `${line('M-172 0A172 40 0 1 0 172 0A172 40 0 1 0 -172 0Z', '#F0D8A8', 16, { opacity: 0.9 })}${line('M-146 0A146 32 0 1 0 146 0A146 32 0 1 0 -146 0Z', '#B8804A', 7)}`,
        )
      : '';
  return place(
    place(ring('M-300 -300H300V0H-300Z'), { turn: -18 }) +
      group(
        { clip: round },
        disc(0, 0, 100, base),
        lands,
        veils,
        disc(
          0,
          0,
          101,
          lamp([stop(0, '#000010', 0), stop(0.62, '#000010', 0), stop(1, '#04041A', 0.82)], -34, -36, 150),
        ),
      ) +
      place(ring('M-300 0H300V300H-300Z'), { turn: -18 }),
    { scale: r / 100 },
  );
}

/** A hole in the sky with a ring of fire; whatever comes near is drawn out like a thread, and gone. */
export function maw(scene: Scene): Shown {
  const { time, seconds, from, to, beat } = scene;
  const now = time * seconds;
  const { wide, high, isTall } = canvasOf(scene);
  const r = Math.min(wide, high) * 0.4;
  const [cx, cy] = isTall ? [wide * 0.12, -high * 0.16] : [wide * 0.22, -high * 0.04];
  const [sx, sy] = isTall ? [-wide * 0.42, high * 0.46] : [-wide * 0.62, high * 0.3];
  const fall = from(0.12, 0.86);
  /** Round it and in. */
  const way = (part: number): readonly [number, number] => {
    // Most of the turning comes late: halfway along, the distance is still 0.57 of the start, but
    // only a third of the 3.6 radians is done.
    const a = Math.atan2(sy - cy, sx - cx) - part ** 1.6 * 3.6;
    const far = Math.hypot(sx - cx, sy - cy) * (1 - part) ** 0.8;
    return [cx + Math.cos(a) * far, cy + Math.sin(a) * far * 0.86];
  };
  const [x, y] = way(fall);
  // A point slightly further on gives the heading. The limit of 1 matters, since a fractional
  // power of a negative number is NaN.
  const [nx, ny] = way(Math.min(1, fall + 0.04));
  const turn = (Math.atan2(ny - y, nx - x) * 180) / Math.PI;
  // Stretch along the path. The markup below squeezes across it by 1 / sqrt(long), and turns
  // before and after, so that the body is drawn out without being rotated. At fall 0.5 that is
  // 1.55 by 0.80.
  const long = 1 + 2.2 * fall ** 2;
  const size = r * 0.9 * (1 - fall ** 3);
  // The first person or small enough thing is swallowed; failing that, the world named in the
  // words, which is what size is for.
  const prey = to.find(one => one.isPerson || one.high < 4);
  const body = prey
    ? prey.draw({
        y: prey.tall * 0.5 * Math.min(1, 260 / prey.tall),
        scale: Math.min(1, 260 / prey.tall, 380 / prey.wide) * (1 - fall ** 2 * 0.7),
        isAloft: true,
        turn: now * 50,
        pose: {
          face: 'scream',
          arms: [
            [140, 160],
            [-140, -160],
          ],
          isAloft: true,
        },
      })
    : world(size, beat.told, now);
  // Inner rings run faster: the dashes move 420 a second at i 0 and 180 at i 8.
  const disk = (isFront: boolean) =>
    cut(
      isFront ? 'M-1600 0H1600V900H-1600Z' : 'M-1600 -900H1600V0H-1600Z',
      `${times(9, i => {
        const [rx, ry] = [r * (1.3 + i * 0.17), r * (0.13 + i * 0.032)];
        const tone = [
          '#FFF6DC',
          '#FFE09A',
          '#FFC05A',
          '#FF9A3E',
          '#F2702E',
          '#D8502E',
          '#A83A3A',
          '#7A2E4A',
          '#4E2450',
        ][i]!;
        return `<ellipse rx="${rx.toFixed(0)}" ry="${ry.toFixed(0)}" fill="none" stroke="${tone}" stroke-width="${(r * 0.075).toFixed(0)}" stroke-dasharray="${140 + i * 40} ${14 + i * 9}" stroke-dashoffset="${(-now * (420 - i * 30)).toFixed(0)}" opacity="${0.95 - i * 0.07}"/>`;
      })}`,
    );
  const thread = many(60, 6, ({ between }) => {
    // Motes run between the prey and the hole, never behind the prey: with fall 0.5 and half a
    // cycle gone, own is 0.75.
    const own = Math.min(1, fall + (1 - fall) * ((now * 0.5 + between(0, 1)) % 1));
    const [px, py] = way(own);
    return disc(
      px + between(-14, 14),
      py + between(-14, 14),
      between(3, 11) * (1 - own * 0.6),
      worldIn(beat.told)[1],
      undefined,
      {
        opacity: from(0.2, 0.34) * (1 - from(0.9, 0.98)),
      },
    );
  });
  const gulp = from(0.84, 0.9) * (1 - from(0.9, 1));
  const drawing =
    night(time) +
    shine(cx, cy, r * 3.4, '#FF8A3A', 0.75) +
    place(disk(false), { x: cx, y: cy, turn: -16 }) +
    place(disc(0, 0, r * 1.2, '#FFB45A') + disc(0, 0, r * 1.12, '#FFE9B8') + disc(0, 0, r * 1.04, '#05030E'), {
      x: cx,
      y: cy,
    }) +
    thread +
    (fall < 0.99
      ? `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)}) scale(${long.toFixed(3)} ${(1 / Math.sqrt(long)).toFixed(3)}) rotate(${(-turn).toFixed(1)})">${body}</g>`
      : '') +
    place(disk(true), { x: cx, y: cy, turn: -16 });
  return whole(drawing, time, 0.14, shine(cx, cy, r * 1.8 * gulp, '#FFE0B0', gulp), [cx, cy]);
}

/** A rock with a tail of fire comes down on a world. */
export function impact(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const now = time * seconds;
  const { wide, high, isTall } = canvasOf(scene);
  const r = Math.min(wide, high) * (isTall ? 0.78 : 0.74);
  const [cx, cy] = [wide * (isTall ? 0.12 : 0.26), high * (isTall ? 0.34 : 0.3)];
  // The point struck lies 0.75 r from the centre, to the upper left, so it is on the planet's
  // face.
  const [hx, hy] = [cx - r * 0.5, cy - r * 0.56];
  const part = Math.min(1, time / 0.5) ** 1.5;
  const [x, y] = [mix(-wide * 1.05, hx, part), mix(-high * 1.02, hy, part)];
  const angle = Math.atan2(hy + high * 1.02, hx + wide * 1.05);
  // Stays 0 until the rock lands at time 0.5, then runs to 1; the whole blast hangs on it.
  const hit = Math.max(0, (time - 0.5) / 0.5);
  const size = mix(0.6, 1.25, part) * r * 0.14;
  const rock = place(
    fill(
      'M0 -46L-560 -150L-420 -60L-760 -20L-430 30L-600 120L0 46Z',
      beam([stop(0, '#FF6A2A', 0), stop(1, '#FFB43A', 1)], -700, 0, 0, 0),
    ) +
      fill(
        'M0 -34L-380 -50L-470 6L-360 40L0 34Z',
        beam([stop(0, '#FFE08A', 0), stop(1, '#FFF6D0', 1)], -440, 0, 0, 0),
      ) +
      fill('M-44 -28L-8 -50L34 -36L50 0L30 38L-12 48L-46 22Z', '#5A4450') +
      fill('M34 -36L50 0L30 38L4 20L10 -14Z', '#8A6A5E'),
    { x, y, scale: size / 46, turn: (angle * 180) / Math.PI },
  );
  // The second ring starts later by 0.3. It ends at hit 0.87, the first at 0.67, and outside its
  // span a ring is an empty string.
  const ring = (late: number) => {
    const own = Math.min(1, Math.max(0, hit * 1.5 - late));
    return own > 0 && own < 1
      ? `<ellipse cx="${hx}" cy="${hy}" rx="${(r * 1.7 * own).toFixed(0)}" ry="${(r * 1.2 * own).toFixed(0)}" transform="rotate(-42 ${hx} ${hy})" fill="none" stroke="#FFE6B0" stroke-width="${(30 * (1 - own)).toFixed(1)}" opacity="${(1 - own).toFixed(2)}"/>`
      : '';
  };
  const grown = Math.min(1, hit * 1.5) ** 0.6;
  // Here size is a share of r and hides the rock's size of the same name. Fifteen lobes stand
  // around a core, and the largest ball must be drawn first, or it would cover the brighter ones.
  const ball = (size: number, tone: string, seed: number) =>
    many(15, seed, ({ between }, i) => {
      const a = (i / 15) * 6.283;
      const far = r * size * grown;
      return disc(hx + Math.cos(a) * far * 0.6, hy + Math.sin(a) * far * 0.6, far * between(0.4, 0.62), tone);
    }) + disc(hx, hy, r * size * grown * 0.8, tone);
  // The clip keeps the burning on the planet, without spilling into the sky.
  const burnt = group(
    { clip: circle(cx, cy, r) },
    disc(
      hx,
      hy,
      r * 1.9 * grown,
      lamp([stop(0, '#FFB43A'), stop(0.45, '#F0602A', 0.92), stop(1, '#7A1E2E', 0)], hx, hy, r * 1.9),
    ),
    many(16, 8, ({ between }) => {
      const a = between(-0.9, 2.4);
      const far = r * between(0.55, 1.5) * grown;
      return disc(hx + Math.cos(a) * far, hy + Math.sin(a) * far, r * between(0.02, 0.07), '#FFE08A');
    }),
  );
  const blast = ball(0.62, '#C8452A', 3) + ball(0.5, '#FF8A2E', 5) + ball(0.36, '#FFD06A', 7) + ball(0.2, '#FFF8E0', 9);
  // -2.3 radians is the direction from the planet's centre to the point struck, so the debris fans
  // outwards, up to 1.25 to either side.
  const thrown = many(46, 5, ({ between }) => {
    const a = -2.3 + between(-1.25, 1.25);
    const far = r * between(0.3, 1.9) * hit ** 0.7;
    const s = between(5, 26);
    return hit > 0
      ? place(fill('M-1 -0.6L0.2 -1L1 0L0.3 0.9L-0.8 0.7Z', shade('#B05A3A', between(0, 0.4))), {
          x: hx + Math.cos(a) * far,
          y: hy + Math.sin(a) * far,
          scale: s,
          turn: now * 200 * between(-1, 1),
        })
      : '';
  });
  // Gone by hit 0.3125, about time 0.66, while the shake fades from 16 to about 0.8 at hit 0.5.
  const flash = hit > 0 ? Math.max(0, 1 - hit * 3.2) : 0;
  const shake = hit > 0 ? 16 * Math.exp(-hit * 6) : 0;
  const drawing = place(
    night(time) +
      shine(cx, cy, r * 1.35, worldIn(beat.told)[0], 0.5) +
      place(world(r, beat.told, now), { x: cx, y: cy }) +
      (hit > 0 ? burnt + thrown + blast + ring(0) + ring(0.3) : rock),
    { x: shake * Math.sin(now * 70), y: shake * Math.cos(now * 63) },
  );
  return whole(
    drawing,
    time,
    0.05,
    (hit > 0 ? shine(hx, hy, r * (0.9 + hit), '#FF8A2A', 0.9 - 0.3 * hit) : shine(x, y, size * 5, '#FFB45A', 0.8)) +
      (flash > 0 ? rect(-1500, -1500, 3000, 3000, '#FFF6E0', 0, { opacity: flash }) : ''),
  );
}
