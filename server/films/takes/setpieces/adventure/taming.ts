/*
 * Draws one frame of a scene in which a fighter walks up to a beast, strokes it, and sees it turn
 * tender. Three progress values taken from the scene's clock follow one another without overlap:
 * the walk, the reaching hand and the purring. The stroke and the hand's place are worked out
 * before either figure, since the beast's nod and the person's arm both depend on them. The pieces
 * are SVG strings joined from back to front and handed to framedAs with the camera and glow
 * settings.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { extra, loveHeart } from '../kit';
import { named } from '../props';
import { stands } from './arena';
import { flare, framedAs, frameOf, haze, standing } from './frame';

/** Everybody came for a fight; and then it purrs. */
export function tamed(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const one = by[0] ?? extra('a gladiator');
  const beast = to[0] ?? named('lion')!;
  const ground = high * (isTall ? 0.16 : 0.14);
  const foot = high * 0.86;
  const [comes, reaches, purrs] = [from(0, 0.2), from(0.2, 0.36), from(0.4, 0.5)];
  const tall = high * (isTall ? 1.02 : 1.2);
  const large = high * (isTall ? 0.86 : 0.96);
  const bx = wide * (isTall ? 0.34 : 0.22);
  // The stop is measured back from the beast by the beast's own size, so changing `large` moves
  // the person along with it.
  const x = mix(-wide * 0.8, bx - large * (isTall ? 0.56 : 0.6), comes);
  const strokes = Math.sin(now * 3.4) * reaches;
  // At strokes 0 the palm is 0.15 of `large` left of the beast's middle and 0.72 above its foot;
  // at 1 it is 0.10 and 0.82, so it slides up and inwards.
  const hand = [bx - large * (0.15 - 0.05 * strokes), foot - large * (0.72 + 0.1 * strokes)] as const;
  // The later mood is tested first, because `reaches` stays high while the beast purrs. When sat
  // gives nothing, the beast's plain drawing is used, enlarged at most 1.6 times.
  const lion =
    sat(beast, {
      x: bx,
      y: foot + 14,
      high: large,
      clock: now,
      flip: true,
      face: purrs > 0.4 ? 'tender' : reaches > 0.3 ? 'surprise' : 'angry',
      gaze: 0.4,
      nod: (purrs > 0.4 ? -9 : 0) + 3 * strokes,
      lean: -4 * purrs,
    }) ?? beast.draw({ x: bx, y: foot, flip: true, scale: Math.min(1.6, large / beast.tall) });
  // The arm starts near the body and closes in on the palm by `reaches`, which avoids a jump to
  // the beast.
  const person = standing(one, tall, {
    x,
    y: foot,
    hands:
      reaches > 0.1
        ? [[mix(x + tall * 0.1, hand[0], reaches), mix(foot - tall * 0.46, hand[1], reaches)], undefined]
        : undefined,
    pose: {
      gaze: 0.9,
      face: purrs > 0.3 ? 'tender' : 'stern',
      lean: 7 * reaches,
      legs:
        comes < 1
          ? [
              [26 * Math.sin(now * 9), 6],
              [-26 * Math.sin(now * 9), -18],
            ]
          : undefined,
    },
  }).drawing;
  // What they won't need lies in the sand.
  const arms =
    rect(-130, -12, 190, 13, '#C8CCD8', 5) + rect(60, -26, 14, 40, '#E0B04A', 4) + rect(74, -12, 50, 13, '#6A3E2A', 5);
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#3E9AD0', '#A8DCE8', '#FFF0C8'], 0, -high, 0, ground),
    ) +
    disc(wide * 0.56, -high * 0.84, 76, '#FFFDF0') +
    stands(frame, ground, purrs) +
    rect(-wide * 1.3, ground - high * 0.09, wide * 2.6, high * 0.1, '#A87A56') +
    rect(-wide * 1.3, ground - high * 0.1, wide * 2.6, 18, '#E8C89A') +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#F2D49A', '#C8945A'], 0, ground, 0, high)) +
    haze(0, ground + 40, wide * 1.2, 70, '#FFF0C8', 0.5) +
    disc(bx, foot + 10, large * 0.34, '#8A5A34', 22, { opacity: 0.4 }) +
    disc(x, foot + 6, tall * 0.17, '#8A5A34', 16, { opacity: 0.4 }) +
    lion +
    person +
    place(arms, { x: -wide * 0.34, y: high * 0.93, turn: -8 }) +
    (purrs > 0
      ? times(5, i => {
          // Five hearts share one loop, a fifth apart: at now 1 they are at 0.42, 0.62, 0.82, 0.02
          // and 0.22 of their rise.
          const own = (now * 0.42 + i / 5) % 1;
          return loveHeart(
            own,
            {
              x: bx - 60 + (i - 2) * 60 + 20 * Math.sin(own * 8),
              y: foot - large * 0.96 - 260 * own,
              scale: 1.5 + own * 0.6,
            },
            purrs,
          );
        })
      : '') +
    fill(
      `M${-wide * 1.3} ${high * 1.04}Q0 ${high * 0.98} ${wide * 1.3} ${high * 1.04}V${high * 1.3}H${-wide * 1.3}Z`,
      '#B8844E',
    );
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [wide * 0.06, foot - large * 0.6],
    glow:
      flare(wide * 0.56, -high * 0.84, 600, '#FFF6D0', 0.5) +
      shine(bx, foot - large * 0.7, 330, '#FFD8B0', 0.24 * purrs),
  });
}
