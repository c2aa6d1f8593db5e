/*
 * Draws well-known landmarks as SVG strings, each from an optional main colour that is lightened
 * or darkened for trim and shade. y grows downwards, so the buildings rise into negative values
 * from a ground line at about 150. Pieces are painted in the order they are joined, which is why
 * the back ones come first and later ones hide their joins. Window grids and onion domes come from
 * two shared helpers, while shapes that need a landmark's own colour are built by helpers local to
 * it.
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
} from './drawingKit';

/**
 * Each x is the centre of a column, and only whole steps get a pane: from -200 to -64 by 21 gives
 * 6 rows, since 136 / 21 is 6.47. A pane fills 55% of its step, so the last one ends above the
 * lower limit.
 */
const windows = (columns: number[], from: number, to: number, step: number, tone = '#FFE49A') =>
  columns
    .map(x =>
      repeatDrawing(Math.floor((to - from) / step), i =>
        flatShape(`M${x - 5} ${from + i * step}h10v${step * 0.55}h-10Z`, tone),
      ),
    )
    .join('');

/**
 * y is the foot of the dome and the other measures scale with r: the tip is 2.2r above the foot
 * and the spike reaches 2.6r. The spike is painted first so the dome hides its lower end. Its line
 * never gets thinner than 5, which is the width used for any r below about 41. The three stripes
 * start apart and meet at 1.9r.
 */
const onion = (x: number, y: number, r: number, tone: string, other: string) =>
  inkLine(
    `M${x} ${y - r * 2.1}v${-r * 0.5}M${x - r * 0.2} ${y - r * 2.4}h${r * 0.4}`,
    '#E8BC4A',
    Math.max(5, r * 0.12),
  ) +
  inkedShape(
    `M${x - r * 0.8} ${y}C${x - r * 1.5} ${y - r * 0.8} ${x - r * 0.7} ${y - r * 1.3} ${x} ${y - r * 2.2}C${x + r * 0.7} ${y - r * 1.3} ${x + r * 1.5} ${y - r * 0.8} ${x + r * 0.8} ${y}Z`,
    tone,
  ) +
  repeatDrawing(3, i =>
    inkLine(
      `M${x - r * 0.9 + i * r * 0.5} ${y - r * 0.5}Q${x - r * 0.2 + i * r * 0.2} ${y - r * 1.1} ${x} ${y - r * 1.9}`,
      other,
      r * 0.16,
    ),
  );

export const worldFamousLandmarks = {
  irontower: (c = '#8A7A70') => {
    // t is the share of the height: 0 is the ground at y 150 and 1 is the top at y -320.
    const [high, dark] = [(t: number) => 150 - 470 * t, darkenColour(c, 0.45)];
    // Half the tower's width shrinks exponentially, fast near the ground and slowly above: 117 at
    // t 0, about 33 at 0.4 and about 8 at 1.
    const half = (t: number) => 5 + 112 * Math.exp(-3.5 * t);
    const edge = (from: number, to: number, way: number, inner: number) =>
      createArrayOfLength(8, i => {
        // Dividing by 7 makes the eight points include both ends. A start larger than the end
        // walks the edge downwards.
        const t = from + ((to - from) * i) / 7;
        return `${(way * half(t) * inner).toFixed(1)} ${high(t).toFixed(1)}`;
      });
    // The outline climbs the outer edge and comes back down at 52% of the width. The second run
    // must be reversed, or the closed shape would cross itself.
    const leg = (way: number) => inkedShape(`M${[...edge(0, 0.4, way, 1), ...edge(0.4, 0, way, 0.52)].join('L')}Z`, c);
    const struts = (way: number) =>
      repeatDrawing(9, i => {
        // Nine steps of 0.044 end at 0.396, just inside the top of the leg at 0.4.
        const [a, b] = [i * 0.044, (i + 1) * 0.044];
        return (
          `M${way * half(a)} ${high(a)}L${way * half(b) * 0.52} ${high(b)}` +
          `M${way * half(a) * 0.52} ${high(a)}L${way * half(b)} ${high(b)}`
        );
      });
    const upper = repeatDrawing(13, i => {
      // Thirteen steps of 0.042 run from 0.4 to 0.946, so the last crossing ends behind the deck
      // at 0.94.
      const [a, b] = [0.4 + i * 0.042, 0.4 + (i + 1) * 0.042];
      return `M${-half(a)} ${high(a)}L${half(b)} ${high(b)}M${half(a)} ${high(a)}L${-half(b)} ${high(b)}`;
    });
    const deck = (t: number, tall: number) =>
      inkedShape(
        `M${-half(t) * 1.16} ${high(t)}h${half(t) * 2.32}v${-tall}h${-half(t) * 2.32}Z`,
        lightenColour(c, 0.15),
      );
    // The upper body starts at 0.39, slightly below the leg tops at 0.4, so no gap opens between
    // them. The decks come last because the one at 0.39 covers that join.
    return (
      inkLine('M0 -318V-356', INK_COLOUR, 8) +
      leg(-1) +
      leg(1) +
      inkedShape(`M${[...edge(0.39, 1, -1, 1), ...edge(1, 0.39, 1, 1)].join('L')}Z`, c) +
      inkLine(struts(-1) + struts(1) + upper, dark, 4) +
      inkLine(`M${-half(0.02) * 0.52} 140C-46 74 46 74 ${half(0.02) * 0.52} 140`, dark, 9) +
      deck(0.19, 13) +
      deck(0.39, 11) +
      deck(0.94, 12)
    );
  },
  // The mast is a thin pale line over a thicker ink line, which leaves a dark rim. Blocks are
  // painted from the top down, and each starts a little above the foot of the block before it,
  // such as -268 against -262, so the wider block hides the seam. Shade and windows must follow
  // the blocks.
  stonespire: (c = '#C0B4A4') =>
    inkLine('M0 -330V-420', INK_COLOUR, 11) +
    inkLine('M0 -330V-420', '#C8D0DC', 5) +
    inkedShape('M-17 -262V-326L0 -350L17 -326V-262Z', lightenColour(c)) +
    inkedShape('M-36 -210V-268H36V-210Z', c) +
    inkedShape('M-58 -60V-214H58V-60Z', c) +
    inkedShape('M-82 40V-120H82V40Z', c) +
    inkedShape('M-118 150V0H118V150Z', c) +
    flatShape('M18 -208H55V150H115V4H80V-116H55Z', darkenColour(c, 0.2)) +
    windows([-40, -20, 0, 20, 40], -200, -64, 21) +
    windows([-66, 66], -106, 36, 21) +
    windows([-40, -20, 0, 20, 40], -50, 30, 21) +
    windows([-98, -76, -54, -32, -10, 12, 34, 56, 78, 98], 18, 140, 24),
  // The raised arm and torch come before the robe, which covers the shoulder end of the arm. The
  // rays come before the head for the same reason.
  liberty: (c = '#7EB8A0') =>
    inkedShape('M-84 150V96H84V150Z', '#B8A890') +
    inkedShape('M-62 98V20H62V98Z', '#C8B8A0') +
    inkedShape('M-72 24V6H72V24Z', '#D8CAB4') +
    inkedShape('M22 -150C36 -176 50 -206 56 -240L78 -234C74 -194 62 -160 48 -130Z', c) +
    inkedShape('M50 -238H88L80 -262H58Z', darkenColour(c, 0.15)) +
    inkedShape('M69 -318C88 -290 86 -272 69 -262C52 -272 50 -290 69 -318Z', '#FFC84A') +
    inkedShape('M-46 8C-44 -60 -46 -120 -26 -150C-10 -160 16 -160 32 -150C46 -110 48 -50 50 8Z', c) +
    inkLine(
      'M-22 -140C-26 -90 -30 -40 -30 4M0 -130C0 -80 -4 -40 -4 4M24 -136C26 -90 24 -40 24 4M-34 -60C-10 -96 16 -110 36 -112',
      darkenColour(c, 0.34),
      6,
    ) +
    inkedShape('M-58 -118L-30 -126L-20 -62L-48 -54Z', darkenColour(c, 0.12)) +
    repeatDrawing(7, i => {
      // Angles run from -2.62 to -0.52 radians, evenly spread around straight up. The middle ray,
      // i 3, goes from about y -208 to y -240. Rays start 26 from their centre, so the head circle
      // painted later hides most of their bases.
      const turn = -2.62 + i * 0.35;
      const [a, b] = [2 + Math.cos(turn) * 26, -182 + Math.sin(turn) * 26];
      return inkedShape(
        `M${a - 5} ${b}L${2 + Math.cos(turn) * 58} ${-182 + Math.sin(turn) * 58}L${a + 5} ${b + 4}Z`,
        c,
      );
    }) +
    inkedCircle(2, -176, 26, c) +
    inkLine('M-8 -178h5M9 -178h5M-2 -162h9', INK_COLOUR, 4),
  colosseum: (c = '#D8B48A') => {
    const arches = (y: number, from: number, to: number, count: number) =>
      repeatDrawing(count, i => {
        // The half step centres each arch in its slot: 16 arches from -222 to 222 have slots of
        // 27.75, and the first stands at about -208.
        const x = from + ((to - from) * (i + 0.5)) / count;
        // Arches hang lower towards the middle, by 26 at x 0 and nothing at x 230, to follow the
        // curve of the round wall.
        const low = y + 26 * (1 - (x / 230) ** 2);
        return flatShape(`M${x - 9} ${low}v-28a9 10 0 0 1 18 0v28Z`, darkenColour(c, 0.55));
      });
    // The dark inside is painted first so the front wall hides its lower part. The top row of
    // arches stops at x 30 because the broken wall starts to drop there, while the two lower rows
    // span the full width.
    return (
      inkedEllipse(0, -52, 214, 40, darkenColour(c, 0.4)) +
      inkedShape(
        'M-232 122V-92C-170 -118 -60 -122 20 -112L34 -92L58 -96L74 -62L108 -58L122 -26L232 -20V122C120 158 -120 158 -232 122Z',
        c,
      ) +
      inkLine('M-230 -34C-140 -14 -20 -8 100 -14M-230 44C-120 76 120 76 230 44', darkenColour(c, 0.3), 7) +
      arches(-56, -222, 30, 9) +
      arches(14, -222, 222, 16) +
      arches(88, -222, 222, 16)
    );
  },
  // Six columns at steps of 71.2 run from -178 to 178, so the row is symmetrical; a different
  // count needs a new step. Their tops meet the beam at -30, and the base is painted last to cover
  // their feet.
  columngate: (c = '#D8C4A0') =>
    inkedShape('M-200 -30H200V-64H-200Z', c) +
    inkedShape('M-186 -64H186V-82H-186Z', lightenColour(c)) +
    inkedShape('M-92 -82H92V-118H-92Z', c) +
    inkedShape(
      'M-52 -118C-56 -150 -40 -164 -30 -164L-20 -150L-10 -166L2 -150L14 -166L26 -150L42 -160C50 -148 48 -130 46 -118Z',
      '#5E9A84',
    ) +
    inkedShape('M-8 -150L0 -198L10 -150Z', '#5E9A84') +
    createArrayOfLength(6, i => -178 + i * 71.2)
      .map(
        x =>
          inkedShape(`M${x - 14} 134V-30h28V134Z`, lightenColour(c, 0.2)) +
          inkLine(`M${x} 126V-22`, darkenColour(c, 0.25), 5),
      )
      .join('') +
    inkedShape('M-210 150V130H210V150Z', c),
  // The layers build forwards: body, paws, headdress with its blue stripes, then the face and its
  // features on top.
  sphinx: (c = '#E0B874') =>
    inkedShape('M-200 150C-216 90 -190 50 -130 46C-70 40 -30 50 10 60L40 150Z', c) +
    inkedShape('M-10 150C-14 110 10 100 60 104H196C214 108 214 146 196 150Z', lightenColour(c, 0.15)) +
    inkLine('M180 116v26M160 116v26M-150 150C-160 110 -130 84 -84 92', darkenColour(c, 0.35), 6) +
    inkedShape('M-4 92C-10 10 6 -70 62 -80C118 -70 134 10 128 92L92 78H32Z', c) +
    flatShape(
      'M4 60h24v12h-24ZM98 60h24v12h-24ZM2 30h24v12h-24ZM100 30h24v12h-24ZM6 0h24v12h-24ZM96 0h24v12h-24Z',
      '#5A8AB0',
    ) +
    inkedShape('M28 -22C34 -60 92 -60 98 -22C100 30 84 64 63 66C42 64 26 30 28 -22Z', lightenColour(c, 0.25)) +
    inkLine('M42 -8h12M72 -8h12M63 -4v22M50 38q13 8 26 0', darkenColour(c, 0.6), 6),
  onionchurch: (c = '#B8483A') => {
    // wide is half the tower's width. The dome's foot sits 12 above the top, inside the 14 high
    // trim. Windows end 56 and 118 below the top, so on the outer towers, with top 10, the second
    // one ends at 128 and lies mostly behind the front wall that starts at 96.
    const tower = (x: number, top: number, wide: number, tones: [string, string]) =>
      inkedShape(`M${x - wide} 150V${top}H${x + wide}V150Z`, c) +
      inkedShape(`M${x - wide * 1.15} ${top}h${wide * 2.3}v-14h${-wide * 2.3}Z`, '#F4E8D8') +
      repeatDrawing(2, i => flatShape(`M${x - 8} ${top + 56 + i * 62}v-26a8 10 0 0 1 16 0v26Z`, '#FFE49A')) +
      onion(x, top - 12, wide * 1.05, ...tones);
    // The outer towers come first, then the central spire, then the inner towers, which overlap
    // the spire's sides. The front wall and its doorways go last, over all the tower feet.
    return (
      tower(-132, 10, 33, ['#4A9A5A', '#F2D25A']) +
      tower(132, 10, 33, ['#3A7AB8', '#F4F0E8']) +
      inkedShape('M-36 150V-110L0 -260L36 -110V150Z', '#E8DCC8') +
      inkLine('M-24 -120L0 -240L24 -120M-30 -90H30', c, 8) +
      onion(0, -250, 21, '#E8BC4A', '#FFF0B0') +
      tower(-70, -40, 31, ['#D84A3A', '#F4F0E8']) +
      tower(70, -40, 31, ['#E8A83A', '#3E8A5A']) +
      inkedShape('M-178 150V96H178V150Z', '#F0E4D4') +
      repeatDrawing(8, i => flatShape(`M${-158 + i * 42} 148v-24a10 12 0 0 1 20 0v24Z`, darkenColour(c, 0.3)))
    );
  },
  // The index is reversed to paint the top storey first, so each roof covers the foot of the
  // storey above it. Storey 4 ends at y -164, and the roof of storey 3 begins at -168.
  pagoda: (c = '#B8403A') =>
    inkLine('M0 -262V-346', INK_COLOUR, 13) +
    inkLine('M0 -262V-346M-12 -292H12M-10 -310H10M-8 -328H8', '#E8BC4A', 6) +
    createArrayOfLength(5, i => 4 - i)
      .map(i => {
        // Storeys rise by 78 and lose 12 of width each: the lowest has y 90 and wide 92, the
        // highest y -222 and wide 44. Roofs reach 1.5 times wide to either side, so 138 at the
        // bottom and 66 at the top.
        const [y, wide] = [90 - i * 78, 92 - i * 12];
        return (
          inkedShape(`M${-wide * 0.72} ${y + 58}V${y}h${wide * 1.44}V${y + 58}Z`, i % 2 ? '#F0E2CC' : '#F4E8D4') +
          inkLine(`M${-wide * 0.3} ${y + 54}V${y + 6}M${wide * 0.3} ${y + 54}V${y + 6}`, c, 9) +
          flatShape(`M${-wide * 0.16} ${y + 52}v-28h${wide * 0.32}v28Z`, '#FFDC90') +
          inkedShape(
            `M${-wide * 1.5} ${y + 10}C${-wide} ${y} ${-wide * 0.8} ${y - 10} ${-wide * 0.6} ${y - 24}H${wide * 0.6}C${wide * 0.8} ${y - 10} ${wide} ${y} ${wide * 1.5} ${y + 10}L${wide * 1.3} ${y + 18}H${-wide * 1.3}Z`,
            '#3E4A5E',
          )
        );
      })
      .join('') +
    inkedShape('M-96 150V140H96V150Z', '#A8A0A0'),
  twintowers: (c = '#C8B496') => {
    const tower = (x: number) =>
      inkedShape(`M${x - 42} 150V-120H${x + 42}V150Z`, c) +
      [-1, 1]
        .map(way =>
          inkedShape(
            `M${x + way * 38 - 10} -104V-150L${x + way * 38} -186L${x + way * 38 + 10} -150V-104Z`,
            lightenColour(c),
          ),
        )
        .join('') +
      inkedShape(`M${x - 36} -120L${x} -210L${x + 36} -120Z`, '#5A6E86') +
      windows([x - 18, x + 18], -96, 30, 34);
    // Cables, walkway and road come before the towers, which hide the ends and crossings. Each
    // tower reaches 42 to either side of its centre at 126, so it spans 84 to 168: the walkway end
    // at 90 tucks behind it and the inner cable ends meet its outer edge.
    return (
      inkLine('M-290 60C-240 40 -200 -10 -168 -60M290 60C240 40 200 -10 168 -60', '#5A9AC8', 13) +
      inkedShape('M-90 -60H90V-88H-90Z', '#7EB0D0') +
      inkLine('M-80 -66L-56 -82L-32 -66L-8 -82L16 -66L40 -82L64 -66L84 -82', '#FFFFFF', 5) +
      inkedShape('M-300 60H300V84H-300Z', '#6A9ABA') +
      tower(-126) +
      tower(126)
    );
  },
  marbletomb: (c = '#F4F0EA') => {
    // s scales only the widths; the heights are fixed.
    const slim = (x: number, s: number) =>
      inkedShape(`M${x - 11 * s} 130V-90H${x + 11 * s}V130Z`, c) +
      inkedShape(`M${x - 17 * s} -20h${34 * s}v-10h${-34 * s}ZM${x - 17 * s} -86h${34 * s}v-10h${-34 * s}Z`, c) +
      inkedShape(`M${x - 13 * s} -96Q${x - 16 * s} -122 ${x} -134Q${x + 16 * s} -122 ${x + 13 * s} -96Z`, c);
    // y is the foot of the opening. The sides stay straight for 60% of the height, then curve in
    // to a point at full height, so the middle gate runs from 130 up to -38.
    const gate = (x: number, y: number, wide: number, high: number) =>
      inkedShape(
        `M${x - wide / 2} ${y}v${-high * 0.6}Q${x - wide / 2} ${y - high * 0.88} ${x} ${y - high}Q${x + wide / 2} ${y - high * 0.88} ${x + wide / 2} ${y - high * 0.6}v${high * 0.6}Z`,
        darkenColour(c, 0.34),
      );
    // The small domes end at -46, just below the top of the main block at -48, so they must be
    // painted before it to hide their feet. The side gates are stacked in pairs: the upper ends at
    // 34 and the lower begins at 52.
    return (
      slim(-238, 1) +
      slim(238, 1) +
      inkLine('M0 -236V-262', '#E8BC4A', 8) +
      inkedShape('M-70 -70C-104 -130 -66 -196 0 -238C66 -196 104 -130 70 -70Z', c) +
      flatShape('M14 -222C62 -186 92 -130 62 -74H34C58 -130 50 -180 14 -222Z', darkenColour(c, 0.14)) +
      [-110, 110]
        .map(x =>
          inkedShape(
            `M${x - 32} -46C${x - 46} -78 ${x - 22} -98 ${x} -112C${x + 22} -98 ${x + 46} -78 ${x + 32} -46Z`,
            c,
          ),
        )
        .join('') +
      inkedShape('M-160 130V-48H160V130Z', c) +
      inkedShape('M-62 130V-78H62V130Z', lightenColour(c)) +
      gate(0, 130, 80, 168) +
      [-112, 112].map(x => gate(x, 34, 42, 66) + gate(x, 126, 42, 74)).join('') +
      inkedShape('M-262 150V130H262V150Z', darkenColour(c, 0.1))
    );
  },
  // Three lines on the same axis make the mast: a wide ink line for the rim, a red one inside it
  // and short white bands on top. The cabin comes after the shaft to cover its upper end at -230,
  // and its circle and window band are wrapped together as one named part.
  needletower: (c = '#D0D4DC') =>
    inkLine('M0 -300V-420', INK_COLOUR, 14) +
    inkLine('M0 -300V-420', '#D8503A', 6) +
    inkLine('M0 -330V-350M0 -374V-394', '#FFFFFF', 6) +
    inkedShape('M-13 150L-8 -230H8L13 150Z', c) +
    markNamedPart('cabin', inkedCircle(0, -256, 40, '#B8C4D4') + inkLine('M-38 -250H38', '#4A5A72', 11)) +
    inkedShape('M-10 -292L-4 -330H4L10 -292Z', c) +
    inkedBox(-40, 120, 80, 30, darkenColour(c, 0.1)),
};
