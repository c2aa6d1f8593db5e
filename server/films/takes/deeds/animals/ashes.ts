/*
 * Shows an animal sinking down, catching fire, or burning to ashes out of which a small one rises.
 * Each scene is worked out from its time alone: `from` gives the stages that happen once, and the
 * seconds gone by drive what repeats, such as flames, sparks and breath. The stages overlap or
 * follow each other by their numbers, so moving one means looking at the others. The camera is
 * framed from the size of the animal, to leave room for what rises above it.
 */
import { framed, isClose } from '../../framing';
import { cut, disc, flame, many, mix, place, shine, sway } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { isWinged, onWing } from './bodies';

/** How an animal ends, and how one of fire begins again. */

/** It sinks down, and its last breaths are seen. */
export function dying(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player];
  const now = time * seconds;
  // One number drives the whole fall: it stands in a held step below 0.35, lies until 0.8, and
  // then sleeps, while its breath shrinks to 0.4 of what it was.
  const down = from(0.1, 0.5);
  const view = framed(scene, {
    left: -one.wide * 0.8,
    right: one.wide * 0.8,
    high: one.tall * 1.4,
    fill: 0.9,
    push: 0.2,
  });
  // An ember takes 2.5 seconds to rise, and has faded to nothing when it starts again below, so
  // the jump isn't seen.
  const embers = many(9, 6, ({ between }) => {
    const age = (now * 0.4 + between(0, 1)) % 1;
    return disc(
      between(-0.4, 0.4) * one.wide + 12 * sway(now, 0.4),
      -one.tall * (0.3 + 0.8 * age),
      one.tall * 0.012,
      one.name === 'phoenix' ? '#FF9A3A' : '#F4F0E8',
      undefined,
      { opacity: (1 - age) * 0.8 },
    );
  });
  return {
    drawing:
      one.draw({
        turn: mix(0, 9, down),
        y: 0.012 * one.tall * sway(now, 0.4) * (1 - down * 0.6),
        as: { gait: down < 0.35 ? 'walk' : down < 0.8 ? 'lie' : 'sleep', phase: 0 },
      }) + embers,
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** Fire comes out of it, and grows; whoever has wings rises in it. */
export function kindling(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player];
  const now = time * seconds;
  const fire = from(0.12, 0.34);
  // Without wings this stays 0: they neither grow nor leave the ground, and just stand up once the
  // fire is half grown.
  const up = isWinged(one) ? from(0.35, 0.95) : 0;
  const size = 1 + 0.35 * up;
  const high = one.tall * 1.1 * up;
  // Flames are lower towards the sides. At full rise they reach 0.62 * 1.5 = 0.93 of the width,
  // which still leaves 0.07 of their height; spread wider than the width, they would turn
  // negative, and only the floor of 0.01 would be left of them.
  const flames = many(15, 4, ({ between }, i) => {
    const x = between(-0.62, 0.62) * one.wide * (1 + 0.5 * up);
    const own = (1 - Math.abs(x) / one.wide) * fire * (0.8 + 0.3 * Math.sin(now * 11 + i * 2.1));
    return place(flame((now * 1.3 + i * 0.17) % 1), {
      x,
      y: between(0, 0.05) * one.tall,
      scale: (one.tall / 130) * Math.max(0.01, own),
    });
  });
  const sparks = many(40, 9, ({ between }) => {
    const age = (now * between(0.4, 0.9) + between(0, 1)) % 1;
    return disc(
      between(-1.1, 1.1) * one.wide,
      -one.tall * 2.5 * age,
      one.tall * between(0.008, 0.022),
      '#FFD27A',
      undefined,
      {
        opacity: fire * (1 - age),
      },
    );
  });
  // At its highest it is 1.1 up and 1.35 tall, so about 2.45 of its usual height has to fit in.
  // The picture grows to 2.9, and has done so before the rise ends.
  const view = framed(scene, {
    left: -one.wide * 1.15,
    right: one.wide * 1.15,
    high: one.tall * mix(1.6, 2.9, from(0.2, 0.7)),
    fill: 0.95,
    push: 0.02,
  });
  // The same flames are drawn twice, behind it and smaller before it, so that it is in the fire.
  return {
    drawing:
      (fire > 0.02 ? flames : '') +
      (up > 0.02
        ? one.draw(onWing(one, now * 0.7, { y: -high, scale: size }))
        : one.draw({ as: { gait: fire > 0.5 ? 'stand' : 'sleep', phase: 0 } })) +
      (fire > 0.02 ? place(flames, { scale: 0.62, y: one.tall * 0.06 }) + sparks : ''),
    glow:
      shine(0, -one.tall * 0.6 - high * 0.6, one.tall * (0.6 + 2 * fire), '#FF8A2A', 0.7 * fire) +
      shine(0, -one.tall * 0.5 - high, one.tall * 0.9 * fire, '#FFF0B0', 0.5 * fire),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** It burns down to a heap of ashes; and something small looks out of that. */
export function reborn(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const [one] = by as [Player];
  const now = time * seconds;
  // If nobody else is told of, it is the same animal again, only small.
  const young = to[0] ?? one;
  // The fire is out at 0.6 and the body gone at 0.52, before anything looks out at 0.62.
  const [fire, down, up] = [from(0.04, 0.2) * (1 - from(0.46, 0.6)), from(0.2, 0.52), from(0.62, 0.86)];
  const size = one.tall;
  const heap = size * 0.3 * down;
  const flames = many(13, 4, ({ between }, i) => {
    const x = between(-0.5, 0.5) * one.wide;
    const own = fire * (0.8 + 0.3 * Math.sin(now * 11 + i * 2.1)) * (1 - 0.5 * down);
    return place(flame((now * 1.3 + i * 0.17) % 1), { x, y: 0, scale: (size / 150) * Math.max(0.01, own) });
  });
  // At most 0.6 of the old one in height and in width, whichever is tighter.
  const small = Math.min((size * 0.6) / young.tall, (one.wide * 0.6) / young.wide);
  const view = framed(scene, {
    left: -one.wide,
    right: one.wide,
    high: size * mix(1.5, 1.05, down),
    fill: 0.95,
    push: 0,
  });
  // The cut hides whatever is lower than the middle of the heap. For an old one 300 tall, the heap
  // is 90 and the cut at -45; a young one of 180 starts with its feet at 150 and its head at -30,
  // so it is hidden, and ends with its head at -162. The ashes come after it and cover the edge of
  // the cut.
  return {
    drawing:
      (fire > 0.02 ? flames : '') +
      (down < 1
        ? `<g transform="scale(${(1 - 0.3 * down).toFixed(3)} ${(1 - down).toFixed(3)})">${one.draw({ isAloft: true, opacity: 1 - down ** 3, as: { gait: 'stand', phase: 0 } })}</g>`
        : '') +
      (up > 0
        ? cut(
            `M-3000 -3000H3000V${(-heap * 0.5).toFixed(0)}H-3000Z`,
            young.draw({
              y: mix(size * 0.5, size * 0.06, up),
              scale: small,
              isAloft: true,
              turn: 4 * sway(now, 0.6),
              as: { gait: 'stand', phase: 0 },
            }),
          )
        : '') +
      (heap > 4
        ? disc(0, -heap * 0.1, one.wide * 0.5, '#4A4450', heap * 0.62) +
          disc(-one.wide * 0.1, -heap * 0.24, one.wide * 0.34, '#6A6472', heap * 0.5) +
          many(16, 8, ({ between }) =>
            disc(between(-0.4, 0.4) * one.wide, -between(0, 0.5) * heap, size * 0.012, '#FF9A3A', undefined, {
              opacity: 0.5 + 0.5 * Math.sin(now * 5 + between(0, 6)),
            }),
          )
        : '') +
      (fire > 0.02 ? place(flames, { scale: 0.6 }) : ''),
    glow: shine(0, -size * 0.4, size * (0.4 + fire), '#FF8A2A', 0.3 + 0.5 * fire),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}
