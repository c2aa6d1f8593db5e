/*
 * Paints a cover split at x 500 into a golden day half and a dark night half, with two crowned
 * toothbrushes standing in a shared glass of water. Sun and moon are drawn around one centre on
 * the seam and clipped to their halves, so at rest they form a single disc. Each call derives sky,
 * brush and water positions from the progress values in `now`, then layers them so that the
 * brushes show through the translucent glass.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  busy,
  drawFlungPieces,
  drawHearts,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, circle, polygon, sparkPath } from '../../lib/path';
import { gradientFillBetween, group, path, place, wrapInSvg } from '../../lib/svg';

const [GOLD, SUN, NIGHT, MOON, WHITE] = ['#FFC642', '#F2602E', '#1A2268', '#E6EAFF', '#FFFFFF'];
const [MIDDLE, HIGH, RADIUS] = [500, 440, 330];
const fill = (d: string, colour: string, opacity?: number) => path(d, { fill: colour, opacity });

/**
 * The brush hangs down from its origin, with the bristles on the right and partly covered by the
 * handle. They reach x 100, so brushes placed at 400 and 600, the second flipped, touch bristles
 * near the seam at 500.
 */
const brush = (body: string, lit: string, crown: string) =>
  fill('M-46 -8L-56 -70L-24 -40L0 -88L24 -40L56 -70L46 -8Z', crown) +
  [0, 1, 2, 3, 4].map(i => fill(box(20, 20 + i * 38, 80, 32, 9), i % 2 ? '#D8E6F6' : WHITE)).join('') +
  fill(
    'M-30 30Q-30 0 0 0T30 30V210C30 262 15 280 15 330C15 400 38 430 38 530V880Q38 920 0 920T-38 880V530C-38 430 -15 400 -15 330C-15 280 -30 262 -30 210Z',
    body,
  ) +
  path('M-12 36V200M-14 500V860', { fill: 'none', stroke: lit, strokeWidth: 13, strokeLinecap: 'round' });

const BRUSH = 'toothbrush brush both hero';
const LEFT_HALF = 'M0 0H500V1667H0Z';
const RIGHT_HALF = 'M500 0H1000V1667H500Z';
/**
 * Both brushes share these deeds, while leaving is kept per brush as outLeft and outRight so that
 * one can go without the other.
 */
const DEEDS = {
  kiss: 'kiss smooch love',
  lean: 'lean mak hug embrac cuddl rest snuggl touch bend closer hold',
  dance: 'danc sway jig waltz part',
  droop: 'sad cry droop lonely bow tired sleep',
  fight: 'fight fenc duel hit battl clash sword argu',
};
const LEAVES = 'jump hop leap climb escap out leav get step walk run';

export const drawSevenMinutesCover = (_ = 0, now: MovementProgress = {}) => {
  const { kiss = 0, lean = 0, dance = 0, fight = 0, setting = 0, rising = 0, spin = 0, splash = 0, seconds = 0 } = now;
  const [twinkle, beam_] = [now.twinkle ?? 0, now.shine ?? 0];
  const rays = Array.from({ length: 9 }, (_, i) => {
    // Nine rays fan over the left side at 20 degree steps, from 100 to 260 degrees. The half step
    // keeps the outer rays 10 degrees clear of the seam.
    const turn = Math.PI * (0.5 + (i + 0.5) / 9);
    // The sine is subtracted because y grows downwards on the canvas.
    const at = (angle: number, far: number): [number, number] => [
      MIDDLE + Math.cos(angle) * far,
      HIGH - Math.sin(angle) * far,
    ];
    // Tips lie 442 from the centre and stretch to 502 at most when beam_ is 1, while the bases
    // stay at 364.
    const far = RADIUS + 112 + 60 * beam_ * Math.abs(Math.sin(seconds * 4 + i));
    return polygon([at(turn - 0.08, RADIUS + 34), at(turn, far), at(turn + 0.08, RADIUS + 34)]);
  });
  // The water path below repeats this lower outline, and its surface corners at 329 and 671 sit on
  // the slanted walls at y 1000. A new glass shape needs a matching water shape.
  const glass = 'M318 850H682L650 1290Q648 1316 620 1316H380Q352 1316 350 1290Z';
  // A fully risen moon has shifted 262 right and narrowed to 0.64, so it spans about x 551 to 973.
  // That clears the seam, and the whole disc shows instead of half.
  const moon = transformAroundPoint(
    fill(circle(MIDDLE, HIGH, RADIUS), MOON) +
      fill(circle(700, 300, 44) + circle(752, 520, 30) + circle(660, 660, 34), '#C4CCF2'),
    [MIDDLE, HIGH],
    {
      x: 262 * rising,
      y: 620 * arc(rising * 0.999) * (1 - rising) - 120 * rising,
      wide: 1 - 0.36 * rising,
      turn: 360 * spin,
    },
  );
  // The sun is already up at rest, so a sunrise first takes it down by 0.25 and brings it back
  // between 0.3 and 1. Taking the larger value lets a setting sun and a sunrise overlap without
  // adding up.
  const down = Math.max(
    setting,
    progressOfMovementStage(now.sunrise ?? 0, 0, 0.25) * (1 - progressOfMovementStage(now.sunrise ?? 0, 0.3, 1)),
  );
  // At full depth the centre is at y 1700 and the top of the disc at 1370, hidden behind the
  // ground that starts at 1310.
  const [sinks, dusk] = [1260 * down, progressOfMovementStage(down, 0.3, 1)];
  const acting = [busy(dance), busy(fight)];
  const acted = (drawing: string, side: -1 | 1, out: number) => {
    const beat = Math.sin(seconds * 7);
    // Before 0.3 the value is negative, so the brush draws back before it tips in. The comparison
    // cuts that part off once 0.3 is reached.
    const smack = kiss ? progressOfMovementStage(kiss, 0.3, 0.6) - 1.6 * arc(kiss / 0.3) * (kiss < 0.3 ? 1 : 0) : 0;
    // Multiplying by side mirrors the tilt, so kissing and leaning bring the brushes together and
    // drooping parts them. The dance term has no side, so both sway the same way. The right brush
    // gets 2.2 back when leaning and tips less than the left.
    const turn =
      -side * (3.4 * smack + 4.6 * progressOfMovementStage(lean, 0.1, 0.8)) +
      (side < 0 ? 0 : 2.2 * lean) +
      acting[0]! * 7 * Math.sin(seconds * 4.6) +
      side * 11 * progressOfMovementStage(now.droop ?? 0, 0.2, 1) -
      side * acting[1]! * (10 * Math.abs(beat) - 5);
    const leap = progressOfMovementStage(out, 0.15, 0.9);
    // The pivot is near the foot of the brush, inside the glass.
    const base = [500 + side * 100, 1200] as const;
    const stood = transformAroundPoint(drawing, base, {
      turn,
      y: -acting[0]! * 60 * Math.abs(Math.sin(seconds * 9.2)),
    });
    // The jump wraps the already tilted brush, so both motions combine. A short dip before 0.2
    // comes ahead of the leap, which ends 270 further out and 150 lower, beside the glass.
    return transformAroundPoint(stood, base, {
      x: side * 270 * leap,
      y: 40 * arc(out * 5) * (out < 0.2 ? 1 : 0) - 500 * arc(leap) + 150 * leap,
      turn: side * 24 * arc(leap),
    });
  };
  // A brush jumping out stirs the water at full strength even when splash is 0, because the zero
  // is replaced by 1.
  const waves = splash || spilt(now) ? 24 * Math.sin(seconds * 9) * (splash || 1) : 0;
  const water = waves
    ? `M329 ${1000 + waves}Q415 ${960 - waves} 500 1000T671 ${1000 - waves}L650 1290Q648 1316 620 1316H380Q352 1316 350 1290Z`
    : 'M329 1000H671L650 1290Q648 1316 620 1316H380Q352 1316 350 1290Z';
  // The sizes pulse out of step, between 0.3 and 1.7 times their base at full twinkle.
  const stars = [
    [900, 150, 34],
    [880, 900, 26],
    [760, 80, 20],
  ].map(([x, y, size], i) => sparkPath(x!, y!, size! * (1 + 0.7 * twinkle * Math.sin(seconds * 5 + i * 2)), 0.14));
  // The ground is painted after the sun so that it can hide the setting disc. The fight spark
  // shows while the squared sine exceeds 0.8, which is when the brushes tip about 4 degrees or
  // more towards each other. The remainder on splash turns a finished value of 1 back into 0.
  return wrapInSvg(
    1000,
    1667,
    fill(LEFT_HALF, GOLD),
    dusk > 0 &&
      path(LEFT_HALF, { fill: gradientFillBetween(['#3A2A78', '#B8407A', '#FF8A4A'], 0, 0, 0, 1310), opacity: dusk }),
    fill(RIGHT_HALF, NIGHT),
    group(
      { clip: LEFT_HALF },
      transformAroundPoint(fill(rays.join('') + circle(MIDDLE, HIGH, RADIUS), SUN), [MIDDLE, HIGH], {
        x: -190 * arc(setting / 2),
        y: sinks,
        turn: 360 * spin,
      }),
      fill('M0 1310H500V1667H0Z', '#E88A2A'),
      dusk > 0 && path('M0 1310H500V1667H0Z', { fill: '#4A1E5A', opacity: 0.6 * dusk }),
    ),
    group({ clip: RIGHT_HALF }, moon, fill('M500 1310H1000V1667H500Z', '#0E1446')),
    fill(stars.join(''), WHITE),
    markMovablePart('sun sunset sunrise day', '', {
      does: {
        spin: 'spin rotat swap switch trad',
        meeting: 'kiss hug love meet embrac',
        setting: 'sunset set down sink go hid disappear fall',
        sunrise: 'sunrise rise com up',
        shine: 'shin glow smil burn',
      },
    }),
    markMovablePart('moon moonrise night', '', {
      does: {
        meeting: 'kiss hug love meet embrac',
        spin: 'spin rotat swap switch trad',
        rising: 'rise com up appear grow climb full mov fall shin glow',
      },
    }),
    markMovablePart('star', '', { does: { twinkle: 'twinkl shin glow glitter sparkl blink flicker' } }),
    markMovablePart(
      `${BRUSH} king blue left other`,
      acted(place(brush(NIGHT, '#4A5AC8', '#FFF3C4'), { x: 400, y: 300, turn: 0.5 }), -1, now.outLeft ?? 0),
      { does: { ...DEEDS, outLeft: LEAVES } },
    ),
    markMovablePart(
      `${BRUSH} queen yellow right one`,
      acted(place(brush(GOLD, '#FFF0B8', SUN), { x: 600, y: 300, turn: -0.5, flip: true }), 1, now.outRight ?? 0),
      { does: { ...DEEDS, outRight: LEAVES } },
    ),
    drawHearts(
      500,
      330,
      Math.max(progressOfMovementStage(kiss, 0.55, 1), progressOfMovementStage(now.meeting ?? 0, 0.3, 1)),
    ),
    acting[1]! > 0 &&
      Math.sin(seconds * 7) ** 2 > 0.8 &&
      fill(sparkPath(500, 400, 120, 0.2) + sparkPath(560, 330, 50, 0.2), WHITE),
    fill(glass, gradientFillBetween([WHITE, '#DCE8FF'], 0, 850, 0, 1316), 0.3),
    fill(water, '#8AD0F2', 0.38),
    drawFlungPieces([500, 980], splash % 1, { colours: ['#BFE8FF', '#8AD0F2'], far: 300, up: 300 }),
    path(glass, { fill: 'none', stroke: WHITE, strokeWidth: 12, strokeLinejoin: 'round', opacity: 0.9 }),
    markMovablePart('water glass cup', '', { does: { splash: 'splash spill wav mov bubbl overflow drip boil shak' } }),
  );
};

/**
 * Both limits are exclusive, so the water stirs after the dip and settles once a brush is fully
 * out. The function is declared below its user, which works because it is needed only when a cover
 * is drawn.
 */
const spilt = ({ outLeft = 0, outRight = 0 }: MovementProgress) =>
  [outLeft, outRight].some(out => out > 0.2 && out < 1);
