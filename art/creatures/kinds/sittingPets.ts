/*
 * Builds a cat, a dog and an owl, all facing the viewer, as strings of SVG. Each function derives
 * its colours from the asked coat, lays out limbs as joints of x, y and radius around the line x =
 * 0, and passes them to hide. The pieces are then joined with +, and SVG paints in document order,
 * so the order of the terms decides what lies in front. All three take their eyes from gaze, and
 * no state is kept between calls.
 */
import { tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { mix } from '../../lib/colour';
import { hide } from '../hide';
import type { AnimalGait } from './anatomy';
import { isDarkColour, visibleCoatColour } from './coatDetails';
import {
  createArrayOfLength,
  createMirroredShapes,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedShape,
  inkLine,
  lightenColour,
  markNamedPart,
  transformDrawing,
} from './drawingKit';
import { drawSpreadWing } from './wings';

/**
 * Only the eye centres are mirrored. The shifts of pupil and highlight keep their sign, so both
 * eyes look the same way and are lit from the same side: with x = 35 and r = 20 the highlights sit
 * at -28.2 and 41.8. slit is the pupil's half width as a share of r; above 0.8 the pupil would
 * reach past the iris on one side.
 */
const gaze = (x: number, y: number, r: number, iris: string, slit = 0.5) =>
  markNamedPart(
    'eyes',
    [-1, 1]
      .map(
        side =>
          `<ellipse cx="${side * x}" cy="${y}" rx="${r * 1.06}" ry="${r * 1.14}" fill="${INK_COLOUR}"/>` +
          `<ellipse data-iris="1" cx="${side * x}" cy="${y + r * 0.06}" rx="${r * 0.86}" ry="${r * 0.94}" fill="${iris}"/>` +
          `<ellipse cx="${side * x + r * 0.06}" cy="${y + r * 0.04}" rx="${r * slit}" ry="${r * 0.74}" fill="${INK_COLOUR}"/>` +
          `<circle cx="${side * x + r * 0.34}" cy="${y - r * 0.38}" r="${r * 0.28}" fill="#FFFFFF"/>`,
      )
      .join(''),
  );

export const sittingPets = {
  cat: (asked = '#E08A3E') => {
    const c = visibleCoatColour(asked);
    // The test reads the asked colour and not c, here and further down, so whatever
    // visibleCoatColour changes cannot flip the choice between the dark and the light scheme. A
    // dark coat gets a lighter shade of itself instead of cream.
    const pale = isDarkColour(asked) ? lightenColour(c, 0.12) : '#FFF4E4';
    // The ears belong to the head list, so they share its fill. Each tapers from radius 30 to 2,
    // and the pink inner ears below follow the same line with smaller radii; move both together.
    const head: BodyPartShape[] = [
      { joints: [[0, -88, 67]] },
      {
        joints: [
          [-54, -62, 28],
          [0, -56, 44],
          [54, -62, 28],
        ],
      },
      ...createMirroredShapes(4, [50, -122, 30], [70, -156, 17], [82, -190, 2]),
    ];
    const body: BodyPartShape[] = [
      {
        joints: [
          [0, -34, 44],
          [0, 40, 58],
          [0, 104, 64],
        ],
      },
      ...createMirroredShapes(6, [50, 112, 42], [58, 152, 16]),
    ];
    // The paws reach from about y = 136 to 170. The pale band passed as marks starts at 138 and is
    // wider than both legs together, so one path serves either side.
    const legs = createMirroredShapes(26, [17, 64, 17], [21, 118, 16], [25, 153, 17]);
    // The tail comes first so that the body hides its root, and the head comes after the legs. The
    // forehead stripes are left out on a dark coat, where only the lighter muzzle and the yellow
    // iris set off the face.
    return (
      hide({
        limbs: [
          {
            joints: [
              [56, 138, 16],
              [122, 140, 16],
              [146, 92, 14],
              [120, 54, 10],
            ],
          },
        ],
        fill: c,
      }) +
      hide({
        limbs: body,
        fill: c,
        marks: flatShape(tubePath([0, -10, 40], [0, 40, 34], [0, 84, 14]), pale),
      }) +
      legs
        .map(leg => hide({ limbs: [leg], fill: c, over: body, marks: flatShape('M-90 138H90V190H-90Z', pale) }))
        .join('') +
      hide({
        limbs: head,
        fill: c,
        over: body,
        marks:
          flatShape(tubePath([-17, -48, 25], [17, -48, 25]), pale) +
          (isDarkColour(asked) ? '' : inkLine('M-20 -142V-116M0 -146V-112M20 -142V-116', darkenColour(c, 0.3), 8)),
      }) +
      createMirroredShapes(0, [54, -126, 15], [68, -152, 9], [77, -174, 1])
        .map(({ joints }) => flatShape(tubePath(...joints), mix(c, '#F0909A', 0.6)))
        .join('') +
      gaze(35, -84, 20, isDarkColour(asked) ? '#F2E04A' : '#A8D84A', 0.36) +
      flatShape('M-10 -60H10Q8 -50 0 -48Q-8 -50 -10 -60Z', '#D8607A') +
      inkLine('M0 -48C-2 -36 -14 -34 -22 -40M0 -48C2 -36 14 -34 22 -40', darkenColour(c, 0.6), 4.5) +
      inkLine('M-46 -52L-108 -62M-46 -44L-106 -38M46 -52L108 -62M46 -44L106 -38', '#FFFFFF', 3)
    );
  },
  dog: (asked = '#C88A4E') => {
    const c = visibleCoatColour(asked);
    const pale = isDarkColour(asked) ? lightenColour(c, 0.12) : '#FFF2E0';
    // A dark coat darkens its own colour for the ears, while a lighter one is pulled a little over
    // halfway towards brown, so the ears differ from the head either way.
    const ear = isDarkColour(asked) ? darkenColour(c, 0.3) : mix(c, '#5A2E1E', 0.55);
    const head: BodyPartShape[] = [
      { joints: [[0, -102, 70]] },
      {
        joints: [
          [-40, -84, 36],
          [40, -84, 36],
        ],
      },
      { joints: [[0, -50, 46]], near: 22 },
    ];
    const body: BodyPartShape[] = [
      {
        joints: [
          [0, -24, 46],
          [0, 40, 60],
          [0, 104, 64],
        ],
      },
      ...createMirroredShapes(6, [54, 114, 40], [62, 152, 18]),
    ];
    // Kept apart from the head list because the ears have their own fill. They start inside the
    // skull and hang outside the cheeks, which end at x = 76, so they have to be painted after the
    // head.
    const ears = createMirroredShapes(14, [62, -136, 24], [100, -96, 27], [104, -40, 20]);
    const legs = createMirroredShapes(26, [20, 66, 19], [24, 116, 18], [28, 153, 19]);
    // The collar follows the body directly, as it lies across the chest. The mouth line comes
    // after the tongue, so it runs over the tongue's top edge.
    return (
      hide({
        limbs: [
          {
            joints: [
              [56, 134, 17],
              [118, 120, 15],
              [150, 62, 8],
            ],
          },
        ],
        fill: c,
      }) +
      hide({
        limbs: body,
        fill: c,
        marks: flatShape(tubePath([0, 10, 36], [0, 50, 34], [0, 88, 14]), pale),
      }) +
      inkedShape('M-58 -8C-30 18 30 18 58 -8L62 12C32 40 -32 40 -62 12Z', '#3A7AE0') +
      legs
        .map(leg => hide({ limbs: [leg], fill: c, over: body, marks: flatShape('M-90 138H90V190H-90Z', pale) }))
        .join('') +
      hide({
        limbs: head,
        fill: c,
        over: body,
        marks: flatShape(tubePath([0, -160, 10], [0, -100, 13], [0, -50, 50]), pale),
      }) +
      ears.map(limb => hide({ limbs: [limb], fill: ear, over: head })).join('') +
      gaze(34, -98, 15, '#5A341E', 0.6) +
      flatShape(tubePath([-13, -66, 11], [13, -66, 11]), '#1E1A22') +
      flatShape('M-14 -34C-14 -6 14 -6 14 -34Z', '#F07A8A') +
      inkLine('M0 -56V-42C-8 -30 -24 -30 -32 -40M0 -42C8 -30 24 -30 32 -40', darkenColour(c, 0.65), 5)
    );
  },
  // Only the gait 'run' opens the wings; an omitted gait or another value gives the perched owl.
  owl: (asked = '#8A6244', gait?: AnimalGait) => {
    const c = visibleCoatColour(asked);
    const pale = lightenColour(c, isDarkColour(asked) ? 0.2 : 0.6);
    // Head, trunk and ear tufts form one list, so the owl has no separate head to paint and its
    // wings are placed over this whole shape.
    const body: BodyPartShape[] = [
      {
        joints: [
          [0, -66, 84],
          [0, 30, 90],
          [0, 104, 46],
        ],
      },
      ...createMirroredShapes(0, [58, -118, 30], [86, -168, 3]),
    ];
    const flies = gait === 'run';
    const wings = createMirroredShapes(14, [84, -10, 22], [88, 60, 27], [58, 134, 4]);
    const flakes = createArrayOfLength(9, i => {
      // Nine flakes fall in three rows, with the middle row pushed 14 to the right like roof
      // tiles. For i = 4 the column is 1 and the row is 1, so x = 0 + 14 and y = 24 + 30 = 54.
      const [x, y] = [((i % 3) - 1) * 30 + (Math.floor(i / 3) % 2 ? 14 : 0), 24 + Math.floor(i / 3) * 30];
      return inkLine(`M${x - 11} ${y}q11 15 22 0`, darkenColour(pale, 0.28), 6);
    }).join('');
    // Built once for the left side; the right wing is the same string under scale(-1 1), which
    // works because the owl is centred on x = 0.
    const spread = transformDrawing(drawSpreadWing(c), -62, 34, 1.12, -16);
    // Spread wings go behind everything, while folded wings go in front of the body, so the two
    // sets sit at different places and only one is filled. The toes reach 12 to either side of the
    // lower leg joint: for x = 26, from 14 to 38.
    return (
      (flies ? `${spread}<g transform="scale(-1 1)">${spread}</g>` : '') +
      createMirroredShapes(0, [24, 138, 8], [26, 164, 7])
        .map(({ joints }) =>
          hide({
            limbs: [
              { joints },
              {
                joints: [
                  [joints[1]![0] - 12, 166, 6],
                  [joints[1]![0] + 12, 166, 6],
                ],
              },
            ],
            fill: '#F2A03A',
            soft: 3,
          }),
        )
        .join('') +
      hide({ limbs: body, fill: c, marks: flatShape(tubePath([0, 24, 54], [0, 96, 40]), pale) + flakes }) +
      (flies ? [] : wings).map(limb => hide({ limbs: [limb], fill: darkenColour(c, 0.16), over: body })).join('') +
      createMirroredShapes(0, [42, -62, 43], [42, -62, 43])
        .map(({ joints }) => flatShape(tubePath(...joints), pale))
        .join('') +
      gaze(38, -62, 26, '#F8C23A', 0.56) +
      inkedShape('M-13 -40Q0 -48 13 -40L0 -6Z', '#F2A03A') +
      inkLine('M-92 -104Q-46 -118 -10 -76M92 -104Q46 -118 10 -76', darkenColour(c, 0.35), 12)
    );
  },
};
