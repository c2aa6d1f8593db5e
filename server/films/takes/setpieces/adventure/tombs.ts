/*
 * Draws a tomb whose stone door slides aside and shows the one who lives there, over a chessboard
 * if the telling mentions chess. The opening, the approach, the thinking, the move and the glance
 * up are separate progress values, and some of them overlap. The doorway's size is the shared
 * measure: stone, walls, torches, table, dust and glow are placed by it. Hiding is done by paint
 * order alone, so the dweller is drawn from the start and simply lies under the stone.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze, standing } from './frame';

/** A stone that nobody has moved for three thousand years; and whoever sits behind it has had time for a game. */

const SIGNS = [
  'M0 -20L16 20H-16Z',
  'M-18 0Q0 -24 18 0Q0 24 -18 0Z',
  'M-6 -22H6V22H-6Z',
  'M-18 14Q-10 -22 6 -8L18 -20V14Z',
  'M-16 -16H16V-6H-4V16H-16Z',
];

/**
 * Only the fifth piece moves: `moves` takes it 36 to the side, which is one square, and lifts it
 * by half a sine wave, 46 at the middle and 0 again when it lands.
 */
const board = (moves: number) =>
  rect(-150, -14, 300, 18, '#8A5A30', 5) +
  times(8, i => rect(-144 + i * 36, -20, 36, 8, i % 2 ? '#4A2E1E' : '#F4E4C0')) +
  times(6, i =>
    place(fill('M-11 0H11L8 -8L5 -34Q11 -44 0 -52Q-11 -44 -5 -34L-8 -8Z', i % 2 ? '#2E2430' : '#F8F0E0'), {
      x: -124 + i * 46 + (i === 4 ? 36 * moves : 0),
      y: -20 - (i === 4 ? 46 * Math.sin(moves * Math.PI) : 0),
      scale: 1.2,
    }),
  );

export function tombed(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  // A doer whose own telling names one of these beings is preferred over the first doer, so in a
  // mixed cast the right one sits inside the tomb.
  const one = by.find(({ told: own }) => /mummy|pharaoh|skeleton|vampire|ghost/.test(own)) ?? by[0] ?? extra('a mummy');
  const isChess = /\bchess\b/i.test(told);
  const [opens, comes, thinks, moves, looks] = [
    from(0.06, 0.4),
    from(0.2, 0.5),
    from(0.44, 0.52),
    from(0.56, 0.68),
    from(0.78, 0.86),
  ];
  const ground = high * 0.42;
  const door = { w: wide * (isTall ? 1.16 : 0.66), h: high * 1.16 };
  const tall = high * (isTall ? 0.86 : 0.96);
  const table = ground + high * 0.02;
  const x = isChess ? -door.w * 0.27 : 0;
  // The hand is at the board only while the piece is under way; before and after, it rests at 0.3
  // of that distance.
  const hand = [mix(x + tall * 0.2, door.w * 0.12, moves > 0 && moves < 1 ? 1 : 0.3), table - tall * 0.36] as const;
  // At the chess table the figure is set lower, by 0.12 of its height instead of 0.02, so the
  // table covers more of it. The glance up overrules the thinking face, because `thinks` remains
  // high to the end.
  const dweller = standing(one, tall, {
    x,
    y: ground + tall * (isChess ? 0.12 : 0.02),
    hands: isChess ? [hand, undefined] : undefined,
    pose: {
      gaze: looks > 0.4 ? 0.05 : 0.8,
      nod: looks > 0.4 ? -4 : 10,
      face: looks > 0.4 ? 'bored' : thinks > 0.4 ? 'thinking' : 'calm',
      arms: [
        [40, 80],
        [-110 * thinks, 160 * thinks],
      ],
    },
  }).drawing;
  // Chess wins over an object from the telling, and with neither there is nothing beside the
  // dweller.
  const prop = isChess
    ? place(rect(-24, 0, 48, 170, '#6A4226', 6) + rect(-170, 0, 340, 20, '#A8703E', 8) + board(moves), {
        x: door.w * 0.2,
        y: table - tall * 0.3,
        scale: tall / 600,
      })
    : what?.thing
      ? place(propOf(what.thing, tall * 0.3), { x: door.w * 0.24, y: ground })
      : '';
  const torch = (tx: number) =>
    rect(tx - 10, -high * 0.3, 20, 90, '#5A3424', 5) +
    place(flame((now * 1.1 + tx) % 1), { x: tx, y: -high * 0.3, scale: 0.7 * (high / 600) });
  // A side of -1 gives the left wall and 1 the right. With wide 1000 and a door 660 wide, each is
  // 1070 across: the left runs from -1400 to -330, the right from 330 to 1400. The fourteen signs
  // stand in two columns of seven, mirrored by `side`.
  const wall = (side: number) => {
    const left = side < 0 ? -wide * 1.4 : door.w / 2;
    const w = wide * 1.4 - door.w / 2;
    return (
      rect(left, -high * 1.3, w, high * 2.6, beam(['#8A6238', '#C8924E', '#8A5E38'], 0, -high, 0, high)) +
      times(9, row => line(`M${left} ${-high + row * high * 0.22}h${w}`, '#6A4628', 6, { opacity: 0.6 })) +
      times(14, i =>
        place(fill(SIGNS[i % 5]!, '#5A3A22'), {
          x: side * (door.w / 2 + 46 + (i % 2) * 66),
          y: -high * 0.86 + Math.floor(i / 2) * high * 0.21,
          scale: 1.1,
        }),
      )
    );
  };
  // Whoever came for gold stands before it.
  const visitors = scene.to
    .filter(other => other.isPerson)
    .slice(0, 2)
    .map(
      (other, i) =>
        standing(other, high * (isTall ? 0.86 : 0.94), {
          x: (i ? 1 : -1) * wide * (isTall ? 0.66 : 0.56),
          y: high * 1.02,
          flip: i === 1,
          pose: {
            gaze: 0.9,
            face: opens > 0.6 ? 'shocked' : 'worry',
            lean: -7 * comes,
            arms: [
              [mix(12, 54, comes), mix(5, 150, comes)],
              [mix(-12, -54, comes), mix(-3, -150, comes)],
            ],
          },
        }).drawing,
    );
  // The slab is 20 wider than the doorway on each side, which leaves no gap while it is shut.
  const stone =
    rect(
      -door.w / 2 - 20,
      ground - door.h,
      door.w + 40,
      door.h + 10,
      beam(['#A87A48', '#7A5230'], 0, ground - door.h, 0, ground),
      10,
    ) +
    disc(0, ground - door.h * 0.55, door.w * 0.28, '#6A4628') +
    disc(0, ground - door.h * 0.55, door.w * 0.23, '#E0AE4A') +
    place(
      fill('M-70 0Q0 -70 70 0Q0 60 -70 0Z', '#FFF4D8') +
        disc(0, -4, 24, '#2E5A8A') +
        line('M-20 40L-34 90M20 40Q60 70 80 46', '#8A5A2A', 10),
      { y: ground - door.h * 0.55, scale: door.w / 400 },
    );
  // Dust is full while the stone moves and fades from 0.4, the moment the opening ends, so there
  // is no step between the two. It is also 1 before the start, which is why the drawing tests
  // `opens` as well.
  const dust = opens > 0 && opens < 1 ? 1 : 1 - from(0.4, 0.7);
  // The stone lies over the dweller and under the walls, so it seems to slide into the left one.
  // With a door 660 wide it travels 752, and its right edge goes from 350 to -402, past the
  // doorway's edge at -330.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#2A1A16', '#5A3A22', '#8A5E30'], 0, -high, 0, ground),
    ) +
    times(5, i => disc(-door.w * 0.34 + i * door.w * 0.17, ground - 8, 34, i % 2 ? '#FFD24A' : '#E0A02E', 22)) +
    fill(
      `M${-door.w * 0.5} ${ground}V${ground - door.h * 0.8}H${door.w * 0.5}V${ground}Z`,
      beam([stop(0, '#FFC45A', 0.5), stop(1, '#FFC45A', 0.1)], 0, ground - door.h, 0, ground),
    ) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#A87A48', '#4A2E1E'], 0, ground, 0, high)) +
    dweller +
    prop +
    place(stone, { x: -opens * door.w * 1.14, y: 3 * Math.sin(now * 37) * (opens > 0 && opens < 1 ? 1 : 0) }) +
    wall(-1) +
    wall(1) +
    torch(-door.w / 2 - wide * 0.1) +
    torch(door.w / 2 + wide * 0.1) +
    rect(-wide * 1.3, ground + high * 0.12, wide * 2.6, high * 2, beam(['#8A5E38', '#2E1C16'], 0, ground, 0, high)) +
    visitors.join('') +
    many(dust > 0 && opens > 0 ? 22 : 0, 5, ({ between }, i) => {
      // A cloud widens and thins as it climbs, and its opacity is 0 at the top, which hides the
      // jump back to the floor.
      const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
      return haze(
        between(-1, 1) * door.w,
        ground - own * high * 0.7,
        90 + 160 * own,
        50 + 90 * own,
        i % 2 ? '#F0D8A8' : '#D8B88A',
        0.5 * dust * (1 - own),
      );
    });
  return framedAs(frame, drawing, {
    push: 0.2 * comes,
    at: [0, ground - tall * 0.4],
    shake: opens > 0 && opens < 1 ? 5 : 0,
    glow:
      [-1, 1]
        .map(side =>
          flare(side * (door.w / 2 + wide * 0.1), -high * 0.4, 360, '#FFB04A', 0.6 + 0.1 * Math.sin(now * 11 + side)),
        )
        .join('') + flare(0, ground - tall * 0.5, door.w, '#FFD27A', 0.4 * opens),
  });
}
