/*
 * Draws up to three figures walking slowly towards the viewer while everything behind them blows
 * up. Their approach runs over the whole scene, whereas fire, blasts, debris, wind and shake are
 * counted from the moment of the first bang. The figures' faces and steps take no notice of it;
 * only the wind reaches them. The sky, houses and ground are blended towards fire colours by the
 * same value that makes the flames grow, so they light up together.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, many, mix, place, rect, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { skyFor } from '../sky/heaven';
import { blast, flare, framedAs, frameOf, haze, houses, sparksUp, standing } from './frame';

/** They don't turn round. Nobody who has done this turns round. */

const shaded = (one: Player): Player =>
  one.look?.described && !one.look.described.beast
    ? playerOf({ ...one, look: { ...one.look, described: { ...one.look.described, glasses: 2, isLively: true } } })
    : one;

export function unflinching(scene: Scene): Shown {
  const { by, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const { sky } = skyFor(scene);
  // An empty cast gets one substitute, and doers after the third are left out.
  const all = by.length ? by.slice(0, 3) : [extra('a man in a leather jacket')];
  const ground = high * 0.3;
  const BANG = 0.2;
  // Time since the bang, held at 0 before it. Values built on it stay at rest until then.
  const hit = Math.max(0, time - BANG);
  const come = from(0, 1);
  const tall = high * mix(0.8, isTall ? 1.14 : 1.3, come);
  const foot = mix(ground + high * 0.3, high * 0.92, come);
  // As slowly as it has to be.
  const step = Math.sin(now * 3.2);
  // The offsets are centred on the middle: three walkers get -1, 0 and 1, two get -0.5 and 0.5,
  // and one gets 0.
  const people = all.map((one, i) => {
    // The sunglasses go on a new player built from a copy of the look, so the one in the scene is
    // left as it was. Beasts and players without a described look come back unchanged.
    const own = shaded(one);
    // Relative height is held between 0.6 and 1, so a very small companion remains visible: 0.3
    // gives 0.6, and 0.95 gives 1.
    return standing(own, tall * Math.max(0.6, Math.min(1, one.high + 0.1)), {
      x: (i - (all.length - 1) / 2) * wide * (isTall ? 0.6 : 0.4),
      y: foot - 8 * Math.abs(step),
      as: one.isPerson ? undefined : { gait: 'walk', phase: (now * 0.5) % 1 },
      pose: {
        face: 'stern',
        gaze: 0.08,
        legs: [
          [12 * step + 4, 4],
          [-12 * step - 4, -5 - 14 * Math.max(0, step)],
        ],
        arms: [
          [12 - 12 * step, 8],
          [-12 - 12 * step, -8],
        ],
        wind: 0.6 * Math.min(1, hit * 6),
        wave: now,
      },
    }).drawing;
  });
  // The fire is at full strength a seventh after the bang, at about time 0.34.
  const fires = Math.min(1, hit * 7);
  // Each later blast is smaller, from 0.72 of the height down to 0.48, and starts after its own
  // delay. Before that its progress is negative.
  const bangs = [0, 0.1, 0.24, 0.4, 0.56].map((late, i) =>
    blast([0, -0.5, 0.46, -0.2, 0.3][i]! * wide, ground - 60, high * (0.72 - i * 0.06), (hit - late) / 0.36, i + 4),
  );
  // Fire, blasts and debris come before the ground and the walkers, so the explosion stays behind
  // them. Only the sparks are painted over the figures.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(
        [
          blend(sky[0], '#2A1226', 0.5 * fires),
          blend(sky[1], '#E8602E', 0.6 * fires),
          blend(sky[2], '#FFC45A', 0.6 * fires),
        ],
        0,
        -high,
        0,
        ground,
      ),
    ) +
    houses(frame, {
      y: ground,
      high: high * 0.5,
      colour: blend('#5A5A76', '#2A1826', fires),
      seed: 6,
      share: 0.2,
      step: 210,
    }) +
    times(hit > 0.04 ? 13 : 0, i =>
      place(flame((now * 0.7 + i * 0.23) % 1), {
        x: -wide * 1.05 + i * wide * 0.175,
        y: ground + 12,
        scale: (high / 600) * (1.3 + (i % 4) * 0.5) * fires,
      }),
    ) +
    bangs.join('') +
    many(hit > 0 ? 12 : 0, 5, ({ between }, i) => {
      // The random offset spreads the pieces along their arc, so they don't fly as one clump.
      // Height is half a sine wave, which brings them back to the ground at the end of each loop.
      const own = (hit * 1.5 + between(0, 0.4)) % 1;
      const way = between(-1, 1);
      // The plus binds tighter than the choice, so both discs belong to the second case: each
      // third piece is a wheel and the others are scraps.
      return place(
        i % 3
          ? fill('M-24 -14L20 -20L26 12L-18 18Z', '#3A2E3A')
          : disc(0, 0, 30, '#1E1A24') + disc(0, 0, 14, '#8A8494'),
        {
          x: way * wide * 1.2 * own,
          y: ground - high * 1.1 * Math.sin(own * Math.PI),
          turn: own * 600 * way,
          scale: 0.8 + own,
        },
      );
    }) +
    rect(
      -wide * 1.3,
      ground,
      wide * 2.6,
      high * 2,
      beam([blend('#8A8494', '#E8804A', 0.5 * fires), '#3A3444'], 0, ground, 0, high),
    ) +
    fill(`M-16 ${ground}H16L110 ${high * 1.3}H-110Z`, '#F4ECD0', { opacity: 0.4 }) +
    people.join('') +
    sparksUp(now, 0, high, fires, { count: 34, far: high * 1.7, wide: wide * 1.1 });
  // The shake is a sawtooth that starts again each 0.2 after the bang: at hit 0.05 it is 7.5, and
  // at 0.25 it is 7.5 again.
  return framedAs(frame, drawing, {
    push: 0.06,
    shake: hit > 0 ? 10 * Math.max(0, 1 - (hit % 0.2) / 0.2) : 0,
    glow:
      flare(0, ground - 60, high * 1.5, '#FF9A3A', 0.24 * fires) + haze(0, ground, wide, 90, '#FFC46A', 0.2 * fires),
  });
}
