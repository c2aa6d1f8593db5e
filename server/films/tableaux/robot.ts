/*
 * Builds the SVG markup of a giant robot from a small set of pose values, together with the
 * geometry of its arm and a sleeker machine for contrast. robot() fills in what a Rig leaves out
 * and joins legs, head, trunk and arms in an order that makes the right parts overlap. handOf()
 * tells where a given bend puts the hand, and armTo() finds the bend for a wanted point; both
 * share the lengths and the shoulder with the drawn arm, so these must change together.
 * Coordinates are the robot's own, with y growing downwards and the feet at 0, so a caller that
 * scales or moves it has to convert.
 */
import { box, circle, points, smooth } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { disc, fill, line, rect, shine, times } from './kit';

/** An old war machine, some 1000 high, on its feet at 0, 0: it looks at us. */

export interface Rig {
  /** How bright its left eye and its right one are. */
  eyes?: readonly [number, number];
  /** Where it looks, from -1 to 1 across and down. */
  gaze?: readonly [number, number];
  /** How its head hangs, from 0 to 1, and tips, in degrees. */
  nod?: number;
  tip?: number;
  /** Its arm: from the shoulder and from the elbow, in degrees from hanging down, outwards. */
  arm?: readonly [number, number];
  /** The hand lies open, palm up. */
  isOpen?: boolean;
  /** It has both of its arms. */
  isWhole?: boolean;
  /**
   * The second arm, with angles as for arm. It is drawn mirrored, with a closed hand, and only if
   * isWhole is set.
   */
  other?: readonly [number, number];
  /** Which foot is up, from -1 to 1. */
  step?: number;
  /** We see its back. */
  isTurned?: boolean;
  /**
   * Rust patches on trunk, head, arms and legs; on unless switched off.
   */
  isRusty?: boolean;
  /**
   * The colour of the eye lamps and of their glow.
   */
  lamps?: string;
  /**
   * On by default, but ignored when isWhole is set, because the pot stands on the stump of the
   * missing arm.
   */
  hasFlowers?: boolean;
}

/**
 * The lighter tone is laid along the left side of trunk, head and limbs, so the light seems to
 * come from the left.
 */
const [STEEL, LIGHT, SHADE, DARK, RUST, DEEP] = ['#5E7182', '#8397A6', '#43535F', '#222C36', '#B4582E', '#8A3F22'];
/**
 * Used both as the filled outline and as the clip for shading and rust, so those can be drawn
 * roughly and still end at the edge. TRUNK works the same way.
 */
const HEAD = 'M-190 -700V-850C-190 -960 -110 -1004 0 -1004C110 -1004 190 -960 190 -850V-700Z';
const TRUNK = smooth(points('-232 -690 .3, 232 -690 .3, 268 -540, 214 -296 .3, -214 -296 .3, -268 -540'));
/**
 * The pivot of the arm on the right of the picture. The other arm is this one flipped, so it has
 * no point of its own.
 */
export const SHOULDER = [262, -610] as const;
/**
 * Shoulder to elbow, and elbow to wrist. The middle of the hand lies 40 beyond the wrist, which is
 * why handOf() and armTo() add 40.
 */
const [UPPER, LOWER] = [190, 200];

const rivets = (...at: (readonly [number, number])[]) => fill(at.map(([x, y]) => circle(x, y, 6)).join(''), DARK);
const rad = (degrees: number) => (degrees * Math.PI) / 180;

/** Where the middle of its hand is. */
export function handOf([shoulder, elbow]: readonly [number, number]) {
  // The elbow's angle counts from the upper arm, so the forearm's direction is the sum of both.
  // Zero means hanging down, hence sine for x and cosine for y. With [0, 0] the hand is at (262,
  // -180); with [90, 0] the arm is level and the hand at (692, -610).
  const [a, b] = [rad(shoulder), rad(shoulder + elbow)];
  return {
    x: SHOULDER[0] + UPPER * Math.sin(a) + (LOWER + 40) * Math.sin(b),
    y: SHOULDER[1] + UPPER * Math.cos(a) + (LOWER + 40) * Math.cos(b),
  };
}

/** How its arm has to be bent for its hand to be there, or as near as it gets. */
export function armTo(x: number, y: number): readonly [number, number] {
  // The upper arm, the forearm with the hand, and the line from shoulder to target form a triangle
  // with two known sides, 190 and 240, so the law of cosines gives its angles. A target 300
  // straight below the shoulder comes out as about [53, -92].
  const [dx, dy, lower] = [x - SHOULDER[0], y - SHOULDER[1], LOWER + 40];
  // Kept between 52 and 428, just inside what two such lengths can span, so the triangle always
  // exists. For a target out of reach the arm points towards it and stops short. A target right on
  // the shoulder counts as straight down.
  const far = Math.min(UPPER + lower - 2, Math.max(lower - UPPER + 2, Math.hypot(dx, dy)));
  // Rounding could push the cosine slightly past 1 or -1, where acos gives NaN and the whole arm
  // would be lost.
  const degrees = (cosine: number) => (Math.acos(Math.min(1, Math.max(-1, cosine))) * 180) / Math.PI;
  const raised = degrees((UPPER ** 2 + far ** 2 - lower ** 2) / (2 * UPPER * far));
  const elbow = 180 - degrees((UPPER ** 2 + lower ** 2 - far ** 2) / (2 * UPPER * lower));
  // Of the two possible bends this takes the one with the elbow outwards: the upper arm swings
  // past the target by raised, and the negative elbow brings the forearm back.
  return [(Math.atan2(dx, dy) * 180) / Math.PI + raised, -elbow];
}

function arm([shoulder, elbow]: readonly [number, number], isOpen: boolean, isRusty: boolean) {
  // An open hand is turned back by the sum of both angles, which cancels the turns of the arm
  // around it, so the palm stays level however the arm is bent. The fist isn't corrected and
  // follows the forearm.
  const hand = isOpen
    ? // Flat, with the fingers up at its edge: whoever stands in it doesn't fall.
      place(
        fill('M-104 0Q-112 34 -60 46H70Q116 34 108 -6L96 -40L78 -36L80 0Z', DARK) +
          fill('M-104 0H80L84 12H-104Z', SHADE) +
          times(3, i => rect(-112 + i * 2, -30 + i * 12, 26, 34, DARK, 12)),
        { turn: shoulder + elbow },
      )
    : rect(-52, -34, 104, 90, DARK, 26) +
      times(3, i => line(`M${-32 + i * 32} 46V${92 - Math.abs(i - 1) * 8}`, DARK, 28)) +
      line('M46 -4L66 44', DARK, 24);
  // The forearm is nested at the end of the upper arm and so moves with it. The angles are negated
  // because a positive SVG turn would swing a hanging arm to the left, and outwards is to the
  // right here.
  return place(
    rect(-44, -10, 88, UPPER + 20, STEEL, 30) +
      rect(-44, -10, 34, UPPER + 20, LIGHT, 18) +
      (isRusty ? fill('M-10 60Q40 40 44 110Q20 150 -6 120Z', RUST) : '') +
      place(
        rect(-50, -14, 100, LOWER + 20, STEEL, 26) +
          rect(-50, -14, 38, LOWER + 20, LIGHT, 18) +
          rect(-54, 120, 108, 26, SHADE, 8) +
          (isRusty ? fill('M50 20Q0 30 10 70Q30 100 50 90Z', RUST) : '') +
          place(hand, { y: LOWER + 40 }) +
          disc(0, 0, 46, SHADE) +
          disc(0, 0, 22, DARK),
        { y: UPPER, turn: -elbow },
      ) +
      disc(0, 0, 78, LIGHT) +
      disc(12, 10, 66, STEEL) +
      rivets([-30, -40], [30, -44], [-46, 10], [48, 4]),
    { x: SHOULDER[0], y: SHOULDER[1], turn: -shoulder },
  );
}

/**
 * up goes from 0 to 1 and lifts the whole leg by up to 74; the knee doesn't bend.
 */
const leg = (x: number, up: number, isRusty: boolean) =>
  place(
    rect(-58, -330, 116, 250, SHADE, 20) +
      rect(-58, -330, 44, 250, STEEL, 16) +
      rect(-70, -214, 140, 74, STEEL, 26) +
      rect(-70, -214, 50, 74, LIGHT, 22) +
      (isRusty ? fill('M-40 -150Q20 -170 58 -120L50 -84H-30Z', RUST) : '') +
      fill('M-96 0Q-104 -84 -54 -92H54Q104 -84 96 0Z', DARK) +
      fill('M-96 0L-92 -26H92L96 0Z', '#171E26'),
    { x, y: -up * 74 },
  );

/**
 * A pot with four blooms, built once at load. Blooms and stems use the same i % 2 for their
 * height, so they meet. The pairs mix numbers and strings, hence Number() and String() for the
 * type checker.
 */
const flowers = place(
  fill('M-78 0H78L62 74H-62Z', RUST) +
    [-52, -18, 20, 54].map((x, i) => line(`M${x * 0.7} 8Q${x} -20 ${x} ${i % 2 ? -62 : -40}`, '#3E8A4E', 8)).join('') +
    [
      [-52, '#E2503A'],
      [-18, '#FFD25A'],
      [20, '#FFF4E0'],
      [54, '#E2503A'],
    ]
      .map(
        ([x, tone], i) =>
          disc(Number(x), i % 2 ? -66 : -44, 20, String(tone)) + disc(Number(x), i % 2 ? -66 : -44, 8, DEEP),
      )
      .join(''),
  { x: -262, y: -640 },
);

/**
 * Some of these reach past the body on purpose of a ragged edge; they have to be drawn inside the
 * TRUNK clip.
 */
const patches = fill(
  smooth(points('150 -430, 250 -470, 262 -330, 120 -300, 96 -350')) +
    smooth(points('-262 -640, -190 -620, -170 -540, -220 -480, -270 -540')) +
    smooth(points('-40 -330, 40 -350, 70 -296, -70 -296')),
  RUST,
);

/** What stands behind it: the arms belong before the trunk, the head between. */
export function robot({
  eyes = [1, 1],
  gaze = [0, 0],
  nod = 0,
  tip = 0,
  arm: bent = [6, -4],
  isOpen = false,
  isWhole = false,
  other = [6, -4],
  step = 0,
  isTurned = false,
  isRusty = true,
  lamps = '#7FF0FF',
  hasFlowers = true,
}: Rig = {}) {
  // From behind there is a slatted plate and no eyes, so eyes, gaze and lamps have no effect when
  // isTurned is set.
  const face = isTurned
    ? rect(-120, -900, 240, 150, SHADE, 20) + times(5, i => rect(-100, -884 + i * 26, 200, 10, DARK, 5))
    : [-82, 82]
        .map((x, i) => {
          // A full gaze moves the lamp 12 across and 12 down, about 17 in all; with its radius of
          // 44 it still lies within the dark ring of 66.
          const [lit, px, py] = [eyes[i]!, x + gaze[0] * 12, -830 + gaze[1] * 12];
          return (
            disc(x, -830, 66, DARK) +
            disc(x, -830, 50, '#14202A') +
            disc(px, py, 44, lamps, 44, { opacity: Math.min(1, lit) }) +
            disc(px - 12, py - 12, 14, '#FFFFFF', 14, { opacity: Math.min(1, lit) }) +
            shine(x, -830, 190, lamps, 0.75 * lit)
          );
        })
        .join('') +
      line('M-56 -736Q0 -722 56 -736', DARK, 10) +
      times(4, i => line(`M${-36 + i * 24} -744v18`, DARK, 6));
  // The inner shift brings the neck to the origin and the outer one takes it back, so that tip
  // turns the head about the neck and not about the feet. A nod of 0.5 lowers it by 48.
  const head = place(
    place(
      rect(-70, -720, 140, 60, DARK) +
        fill(HEAD, STEEL) +
        group(
          { clip: HEAD },
          fill('M-200 -1010H-40C-110 -930 -110 -780 -60 -690H-200Z', LIGHT),
          isRusty && fill(smooth(points('90 -1000, 190 -980, 190 -880, 130 -900')), RUST),
          isRusty && fill(smooth(points('-190 -760, -140 -750, -120 -700, -190 -690')), RUST),
          fill(box(-200, -926, 400, 9), DARK),
        ) +
        rect(-222, -870, 40, 96, DARK, 14) +
        rect(182, -870, 40, 96, DARK, 14) +
        rivets([-130, -950], [-70, -962], [0, -966], [70, -962], [130, -950], [-160, -724], [160, -724]) +
        face,
      { y: 700 },
    ),
    { y: -700 + 96 * nod, turn: tip },
  );
  const trunk =
    fill(TRUNK, STEEL) +
    group(
      { clip: TRUNK },
      fill('M-280 -700H-110C-150 -560 -140 -420 -70 -280H-280Z', LIGHT),
      isRusty && patches,
      fill(box(-300, -352, 600, 9), DARK),
    ) +
    (isTurned
      ? rect(-110, -640, 220, 240, SHADE, 24) + disc(0, -520, 62, DARK) + disc(0, -520, 34, SHADE)
      : fill('M-60 -360V-480a60 60 0 0 1 120 0V-360Z', DARK) +
        fill('M-46 -360V-480a46 46 0 0 1 92 0V-360Z', SHADE) +
        disc(26, -430, 8, '#E8C45A')) +
    rivets([-196, -660], [-140, -668], [140, -668], [196, -660], [-180, -324], [180, -324]);
  const stump =
    disc(-258, -610, 66, SHADE) +
    disc(-266, -604, 40, DARK) +
    line('M-270 -590Q-300 -560 -290 -520M-256 -590Q-262 -550 -248 -530', '#2A3440', 9);
  // Up to a nod of 0.3 the trunk is painted over the neck; beyond that the head comes later and
  // hangs in front of the chest. The near arm goes last, over everything. A positive step lifts
  // the left foot and a negative one the right, never both.
  return (
    leg(-112, Math.max(0, step), isRusty) +
    leg(112, Math.max(0, -step), isRusty) +
    rect(-180, -330, 360, 60, DARK, 20) +
    (nod > 0.3 ? '' : head) +
    (isWhole ? place(arm(other, false, isRusty), { flip: true }) : stump) +
    trunk +
    (nod > 0.3 ? head : '') +
    (hasFlowers && !isWhole ? flowers : '') +
    arm(bent, isOpen, isRusty)
  );
}

/** Its successors: white and sleek, with one dark eye. */
export const newer = (lit = 0) =>
  rect(-70, -250, 56, 250, '#8E98A8', 24) +
  rect(14, -250, 56, 250, '#76808F', 24) +
  fill(smooth(points('-150 -600 .5, 150 -600 .5, 110 -240 .4, -110 -240 .4')), '#C4CCD6') +
  fill('M-150 -600Q-60 -620 -20 -600Q-70 -420 -60 -240H-110Z', '#E2E8EE') +
  rect(-196, -590, 56, 330, '#A8B2C0', 28) +
  rect(140, -590, 56, 330, '#8A94A4', 28) +
  fill(smooth(points('0 -800, 96 -740, 90 -640 .6, -90 -640 .6, -96 -740')), '#D4DBE3') +
  rect(-66, -734, 132, 40, '#161B24', 20) +
  disc(0, -714, 12, '#FF5A4A', 12, { opacity: 0.16 + lit });
