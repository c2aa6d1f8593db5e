/*
 * Draws five rooms as SVG markup, each returned with a lamp position and a glow colour. Heights
 * are fractions of h and widths are out of about 1000; later strings cover earlier ones, so scenes
 * go from walls to the objects in front. Masonry, jars and straw are varied by index arithmetic
 * instead of random numbers, so those patterns repeat exactly for the same h. The tentroom scene
 * checks isMartial first and may hand over to fieldtent. Some markup carries ids for clip paths
 * and gradients, which must stay unique in the document that receives it.
 */
import { INK_COLOUR, inkedTube, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { furniture, householdItems } from '../../creatures/kinds/household';
import { carriedThings } from '../../things/carried';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, drawRoomWindow, flatShape, put, roomOutlinedShape } from './walls';

const { lantern } = carriedThings;

/**
 * Eases from one value to the other so that equal steps of part grow towards the end, like
 * distances coming closer. near(0, 100, 0.25) gives 12.5, and 0.5 gives about 35.4. A negative
 * part would give NaN.
 */
const near = (from: number, to: number, part: number) => from + (to - from) * part ** 1.5;

const staircase: RoomDrawingFunction = ({ p }, { h, k }) => {
  const steps = 11;
  const [top, low] = [h * 0.44, h * 1.02];
  const y = (i: number) => near(top, low, i / steps);
  const half = (i: number) => near(165, 470, i / steps);
  // Steps are drawn from the top down, each using the next one's width for its lower edge so that
  // neighbours meet exactly. Through the easing the first step is about 0.016h deep and the last
  // about 0.077h, ending at 1.02h, past the bottom edge. Of each step 46 percent is the upright
  // face. The dark carpet strip is laid over the lower part of the bright one.
  const flight = repeatDrawing(steps, i => {
    const [upper, lower, wide, next] = [y(i), y(i + 1), half(i), half(i + 1)];
    const rise = (lower - upper) * 0.46;
    const carpet = 0.5;
    return (
      roomOutlinedShape(
        `M${500 - wide} ${upper}H${500 + wide}L${500 + next} ${lower - rise}H${500 - next}Z`,
        i % 2 ? '#C89A68' : '#C09260',
      ) +
      roomOutlinedShape(`M${500 - next} ${lower - rise}H${500 + next}V${lower}H${500 - next}Z`, '#7A4E34') +
      flatShape(
        `M${500 - wide * carpet} ${upper + 2}H${500 + wide * carpet}L${500 + next * carpet} ${lower - rise}V${lower - 2}H${500 - next * carpet}V${lower - rise}Z`,
        '#A82A3A',
      ) +
      flatShape(
        `M${500 - next * carpet} ${lower - rise}H${500 + next * carpet}V${lower - 2}H${500 - next * carpet}Z`,
        '#7E1E30',
      )
    );
  });
  // One more baluster than steps, because both ends of the flight need one. The handrail is a
  // separate curve whose ends match the baluster tops: at the top 0.44h - 0.1h = 0.34h, at the
  // bottom 1.02h - 0.24h = 0.78h. Changing the stair or baluster heights means changing the curve
  // as well.
  const rail = (side: 1 | -1) =>
    repeatDrawing(steps + 1, i => {
      const [x, foot, tall] = [500 + side * (half(i) + 8), y(i), near(h * 0.1, h * 0.24, i / steps)];
      return roomOutlinedShape(`M${x - 6} ${foot}v${-tall}h12v${tall}Z`, '#8A5A3A', 2);
    }) +
    inkedTube(
      `M${500 + side * 172} ${top - h * 0.1}Q${500 + side * 250} ${h * 0.5} ${500 + side * 490} ${h * 0.78}`,
      '#9A6440',
      15,
    );
  const candles = (x: number) =>
    roomOutlinedShape(`M${x - 22} ${h * 0.3}h44l-8 14h-28Z`, '#D8A84A', 3) +
    roomOutlinedShape(`M${x - 7} ${h * 0.3}v-30h14v30Z`, '#FFF4DC', 2) +
    flatShape(`M${x} ${h * 0.3 - 62}c14 18 10 30 0 32c-10 -2 -14 -14 0 -32Z`, '#FFC04A');
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#6A4A5E', floor: '#4A3238', ceiling: '#3A2838', boards: true }) +
      drawRoomWindow(420, h * 0.17, 160, h * 0.21, p, '#C8A06A') +
      roomOutlinedShape(`M210 ${h * 0.19}h130v${h * 0.16}h-130Z`, '#D8A84A', 5) +
      flatShape(`M222 ${h * 0.19 + 12}h106v${h * 0.16 - 24}h-106Z`, '#3E4A5E') +
      flatShape(`M275 ${h * 0.23}a22 26 0 1 1 0.1 0ZM240 ${h * 0.335}c4 -50 66 -50 70 0Z`, '#E0C0A0') +
      candles(380) +
      candles(620) +
      roomOutlinedShape(`M300 ${h * 0.41}H700V${h * 0.445}H300Z`, '#7A4E34') +
      rail(-1) +
      rail(1) +
      flight +
      put(furniture.mirror(), 725, h * 0.4, 0.34 * k),
    lamp: { x: 0.5, y: (h * 0.3) / 1000 },
    glow: '#FFC88A',
  };
};

const hut: RoomDrawingFunction = ({ p }, { h, k }) => {
  // Each jar is drawn upwards from the shelf line at 0.45h, so their bottoms align whatever the
  // height. The remainder varies it: i = 0, 1, 2, 3 give 24, 37, 28 and 41.
  const jars = repeatDrawing(7, i =>
    roomOutlinedShape(
      `M${214 + i * 34} ${h * 0.45}v${-24 - ((i * 13) % 22)}h24v${24 + ((i * 13) % 22)}Z`,
      ['#7A9A5A', '#B8683A', '#5A7A9A', '#C8A04A'][i % 4]!,
      3,
    ),
  );
  const herbs = repeatDrawing(
    5,
    i =>
      `<path d="M${230 + i * 62} ${h * 0.14}v26" stroke="#C8A878" stroke-width="4"/>` +
      flatShape(
        `M${230 + i * 62} ${h * 0.14 + 22}c-26 24 -22 58 0 70c22 -12 26 -46 0 -70Z`,
        ['#5E8A4A', '#8A7A3A', '#7A5A8A'][i % 3]!,
      ),
  );
  // Row 0 is at the bottom and rows climb by 0.052h; odd rows shift 14 units so the joints do not
  // line up. For i = 5, row 1 and place 1 give x 636 and y 0.593h.
  const stones = repeatDrawing(24, i => {
    const [row, at] = [Math.floor(i / 4), i % 4];
    return roomOutlinedShape(
      `M${560 + at * 62 + (row % 2) * 14} ${h * (0.645 - row * 0.052)}h54v${-h * 0.046}h-54Z`,
      ['#9A8E88', '#8A7E7A', '#A89A90'][(i * 5) % 3]!,
      3,
    );
  });
  // The order builds the fireplace: hood, stones, mantel over the joint between them, then the
  // dark opening and the flames inside it. The ceiling beams lean inwards because their lower ends
  // are pulled to 0.68 of their distance from the centre.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#9A6E48', floor: '#7A5236', ceiling: '#4A3020', boards: true }) +
      repeatDrawing(7, i => `<path d="M160 ${h * (0.2 + i * 0.064)}H840" stroke="#6A4628" stroke-width="4"/>`) +
      repeatDrawing(5, i =>
        flatShape(`M${60 + i * 200} -10h46L${(60 + i * 200 - 500) * 0.68 + 534} ${h * 0.14}h-32Z`, '#38220E'),
      ) +
      drawRoomWindow(226, h * 0.25, 140, h * 0.12, p, '#5A3A22') +
      jars +
      roomOutlinedShape(`M200 ${h * 0.45}H460v10H200Z`, '#5A3A22') +
      herbs +
      roomOutlinedShape(`M610 ${h * 0.34}L640 ${h * 0.13}H740L780 ${h * 0.34}Z`, '#8A7E78', 4) +
      stones +
      roomOutlinedShape(`M548 ${h * 0.33}H832v${h * 0.022}H548Z`, '#6A4428', 4) +
      roomOutlinedShape(`M606 ${h * 0.645}v${-h * 0.13}q80 ${-h * 0.07} 160 0v${h * 0.13}Z`, '#1E1418', 4) +
      flatShape(
        `M640 ${h * 0.645}c-30 -60 20 -70 14 -110c40 20 30 50 46 40c4 -20 0 -30 6 -50c40 30 44 90 14 120Z`,
        '#FF8A2E',
      ) +
      flatShape(`M664 ${h * 0.645}c-14 -34 12 -40 10 -64c30 20 34 46 18 64Z`, '#FFE06A') +
      put(householdItems.barrel(), 236, h * 0.66, 0.46 * k) +
      `<g transform="translate(480 ${h * 0.24}) scale(${0.26 * k})">${lantern}</g>`,
    lamp: { x: 0.6, y: (h * 0.5) / 1000 },
    glow: '#FFB060',
    isLamplit: true,
  };
};

/**
 * Takes h and k directly, since its colours are fixed and nothing here depends on the palette.
 */
function fieldtent(h: number, k: number): ReturnType<RoomDrawingFunction> {
  const low = h * 0.68;
  const bed = (x: number, y: number, s: number) =>
    roomOutlinedShape(`M${x - 150 * s} ${y}h${300 * s}v${22 * s}h${-300 * s}Z`, '#8A6A48', 3) +
    roomOutlinedShape(`M${x - 146 * s} ${y}v${-34 * s}h${292 * s}v${34 * s}Z`, '#E8E4D4', 3) +
    roomOutlinedShape(`M${x - 40 * s} ${y + 2}v${-46 * s}h${188 * s}v${46 * s}Z`, '#7E8A62', 3) +
    flatShape(
      `M${x - 138 * s} ${y + 22 * s}h${10 * s}v${44 * s}h${-10 * s}ZM${x + 128 * s} ${y + 22 * s}h${10 * s}v${44 * s}h${-10 * s}Z`,
      '#6A4E34',
    );
  const chest = (x: number, y: number, s: number) =>
    roomOutlinedShape(`M${x} ${y}h${120 * s}v${-84 * s}h${-120 * s}Z`, '#F0EADA', 4) +
    flatShape(
      `M${x + 50 * s} ${y - 70 * s}h${20 * s}v${18 * s}h${18 * s}v${20 * s}h${-18 * s}v${18 * s}h${-20 * s}v${-18 * s}h${-18 * s}v${-20 * s}h${18 * s}Z`,
      '#D8342E',
    );
  // The back wall comes first and the two roof slopes meet it along its top edge. Seams move 44
  // units out and 0.036h down each time, which follows the slope from 0.05h at the ridge to 0.26h
  // at x 240, so their tops stay on the roof line.
  return {
    drawing:
      flatShape(`M-10 -10H1010V${h + 10}H-10Z`, '#A8A27A') +
      flatShape(`M500 ${h * 0.05}L240 ${h * 0.26}V${low}H760V${h * 0.26}Z`, '#BCB68C') +
      flatShape(`M500 ${h * 0.05}L240 ${h * 0.26}L-10 ${h * 0.16}V-10H500Z`, '#8E8A66') +
      flatShape(`M500 ${h * 0.05}L760 ${h * 0.26}L1010 ${h * 0.16}V-10H500Z`, '#98946E') +
      flatShape(`M430 ${low}L500 ${h * 0.2}L570 ${low}Z`, '#E8E4C8') +
      repeatDrawing(
        5,
        i =>
          `<path d="M${500 - (i + 1) * 44} ${h * 0.05 + (i + 1) * h * 0.036}V${low}M${500 + (i + 1) * 44} ${h * 0.05 + (i + 1) * h * 0.036}V${low}" stroke="#9A9470" stroke-width="3"/>`,
      ) +
      flatShape(`M240 ${low}H760L1010 ${h * 0.86}V${h + 10}H-10V${h * 0.86}Z`, '#8A7654') +
      `<path d="M240 ${h * 0.24}V${low + 20}M760 ${h * 0.24}V${low + 20}" stroke="#6A4E34" stroke-width="16"/>` +
      bed(130, low + 40, 0.9) +
      bed(880, low + 50, 0.95) +
      chest(300, low + 24, 0.7) +
      chest(626, low + 30, 0.74) +
      `<path d="M500 ${h * 0.05}V${h * 0.13}" stroke="${INK_COLOUR}" stroke-width="5"/><g transform="translate(500 ${h * 0.17}) scale(${0.34 * k})">${lantern}</g>`,
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
    glow: '#FFD08A',
  };
}

const tentroom: RoomDrawingFunction = ({ p }, { h, k }) => {
  // Must come before the cloth is built: a martial palette gets the other tent entirely, including
  // its own lamp and glow.
  if (p.isMartial) return fieldtent(h, k);
  const folds = 26;
  // All 26 wedges share one point above the canvas. Their lower ends span -1300 to 2300, which is
  // centred on 500 and runs far past both sides, so the stripes fan out evenly. The floor is
  // painted later and covers their ends at 0.7h.
  const cloth = repeatDrawing(folds, i => {
    const at = (part: number) => -1300 + part * 3600;
    return roomOutlinedShape(
      `M500 ${-h * 0.06}L${at(i / folds)} ${h * 0.7}H${at((i + 1) / folds)}Z`,
      i % 2 ? '#8A2A4A' : '#D8A04A',
      2,
    );
  });
  return {
    drawing:
      cloth +
      repeatDrawing(9, i => flatShape(`M${i * 125 - 10} ${h * 0.68}q62 ${h * 0.05} 125 0v14h-125Z`, '#5A1A3A')) +
      flatShape(`M-10 ${h * 0.7}H1010V${h + 10}H-10Z`, '#5A3A4A') +
      `<ellipse cx="500" cy="${h * 0.87}" rx="430" ry="${h * 0.1}" fill="#3E4E8A" stroke="${INK_COLOUR}" stroke-width="4"/>` +
      `<ellipse cx="500" cy="${h * 0.87}" rx="370" ry="${h * 0.08}" fill="none" stroke="#E8C25A" stroke-width="10"/>` +
      repeatDrawing(
        8,
        i =>
          `<circle cx="${90 + i * 117}" cy="${h * (0.3 + (i % 2) * 0.05)}" r="10" fill="#FFE9A0" stroke="${INK_COLOUR}" stroke-width="2"/>`,
      ) +
      `<path d="M500 -10V${h * 0.13}" stroke="${INK_COLOUR}" stroke-width="5"/><g transform="translate(500 ${h * 0.17}) scale(${0.34 * k})">${lantern}</g>` +
      roomOutlinedShape(`M90 ${h * 0.75}q-10 -70 70 -70t80 70Z`, '#4A8A8A', 4) +
      roomOutlinedShape(`M770 ${h * 0.76}q0 -80 80 -80t70 80Z`, '#B8503A', 4),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
    glow: '#FFB46A',
  };
};

const chamber: RoomDrawingFunction = ({ p }, { h, k }) => {
  const stones = repeatDrawing(40, i => {
    const [row, at] = [Math.floor(i / 5), i % 5];
    return `<path d="M${172 + at * 136 + (row % 2) * 60} ${h * (0.17 + row * 0.058)}h96" stroke="#5A5560" stroke-width="5" stroke-linecap="round"/>`;
  });
  const [y, wide, high] = [h * 0.2, 170, h * 0.3];
  const window = (x: number) => {
    // Grows the opening outwards by the given amount. Width and radius grow together, for instance
    // 170 and 85 become 210 and 105, so the top stays an exact half circle and the frame keeps an
    // even border.
    const arch = (by: number) =>
      `M${x - by} ${y + high + by}V${y + wide / 2}A${wide / 2 + by} ${wide / 2 + by} 0 0 1 ${x + wide + by} ${y + wide / 2}V${y + high + by}Z`;
    // The wide arch serves as the frame and the plain one as both fill and clip, which keeps the
    // hills inside the opening. The ids contain x, so two windows at the same x would clash. The
    // gradient reads the second sky colour, so the palette needs at least two.
    return (
      roomOutlinedShape(arch(20), '#6E6874', 4) +
      `<linearGradient id="s${x}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${p.sky[1]}"/><stop offset="1" stop-color="${p.sky.at(-1)}"/></linearGradient><clipPath id="a${x}"><path d="${arch(0)}"/></clipPath><g clip-path="url(#a${x})">${flatShape(arch(0), `url(#s${x})`)}${flatShape(`M${x} ${y + high * 0.76}q40 -60 85 -10t85 -20V${y + high}H${x}Z`, p.far)}${flatShape(`M${x} ${y + high * 0.88}q60 -30 170 0v60H${x}Z`, p.middle)}</g>` +
      `<path d="M${x + wide / 2} ${y}v${high}M${x} ${y + high * 0.56}h${wide}" stroke="#5A5560" stroke-width="9"/>`
    );
  };
  const torch = (at: number) =>
    roomOutlinedShape(`M${at - 9} ${h * 0.42}h18l-4 70h-10Z`, '#6A4428', 3) +
    flatShape(`M${at} ${h * 0.42 - 64}c30 30 24 58 0 66c-24 -8 -26 -34 0 -66Z`, '#FF9A3A') +
    flatShape(`M${at} ${h * 0.42 - 38}c13 16 11 32 0 38c-11 -6 -12 -20 0 -38Z`, '#FFE9A0');
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#8A8490', floor: '#5E5660', ceiling: '#4A4450', tiles: true }) +
      stones +
      window(196) +
      window(634) +
      roomOutlinedShape(`M440 ${h * 0.17}h120v${h * 0.22}l-60 46l-60 -46Z`, '#8A2438', 4) +
      flatShape(`M500 ${h * 0.22}l16 32h34l-28 22l10 34l-32 -20l-32 20l10 -34l-28 -22h34Z`, '#E8C25A') +
      torch(400) +
      torch(600) +
      put(furniture.rug('#6A2A4A'), 500, h * 0.88, 1.3 * k),
    lamp: { x: 0.5, y: (h * 0.4) / 1000 },
    glow: '#FFB870',
  };
};

const dungeon: RoomDrawingFunction = (_, { h }) => {
  const rows = 9;
  // Nine rows of eight, with odd rows moved left by half the 92 pitch. Blocks therefore run from x
  // 104 to 880, wider than the back wall, and the clip path in the drawing trims them to 160 and
  // 840.
  const stones = repeatDrawing(rows * 8, i => {
    const [row, at] = [Math.floor(i / 8), i % 8];
    const [x, y] = [150 + at * 92 - (row % 2) * 46, h * (0.15 + row * 0.056)];
    return roomOutlinedShape(
      `M${x} ${y}h86v${h * 0.05}h-86Z`,
      ['#5E5C68', '#66646E', '#585662'][(i * 5 + row) % 3]!,
      2,
    );
  });
  // Links alternate between wide and narrow to look turned, and their 34 unit height on a 27 unit
  // pitch makes them overlap by 7. Each is stroked twice, dark at 11 and then grey at 6, leaving
  // an outline of 2.5 on either side. The end ring's position follows from count, so it still
  // touches the last link when the chain gets longer.
  const chain = (x: number, count: number) =>
    repeatDrawing(
      count,
      i =>
        `<ellipse cx="${x}" cy="${h * 0.2 + i * 27}" rx="${i % 2 ? 5 : 10}" ry="17" fill="none" stroke="${INK_COLOUR}" stroke-width="11"/><ellipse cx="${x}" cy="${h * 0.2 + i * 27}" rx="${i % 2 ? 5 : 10}" ry="17" fill="none" stroke="#9AA0AE" stroke-width="6"/>`,
    ) +
    `<circle cx="${x}" cy="${h * 0.2 + count * 27 + 10}" r="24" fill="none" stroke="${INK_COLOUR}" stroke-width="15"/><circle cx="${x}" cy="${h * 0.2 + count * 27 + 10}" r="24" fill="none" stroke="#9AA0AE" stroke-width="8"/>`;
  const torch =
    roomOutlinedShape(`M486 ${h * 0.36}h22l-5 80h-12Z`, '#6A4428', 3) +
    flatShape(`M497 ${h * 0.36 - 76}c36 34 30 68 0 78c-30 -10 -32 -40 0 -78Z`, '#FF9A3A') +
    flatShape(`M497 ${h * 0.36 - 44}c16 18 13 38 0 45c-13 -7 -14 -24 0 -45Z`, '#FFE9A0');
  const gate = `M610 ${h * 0.64}V${h * 0.34}q80 -110 160 0V${h * 0.64}Z`;
  // The bars go over the dark gate so they stand out against it. The lamp at 0.5 and 0.36h sits
  // beside the torch, drawn at x 497 and the same height.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#5A5864', floor: '#46444E', ceiling: '#34323C', tiles: true }) +
      `<clipPath id="far"><path d="M160 ${h * 0.14}H840V${h * 0.64}H160Z"/></clipPath><g clip-path="url(#far)">${stones}</g>` +
      roomOutlinedShape(gate, '#17141E', 6) +
      repeatDrawing(6, i => roomOutlinedShape(`M${618 + i * 27} ${h * 0.64}V${h * 0.3}h9V${h * 0.64}Z`, '#7A7E8A', 2)) +
      `<path d="M610 ${h * 0.44}h160M610 ${h * 0.55}h160" stroke="#7A7E8A" stroke-width="10"/>` +
      chain(240, 6) +
      chain(330, 4) +
      torch +
      repeatDrawing(9, i => flatShape(`M${180 + i * 80} ${h * 0.68 + ((i * 37) % 60)}l60 -8l10 10l-64 10Z`, '#B8964A')),
    lamp: { x: 0.5, y: (h * 0.36) / 1000 },
    glow: '#FFA050',
  };
};

export const homeScenes = { staircase, hut, tentroom, chamber, dungeon } satisfies Record<string, RoomDrawingFunction>;
