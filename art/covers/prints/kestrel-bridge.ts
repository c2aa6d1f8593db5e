/*
 * Draws a looping road with two cars, a parcel with a face in the middle and an explosion at the
 * road's lower end. Cars are positioned by distance along the road, so racing and crashing only
 * change a number that roadAt turns into a point and an angle. The parcel and the blast each have
 * a resting form that grows and then gives way to, or gains, further pieces. The order of the
 * parts sets what lies on top, and the blast changes its place in that order.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, circle, type Point, polygon } from '../../lib/path';
import { fill, group, path, place, wrapInSvg } from '../../lib/svg';

const [FIRE, ROAD, CREAM, GOLD, KRAFT, HUM] = ['#F04A26', '#1C1822', '#FFF1D6', '#FFC53A', '#D79A55', '#2FD0D8'];
const line = (d: string, width: number, colour: string, dashes?: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeDasharray: dashes, strokeLinejoin: 'round' });

/**
 * The foot ends at (778, 478), the rightmost point of the circle, where both run straight up.
 * roadAt repeats the same radius, centre and control points, so a change here must be made there
 * too.
 */
const ROUND = circle(500, 478, 278);
const FOOT = 'M392 1150C640 1030 778 800 778 478';

/**
 * Odd corners sit at the waist; outer points alternate between full length and 0.82. An odd number
 * of points leaves two long ones side by side. One unit of turn is half the step between
 * neighbouring points.
 */
const burst = (x: number, y: number, size: number, points: number, waist: number, turn = 0) =>
  polygon(
    Array.from({ length: points * 2 }, (_, i): Point => {
      const angle = ((i + turn) / points) * Math.PI;
      const reach = size * (i % 2 ? waist : i % 4 ? 0.82 : 1);
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
    }),
  );

const car = (colour: string) =>
  group(
    {},
    fill(box(-58, -66, 18, 44, 6) + box(40, -66, 18, 44, 6) + box(-58, 34, 18, 44, 6) + box(40, 34, 18, 44, 6), ROAD),
    fill(box(-50, -98, 100, 196, 34), colour),
    fill('M-38 -36C-20 -52 20 -52 38 -36L30 -4H-30ZM-32 66C-16 76 16 76 32 66L28 44H-28Z', ROAD),
    fill(box(-30, 0, 60, 40, 8), CREAM),
    fill(circle(-32, -86, 10) + circle(32, -86, 10), GOLD),
  );

const AROUND = 278 * 2 * Math.PI;
/**
 * Distance 0 is where foot and circle meet. Positive values run anticlockwise round the circle and
 * may exceed one lap; negative values run back down the foot, reaching its lower end at -880. For
 * -440, t is 0.5, which gives about (678, 890) and a turn of 26. The foot's speed is only roughly
 * even, since t is the curve parameter and not a true length.
 */
function roadAt(far: number): [x: number, y: number, turn: number] {
  if (far >= 0) {
    const angle = far / 278;
    return [500 + Math.cos(angle) * 278, 478 - Math.sin(angle) * 278, (-angle * 180) / Math.PI];
  }
  const t = 1 + far / 880;
  const along = (p: number[]) =>
    p[0]! * (1 - t) ** 3 + 3 * p[1]! * t * (1 - t) ** 2 + 3 * p[2]! * t * t * (1 - t) + p[3]! * t ** 3;
  return [along([392, 640, 778, 778]), along([1150, 1030, 800, 478]), 52 * (1 - t)];
}

function carAt(drawing: string, isTaxi: boolean, { race = 0, crash = 0, boom = 0, seconds = 0 }: MovementProgress) {
  const from = isTaxi ? 87 : -302;
  // After a full race the taxi is 23 past the joint after two laps and the white car 253 past it
  // after one, so the taxi ends 230 behind the other on the circle.
  const way = isTaxi ? 2 * AROUND - 64 : AROUND + 555;
  const hit = progressOfMovementStage(crash, 0, 0.45);
  const gone = race * way;
  // Only a crash from rest moves the white car up, from 389 behind the taxi to 165. Once race has
  // begun this extra distance is dropped.
  const caught = isTaxi ? 0 : (gone ? 0 : 389 - 165) * hit;
  const [x, y, turn] = roadAt(from + gone + caught);
  // Resting poses, close to what roadAt gives for the starting distances: 87 yields about (765,
  // 392) at -18 degrees. The switch to the calculated position is therefore hardly visible.
  const usual = isTaxi ? [766, 392, -18, 0.9] : [728, 776, 17, 0.66];
  const near = isTaxi ? 1 : progressOfMovementStage(gone + caught, 0, 240);
  const whirl = progressOfMovementStage(crash, 0.4, 0.8) * (isTaxi ? 70 : -110);
  const toss = isTaxi ? progressOfMovementStage(boom, 0.3, 0.9) : progressOfMovementStage(boom, 0.15, 0.75);
  const skid = race > 0 && race < 1 ? 3 * Math.sin(seconds * 9 + (isTaxi ? 1 : 0)) : 0;
  const isMoved = gone + caught > 0;
  const at = isMoved
    ? { x, y, turn: turn + skid + whirl, scale: 0.66 + 0.24 * near }
    : { x: usual[0], y: usual[1], turn: usual[2]! + whirl, scale: usual[3] };
  return transformAroundPoint(place(drawing, at), [at.x!, at.y!], {
    x: toss * (isTaxi ? 90 : 190),
    y: -toss * 500 + 300 * arc(toss) * -1,
    turn: toss * (isTaxi ? -260 : 320),
    wide: 1 + 0.7 * arc(toss),
  });
}

const parcel = ({ scare = 0, smile = 0, talk = 0, shut = 0, cry = 0, open = 0, seconds = 0 }: MovementProgress) => {
  const mouth = Math.max(scare, talk * (0.5 + 0.5 * Math.sin(seconds * 13)));
  const eye = (x: number) =>
    scare > 0.03
      ? path(circle(x, 8, 11 + 17 * scare), { fill: CREAM, stroke: ROAD, strokeWidth: 6 }) +
        fill(circle(x + 3 * Math.sin(seconds * 23), 10, 11 - 3 * scare), ROAD)
      : fill(circle(x, 12, 11, 11 * (1 - 0.85 * shut)), ROAD);
  const up = 60 - smile * 22;
  // The light and rays come first so that they rise from behind the box front.
  return group(
    {},
    open > 0 &&
      fill(`M-84 -100L${-84 - 90 * open} -420H${84 + 90 * open}L84 -100Z`, 'rgba(255,241,214,0.5)') +
        fill(burst(0, -150 - 130 * open, 120 * open, 9, 0.5), GOLD),
    fill('M-112 -84H112V112H-112Z', KRAFT),
    open > 0
      ? fill('M-112 -84L-84 -116H84L112 -84Z', '#7A4A22') +
          fill(
            `M-112 -84L${-112 - 76 * open} ${-116 - 20 * open}L${-10 - 76 * open} ${-116 - 46 * open}L0 -84Z`,
            '#EBB877',
          ) +
          fill(
            `M112 -84L${112 + 76 * open} ${-116 - 20 * open}L${10 + 76 * open} ${-116 - 46 * open}L0 -84Z`,
            '#EBB877',
          )
      : fill('M-112 -84L-84 -116H84L112 -84Z', '#EBB877'),
    fill('M112 -84V112H56V-84Z', '#BE8040'),
    fill(open > 0 ? 'M-22 -84H22V-20H-22Z' : 'M-22 -116H22V-20H-22Z', CREAM),
    mouth > 0.05
      ? fill(circle(-2, 66, 22 + 10 * mouth, 6 + 24 * mouth), ROAD) +
          fill(circle(-2, 66 + 14 * mouth, 14, 8 * mouth), FIRE)
      : smile
        ? line(`M-62 ${up}Q-42 ${60 - 24 + 50 * smile} -22 ${60 + 18 * smile}T18 ${60 + 18 * smile}T58 ${up}`, 11, ROAD)
        : line('M-62 60Q-42 36 -22 60T18 60T58 60', 11, ROAD),
    eye(-56) + eye(50),
    ...[-1, 1].flatMap(side =>
      Math.max(cry, scare) > 0.3
        ? [0, 1].map(i => {
            // Each side has two drops half a cycle apart. When cry is the stronger they run down
            // from the eyes; otherwise they spring from the sides of the box, rise briefly and
            // fall.
            const part = (seconds * 1.2 + i / 2 + (side > 0 ? 0.2 : 0)) % 1;
            const [x, y] =
              cry > scare
                ? [side * 53 + side * 6 * part, 24 + part * 90]
                : [side * (112 + 70 * part), -80 - 60 * part + 130 * part ** 2];
            return fill(circle(x, y, 8, 11), HUM);
          })
        : [],
    ),
  );
};

/**
 * The cover turns these tiles by -14 degrees. The page's lower left corner then lies near x -403
 * in tile coordinates, so the columns have to begin further left than that.
 */
const blocks = fill(
  Array.from({ length: 90 }, (_, i) => {
    const [column, row] = [i % 9, Math.floor(i / 9)];
    const [x, y] = [column * 170 - 460, row * 214 - 60 + (column % 3) * 46];
    return (column + row * 2) % 5 === 0
      ? box(x, y, 146, 82, 12) + box(x, y + 104, 146, 86, 12)
      : box(x, y, 146, 190, 12);
  }).join(''),
  '#DE3A1E',
);

const blast = (boom: number) => {
  // Stays exactly 1 until boom passes 0.08, whatever the easing returns for 0. Meanwhile the shift
  // of 128 and -220 carries the centre from (372, 1164) to (500, 944), the point around which the
  // word pops up.
  const grown = 1 + 2.9 * easeWithOvershoot(progressOfMovementStage(boom, 0.08, 0.5)) * (boom > 0.08 ? 1 : 0);
  const word = drawLettering('BOOM!', ROAD, { weight: 11, hasStars: false });
  return (
    transformAroundPoint(
      fill(burst(372, 1164, 250, 11, 0.52), GOLD) + fill(burst(366, 1170, 168, 9, 0.5, 0.4), CREAM),
      [372, 1164],
      {
        wide: grown,
        turn: 20 * boom,
        x: 128 * progressOfMovementStage(boom, 0.08, 0.5),
        y: -220 * progressOfMovementStage(boom, 0.08, 0.5),
      },
    ) +
    (boom > 0.25
      ? transformAroundPoint(place(word.drawing, { x: 500 - word.width * 2, y: 880, scale: 4 }), [500, 944], {
          wide: easeWithOvershoot((boom - 0.25) / 0.25),
          turn: -9,
        })
      : '')
  );
};

export const drawKestrelBridgeCover = (_time = 0, now: MovementProgress = {}) => {
  // The progress value burst is renamed because the function of that name is still needed below.
  const { shake = 0, jump = 0, burst: bang = 0, scare = 0, crash = 0, boom = 0, seconds = 0 } = now;
  const shiver = Math.max(shake, scare * 0.7);
  // Pieces fly straight away from (372, 1164) and end five times as far from it as they began. The
  // one at x 560 finishes at 560 + 188 * 4 = 1312, off the page.
  const rubble = [
    [196, 1010, 60, 20],
    [560, 1270, 74, -30],
    [168, 1296, 50, 50],
    [384, 1400, 62, 12],
    [620, 1150, 40, 64],
  ].map(([x, y, size, turn]) =>
    place(
      fill(
        polygon([
          [-size!, -size! * 0.6],
          [size! * 0.9, -size! * 0.5],
          [size!, size! * 0.5],
          [-size! * 0.7, size! * 0.7],
        ]),
        ROAD,
      ),
      { x: x! + (x! - 372) * boom * 4, y: y! + (y! - 1164) * boom * 4, turn: turn! + boom * 300 },
    ),
  );
  // At rest the blast and rubble lie under the cars and parcel; as soon as boom is above 0 they
  // are drawn last, over everything. The parcel swells to 1.5 times its size until bang reaches
  // 0.35, then two stars and flung scraps replace it.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', FIRE),
    place(blocks, { turn: -14 }),
    line(ROUND + FOOT, 186, ROAD),
    line(ROUND, 152, CREAM) + line(ROUND, 138, ROAD),
    line(FOOT, 152, CREAM) + line(FOOT, 138, ROAD),
    line('M626 725A278 278 0 1 1 778 478C778 800 640 1030 392 1150', 9, CREAM, '46 34'),
    boom ? '' : markMovablePart(BOOM, blast(0) + rubble.join(''), EXPLODES),
    crash > 0.4 &&
      fill(burst(742, 470, 190 * easeWithOvershoot((crash - 0.4) / 0.3), 9, 0.5), CREAM) +
        fill(burst(742, 470, 120 * easeWithOvershoot((crash - 0.4) / 0.3), 9, 0.5), GOLD),
    markMovablePart('car white', carAt(car('#FFFFFF'), false, now), DRIVES),
    markMovablePart('car taxi yellow cab', carAt(car(GOLD), true, now), DRIVES),
    transformAroundPoint(
      [150, 178, 206].map(r => line(circle(500, 478, r), 7, HUM, `${r * 0.5} ${r * 0.55}`)).join(''),
      [500, 478],
      {
        turn: seconds * 50,
        wide: 1 + 0.05 * shiver * Math.sin(seconds * 20),
      },
    ),
    markMovablePart(
      'parcel box package present gift bomb cardboard face eye hero',
      bang < 0.35
        ? transformAroundPoint(place(parcel(now), { x: 500, y: 484, turn: -7, scale: 0.92 }), [500, 590], {
            turn: shiver * 9 * Math.sin(seconds * 31),
            x: shiver * 8 * Math.sin(seconds * 43),
            y: -jump * 130,
            wide: 1 + 0.5 * progressOfMovementStage(bang, 0, 0.35) - 0.06 * jump,
            tall: 1 + 0.5 * progressOfMovementStage(bang, 0, 0.35) + 0.1 * jump,
          })
        : fill(burst(500, 478, 430 * easeWithOvershoot((bang - 0.35) / 0.3), 13, 0.55, seconds), GOLD) +
            fill(burst(500, 478, 290 * easeWithOvershoot((bang - 0.35) / 0.3), 11, 0.55, -seconds), CREAM) +
            drawFlungPieces([500, 478], (bang - 0.35) / 0.65, {
              count: 26,
              far: 520,
              up: 420,
              colours: [KRAFT, CREAM, '#BE8040'],
              shape: box(-26, -20, 52, 40, 4),
            }),
      {
        does: {
          burst: 'explod blow boom burst bang deton',
          open: 'open unwrap unpack',
          scare: 'scar afraid panic scream frighten terrif fear worr nervous',
          smile: 'smil grin laugh happ calm relax',
          cry: 'cry cries weep tear',
        },
        keeps: {
          shake: 'shak tick trembl vibrat rattl wobbl hum buzz shiver mov beep',
          jump: 'jump hop bounc',
          talk: 'talk speak say sing shout',
          shut: 'blink wink',
        },
      },
    ),
    boom ? markMovablePart(BOOM, rubble.join('') + blast(boom), EXPLODES) : '',
  );
};

/**
 * These constants may stand below the cover function because it reads them only when called.
 * Calling it while the module is still loading, above this point, would throw.
 */
const BOOM = 'explosion boom bang blast bomb fire star burst kaboom road street nine bridge';
const EXPLODES = {
  does: { boom: 'explod boom bang blast burst blow grow kaboom break collaps crumbl spread com get' },
};
const DRIVES = {
  does: {
    crash: 'crash collid hit bump',
    race: 'rac driv speed chas follow go run mov circl round around catch escap overtak flee',
  },
};
