/*
 * Draws side-view birds as SVG strings from their measurements. The stance is worked out first as
 * breast, rump and head positions, and the legs, body, neck and markings are then built between
 * those points. Wings and tail are made at a standard size and scaled to the body. The head lookup
 * uses the same placement step, so it needs no drawing.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { strideAt } from '../../bodies/steps';
import { hide } from '../hide';
import type { AnimalGait } from './anatomy';
import { type BirdFeatures, birdBeaks, birdTails } from './bird';
import { birdKinds } from './birdKinds';
import { placeOnAnimalHead } from './coatDetails';
import {
  createArrayOfLength,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedShape,
  inkLine,
  interpolate,
  markNamedPart,
  transformDrawing,
} from './drawingKit';
import type { AnimalHeadShape } from './heads';
import { drawSpreadWing, wingTransformAtPhase } from './wings';

/**
 * Fans out the feathers around the rump, which is the origin here.
 */
function tailOf(name: keyof typeof birdTails, colour: string) {
  const { long, turns, wide } = birdTails[name];
  const limbs = turns.map((turn, i): BodyPartShape => {
    // A turn of 0 points straight back along negative x. Because y grows downwards, a turn of 28
    // gives 208 degrees and raises the feather.
    const way = ((180 + turn) * Math.PI) / 180;
    // Bends the feathers: the middle plume gets 44 and the outer ones 24. Positive sway lowers the
    // middle of a feather and lifts its end, and the negative value for cock does the reverse.
    const sway = name === 'plume' ? 44 - Math.abs(i - 2) * 10 : name === 'cock' ? -26 : 0;
    const at = (part: number, r: number, up: number): Joint => [
      20 + Math.cos(way) * long * part + (name === 'cock' ? up * 0.4 : 0),
      Math.sin(way) * long * part + up,
      r,
    ];
    return { joints: [at(0, wide, 0), at(0.6, wide * 1.15, sway * 0.5), at(1, wide * 0.2, -sway)], near: i * 4 };
  });
  return hide({ limbs, fill: colour, soft: 4 });
}

/**
 * Four feathers fan backwards with tips at x -84, -100, -116 and -132. The shoulder piece comes
 * second, laid over them, so it hides their roots.
 */
function foldedWing(colour: string) {
  const feathers = createArrayOfLength(
    4,
    (i): BodyPartShape => ({
      joints: [
        [44 - i * 14, 4 + i * 2, 17],
        [-14 - i * 14, 16 - i * 3, 15],
        [-84 - i * 16, 22 - i * 7, 2],
      ],
      near: 12 - i * 4,
    }),
  );
  return (
    hide({ limbs: feathers, fill: darkenColour(colour, 0.18), soft: 4 }) +
    hide({
      limbs: [
        {
          joints: [
            [44, 0, 26],
            [4, 2, 24],
            [-44, 8, 8],
          ],
        },
      ],
      fill: colour,
      over: feathers,
    })
  );
}

function placesOf({ long, deep, leg, neck, head, beak, tilt = 12 }: BirdFeatures, gait: AnimalGait) {
  const flies = gait === 'run';
  const isDown = gait === 'sleep' || gait === 'lie' || (gait === 'sit' && beak === 'duck');
  const turn = flies ? -10 : gait === 'graze' ? 14 : isDown ? -4 : -tilt;
  const way = (turn * Math.PI) / 180;
  // Height of the body centre above a ground at 150. With legs of 40 and a depth of 50 it is 63,
  // or 101 when down, as the legs then count as 2. A flying bird is centred on 0 instead.
  const up = flies ? 0 : 150 - (isDown ? 2 : leg) - deep * 0.94;
  // Rotates a point about the body centre. A negative turn raises the breast, which lies at
  // positive x, and lowers the rump.
  const at = (x: number, y: number): [number, number] => [
    x * Math.cos(way) - y * Math.sin(way),
    up + x * Math.sin(way) + y * Math.cos(way),
  ];
  const [breast, rump] = [at(long / 2, 0), at(-long / 2, 0)];
  const [bx, by] = breast;
  const isLong = Math.abs(neck[1]) > 80;
  // Sleeping draws the head back over the breast. Grazing sets it by the ground rather than the
  // neck: a head of 20 is centred at 120 and so ends 10 above the ground. Long necks stretch
  // forward in flight, with a height of -100 turning into 80 of reach.
  const skull: [number, number] =
    gait === 'sleep'
      ? [bx - deep * 0.35, by - deep * 0.86]
      : gait === 'graze'
        ? [bx + Math.abs(neck[1]) * 0.66 + deep * 0.3, 150 - head * 1.5]
        : flies && isLong
          ? [bx - neck[1] * 0.8, by - 24]
          : flies
            ? [bx + neck[0] + deep * 0.45, by + neck[1] * 0.5]
            : [bx + neck[0], by + neck[1]];
  const nod = gait === 'graze' ? 46 : gait === 'howl' ? -34 : gait === 'sleep' ? 24 : 0;
  return {
    flies,
    isDown,
    isLong,
    turn,
    breast,
    rump,
    head: { x: skull[0], y: skull[1], r: head, turn: nod } as AnimalHeadShape,
  };
}

/**
 * Removes the keys altogether, so the later fallbacks apply: the wing becomes a darker shade of
 * the new colour and the other patches are not drawn.
 */
const inOne = ({
  headColour: _,
  ring: _ring,
  breast: _breast,
  belly: _belly,
  wing: _wing,
  ...own
}: BirdFeatures): BirdFeatures => own;

const STEP = [0.55, 0.5, 0.36] as const;

function bird(kind: BirdFeatures, colour = kind.coat, gait: AnimalGait = 'stand', phase?: number): string {
  const own = kind.isPlain && colour !== kind.coat ? inOne(kind) : kind;
  const { long, deep, leg, neck, beak, tail } = own;
  const { flies, isDown, isLong, turn, breast, rump, head } = placesOf(own, gait);
  const [[bx, by], [rx, ry], { x, y, r }] = [breast, rump, head];
  const wing = own.wing ?? darkenColour(colour, 0.16);
  // Tail and wings are laid out for a body 130 long; one of 65 gets them at half size.
  const scale = long / 130;
  const foot = own.legColour ?? '#E8963A';
  const [mx, my] = [(rx + bx) / 2, (ry + by) / 2];
  // Flying, lying and very short-legged birds show no legs. The first leg is the far one, darker
  // and drawn before the other.
  const legs =
    flies || isDown || leg <= 8
      ? ''
      : [0.24, -0.06]
          .map((part, i) => {
            // Keeps legs between 3.6 and 6 thick: a length of 20 would give 2.8 and becomes 3.6,
            // while 50 would give 7 and becomes 6.
            const thin = Math.max(3.6, Math.min(6, leg * 0.14));
            // The second leg runs half a cycle behind the first, so the feet alternate. Without a
            // phase both stay planted.
            const [out, up] = gait === 'walk' && phase !== undefined ? strideAt(STEP, phase, i / 2) : [0, 0];
            const [lx, low] = [long * part + out * leg, 146 - up * leg];
            return hide({
              limbs: [
                {
                  joints: [
                    [long * part - 4, my + deep * 0.5, deep * 0.3],
                    [(lx + long * part) / 2 - 6, 150 - leg * 0.72, thin * 1.2],
                    [lx, low, thin],
                  ],
                },
                {
                  joints: [
                    [lx, low, thin],
                    [lx + 22, low + 1, thin * 0.8],
                  ],
                },
                {
                  joints: [
                    [lx, low, thin],
                    [lx - 13, low + 1, thin * 0.7],
                  ],
                },
              ],
              fill: i ? foot : darkenColour(foot, 0.25),
              soft: 3,
            });
          })
          .join('');
  // Gives a long neck its S shape: the lower joint moves 18 forward and an added upper one 10.8
  // back. In flight the neck stays straight.
  const bend = isLong && !flies ? 18 : 0;
  const limbs: BodyPartShape[] = [
    {
      joints: [
        [rx - deep * 0.1, ry - deep * 0.1, deep * 0.34],
        [interpolate(rx, bx, 0.45), interpolate(ry, by, 0.45) + deep * 0.04, deep * 0.96],
        [bx, by, deep * 0.84],
      ],
    },
    {
      joints: [
        [bx - deep * 0.2, by - deep * 0.1, deep * 0.7],
        [bx + (x - bx) * 0.36 + bend, by + (y - by) * 0.4, isLong ? neck[2] * 1.25 : (neck[2] + deep * 0.5) * 0.62],
        ...(bend ? [[interpolate(bx, x, 0.5) - bend * 0.6, by + (y - by) * 0.74, neck[2]] as Joint] : []),
        [x - r * 0.1, y + r * 0.1, neck[2]],
      ],
    },
    { joints: [[x, y, r]], near: r * 0.2 },
  ];
  const cap = own.headColour
    ? flatShape(
        tubePath([x, y, r * 1.25], [interpolate(x, bx, 0.4), interpolate(y, by, 0.4), neck[2] * 1.15]),
        own.headColour,
      )
    : '';
  const belly = own.belly
    ? flatShape(
        tubePath(
          [rx + deep * 0.5, ry + deep * 0.6, deep * 0.3],
          [mx + deep * 0.4, my + deep * 0.75, deep * 0.5],
          [bx + deep * 0.45, by + deep * 0.1, deep * 0.5],
          [interpolate(bx, x, 0.7) + deep * 0.4, interpolate(by, y, 0.7), neck[2] * 0.6],
        ),
        own.belly,
      )
    : '';
  const front = own.breast
    ? flatShape(
        tubePath(
          [bx + deep * 0.5, by + deep * 0.5, deep * 0.6],
          [bx + deep * 0.3, by - deep * 0.1, deep * 0.6],
          [interpolate(bx, x, 0.5), interpolate(by, y, 0.5), neck[2] * 1.2],
        ),
        own.breast,
      )
    : '';
  const ring = own.ring
    ? inkLine(
        `M${interpolate(x, bx, 0.46) - neck[2] * 1.6} ${interpolate(y, by, 0.46) - 4}Q${interpolate(x, bx, 0.46)} ${interpolate(y, by, 0.46) + 9} ${interpolate(x, bx, 0.46) + neck[2] * 1.7} ${interpolate(y, by, 0.46) - 2}`,
        own.ring,
        9,
      )
    : '';
  const beating = (drawn: string) => `<g transform="${wingTransformAtPhase(phase)}">${drawn}</g>`;
  const size = Math.max(5, r * 0.2);
  // Relative to the head's centre, because the eyes are put in a group that is moved and turned
  // with the head.
  const [ex, ey] = [r * 0.36, -r * 0.18];
  // Closed eyes are a plain arc outside the named part. With an iris, discs of 0.78 and 0.42 of
  // the eye size are stacked on the dark one, leaving a dark rim around the colour.
  const eyes =
    gait === 'sleep'
      ? inkLine(`M${ex - size} ${ey}q${size} ${size} ${size * 2} 0`, INK_COLOUR, Math.max(4, r * 0.12))
      : markNamedPart(
          'eyes',
          inkedCircle(ex, ey, size, INK_COLOUR, false) +
            (own.iris
              ? inkedCircle(ex, ey, size * 0.78, own.iris, false) +
                inkedCircle(ex + size * 0.1, ey, size * 0.42, INK_COLOUR, false)
              : '') +
            inkedCircle(ex + size * 0.3, ey - size * 0.38, size * 0.32, '#FFFFFF', false),
        );
  const bill = own.beakColour ?? '#F2A83A';
  // Painted from back to front. In flight the far wing comes first in a darker shade and the near
  // one after the body, both beating with the same phase. The beak precedes the body, so the head
  // covers its root.
  return (
    (flies
      ? markNamedPart(
          'wings',
          transformDrawing(
            beating(drawSpreadWing(darkenColour(wing, 0.3), own.quills && darkenColour(own.quills, 0.3))),
            mx + 26,
            my - 6,
            scale * 0.94,
            24,
          ),
        )
      : '') +
    transformDrawing(tailOf(tail, own.tailColour ?? wing), rx, ry, scale, turn) +
    legs +
    placeOnAnimalHead(
      head,
      inkedShape(birdBeaks[beak], bill) +
        inkLine(
          `M30 ${beak === 'duck' ? 8 : 5}L${beak === 'long' ? 90 : 52} ${beak === 'duck' ? 10 : 7}`,
          darkenColour(bill, 0.4),
          4,
        ),
    ) +
    hide({ limbs, fill: colour, marks: belly + front + cap + ring }) +
    (flies
      ? markNamedPart('wings', transformDrawing(beating(drawSpreadWing(wing, own.quills)), mx - 8, my - 2, scale))
      : transformDrawing(foldedWing(wing), mx + deep * 0.1, my - deep * 0.08, scale * Math.max(0.8, deep / 48), turn)) +
    `<g transform="translate(${x} ${y}) rotate(${head.turn})">${eyes}</g>` +
    (own.more?.(head) ?? '')
  );
}

/**
 * Gives undefined for a name that is not a bird.
 */
export function findBirdHeadArea(name: string, gait: AnimalGait = 'stand') {
  const own = (birdKinds as Record<string, BirdFeatures>)[name];
  return own && placesOf(own, gait).head;
}

/**
 * The hummingbird is drawn in flight whatever gait is asked for; its phase still drives the wings.
 */
export const birds = Object.fromEntries(
  Object.entries(birdKinds).map(([name, own]) => [
    name,
    (colour?: string, gait?: AnimalGait, phase?: number) =>
      bird(own, colour, name === 'hummingbird' ? 'run' : gait, phase),
  ]),
) as Record<keyof typeof birdKinds, (colour?: string, gait?: AnimalGait, phase?: number) => string>;
