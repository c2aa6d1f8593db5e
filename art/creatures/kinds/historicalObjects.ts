/*
 * Draws props as SVG markup strings, one function per prop, around a shared origin with y growing
 * downwards. Each function joins its pieces in painting order, so later pieces cover earlier ones
 * and moving a line changes what is hidden. Scattered details come from fixed arithmetic on the
 * loop index, so the same colour gives the same picture each time. The skull and bone helpers are
 * shared by the throne and the pile.
 */
import {
  createArrayOfLength,
  darkenColour,
  FLAME_DRAWING,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  lightenColour,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

const BONE = '#EFE6D2';

/**
 * Drawn about its own origin, roughly 60 up and 54 down, before it is scaled and moved. Only the
 * bone colour varies; sockets, nose and teeth stay ink.
 */
const skull = (x: number, y: number, size: number, c = BONE) =>
  transformDrawing(
    inkedShape('M0 -60C-46 -60 -62 -26 -58 4C-56 20 -44 28 -36 32V54H36V32C44 28 56 20 58 4C62 -26 46 -60 0 -60Z', c) +
      inkedCircle(-24, 0, 15, INK_COLOUR, false) +
      inkedCircle(24, 0, 15, INK_COLOUR, false) +
      flatShape('M0 14L10 32H-10Z', INK_COLOUR) +
      inkLine('M-16 38V52M0 38V52M16 38V52', INK_COLOUR, 5),
    x,
    y,
    size,
  );
/**
 * The shaft starts at the origin and runs right, so x and y place one end of the bone and not its
 * middle. The closing plain stroke, inset by half the width at both ends, paints over the knob
 * outlines that would otherwise cut across the shaft.
 */
const bone = (x: number, y: number, long: number, turn: number, wide = 15, c = BONE) =>
  transformDrawing(
    inkedTube(`M0 0H${long}`, c, wide) +
      [0, long]
        .map(at => inkedCircle(at, -wide * 0.55, wide * 0.62, c) + inkedCircle(at, wide * 0.55, wide * 0.62, c))
        .join('') +
      inkLine(`M${wide * 0.5} 0H${long - wide * 0.5}`, c, wide),
    x,
    y,
    1,
    turn,
  );

/**
 * The optional colour tints the main material while details such as grips and cushions keep fixed
 * colours. An entry called without arguments uses its default.
 */
export const historicalObjects = {
  // The five grip diamonds start at 114 and step by 21; the last spans 198 to 216 and so stays
  // inside the grip, which ends at 222.
  katana: (c = '#E4EBF5') =>
    inkedShape('M-15 92C-8 -30 6 -170 60 -292C52 -160 34 -20 15 92Z', c) +
    flatShape('M-6 88C2 -30 16 -160 54 -268C42 -150 22 -20 4 88Z', '#FFFFFF99') +
    inkedShape('M-42 92C-42 76 42 76 42 92C42 110 -42 110 -42 92Z', '#C89A3E') +
    inkedShape('M-13 106H13L9 222H-9Z', '#2A2436') +
    repeatDrawing(5, i => flatShape(`M0 ${114 + i * 21}l9 9l-9 9l-9 -9Z`, '#E8DCC4')),
  cutlass: (c = '#DCE4F0') =>
    inkedShape('M-20 88C-26 -30 -10 -150 66 -262C70 -170 58 -40 24 88Z', c) +
    flatShape('M-8 84C-12 -30 4 -140 58 -232C50 -140 24 -20 8 84Z', '#FFFFFF88') +
    inkedShape('M-13 100H15V196H-13Z', '#4A2A22') +
    inkLine('M-10 118H12M-10 136H12M-10 154H12M-10 172H12', '#C89A3E', 6) +
    inkedTube('M34 96C84 104 80 196 10 204', '#E0A83A', 13) +
    inkedShape('M-48 84C-20 96 24 96 50 80L54 104C26 116 -20 116 -50 106Z', '#E0A83A'),
  comb: (c = '#E8B84A') =>
    inkedShape('M-110 -70C-60 -100 60 -100 110 -70V-10H-110Z', c) +
    repeatDrawing(10, i => inkedShape(`M${-106 + i * 22} -12h12v96l-6 10l-6 -10Z`, c)) +
    inkLine('M-80 -58C-40 -76 40 -76 80 -58', lightenColour(c, 0.5), 7),
  // The back is a fan of seven bones whose lengths peak in the middle, 150, 172, 194, 216 and down
  // again, while the angle goes from -98 to -81.8 degrees. The seat pieces come later and hide the
  // lower ends. Each arm bone is 96 long, so the shift of -50 roughly centres it over its upright.
  bonethrone: (c = BONE) =>
    createArrayOfLength(7, i => bone(-78 + i * 26, -20, 150 + (3 - Math.abs(i - 3)) * 22, -98 + i * 2.7, 16, c)).join(
      '',
    ) +
    inkedShape('M-92 30V-60C-60 -84 60 -84 92 -60V30Z', '#3A2430') +
    skull(0, -176, 0.95, c) +
    skull(-82, -140, 0.55, c) +
    skull(82, -140, 0.55, c) +
    inkedShape('M-112 24H112V66H-112Z', '#7A1E30') +
    inkedShape('M-108 66H108V150H-108Z', darkenColour(c, 0.3)) +
    [-74, -25, 25, 74].map(x => skull(x, 110, 0.56, c)).join('') +
    [-1, 1].map(side => bone(side * 122, 150, 150, -90, 19, c) + bone(side * 132 - 50, -4, 96, 0, 17, c)).join('') +
    skull(-122, -22, 0.56, c) +
    skull(122, -22, 0.56, c),
  // Skulls are listed from the top row down, so lower rows overlap upper ones. The tint comes from
  // x: adding 400 keeps the remainder from going negative for the leftmost skull at -240. For x
  // 178, 578 % 3 is 2, which darkens by 0.14.
  skullpile: (c = BONE) =>
    bone(-230, 128, 150, -14, 16, c) +
    bone(90, 92, 150, 16, 16, c) +
    [
      [-96, -4, 0.8],
      [0, -34, 0.95],
      [96, -2, 0.8],
      [-180, 74, 0.85],
      [-64, 58, 0.95],
      [62, 60, 0.95],
      [178, 76, 0.85],
      [-240, 124, 0.62],
      [-120, 116, 0.8],
      [0, 114, 0.84],
      [122, 116, 0.8],
      [240, 124, 0.62],
    ]
      .map(([x, y, size]) => skull(x!, y!, size!, darkenColour(c, ((x! + 400) % 3) * 0.07)))
      .join(''),
  // The rocker is one path stroked twice, ink at 27 and colour at 14, which leaves an outline of
  // 6.5 on both sides.
  rockingchair: (c = '#A8703E') =>
    inkLine('M-170 106C-110 176 110 176 176 96', INK_COLOUR, 27) +
    inkLine('M-170 106C-110 176 110 176 176 96', c, 14) +
    inkedTube('M-92 -176L-60 136M-50 20L-84 140M80 20L92 134M-64 10L80 16', darkenColour(c, 0.15), 14) +
    repeatDrawing(3, i => inkLine(`M${-78 + i * 4} ${-130 + i * 44}h-1`, INK_COLOUR, 20)) +
    inkedShape('M-116 -186L-78 -192L-52 4L-88 8Z', c) +
    inkLine('M-98 -164L-72 -10', darkenColour(c), 8) +
    inkedTube('M-76 -66L70 -56L74 16', c, 13) +
    inkedShape('M-84 2H92V30H-84Z', '#B8404E'),
  ziggurat: (c = '#A69C86') =>
    repeatDrawing(5, i => {
      // Half-widths go 250, 206, 162, 118, 74 and the bases climb by 62 from 150 to -98. The top
      // terrace therefore ends at -160, where the stairs stop and the temple stands, so a change
      // of count or height must move those too.
      const [wide, y] = [250 - i * 44, 150 - i * 62];
      // The modulus spreads the brick marks without letting them leave the terrace: the offset
      // stays below wide * 2 - 90, so a mark 30 long ends at least 26 inside the right corner. It
      // has to stay above zero; the narrowest terrace gives 58.
      return (
        inkedShape(`M${-wide} ${y}L${-wide + 12} ${y - 62}H${wide - 12}L${wide} ${y}Z`, darkenColour(c, i * 0.03)) +
        repeatDrawing(5, n =>
          inkLine(
            `M${-wide + 34 + ((n * 97 + i * 41) % (wide * 2 - 90))} ${y - 18 - (n % 2) * 24}h30`,
            darkenColour(c, 0.35),
            5,
          ),
        ) +
        [-1, 1]
          .map(side =>
            inkedShape(
              `M${side * (wide - 6)} ${y - 66}q${side * 16} 40 ${side * 4} ${54 + i * 6}q${-side * 24} -10 ${-side * 26} -50Z`,
              '#5E9A4A',
            ),
          )
          .join('')
      );
    }) +
    inkedShape('M-56 150L-36 -160H36L56 150Z', lightenColour(c, 0.18)) +
    repeatDrawing(11, i => inkLine(`M${-54 + i * 1.6} ${132 - i * 27}H${54 - i * 1.6}`, darkenColour(c, 0.3), 5)) +
    inkedShape('M-96 -160V-236H96V-160Z', darkenColour(c, 0.05)) +
    inkedShape('M-116 -236H116V-262H-116Z', lightenColour(c, 0.1)) +
    inkedShape('M-28 -160V-216H28V-160Z', '#1E1A24') +
    repeatDrawing(6, i =>
      inkedShape(
        `M${-110 + i * 40} -258q10 ${24 + (i % 3) * 18} 2 ${40 + (i % 2) * 26}q-18 -16 -20 -${50 + (i % 2) * 20}Z`,
        '#5E9A4A',
      ),
    ),
  // The arch piece fills only the area above its curve, so the passage stays open. Odd stone marks
  // go on the right pillar and even ones on the left, with offsets of 0, 22 or 44 that keep them
  // inside the pillar edges.
  gateway: (c = '#A89C98') =>
    inkedShape('M-190 150V-150H-90V150ZM90 150V-150H190V150Z', c) +
    inkedShape('M-96 -30C-96 -140 96 -140 96 -30V-150H-96Z', darkenColour(c, 0.1)) +
    inkedShape('M-106 -110H106V-150H-106Z', darkenColour(c, 0.1)) +
    [-1, 1].map(side => repeatDrawing(3, i => inkedBox(side * 140 - 62 + i * 44, -192, 30, 46, c, 2))).join('') +
    repeatDrawing(4, i => inkedBox(-86 + i * 47, -176, 28, 30, darkenColour(c, 0.1), 2)) +
    repeatDrawing(12, i =>
      inkLine(`M${(i % 2 ? 104 : -176) + (i % 3) * 22} ${-110 + i * 20}h30`, darkenColour(c, 0.35), 5),
    ) +
    inkLine('M-84 -40V-6M-50 -84V-20M0 -100V-30M50 -84V-20M84 -40V-6', '#4A4452', 9),
  // The tray is painted last so that its front edge hides the mug bottoms. Mugs are shifted 10
  // left to balance their handles, and alternate ones stand 12 lower.
  mugtray: (c = '#9A6A42') =>
    [-96, -32, 32, 96]
      .map((x, i) =>
        transformDrawing(
          inkLine('M24 -70C70 -76 70 0 24 -6', INK_COLOUR, 22) +
            inkLine('M24 -70C70 -76 70 0 24 -6', '#D8DEE8', 9) +
            inkedBox(-34, -86, 68, 96, '#F2B83A', 9) +
            inkedShape('M-40 -84C-48 -118 -14 -126 0 -112C20 -128 50 -112 40 -84C36 -70 -36 -70 -40 -84Z', '#FFFBF0'),
          x - 10,
          i % 2 ? 92 : 80,
          0.95,
        ),
      )
      .join('') + inkedShape('M-190 88H190L168 122H-168Z', c),
  stool: (c = '#9A6238') =>
    inkedTube('M-64 -96L-92 146M64 -96L92 146M0 -96V146', darkenColour(c, 0.2), 15) +
    inkLine('M-82 56H82', INK_COLOUR, 20) +
    inkLine('M-82 56H82', darkenColour(c, 0.1), 9) +
    inkedShape('M-104 -122C-60 -142 60 -142 104 -122V-92C60 -78 -60 -78 -104 -92Z', c),
  pickaxe: (c = '#9AA4B4') =>
    inkedShape('M-13 -120H13V200H-13Z', '#8A5A34') +
    inkedShape(
      'M-170 -70C-110 -160 110 -160 170 -70C110 -116 60 -122 26 -122V-92H-26V-122C-60 -122 -110 -116 -170 -70Z',
      c,
    ),
  // Each pair marks the middle of a spike's base; the spike is 24 wide and rises 30 above it.
  warclub: (c = '#8A5E38') =>
    inkedShape('M-16 200L-20 40C-60 -40 -66 -150 -30 -200C0 -226 40 -216 52 -180C68 -120 50 -30 20 40L16 200Z', c) +
    [
      [-34, -150],
      [30, -170],
      [0, -100],
      [-30, -60],
      [34, -70],
    ]
      .map(([x, y]) => inkedShape(`M${x! - 12} ${y}l12 -30l12 30Z`, '#D8DEE8'))
      .join(''),
  // The angle steps are a full turn divided by the count, for example 0.349 for 18 points and
  // 0.449 for 14, so count and step must change together. Even points lie on the outer radius and
  // odd ones on the inner, which needs an even count for the star to close properly. Point 0 is at
  // 178,-10 and point 1 at about 90,17.
  blast: () =>
    repeatDrawing(9, i =>
      inkedCircle(Math.cos(i * 0.7) * 120, -10 + Math.sin(i * 0.7) * 96, 52 + (i % 3) * 12, '#5A4A54'),
    ) +
    inkedShape(
      `M${createArrayOfLength(18, i => `${Math.cos(i * 0.349) * (i % 2 ? 96 : 178)} ${-10 + Math.sin(i * 0.349) * (i % 2 ? 80 : 150)}`).join('L')}Z`,
      '#F2742E',
    ) +
    inkedShape(
      `M${createArrayOfLength(14, i => `${Math.cos(i * 0.449) * (i % 2 ? 52 : 104)} ${-10 + Math.sin(i * 0.449) * (i % 2 ? 44 : 90)}`).join('L')}Z`,
      '#FFD25A',
    ) +
    inkedCircle(0, -10, 34, '#FFF6D8', false) +
    repeatDrawing(8, i =>
      inkedShape(
        `M${Math.cos(i * 0.785 + 0.3) * 200} ${-10 + Math.sin(i * 0.785 + 0.3) * 160}l16 -8l6 16l-14 10Z`,
        '#7A5A4A',
      ),
    ),
  // Flames come first so the mound covers their bases. Ember height is scaled down towards the
  // sides, where the mound is low: ember 1 has x -107, so its rise of 37 shrinks to about 22 and
  // it sits near y 124.
  ashheap: (c = '#6A626C') =>
    [
      [-90, 60, 0.5],
      [84, 66, 0.46],
      [0, 40, 0.78],
    ]
      .map(([x, y, s]) => transformDrawing(FLAME_DRAWING, x!, y!, s!))
      .join('') +
    inkedShape('M-240 150C-190 96 -130 108 -90 78C-50 52 40 48 88 80C130 104 200 100 240 150Z', c) +
    repeatDrawing(26, i =>
      inkedCircle(
        -190 + ((i * 83) % 380),
        146 - ((i * 37) % 50) * (1 - Math.abs(-190 + ((i * 83) % 380)) / 260),
        5 + (i % 3) * 3,
        i % 2 ? '#FF9A3A' : darkenColour(c, 0.35),
        false,
      ),
    ),
  // The translucent black triangles darken one half of each arm, which gives the folded look in
  // any colour.
  shuriken: (c = '#B8C2D0') =>
    inkedShape('M0 -170L38 -38L170 0L38 38L0 170L-38 38L-170 0L-38 -38Z', c) +
    flatShape('M0 -170L38 -38L0 0ZM170 0L38 38L0 0ZM0 170L-38 38L0 0ZM-170 0L-38 -38L0 0Z', '#00000033') +
    inkedCircle(0, 0, 21, '#3A4256'),
  dragonegg: (c = '#4A9A6A') =>
    inkedShape(
      'M0 -160C74 -160 116 -40 116 34C116 110 64 150 0 150C-64 150 -116 110 -116 34C-116 -40 -74 -160 0 -160Z',
      c,
    ) +
    repeatDrawing(6, row =>
      repeatDrawing(5 - Math.floor(Math.abs(row - 3.4) / 1.2), i => {
        // Must equal the repeat count above, or the row is no longer centred. Rows near 3.4 hold
        // five scales and the ends fewer: row 0 has three, at x -42, 0 and 42.
        const count = 5 - Math.floor(Math.abs(row - 3.4) / 1.2);
        const [x, y] = [(i - (count - 1) / 2) * 42, -112 + row * 44];
        return inkedShape(
          `M${x - 20} ${y - 10}H${x + 20}Q${x + 16} ${y + 22} ${x} ${y + 30}Q${x - 16} ${y + 22} ${x - 20} ${y - 10}Z`,
          (row + i) % 2 ? lightenColour(c, 0.2) : darkenColour(c, 0.12),
        );
      }),
    ),
  sack: (c = '#B8935E') =>
    inkedShape('M-30 -110C-120 -50 -150 60 -120 130C-80 160 80 160 120 130C150 60 120 -50 30 -110Z', c) +
    inkedShape('M-30 -108C-70 -150 -40 -170 0 -156C40 -170 70 -150 30 -108Z', lightenColour(c, 0.2)) +
    inkLine('M-34 -108C-10 -96 10 -96 34 -108', '#5A3A20', 13) +
    inkLine('M-70 -20C-90 30 -90 70 -80 110M60 -10C70 30 74 60 66 100', darkenColour(c, 0.35), 7),
  // Carriages extend leftwards at a pitch of 300, the first from -526 to -250. Bodies are 276
  // wide, so each coupling of 30 spans the gap of 24 and reaches 6 into the carriage ahead.
  carriages: (c = '#A8382E') =>
    repeatDrawing(
      3,
      i =>
        inkedBox(-250 - i * 300 - 276, -120, 276, 158, c, 14) +
        inkedShape(`M${-262 - i * 300 - 276} -140h300v26h-300Z`, '#3A3440') +
        repeatDrawing(4, n => inkedBox(-232 - i * 300 - 276 + n * 62, -92, 44, 58, '#FFE9A0', 6)) +
        inkLine(`M${-250 - i * 300} 40h30`, INK_COLOUR, 13) +
        inkedShape(`M${-250 - i * 300 - 276} 36h276v24h-276Z`, '#2A2836') +
        [44, 100, 180, 236]
          .map(
            x =>
              inkedCircle(-526 - i * 300 + x, 96, 32, '#3A3844') + inkedCircle(-526 - i * 300 + x, 96, 11, '#C8CCDA'),
          )
          .join(''),
    ),
};
