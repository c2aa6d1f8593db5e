/*
 * Draws sea creatures and a few shore finds as SVG strings, one function per creature, taking a
 * main colour and for some a gait. Bodies are lists of joints with a position and a radius, which
 * hide turns into a drawing; simpler creatures are assembled from inked paths. Pieces are joined
 * from back to front, with faces usually near the end. Where a fin or wing lies across a body, the
 * body's limbs are kept in a variable and handed to a second hide call as well, so both drawings
 * work from the same shape.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { hide } from '../hide';
import type { AnimalGait } from './anatomy';
import {
  createArrayOfLength,
  createMirroredShapes,
  darkenColour,
  eye,
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkedTube,
  inkLine,
  joined,
  lightenColour,
  markNamedPart,
  repeatDrawing,
} from './drawingKit';

/**
 * Takes the near value first so that any number of joints can follow. A joint is x, y and radius,
 * and a small last radius such as 2 gives a pointed tip.
 */
const limb = (near: number, ...joints: Joint[]): BodyPartShape => ({ joints, near });
/**
 * Changes the drawing only for the run gait: it is tilted and nine drops of spray are added. The
 * drops stay outside the rotated group, so the splash remains level while the animal tilts. They
 * form an arch, since the cosine lifts the middle ones: at the centre y is 96 - 70 = 26 before the
 * stagger, at the ends about 91. With wide 110 they span x from -121 to 121.
 */
const leaping = (drawing: string, gait: AnimalGait | undefined, turn: number, wide: number) =>
  gait === 'run'
    ? `<g transform="rotate(${turn})">${drawing}</g>${repeatDrawing(9, i => {
        const at = i / 8 - 0.5;
        return inkedEllipse(
          at * wide * 2.2,
          96 - Math.cos(at * 3) * 70 + (i % 3) * 18,
          9 - (i % 3) * 2,
          12 - (i % 2) * 4,
          '#E8F8FF',
          false,
        );
      })}`
    : drawing;

export const seaAnimals = {
  // The side fin is a drawing of its own, in a slightly darker tone, laid across the body. The
  // teeth come before the mouth line, so the line covers their upper edge.
  shark: (c = '#6A8098') => {
    const body = [limb(0, [-170, 2, 9], [-90, 2, 35], [40, 0, 55], [130, -6, 40], [192, -10, 13])];
    return (
      hide({
        limbs: [
          ...body,
          limb(0, [10, -40, 30], [30, -96, 16], [34, -142, 2]),
          limb(0, [-160, 0, 12], [-196, -54, 14], [-226, -106, 2]),
          limb(0, [-160, 4, 12], [-194, 38, 12], [-216, 72, 2]),
        ],
        fill: c,
        marks:
          flatShape('M-150 20C-60 30 90 32 210 0V90H-150Z', '#F4F6FA') +
          inkLine(
            'M62 -20C56 -4 56 10 62 22M80 -20C74 -4 74 10 80 22M98 -18C92 -4 92 8 98 20',
            darkenColour(c, 0.4),
            5,
          ),
      }) +
      hide({ limbs: [limb(0, [20, 34, 18], [-10, 84, 13], [-40, 118, 2])], fill: darkenColour(c, 0.1), over: body }) +
      flatShape('M112 22C136 34 160 28 182 10L168 30L158 20L146 36L136 24L124 34Z', '#FFFFFF') +
      inkLine('M108 20C134 34 162 28 186 8', INK_COLOUR, 5) +
      eye(140, -18, 9) +
      inkLine('M122 -36L152 -30', darkenColour(c, 0.5), 6)
    );
  },
  // The spout is dropped while leaping, as it would tilt along with the body. The head is on the
  // right, so the turn of -54 degrees lifts it and lowers the tail.
  whale: (c = '#3E6AA8', gait?: AnimalGait) => {
    const body = [limb(0, [-196, -44, 9], [-140, 6, 32], [-30, 18, 82], [80, 14, 90], [146, 26, 58])];
    return leaping(
      (gait === 'run'
        ? ''
        : inkLine('M40 -84C34 -140 0 -156 -22 -144M40 -84C48 -140 80 -156 102 -144', '#D8F2FF', 12)) +
        hide({
          limbs: [
            ...body,
            limb(0, [-190, -38, 12], [-224, -64, 20], [-254, -102, 2]),
            limb(0, [-190, -38, 12], [-158, -76, 20], [-126, -108, 2]),
          ],
          fill: c,
          marks:
            flatShape('M-120 44C-30 74 90 74 230 34V160H-120Z', '#E4EEFA') +
            inkLine('M-60 72C0 90 90 92 200 66M-40 90C20 106 100 106 180 86M0 104C40 114 90 114 150 102', '#8AA8CC', 5),
        }) +
        hide({
          limbs: [limb(0, [20, 56, 24], [-26, 106, 20], [-74, 126, 3])],
          fill: darkenColour(c, 0.12),
          over: body,
        }) +
        inkLine('M204 36C170 62 130 62 104 52', darkenColour(c, 0.5), 6) +
        eye(120, 20, 10),
      gait,
      -54,
      110,
    );
  },
  // The snout is a second limb that starts inside the head, and both belong to body so that the
  // fin is laid over the complete shape. The leap is flatter than the whale's, at -26 degrees, and
  // the spray is narrower.
  dolphin: (c = '#6A9AC8', gait?: AnimalGait) => {
    const body = [
      limb(0, [-172, 70, 8], [-112, 22, 25], [-20, -16, 48], [66, -2, 43], [112, 24, 25]),
      limb(0, [110, 28, 16], [174, 54, 9]),
    ];
    return leaping(
      hide({
        limbs: [
          ...body,
          limb(0, [-14, -44, 24], [-40, -92, 12], [-62, -126, 2]),
          limb(0, [-166, 66, 10], [-204, 74, 13], [-236, 100, 2]),
          limb(0, [-166, 66, 10], [-176, 108, 13], [-190, 144, 2]),
        ],
        fill: c,
        marks: flatShape('M-90 40C0 20 60 26 110 46L190 66L120 120H-90Z', '#F0F6FC'),
      }) +
        hide({ limbs: [limb(0, [24, 22, 17], [2, 66, 13], [-26, 98, 2])], fill: darkenColour(c, 0.1), over: body }) +
        eye(98, 6, 9) +
        inkLine('M120 44C136 54 152 56 172 58', darkenColour(c, 0.5), 5),
      gait,
      -26,
      100,
    );
  },
  octopus: (c = '#C85A8A') => {
    // Builds an arm and its mirror image, so the four calls below give eight arms. The radii 19,
    // 14, 10, 6 and 2 are matched to the points by position, so way must have no more than five
    // entries; a sixth would get an undefined radius.
    const arm = (x: number, way: readonly [number, number][], near: number): BodyPartShape[] =>
      createMirroredShapes(near, [x, 10, 26], ...way.map(([px, py], i): Joint => [px, py, [19, 14, 10, 6, 2][i]!]));
    // The pairs go from the outermost to the innermost, and their near values rise from -8 to 12.
    // The head is given 10, which lies between the last two pairs.
    const arms = [
      ...arm(
        60,
        [
          [120, 30],
          [168, 4],
          [178, -44],
          [146, -60],
          [134, -34],
        ],
        -8,
      ),
      ...arm(
        54,
        [
          [112, 78],
          [166, 96],
          [190, 66],
          [172, 44],
          [156, 60],
        ],
        0,
      ),
      ...arm(
        36,
        [
          [74, 98],
          [116, 136],
          [158, 134],
          [160, 112],
          [144, 112],
        ],
        6,
      ),
      ...arm(
        14,
        [
          [24, 92],
          [38, 138],
          [74, 152],
          [90, 134],
          [76, 126],
        ],
        12,
      ),
    ];
    // The eyes are added after the hide so they stay on top. In both of them the iris is moved 4
    // to the right of the white, so the eyes look the same way instead of crossing.
    return (
      hide({
        limbs: [...arms, limb(10, [0, -74, 84], [0, 4, 62])],
        fill: c,
        soft: 10,
        marks: [
          [-44, -126, 13],
          [-10, -142, 9],
          [34, -132, 12],
          [58, -104, 7],
        ]
          .map(([x, y, r]) => inkedCircle(x!, y!, r!, lightenColour(c), false))
          .join(''),
      }) +
      markNamedPart(
        'eyes',
        [-34, 34]
          .map(
            x =>
              `${inkedCircle(x, -40, 25, '#FFFFFF', false)}<ellipse data-iris="1" cx="${x + 4}" cy="-38" rx="14" ry="14" fill="${INK_COLOUR}"/>${inkedCircle(x + 4, -38, 8, INK_COLOUR, false)}${inkedCircle(x + 8, -43, 5, '#FFFFFF', false)}`,
          )
          .join(''),
      ) +
      markNamedPart('mouth', inkLine('M-18 2C-6 12 6 12 18 2', darkenColour(c, 0.6), 6))
    );
  },
  // Tentacles are painted first and the bell then covers their upper ends. They start 30 apart,
  // from x -75 to 75, and every second one ends at y 136 instead of 160, which makes the fringe
  // uneven.
  jellyfish: (c = '#C88AF0') =>
    hide({
      limbs: createArrayOfLength(6, i =>
        limb(
          0,
          [-75 + i * 30, -10, 8],
          [-92 + i * 32, 50, 7],
          [-56 + i * 26, 100, 6],
          [-80 + i * 34, 160 - (i % 2) * 24, 2],
        ),
      ),
      fill: lightenColour(c, 0.3),
      soft: 2,
    }) +
    hide({
      limbs: [limb(0, [0, -62, 88]), limb(0, [-88, -14, 24], [-30, -6, 26], [30, -6, 26], [88, -14, 24])],
      fill: c,
      marks:
        inkLine('M-70 -60C-64 -100 -44 -118 -16 -126', '#FFFFFFAA', 13) +
        flatShape(tubePath([-56, 4, 12], [0, 12, 12], [56, 4, 12]), darkenColour(c, 0.18)),
    }),
  // The nose comes before the whiskers, so the white lines run across it.
  seal: (c = '#8A92A4') =>
    hide({
      limbs: [
        limb(0, [-170, 126, 12], [-100, 112, 35], [0, 92, 54], [56, 26, 43], [74, -28, 39]),
        limb(4, [92, -14, 24], [108, -12, 17]),
        limb(0, [-164, 126, 12], [-204, 112, 12], [-226, 96, 3]),
        limb(0, [-164, 128, 12], [-204, 138, 12], [-226, 144, 3]),
        limb(16, [30, 100, 20], [74, 136, 13], [112, 142, 6]),
      ],
      fill: c,
      marks: flatShape(tubePath([86, 10, 30], [80, 70, 26], [30, 130, 22]), lightenColour(c, 0.4)),
    }) +
    eye(84, -40, 9) +
    inkedCircle(122, -20, 8, INK_COLOUR, false) +
    inkLine('M104 -6L148 -4M102 2L144 14', '#FFFFFF', 3),
  // Seen from the side, so there are two sets of gills: the far set is painted before the body and
  // the near set after it. The tail fin also goes behind the body, in a lighter tone.
  axolotl: (c = '#F6A8BC') => {
    const frill = darkenColour(c, 0.22);
    // by is the sideways shift of a set and also selects its colour: any value other than 0 marks
    // the far set, which is darkened once more. A near set shifted by another amount would
    // therefore turn dark too.
    const gills = (by: number) =>
      hide({
        limbs: [-34, -8, 18].map((turn, i) => {
          // The angles come out at -162, -136 and -110 degrees, so the three stalks sweep up and
          // back from the head, each rooted 10 lower than the one before.
          const way = ((turn - 128) * Math.PI) / 180;
          const at = (far: number, r: number): Joint => [
            60 + by + Math.cos(way) * far,
            -8 + i * 10 + Math.sin(way) * far,
            r,
          ];
          // Three joints on one ray make the stalk swell slightly and end in a point. For the
          // first near stalk the tip lies at about (-28, -36).
          return limb(i, at(20, 10), at(54, 12), at(92, 2));
        }),
        fill: by ? darkenColour(frill, 0.2) : frill,
        soft: 3,
      });
    const body = [
      limb(0, [-120, 44, 24], [-50, 34, 42], [20, 32, 42], [80, 16, 40]),
      limb(8, [88, 8, 54]),
      limb(8, [110, 22, 36]),
    ];
    return (
      gills(34) +
      hide({ limbs: [limb(0, [-84, 30, 34], [-150, 20, 34], [-214, 44, 3])], fill: lightenColour(c, 0.25) }) +
      hide({
        limbs: [
          ...body,
          limb(0, [-110, 44, 22], [-160, 40, 14], [-206, 46, 2]),
          limb(14, [-62, 60, 16], [-84, 100, 11], [-62, 116, 8]),
          limb(14, [34, 60, 16], [24, 102, 11], [48, 116, 8]),
        ],
        fill: c,
        marks: flatShape(tubePath([120, 50, 20], [40, 76, 18], [-60, 78, 14]), lightenColour(c, 0.5)),
      }) +
      gills(0) +
      eye(108, -4, 10) +
      inkedEllipse(96, 22, 11, 7, '#F0788E', false) +
      inkLine('M118 24Q134 36 146 20', darkenColour(c, 0.6), 5)
    );
  },
  // Feet are painted before the body so that it covers their upper ends, and wings after it so
  // that they lie on top. The mirrored shapes are passed to hide one by one, which gives each foot
  // and wing a drawing of its own. The white eye patches are marks on the body, so the eyes must
  // follow them, and the beak overlaps the lower part of the face.
  penguin: (c = '#2A2C3E') => {
    const body = [limb(0, [0, -86, 52], [0, -30, 58], [0, 50, 76], [0, 84, 62])];
    return (
      createMirroredShapes(0, [24, 138, 12], [46, 143, 9])
        .map(one => hide({ limbs: [one], fill: '#F2A03A' }))
        .join('') +
      hide({
        limbs: body,
        fill: c,
        marks:
          flatShape(tubePath([0, -18, 36], [0, 50, 54], [0, 92, 44]), '#FFFFFF') +
          inkedEllipse(-21, -82, 25, 29, '#FFFFFF', false) +
          inkedEllipse(21, -82, 25, 29, '#FFFFFF', false),
      }) +
      createMirroredShapes(0, [60, -22, 15], [88, 30, 17], [92, 78, 3])
        .map(one => hide({ limbs: [one], fill: c, over: body }))
        .join('') +
      eye(-18, -90, 9) +
      eye(18, -90, 9) +
      inkedShape('M-15 -74Q0 -82 15 -74L0 -50Z', '#F2A03A')
    );
  },
  // Running is shown as swimming. Unlike the whale and the dolphin, the turtle is not tilted and
  // gets no spray; only its limbs and their freckles change.
  turtle: (c = '#4A9A5A', gait?: AnimalGait) => {
    const skin = '#A8C86A';
    const swims = gait === 'run';
    // Swimming uses long flippers that sweep back to a point of radius 3, walking uses short legs
    // that end at a blunt 18.
    const limbs = swims
      ? [limb(0, [70, 70, 24], [70, 130, 22], [24, 176, 3]), limb(0, [-80, 84, 18], [-124, 120, 15], [-156, 132, 3])]
      : [limb(0, [-66, 96, 24], [-80, 132, 18]), limb(0, [70, 96, 24], [84, 132, 18])];
    const shell = [limb(0, [-74, 72, 34], [0, 36, 68], [70, 70, 36])];
    // Painted in three layers: skin first, then the pale lower rim, then the shell, so the roots
    // of the limbs and neck disappear under the shell. The freckles are placed by remainders
    // within x 50 to 109 and y 96 to 165, around the front flipper; the second one is at (81,
    // 119).
    return (
      hide({
        limbs: [
          ...limbs,
          limb(0, [84, 72, 24], [134, 36, 19], [156, 18, 29]),
          limb(0, [-100, 100, 14], [-152, 118, 2]),
        ],
        fill: skin,
        marks: swims
          ? repeatDrawing(9, i =>
              inkedCircle(50 + ((i * 31) % 60), 96 + ((i * 23) % 70), 7, darkenColour(skin, 0.3), false),
            )
          : '',
      }) +
      hide({ limbs: [limb(0, [-112, 98, 11], [0, 106, 15], [110, 98, 11])], fill: '#E8D8A0' }) +
      hide({
        limbs: shell,
        fill: c,
        marks:
          inkLine(
            'M-58 26L-20 -6H32L64 30L40 70H-36ZM-58 26L-110 44M-20 -6L-28 -50M32 -6L44 -50M64 30L110 50M40 70L52 120M-36 70L-46 120',
            darkenColour(c, 0.4),
            8,
          ) + flatShape('M-50 28L-16 2H28L54 32L36 62H-32Z', lightenColour(c, 0.16)),
      }) +
      eye(166, 10, 7) +
      inkLine('M158 34C168 40 176 38 184 32', darkenColour(skin, 0.6), 5)
    );
  },
  // Glass and water are part transparent and are painted before the fish, so the fish keeps its
  // full colour. The oval at y -112 closes the bowl's opening, and the white curve on the left is
  // the shine on the glass.
  fishbowl: (c = '#F2842E') =>
    inkedCircle(0, 10, 140, '#D8F2FFAA') +
    flatShape('M-132 -30C-60 -14 60 -46 132 -30C150 60 100 148 0 148C-100 148 -150 60 -132 -30Z', '#7AC8ECAA') +
    inkedShape('M54 46L104 10V86Z', c) +
    inkedEllipse(0, 46, 66, 40, c) +
    eye(-34, 38, 9) +
    flatShape('M4 14C18 34 18 60 4 78L20 74C32 54 32 36 20 18Z', '#FFFFFFCC') +
    inkLine('M-60 132C-64 110 -50 100 -56 80M70 126C78 108 62 100 70 84', '#4AA85A', 9) +
    inkedEllipse(0, -112, 78, 15, '#E8F8FF') +
    inkLine('M-104 -30C-100 -66 -84 -84 -66 -94', '#FFFFFF', 11),
  // Legs and claw arms come first so the oval body covers where they attach. The pupils are both 2
  // to the right of their whites, which keeps the gaze parallel.
  crab: (c = '#E0502E') =>
    inkLine(
      'M-80 60L-140 90L-150 130M-60 80L-110 120L-114 144M80 60L140 90L150 130M60 80L110 120L114 144',
      INK_COLOUR,
      15,
    ) +
    inkedTube('M-84 20C-140 10 -150 -30 -136 -56M84 20C140 10 150 -30 136 -56', c, 20) +
    inkedShape(
      'M-136 -40C-190 -60 -180 -130 -130 -132L-136 -92L-104 -120C-84 -90 -96 -50 -136 -40ZM136 -40C190 -60 180 -130 130 -132L136 -92L104 -120C84 -90 96 -50 136 -40Z',
      c,
    ) +
    inkedEllipse(0, 44, 108, 62, c) +
    inkLine('M-30 -10V-40M30 -10V-40', INK_COLOUR, 13) +
    inkedCircle(-30, -50, 17, '#FFFFFF') +
    inkedCircle(30, -50, 17, '#FFFFFF') +
    eye(-28, -50, 8) +
    eye(32, -50, 8) +
    inkLine('M-28 54C-12 70 12 70 28 54', INK_COLOUR, 7),
  // Seen from above with the head to the right, so the two halves mirror each other across y 0. A
  // change to one claw, feeler or eye needs the same change with the sign of y reversed.
  lobster: (c = '#D83A2E') =>
    inkedTube('M60 -20C110 -50 130 -60 150 -90M60 20C110 50 130 60 150 90', c, 15) +
    inkedShape(
      'M140 -80C110 -130 150 -170 190 -160L166 -126L204 -130C206 -90 180 -70 140 -80ZM140 80C110 130 150 170 190 160L166 126L204 130C206 90 180 70 140 80Z',
      c,
    ) +
    inkLine('M90 -10C150 -20 190 -20 226 -40M90 10C150 20 190 20 226 40', INK_COLOUR, 6) +
    inkedShape('M-150 0L-214 -50L-200 0L-214 50Z', c) +
    joined([tubePath([-160, 0, 22], [-60, 0, 36], [40, 0, 46], [90, 0, 28])], c) +
    inkLine('M-130 -24V24M-96 -30V30M-60 -34V34M-24 -38V38', INK_COLOUR, 6) +
    eye(92, -17, 9) +
    eye(92, 17, 9),
  // The first tube is the whole animal from tail tip to head: it starts at radius 6, swells to 40
  // at the belly and narrows to 24 at the neck. The crest and back fin are plain path strings in
  // the same list, so they are handled together with the tubes.
  seahorse: (c = '#F2A83A') =>
    joined(
      [
        tubePath(
          [40, 120, 6],
          [60, 96, 8],
          [34, 76, 10],
          [4, 100, 14],
          [-20, 60, 26],
          [-8, 0, 40],
          [10, -50, 24],
          [0, -96, 30],
        ),
        tubePath([10, -92, 22], [60, -76, 11], [86, -72, 12]),
        'M-30 -116L-20 -150L0 -126L20 -150L26 -112Z',
        'M-40 -20L-86 -10L-76 30L-40 30Z',
      ],
      c,
    ) +
    eye(16, -102, 9) +
    inkLine('M0 -20C14 -14 24 -14 32 -18M-6 8C10 14 22 14 32 8M-12 34C2 40 10 40 16 36', darkenColour(c, 0.45), 6),
  // Ten corners alternate between radius 150 and 62, starting straight up because of the quarter
  // turn subtracted. The first corner follows the M directly and the others get an L; corner 1,
  // for example, is at about (36, -50).
  starfish: (c = '#F2845A') =>
    joined(
      [
        `M${repeatDrawing(10, i => {
          const a = (i / 10) * Math.PI * 2 - Math.PI / 2;
          const r = i % 2 ? 62 : 150;
          return `${i ? 'L' : ''}${Math.cos(a) * r} ${Math.sin(a) * r}`;
        })}Z`,
      ],
      c,
    ) +
    repeatDrawing(5, i => {
      // One fifth of a turn per dot with the same starting angle, so each dot sits on the middle
      // line of an arm.
      const a = (i / 5) * Math.PI * 2 - Math.PI / 2;
      return inkedCircle(Math.cos(a) * 64, Math.sin(a) * 64, 9, lightenColour(c, 0.6), false);
    }),
  // The ribs spread from one point at y 112, and the hinge is painted last to cover where they
  // meet.
  shell: (c = '#F2B8A8') =>
    inkedShape('M0 120C-60 110 -150 20 -130 -50C-90 -120 90 -120 130 -50C150 20 60 110 0 120Z', c) +
    inkLine('M0 112L-96 -64M0 112L-50 -96M0 112V-106M0 112L50 -96M0 112L96 -64', darkenColour(c, 0.3), 8) +
    inkedShape('M-40 110H40L28 142H-28Z', darkenColour(c, 0.12)),
};
