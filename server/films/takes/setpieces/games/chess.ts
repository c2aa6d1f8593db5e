import { framed } from '../../framing';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';

/** What two do over a board. */

const PIECES = [
  'M-13 0H13L9 -8L6 -30Q12 -38 0 -46Q-12 -38 -6 -30L-9 -8Z',
  'M-14 0H14L10 -10L8 -42H13V-56H6V-50H3V-56H-3V-50H-6V-56H-13V-42H-8L-10 -10Z',
  'M-14 0H14L10 -10Q6 -40 14 -60L5 -52L0 -66L-5 -52L-14 -60Q-6 -40 -10 -10Z',
];
const piece = (kind: number, x: number, y: number, colour: string, scale = 1) =>
  place(
    fill(PIECES[kind % 3]!, colour) +
      fill(PIECES[kind % 3]!, '#000000', { opacity: 0.12, transform: 'translate(4 0) scale(.5 1)' }),
    { x, y, scale },
  );

/** Over a board; and whoever cheats does so while the other looks at the sky. */
export function chess(scene: Scene): Shown {
  const { by, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const [left, right] = by as [Player, Player];
  const cheats = /\bcheat\w*|\bsteals?\b|\btricks?\b/i.test(beat.told ?? '');
  const [points, steals, whistles] = cheats
    ? [from(0.24, 0.34) * (1 - from(0.66, 0.74)), from(0.4, 0.54), from(0.74, 0.84)]
    : [0, 0, 0];
  const moves = cheats ? from(0.02, 0.16) : from(0.1, 0.34);
  const answers = cheats ? 0 : from(0.5, 0.74);
  const table = -215;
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
  const queen: Point = [mix(36, 150, steals), mix(table + 30, -140, steals) - 70 * Math.sin(Math.PI * steals)];
  const mover: Point = [mix(-70, 0, moves), table + 40 - 50 * Math.sin(Math.PI * moves)];
  // Whoever wins shows it, and so does whoever doesn't.
  const won = /\b(?:win(?:s|ning)?|won|check ?mate)\b/i.test(told) && !cheats ? from(0.66, 0.76) : 0;
  const isShe = /\bshe\b[^.!?]{0,30}\b(?:win|won)/i.test(told);
  const winner = won > 0 && Boolean(left!.look?.isHer) === isShe && Boolean(right!.look?.isHer) !== isShe ? 0 : 1;
  const ending = (nth: number) =>
    won > 0.2
      ? nth === winner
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
  const sizes = by.map(one => Math.min(1.1, 530 / one.tall));
  const a = left.act({
    x: -270,
    y: 70,
    scale: sizes[0],
    hands: [
      undefined,
      moves > 0 && moves < 1
        ? [mover[0], mover[1] - 40]
        : (cheats && time > 0.2) || won > 0.2
          ? undefined
          : [-150, table - 8],
    ],
    pose: {
      gaze: mix(0.9, -0.4, points),
      nod: mix(10, -15, points),
      face: whistles > 0.6 ? 'puzzled' : points > 0.4 ? 'surprise' : 'thinking',
      lean: 5,
      ...ending(0),
    },
  });
  const b = right.act({
    x: 270,
    y: 70,
    scale: sizes[1],
    flip: true,
    hands: [
      points > 0.1 ? [150, mix(table, -620, points)] : undefined,
      steals > 0 && steals < 1
        ? [queen[0], queen[1] - 30]
        : answers > 0 && answers < 1
          ? [mix(90, 30, answers), table - 20 - 40 * Math.sin(Math.PI * answers)]
          : whistles > 0
            ? undefined
            : won > 0.2
              ? undefined
              : [150, table - 8],
    ],
    pose: {
      gaze: whistles > 0.3 ? -0.6 : 0.9,
      nod: whistles > 0.3 ? -10 : 8,
      face: cheats ? (whistles > 0.4 ? 'kiss' : 'sly') : 'thinking',
      lean: 5,
      ...ending(1),
    },
  });
  return {
    drawing:
      a.drawing +
      b.drawing +
      fill(`M-200 ${table + 92}L-170 ${table}H170L200 ${table + 92}Z`, '#8A5A3A') +
      rect(-200, table + 90, 400, 20, '#6A4028', 5) +
      rect(-30, table + 108, 60, 190, '#6A4028') +
      fill('M-110 84Q0 30 110 84Z', '#5A3420') +
      board +
      set +
      piece(0, mover[0], mover[1], '#FFFFFF', 1.2) +
      (cheats && steals < 0.96
        ? piece(2, queen[0], queen[1], '#F2C64A', 1.35)
        : cheats
          ? ''
          : piece(2, 36, table + 34, '#2E2A3A', 1.3)) +
      (whistles > 0.3
        ? times(2, i => {
            const own = (now * 0.7 + i * 0.5) % 1;
            return place(disc(0, 0, 9, '#FFFFFF', 7) + line('M8 -2V-36q12 4 14 14', '#FFFFFF', 5), {
              x: 210 - 60 * own,
              y: -500 - 90 * own,
              scale: 1.1 * Math.sin(Math.PI * own),
            });
          })
        : ''),
    view: framed(scene, { left: -400, right: 400, high: 700, fill: 0.98, push: 0.06 }),
    isAlone: true,
  };
}
