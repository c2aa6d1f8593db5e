/*
 * Draws a car that comes from far off, swings round a bend and slides towards the viewer in smoke
 * and sparks. A few ramps over `time` steer it, and they overlap on purpose: coming, bending and
 * sliding each start before the one before has ended. From them come one position and one size,
 * which the car, its shadow, the tyre marks, the smoke and the sparks all hang on, so a change
 * there moves the lot together. The telling and the hour choose between neon, dark and daylight
 * colours.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { mounted } from '../../mounts';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, haze, houses } from './frame';

/** Round the corner with its back first: small and far away, and then large, in all of its smoke. */

const NEON = ['#FF4AA8', '#3AE0F0', '#FFD24A', '#8A5AFF'];

export function drifting(scene: Scene): Shown {
  const { by, what, from, time, isNight } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const isNeon = /\b(?:neon|cyber\w*|tokyo|future|futuristic)\b/i.test(told);
  const { sky, hour } = skyFor(scene);
  // Neon counts as dark at any hour, so it also gets the dark road, more lit windows and the
  // headlight.
  const isDark = isNeon || isNight || hour === 'night';
  // With nobody to drive, the thing is drawn alone, at 210 or at 410 times its tall over its wide,
  // whichever is less. One that is twice as wide as it is tall gets 205.
  const car = what?.thing ?? thingFor('sportscar')!.thing;
  const vanish = -high * (isTall ? 0.04 : 0.1);
  const [comes, bends, slides] = [within(time, 0, 0.3), from(0.24, 0.46), from(0.34, 0.9)];
  // Coming alone brings it only to 0.22 + 0.78 * 0.25, about 0.42. The bend takes over as soon as
  // it is past a quarter, and the larger of the two wins, so the car does not shrink in between.
  const near = mix(0.22, 1, Math.max(comes * 0.25, bends));
  // The two paths must meet at -0.44 of `wide`. With an even ramp `bends` passes 0.4 at about
  // 0.33, when `comes` is already full and `slides` has not begun. Move one of these times and the
  // car may jump sideways.
  const x =
    bends < 0.4 ? mix(wide * 0.9, -wide * 0.44, Math.min(1, comes + bends)) : mix(-wide * 0.44, wide * 0.2, slides);
  const y = mix(vanish + high * 0.1, high * (isTall ? 0.62 : 0.74), near ** 1.4);
  const size = near * (wide / (isTall ? 450 : 800)) * (isTall ? 1.24 : 1.4);
  // In the bend one sees it from before for a moment.
  const turned = mix(-1, 1, from(0.28, 0.42));
  // Sideways scale of the car, negative while it faces the other way. It is kept at 0.3 or more,
  // because at 0 the car would vanish in the middle of the turn; exactly 0 counts as positive.
  const shape = Math.sign(turned || 1) * Math.max(0.3, Math.abs(turned));
  const swing = mix(0, -9, bends) + 3 * Math.sin(now * 7) * slides + 7 * from(0.84, 1);
  // Marks, smoke, sparks, shake and haze share this ramp, so they set in together.
  const smokes = from(0.24, 0.36);
  const road = isDark ? ['#3A3660', '#1C1836'] : ['#7A7688', '#4A4658'];
  // Two tyre tracks whose gap is narrow far off and widens towards the viewer. Both end behind the
  // car and are redrawn up to wherever it is now.
  const marks = [0, 46].map(dy =>
    line(
      `M${wide * 1.1} ${vanish + high * 0.12 + dy * 0.16}Q${-wide * 0.9} ${vanish + high * 0.16 + dy * 0.4} ${-wide * 0.5} ${high * 0.42 + dy}T${x - 120 * size} ${y - 6 + dy * 0.5}`,
      '#0E0C1A',
      mix(4, 17, bends),
      { opacity: 0.6 * smokes },
    ),
  );
  // Used twice with different seeds, once under the car and once over it, so that the car sits
  // inside the smoke.
  const smoke = (seed: number, tone: string, opacity: number) =>
    many(20, seed, ({ between }, i) => {
      const own = (now * 0.8 + i / 20) % 1;
      return disc(
        x - (170 + 560 * own) * size + between(-60, 60),
        y - (30 + 230 * own * between(0.4, 1)) * size,
        (70 + 230 * own) * size,
        tone,
        (56 + 170 * own) * size,
        { opacity: opacity * smokes * (1 - own) },
      );
    });
  const sparks = times(22, i => {
    // Steps of 0.173 spread the sparks over the cycle, and `i % 4` gives them four heights of arc.
    const own = (now * 2.4 + i * 0.173) % 1;
    return line(
      `M${x - (150 + 330 * own) * size} ${y - 8 - 120 * Math.sin(own * 3.1) * ((i % 4) + 1) * 0.4 * size}l${-34 * size} ${-9 * size}`,
      i % 3 ? '#FFC24A' : '#FFFFFF',
      6,
      { opacity: smokes * (1 - own) },
    );
  });
  const signs = times(isNeon ? 9 : 0, i => {
    const sx = -wide * 1.05 + i * wide * 0.27;
    // `(i * 3) % 5` mixes the heights without chance: 0, 3, 1, 4, 2 and then again from 0.
    return rect(sx, vanish - high * (0.2 + 0.07 * ((i * 3) % 5)), 26 + (i % 3) * 20, 110, NEON[i % 4]!, 6, {
      opacity: 0.6 + 0.35 * Math.sin(now * 3 + i),
    });
  });
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(isNeon ? ['#120E36', '#4A1E7E', '#D83A8E'] : [...sky], 0, -high, 0, vanish),
    ) +
    shine(wide * 0.2, vanish - 60, wide * 0.9, isNeon ? '#FF6AB8' : sky[2], 0.6) +
    houses(frame, {
      y: vanish,
      high: high * 0.72,
      colour: isNeon ? '#2A1E5E' : isDark ? '#262E5A' : '#8A86A0',
      seed: 5,
      share: isDark ? 0.5 : 0.2,
      lit: isNeon ? '#6AE4F4' : '#F6D27A',
      step: 190,
    }) +
    houses(frame, {
      y: vanish + 6,
      high: high * 0.44,
      colour: isNeon ? '#1C1446' : isDark ? '#1A2046' : '#6A667E',
      seed: 8,
      share: isDark ? 0.5 : 0.2,
      lit: isNeon ? '#FF7AC0' : '#F6D27A',
      step: 150,
    }) +
    signs +
    rect(-wide * 1.3, vanish, wide * 2.6, high * 2, beam(road, 0, vanish, 0, high)) +
    // Where the bend is, and what keeps others from it.
    fill(
      `M${wide * 1.3} ${vanish + high * 0.02}Q${-wide * 1.3} ${vanish + high * 0.06} ${-wide * 1.1} ${high * 0.5}T${wide * 1.3} ${high * 0.9}V${high * 0.98}Q${-wide * 1.2} ${high * 0.98} ${-wide * 1.3} ${high * 0.5}Q${-wide * 1.5} ${vanish} ${wide * 1.3} ${vanish}Z`,
      isNeon ? '#3AE0F0' : '#F4ECE0',
      { opacity: 0.85 },
    ) +
    times(15, i => {
      // Runs from 0 at the near left end to 1 at the far right end, and the blocks shrink from 1.3
      // to 0.5 on the way.
      const a = i / 14;
      return place(rect(-24, -34, 48, 34, i % 2 ? '#E0403E' : '#FFFFFF', 4), {
        x: mix(-wide * 1.02, wide * 1.1, a ** 1.3),
        y: vanish + high * 0.05 - 26 * a,
        scale: mix(1.3, 0.5, a),
      });
    }) +
    marks.join('') +
    smoke(4, isNeon ? '#8A6AC8' : '#C8C4D4', 0.6) +
    disc(x, y + 6, 250 * size, '#0A0816', 22 * size, { opacity: 0.5 }) +
    `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${swing.toFixed(1)}) scale(${(shape * size).toFixed(3)} ${size.toFixed(3)})">${by[0] ? mounted({ ...by[0], mount: car }, {}, now * 2, true, { face: 'grin', gaze: 0.6 }) : propOf(car, what ? Math.min(210, (410 * what.tall) / what.wide) : 210)}</g>` +
    sparks +
    smoke(9, isNeon ? '#C8A8F0' : '#F4F2F8', 0.55);
  // The headlight shows only once `turned` is above 0, when the front has come round to this side.
  return framedAs(frame, drawing, {
    push: 0.08,
    shake: 4 * smokes,
    glow:
      (isDark ? flare(x + 250 * size, y - 90 * size, 230 * size, '#FFF4C8', 0.5 * Math.max(0, turned)) : '') +
      (isNeon ? flare(x, y, 460 * size, '#FF4AA8', 0.28) : '') +
      haze(x - 300 * size, y, 300 * size, 60 * size, '#FFFFFF', 0.2 * smokes),
  });
}
