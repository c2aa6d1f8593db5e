import { beam } from '../../../../../assets/src/lib/svg';
import { isBeast, isSwimming } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { type Canvas, canvasOf, whole } from '../canvas';
import { named } from '../props';
import { heaven, skyFor } from '../sky/heaven';

/** Who lives in the sea, and what they see of us. */

const waves = ({ wide }: Canvas, y: number, now: number, tones: readonly string[], deep: number, low = 2000) =>
  tones
    .map((tone, row) => {
      const shift = (now * (34 + row * 16)) % 160;
      const crest = times(Math.ceil(wide / 80) + 4, () => `q40 ${row % 2 ? 22 : -22} 80 0t80 0`);
      return fill(`M${-wide - 320 + shift} ${y + row * deep}${crest}V${low}H${-wide - 320}Z`, tone);
    })
    .join('');

/** Far away there are people, and all their lights. */
const houses = ({ wide }: Canvas, draw: (x: number, w: number, h: number, nth: number) => string) =>
  many(26, 9, ({ between }, i) =>
    draw((i - 13) * wide * 0.075, between(26, 58), between(60, 220) * (1 - Math.abs(i - 13) / 22), i),
  );
const town = (canvas: Canvas, y: number) => houses(canvas, (x, w, h) => rect(x - w / 2, y - h, w, h + 10, '#2A2A5A'));
const lamps = (canvas: Canvas, y: number, now: number) =>
  houses(canvas, (x, w, h, i) =>
    times(8, n => {
      const [lx, ly] = [x - w / 2 + 6 + (n % 2) * (w / 2 - 4), y - h + 10 + Math.floor(n / 2) * 28];
      const tone = i % 4 === 1 ? '#FF9A7A' : '#FFD98A';
      return ly < y - 8 ? rect(lx, ly, 11, 14, tone, 2, { opacity: 0.75 + 0.25 * Math.sin(now * 2 + i + n) }) : '';
    }),
  ) +
  times(14, i =>
    line(`M${(i - 7) * canvas.wide * 0.13} ${y + 14}v${40 + (i % 4) * 26}`, '#FFD98A', 7, {
      opacity: 0.4 + 0.2 * Math.sin(now * 3 + i),
    }),
  );

/** On her rock, with the sea around her; whatever comes by is behind her. */
export function rockbound(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const one = by[0]!;
  const { tone, hour } = skyFor(scene);
  const sea = high * 0.1;
  const size = ((isTall ? 1.75 : 1.3) * 520) / one.tall;
  const hip: Point = [isTall ? -90 : -wide * 0.12, high * (isTall ? 0.34 : 0.42)];
  const combs =
    /\b(?:comb\w*|brush\w*|hair)\b/i.test(told) ||
    !/\b(?:look\w*|watch\w*|sing\w*|wav(?:es?|ing) (?:at|to|back)|lights?)\b/i.test(told);
  const sings = /\bsing\w*|song\b/i.test(told);
  const isWaving = /\bwav(?:es?|ing) (?:at|to|back)\b/i.test(told);
  const hasTown = /\b(?:city|cities|town|lights|harbou?r|skyline)\b/i.test(told);
  const stroke = (now * 0.62) % 1;
  const hand: Point = [hip[0] - 74 * size + 6 * Math.sin(now * 4), hip[1] + mix(-300, -110, stroke) * size];
  const passes = to[0];
  const sees = passes ? from(0.5, 0.62) : 0;
  const mermaid = one.draw({
    x: hip[0],
    y: hip[1],
    scale: size,
    isAloft: true,
    hands: combs && one.isPerson ? [undefined, hand] : undefined,
    holds: combs ? [undefined, held({ name: 'hairbrush' }, { turn: -50 })] : undefined,
    pose: {
      isAloft: true,
      legs: [
        [74 + 4 * Math.sin(now * 1.7), -16 + 10 * Math.sin(now * 1.7)],
        [74 + 4 * Math.sin(now * 1.7), -16 + 10 * Math.sin(now * 1.7)],
      ],
      face: sings ? 'sing' : sees > 0.4 ? 'surprise' : combs ? 'glad' : 'tender',
      gaze: sees > 0.4 ? 1 : 0.7,
      nod: sings ? -8 : combs ? 5 * Math.sin(now * 3) : 0,
      ...(!combs && {
        arms: isWaving
          ? ([
              [30, 60],
              [-128, -172 + 20 * Math.sin(now * 8)],
            ] as const)
          : ([
              [36, 64],
              [-30, -16],
            ] as const),
      }),
      wind: 0.34,
      wave: now,
    },
  });
  const stone = tone(hour === 'night' ? '#5A5E86' : '#7E7A92');
  const dark = tone(hour === 'night' ? '#3E4066' : '#5E5A76');
  const [rx, ry] = [hip[0], hip[1] + 66 * size];
  const rock =
    fill(
      `M${rx - 330} ${ry + 330}C${rx - 300} ${ry + 120} ${rx - 210} ${ry + 30} ${rx - 120} ${ry - 10}C${rx - 40} ${ry - 34} ${rx + 60} ${ry - 24} ${rx + 90} ${ry + 6}C${rx + 190} ${ry + 60} ${rx + 260} ${ry + 170} ${rx + 330} ${ry + 330}Z`,
      stone,
    ) +
    fill(
      `M${rx + 40} ${ry - 20}C${rx + 190} ${ry + 30} ${rx + 260} ${ry + 170} ${rx + 330} ${ry + 330}H${rx + 60}C${rx + 120} ${ry + 200} ${rx + 90} ${ry + 80} ${rx + 40} ${ry - 20}Z`,
      dark,
    ) +
    times(5, i => disc(rx - 220 + i * 90, ry + 150 + (i % 2) * 46, 15, '#F2A0A8', 11));
  const scale = passes ? Math.min((wide * (isTall ? 0.95 : 0.8)) / passes.wide, (high * 0.62) / passes.tall) : 1;
  // Nobody passes there without a boat.
  const boat = passes?.isPerson ? named('rowing boat') : undefined;
  const bx = mix(wide * 1.2, wide * (isTall ? 0.5 : 0.56), from(0, 0.4));
  const small = (isTall ? 0.8 : 0.86) * (520 / Math.max(300, passes?.tall ?? 520));
  const rower =
    boat && passes
      ? passes.draw({
          x: bx,
          y: sea + 130 + 9 * Math.sin(now * 2),
          scale: small,
          flip: true,
          isAloft: true,
          pose: {
            face: sees > 0.4 ? 'cheer' : 'glad',
            gaze: 0.9,
            arms: [
              [24, 40],
              [mix(-20, -128, sees), mix(-10, -172, sees) + 22 * sees * Math.sin(now * 8)],
            ],
          },
        }) + boat.draw({ x: bx, y: sea + 130 + 9 * Math.sin(now * 2), scale: (wide * 0.62) / boat.wide, isAloft: true })
      : '';
  const passing = boat
    ? rower
    : passes?.draw({
        x: mix(-wide * 1.5, wide * 1.1, time ** 0.9),
        y: sea + 46 + 9 * Math.sin(now * 2),
        scale,
        isAloft: true,
        as: isBeast(passes) ? { gait: 'run', phase: (now * 0.8) % 1 } : {},
        turn: 2 * Math.sin(now * 1.6),
      });
  const blue =
    hour === 'night' ? ['#2E3E86', '#26347A', '#1E2A66'] : [tone('#3E9AC8'), tone('#2E86B8'), tone('#2474A6')];
  const drawing =
    heaven(scene, sea) +
    (hasTown ? town(canvas, sea) : '') +
    waves(canvas, sea, now, blue.slice(0, 1), 60) +
    (passing ?? '') +
    waves(canvas, sea + high * 0.13, now + 1, blue.slice(1, 2), 60) +
    rock +
    mermaid +
    waves(canvas, high * (isTall ? 0.72 : 0.84), now + 2, [blue[2]!], 60) +
    times(6, i =>
      disc(
        -300 + i * 130 + 10 * Math.sin(now * 2 + i),
        high * (isTall ? 0.74 : 0.86) + (i % 2) * 12,
        30,
        '#FFFFFF',
        8,
        { opacity: 0.5 },
      ),
    );
  return whole(drawing, time, 0.1, hasTown ? lamps(canvas, sea, now) : undefined, [hip[0], hip[1] - 160]);
}

const WHITES = ['#E6F8FF', '#C4E8F4', '#A6D6EA'];
/** Above the water and below it: each of them sees the other from there. */
export function beneath(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const isIce = /\b(?:ice|frozen|skat\w+)\b/i.test(told);
  const one = by[0]!;
  const above: Player | undefined = to[0] ?? what;
  const level = -high * (isTall ? 0.2 : 0.14);
  const sees = from(0.5, 0.64);
  const move = mix(-wide * 0.36, wide * 0.26, from(0, 0.6));
  const size = above ? Math.min((high * (isTall ? 0.7 : 0.76)) / above.tall, (wide * 1.5) / above.wide) : 1;
  const isBoat = above !== undefined && !above.isPerson && !isBeast(above);
  const thick = isIce ? 44 : 0;
  const surface = above?.draw({
    x: isBoat ? mix(-30, 60, time) : move,
    y: level + (isBoat ? above.tall * size * 0.2 + 8 * Math.sin(now * 1.7) : isIce ? 6 : 40 * size),
    scale: size,
    isAloft: !isIce,
    turn: isBoat ? 2 * Math.sin(now * 1.4) : 0,
    pose: {
      face: sees > 0.4 ? 'surprise' : 'glad',
      gaze: 0.3,
      nod: 22 * sees,
      lean: isIce ? mix(12, 16, sees) : 4,
      legs: isIce
        ? [
            [18 + 14 * Math.sin(now * 3) * (1 - sees), 6],
            [-14 - 14 * Math.sin(now * 3) * (1 - sees), -24],
          ]
        : undefined,
      arms: [
        [46, 60],
        [-50, -64],
      ],
      wind: 0.3,
      wave: now,
    },
  });
  const ice = isIce
    ? rect(-1600, level, 3200, thick, '#DDF4FC') +
      rect(-1600, level, 3200, 11, '#FFFFFF') +
      times(12, i => line(`M${-900 + i * 160} ${level + 12}l${30 + (i % 3) * 14} ${thick - 16}`, '#A8D8EC', 5))
    : waves(canvas, level - 4, now, ['#5AC0DC'], 0, level + 30);
  const deep = rect(-1600, level, 3200, 2600, beam(['#4AB4D4', '#2478A8', '#123E74', '#0C2450'], 0, level, 0, high));
  const rays = times(6, i =>
    fill(`M${-520 + i * 200} ${level}h90l${150 + 20 * Math.sin(now + i)} 1300h-230Z`, '#FFFFFF', {
      opacity: 0.07 + 0.03 * Math.sin(now * 1.3 + i),
    }),
  );
  const weeds = times(9, i => {
    const x = -wide * 1.05 + i * wide * 0.26;
    const sway = 26 * Math.sin(now * 1.2 + i);
    return fill(
      `M${x} ${high + 60}C${x + sway} ${high - 60} ${x - sway} ${high - 120} ${x + sway} ${high - 170 - (i % 3) * 60}C${x + 30 - sway} ${high - 110} ${x + 34 + sway} ${high - 40} ${x + 36} ${high + 60}Z`,
      i % 2 ? '#1E6A6E' : '#2A8A7A',
    );
  });
  const fishes = times(5, i => {
    const x = (((now * 60 + i * 330) % (2 * wide + 300)) + 2 * wide + 300) % (2 * wide + 300);
    return place(
      fill(
        'M-26 0C-10 -18 14 -16 26 0C14 16 -10 18 -26 0ZM-22 0L-44 -14V14Z',
        ['#FFB24A', '#F2707E', '#FFE06A'][i % 3]!,
      ) + disc(14, -3, 3, '#20304A'),
      {
        x: x - wide - 150,
        y: mix(level + 130, high - 60, (i * 0.37) % 1),
        scale: 0.9,
      },
    );
  });
  // She comes up to it, and lays her hand on it.
  const under = (one.isPerson ? 0.9 * 520 : Math.min(high * 0.8, 460)) / one.tall;
  const rises = from(0.06, 0.56);
  const bob = 8 * Math.sin(now * 1.8);
  const body = one.isPerson
    ? one.draw({
        x: isTall ? -30 : -60,
        y: mix(high * 1.02, level + (isTall ? 590 : 440), rises) + bob,
        scale: under * (isTall ? 1.5 : 1.1),
        isAloft: true,
        turn: mix(24, 10, rises) + 3 * Math.sin(now * 1.4),
        hands: sees > 0.05 ? [undefined, [isTall ? 90 : 60, level + thick + 34]] : undefined,
        pose: {
          isAloft: true,
          face: sees > 0.4 ? 'tender' : 'surprise',
          nod: -22,
          gaze: 0.9,
          legs: [
            [-8 + 14 * Math.sin(now * 3), -16 + 18 * Math.sin(now * 3 - 0.8)],
            [-8 + 14 * Math.sin(now * 3), -16 + 18 * Math.sin(now * 3 - 0.8)],
          ],
          wind: 0.5,
          wave: now,
        },
      })
    : one.draw({
        x: mix(-wide * 0.5, 0, rises),
        y: mix(high * 1.1, level + one.tall * under + 90, rises) + bob,
        scale: Math.min(under, (wide * 1.7) / one.wide),
        isAloft: true,
        turn: -16,
        as: isSwimming(one) ? {} : { gait: 'run', phase: (now * 0.7) % 1 },
      });
  const bubbles = times(12, i => {
    const own = (now * 0.3 + i / 12) % 1;
    return disc(
      -80 + 30 * Math.sin(i * 3 + now) + (i % 4) * 50,
      mix(level + 440, level + thick + 16, own),
      6 + (i % 3) * 5,
      '#DDF6FF',
      undefined,
      { opacity: 0.7 * Math.sin(Math.PI * own) },
    );
  });
  return whole(
    heaven(scene, level) +
      (isIce
        ? fill(
            `M-1600 ${level}V${level - 90}Q-400 ${level - 190} 0 ${level - 100}T1600 ${level - 120}V${level}Z`,
            WHITES[1]!,
          )
        : '') +
      (isBoat ? '' : (surface ?? '')) +
      deep +
      (isBoat ? (surface ?? '') + rect(-1600, level + 6, 3200, 200, '#4AB4D4', 0, { opacity: 0.3 }) : '') +
      rays +
      weeds +
      fishes +
      ice +
      body +
      bubbles,
    time,
    0.07,
    shine(0, level + 60, 420, '#E6FBFF', 0.3 * sees),
  );
}
