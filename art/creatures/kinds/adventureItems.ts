/*
 * Maps item names to functions that return a drawing as a string of SVG markup, laid out around 0,
 * 0 with y growing downward. Parts are joined from back to front, so moving one in the sum changes
 * what it covers. Rows, rings and stacks come from repeatDrawing, whose index sets the position
 * and often the colour of each copy. The functions keep no state and do not call one another.
 */
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  lightenColour,
  markNamedPart,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

/**
 * The optional colour tints a chosen part and the other colours stay fixed: it is the ink in the
 * inkpot, the shirt and sleeves of the manikin and the grass of the skyisland. The cigarette takes
 * no colour.
 */
export const adventureItems = {
  // Eight ticks stand 45 degrees apart, the even ones thicker, so those at 0, 90, 180 and 270
  // stand out. The small circle comes last to cover the joint of the two needle halves.
  compass: (c = '#D9A84A') =>
    inkedCircle(0, -128, 24, c) +
    inkedCircle(0, 20, 130, c) +
    inkedCircle(0, 20, 104, '#FBF6E4') +
    repeatDrawing(8, i => transformDrawing(inkLine('M0 -96V-80', INK_COLOUR, i % 2 ? 5 : 9), 0, 20, 1, i * 45)) +
    transformDrawing(
      inkedShape('M-17 0L0 -78L17 0Z', '#D8342E') + inkedShape('M-17 0L0 78L17 0Z', '#5A6A8A'),
      0,
      20,
      1,
      32,
    ) +
    inkedCircle(0, 20, 9, INK_COLOUR, false),
  // Each pair of grains sits 36 above the one before: the first starts at y = 40 and the fifth at
  // 40 - 144 = -104, exactly where the single top grain begins.
  wheatear: (c = '#E0B04A') =>
    inkLine('M0 150C-4 60 4 -20 0 -110', '#A87A2E', 12) +
    repeatDrawing(5, i =>
      [-1, 1]
        .map(side =>
          inkedShape(
            `M0 ${40 - i * 36}C${side * 14} ${10 - i * 36} ${side * 50} ${-4 - i * 36} ${side * 58} ${-30 - i * 36}C${side * 62} ${6 - i * 36} ${side * 44} ${40 - i * 36} 0 ${40 - i * 36}Z`,
            c,
          ),
        )
        .join(''),
    ) +
    inkedShape('M0 -104C-24 -130 -14 -164 0 -184C14 -164 24 -130 0 -104Z', c),
  // Logs are listed from the bottom row up, so higher ones cover lower ones. Neighbours are 104
  // apart with a radius of 54, which makes them overlap by 4 and leaves no gap.
  firewood: (c = '#9A6A42') =>
    [
      [-104, 92],
      [0, 92],
      [104, 92],
      [-52, 4],
      [52, 4],
      [0, -84],
    ]
      .map(
        ([x, y]) =>
          inkedCircle(x!, y!, 54, c) +
          inkedCircle(x!, y!, 38, '#F0D0A0') +
          `<circle cx="${x}" cy="${y}" r="20" fill="none" stroke="#B8864E" stroke-width="6"/>`,
      )
      .join(''),
  inkpot: (c = '#2A3A6A') =>
    inkedShape('M-96 140C-120 60 -80 -10 -44 -30V-70H44V-30C80 -10 120 60 96 140Z', '#CFE4F0') +
    inkedShape('M-98 134C-112 90 -96 50 -80 30H80C96 50 112 90 98 134Z', c) +
    inkedShape('M-58 -96H58V-64H-58Z', '#C8963A') +
    inkLine('M-70 60C-72 84 -72 100 -68 116', '#FFFFFF', 10),
  // The rifle is laid out flat with its muzzle to the right, then the whole group is turned by -50
  // so that it points up and to the right.
  rifle: (c = '#8A5A34') =>
    transformDrawing(
      inkedShape('M-260 30L-120 -10L-60 -16L-50 20L-110 30L-240 90Z', c) +
        inkedShape('M-70 -22H250V-4H-60Z', '#5A6070') +
        inkedShape('M-60 -6H130V14H-56Z', c) +
        inkLine('M-96 26C-100 60 -60 60 -62 24', INK_COLOUR, 8) +
        inkedShape('M236 -36H250V-22H236Z', '#5A6070'),
      0,
      0,
      1,
      -50,
    ),
  knife: (c = '#D4DCE8') =>
    inkedShape('M-24 -200C40 -150 44 -40 34 40H-24Z', c) +
    inkLine('M-6 -150V30', '#FFFFFF', 8) +
    inkedShape('M-30 40H38V190C20 206 -10 206 -30 190Z', '#6A4028') +
    inkedCircle(4, 80, 7, '#E8C25A') +
    inkedCircle(4, 150, 7, '#E8C25A'),
  dagger: (c = '#D4DCE8') =>
    inkedShape('M0 -190L26 -130L16 50H-16L-26 -130Z', c) +
    inkLine('M0 -160V40', '#FFFFFF', 7) +
    inkedShape('M-70 46C-40 66 40 66 70 46L74 74C40 88 -40 88 -74 74Z', '#C8963A') +
    inkedShape('M-13 78H13V160H-13Z', '#4A2A3A') +
    inkedCircle(0, 176, 19, '#C8963A'),
  trident: (c = '#D8A84A') =>
    inkedTube('M0 190V-80', c, 14) +
    inkedShape(
      'M-84 -170L-66 -196L-56 -170V-100C-50 -70 50 -70 56 -100V-170L66 -196L84 -170V-96C74 -40 -74 -40 -84 -96Z',
      c,
    ) +
    inkedShape('M0 -230L18 -190H10V-60H-10V-190H-18Z', c),
  // The door's plank lines end on its rim: 36 from the centre, a radius of 72 leaves about 62 up
  // and down, hence 8 to 132 around y = 70. Their shade is derived from a second copy of the door
  // colour, so change both together.
  burrow: (c = '#5AA04A') =>
    inkedShape('M-300 150C-290 20 -170 -110 0 -116C170 -110 290 20 300 150Z', c) +
    inkLine(
      'M-200 20q14 -30 34 -10M120 -50q14 -30 34 -10M-60 -84q14 -30 34 -10M206 60q14 -30 34 -10',
      lightenColour(c, 0.4),
      8,
    ) +
    inkedCircle(-30, 70, 90, '#E8D8BC') +
    inkedCircle(-30, 70, 72, '#3A8A5A') +
    inkLine('M-66 8V132M-30 -2V142M6 8V132', darkenColour('#3A8A5A', 0.3), 6) +
    inkedCircle(-4, 72, 9, '#F2C23A') +
    inkedCircle(130, 60, 46, '#E8D8BC') +
    inkedCircle(130, 60, 32, '#FFE08A') +
    inkLine('M130 28V92M98 60H162', '#8A5A34', 7) +
    inkedShape('M170 -70V-140H206V-44Z', '#B8603E') +
    inkedShape('M-110 150C-90 138 40 138 60 150Z', '#C8B090'),
  stonewall: (c = '#A8A09C') =>
    inkedShape('M-330 -50H330V150H-330Z', c) +
    repeatDrawing(3, row =>
      repeatDrawing(7, i => {
        // Odd rows start 46 further left to stagger the joints. Their first brick would begin at
        // -370, is moved to -324, and is then partly covered by the next brick at -272.
        const x = -324 + i * 98 - (row % 2) * 46;
        // The width is cut so that no brick passes x = 322: in row 0 the seventh starts at 264 and
        // is 58 wide instead of 90. The factor 5 gives neighbours in a row different greys.
        return `<path d="M${Math.max(-324, x)} ${-6 + row * 50}h${Math.min(90, 322 - Math.max(-324, x))}v42h${-Math.min(90, 322 - Math.max(-324, x))}Z" fill="${['#B8B0AA', '#9A928E', '#ACA49E'][(i * 5 + row) % 3]}" stroke="${INK_COLOUR}" stroke-width="4"/>`;
      }),
    ) +
    inkedShape('M-344 -74H344V-38H-344Z', '#C4BCB4'),
  wanted: (c = '#EBD6A8') =>
    inkedShape('M-120 -170L120 -160L112 164L-116 154Z', c) +
    inkLine('M-84 -130H84M-64 118H64', '#4A3020', 22) +
    inkedCircle(0, -10, 58, '#C8A070') +
    inkedShape('M-90 92C-80 40 80 40 90 92Z', '#7A5A48') +
    inkedShape('M-96 -48H96L60 -66L44 -106H-44L-60 -66Z', '#4A3020') +
    inkLine('M-18 -16V-8M20 -16V-8M-16 22C-4 14 10 14 20 24', INK_COLOUR, 8),
  machine: (c = '#8A6A4A') =>
    inkedShape('M-190 -60H190V150H-190Z', c) +
    inkedShape('M-210 -84H210V-52H-210Z', darkenColour(c, 0.25)) +
    inkedTube('M-120 -84V-150Q-120 -190 -80 -190H-20M120 -84V-210', '#C8A050', 24) +
    inkedCircle(0, -190, 34, '#5AE0C0') +
    inkedCircle(-110, 20, 50, '#F4ECD8') +
    inkLine('M-110 20L-84 -8M-148 20H-140M-110 -20V-12M-72 20H-80', INK_COLOUR, 8) +
    inkedCircle(20, 0, 26, '#E0503A') +
    inkedCircle(90, 0, 26, '#F2C23A') +
    inkLine('M10 60H140M10 86H140M10 112H140', INK_COLOUR, 10) +
    inkLine('M190 60L250 10', INK_COLOUR, 18) +
    inkedCircle(252, 8, 19, '#E0503A') +
    repeatDrawing(5, i => inkedCircle(-170 + i * 85, 136, 7, '#D8C8A8')),
  // Each row begins three colours further on, so no two goods stacked directly above each other
  // match. A shelf line lies 8 below the goods, and the fourth one, at y = 43, still fits in the
  // window, which ends at 50.
  vendingmachine: (c = '#C8343E') =>
    inkedBox(-112, -190, 224, 340, c, 13) +
    inkedBox(-94, -168, 134, 218, '#CFF0FF', 6) +
    repeatDrawing(
      4,
      row =>
        repeatDrawing(4, i =>
          inkedBox(
            -86 + i * 31,
            -158 + row * 53,
            22,
            34,
            ['#F2C23A', '#4AA852', '#3A7AE0', '#F2842E'][(i + row * 3) % 4]!,
            5,
          ),
        ) + inkLine(`M-92 ${-116 + row * 53}H38`, '#5A6478', 6),
    ) +
    inkedBox(56, -150, 40, 50, '#5AF0FF', 4) +
    repeatDrawing(6, i => inkedCircle(66 + (i % 2) * 20, -78 + Math.floor(i / 2) * 22, 6, '#F4F0E8', false)) +
    inkLine('M76 0V24', INK_COLOUR, 9) +
    inkedBox(-78, 76, 104, 44, '#2A2434', 6),
  // Each awning strip is 50 wide at the top and 60 at the bottom, so six of them flare from 300 to
  // 360 while their edges still meet. The poles are stroked twice, and the wider dark line leaves
  // a rim of 6.
  marketstand: (c = '#D8443A') =>
    inkLine('M-150 150V-110M150 150V-110', INK_COLOUR, 21) +
    inkLine('M-150 150V-110M150 150V-110', '#8A5A34', 9) +
    inkedShape('M-170 20H170V140H-170Z', '#A8703E') +
    inkLine('M-166 60H166M-166 100H166', '#7A4A2A', 6) +
    repeatDrawing(9, i => inkedCircle(-140 + i * 35, 6 - (i % 2) * 10, 22, ['#F2842E', '#D8342E', '#8AB83A'][i % 3]!)) +
    repeatDrawing(6, i =>
      inkedShape(
        `M${-180 + i * 60} -90L${-150 + i * 50} -180h50L${-120 + i * 60} -90q-30 40 -60 0Z`,
        i % 2 ? '#FFF4E0' : c,
      ),
    ),
  manikin: (c = '#3A7AE0') =>
    inkLine('M-22 70V140M22 70V140', INK_COLOUR, 44) +
    inkLine('M-22 70V136M22 70V136', '#3A3E5A', 30) +
    inkLine('M-50 -20L-96 -76M50 -20L96 -76', INK_COLOUR, 38) +
    inkLine('M-50 -20L-96 -76M50 -20L96 -76', c, 24) +
    inkedCircle(-98, -80, 15, '#F0C8A0') +
    inkedCircle(98, -80, 15, '#F0C8A0') +
    inkedShape('M-52 -34Q0 -54 52 -34L44 80H-44Z', c) +
    inkedCircle(0, -96, 58, '#F0C8A0') +
    inkedShape('M-60 -100C-66 -176 66 -176 60 -100C40 -128 -30 -134 -60 -100Z', '#5A3A24') +
    inkedCircle(-20, -90, 7, INK_COLOUR, false) +
    inkedCircle(20, -90, 7, INK_COLOUR, false) +
    inkedCircle(0, -62, 10, '#7A2A2A', false),
  // Both sides of a fold bulge outwards, so each fold slightly covers the one to its left. The
  // gold hem is drawn last, across them all.
  curtain: (c = '#A82A3A') =>
    inkLine('M-160 -180H160', '#C8963A', 18) +
    repeatDrawing(6, i =>
      inkedShape(`M${-150 + i * 50} -172h50q10 160 0 322h-50q-10 -160 0 -322Z`, i % 2 ? c : darkenColour(c, 0.14)),
    ) +
    inkLine('M-150 140H150', '#E8C25A', 10),
  cross: (c = '#C8963A') =>
    inkedShape('M-24 -190H24V-90H104V-42H24V180H-24V-42H-104V-90H-24Z', c) + inkedCircle(0, -66, 15, '#E0405A'),
  // The lines shorten with the sloping sides: the half width falls from 200 at y = -70 to 160 at y
  // = 80, which gives 192 at y = -40 and about 180 at y = 4.
  cart: (c = '#7A5A44') =>
    inkedShape('M-200 -70H200L160 80H-160Z', c) +
    inkLine('M-192 -40H192M-180 4H180M-168 46H168', darkenColour(c, 0.35), 7) +
    inkedShape('M-214 -92H214V-62H-214Z', '#8A929E') +
    inkedCircle(-92, 104, 46, '#3A3E4A') +
    inkedCircle(-92, 104, 17, '#B8C0CC') +
    inkedCircle(92, 104, 46, '#3A3E4A') +
    inkedCircle(92, 104, 17, '#B8C0CC'),
  tray: (c = '#C8D0DC') =>
    `<ellipse cx="0" cy="90" rx="190" ry="34" fill="${c}" stroke="${INK_COLOUR}" stroke-width="7"/>` +
    inkedShape('M-130 84C-130 -40 130 -40 130 84C60 100 -60 100 -130 84Z', lightenColour(c, 0.35)) +
    inkedCircle(0, -20, 17, c) +
    inkLine('M-90 40C-80 10 -60 -2 -40 -6', '#FFFFFF', 11),
  // The grass covers the top edge of the rock, the water comes after it to pour over the rim, and
  // the foam circles hide the lower end of the water. The house's three shapes share one
  // markNamedPart call and should stay together there.
  skyisland: (c = '#6AB04A') =>
    inkedShape(
      'M-250 10C-210 60 -170 70 -140 120C-100 130 -90 190 -50 200C-30 240 10 260 30 290C50 240 80 220 100 180C140 170 150 110 190 90C220 60 240 40 250 10Z',
      '#8A6A52',
    ) +
    inkLine('M-130 60L-90 110M-20 90L10 190M90 60L70 140M160 40L140 80', '#5A4234', 9) +
    inkedShape('M-262 14C-240 -34 -120 -54 0 -54C130 -54 244 -30 262 14C200 44 -200 44 -262 14Z', c) +
    inkLine('M-226 34C-180 22 -110 30 -70 40M-20 34C30 44 90 40 130 30', darkenColour(c, 0.3), 8) +
    flatShape(
      'M66 -20C78 10 84 34 84 60C92 150 74 230 60 300H150C160 220 166 130 158 56C156 30 146 0 128 -24C108 -30 84 -30 66 -20Z',
      '#8AD0F0',
    ) +
    flatShape(
      'M76 -10C90 16 96 40 96 64C100 150 88 230 78 296H96C108 220 114 130 110 56C108 30 100 4 92 -14ZM118 -10C132 20 140 60 138 130L124 290H134C148 200 154 120 148 60C146 36 138 8 128 -14Z',
      '#FFFFFF',
    ) +
    [70, 104, 140, 90, 126].map((x, i) => inkedCircle(x, 296 + (i % 2) * 14, 24, '#FFFFFFCC', false)).join('') +
    markNamedPart(
      'house',
      inkedShape('M-60 -20V-100H60V-20Z', '#F4E4C8') +
        inkedShape('M-84 -92L0 -164L84 -92Z', '#C8503A') +
        inkedShape('M-16 -20V-62H18V-20Z', '#7A4A30'),
    ) +
    inkedShape('M-176 -14V-80H-156V-14Z', '#7A5236') +
    inkedCircle(-166, -118, 54, '#4A9A48'),
  cane: (c = '#7A4E30') => inkedTube('M0 190V-130C0 -200 -90 -200 -90 -130', c, 17),
  handfan: (c = '#D8344E') =>
    repeatDrawing(9, i => {
      // Nine panels of 15.6 degrees run from -160 to -19.6, which is upwards because y grows
      // downward. Math.cos and Math.sin need radians, hence the conversion.
      const [a, b] = [(-160 + i * 15.6) * (Math.PI / 180), (-160 + (i + 1) * 15.6) * (Math.PI / 180)];
      const at = (turn: number, far: number) => `${Math.cos(turn) * far} ${120 + Math.sin(turn) * far}`;
      return inkedShape(`M${at(a, 80)}L${at(a, 250)}L${at(b, 250)}L${at(b, 80)}Z`, i % 2 ? c : '#F8DCC0');
    }) +
    repeatDrawing(10, i => {
      // Ten ribs are needed for the edges of nine panels. The angle step must match the one above,
      // and the length of 84 reaches 4 past the panels' inner edge at 80.
      const turn = (-160 + i * 15.6) * (Math.PI / 180);
      return inkLine(`M0 120L${Math.cos(turn) * 84} ${120 + Math.sin(turn) * 84}`, '#8A5A34', 8);
    }) +
    inkedCircle(0, 120, 13, '#F2C23A'),
  // The paper and the orange end lie on the same slanted line as the wider ink stroke, which
  // leaves a dark rim of 5 along both sides.
  cigarette: () =>
    inkLine('M-60 -20L60 -50', INK_COLOUR, 26) +
    inkLine('M-20 -30L60 -50', '#FFFFFF', 16) +
    inkLine('M-60 -20L-24 -29', '#E8A050', 16) +
    inkedCircle(64, -51, 9, '#FF7A3A', false) +
    flatShape(
      'M72 -62C100 -104 62 -136 92 -190C76 -240 118 -270 104 -320C140 -262 104 -236 116 -190C84 -136 116 -104 72 -62Z',
      '#FFFFFF66',
    ),
  fireball: (c = '#FF8A2E') =>
    inkedShape(
      'M0 120C-90 120 -130 40 -104 -30C-96 0 -76 10 -66 -4C-70 -80 -20 -110 -26 -180C40 -150 60 -90 64 -50C80 -60 86 -80 84 -100C130 -40 130 110 0 120Z',
      c,
    ) +
    inkedShape('M0 104C-50 104 -70 50 -46 8C-36 30 -20 20 -18 -10C-6 -50 10 -60 6 -96C50 -50 76 96 0 104Z', '#FFE06A'),
};
