/*
 * Turns a scene's words into a clifftop picture: someone stands in front, and a galleon burns,
 * sails off or simply rides the swell. The wording first settles flags such as fire and leaving,
 * and these choose the colours, the ship's path and the face. All shapes share one frame with 0, 0
 * in its middle and y growing downwards. They are joined from back to front into one string, which
 * is framed last together with its glow.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, sparksUp, standing } from './frame';
import { galleon } from './ship';
import { glitter, sea } from './water';

/** Whoever stands on a cliff, and a ship that they don't forget. */
export function seacliff(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { sky, hour } = skyFor(scene);
  const burns = /\b(?:burn\w*|fire|flames?|ablaze|aflame)\b/i.test(told);
  // Fire wins over leaving, so a burning ship that "sails away" keeps its place and size.
  const leaves = !burns && /\b(?:sail\w*|leav\w*|away|goes|depart\w*|disappear\w*)\b/i.test(told);
  const isBehindHer = /\bbehind (?:her|him|them)\b/i.test(told);
  const cries = /\b(?:cry\w*|tears?|weep\w*|sobs?)\b/i.test(told);
  // At least one person must be in the scene, as nothing here handles an empty list.
  const one = by[0]!;
  const horizon = high * (isTall ? -0.02 : 0);
  // A night sky stays as it is even with a fire; at other hours the fire brings its own dusk.
  const colours = burns && hour !== 'night' ? (['#3A2450', '#B8443E', '#FFA85A'] as const) : sky;
  const swell = {
    horizon,
    high: 14,
    far: burns ? '#8A4450' : '#5A8AA8',
    near: burns ? '#2A1C3E' : '#1E3E5E',
    foam: '#FFE4C4',
  };
  const far = leaves ? from(0, 1) : 0;
  // The ship is drawn about 1000 units long, hence the division. With wide at 1000 in landscape
  // she starts at scale 0.66, and when far reaches 1 she is down to 0.66 × 0.34, about 0.22.
  const size = ((wide * (isTall ? 1.02 : 0.66)) / 1000) * mix(1, 0.34, far);
  const x = wide * mix(isTall ? 0.34 : 0.4, isTall ? 0.62 : 0.72, far);
  // As she shrinks she also climbs to 20 below the horizon; without that she would seem to shrink
  // on the spot.
  const y = mix(horizon + high * (isTall ? 0.2 : 0.22), horizon + 20, far);
  const foot = high * (isTall ? 0.62 : 0.7);
  const tall = high * (isTall ? 1.06 : 1.26);
  const px = -wide * (isTall ? 0.42 : 0.4);
  const person = standing(one, tall, {
    x: px,
    y: foot,
    pose: {
      gaze: isBehindHer ? 0.3 : 1,
      face: cries ? 'crying' : burns ? 'stern' : 'sorrow',
      nod: 3 * Math.sin(now * 0.8),
      wind: 0.85,
      wave: now * 0.9,
      wept: cries ? now : undefined,
    },
  });
  // Placed in the ship's own units, from -400 to 416 along her and in three heights, because they
  // are joined to the galleon before it is scaled and turned.
  const flames = burns
    ? times(13, i =>
        place(flame((now * 1.1 + i * 0.23) % 1), {
          x: -400 + i * 68,
          y: -110 - (i % 3) * 130,
          scale: 1.7 + 0.7 * Math.sin(i * 2.1),
        }),
      )
    : '';
  const smoke = burns
    ? times(15, i => {
        const own = (now * 0.24 + i / 15) % 1;
        return disc(
          x + (60 + 330 * own) * size * 2 * (1 - 2 * Number(isTall) * own * 0.6),
          y - (500 + 1000 * own) * size,
          (70 + 210 * own) * size,
          i % 2 ? '#2A2030' : '#43303E',
          undefined,
          { opacity: 0.75 * (1 - own) },
        );
      })
    : '';
  // Order is depth here: the sea is painted in two calls with the ship between them, so the nearer
  // water covers her hull, and the cliff, grass and person come after both.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...colours], 0, -high, 0, horizon)) +
    (hour === 'night' ? starlight(70, horizon, { time, top: -high, wide }) : '') +
    shine(wide * 0.3, horizon - 40, 560, colours[2], 0.8) +
    disc(wide * 0.12, horizon - (isTall ? 120 : 80), 88, '#FFF0C8') +
    many(8, 7, ({ between }) =>
      rect(between(-1.2, 0.9) * wide, between(-0.86, -0.3) * high, between(160, 420), between(14, 26), colours[2], 12, {
        opacity: 0.35,
      }),
    ) +
    smoke +
    sea(frame, swell, 0, 2) +
    place(galleon({ now, cloth: burns ? '#C87A5A' : undefined, isTorn: burns }) + flames, {
      x,
      y,
      scale: size,
      turn: 2.4 * Math.sin(now * 1.1) - (burns ? 6 * from(0.3, 1) : 0),
    }) +
    sea(frame, swell, 2) +
    glitter(x, y + 30, high * 0.9, now, burns ? '#FF9A4A' : '#FFF0C8', 150, 0.8) +
    fill(
      `M${-wide * 1.3} ${foot - 20}Q${-wide * 0.8} ${foot - 50} ${-wide * 0.3} ${foot - 14}L${wide * 0.08} ${foot + 10}L${wide * 0.02} ${foot + high * 0.12}L${-wide * 0.12} ${foot + high * 0.2}L${-wide * 0.06} ${foot + high * 0.34}L${-wide * 0.26} ${high * 1.3}H${-wide * 1.3}Z`,
      '#3A2C40',
    ) +
    fill(
      `M${-wide * 1.3} ${foot - 20}Q${-wide * 0.8} ${foot - 50} ${-wide * 0.3} ${foot - 14}L${wide * 0.08} ${foot + 10}Q${-wide * 0.5} ${foot + 40} ${-wide * 1.3} ${foot + 50}Z`,
      burns ? '#7A4A4A' : '#5E7A4E',
    ) +
    times(16, i => {
      // Sixteen tufts run from -1.05 × wide to exactly 0, and i shifts the phase of each so that
      // they don't bend in step.
      const gx = -wide * 1.05 + i * wide * 0.07;
      const lean = 26 + 12 * Math.sin(now * 3 + i);
      return line(
        `M${gx} ${foot + 8}q${lean * 0.4} -30 ${lean} -${44 + (i % 3) * 14}`,
        burns ? '#A86A52' : '#7A9A5A',
        6,
      );
    }) +
    person.drawing +
    many(5, 3, ({ between }, i) =>
      line(
        `M${between(-0.2, 0.9) * wide + now * 40} ${between(-0.7, -0.2) * high}q12 -12 24 0q12 -12 24 0`,
        '#2A2030',
        5,
        { opacity: i % 2 ? 0.7 : 0.5 },
      ),
    );
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [px * 0.4, -high * 0.1],
    glow: burns
      ? flare(x, y - 260 * size, 900 * size, '#FF8A2E', 0.75 + 0.07 * Math.sin(now * 17)) +
        sparksUp(now, x, y - 200 * size, 1, { count: 40, far: 900 * size, wide: 420 * size })
      : flare(wide * 0.12, horizon - 100, 300, '#FFF0C8', 0.4),
  });
}
