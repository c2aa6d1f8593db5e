/*
 * Draws big structures, from a space station to a ship, as strings of vector shapes layered back
 * to front. Each function takes an optional main colour; other parts keep fixed colours of their
 * own. Small local helpers repeat a piece at several places, and several scenes compute a curve
 * once so that separate pieces line up along it. A change to such a curve has to reach every piece
 * that copies its numbers.
 */
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkLine,
  joined,
  lightenColour,
  ovalPath,
  repeatDrawing,
} from './drawingKit';

/**
 * y is the foot. The top is a half circle of radius wide / 2, so high must be at least that much
 * or the sides would run downwards. With width 42 and height 64 the sides rise 43 and the arc adds
 * 21. The centre bar reaches exactly to the top.
 */
const arched = (x: number, y: number, wide = 20, high = 40, tone = '#FFE49A') =>
  inkedShape(
    `M${x - wide / 2} ${y}v${-high + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0v${high - wide / 2}Z`,
    tone,
  ) + inkLine(`M${x} ${y}v${-high}`, '#0A0613', 3);
/**
 * low is the y of the eaves and high is measured up from it, so the tip lies at low - high.
 */
const gable = (x: number, low: number, wide: number, high: number, tone: string) =>
  inkedShape(`M${x - wide / 2} ${low}L${x} ${low - high}L${x + wide / 2} ${low}Z`, tone);

export const largeBuildings = {
  orbitalstation: (c = '#D4DAE8') => {
    // Returns a bare outline without fill, so what lies inside the ring stays visible. Its height
    // is 0.42 of its width: r = 212 gives about 89, the figure the lights repeat by hand.
    const ring = (r: number, tone: string, wide: number) =>
      `<ellipse cx="0" cy="0" rx="${r}" ry="${r * 0.42}" fill="none" stroke="${tone}" stroke-width="${wide}"/>`;
    // Panels sit 14 units above and below y, leaving a slot for the boom that crosses the station.
    // The mast is drawn last, over the panels.
    const wing = (x: number, y: number) =>
      inkedBox(x - 54, y - 92, 108, 78, '#2E4A8A', 4) +
      inkedBox(x - 54, y + 14, 108, 78, '#2E4A8A', 4) +
      inkLine(
        `M${x - 18} ${y - 90}v74M${x + 18} ${y - 90}v74M${x - 52} ${y - 53}h104M${x - 18} ${y + 16}v74M${x + 18} ${y + 16}v74M${x - 52} ${y + 53}h104`,
        '#8AB0F0',
        4,
      ) +
      inkLine(`M${x} ${y - 100}v200`, darkenColour(c, 0.2), 9);
    // Six spokes share a full turn, 6.283 radians, and the extra 0.3 keeps them off the horizontal
    // boom. Their ends at 210 by 88 fall inside the ring's thick stroke, which hides them.
    const spokes = repeatDrawing(6, i => {
      const a = (i / 6) * 6.283 + 0.3;
      return inkLine(`M0 0L${Math.cos(a) * 210} ${Math.sin(a) * 88}`, darkenColour(c, 0.14), 17);
    });
    const lights = repeatDrawing(26, i => {
      const a = (i / 26) * 6.283;
      // Lights towards the back of the ring are left out. The limit of -0.3 rather than 0 carries
      // the row a little past the sides, so 16 of the 26 remain. Every fourth index is blue.
      return Math.sin(a) > -0.3
        ? inkedCircle(Math.cos(a) * 212, Math.sin(a) * 89 + 3, 5, i % 4 ? '#FFE9A0' : '#7AF0FF', false)
        : '';
    });
    // Two strokes of 56 and 44 on the same ellipse leave a 6 unit ink edge inside and out. The
    // hull comes after spokes and ring and covers the point where the spokes meet.
    return (
      inkLine('M-330 0H330', darkenColour(c, 0.2), 13) +
      wing(-330, 0) +
      wing(330, 0) +
      inkedShape('M-36 -190L-24 -60H24L36 -190Z', lightenColour(c, 0.2)) +
      inkLine('M0 -190V-246M-26 -216L0 -226L26 -216', c, 7) +
      spokes +
      ring(212, INK_COLOUR, 56) +
      ring(212, c, 44) +
      ring(206, darkenColour(c, 0.22), 8) +
      lights +
      inkedShape('M-62 -34C-62 -80 62 -80 62 -34V44C62 80 -62 80 -62 44Z', lightenColour(c, 0.3)) +
      flatShape('M-50 -16H50V2H-50Z', '#7AF0FF') +
      repeatDrawing(5, i => inkedCircle(-40 + i * 20, 26, 6, '#FFE9A0', false)) +
      inkedShape('M-30 66H30L22 160H-22Z', darkenColour(c, 0.1)) +
      inkedShape('M-46 150H46V182H-46Z', c) +
      inkedCircle(0, 196, 9, '#FF6A5A', false)
    );
  },
  treehouse: (c = '#A8703E') => {
    const bark = '#6A4A34';
    const leaves = (parts: string[], tone: string) => joined(parts, tone);
    // Here x and y are the top left corner, unlike the arched windows, which are placed by the
    // middle of their foot.
    const lit = (x: number, y: number, wide: number, high: number) =>
      inkedBox(x, y, wide, high, '#FFE49A', 4) +
      inkLine(`M${x + wide / 2} ${y}v${high}M${x} ${y + high / 2}h${wide}`, darkenColour(c, 0.4), 5);
    const plank = (y: number) => inkLine(`M-116 ${y}H98`, darkenColour(c, 0.22), 4);
    // The dark crown is painted before the trunk and the light leaf clusters at the very end, so
    // the house sits between them. Railing posts 5 and 6, at x = 42 and 84, are skipped, and the
    // top rail breaks from 30 to 126 to match; moving the opening means changing both. Rungs shift
    // by 3 on alternate rows to follow the swaying ropes.
    return (
      leaves(
        [
          ovalPath(-190, -150, 130, 96),
          ovalPath(-50, -250, 170, 110),
          ovalPath(130, -220, 160, 106),
          ovalPath(230, -120, 110, 84),
        ],
        '#3E7E40',
      ) +
      inkedShape(
        'M-78 156C-44 120 -44 60 -50 20C-90 -20 -150 -40 -214 -104L-196 -124C-130 -74 -70 -60 -30 -30L-20 -170H22L30 -40C80 -60 150 -90 206 -140L226 -120C170 -50 90 -20 52 24C46 70 54 122 92 156C40 146 20 152 0 156C-20 150 -40 150 -78 156Z',
        bark,
      ) +
      inkLine('M-20 140C-10 80 -16 30 -10 -10M24 140C16 90 22 50 18 0', darkenColour(bark, 0.35), 6) +
      inkedShape('M-150 -6L-40 34M150 -6L40 34', bark) +
      inkLine('M-140 10L-44 76M140 10L44 76', INK_COLOUR, 22) +
      inkLine('M-140 10L-44 76M140 10L44 76', darkenColour(c, 0.2), 11) +
      inkedShape('M-116 -2V-116H98V-2Z', c) +
      [-94, -72, -50, -28].map(plank).join('') +
      inkedShape(
        'M-150 -104C-110 -130 -70 -190 -10 -216C50 -190 90 -130 134 -104C90 -100 -100 -100 -150 -104Z',
        '#A8503A',
      ) +
      inkLine('M-104 -130H88M-66 -164H46', darkenColour('#A8503A', 0.35), 5) +
      lit(-92, -88, 52, 48) +
      inkedShape('M8 -2V-66A26 26 0 0 1 60 -66V-2Z', darkenColour(c, 0.45)) +
      inkedCircle(50, -36, 5, '#E8BC4A', false) +
      inkedShape('M-176 -2H176V20H-176Z', darkenColour(c, 0.12)) +
      repeatDrawing(9, i => (i > 4 && i < 7 ? '' : inkLine(`M${-168 + i * 42} -4v-40`, darkenColour(c, 0.3), 9))) +
      inkLine('M-172 -44H30M126 -44H172', darkenColour(c, 0.3), 9) +
      inkLine('M112 16C106 60 118 110 110 158M156 16C150 60 162 110 154 158', '#E0C48A', 7) +
      repeatDrawing(6, i => inkLine(`M${110 + (i % 2) * 3} ${38 + i * 22}h46`, darkenColour(c, 0.1), 10)) +
      leaves([ovalPath(-206, -96, 60, 40), ovalPath(-150, -150, 60, 42)], '#57A04E') +
      leaves([ovalPath(176, -150, 70, 46), ovalPath(226, -98, 50, 36)], '#57A04E') +
      leaves([ovalPath(-30, -262, 90, 42), ovalPath(70, -250, 80, 40)], '#57A04E')
    );
  },
  ropebridge: (c = '#A8703E') => {
    // part runs from 0 to 1 along the bridge. The product peaks at one quarter, so the height goes
    // from -60 at the ends to 30 in the middle, a sag of 90.
    const low = (part: number) => -60 + 4 * part * (1 - part) * 90;
    // Adding 0.5 samples the curve at the middle of each plank: i = 7 gives exactly half, the
    // lowest point.
    const planks = repeatDrawing(15, i =>
      inkedBox(-214 + i * 28, low((i + 0.5) / 15) - 8, 24, 18, i % 2 ? c : darkenColour(c, 0.14), 3),
    );
    // Eight ropes have seven gaps, hence i / 7, which puts the first and last at the very ends of
    // the curve.
    const ropes = repeatDrawing(8, i => inkLine(`M${-210 + i * 60} ${low(i / 7) - 74}V${low(i / 7)}`, '#C8A060', 6));
    // side is -1 or 1 and multiplies every x, which mirrors the cliff.
    const rock = (side: number) =>
      inkedShape(`M${side * 210} -70L${side * 330} -84V150H${side * 250}L${side * 236} 40Z`, '#8A8694') +
      flatShape(`M${side * 214} -66L${side * 330} -80V-58L${side * 218} -46Z`, '#7AB05A');
    // This curve only approximates the rope tops. It misses them by at most 8 units, which the 18
    // wide ink stroke hides; a different sag in low needs a new control point here.
    const rail = 'M-212 -136Q0 64 212 -136';
    return rock(-1) + rock(1) + ropes + planks + inkLine(rail, INK_COLOUR, 18) + inkLine(rail, '#C8A060', 9);
  },
  archbridge: (c = '#A8703E') => {
    // Gives only the tail of a path. The caller must already stand at (-250, 118 - up), as the
    // deck does with 118 and the rail with 46, which is 118 - 72.
    const way = (up: number) => `C-120 ${10 - up} 120 ${10 - up} 250 ${118 - up}`;
    const posts = repeatDrawing(7, i => {
      const part = i / 6;
      // This matches the height of the deck curve: 118 at both ends and 37 in the middle, where
      // part is 0.5. Changing the control heights in way means changing the 81.
      const y = 118 - 4 * part * (1 - part) * 81;
      return (
        inkLine(`M${-250 + part * 500} ${y}v-74`, INK_COLOUR, 19) +
        inkLine(`M${-250 + part * 500} ${y}v-74`, darkenColour(c, 0.12), 10)
      );
    });
    const rail = `M-250 46${way(72)}`;
    // Posts are 74 tall and the rail runs 72 above the deck, so it has to follow them to cover
    // their tops.
    return (
      flatShape('M-300 150C-300 122 -130 112 0 112C130 112 300 122 300 150C300 176 -300 176 -300 150Z', '#6AA8D0') +
      inkLine('M-150 146C-60 138 60 138 160 148', '#D8F0FF', 6) +
      inkedShape(`M-250 118${way(0)}L250 156C130 62 -130 62 -250 156Z`, c) +
      inkLine(`M-236 138C-120 42 120 42 236 138`, darkenColour(c, 0.3), 5) +
      posts +
      inkLine(rail, INK_COLOUR, 24) +
      inkLine(rail, c, 13)
    );
  },
  mansion: (c = '#8A8094') => {
    const roof = '#3E3A56';
    // The roof base at -64 overlaps the wall top by 6, and its height of 104 puts the tip at -168,
    // where the finial begins. Windows repeat every 66 units.
    const turret = (x: number) =>
      inkedShape(`M${x - 34} 150V-70H${x + 34}V150Z`, lightenColour(c, 0.14)) +
      gable(x, -64, 88, 104, roof) +
      inkLine(`M${x} -168V-192`, '#0A0613', 6) +
      inkedCircle(x, -194, 6, '#D9A24A') +
      arched(x, -16, 22, 42) +
      arched(x, 50, 22, 42) +
      arched(x, 116, 22, 42);
    // Chimneys come first because the main roof hides their feet, and the turrets last because
    // they stand in front of the hall's ends.
    return (
      inkedBox(-86, -150, 26, 70, '#6A4A4A') +
      inkedBox(62, -150, 26, 70, '#6A4A4A') +
      inkedShape('M-176 150V-20H176V150Z', c) +
      inkedShape('M-176 -14L-132 -100H132L176 -14Z', roof) +
      inkLine('M-150 -40H150M-140 -66H140', darkenColour(roof, 0.4), 4) +
      inkedShape('M-58 150V-50L0 -132L58 -50V150Z', lightenColour(c, 0.1)) +
      inkLine('M-70 -40L0 -138L70 -40', roof, 15) +
      inkedCircle(0, -64, 17, '#FFE49A') +
      [-112, -78, 78, 112].map(x => arched(x, 40, 20, 38) + arched(x, 112, 20, 42)).join('') +
      [-28, 0, 28].map(x => arched(x, 24, 18, 44)).join('') +
      inkedShape('M-40 150V74H40V150Z', darkenColour(c, 0.35)) +
      arched(0, 150, 42, 64, '#4A2A24') +
      inkLine('M-52 72H52', lightenColour(c, 0.4), 11) +
      inkedShape('M-56 150H56L70 168H-70Z', '#A8A2B0') +
      turret(-166) +
      turret(166)
    );
  },
  // The sail covers most of the mast and the hull covers its foot. The stripes start lower and
  // grow longer with distance from the middle, following the sail's curved top edge: -177 at the
  // centre line, -170 at x = 84.
  longship: (c = '#8A5430') =>
    inkLine('M0 40V-190', '#0A0613', 17) +
    inkLine('M0 40V-190', '#7A4E2E', 7) +
    inkedShape(
      'M-110 -170C-40 -190 40 -190 110 -170C130 -110 130 -60 116 -6C40 -24 -40 -24 -116 -6C-130 -60 -130 -110 -110 -170Z',
      '#F4E8D0',
    ) +
    [-84, -28, 28, 84]
      .map(x => flatShape(`M${x - 14} ${-177 + Math.abs(x) / 12}h28l4 ${156 + Math.abs(x) / 20}h-36Z`, '#C8342E'))
      .join('') +
    inkLine('M-124 -170H124', '#5A3424', 11) +
    inkedShape(
      'M-196 30C-226 -10 -232 -64 -206 -96C-190 -112 -166 -104 -168 -84C-176 -90 -188 -86 -188 -70C-190 -40 -178 -4 -150 26C-60 50 60 50 150 26C180 -6 196 -60 190 -110L232 -96L262 -112L244 -134L206 -154L186 -140L166 -150C160 -110 160 -60 146 -20L196 30C180 90 130 124 60 126H-60C-130 124 -180 90 -196 30Z',
      c,
    ) +
    inkedCircle(206, -128, 6, '#FFE49A') +
    inkLine('M-176 62C-80 88 80 88 176 62M-150 92C-70 110 70 110 150 92', darkenColour(c, 0.4), 5) +
    repeatDrawing(7, i => {
      // Shields run from -132 to 132, and the squared term lifts the outer ones by about 5 to suit
      // the curved hull. The three colours repeat, so the first, fourth and last are red.
      const x = -132 + i * 44;
      const y = 40 - (x / 60) ** 2;
      return inkedCircle(x, y, 22, ['#C8342E', '#E8C25A', '#3A5A8A'][i % 3]!) + inkedCircle(x, y, 6, '#C8CCDA');
    }),
};
