/*
 * Draws an animal's head and chest seen from the front as one SVG string. Ears, chest, head and
 * mane are described as jointed limbs and passed to hide, while the facial features are written
 * directly as paths. hasFrontalFace tells whether a kind suits this view and is meant to be asked
 * first, since drawFrontalHead does not check. The ear table serves both: it decides the answer
 * and supplies the ear shapes.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { hide } from '../hide';
import type { AnimalKind } from './animalKind';
import {
  createArrayOfLength,
  createMirroredShapes,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkLine,
  lightenColour,
  markNamedPart,
  repeatDrawing,
} from './drawingKit';

/**
 * Holds one ear per kind, on the positive x side; the other is mirrored from it. Adding a kind
 * here also lets it pass the Boolean test in hasFrontalFace.
 */
const EARS: Partial<Record<AnimalKind['ears'], readonly Joint[]>> = {
  point: [
    [48, -74, 32],
    [72, -124, 20],
    [84, -178, 2],
  ],
  round: [[72, -88, 32]],
  long: [
    [36, -84, 20],
    [58, -150, 24],
    [64, -220, 5],
  ],
  flop: [
    [66, -70, 24],
    [98, -30, 28],
    [100, 36, 18],
  ],
};

export const hasFrontalFace = ({ ears, hoof, isScaly, front }: AnimalKind) =>
  Boolean(EARS[ears]) && !(hoof || isScaly || front);

/**
 * The returned order is the depth order: chest, mane, upright ears, head, then the face. Hanging
 * ears are the exception and follow the head, because they fall in front of it.
 */
export function drawFrontalHead(own: AnimalKind, coat: string): string {
  const { ears, fur = 0.5, isCat, iris = '#5A341E', ruff } = own;
  // How far the muzzle reaches down. Nose, mouth and mask are measured from it, so the face moves
  // together when it changes.
  const long = isCat ? 30 : 46;
  const pale = own.muzzle ?? lightenColour(coat, 0.3);
  // A pair of mirrored spikes, each running from a thick root to a tip of radius 2.
  const tuft = (x: number, y: number, r: number, tx: number, ty: number) =>
    createMirroredShapes(2, [x, y, r], [tx, ty, 2]);
  // Three stacked joints form the torso and five tufts lie over it. The middle tuft hangs lowest,
  // with its tip at y 196, while the outer ones end at y 144.
  const chest: BodyPartShape[] = [
    {
      joints: [
        [0, 70, 86],
        [0, 190, 128],
        [0, 290, 140],
      ],
    },
    ...createArrayOfLength(5, i => ({
      joints: [
        [(i - 2) * 34, 128 - Math.abs(i - 2) * 16, 26],
        [(i - 2) * 42, 196 - Math.abs(i - 2) * 26, 2],
      ] as Joint[],
      near: 8,
    })),
  ];
  // Skull, cheeks and muzzle, followed by two pairs of cheek tufts that spread with fur. At the
  // default of 0.5 the upper tips reach x 94 and the lower ones x 73.
  const head: BodyPartShape[] = [
    { joints: [[0, -26, 82]] },
    {
      joints: [
        [-50, 14, 44],
        [50, 14, 44],
      ],
    },
    {
      joints: [
        [0, 8, 50],
        [0, long, isCat ? 42 : 36],
      ],
      near: 24,
    },
    ...tuft(64, 20, 32, 76 + fur * 36, 46),
    ...tuft(52, 44, 28, 58 + fur * 30, 92),
  ];
  const nearby = (EARS[ears] ?? []) as Joint[];
  const earLimbs = nearby.length ? createMirroredShapes(0, ...nearby) : [];
  const isHanging = ears === 'flop';
  // The inner ear is the same chain, 8 lower and half as thick: [72, -88, 32] becomes [72, -80,
  // 16]. A chain of one joint is doubled before it reaches tubePath.
  const inner = nearby.map(([x, y, r]) => [x, y + 8, r * 0.5] as const);
  // Each eye is drawn around its own origin and then placed. The tilt of 14 degrees for cats and
  // pointed ears raises the outer corners. The white glint is not mirrored, so both eyes seem lit
  // from the same side.
  const eyes = [-1, 1]
    .map(
      side =>
        `<g transform="translate(${side * 39} -18) rotate(${side * (isCat || ears === 'point' ? -14 : 0)})">` +
        `<ellipse rx="19" ry="15" fill="${INK_COLOUR}"/><ellipse data-iris="1" rx="15" ry="12.5" fill="${iris}"/>` +
        `<ellipse rx="${isCat ? 4.5 : 7}" ry="${isCat ? 12 : 8}" fill="${INK_COLOUR}"/><circle cx="5" cy="-6" r="4" fill="#FFFFFF"/></g>`,
    )
    .join('');
  const brows = inkLine('M-62 -52Q-36 -52 -16 -34M62 -52Q36 -52 16 -34', darkenColour(coat, 0.42), 8);
  const nose = `<path d="M-20 ${long - 16}Q0 ${long - 24} 20 ${long - 16}Q16 ${long + 4} 0 ${long + 8}Q-16 ${long + 4} -20 ${long - 16}Z" fill="${own.noseColour ?? (isCat ? '#D8707E' : '#1E1A22')}"/>`;
  const mouth = inkLine(
    `M0 ${long + 8}V${long + 18}Q-12 ${long + 32} -32 ${long + 20}M0 ${long + 18}Q12 ${long + 32} 32 ${long + 20}`,
    darkenColour(coat, 0.66),
    5,
  );
  const whiskers = isCat ? inkLine('M-44 40L-128 30M-44 50L-124 62M44 40L128 30M44 50L124 62', '#FFFFFF', 3) : '';
  const mane = ruff
    ? hide({
        limbs: createArrayOfLength(19, i => {
          // Dividing by 19, the number of spikes, spaces them evenly round the full circle without
          // the last landing on the first.
          const way = (i / 19) * 2 * Math.PI;
          return {
            joints: [
              [Math.cos(way) * 76, Math.sin(way) * 84, 46],
              [Math.cos(way) * 150, Math.sin(way) * 168, 4],
            ] as Joint[],
            near: i % 2 ? 6 : 0,
          };
        }),
        fill: ruff,
        soft: 6,
      })
    : '';
  const mask = flatShape(tubePath([-52, 34, 34], [0, long + 6, 40], [52, 34, 34]), pale);
  return (
    hide({
      limbs: chest,
      fill: coat,
      marks: own.belly ? flatShape(tubePath([0, 90, 46], [0, 210, 66], [0, 330, 74]), own.belly) : '',
    }) +
    mane +
    (isHanging ? '' : hide({ limbs: earLimbs, fill: coat })) +
    (isHanging || !inner.length
      ? ''
      : [-1, 1]
          .map(side =>
            flatShape(
              tubePath(
                ...(inner.length > 1 ? inner : [inner[0]!, inner[0]!]).map(([x, y, r]) => [side * x, y, r] as const),
              ),
              '#E8A0A0',
            ),
          )
          .join('')) +
    hide({ limbs: head, fill: coat, over: chest, marks: mask + (own.stripes ? stripesOn(own.stripes) : '') }) +
    (isHanging
      ? earLimbs.map(limb => hide({ limbs: [limb], fill: darkenColour(coat, 0.16), over: head })).join('')
      : '') +
    markNamedPart('eyes', eyes) +
    brows +
    nose +
    mouth +
    whiskers
  );
}

const stripesOn = (colour: string) =>
  flatShape('M-7 -112L0 -58L7 -112ZM-36 -106L-20 -62L-22 -108ZM36 -106L20 -62L22 -108Z', colour) +
  repeatDrawing(3, i => {
    // The three cheek stripes sit at y -22, 4 and 30. Each tapers from x 110 to a point that moves
    // 3 further inwards per row: 58, 55, 52.
    const y = -22 + i * 26;
    return [-1, 1]
      .map(side => flatShape(`M${side * 110} ${y - 9}L${side * (58 - i * 3)} ${y + 6}L${side * 110} ${y + 9}Z`, colour))
      .join('');
  });
