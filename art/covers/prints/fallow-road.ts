/*
 * Draws the underside of a studded boot on a striped pitch, with a toe poking through a hole, and
 * animates it from a set of movement values. Boot, toe and studs are separate movable parts, yet
 * all go through the same leg transform, so they stay attached while the leg kicks, stamps or
 * walks. A kick is told in stages of one 0 to 1 value, shared by the leg and the ball, so changing
 * a stage in one means checking the other. The goal scene is drawn in two passes, one behind the
 * boot and one in front.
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
import { circle, parsePathPoints, polygon, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const INK = '#08140E';
/**
 * Shared outline settings, spread into path options; a strokeWidth written after the spread
 * overrides the 15.
 */
const line = { stroke: INK, strokeWidth: 15, strokeLinejoin: 'round', strokeLinecap: 'round' };

const sole = smooth(
  parsePathPoints(
    '-40 -470, 90 -462, 196 -392, 250 -270, 252 -130, 204 0, 150 110, 142 210, 160 310, 140 410, 64 464, -40 464, -122 410, -140 300, -136 190, -168 70, -216 -60, -240 -210, -216 -350, -140 -440',
  ),
);
/**
 * Positions are in the coordinates of the sole outline, so reshaping the sole means moving these
 * too.
 */
const studs = [
  [-168, -130],
  [186, -160],
  [-110, 0],
  [116, -20],
  [-76, 276],
  [82, 276],
  [2, 386],
] as const;

/**
 * The dark disc is shifted 7 right and 12 down and painted first, leaving a shadow on one side;
 * the small highlight sits on the opposite side.
 */
const stud = (x: number, y: number) =>
  path(circle(x + 7, y + 12, 40), { fill: INK, opacity: 0.5 }) +
  path(circle(x, y, 38), { fill: '#F2D23C', ...line, strokeWidth: 11 }) +
  path(circle(x, y, 17), { fill: '#C8902A' }) +
  path(circle(x - 12, y - 14, 7), { fill: '#FFFBD8' });

/**
 * Painted in three layers: the dark hole, the toe, then a flap over the toe's lower end, so the
 * toe seems to come out from inside. Scaling is about 0 70, near its base, so it grows outwards
 * from there. The out test cancels the overshoot term at rest. Full hiding would leave a height of
 * 0.05, and from 0.98 the toe is dropped altogether.
 */
const toe = (wiggle: number, { out = 0, hide = 0 }: MovementProgress) =>
  group(
    {},
    path(smooth(parsePathPoints('-74 -330, -20 -372, 50 -366, 92 -318, 84 -250, 40 -206, -30 -204, -76 -250')), {
      fill: '#120A10',
      ...line,
    }),
    hide < 0.98 &&
      place(
        transformAroundPoint(
          path('M-52 74C-66 10 -56 -60 0 -64C56 -60 66 10 52 74Z', {
            fill: gradientFillBetween(['#FFD0B0', '#E8986E'], 0, -60, 0, 80),
            ...line,
            strokeWidth: 11,
          }) +
            path('M-30 -16C-34 -60 34 -60 30 -16Q0 4 -30 -16Z', { fill: '#E8203E', stroke: INK, strokeWidth: 8 }) +
            path('M-16 -36Q-10 -46 2 -46', { fill: 'none', stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round' }),
          [0, 70],
          { wide: 1 + 0.5 * out - 0.3 * hide, tall: 1 + 1.1 * easeWithOvershoot(out) * (out ? 1 : 0) - 0.95 * hide },
        ),
        { x: 10, y: -286, turn: wiggle },
      ),
    path('M-78 -262C-50 -216 60 -206 88 -262C96 -196 50 -166 6 -168C-40 -168 -84 -200 -78 -262Z', {
      fill: '#2E4A3E',
      ...line,
      strokeWidth: 10,
    }),
  );

const WHITE = '#F2FFE8';

const ball = group(
  {},
  path(circle(0, 0, 84), { fill: '#FFFFFF', ...line }),
  path(
    [0, 1, 2, 3, 4]
      .map(i => {
        // The direction is a unit vector that starts at the top and goes clockwise in fifths of a
        // turn.
        const [at, x, y] = [(i / 5) * Math.PI * 2, Math.sin((i / 5) * Math.PI * 2), -Math.cos((i / 5) * Math.PI * 2)];
        // Each patch is a stem from radius 30 to 58 that opens into a wedge at radius 80, 0.36
        // radians to either side. The first one runs from 0 -30 to 0 -58 and spreads to about 28
        // and -28 at y -75. The central pentagon has radius 33, enough to cover the inner ends of
        // the stems.
        return `M${x * 30} ${y * 30}L${x * 58} ${y * 58}L${Math.sin(at + 0.36) * 80} ${-Math.cos(at + 0.36) * 80}L${Math.sin(at - 0.36) * 80} ${-Math.cos(at - 0.36) * 80}L${x * 58} ${y * 58}Z`;
      })
      .join('') +
      polygon([0, 1, 2, 3, 4].map(i => [Math.sin((i / 5) * Math.PI * 2) * 33, -Math.cos((i / 5) * Math.PI * 2) * 33])),
    { fill: INK, stroke: INK, strokeWidth: 6, strokeLinejoin: 'round' },
  ),
);

/**
 * Called twice for a frame with the same values. The ball belongs to the front pass until its
 * flight is half done and to the back pass afterwards, so it passes behind the boot without being
 * drawn twice.
 */
function shot({ kick = 0 }: MovementProgress, isBehind: boolean): string {
  if (!kick) return '';
  // The flight starts at 0.46, just as the leg's strike finishes at 0.47.
  const far = progressOfMovementStage(kick, 0.46, 0.74);
  // The net's bulge is timed from kick 0.7 to 0.9, overlapping the end of the flight at 0.74.
  const bulge = arc((kick - 0.7) / 0.2);
  // Columns lean away from the middle one, index 4, which doesn't move sideways; the outermost
  // shift their control points by 20 at full bulge.
  const net = [0, 1, 2, 3, 4, 5, 6, 7, 8].map(
    i => `M${220 + i * 70} 60Q${220 + i * 70 + (i - 4) * 5 * bulge} ${200 - 40 * bulge} ${220 + i * 70} 360`,
  );
  const rows = [0, 1, 2, 3].map(i => `M190 ${110 + i * 70}Q500 ${110 + i * 70 - 44 * bulge} 810 ${110 + i * 70}`);
  const goal =
    path([...net, ...rows].join(''), { fill: 'none', stroke: WHITE, strokeWidth: 5, opacity: 0.75 }) +
    path('M180 380V50H820V380', { fill: 'none', stroke: INK, strokeWidth: 40, strokeLinejoin: 'round' }) +
    path('M180 380V50H820V380', { fill: 'none', stroke: '#FFFFFF', strokeWidth: 24, strokeLinejoin: 'round' });
  const roll = progressOfMovementStage(kick, 0, 0.2);
  // The ball rolls in from 1100 to 880 at height 620, then flies to 490 220, with the arc adding
  // lift on the way. Its scale falls from 1.35 to 0.75 to suggest distance.
  const [x, y] = [1100 - 220 * roll - 390 * far, 620 - 400 * far - 150 * arc(far)];
  const flying = place(ball, { x, y, turn: -roll * 200 - far * 700, scale: 1.35 - 0.6 * far });
  // The word is drawn in two weights, the heavier ink one underneath as an outline. Shifting by
  // width * 2.3, half of the 4.6 scale, centres it on x 500.
  const said = drawLettering('GOAL!', '#FFE24A', { weight: 10 });
  const outline = drawLettering('GOAL!', INK, { weight: 19 });
  const cheer = transformAroundPoint(
    place(outline.drawing + said.drawing, { x: 500 - said.width * 2.3, y: 700, scale: 4.6 }),
    [500, 780],
    { wide: easeWithOvershoot((kick - 0.8) / 0.16), turn: -6 },
  );
  // The goal starts 430 higher and slides down during the first fifth of the kick, while the ball
  // is still rolling in.
  if (isBehind)
    return (
      transformAroundPoint(goal, [500, 0], { y: -430 * (1 - progressOfMovementStage(kick, 0, 0.2)) }) +
      (far > 0.5 ? flying : '')
    );
  // Confetti progress is divided by 0.21 rather than 0.2, so at the end of the kick it stands at
  // about 0.95 and pieces may still be in view.
  return (
    (far <= 0.5 ? flying : '') +
    (kick > 0.8
      ? cheer +
        drawFlungPieces([500, 300], (kick - 0.8) / 0.21, {
          count: 40,
          far: 620,
          up: 300,
          colours: ['#FFE24A', '#FFFFFF', '#E8302E'],
        })
      : '')
  );
}

function swung(leg: string, { kick = 0, stamp = 0, walk = 0, seconds = 0 }: MovementProgress): string {
  // The swing back fades out over the same stage in which the strike grows. The turn therefore
  // goes from -17 at kick 0.37 to 13 at 0.47, without a stop in between. From 0.72 on the leg
  // stays 1500 lower, out of the way of the goal.
  const back = progressOfMovementStage(kick, 0.14, 0.36) * (1 - progressOfMovementStage(kick, 0.38, 0.47));
  const struck = progressOfMovementStage(kick, 0.38, 0.47);
  const down = progressOfMovementStage(kick, 0.5, 0.72);
  // A stamp first draws the boot away, to a width factor of 0.9, then slams it towards the viewer
  // between 0.5 and 0.6, ending at 2.2 and staying there.
  const [up, hit] = [
    progressOfMovementStage(stamp, 0, 0.45) * (1 - progressOfMovementStage(stamp, 0.5, 0.6)),
    progressOfMovementStage(stamp, 0.5, 0.6),
  ];
  // The jolt follows the landing and is timed over stamp 0.6 to 0.9.
  const shake = arc((stamp - 0.6) / 0.3) * Math.sin(stamp * 160) * 14;
  const step = walk * Math.sin(seconds * 5);
  // The stamp scales about a point on the sole, and the result then swings about 340 1760, below
  // the page edge, where the leg would continue.
  return transformAroundPoint(transformAroundPoint(leg, [520, 600], { wide: 1 - 0.1 * up + 1.2 * hit }), [340, 1760], {
    turn: -17 * back + 13 * struck - 8 * down + 3 * step,
    x: shake,
    y: 1500 * down + 60 * step,
  });
}

const mud = ({ fly = 0, stamp = 0 }: MovementProgress) => {
  // Reseeding on every call gives the clods the same places and sizes from frame to frame. Two
  // numbers are drawn for each clod, so their order must stay fixed.
  const random = createDrawingRandom(9);
  const off = Math.max(fly * 3, progressOfMovementStage(stamp, 0.55, 1));
  return Array.from({ length: 30 }, (_, i) => {
    const turn = i * 2.4;
    const usual = random.between(330, 620);
    const size = random.between(7, 26);
    // At rest a clod lies 330 to 620 from the centre. Once moving, its distance grows and wraps at
    // 900, so mud keeps streaming out. With a usual distance of 430 and off at 1 it gets 720 plus
    // about 290, roughly 1010.
    const far = off ? ((usual - 330 + off * 620) % 900) + 330 * Math.min(1, 0.4 + usual / 900) : usual;
    const [x, y] = [500 + Math.cos(turn) * far, 620 + Math.sin(turn) * far * 1.1];
    return place(
      path('M0 -1C0.7 -0.8 1 -0.2 0.8 0.4C0.5 1.1 -0.6 1 -0.9 0.3C-1 -0.4 -0.5 -1 0 -1Z', { fill: '#5A3A1E' }),
      { x, y, scale: size * (off ? 1 + (0.9 * far) / 900 : 1), turn: turn * 57 + off * 300 },
    );
  }).join('');
};

export const drawFallowRoadCover = (time = 0.1, now: MovementProgress = {}) => {
  const { waggle = 0, pop = 0, off = 0, seconds = 0 } = now;
  // Squaring makes the shoe leave slowly and then speed up, to 700 right and 1500 down. The small
  // hop at the start is limited to the first half.
  const shod = (drawing: string) =>
    transformAroundPoint(drawing, [0, 0], {
      x: 700 * off ** 2,
      y: 1500 * off ** 2 - 150 * arc(off * 2) * (off < 0.5 ? 1 : 0),
      turn: 110 * off,
    });
  // The default time of 0.1 gives a tilt of about 12 degrees, so the still cover already shows the
  // toe mid-wiggle. One unit of time holds two full swings.
  const wiggle = Math.sin(time * Math.PI * 4) * 13 + waggle * Math.sin(seconds * 11) * 24;
  const leg = (drawing: string) => swung(place(drawing, { x: 500, y: 640, turn: 15, scale: 0.98 }), now);
  // The back pass of the goal scene comes before the boot and the front pass last. Studs are
  // wrapped in the same shoe transform as the sole, so they fall with it. The toe is not, so it
  // stays on the leg, where a smaller pale sole is drawn once the shoe starts to slip.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', {
      fill: radialGradientFill(['#8AF25A', '#2EB84A', '#0E7A3A', '#064A26'], 500, 620, 1300),
    }),
    path(Array.from({ length: 6 }, (_, i) => `M0 ${i * 290 - 40}h1000v145H0Z`).join(''), {
      fill: '#C8FF8A',
      opacity: 0.2,
    }),
    path(`${circle(500, 620, 450)}M0 620H1000`, { fill: 'none', stroke: WHITE, strokeWidth: 17 }),
    shot(now, true),
    markMovablePart(
      'shoe foot boot sole cleat leg sock player hero',
      leg(
        path('M-86 380C-110 520 -130 900 -150 1300H190C160 900 130 560 96 380Z', { fill: '#F2F6EA', ...line }) +
          [560, 700, 840]
            .map(y =>
              path(
                `M${-104 - (y - 500) * 0.09} ${y}Q10 ${y + 40} ${122 + (y - 500) * 0.1} ${y}v64Q10 ${y + 104} ${-110 - (y - 500) * 0.09} ${y + 64}Z`,
                { fill: '#E8302E' },
              ),
            )
            .join('') +
          (off ? path(sole, { fill: '#F2F6EA', ...line, transform: 'scale(0.86)' }) : '') +
          shod(
            path(sole, { fill: INK, transform: 'translate(22 30)', opacity: 0.4 }) +
              path(sole, {
                fill: gradientFillBetween(['#3E6454', '#16302A'], -180, -440, 160, 440),
                ...line,
                strokeWidth: 22,
              }) +
              path(sole, { fill: 'none', stroke: '#8AC0A0', strokeWidth: 5, transform: 'scale(0.88)' }) +
              path('M-70 116Q10 146 88 116M-66 160Q10 188 86 160M-68 204Q10 230 88 204', {
                fill: 'none',
                stroke: '#8AC0A0',
                strokeWidth: 8,
                strokeLinecap: 'round',
              }),
          ),
      ),
      {
        does: {
          off: 'fall off slip lose drop',
          kick: 'kick shoot shot scor hit',
          stamp: 'stamp step stomp crush trampl com land squash',
        },
        keeps: { walk: 'walk run tap danc mov wiggl hop' },
      },
    ),
    markMovablePart('toe nail', leg(place(toe(wiggle, now), { x: -8, y: 96, scale: 1.42 })), {
      does: { out: 'out grow stick pok com', hide: 'hid insid retreat disappear vanish back' },
      keeps: { waggle: 'wiggl wav mov danc wobbl twitch waggl curl talk' },
    }),
    markMovablePart(
      'stud spike',
      leg(
        shod(
          studs
            .map(([x, y], i) => {
              // Stud i starts i/12 later than the first and needs 0.45 to go, so the seventh is
              // gone at 0.95, before pop ends. This off hides the outer one, which belongs to the
              // whole shoe. Sideways travel is four times the stud's own x, throwing them
              // outwards: 186 goes 744 further.
              const off = progressOfMovementStage(pop, i / 12, 0.45 + i / 12);
              return off < 1
                ? transformAroundPoint(stud(x, y), [x, y], {
                    x: x * 4 * off,
                    y: -500 * arc(off) + 900 * off,
                    turn: 400 * off,
                    wide: 1 + off,
                  })
                : '';
            })
            .join(''),
        ),
      ),
      { does: { pop: 'pop fall fly flies off drop com burst' } },
    ),
    markMovablePart('mud dirt clod splash earth', mud(now), {
      does: { fly: 'fly flies spray splash splatter spatter scatter com off fall drop' },
    }),
    markMovablePart('ball football soccer goal net', shot(now, false), {
      does: { kick: 'kick shoot shot scor hit fly flies into com roll land' },
    }),
  );
};
