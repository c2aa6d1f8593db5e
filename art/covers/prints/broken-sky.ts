/*
 * Composes the broken-sky cover as one 1000 by 1667 SVG, redrawn from a set of movement values.
 * Helpers turn those values into strings for the face, lightning, smoke, mist and birds, while the
 * ink pieces come ready drawn. Turnip, leaves, pavilion and pines all pass through one shared
 * island transform, so they bob, fall and spin as a single body. The hit value drives several
 * effects at once, and its stages are timed against each other across the helpers. Movement values
 * default to 0, which gives the resting picture without a face, bolt or smoke.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  progressOfMovementStage,
  transformAroundPoint,
  warpPaths,
} from '../../lib/movementEffects';
import { circle, parsePathPoints } from '../../lib/path';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';
import {
  drawCrackInSky,
  drawFlockOfBirds,
  drawInkWash,
  drawLeaves,
  drawPeak,
  GOLD,
  INK,
  PAPER,
  pineDrawings,
  root,
  SEAL,
  templeDrawing,
} from './broken-sky-ink';

/**
 * Returns nothing until some expression passes 0.02, then fades in, fully opaque once the
 * strongest reaches a third. Lightning brings the face out by itself, through the shock stage
 * between hit 0.34 and 0.4.
 */
function face({ wake = 0, smile = 0, talk = 0, hit = 0, blink = 0, seconds = 0 }: MovementProgress): string {
  const shock = progressOfMovementStage(hit, 0.34, 0.4);
  const seen = Math.max(wake, smile, talk > 0 ? 1 : 0, shock);
  if (seen < 0.02) return '';
  // A smile alone opens the eyes to 0.7, whereas waking, talking or shock set the opening
  // themselves. Blinking scales the result down, and the floor of 0.06 keeps a slit: a full blink
  // on a waking face leaves a vertical radius of 44 * 0.06, about 2.6.
  const open = Math.max(0.06, (wake || talk || shock ? Math.max(wake, shock, talk ? 1 : 0) : 0.7) * (1 - blink));
  const line = { fill: 'none', stroke: INK, strokeWidth: 10, strokeLinecap: 'round' };
  // Talking swings this between 0 and the talk value, so the mouth alternates between an open oval
  // and the curved line as it crosses 0.05. Shock holds it open at up to 0.9.
  const said = Math.max(shock * 0.9, talk * (0.5 + 0.5 * Math.sin(seconds * 12)));
  const eye = (x: number) =>
    path(circle(x, 610, 38 + 8 * shock, (44 + 12 * shock) * open), { fill: '#FBF4E6', stroke: INK, strokeWidth: 8 }) +
    path(circle(x + 5, 614, 15 - 6 * shock, (17 - 6 * shock) * open), { fill: INK });
  // With smile at 1 the corners rise from 710 to 698 and spread 16 outwards, while the control
  // point drops from 730 to 776, deepening the curve.
  const mouth =
    said > 0.05
      ? path(circle(470, 722, 30, 10 + 36 * said), { fill: INK })
      : path(
          `M${420 - 16 * smile} ${710 - 12 * smile}Q470 ${730 + 46 * smile} ${520 + 16 * smile} ${710 - 12 * smile}`,
          line,
        );
  return group({ opacity: Math.min(1, seen * 3) }, eye(404) + eye(536) + mouth);
}

function bolt({ hit = 0 }: MovementProgress): string {
  // Three windows give the flicker: 0.22 to 0.27, 0.3 to 0.35 and 0.36 to 0.52. Between them, at
  // 0.28 for instance, the index is -1 and nothing is drawn. The index also picks the path and
  // thickens its strokes, so the last strike is the heaviest.
  const flash = [0.22, 0.3, 0.36].findLastIndex(from => hit >= from && hit < from + (from > 0.35 ? 0.16 : 0.05));
  if (flash < 0) return '';
  // The three routes start at 700 240, a corner of the crack in the sky, so that point has to
  // match the crack drawing.
  const d = [
    'M700 240L610 300L660 330L560 420L600 440L520 500',
    'M700 240L640 320L700 350L590 400L620 440L470 500',
    'M700 240L600 290L670 340L540 390L610 430L470 520M600 290L500 270L440 330M670 340L760 420',
  ][flash]!;
  const look = { fill: 'none', strokeLinejoin: 'round', strokeLinecap: 'round' };
  return (
    path('M0 0H1000V1667H0Z', { fill: '#FFF8DC', opacity: 0.3 + 0.12 * flash }) +
    path(d, { ...look, stroke: INK, strokeWidth: 34 + 8 * flash }) +
    path(d, { ...look, stroke: GOLD, strokeWidth: 20 + 6 * flash }) +
    path(d, { ...look, stroke: '#FFFBE0', strokeWidth: 7 + 3 * flash })
  );
}

/**
 * Starts halfway through the hit and carries on for as long as hit stays at 0.5 or above.
 */
const smoke = ({ hit = 0, seconds = 0 }: MovementProgress) =>
  hit < 0.5
    ? ''
    : [0, 1, 2, 3, 4, 5]
        .map(i => {
          // A puff takes two seconds to rise, and the six are spaced a sixth of a cycle apart.
          // Opacity reaches 0 as the cycle ends, which hides the jump from the top back to the
          // start.
          const part = (seconds * 0.5 + i / 6) % 1;
          return path(circle(380 + i * 36 + 40 * Math.sin(part * 6 + i), 430 - 340 * part, 22 + 60 * part), {
            fill: INK,
            opacity: 0.4 * progressOfMovementStage(hit, 0.5, 0.6) * (1 - part),
          });
        })
        .join('');

/**
 * Returns a function, so several drawings can be given the identical motion about 470 700.
 * Squaring rise and raising fall to 2.2 make both start slowly; at 1 they move the island 1350 up
 * or 1300 down. The small lift before a fall is confined to its first quarter. Hop uses the
 * absolute sine for height, so it never pushes below the resting line, and the plain sine for the
 * sideways rock.
 */
function afloat(now: MovementProgress) {
  const { hit = 0, fall = 0, rise = 0, hop = 0, spin = 0, grow = 0, seconds = 0 } = now;
  // Shaking builds from hit 0.22, the moment of the first flash, to 0.26, holds until 0.5 and has
  // died away by 0.72.
  const shaken = progressOfMovementStage(hit, 0.22, 0.26) * (1 - progressOfMovementStage(hit, 0.5, 0.72));
  return (drawing: string) =>
    transformAroundPoint(drawing, [470, 700], {
      x: 13 * shaken * Math.sin(hit * 260) + 10 * hop * Math.sin(seconds * 5),
      y:
        7 * Math.sin(seconds * 2) +
        1300 * fall ** 2.2 -
        60 * arc(fall * 4) * (fall < 0.25 ? 1 : 0) -
        1350 * rise ** 2 -
        90 * hop * Math.abs(Math.sin(seconds * 5)),
      turn: 4 * shaken * Math.sin(hit * 210) + 30 * fall + 360 * spin + 5 * hop * Math.sin(seconds * 5),
      wide: 1 + 0.34 * grow,
    });
}

const mist = ({ drift = 0, seconds = 0 }: MovementProgress) => {
  // Both values reach full strength at a drift of 0.25. The two low banks take the shift with
  // opposite signs, so they part and close again, while three extra banks fade in and cross from
  // left to right. Their positions wrap within -450 to 1450, staggered by 620.
  const [far, more] = [drift ? 150 * Math.sin(seconds * 0.9) * Math.min(1, drift * 4) : 0, Math.min(1, drift * 4)];
  const bank = 'M-300 0C-200 -60 -60 -40 60 -70C180 -90 330 -40 420 0C330 50 120 40 -20 52C-160 60 -260 40 -300 0Z';
  return (
    drawInkWash(
      parsePathPoints('-60 900, 160 850, 330 890, 300 950, 120 960, -60 990').map(([x, y]) => [x + far, y]),
      PAPER,
      0.92,
      20,
    ) +
    drawInkWash(
      parsePathPoints('620 960, 800 900, 1060 930, 1060 1010, 800 1030').map(([x, y]) => [x - far, y]),
      PAPER,
      0.92,
      20,
    ) +
    (more
      ? [
          [240, 180, 1.1],
          [760, 250, 1.5],
          [1060, 130, 1.3],
        ]
          .map(([y, speed, scale], i) =>
            place(path(bank, { fill: PAPER, opacity: 0.85 * more, blur: 18 }), {
              x: ((i * 620 + seconds * speed!) % 1900) - 450,
              y,
              scale,
            }),
          )
          .join('')
      : '')
  );
};

const birds = ({ fly = 0, flap = 0, seconds = 0 }: MovementProgress) => {
  // A flight in progress forces full wingbeats; at 0 and 1 only the flap value counts.
  const beats = Math.max(flap, fly > 0 && fly < 1 ? 1 : 0);
  const beating = (drawing: string, i: number) => {
    // The index slows and offsets the beat, so the three cranes don't flap in step.
    const beat = beats * Math.sin(seconds * (9 - i) + i * 2);
    // Vertical shift grows with distance from the body: a wingtip at x 60 moves up to 26, a point
    // at 0 not at all. The wings also narrow by up to 12% at either extreme of the beat, which
    // makes them look tilted.
    return beats
      ? warpPaths(drawing, (x, y) => [x * (1 - 0.12 * Math.abs(beat)), y - (Math.abs(x) / 60) * 26 * beat])
      : drawing;
  };
  return transformAroundPoint(drawFlockOfBirds(beating), [160, 300], {
    x: 1050 * fly,
    y: -150 * arc(fly) + 60 * fly - 12 * beats * Math.sin(seconds * 3),
    wide: 1 + 0.5 * arc(fly),
  });
};

export const drawBrokenSkyCover = (_time = 0, now: MovementProgress = {}) => {
  const { hit = 0, sway = 0, split = 0, mend = 0, glow = 0, burst = 0, slip = 0, lit = 0, seconds = 0 } = now;
  const island = afloat(now);
  const frizzled = progressOfMovementStage(hit, 0.36, 0.42);
  // Leaves turn about their own base first and join the island's motion later. The strike bends
  // them by fixed angles of 16, -12 and 4, adds a fast tremble, and stretches them to 1.22 tall
  // and 0.6 wide.
  const grown = drawLeaves((drawing, at, i) =>
    transformAroundPoint(drawing, at, {
      turn:
        sway * 9 * Math.sin(seconds * 2.6 + i) +
        frizzled * [16, -12, 4][i]! +
        frizzled * 3 * Math.sin(seconds * 30 + i),
      tall: 1 + 0.22 * frizzled,
      wide: 1 - 0.4 * frizzled,
    }),
  );
  // Scaling is about 1010 210, the end just past the right edge, so mending draws the crack back
  // out of the picture. Width shrinks throughout the mend, but opacity doesn't drop until 0.7.
  const torn = transformAroundPoint(drawCrackInSky(), [1010, 210], {
    wide: (1 + 0.5 * split) * (1 - mend),
    tall: 1 + 1.3 * split,
    opacity: 1 - progressOfMovementStage(mend, 0.7, 1),
  });
  // Argument order is paint order: the hit's darkening covers sky and peaks but not the movable
  // parts, and the bolt's pale flash lies over nearly everything. At burst 0.3 the turnip, widened
  // by then to 1.3, is swapped for flying pieces whose progress restarts at 0; leaves, pavilion
  // and pines test the same 0.3 so that they vanish in the same frame. The pavilion slips inside
  // the island transform, so its slide adds to the island's own motion.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill([PAPER, '#EFE4CC', '#D8C6A2'], 480, 600, 1200) }),
    path('M0 0H1000V520H0Z', {
      fill: gradientFillBetween([stop(0, '#8FB0B8', 0.55), stop(1, '#8FB0B8', 0)], 0, 0, 0, 520),
    }),
    drawPeak(120, 760, 420, 330, 4),
    drawPeak(890, 800, 460, 400, 9),
    drawPeak(540, 1280, 700, 260, 2),
    drawPeak(160, 1430, 560, 240, 12),
    hit > 0 && path('M0 0H1000V1667H0Z', { fill: INK, opacity: 0.5 * arc(hit * 1.25) * (hit < 0.8 ? 1 : 0) }),
    markMovablePart(
      'crack lightning bolt thunder sky gold',
      (glow
        ? path('M1010 210L900 262L858 220L760 282L700 240L640 282', {
            fill: 'none',
            stroke: GOLD,
            strokeWidth: 60 * glow,
            blur: 18,
            opacity: 0.8,
          })
        : '') + torn,
      {
        does: {
          hit: 'hit strik struck flash zap electrocut lightning',
          mend: 'clos heal mend shut disappear',
          split: 'open split break wid grow tear spread crack',
          glow: 'glow shin light',
        },
      },
    ),
    markMovablePart('leaf leafage green plant', burst < 0.3 ? island(grown) : '', {
      keeps: { sway: 'sway wav mov blow rustl flutter danc flap shak wind' },
    }),
    markMovablePart(
      'turnip mountain root vegetable radish beet island face hero',
      burst < 0.3
        ? transformAroundPoint(island(root + face(now)), [470, 700], {
            wide: 1 + 0.3 * progressOfMovementStage(burst, 0, 0.3),
          })
        : drawFlungPieces([470, 640], (burst - 0.3) / 0.7, {
            count: 34,
            far: 560,
            up: 520,
            colours: ['#FBF4E6', '#A8256E', '#3E8A4E'],
            size: 30,
          }),
      {
        does: {
          burst: 'explod burst pop blow',
          hit: 'struck hit zap',
          fall: 'fall drop sink crash',
          rise: 'ris fly flies lift away leav',
          spin: 'spin turn rotat roll',
          grow: 'grow bigger',
          smile: 'smil grin laugh',
          wake: 'wak open eye look star',
        },
        keeps: {
          blink: 'blink wink',
          hop: 'jump hop bounc danc shak wobbl mov float',
          talk: 'talk speak say sing shout',
        },
      },
    ),
    burst < 0.3 &&
      markMovablePart(
        'pavilion temple pagoda house building hut roof',
        island(
          transformAroundPoint(
            templeDrawing + (lit ? path(circle(632, 460, 30, 20), { fill: GOLD, blur: 8, opacity: lit }) : ''),
            [632, 482],
            { x: 190 * slip, y: 900 * slip ** 2, turn: 120 * slip },
          ),
        ),
        { does: { slip: 'fall slid topple slip', lit: 'light lit glow' } },
      ),
    burst < 0.3 &&
      markMovablePart(
        'tree pine',
        island(
          pineDrawings
            .map((one, i) =>
              transformAroundPoint(one, i ? [332, 474] : [262, 512], {
                turn: (now.bend ?? 0) * 10 * Math.sin(seconds * 3 + i),
              }),
            )
            .join(''),
        ),
        {
          keeps: { bend: 'sway wav mov blow rustl bend danc shak' },
        },
      ),
    markMovablePart('mist fog cloud haze', mist(now), {
      does: { drift: 'drift float mov roll pass com go flow blow' },
    }),
    markMovablePart('crane bird raven crow', birds(now), {
      does: { fly: 'fly flies pass glid soar leav away mov go' },
      keeps: { flap: 'flap beat circl' },
    }),
    smoke(now),
    bolt(now),
    path('M828 1470H908V1560H828Z', { fill: SEAL }),
    path('M846 1488H890M868 1488V1542M846 1516H890M846 1542H890', { fill: 'none', stroke: PAPER, strokeWidth: 8 }),
  );
};
