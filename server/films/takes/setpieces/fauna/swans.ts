/*
 * Draws two swans gliding in from opposite sides of a lake until their bent necks form a heart.
 * One swan shape is drawn facing right and flipped for the other side, with its bend given as a
 * number from 0 to 1. The approach, the bending and the glow overlap in time, so one movement
 * flows into the next. The finished pair is used twice, once upright and once as its own
 * reflection.
 */
import { disc, done, fill, line, many, mix, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf, loveHeart } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** It looks to the right; bent as far as it can be, its neck is half of a heart. */
const swan = (bent: number, tone: string, shade: string, beat: number) => {
  // Blends a coordinate between the straight neck, at 0, and the fully bent one, at 1. Both curves
  // have the same number of points in the same order, which is what lets the path change smoothly.
  const at = (a: number, b: number) => mix(a, b, bent).toFixed(0);
  const neck = `M60 -44C${at(130, 96)} ${at(-90, -150)} ${at(40, -34)} ${at(-190, -250)} ${at(54, 0)} ${at(-290, -348)}C${at(66, 34)} ${at(-350, -424)} ${at(130, 132)} ${at(-356, -410)} ${at(136, 148)} ${at(-312, -318)}`;
  // The head sits on the last point of the neck, so these numbers must match the final pair in the
  // path. Halfway through the bend both give 142 and -315.
  const [hx, hy] = [mix(136, 148, bent), mix(-312, -318, bent)];
  return (
    fill(
      'M-290 -92C-250 -20 -190 30 -60 34C60 36 120 6 128 -50C126 -100 60 -120 0 -112C-110 -100 -190 -70 -290 -92Z',
      tone,
    ) +
    fill(
      `M-270 ${-120 - 10 * beat}C-190 ${-190 - 12 * beat} -60 -180 50 -92C-30 -20 -180 -20 -270 ${-120 - 10 * beat}Z`,
      shade,
    ) +
    fill(
      `M-230 ${-130 - 10 * beat}C-170 ${-176 - 10 * beat} -60 -166 30 -92C-40 -50 -170 -50 -230 ${-130 - 10 * beat}Z`,
      tone,
    ) +
    line('M-170 -112Q-90 -80 0 -84M-190 -134Q-110 -112 -30 -112', shade, 7) +
    line(neck, tone, 46) +
    place(
      disc(0, 0, 33, tone, 29) +
        fill('M20 -14L78 4L18 20Z', '#F2842E') +
        fill('M10 -18Q26 -20 28 -2Q20 8 8 6Z', '#1E1A28') +
        disc(2, -9, 5, '#1E1A28'),
      { x: hx, y: hy, turn: mix(20, 74, bent) },
    )
  );
};

/** From both sides, through all the light that lies on the lake, until there is a heart between them. */
export function swans(scene: Scene): Shown {
  const { beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const land = landIn(scene, 'lake');
  const { wide, high } = land;
  const unit = Math.min(wide, high);
  const black = ['#3A3648', '#23202E'] as const;
  const white = ['#FFFFFF', '#DCE2F2'] as const;
  const isBlack = /\bblack swans?\b|\bone black\b/.test(told);
  // Black alone colours both birds. If white is mentioned too, the first swan, on the left, is
  // black and the other white.
  const tones = isBlack ? (/\bwhite\b/.test(told) ? [black, white] : [black, black]) : [white, white];
  const comes = done(time, 0, 0.46);
  // The necks begin to bend at 0.34, before the swans have arrived at 0.46.
  const bent = done(time, 0.34, 0.6);
  const size = unit / (land.isTall ? 560 : 440);
  const foot = high * 0.56;
  // The distance ends at 152 because a fully bent head lies 148 ahead of its swan's origin. That
  // leaves each head centre 4 from the middle line, so the heads meet there; a change to the
  // neck's end calls for a change here.
  const apart = mix(wide + 120 * size, 152 * size, comes);
  const pair = [-1, 1]
    .map((side, i) =>
      place(swan(bent, tones[i]![0], tones[i]![1], Math.sin(clock * 2 + i)), {
        x: side * apart,
        y: foot + 6 * Math.sin(clock * 1.6 + i),
        scale: size,
        flip: side > 0,
      }),
    )
    .join('');
  const glow = done(time, 0.56, 0.7);
  const top = foot - 230 * size;
  // The large heart gets a fixed phase of 0, where the small ones run through theirs. It beats by
  // its scale, between 3.3 and 3.9 times the size, and appears with the glow.
  const heart = loveHeart(0, { x: 0, y: top + 50 * size, scale: size * (3.6 + 0.3 * Math.sin(clock * 5)) }, 0.9 * glow);
  const petals = many(26, 7, ({ between }, i) => {
    const own = (clock * 0.2 + i / 26) % 1;
    return place(fill('M0 0Q-16 -20 0 -38Q16 -20 0 0Z', i % 2 ? '#FFC0D4' : '#FFFFFF'), {
      x: between(-1.1, 1.1) * wide + 60 * Math.sin(own * 7 + i),
      y: -high * 1.05 + own * high * 2.1,
      turn: own * 400 + i * 40,
      scale: 0.9,
    });
  });
  // The five small hearts start a fifth of a cycle apart above the large one, and spread out as
  // they climb.
  const small =
    glow > 0
      ? times(5, i => {
          const own = (clock * 0.36 + i / 5) % 1;
          return loveHeart(
            own,
            { x: (i - 2) * 60 * size + 40 * Math.sin(own * 5 + i), y: top - 130 * size - 330 * own, scale: 1.4 + own },
            glow,
          );
        })
      : '';
  // The rings are centred 70 further out than the swan's origin, since most of the body lies
  // behind it, and they follow the swans as they come in.
  const rings = [-1, 1]
    .map(side =>
      times(3, i => {
        const own = (clock * 0.4 + i / 3) % 1;
        return `<ellipse cx="${(side * (apart + 70 * size)).toFixed(0)}" cy="${foot + 30 * size}" rx="${((200 + 130 * own) * size).toFixed(0)}" ry="${((24 + 22 * own) * size).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="5" opacity="${(0.7 * (1 - own)).toFixed(2)}"/>`;
      }),
    )
    .join('');
  const mirror = `<g opacity="0.28" transform="translate(0 ${(2 * foot + 60 * size).toFixed(0)}) scale(1 -1)">${pair}</g>`;
  // The glow and the large heart come before the pair, so the necks frame them from the front.
  return {
    ...whole(
      painted(land) + mirror + rings + shine(0, top, 330 * size, '#FFE0C8', 0.8 * glow) + heart + pair + small + petals,
      time,
      0.05,
      undefined,
      [0, top],
    ),
    isLit: true,
  };
}
