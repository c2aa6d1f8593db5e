/*
 * Builds SVG markup for single props, as two lookup tables of small functions: things to wear and
 * loose objects. A caller picks an entry by key, may pass a main colour, and gets back one string
 * made by joining the pieces from the drawing helpers. SVG paints in document order, so the order
 * of the joins is the layering: what comes later covers what came before. Coordinates sit roughly
 * around the origin with y growing downwards, so negative y is up. No state is kept between calls;
 * the same arguments build the same pieces in the same order.
 */
import { tubePath } from '../../bodies/limbs';
import {
  darkenColour,
  eye,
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
 * The parameter c has a default, so leaving it out or passing undefined gives the stock colour.
 * Shades made with darkenColour or lightenColour follow c, while literal colours such as the white
 * glove cuff stay the same whatever is passed.
 */
export const clothingItems = {
  shirt: (c = '#3A7AE0') =>
    inkedShape('M-60 -130C-30 -104 30 -104 60 -130L150 -80L116 6L80 -14V150H-80V-14L-116 6L-150 -80Z', c) +
    inkLine('M-58 -126C-30 -84 30 -84 58 -126', darkenColour(c, 0.3), 8),
  gown: (c = '#D8344E') =>
    inkedShape(
      'M-54 -170L-40 -110C-20 -96 20 -96 40 -110L54 -170L70 -164L62 -60L50 -30C90 40 130 110 140 160H-140C-130 110 -90 40 -50 -30L-62 -60L-70 -164Z',
      c,
    ) +
    inkedShape('M-52 -44H52V-20H-52Z', lightenColour(c, 0.5)) +
    inkLine('M-20 0L-50 150M20 0L50 150', darkenColour(c, 0.25), 7),
  // The collar is painted after the front seam and hides part of it: at x 0 the collar spans y
  // -130 to -70, while the seam starts at -110. The buttons come later still, at y -40, 16 and 72,
  // set at x 22 so they sit beside the seam and not on it.
  coat: (c = '#8A5A3A') =>
    inkedShape('M-50 -160L-120 -130L-160 40L-110 56L-90 -30V160H90V-30L110 56L160 40L120 -130L50 -160Z', c) +
    inkLine('M0 -110V156', INK_COLOUR, 6) +
    inkedShape('M-50 -160L0 -70L50 -160L24 -170L0 -130L-24 -170Z', lightenColour(c, 0.2)) +
    repeatDrawing(3, i => inkedCircle(22, -40 + i * 56, 9, '#F2D08A')) +
    inkLine('M-70 60H-34M34 60H70', darkenColour(c, 0.4), 8),
  // The waistband reuses the top edge of the legs and ends at y -120. The fly line runs from -116
  // to -50, which keeps it between the band and the point at -40 where the legs part.
  trousers: (c = '#3A5A9A') =>
    inkedShape('M-80 -150H80L96 160H26L0 -40L-26 160H-96Z', c) +
    inkedShape('M-80 -150H80V-120H-80Z', darkenColour(c, 0.25)) +
    inkLine('M0 -116V-50', darkenColour(c, 0.4), 6),
  // The thumb tube and the palm outline go into one joined call with one colour. The cuff must
  // come last: it starts at y 90 and so covers the palm's bottom edge at 100.
  glove: (c = '#D8342E') =>
    joined([tubePath([-46, 20, 19], [-96, -34, 17]), 'M-56 100V-60C-60 -150 70 -150 70 -60V100Z'], c) +
    inkedShape('M-70 90H84V146H-70Z', '#FFFFFF'),
  // The stripes run from x -47 to 37 while the leg of the sock runs from -50 to 40. That inset of
  // 3 on both sides keeps them off the sock's edge; widen the leg and the stripes need the same
  // change.
  sock: (c = '#E0503A') =>
    inkedShape('M-50 -150H40V20C60 50 120 60 130 100C130 146 60 140 20 140C-40 140 -60 90 -50 40Z', c) +
    flatShape('M-47 -110H37V-84H-47ZM-47 -54H37V-28H-47Z', '#FFFFFF'),
  // The band is one curve stroked twice, 36 wide in ink and then 22 wide in c, which leaves 7
  // units of ink showing on both sides. Keep the two path strings identical, or the outline slips
  // off the band. With fill none the space under the arch stays open, and the ear cups come later
  // so that they cover the band's ends at y 50.
  headphones: (c = '#3A3E50') =>
    `<path d="M-110 50C-130 -190 130 -190 110 50" fill="none" stroke="${INK_COLOUR}" stroke-width="36"/><path d="M-110 50C-130 -190 130 -190 110 50" fill="none" stroke="${c}" stroke-width="22"/>${inkedBox(-146, 10, 62, 120, c, 24)}${inkedBox(84, 10, 62, 120, c, 24)}${inkedBox(-96, 20, 26, 100, '#E05A6A', 12)}${inkedBox(70, 20, 26, 100, '#E05A6A', 12)}`,
  // The eye openings are dark shapes laid on top, not holes cut in the mask, so whatever is drawn
  // behind the mask does not show through them.
  mask: (c = '#8A3AC0') =>
    inkedShape(
      'M-170 -40C-90 -90 -40 -40 0 -40C40 -40 90 -90 170 -40C170 60 110 90 60 70C30 60 20 30 0 30C-20 30 -30 60 -60 70C-110 90 -170 60 -170 -40Z',
      c,
    ) +
    flatShape(
      'M-110 -4C-90 -34 -50 -30 -36 4C-60 26 -96 24 -110 -4ZM110 -4C90 -34 50 -30 36 4C60 26 96 24 110 -4Z',
      '#1A1426',
    ) +
    inkLine('M-150 -36C-100 -60 -60 -40 -30 -28', '#F2C86A', 8),
  scarf: (c = '#D8342E') =>
    inkedShape('M-110 -90C-60 -40 60 -40 110 -90L124 -30C70 20 -70 20 -124 -30Z', c) +
    inkedShape('M20 -24L84 -40L106 140L44 148Z', c) +
    flatShape('M34 60L96 50L100 80L38 90Z', '#FFFFFF'),
  // The slot below the face is part of the outline itself: the path steps in to x 20 and -20 and
  // climbs from y 130 to 20. It is therefore a real gap, unlike the dark visor band, which is
  // painted over the metal.
  helmet: (c = '#8E96A8') =>
    inkedShape('M-110 90V-30C-110 -170 110 -170 110 -30V90L60 130H20V20H-20V130H-60Z', c) +
    inkedShape('M-96 -20H96V14H-96Z', '#1A1A26') +
    inkedShape('M-12 -134C-30 -190 60 -210 110 -160C70 -160 30 -150 12 -134Z', '#D8342E'),
};

/**
 * Entries here mostly follow the same pattern of one optional colour, with some exceptions. The
 * cards, fishingrod, scarecrow and chessboard entries take no argument, and snowboard takes a gait
 * as well. Parts of nest, torch and chessboard are wrapped with markNamedPart under the names
 * eggs, flame and pieces.
 */
export const otherThings = {
  // The board spans y -150 to 20 and the post starts at -10, so the post's top 30 units are hidden
  // behind the board. Swapping the two would draw the post across its face.
  sign: (c = '#FFFDF6') => inkedBox(-13, -10, 26, 170, '#A8703E') + inkedBox(-150, -150, 300, 170, c),
  wheelbarrow: (c = '#4AA05A') =>
    inkedTube('M-190 -50L60 60', '#A8703E', 14) +
    inkedTube('M-60 10L-76 150', '#5A5E70', 12) +
    inkedShape('M-110 -90H170L110 50H-50Z', c) +
    inkedCircle(110, 104, 46, '#2A2E3A') +
    inkedCircle(110, 104, 17, '#D8DEE8'),
  // The two pale ellipses give the inner glow and must come before the ribs, or they would cover
  // them. The end caps follow the ribs for the same reason: they span y -148 to -122 and 106 to
  // 132, which hides the rib ends near -126 and 108 and the top and bottom of the paper.
  paperlantern: (c = '#E8442E') =>
    inkLine('M0 -220V-150M0 120V190', '#F2C23A', 9) +
    inkedShape(
      'M0 -130C120 -130 150 -60 150 -8C150 44 120 112 0 112C-120 112 -150 44 -150 -8C-150 -60 -120 -130 0 -130Z',
      c,
    ) +
    inkedEllipse(0, -4, 84, 92, '#FFB45A', false) +
    inkedEllipse(0, 0, 46, 60, '#FFE9A0', false) +
    inkLine('M-54 -126C-96 -60 -96 44 -54 108M54 -126C96 -60 96 44 54 108M0 -130V112', darkenColour(c, 0.3), 6) +
    inkedShape('M-56 -148H56V-122H-56ZM-56 106H56V132H-56Z', '#C8963A') +
    inkLine('M-18 190V214M0 190V222M18 190V214', '#F2C23A', 6),
  // A dark mound goes down first so that gaps between coins look like shaded gold. Coins are drawn
  // from the top row to the bottom one, so lower rows overlap those above, and the gems and the
  // cup lie on top.
  goldpile: (c = '#F2B82A') =>
    inkedShape('M-240 150C-200 96 -150 40 -70 20C0 2 60 8 116 42C180 80 214 110 242 150Z', darkenColour(c, 0.35)) +
    repeatDrawing(64, i => {
      // Gives row r the indices where i * 1.55 lies from r squared up to, but not including, (r +
      // 1) squared, so lower rows hold more coins. Index 0 is alone in row 0, indices 1 and 2 form
      // row 1, and 3 to 5 form row 2.
      const row = Math.floor(Math.sqrt(i * 1.55));
      // Inverts the row formula to find the first index of this row and of the next. For row 3
      // that is ceil(9 / 1.55) = 6 and ceil(16 / 1.55) = 11, so five coins. The factor 1.55 must
      // match the one in the row formula, or coins would be placed outside their row.
      const [first, next] = [Math.ceil(row ** 2 / 1.55), Math.ceil((row + 1) ** 2 / 1.55)];
      // Position within the row, centred on 0 and always between -0.5 and 0.5. The added 0.5 takes
      // the middle of the slot, so a row of five gives -0.4, -0.2, 0, 0.2 and 0.4, and a lone coin
      // gives 0.
      const part = (i - first + 0.5) / (next - first) - 0.5;
      // Rows widen by 42 and drop by 13.4 as they go down, and the squared term lowers the ends so
      // that a row arches. The first coin of row 3 has part -0.4, which gives x = 4 - 0.4 * 222 =
      // -84.8 and y = 20 + 40.2 + 0.16 * 42 = 66.92.
      const [x, y] = [4 + part * (96 + row * 42), 20 + row * 13.4 + part ** 2 * (30 + row * 4)];
      // The tilt looks random but depends on the index alone, so the pile is the same on every
      // call. It stays from -17 to 16 degrees: coin 0 gets -17, coin 1 gets -14 and coin 2 gets
      // -11. Giving x and y to rotate turns the coin about its own centre; without them it would
      // swing around the origin.
      return `<ellipse cx="${x}" cy="${y}" rx="25" ry="11" fill="${[c, lightenColour(c, 0.4), darkenColour(c, 0.12)][i % 3]}" stroke="${INK_COLOUR}" stroke-width="4" transform="rotate(${((i * 37) % 34) - 17} ${x} ${y})"/>`;
    }) +
    inkedShape('M-150 96l16 -20h26l16 20l-29 34Z', '#E0405A') +
    inkedShape('M96 60l14 -18h24l14 18l-26 30Z', '#4AB8F0') +
    inkedShape('M-36 44C-40 8 -36 -10 -32 -30H34C38 -10 42 8 38 44C20 56 -18 56 -36 44Z', lightenColour(c, 0.25)) +
    inkedShape('M-44 -34H46V-20H-44Z', c),
  // The glow inside the jar comes before the fireflies, which are a pale disc of radius 19 under a
  // bright one of radius 10. The exclamation marks are compile-time only, so a pair that lacks a
  // number would put the text undefined or NaN in the markup. The lid comes after the glass and
  // meets it at y -110.
  fireflyjar: (c = '#E8F4E0') =>
    inkedShape(
      'M-84 -110H84C104 -90 112 -60 112 -30V120C112 142 98 150 78 150H-78C-98 150 -112 142 -112 120V-30C-112 -60 -104 -90 -84 -110Z',
      c,
    ) +
    flatShape('M-92 -20H92V110C92 126 82 132 66 132H-66C-82 132 -92 126 -92 110Z', '#FFF2A0') +
    [
      [-50, 20],
      [34, -4],
      [60, 70],
      [-10, 86],
      [-66, 100],
      [4, 40],
      [-30, -50],
      [50, -56],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 19, '#FFFBD8', false) + inkedCircle(x!, y!, 10, '#FFC400', false))
      .join('') +
    inkedShape('M-90 -150H90V-110H-90Z', '#B8804A') +
    inkLine('M-86 -50V60', '#FFFFFF', 12),
  // The mesh fill ends in the hex alpha 44, about 27 percent opaque, so a catch drawn earlier
  // stays visible. The floats follow the sag of the top edge: their height works out at -104 for x
  // 150, -92 for x 75 and -80 for x 0, and -80 is also where the middle of the rim curve lies.
  net: (c = '#C8B48A') =>
    inkedShape(
      'M-170 -110C-80 -70 80 -70 170 -110C180 -20 150 90 90 140C30 160 -40 156 -96 136C-150 90 -180 -20 -170 -110Z',
      '#E8DCC044',
    ) +
    [-2, -1, 0, 1, 2]
      .map(i => inkLine(`M${i * 66} ${-92 + i * i * -4}C${i * 62} 0 ${i * 48} 80 ${i * 34} 146`, c, 8))
      .join('') +
    [0, 1, 2, 3]
      .map(i => inkLine(`M${-168 + i * 16} ${-60 + i * 54}Q0 ${-16 + i * 56} ${168 - i * 16} ${-60 + i * 54}`, c, 8))
      .join('') +
    [-150, -75, 0, 75, 150].map(x => inkedCircle(x, -104 + (150 - Math.abs(x)) * 0.16, 17, '#E0662E')).join(''),
  // The cards fan out around a shared pivot at (0, 110). SVG applies the rotate before the
  // translate here, and the card lies at y -240 to -50 above its own origin, so the bottoms stay
  // close while the tops spread. With the two transforms swapped, the pivot itself would move with
  // the angle. Even positions get a red mark and odd ones a dark mark.
  cards: () =>
    [-26, -8, 10, 28]
      .map(
        (turn, i) =>
          `<g transform="translate(0 110) rotate(${turn})">${inkedShape('M-62 -240H62V-50H-62Z', '#FFFDF6')}${inkedCircle(0, -146, 25, i % 2 ? '#1A1826' : '#D8342E', false)}</g>`,
      )
      .join(''),
  // The rod is the same curve drawn 17 wide in ink and 8 wide in brown, so edit both strings
  // together. The float is centred at y 142 with radius 14, and so covers the end of the line at
  // 130.
  fishingrod: () =>
    inkLine('M-150 150C-40 20 60 -100 150 -200', INK_COLOUR, 17) +
    inkLine('M-150 150C-40 20 60 -100 150 -200', '#B8804A', 8) +
    inkLine('M150 -200C190 -100 196 20 190 130', '#F4F4F8', 4) +
    inkedCircle(190, 142, 14, '#D8342E') +
    inkedCircle(-112, 92, 20, '#8A90A0'),
  drop: (c = '#8AD4FF') =>
    inkedShape(
      'M0 -150C60 -50 100 10 100 60C100 116 56 150 0 150C-56 150 -100 116 -100 60C-100 10 -60 -50 0 -150Z',
      c,
    ) + inkLine('M-56 60C-56 90 -40 108 -18 114', '#FFFFFF', 16),
  // The skull and jaw are passed to one joined call, and the sockets, nose and teeth must follow
  // it, since the filled skull would cover them otherwise.
  skeleton: (c = '#FBF6EA') =>
    inkedTube('M0 -70V60M-26 66L-34 150M26 66L34 150M-56 -50L-92 10L-70 60M56 -50L92 10L70 60', c, 11) +
    inkedTube('M-58 -52H58M-46 -24H46M-36 2H36', c, 9) +
    joined([ovalPath(0, 56, 40, 17)], c) +
    joined([ovalPath(0, -126, 50, 46), 'M-28 -96H28V-70H-28Z'], c) +
    inkedCircle(-18, -126, 13, INK_COLOUR, false) +
    inkedCircle(18, -126, 13, INK_COLOUR, false) +
    flatShape('M0 -114L7 -100H-7Z', INK_COLOUR) +
    inkLine('M-14 -90V-76M0 -90V-76M14 -90V-76', INK_COLOUR, 4),
  // The passed colour tints the wire grid and nothing else; the red frame and dark wheels are
  // fixed. The basket's fill has the alpha 55, a third opaque, so goods drawn before the cart can
  // be seen through it.
  shoppingcart: (c = '#A8B4C4') =>
    inkedTube('M-190 -110H-140L-90 70H120', '#E0403A', 11) +
    inkedShape('M-132 -80H160L130 40H-98Z', '#FFFFFF55') +
    inkLine(
      'M-124 -50H152M-116 -20H145M-106 10H138M-80 -78L-60 38M-30 -78L-14 38M24 -78L30 38M78 -78L74 38M126 -78L114 38',
      c,
      7,
    ) +
    inkedCircle(-70, 116, 21, '#2A2633') +
    inkedCircle(100, 116, 21, '#2A2633'),
  // The three folds share the corner (-40, 60) and get darker from wing to keel: c itself, then
  // 0.14, then 0.22. Move that corner in all three paths together, or a gap opens between the
  // folds.
  paperplane: (c = '#FBFBFE') =>
    inkedShape('M-180 -70L180 -40L-40 60Z', c) +
    inkedShape('M-40 60L180 -40L-70 10Z', darkenColour(c, 0.14)) +
    inkedShape('M-40 60L-60 120L-6 40Z', darkenColour(c, 0.22)),
  // Entries are centre x, centre y and radius. The white glint is an arc of 0.6 times the radius
  // in the upper left, so it scales with the bubble while its stroke width stays 8. For the first
  // bubble, with radius 56 at (-90, 40), it runs from (-120.8, 34.4) to (-95.6, 7.52).
  bubbles: (c = '#BFE8FF') =>
    [
      [-90, 40, 56],
      [20, -60, 74],
      [110, 60, 44],
      [-60, -100, 30],
      [30, 110, 30],
      [130, -110, 26],
    ]
      .map(
        ([x, y, r]) =>
          `<circle cx="${x}" cy="${y}" r="${r}" fill="${c}" fill-opacity="0.35" stroke="#F8FCFF" stroke-width="8"/>${inkLine(`M${x! - r! * 0.55} ${y! - r! * 0.1}A${r! * 0.6} ${r! * 0.6} 0 0 1 ${x! - r! * 0.1} ${y! - r! * 0.58}`, '#FFFFFF', 8)}`,
      )
      .join(''),
  fryingpan: (c = '#3A3E4C') =>
    inkedTube('M80 40L210 -10', '#6A4028', 21) +
    inkedEllipse(-30, 50, 140, 56, c) +
    inkedEllipse(-30, 44, 112, 40, darkenColour(c, 0.3)) +
    inkedEllipse(-30, 40, 60, 22, '#FFFFFF', false) +
    inkedEllipse(-26, 38, 21, 11, '#FFB82E', false),
  // The keys are staggered: rows 0 and 2 hold eight, and row 1 holds seven, shifted by 16, half
  // the spacing of 32. The rows therefore run from x -112 to 112, -96 to 96 and -112 to 112,
  // centred in each case. The paper goes down before the roller, which crosses its lower edge.
  typewriter: (c = '#3A6A6A') =>
    inkedShape('M-70 -60V-170H70V-60Z', '#FFFDF4') +
    inkLine('M-46 -140H46M-46 -116H30', '#8A8A94', 7) +
    inkedTube('M-150 -66H150', '#2A2A34', 19) +
    inkedShape('M-130 -50H130L170 120H-170Z', c) +
    repeatDrawing(3, row =>
      repeatDrawing(8 - (row % 2), i => inkedCircle(-112 + (row % 2) * 16 + i * 32, 10 + row * 32, 11, '#FBF4E4')),
    ) +
    inkedShape('M-170 118H170V142H-170Z', darkenColour(c, 0.3)),
  // Panes are 36 wide at a pitch of 42 and 40 high at a pitch of 48, so the red box shows through
  // as glazing bars of 6 and 8. The columns span x -60 to 60, which keeps them centred. Change a
  // pitch without the start value and the grid drifts to one side.
  phonebox: (c = '#D8302E') =>
    inkedShape('M-84 -160C-84 -200 84 -200 84 -160Z', c) +
    inkedBox(-84, -164, 168, 314, c, 4) +
    inkedBox(-64, -150, 128, 24, '#FFF8E8', 3) +
    repeatDrawing(5, row =>
      repeatDrawing(3, i => flatShape(`M${-60 + i * 42} ${-112 + row * 48}h36v40h-36Z`, '#BFE4F4')),
    ) +
    inkedBox(-92, 140, 184, 17, darkenColour(c, 0.3), 3),
  // The pendulum rod stops at y 40 and the bob, drawn after it, covers from 33 to 67, hiding the
  // rod's end. Both must stay within the dark window, which spans y -16 to 82.
  grandfatherclock: (c = '#8A5430') =>
    inkedShape('M-60 -140L0 -190L60 -140Z', c) +
    inkedBox(-62, -142, 124, 110, c) +
    inkedCircle(0, -86, 42, '#FFFCF2') +
    inkLine('M0 -86V-112M0 -86L18 -78', INK_COLOUR, 8) +
    inkedBox(-48, -32, 96, 130, darkenColour(c, 0.1)) +
    inkedBox(-32, -16, 64, 98, '#3A2A28') +
    inkLine('M0 -14V40', '#E8B84A', 7) +
    inkedCircle(0, 50, 17, '#F2C86A') +
    inkedBox(-66, 98, 132, 54, c),
  // Four lines make eight spokes, since every line runs through the centre to the opposite side.
  // They are 45 degrees apart and reach 170 from the middle, a little past the outermost ring.
  spiderweb: (c = '#F4F6FA') =>
    repeatDrawing(4, i =>
      inkLine(
        `M${Math.cos((i * Math.PI) / 4) * 170} ${Math.sin((i * Math.PI) / 4) * 170}L${-Math.cos((i * Math.PI) / 4) * 170} ${-Math.sin((i * Math.PI) / 4) * 170}`,
        c,
        6,
      ),
    ) +
    repeatDrawing(4, ring => {
      // Ring radii are 40, 80, 120 and 160.
      const r = 40 + ring * 40;
      // Corner i of the ring, on spoke i. Index 8 is a full turn and lands on corner 0 again apart
      // from rounding, which is how the ring closes without a Z.
      const at = (i: number) => `${Math.cos((i * Math.PI) / 4) * r} ${Math.sin((i * Math.PI) / 4) * r}`;
      // Control point halfway between two spokes, pulled in to 0.78 of the radius so that the
      // thread sags towards the centre. On the ring of radius 160 the curve passes about 136 from
      // the middle, where a straight thread would pass at about 148.
      const mid = (i: number) =>
        `${Math.cos(((i + 0.5) * Math.PI) / 4) * r * 0.78} ${Math.sin(((i + 0.5) * Math.PI) / 4) * r * 0.78}`;
      return inkLine(`M${at(0)}${repeatDrawing(8, i => `Q${mid(i)} ${at(i + 1)}`)}`, c, 5);
    }),
  // Drawn upright around x 0 and tilted afterwards by the last argument, -34, so the shapes can be
  // edited in simple coordinates. The spoon, feather, shovel and toothbrush are built in the same
  // way.
  magnifier: (c = '#E8B84A') =>
    transformDrawing(
      inkedTube('M0 70V180', '#6A4028', 24) +
        inkedCircle(0, -40, 104, c) +
        inkedCircle(0, -40, 82, '#CFEFFC') +
        inkLine('M-50 -50C-46 -80 -26 -96 0 -98', '#FFFFFF', 13),
      -20,
      0,
      1,
      -34,
    ),
  // The rim ellipse has its centre at x -95 and a half-width of 46, so it matches the bowl's
  // opening from -140 to -50. The stem comes before the bowl, which hides the joint.
  tobaccopipe: (c = '#8A4A2A') =>
    inkLine('M-96 -100C-116 -130 -76 -150 -96 -180', '#FFFFFF99', 13) +
    inkedTube('M-60 60C20 90 80 20 180 -30', '#2A2028', 15) +
    inkedShape('M-140 -70H-50L-40 50C-50 110 -130 110 -140 50Z', c) +
    inkedEllipse(-95, -70, 46, 13, '#3A2018'),
  carton: (c = '#D8A868') =>
    inkedShape('M-130 -60L-190 -110L-30 -130L0 -60ZM130 -60L190 -110L30 -130L0 -60Z', lightenColour(c, 0.25)) +
    inkedBox(-130, -60, 260, 200, c, 4) +
    flatShape('M-24 -58H24V20H-24Z', lightenColour(c, 0.4)) +
    inkLine('M60 110V70M60 70L46 86M60 70L74 86M94 110V70M94 70L80 86M94 70L108 86', darkenColour(c, 0.4), 6),
  acorn: (c = '#C88A4A') =>
    inkedShape('M-80 -20C-80 90 -20 130 0 160C20 130 80 90 80 -20Z', c) +
    inkedShape('M-100 -16C-100 -100 100 -100 100 -16Z', '#7A4E2E') +
    inkLine('M0 -80V-120', '#7A4E2E', 14),
  // The clapper is drawn first and reaches from y 104 to 152. The bell's body covers it down to
  // the rim at 110, so it appears to hang from inside.
  bell: (c = '#F2C23A') =>
    inkedCircle(0, 128, 24, darkenColour(c, 0.2)) +
    inkedShape(
      'M0 -140C70 -140 80 -60 90 20C96 70 130 90 130 110H-130C-130 90 -96 70 -90 20C-80 -60 -70 -140 0 -140Z',
      c,
    ) +
    inkedCircle(0, -146, 17, c) +
    inkLine('M-60 40C-56 -20 -50 -80 -20 -104', '#FFFFFFAA', 11),
  // The factor s mirrors one barrel to the other side. A box needs its left edge and a positive
  // width, so mirroring applies to its centre and half the width is then subtracted: s * 56 - 36
  // gives -92 to -20 on the left and 20 to 92 on the right. The bridge comes last, over both
  // barrels.
  binoculars: (c = '#3A3E50') =>
    [-1, 1]
      .map(
        s =>
          inkedShape(`M${s * 20} -110H${s * 90}L${s * 130} 100H${s * 14}Z`, c) +
          inkedEllipse(s * 72, 104, 58, 24, '#8AC8F0') +
          inkedBox(s * 56 - 36, -140, 72, 36, darkenColour(c, 0.2)),
      )
      .join('') + inkedBox(-24, -50, 48, 50, '#8A92A8'),
  // The spark is drawn around the origin and then moved to (142, -124), next to the fuse's end at
  // (130, -120), so the two have to move together. The cap hides the start of the fuse, and the
  // ball hides the lower part of the cap.
  bomb: (c = '#2A2A36') =>
    inkLine('M60 -80C80 -130 110 -130 130 -120', '#C8A070', 11) +
    transformDrawing(inkedShape('M0 -34L10 -10L34 0L10 10L0 34L-10 10L-34 0L-10 -10Z', '#FFB03A'), 142, -124) +
    inkedBox(20, -108, 60, 50, '#5A5E70', 8) +
    inkedCircle(0, 30, 112, c) +
    inkLine('M-70 10C-66 -30 -40 -54 -10 -58', '#FFFFFF88', 13),
  bone: (c = '#FBF6EA') =>
    transformDrawing(
      joined(
        [
          tubePath([-110, 0, 24], [0, 0, 19], [110, 0, 24]),
          ovalPath(-124, -26, 34),
          ovalPath(-124, 26, 34),
          ovalPath(124, -26, 34),
          ovalPath(124, 26, 34),
        ],
        c,
      ),
      0,
      0,
      1,
      -24,
    ),
  brain: (c = '#F2A0B0') =>
    joined(
      [ovalPath(-60, -20, 90, 84), ovalPath(60, -20, 90, 84), ovalPath(-40, 50, 76, 56), ovalPath(50, 50, 76, 56)],
      c,
    ) +
    inkLine(
      'M0 -96V96M-110 -20C-80 -50 -60 0 -30 -30M-90 40C-60 10 -40 60 -14 30M110 -20C80 -50 60 0 30 -30M90 40C60 10 40 60 14 30M-70 -70C-50 -50 -40 -70 -20 -60M70 -70C50 -50 40 -70 20 -60',
      darkenColour(c, 0.35),
      8,
    ),
  // The dark ellipse must be last. Its half-width of 120 at y -70 equals that of the bucket's top
  // edge, so it reads as the opening and covers that straight edge.
  bucket: (c = '#5A9AD0') =>
    `${inkedTube('M-116 -70C-100 -200 100 -200 116 -70', '#9AA4B4', 8)}${inkedShape('M-120 -70H120L90 140H-90Z', c)}${inkedEllipse(0, -70, 120, 26, darkenColour(c, 0.35))}`,
  // Barrel, muzzle and bands are tilted as one drawing, so they stay aligned when the angle
  // changes. The muzzle's half-height, 34, equals the third number of the tube's last point. The
  // carriage and wheel stay outside the tilt and lie in front.
  cannon: (c = '#3A3E4C') =>
    transformDrawing(
      joined([tubePath([-130, 10, 50], [150, 0, 34])], c) +
        inkedEllipse(160, 0, 14, 34, INK_COLOUR) +
        inkLine('M-60 -44V50M60 -40V42', '#E8B84A', 11),
      0,
      -30,
      1,
      -14,
    ) +
    inkedShape('M-120 40H80L40 120H-100Z', '#7A4A2E') +
    inkedCircle(-20, 96, 56, '#8A5430') +
    inkedCircle(-20, 96, 17, '#E8B84A'),
  // The candle positions have to match the arms: the two curves end at x -150, 150, -80 and 80 on
  // y 0, and the middle candle stands on the centre line. The candles are 50 tall with their feet
  // on y 0, so changing the arm heights means moving them too.
  chandelier: (c = '#E8B84A') =>
    inkLine('M0 -190V-40', c, 11) +
    inkedTube('M-150 0C-140 90 140 90 150 0M-80 0C-70 60 70 60 80 0M0 -40V70', c, 9) +
    [-150, -80, 0, 80, 150]
      .map(
        x =>
          inkedBox(x - 9, -50, 18, 50, '#FFF8EC', 3) +
          inkedShape(`M${x} -94C${x + 17} -70 ${x + 13} -52 ${x} -52C${x - 13} -52 ${x - 17} -70 ${x} -94Z`, '#FFC04A'),
      )
      .join('') +
    inkedCircle(0, 90, 19, '#C8F0FF'),
  coffin: (c = '#6A4028') =>
    inkedShape('M-50 -180H50L96 -90L56 170H-56L-96 -90Z', c) + inkLine('M0 -110V30M-40 -66H40', '#E8B84A', 15),
  comet: (c = '#FFD84A') =>
    inkedShape('M20 130C-60 60 -140 -60 -200 -150C-90 -90 60 -30 140 20Z', '#F2842E') +
    flatShape('M40 110C-30 50 -90 -30 -130 -96C-50 -50 60 -10 116 30Z', '#FFC04A') +
    inkedCircle(80, 80, 72, c) +
    inkedCircle(56, 60, 13, darkenColour(c, 0.15), false) +
    inkedCircle(104, 104, 17, darkenColour(c, 0.15), false),
  // Layering does the work here. The legs start at y 120, under the dress that ends at 130; the
  // side hair goes behind the head, the fringe over it, and the eyes and mouth come last.
  doll: (c = '#F07AB0') =>
    inkLine('M-60 40L-110 80M60 40L110 80M-26 120V150M26 120V150', '#F6D2B0', 21) +
    inkedShape('M-50 10H50L90 130H-90Z', c) +
    inkedCircle(-66, -70, 36, '#F2C23A') +
    inkedCircle(66, -70, 36, '#F2C23A') +
    inkedCircle(0, -64, 70, '#F8DCC0') +
    inkedShape('M-70 -70C-70 -150 70 -150 70 -70C40 -100 -40 -100 -70 -70Z', '#F2C23A') +
    eye(-24, -56, 9) +
    eye(24, -56, 9) +
    inkLine('M-14 -28C-6 -20 6 -20 14 -28', '#D8344E', 7),
  dumbbell: (c = '#4A5060') =>
    inkedTube('M-110 0H110', '#B8C0D0', 19) +
    [-1, 1]
      .map(s => inkedBox(s * 110 - 24, -84, 48, 168, c, 13) + inkedBox(s * 156 - 17, -60, 34, 120, c, 11))
      .join(''),
  feather: (c = '#8AC0E8') =>
    transformDrawing(
      inkedShape('M0 120C-70 60 -60 -100 0 -180C60 -100 70 60 0 120Z', c) +
        inkLine(
          'M0 180V-140M0 60L-40 20M0 60L40 20M0 0L-44 -44M0 0L44 -44M0 -60L-30 -96M0 -60L30 -96',
          darkenColour(c, 0.35),
          7,
        ),
      0,
      0,
      1,
      30,
    ),
  cutlery: (c = '#C8D0DC') =>
    joined(
      [
        tubePath([-60, 0, 11], [-60, 160, 13]),
        'M-100 -150H-84V-60H-68V-150H-52V-60H-36V-150H-20V-40C-20 0 -100 0 -100 -40Z',
      ],
      c,
    ) + joined([tubePath([60, 20, 12], [60, 160, 13]), 'M46 -150C100 -130 96 -20 80 30H46Z'], c),
  // Here lightenColour gets no amount and so relies on that helper's own default, unlike the calls
  // elsewhere that pass one.
  spoon: (c = '#C8D0DC') =>
    transformDrawing(
      joined([tubePath([0, -30, 9], [0, 170, 13]), ovalPath(0, -90, 48, 70)], c) +
        inkedEllipse(0, -90, 30, 48, lightenColour(c), false),
      0,
      0,
      1,
      24,
    ),
  fridge: (c = '#E4ECF4') =>
    inkedBox(-90, -180, 180, 330, c, 15) +
    inkLine('M-88 -60H88', INK_COLOUR, 7) +
    inkLine('M-60 -140V-90M-60 -30V50', '#8A92A0', 13) +
    inkedBox(20, -20, 46, 40, '#F2C23A', 3),
  washer: (c = '#F4F6FA') =>
    inkedBox(-120, -150, 240, 300, c, 13) +
    inkLine('M-118 -90H118', INK_COLOUR, 6) +
    inkedCircle(70, -120, 15, '#8A92A0') +
    inkedBox(-96, -134, 80, 26, '#8AC8E8', 4) +
    inkedCircle(0, 30, 84, '#8A92A0') +
    inkedCircle(0, 30, 62, '#7AC0E8') +
    inkLine('M-50 30C-20 0 10 60 50 30', '#FFFFFF', 11),
  garlic: (c = '#FBF6F0') =>
    inkedShape('M0 -150C20 -70 120 -20 110 60C100 130 -100 130 -110 60C-120 -20 -20 -70 0 -150Z', c) +
    inkLine('M0 -130C-40 -20 -50 60 -30 116M0 -130C40 -20 50 60 30 116', '#D8B8D0', 7),
  // The colour tints the drink, not the glass. The drink narrows from a half-width of 73 at y -40
  // to 60 at y 132, just inside the glass walls, which are about 73.6 and 62.5 from the centre at
  // those heights.
  glass: (c = '#8AD0F0') =>
    inkedShape('M-80 -140H80L62 140H-62Z', '#E4F4FC') +
    flatShape('M-73 -40H73L60 132H-60Z', c) +
    inkLine('M-50 -110L-40 60', '#FFFFFF', 10),
  hammock: (c = '#F2C23A') =>
    inkLine('M-180 150V-150M180 150V-150', '#7A5030', 30) +
    inkLine('M-170 -90L-110 -30M170 -90L110 -30', '#E8D8B0', 7) +
    inkedShape('M-120 -40C-70 60 70 60 120 -40L130 0C80 110 -80 110 -130 0Z', c) +
    inkLine('M-90 10C-50 66 50 66 90 10', '#E0503A', 13),
  hand: (c = '#F2C8A0') =>
    joined(
      [
        'M-60 150V0C-60 -30 70 -30 70 0L60 150Z',
        tubePath([-50, -10, 19], [-60, -110, 17]),
        tubePath([-14, -20, 20], [-16, -150, 18]),
        tubePath([24, -18, 19], [28, -140, 17]),
        tubePath([56, -4, 17], [70, -96, 15]),
        tubePath([-46, 60, 22], [-114, -6, 18]),
      ],
      c,
    ) + inkLine('M-30 40C0 60 30 50 50 30', darkenColour(c, 0.3), 6),
  jar: (c = '#F2A83A') =>
    inkedBox(-70, -150, 140, 40, '#C8342E', 8) +
    inkedShape(
      'M-80 -110H80C110 -80 110 -60 110 -30V120C110 140 100 150 80 150H-80C-100 150 -110 140 -110 120V-30C-110 -60 -110 -80 -80 -110Z',
      c,
    ) +
    inkedBox(-76, -14, 152, 84, '#FBF4E0') +
    inkLine('M-46 16H46M-30 42H30', '#8A6A4A', 8),
  lipstick: (c = '#E0304E') =>
    inkedShape('M-34 -60V-130C-34 -160 34 -180 34 -180V-60Z', c) +
    inkedBox(-42, -64, 84, 70, '#F2C86A', 5) +
    inkedBox(-52, 0, 104, 150, '#2A2430', 8),
  // The shackle is stroked 42 wide in ink and 28 in metal, which leaves 7 of ink on both sides.
  // Its open ends stop at y -10, and the body, drawn later from -20 down, hides them.
  padlock: (c = '#F2C23A') =>
    `<path d="M-60 -10V-70C-60 -160 60 -160 60 -70V-10" fill="none" stroke="${INK_COLOUR}" stroke-width="42"/><path d="M-60 -10V-70C-60 -160 60 -160 60 -70V-10" fill="none" stroke="#A8B0C0" stroke-width="28"/>${inkedBox(-110, -20, 220, 170, c, 19)}${inkedCircle(0, 50, 19, INK_COLOUR, false)}${inkLine('M0 50V100', INK_COLOUR, 15)}`,
  magnet: (c = '#D8342E') =>
    inkedShape('M-120 -130H-50V20C-50 80 50 80 50 20V-130H120V20C120 180 -120 180 -120 20Z', c) +
    inkedShape('M-120 -130H-50V-80H-120ZM50 -130H120V-80H50Z', '#E4ECF4'),
  mailbox: (c = '#D8342E') =>
    inkLine('M0 40V160', '#7A5030', 30) +
    inkedShape(
      'M-130 50V-50C-130 -130 -20 -130 -20 -50V50ZM-76 -108H80C140 -100 140 -50 140 50H-20V-50C-20 -90 -40 -110 -76 -108Z',
      c,
    ) +
    inkedBox(-104, -20, 56, 13, INK_COLOUR, 3) +
    inkLine('M70 -60V-150', '#F2C23A', 9) +
    inkedShape('M70 -150H116V-118H70Z', '#F2C23A'),
  medal: (c = '#F2C23A') =>
    inkedShape('M-80 -170H-20L30 -20H-20ZM80 -170H20L-30 -20H20Z', '#3A6AD0') +
    inkedCircle(0, 60, 90, c) +
    inkedCircle(0, 60, 66, lightenColour(c, 0.25)) +
    transformDrawing(
      inkedShape('M0 -44L12 -13L44 -12L19 8L28 40L0 21L-28 40L-19 8L-44 -12L-12 -13Z', '#E0842E'),
      0,
      62,
    ),
  trophy: (c = '#F2C23A') =>
    `<path d="M-84 -120C-170 -120 -150 10 -60 0M84 -120C170 -120 150 10 60 0" fill="none" stroke="${INK_COLOUR}" stroke-width="27"/><path d="M-84 -120C-170 -120 -150 10 -60 0M84 -120C170 -120 150 10 60 0" fill="none" stroke="${c}" stroke-width="13"/>${inkedShape('M-96 -150H96C96 -20 60 30 17 36V90H-17V36C-60 30 -96 -20 -96 -150Z', c)}${inkedShape('M-50 90H50L66 150H-66Z', '#5A3A2A')}${inkLine('M-64 -120C-62 -60 -50 -20 -34 0', '#FFFFFF', 11)}`,
  microscope: (c = '#4A5A78') =>
    inkedShape('M-120 120H110V150H-120Z', c) +
    inkedTube('M40 120C130 60 120 -60 20 -90', c, 24) +
    transformDrawing(
      inkedBox(-26, -120, 52, 170, lightenColour(c, 0.3), 11) +
        inkedBox(-15, 50, 30, 40, '#C8CCDA', 5) +
        inkedBox(-34, -150, 68, 34, c, 8),
      -20,
      -20,
      1,
      20,
    ) +
    inkedBox(-110, 70, 120, 19, '#C8CCDA', 4),
  // The eye is built from the outside in: white, green, then the pupil, both shifted slightly
  // right. The mouth must precede the teeth, whose upper edge at y 52 lies 2 below the lip so they
  // hang from it.
  monster: (c = '#7A5AD0') =>
    joined(
      [
        ovalPath(0, 20, 120, 120),
        tubePath([-100, 20, 24], [-160, -30, 19]),
        tubePath([100, 20, 24], [160, -30, 19]),
        ovalPath(-50, 140, 40, 19),
        ovalPath(50, 140, 40, 19),
        'M-80 -70L-100 -150L-40 -100ZM80 -70L100 -150L40 -100Z',
      ],
      c,
    ) +
    inkedCircle(0, -20, 48, '#FFFFFF') +
    inkedCircle(6, -16, 21, '#3AB85A') +
    eye(8, -16, 11) +
    inkedShape('M-70 50H70C60 110 -60 110 -70 50Z', '#2A1426') +
    flatShape('M-56 52L-44 76L-32 52ZM32 52L44 76L56 52ZM-12 52L0 72L12 52Z', '#FFFFFF'),
  mummy: (c = '#F2E8D0') =>
    joined(
      [
        ovalPath(0, -96, 56, 60),
        tubePath([0, -20, 62], [0, 60, 50]),
        tubePath([-26, 70, 26], [-30, 140, 21]),
        tubePath([26, 70, 26], [30, 140, 21]),
        tubePath([-56, -20, 19], [-130, -40, 15]),
        tubePath([56, -20, 19], [130, -40, 15]),
      ],
      c,
    ) +
    inkLine(
      'M-50 -130L50 -120M-54 -70L50 -60M-60 -20L60 -6M-56 30L54 20M-50 60L50 70M-46 100L-10 96M10 110L46 104M-110 -50V-26M110 -50V-26',
      '#C8B48A',
      7,
    ) +
    inkedShape('M-48 -108H48V-84H-48Z', '#2A2430') +
    inkedCircle(-19, -96, 9, '#FFE04A', false) +
    inkedCircle(19, -96, 9, '#FFE04A', false),
  // The eggs come before the bowl so that its front hides their lower part: they reach down to y
  // 36, while the rim passes the middle at 20. The three are joined before marking, so the name
  // covers them as one part.
  nest: (c = '#A87A4A') =>
    markNamedPart('eggs', [-50, 0, 50].map(x => inkedEllipse(x, -10, 34, 46, '#A8D8E8')).join('')) +
    inkedShape('M-170 -10C-60 30 60 30 170 -10C160 90 90 120 0 120C-90 120 -160 90 -170 -10Z', c) +
    inkLine('M-150 20L-60 60M-120 70L10 40M-40 100L90 50M40 100L150 20M-90 30L0 90', darkenColour(c, 0.4), 7),
  // The four cords meet at (0, 120), and the crate is drawn last from y 110 so that it hides the
  // point where they meet.
  parachute: (c = '#E0503A') =>
    inkLine('M-170 -50L0 120M-60 -40L0 120M60 -40L0 120M170 -50L0 120', INK_COLOUR, 5) +
    inkedShape(
      'M-180 -50C-180 -200 180 -200 180 -50C150 -80 90 -80 60 -46C30 -80 -30 -80 -60 -46C-90 -80 -150 -80 -180 -50Z',
      c,
    ) +
    inkedBox(-26, 110, 52, 44, '#A8703E'),
  // The darker shape is the underside and shares its upper edge with the lighter top face, so both
  // paths need the same change there. The tassels use relative steps: the one at (0, 138) starts
  // 18 wide at y 146 and ends 30 wide at y 178.
  pillow: (c = '#FBFBFE') =>
    inkedShape(
      'M-196 52C-150 34 -60 -24 0 -46C60 -24 150 34 196 52C190 70 186 80 188 92C130 112 60 142 0 152C-60 142 -130 112 -188 92C-186 80 -190 70 -196 52Z',
      darkenColour(c, 0.16),
    ) +
    inkedShape('M-196 52C-150 34 -60 -24 0 -46C60 -24 150 34 196 52C140 84 60 116 0 128C-60 116 -140 84 -196 52Z', c) +
    flatShape('M-120 46C-70 20 -30 -4 0 -18C30 -6 60 10 90 26C40 30 -40 30 -120 46Z', lightenColour(c, 0.4)) +
    inkLine('M-186 56C-130 86 -60 112 0 124C60 112 130 86 186 56', '#E8B84A', 6) +
    [
      [-196, 56],
      [196, 56],
      [0, 138],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 11, '#E8B84A') + inkedShape(`M${x! - 9} ${y! + 8}h18l6 32h-30Z`, '#E8B84A'))
      .join(''),
  // Both strands are in one path, inked first and coloured second. The colour pass covers the ink
  // where strands cross, so they melt together like dough. Salt grain i takes its x from the first
  // list and its y from the second, so both need nine entries, matching the repeat count.
  pretzel: (c = '#B8692E') =>
    inkLine(
      'M-30 110C-170 40 -150 -110 -50 -100C40 -90 50 20 90 100M30 110C170 40 150 -110 50 -100C-40 -90 -50 20 -90 100',
      INK_COLOUR,
      52,
    ) +
    inkLine(
      'M-30 110C-170 40 -150 -110 -50 -100C40 -90 50 20 90 100M30 110C170 40 150 -110 50 -100C-40 -90 -50 20 -90 100',
      c,
      38,
    ) +
    repeatDrawing(9, i =>
      inkedCircle(
        [-110, -100, -50, 110, 100, 50, -20, 20, 0][i]!,
        [0, -50, -98, 0, -50, -98, 100, 96, -30][i]!,
        6,
        '#FFFFFF',
        false,
      ),
    ),
  // Three lists are read in step for the cars: x, y and tilt. The car at -104 leans -30 on the
  // climb, the one at -70 is level near the crest, and the one at -40 leans 40 on the way down.
  // Reshaping the track means adjusting them by hand.
  rollercoaster: (c = '#E0405A') =>
    inkLine(
      'M-200 150V40M-140 150V-40M-80 150V-100M-20 150V-40M40 150V50M100 150V0M160 150V-60M210 150V-70',
      '#8A92A8',
      9,
    ) +
    inkedTube('M-220 60C-160 40 -120 -110 -80 -110C-30 -110 0 60 50 60C100 60 120 -70 220 -76', c, 13) +
    [-104, -70, -40]
      .map((x, i) =>
        transformDrawing(
          inkedBox(-19, -34, 38, 30, '#3A8AF0', 6) + inkedCircle(0, -44, 11, '#F2C8A0'),
          x,
          [-108, -112, -90][i]!,
          1,
          [-30, 0, 40][i]!,
        ),
      )
      .join(''),
  // Every tooth adds a tip and a notch, 20 further along. Tooth 0 goes to (-170, 32) and (-160,
  // 22), tooth 12 to (70, 56) and (80, 48.4), so the notches follow the slanted blade edge. In the
  // handle, the inner rectangle runs the opposite way round from the outer outline, which leaves a
  // hole under SVG's default fill rule; reversing it would fill the grip.
  saw: (c = '#C8D0DC') =>
    inkedShape('M-190 -30L90 -60V50L-180 20Z', c) +
    flatShape(
      `M-180 20${repeatDrawing(13, i => `L${-170 + i * 20} ${32 + i * 2}L${-160 + i * 20} ${22 + i * 2.2}`)}L90 50L90 30L-180 10Z`,
      c,
    ) +
    inkedShape('M80 -80H150C190 -70 190 70 150 80H80ZM110 -34V34H140V-34Z', '#B8743E'),
  scarecrow: () =>
    inkLine('M0 -60V160M-150 -20H150', '#7A5030', 19) +
    inkedShape('M-60 -40H60L150 -44V4L70 10L64 100H-64L-70 10L-150 4V-44Z', '#3A6AB0') +
    inkLine('M-30 -30L-20 90M30 -30L20 90M-60 40H60', '#D8342E', 8) +
    inkedCircle(0, -90, 50, '#F2D8A0') +
    inkedShape('M-90 -116H90V-100H-90ZM-50 -116L-30 -176H30L50 -116Z', '#C89A4A') +
    eye(-17, -92, 8) +
    eye(17, -92, 8) +
    inkLine('M-20 -66L20 -66M-10 -72V-60M10 -72V-60', INK_COLOUR, 5) +
    inkLine('M-150 -20L-180 -40M-150 -10L-184 -6M150 -20L180 -40M150 -10L184 -6', '#E8C25A', 8),
  // The tail is one tube whose third numbers shrink from 30 to 8, so it tapers towards the tip.
  // The sting is a separate shape placed around that last point, (-60, -100), and must follow it
  // if the tail is moved.
  scorpion: (c = '#8A4A2E') =>
    inkLine('M-60 60L-100 110M-30 64L-50 120M10 64L20 120M40 56L80 110', INK_COLOUR, 11) +
    joined(
      [
        tubePath([-60, 30, 30], [-140, 10, 19], [-170, -70, 16], [-110, -120, 13], [-60, -100, 8]),
        tubePath([-60, 34, 32], [50, 34, 36], [90, 34, 24]),
      ],
      c,
    ) +
    inkedShape('M-64 -116L-20 -80L-66 -84Z', c) +
    inkedTube('M90 20C130 0 140 -20 140 -40M90 50C140 60 160 50 170 30', c, 11) +
    inkedShape(
      'M120 -50C110 -90 140 -100 150 -80L144 -60L166 -74C176 -50 150 -30 130 -34ZM160 40C150 0 180 -10 194 8L184 26L206 20C210 44 184 60 166 52Z',
      c,
    ) +
    eye(96, 20, 6),
  shovel: (c = '#8A929E') =>
    transformDrawing(
      inkedTube('M0 -150V40M-34 -160H34', '#B87A42', 13) +
        inkedShape('M-50 40H50V100C50 140 20 160 0 176C-20 160 -50 140 -50 100Z', c),
      0,
      0,
      1,
      20,
    ),
  sled: (c = '#C8342E') =>
    inkedTube('M-170 100H130C190 100 200 20 160 10', '#B8743E', 13) +
    inkLine('M-110 40V96M0 40V96M110 40V96', '#B8743E', 13) +
    inkedShape('M-170 20H150V46H-170Z', c),
  // The gait 'run' gives a thin side view with upturned ends. Anything else, including leaving it
  // out, gives the board seen from above, tilted by -24. The bindings are near the same x in both
  // views, -96 to -52 against -90 to -50, and mirrored on the right.
  snowboard: (c = '#3AB0D8', gait?: string) =>
    gait === 'run'
      ? inkedTube('M-196 -22C-176 6 -150 10 -120 10H120C150 10 176 6 196 -22', c, 15) +
        inkedBox(-96, -12, 44, 14, '#2A2E40') +
        inkedBox(52, -12, 44, 14, '#2A2E40')
      : transformDrawing(
          inkedShape(
            'M-200 0C-200 -44 -150 -44 -110 -40H110C150 -44 200 -44 200 0C200 44 150 44 110 40H-110C-150 44 -200 44 -200 0Z',
            c,
          ) +
            inkedBox(-90, -50, 40, 100, '#2A2E40') +
            inkedBox(50, -50, 40, 100, '#2A2E40') +
            flatShape('M-30 -34L0 0L-30 34H10L40 0L10 -34Z', '#FFD84A'),
          0,
          0,
          1,
          -24,
        ),
  // Six steps, 60 wide and 50 high. The handrail falls 250 over 300 units, so at x -20 it is at y
  // -100, which is where the middle post ends; its foot is on the step at y 0. A new slope needs a
  // new post height.
  stairs: (c = '#B8A890') =>
    inkedShape('M-170 150V100H-110V50H-50V0H10V-50H70V-100H130V-150H190V150Z', c) +
    inkLine('M-110 100V148M-50 50V148M10 0V148M70 -50V148M130 -100V148', darkenColour(c, 0.2), 5) +
    inkedTube('M-140 100V0L160 -250V-150M-20 0V-100', '#7A4A2E', 11),
  swing: (c = '#E0503A') =>
    inkedTube('M-170 150L-110 -150M-50 150L-110 -150M170 150L110 -150M50 150L110 -150M-124 -150H124', '#3A7AB8', 13) +
    inkLine('M-50 -146V60M50 -146V60', INK_COLOUR, 6) +
    inkedBox(-70, 56, 140, 19, c),
  toothbrush: (c = '#3AB0C8') =>
    transformDrawing(
      joined([tubePath([0, -60, 11], [0, 180, 17])], c) +
        inkedBox(-15, -180, 30, 124, c, 11) +
        inkedBox(14, -172, 34, 108, '#FFFFFF', 3),
      0,
      0,
      1,
      30,
    ),
  // Both flame shapes are inside one marked part, so the bright core belongs to it along with the
  // outer flame. The flame dips to about y -20, and the handle, drawn afterwards from -30, covers
  // its base.
  torch: (c = '#7A4E2E') =>
    markNamedPart(
      'flame',
      inkedShape(
        'M0 -190C24 -140 70 -110 60 -50C50 -10 -50 -10 -60 -50C-66 -90 -30 -100 -30 -130C-14 -120 -10 -110 -8 -104C4 -130 0 -160 0 -190Z',
        '#F2742E',
      ) + flatShape('M2 -110C14 -80 36 -70 30 -44C20 -20 -20 -20 -30 -44C-32 -66 -8 -74 2 -110Z', '#FFE05A'),
    ) +
    inkedShape('M-40 -30H40L20 180H-20Z', c) +
    inkLine('M-34 0H34M-30 30H30', '#E8B84A', 10),
  // The beam is part of the tilted drawing, so it keeps pointing along the body at any angle. It
  // is painted first and about half opaque, through the alpha 88.
  flashlight: (c = '#E0503A') =>
    transformDrawing(
      flatShape('M-90 -40L-250 -110V110L-90 40Z', '#FFF4B088') +
        inkedShape('M-94 -56L-40 -34V34L-94 56Z', '#8A929E') +
        inkedBox(-40, -34, 180, 68, c, 11) +
        inkedBox(20, -46, 40, 15, INK_COLOUR, 4),
      40,
      0,
      1,
      -10,
    ),
  trafficlight: (c = '#3A3E4C') =>
    inkLine('M0 90V170', INK_COLOUR, 24) +
    inkedBox(-62, -180, 124, 276, c, 24) +
    inkedCircle(0, -124, 36, '#E0302E') +
    inkedCircle(0, -42, 36, '#F2C23A') +
    inkedCircle(0, 40, 36, '#3AB85A'),
  trashcan: (c = '#7A8A98') =>
    inkedShape('M-90 -90H90L70 150H-70Z', c) +
    inkLine('M-40 -60L-32 120M0 -60V120M40 -60L32 120', darkenColour(c, 0.35), 10) +
    inkedBox(-110, -124, 220, 34, darkenColour(c, 0.12), 10) +
    inkedBox(-30, -150, 60, 30, darkenColour(c, 0.12), 8),
  // The big wheel is drawn as two unfilled rings, 21 wide in ink and 7 in grey, so the seat and
  // frame behind it remain visible between rim and hub.
  wheelchair: (c = '#3A6AD0') =>
    `${inkedTube('M-80 -140V20H70L100 120H140M-120 -140H-80', '#8A92A0', 13) + inkedBox(-76, -110, 19, 110, c) + inkedShape('M-80 10H70V34H-80Z', c)}<circle cx="-20" cy="70" r="80" fill="none" stroke="${INK_COLOUR}" stroke-width="21"/><circle cx="-20" cy="70" r="80" fill="none" stroke="#8A92A0" stroke-width="7"/>${inkedCircle(-20, 70, 11, '#8A92A0')}${inkedCircle(96, 130, 24, INK_COLOUR)}`,
  whistle: (c = '#E0402E') =>
    inkedShape('M-170 -60H60C130 -60 150 0 130 50C110 110 10 120 -20 50C-30 20 -30 0 -50 0H-170Z', c) +
    inkedCircle(56, 20, 30, darkenColour(c, 0.5)) +
    inkedBox(-50, -60, 34, 30, INK_COLOUR, 3),
  candybar: (c = '#F2C23A') =>
    inkedBox(-150, -50, 300, 100, c, 5) +
    inkedShape('M-150 -50L-190 -60V60L-150 50ZM150 -50L190 -60V60L150 50Z', darkenColour(c, 0.1)) +
    inkLine('M-90 0H90', '#C8342E', 34),
  // The steps along a tower's top, 20 + 13 + 14 + 13 + 20, add up to 80, which takes the outline
  // from x - 40 to x + 40. Change one and another must make up for it, or the right wall slants.
  // The middle tower rises to y -60, where the flagpole starts, and the mound is drawn over the
  // feet of the towers.
  sandcastle: (c = '#E8C27A') =>
    [-90, 0, 90]
      .map((x, i) => inkedShape(`M${x - 40} 130V${i === 1 ? -60 : 0}h20v20h13v-20h14v20h13v-20h20V130Z`, c))
      .join('') +
    inkedShape('M-150 150C-130 90 130 90 150 150Z', c) +
    inkLine('M0 -60V-130', INK_COLOUR, 7) +
    inkedShape('M0 -130L46 -112L0 -96Z', '#E0402E') +
    inkedShape('M-17 130V96C-17 76 17 76 17 96V130Z', darkenColour(c, 0.5)),
  plate: (c = '#FFFFFF') =>
    inkedEllipse(0, 30, 190, 70, c) +
    inkedEllipse(0, 26, 126, 42, '#E8EEF6') +
    inkLine('M-150 30C-140 0 -100 -16 -60 -24', '#8AB0E0', 6),
  pool: (c = '#4AC0E8') =>
    inkedShape('M-210 30L-130 -60H150L220 30L180 130H-180Z', '#F2E8D8') +
    inkedShape('M-170 30L-106 -34H126L176 30L146 100H-146Z', c) +
    inkLine(
      'M-100 0C-70 -16 -50 16 -20 0M10 50C40 34 60 66 90 50M-110 60C-80 44 -60 76 -30 60M40 0C70 -16 90 16 120 0',
      '#FFFFFF',
      8,
    ) +
    inkedTube('M140 10V-60C140 -90 176 -90 176 -60V20', '#B8C0D0', 9),
  // The five rungs lie at y -60, -16, 28, 72 and 116, and span x -108 to -62, between the posts at
  // -110 and -60.
  slide: (c = '#F2C23A') =>
    inkedTube('M-110 150V-110M-60 150V-110', '#3A7AB8', 13) +
    repeatDrawing(5, i => inkLine(`M-108 ${-60 + i * 44}H-62`, '#3A7AB8', 11)) +
    inkedShape('M-120 -130H-40C40 -110 60 90 190 120V150C20 140 0 -60 -60 -90H-120Z', c),
  wateringcan: (c = '#3A9A8A') =>
    inkedTube('M60 20L170 -90', c, 22) +
    inkedShape('M150 -110L206 -64L190 -40L134 -92Z', c) +
    inkedTube('M-70 -30C-170 -40 -160 90 -84 90', c, 15) +
    inkedShape('M-90 -50H70L84 130H-100Z', c) +
    inkLine('M176 -50V20M196 -36V50M156 -56V0', '#A8DCF8', 7),
  anvil: (c = '#6A7488') =>
    inkedShape(
      'M-160 -50H120C150 -50 180 -66 200 -70V-20C130 -6 90 14 70 50V90H110V150H-110V90H-70V50C-90 10 -130 0 -160 -6Z',
      c,
    ) + inkLine('M-140 -34H110', lightenColour(c, 0.5), 9),
  // The nail holes are mirrored pairs: entry i and entry 5 - i have the same y and opposite x.
  // Keep both lists at six entries, the repeat count.
  horseshoe: (c = '#8A92A4') =>
    inkedTube('M-62 120C-140 -10 -96 -120 0 -120C96 -120 140 -10 62 120', c, 40) +
    repeatDrawing(6, i =>
      inkedCircle([-92, -94, -56, 56, 94, 92][i]!, [40, -20, -80, -80, -20, 40][i]!, 7, INK_COLOUR, false),
    ),
  // Columns are 46 wide at a pitch of 49, so 3 units separate them and the row runs from x -196 to
  // 193. The pipes come first and start at 190 on either side, behind the outer columns.
  radiator: (c = '#F4F2F8') =>
    inkLine('M-190 110H-240M190 110H240', '#A8A4B0', 15) +
    inkLine('M-150 130V150M150 130V150', INK_COLOUR, 19) +
    repeatDrawing(8, i => inkedBox(-196 + i * 49, -90, 46, 222, c, 20)),
  hockeystick: (c = '#C89A62') =>
    inkedTube('M-70 -170L30 110C36 130 50 134 120 134', c, 17) + inkLine('M40 130L118 134', INK_COLOUR, 22),
  dentistchair: (c = '#5AB8C0') =>
    inkedTube('M0 70V130', '#A8B0C0', 26) +
    inkedBox(-90, 126, 180, 24, '#A8B0C0') +
    inkedShape('M-176 -150C-160 -170 -130 -166 -120 -146L-64 20H100L176 84C170 106 150 110 134 100L84 66H-90Z', c),
  // Foam blobs move right by 38 at a time while the drop grows with the square of the index: y is
  // -112, -103, -76 and -31. That makes them curl down along the crest.
  wave: (c = '#3A8AD8') =>
    inkedShape(
      'M-200 150C-180 10 -90 -130 60 -130C150 -130 190 -66 170 0C150 -44 100 -60 66 -30C30 4 70 100 200 150Z',
      c,
    ) +
    inkLine('M-130 130C-110 20 -50 -70 50 -90M-60 130C-50 60 -30 0 10 -30', lightenColour(c, 0.7), 11) +
    repeatDrawing(4, i => inkedCircle(60 + i * 38, -112 + i * i * 9, 15, '#FFFFFF')),
  // The net's lines stop 10 short of the centre of the posts and bar, and the frame is painted
  // last. The frame path has no bottom edge, so the goal is open at the ground.
  goalnet: (c = '#F8FAFC') =>
    repeatDrawing(11, i => inkLine(`M${-225 + i * 45} -140V150`, '#FFFFFF99', 4)) +
    repeatDrawing(7, i => inkLine(`M-250 ${-120 + i * 42}H250`, '#FFFFFF99', 4)) +
    inkedTube('M-260 150V-150H260V150', c, 15),
  busstop: (c = '#3A7AE0') =>
    inkedShape('M-130 -80H100V90H-130Z', '#BFE4F466') +
    inkedTube('M-130 150V-90M100 150V-90', '#6A7488', 11) +
    inkedShape('M-150 -110H130V-80H-150Z', c) +
    inkedBox(-110, 70, 180, 20, '#A8703E') +
    inkLine('M-90 92V148M50 92V148', INK_COLOUR, 9) +
    inkedTube('M180 150V-120', '#6A7488', 9) +
    inkedCircle(180, -150, 42, '#F2C23A') +
    inkedShape('M158 -172H202V-134H158Z', c) +
    flatShape('M164 -166H196V-150H164Z', '#FFFFFF'),
  // The board is drawn in perspective, four rows by six columns. The pieces come after the
  // squares, and a later piece stands 8 lower, nearer the viewer, with light and dark alternating.
  chessboard: () =>
    inkedShape('M-150 -30H150L210 90H-210Z', '#8A5A34') +
    repeatDrawing(4, row =>
      repeatDrawing(6, i => {
        // Upper and lower edge of the row, 25 apart: row 0 spans y -20 to 5 and row 3 spans 55 to
        // 80, so rows meet without gaps.
        const [top, low] = [-20 + row * 25, 5 + row * 25];
        const at = (x: number, y: number) => (x - 3) * (46 + ((y + 20) / 100) * 16);
        // Neighbours differ in row + i by one, so they get different tones; the square at row 0,
        // column 0 is dark.
        const tone = (row + i) % 2 ? '#F4E8CC' : '#4A2E22';
        // The upper corners use the width at top and the lower ones the width at low. The next row
        // computes the same x values for the shared edge, so the column lines run on straight.
        return flatShape(`M${at(i, top)} ${top}H${at(i + 1, top)}L${at(i + 1, low)} ${low}H${at(i, low)}Z`, tone);
      }),
    ) +
    markNamedPart(
      'pieces',
      [-110, -40, 70, 130]
        .map(
          (x, i) =>
            inkedShape(
              `M${x - 16} ${10 + i * 8}L${x - 6} ${-40 + i * 8}H${x + 6}L${x + 16} ${10 + i * 8}Z`,
              i % 2 ? '#2A2433' : '#FFF8EA',
            ) + inkedCircle(x, -48 + i * 8, 13, i % 2 ? '#2A2433' : '#FFF8EA'),
        )
        .join(''),
    ),
};
