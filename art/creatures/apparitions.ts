/*
 * Builds SVG strings for a ghost's tail ending in a lamp, a mermaid's tail, a ghost in a sheet and
 * a skeleton, from body points and sizes supplied by the caller. Later strings cover earlier ones,
 * so the order of each concatenation decides what lies in front. The tails are chains of joints
 * holding x, y and radius, while the sheet and the bones are built around the neck, hip and limb
 * points. The mermaid's tail also goes through hide and clipToOutline for its shading and
 * waistline.
 */
import type { computePoseDuringMovement } from '../bodies/body';
import { drawHand } from '../bodies/hands';
import {
  angleBetween,
  drawPartsWithSharedOutline,
  fillAndOutlinePath,
  fillPath,
  type Joint,
  OUTLINE_COLOUR,
  pointBetween,
  strokePath,
  tubePath,
} from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { Face } from '../heads/face';
import { drawFacialFeatures } from '../heads/feelings';
import { BONE_COLOUR } from '../heads/people';
import { mix } from '../lib/colour';
import { clipToOutline, hide } from './hide';

/**
 * The first five joints follow the hips, but the last two and the lamp take their height from y =
 * 0, so the tail stretches when the hips rise while its tip stays at the lamp. With k = 1 the
 * spout's tip, -196 scaled by 0.48 and moved by 208, lands at about hx + 114, next to the last
 * joint at hx + 112.
 */
export function drawGhostTail(colour: string, [hx, hy]: Point, hips: number, k: number): string {
  const joints: Joint[] = [
    [hx, hy + 34 * k, hips * 1.02],
    [hx - 12 * k, hy + 64 * k, hips * 1.14],
    [hx - 46 * k, hy + 130 * k, hips * 0.98],
    [hx + 34 * k, hy + 236 * k, hips * 0.62],
    [hx - 30 * k, hy + 316 * k, hips * 0.38],
    [hx + 40 * k, -74 * k, hips * 0.2],
    [hx + 112 * k, -86 * k, hips * 0.1],
  ];
  const light = mix(colour, '#FFFFFF', 0.4);
  // The streak keeps a fifth of each radius and moves left by 34% of it, so a joint of radius 100
  // gets a streak of radius 20 centred 34 to its left.
  const streak = joints.map(([x, y, r]) => [x - r * 0.34, y, r * 0.2] as const);
  const lamp =
    fillAndOutlinePath(
      'M-120 10C-170 -20 -170 -60 -196 -90C-130 -90 -110 -40 -60 -30H60C140 -30 150 60 60 80H-40C-90 80 -110 50 -120 10Z',
      '#E8B43A',
      9,
    ) +
    `<path d="M90 -10C170 -60 170 70 84 50" fill="none" stroke="${OUTLINE_COLOUR}" stroke-width="16"/>` +
    fillAndOutlinePath('M-50 -30C-40 -90 40 -90 50 -30Z', '#F6D87A', 9) +
    fillAndOutlinePath('M-40 80H40L70 120H-70Z', '#E8B43A', 9);
  return (
    fillAndOutlinePath(tubePath(...joints), colour) +
    fillPath(tubePath(...streak), light, 0.7) +
    `<g transform="translate(${hx + 208 * k} ${-46 * k}) scale(${0.48 * k})">${lamp}</g>`
  );
}

export function drawMermaidTail(colour: string, [hx, hy]: Point, [knee, foot]: [Point, Point], hips: number) {
  const [dx, dy] = [foot[0] - knee[0], foot[1] - knee[1]];
  // A knee and foot at the same point would cause a division by zero; using 1 gives a direction of
  // 0, 0 instead.
  const long = Math.hypot(dx, dy) || 1;
  const [ux, uy] = [dx / long, dy / long];
  const end: Point = [foot[0] - ux * 70, foot[1] - uy * 70];
  const way: Joint[] = [
    [hx, hy - 70, hips * 0.9],
    [hx + 2, hy, hips * 1.08],
    [(hx + knee[0]) / 2, (hy + knee[1]) / 2 + 4, hips * 0.98],
    [knee[0] - ux * 6, knee[1], hips * 0.74],
    [(knee[0] + end[0]) / 2, (knee[1] + end[1]) / 2, hips * 0.5],
    [end[0], end[1], hips * 0.22],
  ];
  const at = (out: number, on: number, r: number): Joint => [
    end[0] + ux * on - uy * out,
    end[1] + uy * on + ux * out,
    r,
  ];
  const fluke = (side: number) => ({
    joints: [at(0, -16, 15), at(side * 52, 34, 27), at(side * 106, 96, 20), at(side * 150, 104, 2)],
    near: side * 3,
  });
  const rays = [-1, 1]
    .flatMap(side => [0.5, 0.8, 1.1].map(out => [at(0, 0, 0), at(side * out * 84, 100 - out * 20, 0)] as const))
    .map(([a, b]) => `M${a[0]} ${a[1]}L${b[0]} ${b[1]}`)
    .join('');
  const scales = way
    .slice(1, -1)
    .flatMap(([x, y, r], i) => {
      // The slice dropped the first joint, so i + 2 is the joint after this one, and the last
      // slice entry still has a neighbour.
      const [nx, ny, nr] = way[i + 2]!;
      return [0, 0.34, 0.67].map((part, k) => {
        const [px, py, pr] = [x + (nx - x) * part, y + (ny - y) * part, r + (nr - r) * part];
        const turn = angleBetween([x, y], [nx, ny]) - 90;
        const wide = pr * 0.5;
        // Four scales, each half the radius wide, span the tail from -pr to +pr, and the middle
        // row of the three is shifted by half a scale. In this callback `at` is a plain number
        // that hides the helper above.
        const row = [-2, -1, 0, 1].map(
          at => `M${(at + (k % 2 ? 0.5 : 0)) * wide} 0q${wide / 2} ${wide * 0.6} ${wide} 0`,
        );
        return `<g transform="translate(${px} ${py}) rotate(${turn})">${strokePath(row.join(''), 4, mix(colour, '#10304A', 0.4))}</g>`;
      });
    })
    .join('');
  const fin = mix(colour, '#D8FFF4', 0.34);
  // The kept area begins at a curved waistline, dipping from hy - 54 at the sides to about hy - 24
  // in the middle, which cuts off the round top of the first joint.
  const hem = `M${hx - 400} ${hy - 54}H${hx - hips}Q${hx + 4} ${hy + 6} ${hx + hips} ${hy - 54}H${hx + 900}V${hy + 1200}H${hx - 900}V${hy - 54}Z`;
  return (
    hide({
      limbs: [fluke(-1), fluke(1)],
      fill: fin,
      marks: strokePath(rays, 4, mix(colour, '#10304A', 0.2)),
      soft: 8,
    }) + clipToOutline(hem, hide({ limbs: [{ joints: way }], fill: colour, marks: scales }))
  );
}

export function drawSheetGhost(
  face: Face,
  onHead: (drawing: string) => string,
  { neck, hip, tall }: { neck: Point; hip: Point; tall: number },
  held: string,
) {
  const [x, y] = neck;
  const low = Math.max(hip[1] + 230 * tall, -60);
  const [wide, top] = [150 * (0.6 + tall * 0.4), y - 250 * (0.5 + tall * 0.5)];
  // Four arcs of 0.6 wide run leftwards from x + 1.2 wide to x - 1.2 wide, where the curve up the
  // left side takes over.
  const hem = [0, 1, 2, 3].map(i => `q${-wide * 0.3} ${i % 2 ? 40 : -44} ${-wide * 0.6} 0`).join('');
  const cloth = fillAndOutlinePath(
    `M${x - wide * 0.9} ${y}C${x - wide} ${top - 20} ${x + wide} ${top - 20} ${x + wide * 0.9} ${y}C${x + wide * 0.95} ${y + 160} ${x + wide * 1.1} ${low - 60} ${x + wide * 1.2} ${low}${hem}C${x - wide * 1.1} ${low - 80} ${x - wide} ${y + 160} ${x - wide * 0.9} ${y}Z`,
    '#F4F8FF',
    9,
  );
  const arms = [-1, 1].map(side =>
    fillAndOutlinePath(
      `M${x + side * wide * 0.8} ${y + 40}C${x + side * wide * 1.4} ${y + 30} ${x + side * wide * 1.6} ${y - 10} ${x + side * wide * 1.66} ${y - 40}C${x + side * wide * 1.8} ${y + 50} ${x + side * wide * 1.3} ${y + 130} ${x + side * wide * 0.86} ${y + 130}Z`,
      '#F4F8FF',
      9,
    ),
  );
  const size = tall < 1 ? 0.76 : 1.06;
  // The offsets make up for the change of scale: the point 520, 540 lands at 521.2, 632.4 for both
  // sizes.
  const [dx, dy] = [520 * (1.06 - size) - 30, 540 * (1.06 - size) + 60];
  return `${arms.join('')}${cloth}${onHead(`<g transform="translate(${dx} ${dy}) scale(${size})">${drawFacialFeatures({ ...face, hairColour: '#5A6A8A', lashes: false })}</g>`)}${held}`;
}

export function drawSkeleton(
  pose: ReturnType<typeof computePoseDuringMovement>,
  at: (point: Point) => Point,
  { neck, hip, l, r }: Record<'neck' | 'hip' | 'l' | 'r', Point>,
  skull: string,
  held: string,
) {
  const bone = (from: Point, joint: Point, to: Point) =>
    drawPartsWithSharedOutline(
      [tubePath([...from, 10], [...joint, 8]), tubePath([...joint, 9], [...to, 6])],
      BONE_COLOUR,
    ) +
    [from, joint, to]
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="15" fill="${BONE_COLOUR}" stroke="${OUTLINE_COLOUR}" stroke-width="5"/>`,
      )
      .join('');
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    // An empty held string is falsy, so the hand then stays open and no group is added.
    const isLast = i === 1 && held;
    return (
      (isLast ? `<g transform="translate(${to[0]} ${to[1]})">${held}</g>` : '') +
      bone(i ? r : l, elbow, to) +
      drawHand(to, angleBetween(elbow, to), BONE_COLOUR, 0.8, isLast ? 'fist' : 'open')
    );
  };
  const leg = (i: 0 | 1) => {
    const [knee, foot] = pose.legs[i].map(at) as [Point, Point];
    return (
      bone([hip[0] + (i ? 30 : -30), hip[1]], knee, [foot[0], foot[1] - 20]) +
      fillAndOutlinePath(`M${foot[0] - 20} ${foot[1]}q4 -28 26 -26l52 20v6Z`, BONE_COLOUR, 7)
    );
  };
  const ribs = [0.2, 0.34, 0.48, 0.62].map((part, i) => {
    const [x, y] = pointBetween(neck, hip, part);
    const wide = 74 - i * 7;
    return (
      strokePath(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 26) +
      strokePath(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 14, BONE_COLOUR)
    );
  });
  const spine =
    strokePath(`M${neck.join(' ')}L${hip.join(' ')}`, 34) +
    strokePath(`M${neck.join(' ')}L${hip.join(' ')}`, 20, BONE_COLOUR);
  const shoulders =
    strokePath(`M${l.join(' ')}L${r.join(' ')}`, 30) + strokePath(`M${l.join(' ')}L${r.join(' ')}`, 17, BONE_COLOUR);
  const [x, y] = hip;
  const pelvis = fillAndOutlinePath(
    `M${x - 62} ${y - 34}C${x - 20} ${y - 10} ${x + 20} ${y - 10} ${x + 62} ${y - 34}C${x + 66} ${y + 10} ${x + 30} ${y + 30} ${x} ${y + 30}C${x - 30} ${y + 30} ${x - 66} ${y + 10} ${x - 62} ${y - 34}Z`,
    BONE_COLOUR,
  );
  // Arm 0 and the legs go behind the ribs, and arm 1 comes last so that it and the held item cross
  // in front of the body.
  return arm(0) + leg(0) + leg(1) + skull + spine + ribs.join('') + shoulders + pelvis + arm(1);
}
