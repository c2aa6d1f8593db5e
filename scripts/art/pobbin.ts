/*
 * Draws a small long-eared creature that can turn on its axis, either as a still SVG or as Lottie
 * parts with one pose per frame. A stance goes through `assemble`, which treats face, ears and
 * tail as points around a rounded body and turns them into flat positions, scales and opacities.
 * Its list runs from front to back, so the SVG output reverses it, because SVG paints back to
 * front. Both outputs share the same shapes, each defined around its own origin.
 */
import type { LottieFillStyle, LottiePart, LottiePose, LottieShape } from '../../art/lib/lottie';
import { circle, parsePathPoints, smooth } from '../../art/lib/path';
import { gradientFillBetween, group, path, radialGradientFill, stop } from '../../art/lib/svg';

export type PobbinPose = {
  /** Viewing direction in degrees: 0 to the viewer, 90 to the viewer's right, 180 away. */
  facing: number;
  /**
   * Lifts the body by this many units; the feet follow by 0.55 of it. The shadow's opacity is 1 -
   * hop / 40, so values should not exceed 40.
   */
  hop?: number;
  /**
   * Share of height lost: 0.1 gives a body 0.9 high and 1.06 wide.
   */
  squash?: number;
  /**
   * In degrees; positive tips the body to the viewer's right, while feet and shadow stay put.
   */
  lean?: number;
  /**
   * The creature's own left foot first, then its right; a given list needs both entries.
   */
  feet?: [forward: number, up: number][];
  ears?: number;
  blink?: number;
  grim?: boolean;
};

const flat = (from: [number, number], to: [number, number], ...colours: string[]): LottieFillStyle => ({
  stops: colours.map(colour => [colour]),
  from,
  to,
});
const ball = (at: [number, number], reach: number, ...stops: [string, number?][]): LottieFillStyle => ({
  stops,
  from: at,
  to: [at[0] + reach, at[1]],
  round: true,
});

const body = smooth(parsePathPoints('0 -36, 22 -31, 35 -12, 37 10, 28 28, 0 34, -28 28, -37 10, -35 -12, -22 -31'));
const ear = smooth(parsePathPoints('-5 4, -13 -16, -12 -38, 0 -52 .5, 12 -38, 13 -16, 5 4'));
const earInside = smooth(parsePathPoints('-2 -4, -7 -18, -6 -34, 0 -43 .5, 6 -34, 7 -18, 2 -4'));

/**
 * The ears have their base near y = 0, so turning them swings them from the root. `satisfies`
 * checks the shapes yet keeps the keys literal, so that `Look` accepts just these names.
 */
const looks = {
  body: [{ d: body, paint: ball([-11, -16], 62, ['#EADCFF'], ['#C6A3FB'], ['#9560EE'], ['#6A35CF']) }],
  belly: [{ d: circle(0, 0, 24), paint: ball([0, 0], 24, ['#FFF4FB', 0.8], ['#FFEFF8', 0.35], ['#FFE3F2', 0]) }],
  leftEar: [
    { d: ear, paint: flat([0, -52], [0, 6], '#F0E4FF', '#C9A8FB', '#9A66EF') },
    { d: earInside, paint: flat([0, -44], [0, 0], '#B98DF5', '#8A51E6') },
  ],
  rightEar: [
    { d: ear, paint: flat([0, -52], [0, 6], '#FFD9DE', '#FF9FB2', '#C65BD6') },
    { d: earInside, paint: flat([0, -44], [0, 0], '#F9799F', '#B94BD0') },
  ],
  glow: [{ d: circle(0, 0, 17), paint: ball([0, 0], 17, ['#FFE9C9', 0.9], ['#FF9FD0', 0.35], ['#FF9FD0', 0]) }],
  star: [
    {
      d: smooth(parsePathPoints('0 -10 0, 2 -2 .3, 8 0 0, 2 2 .3, 0 10 0, -2 2 .3, -8 0 0, -2 -2 .3')),
      paint: '#FFFFFF',
    },
  ],
  eye: [
    { d: circle(0, 0, 6.6, 8.4), paint: flat([0, -8], [0, 9], '#1B0F3F', '#3A1F86', '#7A3FD8') },
    { d: circle(-2, -3.4, 2.5, 2.9), paint: '#FFFFFF' },
    { d: circle(2, 3.6, 1.3), paint: '#E9CFFF' },
  ],
  cheek: [{ d: circle(0, 0, 6.2, 4), paint: ball([0, 0], 6.2, ['#FF6F9F', 0.85], ['#FF6F9F', 0]) }],
  mouth: [
    {
      d: smooth(parsePathPoints('-4.4 -1.2 0, 0 .2, 4.4 -1.2 0, 2.6 3.4, 0 4.6, -2.6 3.4')),
      paint: flat([0, -1], [0, 5], '#7A1E5B', '#F0658F'),
    },
  ],
  grin: [
    { d: smooth(parsePathPoints('-7 -1 .2, 0 .5, 7 -3 .2, 5 4, -4 4.5')), paint: '#FFFFFF' },
    { d: smooth(parsePathPoints('-7 -1 .2, 0 .5, 7 -3 .2, 5 4, -4 4.5')), paint: '#4A1E6E', line: 1.2 },
  ],
  leftBrow: [{ d: smooth(parsePathPoints('-8 4.5 .3, 8 -3 .3, 9 -.5 .3, -6 8 .3')), paint: '#2E1566' }],
  rightBrow: [{ d: smooth(parsePathPoints('8 4.5 .3, -8 -3 .3, -9 -.5 .3, 6 8 .3')), paint: '#2E1566' }],
  foot: [
    {
      d: smooth(parsePathPoints('-8 4 .5, -9 -2, -2 -6, 7 -4, 11 2, 9 5 .5')),
      paint: flat([0, -6], [0, 5], '#A873F3', '#5B2BB8'),
    },
  ],
  tail: [{ d: circle(0, 0, 9), paint: ball([-2, -3], 12, ['#FFFFFF'], ['#E3CFFF'], ['#B48BF3']) }],
  ground: [{ d: circle(0, 0, 34, 5), paint: ball([0, 0], 34, ['#0A0520', 0.5], ['#0A0520', 0]) }],
} satisfies { [name: string]: LottieShape[] };

type Look = keyof typeof looks;
type Placed = { name: string; look: Look; pose: LottiePose };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The ground is at y = 40, the centre of the body at y = 0. */
function assemble({
  facing,
  hop = 0,
  squash = 0,
  lean = 0,
  feet = [
    [0, 0],
    [0, 0],
  ],
  ears = 0,
  blink = 0,
  grim = false,
}: PobbinPose): Placed[] {
  const wide = 1 + squash * 0.6;
  const high = 1 - squash;
  const base = 33 - hop;
  // Sine gives the sideways shift and cosine gives `near`, from 1 towards the viewer to -1 behind.
  // With `facing` at 90, a point at angle 0 lies fully to the right and its `near` is 0.
  const placeOnSphere = (angle: number, radius: number, y: number, pose: LottiePose = {}) => {
    const at = radians(facing + angle);
    const [x, up] = [Math.sin(at) * radius * wide, y * high];
    const tilt = radians(lean);
    return {
      near: Math.cos(at),
      pose: {
        ...pose,
        x: x * Math.cos(tilt) - up * Math.sin(tilt),
        y: base + (up - 33) * 1 + x * Math.sin(tilt),
        turn: (pose.turn ?? 0) + lean,
      },
    };
  };
  const face = (name: string, look: Look, angle: number, y: number, size = 1, tall = 1, out = 35): Placed => {
    // The body narrows away from its middle, so the radius shrinks with height: the belly at y =
    // 16 gets 18 × √0.7975, about 16. The floor of 0.2 keeps a negative number out of the root.
    const { near, pose } = placeOnSphere(angle, out * Math.sqrt(Math.max(0.2, 1 - ((y + 2) / 40) ** 2)), y);
    // Features fade over roughly the last 15 degrees before the side and stay hidden behind the
    // body. The floor of 0.05 in the scale is still needed there, as a negative `near` to the
    // power 0.6 would be NaN.
    const seen = Math.min(1, Math.max(0, near * 4));
    return {
      name,
      look,
      pose: { ...pose, scaleX: size * Math.max(0.05, near) ** 0.6, scaleY: size * tall, opacity: seen },
    };
  };
  // Pieces are named from the creature's side but ear looks from the viewer's, so the right ear
  // takes `leftEar`.
  const earAt = (name: string, look: Look, angle: number, side: number): Placed => {
    const { near, pose } = placeOnSphere(angle, 15, -30);
    // Ears splay by up to 21 degrees and sway unevenly: facing the viewer with `ears` at 10, the
    // right one turns to -21 - 10 - 2 = -33 and the left to 21 - 10 + 2 = 13.
    const spread = Math.sin(radians(facing + angle));
    return {
      name,
      look,
      pose: {
        ...pose,
        turn: spread * 21 + lean - ears + side * ears * 0.2,
        scaleX: 0.82 + 0.18 * Math.abs(Math.cos(radians(facing))),
        scaleY: 1 + near * 0.04,
      },
    };
  };
  const footAt = (name: string, angle: number, [forward, up]: [number, number]): Placed => {
    // Zero from the front, so forward steps show as the creature turns sideways. Beyond about 15
    // degrees its sign also mirrors the foot to point that way.
    const ahead = Math.sin(radians(facing));
    const x = Math.sin(radians(facing + angle)) * 14 + ahead * forward;
    return {
      name,
      look: 'foot',
      pose: {
        x,
        y: 36 - up - hop * 0.55,
        turn: up * 1.6 * ahead,
        scaleX: (Math.abs(ahead) > 0.25 ? Math.sign(ahead) : 1) * (0.86 + 0.14 * Math.abs(ahead)),
      },
    };
  };
  // Turned to the viewer's left, the creature has its left foot nearer, so that foot goes before
  // the body in the list and the right one after it; otherwise they swap.
  const leftFirst = Math.sin(radians(facing)) < 0;
  const star = placeOnSphere(0, 0, -62 + ears * 0.15);
  const tail = placeOnSphere(180, 37, 17);
  const { pose: trunk } = placeOnSphere(0, 0, 0);
  const tailPiece: Placed = { name: 'tail', look: 'tail', pose: tail.pose };
  const bodyPiece: Placed = { name: 'body', look: 'body', pose: { ...trunk, scaleX: wide, scaleY: high } };
  // This second tail lies in front of the body. It stays in the list and merely turns transparent,
  // which keeps the list's length the same as the creature turns.
  const nearTail: Placed = {
    ...tailPiece,
    name: 'tail before',
    pose: { ...tail.pose, opacity: tail.near > 0.2 ? 1 : 0 },
  };
  const feetPieces = [footAt('right foot', -62, feet[1]!), footAt('left foot', 62, feet[0]!)];
  return [
    { name: 'star', look: 'star', pose: star.pose },
    { name: 'glow', look: 'glow', pose: star.pose },
    nearTail,
    ...(grim ? [face('right brow', 'rightBrow', -25, -15), face('left brow', 'leftBrow', 25, -15)] : []),
    face('mouth', grim ? 'grin' : 'mouth', 0, 9),
    face('right eye', 'eye', -25, -4, 1.12, 1 - blink * 0.92),
    face('left eye', 'eye', 25, -4, 1.12, 1 - blink * 0.92),
    face('right cheek', 'cheek', -45, 7),
    face('left cheek', 'cheek', 45, 7),
    feetPieces[leftFirst ? 1 : 0]!,
    face('belly', 'belly', 0, 16, 0.86, 0.72, 18),
    bodyPiece,
    feetPieces[leftFirst ? 0 : 1]!,
    earAt('right ear', 'leftEar', -90, -1),
    earAt('left ear', 'rightEar', 90, 1),
    tailPiece,
    { name: 'ground', look: 'ground', pose: { y: 41, scaleX: 1 - hop / 60, opacity: 1 - hop / 40 } },
  ];
}

export function drawAnimatedPobbin(
  frames: number,
  stance: (part: number) => PobbinPose,
  { x, y, scale }: { x: number; y: number; scale: number },
): LottiePart[] {
  // Dividing by the frame count stops short of 1, so a loop does not repeat its first frame: 4
  // frames give 0, 0.25, 0.5 and 0.75.
  const moments = Array.from({ length: frames }, (_, frame) => assemble(stance(frame / frames)));
  // Parts are matched across frames by index, with name and look taken from the first frame, so at
  // least one is needed. `grim` must stay the same throughout, since the brows change the list's
  // length.
  return moments[0]!.map(({ name, look }, i) => ({
    name,
    shapes: looks[look],
    poses: moments.map(moment => {
      const { pose } = moment[i]!;
      return {
        ...pose,
        x: x + (pose.x ?? 0) * scale,
        y: y + (pose.y ?? 0) * scale,
        scaleX: (pose.scaleX ?? 1) * scale,
        scaleY: (pose.scaleY ?? 1) * scale,
      };
    }),
  }));
}

const fill = (paint: LottieFillStyle) => {
  if (typeof paint === 'string') return paint;
  const { stops, from, to, round } = paint;
  // Stops are spread evenly, three landing at 0, 0.5 and 1. A single stop would divide zero by
  // zero, so a paint needs two or more.
  const list = stops.map(([colour, opacity], i) => stop(i / (stops.length - 1), colour, opacity));
  return round
    ? radialGradientFill(list, from[0], from[1], Math.hypot(to[0] - from[0], to[1] - from[1]))
    : gradientFillBetween(list, from[0], from[1], to[0], to[1]);
};

/** The picture is about 110 units high, with the feet at y = 40. */
export function pobbin(stance: PobbinPose = { facing: 0 }): string {
  const pieces = assemble(stance).reverse();
  // Pieces with zero opacity are left out of the markup. The transform scales first, then turns,
  // then moves, so a mirrored foot is flipped about its own origin.
  return pieces
    .map(({ look, pose: { x = 0, y = 0, scaleX = 1, scaleY = 1, turn = 0, opacity = 1 } }) =>
      opacity
        ? group(
            {
              transform: `translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${turn.toFixed(2)}) scale(${scaleX.toFixed(3)} ${scaleY.toFixed(3)})`,
              opacity,
            },
            ...looks[look].map(({ d, paint, line }: LottieShape) =>
              path(d, line ? { fill: 'none', stroke: fill(paint), strokeWidth: line } : { fill: fill(paint) }),
            ),
          )
        : '',
    )
    .join('');
}
