/*
 * Draws the coat markings and head ornaments of animals and picks the colours that go with a coat.
 * Most of the drawing functions come in two steps: the first call fixes colour and size, and the
 * function it returns takes a posed animal and draws for that pose. Body markings are measured
 * from the hip, the shoulder and the body depth, while head details go through placeOnAnimalHead
 * or placeJointsOnHead so that they follow the head's position, size and turn.
 */
import type { Joint } from '../../bodies/limbs';
import { mix } from '../../lib/colour';
import { hide } from '../hide';
import type { AnimalKind, PosedAnimal } from './animalKind';
import {
  createArrayOfLength,
  eye,
  flatShape,
  INK_COLOUR,
  inkedEllipse,
  inkedShape,
  inkLine,
  interpolate,
  markNamedPart,
  ovalPath,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';
import { type AnimalHeadShape, placeJointsOnHead } from './heads';

/** Places a drawing that was made for a skull with radius 40 on the animal's head. */
export const placeOnAnimalHead = ({ x, y, r, turn }: AnimalHeadShape, drawing: string, size = 40) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn}) scale(${(r / size).toFixed(3)})">${drawing}</g>`;

/**
 * A sleeping eye is a curve as wide as the open eye that sags by half its radius. The colour
 * applies only to that closed lid.
 */
export const drawAnimalEye = ({ isAsleep }: PosedAnimal, x: number, y: number, r: number, colour = INK_COLOUR) =>
  isAsleep ? inkLine(`M${x - r} ${y}q${r} ${r} ${r * 2} 0`, colour, r * 0.5) : eye(x, y, r);

export const drawStripes =
  (colour: string, count: number, width: number) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep, feet, x, y, r, turn }: PosedAnimal) => {
    // Starts 8 above the given point and narrows to a tip that is tall below it and shifted
    // sideways by lean.
    const wedge = (px: number, py: number, tall: number, wide: number, lean: number) =>
      flatShape(
        `M${px - wide / 2} ${py - 8}Q${px + lean * 0.2} ${py + tall * 0.5} ${px + lean} ${py + tall}Q${px + wide + lean * 0.5} ${py + tall * 0.4} ${px + wide / 2} ${py - 8}Z`,
        colour,
      );
    return (
      repeatDrawing(count, i => {
        // The 0.4 keeps stripes off both ends of the range: with five stripes they fall at 0.08,
        // 0.28 and so on up to 0.88.
        const at = (i + 0.4) / count;
        const [px, py] = [interpolate(hx - deep * 0.6, sx + deep * 0.5, at), interpolate(hy, sy, at) - deep];
        return wedge(px, py, deep * (i % 2 ? 1.5 : 1.15), width * 1.3, i % 2 ? 7 : -8);
      }) +
      feet
        .flatMap(([[fx, fy], [kx, ky]]) =>
          [0.25, 0.6, 0.95].map(at => {
            // Places three short bands at 25, 60 and 95 percent of the way from the first point of
            // the leg to the second.
            const [px, py] = [interpolate(fx, kx, at), interpolate(fy, ky, at)];
            return inkLine(`M${px - 26} ${py - 3}q14 7 24 1`, colour, width * 0.62);
          }),
        )
        .join('') +
      placeOnAnimalHead(
        { x, y, r, turn },
        flatShape('M-16 -44L-8 -14L-2 -42ZM4 -44L8 -20L16 -40ZM-44 6L-12 8L-42 20ZM-40 28L-10 22L-34 42Z', colour),
      )
    );
  };

export const drawSpots =
  (colour: string, size: number, count = 18) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep }: PosedAnimal) =>
    repeatDrawing(count, i => {
      // Multiplying by a fraction and keeping the remainder scatters the spots without randomness,
      // so the same animal gets the same spots on every draw. This value runs from -0.15 to just
      // under 1.15, a little past hip and shoulder.
      const across = ((i * 0.7549 + 0.1) % 1) * 1.3 - 0.15;
      // Ranges from about -0.95 to 0.75 body depths, so the spots lean towards the back.
      const down = (((i * 0.5698) % 1) - 0.56) * 1.7;
      return inkedEllipse(
        interpolate(hx, sx, across),
        interpolate(hy, sy, across) + down * deep,
        size * (0.8 + ((i * 7) % 5) * 0.12),
        size * 0.8,
        colour,
        false,
      );
    });

export const drawPatches =
  (colour: string) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep, x, y, r }: PosedAnimal) =>
    flatShape(ovalPath(hx - deep * 0.1, hy - deep * 0.35, deep * 0.75, deep * 0.6), colour) +
    flatShape(ovalPath(interpolate(hx, sx, 0.56), sy + deep * 0.35, deep * 0.46, deep * 0.4), colour) +
    flatShape(ovalPath(sx + deep * 0.1, sy - deep * 0.6, deep * 0.6, deep * 0.5), colour) +
    flatShape(ovalPath(x - r * 0.1, y - r * 0.3, r * 0.74, r * 0.6), colour);

/**
 * Needs a six-digit colour, and each channel must be below 60. '#2A1A18' counts as dark, '#5A3A2A'
 * does not because its red is 90. A short form such as '#000' gives NaN for the last channel and
 * so counts as not dark.
 */
export const isDarkColour = (colour: string) =>
  [1, 3, 5].every(at => Number.parseInt(colour.slice(at, at + 2), 16) < 0x3c);
export const visibleCoatColour = (asked: string) => (isDarkColour(asked) ? mix(asked, '#5A5870', 0.3) : asked);

/**
 * A kind may give a fixed tail colour or a function of the coat; when it gives neither, the tail
 * takes the coat colour.
 */
export const tailColourFor = ({ tailColour = coat => coat }: Pick<AnimalKind, 'tailColour'>, coat: string) =>
  typeof tailColour === 'string' ? tailColour : tailColour(coat);

/**
 * Matches when all three channels are at least D0. '#F4F2EC' gets a softened line mixed from the
 * coat, while '#D8C4B0' fails on green and gets the dark brown.
 */
export const coatLineColour = (coat: string) =>
  /^#[d-f].[d-f].[d-f]/i.test(coat) ? mix(coat, '#78748E', 0.5) : '#2A1A18';

export const drawMane =
  (colour: string) =>
  ({ x, y, r, turn, shoulder: [sx, sy], deep, isRunning }: PosedAnimal) => {
    const [[px, py]] = placeJointsOnHead({ x, y, r, turn }, [[-0.55, -0.75, 1]]) as [Joint];
    // The end of the mane, behind and above the shoulder; the locks are spread from the back of
    // the head to here.
    const [wx, wy] = [sx - deep * 0.28, sy - deep * 0.78];
    const locks = createArrayOfLength(6, i => {
      const at = i / 5;
      const [lx, ly] = [interpolate(px, wx, at) + r * 0.12, interpolate(py, wy, at) - Math.sin(at * 3.1) * r * 0.1];
      // When running, all locks stream back 2.1 head radii and barely fall. Otherwise they hang,
      // shorter towards the shoulder: with r 40 the first falls 80 and the last 64.
      const [back, fall] = isRunning ? [-r * 2.1, r * 0.1] : [-r * (0.62 - at * 0.2), r * (2 - at * 0.4)];
      return {
        joints: [
          [lx, ly, r * 0.42],
          [lx + back * 0.5 - r * 0.16, ly + fall * 0.5, r * 0.42],
          [lx + back, ly + fall, r * 0.04],
        ] as Joint[],
        near: i % 2 ? 6 : 0,
      };
    });
    const fringe = {
      joints: placeJointsOnHead({ x, y, r, turn }, [
        [-0.4, -0.94, 0.3],
        [0, -0.9, 0.26],
        [0.2, -0.46, 0.04],
      ]),
      near: 8,
    };
    return markNamedPart('mane', hide({ limbs: [...locks, fringe], fill: colour, soft: 5 }));
  };

/**
 * The path is made for a skull of radius 40. Young animals get it at half size, shifted by -4 and
 * -12.
 */
export const drawHorns = (d: string, colour: string) => (at: PosedAnimal) =>
  markNamedPart(
    'horn',
    placeOnAnimalHead(at, at.isYoung ? transformDrawing(inkedShape(d, colour), -4, -12, 0.5) : inkedShape(d, colour)),
  );

const branched = (...branches: (readonly (readonly number[])[])[]) => branches;
/**
 * Each branch is a list of x, y and radius in head units, which placeJointsOnHead turns into
 * joints. Negative y points up, and the radius shrinks towards the tip. The moose's points come
 * from a table holding the start and the end of each one.
 */
const ANTLERS = {
  stag: branched(
    [
      [-0.3, -0.8, 0.3],
      [-1.02, -1.9, 0.25],
      [-1.1, -3.1, 0.21],
      [-0.34, -4.2, 0.06],
    ],
    [
      [-0.62, -1.3, 0.21],
      [-0.1, -1.9, 0.19],
      [0.16, -2.5, 0.06],
    ],
    [
      [-1.08, -2.2, 0.21],
      [-0.5, -2.8, 0.18],
      [-0.3, -3.4, 0.06],
    ],
    [
      [-1.1, -3, 0.19],
      [-1.5, -3.5, 0.18],
      [-1.54, -4, 0.06],
    ],
  ),
  moose: branched(
    [
      [-0.2, -0.7, 0.2],
      [-0.9, -1.2, 0.22],
      [-1.7, -1.7, 0.5],
      [-2.3, -2.3, 0.34],
    ],
    ...[
      [-1.1, -1.3, -0.7, -2.5],
      [-1.5, -1.6, -1.26, -2.9],
      [-1.9, -1.9, -1.9, -3.2],
      [-2.2, -2.2, -2.6, -3.3],
      [-2.4, -2.2, -3.2, -2.9],
    ].map(([x, y, tx, ty]) => [
      [x!, y!, 0.24],
      [tx!, ty!, 0.04],
    ]),
  ),
};

/**
 * The far antler reuses the same branches, slightly smaller and moved forward, in a darker colour.
 * The stag's highest tip goes from -0.34, -4.2 to about 0.21, -3.85.
 */
export const drawAntlers =
  (name: keyof typeof ANTLERS, isFar = false) =>
  (at: PosedAnimal) =>
    markNamedPart(
      'antlers',
      hide({
        limbs: ANTLERS[name].map(branch => ({
          joints: placeJointsOnHead(
            at,
            branch.map(([x, y, r]) => (isFar ? [x! * 0.86 + 0.5, y! * 0.94 + 0.1, r!] : [x!, y!, r!])),
          ),
        })),
        fill: isFar ? '#9A7650' : '#C8A070',
        soft: 4,
        isFar,
      }),
    );

export const drawTusk = (at: PosedAnimal) =>
  placeOnAnimalHead(at, inkedShape('M20 24C36 54 62 60 78 42C60 46 46 36 42 18Z', '#FFF8E4'));
