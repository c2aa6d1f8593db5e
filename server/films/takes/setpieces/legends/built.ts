/*
 * Draws three scenes: stone walls that press in on somebody, a nest with three hungry young ones,
 * and a giant among houses. Each exported function takes one scene and turns its time into
 * progress values, which then steer places, poses and light. Drawings are strings joined in
 * painting order, so a later piece covers an earlier one, and the depth comes from that order.
 * Nothing is kept between calls. A figure is posed first and its head or other points are read
 * from the result, so that a fish or a light stays with it.
 */
import { beam } from '../../../../../art/lib/svg';
import { onWing } from '../../deeds/animals/bodies';
import { disc, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { middleFor } from '../canvas';
import { named } from '../props';

/** What stone does, and who lives on top of it. */

/** Blocks with signs on them, and a face that has seen others go. */
function stonewall(side: number, high: number) {
  const [light, own, dark, deep] = ['#D8B07A', '#B88A58', '#8A6244', '#5A3E34'];
  // Rounded up, with four more courses below: a height of 640 gives 6 rows and so 10 courses,
  // which end 460 under the ground line instead of stopping at it.
  const rows = Math.ceil(high / 110);
  // The inner face stands at x = 0 and the stone runs away from it to the right. Flipped for a
  // negative side, either wall can be placed by its face alone.
  const edge = 0;
  return place(
    rect(edge, -high, 1500, high + 500, own) +
      times(rows + 4, row =>
        times(6, i => {
          // Odd courses shift left by 100. Their first block would start at -100 and is cut at the
          // face: it runs from 3 to 107, and the next starts at 113, which keeps the gap of 6
          // found between whole blocks.
          const x = edge + i * 210 - (row % 2) * 100;
          const y = -high + row * 110;
          return x + 200 < edge
            ? ''
            : rect(
                Math.max(edge, x) + 3,
                y + 3,
                204 + Math.min(0, x - edge),
                104,
                (i * 7 + row * 5) % 3 ? own : '#C49862',
                6,
              );
        }),
      ) +
      rect(edge, -high, 26, high + 500, light) +
      rect(edge + 26, -high, 14, high + 500, dark) +
      // A jaguar's face, as tall as a man.
      place(
        rect(-100, -130, 200, 250, dark, 22) +
          rect(-88, -118, 176, 226, light, 18) +
          fill('M-70 -60L-14 -38L-20 -16L-70 -24ZM70 -60L14 -38L20 -16L70 -24Z', deep) +
          disc(-42, -34, 9, '#FF8A3A') +
          disc(42, -34, 9, '#FF8A3A') +
          fill('M-16 -12H16L24 24H-24Z', dark) +
          rect(-66, 40, 132, 46, deep, 8) +
          times(6, i => fill(`M${-62 + i * 22} 42h18l-9 24Z`, '#F4E6C8')),
        { x: edge + 190, y: -330 },
      ) +
      times(9, i => line(`M${edge + 70 + (i % 3) * 90} ${-high + 60 + i * 66}h34v24h-20`, dark, 7)),
    { flip: side < 0 },
  );
}

/** They come nearer from both sides, and whoever is between them has only two hands. */
export function closing(scene: Scene): Shown {
  const { by, time, seconds, from, side, top, beat } = scene;
  const now = time * seconds;
  const one = by[0];
  const moves = from(0.26, 0.96);
  // Half the space between the walls, from 86 percent of side down to 165. Hands, walls and dust
  // are all measured from it, so they stay together as it shrinks.
  const gap = mix(side * 0.86, 165, moves);
  // The shaking lasts just while the walls travel. Both walls get the same offset, so the space
  // between them does not pulse.
  const tremor = moves > 0 && moves < 1 ? 5 * Math.sin(now * 71) : 0;
  const enters = from(0, 0.24);
  // The arms are out by 0.86 while the walls move on until 0.96; since the hands end at gap - 8,
  // they are then pushed back with the stone.
  const push = from(0.72, 0.86);
  const looks = moves > 0.04 ? Math.sin(now * 3.6) : 0.3;
  // Tall figures shrink to 560 and small ones grow by 4 percent at most: a height of 800 gives
  // 0.7.
  const size = one ? Math.min(1.04, 560 / one.tall) : 1;
  // With nobody in the scene a torch is assumed, so there is still one to lie on the floor later
  // on.
  const hasTorch = /\btorch\b/i.test(beat.told ?? '') || !one;
  const [x, shoulder] = [mix(-side * 0.7, 0, enters), -390];
  // Five whole strides over the way in. The legs swing with the sine of it, so they are back
  // together on arrival.
  const step = enters * 5;
  // Drawn around its grip at the origin, so that the same piece fits into a hand and can lie on
  // the floor.
  const torch =
    rect(-6, -74, 12, 92, '#6A4326', 4) +
    rect(-11, -82, 22, 18, '#3A2A24', 4) +
    place(flame((now * 1.4) % 1), { y: -76, scale: 0.72 });
  const person = one?.act({
    x: x + tremor * 0.4,
    y: 24,
    scale: size,
    hands:
      push > 0.1
        ? [
            [mix(90, gap - 8, push), shoulder],
            [-mix(90, gap - 8, push), shoulder],
          ]
        : undefined,
    ...(hasTorch && push < 0.1 && { holds: [undefined, { drawing: torch, turn: 8 }] as const }),
    pose: {
      face: push > 0.1 ? 'squeeze' : moves > 0.05 ? 'scream' : 'worry',
      gaze: looks,
      lean: moves > 0.05 ? 5 * looks : 3,
      legs:
        enters < 1
          ? [
              [30 * Math.sin(step * 6.283), 12],
              [-30 * Math.sin(step * 6.283), -22],
            ]
          : push > 0.1
            ? [
                [26, 14],
                [-26, -14],
              ]
            : undefined,
      arms: [
        [moves > 0.05 ? 70 : 20, moves > 0.05 ? 130 : 30],
        [-48, -112],
      ],
      wave: now,
    },
  });
  // The light goes with the held torch, a little above the point it is held by. Once the hands are
  // needed for the walls, it comes from a fixed place in the middle.
  const light =
    person && hasTorch && push < 0.1 ? ([person.near[0], person.near[1] - 90] as const) : ([0, -260] as const);
  const dust = many(44, 6, ({ between }) => {
    // Each speck falls in a loop of its own, one fall taking between 1.1 and 2.5 seconds, and
    // fades from 0.7 to 0.28 on its way down.
    const own = (now * between(0.4, 0.9) + between(0, 1)) % 1;
    return disc(
      (between(0, 1) > 0.5 ? 1 : -1) * (gap + between(-40, 120)),
      -top + own * (top + 60),
      between(3, 10),
      '#E8C998',
      undefined,
      {
        opacity: moves > 0 ? 0.7 * (1 - own * 0.6) : 0,
      },
    );
  });
  // The walls come after the figure, so stone covers whatever would reach past their faces. The
  // dropped torch comes before it and lies behind the feet.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#1A0E14', 0, { opacity: 0.3 }) +
      (push > 0.1 && hasTorch ? place(torch, { x: 120, y: 92, turn: 78 }) : '') +
      (person?.drawing ?? '') +
      place(stonewall(1, top + 40), { x: gap + tremor }) +
      place(stonewall(-1, top + 40), { x: -gap + tremor }) +
      dust +
      many(9, 3, ({ between }) =>
        disc(
          (between(0, 1) > 0.5 ? 1 : -1) * (gap + between(0, 90)),
          60 + between(-10, 30),
          between(24, 60),
          '#C8A478',
          between(14, 26),
          { opacity: moves > 0 ? 0.7 : 0 },
        ),
      ) +
      rect(-3000, -3000, 6000, 6000, beam(['#0A0410', '#0A041000', '#0A041000'], 0, -top, 0, 0), 0, { opacity: 0.7 }),
    glow:
      shine(light[0], light[1], 620 * (1 + 0.05 * Math.sin(now * 15)), '#FFA04A', 0.34) +
      shine(light[0], light[1], 130, '#FFE0A0', 0.5),
    view: { x: tremor, y: middleFor(top), zoom: mix(1, 1.12, time), isExact: true },
    isAlone: true,
  };
}

/** Of the same kind, and small: with a head that is too large for them. */
const young = (one: Player, high: number) => playerOf({ ...one, high: (one.high * high) / one.tall });

/** High up, with nothing but mouths in it; there is always one who gets nothing yet. */
export function nest(scene: Scene): Shown {
  const { by, to, time, seconds, from, side, top, setting, beat } = scene;
  const now = time * seconds;
  // Somebody has to be there: unlike the closing walls, this scene has no form without its first
  // player.
  const parent = by[0]!;
  const isTall = top > 1000;
  const size = Math.min((side * 0.92) / parent.wide, (isTall ? 620 : 440) / parent.tall);
  // The young are of the kind that is told, unless that is a person or nobody; then they take
  // after the parent.
  const chick = to[0] && !to[0].isPerson ? to[0] : parent;
  // Bounded by height and by width: a kind 300 tall and 600 wide asks for 120 high, since 230
  // would make it far wider than 240.
  const small = young(chick, Math.min(230, (240 * chick.tall) / chick.wide));
  const isTower = /\b(?:tower|castle|roof|chimney)\b/i.test(`${setting} ${beat.told}`);
  const x = -side * 0.36;
  // Three feedings, each a ramp up and down again over 0.1 on either side: at 0.25 the first
  // stands at 0.5. Their middles are 0.28 apart, so two never overlap.
  const feeds = [0.3, 0.58, 0.86].map(at => Math.max(0, 1 - Math.abs(time - at) / 0.1));
  // Which mouth is being fed, or -1 in between. Later lookups by it are made just where bend is
  // above 0, or they would find nothing.
  const turn = feeds.findIndex(one => one > 0);
  const bend = turn < 0 ? 0 : feeds[turn]!;
  const lands = 1 - from(0, 0.14);
  const put = { x: mix(side * 0.4, side * 0.26, bend), y: 10 - lands * 420, scale: size, flip: true, turn: -21 * bend };
  // It comes down on its wings from 420 higher and stands from then on. The landing ends at 0.14,
  // before the first feeding begins at 0.2.
  const big = parent.act(lands > 0.02 ? onWing(parent, now, put) : { ...put, as: { gait: 'stand', phase: 0 } });
  const fish = fill('M-34 0Q-10 -19 16 -4L34 -16V16L16 4Q-10 19 -34 0Z', '#7FB4D8') + disc(-20, -3, 3, '#1A1A24');
  const mouths = [-110, 0, 110].map((dx, i) => {
    // Whoever is fed stretches fully; the others bob between half and full height, each out of
    // step with its neighbours.
    const wants = turn === i ? 1 : 0.5 + 0.5 * Math.abs(Math.sin(now * 5 + i * 1.4));
    return small.draw({
      x: x + dx,
      y: -40 - 34 * wants,
      flip: i === 2 && turn !== 2,
      turn: -14 * wants,
      isAloft: true,
      as: { gait: 'sit', phase: 0 },
    });
  });
  const twigs = (seed: number, count: number, y: number, tone: string) =>
    many(count, seed, ({ between }) => {
      // The square of this lowers twigs towards both ends by up to 34, which heaps the pile in the
      // middle.
      const at = between(-1, 1);
      return line(
        `M${x + at * 250 - 50} ${y + 34 * at * at + between(-14, 14)}l${between(70, 130)} ${between(-18, 18)}`,
        tone,
        between(7, 12),
      );
    });
  const floor = isTower
    ? rect(-3000, 26, 6000, 1400, '#8E8698') +
      times(22, i => rect(-1650 + i * 150, 30 + (i % 2) * 4, 142, 54, i % 2 ? '#A29AAC' : '#9890A2', 5)) +
      times(22, i => rect(-1720 + i * 150, 92, 142, 60, i % 3 ? '#867E92' : '#90889A', 5)) +
      times(9, i => rect(-1200 + i * 300, 150, 160, 400, '#736B80', 6))
    : fill('M-3000 40Q-800 10 0 26T3000 40V1600H-3000Z', '#7A6A62') +
      times(14, i => fill(`M${-1400 + i * 210} ${70 + (i % 3) * 40}l90 -20l60 40l-70 30Z`, '#8E7C70'));
  // The bowl of the nest is painted over the young, so they look out of it. The fish comes last
  // and follows bend from the beak to the mouth; after the middle of a feeding it shrinks as the
  // beak draws back, so at 0.33 its scale is 1.4 instead of 2.
  return {
    drawing:
      floor +
      twigs(4, 20, -58, '#6A4A34') +
      mouths.join('') +
      fill(`M${x - 270} -64Q${x} 0 ${x + 270} -64Q${x + 240} 60 ${x} 66Q${x - 240} 60 ${x - 270} -64Z`, '#8A6240') +
      twigs(7, 46, -24, '#A87E52') +
      twigs(9, 30, 14, '#6E4E34') +
      big.drawing +
      (bend > 0
        ? place(fish, {
            x: mix(big.head[0] - 40, x + [-110, 0, 110][turn]! + 40, bend),
            y: mix(big.head[1] + 30, -230, bend),
            turn: -50,
            scale: 2 * (time > [0.3, 0.58, 0.86][turn]! ? bend : 1),
          })
        : ''),
    view: { x: 0, y: middleFor(top, 1.2), zoom: mix(1.2, 1.3, time), isExact: true },
    isAlone: true,
  };
}

/** So large that houses come up to their knees; and in their hand is somebody who never was so high up. */
export function giant(scene: Scene): Shown {
  const { by, to, time, seconds, from, side, top } = scene;
  const now = time * seconds;
  // The second player decides the scene: with one, the giant stands and lifts it; without, the
  // giant walks past.
  const [large, little] = [by[0]!, to[0]];
  const isTall = top > 1000;
  const room = isTall ? 1340 : 770;
  const size = Math.min(room / large.tall, (side * 1.5) / large.wide);
  // The height as it is drawn. The palm is placed in shares of it, so it fits a giant of whatever
  // size.
  const k = large.tall * size;
  const up = from(0.26, 0.62);
  const walk = little ? 0 : now * 0.5;
  const x = little ? -side * 0.16 : mix(-side * 0.5, side * 0.2, time);
  const palm = [x + k * mix(0.2, 0.22, up), mix(-40, -k * 0.68, up)] as const;
  const step = Math.sin(walk * 6.283);
  const body = large.act({
    x,
    y: 90,
    scale: size,
    hands: little ? [undefined, palm] : undefined,
    pose: {
      lean: little ? mix(16, 3, up) : 4,
      nod: little ? mix(16, 9, up) : 14,
      gaze: 0.85,
      face: little ? (up > 0.8 ? 'surprise' : 'thinking') : 'calm',
      ...(!little && {
        legs: [
          [26 * step, 6],
          [-26 * step, -22],
        ] as const,
        arms: [
          [-20 * step, 10],
          [20 * step, 20],
        ] as const,
      }),
    },
  });
  // A name that is not known is dropped here. Should none be left, the lookup in town finds
  // nothing and draws an empty string.
  const houses = ['cottage', 'house', 'cottage', 'church'].flatMap(one => named(one) ?? []);
  const town = (y: number, high: number, shift: number) =>
    times(9, i => {
      const one = houses[i % houses.length];
      return one ? one.draw({ x: -side * 1.15 + i * side * 0.29 + shift, y, scale: high / one.tall }) : '';
    });
  const tiny = little && {
    x: palm[0] + 14,
    y: palm[1] - 8,
    scale: Math.min((isTall ? 230 : 160) / little.tall, 200 / little.wide),
  };
  // Two peaks in a walking cycle, so one thump a second. The eighth power keeps it short, and
  // cutting at 0 first stops the negative halves from becoming thumps as well.
  const shake = little ? 0 : 7 * Math.max(0, Math.cos(walk * 12.566)) ** 8;
  // One row of houses goes behind the giant and a larger, lower one in front, which is what hides
  // the feet.
  return {
    drawing:
      town(20, isTall ? 150 : 110, 30) +
      body.drawing +
      (little && tiny
        ? little.draw({
            ...tiny,
            isAloft: true,
            pose: {
              face: up > 0.7 ? 'shocked' : 'scream',
              gaze: -0.9,
              arms: [
                [100 + 20 * Math.sin(now * 9), 150],
                [-100 + 20 * Math.sin(now * 9), -150],
              ],
            },
          })
        : '') +
      town(120, isTall ? 190 : 140, -40) +
      rect(-3000, 120, 6000, 900, '#4E6A48', 0, { opacity: 0.5 }),
    view: { x: 0, y: middleFor(top) + shake, zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
