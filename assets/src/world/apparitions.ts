import { mix } from '../lib/colour';
import type { Point, posed } from './body';
import { featuresOf } from './feelings';
import { along, angle, grown, hand, INK, solid, stroke, tube } from './limbs';
import type { Face } from './people';

/** From the hips over the knees to where the feet would be. */
export function fishTail(colour: string, [hx, hy]: Point, [knee, foot]: [Point, Point], girth: number) {
  const end: Point = [foot[0], foot[1] - 60];
  const tail = tube(
    [hx, hy, 58 * girth],
    [(hx + knee[0]) / 2, (hy + knee[1]) / 2, 56 * girth],
    [knee[0], knee[1], 42 * girth],
    [end[0], end[1], 20 * girth],
  );
  const fin = solid(
    `M${end[0] - 10} ${end[1] - 10}C${end[0] - 90} ${end[1] + 10} ${end[0] - 120} ${end[1] + 60} ${end[0] - 130} ${end[1] + 84}C${end[0] - 60} ${end[1] + 60} ${end[0] - 20} ${end[1] + 62} ${end[0] + 6} ${end[1] + 44}C${end[0] + 40} ${end[1] + 64} ${end[0] + 90} ${end[1] + 60} ${end[0] + 150} ${end[1] + 74}C${end[0] + 130} ${end[1] + 30} ${end[0] + 90} ${end[1]} ${end[0] + 16} ${end[1] - 10}Z`,
    mix(colour, '#FFFFFF', 0.25),
  );
  const scales = [0.25, 0.45, 0.65].map(part => {
    const [x, y] = [hx + (knee[0] - hx) * part, hy + (knee[1] - hy) * part];
    return stroke(`M${x - 34} ${y}q17 22 34 0q17 22 34 0`, 5, INK, 0.45);
  });
  return fin + grown([tail], colour) + scales.join('');
}

/** Nobody but a sheet that feels something. */
export function sheet(
  face: Face,
  onHead: (drawing: string) => string,
  { neck, hip, tall }: { neck: Point; hip: Point; tall: number },
  held: string,
) {
  const [x, y] = neck;
  const low = Math.max(hip[1] + 230 * tall, -60);
  const [wide, top] = [150 * (0.6 + tall * 0.4), y - 250 * (0.5 + tall * 0.5)];
  const hem = [0, 1, 2, 3].map(i => `q${-wide * 0.3} ${i % 2 ? 40 : -44} ${-wide * 0.6} 0`).join('');
  const cloth = solid(
    `M${x - wide * 0.9} ${y}C${x - wide} ${top - 20} ${x + wide} ${top - 20} ${x + wide * 0.9} ${y}C${x + wide * 0.95} ${y + 160} ${x + wide * 1.1} ${low - 60} ${x + wide * 1.2} ${low}${hem}C${x - wide * 1.1} ${low - 80} ${x - wide} ${y + 160} ${x - wide * 0.9} ${y}Z`,
    '#F4F8FF',
    9,
  );
  const arms = [-1, 1].map(side =>
    solid(
      `M${x + side * wide * 0.8} ${y + 40}C${x + side * wide * 1.4} ${y + 30} ${x + side * wide * 1.6} ${y - 10} ${x + side * wide * 1.66} ${y - 40}C${x + side * wide * 1.8} ${y + 50} ${x + side * wide * 1.3} ${y + 130} ${x + side * wide * 0.86} ${y + 130}Z`,
      '#F4F8FF',
      9,
    ),
  );
  return `${arms.join('')}${cloth}${onHead(`<g transform="translate(-30 60) scale(1.06)">${featuresOf({ ...face, hairColour: '#5A6A8A', lashes: false })}</g>`)}${held}`;
}

const BONE = '#F6F0E0';

/** What is left of somebody, and still does what they did. */
export function bones(
  pose: ReturnType<typeof posed>,
  at: (point: Point) => Point,
  { neck, hip, l, r }: Record<'neck' | 'hip' | 'l' | 'r', Point>,
  skull: string,
  held: string,
) {
  const bone = (from: Point, joint: Point, to: Point) =>
    grown([tube([...from, 10], [...joint, 8]), tube([...joint, 9], [...to, 6])], BONE) +
    [from, joint, to]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="15" fill="${BONE}" stroke="${INK}" stroke-width="5"/>`)
      .join('');
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const isLast = i === 1 && held;
    return (
      (isLast ? `<g transform="translate(${to[0]} ${to[1]})">${held}</g>` : '') +
      bone(i ? r : l, elbow, to) +
      hand(to, angle(elbow, to), BONE, 0.8, Boolean(isLast))
    );
  };
  const leg = (i: 0 | 1) => {
    const [knee, foot] = pose.legs[i].map(at) as [Point, Point];
    return (
      bone([hip[0] + (i ? 30 : -30), hip[1]], knee, [foot[0], foot[1] - 20]) +
      solid(`M${foot[0] - 20} ${foot[1]}q4 -28 26 -26l52 20v6Z`, BONE, 7)
    );
  };
  const ribs = [0.2, 0.34, 0.48, 0.62].map((part, i) => {
    const [x, y] = along(neck, hip, part);
    const wide = 74 - i * 7;
    return (
      stroke(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 26) +
      stroke(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 14, BONE)
    );
  });
  const spine =
    stroke(`M${neck.join(' ')}L${hip.join(' ')}`, 34) + stroke(`M${neck.join(' ')}L${hip.join(' ')}`, 20, BONE);
  const shoulders = stroke(`M${l.join(' ')}L${r.join(' ')}`, 30) + stroke(`M${l.join(' ')}L${r.join(' ')}`, 17, BONE);
  const [x, y] = hip;
  const pelvis = solid(
    `M${x - 62} ${y - 34}C${x - 20} ${y - 10} ${x + 20} ${y - 10} ${x + 62} ${y - 34}C${x + 66} ${y + 10} ${x + 30} ${y + 30} ${x} ${y + 30}C${x - 30} ${y + 30} ${x - 66} ${y + 10} ${x - 62} ${y - 34}Z`,
    BONE,
  );
  return arm(0) + leg(0) + leg(1) + skull + spine + ribs.join('') + shoulders + pelvis + arm(1);
}
