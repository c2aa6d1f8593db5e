import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { towards } from '../../postures';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { type Canvas, canvasOf, whole } from '../canvas';
import { notes } from '../home/furnishings';
import { seenAs } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';
import { frozen } from './snow';

/** Somebody dances ballet, alone: on a stage, a roof, a piano or the ice, or in a box that plays. */

type Limbs = Parameters<typeof towards>[0];
interface Step {
  arms: Limbs;
  legs: Limbs;
  lean: number;
  /** How often they turn meanwhile. */
  turns?: number;
}
const CROWN: Limbs = [
  [142, 204],
  [-142, -204],
];
const WINGS: Limbs = [
  [104, 92],
  [-104, -92],
];
const STEPS: readonly Step[] = [
  {
    arms: CROWN,
    legs: [
      [4, 2],
      [-4, -2],
    ],
    lean: 0,
  },
  {
    arms: [
      [118, 108],
      [-78, -92],
    ],
    legs: [
      [2, 2],
      [-82, -88],
    ],
    lean: 15,
  },
  {
    arms: [
      [58, -64],
      [-58, 64],
    ],
    legs: [
      [1, 1],
      [-56, 64],
    ],
    lean: 0,
    turns: 2,
  },
  {
    arms: [
      [150, 196],
      [-96, -84],
    ],
    legs: [
      [2, 2],
      [-64, -128],
    ],
    lean: 7,
  },
  {
    arms: WINGS,
    legs: [
      [70, 78],
      [-3, -3],
    ],
    lean: -8,
  },
];

/** On the tips of her toes, so many seconds after she began. */
export function dancer(one: Player, clock: number, { x, y, high }: { x: number; y: number; high: number }, stops = 0) {
  const size = one.isPerson ? high / one.tall : seenAs(one, high * 0.7, high);
  const beat = clock / 1.15;
  const step = STEPS[Math.floor(beat) % STEPS.length]!;
  const next = STEPS[Math.floor(beat + 1) % STEPS.length]!;
  const own = Math.min(1, Math.max(0, ((beat % 1) - 0.55) / 0.45));
  const part = own * own * (3 - 2 * own);
  const spin = step.turns && beat % 1 < 0.62 ? ((beat % 1) / 0.62) * step.turns : 0;
  const side = Math.cos(spin * 2 * Math.PI);
  const drawn = one.draw({
    scale: size,
    turn: one.isPerson ? 0 : 8 * Math.sin(clock * 3),
    isAloft: true,
    pose: {
      arms: towards(step.arms, next.arms, part),
      legs: towards(step.legs, next.legs, part),
      lean: mix(step.lean, next.lean, part),
      nod: -6,
      face: stops > 0.5 ? 'asleep' : 'tender',
      isBehind: side < -0.1,
      wind: spin ? 0.4 : 0.1,
      wave: clock,
    },
  });
  return (
    disc(x, y, high * 0.15, '#06040E', high * 0.022, { opacity: 0.4 }) +
    `<g transform="translate(${x.toFixed(1)} ${(y - 6 * Math.abs(Math.sin(beat * Math.PI))).toFixed(1)}) scale(${(0.74 + 0.26 * Math.abs(side)).toFixed(3)} 1)">${drawn}</g>`
  );
}

/** Whoever dances ballet wears what one dances it in. */
export function inTulle(one: Player): Player {
  const face = one.look?.described;
  if (!face) return one;
  const footwear = { kind: 'heel' as const, colour: '#F2A8BC' };
  const tone = /^#[c-f]/i.test(face.colour) ? face.colour : '#F2B4C8';
  const described = face.wear?.includes('tutu')
    ? { ...face, footwear }
    : { ...face, footwear, dress: 'dress' as const, colour: tone, wear: [...(face.wear ?? []), 'tutu' as const] };
  return playerOf({ ...one, look: { ...one.look!, described } });
}

const light = (x: number, floor: number, { wide, high }: Canvas, strength = 0.34) =>
  fill(
    `M${x - wide * 0.09} ${-high * 1.2}H${x + wide * 0.09}L${x + wide * 0.58} ${floor}H${x - wide * 0.58}Z`,
    beam(['#FFF6DC', '#FFE7B0'], 0, -high, 0, floor),
    { opacity: strength },
  ) + disc(x, floor, wide * 0.58, '#FFEFC4', high * 0.075, { opacity: 0.75 });

/** Dust in the light. */
const motes = (clock: number, { wide, high }: Canvas) =>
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

function stage(scene: Scene, one: Player, clock: number): string {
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
function box(scene: Scene, one: Player): string {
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

/** A grand piano from the side; its strings are below the lid on which she stands. */
const piano = (w: number) =>
  disc(0, w * 0.98, w * 1.1, '#06040E', w * 0.07, { opacity: 0.5 }) +
  [-0.8, 0.16, 0.8]
    .map(x => rect(x * w - 15, w * 0.3, 30, w * 0.64, '#1A1626', 8) + disc(x * w, w * 0.95, 17, '#C8963E'))
    .join('') +
  fill(`M${-w} 0Q${-w * 1.06} ${w * 0.36} ${-w * 0.8} ${w * 0.36}H${w * 0.98}V0Z`, '#2A2438') +
  fill(`M${-w} 0Q${-w * 1.03} ${w * 0.14} ${-w * 0.98} ${w * 0.2}H${w * 0.98}V0Z`, '#3A3450') +
  rect(-w * 1.02, -w * 0.05, w * 2.02, w * 0.07, '#4A4264', 10) +
  rect(w * 0.62, w * 0.13, w * 0.46, w * 0.09, '#14121C', 6) +
  rect(w * 0.66, w * 0.11, w * 0.42, w * 0.05, '#FFFDF4', 3) +
  times(9, i => rect(w * 0.69 + i * w * 0.044, w * 0.11, w * 0.02, w * 0.03, '#14121C'));

export function twirling(scene: Scene): Shown {
  const { time, seconds } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const clock = time * seconds;
  const one = inTulle(scene.by[0]!);
  if (/\bmusic ?box\b/.test(told)) return { ...whole(box(scene, one), time, 0.08), isLit: true };
  const ground = groundIn(told);
  const isRoof = /\broof\w*\b/.test(told);
  const isPiano = /\bpiano\b/.test(told);
  if (!isPiano && !isRoof && (!ground || /\b(?:stage|theat\w+|opera)\b/.test(told)))
    return { ...whole(stage(scene, one, clock), time, 0.08), isLit: true };
  if (isPiano) {
    const canvas = canvasOf(scene);
    const { wide, high } = canvas;
    const w = Math.min(wide * 0.86, high * 0.9);
    return {
      ...whole(
        rect(-1700, -1700, 3400, 3400, beam(['#0E0A1E', '#33184A', '#1A0E26'], 0, -high, 0, high)) +
          light(0, high * 0.42, canvas, 0.24) +
          motes(clock, canvas) +
          notes(clock, [-w * 0.5, high * 0.1], 5) +
          notes(clock + 1.1, [w * 0.6, 0], 4, '#FFB0D0') +
          place(piano(w), { y: high * 0.42 }) +
          dancer(one, clock, { x: 0, y: high * 0.42 - w * 0.08, high: high * 0.98 }),
        time,
        0.07,
      ),
      isLit: true,
    };
  }
  const own: Land = landIn(scene, isRoof ? 'city' : ground);
  const { high, wide, isTall } = own;
  const floor = high * 0.72;
  const isIcy = /\b(?:ice|icy|frozen)\b/.test(told);
  const figure = dancer(one, clock, {
    x: wide * 0.1 * Math.sin(clock * 0.8),
    y: floor,
    high: high * (isTall ? 0.94 : 1.08),
  });
  const ledge = isRoof
    ? rect(-1700, floor - 46, 3400, 1400, '#3A3450') +
      rect(-1700, floor - 60, 3400, 26, '#5A5270') +
      times(9, i => line(`M${(i - 4) * wide * 0.26} ${floor - 30}L${(i - 4) * wide * 0.5} ${high * 1.1}`, '#2A2440', 5))
    : '';
  return {
    ...whole(
      scenery(own as ReturnType<typeof landIn>) +
        (isIcy && !isRoof ? frozen(own) : '') +
        ledge +
        (isIcy
          ? `<g transform="translate(0 ${2 * floor}) scale(1 -1)" opacity="0.24">${figure}</g>` +
            many(12, 5, ({ between }) =>
              line(
                `M${between(-1, 0.6) * wide} ${between(0.5, 1) * high}q${between(60, 200)} ${between(-30, 30)} ${between(160, 320)} 0`,
                '#FFFFFF',
                4,
                { opacity: 0.5 },
              ),
            )
          : '') +
        figure,
      time,
      0.06,
      shine(0, floor - high * 0.4, high * 0.7, '#FFF0D0', 0.2),
    ),
    isLit: true,
  };
}
