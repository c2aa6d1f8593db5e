/*
 * Draws two full-screen storm shots as SVG text, worked out afresh from the scene's time. The
 * first carries a funnel from the horizon to the front: the funnel and its debris are drawn in
 * their own units and then placed as one group, while those it takes along are sorted before or
 * behind it by their angle. The second lets three bolts hit a target, which then burns. Y grows
 * downwards and the ground is near 0, so heights are negative; later strings cover earlier ones.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, shine, sway, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { named } from '../props';

/** What comes down from the clouds, and what becomes of those below. */

const shapeOf = (up: number) => 46 + 400 * up ** 1.5;

/** Its foot is on 0, 0, and its head in the clouds, so high up; `now` is for how long it has turned. */
function funnel(now: number, high: number) {
  // Nineteen heights from 0 to 1 with both ends included, so the outline reaches the foot and the
  // head exactly.
  const steps = Array.from({ length: 19 }, (_, i) => i / 18);
  // How far the axis is pushed sideways at a share of the height. It is 0 at the foot, which
  // therefore stays on 0, 0, and swings between 70 and 190 at the head.
  const bend = (up: number) => 60 * Math.sin(now * 1.7 + up * 3.4) * up + 130 * up ** 2;
  // One point of the wall: the axis plus or minus the half width, which ripples by at most 6
  // percent. At the head that half width is about 446, at the foot 46.
  const edge = (side: number, up: number) =>
    `${(bend(up) + side * shapeOf(up) * (1 + 0.06 * Math.sin(now * 5 + up * 19))).toFixed(0)} ${(-up * high).toFixed(0)}`;
  // Up the left wall and then down the right one. Without the reversal the path would jump back to
  // the foot and cross itself.
  const outline = `M${steps.map(up => edge(-1, up)).join('L')}L${steps
    .toReversed()
    .map(up => edge(1, up))
    .join('L')}Z`;
  const band = (i: number) => {
    // The 13 bands are evenly spaced, climb 0.16 of the height each second and start again at the
    // foot. With i = 6 and now = 4 this is 0.46 + 0.64 = 1.10, so 0.10. The opacity below goes to
    // 0 at both ends, which hides the jump.
    const up = (i / 13 + now * 0.16) % 1;
    const [wide, y, x] = [shapeOf(up), -up * high, bend(up)];
    // The two curves sag by different amounts, so each band is a crescent, thickest in the middle,
    // like the front half of a ring.
    const sag = 16 + wide * 0.2;
    return fill(
      `M${x - wide} ${y}Q${x} ${y + sag * 2.1} ${x + wide} ${y - sag * 0.3}Q${x + wide * 0.2} ${y + sag * 1.2} ${x - wide} ${y}Z`,
      i % 2 ? '#B9B3C6' : '#3C374C',
      { opacity: (i % 2 ? 0.5 : 0.55) * Math.min(1, up * 6, (1 - up) * 5) },
    );
  };
  return {
    bend,
    drawing:
      fill(outline, beam(['#8A8399', '#6A6379', '#3E384E'], -300, 0, 420, 0)) +
      times(13, band) +
      many(16, 5, ({ between }, i) => {
        // An angle on a flat ring, 150 across and 16 deep to either side, which makes the dust
        // seem to circle the foot.
        const a = between(0, 6.283) + now * 3;
        return disc(
          Math.cos(a) * 150,
          6 + 16 * Math.sin(a),
          between(34, 74),
          i % 2 ? '#A79A94' : '#857A7C',
          undefined,
          {
            opacity: 0.75,
          },
        );
      }),
  };
}

/** All that it has taken along goes round it: behind it, and before it. */
function debris(now: number, grown: number, high: number) {
  const pieces = Array.from({ length: 26 }, (_, i) => {
    // Each piece climbs from 0.04 to 0.84 of the height and starts over. For i = 10 and now = 2:
    // 1.37 + 0.24 = 1.61, which wraps to 0.61 and gives 0.528.
    const up = ((i * 0.137 + now * 0.12) % 1) * 0.8 + 0.04;
    const a = now * 4.2 + i * 2.1;
    const [x, y] = [Math.cos(a) * (shapeOf(up) + 70), -up * high + Math.sin(a) * 24];
    const d = ['M-26 -7H24L28 7H-22Z', 'M-20 0L0 -20L22 -4L6 15Z', 'M-34 -4H34V4H-34Z', 'M-11 -11H11V11H-11Z'][i % 4]!;
    const drawing = place(fill(d, ['#A4483A', '#5A4234', '#C9A46A', '#3E6A48'][i % 4]!), {
      x,
      y,
      turn: now * 240 + i * 50,
      scale: 1.15 * grown,
    });
    // The same sine moves the piece up the picture when negative, so the far half of the orbit is
    // both higher and behind.
    return { drawing, isBehind: Math.sin(a) < 0 };
  });
  // The order matters to the caller: first what is behind, then what is before. Each piece is in
  // just one of the two strings.
  return [true, false].map(isBehind => pieces.map(one => (one.isBehind === isBehind ? one.drawing : '')).join('')) as [
    string,
    string,
  ];
}

/** From the horizon to where we stand; whoever is in its way is taken along, and the others run. */
export function whirlwind(scene: Scene): Shown {
  const { time, seconds, from, by, to, side, top, setting } = scene;
  const now = time * seconds;
  const near = from(0, 0.85);
  // Place and scale change together, so that it seems to come nearer: from 170 above the ground
  // line at 0.42 of its size, down to 0 at full size.
  const [x, y, size] = [mix(side * 0.5, side * 0.16, near), mix(-170, 0, near), mix(0.42, top > 1000 ? 1.2 : 1, near)];
  // Its head is in the clouds, however near it is.
  const high = (top * 0.93 + y) / size;
  // The height is in the funnel's own units, so the scale it is placed with cancels out. With top
  // = 700 at the start: (651 - 170) / 0.42 is about 1145, and -170 - 1145 * 0.42 puts the head at
  // -651, which is 0.93 of top.
  const wind = funnel(now, high);
  const [behind, before] = debris(now, near, high);
  const own = /\b(?:farm|field|barn|meadow|village)\b/.test(setting) ? named('cow') : undefined;
  const taken = to.length ? to.slice(0, 3) : own ? [own] : [];
  const lifts = taken.map((one, i) => {
    const up = from(0.34 + i * 0.08, 0.98);
    const a = 2.6 + now * 2.3 * Math.min(1, up * 4) + i * 2;
    // Shrinks whatever is taller than 300 or wider than 420, but never enlarges.
    const large = Math.min(1, 300 / one.tall, 420 / one.wide);
    const far = (shapeOf(up * 0.55) + 190) * size;
    const at = up <= 0 ? -side * 0.42 + i * 130 : x + Math.cos(a) * far;
    const start = -side * 0.42 + i * 130;
    // Over the first third of the climb it is blended from its standing place into the orbit. At
    // up = 0.1 it is 0.3 of the way; without this it would jump onto the circle.
    const part = Math.min(1, up * 3);
    const drawing = one.draw({
      x: mix(start, at, part),
      y: mix(30, -up * 560 * size - 60, part) + Math.sin(a) * 26 * part,
      scale: large,
      turn: up > 0 ? now * 130 * part : 0,
      isAloft: up > 0,
      as: { gait: up > 0 ? 'run' : 'stand', phase: (now * 1.8) % 1 },
      pose: {
        face: 'scream',
        arms: [
          [120, 150],
          [-120, -150],
        ],
        wind: 1,
        wave: now * 2,
      },
    });
    // While still being pulled in it counts as in front, whatever its angle. Only on the full
    // orbit may it pass behind the funnel.
    return { drawing, isBehind: part >= 1 && Math.sin(a) < 0 };
  });
  const flees = by.slice(0, 3).map((one, i) => {
    // Counted in strides: one whole number is one full swing of both legs, and the 0.3 keeps the
    // runners out of step.
    const step = now * 1.9 + i * 0.3;
    const runs = from(0.3, 0.42);
    const large = Math.min(1, 460 / one.tall);
    return one.draw({
      x: mix(-side * 0.2, -side * 0.62, from(0.3, 1)) + i * 190,
      y: 90 - Math.abs(Math.sin(step * 6.283)) * 16 * runs,
      scale: large,
      flip: runs > 0.5,
      pose:
        runs > 0.5
          ? {
              face: 'scream',
              lean: 14,
              gaze: -0.3,
              legs: [
                [44 * Math.sin(step * 6.283), 20],
                [-44 * Math.sin(step * 6.283), -50],
              ],
              arms: [
                [150, 160],
                [-150, -160],
              ],
              wind: -0.8,
              wave: now,
            }
          : { gaze: 0.9, face: 'shocked', wind: -0.6, wave: now },
      as: { gait: runs > 0.5 ? 'run' : 'stand', phase: step % 1 },
    });
  });
  // These lie across the head of the funnel, at 0.88 to 1.04 of top, and are drawn after it, so
  // its flat upper edge is covered.
  const clouds = many(26, 4, ({ between }, i) =>
    disc(
      between(-1.2, 1.2) * side + 30 * sway(time, 1, i / 7),
      -top * between(0.88, 1.04),
      between(190, 380),
      i % 3 ? '#4A4560' : '#5E5874',
      between(60, 110),
    ),
  );
  const flash = [0.21, 0.56, 0.78].some(at => time > at && time < at + 0.03);
  return {
    drawing:
      rect(-3000, -3000, 6000, 3000 - 150, beam(['#2E2A42', '#6A6480'], 0, -1300, 0, -150), 0, {
        opacity: 0.82 * from(0, 0.2),
      }) +
      lifts.map(one => (one.isBehind ? one.drawing : '')).join('') +
      place(behind + wind.drawing + before, { x, y, scale: size }) +
      clouds +
      lifts.map(one => (one.isBehind ? '' : one.drawing)).join('') +
      many(30, 8, ({ between }) => {
        // Streaks run to the right at 1500 a second and wrap at 2600. One that began at 2000 is at
        // 3500 after a second, which wraps to 900 and is drawn at -400.
        const at = ((between(0, 2600) + now * 1500) % 2600) - 1300;
        return line(`M${at} ${between(-700, 140)}l60 ${between(-10, 10)}`, '#D8CFC4', between(2, 5), { opacity: 0.5 });
      }) +
      flees.join(''),
    glow: flash ? rect(-3000, -3000, 6000, 6000, '#C8D4FF', 0, { opacity: 0.35 }) : undefined,
    view: { x: 5 * Math.sin(now * 31) * near, y: top > 1000 ? -620 : -268, zoom: 1, isExact: true },
    isAlone: true,
  };
}

/** Out of black clouds into whatever stands highest; it splits, and burns. */
export function strike(scene: Scene): Shown {
  const { time, seconds, from, by, to, top } = scene;
  const now = time * seconds;
  const goal = to[0] ?? named('oak');
  // With no target there is nothing to measure the shot by, so it stays empty.
  if (!goal) return { drawing: '' };
  // Unlike the people, the target may be enlarged: it grows until it meets the height or the width
  // limit, whichever comes first.
  const size = Math.min((top > 1000 ? 860 : 560) / goal.tall, 900 / goal.wide);
  const peak = -goal.tall * size * 0.9;
  const hits = [0.28, 0.37, 0.45];
  // The index of the bolt that is on, or -1. Each lasts 0.07 and ends before the next begins. The
  // first has index 0, so tests must compare with >= 0.
  const on = hits.findIndex(at => time > at && time < at + 0.07);
  const burns = from(0.34, 0.6);
  const bolt = (seed: number) => {
    // Each bolt starts elsewhere in the clouds, at 160, 40 or -80, and x and y then carry the end
    // of one piece over to the next.
    let [x, y] = [160 - seed * 120, -top];
    const main = many(8, seed + 3, ({ between }, i) => {
      // Heights are evenly spaced, and each joint is drawn 30 percent closer to the middle before
      // it is jittered: from 160 to 112, give or take 90. The last joint is fixed, so the bolt
      // meets the target's peak exactly.
      const [nx, ny] = i === 7 ? [0, peak] : [mix(x, 0, 0.3) + between(-90, 90), mix(-top, peak, (i + 1) / 8)];
      const d = `M${x} ${y}L${nx} ${ny}`;
      const twig =
        between(0, 1) > 0.45
          ? line(`M${nx} ${ny}l${between(-190, 190)} ${between(80, 190)}l${between(-60, 60)} 70`, '#DCE8FF', 6)
          : '';
      // This must come after the path and the twig are built, and before the next piece, or the
      // pieces would not join up.
      [x, y] = [nx, ny];
      return line(d, '#8AB0FF', 40, { opacity: 0.5 }) + line(d, '#FFFFFF', 17) + twig;
    });
    return main + shine(0, peak, 460, '#DCE8FF', 1);
  };
  const shake = on >= 0 ? 9 * Math.sin(now * 90) : 0;
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#0C0E26', 0, { opacity: 0.5 }) +
      many(24, 9, ({ between }, i) =>
        disc(
          between(-900, 900) + now * 14,
          -top * between(0.86, 1.06),
          between(150, 300),
          i % 3 ? '#23233E' : '#34345A',
          between(60, 110),
        ),
      ) +
      goal.draw({ scale: size, turn: 4 * burns, isAloft: burns > 0 }) +
      (burns > 0
        ? many(13, 7, ({ between }, i) =>
            place(flame((now * 1.3 + i * 0.17) % 1), {
              x: between(-0.34, 0.34) * goal.wide * size,
              y: mix(peak * 0.98, peak * 0.34, i / 12),
              scale: Math.max(0.01, between(0.5, 1.15) * burns),
            }),
          )
        : '') +
      by
        .filter(one => one.isPerson || one.high < 2)
        .slice(0, 2)
        .map((one: Player, i) =>
          one.draw({
            x: i ? 430 : -430,
            y: 60,
            flip: i > 0,
            scale: Math.min(1, 420 / one.tall),
            pose:
              time > 0.3
                ? {
                    face: 'shocked',
                    lean: -12,
                    gaze: 0.8,
                    arms: [
                      [100, 150],
                      [-70, -150],
                    ],
                  }
                : { gaze: 0.7, nod: -6, face: 'worry' },
          }),
        )
        .join(''),
    glow:
      (on >= 0 ? bolt(on) + rect(-3000, -3000, 6000, 6000, '#B8CCFF', 0, { opacity: 0.3 }) : '') +
      shine(0, peak * 0.6, 620 * burns, '#FF8A2A', 0.7 * burns * (0.9 + 0.1 * Math.sin(now * 17))) +
      many(34, 6, ({ between }) => {
        // The life of a spark, from 0 to 1 and round again. It fades to nothing as it reaches 1,
        // so its return to the fire is not seen, and burns keeps all sparks out before the fire
        // starts.
        const own = (now * between(0.4, 0.8) + between(0, 1)) % 1;
        return disc(between(-240, 240) + 60 * own, peak * 0.4 - 620 * own, between(4, 10), '#FFC46A', undefined, {
          opacity: burns * (1 - own),
        });
      }),
    view: { x: shake, y: (top > 1000 ? -600 : -262) + shake, zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
