/*
 * Draws one moment of a night in which an animal howls on a rock before a huge moon and smaller
 * ones answer from the hills. Words in the told text bring snow, sorrow or a red moon, and the
 * seed picks the colours. What happens once follows time, while arcs, breath, flakes and clouds go
 * round with the clock. Each layer is a string, and the order in which they are joined at the end
 * is their depth.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, done, fill, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';

/** What the night looks like, from the top of the sky to the land, with the colour of the moon. */
const NIGHTS = [
  ['#0A1030', '#1E3A78', '#4E7EC0', '#F6F2DC'],
  ['#120A34', '#3A2A7E', '#8A6AC8', '#FFF0DC'],
  ['#06202E', '#14526A', '#4EA0A8', '#F4F6E4'],
] as const;

/**
 * The origin is the foot of the tree, and each tier sits lower and wider than the last. With high
 * 100 the first has its tip at -100 and a half width of 10, the fourth -55 and 26.5; the trunk
 * begins at -14, inside the fourth, so no gap shows.
 */
const fir = (tone: string, high: number) =>
  times(4, i =>
    fill(
      `M${-high * (0.1 + i * 0.055)} ${-high * (0.72 - i * 0.2)}L0 ${-high * (1 - i * 0.15)}L${high * (0.1 + i * 0.055)} ${-high * (0.72 - i * 0.2)}Z`,
      tone,
    ),
  ) + rect(-high * 0.025, -high * 0.14, high * 0.05, high * 0.16, tone);

const howler = (
  one: Player,
  {
    x,
    y,
    scale,
    isUp,
    flip = false,
    nod = 0,
  }: { x: number; y: number; scale: number; isUp: boolean; flip?: boolean; nod?: number },
) => one.draw({ x, y, scale, flip, isAloft: true, turn: nod, as: { gait: isUp ? 'howl' : 'walk', phase: 0 } });

/** On a rock before a moon that fills the sky, with its head up; and from the hills somebody answers. */
export function moonsong(scene: Scene): Shown {
  const { by, time, beat, where } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const told = `${beat.told ?? ''} ${where?.weather ?? ''} ${where?.place ?? ''}`;
  const one = by[0]!;
  const isSnowy = /\b(?:snow\w*|winter|ice|icy)\b/i.test(told);
  const isSad = /\b(?:sad(?:ly)?|lonely|alone|cries|crying)\b/i.test(told);
  // Without a seed it is 0, the first night; seed 4 gives 4 % 3 = 1, the second.
  const [top, middle, low, pale] = NIGHTS[(where?.seed ?? 0) % NIGHTS.length]!;
  const isRed = /\b(?:red|blood) moon\b/i.test(told);
  const tone = isRed ? '#F08A5A' : pale;
  const ground = isSnowy ? '#DCE8F6' : shade(top, 0.2);
  const r = Math.min(wide, high) * 0.62;
  const [mx, my] = [wide * 0.08, -high * 0.2 + 30 * (1 - done(time, 0, 0.5))];
  const moon =
    shine(mx, my, r * 2.3, tone, 0.55) +
    disc(mx, my, r, tone) +
    [
      [-0.4, -0.3, 0.17],
      [0.3, 0.34, 0.22],
      [0.44, -0.24, 0.12],
      [-0.2, 0.42, 0.1],
      [0.02, -0.56, 0.12],
      [-0.56, 0.14, 0.09],
    ]
      .map(([x, y, size]) =>
        disc(mx + x! * r, my + y! * r, size! * r, shade(tone, 0.1), size! * r * 0.9, { opacity: 0.7 }),
      )
      .join('');
  // The two rows stay apart in an array because the pack is drawn between them, so that the nearer
  // row can cover it.
  const hills = [0, 1].map(row => {
    const y = high * (0.36 + row * 0.16);
    const own = blend(low, row ? ground : middle, row ? 0.55 : 0.3);
    const d = times(
      13,
      i =>
        `L${-wide * 1.2 + (i * wide * 2.4) / 12} ${y - (40 + 70 * Math.abs(Math.sin(i * 1.7 + row * 2))) * (1 - row * 0.3)}`,
    );
    return (
      fill(`M${-wide * 1.2} ${high * 1.2}${d}L${wide * 1.2} ${high * 1.2}Z`, own) +
      many(row ? 12 : 18, 4 + row, ({ between }) =>
        place(fir(shade(own, 0.25), between(90, 190) * (1 + row * 0.5)), {
          x: between(-wide * 1.1, wide * 1.1),
          y: y + between(0, 40),
        }),
      )
    );
  });
  // The head goes up at 0.18, before the voice starts at 0.2, so that no sound comes from a
  // lowered head.
  const up = time > 0.18;
  const voice = done(time, 0.2, 0.3);
  // Whichever is larger, the height or 0.8 of the width, is fitted to the shorter side. With a
  // side of 500 on a broad canvas, 300 tall and 500 wide give 530 / 400 = 1.325.
  const size = (Math.min(wide, high) * (isTall ? 1.3 : 1.06)) / Math.max(one.tall, one.wide * 0.8);
  const [x, y] = [-wide * 0.1, high * (isTall ? 0.62 : 0.6)];
  const rock =
    fill(
      `M${-wide * 1.3} ${high * 1.3}V${y + 120}Q${-wide * 0.7} ${y - 14} ${x} ${y - 6}Q${wide * 0.34} ${y - 4} ${wide * 0.52} ${y + 44}L${wide * 0.4} ${y + 190}L${wide * 0.5} ${high * 1.3}Z`,
      shade(top, 0.35),
    ) +
    (isSnowy
      ? fill(
          `M${-wide * 1.3} ${y + 150}V${y + 116}Q${-wide * 0.7} ${y - 18} ${x} ${y - 12}Q${wide * 0.34} ${y - 10} ${wide * 0.53} ${y + 42}Q${wide * 0.3} ${y + 30} ${x} ${y + 36}Q${-wide * 0.6} ${y + 40} ${-wide * 1.3} ${y + 150}Z`,
          '#F2F7FD',
        )
      : '');
  // What one would hear goes out over the land.
  const mouth = [x + one.wide * size * 0.33, y - one.tall * size * 1.04] as const;
  const rings =
    voice > 0
      ? times(4, i => {
          // Four arcs run a quarter of a round apart, each taking 2 on the clock. The sine makes
          // them 0 at both ends, so the jump from 1 back to 0 isn't seen.
          const own = (clock * 0.5 + i / 4) % 1;
          return `<path d="M${(mouth[0] + 40 + 190 * own).toFixed(1)} ${(mouth[1] - 60 - 190 * own).toFixed(1)}q${(60 + 60 * own).toFixed(1)} ${(36 + 50 * own).toFixed(1)} ${(34 + 60 * own).toFixed(1)} ${(110 + 110 * own).toFixed(1)}" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" opacity="${(0.55 * voice * Math.sin(own * Math.PI)).toFixed(2)}"/>`;
        })
      : '';
  const breath = times(6, i => {
    const own = (clock * 0.7 + i / 6) % 1;
    return disc(mouth[0] + 50 * own, mouth[1] - 150 * own, 12 + 34 * own, '#FFFFFF', undefined, {
      opacity: 0.3 * voice * (1 - own),
    });
  });
  // With sorrow the answer stays 0, so nobody comes and the one on the rock howls alone.
  const answer = isSad ? 0 : done(time, 0.5, 0.62);
  const pack = [
    [0.66, 0.41, 0.24],
    [-0.78, 0.37, 0.2],
    [0.9, 0.36, 0.17],
  ]
    .map(([px, py, part], i) => {
      // They come one after the other: the second starts at 0.25 of the answer while the first,
      // done at 0.4, is still rising. Each lifts its head past 0.6, and where there are too few
      // animals the first stands in.
      const comes = done(answer, i * 0.25, i * 0.25 + 0.4);
      const other = by[i + 1] ?? one;
      return comes <= 0
        ? ''
        : place(howler(other, { x: 0, y: 0, scale: size * part!, isUp: comes > 0.6, flip: px! > 0 }), {
            x: px! * wide,
            y: mix(py! + 0.07, py!, comes) * high,
          });
    })
    .join('');
  // The remainder keeps each flake between -high and high, so it starts at the top again when it
  // leaves below. This needs between to give the same numbers for the same flake each time, or the
  // snow would jump about.
  const flakes = isSnowy
    ? many(70, 9, ({ between }, i) =>
        disc(
          between(-wide, wide) + 30 * Math.sin(clock + i),
          -high + ((between(0, 2 * high) + clock * between(60, 150)) % (2 * high)),
          between(3, 9),
          '#FFFFFF',
          undefined,
          { opacity: 0.85 },
        ),
      )
    : times(3, i =>
        rect(
          -wide * 1.4 + ((clock * 26 + i * 700) % (wide * 2.8)),
          my + r * (i * 0.4 - 0.3),
          420,
          24,
          blend(low, '#FFFFFF', 0.4),
          12,
          { opacity: 0.35 },
        ),
      );
  const tear =
    isSad && time > 0.4
      ? times(2, i => {
          const own = (clock * 0.5 + i / 2) % 1;
          return disc(mouth[0] - one.wide * size * 0.1, mouth[1] + 60 + 150 * own, 9, '#BFE6FF', 13, {
            opacity: 1 - own,
          });
        })
      : '';
  // The moon is as white as it is.
  const picture = whole(
    rect(-1600, -1600, 3200, 3200, beam([top, middle, low], 0, -high, 0, high * 0.5)) +
      starlight(120, high * 0.3, { time: clock / 5, top: -high, wide }) +
      moon +
      hills[0] +
      pack +
      hills[1] +
      rock +
      howler(one, { x, y, scale: size, isUp: up, nod: up ? 1.2 * Math.sin(clock * 5) * voice : 0 }) +
      breath +
      rings +
      tear +
      flakes +
      place(fir(shade(top, 0.5), high * 1.25), { x: -wide * 0.98, y: high * 1.05, turn: 1.2 * Math.sin(clock) }),
    time,
    0.1,
    undefined,
    [x, -high * 0.1],
  );
  return { ...picture, isLit: true };
}
