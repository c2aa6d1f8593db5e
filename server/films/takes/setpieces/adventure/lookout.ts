/*
 * Draws a figure on a swaying deck who raises a spyglass, and the thing they find growing on the
 * horizon. Progress values taken from the scene drive everything: the glass goes up first, then
 * the find swells, then the figure cheers. The words told choose what is found, with the plain
 * island as the last resort. The figure has to be drawn before the glass, because the glass is
 * placed at a point that drawing returns. All parts are strings joined from back to front, so
 * their order decides what covers what.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { skyFor } from '../sky/heaven';
import { framedAs, frameOf, standing } from './frame';
import { galleon } from './ship';
import { glitter, sea } from './water';

/** Somebody on deck with a spyglass; and then one sees what they have found, though it is still far away. */

const island = (isCheese: boolean) =>
  isCheese
    ? fill('M-220 0L-180 -130L160 -200L230 0Z', '#FFC93A') +
      fill('M-180 -130L160 -200L190 -110L-196 -70Z', '#FFE08A') +
      [
        [-90, -30, 26],
        [20, -56, 34],
        [130, -34, 24],
        [-20, -132, 16],
        [90, -150, 18],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, '#E09A1E', r! * 0.8))
        .join('')
    : fill('M-240 0Q-200 -60 -90 -70Q0 -130 100 -72Q200 -60 250 0Z', '#F0D08A') +
      fill('M-160 -44Q-90 -130 20 -126Q130 -120 180 -40Q0 -80 -160 -44Z', '#4A9A5A') +
      [-60, 50]
        .map(
          (x, i) =>
            line(`M${x} -90Q${x + 20} -180 ${x + 10 + i * 30} -250`, '#8A5A3A', 15) +
            times(5, n =>
              place(fill('M0 0Q50 -40 110 6Q50 -14 0 0Z', '#3E8A4A'), {
                x: x + 10 + i * 30,
                y: -250,
                turn: -160 + n * 42,
              }),
            ),
        )
        .join('');

export function lookout(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky } = skyFor(scene);
  // With nobody in the scene an extra takes the part, so everything below can count on having a
  // figure.
  const one = by[0] ?? extra('a pirate captain');
  const horizon = -high * 0.06;
  // The three spans don't overlap: the glass is up at 0.24, the find grows from 0.42 to 0.6, and
  // joy starts at 0.66. Moving one span into the next would let the figure cheer at something not
  // yet seen.
  const [lifts, sees, joy] = [from(0.08, 0.24), from(0.42, 0.6), from(0.66, 0.76)];
  const tall = high * (isTall ? 1.14 : 1.4);
  const foot = high * (isTall ? 0.88 : 1);
  const x = -wide * (isTall ? 0.42 : 0.4);
  const roll = 2.4 * Math.sin(now * 1.2);
  // Reckoned from height alone, because the hand needs a goal before the figure is drawn.
  const eye = [x + tall * 0.07, foot - tall * 0.86] as const;
  // With tall 1000 and foot 700 the eye is at -160, so the hand climbs from 200 to -152, which is
  // 8 below the eye.
  const hand = [x + tall * mix(0.16, 0.24, lifts), mix(foot - tall * 0.5, eye[1] + 8, lifts)] as const;
  // Past joy 0.4 the hands are let go and the arm angles in the pose take over for the cheer. The
  // cheering face is tested before the wink, since the glass was raised long before and the wink
  // would otherwise win.
  const person = standing(one, tall, {
    x,
    y: foot,
    hands: joy < 0.4 ? [hand, undefined] : undefined,
    pose: {
      gaze: 0.9,
      face: joy > 0.4 ? 'cheer' : lifts > 0.5 ? 'wink' : 'stern',
      arms: [
        [mix(40, 94, joy), mix(60, 94, joy)],
        [mix(-20, -146, joy), mix(-10, -170 + 14 * Math.sin(now * 9), joy)],
      ],
      wind: 0.6,
      wave: now,
    },
  });
  const glass = place(
    rect(-70, -17, 70, 34, '#5A3424', 6) +
      rect(0, -21, 80, 42, '#E0AE4A', 6) +
      rect(80, -26, 56, 52, '#8A5A2E', 6) +
      disc(138, 0, 9, '#BFE8FF', 25),
    { x: person.far[0], y: person.far[1] - 6, scale: tall / 620, turn: joy > 0.4 ? 0 : mix(60, -4, lifts) },
  );
  const far = [wide * (isTall ? 0.42 : 0.5), horizon + 16] as const;
  // The find starts small and grows in place. At wide 800 in the broad format it goes from 0.24 *
  // 1.2 = 0.288 to 0.84 * 1.2 = 1.008.
  const size = mix(0.24, isTall ? 0.92 : 0.84, sees) * (wide / (isTall ? 450 : 800)) * (isTall ? 0.86 : 1.2);
  // Cheese wins over a ship, and a ship over the prop. The ship needs a leading word with at most
  // one word between: "sees a ship" counts, "the ship" doesn't, as that may be the one they stand
  // on.
  const found = /\b(?:cheese|queso)\b/i.test(told)
    ? island(true)
    : /\bship\b/i.test(told) && /\b(?:enemy|another|other|see[sn]?) (?:\w+ )?ship\b/i.test(told)
      ? place(galleon({ now, isPirate: true }), { scale: 0.44, flip: true })
      : what?.thing
        ? place(propOf(what.thing, 260), {})
        : island(false);
  const swell = { horizon, high: 14, far: '#3E8AB0', near: '#14527E', foam: '#F4FCFF' };
  const rail = foot - tall * 0.3;
  // The sea comes after the find and can lap over its foot. Deck, rail, figure and glass share one
  // turning group, so they sway together while the horizon stays level. The deck is drawn wider
  // than the picture, which leaves room at the sides for the tilt.
  const drawing =
    rect(-wide * 1.4, -high * 1.4, wide * 2.8, high * 2.8, beam([...sky], 0, -high, 0, horizon)) +
    shine(far[0], horizon - 140, 480, '#FFF4CC', 0.9) +
    disc(far[0] + wide * 0.2, horizon - high * 0.36, 70, '#FFFBE0') +
    many(6, 5, ({ between }, i) =>
      place(fill('M-30 -6Q-14 -20 0 0Q14 -20 30 -6Q14 -10 0 6Q-14 -10 -30 -6Z', '#FFFFFF'), {
        x: between(-0.8, 0.9) * wide + now * 30,
        y: between(-0.8, -0.3) * high + 12 * Math.sin(now * 3 + i),
        scale: 0.9 + (i % 3) * 0.3,
      }),
    ) +
    place(found, { x: far[0], y: far[1] + 5 * Math.sin(now), scale: size }) +
    sea(frame, swell, 0, 5) +
    glitter(far[0], horizon + 30, high * 0.5, now, '#FFF8DC', 90, 0.7) +
    place(
      fill(`M${-wide * 1.5} ${foot - tall * 0.06}H${wide * 1.5}V${high * 1.6}H${-wide * 1.5}Z`, '#9A6A44') +
        times(13, i =>
          line(`M${(i - 6) * wide * 0.17} ${foot - tall * 0.06}L${(i - 6) * wide * 0.4} ${high * 1.5}`, '#6A4228', 6),
        ) +
        times(15, i => rect(-wide * 1.3 + i * wide * 0.19, rail, 20, tall * 0.25, '#6A4228', 7)) +
        rect(-wide * 1.5, rail - 18, wide * 3, 30, '#B87E52', 9) +
        line(
          `M${-wide * 0.9} ${-high * 1.4}L${-wide * 0.5} ${rail}M${-wide * 1.1} ${-high * 1.2}L${-wide * 0.8} ${rail}`,
          '#5A3A28',
          8,
        ) +
        person.drawing +
        glass,
      { turn: roll },
    );
  return framedAs(frame, drawing, { push: 0.1 + 0.04 * sees, at: [wide * 0.1, -high * 0.06] });
}
