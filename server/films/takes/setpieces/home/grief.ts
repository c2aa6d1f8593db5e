import type { MienName } from '../../../people/miens';
import { cut, disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Seen, Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { near, notes } from './furnishings';

/** Somebody alone with what they feel: at a window with rain on it, or in the rain themselves. */

const SAD =
  /\b(?:sad\w*|cr(?:y|ies|ying)|tears?|weep\w*|sobs?|sobbing|lonely|alone|miss(?:es|ing)?|heart ?broken|melanchol\w*|grie\w*)\b/i;

/** Over both ears, and what comes out of them. */
export const headphones = ({ head: [x, y] }: Seen, flip: boolean, size = 1) => {
  const way = flip ? -1 : 1;
  return place(
    line('M-58 14Q-70 -84 0 -92Q64 -88 52 10', '#2A2C3C', 15) +
      disc(-30, 14, 27, '#E8485E', 34) +
      disc(-30, 14, 15, '#B82E48', 21),
    { x: x - way * 10, y: y - 2, scale: size * 0.74, flip },
  );
};

/** Each runs down in its own way, and takes others along. */
const drops = (clock: number, [left, right, top, low]: readonly [number, number, number, number]) =>
  many(26, 9, ({ between }, i) => {
    const [x, late, fast] = [between(left, right), between(0, 1), between(0.1, 0.3)];
    const own = (clock * fast + late) % 1;
    const y = mix(top, low, own);
    const bend = 10 * Math.sin(own * 14 + i);
    return (
      line(
        `M${x + 8 * Math.sin(own * 14 + i - 0.8)} ${y - between(50, 130)}Q${x - bend} ${y - 34} ${x + bend * 0.4} ${y}`,
        '#FFFFFF',
        4,
        { opacity: 0.28 },
      ) + disc(x + bend * 0.4, y, 6, '#E8F6FF', 9, { opacity: 0.85 })
    );
  });

export function rainseat(scene: Scene): Shown {
  const { by, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isRide = /\b(?:bus|train|tram|car|taxi|plane|ferry|subway)\b/i.test(`${told} ${scene.setting}`);
  const isWet = /\brain\w*|\bstorm\w*|\bdrizzl\w*/i.test(told);
  const hasMusic = /\b(?:headphones?|earphones?|earbuds?|music|song)\b/i.test(told);
  const isSad = SAD.test(told);
  const leans = from(0.16, 0.38);
  const end = from(0.64, 0.76);
  const size = Math.max(1, 0.86 / one.high);
  const wide = isUpright(scene) ? 215 : 330;
  const [left, right, top, low] = [-wide * 0.5, wide + 130, -740, -214] as const;
  const pane = `M${left} ${top + 40}Q${left} ${top} ${left + 40} ${top}H${right}V${low}H${left}Z`;
  const sky = isNight || isWet ? (isNight ? '#1C2650' : '#6E8EAA') : '#A8D8F0';
  const view = times(9, i => {
    const far = isRide ? clock * 150 : 0;
    const x = ((((i * 140 - far) % 1260) + 1260) % 1260) - 340;
    const high = 180 + ((i * 97) % 170);
    return (
      rect(x, low - high, 118, high, isNight || isWet ? '#33486E' : '#8AB4A8', 4) +
      times(6, k =>
        rect(
          x + 18 + (k % 2) * 48,
          low - high + 24 + Math.floor(k / 2) * 52,
          30,
          26,
          (i + k) % 3 ? '#FFD98A' : '#5A7498',
          3,
          { opacity: 0.9 },
        ),
      )
    );
  });
  const lights = isRide
    ? times(7, i =>
        disc(
          ((((i * 190 - clock * 420) % 1330) + 1330) % 1330) - 380,
          low - 60 - (i % 3) * 70,
          26,
          ['#FFE0A0', '#FF9A8A', '#A8E0FF'][i % 3]!,
          undefined,
          { opacity: 0.5 },
        ),
      )
    : '';
  const shake = isRide ? 2.4 * Math.sin(clock * 13) : 0;
  const face: MienName = isSad ? (end > 0.4 ? 'crying' : 'sorrow') : end > 0.5 ? 'tender' : hasMusic ? 'shut' : 'calm';
  const x = -84 + 24 * leans;
  const sits = one.act({
    x,
    y: -10 - Math.max(0, 440 - one.tall * size) + shake,
    scale: size,
    isAloft: true,
    hands: [
      [x + 104, -236],
      [x + 40, -226],
    ],
    pose: {
      face,
      lean: 9 * leans,
      nod: 13 * leans + (hasMusic ? 1.6 * Math.sin(clock * 5) : 0),
      gaze: 0.85,
      wept: isSad ? Math.max(0, scene.time - 0.5) * 6 : 0,
    },
  });
  const breath = disc(sits.head[0] + 112, sits.head[1] + 40, 54 + 9 * Math.sin(clock * 1.9), '#FFFFFF', undefined, {
    opacity: 0.2 + 0.1 * Math.sin(clock * 1.9),
  });
  return near(
    scene,
    (isRide ? rect(-3000, -3000, 6000, 6000, isNight ? '#2A3452' : '#4E6A86') : '') +
      fill(pane, sky) +
      cut(
        pane,
        view +
          lights +
          (isWet ? drops(clock, [left, right, top, low]) : '') +
          fill(`M${left} ${low - 200}L${left + 300} ${top}H${left + 420}L${left} ${low - 60}Z`, '#FFFFFF', {
            opacity: 0.1,
          }),
      ) +
      line(pane, isRide ? '#2A3450' : '#F4EAD8', 22) +
      rect(left - 30, low - 4, right - left + 60, 34, isRide ? '#22304C' : '#FFF8EA', 8) +
      breath +
      sits.drawing +
      (hasMusic ? headphones(sits, false, size) + notes(clock, [sits.head[0] - 90, sits.head[1] - 60], 3) : '') +
      rect(-900, -150, 1800, 500, isRide ? '#3A5A8C' : '#8A5A40', 20),
    { left: -wide, right: wide, top: sits.head[1] - 210, low: -90 },
    { glow: shine(wide, -460, 420, isNight ? '#8AA0FF' : '#DCEEFF', 0.2) },
  );
}

/** So near that one sees each tear; and in the end they look up, or hide their face. */
export function weeping(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [sobs, up] = [from(0.24, 0.34), from(0.72, 0.84)];
  const isGlad = /\b(?:happy|joy\w*|relief|laugh\w*|proud)\b/i.test(told);
  const size = Math.max(1, 0.86 / one.high);
  const shake = sobs * (1 - up) * Math.sin(clock * 9);
  const top = 30 - one.tall * size;
  const seen = one.act({
    x: 0,
    y: 30 + 3 * shake,
    scale: size,
    hands:
      sobs > 0.4 && up < 0.3
        ? [
            [38, top + 92 * size],
            [-70, top + 250],
          ]
        : [
            [66, top + 270],
            [-66, top + 270],
          ],
    pose: {
      face: isGlad ? (up > 0.4 ? 'laugh' : 'crying') : sobs > 0.4 && up < 0.4 ? 'sobbing' : 'crying',
      nod: mix(6 + 5 * sobs + 2 * shake, -9, up),
      lean: 3 * sobs,
      gaze: 0.4,
      wept: clock + 0.6,
      wind: 0.12,
      wave: clock,
    },
  });
  const isWet = /\brain\w*|\bstorm\w*/i.test(told);
  const wet = isWet
    ? times(7, i => {
        const own = (clock * 1.4 + i / 7) % 1;
        return disc(
          seen.head[0] - 66 + i * 22,
          seen.head[1] - 74 - 40 * Math.sin(own * Math.PI) + 20 * own,
          5,
          '#DFF2FF',
          undefined,
          { opacity: 1 - own },
        );
      })
    : '';
  const wide = isUpright(scene) ? 165 : 270;
  return near(scene, seen.drawing + wet, { left: -wide, right: wide, top: top - 110, low: top + 330 });
}
