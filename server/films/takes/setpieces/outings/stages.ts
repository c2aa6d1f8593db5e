import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene } from '../../stage';
import { type Canvas, canvasOf } from '../canvas';
import { notes } from '../home/furnishings';
import { CROWN, dancer } from './dancer';

/** Where she dances: before empty seats, and in a box that plays. */

export const light = (x: number, floor: number, { wide, high }: Canvas, strength = 0.34) =>
  fill(
    `M${x - wide * 0.09} ${-high * 1.2}H${x + wide * 0.09}L${x + wide * 0.58} ${floor}H${x - wide * 0.58}Z`,
    beam(['#FFF6DC', '#FFE7B0'], 0, -high, 0, floor),
    { opacity: strength },
  ) + disc(x, floor, wide * 0.58, '#FFEFC4', high * 0.075, { opacity: 0.75 });

/** Dust in the light. */
export const motes = (clock: number, { wide, high }: Canvas) =>
  many(40, 9, ({ between }, i) =>
    disc(
      between(-0.4, 0.4) * wide + 20 * Math.sin(clock + i),
      ((between(0, 2) * high + clock * 22) % (1.7 * high)) - high,
      between(2, 5),
      '#FFF4CC',
      undefined,
      { opacity: 0.3 + 0.3 * Math.sin(clock * 2 + i) },
    ),
  );

export function stage(scene: Scene, one: Player, clock: number): string {
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const told = scene.beat.told ?? '';
  const floor = high * 0.5;
  const isFull = /\b(?:clap\w*|applau\w*|audience|crowd|cheers?|everybody|everyone|people)\b/i.test(told);
  const claps = isFull ? scene.from(0.6, 0.7) : 0;
  const showers = /\b(?:flowers?|roses?|petals?|confetti)\b/i.test(told) || claps > 0;
  const fold = (side: number) =>
    times(6, i =>
      fill(
        `M${side * (wide * 1.25 - i * wide * 0.1)} ${-high * 1.2}Q${side * (wide * 1.14 - i * wide * 0.1)} 0 ${side * (wide * 1.25 - i * wide * 0.09)} ${floor + 10}h${-side * wide * 0.12}Q${side * (wide * 1.0 - i * wide * 0.1)} 0 ${side * (wide * 1.13 - i * wide * 0.1)} ${-high * 1.2}Z`,
        i % 2 ? '#7A1426' : '#9C1E32',
      ),
    );
  const row = (y: number, size: number, tone: string, rim: string, shift: number) =>
    times(9, i => {
      const x = (i - 4 + shift) * 190 * size;
      return isFull
        ? (claps > 0.2
            ? line(
                `M${x - 50 * size} ${y + 60 * size}Q${x - 70 * size} ${y - 20 * size} ${x - 14 * size - 14 * Math.abs(Math.sin(clock * 9 + i)) * size} ${y - 74 * size}M${x + 50 * size} ${y + 60 * size}Q${x + 70 * size} ${y - 20 * size} ${x + 14 * size + 14 * Math.abs(Math.sin(clock * 9 + i)) * size} ${y - 74 * size}`,
                tone,
                24 * size,
              )
            : '') +
            disc(x, y, 46 * size, tone, 54 * size) +
            rect(x - 80 * size, y + 44 * size, 160 * size, 400, tone, 50 * size)
        : rect(x - 84 * size, y, 168 * size, 400, rim, 46 * size) +
            rect(x - 78 * size, y + 9 * size, 156 * size, 400, tone, 42 * size);
    });
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#0A0612', '#2A0E1E', '#12080F'], 0, -high, 0, high)) +
    rect(-1700, floor - high * 0.1, 3400, 1200, beam(['#4A2A22', '#241210'], 0, floor - high * 0.1, 0, high)) +
    times(11, i =>
      line(`M${(i - 5) * wide * 0.16} ${floor - high * 0.1}L${(i - 5) * wide * 0.4} ${high}`, '#1A0C0A', 4, {
        opacity: 0.6,
      }),
    ) +
    light(0, floor, canvas) +
    motes(clock, canvas) +
    dancer(one, clock, { x: wide * 0.07 * Math.sin(clock * 0.9), y: floor + 12, high: high * (isTall ? 1.02 : 1.12) }) +
    (showers
      ? many(34, 12, ({ between }, i) => {
          const own = (clock * between(0.22, 0.4) + between(0, 1)) % 1;
          return place(
            fill('M0 -16Q16 -10 12 6Q0 18 -12 6Q-16 -10 0 -16Z', ['#F2486A', '#FF9AB4', '#FFE0E8'][i % 3]!),
            {
              x: between(-0.8, 0.8) * wide + 40 * Math.sin(own * 8 + i),
              y: mix(-high, floor + 30, own),
              turn: own * 400,
            },
          );
        })
      : '') +
    fold(-1) +
    fold(1) +
    row(high * 0.68, isTall ? 0.72 : 0.8, '#3A0E18', '#8E2434', 0.5) +
    row(high * 0.84, isTall ? 0.95 : 1.05, '#22080F', '#6A1826', 0)
  );
}

/** Its lid stands open, with a mirror in it; the spring runs down. */
export function box(scene: Scene, one: Player): string {
  const canvas = canvasOf(scene);
  const { wide, high } = canvas;
  const { time, seconds } = scene;
  const isSlow = /\b(?:slow\w*|stops?|runs? down|last time)\b/i.test(scene.beat.told ?? '');
  const gone = isSlow ? seconds * 0.86 * (1 - (1 - Math.min(1, time / 0.84)) ** 2) : time * seconds;
  const turn = gone * 0.72;
  const side = Math.cos(turn * 2 * Math.PI);
  const w = Math.min(wide * 0.8, high * 0.84);
  const top = high * 0.44;
  const figure = one.draw({
    scale: (high * 0.94) / one.tall,
    isAloft: true,
    flip: Math.sin(turn * 2 * Math.PI) < 0,
    pose: {
      arms: CROWN,
      legs: [
        [2, 2],
        [-52, 62],
      ],
      isBehind: side < -0.2,
      face: time > 0.86 && isSlow ? 'asleep' : 'tender',
      nod: time > 0.86 && isSlow ? 12 : -4,
      wind: 0.05,
    },
  });
  const key = gone * 200;
  return (
    rect(-1700, -1700, 3400, 3400, beam(['#241436', '#5A2E56', '#8E4A5E'], 0, -high, 0, high)) +
    shine(0, -high * 0.1, wide * 1.1, '#FFC89A', 0.5) +
    fill(
      `M${-w} ${top}L${-w * 0.92} ${-high * 0.62}Q0 ${-high * 0.8} ${w * 0.92} ${-high * 0.62}L${w} ${top}Z`,
      '#7A2C48',
    ) +
    fill(
      `M${-w * 0.88} ${top}L${-w * 0.8} ${-high * 0.56}Q0 ${-high * 0.71} ${w * 0.8} ${-high * 0.56}L${w * 0.88} ${top}Z`,
      beam(['#E8F2FA', '#B0C4DC'], 0, -high * 0.6, 0, top),
    ) +
    line(
      `M${-w * 0.6} ${-high * 0.3}L${-w * 0.3} ${-high * 0.52}M${-w * 0.62} ${-high * 0.12}L${-w * 0.1} ${-high * 0.5}`,
      '#FFFFFF',
      10,
      { opacity: 0.5 },
    ) +
    notes(gone, [w * 0.5, top - 60], isSlow ? Math.round(5 * (1 - time)) : 5, '#FFF2C0') +
    rect(-w * 1.06, top - 6, w * 2.12, 44, '#C8823E', 10) +
    disc(0, top + 6, w * 0.34, '#F2C25A', 26) +
    disc(0, top, w * 0.28, '#FFE39A', 20) +
    line(`M0 ${top}V${top - 34}`, '#E8B04A', 10) +
    `<g transform="translate(0 ${top - 20}) scale(${(0.72 + 0.28 * Math.abs(side)).toFixed(3)} 1)">${figure}</g>` +
    rect(-w * 1.06, top + 30, w * 2.12, high * 0.5, beam(['#A83A5A', '#6A1E3E'], 0, top, 0, high), 22) +
    times(5, i =>
      place(fill('M0 -30Q26 -10 0 30Q-26 -10 0 -30Z', '#F2C25A') + disc(0, 0, 9, '#FFF0C0'), {
        x: (i - 2) * w * 0.4,
        y: top + high * 0.27,
      }),
    ) +
    `<g transform="translate(${w * 1.1} ${top + high * 0.24}) scale(1 ${Math.cos((key * Math.PI) / 180).toFixed(3)})">${rect(-10, -8, 60, 16, '#E8B04A', 6) + disc(66, -26, 26, '#E8B04A') + disc(66, 26, 26, '#E8B04A') + disc(66, -26, 11, '#8A4A3E') + disc(66, 26, 11, '#8A4A3E')}</g>`
  );
}
