/*
 * Builds the parts of an animal's head, partly as joint shapes for a body outline and partly as
 * finished SVG strings. Ears, skull, nose ridge and muzzle are laid out around a head centre at
 * the origin, facing right with y downwards, and placeJointsOnHead turns and moves them into the
 * drawing. drawAnimalFace keeps its coordinates local and leaves the same turn and move to an SVG
 * group. The skull, ridge, muzzle and face repeat one formula for the nose tip, so a change to it
 * must be made in all four.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { hide } from '../hide';
import { darkenColour, flatShape, INK_COLOUR, inkLine, interpolate, markNamedPart } from './drawingKit';

/**
 * Joints run from base to tip as x, y and radius in multiples of the head radius; negative x lies
 * behind the centre and negative y above it. With r 100 and no turn, the last point joint sits 46
 * back and 178 up with radius 3.
 */
const ears = {
  none: [],
  point: [
    [-0.3, -0.55, 0.46],
    [-0.46, -1.16, 0.27],
    [-0.46, -1.78, 0.03],
  ],
  horse: [
    [-0.36, -0.7, 0.26],
    [-0.42, -1.2, 0.2],
    [-0.22, -1.78, 0.03],
  ],
  round: [[-0.46, -0.86, 0.43]],
  long: [
    [-0.3, -0.66, 0.26],
    [-0.74, -1.7, 0.33],
    [-1.06, -2.86, 0.1],
  ],
  leaf: [
    [-0.42, -0.5, 0.2],
    [-1.0, -0.78, 0.31],
    [-1.72, -0.84, 0.04],
  ],
  flop: [
    [-0.3, -0.62, 0.28],
    [-0.72, -0.2, 0.4],
    [-0.8, 0.56, 0.26],
  ],
  big: [
    [-0.3, -0.3, 0.5],
    [-1.05, -0.05, 0.95],
    [-0.8, 0.85, 0.6],
  ],
} satisfies Record<string, Joint[]>;
export type EarName = keyof typeof ears;
/**
 * These ears hang beside the head, so they get no far ear and no inner patch, and drawNearEar
 * paints them as separate hides.
 */
export const isHangingEar = (name: EarName) => name === 'flop' || name === 'big';

export interface AnimalHeadShape {
  x: number;
  y: number;
  r: number;
  /** Degrees by which the head looks down. */
  turn: number;
}

/**
 * Rotates about the head centre, scales, then shifts. Joints in head radii use the default size,
 * while joints already in drawing units must pass 1 or they are scaled twice. With r 40, centre
 * 100,100 and turn 90, joint 1,0,0.5 lands at 100,140 with radius 20.
 */
export const placeJointsOnHead = (
  { x, y, r, turn }: AnimalHeadShape,
  joints: readonly (readonly number[])[],
  size = r,
): Joint[] => {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  return joints.map(([px, py, pr]) => [
    x + (px! * cos - py! * sin) * size,
    y + (px! * sin + py! * cos) * size,
    pr! * size,
  ]);
};

/**
 * The far ear is the same ear moved 0.52 head radii forward before the turn, so the offset follows
 * the head. An ear without joints gives an empty list, not a shape with nothing in it.
 */
export const createEarShapes = (head: AnimalHeadShape, name: EarName, isFar = false): BodyPartShape[] => {
  const own = ears[name] as readonly Joint[];
  return own.length
    ? [
        {
          joints: placeJointsOnHead(
            head,
            own.map(([x, y, r]) => [x + (isFar ? 0.52 : 0), y, r]),
          ),
          near: head.r * 0.1,
        },
      ]
    : [];
};

const innerEar = (head: AnimalHeadShape, name: EarName, colour: string) => {
  if (isHangingEar(name) || name === 'none') return '';
  const own = ears[name] as readonly Joint[];
  // Shrinks the ear to 52% of its radius and pulls the ends together: the base joint rises by 0.12
  // and later joints drop by 0.06, which leaves a margin of coat around the patch.
  const inner = own.map(([x, y, r], i) => [x + 0.05, y + (i ? 0.06 : -0.12), r * 0.52] as const);
  // A one-joint ear such as round is doubled so that tubePath gets two joints.
  return flatShape(tubePath(...placeJointsOnHead(head, inner.length > 1 ? inner : [inner[0]!, inner[0]!])), colour);
};

export const drawFarEar = (head: AnimalHeadShape, name: EarName, coat: string) =>
  name === 'none' || isHangingEar(name)
    ? ''
    : hide({ limbs: createEarShapes(head, name, true), fill: darkenColour(coat, 0.2), isFar: true });

/**
 * A hanging ear is painted whole. An upright one gets just its inner patch here, so its outline
 * has to come from createEarShapes, and coat and over have no effect.
 */
export const drawNearEar = (
  head: AnimalHeadShape,
  name: EarName,
  coat: string,
  inner: string,
  over: readonly BodyPartShape[],
) =>
  isHangingEar(name)
    ? hide({ limbs: createEarShapes(head, name), fill: darkenColour(coat, 0.14), over })
    : innerEar(head, name, inner);

export function createSkullShapes(
  head: AnimalHeadShape,
  [long, nr, down]: readonly [number, number, number],
): BodyPartShape[] {
  const { r } = head;
  // The nose triple is length, tip radius and drop in drawing units, which is why size 1 is passed
  // below. With r 100 and nose 80, 30, 10 the tip is at 115, 28.
  const [tip, low] = [0.35 * r + long, 0.18 * r + down];
  // The middle snout joint takes the larger of two radii, so a thin nose still widens towards the
  // skull: nr 30 with r 100 gives 40 rather than 33.6.
  return [
    { joints: placeJointsOnHead(head, [[0, 0, r]], 1), near: r * 0.25 },
    {
      joints: placeJointsOnHead(
        head,
        [
          [0.12 * r, 0.16 * r, 0.8 * r],
          [tip * 0.62, low * 0.66, Math.max(nr * 1.12, (nr + r * 0.5) / 2)],
          [tip, low, nr],
        ],
        1,
      ),
      near: r * 0.25,
    },
  ];
}

/**
 * Three single circles: one above the eye, one on top of the nose tip and one low at the back of
 * the jaw.
 */
export function createNoseRidgeShapes(
  head: AnimalHeadShape,
  [long, nr, down]: readonly [number, number, number],
): BodyPartShape[] {
  const { r } = head;
  const [tip, low] = [0.35 * r + long, 0.18 * r + down];
  return [
    { joints: placeJointsOnHead(head, [[0.42 * r, -0.5 * r, 0.44 * r]], 1), near: r * 0.3 },
    { joints: placeJointsOnHead(head, [[tip - nr * 0.1, low - nr * 0.62, nr * 0.62]], 1), near: r * 0.3 },
    { joints: placeJointsOnHead(head, [[-0.1 * r, 0.62 * r, 0.56 * r]], 1), near: r * 0.2 },
  ];
}

export function drawMuzzle(
  head: AnimalHeadShape,
  [long, nr, down]: readonly [number, number, number],
  colour: string | undefined,
) {
  // Without a colour there is no patch, and the empty string can be joined into the markup as it
  // is.
  if (!colour) return '';
  const { r } = head;
  return flatShape(
    tubePath(
      ...placeJointsOnHead(
        head,
        [
          [r * 0.34, r * 0.62, r * 0.46],
          [0.35 * r + long, 0.18 * r + down + nr * 0.35, nr * 0.94],
        ],
        1,
      ),
    ),
    colour,
  );
}

interface Face {
  nose: readonly [number, number, number];
  iris?: string;
  isCat?: boolean;
  isAfraid?: boolean;
  isBlind?: boolean;
  isAsleep?: boolean;
  howls?: boolean;
  noseColour?: string;
  isHorse?: boolean;
  isScaly?: boolean;
  coat: string;
}

export function drawAnimalFace(
  { x, y, r, turn }: AnimalHeadShape,
  { nose, iris, isCat, isAfraid, isBlind, isAsleep, howls, isHorse, isScaly, noseColour = INK_COLOUR, coat }: Face,
) {
  const [long, nr, down] = nose;
  const [tip, low] = [0.35 * r + long, 0.18 * r + down];
  // The floor of 5.5 keeps eyes visible on small heads: r 20 would otherwise give 4.
  const size = Math.max(5.5, r * (isCat ? 0.23 : 0.2));
  const [ex, ey] = [r * 0.45, -r * 0.16];
  const lid = darkenColour(coat, 0.5);
  const shut = inkLine(
    `M${ex - size * 1.3} ${ey}q${size * 1.3} ${size * 1.3} ${size * 2.6} ${size * 0.2}`,
    INK_COLOUR,
    Math.max(4, r * 0.1),
  );
  const squeezed = inkLine(
    `M${ex - size * 1.8} ${ey - size * 1.5}L${ex + size * 1.5} ${ey}L${ex - size * 1.8} ${ey + size * 1.5}`,
    INK_COLOUR,
    Math.max(6, r * 0.17),
  );
  // Painted from back to front: ink rim, iris, pupil, highlight. With no iris colour the eye is
  // solid ink plus the highlight. Cats and scaly animals get a tall narrow pupil.
  const open =
    `<ellipse cx="${ex}" cy="${ey}" rx="${size * 1.08}" ry="${size * 1.16}" fill="${INK_COLOUR}"/>` +
    `<ellipse data-iris="1" cx="${ex + size * 0.08}" cy="${ey}" rx="${size * 0.82}" ry="${size * 0.9}" fill="${iris ?? INK_COLOUR}"/><ellipse cx="${ex + size * 0.22}" cy="${ey}" rx="${size * (isCat || isScaly ? 0.26 : 0.42)}" ry="${size * (isCat || isScaly ? 0.8 : 0.5)}" fill="${INK_COLOUR}"/>` +
    `<circle cx="${ex + size * 0.34}" cy="${ey - size * 0.42}" r="${size * 0.32}" fill="#FFFFFF"/>`;
  const wide =
    `<circle cx="${ex}" cy="${ey - size * 0.3}" r="${size * 1.9}" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="${size * 0.36}"/>` +
    `<circle cx="${ex + size * 0.5}" cy="${ey - size * 0.1}" r="${size * 0.62}" fill="${INK_COLOUR}"/>` +
    inkLine(`M${ex - size * 2} ${ey - size * 2.2}L${ex + size * 1.1} ${ey - size * 3.5}`, lid, Math.max(4, r * 0.12));
  const brow = inkLine(
    `M${ex - size * 1.2} ${ey - size * 1.5}Q${ex + size * 0.2} ${ey - size * 2.1} ${ex + size * 1.5} ${ey - size * 1.2}`,
    lid,
    Math.max(3, r * 0.08),
  );
  const thin = Math.max(3, r * 0.08);
  // Walks the jaw line from the nose at 0 back to the cheek at 1. The sine sags the middle by 0.42
  // nr and leaves both ends level.
  const jaw = (part: number): [number, number] => [
    interpolate(tip + nr * 0.86, r * 0.12, part),
    low + nr * (0.36 + Math.sin(part * Math.PI) * 0.42),
  ];
  // Each tooth stands on a chord of the jaw line, so the teeth follow its curve; odd ones are
  // shorter.
  const teeth = [0.1, 0.26, 0.42, 0.58, 0.72]
    .map((part, i) => {
      const [[ax, ay], [bx, by]] = [jaw(part), jaw(part + 0.1)];
      return `M${ax} ${ay}L${bx} ${by}L${(ax + bx) / 2} ${(ay + by) / 2 + nr * (i % 2 ? 0.5 : 0.74)}Z`;
    })
    .join('');
  // A snout longer than 0.6 r gets a long wavy line, a shorter one a compact curl.
  const mouth = isScaly
    ? flatShape(teeth, '#FFF8E8') +
      inkLine(
        `M${jaw(0).join(' ')}Q${jaw(0.5)[0]} ${jaw(0.5)[1] + nr * 0.3} ${jaw(1).join(' ')}l${-r * 0.16} ${-r * 0.16}`,
        darkenColour(coat, 0.66),
        thin * 1.2,
      )
    : howls
      ? flatShape(
          `M${tip + nr * 0.5} ${low + nr * 0.5}L${r * 0.75} ${low + nr * 0.2}L${tip - long * 0.1} ${low + nr * 1.7}Z`,
          '#8A2A3A',
        )
      : inkLine(
          long > r * 0.6
            ? `M${tip + nr * 0.7} ${low + nr * 0.2}Q${tip + nr * 0.3} ${low + nr * 0.7} ${tip - nr * 0.5} ${low + nr * 0.5}T${tip - nr * 2} ${low}`
            : `M${tip + nr * 0.72} ${low}Q${tip + nr * 0.5} ${low + nr * 0.62} ${tip - nr * 0.1} ${low + nr * 0.52}Q${tip - nr * 0.5} ${low + nr * 0.44} ${tip - nr * 0.66} ${low + nr * 0.1}`,
          darkenColour(coat, 0.62),
          thin,
        );
  const whiskers = isCat
    ? inkLine(
        `M${tip - nr * 0.1} ${low + nr * 0.1}l${r * 0.95} ${-r * 0.16}M${tip - nr * 0.1} ${low + nr * 0.3}l${r * 0.95} ${r * 0.14}`,
        '#FFFFFF',
        Math.max(2, r * 0.045),
      )
    : '';
  // Translate comes before rotate so that the face turns about the head centre, matching
  // placeJointsOnHead. Only open eyes carry the eyes mark, and a cat's default ink nose is swapped
  // for pink.
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn})">${
    (isBlind
      ? squeezed
      : isAsleep
        ? shut
        : isAfraid
          ? wide
          : markNamedPart('eyes', open) + (iris && !isCat ? brow : '')) +
    mouth +
    (
      isScaly
        ? `<ellipse cx="${tip + nr * 0.2}" cy="${low - nr * 0.66}" rx="${nr * 0.16}" ry="${nr * 0.32}" fill="${darkenColour(coat, 0.8)}" transform="rotate(58 ${tip + nr * 0.2} ${low - nr * 0.66})"/>`
        : isHorse
          ? `<ellipse cx="${tip + nr * 0.36}" cy="${low - nr * 0.2}" rx="${nr * 0.2}" ry="${nr * 0.3}" fill="${darkenColour(coat, 0.72)}" transform="rotate(24 ${tip + nr * 0.36} ${low - nr * 0.2})"/>`
          : `<ellipse cx="${tip + nr * 0.62}" cy="${low - nr * 0.34}" rx="${Math.max(4.5, nr * 0.42)}" ry="${Math.max(3.6, nr * 0.32)}" fill="${isCat && noseColour === INK_COLOUR ? '#D8707E' : noseColour}"/>`
    ) +
    whiskers
  }</g>`;
}
