/*
 * Draws two pictures around glass and water, each worked out from the scene's time with nothing
 * kept between calls. The hourglass turns time into one share of fallen sand, and both sand
 * levels, the stream and the grains hang on that share. The beach scene needs a player to carry in
 * and lets two progress values follow one another: first the arrival, then the drying. Wave,
 * shadow, foam and swaying are all products of those two, which keeps them in step.
 */
import { beam } from '../../../../../art/lib/svg';
import { cut, disc, done, fill, line, many, mix, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { lightOf } from '../lands/heavens';
import { type Land, tonesOf } from '../lands/kit';
import { beach } from '../lands/waters';

/** Glass that tells something: the sand in an hourglass, and what a bottle brings. */

/** The last grains fall, or go up again. */
export function hourglass(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  const isBack = /\b(?:upwards?|backwards?|up again|runs? up|running up|flows? up|flowing up|reverse\w*)\b/.test(told);
  // The share of sand in the lower bulb. Normally it begins at 0.18, so a heap already lies there,
  // and is full at 0.86; running back, it goes from 1 to 0 and ends at 0.94. Both leave a short
  // rest at the end.
  const part = isBack ? 1 - done(time, 0.02, 0.94) : mix(0.18, 1, Math.min(1, time / 0.86));
  const h = high * (isTall ? 0.62 : 0.74);
  const w = h * 0.52;
  const foot = high * 0.66;
  const middle = foot - h;
  const bulb = `M${-w} ${middle - h * 0.86}C${-w} ${middle - h * 0.3} ${-w * 0.1} ${middle - h * 0.16} ${-w * 0.07} ${middle}C${-w * 0.1} ${middle + h * 0.16} ${-w} ${middle + h * 0.3} ${-w} ${middle + h * 0.86}H${w}C${w} ${middle + h * 0.3} ${w * 0.1} ${middle + h * 0.16} ${w * 0.07} ${middle}C${w * 0.1} ${middle - h * 0.16} ${w} ${middle - h * 0.3} ${w} ${middle - h * 0.86}Z`;
  // Height of the upper sand, which sinks to the neck as part reaches 1. At part 0.18 it stands
  // 0.57 h above the neck, while the peak of the heap below lies 0.71 h beneath it.
  const top = middle - h * 0.66 * (1 - part) ** 0.7;
  const heap = middle + h * 0.86 - h * 0.56 * part ** 0.75;
  const sand = '#F2B84A';
  // No stream at either end, when one of the bulbs is as good as empty.
  const runs = part < 0.995 && part > 0.005;
  // These shapes are as wide as the bulb or wider and ignore its curve; they rely on being cut to
  // the outline further down. The upper surface dips while sand drains and bulges while it
  // returns.
  const inside =
    fill(
      `M${-w} ${top}Q0 ${top + 34 * (1 - part) * (isBack ? -1 : 1)} ${w} ${top}V${middle}H${-w}Z`,
      beam([sand, '#D8903A'], 0, top, 0, middle),
    ) +
    fill(
      `M${-w * 1.1} ${middle + h * 0.9}V${mix(middle + h * 0.86, heap, 0.5)}Q${-w * 0.3} ${heap + 12} 0 ${heap - 18 * part}Q${w * 0.3} ${heap + 12} ${w * 1.1} ${mix(middle + h * 0.86, heap, 0.5)}V${middle + h * 0.9}Z`,
      beam(['#FFCF6A', '#D8903A'], 0, heap, 0, middle + h),
    ) +
    (runs
      ? rect(-5, middle - 4, 10, heap - middle, sand) +
        many(22, 6, ({ between }) => {
          // Each grain runs its way one and a half times a second from a place of its own;
          // counting backwards sends it up from the heap to the neck.
          const own = (now * 1.5 + between(0, 1)) % 1;
          return disc(between(-9, 9), mix(middle, heap, isBack ? 1 - own : own), between(2, 5), '#FFE49A');
        })
      : '');
  const plate = (y: number) =>
    rect(-w * 1.24, y, w * 2.48, 44, '#8A4E2E', 12) + rect(-w * 1.24, y, w * 2.48, 14, '#B87444', 8);
  const drawing =
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam(['#1E1A3E', '#4A2E4E', '#8A4A4A'], 0, -high, 0, high)) +
    times(5, i =>
      rect(
        -wide * 1.1 + i * wide * 0.46,
        -high * 1.05,
        wide * 0.4,
        high * 1.1,
        ['#3E2A4A', '#4A2E46', '#362A4A'][i % 3]!,
        6,
        { opacity: 0.5 },
      ),
    ) +
    shine(-wide * 0.5, -high * 0.4, wide * 1.1, '#FFB86A', 0.5) +
    rect(-wide * 1.2, foot + 20, wide * 2.4, high, beam(['#A8683E', '#4E2A26'], 0, foot, 0, high)) +
    disc(40, foot + 40, w * 1.5, '#2A1418', 26, { opacity: 0.4 }) +
    [-1, 1].map(side => rect(side * w * 1.12 - 13, middle - h * 0.9, 26, h * 1.8, '#9A5A34', 8)).join('') +
    fill(bulb, '#DCEEF8', { opacity: 0.26 }) +
    cut(bulb, inside) +
    line(bulb, '#F4FBFF', 6, { opacity: 0.75 }) +
    line(
      `M${-w * 0.74} ${middle - h * 0.74}Q${-w * 0.7} ${middle - h * 0.4} ${-w * 0.36} ${middle - h * 0.22}M${-w * 0.74} ${middle + h * 0.7}Q${-w * 0.72} ${middle + h * 0.46} ${-w * 0.44} ${middle + h * 0.28}`,
      '#FFFFFF',
      11,
      { opacity: 0.7 },
    ) +
    plate(middle - h * 0.94) +
    plate(middle + h * 0.86);
  return { ...whole(drawing, time, 0.08), isLit: true };
}

/** A wave brings it, and leaves it there. */
export function ashore(scene: Scene): Shown {
  const { time, seconds, beat, by, where } = scene;
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const hour = where?.hour ?? 'dusk';
  const low = high * 0.02;
  // The tones are computed from the same hour, weather, snow and autumn values that the fields
  // carry, so a change to one belongs in both.
  const land: Land = {
    ...canvas,
    told: `${(beat.told ?? '').toLowerCase()} no palm`,
    hour,
    weather: undefined,
    now: time * seconds,
    time,
    low,
    isSnowy: false,
    isAutumn: false,
    tones: tonesOf(hour, undefined, false, false),
  };
  // The scene must bring at least one player; there is no picture for an empty list.
  const one = by[0]!;
  const comes = done(time, 0.04, 0.62);
  // The tighter of the two limits wins, so a long thing fits the width and a high one the height.
  // A height below 1 counts as 1, which keeps the division sound.
  const size = Math.min(
    (high * (isTall ? 0.62 : 0.7)) / Math.max(one.tall, 1),
    (wide * (isTall ? 1.2 : 0.7)) / one.wide,
  );
  const y = mix(low + high * 0.14, high * 0.72, comes);
  const scale = size * mix(0.24, 1, comes);
  const light = lightOf(land);
  // Stays at 1 until the arrival is over at 0.62 and reaches 0 at 0.9. Swaying and foam are
  // multiplied by it and so come to rest there, while the shadow on the sand grows as it falls.
  const wet = 1 - done(time, 0.62, 0.9);
  const sky =
    rect(-1700, -1700, 3400, 3400, beam([...land.tones.sky], 0, -high, 0, low)) +
    (light
      ? shine(light.x, light.y, light.r * 4, land.tones.light, 0.7) + disc(light.x, light.y, light.r, '#FFF0B8')
      : '');
  // The reach of the wave follows wet times comes: its edge at the sides goes from 0.36 of high to
  // 0.86 at the landing and back to 0.36. It is drawn twice, white 12 lower and water 12 higher,
  // and the strip of 24 between them is the foam.
  const tongue = (dx: number, tone: string, opacity: number) =>
    fill(
      `M${-wide * 1.2} ${low + high * 0.3}H${wide * 1.2}V${high * (0.36 + 0.5 * wet * comes) + dx}Q${wide * 0.4} ${high * (0.4 + 0.62 * wet * comes) + dx} 0 ${high * (0.38 + 0.58 * wet * comes) + dx}T${-wide * 1.2} ${high * (0.36 + 0.5 * wet * comes) + dx}Z`,
      tone,
      { opacity },
    );
  return {
    ...whole(
      sky +
        beach(land) +
        tongue(12, '#FFFFFF', 0.9) +
        tongue(-12, land.tones.water[1], 0.95) +
        disc(0, y + 4, one.wide * scale * 0.5, '#3A2A3A', 18 * comes, { opacity: 0.3 * (1 - wet) }) +
        one.draw({
          x: mix(wide * 0.4, 0, comes),
          y: y + 8 * Math.sin(time * 22) * wet,
          scale,
          isAloft: true,
          turn: 9 * Math.sin(time * 17) * wet,
        }) +
        (wet > 0.1
          ? times(7, i =>
              disc(
                mix(-0.5, 0.5, i / 6) * one.wide * scale + mix(wide * 0.4, 0, comes),
                y + 6 * Math.sin(time * 30 + i),
                22 * comes + 6,
                '#FFFFFF',
                11 * comes + 4,
                { opacity: 0.85 * wet },
              ),
            )
          : ''),
      time,
      0.05,
    ),
    isLit: true,
  };
}
