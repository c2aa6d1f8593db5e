/*
 * Draws a handful of creatures as SVG strings from fixed coordinates, without the shared animal
 * pose. Each function takes a coat colour with a default and concatenates shapes from back to
 * front, so moving a term changes what covers what. Shades made from the coat follow a new colour,
 * while literal colours stay as they are. The ground lies at a y of roughly 140 to 150, and
 * negative y is up.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { hide } from '../hide';
import type { AnimalGait } from './anatomy';
import {
  darkenColour,
  eye,
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedEllipse,
  inkLine,
  joined,
  lightenColour,
  ovalPath,
} from './drawingKit';

export const apes = {
  // The baby alone here reads the gait: asleep or lying swaps the open eyes for two closed arcs.
  // The ears come before the head, which therefore covers their inner halves.
  baby: (c = '#8AC0E8', gait?: AnimalGait) =>
    joined([ovalPath(0, 70, 92, 78)], c) +
    inkLine('M-70 30C-30 70 30 70 70 30M-60 110C-20 130 20 130 60 110', darkenColour(c, 0.25), 8) +
    inkedCircle(-84, -50, 17, '#F2C8A4') +
    inkedCircle(84, -50, 17, '#F2C8A4') +
    inkedEllipse(0, -56, 88, 80, '#F6D2B0') +
    inkLine('M-6 -134C-16 -156 14 -164 12 -144', '#7A4A2A', 9) +
    (gait === 'sleep' || gait === 'lie'
      ? inkLine('M-46 -52C-38 -42 -26 -42 -18 -52M18 -52C26 -42 38 -42 46 -52', INK_COLOUR, 7)
      : eye(-32, -56, 12) + eye(32, -56, 12)) +
    inkedEllipse(-50, -30, 14, 9, '#F2A0A0', false) +
    inkedEllipse(50, -30, 14, 9, '#F2A0A0', false) +
    inkLine('M-14 -20C-6 -10 6 -10 14 -20', INK_COLOUR, 7),

  // The far leg is drawn first in a darker shade, so the body hides its upper end and it reads as
  // further away. The teeth come after the body because they lie across the edge of the jaw.
  trex: (c = '#6A9A4A') =>
    joined(
      [tubePath([-10, 40, 40], [40, 90, 28], [10, 120, 18], [24, 140, 14]), ovalPath(44, 142, 30, 10)],
      darkenColour(c, 0.3),
    ) +
    joined(
      [
        tubePath([-210, -20, 4], [-140, 20, 20], [-60, 30, 46], [20, 0, 54], [60, -70, 36], [80, -120, 34]),
        tubePath([-40, 40, 46], [0, 96, 30], [-34, 120, 19], [-20, 140, 15]),
        ovalPath(0, 142, 34, 11),
        tubePath([70, -20, 12], [104, 4, 9], [120, -10, 7]),
        tubePath([70, -128, 42], [130, -120, 32], [180, -108, 22]),
      ],
      c,
    ) +
    flatShape('M96 -92C130 -84 160 -84 196 -92L188 -76L176 -86L164 -72L152 -84L140 -70L128 -84L116 -74Z', '#FFFFFF') +
    eye(92, -146, 10) +
    inkLine('M-90 10L-80 -8M-50 -6L-40 -26M-8 -22L0 -44M26 -56L44 -72', darkenColour(c, 0.4), 9),
  // Seen from the side, hence one eye but two ears. Tail, trunk, head and limbs go into a single
  // joined call, while the pale belly follows as a separate patch on top.
  kangaroo: (c = '#C8905A') =>
    joined(
      [
        tubePath([-30, 90, 34], [-110, 130, 18], [-190, 140, 6]),
        tubePath([-20, 70, 62], [10, -10, 44], [30, -70, 22], [46, -110, 24]),
        tubePath([46, -112, 24], [92, -98, 13]),
        tubePath([-10, 90, 44], [20, 120, 22], [-10, 140, 13], [60, 142, 10]),
        tubePath([30, -20, 13], [70, 10, 10], [74, 30, 8]),
        tubePath([30, -130, 9], [10, -180, 11], [14, -196, 5]),
        tubePath([48, -132, 9], [44, -186, 11], [50, -200, 5]),
      ],
      c,
    ) +
    flatShape(ovalPath(20, 60, 28, 36), '#F2DCB8') +
    eye(60, -118, 7) +
    inkedCircle(102, -100, 6, INK_COLOUR, false),
  // Six circles of radius 42 stand 52 apart, from x -160 to 100, so neighbours overlap. Odd ones
  // are raised by 10, which gives the back its wave. Legs precede the segments and feelers precede
  // the head, so their inner ends are covered; the head in turn overlaps the last segment.
  caterpillar: (c = '#7AC84A') =>
    inkLine('M-150 130V148M-100 128V148M-50 126V148M0 126V148M50 126V148', INK_COLOUR, 11) +
    joined(
      Array.from({ length: 6 }, (_, i) => ovalPath(-160 + i * 52, 96 - (i % 2) * 10, 42)),
      c,
    ) +
    inkLine('M130 20L110 -30M160 20L186 -26', INK_COLOUR, 8) +
    inkedCircle(146, 60, 52, darkenColour(c, 0.1)) +
    eye(134, 50, 9) +
    eye(168, 50, 9) +
    inkLine('M136 76C148 88 160 86 170 76', INK_COLOUR, 6),

  // The tail has its own call ahead of the body and so passes behind it. Limbs are mirrored by
  // negating x, and a change to one side needs the same change on the other. The ears are centred
  // at 74 while the head is 72 wide to each side, so about half of each ear shows.
  monkey: (c = '#8A5A38') =>
    joined([tubePath([40, 120, 10], [110, 120, 9], [130, 50, 9], [96, 20, 8], [84, 48, 7])], c) +
    joined(
      [
        ovalPath(0, 60, 62, 76),
        tubePath([-30, 130, 22], [-64, 96, 22], [-60, 138, 15]),
        tubePath([30, 130, 22], [64, 96, 22], [60, 138, 15]),
        tubePath([-48, 20, 17], [-84, 70, 14], [-44, 104, 13]),
        tubePath([48, 20, 17], [84, 70, 14], [44, 104, 13]),
      ],
      c,
    ) +
    inkedEllipse(0, 68, 38, 48, '#F2D0A4', false) +
    inkedCircle(-74, -62, 26, '#F2D0A4') +
    inkedCircle(74, -62, 26, '#F2D0A4') +
    joined([ovalPath(0, -66, 72, 66)], c) +
    flatShape(
      'M0 -98C-20 -118 -58 -104 -54 -66C-62 -30 -30 -8 0 -8C30 -8 62 -30 54 -66C58 -104 20 -118 0 -98Z',
      '#F2D0A4',
    ) +
    eye(-22, -74, 10) +
    eye(22, -74, 10) +
    inkLine('M-5 -48h10M-24 -32C-10 -16 10 -16 24 -32', INK_COLOUR, 6),
  // The arms reach as low as the feet, so it appears to lean on its knuckles. The chest and face
  // patches have a fixed grey that does not follow the coat. The thick brow comes before the eyes
  // and stays beneath them where they meet.
  gorilla: (c = '#4A4654') =>
    joined(
      [
        ovalPath(0, 50, 86, 90),
        tubePath([-70, -10, 36], [-112, 60, 28], [-100, 132, 24]),
        tubePath([70, -10, 36], [112, 60, 28], [100, 132, 24]),
        tubePath([-40, 120, 30], [-44, 134, 26]),
        tubePath([40, 120, 30], [44, 134, 26]),
        ovalPath(0, -80, 58, 66),
      ],
      c,
    ) +
    inkedEllipse(0, 30, 56, 42, '#7A7686', false) +
    inkedEllipse(0, -60, 40, 40, '#7A7686', false) +
    inkLine('M-40 -86C-20 -98 20 -98 40 -86', INK_COLOUR, 12) +
    eye(-17, -74, 8) +
    eye(17, -74, 8) +
    inkLine('M-8 -56h-4M8 -56h4M-20 -38C-8 -30 8 -30 20 -38', INK_COLOUR, 6),
  // The front legs follow the belly patch and lie over it. Both pupils are moved 2 to the right of
  // their eyeballs, at -48 and 52 against -50 and 50, so the eyes look the same way.
  frog: (c = '#5AB84A') =>
    joined(
      [
        ovalPath(0, 70, 90, 70),
        tubePath([-80, 90, 36], [-120, 110, 22], [-60, 138, 14]),
        tubePath([80, 90, 36], [120, 110, 22], [60, 138, 14]),
        ovalPath(0, 0, 96, 58),
        ovalPath(-50, -48, 32),
        ovalPath(50, -48, 32),
      ],
      c,
    ) +
    inkedEllipse(0, 84, 56, 46, lightenColour(c, 0.6), false) +
    tube1(-34, c) +
    tube1(34, c) +
    inkedCircle(-50, -50, 19, '#FFF8D8') +
    inkedCircle(50, -50, 19, '#FFF8D8') +
    eye(-48, -50, 10) +
    eye(52, -50, 10) +
    inkLine('M-70 4C-40 34 40 34 70 4', INK_COLOUR, 7),
  meerkat: (c = '#C8A070') => {
    // Held in a variable because it is used twice: as the skin itself and as the shapes the arms
    // are laid over. The casts are needed since bare nested arrays would be inferred as number[][]
    // rather than as joints.
    const body = [
      {
        joints: [
          [0, 112, 42],
          [0, 40, 36],
          [0, -34, 27],
        ] as Joint[],
      },
      { joints: [[0, -84, 37]] as Joint[], near: 10 },
      {
        joints: [
          [14, -70, 20],
          [30, -64, 11],
        ] as Joint[],
        near: 18,
      },
      { joints: [[-26, -108, 12]] as Joint[] },
      { joints: [[24, -110, 12]] as Joint[] },
    ];
    // Tail and feet come first and are partly hidden by the body; the arms come after it.
    // Multiplying x by a side of -1 or 1 mirrors an arm, and the hands end at -14 and 14, close
    // together in front of the belly.
    return (
      hide({
        limbs: [
          {
            joints: [
              [-20, 130, 11],
              [-76, 138, 8],
              [-118, 116, 3],
            ],
          },
        ],
        fill: c,
      }) +
      hide({
        limbs: [
          {
            joints: [
              [-20, 138, 13],
              [4, 144, 10],
            ],
          },
          {
            joints: [
              [22, 138, 13],
              [48, 144, 10],
            ],
          },
        ],
        fill: darkenColour(c, 0.12),
      }) +
      hide({
        limbs: body,
        fill: c,
        marks: flatShape(tubePath([4, -30, 18], [6, 40, 24], [4, 96, 26]), lightenColour(c, 0.5)),
      }) +
      [-1, 1]
        .map(side =>
          hide({
            limbs: [
              {
                joints: [
                  [side * 30, -8, 13],
                  [side * 40, 36, 10],
                  [side * 14, 62, 8],
                ],
              },
            ],
            fill: c,
            over: body,
          }),
        )
        .join('') +
      inkedEllipse(-10, -90, 11, 12, '#4A3A30', false) +
      inkedEllipse(20, -90, 10, 12, '#4A3A30', false) +
      eye(-8, -90, 7) +
      eye(21, -90, 7) +
      inkedEllipse(38, -68, 6, 5, INK_COLOUR, false) +
      inkLine('M34 -60Q24 -52 14 -56', darkenColour(c, 0.6), 4)
    );
  },
};
/**
 * A front leg with its foot, spreading outwards from the middle: for x of 34 the ankle is at 37.4
 * and the foot at 44.2. A negative x gives the mirror image.
 */
function tube1(x: number, colour: string) {
  return joined([tubePath([x, 70, 13], [x * 1.1, 130, 11]), ovalPath(x * 1.3, 142, 20, 8)], colour);
}
