/*
 * Draws feathered and leather wings as SVG strings and fits one to a posed animal. drawWing picks
 * the colour and a folded or flapping transform, calls one of the two wing painters, then places
 * the result by the shoulder. The feathered wing is two overlapping fans of quills whose roots
 * walk along ROOT, ELBOW and WRIST. Each wing is drawn around its own origin, so the flap has to
 * be applied inside the move to the shoulder.
 */
import type { Joint } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { hide } from '../hide';
import type { PosedAnimal } from './animalKind';
import {
  createArrayOfLength,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkLine,
  interpolate,
  markNamedPart,
  transformDrawing,
} from './drawingKit';

const ROOT = [30, 12] as const;
const ELBOW = [10, -46] as const;
const WRIST = [42, -112] as const;

/**
 * The callback gets 0 for the first quill and 1 for the last, so count must be at least 2; a
 * single quill would divide 0 by 0.
 */
function fan(
  count: number,
  tone: string,
  of: (at: number) => [x: number, y: number, turn: number, long: number],
  arm: readonly BodyPartShape[] = [],
) {
  const quills = createArrayOfLength(count, i => of(i / (count - 1)));
  const along = ([x, y, turn, long]: (typeof quills)[number], part: number): [number, number] => {
    // The angle drops with the square of the distance, so the quill bends gently and its tip ends
    // 7 degrees off the starting direction.
    const way = ((turn - part * part * 7) * Math.PI) / 180;
    return [x + Math.cos(way) * long * part, y + Math.sin(way) * long * part];
  };
  return hide({
    limbs: [
      ...quills.map((quill): BodyPartShape => {
        const joint = (part: number, r: number): Joint => [...along(quill, part), r];
        return { joints: [joint(0, 15), joint(0.5, 20), joint(0.84, 18), joint(1, 7)] };
      }),
      ...arm,
    ],
    fill: tone,
    soft: 4,
    marks: quills
      .slice(1)
      .map((quill, i) => {
        // Because of slice(1), quills[i] is the neighbour before this quill. The line follows the
        // midpoints between the two, from 42% to 88% of their length, so there is one line fewer
        // than there are quills.
        const [last, way] = [quills[i]!, [0.42, 0.66, 0.88] as const];
        const [a, b, c] = way.map(part => {
          const [[ax, ay], [bx, by]] = [along(last, part), along(quill, part)];
          return [(ax + bx) / 2, (ay + by) / 2] as const;
        });
        return inkLine(`M${a!.join(' ')}Q${b!.join(' ')} ${c!.join(' ')}`, darkenColour(tone, 0.34), 4);
      })
      .join(''),
  });
}

export function drawSpreadWing(colour: string, tip = darkenColour(colour, 0.16)) {
  const row = (long: (hand: number) => number) => (at: number) => {
    // Up to 0.56 the quill roots travel from ROOT to WRIST; after that they stay at WRIST and only
    // the angle changes. At 0.28 the root is at ELBOW with a turn of 185 degrees, and at 1 the
    // turn is 246, which points mostly upwards.
    const [arm, hand] = [Math.min(1, at / 0.56), Math.max(0, (at - 0.56) / 0.44)];
    const [a, b, part] = arm < 0.5 ? [ROOT, ELBOW, arm * 2] : [ELBOW, WRIST, arm * 2 - 1];
    return [interpolate(a[0], b[0], part), interpolate(a[1], b[1], part), 178 + arm * 14 + hand * 54, long(at)] as [
      number,
      number,
      number,
      number,
    ];
  };
  // The longer tip row comes first so that the shorter row covers its roots.
  return (
    fan(
      13,
      tip,
      row(at => 88 + Math.sin(at * 1.75) * 118),
    ) +
    fan(
      11,
      colour,
      row(at => 62 + at * 40),
      [
        {
          joints: [
            [36, 16, 20],
            [12, -46, 17],
            [44, -108, 14],
            [30, -156, 4],
          ],
          near: 8,
        },
      ],
    )
  );
}

/** A wing swings back and down. It never becomes so flat that it disappears. */
export function wingTransformAtPhase(phase = 0) {
  // Phases 0 and 1 both give 0, so the beat repeats without a jump. Phase 0.5 gives the full
  // swing: -44 degrees at 0.6 of the height.
  const down = (1 - Math.cos(phase * 2 * Math.PI)) / 2;
  return `rotate(${-44 * down}) scale(1 ${1 - 0.4 * down})`;
}

export function drawLeatherWing(colour: string) {
  const skin = darkenColour(colour, 0.2);
  // The fingers all start at [-8, -132], which is also a joint of the arm below, and the sheet
  // path reaches just past their tips. Move these points together or the skin comes away from the
  // bones.
  const fingers: Joint[][] = [
    [
      [-8, -132, 9],
      [-130, -172, 6],
      [-262, -126, 1.5],
    ],
    [
      [-8, -132, 8],
      [-130, -96, 5],
      [-224, -16, 1.5],
    ],
    [
      [-8, -132, 8],
      [-86, -50, 5],
      [-136, 44, 1.5],
    ],
  ];
  const sheet = 'M12 12L32 -60L-8 -134Q-140 -186 -264 -126Q-212 -84 -226 -14Q-172 -32 -137 46Q-92 4 -36 40Z';
  return (
    `<path d="${sheet}" fill="${skin}" stroke="${INK_COLOUR}" stroke-width="7" stroke-linejoin="round" data-form="lit"/>` +
    flatShape('M-8 -132Q-130 -96 -226 -14Q-172 -32 -137 46Q-86 -50 -8 -132Z', darkenColour(colour, 0.34)) +
    hide({
      limbs: [
        ...fingers.map(joints => ({ joints })),
        {
          joints: [
            [6, 22, 20],
            [30, -58, 13],
            [-8, -132, 10],
            [4, -164, 1],
          ],
        },
      ],
      fill: colour,
      soft: 4,
    })
  );
}

export const drawWing =
  (colour: string | undefined, isLeather: boolean, isFar = false) =>
  ({ shoulder: [sx, sy], deep, phase, coat, isDown, isCurled, isYoung }: PosedAnimal) => {
    const own = colour ?? coat;
    const tone = isFar ? darkenColour(own, 0.3) : own;
    // A curled pose wins over a lying one, and both ignore the phase. The negative x scale mirrors
    // the curled wing.
    const folded = isCurled ? 'scale(-0.86 0.5)' : isDown ? 'scale(0.8 0.6)' : wingTransformAtPhase(phase);
    return markNamedPart(
      'wings',
      transformDrawing(
        `<g transform="${folded}">${isLeather ? drawLeatherWing(tone) : transformDrawing(drawSpreadWing(tone), -14, 6, 1.1)}</g>`,
        sx - deep * (isFar ? -0.1 : 0.35),
        sy - deep * 0.45,
        (isFar ? 0.92 : 1) * (isYoung ? 0.56 : 1),
        isFar ? 16 : 0,
      ),
    );
  };
