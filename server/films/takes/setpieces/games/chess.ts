/*
 * Draws two players at a board, with the story bent by the told words: cheating, sneezing,
 * sweeping the pieces off, winning or sweating. Those words choose which ramps run over scene
 * time, and the ramps in turn drive hands, faces and pieces together. The left player makes the
 * opening move, and the right one cheats, gloats or wins. Later parts of a pose override earlier
 * ones, so the ending is spread in last. The table is painted over the seated figures.
 */
import { framed } from '../../framing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { extra } from '../kit';

/** What two do over a board. */

const PIECES = [
  'M-13 0H13L9 -8L6 -30Q12 -38 0 -46Q-12 -38 -6 -30L-9 -8Z',
  'M-14 0H14L10 -10L8 -42H13V-56H6V-50H3V-56H-3V-50H-6V-56H-13V-42H-8L-10 -10Z',
  'M-14 0H14L10 -10Q6 -40 14 -60L5 -52L0 -66L-5 -52L-14 -60Q-6 -40 -10 -10Z',
];
/**
 * The second, narrower fill in faint black shades part of the piece, so that it looks round.
 */
const piece = (kind: number, x: number, y: number, colour: string, scale = 1) =>
  place(
    fill(PIECES[kind % 3]!, colour) +
      fill(PIECES[kind % 3]!, '#000000', { opacity: 0.12, transform: 'translate(4 0) scale(.5 1)' }),
    { x, y, scale },
  );

const SITS = [
  [84, 4],
  [76, -2],
] as const;
const chair = (x: number, y: number) =>
  rect(x - 74, y - 136, 150, 18, '#7A4E32', 8) +
  line(
    `M${x - 60} ${y - 120}V${y}M${x + 60} ${y - 120}V${y}M${x - 64} ${y - 130}L${x - 84} ${y - 330}`,
    '#5E3A26',
    15,
  ) +
  line(`M${x - 76} ${y - 250}L${x - 70} ${y - 190}`, '#7A4E32', 26);
/** They come down all the time, each in its own way. */
const leaves = (now: number) =>
  many(22, 3, ({ between }, i) => {
    const own = (now * between(0.1, 0.2) + between(0, 1)) % 1;
    return place(fill('M0 -17Q15 -4 0 17Q-15 -4 0 -17Z', ['#E88A2E', '#D8562E', '#F2B83A'][i % 3]!), {
      x: between(-420, 420) + 60 * Math.sin(own * 9 + i),
      y: mix(-900, 60, own),
      turn: own * 700 + i * 40,
    });
  });

/** Over a board; and whoever cheats does so while the other looks at the sky. */
export function chess(scene: Scene): Shown {
  const { by, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  // Nobody plays without anybody.
  const players = by.length > 1 ? by : [extra('an old man'), by[0]!];
  // A lone player lands on the right, the side that does the cheating and winning, and the old man
  // on the left.
  const [left, right] = players as [Player, Player];
  const cheats = /\bcheat\w*|\bsteals?\b|\btricks?\b/i.test(told);
  const sneezes = cheats && /\bsneez\w*/i.test(told);
  // It takes both a deed and a thing to clear the board: 'flips the table' does it, 'flips a coin'
  // doesn't.
  const sweeps =
    /\b(?:push|knock|sweep|flip|throw)/i.test(told) && /\b(?:pieces|board|table)\b/i.test(told) ? from(0.5, 0.62) : 0;
  // The order matters: pointing is complete by 0.34, the theft runs from 0.38 to 0.52 under its
  // cover, the arm comes down from 0.62, and whistling starts at 0.66.
  const [points, steals, whistles] = cheats
    ? [from(0.24, 0.34) * (1 - from(0.62, 0.7)), from(0.38, 0.52), from(0.66, 0.74)]
    : [0, 0, 0];
  // With cheating afoot the opening move is over by 0.16, which leaves room for the pointing, and
  // the reply is dropped.
  const moves = cheats ? from(0.02, 0.16) : from(0.1, 0.34);
  const answers = cheats ? 0 : from(0.5, 0.74);
  const table = -128;
  const cell = (col: number, row: number): Point => [
    -140 + col * 40 + (row - 3.5) * -3 * (col - 3.5) * 0.3,
    table + 6 + row * 9,
  ];
  const board = times(8, row =>
    times(8, col => {
      const [x, y] = cell(col, row);
      return fill(`M${x - 20} ${y}H${x + 20}L${x + 20} ${y + 9}H${x - 20}Z`, (row + col) % 2 ? '#5A3A2A' : '#F4E4C8');
    }),
  );
  const set = times(
    5,
    i =>
      piece(i, -130 + (i % 3) * 34, table + 18 + i * 11, '#FFFFFF', 1.05) +
      piece(i + 1, 74 + (i % 3) * 34, table + 18 + i * 11, '#2E2A3A', 1.05),
  );
  // The sine lifts the piece in an arc. Halfway it is at x 93 and y -189, 70 above the straight
  // line between its two ends. The thief's hand is set 30 above this same point, so the two move
  // together.
  const queen: Point = [mix(36, 150, steals), mix(table + 30, -140, steals) - 70 * Math.sin(Math.PI * steals)];
  const mover: Point = [mix(-70, 0, moves), table + 40 - 50 * Math.sin(Math.PI * moves)];
  // Whoever wins shows it, and so does whoever doesn't.
  const won = /\b(?:win(?:s|ning)?|won|check ?mate)\b/i.test(told) && !cheats ? from(0.66, 0.76) : 0;
  // Whoever leans back knows why the other one sweats.
  const sweats = /\b(?:sweat\w*|leans? back)\b/i.test(told) ? from(0.56, 0.66) : 0;
  // Drawing breath leans the left player back to -10, and the sneeze throws him forward to 30. It
  // is at its height from 0.41 to 0.52, while the piece is being taken.
  const inhales = sneezes ? from(0.18, 0.34) * (1 - from(0.36, 0.4)) : 0;
  const sneeze = sneezes ? from(0.36, 0.41) * (1 - from(0.52, 0.6)) : 0;
  // Number 1, the right player, is the winner. The empty object leaves the pose as it was when
  // nobody wins.
  const ending = (nth: number) =>
    won > 0.2
      ? nth === 1
        ? { ...postures.up(now, won), gaze: 0.8 }
        : {
            face: 'pain' as const,
            nod: 18,
            lean: 10,
            arms: [
              [40, -164],
              [-40, 164],
            ] as const,
          }
      : {};
  // Size is capped at 1.16 and total height at 540. Anyone below 520 is raised by a fifth of what
  // is missing: a height of 300 becomes 348 and is lifted by about 34, while one of 600 shrinks to
  // 540 and isn't lifted.
  const sizes = players.map(one => Math.min(1.16, 540 / one.tall));
  // Whoever is small sits on something.
  const seats = players.map((one, i) => Math.max(0, 0.2 * (520 - one.tall * sizes[i]!)));
  // The choices for the hand are tried in order, so a move in progress comes before the sneeze.
  // Where nothing is given, the pose is left to place the hand.
  const a = left.act({
    x: -232,
    y: 70 - seats[0]!,
    scale: sizes[0],
    hands: [
      undefined,
      moves > 0 && moves < 1
        ? [mover[0], mover[1] - 40]
        : sneezes && time > 0.2 && time < 0.62
          ? [-186, table - 190 + 40 * sneeze]
          : (cheats && time > 0.2) || won > 0.2
            ? undefined
            : [-150, table - 8],
    ],
    pose: {
      legs: SITS,
      ...(sneezes
        ? {
            gaze: 0.6,
            nod: 8 - 30 * inhales + 26 * sneeze,
            lean: 4 - 14 * inhales + 26 * sneeze,
            face:
              sneeze > 0.2
                ? ('pain' as const)
                : inhales > 0.2
                  ? ('squeeze' as const)
                  : whistles > 0.5
                    ? ('puzzled' as const)
                    : ('thinking' as const),
          }
        : {
            gaze: mix(0.9, -0.4, points),
            nod: mix(10, -15, points),
            face: whistles > 0.6 ? ('puzzled' as const) : points > 0.4 ? ('surprise' as const) : ('thinking' as const),
            lean: 5,
          }),
      ...(sweats > 0 ? { face: 'fear' as const, lean: 9, nod: 14 } : {}),
      ...ending(0),
    },
  });
  // The arm points at the sky only if there is no sneeze, since the sneeze is then the
  // distraction. The other hand holds the stolen piece only while the theft is under way.
  const b = right.act({
    x: 232,
    y: 70 - seats[1]!,
    scale: sizes[1],
    flip: true,
    hands: [
      !sneezes && points > 0.1 ? [150, mix(table, -520, points)] : undefined,
      steals > 0 && steals < 1
        ? [queen[0], queen[1] - 30]
        : answers > 0 && answers < 1
          ? [mix(90, 30, answers), table - 20 - 40 * Math.sin(Math.PI * answers)]
          : whistles > 0
            ? undefined
            : won > 0.2 || sweats > 0
              ? undefined
              : [150, table - 8],
    ],
    pose: {
      legs: SITS,
      gaze: whistles > 0.3 ? -0.6 : 0.9,
      nod: whistles > 0.3 ? -10 : 8,
      face: cheats ? (whistles > 0.4 ? 'kiss' : 'sly') : 'thinking',
      lean: 5,
      ...(sweats > 0
        ? {
            face: 'smirk' as const,
            lean: -12,
            nod: -5,
            arms: [
              [24, -74],
              [-24, 74],
            ] as const,
          }
        : {}),
      ...ending(1),
    },
  });
  // The set slides off as one, while the two loose pieces are left out as soon as the sweep
  // begins. The stolen piece disappears at 0.96, just before the hand lets go of its path.
  return {
    drawing:
      chair(-250, 70) +
      place(chair(-250, 70), { flip: true }) +
      (/\b(?:autumn|fall|park|leaves)\b/i.test(`${told} ${scene.place}`) ? leaves(now) : '') +
      a.drawing +
      b.drawing +
      (sneeze > 0
        ? many(26, 7, ({ between }) => {
            // The spray takes 0.16 of the scene, and the random factor stops each drop at its own
            // distance, from 15 to 180 across.
            const own = Math.min(1, Math.max(0, (time - 0.38) / 0.16)) * between(0.5, 1);
            return disc(
              -150 + 330 * own,
              table - 150 + between(-70, 90) * own + 60 * own * own,
              between(5, 13),
              '#E8F8FF',
              undefined,
              { opacity: 0.9 * (1 - own * own) },
            );
          })
        : '') +
      fill(`M-200 ${table + 92}L-170 ${table}H170L200 ${table + 92}Z`, '#8A5A3A') +
      rect(-200, table + 90, 400, 20, '#6A4028', 5) +
      rect(-26, table + 108, 52, 92, '#6A4028') +
      fill('M-110 84Q0 40 110 84Z', '#5A3420') +
      board +
      place(set, { x: -520 * sweeps, y: 300 * sweeps * sweeps, turn: -30 * sweeps }) +
      (sweeps > 0 ? '' : piece(0, mover[0], mover[1], '#FFFFFF', 1.2)) +
      (cheats && steals < 0.96
        ? piece(2, queen[0], queen[1], '#F2C64A', 1.35)
        : cheats
          ? ''
          : sweeps > 0
            ? ''
            : piece(2, 36, table + 34, '#2E2A3A', 1.3)) +
      (whistles > 0.3
        ? times(2, i => {
            // The two notes are half a loop apart, and the sine shrinks them to nothing at both
            // ends.
            const own = (now * 0.7 + i * 0.5) % 1;
            return place(disc(0, 0, 9, '#FFFFFF', 7) + line('M8 -2V-36q12 4 14 14', '#FFFFFF', 5), {
              x: 170 - 60 * own,
              y: -430 - 90 * own,
              scale: 1.1 * Math.sin(Math.PI * own),
            });
          })
        : ''),
    view: framed(scene, { left: -372, right: 372, high: 600, fill: 0.98, push: 0.07 }),
    isAlone: true,
  };
}
