/*
 * Tells a dive from a roof into a pool in phases cut out of time: a run until 0.1, a flight until
 * HIT, a splash, and from 0.6 a figure coming up with a duck on its head. The diver is drawn
 * twice, as flying before HIT and as wet later, and between the two there is only water to see.
 * The pool line and the waterline are shared by figure, drops, rings and duck, so moving one of
 * them moves the whole ending.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { cut, disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { extra } from '../kit';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, standing } from './frame';

/** Very elegant until the last moment; and then one sees a head, and what is on it. */
export function splashdown(scene: Scene): Shown {
  const { by, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky, hour } = skyFor(scene);
  // A scene with nobody in it still gets a diver.
  const one = by[0] ?? extra('a man');
  const isNinja = /\bninjas?\b/i.test(`${told} ${one.told}`);
  const pool = high * 0.3;
  // The flight ends, the flying figure goes and the splash begins at this one moment. If they came
  // apart, the diver would vanish before the water rises or hang over it.
  const HIT = 0.4;
  const air = within(time, 0.1, HIT);
  const splash = within(time, HIT, HIT + 0.24);
  const up = from(0.6, 0.72);
  const tall = high * (isTall ? 0.92 : 1.1);
  const roofY = -high * (isTall ? 0.3 : 0.26);
  const edge = -wide * (isTall ? 0.5 : 0.5);
  const x = mix(edge, wide * 0.16, air);
  // The power makes the fall gather speed, and the sine lifts the path into an arc that adds
  // nothing at either end. On a frame that is not tall, with air at 0.5, the fall alone gives
  // about -0.01 of the height and the arc takes off 0.24: halfway across, the diver is still about
  // level with the roof.
  const y = mix(roofY, pool + high * 0.26, air ** 1.7) - Math.sin(air * Math.PI) * high * 0.24;
  // The legs swing only during the run; after that the pose is held.
  const runs = time < 0.1 ? Math.sin(now * 13) : 0;
  // The figure grows from 0.62 to 0.86 of its full size as it comes nearer. The turn goes with the
  // square of air, so it is slow at first: 50 at the halfway point and 200 at the water.
  const flying =
    time < HIT
      ? standing(one, tall * mix(0.62, 0.86, air), {
          x: time < 0.1 ? mix(-wide * 1.1, edge, time / 0.1) : x,
          y,
          isAloft: time > 0.1,
          turn: mix(0, 200, air ** 2),
          pose: {
            face: air > 0.5 ? 'shocked' : 'stern',
            legs:
              air > 0
                ? [
                    [74, 20],
                    [-50, -90],
                  ]
                : [
                    [50 * runs, 16],
                    [-50 * runs, -50],
                  ],
            arms:
              air > 0.5
                ? [
                    [140, 166],
                    [-140, -166],
                  ]
                : [
                    [110, 96],
                    [-96, -110],
                  ],
            lean: 14,
            wind: 0.8,
            wave: now,
          },
        }).drawing
      : '';
  const bob = 7 * Math.sin(now * 2.6);
  // Stays undefined until up leaves 0, and the waterline, the duck and the cut below all test for
  // that. The figure starts 1.05 of its own height down, with the head just under, and stops at
  // 0.58, with the upper part out.
  const wet =
    up > 0
      ? standing(one, tall, {
          x: wide * 0.1,
          y: pool + high * 0.14 + tall * mix(1.05, 0.58, up) + bob,
          isAloft: true,
          pose: {
            face: up > 0.8 ? 'bored' : 'surprise',
            gaze: 0.2,
            arms: [
              [30, 60],
              [-30, -60],
            ],
          },
        })
      : undefined;
  // The water moves with less than half of the bob, so the swimmer rises and sinks a little
  // against it.
  const waterline = pool + high * 0.16 + bob * 0.4;
  // Outside the splash the count is 0 and no drops are drawn. The angle is measured from straight
  // up, so those near 0 go highest and the outer ones go wide.
  const drops = many(splash > 0 && splash < 1 ? 40 : 0, 7, ({ between }, i) => {
    const a = between(-1.3, 1.3);
    const own = Math.min(1, splash * between(0.8, 1.2));
    return disc(
      wide * 0.14 + Math.sin(a) * wide * 0.9 * own,
      pool + high * 0.18 - Math.cos(a) * high * 1.1 * Math.sin(own * Math.PI),
      between(9, 26),
      i % 2 ? '#E8F8FF' : '#8ED4F0',
    );
  });
  const crown =
    splash > 0 && splash < 1
      ? times(13, i => {
          // Runs from -1.15 to 1.15 with 0 for the seventh tongue. That one goes straight up,
          // while the outermost reach only about 0.41 of its height.
          const a = ((i - 6) / 6) * 1.15;
          const far = high * 0.9 * Math.sin(splash * Math.PI);
          const [bx, by2] = [wide * 0.14 + a * wide * 0.3, pool + high * 0.2];
          return fill(
            `M${bx - 34} ${by2}Q${bx + a * 60} ${by2 - far * 0.6} ${bx + a * wide * 0.4} ${by2 - far * Math.cos(a)}Q${bx + a * 90 + 40} ${by2 - far * 0.4} ${bx + 40} ${by2}Z`,
            i % 2 ? '#A8E0F8' : '#DCF4FF',
          );
        })
      : '';
  // The splash throws the duck up by 260 at its middle. As the swimmer comes up it drifts over to
  // the head, and past 0.9 it leaves the waterline and rides on the head instead.
  const duck = place(propOf(thingFor('rubber duck')!.thing, high * 0.16), {
    x: wet ? mix(wide * 0.6, wet.head[0], up) : wide * 0.5,
    y:
      wet && up > 0.9
        ? wet.head[1] - tall * 0.115
        : waterline + 26 - 260 * Math.sin(splash * Math.PI) * (splash < 1 ? 1 : 0),
    turn: 6 * Math.sin(now * 2.2),
  });
  // Sixteen tiles at 0.17 of the width reach from one side of the pool edge to the other, with a
  // gap of 0.01 between them.
  const tile = (ty: number, s: number) =>
    times(16, i => rect(-wide * 1.3 + i * wide * 0.17, ty, wide * 0.16, 30 * s, i % 2 ? '#F4F0E8' : '#DCE4E8', 3));
  // The diver goes on after the water and so stays in front of it to the last moment. The risen
  // figure is cut off at the waterline, and the pale ellipse after it covers the straight edge of
  // that cut.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, pool)) +
    (hour === 'night'
      ? disc(wide * 0.5, -high * 0.62, high * 0.2, '#F4F0DC')
      : disc(wide * 0.56, -high * 0.7, 70, '#FFFBE0')) +
    // From there they come.
    rect(-wide * 1.5, roofY + 10, wide * 1.08, high * 2, isNinja ? '#5A4A5E' : '#C88A6A') +
    times(6, i =>
      rect(
        -wide * 1.05 + (i % 3) * wide * 0.2,
        roofY + 90 + Math.floor(i / 3) * 170,
        wide * 0.11,
        110,
        i % 4 ? '#3A3450' : '#FFD27A',
        5,
      ),
    ) +
    fill(
      `M${-wide * 1.6} ${roofY - 6}H${edge + wide * 0.1}L${edge + wide * 0.16} ${roofY + 40}H${-wide * 1.6}Z`,
      isNinja ? '#3A3A56' : '#8A4A3A',
    ) +
    rect(-wide * 1.3, pool - 10, wide * 2.6, high * 2, '#D8CCBE') +
    tile(pool + high * 0.05, 1) +
    rect(
      -wide * 1.2,
      pool + high * 0.1,
      wide * 2.4,
      high * 2,
      beam(['#6AD0F0', '#2A8AC8', '#1A5E9A'], 0, pool, 0, high),
    ) +
    times(9, i =>
      line(
        `M${-wide + i * wide * 0.24 + 20 * Math.sin(now + i)} ${pool + high * (0.2 + 0.09 * (i % 5))}q30 -14 60 0t60 0`,
        '#D8F6FF',
        7,
        { opacity: 0.7 },
      ),
    ) +
    flying +
    (wet ? cut(`M${-wide * 2} ${-high * 2}H${wide * 2}V${waterline}H${-wide * 2}Z`, wet.drawing) : '') +
    (wet
      ? `<ellipse cx="${(wide * 0.1).toFixed(0)}" cy="${waterline.toFixed(0)}" rx="${(tall * 0.24).toFixed(0)}" ry="15" fill="#BFECFF" opacity="0.8"/>`
      : '') +
    crown +
    drops +
    duck +
    times(splash > 0 ? 4 : 0, i => {
      // Four rings a quarter of a cycle apart, each fading from 0.6 to 0 as it widens, so that
      // none is seen to stop. They go on after the splash is over.
      const own = (now * 0.5 + i / 4) % 1;
      return `<ellipse cx="${(wide * 0.12).toFixed(0)}" cy="${(waterline + 14).toFixed(0)}" rx="${(wide * 0.9 * own).toFixed(0)}" ry="${(high * 0.12 * own).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="7" opacity="${(0.6 * (1 - own)).toFixed(2)}"/>`;
    });
  // The shake lasts for the first half of the splash.
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [wide * 0.1, pool],
    shake: splash > 0 && splash < 0.5 ? 6 : 0,
    glow: flare(wide * 0.1, pool + high * 0.3, wide, '#8AE4FF', 0.2),
  });
}
