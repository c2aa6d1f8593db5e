/*
 * Draws a pea pod drifting through space above a planet, with five peas that sleep, wake, talk,
 * scream or fly out. The main function places the stars, planet and pod and gives the pod the
 * movement progress, from which each pea's expression and offset are worked out before a face is
 * drawn. Peas and pod are built in the pod's own level coordinates and then tilted and moved as
 * one. Every call computes the scene afresh from time and progress, so equal arguments place
 * everything alike.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  drawSnores,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { brushStrokePath, circle, parseBrushPath, parsePathPoints, smooth, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

export const [SPACE, POD, DEEP, EDGE, PEA, LIGHT, INK, WHITE] = [
  '#4A2F9A',
  '#3FA34A',
  '#14532E',
  '#8ADB5A',
  '#B4E04A',
  '#DDF58A',
  '#14331E',
  '#FFFDF4',
];

export const inkLineStyle = { fill: 'none', stroke: INK, strokeWidth: 7, strokeLinecap: 'round' };
/**
 * The face is painted last, over the body and its highlight, in coordinates centred on the pea.
 * Features have to stay within the radius of 88 to remain on it.
 */
export const drawPeaWithFace = (face: string) =>
  path(circle(0, 0, 88), { fill: PEA }) +
  path('M-62 -20C-56 -50 -34 -66 -10 -68C-30 -54 -46 -38 -62 -20Z', { fill: LIGHT }) +
  face;
/**
 * Built once, because a sleeping pea has nothing to animate. It has blushing cheeks that faceOf
 * does not draw, so they vanish when a pea switches to a live face.
 */
export const sleepingPeaDrawing = drawPeaWithFace(
  path('M-44 -4Q-28 12 -12 -4M12 -4Q28 12 44 -4M-10 32Q0 40 10 32', inkLineStyle) +
    path(`${circle(-50, 22, 12, 8)}${circle(50, 22, 12, 8)}`, { fill: '#F2A05A', opacity: 0.7 }),
);
interface Mien {
  /**
   * 0 is shut and 1 is wide open; below 0.15 the eye becomes a curved lid line.
   */
  open: number;
  /**
   * Negative looks to the face's left side and positive to its right; 0 is the resting look.
   */
  gaze?: number;
  mouth?: number;
  smile?: number;
}

function faceOf({ open, gaze = 0, mouth = 0, smile = 0 }: Mien): string {
  // At rest the pupil sits slightly right of and above the eye's centre. A full glance lowers it
  // to the centre's height, with x offset 16 for gaze 1 and -12 for gaze -1. Its height shrinks
  // with open, as the white does, so both close together.
  const pupil = (x: number) => circle(x + 8 + gaze * 14 - 6 * Math.abs(gaze), -16 + 8 * Math.abs(gaze), 12, 12 * open);
  // An open mouth wins over a smile, since one mouth shape is drawn. The smile curve starts from
  // the neutral line's own numbers, so it grows without a jump: at 1 its left corner has moved
  // from -12 40 to -26 34. The brows rise with the mouth.
  return drawPeaWithFace(
    (open < 0.15
      ? path('M-44 -4Q-28 12 -12 -4M12 -4Q28 12 44 -4', inkLineStyle)
      : path(`${circle(-28, -8, 25, 25 * open)}${circle(28, -8, 25, 25 * open)}`, { fill: WHITE }) +
        path(`${pupil(-28)}${pupil(28)}`, { fill: INK })) +
      (mouth > 0.05
        ? path(circle(2, 44, 12 + 12 * mouth, 4 + 26 * mouth), { fill: INK }) +
          path(circle(2, 52 + 14 * mouth, 10 * mouth, 8 * mouth), { fill: '#F2705A' })
        : path(
            smile > 0
              ? `M${-12 - 14 * smile} ${40 - 6 * smile}Q2 ${48 + 24 * smile} ${16 + 14 * smile} ${38 - 4 * smile}`
              : 'M-12 40Q2 48 16 38',
            inkLineStyle,
          )) +
      transformAroundPoint(path('M-46 -48Q-30 -56 -16 -50M16 -52Q32 -60 48 -50', inkLineStyle), [0, -50], {
        y: -12 * mouth,
      }),
  );
}

/**
 * Each row is x, y, scale and turn. The turns roughly cancel the pod's tilt of -62: the middle
 * pea's 66 leaves 4. The middle pea must stay last, because peas treats index 4 as the one awake
 * and it has to overlap its neighbours.
 */
const BEDS = [
  [-300, 0, 0.76, 78],
  [-154, 0, 0.92, 62],
  [154, 0, 0.92, 70],
  [296, 0, 0.72, 54],
  [0, -12, 1.1, 66],
] as const;

function peas(now: MovementProgress): string {
  const { wake = 0, scream = 0, left = 0, right = 0, look = 0, sigh = 0, doze = 0, smile = 0, blink = 0 } = now;
  const { talk = 0, hop = 0, out = 0, seconds = 0 } = now;
  // A look goes from 0 to -1, then across to 1, then back to 0, with pauses between, so the gaze
  // ends where it began.
  const around =
    progressOfMovementStage(look, 0.5, 0.72) * 2 -
    progressOfMovementStage(look, 0.05, 0.3) -
    progressOfMovementStage(look, 0.85, 1);
  return BEDS.map(([x, y, scale, turn], i) => {
    const isUp = i === 4;
    // The sleepers wake in turn, each 0.14 after the one before, the fourth finishing at 0.72 of
    // wake. A scream rouses them together within its first 0.15.
    const woken = Math.max(
      progressOfMovementStage(wake, i * 0.14, i * 0.14 + 0.3),
      scream > 0 ? progressOfMovementStage(scream, 0, 0.15) : 0,
    );
    // Without wake the phase shift is multiplied by 0, so the mouths talk in unison; once waking
    // has begun, each pea speaks in its own rhythm.
    const chat = Math.max(
      scream * (0.75 + 0.25 * Math.sin(seconds * 22 + i)),
      talk * Math.abs(Math.sin(seconds * 8 + i * (wake ? 1 : 0))),
    );
    const open = isUp ? (1 - doze) * (1 - blink) * (1 - 0.8 * arc(sigh)) : woken;
    // Talking or smiling needs the live face even for a pea that is not awake; it then has closed
    // lids and a moving mouth.
    const isSleeping = !isUp && woken === 0 && !talk && !smile;
    // In the gaze below, right overrides left: with both at 1 the left part cancels and the pea
    // looks right.
    const face = isSleeping
      ? sleepingPeaDrawing
      : faceOf({
          open,
          gaze: isUp ? around - left * (1 - right) + right : 0,
          mouth: isUp ? Math.max(chat, 0.4 * arc(progressOfMovementStage(sigh, 0.4, 1))) : chat,
          smile,
        });
    // Departures are staggered, and the last pea is done at 0.98, so all are out before the
    // movement ends. The offset lists below have one entry per row of BEDS and count in the tilted
    // pod's coordinates, not the page's.
    const fling = progressOfMovementStage(out, i * 0.08, 0.7 + i * 0.07);
    const puff = isUp ? arc(sigh) : 0;
    return transformAroundPoint(place(face, { x, y, scale, turn }), [x, y], {
      x: scream * 5 * Math.sin(seconds * 50 + i * 2) + fling * [-420, -330, 330, 460, 60][i]!,
      y: -22 * hop * Math.abs(Math.sin(seconds * 7 + i)) + fling * [420, -560, 520, -380, -700][i]!,
      turn: 5 * hop * Math.sin(seconds * 7 + i) + 260 * fling,
      wide:
        1 + 0.1 * puff - 0.12 * progressOfMovementStage(sigh, 0.5, 0.7) * (1 - progressOfMovementStage(sigh, 0.8, 1)),
    });
  }).join('');
}

/**
 * The pale front lip is normally painted over the peas, which seats them inside the pod. As soon
 * as out is above zero they are painted after it instead, so they can pass in front. Exactly one
 * of the two places draws them.
 */
const pod = (now: MovementProgress) =>
  group(
    {},
    path(brushStrokePath(parseBrushPath('-440 0 26, -520 -10 20, -580 -50 18, -600 -110 14')), { fill: POD }),
    path(
      'M-450 -10C-500 -70 -480 -110 -420 -120C-430 -80 -410 -50 -380 -40ZM-450 10C-510 50 -500 100 -440 120C-440 80 -410 50 -380 40Z',
      { fill: EDGE },
    ),
    path(
      smooth(
        parsePathPoints(
          '-460 0 .3, -320 -130, -100 -172, 120 -168, 330 -120, 490 0 .3, 330 120, 120 168, -100 172, -320 130',
        ),
      ),
      { fill: POD },
    ),
    path(
      smooth(
        parsePathPoints(
          '-420 0 .3, -300 -92, -100 -124, 120 -122, 310 -86, 450 0 .3, 310 86, 120 122, -100 124, -300 92',
        ),
      ),
      { fill: DEEP },
    ),
    now.out ? '' : peas(now),
    path(
      smooth(
        parsePathPoints(
          '-460 0 .3, -320 130, -100 172, 120 168, 330 120, 490 0 .3, 320 96, 120 122, -100 126, -310 98',
        ),
      ),
      { fill: EDGE },
    ),
    now.out ? peas(now) : '',
  );

/**
 * The star crosses from 1050 60 to -200 680, starting and ending beyond the page's sides; halfway
 * it is at 425 370. The tail's slope of 149 over 300 matches the track's 620 over 1250, so
 * changing the path means changing the tail.
 */
const shooting = (done: number) => {
  const [x, y] = [1050 - 1250 * done, 60 + 620 * done];
  return (
    path(`M${x} ${y}L${x + 300} ${y - 149}L${x + 12} ${y + 12}Z`, { fill: WHITE, opacity: 0.8 }) +
    path(sparkPath(x, y, 40), { fill: WHITE })
  );
};

export const drawQuietBetweenCover = (time = 0, now: MovementProgress = {}) => {
  const { shoot = 0, burst = 0, spin = 0, snore = 0, travel = 0, leave = 0, land = 0, twinkle = 0, seconds = 0 } = now;
  // Multiplying the index scatters the stars without random numbers, so they keep their places
  // from frame to frame. Star 1 lands at 754.9 740.7.
  const stars = Array.from({ length: 46 }, (_, i) => {
    const [x, y] = [(i * 754.9) % 1000, (i * 740.7) % 1300];
    // Adding 1000 before the remainder keeps the result from going negative, so stars leaving on
    // the left return on the right: x 100 at full travel becomes 800.
    const passed = (x + 1000 - 300 * travel) % 1000;
    const size = 1 + 0.7 * twinkle * Math.sin(seconds * 5 + i);
    return i % 6 ? circle(passed, y, (3 + (i % 3) * 2) * size) : sparkPath(passed, y, 22 * size);
  });
  const gone = progressOfMovementStage(leave, 0.15, 1);
  // A whole sine turn makes time 0 and time 1 meet, so the idle drift loops without a jerk.
  const adrift = Math.sin(time * Math.PI * 2) + travel * Math.sin(seconds * 1.6);
  // The burst hands over at 0.4: the swollen planet fades out just as the pieces start to fly.
  // Stripes past x 1100 are added once travel or spin can bring them into view, with a clip
  // holding them to the disc. Landing adds 62 to the pod's turn, which levels it, while leaving
  // shrinks it to 7 percent.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: SPACE }),
    markMovablePart('star sky', path(stars.join(''), { fill: WHITE }), {
      does: { shoot: 'shoot shot fall fell', twinkle: 'twinkl blink shin sparkl mov glitter' },
    }),
    shoot > 0 && shoot < 1 && shooting(shoot),
    markMovablePart(
      'planet world',
      transformAroundPoint(
        path(circle(760, 1800, 720), { fill: '#F08A7A' }) +
          path(
            `${travel + spin > 0 ? 'M1100 1360C1250 1320 1380 1350 1500 1340V1420C1380 1430 1250 1400 1100 1440ZM1100 1520C1250 1480 1380 1510 1500 1500V1540C1380 1550 1250 1520 1100 1560Z' : ''}M110 1500C360 1400 800 1440 1100 1360V1440C800 1520 400 1480 90 1580ZM60 1640C400 1560 800 1600 1100 1520V1560C800 1640 400 1620 50 1690Z`,
            { fill: '#D9606A', clip: travel + spin > 0 ? circle(760, 1800, 720) : undefined },
          ),
        [760, 1800],
        {
          x: -260 * travel,
          y: -120 * land,
          turn: -9 * travel - 34 * spin,
          wide: 1 + 0.06 * progressOfMovementStage(burst, 0, 0.4),
          opacity: 1 - progressOfMovementStage(burst, 0.4, 0.46),
        },
      ),
      { does: { burst: 'explod burst blow break', spin: 'turn spin rotat mov' } },
    ),
    drawFlungPieces([700, 1420], progressOfMovementStage(burst, 0.4, 1), {
      count: 40,
      colours: ['#F08A7A', '#D9606A', '#FFE79A'],
      size: 44,
      far: 760,
      up: 900,
    }),
    markMovablePart(
      'pod pea peapod ship hero bean spaceship rocket',
      transformAroundPoint(place(pod(now), { x: 500, y: 570, turn: -62, scale: 0.98 }), [500, 570], {
        x: 60 * travel * Math.sin(seconds * 1.3) + 380 * gone ** 1.4 + 60 * land,
        y: 30 * adrift + 60 * arc(progressOfMovementStage(leave, 0, 0.3)) - 440 * gone ** 1.2 + 470 * land,
        turn:
          720 * (now.whirl ?? 0) +
          9 * (now.hop ?? 0) * Math.sin(seconds * 7) +
          5 * adrift +
          26 * gone -
          8 * arc(leave) +
          62 * land,
        wide: (1 - 0.93 * gone) * (1 - 0.35 * land),
      }),
      {
        does: {
          scream: 'scream shout yell panic cry',
          wake: 'wak woke awak open alive',
          out: 'out jump roll escap pop burst spill explod',
          whirl: 'spin whirl rotat tumbl turn',
          left: 'left',
          right: 'right',
          look: 'look glanc stare watch',
          sigh: 'sigh breath',
          doze: 'fall clos',
          rest: 'asleep',
          smile: 'smil laugh happ grin giggl',
          land: 'land arriv crash reach',
          leave: 'away leav off disappear vanish zoom launch',
          travel: 'float drift fly fli pass sail travel go mov soar glid',
        },
        keeps: {
          blink: 'blink wink',
          snore: 'snor sleep dream',
          talk: 'talk speak sing say chat whisper',
          hop: 'hop danc wobbl bounc shak nod',
        },
      },
    ),
    drawSnores(640, 330, seconds, WHITE, progressOfMovementStage(snore, 0, 0.2)),
    markMovablePart('middle eye', '', {
      does: { wake: 'open wak', doze: 'clos asleep fall', left: 'left', right: 'right', look: 'look mov roll' },
      keeps: { blink: 'blink wink' },
    }),
  );
};
