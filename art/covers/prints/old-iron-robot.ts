/*
 * Draws a big robot with flowers, a cat in its hatch and a bird on its head as SVG strings, posed
 * by a MovementProgress whose missing values count as zero. stance turns that progress into a
 * torso movement about HIPS and a whole-figure movement about FEET, and the body, arm, head and
 * point mapping all take their pose from it, so they stay joined. The arm is kept apart from the
 * torso drawing because its hand must reach fixed places on the sheet and may need a later layer.
 */
import type { MovementProgress } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, brushStrokePath, circle, parsePathPoints, smooth } from '../../lib/path';
import { group, path, place } from '../../lib/svg';

export const [SKY, STEEL, LIGHT, DARK, RED, WOOL, SNOW, LAMP, RUST, GOLD] = [
  '#F5A77E',
  '#54687A',
  '#7A90A2',
  '#26323F',
  '#D42A34',
  '#FFF4E0',
  '#FDF6EC',
  '#8FF4FF',
  '#B8562E',
  '#FFC83A',
];

const TRUNK = smooth(parsePathPoints('270 500 .3, 730 500 .3, 770 660, 710 900 .3, 290 900 .3, 230 660'));
const HEAD = 'M310 440V240C310 140 400 104 500 104C600 104 690 140 690 240V440Z';

const rivets = (...places: [x: number, y: number][]) =>
  path(places.map(([x, y]) => circle(x, y, 7)).join(''), { fill: DARK });

const magpie = group(
  {},
  path('M-20 -26L-128 24L-120 38L-4 4Z', { fill: DARK }),
  path('M-36 -22C-30 -64 20 -78 46 -60L84 -50L48 -40C44 -4 -20 14 -36 -22Z', { fill: DARK }),
  path('M-22 -18C-8 -38 20 -34 36 -28C26 0 -10 4 -22 -18Z', { fill: WOOL }),
  path('M4 0V24M18 -2V24', { stroke: DARK, strokeWidth: 5 }),
  path(circle(46, -54, 4), { fill: WOOL }),
  path(circle(92, -38, 13), { fill: 'none', stroke: GOLD, strokeWidth: 6 }),
);

const flowerbed = [
  [176, 470, RED],
  [216, 436, GOLD],
  [258, 470, WOOL],
  [298, 440, RED],
] as const;

type Spot = readonly [x: number, y: number];
const mid = ([x, y]: Spot, [toX, toY]: Spot, part: number): Spot => [x + (toX - x) * part, y + (toY - y) * part];

/**
 * Turns in degrees with y pointing down, so a positive turn is clockwise: [500, 900] around [500,
 * 1000] by 90 gives [600, 1000].
 */
function around([x, y]: Spot, [px, py]: Spot, turn: number): Spot {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  return [px + (x - px) * cos - (y - py) * sin, py + (x - px) * sin + (y - py) * cos];
}

const [HIPS, FEET, NECK, SHOULDER] = [
  [500, 1000],
  [500, 1180],
  [500, 470],
  [776, 560],
] as const;

function stance(now: MovementProgress) {
  const { bend = 0, pick = 0, jump = 0, dance = 0, fall = 0, near = 0, leave = 0, seconds = 0 } = now;
  // A pick bends the robot until 0.35 and straightens it from 0.55 to 0.95. The last factor
  // applies to bend as well, so after a finished pick the torso is upright whatever bend says.
  const low = Math.max(bend, progressOfMovementStage(pick, 0, 0.35)) * (1 - progressOfMovementStage(pick, 0.55, 0.95));
  const steps = Math.max(arc(near), arc(leave));
  const stomp = Math.sin(seconds * 7);
  // Falling turns the figure clockwise about its feet, slowly at first: fall 0.5 gives about 18 of
  // the 84 degrees. A full fall alone would put the top of the head near x 1570, so the shift of
  // -620 brings it back to about 950. A negative fall would give NaN, because the power is
  // fractional.
  return {
    torso: { turn: -24 * low + 2 * steps * stomp + 9 * dance * Math.sin(seconds * 5), y: 60 * low },
    whole: {
      x: 70 * dance * Math.sin(seconds * 5) + 260 * leave - 620 * progressOfMovementStage(fall, 0.1, 1),
      y:
        -190 * Math.abs(Math.sin(seconds * 3.6)) * jump -
        26 * steps * Math.abs(stomp) -
        190 * leave +
        200 * near -
        90 * fall -
        60 * dance * Math.abs(Math.cos(seconds * 5)),
      turn: 3 * steps * stomp + 84 * fall ** 2.2,
      wide: 1 + 0.18 * near - 0.72 * leave,
    },
  };
}

/**
 * Repeats for a single point the nesting that drawRobotBody uses for drawings: torso about HIPS
 * first, then size, turn and shift about FEET. The two must keep the same order, or the scarf
 * leaves the moving neck.
 */
export function moveWithStandingRobot(spot: Spot, now: MovementProgress): Spot {
  const { torso, whole } = stance(now);
  const [x, y] = around(spot, HIPS, torso.turn);
  const [sx, sy] = [FEET[0] + (x - FEET[0]) * whole.wide, FEET[1] + (y + torso.y - FEET[1]) * whole.wide];
  const [wx, wy] = around([sx, sy], FEET, whole.turn);
  return [wx + whole.x, wy + whole.y];
}

export function drawRobotArm(now: MovementProgress): string {
  const { greet = 0, pick = 0, seconds = 0 } = now;
  const { torso, whole } = stance(now);
  const [x, y] = around(SHOULDER, HIPS, torso.turn);
  const at: Spot = [x, y + torso.y];
  const from = (dx: number, dy: number): Spot => [at[0] + dx, at[1] + dy];
  const [up, down, lift] = [
    easeWithOvershoot(greet),
    progressOfMovementStage(pick, 0.05, 0.38),
    progressOfMovementStage(pick, 0.52, 0.96),
  ];
  const swing = greet * Math.sin(seconds * 6);
  // Each outer mid overrides the inner ones as its part reaches 1, so the arm passes from hanging
  // to raised, to the ground, to lifted. The first two are offsets from the shoulder, the last two
  // fixed points. down ends at 0.38 and lift starts at 0.52, which leaves the hand waiting at
  // [420, 1076] in between.
  const elbow = mid(mid(mid(from(74, 130), from(130, -40), up), [560, 900], down), [930, 800], lift);
  const wrist = mid(mid(mid(from(74, 290), from(112 + 46 * swing, -190), up), [420, 1076], down), [912, 640], lift);
  const turn = (180 + 14 * swing) * up * (1 - down) + 78 * down + 12 * lift;
  return transformAroundPoint(
    path(
      brushStrokePath([
        [...at, 130],
        [...elbow, 104],
        [...wrist, 96],
      ]),
      { fill: STEEL },
    ) +
      transformAroundPoint(
        path(circle(770, 545, 88), { fill: LIGHT }) + rivets([722, 500], [770, 484], [818, 500], [834, 548]),
        SHOULDER,
        { x: at[0] - SHOULDER[0], y: at[1] - SHOULDER[1], turn: torso.turn },
      ) +
      transformAroundPoint(
        path(box(790, 840, 124, 116, 30), { fill: DARK }) +
          path('M808 940v60M850 940v74M892 940v58', { stroke: DARK, strokeWidth: 34, strokeLinecap: 'round' }),
        [850, 850],
        { x: wrist[0] - 850, y: wrist[1] - 850, turn },
      ),
    FEET,
    whole,
  );
}

/**
 * Offset for whatever rides on the hand, zero before a pick. Stepping on runs from 0.36 to 0.5,
 * while the arm waits, and the ride shares 0.52 to 0.96 with lift in drawRobotArm, so those stages
 * must change together. Hop aside, the total is 596 right and 622 up.
 */
export function raisedHandPosition(now: MovementProgress): Spot {
  const { pick = 0 } = now;
  const [[x, y], hop] = [
    mid([0, 0], [556, -592], progressOfMovementStage(pick, 0.52, 0.96)),
    arc(progressOfMovementStage(pick, 0.36, 0.5)),
  ];
  return [
    x + 40 * progressOfMovementStage(pick, 0.36, 0.5),
    y - 70 * hop - 30 * progressOfMovementStage(pick, 0.36, 0.5),
  ];
}

/**
 * The gold ring goes as soon as bare is above zero, because drawRobotBody then draws it with the
 * falling glasses. The lid grows down from y 238, so shut 0.5 reaches the eye's centre at 286, and
 * the clip keeps it round.
 */
const eye = (x: number, { shut = 0, off = 0, glow = 0, bare = 0 }: MovementProgress) =>
  (glow > 0 ? path(circle(x, 286, 120), { fill: LAMP, opacity: 0.35 * glow }) : '') +
  path(circle(x, 286, 64), { fill: DARK, ...(!bare && { stroke: GOLD, strokeWidth: 13 }) }) +
  path(circle(x, 286, 46), { fill: LAMP }) +
  (off > 0 ? path(circle(x, 286, 46), { fill: DARK, opacity: off }) : '') +
  path(`M${x - 50} 262C${x - 40} 212 ${x + 40} 212 ${x + 50} 262Z`, { fill: STEEL }) +
  (shut > 0 ? path(box(x - 48, 238, 96, 96 * shut), { fill: STEEL, clip: circle(x, 286, 47) }) : '') +
  path(circle(x - 14, 296, 11), { fill: '#FFFFFF', opacity: 1 - Math.max(off, shut) });

/**
 * Speech opens and closes an ellipse; at 0.05 or less the smile line takes over, so talk 0 shows
 * only the line.
 */
function mouth({ smile = 0, talk = 0, seconds = 0 }: MovementProgress): string {
  const open = talk * Math.abs(Math.sin(seconds * 8));
  return open > 0.05
    ? path(circle(500, 398, 46, 6 + 26 * open), { fill: DARK })
    : path(`M${446 - 24 * smile} ${388 - 12 * smile}Q500 ${414 + 40 * smile} ${554 + 24 * smile} ${388 - 12 * smile}`, {
        fill: 'none',
        stroke: DARK,
        strokeWidth: 13,
        strokeLinecap: 'round',
      });
}

/**
 * low is the torso's turn in degrees here, not the 0 to 1 value of the same name in stance. A full
 * bend passes -24, which tips the head 12 degrees further and lowers it by 21.6.
 */
const nodding = ({ nod = 0, seconds = 0 }: MovementProgress, low: number) => ({
  turn: 0.5 * low + 7 * nod * Math.sin(seconds * 4),
  y: -0.9 * low + 12 * nod * Math.abs(Math.sin(seconds * 4)),
});

/**
 * hasArm is false when the caller draws the arm itself in another layer. Otherwise it goes between
 * trunk and head, so the flowers and head cover it.
 */
export function drawRobotBody(now: MovementProgress = {}, hasArm = true): string {
  const { torso, whole } = stance(now);
  const body = (drawing: string) => transformAroundPoint(drawing, HIPS, torso);
  const { grow = 0, cat = 0, bare = 0 } = now;
  // The height itself varies the growth: at grow 1 a flower at 436 rises by 104, one at 470 by 91.
  // Stems and blossoms both use this, so they stay attached.
  const tall = (y: number) => y - 130 * grow * (0.7 + ((y * 7) % 10) / 20);
  const trunk =
    path(TRUNK, { fill: STEEL }) +
    group(
      { clip: TRUNK },
      path('M200 480H372C330 640 340 780 420 940H200Z', { fill: LIGHT }),
      path(
        smooth(parsePathPoints('690 800, 780 740, 800 900, 640 920, 620 860')) +
          smooth(parsePathPoints('220 540, 280 560, 300 640, 250 700, 200 640')),
        { fill: RUST },
      ),
      path('M220 860H780', { stroke: DARK, strokeWidth: 7 }),
    );
  // The clip sits outside the cat's own shift, so the doorway stays still while the cat rises into
  // it from 130 below.
  const hatch =
    path('M390 850V730a56 56 0 0 1 112 0V850Z', { fill: DARK }) +
    path('M402 850V730a44 44 0 0 1 88 0V850Z', { fill: GOLD }) +
    (cat > 0
      ? group(
          { clip: 'M402 850V730a44 44 0 0 1 88 0V850Z' },
          transformAroundPoint(
            path('M416 870C410 800 424 786 426 770L420 738L438 750H456L474 738L468 770C472 786 484 800 478 870Z', {
              fill: DARK,
            }) + path(circle(438, 768, 5) + circle(456, 768, 5), { fill: GOLD }),
            [446, 850],
            { y: 130 * (1 - easeWithOvershoot(progressOfMovementStage(cat, 0.1, 0.7))) },
          ),
        )
      : '') +
    path('M420 850V1180M472 850V1180M420 890H472M420 930H472M420 970H472M420 1010H472M420 1050H472', {
      fill: 'none',
      stroke: WOOL,
      strokeWidth: 6,
    });
  const flowers =
    path('M146 516H326L306 600H172Z', { fill: RUST }) +
    flowerbed
      .map(([x, y]) => path(`M${x} ${tall(y)}L${x * 0.6 + 94} 524`, { stroke: '#2E7A4E', strokeWidth: 9 }))
      .join('') +
    flowerbed
      .map(([x, y, colour]) =>
        transformAroundPoint(path(circle(x, y, 23), { fill: colour }) + path(circle(x, y, 9), { fill: RUST }), [x, y], {
          y: tall(y) - y,
          wide: 1 + 0.9 * grow,
        }),
      )
      .join('');
  // Once bare is above zero the bridge path also carries both rings, which eye leaves out from the
  // same moment, so they are drawn once. They drop from 0.1 to 0.6 and bounce until 0.9.
  const head =
    path(HEAD, { fill: STEEL }) +
    group(
      { clip: HEAD },
      path('M300 100H430C380 200 380 360 430 460H300Z', { fill: LIGHT }),
      path(smooth(parsePathPoints('600 110, 720 120, 700 210, 640 190')), { fill: RUST }),
      path('M290 188H710', { stroke: DARK, strokeWidth: 8 }),
    ) +
    rivets([370, 164], [430, 164], [490, 164], [550, 164], [350, 400], [650, 400]) +
    path(box(280, 250, 44, 96, 14) + box(676, 250, 44, 96, 14), { fill: DARK }) +
    path('M344 290C310 340 300 440 336 500M656 290C690 340 700 440 664 500', {
      fill: 'none',
      stroke: GOLD,
      strokeWidth: 8,
      strokeDasharray: '13 7',
    }) +
    eye(418, now) +
    eye(582, now) +
    transformAroundPoint(
      path(`M482 282Q500 268 518 282${bare ? circle(418, 286, 64) + circle(582, 286, 64) : ''}`, {
        fill: 'none',
        stroke: GOLD,
        strokeWidth: 13,
      }),
      [500, 286],
      {
        y: 250 * progressOfMovementStage(bare, 0.1, 0.6) - 30 * arc(progressOfMovementStage(bare, 0.6, 0.9)),
        turn: 14 * arc(bare),
      },
    ) +
    mouth(now);
  return (
    transformAroundPoint(
      path(box(330, 850, 130, 330, 20) + box(540, 850, 130, 330, 20), { fill: DARK }) +
        path(box(310, 1000, 170, 80, 20) + box(520, 1000, 170, 80, 20), { fill: STEEL }) +
        body(trunk + hatch),
      FEET,
      whole,
    ) +
    (hasArm ? drawRobotArm(now) : '') +
    transformAroundPoint(body(flowers + transformAroundPoint(head, NECK, nodding(now, torso.turn))), FEET, whole)
  );
}

/**
 * Nests neck, hips and feet as drawRobotBody does for the head, so a drawing made in rest-pose
 * coordinates keeps its place on it.
 */
export function placeOnRobotHead(drawing: string, now: MovementProgress = {}): string {
  const { torso, whole } = stance(now);
  return transformAroundPoint(
    transformAroundPoint(transformAroundPoint(drawing, NECK, nodding(now, torso.turn)), HIPS, torso),
    FEET,
    whole,
  );
}
export const birdDrawing = place(magpie, { x: 560, y: 84, scale: 0.96 });
export const robotDrawing = group({}, drawRobotBody(), birdDrawing);

/**
 * The burst waits for the last quarter of the fall, and 0.99 keeps its progress short of 1.
 */
export const drawFallImpact = ({ fall = 0 }: MovementProgress) =>
  drawFlungPieces([800, 1090], progressOfMovementStage(fall, 0.75, 1) * 0.99, {
    colours: [SNOW],
    count: 22,
    size: 20,
    up: 260,
    far: 500,
  });
