/*
 * Draws a helmsman at a ship's wheel in a storm, as one SVG string. A single sine of `now` rocks
 * the ship, turns the wheel and sways the body, so all three keep the same beat. The hand
 * positions are worked out from the wheel's angle before the figure is drawn, and figure, wheel
 * and deck then share one tilted group so that the grip holds. Lightning follows `time` instead
 * and brings its own bolt, shake and flash.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { framedAs, frameOf, standing } from './frame';
import { boltTo, STRIKES } from './storm';
import { sea, spray } from './water';

/** Whoever stands at the wheel, with all of the sea behind them. */
export function helmsman(scene: Scene): Shown {
  const { by, others, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const one = by[0]!;
  const horizon = -high * 0.02;
  const roll = 6 * Math.sin(now * 1.5);
  const tall = high * (isTall ? 1.12 : 1.4);
  const foot = high * (isTall ? 0.76 : 0.92);
  // Index of the strike now flashing, or -1. Strike 0 counts, hence the tests with `>= 0`. Even
  // strikes land at 0.46 of `wide`, odd ones at 0.7.
  const on = STRIKES.findIndex(at => time > at && time < at + 0.045);
  const wheel = [wide * 0.2, foot - tall * 0.36] as const;
  const turn = 26 * Math.sin(now * 1.5);
  const r = tall * 0.24;
  // A point on the spokes, outside the rim at `r` and inside their tips at 1.26 `r`. With y
  // pointing down and `turn` at 0, -140 lies up and to the left of the hub and -196 slightly below
  // it on the left, the side where the helmsman stands. Adding `turn` carries the hands round with
  // the wheel.
  const grip = (a: number) =>
    [
      wheel[0] + r * 1.12 * Math.cos(((a + turn) * Math.PI) / 180),
      wheel[1] + r * 1.12 * Math.sin(((a + turn) * Math.PI) / 180),
    ] as const;
  const laughs = /laugh|grin|smil|cheer/i.test(told);
  const person = standing(one, tall, {
    x: -wide * 0.2,
    y: foot,
    hands: [grip(-140), grip(-196)],
    pose: {
      gaze: 0.6,
      face: laughs ? 'laugh' : 'stern',
      lean: 4 + 5 * Math.sin(now * 1.5),
      nod: laughs ? -12 - 4 * Math.abs(Math.sin(now * 8)) : 0,
      wind: 0.9,
      wave: now * 1.4,
    },
  });
  const swell = { horizon, high: 90, far: '#34506E', near: '#12263E', foam: '#DCEEFA' };
  // Planks start 0.16 of `wide` apart at the far edge and end 0.42 apart at the bottom, which
  // makes the deck come towards the viewer.
  const deck =
    fill(
      `M${-wide * 1.4} ${foot - high * 0.1}L${wide * 1.4} ${foot - high * 0.1}V${high * 1.6}H${-wide * 1.4}Z`,
      '#6A4630',
    ) +
    times(11, i =>
      line(`M${(i - 5) * wide * 0.16} ${foot - high * 0.1}L${(i - 5) * wide * 0.42} ${high * 1.5}`, '#4A2E20', 6),
    ) +
    rect(-wide * 1.4, foot - high * 0.3, wide * 2.8, 26, '#8A5E3E', 8) +
    times(17, i => rect(-wide * 1.3 + i * wide * 0.17, foot - high * 0.28, 18, high * 0.2, '#5A3A28', 6));
  // The spokes must use the same `turn` as `grip`, or the hands would slide along the wheel.
  const helm = place(
    times(8, i => place(rect(-7, -r * 1.26, 14, r * 1.26, '#8A5230', 6), { turn: i * 45 + turn })) +
      `<circle r="${r.toFixed(0)}" fill="none" stroke="#6A3A22" stroke-width="${(r * 0.17).toFixed(0)}"/>` +
      `<circle r="${(r * 0.93).toFixed(0)}" fill="none" stroke="#B87A46" stroke-width="${(r * 0.05).toFixed(0)}"/>` +
      disc(0, 0, r * 0.22, '#E0AE4A'),
    { x: wheel[0], y: wheel[1] },
  );
  // Sea and deck tilt in opposite directions, 6 and 3.6 degrees at most, so they are up to 9.6
  // apart. The wheel is painted after the helmsman and covers the hands. The two sprays run half a
  // cycle apart, so one bursts while the other is midway.
  const drawing =
    rect(
      -wide * 1.4,
      -high * 1.4,
      wide * 2.8,
      high * 2.8,
      beam(['#0E1424', '#2A3852', '#6A82A0'], 0, -high, 0, horizon),
    ) +
    many(26, 4, ({ between }, i) =>
      disc(
        between(-1.2, 1.2) * wide + now * 40,
        between(-1.1, -0.5) * high,
        between(150, 330),
        ['#1A2136', '#242E48', '#303C5A'][i % 3]!,
        between(50, 110),
      ),
    ) +
    (on >= 0 ? boltTo(wide * (on % 2 ? 0.7 : 0.46), horizon, -high * 1.1, on) : '') +
    place(sea(frame, swell, 0, 5), { turn: -roll }) +
    place(
      deck +
        rect(wheel[0] - 20, wheel[1], 40, foot - wheel[1] + 20, '#4A2E20', 8) +
        others
          .filter(other => other.isPerson)
          .slice(0, 1)
          .map(other =>
            other.draw({
              x: wide * 0.72,
              y: foot,
              scale: (tall * 0.8) / other.tall,
              flip: true,
              pose: { face: 'scream', wind: 0.8, wave: now },
            }),
          )
          .join('') +
        person.drawing +
        helm,
      { turn: roll * 0.6 },
    ) +
    spray(wide * 0.9, foot - 60, 620, (now * 0.6) % 1) +
    spray(-wide * 0.9, foot - 40, 540, (now * 0.6 + 0.5) % 1, 9);
  return framedAs(frame, drawing, {
    push: 0.16 * from(0, 1),
    at: [-wide * 0.1, -high * 0.16],
    shake: on >= 0 ? 8 : 2,
    glow: on >= 0 ? rect(-2000, -2000, 4000, 4000, '#B8CCFF', 0, { opacity: 0.34 }) : '',
  });
}
