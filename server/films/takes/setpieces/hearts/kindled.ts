/*
 * Shows somebody holding a burning letter or map. The text chooses the paper and whether the
 * holder laughs or looks stern, and part, the share already burnt, drives the paper, the flames
 * and the glow. The figure is drawn first, because act gives back where the hand ended up, and
 * alight hangs the paper there.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { disc, fill, flame, line, many, mix, type Point, place, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';

/** Paper in somebody's hand that burns, because they want it to. */

const MAP =
  line('M-70 -30Q-30 -70 0 -30T60 -64', '#B8402E', 7, { strokeDasharray: '13 11' }) +
  line('M52 -84L80 -56M80 -84L52 -56', '#B8402E', 10) +
  fill('M-84 -84Q-60 -108 -30 -90Q-36 -70 -66 -66Z', '#7AA06A');
const LETTER = line('M-76 -84H60M-76 -60H70M-76 -36H40', '#7A7488', 6);

/** Held at its lower edge: it is eaten from above, and what is left of it glows. */
function alight(clock: number, [x, y]: Point, part: number, isMap: boolean, size = 1) {
  // 0 is the held lower edge and stays put, while the burning edge comes down: -69 at half. The
  // writing goes at 0.3, when top is -91, just before the edge would reach the letter's first line
  // at -84.
  const top = mix(-124, -14, part);
  const edge = `M-96 0V${top}Q-70 ${top - 16} -48 ${top + 4}T0 ${top}T48 ${top + 6}T96 ${top}V0Q0 10 -96 0Z`;
  return (
    place(
      fill(edge, blend(isMap ? '#E8CE96' : '#FBF6E8', '#8A5A3A', part * 0.5)) +
        (part < 0.3 ? (isMap ? MAP : LETTER) : '') +
        (part > 0.02
          ? line(`M-96 ${top}Q-70 ${top - 16} -48 ${top + 4}T0 ${top}T48 ${top + 6}T96 ${top}`, '#2A1A1A', 9)
          : '') +
        (part > 0.02
          ? [-66, -14, 40]
              .map((fx, i) =>
                place(flame((clock * 0.9 + i * 0.31) % 1), {
                  x: fx,
                  y: top + 12,
                  scale: (0.7 + 0.2 * (i % 2)) * Math.min(1, part * 8),
                }),
              )
              .join('')
          : ''),
      { x, y, scale: size, turn: 3 * Math.sin(clock * 2) },
    ) +
    many(part > 0.05 ? 16 : 0, 7, ({ between }, i) => {
      // own is a spark's age from 0 to 1, then it starts again; by then its opacity is down to 0,
      // so the jump back is not seen.
      const own = (clock * between(0.3, 0.6) + between(0, 1)) % 1;
      return disc(
        x + between(-90, 90) + 60 * own * own,
        y + (top - 60 - 460 * own) * size,
        between(4, 9) * (1 - own * 0.5),
        i % 3 ? '#FFB04A' : '#3A2E34',
        undefined,
        {
          opacity: 1 - own,
        },
      );
    })
  );
}

export function kindled(scene: Scene): Shown {
  const { by, from } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a woman');
  const isMap = /\bmaps?\b/i.test(told);
  const isGlad = /\b(?:laugh\w*|smil\w*|grin\w*|happy|free)\b/i.test(told);
  // The window ends at 1.1, past the end of the scene, so a strip of paper is still in the hand at
  // the close.
  const part = from(0.2, 1.1);
  const [size, x] = [Math.min(1.14, 570 / one.tall), -70];
  const hand: Point = [x + 150, 30 - one.tall * size * 0.66];
  const shakes = isGlad ? from(0.34, 0.42) : 0;
  const seen = one.act({
    x,
    y: 30 - 8 * Math.abs(Math.sin(clock * 9)) * shakes,
    scale: size,
    hands: [hand, undefined],
    pose: {
      gaze: 0.8,
      face: isGlad ? (shakes > 0.3 ? 'laugh' : 'wicked') : part > 0.5 ? 'sorrow' : 'stern',
      nod: -8 * shakes * Math.abs(Math.sin(clock * 4)),
      lean: -5 * shakes,
      arms: [
        [80, 110],
        [mix(-14, -44, shakes), mix(-6, 84, shakes)],
      ],
      wind: 0.3,
      wave: clock,
    },
  });
  const at: Point = [seen.far[0] + 20, seen.far[1] + 14];
  // A copy of the scene with others emptied, so shown is given nobody else to draw and the
  // caller's scene keeps its own.
  return shown(
    { ...scene, others: [] },
    seen.drawing + alight(clock, at, part, isMap, 1.12),
    { left: isTall ? -280 : -480, right: isTall ? 300 : 500, top: -800, low: 70 },
    { glow: shine(at[0], at[1] - 120, 460, '#FFB04A', 0.6 * Math.min(1, part * 6)) },
  );
}
