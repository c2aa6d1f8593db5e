import { shade } from '../lib/colour';
import type { Point } from './body';
import { cutOf } from './cuts';
import { onLimb } from './fabric';
import { bendOf, creased, type Form, flesh } from './flesh';
import { along, band, grown, shortSleeve } from './limbs';
import { onSleeve, type Woven } from './pattern';
import { limbPlates, steelOf } from './plate';
import type { Frame } from './stature';

type Thick = readonly [shoulder: number, elbow: number, wrist: number];

/** The shoulder and the muscles of an arm, and what is thinner between them. */
const UPPER = ([u, m]: Thick): Form => [
  [0, u * 0.8, u * 0.8],
  [0.16, u * 1.02, u * 0.86],
  [0.5, u * 0.84, u * 0.92],
  [0.86, m * 0.94, m * 0.88],
  [1, m * 0.9, m * 0.9],
];
const LOWER = ([, m, l]: Thick): Form => [
  [0, m * 0.9, m * 0.9],
  [0.24, m * 0.94, m * 1.06],
  [0.6, m * 0.4 + l * 0.52, m * 0.44 + l * 0.56],
  [1, l, l],
];
/** A sleeve hangs from the shoulder, lies on the elbow, and narrows towards the wrist. */
const SLEEVE = ([u, m]: Thick): Form => [
  [0, u * 0.84, u * 0.84],
  [0.2, u * 1.04, u * 0.9],
  [0.55, u * 0.46 + m * 0.54, u * 0.46 + m * 0.46],
  [1, m * 1.14, m * 0.96],
];
const FOREARM = ([, m, l]: Thick): Form => [
  [0, m * 1.14, m * 0.96],
  [0.22, m * 0.98, m * 1.06],
  [0.7, m * 0.28 + l * 0.7, m * 0.34 + l * 0.7],
  [1, l * 1.02, l * 1.04],
];
/** Cloth falls from an arm that is held level: on its lower side there is more of it. */
const fallen = (form: Form, from: Point, to: Point, side: 1 | -1, wide: number): Form => {
  const level = (to[0] - from[0]) / (Math.hypot(to[0] - from[0], to[1] - from[1]) || 1);
  const isOuter = level * side > 0;
  return form.map(([part, outer, inner]) => {
    const more = Math.max(0, Math.abs(level) - 0.3) * wide * Math.sin(part * Math.PI) * 0.62;
    return isOuter ? [part, outer + more, inner] : [part, outer, inner + more];
  });
};

/** The bone at an elbow that is bent. */
function elbowOf(from: Point, joint: Point, to: Point, wide: number): string[] {
  const [up, down] = [from, to].map(([x, y]) => {
    const long = Math.hypot(x - joint[0], y - joint[1]) || 1;
    return [(x - joint[0]) / long, (y - joint[1]) / long] as const;
  }) as [Point, Point];
  const [ox, oy] = [-up[0] - down[0], -up[1] - down[1]];
  const bent = Math.hypot(ox, oy);
  if (bent < 0.3) return [];
  const at = ([ux, uy]: Point, far: number, out: number) =>
    `${(joint[0] + (ux * far + (ox / bent) * out) * wide).toFixed(1)} ${(joint[1] + (uy * far + (oy / bent) * out) * wide).toFixed(1)}`;
  return [`M${at(up, 0.9, 0.55)}L${at(up, 0.16, 1.24)}L${at(down, 0.16, 1.24)}L${at(down, 0.9, 0.55)}Z`];
}

/** An arm from the shoulder to the wrist, in its sleeve. */
export function sleeveOf(
  { face, girth, body }: Frame,
  i: 0 | 1,
  { from, joint, end, weave }: { from: Point; joint: Point; end: Point; weave?: Woven },
): string {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const cut = cutOf(face);
  const isPlated = dress === 'armour' && Boolean(face.isLively) && !face.machine;
  const steel = steelOf(colour);
  const isBare = cut.arms === 'skin';
  const thick = cut.sleeve.map(one => one * body.arm) as [number, number, number];
  // A wide sleeve ends sooner, or there would be no hand.
  const length = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
  const free = Math.min(0.42, 0.14 + (Math.max(0, thick[2] - 30 * girth) * 2) / length);
  const wrist = along(joint, end, 1 - free);
  const tone = isBare ? skin : cut.arms === 'trim' ? trim : colour;
  const { turned = 0 } = cut;
  const cuff =
    cut.cuff === 'none'
      ? ''
      : band(
          along(joint, wrist, 0.99 - turned * 0.34),
          along(wrist, end, (0.88 * 0.14) / free),
          thick[2] * (2.06 + turned * 1.1),
          cut.cuff === 'dark' ? shade(colour, 0.14) : trim,
        );
  // The sleeve goes on into the shoulder: there is no line between them.
  const inward = i ? -1 : 1;
  const [cx, cy, cr] = [from[0] + inward * 12 * body.arm, from[1] - 14 * body.arm, 30 * body.arm];
  const open = (drawing: string) =>
    `<clipPath id="sleeve${i}"><path clip-rule="evenodd" d="M-3000 -3000H3000V3000H-3000ZM${cx - cr} ${cy}a${cr} ${cr} 0 1 0 ${cr * 2} 0a${cr} ${cr} 0 1 0 ${-cr * 2} 0Z"/></clipPath>${drawing.replace('<g ', `<g clip-path="url(#sleeve${i})" `)}`;
  // An arm that comes towards us looks short, and its sleeve does not.
  const short = Math.min(0.8, Math.max(0.36, (50 * girth) / (Math.hypot(joint[0] - from[0], joint[1] - from[1]) || 1)));
  const cap =
    dress === 'dress'
      ? open(grown([shortSleeve(from, along(from, joint, short), 25 * girth, 30 * girth)], colour, 4))
      : '';
  // An elbow that is hardly bent points away from the body.
  const usual = i ? -1 : 1;
  const side = bendOf(from, joint, end, usual);
  const [upper, lower] = isBare
    ? [UPPER(thick), LOWER(thick)]
    : [fallen(SLEEVE(thick), from, joint, side, thick[1]), fallen(FOREARM(thick), joint, wrist, side, thick[1])];
  return (
    open(
      grown(
        [
          flesh(from, joint, side, upper),
          flesh(joint, wrist, side, lower, !isBare),
          ...elbowOf(from, joint, wrist, thick[1]),
        ],
        tone,
      ),
    ) +
    (isPlated ? limbPlates(from, joint, wrist, thick, steel) : '') +
    (isBare || isPlated ? '' : creased(from, joint, wrist, thick[1], tone, usual)) +
    (weave && !isBare && !isPlated && cut.arms !== 'trim' ? onSleeve(weave, from, joint, wrist, thick[0]) : '') +
    (face.fabric && !isBare && !isPlated ? onLimb(face.fabric, tone, from, joint, wrist, thick[0]) : '') +
    cuff +
    cap
  );
}
