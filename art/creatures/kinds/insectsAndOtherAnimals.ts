/*
 * Builds each creature as a string of SVG markup from a function that takes one optional main
 * colour. The pieces are joined with plus signs, and SVG paints later markup over earlier markup,
 * so the order of the terms decides what lies in front. Parts behind, such as wings and legs,
 * therefore mostly come first, and eyes and other small details come late. The functions share no
 * state, and the same colour gives the same drawing as long as the helpers do.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { hide } from '../hide';
import {
  createArrayOfLength,
  darkenColour,
  eye,
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkLine,
  joined,
  lightenColour,
  markNamedPart,
  ovalPath,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

export const insectsAndOtherAnimals = {
  // The colour reaches only the body and neck; the tail, legs and crest keep fixed colours. The
  // tail comes first so that the body covers the point where the feathers meet.
  peacock: (c = '#1F6AC0') =>
    repeatDrawing(13, i => {
      // Thirteen feathers fan out evenly about the upright: i = 0 gives -78, i = 6 gives 0 and i =
      // 12 gives 78. Changing the count or the step means changing the start as well, or the fan
      // leans to one side.
      const turn = -78 + i * 13;
      return transformDrawing(
        inkedShape('M0 0C-26 -90 -30 -170 0 -196C30 -170 26 -90 0 0Z', i % 2 ? '#2E9A6A' : '#3AAE7A') +
          inkedEllipse(0, -160, 16, 21, '#F2C23A', false) +
          inkedEllipse(0, -158, 10, 14, '#1F5AC8', false),
        0,
        60,
        1,
        turn,
      );
    }) +
    inkLine('M-16 120V146M16 120V146', '#C88A4A', 9) +
    joined([ovalPath(0, 70, 46, 58), tubePath([0, 50, 30], [0, -20, 17], [0, -62, 22])], c) +
    inkLine('M0 -82L-16 -112M0 -84V-118M0 -82L16 -112', INK_COLOUR, 5) +
    inkedCircle(-17, -114, 6, '#3AE0C0', false) +
    inkedCircle(0, -120, 6, '#3AE0C0', false) +
    inkedCircle(17, -114, 6, '#3AE0C0', false) +
    eye(-9, -66, 6) +
    eye(10, -66, 6) +
    inkedShape('M-7 -56H7L0 -42Z', '#F2C86A'),
  bat: (c = '#4A3A5A') =>
    joined(
      [
        'M0 -20C-40 -70 -100 -90 -190 -60C-160 -40 -160 -10 -164 20C-140 0 -116 6 -104 34C-86 10 -60 14 -44 40L0 50L44 40C60 14 86 10 104 34C116 6 140 0 164 20C160 -10 160 -40 190 -60C100 -90 40 -70 0 -20Z',
        ovalPath(0, 10, 36, 52),
        ovalPath(0, -36, 34, 32),
        'M-32 -44L-36 -96L-4 -62ZM32 -44L36 -96L4 -62Z',
      ],
      c,
    ) +
    inkedCircle(-13, -38, 9, '#FFE86A', false) +
    inkedCircle(13, -38, 9, '#FFE86A', false) +
    flatShape('M-12 -18L-8 -4L-4 -18ZM4 -18L8 -4L12 -18Z', '#FFFFFF'),
  // The lower wings are a darker shade of the same colour and overlap the upper ones. Spots are
  // mirrored by s, so -1 and 1 put the first at x = -124 and x = 124. The body comes last and
  // hides the seam at x = 0.
  butterfly: (c = '#F2842E') =>
    inkedShape(
      'M0 -10C-40 -120 -150 -150 -180 -100C-196 -40 -120 10 0 10ZM0 -10C40 -120 150 -150 180 -100C196 -40 120 10 0 10Z',
      c,
    ) +
    inkedShape(
      'M0 6C-90 10 -140 60 -110 110C-80 150 -20 100 0 30C20 100 80 150 110 110C140 60 90 10 0 6Z',
      darkenColour(c, 0.18),
    ) +
    [-1, 1]
      .map(
        s =>
          inkedEllipse(s * 124, -84, 24, 18, lightenColour(c, 0.6), false) +
          inkedEllipse(s * 72, -50, 26, 17, lightenColour(c, 0.4), false) +
          inkedEllipse(s * 74, 82, 17, 17, lightenColour(c, 0.6), false),
      )
      .join('') +
    inkLine('M-6 -50C-16 -90 -34 -104 -50 -106M6 -50C16 -90 34 -104 50 -106', INK_COLOUR, 6) +
    joined([tubePath([0, -46, 12], [0, 20, 13], [0, 74, 7])], '#2A2030'),
  // The wings end in CC, an alpha of 204 out of 255 or 0.8, so the background shows through them.
  // The stripes must follow the body to be seen, and the head follows the stripes so that it
  // overlaps the front of the body.
  bee: (c = '#F8C83A') =>
    inkedEllipse(-20, -84, 60, 34, '#DCF0FFCC') +
    inkedEllipse(50, -80, 52, 30, '#DCF0FFCC') +
    inkedShape('M-120 10L-156 16L-118 30Z', INK_COLOUR) +
    joined([ovalPath(-10, 14, 112, 72)], c) +
    inkLine('M-70 -36C-84 0 -84 34 -68 64M-16 -54C-30 0 -30 40 -14 82M42 -44C30 0 30 36 44 70', INK_COLOUR, 24) +
    joined([ovalPath(104, 4, 44, 46)], darkenColour(c, 0.5)) +
    inkedCircle(118, -8, 15, '#FFFFFF') +
    eye(122, -8, 8) +
    inkLine('M100 -42C104 -76 120 -84 136 -82M122 -36C134 -62 150 -66 164 -60', INK_COLOUR, 7),
  // The head is painted before the wing case, which overlaps its rear edge, and the spots come
  // after the case so that they stay visible. Only the case takes the colour.
  ladybird: (c = '#D8342E') =>
    inkLine('M-90 40L-130 74M-40 70L-60 114M50 70L70 114M96 40L130 74', INK_COLOUR, 12) +
    inkedCircle(108, 0, 44, '#221C28') +
    inkedCircle(124, -14, 10, '#FFFFFF', false) +
    inkedShape('M-130 50C-130 -70 -50 -110 10 -106C70 -104 110 -60 110 50C50 76 -70 76 -130 50Z', c) +
    inkLine('M-10 -106C-20 -40 -20 20 -10 66', INK_COLOUR, 8) +
    [
      [-76, -20],
      [-56, 34],
      [-40, -64],
      [46, -54],
      [36, 24],
      [80, 6],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 16, '#221C28', false))
      .join(''),
  // The signs of s mirror the wing angles, giving 62 and -62 for the front pair and 104 and -104
  // for the rear pair. The offsets 20 and -14 are not mirrored, because both wings of a pair start
  // from the same place along the body.
  dragonfly: (c = '#2EA8B8') =>
    [-1, 1]
      .map(
        s =>
          inkedEllipse(0, 0, 0, 0, c, false) +
          transformDrawing(inkedEllipse(0, -90, 24, 92, '#D0F2FFCC'), 20, -10, 1, s * 62) +
          transformDrawing(inkedEllipse(0, -80, 22, 80, '#D0F2FFCC'), -14, -6, 1, s * 104),
      )
      .join('') +
    joined([tubePath([40, 0, 22], [0, 0, 20], [-40, 4, 11], [-170, 20, 8]), ovalPath(64, 0, 26, 24)], c) +
    inkedCircle(74, -14, 14, '#D8342E') +
    inkedCircle(74, 14, 14, '#D8342E'),
  // Layers run from back to front: far legs, the large rear body with its markings, near legs, the
  // head, fangs and then eyes. Moving legs(false) ahead of the rear body would put the near legs
  // behind it.
  spider: (c = '#3A3040') => {
    const legs = (isFar: boolean) =>
      hide({
        limbs: createArrayOfLength(4, i => {
          // Even i is the left side and odd i the right, while k picks the pair: 0 and 1 for far
          // legs, 2 and 3 for near ones. The near leg with i = 3 has side 1 and k = 3, so out is
          // 132, its first joint is at 22, 38 and its tip at 140, 152. Every table indexed by k
          // needs four entries.
          const [side, k] = [i % 2 ? 1 : -1, Math.floor(i / 2) + (isFar ? 0 : 2)];
          const out = [70, 128, 176, 132][k]!;
          return {
            joints: [
              [side * 22, 26 + k * 4, 12],
              [side * out * 0.62, [-112, -98, -64, -10][k]!, 11],
              [side * out * 0.98, [-40, -14, 20, 56][k]!, 8],
              [side * (out + [14, 20, 16, 8][k]!), [96, 118, 140, 152][k]!, 2.5],
            ] as Joint[],
          };
        }),
        fill: isFar ? darkenColour(c, 0.3) : c,
        soft: 4,
        isFar,
      });
    // Each row is x, y and radius, in mirrored pairs. The const assertion keeps the rows as fixed
    // triples, so x, y and r are known to be numbers when they are unpacked below.
    const eyes = [
      [-17, 34, 12],
      [17, 34, 12],
      [-40, 24, 7],
      [40, 24, 7],
      [-26, 10, 6],
      [26, 10, 6],
      [-8, 12, 5],
      [8, 12, 5],
    ] as const;
    return (
      legs(true) +
      hide({
        limbs: [{ joints: [[0, -46, 76]] }],
        fill: c,
        marks:
          flatShape('M-30 -86L0 -52L30 -86L20 -18L0 -40L-20 -18Z', '#D8342E') +
          inkLine(
            'M-66 -60q10 -8 20 0M46 -60q10 -8 20 0M-60 -20q10 -8 20 0M40 -20q10 -8 20 0',
            lightenColour(c, 0.2),
            5,
          ),
      }) +
      legs(false) +
      hide({ limbs: [{ joints: [[0, 36, 46]], near: 20 }], fill: c }) +
      inkedShape(
        'M-20 66C-34 76 -34 104 -18 118C-12 104 -8 84 -6 72ZM20 66C34 76 34 104 18 118C12 104 8 84 6 72Z',
        '#E8DCC8',
      ) +
      markNamedPart(
        'eyes',
        eyes
          .map(
            ([x, y, r]) =>
              `${inkedCircle(x, y, r, '#F4E04A', false)}<ellipse data-iris="1" cx="${x}" cy="${y}" rx="${r * 0.8}" ry="${r * 0.8}" fill="#E8402E"/>${inkedCircle(x, y, r * 0.42, INK_COLOUR, false)}${inkedCircle(x + r * 0.3, y - r * 0.34, r * 0.24, '#FFFFFF', false)}`,
          )
          .join(''),
      )
    );
  },
  // The tube through the middle is what makes the body one piece: the middle oval ends at x = 36
  // and the head starts at x = 42, a gap the tube bridges by running on to x = 60.
  ant: (c = '#6A2E22') =>
    inkLine(
      'M-30 20L-70 90M0 20L0 96M30 20L70 90M-20 10L-60 -60M10 10L30 -70M100 -30L130 -80M110 -24L156 -60',
      INK_COLOUR,
      10,
    ) +
    joined(
      [
        ovalPath(-90, 6, 66, 46),
        ovalPath(0, 10, 36, 28),
        ovalPath(84, -6, 42, 36),
        tubePath([-60, 8, 10], [60, 6, 10]),
      ],
      c,
    ) +
    eye(98, -14, 9),
  // The colour applies to the shell alone, and the soft body keeps its own. The shell is painted
  // after the body so that it sits on the back, and its spiral is a darker shade of the same
  // colour.
  snail: (c = '#C87A3A') =>
    joined(
      [
        tubePath([-150, 136, 10], [-60, 128, 24], [60, 126, 26], [120, 70, 22], [136, 30, 26]),
        tubePath([126, 24, 9], [114, -36, 7]),
        tubePath([148, 24, 9], [164, -32, 7]),
        ovalPath(114, -40, 13),
        ovalPath(164, -36, 13),
      ],
      '#E8D0A0',
    ) +
    eye(116, -42, 7) +
    eye(167, -38, 7) +
    markNamedPart(
      'shell',
      inkedCircle(-20, 30, 92, c) +
        inkLine('M-100 60C-110 -40 20 -70 40 10C54 76 -50 86 -56 30C-56 -6 -10 -10 -8 24', darkenColour(c, 0.5), 12),
    ) +
    inkLine('M150 44C144 52 138 52 130 50', INK_COLOUR, 5),
  // The tube runs from tail to head, its third number being the radius, which grows from 4 at the
  // tail to 26 at the head. The spots are placed by hand along that path, so moving a point of the
  // tube means moving the spots near it.
  snake: (c = '#5AA84A') =>
    joined(
      [
        tubePath(
          [-150, 120, 4],
          [-90, 130, 15],
          [0, 132, 20],
          [90, 118, 22],
          [90, 74, 22],
          [0, 70, 22],
          [-70, 52, 22],
          [-60, 4, 21],
          [10, -6, 20],
          [60, -30, 19],
          [56, -84, 20],
          [70, -110, 26],
        ),
      ],
      c,
    ) +
    repeatDrawing(9, i =>
      inkedEllipse(
        [-80, -30, 20, 66, 60, 0, -50, -30, 30][i]!,
        [130, 132, 130, 122, 74, 70, 54, 2, -12][i]!,
        11,
        8,
        lightenColour(c, 0.5),
        false,
      ),
    ) +
    inkLine('M92 -104L126 -98L144 -110M126 -98L142 -86', '#D8342E', 6) +
    eye(80, -120, 8),
  owlet: (c = '#B88A5A') =>
    inkedEllipse(0, 40, 80, 100, c) +
    inkedCircle(-34, -10, 34, '#FFF6DC') +
    inkedCircle(34, -10, 34, '#FFF6DC') +
    eye(-30, -8, 16) +
    eye(30, -8, 16) +
    inkedShape('M-10 16H10L0 38Z', '#F2A03A'),
};
