/*
 * Builds pictures of buildings as strings of SVG markup, one function per kind, each taking an
 * optional main colour. The strings are simply added together, so whatever comes later paints over
 * what came before, and the order of the terms is part of each picture. Coordinates have x 0 near
 * the middle and y growing downwards, with walls usually ending at y 150. A few helpers for
 * windows, doors, towers, sails and wheels are shared between the kinds. Parts wrapped in
 * markNamedPart carry a name such as 'rotor' or 'flame', so keep those names stable.
 */
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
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

/**
 * Here x and y are the centre of the window, unlike gate, where y is the bottom edge. The two bars
 * cross at that centre and run the full width and height.
 */
const lit = (x: number, y: number, wide = 34, high = 44) =>
  inkedBox(x - wide / 2, y - high / 2, wide, high, '#FFE49A', 4) +
  inkLine(`M${x} ${y - high / 2}v${high}M${x - wide / 2} ${y}h${wide}`, INK_COLOUR, 4);
/**
 * The arch is a half circle of radius wide / 2, so the straight sides rise only high - wide / 2.
 * With wide 50 and high 90 the sides are 65 long and the arch adds 25, which makes 90. Keep high
 * at least wide / 2, or the sides would run downwards.
 */
const gate = (x: number, y: number, wide: number, high: number, c = '#5A3424') =>
  inkedShape(
    `M${x - wide / 2} ${y}v${-high + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0v${high - wide / 2}Z`,
    c,
  );
/**
 * The foot is fixed at y 150 and only the top moves. A roof colour gives a spire whose tip is 1.25
 * widths above top. Otherwise the battlements take five steps of 0.24 widths, 1.2 in total, and
 * starting 0.6 widths to the left keeps them centred.
 */
const tower = (x: number, top: number, wide: number, c: string, roof = '') =>
  inkedShape(`M${x - wide / 2} 150V${top}h${wide}V150Z`, c) +
  (roof
    ? inkedShape(`M${x - wide * 0.68} ${top + 6}L${x} ${top - wide * 1.25}L${x + wide * 0.68} ${top + 6}Z`, roof)
    : inkedShape(
        `M${x - wide * 0.6} ${top + 20}v-44h${wide * 0.24}v17h${wide * 0.24}v-17h${wide * 0.24}v17h${wide * 0.24}v-17h${wide * 0.24}v44Z`,
        c,
      )) +
  inkedBox(x - 8, top + 40, 16, 34, '#FFE49A', 8);

/**
 * One sail is drawn upwards from the origin and repeated at quarter turns, so the origin is the
 * hub and callers must move the finished set into place. The cloth lies on one side of its spar,
 * from x 4 to 46, so all four sails trail the same way round.
 */
const sailsAt = (turn: number) =>
  repeatDrawing(4, i =>
    transformDrawing(
      inkLine('M0 0V-160', INK_COLOUR, 10) +
        inkedShape('M4 -30H46V-156H4Z', '#FFFFFF') +
        inkLine('M4 -62H46M4 -94H46M4 -126H46M25 -30V-156', '#8A7A6A', 4),
      0,
      0,
      1,
      i * 90 + turn,
    ),
  );

/**
 * The turn is in degrees and is added as a fraction of a circle before the change to radians.
 * Cabins are placed at the computed rim points instead of being rotated, so they hang upright for
 * whatever turn is passed. Four colours over eight cabins give opposite cabins the same colour.
 */
const wheelAt = (turn: number, c = '#E0405A') =>
  `<circle cx="0" cy="0" r="140" fill="none" stroke="${c}" stroke-width="13"/>${repeatDrawing(8, i => {
    const a = (i / 8 + turn / 360) * Math.PI * 2;
    const [x, y] = [Math.cos(a) * 140, Math.sin(a) * 140];
    return (
      inkLine(`M0 0L${x} ${y}`, c, 5) +
      inkedShape(`M${x - 22} ${y + 6}h44l-8 32h-28Z`, ['#FFD03A', '#3A8AF0', '#5AC08A', '#F2842E'][i % 4]!)
    );
  })}`;

export const buildings = {
  // The chimney comes first so that the roof hides its lower end. Its bottom right corner is at x
  // 108, y -96, just where the roof slope passes, so moving it further right would expose the
  // corner. The base board comes last and covers the foot of the door.
  dollhouse: (c = '#F2A0B8') =>
    inkedBox(78, -176, 30, 80, '#A8604A', 3) +
    inkedShape('M-130 150V-60H130V150Z', '#FBF0E0') +
    inkedShape('M-160 -56L0 -180L160 -56Z', c) +
    lit(0, -98, 34, 36) +
    [-78, 0, 78].map(x => lit(x, -12, 44, 54)).join('') +
    [-78, 78].map(x => lit(x, 82, 44, 54)).join('') +
    gate(0, 140, 54, 92, '#8A5A34') +
    [-34, 100].map(y => inkedBox(122, y, 16, 24, '#D8A83A', 3)).join('') +
    inkedBox(-152, 138, 304, 18, '#A8703E', 4),
  // Awning strips are 54 wide at steps of 54 and flare by 6 on both sides at the bottom, so
  // neighbours overlap without gaps. The three bottles pick their colours by index, so a fourth
  // position needs a fourth colour.
  store: (c = '#8A6AA8') =>
    inkedBox(90, -170, 36, 60, '#A85A44') +
    inkedShape('M-160 150V-40H160V150Z', c) +
    inkedShape('M-190 -36L-130 -140H130L190 -36Z', '#5A4A7A') +
    inkedShape('M-110 -30H110V14H-110Z', '#F8ECD0') +
    inkLine('M-70 -8H70', '#5A3424', 9) +
    repeatDrawing(6, i => inkedShape(`M${-160 + i * 54} 20h54l6 34q-33 16 -66 0Z`, i % 2 ? '#FFF6E4' : '#D8342E')) +
    inkedBox(-140, 66, 160, 66, '#FFE49A', 4) +
    [-108, -60, -12]
      .map((x, i) => inkedShape(`M${x - 6} 82h12v12l14 22v12h-40v-12l14 -22Z`, ['#5AE0A0', '#B07AF0', '#F27A9A'][i]!))
      .join('') +
    gate(84, 150, 70, 96),
  // Raising a block's top also lengthens it by the same amount, so all four end at y 140, behind
  // the base strip. The see-through dome is painted over them. Its control points lie at y -160,
  // but the curve itself peaks at -85, and that is the real headroom.
  dome: (c = '#9AF0FF') =>
    [-90, -30, 36, 96]
      .map(
        (x, i) =>
          inkedBox(
            x - 20,
            10 - (i % 2) * 60 + (i === 3 ? 30 : 0),
            40,
            130 + (i % 2) * 60 - (i === 3 ? 30 : 0),
            ['#E8ECF8', '#C8D4F0'][i % 2]!,
            10,
          ) +
          inkLine(
            `M${x - 6} ${40 - (i % 2) * 50 + (i === 3 ? 30 : 0)}v60M${x + 8} ${40 - (i % 2) * 50 + (i === 3 ? 30 : 0)}v60`,
            '#FFD25A',
            7,
          ),
      )
      .join('') +
    `<path d="M-170 140C-170 -160 170 -160 170 140Z" fill="${c}" fill-opacity="0.35" stroke="${c}" stroke-width="12"/>` +
    inkLine('M-120 40C-106 -40 -70 -70 -30 -80', '#FFFFFF', 13) +
    inkedShape('M-186 136H186V150H-186Z', '#5A7A9A'),
  // Six columns of width 32 at steps of 70 span x -190 to 192, which keeps them under the beam
  // that ends at 210 on either side.
  parthenon: (c = '#F0E6D4') =>
    inkedShape('M-210 -50L0 -150L210 -50Z', c) +
    inkedShape('M-210 -50H210V-22H-210Z', c) +
    repeatDrawing(
      6,
      i =>
        inkedBox(-190 + i * 70, -20, 32, 130, c, 3) +
        inkLine(`M${-179 + i * 70} -14V104M${-169 + i * 70} -14V104`, '#C8B898', 4),
    ) +
    inkedShape('M-214 110H214V130H-214ZM-228 130H228V150H-228Z', c),
  // The walls, the shaded foot and the dormer follow the colour passed in, while the roof, porch
  // and shutters keep their own.
  house: (c = '#F2DCB8') => {
    const roof = '#B8503E';
    // Shutters start 24 from the centre and the window reaches 23, so they sit right beside it.
    // The flowers follow the box so that they overlap its upper edge.
    const pane = (x: number, y: number) =>
      inkedBox(x - 40, y - 30, 16, 60, '#5A8A7A', 3) +
      inkedBox(x + 24, y - 30, 16, 60, '#5A8A7A', 3) +
      lit(x, y, 46, 56) +
      inkedShape(`M${x - 30} ${y + 30}h60v13h-60Z`, '#8A5A38') +
      [-20, 0, 20]
        .map((at, i) => inkedCircle(x + at, y + 28, 9, ['#F07AA8', '#F2C23A', '#E8503A'][i]!, false))
        .join('');
    // The shaded strip at the foot stays 4 inside the walls so that the wall outline remains
    // visible. The dormer wall goes on before its own roof band, and the doorstep comes after the
    // porch posts and the door to cover their feet. The bushes are last and hide the lower corners
    // of the house.
    return (
      inkedBox(88, -176, 38, 90, '#A8604A') +
      inkedBox(80, -186, 54, 16, '#8A4A3A') +
      inkedShape('M-170 150V-30H170V150Z', c) +
      flatShape('M-166 116H166V146H-166Z', darkenColour(c, 0.16)) +
      inkedShape('M-206 -22L-134 -140H134L206 -22Z', roof) +
      inkLine('M-176 -52H176M-158 -82H158M-140 -112H140', darkenColour(roof, 0.3), 5) +
      inkedShape('M-64 -60V-112L0 -166L64 -112V-60Z', c) +
      inkedShape('M-84 -100L0 -178L84 -100L70 -88L0 -152L-70 -88Z', darkenColour(roof, 0.15)) +
      lit(0, -92, 40, 42) +
      pane(-108, 46) +
      pane(108, 46) +
      inkedShape('M-52 24L0 -12L52 24Z', roof) +
      inkLine('M-44 26V146M44 26V146', '#FFFFFF', 11) +
      gate(0, 150, 52, 104, '#4A6A8A') +
      inkedCircle(14, 104, 5, '#F2D24A', false) +
      inkedShape('M-58 142H58V158H-58Z', '#B8B0A8') +
      joined([ovalPath(-146, 136, 34, 24), ovalPath(-112, 142, 26, 18)], '#4E9A4A') +
      joined([ovalPath(146, 136, 34, 24), ovalPath(112, 142, 26, 18)], '#4E9A4A')
    );
  },
  // The last two hex digits of the smoke colours are opacity: 99 is 60 percent and 77 about 47, so
  // the higher, larger puff is fainter. The upright beams start at y 12 and the thatch edge there
  // is near y 18, so the thatch must follow them to cover their ends.
  cottage: (c = '#F6ECDC') =>
    inkedCircle(100, -190, 21, '#FFFFFF99', false) +
    inkedCircle(126, -220, 28, '#FFFFFF77', false) +
    inkedBox(80, -160, 34, 70, '#9A8A80') +
    inkedShape('M-150 150V10H150V150Z', c) +
    inkLine('M-150 60H150M-90 12V150M90 12V150', '#6A4428', 11) +
    inkedShape(
      'M-190 30C-150 -20 -110 -130 0 -134C110 -130 150 -20 190 30C120 10 60 24 0 14C-60 24 -120 10 -190 30Z',
      '#C89A52',
    ) +
    lit(-50, 66, 40, 40) +
    gate(40, 150, 54, 90) +
    [-130, -104, 110, 136].map(x => inkedCircle(x, 140, 14, '#F07AA8')).join(''),
  // Log ends are centred at x 142 with radius 11, and the wall drawn afterwards covers them up to
  // x 140, leaving only the outer part. The seams start at y 17, halfway between the log centres
  // at 6 and 28, so both rows must keep the step of 22. Gable boards run under the roof band: the
  // lowest ends at x 120, where the band's inner edge is near 110.
  cabin: (c = '#A8703E') =>
    inkedCircle(92, -168, 15, '#F4F2F899', false) +
    inkedCircle(110, -198, 21, '#F4F2F877', false) +
    inkedBox(62, -142, 38, 84, '#8A8A98') +
    inkLine('M64 -120H98M64 -98H98M82 -142V-120M74 -120V-98', '#5E5E6C', 4) +
    repeatDrawing(
      7,
      i =>
        inkedCircle(-142, 6 + i * 22, 11, lightenColour(c, 0.3)) +
        inkedCircle(142, 6 + i * 22, 11, lightenColour(c, 0.3)),
    ) +
    inkedShape('M-140 150V-10H140V150Z', c) +
    repeatDrawing(6, i => inkLine(`M-138 ${17 + i * 22}H138`, darkenColour(c, 0.36), 6)) +
    inkedShape('M-148 6L0 -108L148 6Z', darkenColour(c, 0.14)) +
    repeatDrawing(5, i => inkLine(`M${-120 + i * 24} ${-14 - i * 20}H${120 - i * 24}`, darkenColour(c, 0.36), 4)) +
    inkedShape('M-198 16L0 -138L198 16L174 36L0 -100L-174 36Z', '#5A3A2A') +
    inkLine('M-170 14L0 -118L170 14', '#7E5640', 6) +
    lit(0, -34, 40, 34) +
    lit(-76, 62, 60, 54) +
    inkedShape('M-114 94H-38L-44 112H-108Z', '#7A4A30') +
    [-100, -84, -68, -52].map((x, i) => inkedCircle(x, 92, 8, i % 2 ? '#F2C23A' : '#E8504A', false)).join('') +
    inkedBox(34, 36, 64, 114, '#5A3424') +
    lit(66, 68, 32, 34) +
    inkedCircle(86, 104, 5, '#F2C23A', false) +
    inkedShape('M20 150H112V164H20Z', '#8A8A98'),
  // The flagpole starts at y -184 because the spire tip is at -60 - 100 * 1.25 = -185. Changing
  // the tower's top or width means moving the pole and the flag too.
  castletower: (c = '#A8B0C4') =>
    tower(0, -60, 100, c, '#5A6AB8') +
    inkLine('M0 -184V-220', INK_COLOUR, 8) +
    inkedShape('M0 -220L50 -206L0 -190Z', '#E0402E') +
    gate(0, 150, 50, 90),
  // All four towers reach down to y 150, and the battlemented wall is painted over their lower
  // parts, so it has to come after them.
  castle: (c = '#B8BED0') =>
    tower(-140, -30, 70, c, '#7A5AB8') +
    tower(140, -30, 70, c, '#7A5AB8') +
    tower(-60, -80, 60, lightenColour(c, 0.1), '#5A6AB8') +
    tower(70, -60, 60, lightenColour(c, 0.1), '#5A6AB8') +
    inkedShape(
      'M-150 150V40H-130V20H-106V40H-80V20H-56V40H-30V20H-6V40H20V20H44V40H70V20H94V40H120V20H144V40H150V150Z',
      c,
    ) +
    gate(0, 150, 70, 96),
  // The nave starts at x -40 and the tower drawn over it ends at -20, which hides the nave's left
  // end. The spire, cross, door and round window share the tower's centre, x -75. The side windows
  // are gate shapes in the light colour.
  church: (c = '#F4EEE4') =>
    inkedShape('M-40 150V10H160V150Z', c) +
    inkedShape('M-50 20L20 -60H170L180 20Z', '#8A5A4A') +
    inkedShape('M-130 150V-70H-20V150Z', lightenColour(c, 0.2)) +
    inkedShape('M-144 -64L-75 -190L-6 -64Z', '#5A6A8A') +
    inkLine('M-75 -190V-236M-92 -220H-58', INK_COLOUR, 9) +
    gate(-75, 150, 50, 84) +
    inkedCircle(-75, -20, 24, '#FFE49A') +
    [40, 84, 128].map(x => gate(x, 110, 26, 60, '#FFE49A')).join(''),
  // Windows fill four columns and nine rows: i % 4 is the column and the whole part of i / 4 is
  // the row. Every fifth one is dark, and as 5 is one more than the column count, the dark ones
  // step sideways: 1, 6 and 11 fall in columns 1, 2 and 3.
  skyscraper: (c = '#5A7AA8') =>
    inkLine('M0 -180V-220', INK_COLOUR, 8) +
    inkedShape('M-40 -130L0 -184L40 -130Z', lightenColour(c)) +
    inkedBox(-80, -130, 160, 290, c) +
    repeatDrawing(36, i =>
      flatShape(
        `M${-64 + (i % 4) * 36} ${-112 + Math.floor(i / 4) * 30}h22v17h-22Z`,
        i % 5 === 1 ? darkenColour(c, 0.3) : '#FFE49A',
      ),
    ),
  // Bands widen by 0.09 per unit of y to follow the sloping walls. At y 110 the upper edge is 42 +
  // 160 * 0.09 = 56.4 from the middle, where the wall is about 55.4, so the paint just covers the
  // wall edge. The flame is a separate named part lying exactly over a dark lantern of the same
  // size.
  lighthouse: (c = '#E0402E') =>
    inkedShape('M-108 158C-96 136 -70 128 -40 132H44C74 126 98 138 110 158Z', '#8A8A98') +
    inkedShape('M-60 150L-38 -90H38L60 150Z', '#FFFFFF') +
    [-50, 30, 110]
      .map(y =>
        flatShape(
          `M${-42 - (y + 50) * 0.09} ${y - 10}H${42 + (y + 50) * 0.09}L${46 + (y + 50) * 0.09} ${y + 30}H${-46 - (y + 50) * 0.09}Z`,
          c,
        ),
      )
      .join('') +
    inkedBox(-50, -104, 100, 17, '#3A4258') +
    inkedBox(-30, -154, 60, 52, '#3A4258') +
    markNamedPart('flame', inkedBox(-30, -154, 60, 52, '#FFF0A8')) +
    inkedShape('M-42 -150L0 -196L42 -150Z', c) +
    gate(0, 150, 34, 56),
  // The rotor is moved to y -70 after its sails are arranged round the origin. The hub cap uses
  // the same point and must move with it.
  windmill: (c = '#F2E6D0') =>
    inkedShape('M-80 150L-46 -60H46L80 150Z', c) +
    inkedShape('M-54 -56C-50 -120 50 -120 54 -56Z', '#A85A3E') +
    gate(0, 150, 46, 74) +
    lit(0, 20, 30, 34) +
    markNamedPart('rotor', transformDrawing(sailsAt(24), 0, -70)) +
    inkedCircle(0, -70, 13, '#6A4428'),
  barn: (c = '#B8342E') =>
    inkedShape('M-140 150V-10L-100 -90L0 -140L100 -90L140 -10V150Z', c) +
    inkedShape('M-160 0L-110 -104L0 -160L110 -104L160 0L140 0L98 -86L0 -136L-98 -86L-140 0Z', '#F6F2EC') +
    inkedBox(-60, 30, 120, 120, '#F6F2EC') +
    flatShape('M-48 42H48V146H-48Z', darkenColour(c, 0.1)) +
    inkLine('M-48 42L48 146M48 42L-48 146', '#F6F2EC', 11) +
    lit(0, -50, 40, 40),
  // Storeys are listed from the ground up, so each wall stands over the roof below. A roof ends 94
  // above its foot: the first reaches 150 - 94 = 56 and the next wall starts at 60, overlapping by
  // 4. The top roof ends at -30 - 94 = -124, where the spire begins.
  temple: (c = '#C8342E') =>
    [
      [150, 190, 0],
      [60, 150, 1],
      [-30, 110, 2],
    ]
      .map(
        ([y, w]) =>
          inkedShape(`M${-w! * 0.66} ${y}v-64h${w! * 1.32}v64Z`, '#F6ECDC') +
          inkedShape(
            `M${-w! - 20} ${y! - 50}C${-w! * 0.6} ${y! - 60} ${-w! * 0.5} ${y! - 84} ${-w! * 0.45} ${y! - 94}H${w! * 0.45}C${w! * 0.5} ${y! - 84} ${w! * 0.6} ${y! - 60} ${w! + 20} ${y! - 50}L${w!} ${y! - 40}H${-w!}Z`,
            c,
          ),
      )
      .join('') +
    inkLine('M0 -124V-176', '#F2C23A', 11) +
    gate(0, 150, 44, 56),
  // Each pillar is a wide ink line with a narrower coloured one on top, leaving (41 - 27) / 2 = 7
  // of outline on both sides. The coloured line stops 4 short so that the foot is outlined as
  // well.
  torii: (c = '#D8402E') =>
    inkLine('M-90 -90V150M90 -90V150', INK_COLOUR, 41) +
    inkLine('M-90 -90V146M90 -90V146', c, 27) +
    inkedShape('M-130 -50H130V-24H-130Z', c) +
    inkedShape('M-186 -130C-100 -104 100 -104 186 -130L176 -92C100 -74 -100 -74 -176 -92Z', c) +
    inkedShape('M-190 -146C-100 -120 100 -120 190 -146L186 -126C100 -102 -100 -102 -186 -126Z', '#2A2430') +
    inkedBox(-15, -78, 30, 32, '#F2C23A'),
  // Each course line is 36 higher and starts 26 further right, the same slope as the left side,
  // 210 across for 290 up.
  pyramid: (c = '#E8BE72') =>
    inkedShape('M-210 150L0 -140L210 150Z', c) +
    flatShape('M0 -136L206 148H60Z', darkenColour(c, 0.22)) +
    repeatDrawing(7, i => inkLine(`M${-180 + i * 26} ${110 - i * 36}H${60 - i * 9}`, darkenColour(c, 0.18), 5)),
  bridge: (c = '#C8503A') =>
    [-110, 110].map(x => inkedShape(`M${x - 13} 150V-150h26V150Z`, c)).join('') +
    inkLine('M-236 20C-190 10 -140 -60 -110 -140C-60 20 60 20 110 -140C140 -60 190 10 236 20', INK_COLOUR, 13) +
    repeatDrawing(17, i => {
      const x = -208 + i * 26;
      // Between the towers the upper end follows a parabola: -1 at the middle and about -98 at x
      // 104. Outside them it follows a power curve ending at x 236. The hangers stop at 208, and
      // going past 236 would raise a negative number to 1.5 and give NaN.
      const y =
        Math.abs(x) < 110
          ? -20 + ((x / 110) ** 2 - 1) * 1 - (x / 110) ** 2 * 110 + 20
          : 20 - ((236 - Math.abs(x)) / 126) ** 1.5 * 150;
      // Hangers run down to y 60, and the deck painted afterwards starts at 56 and covers their
      // ends.
      return inkLine(`M${x} ${y}V60`, INK_COLOUR, 4);
    }) +
    inkedShape('M-240 56H240V84H-240Z', darkenColour(c, 0.12)),
  stonebridge: (c = '#A8A09A') =>
    inkedShape(
      'M-330 150V-56C-200 -104 -90 -118 0 -118C90 -118 200 -104 330 -56V150H196C190 30 110 -44 0 -44C-110 -44 -190 30 -196 150Z',
      c,
    ) +
    repeatDrawing(13, i => {
      // Joints fan out at 13.4 degree steps from the middle one, so i 6 is upright and the ends
      // lean 80.4 degrees to either side.
      const turn = ((i - 6) * 13.4 * Math.PI) / 180;
      const [x, y] = [Math.sin(turn), -Math.cos(turn)];
      // For the middle joint this runs from 152 - 196 = -44, the crown of the arch opening, up to
      // 150 - 232 = -82.
      return inkLine(`M${x * 196} ${152 + y * 196}L${x * 232} ${150 + y * 232}`, darkenColour(c, 0.4), 6);
    }) +
    inkLine(
      'M-310 10h50M-300 60h70M-316 110h80M-250 -30h60M250 10h60M236 60h70M240 110h76M190 -30h60M-120 -80h60M60 -80h60',
      darkenColour(c, 0.3),
      6,
    ) +
    inkedShape(
      'M-344 -54C-200 -108 -90 -122 0 -122C90 -122 200 -108 344 -54V-86C200 -138 90 -152 0 -152C-90 -152 -200 -138 -344 -86Z',
      lightenColour(c, 0.3),
    ),
  // The dark doorway lies inside the pale one with the same foot, leaving a rim of 20 at the sides
  // and 26 above.
  igloo: (c = '#E4F2FC') =>
    inkedShape('M-170 150C-170 -90 170 -90 170 150Z', c) +
    inkLine('M-160 90H160M-140 30H140M-90 -20H90M-60 90V30M40 90V30M0 30V-20M-100 150V90M100 30L90 -10', '#A8C8E0', 7) +
    gate(0, 150, 110, 100, '#C8E0F2') +
    gate(0, 150, 70, 74, '#3A5A7A'),
  // The legs, the wheel and the hub cap all meet at y -20, so the three must move together.
  ferriswheel: (c = '#E0405A') =>
    inkLine('M0 -20L-90 150M0 -20L90 150', INK_COLOUR, 17) +
    markNamedPart('rotor', transformDrawing(wheelAt(0, c), 0, -20)) +
    inkedCircle(0, -20, 17, '#FFF2DC'),
  // The bucket spans y 0 to 40, but the wall and the dark opening, which reaches up to y 13, are
  // painted later, so only the bucket's top shows.
  well: (c = '#9A98A4') =>
    inkLine('M-80 30V-110M80 30V-110', '#7A5030', 17) +
    inkedShape('M-130 -90L0 -170L130 -90Z', '#A85A3E') +
    inkLine('M0 -100V0', '#D8C08A', 6) +
    inkedBox(-21, 0, 42, 40, '#8A5A34') +
    inkedShape('M-110 30H110V150H-110Z', c) +
    inkLine(
      'M-108 70H108M-108 110H108M-60 32V70M20 32V70M-20 70V110M66 70V110M-60 110V148M20 110V148',
      darkenColour(c, 0.35),
      6,
    ) +
    inkedEllipse(0, 30, 112, 17, darkenColour(c, 0.4)),
  fountain: (c = '#B8BCCC') =>
    inkLine('M0 -80C-30 -190 -110 -150 -110 -60M0 -80C30 -190 110 -150 110 -60M0 -80V-180', '#9ADCF8', 13) +
    inkedEllipse(0, -56, 84, 17, c) +
    inkedShape('M-17 -50H17V70H-17Z', c) +
    inkedShape('M-180 70H180L150 150H-150Z', c) +
    inkedEllipse(0, 70, 180, 26, '#7AC8EC'),
  statue: (c = '#C8CCD4') =>
    inkedShape('M-90 150V90H90V150Z', darkenColour(c, 0.12)) +
    joined(
      [
        ovalPath(0, -130, 28, 38),
        'M-40 -96C-60 -40 -50 20 -50 90H50C50 20 60 -40 40 -96Z',
        'M34 -90L90 -130L100 -116L50 -60ZM-36 -90L-70 -20L-50 -10L-30 -50Z',
      ],
      c,
    ) +
    inkLine('M-20 -60C-10 0 -20 50 -16 84M14 -50C24 0 14 50 20 84', darkenColour(c, 0.25), 7),
  tombstone: (c = '#9A9CAC') =>
    inkedShape('M-90 150V-60C-90 -160 90 -160 90 -60V150Z', c) +
    inkLine('M0 -90V10M-36 -54H36', darkenColour(c, 0.5), 14) +
    inkLine('M-44 50H44M-30 80H30', darkenColour(c, 0.4), 8) +
    inkLine('M-120 150L-110 120M-104 150V116M110 150L120 118M130 150L126 124', '#4A9A4A', 9),
  streetlamp: (c = '#3A4258') =>
    inkLine('M0 -250V150', INK_COLOUR, 19) +
    inkLine('M0 -250V146', c, 9) +
    inkLine('M-26 -216H26', c, 9) +
    inkedShape('M-30 -330H30L20 -252H-20Z', '#5A6078') +
    markNamedPart('flame', inkedShape('M-30 -330H30L20 -252H-20Z', '#FFE9A0')) +
    inkedShape('M-40 -326L0 -362L40 -326Z', c) +
    inkedShape('M-16 70H16L24 154H-24Z', c),
  // Pickets are 36 wide at steps of 60, and the rails show through the gaps of 24.
  fence: (c = '#FFFFFF') =>
    inkedShape('M-200 20H200V42H-200ZM-200 90H200V112H-200Z', darkenColour(c, 0.06)) +
    repeatDrawing(7, i => inkedShape(`M${-190 + i * 60} 150V-20L${-172 + i * 60} -46L${-154 + i * 60} -20V150Z`, c)),
  portal: (c = '#8A5AF0') =>
    inkedEllipse(0, 0, 120, 170, darkenColour(c, 0.6)) +
    inkedEllipse(0, 0, 100, 148, c) +
    `<path d="M0 0C30 -30 60 20 10 50C-60 70 -90 -40 -10 -80C90 -110 110 60 20 116" fill="none" stroke="#F0DCFF" stroke-width="12" stroke-linecap="round"/>`,
  // The repeated text is path data within one outline, not finished shapes. From the right, each
  // round goes up, over an arch 120 wide, twice the radius, then down and along a pier of 36. The
  // step of 156 is the sum of the two, so these numbers must change together.
  viaduct: (c = '#A8A0A4') =>
    inkedShape(
      `M-420 -70H420V150H390${repeatDrawing(5, i => `V40A60 60 0 0 0 ${270 - i * 156} 40V150H${234 - i * 156}`)}H-420Z`,
      c,
    ) +
    inkedShape('M-432 -92H432V-64H-432Z', lightenColour(c, 0.25)) +
    repeatDrawing(12, i => inkLine(`M${-400 + i * 70} ${-40 + (i % 2) * 22}h34`, darkenColour(c, 0.3), 5)),
  modernhouse: (c = '#F4F2EC') =>
    inkedShape('M-230 30H230V150H-230Z', c) +
    inkedShape('M-90 -110H250V30H-90Z', lightenColour(c, 0.2)) +
    inkedShape('M-110 -130H270V-106H-110Z', '#3A3A46') +
    inkedShape('M-250 16H60V36H-250Z', '#3A3A46') +
    inkedShape('M-64 -86H226V12H-64Z', '#FFD88A') +
    inkedShape('M-204 54H84V150H-204Z', '#FFD88A') +
    inkLine('M8 -86V12M80 -86V12M152 -86V12M-132 54V150M-60 54V150M12 54V150', INK_COLOUR, 6) +
    flatShape('M-40 -86L-64 -40V-86ZM-180 54L-204 100V54Z', '#FFFFFF99') +
    inkedShape('M126 60H186V150H126Z', '#8A5A34'),
  // The colour gets AA added as its opacity, so it has to be a six-digit hex colour. The outline
  // is traced again at the end because plants and glazing bars are painted over the first one.
  greenhouse: (c = '#CDEBF4') =>
    inkedShape('M-230 150V-20L0 -150L230 -20V150Z', `${c}AA`) +
    repeatDrawing(6, i => flatShape(`M${-210 + i * 72} 146Q${-190 + i * 72} 20 ${-150 + i * 72} 146Z`, '#4AA852')) +
    inkLine('M-230 -20H230M-138 -72V150M-46 -124V150M46 -124V150M138 -72V150M-230 64H230', '#FFFFFF', 9) +
    inkLine('M-230 150V-20L0 -150L230 -20V150Z', INK_COLOUR, 7),
};
