/*
 * Builds small SVG pictures of objects by joining markup strings, with no state kept between
 * calls. A caller picks a function by key and may pass a main colour, except for stainedglass and
 * xylophone, whose palettes are fixed. Pieces are concatenated in painting order, so a later
 * string covers an earlier one, and reordering the terms changes the picture. Coordinates are
 * centred near the origin with y growing downwards, and tilted objects are drawn upright first and
 * then turned as a whole by transformDrawing.
 */
import { tubePath } from '../../bodies/limbs';
import {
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
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

/**
 * Serves both as the default colour of slingshot and abacus and as a fixed colour for sticks in
 * other drawings, so changing it affects both uses.
 */
const WOOD = '#A8703E';
/**
 * Where this is a fixed detail, as in the machete rivets, it stays the same even if the caller
 * passes another main colour.
 */
const STEEL = '#AEB8C8';
const GOLD = '#E8B43A';

/**
 * Entries must return plain markup, because callers get a string and the pieces are joined with +.
 * The drawings stay within about 250 units of the origin, a limit worth keeping for new ones. Raw
 * circle and path elements appear where a shape needs a thick stroke and no fill.
 */
export const equipmentDrawings = {
  // The flame is wrapped as a named part, so keep that name and keep other pieces out of the
  // wrapper. The lid is a box whose lower left corner lies on the local origin. Turning it by -60
  // and moving it to (60, -28) therefore swings it about that corner, which acts as a hinge at the
  // top right of the casing.
  lighter: (c = GOLD) =>
    markNamedPart(
      'flame',
      inkedShape('M-20 -190C10 -150 26 -130 14 -104C4 -90 -34 -90 -44 -104C-54 -130 -30 -146 -20 -190Z', '#FFC04A'),
    ) +
    inkedBox(-70, -30, 130, 180, c, 10) +
    inkedBox(-60, -92, 76, 62, STEEL, 4) +
    inkedCircle(-20, -70, 16, '#5A6478') +
    transformDrawing(inkedBox(0, -60, 130, 60, darkenColour(c, 0.1), 10), 60, -28, 1, -60) +
    inkLine('M-50 10V120', lightenColour(c, 0.6), 11),
  // Blade, grip and rivets share one upright frame in which the blade ends and the grip begins at
  // y 60. The 22 degree turn wraps them all, so they cannot drift apart.
  machete: (c = STEEL) =>
    transformDrawing(
      inkedShape('M-18 60L-30 -170C10 -210 50 -180 44 -120L22 60Z', c) +
        inkLine('M-14 -150L-4 50', '#FFFFFF', 8) +
        inkedBox(-22, 60, 48, 110, '#3A2A24', 12) +
        inkedCircle(2, 90, 6, STEEL) +
        inkedCircle(2, 140, 6, STEEL),
      0,
      0,
      1,
      22,
    ),
  // The term (i - 1.5) * 14 gives -21, -7, 7 and 21, which fans the sticks outwards, and i % 2
  // makes the second and fourth 20 units taller. The first stick runs from (-50, 10) to (-71, -80)
  // with its head at (-71, -84). Stick and head repeat the same offsets and must be changed
  // together.
  matches: (c = '#D8402E') =>
    inkedBox(-110, 10, 220, 120, c, 6) +
    flatShape('M-106 104H106V126H-106Z', '#5A3A2A') +
    inkedEllipse(0, 56, 56, 30, '#F8ECD0') +
    [-50, -16, 20, 54]
      .map(
        (x, i) =>
          inkLine(`M${x} 10L${x + (i - 1.5) * 14} ${-80 - (i % 2) * 20}`, '#E8C890', 12) +
          inkedCircle(x + (i - 1.5) * 14, -84 - (i % 2) * 20, 13, '#B8242E'),
      )
      .join(''),
  // The rod and its weight are turned together by 16 degrees about the origin, so the swing pivots
  // at y 0 and not at the rod's lower end at y 70.
  metronome: (c = '#8A4E2E') =>
    inkedShape('M-110 150L-40 -170H40L110 150Z', c) +
    inkedShape('M-70 90L-30 -130H30L70 90Z', '#F4E8CC') +
    transformDrawing(inkLine('M0 70V-160', INK_COLOUR, 9) + inkedShape('M-20 -90H20L14 -60H-14Z', GOLD), 0, 0, 1, 16) +
    inkedBox(-100, 96, 200, 34, darkenColour(c, 0.2)),
  // The lens fill has an alpha of 88 hex, about 53 percent, so whatever is behind it shows
  // through. The rim is a separate unfilled circle with the same centre and radius, and those
  // numbers must stay equal in both.
  monocle: (c = GOLD) =>
    inkedCircle(-10, -40, 92, '#DDF0F888') +
    `<circle cx="-10" cy="-40" r="92" fill="none" stroke="${c}" stroke-width="17"/>` +
    inkLine('M-50 -80L-10 -100M-60 -50L-56 -66', '#FFFFFF', 12) +
    inkLine('M60 20C110 60 60 90 100 120C130 140 120 160 110 170', c, 7),
  // The hole is a darkened copy of the wedge's own yellow, so the two colour literals need to
  // change together.
  mousetrap: (c = '#D8A868') =>
    inkedShape('M-170 30H150L180 110H-150Z', c) +
    inkLine('M-60 40L-90 100H60L80 40Z', STEEL, 9) +
    inkLine('M-10 34V106', STEEL, 13) +
    inkedShape('M70 70L140 40V76L86 96Z', '#F8D04A') +
    inkedCircle(110, 66, 7, darkenColour('#F8D04A')),
  // The figure is stacked with small overlaps so no gap opens between parts: the coat reaches y 24
  // over legs that start at 20, and the head box ends at -48 over a coat that starts at -50. The
  // hat comes after the head and covers its top edge.
  nutcracker: (c = '#C8242E') =>
    inkedShape('M-50 20H50V84H-50Z', '#F4F0E8') +
    inkedBox(-46, 84, 36, 62, INK_COLOUR, 4) +
    inkedBox(10, 84, 36, 62, INK_COLOUR, 4) +
    inkedShape('M-60 -50H60V24H-60Z', c) +
    inkLine('M-40 -40V14M40 -40V14M0 -46V20', GOLD, 7) +
    inkedTube('M-66 -40V30M66 -40V30', c, 19) +
    inkedBox(-50, -120, 100, 72, '#F4C8A0', 8) +
    inkedBox(-22, -78, 44, 26, '#FFFFFF', 3) +
    inkLine('M-8 -76V-54M8 -76V-54', INK_COLOUR, 4) +
    inkedCircle(-22, -100, 7, INK_COLOUR, false) +
    inkedCircle(22, -100, 7, INK_COLOUR, false) +
    inkedShape('M-54 -116V-190H54V-116Z', '#23222E') +
    flatShape('M-50 -134H50V-120H-50Z', GOLD) +
    inkedShape('M-40 -56C-30 -30 30 -30 40 -56L30 -40H-30Z', '#F8F6F0'),
  // The shaded folds keep a fixed blue grey whatever main colour is passed. The crease lines meet
  // at (0, 60), which is also a corner of the lower shaded triangle, so moving that point means
  // editing both paths.
  paperboat: (c = '#FBFAF6') =>
    inkedShape('M-180 10L-60 10L0 -130L60 10L180 10L110 120H-110Z', c) +
    flatShape('M0 -130L60 10H0ZM-180 10L0 60L-110 120Z', '#C8D4E0') +
    inkLine('M-180 10L0 60L180 10M0 60V120', '#8A9AB0', 5),
  // The facets are tones of one colour, two darker, one lighter and two plain, so a new main
  // colour keeps the folded look. The darkest facet is painted first and ends up behind the body.
  papercrane: (c = '#F2705A') =>
    inkedShape('M-20 20L-170 -130L-60 -60Z', darkenColour(c, 0.2)) +
    inkedShape('M0 90L-110 20L30 -30Z', c) +
    inkedShape('M20 -20L90 -170L60 20L0 90Z', lightenColour(c, 0.25)) +
    inkedShape('M30 30L170 -70L150 -30L190 -20L140 -30L20 90Z', c) +
    inkedShape('M-110 20L-190 70L-60 52Z', darkenColour(c, 0.12)),
  // The emblem's lines reach exactly 56 units from the centre (0, -20), for instance from y -76 to
  // 36, and so end on the ring of radius 56. Resize the ring and the lines together.
  passport: (c = '#7A1F34') =>
    inkedBox(-110, -150, 220, 300, c, 16) +
    inkedCircle(0, -20, 60, 'none') +
    `<circle cx="0" cy="-20" r="56" fill="none" stroke="${GOLD}" stroke-width="9"/>` +
    inkLine('M-56 -20H56M0 -76V36M-40 -56Q0 -36 40 -56M-40 16Q0 -4 40 16', GOLD, 6) +
    inkLine('M-60 -112H60M-40 90H40', GOLD, 13),
  // The main colour affects just the ball, while the shell tones are fixed. Both shell halves use
  // the corners (-180, 60) and (180, 60), which keeps the seam closed, and the ball follows them
  // so that it sits in front.
  pearl: (c = '#F8F4F8') =>
    inkedShape('M-180 60C-150 140 150 140 180 60C120 90 -120 90 -180 60Z', '#C8A8B8') +
    inkedShape('M-180 60C-200 -60 -110 -150 0 -156C110 -150 200 -60 180 60C120 20 -120 20 -180 60Z', '#E0C0CC') +
    inkLine('M0 -150V28M-60 -140L-40 32M60 -140L40 32M-120 -104L-86 36M120 -104L86 36', '#B890A0', 7) +
    inkedEllipse(0, 66, 140, 34, '#FBE8EE') +
    inkedCircle(0, 40, 46, c) +
    inkedCircle(-16, 24, 13, '#FFFFFF', false),
  // The cap ridges fall at x -70, -42 and so on up to 70, inside a cap that spans -92 to 92. The
  // loose capsule is a white tube from x 110 to 160 with a red one from 136 to the same end laid
  // over it, so the red must come second.
  pills: (c = '#F2842E') =>
    inkedShape('M-80 -60H80V130C60 150 -60 150 -80 130Z', c) +
    inkedBox(-92, -120, 184, 64, '#FFFFFF', 8) +
    repeatDrawing(6, i => inkLine(`M${-70 + i * 28} -112V-64`, '#C8D0DC', 6)) +
    inkedBox(-66, -10, 132, 90, '#FFFDF6', 4) +
    inkLine('M-48 14H48M-48 36H48M-48 58H10', '#5A6478', 7) +
    joined([tubePath([110, 130, 15], [160, 130, 15])], '#FFFFFF') +
    joined([tubePath([136, 130, 15], [160, 130, 15])], '#D8342E'),
  // Each blade has its point on the local origin, is turned by a multiple of 90 degrees and is
  // then moved to (0, -20), where the hub circle hides the joint. A different number of tones
  // needs a step of 360 divided by that number. The fold is black at about 13 percent opacity, so
  // it darkens any tone.
  pinwheel: (c = '#F07AB0') =>
    inkedTube('M0 0V170', WOOD, 9) +
    ['#3A8AF0', c, '#F2C23A', '#4AB85A']
      .map((tone, i) =>
        transformDrawing(
          inkedShape('M0 0L-10 -140L90 -110L60 -60Z', tone) + flatShape('M0 0L90 -110L60 -60Z', '#00000022'),
          0,
          -20,
          1,
          i * 90,
        ),
      )
      .join('') +
    inkedCircle(0, -20, 15, '#FFFFFF'),
  // Each wheel is a dark ring 15 wide with a pale ring 5 wide on the same radius, which leaves 5
  // units of dark outline on both sides. Other hollow shapes in this table get their outline the
  // same way.
  pram: (c = '#4A6A9A') =>
    inkedTube('M-130 0L-190 -70', '#3A3E4C', 13) +
    inkedShape('M-140 0H150C150 70 100 90 60 90H-60C-110 90 -140 60 -140 0Z', c) +
    inkedShape('M0 0V-140C90 -140 150 -80 150 0Z', darkenColour(c, 0.12)) +
    inkLine('M0 -4L60 -126M0 -4L116 -84', lightenColour(c, 0.3), 7) +
    [-80, 90]
      .map(
        x =>
          `<circle cx="${x}" cy="116" r="36" fill="none" stroke="${INK_COLOUR}" stroke-width="15"/><circle cx="${x}" cy="116" r="36" fill="none" stroke="#D8DEE8" stroke-width="5"/>${inkedCircle(x, 116, 9, '#D8DEE8')}`,
      )
      .join(''),
  // One closed path forms the piece: the top and right knobs bulge outwards, and the bottom and
  // left ones cut inwards. All four necks are 72 units wide, so copies of the outline would fit
  // together.
  puzzle: (c = '#3A8AE0') =>
    inkedShape(
      'M-120 -90H-36C-60 -150 60 -150 36 -90H120V-16C180 -40 180 80 120 56V130H36C60 70 -60 70 -36 130H-120V56C-60 80 -60 -40 -120 -16Z',
      c,
    ) + inkLine('M-100 -70H-40', lightenColour(c, 0.6), 11),
  // The plate starts at y 66 under a boot that ends at 70, and the wheels reach up to 82 over a
  // plate that ends at 90. These overlaps keep the parts visibly attached.
  rollerskate: (c = '#F4F0F8') =>
    inkedShape('M-110 -150H10V-40C50 -10 120 0 126 50V70H-110Z', c) +
    inkLine('M-6 -120L-50 -110M2 -90L-44 -80M6 -60L-36 -48', '#E0407A', 9) +
    flatShape('M-108 -150H8V-126H-108Z', '#E0407A') +
    inkedBox(-120, 66, 250, 24, '#5A6478') +
    [-80, 80].map(x => inkedCircle(x, 116, 34, '#F2C23A') + inkedCircle(x, 116, 11, INK_COLOUR)).join(''),
  // Both handles are one long tube from -190 to 190. The barrel covers its middle from -130 to
  // 130, leaving about 60 units at each end, so the tube has to be painted first.
  rollingpin: (c = '#E0B47A') =>
    transformDrawing(
      inkedTube('M-190 0H190', darkenColour(c, 0.25), 22) +
        inkedBox(-130, -44, 260, 88, c, 20) +
        inkLine('M-110 -20H90', lightenColour(c, 0.5), 10),
      0,
      0,
      1,
      -24,
    ),
  // The carved signs are subpaths of a single line, so they share one colour and width, and the
  // main colour changes just the stone.
  runestone: (c = '#8A8E98') =>
    inkedShape('M-110 150L-120 -60L-60 -160L50 -180L116 -90L120 150Z', c) +
    inkLine(
      'M-70 -60V20M-70 -60L-40 -30M-70 -30L-40 0M0 -100V-20L34 -60V-100M70 -40V40M44 -20L70 -40L96 -20M-60 60L-20 110M-20 60L-60 110M20 50V120M20 50L56 80L20 90',
      '#7AF0E0',
      11,
    ),
  // The straps are the same path drawn twice, 26 wide in ink and then 15 wide in colour, which
  // leaves a rim of 5.5 units. An edit to one path must be copied to the other.
  sandals: (c = '#A8683A') =>
    [-64, 64]
      .map(x =>
        transformDrawing(
          inkedEllipse(0, 30, 52, 120, '#D8B07A') +
            inkLine('M-46 -10Q0 -60 46 -10M-50 30Q0 -10 50 30M0 -54V4', INK_COLOUR, 26) +
            inkLine('M-46 -10Q0 -60 46 -10M-50 30Q0 -10 50 30M0 -54V4', c, 15),
          x,
          0,
        ),
      )
      .join(''),
  // The beam is turned by -6 degrees about its own middle at (0, -130). The pans are not part of
  // that turn, so they hang straight down.
  balance: (c = GOLD) =>
    inkedTube('M0 120V-150', c, 15) +
    inkedShape('M-84 150C-70 116 70 116 84 150Z', c) +
    transformDrawing(inkedTube('M-150 0H150', c, 11), 0, -130, 1, -6) +
    inkedCircle(0, -156, 19, c) +
    [-148, 148]
      .map((x, i) => {
        // These heights match the ends of the tilted beam by hand: 148 times the sine of 6 degrees
        // is about 15, so the left end sits near -114 and the right near -145. A new tilt needs
        // new values here, or the strings come loose from the beam.
        const y = i ? -144 : -114;
        return (
          inkLine(`M${x} ${y}L${x - 60} ${y + 120}M${x} ${y}L${x + 60} ${y + 120}`, darkenColour(c, 0.3), 5) +
          inkedShape(
            `M${x - 72} ${y + 120}H${x + 72}C${x + 50} ${y + 166} ${x - 50} ${y + 166} ${x - 72} ${y + 120}Z`,
            c,
          )
        );
      })
      .join(''),
  // The band ends at x -72 and 72, on the fork tips, and passes through (0, 0). The pouch is
  // painted last to cover that midpoint.
  slingshot: (c = WOOD) =>
    inkedTube('M0 150V20L-70 -110M0 20L70 -110', c, 26) +
    inkLine('M-72 -110Q-30 0 0 0Q30 0 72 -110', '#D8342E', 11) +
    inkedBox(-30, -18, 60, 32, '#5A3A2A', 6),
  // The body's upper edge has its control points at y -80 but peaks at -70, since a cubic curve
  // gets just three quarters of the way to them. That is where the stem ends, so the two touch.
  spinningtop: (c = '#D8342E') =>
    inkedTube('M0 -170V-70', WOOD, 13) +
    inkedShape('M-140 -40C-120 -80 120 -80 140 -40C130 40 40 90 0 160C-40 90 -130 40 -140 -40Z', c) +
    flatShape('M-134 -14C-60 16 60 16 134 -14L112 30C50 56 -50 56 -112 30Z', '#FFE05A') +
    inkLine('M-180 110C-150 140 -100 150 -70 146M180 110C150 140 100 150 70 146', '#FFFFFF', 8),
  // The panes are laid on a dark arch with gaps between them, and the arch showing through reads
  // as the lead. The closing lines repeat the arch's colour to divide the bottom pane, so the two
  // literals must match. Each row needs both a path and a tone, as the non-null marks assume.
  stainedglass: () =>
    inkedShape('M-120 150V-50C-120 -150 -50 -190 0 -196C50 -190 120 -150 120 -50V150Z', '#4A4858') +
    [
      ['M-104 134V60L0 30L104 60V134Z', '#3A6AE0'],
      ['M-104 46V-50L-40 -20L-10 16Z', '#E0405A'],
      ['M104 46V-50L40 -20L10 16Z', '#4AB85A'],
      ['M-100 -70C-94 -140 -50 -172 -8 -178V-80L-40 -38Z', '#F2C23A'],
      ['M100 -70C94 -140 50 -172 8 -178V-80L40 -38Z', '#8A5AD0'],
      ['M0 -72L30 -28L0 14L-30 -28Z', '#FFE9A0'],
    ]
      .map(([d, tone]) => flatShape(d!, tone!))
      .join('') +
    inkLine('M-60 134V48M0 134V30M60 134V48', '#4A4858', 8),
  // The marks run along half an ellipse, and dividing by 8 for 9 marks puts one on each end. For i
  // = 0 the mark goes from (120, -18) to (98, -18), and for i = 4 from (0, -48) to (0, -42). The
  // vertical radii 30 and 24 are much smaller than 120 and 98 so that the marks lie flat on the
  // dial.
  sundial: (c = '#C8BCA4') =>
    inkedShape('M-60 150L-40 0H40L60 150Z', darkenColour(c, 0.15)) +
    inkedEllipse(0, -10, 170, 50, c) +
    inkedEllipse(0, -18, 140, 38, lightenColour(c, 0.3)) +
    repeatDrawing(9, i =>
      inkLine(
        `M${Math.cos((i / 8) * Math.PI) * 120} ${-18 - Math.sin((i / 8) * Math.PI) * 30}L${Math.cos((i / 8) * Math.PI) * 98} ${-18 - Math.sin((i / 8) * Math.PI) * 24}`,
        INK_COLOUR,
        6,
      ),
    ) +
    inkedShape('M-10 -20L70 -130V-10Z', GOLD),
  // The rings have no cx or cy, which SVG reads as 0, so they share the origin with the jingles.
  // Each jingle is drawn at y -140, on the ring's radius, and turned in steps of 45 degrees. The
  // skin of radius 120 covers the dark ring's inner edge at 115.
  tambourine: (c = '#D8703A') =>
    `<circle r="140" fill="none" stroke="${INK_COLOUR}" stroke-width="50"/><circle r="140" fill="none" stroke="${c}" stroke-width="36"/>` +
    inkedCircle(0, 0, 120, '#FBF2DC') +
    repeatDrawing(8, i => transformDrawing(inkedEllipse(0, -140, 24, 13, '#F2D86A'), 0, 0, 1, i * 45)),
  // The liquid is inset 6 units from the glass on each side, 34 against 40, so the wall stays
  // visible. The bubbles are about two thirds opaque and pick up the liquid's colour. Everything
  // is inside the one 16 degree turn.
  testtube: (c = '#5AE0A0') =>
    transformDrawing(
      inkedShape('M-40 -160H40V110C40 166 -40 166 -40 110Z', '#E4F2FA') +
        flatShape('M-34 -20H34V110C34 158 -34 158 -34 110Z', c) +
        inkedBox(-52, -176, 104, 26, '#D4E6F2', 8) +
        [
          [-10, 30],
          [12, 70],
          [-6, 110],
        ]
          .map(([x, y]) => inkedCircle(x!, y!, 8, '#FFFFFFAA', false))
          .join('') +
        inkLine('M-22 -130V-40', '#FFFFFF', 10),
      0,
      0,
      1,
      16,
    ),
  // The light stripe is an open line that follows the bend inside the outline, so reshaping the
  // outline means moving the stripe with it.
  boomerang: (c = '#C87A3A') =>
    inkedShape(
      'M-160 90C-150 -60 -60 -150 30 -140C110 -130 160 -20 170 110C130 130 110 120 100 90C80 10 40 -50 -10 -40C-60 -30 -90 40 -100 100C-120 124 -150 116 -160 90Z',
      c,
    ) + inkLine('M-130 60C-110 -30 -50 -96 10 -94C60 -92 110 -10 130 70', '#F4E0B0', 9),
  // Rows are 45 units apart, and the beads past index 2 + row % 2 slide 50 units right, so even
  // rows split three and three and odd rows four and two. Row 0 has beads at -130, -92, -54, 34,
  // 72 and 110. The colour list needs one entry per row. The frame comes last and hides the rod
  // ends at -150 and 150.
  abacus: (c = WOOD) =>
    repeatDrawing(
      5,
      row =>
        inkLine(`M-150 ${-90 + row * 45}H150`, '#5A4030', 7) +
        repeatDrawing(6, i =>
          inkedCircle(
            -130 + i * 38 + (i > 2 + (row % 2) ? 50 : 0),
            -90 + row * 45,
            17,
            ['#D8342E', '#F2C23A', '#3A8AE0', '#4AB85A', '#E8782E'][row]!,
          ),
        ),
    ) +
    `<path d="M-164 -130H164V130H-164Z" fill="none" stroke="${INK_COLOUR}" stroke-width="34" stroke-linejoin="round"/><path d="M-164 -130H164V130H-164Z" fill="none" stroke="${c}" stroke-width="21" stroke-linejoin="round"/>`,
  // The second subpath is the hole in the loop. It runs in the opposite direction to the outer
  // outline, so the default nonzero fill rule leaves it empty, and reversing either one would fill
  // the loop in.
  ankh: (c = GOLD) =>
    inkedShape(
      'M-20 150V10H-100V-30H-20C-70 -80 -70 -180 0 -184C70 -180 70 -80 20 -30H100V10H20V150ZM0 -144C-30 -140 -30 -80 0 -46C30 -80 30 -140 0 -144Z',
      c,
    ),
  // The upper pipes are painted before the bag so that it covers their lower ends, while the
  // remaining two are painted after it and lie on top. The tartan lines keep their green for any
  // main colour.
  bagpipes: (c = '#B8342E') =>
    inkedTube('M40 -40L150 -170M0 -50L60 -190M-40 -40L-30 -190', '#3A2A24', 15) +
    inkedShape('M-130 40C-150 -40 -40 -80 60 -50C140 -20 130 80 40 100C-30 116 -120 110 -130 40Z', c) +
    inkLine('M-110 20H110M-90 60H100M-60 -30V96M0 -50V104M60 -44V90', '#1E4A3A', 9) +
    inkedTube('M-110 30L-180 0M-40 96L-70 180', '#3A2A24', 13),
  // Each triple is x, y and radius, so the bat narrows from 30 at the tip to 12 at the grip. The
  // knob of radius 17 overlaps the last joint at y 150.
  baseballbat: (c = '#D8A868') =>
    transformDrawing(
      joined([tubePath([0, -160, 30], [0, -40, 26], [0, 90, 12], [0, 150, 12])], c) +
        inkedCircle(0, 164, 17, c) +
        inkLine('M-12 110H12M-12 126H12M-12 142H12', INK_COLOUR, 6),
      0,
      0,
      1,
      30,
    ),
  // Both rows of teeth are centred at x -120 to 120 in steps of 40, and the 15 taken off gives the
  // left foot of a tooth 30 wide. The back row's feet follow a sine, from about y -5 at the ends
  // to -14 in the middle, to suit the curved jaw. The front row stands on the bar's top edge at y
  // 60.
  beartrap: (c = '#7A8496') =>
    `<path d="M-150 70C-150 -30 150 -30 150 70" fill="none" stroke="${INK_COLOUR}" stroke-width="28"/><path d="M-150 70C-150 -30 150 -30 150 70" fill="none" stroke="${c}" stroke-width="16"/>` +
    repeatDrawing(7, i =>
      inkedShape(`M${-120 + i * 40 - 15} ${-2 - Math.sin(((i + 0.5) / 7) * Math.PI) * 12}l15 -46l15 46Z`, '#D8DEE8'),
    ) +
    inkedShape('M-160 60H160V90H-160Z', c) +
    repeatDrawing(7, i => inkedShape(`M${-120 + i * 40 - 15} 60l15 -40l15 40Z`, '#D8DEE8')) +
    inkedCircle(0, 76, 21, darkenColour(c, 0.2)),
  // The ellipse has a half height of 110, the same as the sheet, so it caps the left edge exactly
  // and reads as a roll. Change both heights together.
  blueprint: (c = '#2A5AB8') =>
    transformDrawing(
      inkedShape('M-170 -110H170V110H-170Z', c) +
        inkLine(
          'M-130 70V-30L-40 -80L50 -30V70ZM-70 70V10H-20V70M80 -60H140M80 -30H140M80 0H120M-150 90H150',
          '#DCE8FF',
          7,
        ) +
        inkedEllipse(-170, 0, 15, 110, lightenColour(c, 0.3)),
      0,
      0,
      1,
      -5,
    ),
  // Each item sits 6 units lower than the one before. For the third, x is 90 and the shift 12: the
  // tip's lower edge is at y 52 and the casing covers 12 to 122, hiding it. The tip must therefore
  // be painted before the casing.
  bullet: (c = GOLD) =>
    [-60, 20, 90]
      .map(
        (x, i) =>
          inkedShape(
            `M${x - 24} ${40 + i * 6}V${-50 + i * 6}C${x - 20} ${-110 + i * 6} ${x + 20} ${-110 + i * 6} ${x + 24} ${-50 + i * 6}V${40 + i * 6}Z`,
            '#C87A4A',
          ) +
          inkedBox(x - 26, 0 + i * 6, 52, 110, c, 4) +
          inkedBox(x - 32, 106 + i * 6, 64, 17, darkenColour(c, 0.15), 4),
      )
      .join(''),
  // The white band stops at x -78 and 78 because a circle of radius 80 is about 78.8 wide on each
  // side at the band's edges. A wider band would stick out of the ball.
  rattle: (c = '#5AB8F0') =>
    transformDrawing(
      inkedTube('M0 10V150', '#FFE08A', 17) +
        inkedCircle(0, -60, 80, c) +
        flatShape('M-78 -74H78V-46H-78Z', '#FFFFFF') +
        `<circle cx="0" cy="172" r="24" fill="none" stroke="${INK_COLOUR}" stroke-width="22"/><circle cx="0" cy="172" r="24" fill="none" stroke="#F07AB0" stroke-width="11"/>`,
      0,
      0,
      1,
      24,
    ),
  // Each cone is a set of circles on one centre, painted from largest to smallest, since a larger
  // one painted later would hide the rest.
  speaker: (c = '#2E2C38') =>
    inkedBox(-110, -170, 220, 330, c, 14) +
    inkedCircle(0, -90, 44, '#8A90A4') +
    inkedCircle(0, -90, 17, INK_COLOUR) +
    inkedCircle(0, 50, 84, '#8A90A4') +
    inkedCircle(0, 50, 62, '#4A4E60') +
    inkedCircle(0, 50, 26, INK_COLOUR),
  // The count times the step has to make a full turn: 18 marks at 20 degrees and 5 wedges at 72.
  // The marks stay between radius 128 and 148, clear of the wheel disc of radius 90 painted after
  // them.
  tire: (c = '#2A2833') =>
    inkedCircle(0, 0, 150, c) +
    repeatDrawing(18, i => transformDrawing(inkLine('M0 -148V-128', '#5A5868', 9), 0, 0, 1, i * 20)) +
    inkedCircle(0, 0, 90, '#C8CCDA') +
    repeatDrawing(5, i => transformDrawing(flatShape('M-14 -30L0 -78L14 -30Z', '#5A6478'), 0, 0, 1, i * 72)) +
    inkedCircle(0, 0, 24, '#8A90A4'),
  // The loose end starts at (90, 96), about 124 units from the ball's centre at (0, 10) and so
  // right on its edge. It is drawn twice, 16 wide in ink and 9 in colour, for an outline of 3.5
  // units.
  yarn: (c = '#E0507A') =>
    inkedCircle(0, 10, 124, c) +
    inkLine(
      'M-100 -50C-40 -20 40 60 60 118M-118 0C-60 30 0 90 20 130M-64 -92C0 -60 90 30 104 66M-10 -110C50 -80 110 -20 118 10M-80 80C-30 20 60 -70 100 -60M-110 40C-60 -20 20 -100 50 -100',
      darkenColour(c, 0.28),
      8,
    ) +
    inkLine('M90 96C140 130 160 90 190 130', INK_COLOUR, 16) +
    inkLine('M90 96C140 130 160 90 190 130', c, 9),
  // The string runs down to y 0, but the disc starts at y -46 and is painted later, so the lower
  // part of the string disappears behind it. The star reuses the main colour.
  yoyo: (c = '#D8342E') =>
    inkLine('M0 -200V0', '#F4F0E8', 7) +
    inkedCircle(0, 50, 96, c) +
    inkedCircle(0, 50, 62, '#FFE05A') +
    flatShape('M0 4L14 36L48 38L22 60L30 94L0 76L-30 94L-22 60L-48 38L-14 36Z', c),
  // Each bar starts 12 units lower and is 24 units shorter than the last, which keeps all of them
  // centred on y 0. The last one, i = 5, starts at x 120 and runs from y -40 to 40. Bars are 46
  // wide at a step of 56, leaving gaps of 10.
  xylophone: () =>
    ['#D8342E', '#F2842E', '#F2C23A', '#4AB85A', '#3A8AE0', '#7A4AD0']
      .map((tone, i) => inkedBox(-160 + i * 56, -100 + i * 12, 46, 200 - i * 24, tone, 9))
      .join('') +
    inkedTube('M-120 150L30 10M150 150L60 30', WOOD, 9) +
    inkedCircle(34, 6, 19, '#F4F0E8') +
    inkedCircle(56, 24, 19, '#F4F0E8'),
  // Three nested outlines, each smaller than the one before, form the field, the gold border and
  // the blue centre. They are separate hand-drawn paths, so a change to the ripple has to be made
  // in all three.
  flyingcarpet: (c = '#B8243E') => {
    const wave = (y: number) =>
      `M-230 ${y}C-150 ${y - 60} -80 ${y + 40} 0 ${y}C80 ${y - 40} 150 ${y + 50} 230 ${y - 10}`;
    // The fringe climbs the slanted short sides. On the left, strand i starts at x -228 + 12i and
    // y 14 - 18i, so the last is at (-192, -40). On the right x is mirrored and the rise is 17 per
    // strand, and the sign of x also decides which way a strand points.
    return (
      inkedShape(
        'M-230 20C-150 -40 -80 60 0 20C80 -20 150 70 230 10L190 -60C130 -10 70 -80 0 -50C-70 -20 -130 -100 -190 -54Z',
        c,
      ) +
      flatShape(
        'M-204 -6C-140 -60 -80 34 0 -2C76 -34 140 44 206 -8L192 -36C130 10 70 -60 0 -34C-70 -4 -130 -86 -186 -36Z',
        GOLD,
      ) +
      flatShape(
        'M-180 -20C-130 -60 -74 14 0 -16C70 -44 130 20 184 -20L178 -28C130 8 70 -52 0 -28C-70 -2 -126 -74 -176 -32Z',
        '#2A4A9A',
      ) +
      inkLine(wave(24), darkenColour(c, 0.35), 8) +
      [-228, 228]
        .map(x =>
          repeatDrawing(4, i =>
            inkLine(
              `M${x + (x < 0 ? i * 12 : -i * 12)} ${14 + i * (x < 0 ? -18 : -17)}l${x < 0 ? -22 : 22} 10`,
              GOLD,
              8,
            ),
          ),
        )
        .join('')
    );
  },
  // The shading is black at about 9 percent opacity, so it works over any feather colour. The
  // shaft ends at y 180 and the nib, painted last, covers that end from 172.
  quill: (c = '#FBF8F0') =>
    transformDrawing(
      inkedShape('M-8 120C-50 20 -50 -110 30 -190C60 -110 50 20 8 120Z', c) +
        flatShape('M4 100C24 0 34 -90 28 -170C50 -100 44 20 8 110Z', '#00000018') +
        inkLine('M24 -160C10 -60 2 40 -4 180', '#8A7A6A', 7) +
        inkLine('M-36 0l18 -12M-40 -40l20 -12M-36 -80l18 -12M40 -20l-16 -10M42 -60l-16 -10', '#C8BCA8', 5) +
        flatShape('M-10 172H4L-4 196Z', INK_COLOUR),
      0,
      0,
      1,
      24,
    ),
  // The back cover is painted first and reaches y 150, while the front cover stops at 126, so the
  // page strip between them stays visible. The star is filled with the cover colour on a gold disc
  // and looks like a cut-out for any main colour.
  tome: (c = '#7A3A24') =>
    inkedShape('M-120 -160H110C126 -160 134 -150 134 -134V150H-120Z', darkenColour(c, 0.25)) +
    flatShape('M-104 126H128V146H-104Z', '#F4E6C4') +
    inkLine('M-100 132H126M-100 140H126', '#C8B48A', 3) +
    inkedShape('M-134 -166H112V126H-134Z', c) +
    inkedShape('M-134 -166H-98V126H-134Z', darkenColour(c, 0.18)) +
    `<path d="M-74 -142H90V102H-74Z" fill="none" stroke="${GOLD}" stroke-width="7"/>` +
    ['M112 -166V-120L66 -166Z', 'M112 126V80L66 126Z'].map(d => inkedShape(d, GOLD)).join('') +
    inkedCircle(8, -34, 40, GOLD) +
    flatShape('M8 -62L16 -42L38 -41L21 -27L27 -6L8 -18L-11 -6L-5 -27L-22 -41L0 -42Z', c) +
    inkedShape('M80 -40H140V2H80Z', GOLD) +
    inkedCircle(108, -22, 7, INK_COLOUR, false) +
    flatShape('M104 -22H112L114 -6H102Z', INK_COLOUR),
  // The band repeats the crown's lower curve from (116, 104) to (-108, 106), so the two edges
  // coincide. The small box in the buckle uses the band's orange to look like an opening, and both
  // literals should change together.
  witchhat: (c = '#4A2E7A') =>
    inkedEllipse(0, 110, 190, 44, c) +
    inkedShape(
      'M-108 106C-70 20 -50 -90 10 -170C50 -200 110 -190 130 -150C96 -150 76 -130 82 -96C92 -20 104 50 116 104C60 130 -60 130 -108 106Z',
      c,
    ) +
    inkedShape('M-100 70C-50 92 60 92 108 66L116 104C60 130 -60 130 -108 106Z', '#F2842E') +
    inkedBox(-24, 74, 52, 46, GOLD, 6) +
    inkedBox(-10, 88, 24, 18, '#F2842E', 3),
  // The legs start at y 70 and 80, inside the body's outline, and are painted first so that the
  // body hides their tops. Snout and legs share one darker tone of the main colour.
  piggybank: (c = '#F4A8B8') =>
    inkedShape('M-96 70V140H-56V80ZM56 80V140H96V70Z', darkenColour(c, 0.12)) +
    `<path d="M-132 0C-180 -10 -176 -56 -146 -44C-130 -34 -150 -20 -160 -30" fill="none" stroke="${INK_COLOUR}" stroke-width="12"/>` +
    inkedShape(
      'M-130 10C-130 -70 -60 -96 10 -96C90 -96 136 -50 140 0C170 0 170 50 138 52C124 96 60 112 0 112C-80 112 -130 70 -130 10Z',
      c,
    ) +
    inkedShape('M60 -84L70 -140L110 -70Z', c) +
    inkedEllipse(146, 26, 17, 25, darkenColour(c, 0.12)) +
    inkedCircle(142, 20, 4, INK_COLOUR, false) +
    inkedCircle(150, 32, 4, INK_COLOUR, false) +
    inkedCircle(96, -14, 9, INK_COLOUR, false) +
    inkLine('M-36 -84H26', INK_COLOUR, 11) +
    inkedEllipse(-4, -124, 30, 30, GOLD) +
    inkLine('M-90 -20C-80 -50 -50 -66 -20 -70', lightenColour(c, 0.6), 11),
  // The mouth ellipse is 67 wide on each side of x -95, so it spans -162 to -28, the same as the
  // gold rim below it. Moving the rim means recomputing both the centre and the radius.
  drinkinghorn: (c = '#D8B888') =>
    inkedShape('M-150 -90C-150 40 -40 140 140 130C170 126 176 104 150 96C50 80 -30 20 -40 -90Z', c) +
    flatShape('M-130 -70C-120 30 -30 110 100 118C0 90 -80 30 -96 -70Z', lightenColour(c, 0.5)) +
    inkedShape('M-162 -116H-28V-74H-162Z', GOLD) +
    inkedEllipse(-95, -116, 67, 15, '#8A5A2A') +
    inkedShape('M60 84L96 92L90 130L50 126Z', GOLD),
  // The shoulder and arm plates are written once and mirrored by multiplying each x by s, so the
  // inner shoulder corner is at -62 for s = -1 and at 62 for s = 1. An x left without s would put
  // that point on the same side twice. The metal tones derive from the main colour, while the base
  // and plume are fixed.
  armourstand: (c = STEEL) =>
    inkedBox(-90, 140, 180, 22, '#7A5236') +
    inkedShape('M-58 60H-6L-12 140H-56ZM58 60H6L12 140H56Z', darkenColour(c, 0.1)) +
    inkedShape('M-70 -70C-40 -90 40 -90 70 -70L58 40L66 76H-66L-58 40Z', c) +
    inkLine('M0 -80V70M-56 10Q0 34 56 10', darkenColour(c, 0.4), 6) +
    [-1, 1]
      .map(
        s =>
          inkedShape(
            `M${s * 62} -76C${s * 110} -80 ${s * 116} -30 ${s * 84} -22L${s * 60} -40Z`,
            lightenColour(c, 0.2),
          ) + inkedShape(`M${s * 72} -26L${s * 104} -30L${s * 98} 56L${s * 74} 56Z`, c),
      )
      .join('') +
    inkedShape('M-42 -92C-48 -180 48 -180 42 -92L20 -76H-20Z', lightenColour(c, 0.12)) +
    flatShape('M-34 -126H34V-114H-34Z', INK_COLOUR) +
    inkLine('M0 -158V-84', darkenColour(c, 0.35), 6) +
    inkedShape('M-6 -164C-30 -220 -90 -220 -96 -180C-60 -190 -30 -180 -4 -156Z', '#C8242E'),
  // The mount is painted last and covers the shank's upper end at y -90, and the barb covers the
  // other end at (-110, 0).
  hook: (c = STEEL) =>
    inkedTube('M0 -90V-10C0 110 -130 110 -110 0', c, 21) +
    inkedShape('M-130 20L-104 -50L-84 14Z', c) +
    inkedShape('M-46 -150H46L34 -84H-34Z', '#4A3A34'),
  // The strap is one path drawn 54 and then 40 wide, leaving 7 units of outline, and the lenses
  // cover its middle. The glare is placed relative to x and not mirrored, so light seems to fall
  // from the same side on both.
  goggles: (c = '#C8903A') =>
    inkLine('M-190 -20C-150 -40 150 -40 190 -20', INK_COLOUR, 54) +
    inkLine('M-190 -20C-150 -40 150 -40 190 -20', '#6A4428', 40) +
    [-74, 74]
      .map(
        x =>
          inkedCircle(x, 0, 70, c) +
          inkedCircle(x, 0, 48, '#8AE0D8') +
          flatShape(`M${x - 30} -10L${x + 4} -36L${x + 16} -28L${x - 24} 8Z`, '#FFFFFFBB'),
      )
      .join('') +
    inkedBox(-18, -14, 36, 24, c, 5),
  // Each step adds a tooth above the bar and its mirror image below, 18 wide at a spacing of 21.
  // The motor box ends at x 10, over a bar that starts at 0, and so must follow it. The whole is
  // also scaled to 0.9 and moved 20 units left.
  chainsaw: (c = '#E8702E') =>
    transformDrawing(
      inkedShape('M0 -30H190C214 -30 214 30 190 30H0Z', '#C8CCD8') +
        repeatDrawing(9, i => inkedShape(`M${14 + i * 21} -30l9 -15l9 15ZM${14 + i * 21} 30l9 15l9 -15Z`, '#5A6478')) +
        inkedBox(-130, -56, 140, 110, c, 14) +
        inkedTube('M-130 30H-176V-40H-120', '#2A2E3A', 17) +
        inkedTube('M-20 -56V-100H-90V-56', '#2A2E3A', 17) +
        inkedCircle(-60, 0, 26, '#2A2E3A'),
      -20,
      0,
      0.9,
      -12,
    ),
  // Rows hold half width, top y and height, from the bottom tier up. Each tier's y plus height
  // equals the y of the tier below, as in -30 + 90 = 60, so resizing one means shifting those
  // above it. The two figures stand at y -116, the top tier's y.
  weddingcake: (c = '#FFFDF8') =>
    [
      [150, 60, 96],
      [110, -30, 90],
      [70, -116, 86],
    ]
      .map(([half, y, high]) => {
        // Aims for scallops about 36 units wide and rounds to a whole number: half widths of 150,
        // 110 and 70 give 8, 6 and 4.
        const scallops = Math.round(half! / 18);
        // Dividing the full width by the whole count, 300 / 8 = 37.5 for the bottom tier, makes
        // the last scallop end exactly on the left edge.
        const step = (half! * 2) / scallops;
        // The icing path crosses the top from left to right and then returns in relative q steps,
        // each starting where the previous one ended. The beads sit on the inner joints between
        // scallops, hence one fewer than the scallops. The three roses are at -0.7, 0 and 0.7 of
        // the half width.
        return (
          inkedShape(
            `M-${half} ${y}H${half}V${y! + high!}C${half! * 0.5} ${y! + high! + 16} ${-half! * 0.5} ${y! + high! + 16} -${half} ${y! + high!}Z`,
            darkenColour(c, 0.05),
          ) +
          inkedShape(
            `M-${half} ${y}C-${half! * 0.6} ${y! - 18} ${half! * 0.6} ${y! - 18} ${half} ${y}${repeatDrawing(scallops, () => `q${-step / 2} 40 ${-step} 0`)}Z`,
            c,
          ) +
          repeatDrawing(scallops - 1, i => inkedCircle(-half! + step * (i + 1), y! + 6, 6, '#F4B8C8', false)) +
          repeatDrawing(3, i =>
            inkedCircle(-half! * 0.7 + i * half! * 0.7, y! + high! - 8, 13, ['#F07A9A', '#F8C8D4', '#F07A9A'][i]!),
          )
        );
      })
      .join('') +
    inkedShape('M-34 -116C-36 -150 -30 -160 -20 -160C-8 -160 -4 -150 -4 -116Z', '#23222E') +
    inkedCircle(-20, -172, 12, '#E8B48A') +
    inkedShape('M0 -116L14 -160H24L42 -116Z', '#FFFFFF') +
    inkedCircle(19, -172, 12, '#F4D2B8') +
    flatShape('M8 -184Q20 -196 31 -182L40 -140L30 -168Q20 -182 8 -176Z', '#FFFFFFCC'),
  // The far legs come first in a darker tone, so the near side covers their tops. Body, neck, head
  // and near legs go into one joined call with a single fill, so they form one figure, and each
  // triple is x, y and radius. Mane, saddle and reins must follow it to stay visible.
  rockinghorse: (c = '#C8843E') =>
    `<path d="M-170 96Q0 190 176 90" fill="none" stroke="${INK_COLOUR}" stroke-width="30"/><path d="M-170 96Q0 190 176 90" fill="none" stroke="#A8342E" stroke-width="17"/>` +
    inkLine('M-150 -40C-180 -20 -190 20 -176 50', '#F4E4C0', 26) +
    joined(
      [tubePath([-90, 0, 24], [-110, 70, 15], [-116, 116, 13]), tubePath([70, 0, 24], [96, 70, 15], [110, 112, 13])],
      darkenColour(c, 0.14),
    ) +
    joined(
      [
        tubePath([-110, -20, 46], [0, -10, 44], [70, -30, 46]),
        tubePath([60, -40, 40], [96, -100, 28], [110, -140, 27]),
        tubePath([104, -140, 28], [150, -116, 19]),
        tubePath([-70, 10, 24], [-80, 80, 15], [-74, 128, 13]),
        tubePath([50, 10, 24], [62, 80, 15], [70, 126, 13]),
      ],
      c,
    ) +
    inkedShape('M92 -158L96 -196L116 -164Z', c) +
    inkedShape(
      'M66 -50C50 -90 66 -140 96 -170C90 -150 104 -140 92 -120C104 -108 84 -96 92 -80C80 -70 84 -56 66 -50Z',
      '#F4E4C0',
    ) +
    inkedShape('M-50 -58C-20 -44 20 -44 44 -62L50 -10C20 4 -30 4 -56 -10Z', '#A8342E') +
    inkLine('M-46 -14C-20 0 20 0 46 -14', GOLD, 7) +
    inkedCircle(128, -140, 7, INK_COLOUR, false) +
    inkLine('M150 -124L104 -110M128 -108L120 -150', '#A8342E', 6),
  // The skull's eyes and nose are painted in the flag's own colour, so they look like holes
  // whatever colour is passed. The crossed bones come before the skull, which covers their
  // crossing.
  pirateflag: (c = '#23202A') =>
    inkedTube('M-130 170V-190', '#8A5A34', 13) +
    inkedShape('M-122 -180C-60 -210 30 -140 170 -176L150 -96L172 -10C40 34 -50 -40 -122 -10Z', c) +
    inkLine('M-40 -46L90 -96M-36 -100L86 -40', '#F6F0E4', 15) +
    inkedShape(
      'M26 -146C-8 -146 -20 -120 -18 -98C-16 -86 -8 -80 0 -78V-62H50V-78C60 -80 68 -86 70 -98C72 -120 60 -146 26 -146Z',
      '#F6F0E4',
    ) +
    inkedCircle(8, -102, 11, c, false) +
    inkedCircle(44, -102, 11, c, false) +
    flatShape('M26 -94L33 -82H19Z', c),
};
