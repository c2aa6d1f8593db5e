/*
 * Draws furniture, machines, musical instruments and loose objects as strings of SVG markup, laid
 * out around the origin with y growing downwards. Every table entry is a function that takes an
 * optional base colour and glues pieces together with plus signs or joins. SVG paints in document
 * order, so the order of the pieces is the depth order: what comes later covers what came before,
 * and swapping two terms changes the picture. Nothing is stored between calls, and randomness
 * plays no part in the layouts. A few entries reuse another entry by calling it and shrinking the
 * result, so a change to a shared drawing shows up in its borrowers too.
 */
import { tubePath } from '../../bodies/limbs';
import {
  createArrayOfLength,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkedTube,
  inkLine,
  joined,
  lightenColour,
  markNamedPart,
  ovalPath,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

/**
 * Serves as the default base colour of the wooden pieces and also as fixed trim. The bed frame,
 * the mantel and the door frame use it whatever colour the caller passes, so changing it repaints
 * those as well.
 */
const WOOD = '#A8703E';

/**
 * An entry that calls a sibling through the table's own name needs its written return type, as
 * desk has. Without it TypeScript would have to infer the type of the table from itself and would
 * fall back to an implicit any. The lookup is harmless at run time because it happens when the
 * entry is called, after the constant is set.
 */
export const furniture = {
  // Three nested arches go from largest to smallest, so each leaves a rim of the one behind it.
  // The seat and the arms come last and cover the lower ends. Both arms come from one template
  // with side as -1 or 1; the 48 wide armrest subtracts 24 so that it stays centred: side 1 spans
  // 92 to 140 and side -1 spans -140 to -92.
  throne: (c = '#E8B84A') =>
    inkedShape('M-92 150V-104C-92 -150 -60 -178 0 -204C60 -178 92 -150 92 -104V150Z', c) +
    inkedShape('M-74 40V-96C-74 -132 -46 -154 0 -176C46 -154 74 -132 74 -96V40Z', darkenColour(c, 0.26)) +
    inkedShape('M-60 30V-90C-60 -120 -38 -136 0 -152C38 -136 60 -120 60 -90V30Z', '#A81E38') +
    repeatDrawing(9, i => {
      // Turns a running index into a three by three grid: the remainder picks the column and the
      // whole quotient the row. For i = 5 that is x = (2 - 1) * 34 = 34 and y = -92 + 1 * 40 =
      // -52.
      const [x, y] = [((i % 3) - 1) * 34, -92 + Math.floor(i / 3) * 40];
      return (
        inkLine(`M${x - 17} ${y + 20}L${x} ${y}L${x + 17} ${y + 20}`, '#7A1228', 4) + inkedCircle(x, y, 5, c, false)
      );
    }) +
    inkedCircle(-92, -118, 13, lightenColour(c, 0.3)) +
    inkedCircle(92, -118, 13, lightenColour(c, 0.3)) +
    inkedCircle(0, -202, 15, '#E0405A') +
    inkedShape('M-106 46H106V96H-106Z', c) +
    inkLine('M-92 71H92', darkenColour(c, 0.3), 5) +
    [-64, 0, 64].map((x, i) => inkedCircle(x, 71, 11, i % 2 ? '#3A8AD8' : '#E0405A')).join('') +
    inkedBox(-106, 16, 212, 34, '#C02A46', 14) +
    [-1, 1]
      .map(
        side =>
          inkedShape(`M${side * 100} -6H${side * 128}V132H${side * 100}Z`, darkenColour(c, 0.1)) +
          inkLine(`M${side * 114} 16V110`, darkenColour(c, 0.34), 5) +
          inkedBox(side * 116 - 24, -26, 48, 26, lightenColour(c, 0.2), 12) +
          inkedCircle(side * 114, 138, 13, lightenColour(c, 0.2)),
      )
      .join(''),
  // One path string holds four separate strokes, one for each M command. The first runs from -160
  // to 150, so it is both a leg and the post of the back. The legs go first so that the back panel
  // and the seat hide their tops.
  chair: (c = WOOD) =>
    inkedTube('M-70 -160V150M60 20V150M-50 20V140M78 20V140', darkenColour(c, 0.15), 14) +
    inkedBox(-84, -160, 32, 170, c) +
    inkLine('M-68 -120V-30', darkenColour(c), 9) +
    inkedShape('M-90 0H80L96 30H-84Z', c),
  // The arms are painted after the seat cushion and overlap it by 2 units on each side: the left
  // arm ends at -150 + 62 = -88 while the cushion starts at -90. Keep that overlap when changing a
  // width, or a gap opens between them.
  armchair: (c = '#C8503E') =>
    inkLine('M-100 120V150M100 120V150', '#5A3A22', 17) +
    inkedShape('M-100 60V-90C-100 -150 100 -150 100 -90V60Z', c) +
    inkedBox(-90, 20, 180, 60, lightenColour(c, 0.15), 17) +
    inkedBox(-150, -20, 62, 146, darkenColour(c, 0.08), 28) +
    inkedBox(88, -20, 62, 146, darkenColour(c, 0.08), 28) +
    inkedShape('M-90 80H90V126H-90Z', c) +
    inkedCircle(-30, -60, 6, darkenColour(c, 0.4), false) +
    inkedCircle(30, -60, 6, darkenColour(c, 0.4), false),
  // The two cushions span -170 to -2 and 2 to 170, leaving a 4 unit seam in the middle, and the
  // arms meet their outer edges at 170. The pillow is drawn near the origin first and then shifted
  // and tilted, which keeps its own coordinates simple.
  sofa: (c = '#5A7AB0') =>
    inkLine('M-170 120V148M170 120V148', '#5A3A22', 17) +
    inkedBox(-190, -80, 380, 160, c, 34) +
    inkedBox(-170, 20, 168, 60, lightenColour(c, 0.15), 17) +
    inkedBox(2, 20, 168, 60, lightenColour(c, 0.15), 17) +
    inkedBox(-232, -20, 62, 140, darkenColour(c, 0.08), 28) +
    inkedBox(170, -20, 62, 140, darkenColour(c, 0.08), 28) +
    inkedShape('M-170 80H170V122H-170Z', c) +
    transformDrawing(inkedBox(-40, -40, 80, 74, '#F2C86A', 13), -110, -10, 1, -12),
  // The base colour reaches just the blanket and its fold line; frame, mattress and pillow are
  // fixed. The blanket starts at x = -70 and the pillow ends at -194 + 110 = -84, so the two don't
  // collide even though the pillow is painted later.
  bed: (c = '#7A9AD8') =>
    inkedBox(-230, -110, 30, 250, WOOD, 13) +
    inkedBox(200, -10, 26, 150, WOOD, 13) +
    inkedBox(-204, 30, 410, 74, '#FBFBFE') +
    inkedShape('M-70 24C20 -10 150 4 206 24V110H-70Z', c) +
    inkLine('M-60 60C20 40 120 40 200 60', lightenColour(c), 9) +
    inkedBox(-194, -24, 110, 56, '#FFFFFF', 25) +
    inkedShape('M-210 100H206V126H-210Z', darkenColour(WOOD, 0.15)),
  // The top widens from 150 to 170 on each side of the centre as it comes forward, which gives the
  // view from slightly above. The inner legs stop at 130 instead of 150 and therefore read as the
  // far pair.
  table: (c = WOOD) =>
    inkedTube('M-126 -10V150M126 -10V150M-92 -10V130M92 -10V130', darkenColour(c, 0.15), 15) +
    inkedShape('M-150 -50H150L170 -10H-170Z', c) +
    inkedShape('M-170 -10H170V10H-170Z', darkenColour(c, 0.12)),
  // Drawer tops sit 52 apart at -4, 48 and 100, and the knobs use the same step, giving 18, 70 and
  // 122; change both together. The lamp keeps its own colour. Its foot reaches down to y = 155,
  // which becomes 155 * 0.42 - 108, about -43, so it stands on the desktop whose upper edge is at
  // -46. The desk's markup also carries the lamp's named part.
  desk: (c = WOOD): string =>
    inkedTube('M160 -10V150', darkenColour(c, 0.15), 17) +
    inkedBox(-190, -20, 130, 170, darkenColour(c, 0.08)) +
    inkedBox(-176, -4, 102, 42, c) +
    inkedBox(-176, 48, 102, 42, c) +
    inkedBox(-176, 100, 102, 42, c) +
    repeatDrawing(3, i => inkedCircle(-125, 18 + i * 52, 7, '#F2D08A')) +
    inkedShape('M-210 -46H210V-14H-210Z', c) +
    transformDrawing(furniture.desklamp('#3A9A8A'), 110, -108, 0.42) +
    inkedBox(-80, -72, 90, 24, '#C8342E') +
    inkedBox(-70, -92, 80, 22, '#3A7AE0'),
  // The beam is painted last, over the lamp head, with a colour whose final two hex digits are its
  // opacity: 44 is 68 of 255, roughly a quarter. It shares its part name with the fire in the
  // fireplace, so whatever looks parts up by that name will meet both.
  desklamp: (c = '#3A9A8A'): string =>
    inkedEllipse(-30, 138, 80, 17, c) +
    inkedTube('M-30 130L-70 0L40 -90', '#C8CCD8', 10) +
    inkedShape('M10 -130L90 -90L120 0L20 -60Z', c) +
    markNamedPart('flame', flatShape('M30 -54L116 -2L90 90L-20 60Z', '#FFF0A844')),
  // Each row is a dark recess 66 high with books painted on top. Recess tops are at -156 + row *
  // 78 and so their floors are at -90 + row * 78, the same expression the books use as their base
  // line. Row 2, for instance, runs from 0 to 66 and its books stand on 66.
  bookshelf: (c = WOOD) =>
    inkedBox(-130, -170, 260, 330, c) +
    repeatDrawing(
      4,
      row =>
        flatShape(`M-116 ${-156 + row * 78}h232v66h-232Z`, darkenColour(c, 0.6)) +
        repeatDrawing(9, i => {
          // Gives heights of 44, 50, 56 or 62 that look irregular but come out the same on each
          // call. With i = 2 and row = 0 it is 44 + (14 % 4) * 6 = 56. The largest value must stay
          // below the 66 of the recess, or a book would poke through the shelf above.
          const tall = 44 + ((i * 7 + row * 5) % 4) * 6;
          return flatShape(
            `M${-110 + i * 25} ${-90 + row * 78 - tall}h20v${tall}h-20Z`,
            ['#C8342E', '#3A7AE0', '#F2C23A', '#4AA852', '#8A5AD0', '#F4F0E4'][(i + row * 2) % 6]!,
          );
        }),
    ),
  // Boxes are placed by their left edge, so a mirrored pair does not simply swap signs: the right
  // door starts at 14 and ends at 104, hence the left one starts at -104.
  wardrobe: (c = WOOD) =>
    inkedBox(-120, -170, 240, 310, c) +
    inkLine('M0 -160V130', INK_COLOUR, 8) +
    inkedBox(-104, -150, 90, 260, lightenColour(c, 0.15)) +
    inkedBox(14, -150, 90, 260, lightenColour(c, 0.15)) +
    inkedCircle(-24, -10, 8, '#F2D08A') +
    inkedCircle(24, -10, 8, '#F2D08A') +
    inkLine('M-104 140V160M104 140V160', INK_COLOUR, 17),
  // The foam circles alternate between y = 6 and y = -8, so i = 1 lands at (-64, -8). They are
  // painted before the tub, which hides their lower parts, and the rim goes on last to cover the
  // line where the tub begins.
  bathtub: (c = '#FFFFFF') =>
    inkedTube('M-170 10V-90H-130', '#B8C0D0', 10) +
    joined(
      createArrayOfLength(6, i => `${ovalPath(-110 + i * 46, 6 - (i % 2) * 14, 36)}`),
      '#E4F4FF',
    ) +
    inkedShape('M-200 10H200C196 90 160 120 110 120H-110C-160 120 -196 90 -200 10Z', c) +
    inkLine('M-120 120L-136 150M120 120L136 150', '#E8B84A', 17) +
    inkedShape('M-212 4H212V24H-212Z', c),
  // The mortar lines run straight across the wall, and the dark opening painted after them wipes
  // out the middle. The flame is scaled by 0.9 and moved down by 96, which puts its tip at -110 *
  // 0.9 + 96 = -3, below the top of the arch. The log comes last to cover the flame's foot.
  fireplace: (c = '#B8664A') =>
    inkedShape('M-170 150V-110H170V150Z', c) +
    repeatDrawing(10, i => inkLine(`M-170 ${-90 + i * 24}H170`, darkenColour(c, 0.3), 4)) +
    inkedBox(-200, -146, 400, 40, WOOD) +
    inkedShape('M-96 150V10C-96 -60 96 -60 96 10V150Z', '#2A1A1E') +
    markNamedPart(
      'flame',
      transformDrawing(
        inkedShape(
          'M0 -110C20 -50 70 -40 60 30C50 60 -50 60 -60 30C-70 -10 -30 -20 -34 -50C-16 -40 -14 -30 -12 -20C0 -50 -6 -80 0 -110Z',
          '#F2742E',
        ) + flatShape('M0 -40C10 -10 36 0 30 30C20 50 -20 50 -30 30C-34 10 -6 0 0 -40Z', '#FFE05A'),
        0,
        96,
        0.9,
      ),
    ) +
    inkLine('M-70 146H70', '#7A4A28', 21),
  // The leaf is inset by 18 at the left, right and top, but both boxes end at y = 160, so the
  // frame shows on three sides and leaves the threshold open.
  door: (c = '#3A7A8A') =>
    inkedBox(-100, -180, 200, 340, darkenColour(WOOD, 0.2)) +
    inkedBox(-82, -162, 164, 322, c) +
    inkedBox(-60, -140, 120, 110, lightenColour(c, 0.15)) +
    inkedBox(-60, 0, 120, 130, lightenColour(c, 0.15)) +
    inkedCircle(58, -14, 11, '#F2D08A'),
  // The four panes are subpaths of a single shape, so the named part covers the whole glazing at
  // once; the 16 unit gaps between them let the frame show through as bars. The white glints lie
  // outside that part and are not affected by anything done to it.
  window: (c = '#F8F4EC') =>
    inkedBox(-130, -150, 260, 290, c) +
    markNamedPart(
      'glass',
      flatShape('M-110 -130H-8V-8H-110ZM8 -130H110V-8H8ZM-110 8H-8V120H-110ZM8 8H110V120H8Z', '#9AD8F8'),
    ) +
    flatShape('M-100 -120L-60 -120L-100 -70ZM20 -120L60 -120L20 -70Z', '#FFFFFFAA') +
    inkedShape('M-150 136H150V156H-150Z', c),
  mirror: (c = '#E8B84A') =>
    inkedEllipse(0, -10, 110, 160, c) +
    markNamedPart('glass', inkedEllipse(0, -10, 88, 136, '#CFE8F4')) +
    inkLine('M-50 -60L10 -110M-56 0L50 -90', '#FFFFFF', 13),
  // Three ellipses share the centre (0, 90) and are far wider than high, which makes the rug lie
  // on the floor. The base colour returns in the innermost one, so the middle ring stands out
  // between two equal tones.
  rug: (c = '#B8342E') =>
    inkedEllipse(0, 90, 220, 50, c) + inkedEllipse(0, 90, 160, 32, '#F2C86A') + inkedEllipse(0, 90, 100, 19, c),
  bench: (c = WOOD) =>
    inkedTube('M-150 40V150M150 40V150M-150 -90V40M150 -90V40', '#3A3848', 13) +
    inkedShape('M-190 -90H190V-62H-190ZM-190 -44H190V-16H-190ZM-196 30H196V60H-196Z', c),
  toilet: (c = '#FFFFFF') =>
    inkedBox(-110, -150, 90, 170, c) +
    inkedShape('M-110 20H110C110 90 60 110 40 110L50 150H-70L-80 90C-100 80 -110 50 -110 20Z', c) +
    inkedEllipse(10, 18, 110, 19, '#EEF2F8') +
    inkedCircle(-66, -120, 9, '#B8C0D0'),
};

/**
 * The clock here is drawn around the origin because the alarm clock below and the pocket watch in
 * a later table both scale and shift it. Moving its centre would displace it in both.
 */
export const devices = {
  computer: (c = '#3A4258') =>
    inkedBox(-170, -150, 340, 220, c, 15) +
    flatShape('M-150 -130H150V44H-150Z', '#3A9AE0') +
    flatShape('M-130 -110H0V-94H-130ZM-130 -80H60V-64H-130ZM-130 -50H30V-34H-130ZM-130 -20H80V-4H-130Z', '#D8F4FF') +
    inkedShape('M-30 70H30L40 116H-40Z', darkenColour(c)) +
    inkedEllipse(0, 122, 90, 15, c),
  laptop: (c = '#A8B0C0') =>
    inkedBox(-140, -120, 280, 190, darkenColour(c, 0.4), 13) +
    flatShape('M-122 -104H122V54H-122Z', '#4AA8E8') +
    inkedShape('M-150 70H150L196 130H-196Z', c) +
    inkLine('M-130 90H130M-146 106H146', darkenColour(c, 0.4), 8),
  // Icons use a three column grid, while their colours repeat every four. The mismatch shifts the
  // colours from row to row: i = 0, 4 and 8 are yellow and form a diagonal. The columns start at
  // -54, -14 and 26, and with a width of 28 the block ends at 54, so it stays centred.
  phone: (c = '#2A2E40') =>
    inkedBox(-84, -170, 168, 330, c, 26) +
    flatShape('M-68 -138H68V122H-68Z', '#5AB8F0') +
    repeatDrawing(9, i =>
      inkedBox(
        -54 + (i % 3) * 40,
        -110 + Math.floor(i / 3) * 44,
        28,
        28,
        ['#F2C23A', '#F07AB0', '#5AE08A', '#FFFFFF'][i % 4]!,
        7,
      ),
    ) +
    inkedCircle(0, 140, 9, '#8A92A8', false),
  television: (c = '#4A4858') =>
    inkLine('M-50 -110L-90 -180M50 -110L90 -180', INK_COLOUR, 9) +
    inkedBox(-170, -110, 340, 230, '#A8683A', 22) +
    inkedBox(-146, -88, 228, 184, c, 28) +
    flatShape('M-126 -68H62V76H-126Z', '#7AD0E8') +
    inkedCircle(124, -50, 19, '#F2DCA8') +
    inkedCircle(124, 6, 19, '#F2DCA8') +
    inkLine('M-100 120V150M100 120V150', INK_COLOUR, 14),
  camera: (c = '#3A3E4C') =>
    inkedBox(-50, -110, 100, 50, darkenColour(c)) +
    inkedBox(-170, -80, 340, 200, c, 22) +
    inkedShape('M-170 -30H170V60H-170Z', '#8A5A3E') +
    inkedCircle(0, 20, 84, '#C8CCD8') +
    inkedCircle(0, 20, 62, '#1E2434') +
    inkedCircle(0, 20, 36, '#4A7AC0') +
    inkedCircle(-16, 0, 11, '#FFFFFF', false) +
    inkedCircle(130, -54, 13, '#D8342E') +
    inkedBox(-150, -66, 48, 26, '#FFF6D8'),
  // One tick is drawn at the top and turned by i * 30 degrees about the origin, so twelve of them
  // make the full 360. The remainder is zero at i = 0, 3, 6 and 9, which selects the thicker
  // stroke of 12. The face is painted before ticks and hands, which would otherwise vanish beneath
  // it.
  clock: (c = '#E8B84A'): string =>
    inkedCircle(0, 0, 146, c) +
    markNamedPart('glass', inkedCircle(0, 0, 118, '#FFFCF2')) +
    repeatDrawing(12, i => transformDrawing(inkLine('M0 -104V-90', INK_COLOUR, i % 3 ? 6 : 12), 0, 0, 1, i * 30)) +
    inkLine('M0 0L-40 -50M0 0L20 -84', INK_COLOUR, 13) +
    inkedCircle(0, 0, 11, '#D8342E'),
  // Bells and feet go first so that the clock overlaps them. Scaled by 0.86 and moved down by 10,
  // the dial of radius 146 has its top at about -116, level with the centres of the bells, so
  // their lower halves disappear behind it. The base colour goes to the clock alone.
  alarmclock: (c = '#E0503A'): string =>
    inkLine('M-70 110L-96 146M70 110L96 146', INK_COLOUR, 17) +
    inkedEllipse(-76, -116, 48, 36, '#F2C86A') +
    inkedEllipse(76, -116, 48, 36, '#F2C86A') +
    transformDrawing(devices.clock(c), 0, 10, 0.86),
  // The glass ends at -140 and 140, and the end caps reach in as far as -136 and 136. They are
  // painted last, so this 4 unit overlap hides the glass edges.
  hourglass: (c = '#C89A5A') =>
    inkedShape(
      'M-76 -140H76C76 -50 20 -30 14 0C20 30 76 50 76 140H-76C-76 50 -20 30 -14 0C-20 -30 -76 -50 -76 -140Z',
      '#E4F4FA',
    ) +
    flatShape(
      'M-52 -80H52C40 -40 14 -24 6 0H-6C-14 -24 -40 -40 -52 -80ZM-64 130C-50 80 -20 76 0 60C20 76 50 80 64 130Z',
      '#F2C25A',
    ) +
    inkLine('M0 0V70', '#F2C25A', 6) +
    inkedBox(-100, -166, 200, 30, c) +
    inkedBox(-100, 136, 200, 30, c),
  lightbulb: (c = '#FFE87A') =>
    inkedCircle(0, -40, 104, c) +
    inkedShape('M-50 40H50V70H-50Z', '#FFF4C8') +
    inkLine('M-36 -20L-20 20M36 -20L20 20M-36 -20L-12 -40L12 -20L36 -40', '#F2842E', 7) +
    inkedBox(-46, 66, 92, 66, '#A8B0C0') +
    inkLine('M-44 88H44M-44 108H44', INK_COLOUR, 6) +
    inkedEllipse(0, 138, 26, 13, '#4A5060'),
  // The tube is built level, with three sections all centred on y = 0, and is then lifted by 30
  // and tilted as a unit. The legs stay outside that transform, so they remain upright, and their
  // separate part name lets them be handled apart from the tube.
  telescope: (c = '#B8743E') =>
    markNamedPart('tripod', inkLine('M0 30L-80 160M0 30L80 160M0 30V160', INK_COLOUR, 13)) +
    transformDrawing(
      inkedBox(-150, -36, 130, 72, c, 8) +
        inkedBox(-20, -46, 110, 92, darkenColour(c, 0.12), 8) +
        inkedBox(90, -56, 70, 112, '#E8B84A', 8),
      0,
      -30,
      1,
      -24,
    ),
  robot: (c = '#8AA0B8') =>
    inkLine('M0 -140V-176', INK_COLOUR, 9) +
    inkedCircle(0, -182, 13, '#FF5A4A') +
    inkedTube('M-84 -10L-130 40L-116 90M84 -10L130 40L116 90', darkenColour(c, 0.2), 19) +
    inkedTube('M-36 90V140M36 90V140', darkenColour(c, 0.2), 21) +
    inkedBox(-76, 140, 70, 22, darkenColour(c, 0.35)) +
    inkedBox(6, 140, 70, 22, darkenColour(c, 0.35)) +
    inkedBox(-84, -30, 168, 126, c, 17) +
    inkedBox(-50, -6, 100, 54, '#2A3448') +
    inkLine('M-36 24L-14 24L-4 4L10 40L18 24H36', '#5AFFB0', 6) +
    inkedBox(-70, -142, 140, 106, lightenColour(c, 0.2), 24) +
    inkedCircle(-30, -96, 19, '#5AE8FF') +
    inkedCircle(30, -96, 19, '#5AE8FF') +
    inkLine('M-24 -60H24', INK_COLOUR, 8),
  // Left and right limbs are separate point lists with the sign of x reversed, so an edit on one
  // side has to be repeated on the other. They are painted before the torso, which covers the
  // places where they join it.
  mech: (c = '#6A7A94') =>
    joined(
      [tubePath([-40, 40, 36], [-70, 100, 26], [-60, 140, 34]), tubePath([40, 40, 36], [70, 100, 26], [60, 140, 34])],
      darkenColour(c, 0.2),
    ) +
    joined(
      [
        tubePath([-90, -90, 40], [-140, -10, 30], [-120, 60, 36]),
        tubePath([90, -90, 40], [140, -10, 30], [120, 60, 36]),
      ],
      c,
    ) +
    inkedShape('M-100 -110H100L70 40H-70Z', c) +
    inkedShape('M-120 -130L-50 -150L-60 -70L-130 -70ZM120 -130L50 -150L60 -70L130 -70Z', '#D8503E') +
    inkedShape('M-36 -184H36L44 -110H-44Z', lightenColour(c)) +
    inkLine('M-24 -146H24', '#FFE04A', 13) +
    inkedCircle(0, -40, 28, '#5AE8FF') +
    inkLine('M-46 20H46', INK_COLOUR, 7),
  // A single panel is drawn on the right and turned by 180 degrees for the left. That works
  // without a visible flip because the panel is symmetric about y = 0. Its inner edge at 60 meets
  // the side of the body, which is painted afterwards over the join.
  satellite: (c = '#D8DCE8') =>
    repeatDrawing(2, i =>
      transformDrawing(
        inkedBox(60, -46, 150, 92, '#2E5AB0') + inkLine('M98 -44V44M134 -44V44M170 -44V44M62 0H208', '#8AB8F0', 5),
        0,
        0,
        1,
        i * 180,
      ),
    ) +
    inkedBox(-60, -70, 120, 140, c) +
    inkedShape('M-60 -120C-40 -70 40 -70 60 -120Z', '#F4F6FC') +
    inkLine('M0 -84V-150', INK_COLOUR, 8) +
    inkedCircle(0, -154, 10, '#E0402E'),
  // Ten teeth at 36 degrees fill the circle, so the count and the step must change together. The
  // teeth start at radius 110, inside the disc of radius 118 that is painted over their roots. The
  // hole is a dark circle rather than an opening, so the background does not show through.
  gear: (c = '#B88A4A') =>
    repeatDrawing(10, i => transformDrawing(inkedShape('M-24 -110L-17 -156H17L24 -110Z', c), 0, 0, 1, i * 36)) +
    inkedCircle(0, 0, 118, c) +
    inkedCircle(0, 0, 40, darkenColour(c, 0.6)),
  // The traces come before the chip so that those running underneath it are cut off by its edge.
  // The pins come after it and start exactly on its edges, at -44 on top and at -44 + 92 = 48
  // below.
  circuit: (c = '#2E7A4E') =>
    inkedBox(-170, -130, 340, 260, c, 13) +
    inkLine(
      'M-140 -90H-60V-30M-140 -50H-90V30H-50M140 -90H70V-40M140 60H80V30M-30 110V50M20 110V50M-140 90H-80V50',
      '#F2D86A',
      8,
    ) +
    inkedBox(-54, -44, 112, 92, '#22242E') +
    inkLine('M-30 -44V-60M0 -44V-60M30 -44V-60M-30 48V64M0 48V64M30 48V64', '#C8CCD8', 7) +
    inkedCircle(-140, -90, 9, '#F2D86A') +
    inkedCircle(140, -90, 9, '#F2D86A') +
    inkedCircle(140, 60, 9, '#F2D86A') +
    inkedBox(90, -20, 50, 26, '#C86A3A') +
    inkedBox(-140, 60, 40, 50, '#3A6AB0'),
};

/**
 * Shared by both guitars; the colour passed in is that of the neck, not the instrument's base
 * colour. It reaches down to y = -60 and is painted first, so the acoustic body, which begins at
 * -70, covers its end.
 */
const neck = (c: string) => inkedBox(-14, -210, 28, 150, c);
export const instruments = {
  guitar: (c = '#D88A3E') =>
    neck('#6A3A22') +
    inkedBox(-26, -244, 52, 46, '#4A2818') +
    inkedShape('M0 -70C66 -70 76 -10 60 24C100 60 104 160 0 164C-104 160 -100 60 -60 24C-76 -10 -66 -70 0 -70Z', c) +
    inkedCircle(0, 24, 32, '#2A1612') +
    inkedBox(-40, 96, 80, 17, '#4A2818') +
    inkLine('M-7 -200V100M0 -200V100M7 -200V100', '#FFF2DC', 2.5),
  electricguitar: (c = '#D8342E') =>
    neck('#C89A62') +
    inkedShape('M-20 -200L-34 -250L30 -244L20 -200Z', '#2A2430') +
    inkedShape(
      'M-20 -60C-60 -100 -110 -70 -80 -10C-100 40 -130 110 -70 150C-20 170 60 170 90 130C120 80 70 30 80 -10C110 -60 70 -100 20 -50Z',
      c,
    ) +
    flatShape('M-40 -10C-60 40 -60 100 -20 120H30L40 0Z', '#FFFFFF') +
    inkedBox(-26, 10, 52, 17, '#2A2430') +
    inkedBox(-26, 60, 52, 17, '#2A2430') +
    inkLine('M-7 -200V100M0 -200V100M7 -200V100', '#3A3440', 2.5),
  // The lines between keys are 19 apart, and each black key starts 6 to the left of its line and
  // is 12 wide, so it sits centred on it. Every third index is skipped, leaving black keys in
  // pairs: i = 0 and 1 get one, i = 2 returns an empty string so the concatenation still works.
  piano: (c = '#23202C') =>
    inkLine('M-130 90V150M130 60V150M60 90V150', INK_COLOUR, 19) +
    inkedShape('M-180 -30C-150 -60 -40 -170 120 -180C200 -176 200 -80 170 -20Z', darkenColour(c, 0.1)) +
    inkLine('M60 -20L110 -140', INK_COLOUR, 8) +
    inkedShape('M-200 -20H186V80H-200Z', c) +
    inkedShape('M-200 20H60V50H-200Z', '#FFFFFF') +
    repeatDrawing(
      13,
      i =>
        inkLine(`M${-182 + i * 19} 20V50`, INK_COLOUR, 3) +
        (i % 3 === 2 ? '' : flatShape(`M${-188 + i * 19} 20h12v17h-12Z`, INK_COLOUR)),
    ),
  // The sticks are painted first, so the drum head hides the ends that reach below its upper edge.
  // The last stroke follows the same curve as the bottom of the shell, and has to be reshaped
  // along with it.
  drum: (c = '#D8342E') =>
    inkedTube('M-100 -170L20 -70M110 -170L-10 -70', '#E8C08A', 9) +
    inkedShape('M-130 -50H130V90C100 130 -100 130 -130 90Z', c) +
    inkLine('M-126 -30L-80 100L-30 -10L20 110L70 -10L110 90', '#FFE9A0', 7) +
    inkedEllipse(0, -50, 130, 36, '#FBF6EA') +
    inkLine('M-130 90C-100 130 100 130 130 90', '#E8B84A', 13),
  trumpet: (c = '#F2C23A') =>
    inkedTube('M-180 0H110', c, 17) +
    inkedTube('M-60 0V60C-60 80 60 80 60 60V0', c, 13) +
    inkedShape('M90 -17C140 -20 160 -50 176 -76V76C160 50 140 20 90 17Z', c) +
    [-30, 0, 30]
      .map(x => inkedBox(x - 9, -54, 18, 96, lightenColour(c, 0.3)) + inkedCircle(x, -60, 11, '#FFF6DC'))
      .join('') +
    inkedShape('M-196 -17H-176V17H-196Z', c),
  // The keys drift right by 3 for every 36 they go down, to follow the lean of the pipe. For i = 4
  // the result is (-10, 54), about halfway between the pipe's points (-20, 0) and (0, 110).
  saxophone: (c = '#F2B83A') =>
    inkedTube('M-90 -150L-50 -160L-30 -140', c, 13) +
    joined(
      [tubePath([-30, -140, 12], [-20, 0, 19], [0, 110, 34], [60, 110, 34], [84, 30, 40]), 'M44 30L30 -30H150L124 30Z'],
      c,
    ) +
    inkedEllipse(90, -30, 60, 15, darkenColour(c, 0.5)) +
    repeatDrawing(5, i => inkedCircle(-22 + i * 3, -90 + i * 36, 11, '#FFF6DC')),
  harp: (c = '#E8B84A') =>
    repeatDrawing(9, i => inkLine(`M${-80 + i * 20} ${-120 + i * 6}V${130 - i * 16}`, '#FFF8E0', 4)) +
    inkedTube('M-100 150L-96 -140C-50 -190 -20 -60 110 -130', c, 19) +
    inkedTube('M-100 150L110 -120', c, 19),
  // Laid out along y = 0 so that hole positions need just an x value, then tilted as a whole.
  // Anything added to the instrument belongs inside the transform, or it would not follow the
  // tilt.
  flute: (c = '#C8CCDA') =>
    transformDrawing(
      joined([tubePath([-200, 0, 15], [200, 0, 15])], c) +
        repeatDrawing(7, i => inkedCircle(-50 + i * 32, 0, 8, INK_COLOUR, false)) +
        inkedEllipse(-150, -4, 14, 9, INK_COLOUR, false),
      0,
      0,
      1,
      -20,
    ),
  // Each pleat is 30 wide and made of two slanted strips that meet at its middle: the first runs
  // from -90 and from -60 inwards to -75. Six pleats fill exactly the 180 units between the two
  // end boxes. The buttons use the remainder for the column and the quotient for the row, so i = 7
  // lands at (-120, 70).
  accordion: (c = '#C8342E') =>
    inkedBox(-180, -110, 90, 230, c, 13) +
    inkedBox(90, -110, 90, 230, c, 13) +
    repeatDrawing(6, i =>
      inkedShape(
        `M${-90 + i * 30} -100l15 14v200l-15 14ZM${-60 + i * 30} -100l-15 14v200l15 14Z`,
        i % 2 ? '#F2E2C0' : '#E8D0A0',
      ),
    ) +
    inkedBox(104, -92, 34, 194, '#FFFFFF') +
    repeatDrawing(7, i => inkLine(`M104 ${-68 + i * 25}H138`, INK_COLOUR, 4)) +
    repeatDrawing(8, i => inkedCircle(-150 + (i % 2) * 30, -74 + Math.floor(i / 2) * 48, 8, '#FFF6DC')),
  gramophone: (c = '#E8B84A') =>
    inkedBox(-110, 60, 220, 90, '#7A4A2A') +
    inkedEllipse(0, 58, 96, 19, '#22202C') +
    inkedEllipse(0, 58, 26, 6, '#D8342E') +
    inkedTube('M10 50C60 20 30 -30 0 -40', c, 13) +
    inkedShape('M10 -30C-40 -40 -50 -150 -130 -150C-60 -200 130 -190 130 -110C130 -60 60 -20 10 -30Z', c) +
    inkLine(
      'M4 -40C-10 -90 -40 -140 -120 -150M10 -40C30 -90 20 -150 0 -184M16 -40C60 -70 90 -120 116 -140',
      darkenColour(c, 0.35),
      6,
    ),
  // The last subpath goes round the outside of the stems and beam and comes back along the inside,
  // giving one closed outline. Both stems are 18 wide, from -66 to -48 and from 98 to 116.
  notes: (c = '#3A2A6A') =>
    joined([ovalPath(-90, 90, 44, 34), ovalPath(74, 60, 44, 34), 'M-66 90V-110L116 -144V60H98V-84L-48 -56V90Z'], c),
};

/**
 * Two entries in this table, the surfboard and the broom, accept a gait after the colour and
 * change their angle when it is 'run'. Rounded handles and rings are written as raw markup,
 * because they are open strokes that must not be filled.
 */
export const householdItems = {
  // The first colour belongs to the bottom book, so the caller's colour sits at the foot of the
  // pile and the other three are fixed.
  bookstack: (c = '#C8342E') =>
    [c, '#3A7AE0', '#F2C23A', '#4AA852']
      .map((tone, i) => {
        // Subtracting makes the pile grow upwards: 96 for the first book and -66 for the fourth.
        // Books are 50 high on a step of 54, which leaves 4 units between them.
        const y = 96 - i * 54;
        // Sideways offsets that make the pile look uneven. There must be one for each colour in
        // the list above; the exclamation mark merely quiets the type checker, and a missing
        // offset would turn the coordinates into NaN.
        const x = [-6, 12, -14, 6][i]!;
        return (
          inkedBox(x - 130, y, 260, 50, tone, 8) +
          inkedBox(x - 118, y + 10, 252, 30, '#FBF4E4', 3) +
          inkLine(`M${x - 96} ${y + 26}H${x + 126}`, '#D8C8B0', 4)
        );
      })
      .join(''),

  // Turned by 84 degrees while running, so it lies almost flat; with no gait or any other one it
  // stands upright.
  surfboard: (c = '#3AB8C8', gait?: string) =>
    transformDrawing(
      inkedShape('M0 -200C70 -120 70 100 36 190H-36C-70 100 -70 -120 0 -200Z', c) +
        flatShape('M-14 -160C-18 -60 -18 80 -12 186H12C18 80 18 -60 14 -160Z', '#FFF4D8') +
        flatShape('M-54 20H54V50H-54Z', '#F2704A'),
      0,
      0,
      1,
      gait === 'run' ? 84 : 0,
    ),
  barrel: (c = '#A8683A') =>
    inkedShape('M-90 -140H90C130 -60 130 60 90 140H-90C-130 60 -130 -60 -90 -140Z', c) +
    inkLine('M-46 -136C-64 -50 -64 50 -46 136M0 -138V138M46 -136C64 -50 64 50 46 136', darkenColour(c, 0.35), 6) +
    inkLine('M-106 -90H106M-106 90H106', INK_COLOUR, 30) +
    inkLine('M-106 -90H106M-106 90H106', '#8A929E', 17),
  // Horizontal joints are 44 apart and the upright joints are 44 long, so each set fills one
  // course of bricks. The x positions switch between -30 and 56 for even rows and -70 and 10 for
  // odd ones, which staggers the bricks. The cap is painted later and covers the top edge of the
  // wall.
  chimneystack: (c = '#B4583E') =>
    inkedShape('M-112 -110H112V152H-112Z', c) +
    repeatDrawing(5, i => inkLine(`M-112 ${-66 + i * 44}H112`, darkenColour(c, 0.35), 5)) +
    repeatDrawing(5, i =>
      inkLine(
        `M${i % 2 ? -70 : -30} ${-110 + i * 44}v44M${i % 2 ? 10 : 56} ${-110 + i * 44}v44`,
        darkenColour(c, 0.35),
        5,
      ),
    ) +
    inkedShape('M-134 -146H134V-104H-134Z', darkenColour(c, 0.12)) +
    inkedShape(
      'M-140 -134C-146 -166 -100 -160 -60 -158C0 -162 60 -154 100 -160C150 -164 146 -128 126 -126C104 -120 96 -108 80 -122C40 -132 10 -112 -16 -126C-60 -132 -90 -104 -110 -122C-128 -118 -138 -122 -140 -134Z',
      '#F4F8FF',
    ),
  // The handle is stroked twice along the same curve, first in ink and then narrower in the base
  // colour. Widths of 30 and 16 leave (30 - 16) / 2 = 7 units of outline on each side. Both copies
  // of the path must stay identical, or the border becomes uneven.
  basket: (c = '#D8A05A') =>
    `<path d="M-120 0C-110 -190 110 -190 120 0" fill="none" stroke="${INK_COLOUR}" stroke-width="30"/><path d="M-120 0C-110 -190 110 -190 120 0" fill="none" stroke="${c}" stroke-width="16"/>` +
    inkedShape('M-150 -10H150L116 140H-116Z', c) +
    inkLine('M-142 30H142M-132 70H132M-122 108H122M-80 -8L-64 138M0 -8V138M80 -8L64 138', darkenColour(c, 0.35), 6),
  ladder: (c = '#B87A42') =>
    repeatDrawing(6, i => inkedTube(`M-52 ${-130 + i * 50}H52`, c, 12)) +
    inkedTube('M-60 -180L-66 150M60 -180L66 150', c, 15),

  ball: (c = '#E0503A') =>
    inkedCircle(0, 0, 134, c) + inkLine('M-134 0C-60 40 60 40 134 0M0 -134C-40 -60 -40 60 0 134', '#FFFFFF', 15),
  // One outer patch together with its seam is turned in steps of 72 degrees. The seam begins at
  // (0, -50), the top corner of the central pentagon, and since the other corners lie at about the
  // same distance from the centre, the turned copies meet them too.
  football: (c = '#FFFFFF') =>
    inkedCircle(0, 0, 134, c) +
    inkedShape('M0 -50L48 -14L30 42H-30L-48 -14Z', '#22202C') +
    repeatDrawing(5, i =>
      transformDrawing(
        inkedShape('M-30 -132L30 -132L22 -100L0 -88L-22 -100Z', '#22202C') + inkLine('M0 -50V-88', INK_COLOUR, 7),
        0,
        0,
        1,
        i * 72,
      ),
    ),
  basketball: (c = '#E8782E') =>
    inkedCircle(0, 0, 134, c) +
    inkLine('M0 -134V134M-134 0H134M-96 -94C-40 -40 -40 40 -96 94M96 -94C40 -40 40 40 96 94', INK_COLOUR, 8),
  // Every step draws one upright and one level string, shortened by the distance from the middle
  // so that they stay inside the oval head. For i = 3 the upright runs from -130 to 30, for i = 0
  // from -103 to 3. The ball is added outside the transform and keeps its place when the racket's
  // tilt changes.
  tennisracket: (c = '#D8342E') =>
    transformDrawing(
      inkedTube('M0 60V170', '#3A3440', 19) +
        `<ellipse cx="0" cy="-50" rx="88" ry="112" fill="#FFFFFF33" stroke="${INK_COLOUR}" stroke-width="27"/><ellipse cx="0" cy="-50" rx="88" ry="112" fill="none" stroke="${c}" stroke-width="14"/>` +
        repeatDrawing(7, i =>
          inkLine(
            `M${-60 + i * 20} ${-130 + Math.abs(i - 3) * 9}V${30 - Math.abs(i - 3) * 9}M${-76 + Math.abs(i - 3) * 8} ${-110 + i * 20}H${76 - Math.abs(i - 3) * 8}`,
            '#F4F6FA',
            3,
          ),
        ),
      -20,
      0,
      1,
      30,
    ) + inkedCircle(110, 90, 36, '#D8F04A'),
  teddybear: (c = '#B87A42') =>
    inkedCircle(-58, -130, 30, c) +
    inkedCircle(58, -130, 30, c) +
    joined(
      [
        tubePath([-50, 0, 26], [-106, 46, 28]),
        tubePath([50, 0, 26], [106, 46, 28]),
        ovalPath(-54, 126, 44, 36),
        ovalPath(54, 126, 44, 36),
        ovalPath(0, 50, 82, 86),
        ovalPath(0, -74, 78, 70),
      ],
      c,
    ) +
    inkedEllipse(0, -50, 38, 30, '#F2DCB8') +
    inkedEllipse(0, 56, 46, 50, lightenColour(c, 0.25), false) +
    inkedCircle(-28, -90, 9, INK_COLOUR, false) +
    inkedCircle(28, -90, 9, INK_COLOUR, false) +
    inkedEllipse(0, -62, 13, 9, INK_COLOUR, false) +
    inkLine('M0 -54V-42C-8 -34 -14 -36 -18 -40M0 -42C8 -34 14 -36 18 -40', INK_COLOUR, 5),
  // The ribbon stops 4 units short of the lid's top at -66 and of the box's bottom at 150, so it
  // does not paint over the outlines there.
  gift: (c = '#E0402E') =>
    inkedBox(-120, -30, 240, 180, c) +
    inkedBox(-136, -66, 272, 50, lightenColour(c, 0.12)) +
    flatShape('M-20 -62H20V146H-20Z', '#FFD86A') +
    inkedShape(
      'M0 -70C-40 -150 -120 -130 -90 -80C-70 -60 -30 -60 0 -70C40 -150 120 -130 90 -80C70 -60 30 -60 0 -70Z',
      '#FFD86A',
    ),
  backpack: (c = '#3A7AE0') =>
    inkedTube('M-40 -130C-40 -180 40 -180 40 -130', darkenColour(c, 0.3), 11) +
    inkedShape('M-110 140V-60C-110 -150 110 -150 110 -60V140Z', c) +
    inkedBox(-80, 30, 160, 90, darkenColour(c, 0.12), 17) +
    inkLine('M-76 56H76M-90 -30H90', '#FFE08A', 8) +
    inkedBox(-130, 20, 26, 90, darkenColour(c, 0.2)) +
    inkedBox(104, 20, 26, 90, darkenColour(c, 0.2)),
  suitcase: (c = '#A8623A') =>
    inkedTube('M-46 -80V-124H46V-80', darkenColour(c, 0.4), 12) +
    inkedBox(-170, -84, 340, 224, c, 19) +
    flatShape('M-110 -80H-80V136H-110ZM80 -80H110V136H80Z', darkenColour(c, 0.35)) +
    inkedBox(-106, -10, 22, 30, '#F2C86A') +
    inkedBox(84, -10, 22, 30, '#F2C86A'),
  handbag: (c = '#D84A7A') =>
    `<path d="M-60 -30C-60 -160 60 -160 60 -30" fill="none" stroke="${INK_COLOUR}" stroke-width="24"/><path d="M-60 -30C-60 -160 60 -160 60 -30" fill="none" stroke="${c}" stroke-width="11"/>` +
    inkedShape('M-130 -36H130L156 130H-156Z', c) +
    inkedShape('M-130 -36H130L96 40H-96Z', lightenColour(c, 0.15)) +
    inkedCircle(0, 36, 15, '#F2D06A'),
  shoe: (c = '#E0503A') =>
    inkedShape('M-150 -70H-60C-40 -20 20 10 110 20C170 26 180 60 176 96H-160C-170 40 -160 -20 -150 -70Z', c) +
    inkedShape('M-164 90H180V122H-160Z', '#FFFFFF') +
    inkLine('M-50 -30L-10 -54M-24 -4L14 -30M8 12L42 -12', '#FFFFFF', 10),
  // The number in the list sets the sideways position and also tells the shoes apart: 0 is placed
  // at (-30, -10) and 90 at (60, 20). The second is lower and painted later, so it appears in
  // front.
  highheels: (c = '#D8203A') =>
    [0, 90]
      .map(x =>
        transformDrawing(
          inkedShape(
            'M-150 -80C-130 -110 -100 -90 -90 -60C-60 20 30 70 96 84C116 90 120 110 110 114H10C-40 90 -80 30 -110 -10L-120 114H-136Z',
            c,
          ),
          x - 30,
          x ? 20 : -10,
          0.9,
        ),
      )
      .join(''),
  boots: (c = '#7A4A2A') =>
    [0, 84]
      .map(x =>
        transformDrawing(
          inkedShape('M-90 -140H0V30C50 40 96 50 100 96V130H-90Z', c) +
            inkedShape('M-96 126H106V146H-96Z', '#2A1A18') +
            inkLine('M-86 -112H-4', lightenColour(c), 10),
          x - 50,
          x / 8,
        ),
      )
      .join(''),
  tophat: (c = '#2A2634') =>
    inkedEllipse(0, 96, 176, 34, c) +
    inkedShape(
      'M-100 90C-80 0 -110 -90 -116 -130C-60 -150 60 -150 116 -130C110 -90 80 0 100 90C60 110 -60 110 -100 90Z',
      c,
    ) +
    inkedShape('M-96 40C-60 60 60 60 96 40L100 84C60 104 -60 104 -100 84Z', '#B8243E') +
    inkedEllipse(0, -132, 114, 17, lightenColour(c, 0.12)),
  // The band is a hollow circle in two strokes, leaving 7 units of ink on either side. The stone
  // follows it and hides the top of the band, where it would be set.
  ring: (c = '#F2C23A') =>
    `<circle cx="0" cy="60" r="92" fill="none" stroke="${INK_COLOUR}" stroke-width="40"/><circle cx="0" cy="60" r="92" fill="none" stroke="${c}" stroke-width="26"/>` +
    inkedShape('M-50 -100H50L76 -64L0 10L-76 -64Z', '#C8F0FF') +
    inkLine('M-76 -64H76M-50 -100L-26 -64L0 10L26 -64L50 -100', INK_COLOUR, 5),
  necklace: (c = '#F2C23A') =>
    `<path d="M-130 -150C-130 40 130 40 130 -150" fill="none" stroke="${INK_COLOUR}" stroke-width="17"/><path d="M-130 -150C-130 40 130 40 130 -150" fill="none" stroke="${c}" stroke-width="8"/>` +
    inkedShape('M0 -10L44 40L0 124L-44 40Z', '#E0405A') +
    flatShape('M0 0L30 38H0Z', '#FFFFFF77'),
  // The lens fill ends in 88, an opacity of a little over half, so whatever lies behind the
  // glasses remains visible. The bridge and side arms take the base colour instead of ink.
  spectacles: (c = '#2A2634') =>
    `<circle cx="-90" cy="10" r="70" fill="#D8F0FF88" stroke="${c}" stroke-width="17"/><circle cx="90" cy="10" r="70" fill="#D8F0FF88" stroke="${c}" stroke-width="17"/>` +
    inkLine('M-20 0C-10 -14 10 -14 20 0M-160 0L-190 -30M160 0L190 -30', c, 15) +
    inkLine('M-116 -10L-90 -36M64 -10L90 -36', '#FFFFFF', 10),
  pocketwatch: (c = '#E8B84A') =>
    inkLine('M0 -130C60 -190 120 -140 150 -190', c, 9) +
    inkedCircle(0, -124, 17, c) +
    transformDrawing(devices.clock(c), 0, 24, 0.86),
  pen: (c = '#2E5AB8') =>
    transformDrawing(
      joined([tubePath([0, -170, 15], [0, 90, 17])], c) +
        inkedShape('M-20 90H20L0 170Z', '#E8C25A') +
        inkLine('M0 120V160', INK_COLOUR, 4) +
        inkedBox(-21, -40, 42, 15, '#E8C25A'),
      0,
      0,
      1,
      34,
    ),
  // The dark tip matches the slope of the wooden cone, which narrows from 22 to 0 between y = 100
  // and 170. At 146 the cone is 22 * 24 / 70, about 7.5, wide on each side, and the tip uses 8.
  pencil: (c = '#FFC83A') =>
    transformDrawing(
      inkedShape('M-22 -140H22V100H-22Z', c) +
        inkedShape('M-22 100H22L0 170Z', '#F2D8B0') +
        flatShape('M-8 146H8L0 170Z', INK_COLOUR) +
        inkedBox(-24, -176, 48, 36, '#F07A9A') +
        inkLine('M-7 -136V96M7 -136V96', darkenColour(c, 0.2), 4),
      0,
      0,
      1,
      34,
    ),
  paintbrush: (c = '#E0503A') =>
    transformDrawing(
      joined([tubePath([0, -170, 8], [0, 30, 15])], '#C8823E') +
        inkedBox(-19, 30, 38, 44, '#C8CCD8') +
        inkedShape('M-20 74H20C34 110 20 140 0 176C-20 140 -34 110 -20 74Z', c),
      0,
      0,
      1,
      34,
    ),
  // Each dab is listed as x, y and colour in that order. The casts are there because TypeScript
  // sees a mixed array of numbers and strings, and they convert nothing. The thumb hole is a dark
  // ellipse, not an opening.
  palette: (c = '#D8A868') =>
    inkedShape(
      'M-20 -120C90 -130 180 -60 170 30C160 90 100 60 70 84C40 110 80 150 10 150C-110 150 -180 70 -170 -10C-160 -80 -90 -116 -20 -120Z',
      c,
    ) +
    [
      [-90, -40, '#E0402E'],
      [-20, -80, '#FFD83A'],
      [60, -60, '#3A8AF0'],
      [116, 0, '#4AB85A'],
      [-110, 30, '#8A4AD0'],
    ]
      .map(([x, y, f]) => inkedCircle(x as number, y as number, 25, f as string))
      .join('') +
    inkedEllipse(-40, 80, 26, 19, darkenColour(c, 0.6)),
  // The two blades are mirror images and cross at x = 0, which is 60 / 100 of the way down each
  // line: -150 + 0.6 * 210 = -24. The pivot is fixed at that point, so it must be moved if the
  // blade ends change.
  scissors: (c = '#D8342E') =>
    inkLine('M-60 -150L40 60M60 -150L-40 60', INK_COLOUR, 32) +
    inkLine('M-60 -150L40 60M60 -150L-40 60', '#C8CCDA', 18) +
    [-54, 54]
      .map(
        x =>
          `<ellipse cx="${x}" cy="104" rx="38" ry="46" fill="none" stroke="${INK_COLOUR}" stroke-width="32"/><ellipse cx="${x}" cy="104" rx="38" ry="46" fill="none" stroke="${c}" stroke-width="18"/>`,
      )
      .join('') +
    inkedCircle(0, -24, 8, INK_COLOUR, false),
  hammer: (c = '#A8B0C0') =>
    transformDrawing(
      inkedBox(-15, -80, 30, 240, '#B87A42', 10) +
        inkedShape('M-100 -140H70C100 -140 110 -120 120 -90C90 -104 60 -90 50 -80H-100Z', c),
      0,
      0,
      1,
      24,
    ),
  axe: (c = '#B8C0D0') =>
    transformDrawing(
      inkedBox(-14, -160, 28, 330, '#8A5A34', 10) +
        inkedShape('M14 -130C60 -150 100 -170 120 -180C150 -110 140 -40 110 0C80 -30 50 -40 14 -50Z', c) +
        inkLine('M118 -166C140 -110 132 -50 110 -14', '#FFFFFF', 7),
      -20,
      0,
      1,
      12,
    ),
  // The smaller outline on top of the larger one leaves the metal rim. The star is wrapped as a
  // named part under the same name as the centre of the round shield and the flag's empty part, so
  // all three can be found alike.
  shield: (c = '#3A5AA8') =>
    inkedShape(
      'M0 -160C50 -130 100 -124 130 -124C136 10 100 110 0 164C-100 110 -136 10 -130 -124C-100 -124 -50 -130 0 -160Z',
      '#C8CCD8',
    ) +
    inkedShape(
      'M0 -130C40 -104 80 -100 104 -100C106 10 80 90 0 130C-80 90 -106 10 -104 -100C-80 -100 -40 -104 0 -130Z',
      c,
    ) +
    markNamedPart('emblem', inkedShape('M0 -70L20 -20H70L30 12L46 64L0 34L-46 64L-30 12L-70 -20H-20Z', '#F2C86A')),
  // Rivets are placed by sine and cosine every 45 degrees at radius 145, the middle of the rim
  // between 132 and 158. For i = 1 that gives about (102.5, 102.5).
  roundshield: (c = '#B0703A') =>
    inkedCircle(0, 0, 158, '#A8B0BE') +
    inkedCircle(0, 0, 132, c) +
    inkLine('M-66 -108V108M-22 -124V124M22 -124V124M66 -108V108', darkenColour(c, 0.35), 6) +
    repeatDrawing(8, i =>
      inkedCircle(Math.cos((i * Math.PI) / 4) * 145, Math.sin((i * Math.PI) / 4) * 145, 7, '#5A6274', false),
    ) +
    markNamedPart('emblem', inkedCircle(0, 0, 42, '#C8CCD8') + inkedCircle(-10, -12, 13, '#F4F6FA', false)),
  bowandarrow: (c = '#8A5430') =>
    inkedTube('M-40 -170C80 -120 80 120 -40 170', c, 14) +
    inkLine('M-40 -170L-80 0L-40 170', '#FFF6E4', 5) +
    inkLine('M-90 0H140', '#C89A62', 9) +
    inkedShape('M176 0L130 -19V19Z', '#C8CCDA') +
    inkedShape('M-90 0L-130 -22H-96L-76 0L-96 22H-130Z', '#D8342E'),
  gun: (c = '#4A4E5C') =>
    inkedShape('M-150 -70H140V-10H30C30 30 0 30 -20 20L-40 -10H-60L-90 110H-160L-130 -10H-150Z', c) +
    inkLine('M-140 -46H130', lightenColour(c), 8) +
    `<path d="M-40 -10C-30 40 24 40 26 -6" fill="none" stroke="${INK_COLOUR}" stroke-width="10"/>`,
  anchor: (c = '#5A6478') =>
    `<circle cx="0" cy="-136" r="28" fill="none" stroke="${INK_COLOUR}" stroke-width="32"/><circle cx="0" cy="-136" r="28" fill="none" stroke="${c}" stroke-width="18"/>` +
    inkedTube('M0 -104V140M-70 -64H70M-130 30C-120 110 -60 140 0 146C60 140 120 110 130 30', c, 19) +
    inkedShape('M-160 50L-130 -10L-96 44ZM160 50L130 -10L96 44Z', c),
  // Spokes reach out to 160, while the rim's outer edge is at 104 + 20 = 124, so they stick out
  // beyond it as handles. Rim and hub are painted afterwards and cover the crossings.
  wheel: (c = '#8A5430') =>
    repeatDrawing(8, i => transformDrawing(inkedTube('M0 0V-160', c, 12), 0, 0, 1, i * 45)) +
    `<circle cx="0" cy="0" r="104" fill="none" stroke="${INK_COLOUR}" stroke-width="40"/><circle cx="0" cy="0" r="104" fill="none" stroke="${c}" stroke-width="26"/>` +
    inkedCircle(0, 0, 30, '#E8B84A'),
  flag: (c = '#E0402E') =>
    inkedTube('M-120 160V-180', '#C8CCDA', 9) +
    inkedShape('M-112 -170C-50 -200 20 -130 140 -170V-10C20 30 -50 -40 -112 -10Z', c) +
    markNamedPart('emblem', ''),
  // The foot is painted first and the ball, reaching down to y = 110, sinks into it. The pale
  // swirl and then the highlight have to follow the ball, which would otherwise cover them.
  crystalball: (c = '#A88AF0') =>
    inkedShape('M-96 150L-70 90H70L96 150Z', '#8A5A34') +
    inkedCircle(0, -10, 120, c) +
    clouds(c) +
    inkLine('M-80 -30C-76 -70 -50 -94 -20 -100', '#FFFFFF', 13),
  // The large star sits at the tip inside the transform and turns with the stick. The two small
  // ones are added outside it, so their positions are final picture coordinates.
  magicwand: (c = '#2A2036') =>
    transformDrawing(
      joined([tubePath([0, 170, 12], [0, -90, 11])], c) +
        inkedShape('M-12 -60H12V-100H-12Z', '#FFFFFF') +
        star(0, -150, 1),
      0,
      0,
      1,
      34,
    ) +
    star(-60, -100, 0.5) +
    star(20, 10, 0.4),
  cauldron: (c = '#2E2C3A') =>
    inkLine('M-80 120L-96 150M80 120L96 150', INK_COLOUR, 19) +
    joined([ovalPath(-70, -76, 25), ovalPath(-16, -96, 34), ovalPath(46, -80, 26)], '#6AE08A') +
    inkedEllipse(0, 30, 136, 104, c) +
    inkedEllipse(0, -56, 116, 28, lightenColour(c, 0.15)) +
    inkedEllipse(0, -56, 92, 19, '#5AD87A') +
    inkLine('M-100 40C-90 80 -60 104 -40 110', lightenColour(c, 0.3), 10),
  lamp: (c = '#E8B84A') =>
    inkedShape(
      'M-120 10C-170 -20 -170 -60 -196 -90C-130 -90 -110 -40 -60 -30H60C140 -30 150 60 60 80H-40C-90 80 -110 50 -120 10Z',
      c,
    ) +
    `<path d="M90 -10C170 -60 170 70 84 50" fill="none" stroke="${INK_COLOUR}" stroke-width="15"/>` +
    inkedShape('M-50 -30C-40 -90 40 -90 50 -30Z', lightenColour(c)) +
    inkedCircle(0, -84, 13, '#E0405A') +
    inkedShape('M-40 80H40L70 120H-70Z', c),
  tent: (c = '#E8782E') =>
    inkedShape('M-210 150L0 -130L210 150Z', c) +
    inkedShape('M-70 150L0 -60L70 150Z', darkenColour(c, 0.6)) +
    inkedShape('M0 -60L-70 150L-110 150Z', lightenColour(c)) +
    inkLine('M0 -130V-156', INK_COLOUR, 10),
  // The bird goes first so that the bars run in front of it. As a named part it can be told apart
  // from the cage itself.
  cage: (c = '#E8B84A') =>
    markNamedPart(
      'bird',
      inkedCircle(0, 50, 40, '#FFD84A') +
        inkedShape('M40 50L62 56L40 66Z', '#F2842E') +
        inkedCircle(22, 40, 5, INK_COLOUR, false),
    ) +
    inkLine('M-100 130V-30C-100 -150 100 -150 100 -30V130M-50 130V-100M0 130V-130M50 130V-100', c, 9) +
    inkedShape('M-116 126H116V150H-116Z', c) +
    inkedCircle(0, -140, 14, c),
  broom: (c = '#E0A850', gait?: string) =>
    transformDrawing(
      joined([tubePath([0, -190, 9], [0, 50, 9])], '#8A5430') +
        inkedShape('M-17 40H17C40 90 60 130 64 180H-64C-60 130 -40 90 -17 40Z', c) +
        inkLine('M-30 176L-8 70M0 178V70M30 176L8 70', darkenColour(c, 0.3), 6) +
        inkedBox(-22, 46, 44, 19, '#C8342E'),
      0,
      0,
      1,
      gait === 'run' ? 84 : 30,
    ),
  // The balloon in the caller's colour is last in the list and therefore in front. All strings end
  // at (0, 190) and bend through 0.4 of the balloon's x, so the one at -80 curves by way of -32.
  // Each string starts inside its balloon, which is painted over that end.
  balloons: (c = '#E0402E') =>
    [
      [-80, -90, '#3A8AF0'],
      [80, -90, '#FFD03A'],
      [0, -130, c],
    ]
      .map(
        ([x, y, f]) =>
          inkLine(`M${x} ${(y as number) + 60}Q${(x as number) * 0.4} 80 0 190`, '#FFFFFF', 5) +
          inkedEllipse(x as number, y as number, 62, 76, f as string) +
          inkLine(
            `M${(x as number) - 32} ${(y as number) - 10}C${(x as number) - 32} ${(y as number) - 40} ${(x as number) - 10} ${(y as number) - 50} ${x} ${(y as number) - 50}`,
            '#FFFFFFAA',
            10,
          ),
      )
      .join(''),
  // Works in two layers: twelve rays at 30 degree steps form a burst around the origin, and the
  // whole burst is then scaled and moved. Rotation must come first, while the centre is still at
  // the origin. The caller's colour reaches the first burst; the other two are fixed.
  fireworks: (c = '#FF5A8A') =>
    [
      [-70, -50, 1, c],
      [80, -90, 0.8, '#FFD84A'],
      [40, 70, 0.7, '#5AD8FF'],
    ]
      .map(([x, y, s, f]) =>
        transformDrawing(
          repeatDrawing(12, i =>
            transformDrawing(
              inkLine('M0 -30V-96', f as string, 8) + inkedCircle(0, -110, 7, '#FFFFFF', false),
              0,
              0,
              1,
              i * 30,
            ),
          ),
          x as number,
          y as number,
          s as number,
        ),
      )
      .join(''),
  // The halves are written out as two paths with the sign of x reversed, so a change to one must
  // be copied to the other. They are pushed apart by 6 units each, yet still overlap near the
  // middle, where the right one lies on top.
  wing: (c = '#FFFFFF') =>
    transformDrawing(
      inkedShape(
        'M20 120C-30 60 -190 60 -190 -80C-150 -60 -130 -80 -150 -130C-90 -110 -80 -130 -80 -160C-10 -130 30 -20 20 120Z',
        c,
      ) + inkLine('M-10 70C-70 30 -120 10 -160 -40M0 30C-40 -20 -80 -60 -120 -96', darkenColour(c, 0.2), 7),
      -6,
      0,
    ) +
    transformDrawing(
      inkedShape(
        'M-20 120C30 60 190 60 190 -80C150 -60 130 -80 150 -130C90 -110 80 -130 80 -160C10 -130 -30 -20 -20 120Z',
        c,
      ) + inkLine('M10 70C70 30 120 10 160 -40M0 30C40 -20 80 -60 120 -96', darkenColour(c, 0.2), 7),
      6,
      0,
    ),
  eyeball: (c = '#3A8AE0') =>
    inkedShape('M-190 0C-100 -120 100 -120 190 0C100 120 -100 120 -190 0Z', '#FFFFFF') +
    inkedCircle(0, 0, 76, c) +
    inkedCircle(0, 0, 36, INK_COLOUR, false) +
    inkedCircle(24, -26, 15, '#FFFFFF', false),
  chessking: (c = '#F2E4C8') =>
    inkedShape('M-10 -190H10V-170H30V-152H10V-130H-10V-152H-30V-170H-10Z', c) +
    inkedShape('M-60 -120C-20 -140 20 -140 60 -120L34 -30H-34Z', c) +
    inkedShape('M-40 -30H40L56 110H-56Z', c) +
    inkedShape('M-80 110H80V150H-80Z', c) +
    inkLine('M-50 -20H50', INK_COLOUR, 12),
  // The three visible faces are shaded from the same colour: top unchanged, left slightly darker,
  // right darkest. Their shared corner is (0, -10), so moving it means editing all three shapes.
  // The spots show one, three and four.
  die: (c = '#FFFFFF') =>
    inkedShape('M0 -140L130 -76L0 -10L-130 -76Z', c) +
    inkedShape('M-130 -76L0 -10V144L-130 74Z', darkenColour(c, 0.08)) +
    inkedShape('M130 -76L0 -10V144L130 74Z', darkenColour(c, 0.2)) +
    inkedEllipse(0, -76, 17, 9, '#D8342E', false) +
    [
      [-96, -20],
      [-66, 34],
      [-34, 84],
    ]
      .map(([x, y]) => inkedEllipse(x!, y!, 10, 14, INK_COLOUR, false))
      .join('') +
    [
      [40, 20],
      [92, -10],
      [40, 84],
      [92, 50],
    ]
      .map(([x, y]) => inkedEllipse(x!, y!, 10, 14, INK_COLOUR, false))
      .join(''),
  newspaper: (c = '#F6F2E8') =>
    transformDrawing(
      inkedBox(-120, -150, 240, 300, c) +
        inkLine('M-96 -120H96', INK_COLOUR, 19) +
        flatShape('M-96 -90H0V0H-96Z', '#9AA0AC') +
        inkLine(
          'M16 -84H96M16 -60H96M16 -36H96M16 -12H96M-96 24H96M-96 48H96M-96 72H96M-96 96H96M-96 120H40',
          '#6A6E7A',
          7,
        ),
      0,
      0,
      1,
      -6,
    ),
  // The note is tilted as a unit, while the two coins are added outside the transform and lie
  // level. They land at (90, 120) and (130, 96), the second one painted over the first.
  money: (c = '#5AA86A') =>
    transformDrawing(
      inkedBox(-170, -80, 340, 160, c) +
        inkedBox(-150, -62, 300, 124, lightenColour(c, 0.4)) +
        inkedCircle(0, 0, 44, c) +
        inkLine('M12 -22C-10 -32 -22 -8 0 0C22 8 10 32 -14 22M0 -36V36', '#FFFFFF', 8),
      0,
      20,
      1,
      -8,
    ) + [-100, -60].map((x, i) => inkedEllipse(x + 190, 120 - i * 24, 56, 17, '#F2C23A')).join(''),
  // The cross stripes widen with the cloth, whose half width grows by 60 over 90 units of height.
  // At y = -22 the edge is at 182 and the stripe stops at 181, so the stripes must be refitted if
  // the outline changes.
  blanket: (c = '#D8342E') =>
    inkedShape('M-170 -40H170L230 50H-230Z', c) +
    flatShape(
      'M-102 -40H-34L-46 50H-138ZM34 -40H102L138 50H46ZM-181 -22H181L195 0H-195ZM-208 20H208L222 40H-222Z',
      '#FFFFFF88',
    ),
  frisbee: (c = '#F2542E') =>
    inkedEllipse(0, 0, 150, 46, darkenColour(c, 0.25)) +
    inkedEllipse(0, -12, 150, 42, c) +
    inkedEllipse(0, -16, 92, 22, lightenColour(c, 0.3), false),
  // The tray goes on after the loaves, and its top edge at y = 4 hides their flat bottoms at 10.
  breadtray: (c = '#8A92A4') =>
    [-96, 0, 96]
      .map(
        x =>
          inkedShape(`M${x - 56} 10C${x - 60} -70 ${x + 60} -70 ${x + 56} 10Z`, '#D8914A') +
          inkLine(`M${x - 24} -36l14 26M${x + 4} -40l14 26`, '#FBE0B0', 8),
      )
      .join('') + inkedShape('M-190 4H190L170 40H-170Z', c),
  oven: (c = '#A89A8E') =>
    inkedShape('M-190 150V-20C-190 -190 190 -190 190 -20V150Z', c) +
    inkLine(
      'M-186 -20H-110M110 -20H186M-150 -98L-92 -64M150 -98L92 -64M-56 -144L-36 -92M56 -144L36 -92',
      darkenColour(c, 0.4),
      6,
    ) +
    inkedShape('M-110 70V-10C-110 -100 110 -100 110 -10V70Z', '#2A1A1E') +
    flatShape('M-92 66V20C-60 -50 -40 30 -14 -30C10 40 40 -40 60 10C76 0 90 30 92 66Z', '#F2742E') +
    flatShape('M-60 66C-50 20 -30 60 -10 20C10 60 40 20 60 66Z', '#FFE05A') +
    inkedBox(-206, 68, 412, 30, darkenColour(c, 0.15)) +
    inkLine('M-60 100V146M60 100V146M-186 124H186', darkenColour(c, 0.4), 6),
};
/**
 * A pale swirl at fixed coordinates, tinted from the colour it is given. It fits inside the
 * crystal ball's circle, so moving or shrinking that ball means wrapping this in a transform too.
 */
function clouds(c: string) {
  return flatShape('M-90 20C-40 -20 -10 50 40 10C70 -10 90 10 100 30C70 90 -50 110 -90 20Z', lightenColour(c, 0.4));
}
/**
 * The five points are drawn around the origin, so x and y name the star's centre and size
 * multiplies its reach. With size 0.4 the upper point lies 44 * 0.4 = 17.6 above the centre.
 */
function star(x: number, y: number, size: number) {
  return transformDrawing(
    inkedShape('M0 -44L12 -13L44 -12L19 8L28 40L0 21L-28 40L-19 8L-44 -12L-12 -13Z', '#FFE05A'),
    x,
    y,
    size,
  );
}
