/*
 * Draws single objects as SVG markup, one function per object in a shared table. Each function
 * joins the strings of its parts, and the order of the sum is the layering: a part added later
 * paints over the earlier ones, so many joins are hidden just by drawing the covering part
 * afterwards. The argument recolours the main parts, and lighter or darker shades are derived from
 * it, while accents keep fixed colours. Objects that lean are mostly built upright and turned as a
 * whole. Nothing is remembered between calls.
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

const WOOD = '#A8703E';
const STEEL = '#AEB8C8';
const GOLD = '#E8B43A';
/**
 * The same ellipse is stroked twice, first in ink 12 units wider and then in colour, so 6 units of
 * ink show on each side of the band. With no fill the middle stays open and earlier parts show
 * through it. The turn is about the ellipse's own centre.
 */
const ringed = (x: number, y: number, rx: number, ry: number, colour: string, wide: number, turn = 0) =>
  `<g transform="rotate(${turn} ${x} ${y})"><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="${INK_COLOUR}" stroke-width="${wide + 12}"/><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="${colour}" stroke-width="${wide}"/></g>`;

export const curiosityDrawings = {
  // The links follow half a sine wave: link 0 sits at y 90, link 3 at the top at -60, and link 6
  // is back at 90. Links alternate between round and flat, and their 68 unit width against a
  // spacing of 50 makes them overlap. The list of turns has one entry per link, so a longer chain
  // needs more entries; a missing one falls back to turn 0.
  chain: (c = STEEL) =>
    repeatDrawing(7, i =>
      ringed(
        -150 + i * 50,
        90 - Math.sin((i / 6) * Math.PI) * 150,
        34,
        i % 2 ? 12 : 22,
        c,
        13,
        [-62, -50, -24, 0, 24, 50, 62][i],
      ),
    ),
  // The lock boxes are centred on the cuffs, for example from -128 to -56 around -92. In the short
  // chain the test on x is true for both outer links, so only the middle one, at 0, gets the
  // taller radius of 14.
  handcuffs: (c = STEEL) =>
    ringed(-92, 30, 74, 80, c, 20) +
    ringed(92, 30, 74, 80, c, 20) +
    inkedBox(-128, -76, 72, 40, lightenColour(c, 0.2)) +
    inkedBox(56, -76, 72, 40, lightenColour(c, 0.2)) +
    [-34, 0, 34].map(x => ringed(x, -56, 18, x ? 10 : 14, c, 9)).join(''),
  // Each gem's height is solved from the ellipse equation so that it lies on the lower half of the
  // band: x 60 gives 20 + 84 * 0.90, about 96. The 138 and 84 must match the radii passed to
  // ringed, and an x beyond 138 would give NaN.
  bracelet: (c = GOLD) =>
    ringed(0, 20, 138, 84, c, 26) +
    [-110, -60, 0, 60, 110]
      .map((x, i) =>
        inkedCircle(x, 20 + 84 * Math.sqrt(1 - (x / 138) ** 2), 19, ['#E0405A', '#4AB8E0', '#5AC870'][i % 3]!),
      )
      .join(''),
  // The ten beads sit 112 from the centre and reach out to 136. The gold disc of radius 108 is
  // drawn over them, so only their outer parts remain as a scalloped rim.
  brooch: (c = GOLD) =>
    repeatDrawing(10, i => transformDrawing(inkedCircle(0, -112, 24, c), 0, 0, 1, i * 36)) +
    inkedEllipse(0, 0, 108, 108, c) +
    inkedEllipse(0, 0, 74, 84, '#3A6AC8') +
    flatShape('M-40 -30C-30 -60 10 -66 30 -58C0 -50 -30 -30 -36 0Z', '#FFFFFFAA'),
  // All points are offsets from x, so the two earrings are copies and not mirror images: both
  // hooks bend the same way.
  earring: (c = GOLD) =>
    [-70, 70]
      .map(
        x =>
          inkedTube(`M${x} -110C${x + 30} -170 ${x - 30} -170 ${x - 20} -120`, c, 7) +
          inkedCircle(x, -84, 20, c) +
          inkedShape(`M${x} -60L${x + 36} 40L${x} 110L${x - 36} 40Z`, '#3AB8A8') +
          flatShape(`M${x} -50L${x + 22} 36H${x - 22}Z`, '#FFFFFF77'),
      )
      .join(''),
  // The blade fills the gap between the posts, and its lower edge slopes from -96 on the left to
  // -60 on the right. The white line runs 2 units above that edge, so the two have to be moved
  // together. The rope spans from the underside of the beam at -184 to the top of the blade at
  // -140.
  guillotine: (c = WOOD) =>
    inkedShape('M-130 150V-200H-96V150ZM96 150V-200H130V150Z', c) +
    inkedShape('M-150 -216H150V-184H-150Z', darkenColour(c, 0.15)) +
    inkedShape('M-94 -140H94V-60L-94 -96Z', STEEL) +
    inkLine('M-90 -98L90 -62', '#FFFFFF', 7) +
    inkedShape('M-94 60H94V120H-94Z', c) +
    inkedCircle(0, 88, 26, '#2A1A18') +
    inkLine('M0 -184V-140', '#D8C8A0', 8) +
    inkedShape('M-180 146H180V164H-180Z', darkenColour(c, 0.25)),
  // The loop is centred at -14 with a radius of 46, so its top is at -60, exactly where the
  // straight rope ends.
  gallows: (c = '#7A5236') =>
    inkedTube('M-110 150V-190H110M-110 -90L-20 -184', c, 22) +
    inkLine('M90 -180V-60', '#D8C08A', 12) +
    ringed(90, -14, 30, 46, '#D8C08A', 9) +
    inkedShape('M-170 140H40V164H-170Z', darkenColour(c, 0.2)),
  // The three bands at the foot lose 9 units at each end per step, with half widths of 80, 71 and
  // 62, to follow the narrowing case.
  sarcophagus: (c = GOLD) =>
    inkedShape(
      'M0 -196C70 -196 100 -150 104 -90C130 -60 130 60 100 110L70 166H-70L-100 110C-130 60 -130 -60 -104 -90C-100 -150 -70 -196 0 -196Z',
      c,
    ) +
    inkedShape('M0 -176C52 -176 76 -140 78 -96L92 -30H-92L-78 -96C-76 -140 -52 -176 0 -176Z', '#2A56A8') +
    inkLine('M-84 -60H-60M60 -60H84M-78 -90H-56M56 -90H78M-88 -36H-64M64 -36H88', c, 10) +
    inkedEllipse(0, -104, 44, 52, '#E8C27A') +
    flatShape('M-28 -114Q-14 -126 -2 -112Q-14 -104 -28 -114ZM28 -114Q14 -126 2 -112Q14 -104 28 -114Z', INK_COLOUR) +
    inkLine('M-12 -78H12M0 -56V-30', INK_COLOUR, 7) +
    inkedShape('M-80 -10L20 40L10 60L-90 14ZM80 -10L-20 40L-10 60L90 14Z', lightenColour(c, 0.3)) +
    repeatDrawing(3, i => inkLine(`M${-80 + i * 9} ${84 + i * 24}H${80 - i * 9}`, i % 2 ? '#C8402E' : '#2A56A8', 11)),
  // The right face is shaded with translucent black instead of a derived colour, so it darkens
  // whatever base colour is passed in.
  obelisk: (c = '#D8C49A') =>
    inkedShape('M-44 150L-30 -150L0 -200L30 -150L44 150Z', c) +
    flatShape('M6 -190L30 -150L44 150H10Z', '#00000022') +
    inkLine(
      'M-14 -120h14M-16 -90l16 10M-16 -50v16h12M-18 0c10 -12 20 0 10 10M-20 50h20M-20 90l10 -14l10 14',
      darkenColour(c, 0.45),
      7,
    ) +
    inkedShape('M-84 146H84V170H-84Z', darkenColour(c, 0.12)),
  // Each candle stands on the slab's top edge at -36 and ends at -104, where its flame begins. The
  // flames are wrapped under the same part name as those of candelabra, so a change of that name
  // has to be made in both.
  altar: (c = '#A8A0A8') =>
    inkedShape('M-150 0H150V136H-150Z', c) +
    inkedShape('M-180 -36H180V4H-180Z', lightenColour(c, 0.2)) +
    inkedShape('M-190 130H190V156H-190Z', darkenColour(c, 0.12)) +
    inkedShape('M-50 -36H50V70L0 100L-50 70Z', '#A81F34') +
    flatShape('M-8 -20H8V10H28V24H8V64H-8V24H-28V10H-8Z', GOLD) +
    [-130, 130]
      .map(
        x =>
          inkedBox(x - 15, -104, 30, 68, '#F8ECD0') +
          markNamedPart(
            'flame',
            inkedShape(
              `M${x} -160C${x + 24} -130 ${x + 14} -106 ${x} -104C${x - 14} -106 ${x - 24} -130 ${x} -160Z`,
              '#FFC04A',
            ),
          ),
      )
      .join(''),
  // The handles come first so that the body covers the ends that run into it.
  urn: (c = '#C8743A') =>
    inkedTube('M-70 -90C-150 -90 -140 10 -96 10M70 -90C150 -90 140 10 96 10', c, 14) +
    inkedShape(
      'M-50 -130H50C40 -90 60 -70 90 -40C140 30 70 120 40 140H-40C-70 120 -140 30 -90 -40C-60 -70 -40 -90 -50 -130Z',
      c,
    ) +
    inkedShape('M-66 -150H66V-126H-66ZM-56 138H56V158H-56Z', darkenColour(c, 0.15)) +
    inkLine('M-102 -10L-84 -30L-62 -10L-40 -30L-18 -10L4 -30L26 -10L48 -30L70 -10L92 -30', '#2A1C18', 9) +
    inkLine('M-106 20H106M-86 76H86', '#2A1C18', 8),
  // The open lid and its lining are drawn before the box, which hides their lower edge. The gold
  // plate follows the box because it straddles the box's top edge, and the pin is in place before
  // the skirt that covers its upper end.
  musicbox: (c = '#8A4A5A') =>
    inkedShape('M-130 10L-150 -110H150L130 10Z', darkenColour(c, 0.3)) +
    flatShape('M-112 0L-130 -96H130L112 0Z', '#F4D8DC') +
    inkedShape('M-150 10H150V120H-150Z', c) +
    inkLine('M-140 66H140', GOLD, 8) +
    inkedTube('M150 60H184V92', GOLD, 9) +
    inkedEllipse(0, 10, 90, 16, GOLD) +
    inkLine('M0 6V-40', INK_COLOUR, 9) +
    inkedShape('M-44 -44C-30 -70 30 -70 44 -44C20 -34 -20 -34 -44 -44Z', '#FBE4EC') +
    inkLine('M0 -66V-104M0 -96L-34 -132M0 -96L34 -132', '#F2C8A8', 10) +
    inkedCircle(0, -124, 15, '#F2C8A8') +
    inkedCircle(0, -142, 9, '#4A2A20'),
  // Shaft, blade and grip are drawn along a vertical axis and tilted together by 28 degrees, so
  // the coordinates can be edited as if the oar stood upright.
  oar: (c = WOOD) =>
    transformDrawing(
      inkedTube('M0 -180V70', c, 15) +
        inkedShape('M-34 60C-40 110 -34 170 0 176C34 170 40 110 34 60Z', c) +
        inkLine('M-18 -190H18', darkenColour(c), 16),
      0,
      0,
      1,
      28,
    ),
  saddle: (c = '#8A4E2A') =>
    inkedShape(
      'M-130 -40C-150 -110 -100 -130 -84 -84C-40 -30 50 -40 90 -90C104 -140 150 -120 140 -60C170 0 130 60 60 64V130H10V66C-70 64 -130 30 -130 -40Z',
      c,
    ) +
    inkLine('M-90 -30C-30 20 60 10 110 -40', lightenColour(c, 0.3), 9) +
    ringed(34, 140, 30, 24, STEEL, 10),
  // The twelve ticks are one line near the top of the dial, turned in steps of 30 degrees. They
  // run from 38 to 50 units out, inside the dial's radius of 56, and are moved to -20, 0, which
  // has to stay the centre of both dial circles.
  safe: (c = '#5A6478') =>
    inkedBox(-140, -140, 280, 280, c, 12) +
    inkedBox(-116, -116, 232, 232, lightenColour(c, 0.12), 8) +
    inkedCircle(-20, 0, 56, STEEL) +
    repeatDrawing(12, i => transformDrawing(inkLine('M0 -50V-38', INK_COLOUR, 5), -20, 0, 1, i * 30)) +
    inkedCircle(-20, 0, 16, c) +
    inkLine('M70 -50V50M46 -26H94M46 26H94', STEEL, 14) +
    inkedBox(-120, 140, 50, 18, darkenColour(c, 0.3)) +
    inkedBox(70, 140, 50, 18, darkenColour(c, 0.3)),
  // Each row holds a bubble's centre and radius. The highlight is scaled from the radius: the
  // bubble at 40, -70 with radius 40 gets a spot of radius 8 at 28, -82.
  soap: (c = '#F4A8C4') =>
    inkedBox(-130, -30, 260, 130, c, 52) +
    inkLine('M-70 40C-30 20 30 20 70 40', lightenColour(c, 0.6), 12) +
    [
      [-100, -70, 34],
      [-40, -110, 24],
      [40, -70, 40],
      [110, -100, 26],
    ]
      .map(
        ([x, y, r]) =>
          inkedCircle(x!, y!, r!, '#E4F6FFCC') + inkedCircle(x! - r! * 0.3, y! - r! * 0.3, r! * 0.2, '#FFFFFF', false),
      )
      .join(''),
  // The rays start 52 units from the sun's centre, just outside its radius of 44, and turn around
  // 0, -30 with it. The stars use relative steps after their first point, so changing x moves a
  // whole star.
  tarotcard: (c = '#2A2A6A') =>
    transformDrawing(
      inkedBox(-90, -160, 180, 310, '#F4E6C4', 14) +
        inkedBox(-74, -144, 148, 278, c, 8) +
        inkedCircle(0, -30, 44, GOLD) +
        repeatDrawing(12, i => transformDrawing(flatShape('M-7 -52L0 -80L7 -52Z', GOLD), 0, -30, 1, i * 30)) +
        flatShape('M-30 80C-10 40 40 50 40 90C20 80 -6 84 -30 80Z', '#E4ECFF') +
        [-50, 50]
          .map(x => flatShape(`M${x} 60l5 12l12 2l-9 8l2 12l-10 -6l-10 6l2 -12l-9 -8l12 -2Z`, '#FFF6DC'))
          .join(''),
      0,
      0,
      1,
      -7,
    ),
  // The notches are part of the outline and not shapes laid on top, so the background shows
  // through them. Each curve bites 22.5 units in, from 170 to 147.5 at its deepest.
  ticket: (c = GOLD) =>
    transformDrawing(
      inkedShape('M-170 -80H170V-20C140 -20 140 20 170 20V80H-170V20C-140 20 -140 -20 -170 -20Z', c) +
        inkLine('M-96 -70V70', darkenColour(c, 0.4), 6) +
        flatShape('M20 -44L34 -12L68 -10L42 12L50 46L20 28L-10 46L-2 12L-28 -10L6 -12Z', lightenColour(c, 0.6)),
      0,
      0,
      1,
      -10,
    ),
  tooth: (c = '#FFFDF4') =>
    inkedShape(
      'M-90 -100C-60 -140 -20 -110 0 -110C20 -110 60 -140 90 -100C120 -50 80 20 70 90C60 150 30 150 24 80C20 50 -20 50 -24 80C-30 150 -60 150 -70 90C-80 20 -120 -50 -90 -100Z',
      c,
    ) + inkLine('M-66 -70C-72 -40 -64 -16 -56 0', '#C8D8E8', 12),
  // The white bands stop 4 units short of the towel's sides so that they do not paint over its
  // outline. The fringe starts at 136, just below the hem at 130.
  towel: (c = '#5AB0D8') =>
    inkedShape('M-120 -120H120V130H-120Z', c) +
    flatShape('M-116 -60H116V-30H-116ZM-116 60H116V90H-116Z', '#FFFFFF') +
    inkLine('M-110 136v16M-80 136v16M-50 136v16M-20 136v16M10 136v16M40 136v16M70 136v16M100 136v16', c, 8),
  // Limbs, body and head go to joined as one list in one colour; the limbs are built with tubePath
  // and the other two are plain path strings. The coloured pin heads are placed by hand at the
  // outer ends of the steel lines, so moving a pin means changing both.
  voodoodoll: (c = '#C8A06A') =>
    joined(
      [
        tubePath([-30, 0, 30], [-110, -30, 24]),
        tubePath([30, 0, 30], [110, -30, 24]),
        tubePath([-26, 70, 32], [-46, 140, 26]),
        tubePath([26, 70, 32], [46, 140, 26]),
        'M-54 -20H54V90H-54Z',
        'M-66 -90a66 62 0 1 1 132 0a66 62 0 1 1 -132 0Z',
      ],
      c,
    ) +
    inkLine('M-44 -110l24 24m0 -24l-24 24M20 -110l24 24m0 -24l-24 24', INK_COLOUR, 8) +
    inkLine('M-30 -58H30M-20 -66v16M0 -66v16M20 -66v16M0 -10V80M-10 6h20M-10 30h20M-10 54h20', INK_COLOUR, 6) +
    flatShape('M-10 20C-24 4 -40 20 -26 34L-10 50L6 34C20 20 4 4 -10 20Z', '#D8243E') +
    inkLine('M-10 34L70 -60M40 60L110 30', STEEL, 6) +
    inkedCircle(74, -64, 10, '#3A8AF0') +
    inkedCircle(114, 28, 10, '#F2C23A'),
  // The beak follows the wings and the head so that it lies over both. Each pupil shares the
  // centre of its white and must come after it.
  totem: (c = '#A8623A') =>
    inkedShape('M-60 150V-60H60V150Z', c) +
    inkedShape('M-70 -60C-70 -150 70 -150 70 -60Z', '#2E8A8A') +
    inkedShape('M-60 -90L-170 -140L-160 -60L-66 -50ZM60 -90L170 -140L160 -60L66 -50Z', '#D8443A') +
    inkedShape('M-14 -84H14L30 -50L0 -30L-30 -50Z', GOLD) +
    [-34, 34].map(x => inkedCircle(x, -96, 14, '#FFFFFF') + inkedCircle(x, -96, 6, INK_COLOUR, false)).join('') +
    [-28, 28].map(x => inkedCircle(x, 0, 18, '#F4ECD8') + inkedCircle(x, 0, 8, INK_COLOUR, false)).join('') +
    inkedBox(-40, 30, 80, 30, '#D8443A') +
    inkLine('M-20 32V58M0 32V58M20 32V58', '#FFFFFF', 7) +
    inkLine('M-56 84H56M-56 112H56', '#2E8A8A', 12),
  // The handle's legs end at -40, inside the lid that starts at -50, so the lid hides their ends.
  // The latch reaches from -14 to 22 and so bridges the lid's lower edge at 0.
  toolbox: (c = '#D8402E') =>
    inkedTube('M-70 -40V-90H70V-40', '#3A3E4C', 15) +
    inkedShape('M-160 -40H160V110H-160Z', c) +
    inkedShape('M-170 -50H170V0H-170Z', darkenColour(c, 0.15)) +
    inkedBox(-24, -14, 48, 36, STEEL),
  // The grooves have no fill, otherwise they would cover the disc. The two shine wedges are the
  // same shape turned half way round, and since both start at the centre, the label is drawn after
  // them to hide their points.
  record: (c = '#1E1C28') =>
    inkedCircle(0, 0, 150, c) +
    [124, 104, 84].map(r => `<circle r="${r}" fill="none" stroke="#5A5870" stroke-width="4"/>`).join('') +
    flatShape('M0 0L60 -136A148 148 0 0 1 100 -108ZM0 0L-60 136A148 148 0 0 1 -100 108Z', '#FFFFFF22') +
    inkedCircle(0, 0, 54, '#E0503A') +
    inkedCircle(0, 0, 9, '#F4F0E8', false),
  // The aerial runs down to -90 while the case starts at -100, so the case, drawn second, hides
  // its lower end.
  walkietalkie: (c = '#3A4A3A') =>
    inkedTube('M-40 -90V-200', '#2A2E30', 14) +
    inkedBox(-76, -100, 152, 250, c, 20) +
    inkedBox(-52, -74, 104, 44, '#A8D8A0', 5) +
    repeatDrawing(5, i => inkLine(`M-44 ${0 + i * 18}H44`, INK_COLOUR, 7)) +
    inkedCircle(0, 118, 14, '#D8402E'),
  wallet: (c = '#7A4A2A') =>
    inkedShape('M-150 -80H150V100H-150Z', c) +
    inkedShape('M-140 -110L120 -124V-80H-140Z', '#7ABF7A') +
    inkedShape('M-150 -80H150V-50H-150Z', lightenColour(c, 0.15)) +
    inkedBox(90, -10, 76, 44, darkenColour(c, 0.2)) +
    inkedCircle(112, 12, 8, GOLD),
  weathervane: (c = '#2E3A4A') =>
    inkLine('M0 -70V150M-90 20H90', INK_COLOUR, 13) +
    inkedShape('M-150 -30H90V-50L150 -16L90 16V-6H-150L-120 -18Z', c) +
    inkedShape(
      'M-60 -50C-90 -90 -60 -140 -20 -110C10 -90 20 -110 30 -150C50 -150 70 -130 60 -100C50 -60 20 -50 0 -50Z',
      GOLD,
    ) +
    inkedShape('M28 -154l8 -18l8 14l10 -12l2 20Z', '#D8342E'),
  // The rocker is one curve stroked twice, 28 wide in ink and 15 wide in colour, which leaves 6.5
  // units of outline on each side. It goes first so that the body covers the upper part of its
  // ends. The curve's lowest point is 143, not the 176 of its control point.
  cradle: (c = WOOD) =>
    `<path d="M-150 110Q0 176 150 110" fill="none" stroke="${INK_COLOUR}" stroke-width="28"/><path d="M-150 110Q0 176 150 110" fill="none" stroke="${darkenColour(c, 0.1)}" stroke-width="15"/>` +
    inkedShape('M-160 -20H130L110 110H-130Z', c) +
    inkedShape('M-160 -20C-170 -140 -60 -150 -40 -20Z', darkenColour(c, 0.14)) +
    inkedShape('M-40 -26C0 -60 90 -50 128 -20V10H-40Z', '#A8D0F0') +
    inkLine('M-90 0V100M-40 0V106M10 0V106M60 0V100', darkenColour(c, 0.3), 6),
  // One day is picked out in the header's colour: row 2, column 3, whose square starts at 2, 50.
  // Squares are 26 wide on a step of 38, so the last column ends at 104, inside the page edge at
  // 130.
  calendar: (c = '#D8402E') =>
    inkedBox(-130, -110, 260, 250, '#FFFDF6', 10) +
    inkedShape('M-130 -110H130V-50H-130Z', c) +
    [-70, 70].map(x => inkLine(`M${x} -136V-90`, STEEL, 15)).join('') +
    repeatDrawing(4, row =>
      repeatDrawing(6, i =>
        flatShape(`M${-112 + i * 38} ${-30 + row * 40}h26v26h-26Z`, row === 2 && i === 3 ? c : '#D8D4CC'),
      ),
    ),
  candelabra: (c = GOLD) =>
    inkedTube('M0 120V-60M0 20C-110 30 -110 -20 -110 -50M0 20C110 30 110 -20 110 -50', c, 15) +
    inkedShape('M-80 150C-70 120 -20 116 0 116C20 116 70 120 80 150Z', c) +
    [-110, 0, 110]
      .map(x => {
        // Height of the cup's rim, from which candle and flame are measured. The middle cup is 20
        // higher, spanning -70 to -50, so it covers the end of the stem at -60; the outer cups
        // begin at -50, where the arms end.
        const y = x ? -50 : -70;
        return (
          inkedShape(`M${x - 32} ${y}H${x + 32}L${x + 20} ${y + 20}H${x - 20}Z`, c) +
          inkedBox(x - 15, y - 76, 30, 76, '#F8ECD0') +
          markNamedPart(
            'flame',
            inkedShape(
              `M${x} ${y - 136}C${x + 26} ${y - 104} ${x + 14} ${y - 80} ${x} ${y - 78}C${x - 14} ${y - 80} ${x - 26} ${y - 104} ${x} ${y - 136}Z`,
              '#FFC04A',
            ),
          )
        );
      })
      .join(''),
  // The teeth reach from 8 to 15 units out, inside the hub's radius of 19, and are turned around
  // the hub's centre. The hubs' y of -5 is the middle of the dark window, which runs from -30 to
  // 20.
  cassette: (c = '#3A3E50') =>
    inkedBox(-160, -100, 320, 200, c, 14) +
    inkedBox(-130, -74, 260, 110, '#F4ECD8', 6) +
    flatShape('M-126 -70H126V-46H-126Z', '#E0703A') +
    inkedBox(-80, -30, 160, 50, INK_COLOUR, 20) +
    [-46, 46]
      .map(
        x =>
          inkedCircle(x, -5, 19, '#FFFFFF') +
          repeatDrawing(6, i => transformDrawing(inkLine('M0 -8V-15', INK_COLOUR, 5), x, -5, 1, i * 60)),
      )
      .join('') +
    inkedShape('M-90 100L-74 58H74L90 100Z', darkenColour(c, 0.3)),
  coal: (c = '#2A2832') =>
    inkedShape('M-150 110L-170 50L-110 0L-60 -10L-20 -80L60 -90L100 -20L150 20L160 100L60 130H-80Z', c) +
    flatShape('M-20 -76L56 -84L20 -20ZM-106 6L-60 -4L-80 50ZM104 -10L148 24L90 50Z', '#5A5868') +
    inkLine('M-60 -10L20 -20L100 -20M20 -20L0 120M-80 50L-150 110', INK_COLOUR, 6),
  // Takes no colour, as the board's pattern is fixed. Twenty sectors of 18 degrees fill the
  // circle; each wedge spans about 17.5 degrees, which leaves a thin dark line between neighbours.
  // The factors 0.156 and 0.988 are the sine and cosine of 9 degrees, so every arc of the two
  // rings covers one full sector. Both use the parity of i, which pairs red with the dark wedges
  // and green with the light ones.
  dartboard: () =>
    inkedCircle(0, 0, 160, '#23222C') +
    repeatDrawing(20, i =>
      transformDrawing(
        flatShape('M0 0L-20 -130A131 131 0 0 1 20 -130Z', i % 2 ? '#F4E8CC' : '#2E2C38'),
        0,
        0,
        1,
        i * 18,
      ),
    ) +
    [122, 76]
      .map(r =>
        repeatDrawing(20, i =>
          transformDrawing(
            `<path d="M${-r * 0.156} ${-r * 0.988}A${r} ${r} 0 0 1 ${r * 0.156} ${-r * 0.988}" fill="none" stroke="${i % 2 ? '#2E8A4A' : '#D8342E'}" stroke-width="13"/>`,
            0,
            0,
            1,
            i * 18,
          ),
        ),
      )
      .join('') +
    inkedCircle(0, 0, 22, '#2E8A4A') +
    inkedCircle(0, 0, 10, '#D8342E', false) +
    inkLine('M14 -10L90 -80', STEEL, 9) +
    inkedShape('M80 -70L130 -110L120 -64Z', '#3A8AF0'),
  doghouse: (c = '#C8503A') =>
    inkedShape('M-120 -10H120V150H-120Z', '#E8C890') +
    inkedShape('M-160 0L0 -140L160 0L130 16L0 -96L-130 16Z', c) +
    inkedShape('M-56 150V70C-56 0 56 0 56 70V150Z', '#3A2420') +
    inkedBox(-50, -40, 100, 34, '#FFF6E4') +
    inkLine('M-30 -23H30', c, 9),
  // Each thread runs between two points 100 units from the centre and 45 degrees apart, bowing
  // inwards, so eight turns close the web with every end meeting the next start. The hoop covers
  // radii from about 98 to 113 and is drawn later to hide these joints. The hanging strings start
  // on the hoop: at 56 in the middle, and at 30 for x of 70, where the circle has already curved
  // up.
  dreamcatcher: (c = '#A8623A') =>
    repeatDrawing(8, i => transformDrawing(inkLine('M0 -100Q34 -60 71 -71', '#F4ECD8', 5), 0, -50, 1, i * 45)) +
    `<circle cx="0" cy="-50" r="40" fill="none" stroke="#F4ECD8" stroke-width="5"/>` +
    ringed(0, -50, 106, 106, c, 15) +
    inkedCircle(0, -50, 11, '#3AA8B0') +
    [-70, 0, 70]
      .map(
        x =>
          inkLine(`M${x} ${x ? 30 : 56}V${x ? 80 : 100}`, '#F4ECD8', 6) +
          inkedCircle(x, x ? 76 : 96, 10, '#D8342E') +
          transformDrawing(
            inkedShape('M0 0C26 20 26 70 0 100C-26 70 -26 20 0 0Z', x ? '#FBF8F0' : '#3AA8B0') +
              inkLine('M0 10V90', INK_COLOUR, 4),
            x,
            x ? 88 : 108,
          ),
      )
      .join(''),
  // The zigzag band is not clipped to the egg here, so its ends at 106 have to stay within the
  // outline, which is about 108 from the middle at that height.
  easteregg: (c = '#F07AB0') =>
    inkedShape(
      'M0 -150C70 -150 112 -40 112 30C112 104 64 146 0 146C-64 146 -112 104 -112 30C-112 -40 -70 -150 0 -150Z',
      c,
    ) +
    flatShape(
      'M-106 -10L-80 -40L-52 -10L-26 -40L0 -10L26 -40L52 -10L80 -40L106 -10V26L80 -4L52 26L26 -4L0 26L-26 -4L-52 26L-80 -4L-106 26Z',
      '#FFE05A',
    ) +
    repeatDrawing(5, i => inkedCircle(-76 + i * 38, 66, 12, '#5AC8F0', false)) +
    repeatDrawing(3, i => inkedCircle(-40 + i * 40, -84, 11, '#FFFFFF', false)),
  // The four cylinders end at -50, 10 units below the block's top edge, so they overlap it without
  // a gap.
  engine: (c = '#7A8496') =>
    inkedBox(-140, -60, 280, 180, c, 12) +
    repeatDrawing(4, i => inkedBox(-124 + i * 64, -120, 48, 70, darkenColour(c, 0.15), 8)) +
    inkedCircle(-96, 60, 44, STEEL) +
    inkedCircle(-96, 60, 14, INK_COLOUR) +
    inkedCircle(30, 74, 30, STEEL) +
    inkLine('M-130 20L4 50M-60 96L30 104', INK_COLOUR, 9) +
    inkedTube('M140 0H180V90', '#C8743A', 19) +
    inkLine('M80 -20H120M80 6H120M80 32H120', INK_COLOUR, 9),
  fossil: (c = '#C8AE86') =>
    inkedShape('M-150 60L-120 -90L-20 -140L100 -110L156 0L120 110L-10 146L-120 120Z', c) +
    `<path d="M6 4C14 -14 40 -6 36 18C30 50 -24 50 -34 14C-44 -34 0 -66 44 -50C98 -30 100 50 50 82C-10 114 -90 76 -92 6" fill="none" stroke="${darkenColour(c, 0.45)}" stroke-width="17" stroke-linecap="round"/>` +
    inkLine(
      'M-60 -40l-18 -16M-20 -66l-8 -22M34 -68l6 -22M80 -36l18 -14M96 20l24 0M78 66l18 14M30 92l6 22M-34 78l-12 20M-76 40l-20 8',
      darkenColour(c, 0.35),
      7,
    ),
  // The five filter slits step by 10 from 50 to 90, which centres them on the filter's middle at
  // 70.
  gasmask: (c = '#4A5240') =>
    inkedShape(
      'M0 -150C90 -150 120 -80 114 -10C110 60 70 100 0 110C-70 100 -110 60 -114 -10C-120 -80 -90 -150 0 -150Z',
      c,
    ) +
    [-54, 54]
      .map(
        x =>
          inkedCircle(x, -40, 40, '#2A2E26') +
          inkedCircle(x, -40, 28, '#A8D0C8') +
          flatShape(`M${x - 16} -52L${x + 4} -62L${x - 10} -34Z`, '#FFFFFF'),
      )
      .join('') +
    inkedCircle(0, 70, 50, '#2A2E26') +
    repeatDrawing(5, i => inkLine(`M${-30} ${50 + i * 10}H30`, '#8A927A', 5)) +
    inkLine('M-112 -60L-150 -80M112 -60L150 -80', INK_COLOUR, 14),
  // Only the hammer is inside the turned group. The sounding block is added outside it and so
  // stays level.
  gavel: (c = '#8A4A2A') =>
    transformDrawing(
      inkedShape('M-80 -110H80V-30H-80Z', c) +
        flatShape('M-80 -96H-60V-44H-80ZM60 -96H80V-44H60Z', GOLD) +
        inkedBox(-12, -30, 24, 180, c, 10),
      10,
      -20,
      1,
      40,
    ) + inkedShape('M-150 110H20V146H-150Z', darkenColour(c, 0.2)),
  // The bristles are drawn first and start at x 46, so the rounded head, up to 50 wide on that
  // side, hides the ends where they are rooted.
  hairbrush: (c = '#E07AA0') =>
    transformDrawing(
      repeatDrawing(7, row => inkLine(`M46 ${-130 + row * 22}H76`, INK_COLOUR, 7)) +
        joined([tubePath([0, -110, 50], [0, 0, 46], [0, 40, 20], [0, 160, 17])], c) +
        inkedEllipse(0, -56, 26, 60, lightenColour(c, 0.5), false),
      0,
      0,
      1,
      26,
    ),
  haystack: (c = '#E8BC5A') =>
    inkedShape('M-190 150C-180 -20 -110 -130 0 -136C110 -130 180 -20 190 150Z', c) +
    inkLine(
      'M-130 130L-100 40M-80 140L-70 30M-30 140L-20 0M30 140L20 -20M80 140L60 20M130 130L100 30M-60 -40L-40 -90M40 -50L30 -100M0 -60V-110M-120 60l-20 30M120 50l20 40',
      darkenColour(c, 0.3),
      7,
    ),
  icicle: (c = '#CFEFFF') =>
    inkedShape(
      'M-160 -150H160L140 -60L126 -104L104 40L84 -90L60 -50L40 -100L10 140L-20 -90L-44 -20L-66 -104L-90 70L-112 -94L-136 -40Z',
      c,
    ) + inkLine('M4 -120L8 80M-92 -120L-90 20M102 -120L104 -10', '#FFFFFF', 9),
};
