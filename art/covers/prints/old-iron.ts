/*
 * Builds the old iron robot cover as one SVG, stacking sky, snowfall, robot, bird, scarf, village
 * and knitters from back to front. It is redrawn in full from the current MovementProgress, with
 * nothing kept between calls. The scarf's points go through moveWithStandingRobot and the knitters
 * through raisedHandPosition, so they follow the robot's neck and hand. A fall or a pick also
 * changes the layer in which the scarf or the arm is drawn.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import {
  type BrushPath,
  brushStrokePath,
  circle,
  innerBrushPath,
  parseBrushPath,
  parsePathPoints,
  smooth,
} from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import {
  birdDrawing,
  DARK,
  drawFallImpact,
  drawRobotArm,
  drawRobotBody,
  moveWithStandingRobot,
  placeOnRobotHead,
  RED,
  raisedHandPosition,
  SKY,
  SNOW,
  WOOL,
} from './old-iron-robot';

const SCARF: BrushPath = parseBrushPath(
  '610 500 96, 640 620 98, 628 760 100, 660 900 100, 628 1010 98, 520 1070 92, 400 1090 86, 300 1120 78',
);

const MORE: BrushPath = parseBrushPath(
  '310 1116 78, 150 1160 76, 120 1240 76, 260 1290 76, 480 1270 76, 700 1250 76, 900 1280 76, 860 1370 78, 600 1380 80, 260 1400 82',
);

/**
 * Cuts a spine short, with the new end placed between two given points, width included. For the
 * ten points of MORE, done 0.5 gives far 4.5: points 0 to 4 are kept and [590, 1260, 76] is added.
 * done must not exceed 1, or the index runs past the end.
 */
function begun(spine: BrushPath, done: number): BrushPath {
  // At least 0.05 of a segment, so the result has two points even when done is 0.
  const far = Math.max(0.05, done * (spine.length - 1));
  const [from, to] = [spine[Math.floor(far)]!, spine[Math.ceil(far)]!];
  const last = from.map((one, i) => one + (to[i]! - one) * (far % 1)) as BrushPath[0];
  // When far is whole, last is already the point at that index, so the slice stops before it and
  // nothing is doubled.
  return [...spine.slice(0, Math.floor(far) + (far % 1 ? 1 : 0)), last];
}

function knitted(spine: BrushPath): string {
  // Stripes at 0.1 and 0.6 of a segment lie half a segment apart, and the pattern carries on
  // across the joins. The last point starts no segment and gives none.
  const stripes = spine.flatMap(([x, y], i) => {
    const next = spine[i + 1];
    if (!next) return [];
    return [0.1, 0.6].map(part => [
      x + (next[0] - x) * part,
      y + (next[1] - y) * part,
      Math.atan2(next[1] - y, next[0] - x),
    ]);
  });
  return (
    path(brushStrokePath(spine), { fill: RED }) +
    group(
      { clip: brushStrokePath(spine) },
      stripes
        .map(([x, y, angle]) =>
          place(path('M0 -80H26V80H0Z', { fill: WOOL }), { x, y, turn: (angle! * 180) / Math.PI }),
        )
        .join(''),
      path(brushStrokePath(innerBrushPath(spine, -0.8, 22)), { fill: '#7A0E1E', opacity: 0.35 }),
    )
  );
}

/**
 * Stands on y 0 around x 0, as the knitter and fir do, so scaling does not lift it off the ground.
 */
export const drawHouse = (colour: string, roof: string) =>
  path('M-46 0V-66H46V0Z', { fill: colour }) +
  path('M-58 -62L0 -118L58 -62Z', { fill: roof }) +
  path('M-60 -60L0 -120L60 -60L44 -60L0 -100L-44 -60Z', { fill: SNOW }) +
  path('M-28 -48h20v24h-20ZM10 -48h20v24h-20Z', { fill: '#FFE08A' });

export const drawKnitter = (coat: string) =>
  path('M-20 0C-26 -40 -18 -62 0 -62C18 -62 26 -40 20 0Z', { fill: coat }) +
  path(circle(0, -76, 15), { fill: '#F2C8A8' }) +
  path('M-16 -78C-16 -100 16 -100 16 -78Z', { fill: DARK });

export const firDrawing = path('M0 -120L34 -60H18L46 -14H8V0H-8V-14H-46L-18 -60H-34Z', { fill: '#2E6A5E' });

function scarf(now: MovementProgress): string {
  const { flutter = 0, long = 0, seconds = 0 } = now;
  // hold says how far a point goes with the robot: at 1 it follows fully and does not flutter, at
  // 0 it stays where it lies and takes the whole flutter of 40.
  const worn = (spine: BrushPath, hold: (i: number) => number) =>
    spine.map(([x, y, wide], i): BrushPath[0] => {
      const [toX, toY] = moveWithStandingRobot([x, y], now);
      const part = hold(i);
      return [x + (toX - x) * part + flutter * (1 - part) * 40 * Math.sin(seconds * 4 - i), y + (toY - y) * part, wide];
    });
  // Along SCARF hold falls from 1 at the neck to 0.5 at the fourth point and 0 at the seventh;
  // without the max the eighth would go below 0 and move against the robot. The band round the
  // neck holds 1 throughout. The extra length is drawn first, beneath the end it continues.
  return (
    (long > 0 ? knitted(begun(MORE, long)) : '') +
    knitted(worn(SCARF, i => Math.max(0, 1 - i / 6))) +
    path(
      brushStrokePath(worn(parseBrushPath('296 450 60, 400 492 116, 500 506 124, 600 492 116, 704 450 60'), () => 1)),
      { fill: RED },
    )
  );
}

export const drawOldIronCover = (_ = 0, now: MovementProgress = {}) => {
  const { pick = 0, fall = 0, cheer = 0, knit = 0, seconds = 0 } = now;
  // Size and speed both come from i % 4, so larger flakes fall faster, from 70 to 130 units a
  // second, and wrap to the top at 1050.
  const flakes = Array.from({ length: 60 }, (_, i) =>
    circle((i * 754.9) % 1000, (((i * 598.3) % 1050) + seconds * (70 + (i % 4) * 20)) % 1050, 5 + (i % 4) * 2),
  );
  const [x, y] = raisedHandPosition(now);
  // During a pick the outer two move a fifth of the way towards the middle one at x 274, and the
  // feet level out at 1190. The first thus gains 11.6 right and 26 down on top of the hand's
  // offset.
  const knitters = (
    [
      ['#2E7A78', 216, 1164],
      ['#8A4A9A', 274, 1190],
      ['#E0A23A', 336, 1186],
    ] as const
  )
    .map(([coat, left, foot], i) =>
      transformAroundPoint(place(drawKnitter(coat), { x: left, y: foot, scale: 0.72 }), [left, foot], {
        x: x - (left - 274) * 0.2 * progressOfMovementStage(pick, 0.4, 0.9),
        y:
          y +
          (1190 - foot) * progressOfMovementStage(pick, 0.4, 0.9) -
          54 * cheer * Math.abs(Math.sin(seconds * 6 + i * 0.9)),
        turn: 5 * knit * Math.sin(seconds * 7 + i),
      }),
    )
    .join('');
  // Argument order is the stacking. With pick above zero the arm leaves the body's layer and comes
  // after the snow and houses, just before the knitters, who so appear in front of the hand. In a
  // fall the scarf is drawn before the near snow, and its own part gets an empty drawing so that
  // it does not appear twice. The empty parts at the end add no shape; values such as cat, bare
  // and grow take effect in drawRobotBody.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: SKY }),
    path(smooth(parsePathPoints('-60 900 .3, 180 820, 420 870, 700 800, 1060 880 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#F7C9A8',
    }),
    path(flakes.join(''), { fill: SNOW }),
    markMovablePart('robot hero giant machine iron man', drawRobotBody(now, pick === 0), {
      does: {
        near: 'walk com step approach march stomp run mov',
        pick: 'pick lift tak hold grab carr scoop rais',
        greet: 'wav greet hello salut catch stretch thumb',
        bend: 'bend bow lean crouch kneel duck stoop down',
        fall: 'fall fell collaps tumbl trip',
        leave: 'leav away',
        jump: 'jump hop leap fly',
        smile: 'smil grin laugh happ',
        dance: 'danc sway wobbl swing',
        off: 'sleep asleep dark die power rust',
        glow: 'glow light shin wak',
      },
      keeps: {
        nod: 'nod look turn shak tilt tip breath shiver trembl',
        shut: 'blink wink clos',
        talk: 'talk speak say sing eat',
      },
    }),
    markMovablePart('magpie bird crow', placeOnRobotHead(birdDrawing, now)),
    fall > 0 && scarf(now),
    path(smooth(parsePathPoints('-60 1080 .3, 200 1040, 480 1110, 760 1040, 1060 1090 .3, 1060 1700 0, -60 1700 0')), {
      fill: SNOW,
    }),
    markMovablePart(
      'tree fir pine',
      [
        [60, 1096, 0.66],
        [960, 1086, 0.7],
        [880, 1380, 1.5],
        [100, 1420, 1.7],
      ]
        .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
        .join(''),
    ),
    markMovablePart(
      'house village cottage hut',
      (
        [
          [120, 1100, 0.62, '#B8503A', '#2E3A4A'],
          [700, 1104, 0.56, '#E0A23A', '#5A3A2A'],
          [780, 1120, 0.7, '#3E7A8A', '#8A2E2A'],
          [880, 1132, 0.66, '#C86A7A', '#2E3A4A'],
        ] as const
      )
        .map(([x, y, scale, wall, roof]) => place(drawHouse(wall, roof), { x, y, scale }))
        .join(''),
    ),
    drawFallImpact(now),
    markMovablePart('scarf shawl', fall > 0 ? '' : scarf(now), {
      does: { long: 'longer grow long knit' },
      keeps: { flutter: 'wav blow flutter mov wind sway fly flap' },
    }),
    pick > 0 && drawRobotArm(now),
    markMovablePart('people knitter person child kid villager man woman', knitters, {
      does: { pick: 'climb', cheer: 'wav cheer danc jump hop clap celebrat play laugh' },
      keeps: { knit: 'knit mov work talk' },
    }),
    markMovablePart('eye', '', {
      does: { glow: 'glow light shin on', off: 'out off dark' },
      keeps: { shut: 'blink wink clos' },
    }),
    markMovablePart('flower plant flowerpot', '', { does: { grow: 'grow bloom blossom open' } }),
    markMovablePart('glasses glass spectacles', '', { does: { bare: 'tak fall fell remov off slip drop clean put' } }),
    markMovablePart('door hatch cat', '', { does: { cat: 'open com look peek jump appear meow' } }),
    markMovablePart('arm hand', '', { does: { pick: 'pick tak grab hold', greet: 'wav rais lift mov up' } }),
  );
};
