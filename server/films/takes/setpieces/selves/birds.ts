/*
 * Draws the flock for one moment of the scene and keeps nothing between calls. The tree of
 * growth.ts lends its bough ends as seats, so birds and branches have to share one size and almost
 * the same foot. Each bird compares the time with a start of its own: before it there is a folded
 * shape on the seat, after it a flapping one that sets out from that same seat.
 */
import { fill, many, place } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { bare, boughs, groundOf, landOf } from './growth';

/** They sit in a bare tree, black and silent; then all of them are in the air. */
export function flushed(scene: Scene): Shown {
  const { time, beat } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const land = landOf(scene, 'dusk');
  const { wide, high, now, isTall } = land;
  const foot = high * 0.72;
  const size = high * (isTall ? 1.35 : 1.5);
  const tone = /\b(?:doves?|white|seagulls?|gulls?)\b/.test(told)
    ? '#FFFFFF'
    : /\bparrots?|colou?rful\b/.test(told)
      ? '#3EC86A'
      : '#160C1E';
  const seats = boughs.filter(one => one[5] >= 3 && one[5] <= 5);
  const birds = many(90, 8, ({ between }, i) => {
    const [, , bx, by] = seats[(i * 7) % seats.length]!;
    // Starts lie between 0.26 and 0.47; bird 4 leaves at 0.34 at the earliest. Dividing by what is
    // left after the start brings own to 1 for each bird at time 1.
    const late = 0.26 + (i % 9) * 0.02 + between(0, 0.05);
    const own = Math.max(0, (time - late) / (1 - late));
    const [sx, sy] = [bx * size, foot + by * size];
    if (own <= 0)
      return place(fill('M-22 4Q-16 -20 6 -24Q20 -28 22 -16L32 -12L21 -8Q14 6 -6 8L-34 18Z', tone), {
        x: sx,
        y: sy - 4,
        flip: i % 2 > 0,
        scale: 0.85,
        turn: 3 * Math.sin(now * 3 + i),
      });
    // The way leads outwards from a spot just above the middle of the picture, give or take half a
    // radian.
    const a = Math.atan2(sy + high * 0.1, sx) + between(-0.5, 0.5);
    const far = own ** 1.1 * wide * between(1, 2.2);
    const near = 0.8 + own * between(0.6, 2.6);
    const wing = Math.sin(now * 17 + i * 2);
    return place(
      fill(`M-30 0Q-6 -10 24 -4L40 2L22 8Q-4 12 -30 0Z`, tone) +
        fill(`M-6 -2Q-20 ${-44 * wing} -44 ${-60 * wing}Q0 ${-50 * wing} 14 0Z`, tone) +
        fill(`M-2 0Q6 ${-40 * wing} -4 ${-66 * wing}Q30 ${-40 * wing} 16 2Z`, tone),
      {
        x: sx + Math.cos(a) * far,
        y: sy + Math.sin(a) * far * 0.7 - own * high * 0.5,
        scale: near,
        flip: Math.cos(a) < 0,
      },
    );
  });
  return {
    ...whole(
      groundOf(land, foot, '#6A4462', '#2E2048') + place(bare(size, '#1E1028'), { y: foot + 12 }) + birds,
      time,
      0.06,
    ),
    isLit: true,
  };
}
