/*
 * Draws treasures and keepsakes as SVG markup strings, one function per object, centred near a
 * shared origin with y growing downwards. Pieces are joined in painting order, which is how
 * contents end up behind glass, rims or chest fronts. Coins and jewels come from two small
 * helpers, and some larger pieces reuse others: the treasure heap holds the goblet and the crown,
 * and the locked chest is the plain chest with chains on top. Those look-ups go through the
 * finished table when the function is called, so the order of entries does not matter.
 */
import {
  createArrayOfLength,
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkLine,
  lightenColour,
  markNamedPart,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

const GOLD = '#F2C23A';
/**
 * A darker ellipse 4 lower peeks out below the face and gives the coin its thickness. It is inside
 * the rotated group, so the edge tilts with the coin. All shades derive from tone, so one colour
 * is enough to restyle it.
 */
const coin = (x: number, y: number, turn: number, tone = GOLD) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><ellipse cy="4" rx="20" ry="11" fill="${darkenColour(tone, 0.5)}"/><ellipse rx="20" ry="11" fill="${tone}" stroke="${darkenColour(tone, 0.45)}" stroke-width="2.4"/><ellipse cx="-3" cy="-1" rx="12" ry="6" fill="none" stroke="${lightenColour(tone, 0.55)}" stroke-width="2.6"/></g>`;
/**
 * Facets are translucent white and black laid over the stone, so they suit any tone without
 * separate shades. The stone spans 22 to each side of its origin before scaling.
 */
const jewel = (x: number, y: number, size: number, tone: string) =>
  transformDrawing(
    inkedShape('M-22 -8L-11 -22H11L22 -8L0 20Z', tone) +
      flatShape('M-11 -22H4L-6 -8H-22Z', '#FFFFFFAA') +
      flatShape('M22 -8L0 20L6 -8Z', '#00000033'),
    x,
    y,
    size,
  );

/**
 * The optional colour tints whatever gives the object its character, such as the goblet's metal or
 * the potion's liquid; the remaining colours are fixed or derived from it.
 */
export const hoard = {
  // The glass has to follow the figure and the flowers, because its fill is mostly transparent and
  // tints what is already painted. Gold edges and white reflections then go on top of it. The nine
  // blossoms run from -208 to 208 in steps of 52, alternate by 8 in height and cycle through three
  // colours.
  glasscoffin: (c = '#D87AA8') =>
    inkedShape('M-236 96H236L216 196H-216Z', '#8A8494') +
    inkedShape('M-250 76H250V104H-250Z', '#B4AEBE') +
    inkedShape('M-214 76C-216 44 -196 34 -150 34H-96V76Z', '#FFF6F0') +
    inkedShape('M-196 44C-210 -20 -130 -54 -92 -16C-70 10 -76 50 -92 66H-170C-190 62 -196 56 -196 44Z', '#2A1A1E') +
    inkedShape(
      'M-176 22C-178 -10 -160 -30 -144 -30L-132 -42L-122 -30C-104 -28 -94 -8 -98 16C-102 38 -160 46 -176 22Z',
      '#F6D6C0',
    ) +
    inkLine('M-146 -12q8 8 16 2', INK_COLOUR, 6) +
    inkLine('M-116 -2q8 4 10 12', '#C8344E', 7) +
    inkedShape('M-96 20C-50 -24 20 -14 60 8C130 14 190 30 222 76H-104C-110 50 -106 34 -96 20Z', c) +
    inkedShape('M-66 4C-40 -14 10 -10 34 10C20 26 -20 28 -40 22Z', '#F6D6C0') +
    inkLine('M40 30C90 34 150 46 196 72M20 44C60 50 110 58 150 74', darkenColour(c, 0.3), 6) +
    createArrayOfLength(9, i =>
      inkedCircle(-208 + i * 52, 92 + (i % 2) * 8, 17, ['#F4F0F8', '#E8506A', '#F2C23A'][i % 3]!),
    ).join('') +
    inkedShape('M-232 76V-70L-196 -112H196L232 -70V76Z', '#CFEAFF44') +
    inkLine('M-232 -70H232M-196 -112L-180 -70M196 -112L180 -70', '#F2C23A', 8) +
    flatShape('M-190 -56H-150L-190 30H-214Z', '#FFFFFF77') +
    flatShape('M90 -56H116L70 50H46Z', '#FFFFFF55'),
  // The two jaws are painted first, then the red mouth over their meeting edges, then the teeth.
  // The first row of teeth points down and the second up. Both drop 7 per tooth to follow the
  // slant of the mouth, so tilting the jaws means changing that step as well.
  flytrap: (c = '#4E9A3A') =>
    inkLine('M-10 214C-70 120 60 60 6 -40', darkenColour(c, 0.4), 46) +
    inkLine('M-10 214C-70 120 60 60 6 -40', c, 32) +
    inkedShape('M-14 200C-70 130 -150 130 -186 176C-140 204 -70 216 -14 200Z', c) +
    inkedShape('M-6 200C40 130 130 126 176 168C136 204 60 216 -6 200Z', lightenColour(c, 0.12)) +
    inkedShape(
      'M-20 -28C-120 -20 -170 -90 -150 -190C-110 -150 -60 -120 10 -112C70 -104 130 -112 176 -140C180 -60 90 -14 -20 -28Z',
      lightenColour(c, 0.1),
    ) +
    inkedShape(
      'M-150 -190C-130 -250 -20 -262 70 -226C140 -198 176 -160 176 -140C130 -152 60 -150 0 -166C-60 -180 -110 -190 -150 -190Z',
      darkenColour(c, 0.12),
    ) +
    flatShape(
      'M-150 -184C-110 -150 -60 -124 10 -116C70 -108 130 -116 172 -140C130 -150 60 -150 0 -164C-60 -178 -110 -188 -150 -184Z',
      '#9A1F3E',
    ) +
    createArrayOfLength(6, i => inkedShape(`M${-104 + i * 48} ${-184 + i * 7}l34 5l-20 36Z`, '#FFF8E8')).join('') +
    createArrayOfLength(6, i => inkedShape(`M${-112 + i * 50} ${-146 + i * 7}l32 12l-6 -38Z`, '#FFF8E8')).join(''),
  // Each marshmallow is 52 right of and 72 above the one before, close to the slope of the stick,
  // so all three stay threaded on it. The last one covers the tip. A new one should keep the same
  // ratio.
  marshmallow: (c = '#FFF6EE') =>
    inkLine('M-150 190L96 -150', '#5A3420', 16) +
    inkLine('M-150 190L96 -150', '#8A5A34', 9) +
    [
      [-8, -8],
      [44, -80],
      [96, -152],
    ]
      .map(([x, y]) =>
        transformDrawing(
          inkedShape('M-40 -34C-20 -44 20 -44 40 -34V34C20 44 -20 44 -40 34Z', c) +
            flatShape('M-36 18C-10 30 16 30 36 18V32C16 40 -16 40 -36 32Z', '#D8A468'),
          x!,
          y!,
          1,
        ),
      )
      .join(''),
  // Knobs are placed by hand at the ends of the hook curves, 92 and 62 to either side, so moving a
  // hook means moving its knob as well.
  coatrack: (c = '#7A4E30') =>
    inkLine('M0 196V-196', darkenColour(c, 0.4), 26) +
    inkLine('M0 196V-196', c, 15) +
    inkLine('M0 170L-72 206M0 170L72 206M0 170V212', c, 17) +
    inkLine(
      'M0 -150C-50 -140 -86 -160 -92 -196M0 -150C50 -140 86 -160 92 -196M0 -110C-34 -104 -58 -116 -62 -140M0 -110C34 -104 58 -116 62 -140',
      c,
      14,
    ) +
    inkedCircle(0, -204, 17, c) +
    [-92, 92].map(x => inkedCircle(x, -200, 11, lightenColour(c))).join('') +
    [-62, 62].map(x => inkedCircle(x, -142, 10, lightenColour(c))).join(''),
  // Only the bloom still on the stem is wrapped as the petals part; the three fallen petals on the
  // ground stay outside it and are not affected by whatever addresses that part.
  wiltedrose: (c = '#D8344E') => {
    // Bloom and fallen petals all derive from this darkened shade, so any rose colour looks faded
    // in the same way.
    const dry = darkenColour(c, 0.32);
    return (
      inkLine('M-30 214C-44 90 -52 -60 0 -120C34 -156 92 -140 100 -84', '#6E7A3A', 14) +
      inkedShape('M-40 70C-70 70 -116 100 -120 168C-86 160 -50 128 -40 70Z', '#8A8A44') +
      inkedShape('M-44 -10C-16 0 10 40 4 92C-24 80 -46 40 -44 -10Z', '#7A7A3C') +
      inkedShape('M62 -92C72 -112 128 -112 138 -90L126 -66H74Z', '#6E7A3A') +
      markNamedPart(
        'petals',
        inkedShape('M70 -82C34 -40 40 20 72 46C84 30 90 40 100 54C112 40 120 34 132 44C162 10 162 -44 132 -82Z', dry) +
          inkedShape('M84 -78C66 -30 74 10 98 36C124 8 134 -34 118 -78Z', lightenColour(dry, 0.16)) +
          inkLine(
            'M60 -30C70 -10 70 10 72 30M140 -34C134 -10 134 14 130 30M100 -70C96 -40 98 -10 98 20',
            darkenColour(dry, 0.5),
            6,
          ),
      ) +
      inkedShape('M64 196C84 176 120 180 130 200C110 214 84 214 64 196Z', dry) +
      inkedShape('M-130 206C-118 186 -86 186 -74 204C-92 218 -116 218 -130 206Z', lightenColour(dry, 0.1)) +
      inkedShape('M10 210C24 196 46 198 54 210C42 220 22 220 10 210Z', darkenColour(dry, 0.2))
    );
  },
  treasure: (c = '#8A5430') => {
    // Seven rows of coins from y -104 down to -8. Lower rows come later and overlap the ones
    // above, like a heap seen from the front.
    const rows = createArrayOfLength(7, row => {
      const y = -104 + row * 16;
      // Half the row's width follows an ellipse centred on y -4, 154 wide and 112 high to each
      // side, less a margin of 8 for the coins. Row 0 gives about 61 and row 6 about 146. The
      // floor of 0.04 keeps the square root real if a row is ever placed outside the ellipse.
      const half = 154 * Math.sqrt(Math.max(0.04, 1 - ((y + 4) / 112) ** 2)) - 8;
      // About one coin per 16 units of half-width: 4 in row 0 and 9 in row 6. The minimum of two
      // keeps a very narrow row from shrinking to a single coin or none.
      const count = Math.max(2, Math.round(half / 16));
      // Odd rows are shifted by 0.4 of a step so coins do not line up in columns. The remainders
      // stand in for randomness: height varies from -2 to 2, tilt from -22 to 21 degrees, and the
      // result is the same on every call.
      return createArrayOfLength(count, i =>
        coin(
          -half + (half * 2 * (i + (row % 2 ? 0.5 : 0.1))) / count,
          y + ((i * 7 + row * 3) % 5) - 2,
          ((i * 47 + row * 31) % 44) - 22,
          ['#FFD34A', '#F2BE34', '#FFE27A'][(i * 5 + row) % 3]!,
        ),
      ).join('');
    }).join('');
    // A strap leans inwards like the chest's sides: its centre goes from x at the top to 0.94 x at
    // the bottom. The rivets drift the same way, from about 111 at y 16 to 107 at y 122 for the
    // strap at 112, and so stay on the metal.
    const band = (x: number) =>
      inkedShape(`M${x - 14} -14H${x + 14}L${x * 0.94 + 13} 146H${x * 0.94 - 13}Z`, '#E0A83A') +
      [16, 70, 122].map(y => inkedCircle(x * (1 - y / 2600), y, 5, '#7A4E1E', false)).join('');
    // The order builds depth: open lid, gold mound, coins, goblet and crown, loose jewels, and
    // only then the chest front, which hides the lower part of the heap. The coins added at the
    // end lie on the rim and the floor. Goblet and crown are called without a colour, so c changes
    // the wood alone.
    return (
      inkedShape('M-166 -20L-186 -162C-176 -238 176 -238 186 -162L166 -20Z', darkenColour(c, 0.45)) +
      inkLine('M-120 -200L-108 -60M-40 -216L-36 -60M40 -216L36 -60M120 -200L108 -60', darkenColour(c, 0.62), 6) +
      inkedShape(
        'M-186 -162C-176 -238 176 -238 186 -162L172 -146C150 -208 -150 -208 -172 -146Z',
        lightenColour(c, 0.12),
      ) +
      inkLine('M-172 -146L-156 -30M172 -146L156 -30', '#E0A83A', 11) +
      inkedShape('M-158 -6C-158 -70 -100 -116 0 -116C100 -116 158 -70 158 -6Z', '#B87A1E') +
      rows +
      transformDrawing(hoard.goblet(), -72, -118, 0.42, -16) +
      transformDrawing(hoard.crown(), 62, -112, 0.34, 9) +
      jewel(-8, -116, 0.95, '#E0405A') +
      jewel(-118, -62, 0.8, '#4AB8E0') +
      jewel(124, -52, 0.85, '#5AC870') +
      inkedShape('M-172 -16H172L160 148H-160Z', c) +
      inkLine('M-168 36H168M-164 90H164', darkenColour(c, 0.4), 6) +
      band(-112) +
      band(112) +
      inkedShape('M-178 -26H178V-4H-178Z', '#E0A83A') +
      inkedBox(-30, -16, 60, 62, GOLD, 8) +
      inkedCircle(0, 10, 9, INK_COLOUR, false) +
      flatShape('M-5 12H5L8 34H-8Z', INK_COLOUR) +
      coin(-60, -26, -12) +
      coin(-28, -30, 16, '#FFE27A') +
      coin(70, -28, 10) +
      coin(-196, 140, 8) +
      coin(196, 142, -12) +
      coin(222, 134, 18, '#FFE27A')
    );
  },
  // The wine surface is a named part so it can be addressed by itself. The light rim stroke
  // follows it and passes in front of its lower edge, which makes the wine sit inside the bowl.
  // The middle jewel hangs 6 lower to suit the bowl's curve.
  goblet: (c = '#E8B43A') =>
    inkedShape('M-20 40H20L28 110L76 140V154H-76V140L-28 110Z', darkenColour(c, 0.1)) +
    inkedEllipse(0, 44, 30, 13, c) +
    inkedShape('M-92 -140H92C98 -40 66 30 0 36C-66 30 -98 -40 -92 -140Z', c) +
    flatShape('M-70 -110C-74 -50 -54 0 -26 18C-44 -20 -50 -66 -48 -112Z', lightenColour(c, 0.6)) +
    markNamedPart('wine', inkedEllipse(0, -140, 92, 20, '#7A1428')) +
    inkLine('M-92 -140C-80 -112 80 -112 92 -140', lightenColour(c, 0.4), 8) +
    [-52, 0, 52].map((x, i) => jewel(x, -58 + (i % 2 ? 6 : 0), 0.72, ['#E0405A', '#3A8AF0', '#4AC08A'][i]!)).join(''),
  // The dark inner back goes first so that it shows between the points of the front piece. Pearls
  // sit just above the tips they belong to, so both lists must move together. The small beads on
  // the band rise towards the sides: y is about 102 at x 38 and 97 at x 112, matching the curved
  // band.
  crown: (c = GOLD) =>
    inkedShape('M-150 -60C-80 -90 80 -90 150 -60L140 40C60 20 -60 20 -140 40Z', darkenColour(c, 0.4)) +
    inkedShape(
      'M-150 110L-172 -86L-104 -6L-74 -134L-26 -14L0 -168L26 -14L74 -134L104 -6L172 -86L150 110C70 140 -70 140 -150 110Z',
      c,
    ) +
    flatShape('M-132 96L-146 -28L-100 24L-92 106Z', lightenColour(c, 0.55)) +
    inkedShape('M-152 82C-70 110 70 110 152 82L150 118C70 146 -70 146 -150 118Z', darkenColour(c, 0.12)) +
    [
      [0, -176, 17],
      [-76, -142, 14],
      [76, -142, 14],
      [-174, -94, 13],
      [174, -94, 13],
    ]
      .map(([x, y, r]) => inkedCircle(x!, y!, r!, '#FBF6EC'))
      .join('') +
    jewel(0, 46, 1.5, '#E0304A') +
    jewel(-76, 40, 1, '#3A8AF0') +
    jewel(76, 40, 1, '#3A8AF0') +
    [-112, -38, 38, 112].map(x => inkedCircle(x, 104 - Math.abs(x) * 0.06, 8, '#FBF6EC')).join(''),
  // The lower band is one path stroked in ink at 25 and in colour at 12, leaving an outline of
  // 6.5. Jewel size depends on list order: the first two pairs of coordinates get full size and
  // the rest 0.8, so reordering them changes the picture.
  diadem: (c = '#E4EAF6') =>
    `<path d="M-168 90C-110 150 110 150 168 90" fill="none" stroke="${INK_COLOUR}" stroke-width="25"/><path d="M-168 90C-110 150 110 150 168 90" fill="none" stroke="${c}" stroke-width="12"/>` +
    inkedShape(
      'M-172 92C-150 30 -130 20 -112 40C-104 -14 -84 -24 -62 4C-52 -70 -24 -110 0 -140C24 -110 52 -70 62 4C84 -24 104 -14 112 40C130 20 150 30 172 92C110 140 -110 140 -172 92Z',
      c,
    ) +
    transformDrawing(
      inkedShape('M0 -46L30 -8L0 52L-30 -8Z', '#BFE9FF') + flatShape('M0 -46L30 -8H-30Z', '#FFFFFFBB'),
      0,
      -40,
    ) +
    [
      [-62, 44],
      [62, 44],
      [-112, 66],
      [112, 66],
      [0, 60],
    ]
      .map(([x, y], i) => jewel(x!, y!, i < 2 ? 1 : 0.8, '#D8F4FF'))
      .join('') +
    [
      [40, -120, 0.8],
      [-96, -30, 0.5],
    ]
      .map(([x, y, s]) =>
        transformDrawing(flatShape('M0 -46Q6 -6 46 0Q6 6 0 46Q-6 6 -46 0Q-6 -6 0 -46Z', '#FFFFFF'), x!, y!, s),
      )
      .join(''),
  // The liquid is drawn inside the glass with a margin of about 10, and its surface ellipse covers
  // the curved upper edge so the level looks flat. Surface and shading derive from c. The label
  // comes after the bubbles, which would otherwise show on the paper, and the white glints come
  // last to lie on the outside of the glass.
  potion: (c = '#5AE0A0') =>
    inkedShape(
      'M-34 -150H34V-66C88 -42 122 10 122 62C122 126 68 160 0 160C-68 160 -122 126 -122 62C-122 10 -88 -42 -34 -66Z',
      '#E4F2FA',
    ) +
    flatShape('M-112 36C-60 50 60 50 112 36C122 108 66 150 0 150C-66 150 -122 108 -112 36Z', c) +
    `<ellipse cx="0" cy="38" rx="111" ry="15" fill="${lightenColour(c, 0.45)}"/>` +
    flatShape('M60 62C92 70 100 60 108 56C104 108 60 146 6 149C44 130 64 100 60 62Z', darkenColour(c, 0.22)) +
    [
      [-78, 70, 9],
      [74, 84, 10],
      [88, 62, 6],
      [-88, 96, 6],
      [-20, 14, 7],
      [16, 4, 5],
    ]
      .map(([x, y, r]) => inkedCircle(x!, y!, r!, '#FFFFFFBB', false))
      .join('') +
    markNamedPart(
      'label',
      inkedShape('M-52 52C-20 60 20 60 52 52L50 116C20 124 -20 124 -50 116Z', '#F4E6C4') +
        flatShape('M0 64L7 80L24 81L11 92L16 108L0 99L-16 108L-11 92L-24 81L-7 80Z', '#8A5A34'),
    ) +
    inkedShape('M-42 -150H42V-126H-42Z', '#D4E6F2') +
    inkedShape('M-28 -196C-10 -204 10 -204 28 -196L26 -150H-26Z', '#B07A48') +
    inkLine('M-14 -184v20M6 -188v18', '#7A4E2A', 5) +
    inkLine('M-92 30C-86 -4 -66 -28 -40 -40M-98 56v10', '#FFFFFF', 11),
  // The gold is finished before the pot body and rim, so they cover the lowest coins and the heap
  // seems to rise from inside. The three coins on the ground are added last.
  goldpot: (c = '#2E2C3A') =>
    inkedShape('M-96 -50C-80 -120 -40 -140 0 -142C40 -140 80 -120 96 -50Z', '#B87A1E') +
    createArrayOfLength(5, row => {
      const y = -124 + row * 16;
      // Rows widen downwards, from 26 on either side in row 0 to 94 in row 4, while the count
      // grows from 2 to 6.
      const half = 26 + row * 17;
      const count = 2 + row;
      // Dividing by count - 1 puts the first and last coins exactly on the row's edges: row 0 has
      // them at -26 and 26. This needs at least two coins in a row, which the count guarantees; a
      // single one would divide zero by zero.
      return createArrayOfLength(count, i =>
        coin(
          -half + (half * 2 * i) / (count - 1),
          y + ((i * 5) % 4),
          ((i * 47 + row * 31) % 40) - 20,
          ['#FFD34A', '#F2BE34', '#FFE27A'][(i + row) % 3]!,
        ),
      ).join('');
    }).join('') +
    inkLine('M-80 130L-96 152M80 130L96 152', INK_COLOUR, 19) +
    inkedShape('M-118 -52H118C160 20 140 130 60 144H-60C-140 130 -160 20 -118 -52Z', c) +
    inkedShape('M-130 -70H130V-40H-130Z', lightenColour(c, 0.16)) +
    inkLine('M-112 10C-112 60 -90 100 -60 116', lightenColour(c, 0.35), 11) +
    [
      [-170, 140],
      [166, 144],
      [194, 138],
    ]
      .map(([x, y], i) => coin(x!, y!, i * 14 - 10))
      .join(''),
  // The studs sit on the same ellipse as the frame, 120 by 168 around y -10, at 30 degree steps,
  // so resizing the frame means changing those numbers as well. Every third stud is purple, which
  // puts purple at the right, bottom, left and top.
  magicmirror: (c = '#C89A3A') =>
    inkedEllipse(0, -10, 120, 168, c) +
    repeatDrawing(12, i =>
      inkedCircle(
        Math.cos((i * Math.PI) / 6) * 120,
        -10 + Math.sin((i * Math.PI) / 6) * 168,
        15,
        i % 3 ? c : '#8A4AD0',
      ),
    ) +
    inkedEllipse(0, -10, 94, 140, '#1E3A4A') +
    flatShape('M-80 -60C-40 -130 40 -130 80 -60C60 -100 -60 -100 -80 -60Z', '#4AA8A0') +
    flatShape('M0 -96C52 -96 64 -50 58 0C52 50 30 84 0 88C-30 84 -52 50 -58 0C-64 -50 -52 -96 0 -96Z', '#8AE8D0') +
    flatShape(
      'M-42 -24Q-24 -44 -8 -22Q-26 -12 -42 -24ZM42 -24Q24 -44 8 -22Q26 -12 42 -24ZM-26 40Q0 62 26 40Q0 50 -26 40Z',
      '#12303A',
    ) +
    inkLine('M-46 -46Q-28 -60 -8 -44M46 -46Q28 -60 8 -44M-4 -14L-8 16H6', '#12303A', 6) +
    inkLine('M-60 -70L-36 -108', '#FFFFFFAA', 11),
  // Both ice cubes are drawn around their own origin so that the tilt turns them about their
  // middle. They follow the drink in painting order and stick out above its surface at y 0.
  whisky: (c = '#D8862E') =>
    inkedShape('M-84 -90H84L74 120C50 134 -50 134 -74 120Z', '#E4F2FA') +
    flatShape('M-76 0H76L69 98C46 108 -46 108 -69 98Z', c) +
    transformDrawing(inkedBox(-30, -30, 60, 60, '#F4FAFF', 8), -24, 10, 1, -14) +
    transformDrawing(inkedBox(-26, -26, 52, 52, '#E4F4FF', 8), 34, 30, 1, 18) +
    inkLine('M-60 -70L-54 40', '#FFFFFF', 10) +
    inkLine('M-66 112C-40 122 40 122 66 112', '#FFFFFFAA', 7),
  // The bottle is drawn upright and then tilted as one piece by 62 degrees, so all inner
  // coordinates refer to an upright bottle. The scroll's own -8 degrees adds to that and leaves it
  // at 54. The translucent sheen is painted over the scroll, which places the paper behind the
  // glass.
  bottlemail: (c = '#A8D8C8') =>
    transformDrawing(
      inkedShape(
        'M-46 -190H46V-96C94 -70 106 -40 106 0V140C106 160 90 168 70 168H-70C-90 168 -106 160 -106 140V0C-106 -40 -94 -70 -46 -96Z',
        c,
      ) +
        transformDrawing(
          inkedShape('M-44 -96H44V96H-44Z', '#F4E4BC') +
            inkedEllipse(0, -96, 44, 12, '#E0C890') +
            inkLine('M-44 0H44', '#C8242E', 13) +
            inkedCircle(0, 0, 15, '#C8242E'),
          0,
          36,
          0.96,
          -8,
        ) +
        flatShape('M-92 0C-92 -36 -76 -56 -50 -72V150H-76C-88 150 -92 140 -92 130Z', '#FFFFFF55') +
        inkLine('M-82 0V110', '#FFFFFF', 9) +
        inkedShape('M-34 -232C-12 -240 12 -240 34 -232L30 -176H-30Z', '#B07A48'),
      0,
      0,
      0.84,
      62,
    ),
  // The lid is painted first, moved 118 right and tilted by 9 degrees, so the open box covers most
  // of it and it appears to lean behind. The lining and its seams do not follow c.
  opencoffin: (c = '#4A2A24') =>
    transformDrawing(
      inkedShape('M-66 -190H66L112 -80L76 190H-76L-112 -80Z', darkenColour(c, 0.25)) +
        inkLine('M0 -120V60M-40 -70H40', GOLD, 13),
      118,
      -4,
      0.96,
      9,
    ) +
    inkedShape('M-84 -200H84L140 -84L96 190H-96L-140 -84Z', c) +
    inkedShape('M-68 -180H68L116 -80L80 172H-80L-116 -80Z', '#A81F34') +
    inkLine('M0 -176V168M-44 -176L-70 -80L-52 168M44 -176L70 -80L52 168M-112 -80H112M-92 50H92', '#7A1224', 6),
  // Each iron strap is a single shape across lid and body, narrowing inwards to 0.96 x at the
  // bottom, so lid and body must stay aligned. The lock plate comes after the straps and the rim.
  // lockedchest paints over this drawing and relies on its position and size.
  chest: (c = '#8A5430') =>
    inkedShape('M-170 -6C-176 -130 176 -130 170 -6Z', lightenColour(c, 0.1)) +
    inkLine('M-164 -46C-100 -74 100 -74 164 -46M-150 -78C-90 -100 90 -100 150 -78', darkenColour(c, 0.35), 6) +
    inkedShape('M-172 -6H172L162 148H-162Z', c) +
    inkLine('M-168 44H168M-164 96H164', darkenColour(c, 0.4), 6) +
    [-112, 112]
      .map(
        x =>
          inkedShape(
            `M${x - 15} -88C${x - 4} -96 ${x + 4} -96 ${x + 15} -88L${x * 0.96 + 14} 148H${x * 0.96 - 14}Z`,
            '#7A8292',
          ) + [-50, 30, 80, 128].map(y => inkedCircle(x * 0.985, y, 5, '#3A4050', false)).join(''),
      )
      .join('') +
    inkedShape('M-178 -18H178V8H-178Z', '#7A8292') +
    inkedBox(-32, -32, 64, 74, '#E0A83A', 9) +
    inkedCircle(0, 0, 10, INK_COLOUR, false) +
    flatShape('M-5 2H5L9 28H-9Z', INK_COLOUR),
  // Nine small blobs on a circle of radius 30 around the seal's centre make the uneven wax edge;
  // the step of 0.7 is close to a ninth of a turn. The red disc follows and hides their inner
  // halves. The whole letter is tilted only at the end, so coordinates inside are level.
  envelope: (c = '#F4E6C8') =>
    transformDrawing(
      inkedShape('M-170 -110H170V110H-170Z', c) +
        inkedShape('M-170 -110L0 30L170 -110Z', lightenColour(c, 0.3)) +
        inkLine('M-166 106L-40 -4M166 106L40 -4', darkenColour(c, 0.25), 6) +
        createArrayOfLength(9, i =>
          inkedCircle(Math.cos(i * 0.7) * 30, 22 + Math.sin(i * 0.7) * 30, 11, '#B8182E', false),
        ).join('') +
        inkedCircle(0, 22, 34, '#C8202E') +
        `<circle cx="0" cy="22" r="22" fill="none" stroke="#8A1020" stroke-width="5"/>` +
        flatShape('M0 6L5 18L18 18L8 26L12 38L0 31L-12 38L-8 26L-18 18L-5 18Z', '#8A1020'),
      0,
      0,
      1,
      -6,
    ),
  // The flame is a named part of its own, separate from the wax, and is painted after the wick so
  // that it covers the wick's upper end.
  candlestub: (c = '#F8ECD0') =>
    inkedEllipse(0, 130, 150, 26, '#B8863E') +
    inkedShape(
      'M-116 120C-110 92 -70 96 -60 70C-56 40 -60 20 -44 8C-20 -6 30 -4 48 10C60 24 52 60 66 82C80 96 112 96 118 122C70 142 -70 142 -116 120Z',
      c,
    ) +
    inkedEllipse(2, 12, 42, 11, lightenColour(c, 0.5)) +
    inkLine('M2 10V-22', INK_COLOUR, 8) +
    markNamedPart(
      'flame',
      inkedShape('M2 -130C42 -76 46 -46 24 -20C10 -8 -8 -8 -20 -20C-42 -46 -26 -80 2 -130Z', '#FFC04A') +
        flatShape('M4 -82C24 -50 20 -30 4 -22C-14 -28 -16 -52 4 -82Z', '#FFF6D8'),
    ) +
    inkLine('M-36 30C-34 60 -44 80 -56 96M44 40C46 70 60 90 76 100', '#FFFFFF', 8),
  // The written return type keeps the type of hoard from depending on itself, since the returned
  // expression starts with a call into the same table. The chains cross at about y 40, and the
  // padlock is painted last to cover that crossing.
  lockedchest: (c = '#8A5430'): string =>
    hoard.chest(c) +
    [
      [-160, -70, 130, 130],
      [160, -70, -130, 130],
    ]
      .map(([ax, ay, bx, by]) =>
        createArrayOfLength(13, i => {
          // Dividing by 12 for 13 links puts one link on each end point. Link 6 of the first chain
          // is halfway, at -15,30. Neighbours are about 29 apart and a link is 34 long, so they
          // overlap; a longer chain needs more links to stay closed.
          const [x, y] = [ax! + ((bx! - ax!) * i) / 12, ay! + ((by! - ay!) * i) / 12];
          // Turns the links along their chain: about 35 degrees for the first and 145 for the
          // second.
          const turn = (Math.atan2(by! - ay!, bx! - ax!) * 180) / Math.PI;
          // Alternating heights of 10 and 5 suggest links seen in turn from the front and from the
          // side. Each link draws its ink and then its grey, so it overlaps the one before it with
          // a full outline.
          return `<g transform="translate(${x} ${y}) rotate(${turn})"><ellipse rx="17" ry="${i % 2 ? 5 : 10}" fill="none" stroke="${INK_COLOUR}" stroke-width="13"/><ellipse rx="17" ry="${i % 2 ? 5 : 10}" fill="none" stroke="#B8C0CE" stroke-width="6"/></g>`;
        }).join(''),
      )
      .join('') +
    `<path d="M-30 22V-4C-30 -50 30 -50 30 -4V22" fill="none" stroke="${INK_COLOUR}" stroke-width="26"/><path d="M-30 22V-4C-30 -50 30 -50 30 -4V22" fill="none" stroke="#C8CCDA" stroke-width="14"/>` +
    inkedBox(-54, 16, 108, 86, '#5A6274', 12) +
    inkedCircle(0, 50, 12, INK_COLOUR, false) +
    flatShape('M-6 52H6L10 82H-10Z', INK_COLOUR),
};
