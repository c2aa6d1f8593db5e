/*
 * Two people lean together until their lips meet, while words in the beat's text choose what
 * surrounds them: watchers, mistletoe, a street lamp, fireworks or darkness. firstKiss takes its
 * timing from the scene's ramps and gives holding a callback that poses one partner at a time. The
 * first one's lips then anchor the hearts, rockets, watchers and frame. hearts and fireworks keep
 * no state between frames; they work out their picture from the clock and their arguments.
 */
import { entwined, levelWith, lipsOf, withLipsAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { perched, perchIn } from '../hearts/perches';
import { clockOf, isUpright, loveHeart } from '../kit';

/** A first kiss, large, wherever that is; and what comes just then: fireworks, or nobody sees anything any more. */

const hearts = (clock: number, x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(5, i => {
        // How far a heart has risen, from 0 up to 1, where it wraps; i / 5 staggers the five. At
        // clock 0 the middle one has own 0.4, so it hangs 84 above y at scale 1.
        const own = (clock * 0.4 + i / 5) % 1;
        return loveHeart(
          own,
          {
            x: x + (i - 2) * 62 + 16 * Math.sin(own * 8),
            y: y - 210 * own,
            scale: 0.8 + own * 0.5,
          },
          part,
        );
      });

/** In the air behind them, one after the other. */
export const fireworks = (clock: number, part: number, y = -640) =>
  part <= 0
    ? ''
    : times(6, i => {
        // Steps of 0.37 keep the six rockets out of phase: at clock 0 the second is at 0.37 and
        // has burst, while the fourth is at 0.11 and still climbs.
        const own = (clock * 0.55 + i * 0.37) % 1;
        // The remainders scatter the rockets without chance, so a rocket and its burst share one
        // spot from frame to frame. For i = 1 that is x = -51.7 and top = y + 37.
        const [x, top] = [(((i * 233) % 560) - 280) * 1.1, y + ((i * 97) % 190) - 60];
        const tone = ['#FFD34A', '#FF6A8A', '#7AE0FF', '#B0F07A', '#FFB05A', '#D89AFF'][i]!;
        // The first fifth of the cycle is the climb, with own * 5 running from 0 to 1. After it
        // fourteen rays spread fast and then slow down: at own 0.6 far is 150 * 0.875, about 131,
        // and opacity has fallen to 0.65 of part.
        return own < 0.2
          ? line(`M${x} ${mix(y + 700, top, own * 5)}v60`, tone, 7, { opacity: part })
          : times(14, k => {
              const a = (k / 14) * 2 * Math.PI;
              const far = 150 * (1 - (1 - (own - 0.2) / 0.8) ** 3);
              return line(
                `M${x + far * 0.66 * Math.cos(a)} ${top + far * 0.66 * Math.sin(a)}L${x + far * Math.cos(a)} ${top + far * Math.sin(a) + 24 * own}`,
                tone,
                8,
                { opacity: part * (1.25 - own) },
              );
            });
      });

export function firstKiss(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const two = [...by, ...to].slice(0, 2) as unknown as readonly [Player, Player];
  const isAlmost = /\b(?:almost|nearly|about to|just before)\b/i.test(told);
  const isOut = /\blights?\b[^.!?]{0,20}\b(?:out|off)\b|\b(?:goes|gets) dark\b|\bblackout\b/i.test(told);
  const isFire = /\bfireworks?\b/i.test(told);
  const close = from(0.12, 0.46);
  const turn = isOut || isFire ? from(0.52, 0.56) : 0;
  // Just then they look up; and then it doesn't matter any more.
  const looks = turn > 0 ? from(0.54, 0.6) * (1 - from(0.76, 0.86)) : 0;
  const end = turn > 0 ? from(0.78, 0.9) : isAlmost ? 0 : from(0.46, 0.56);
  // How far each mouth keeps from the middle. An almost-kiss without fireworks or darkness has end
  // at 0, so it stops at 18 and does not close; glancing up adds as much as 16.
  const gap = mix(92, isAlmost || turn > 0 ? mix(18, 0, end) : 0, close) + 16 * looks;
  const kiss = end > 0.5;
  const [a, b] = holding(
    two,
    (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend);
      const put: Put = {
        y,
        flip,
        pose: {
          legs,
          lean: lean + 4 * close,
          gaze: looks > 0.4 ? 0.5 : 2,
          nod: looks > 0.3 ? -8 * looks : 2,
          face: kiss
            ? 'kiss'
            : looks > 0.4
              ? isOut
                ? 'surprise'
                : 'love'
              : close > 0.7
                ? 'tender'
                : flip
                  ? 'blush'
                  : 'love',
        },
      };
      // x comes last because withLipsAt takes the finished put, lean and nod included. The sign
      // sets the unflipped one left of the middle and the flipped one right.
      return { ...put, x: withLipsAt(who, (flip ? 1 : -1) * gap, put) };
    },
    close,
  );
  const lips = lipsOf(two[0], a);
  const wide = isUpright(scene) ? 215 : 330;
  const dark = isOut ? turn * 0.6 : 0;
  const isGross = /\b(?:e+w+|yuck|gross|disgust\w*|ugh)\b/i.test(told);
  // With one player in by, to[0] is the partner, so watching starts at to[1] and ends after two. y
  // grows with their height, which sets tall watchers lower.
  const seers = to
    .slice(1, 3)
    .map((one, i) =>
      one.draw({
        x: (i ? 1 : -1) * (wide - 46),
        y: lips[1] + 120 + one.tall * 0.66,
        flip: i === 1,
        isAloft: true,
        hands:
          isGross && end > 0.4 && one.isPerson
            ? [
                [(i ? 1 : -1) * (wide - 60), lips[1] + 130],
                [(i ? 1 : -1) * (wide - 20), lips[1] + 130],
              ]
            : undefined,
        pose: { face: end > 0.4 ? (isGross ? 'disgust' : 'laugh') : 'surprise', gaze: 0.9, nod: -8 },
      }),
    )
    .join('');
  const mistletoe = /\bmistletoe\b/i.test(told)
    ? place(
        line('M0 -120V0', '#C8343C', 9) +
          times(7, i =>
            place(fill('M0 0Q26 22 12 78Q-18 50 0 0Z', i % 2 ? '#4E9A4A' : '#6ABF5A'), { turn: -66 + i * 22 }),
          ) +
          [-16, 4, 18].map((x, i) => disc(x, 20 + (i % 2) * 12, 11, '#FFFFFF')).join('') +
          fill('M0 0Q-46 -40 -56 -6Q-40 14 0 0Q40 14 56 -6Q46 -40 0 0Z', '#E8344A'),
        { x: 0, y: lips[1] - 210, scale: 0.92, turn: 4 * Math.sin(clock * 1.6) },
      )
    : '';
  // What is joined later is painted over what came before: watchers stand behind the couple, and
  // the darkness covers everybody but the hearts. The night sky is left out when perchIn finds a
  // place in the text.
  return perched(
    scene,
    (isFire && !perchIn(told, clock) ? rect(-3000, -3000, 6000, 6000, '#141038', 0, { opacity: 0.55 }) : '') +
      (isFire ? fireworks(clock, turn, lips[1] - 130) : '') +
      (/\b(?:street ?lamp|lamp ?post|street ?light)\b/i.test(told)
        ? line(`M${wide * 0.62} 400V${lips[1] - 190}`, '#2E3448', 17) +
          fill(
            `M${wide * 0.62 - 40} ${lips[1] - 190}L${wide * 0.62 - 26} ${lips[1] - 250}H${wide * 0.62 + 26}L${wide * 0.62 + 40} ${lips[1] - 190}Z`,
            '#FFE9A0',
          ) +
          shine(wide * 0.62, lips[1] - 200, 420, '#FFD98A', 0.6)
        : '') +
      seers +
      entwined(a, b) +
      mistletoe +
      (dark > 0
        ? rect(-3000, -3000, 6000, 6000, '#0C1240', 0, { opacity: dark }) +
          // One sees so much as hearts give light.
          hearts(clock, lips[0], lips[1] - 120, end)
        : hearts(clock, lips[0], lips[1] - 120, end)),
    { left: -wide, right: wide, top: lips[1] - 240, low: lips[1] + 300 },
    {
      glow: isFire
        ? shine(0, lips[1] - 260, 420, ['#FFD34A', '#FF8AA8', '#8AE0FF'][Math.floor(clock * 1.6) % 3]!, 0.35 * turn)
        : kiss
          ? shine(lips[0], lips[1], 240, '#FFB8C8', 0.12 * end)
          : '',
    },
  );
}
