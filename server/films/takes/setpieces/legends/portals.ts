/*
 * Draws two pieces of magic: a ring of light that opens and lets something through, and a jar
 * whose fireflies fill the room. Spans of the scene say how far the staged steps have come, while
 * the clock keeps swirl, sparks and blinking going. The portal takes its visitor from the cast or,
 * failing that, from the told words, and clips it so that it seems to reach out of the hole. Both
 * functions end in shown, handing over the drawing, the bounds to frame and a layer of glow.
 */
import { magicOf } from '../../deeds/matter/magic';
import { cut, disc, fill, line, many, mix, type Point, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown } from '../kit';
import { dragonAt } from './dragon';

/** What opens, and what comes out of it. */

const CLAW = /\b(?:claws?|paws?|talons?|hands?|tentacles?|arms?)\b/i;
/** So large that only this of it fits through; it points to the left. */
const claw = (grip: number) =>
  fill('M900 -150C600 -170 300 -150 120 -120L60 110C300 170 640 160 900 150Z', '#5A4A6E') +
  fill('M900 20C640 60 300 70 90 40L60 110C300 170 640 160 900 150Z', '#3E3250') +
  times(4, i => {
    // The upper two fingers turn one way and the lower two the other, so grip closes the hand: at
    // 0 they stand at -34, -12, 10 and 32, at 1 they draw together to -20, 2, -2 and 20.
    const turn = -34 + i * 22 + grip * (i < 2 ? 14 : -12);
    return place(
      fill('M80 -44C0 -56 -120 -44 -190 -16C-130 30 -10 44 80 44Z', i % 2 ? '#6A587E' : '#5A4A6E') +
        fill('M-170 -26C-250 -30 -320 10 -350 70C-290 40 -220 30 -160 14Z', '#F0E6D0') +
        fill('M-170 0C-230 6 -300 30 -350 70C-290 40 -220 30 -160 14Z', '#C8BCA4'),
      { x: 110, y: -90 + i * 62, turn },
    );
  }) +
  times(5, i => disc(330 + i * 110, -60 + (i % 2) * 70, 22, '#7A6892'));

/** It grows out of nothing, and turns; then there is somebody in it. */
export function portal(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const caster = by[0];
  // A receiver comes before a thing. With neither, words such as claw or tentacle in the told text
  // bring the great claw, and otherwise a pair of eyes looks out.
  const guest: Player | undefined = to[0] ?? what;
  const colour = magicOf(scene) === '#8AD4FF' ? '#B07AFF' : magicOf(scene);
  const open = from(0.12, 0.38);
  // Starts after open is complete at 0.38, so the hole has its full radii of 230 and 330 before
  // anything moves through it.
  const comes = from(0.44, 0.76);
  const x = isUp ? 130 : 200;
  const y = -330;
  const [rx, ry] = [230 * open, 330 * open];
  const ring = (part: number, tone: string, wide: number, opacity = 1) =>
    `<ellipse cx="${x}" cy="${y}" rx="${(rx * part).toFixed(1)}" ry="${(ry * part).toFixed(1)}" fill="none" stroke="${tone}" stroke-width="${wide}" opacity="${opacity}"/>`;
  // Five arms lie a fifth of a turn apart, 6.283 being a full turn in radians. Along an arm the
  // radius falls from 1 to about 0.13 while the angle gains 0.42 a step, which winds it inwards.
  const swirl = times(5, i => {
    const a = clock * 2 + (i * 6.283) / 5;
    const path = times(14, n => {
      const r = 1 - n / 15;
      const turn = a + n * 0.42;
      return `${n ? 'L' : 'M'}${(x + rx * r * Math.cos(turn)).toFixed(1)} ${(y + ry * r * Math.sin(turn)).toFixed(1)}`;
    });
    return line(path, i % 2 ? '#FFFFFF' : colour, 13 * open + 1, { opacity: 0.4 });
  });
  // The sparks flicker between 0.96 and 1.1 of the hole's radii, so they straddle its rim and
  // soften it.
  const edge = times(26, i => {
    const a = (i / 26) * 6.283 + clock * 1.2;
    const far = 1.03 + 0.07 * Math.sin(clock * 9 + i * 3);
    return disc(
      x + rx * far * Math.cos(a),
      y + ry * far * Math.sin(a),
      (13 + (i % 4) * 6) * open,
      i % 3 ? colour : '#FFFFFF',
    );
  });
  const size = caster ? 580 / caster.tall : 1;
  const px = isUp ? -250 : -380;
  const isClaw = !guest && CLAW.test(told);
  // Until comes passes 0.4 a person holds both hands out; after that the arms of the pose are left
  // to count. Surprise is kept for a guest who isn't named as a monster, so the claw and the eyes,
  // which have no guest, get a scream.
  const person = caster?.draw({
    x: px - 30 * comes,
    y: 60,
    scale: size,
    hands:
      caster.isPerson && comes < 0.4
        ? [
            [px + 140, -330 + 10 * Math.sin(clock * 9)],
            [px + 170, -390 + 10 * Math.sin(clock * 8)],
          ]
        : undefined,
    pose: {
      face:
        comes > 0.4
          ? guest && !/monster|demon|dragon|giant/.test(`${guest.noun} ${guest.name}`)
            ? 'surprise'
            : 'scream'
          : 'stern',
      gaze: 0.95,
      lean: comes > 0.4 ? -13 : 6 * open,
      arms: [
        [70, 150],
        [-60, -140],
      ],
      wind: -0.8 * open,
      wave: clock,
    },
  });
  // Two half arcs are needed, because SVG draws nothing for an arc that ends where it began. The
  // radii are kept at 1 or more, since an arc with radius 0 becomes a straight line.
  const inner = `M${x - rx} ${y}A${Math.max(1, rx)} ${Math.max(1, ry)} 0 1 1 ${x + rx} ${y}A${Math.max(1, rx)} ${Math.max(1, ry)} 0 1 1 ${x - rx} ${y}Z`;
  // Out of the hole there is no edge before it: it reaches over that to the left.
  const free = `${inner}M-3000 -3000H${x}V3000H-3000Z`;
  // In a wide picture the claw goes from 760, beyond the hole's right edge at 430, to 70. Clipped
  // by free, it shows inside the ellipse or left of x, so the right rim hides what isn't through
  // yet. Both outlines in free run clockwise, so under SVG's nonzero rule their overlap stays
  // filled.
  const at: Point = guest
    ? [mix(x + 130, x - (isUp ? 80 : 130), comes), 50]
    : [mix(x + 560, x - 130, comes), y + 40 + 12 * Math.sin(clock * 5)];
  const isDragon = guest?.name === 'dragon';
  // Goes from the special case to the general one. An ordinary guest grows from half size to full,
  // and counts as aloft until comes is 0.9, because it is still on its way from inside the hole
  // down to the floor.
  const thing = isDragon
    ? place(
        dragonAt(guest!, clock, [-230, -330 + 14 * Math.sin(clock * 2)], { jaw: 0.8 * from(0.74, 0.84), gaze: -1 }),
        {
          x: mix(x + 800, x + 300, comes),
          y: 60,
          scale: 0.9,
        },
      )
    : guest
      ? guest.draw({
          x: at[0],
          y: mix(y + 260, at[1], comes),
          flip: true,
          scale: (guest.isPerson ? 540 / guest.tall : seenAs(guest, 330, 560)) * mix(0.5, 1, comes),
          isAloft: comes < 0.9,
          as: { gait: comes < 0.96 ? 'walk' : 'stand', phase: (clock * 0.9) % 1 },
        })
      : isClaw
        ? place(claw(Math.sin(clock * 4)), { x: at[0], y: at[1], scale: 0.9 })
        : times(
            2,
            i =>
              disc(x - 60 + i * 120, y - 30, 34 * comes, '#FFE25A', 46 * comes) +
              disc(x - 66 + i * 120, y - 30, 11 * comes, '#1E1428', 36 * comes),
          );
  // The visitor is painted last, in front of the ring and the caster, and not before the hole is
  // half open.
  return shown(
    scene,
    (open > 0.02 ? fill(inner, '#1A0E38') + swirl + ring(1, colour, 26) + ring(0.93, '#FFFFFF', 8, 0.8) + edge : '') +
      (person ?? '') +
      (comes > 0.01 && open > 0.5 ? cut(free, thing) : ''),
    isUp ? { left: -370, right: 390, top: -760, low: 110 } : { left: -560, right: 560, top: -720, low: 110 },
    {
      glow:
        shine(x, y, 560 * open, colour, 0.5) +
        many(36, 5, ({ between }) => {
          // The motes run inwards: at own 0 they are far out and transparent, at own 1 they reach
          // the centre, so the hole seems to draw them in.
          const own = (clock * between(0.3, 0.7) + between(0, 1)) % 1;
          const a = between(0, 6.283);
          return disc(
            x + rx * 1.6 * (1 - own) * Math.cos(a),
            y + ry * 1.4 * (1 - own) * Math.sin(a),
            between(3, 8),
            colour,
            undefined,
            { opacity: open * own },
          );
        }),
    },
  );
}

/** A lid, and then the whole room is full of small lights. */
export function fireflies(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const [opens, out] = [from(0.16, 0.3), from(0.28, 0.8)];
  const size = (one.tall < 400 ? 500 : 580) / one.tall;
  const jar: Point = [isUp ? 70 : 90, -one.tall * size * 0.42];
  const px = isUp ? -70 : -80;
  const wide = isUp ? 430 : 760;
  // The second hand stays at the lid until opens is 0.9, then comes down to help hold the jar.
  // Whoever isn't a person gets no hand positions.
  const person = one.draw({
    x: px,
    y: 60,
    scale: size,
    hands: one.isPerson
      ? [[jar[0] - 26, jar[1] + 56], opens < 0.9 ? [jar[0] - 10, jar[1] - 66] : [jar[0] - 44, jar[1] + 40]]
      : undefined,
    pose: { face: out > 0.3 ? 'love' : opens > 0.2 ? 'surprise' : 'fear', gaze: 0.7, nod: mix(10, -18, out) },
  });
  const glass =
    fill('M-50 -56H50Q66 -40 66 -20V70Q66 90 44 90H-44Q-66 90 -66 70V-20Q-66 -40 -50 -56Z', '#DFF2FF', {
      opacity: 0.5,
    }) +
    line('M-44 -20V60', '#FFFFFF', 8, { opacity: 0.7 }) +
    place(fill('M-54 -16H54V10H-54Z', '#B87A3A'), { x: 80 * opens, y: -64 - 60 * opens, turn: 50 * opens });
  // Runs twice, for the dots and for their glow. The two match as long as both passes take the
  // same numbers from between, so the calls to it must not depend on isGlow.
  const lights = (isGlow: boolean) =>
    many(80, 6, ({ between }, i) => {
      const late = between(0, 0.4);
      // The factor 1.5 makes up for late starters: the latest sets off at out 0.27 and, as 1.5 -
      // 0.4 is 1.1, has arrived before out is 1. The drift is scaled by part as well, so lights
      // still in the jar stay there.
      const part = Math.min(1, Math.max(0, out * 1.5 - late));
      const [gx, gy] = [between(-wide, wide), between(-820, 20)];
      const x = mix(jar[0] + between(-36, 36), gx, part) + 34 * Math.sin(clock * between(0.8, 2) + i) * part;
      const y = mix(jar[1] + between(-30, 60), gy, part) + 28 * Math.cos(clock * between(0.8, 2) + i) * part;
      const blink = 0.55 + 0.45 * Math.sin(clock * 4 + i * 1.7);
      return isGlow
        ? shine(x, y, 44 + 20 * part, '#FFF08A', 0.55 * blink)
        : disc(x, y, 6, '#FFF8B0', undefined, { opacity: blink });
    });
  // The dark sheet goes first, so person, jar and lights aren't dimmed by it. It thins from 0.56
  // to 0.16 as the lights get out.
  return shown(
    scene,
    `<rect x="-3000" y="-3000" width="6000" height="6000" fill="#0A0E2E" opacity="${(0.56 - 0.4 * out).toFixed(2)}"/>${person}${place(glass, { x: jar[0], y: jar[1] })}${lights(false)}`,
    isUp ? { left: -330, right: 330, top: -700, low: 100 } : { left: -560, right: 560, top: -690, low: 100 },
    { glow: lights(true) + shine(jar[0], jar[1], 260, '#FFF08A', 0.4) },
  );
}
