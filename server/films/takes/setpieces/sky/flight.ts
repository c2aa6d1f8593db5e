/*
 * Draws two scenes in the air. `aloft` holds up to three flyers near the middle while land and
 * clouds slide beneath them, with `flying` choosing how each is carried; `overbow` sends the first
 * player along an arc over a rainbow or the moon. Both recompute every position from the scene's
 * time, so a frame can be drawn without the one before it. The order in which the strings are
 * joined decides what lies in front.
 */
import { beam } from '../../../../../art/lib/svg';
import { isBeast, isSwimming, isWinged, onWing } from '../../deeds/animals/bodies';
import { disc, fill, many, mix, place, rect, shine } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import type { Player, Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { type Canvas, canvasOf, whole } from '../canvas';
import { ridden } from '../legends/wings';
import { landBelow } from './below';

import { cloudIn, heaven, skyFor } from './heaven';

/** High above the land. */

/** People fly as they dream of it: on their belly, with both arms before them. */
function flying(one: Player, now: number, room: number, told: string) {
  // A dragon is checked before other mounts because it has its own drawing. The player is handed
  // over as its rider only when the dragon is the mount.
  const dragon = one.mount ?? one.thing;
  if (dragon?.name === 'dragon')
    return place(ridden(dragon, one.mount && one, now, told), {
      scale: (room * 1.56) / 1060,
      turn: -7 + 4 * Math.sin(now * 1.4),
    });
  if (one.mount) {
    const { box, tall } = saddleOf(one.mount);
    const wide = (tall * box.width) / box.height;
    // The smallest of three limits: a fixed maximum, the width and the height. The same tall + 250
    // is halved for y below, which brings mount and rider level with the middle.
    const size = Math.min(1.1, (room * 1.42) / wide, (room * 1.3) / (tall + 250));
    const put = { turn: -6 + 3 * Math.sin(now * 1.7), isAloft: true };
    return place(mounted(one, put, now * 0.9, false, { wind: 0.7, wave: now }), {
      x: -wide * size * 0.04,
      y: (tall + 250) * size * 0.5,
      scale: size,
    });
  }
  if (!one.isPerson) {
    const size = Math.min(room / one.wide, (room * 0.8) / one.tall);
    // Winged creatures and things that aren't beasts go on wings; other beasts run through the
    // air.
    const put =
      isWinged(one) || !isBeast(one)
        ? onWing(one, now * 0.7, { scale: size })
        : { scale: size, isAloft: true, as: { gait: 'run' as const, phase: (now * 0.8) % 1 } };
    // The order of the spreads matters: for a swimmer the empty `as` replaces what `put` brought,
    // so a swimming beast doesn't gallop. `y` and `turn` come last and win over `put`.
    return one.draw({
      ...put,
      ...(isSwimming(one) && { as: {} }),
      y: one.tall * size * 0.5,
      turn: -7 + 4 * Math.sin(now * 1.4),
    });
  }
  const size = (room * 0.96) / one.tall;
  // Degrees of tilt from upright, between 61 and 71, which lays a person nearly flat.
  const a = 66 + 5 * Math.sin(now * 1.5);
  // Animals in clothes have short legs.
  const half = one.tall * size * (one.look?.described?.beast ? 0.4 : 0.62);
  const rad = (a * Math.PI) / 180;
  // A figure turns around its feet, so it is moved back by `half` along the tilted body to bring
  // its middle to the origin. At 66 degrees and a half of 100 that is x = -91 and y = 41.
  return one.draw({
    x: -Math.sin(rad) * half,
    y: Math.cos(rad) * half,
    scale: size,
    turn: a,
    isAloft: true,
    pose: {
      isAloft: true,
      face: 'cheer',
      gaze: 0.7,
      nod: -16,
      arms: [
        [150, 168],
        [-158, -176],
      ],
      legs: [
        [10 + 7 * Math.sin(now * 4), 16],
        [-8 - 7 * Math.sin(now * 4), -4],
      ],
      wind: -0.5,
      wave: now,
    },
  });
}

const bank = (canvas: Canvas, passed: number, y: number, colour: string, seed: number) =>
  many(4, seed, ({ between }) => {
    // Speeds above 1 make these clouds pass faster than the land, as things close by do.
    const [far, size] = [between(1.4, 2), between(90, 190)];
    // Keeps a cloud in a band of 3000 around the middle. `passed` keeps growing, so the inner
    // remainder turns negative and 3000 is added: start 200 with 950 travelled gives -750, then
    // 2250, then x = 750.
    const x = ((((between(0, 3000) - passed * far) % 3000) + 3000) % 3000) - 1500;
    return puff(x, y + between(-50, 50) * (canvas.isTall ? 2 : 1), size, colour, 1);
  });

/** Over a land in which everything is tiny. */
export function aloft(scene: Scene): Shown {
  const { by, time, seconds, beat, isNight } = scene;
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const passed = now * 190;
  // Negative, so the skyline lies above the middle and most of the picture is land.
  const horizon = -high * (isTall ? 0.3 : 0.34);
  const { tone, glow } = skyFor(scene);
  const flyers = by.slice(0, 3);
  // The space for one flyer, cut by a third when several share the sky.
  const room = Math.min(wide * 1.2, high * 1.15) / (flyers.length > 1 ? 1.5 : 1);
  // `glow` must be a six-digit hex colour, since 00 is appended to make its transparent ends. One
  // bank of clouds is painted before the flyers, above the horizon, and a faster one after them at
  // the lower edge, so they fly between the two. Neighbours are put on opposite sides and 0.7
  // seconds apart in their movements.
  const drawing =
    heaven(scene, horizon) +
    landBelow({ wide, high, horizon, passed, now, tone, isNight, told: `${beat.told} ${scene.place}` }) +
    rect(-1600, horizon - 60, 3200, 150, beam([`${glow}00`, glow, `${glow}00`], 0, horizon - 60, 0, horizon + 90), 0, {
      opacity: 0.4,
    }) +
    // What is below is in their shadow.
    disc(-60, high * 0.72, room * 0.2, '#0A1A1E', room * 0.045, { opacity: 0.22 }) +
    bank(canvas, passed, horizon - high * 0.3, cloudIn(scene, 0.45), 3) +
    flyers
      .map((one, i) =>
        place(flying(one, now + i * 0.7, room, beat.told ?? ''), {
          x: mix(-wide * 0.16, wide * 0.04, time) + (i % 2 ? -1 : 1) * (flyers.length > 1 ? room * 0.44 : 0),
          y:
            -high * (isTall ? 0.12 : 0.08) +
            24 * Math.sin(now * 1.6 + i) +
            (flyers.length > 1 ? (i - 0.5) * room * 0.34 : 0),
        }),
      )
      .join('') +
    bank(canvas, passed * 1.4, high * 1.02, cloudIn(scene, 0.08), 8);
  return whole(drawing, time, 0.05);
}

/**
 * From the outermost band inwards. Each radius is 0.058 r smaller than the last and the stroke is
 * 0.062 r wide, so the bands overlap slightly and leave no gaps.
 */
const BOW = ['#E8404E', '#F58A2E', '#F7D23E', '#4EBF62', '#3E8EE8', '#8A52D8'];

/** In one leap over a rainbow or the moon, with stars behind them; whoever is there cheers on a hill. */
export function overbow(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  // The scene needs at least one player; there is no other leaper to fall back on.
  const one = by[0]!;
  const isMoon = /\bmoon\b/i.test(beat.told ?? '');
  const part = from(0.1, 0.92);
  const r = Math.min(wide * 0.66, high * 0.84);
  const cy = high * (isTall ? 0.3 : 0.74);
  const size = Math.min((r * 0.92) / one.wide, (r * 0.74) / one.tall);
  // Slightly more than the bow's radius, so the leap passes just outside it. The moon's top is at
  // 0.92 r and is cleared as well.
  const lift = r + one.tall * size * 0.06;
  // Y points down, so -90 degrees is the top. The leap runs from -146 at the left to -38 at the
  // right and is at -92, almost the highest point, halfway through.
  const a = mix(-146, -38, part) * (Math.PI / 180);
  const at = (angle: number) => [Math.cos(angle) * lift * 1.02, cy + Math.sin(angle) * lift] as const;
  const [x, y] = at(a);
  const { tone, glow } = skyFor(scene);
  const hill = (shift: number, up: number, colour: string) =>
    fill(
      `M-1600 ${high + 400}V${high - up * 0.5}Q${-600 + shift} ${high - up * 1.3} ${shift} ${high - up}T1600 ${high - up * 0.7}V${high + 400}Z`,
      colour,
    );
  const arc = isMoon
    ? shine(0, cy - r * 0.42, r * 1.2, '#FFF4C8', 0.6) +
      disc(0, cy - r * 0.42, r * 0.5, '#FFF1C4') +
      disc(-r * 0.16, cy - r * 0.5, r * 0.09, '#EBD9A4') +
      disc(r * 0.18, cy - r * 0.3, r * 0.13, '#EBD9A4')
    : BOW.map((colour, i) => {
        const own = r * (1 - i * 0.058);
        // A half circle on two straight legs of 60. Their ends are covered by the puffs added
        // afterwards.
        return `<path d="M${-own} ${cy + 60}V${cy}A${own} ${own} 0 0 1 ${own} ${cy}V${cy + 60}" fill="none" stroke="${colour}" stroke-width="${(r * 0.062).toFixed(0)}"/>`;
      }).join('') +
      [-1, 1]
        .map(
          side =>
            puff(side * r * 0.86, cy + 56, r * 0.27, cloudIn(scene, 0), 1) +
            puff(side * r * 0.72, cy + 84, r * 0.2, cloudIn(scene, 0.06), 1),
        )
        .join('');
  const trail = many(36, 5, ({ between }, i) => {
    // Stars lie on the path already flown, the first 0.16 behind the leaper. The tail lengthens
    // with the leap until it spans 1.7 radians, at about 0.71 of the way.
    const back = a - (i / 36) * Math.min(1.7, part * 2.4) - 0.16;
    const [px, py] = at(back);
    // Dividing by 40 and not by the 36 stars keeps the last one at an eighth of its size instead
    // of nearly none.
    const s = between(0.5, 1.7) * (1 - i / 40) * (r / 330);
    return part > 0.03
      ? place(fill('M0 -14L4 -4L14 0L4 4L0 14L-4 4L-14 0L-4 -4Z', i % 2 ? '#FFF3B8' : BOW[i % 6]!), {
          x: px + between(-26, 26),
          y: py - one.tall * size * 0.3 + between(-50, 60),
          scale: s,
          turn: now * 120 + i * 20,
        })
      : '';
  });
  // People stretch out in a fixed pose. Others go through a quarter of a running stride over the
  // whole leap, so it reads as one bound.
  const jumper = one.isPerson
    ? {
        pose: {
          face: 'cheer' as const,
          isAloft: true,
          arms: [
            [130, 150],
            [-130, -150],
          ] as const,
          legs: [
            [66, 0],
            [-40, -70],
          ] as const,
          wind: 0.7,
          wave: now,
        },
      }
    : { as: { gait: 'run' as const, phase: mix(0.18, 0.42, part) } };
  // Up to three onlookers. The absolute sine makes them hop, since they never sink below their
  // ground line, and `i` puts them out of step.
  const fans = to.slice(0, 3).map((fan, i) =>
    fan.draw({
      x: (isTall ? -wide * 0.5 : -r - 190) + i * 190,
      y: high - (isTall ? 60 : 24) - Math.abs(Math.sin(now * 4 + i)) * 22,
      scale: Math.min(0.9, (high * (isTall ? 0.42 : 0.62)) / fan.tall),
      pose: {
        face: 'cheer',
        nod: -8,
        gaze: 0.5,
        arms: [
          [150 + 12 * Math.sin(now * 8), 165],
          [-150 + 12 * Math.sin(now * 8), -165],
        ],
      },
    }),
  );
  // The hills follow the bow so that they stand in front of it, and the stars come before the
  // leaper so that none covers it. The turn from -34 to 34 points it upwards at first and
  // downwards at the end.
  const drawing =
    heaven(scene, high * 0.5, false) +
    many(7, 4, ({ between }) =>
      puff(between(-1, 1) * wide, between(-0.9, 0.2) * high, between(60, 130), cloudIn(scene, 0.5), 1),
    ) +
    arc +
    hill(200, high * 0.2, tone('#5EA85A', 0.2)) +
    hill(-260, high * 0.12, tone('#3E8A4A')) +
    trail +
    one.draw({ x, y: y + one.tall * size * 0.08, scale: size, isAloft: true, turn: mix(-34, 34, part), ...jumper }) +
    fans.join('');
  return whole(drawing, time, 0.03, shine(x, y - 60, r * 0.7, glow, 0.3));
}
