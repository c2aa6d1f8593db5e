/*
 * Builds SVG markup for five rooms on a sheet 1000 units wide and h units high. Each scene
 * function takes a palette and measurements, joins shape strings from back to front, and returns
 * them with a lamp position. SVG paints later shapes over earlier ones, so the order of the joined
 * strings decides what is hidden. Three rooms start from drawRoomShell, while the attic and the
 * tunnel paint their own background across the whole sheet. Lamp positions are fractions of the
 * width on both axes, which is why y is divided by 1000 and not by h.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, flatShape, roomOutlinedShape } from './walls';

/**
 * The point x, y is the lower left corner, and the box rises 0.8 of its size. To stack another
 * crate, lift its y by that amount: a crate of size 130 carries the next one 104 higher.
 */
const crate = (x: number, y: number, size: number, tone = '#B8824A') =>
  roomOutlinedShape(`M${x} ${y}h${size}v${-size * 0.8}h${-size}Z`, tone, 4) +
  `<path d="M${x + size * 0.08} ${y - size * 0.07}L${x + size * 0.92} ${y - size * 0.73}M${x} ${y - size * 0.14}h${size}M${x} ${y - size * 0.66}h${size}" stroke="${darkenColour(tone, 0.4)}" stroke-width="${size * 0.06}" fill="none"/>`;

/**
 * The gable boards run straight up to the ridge height, past the sloping edges of the triangle.
 * The two roof sheets painted after them cut the boards to shape, so those sheets must stay behind
 * the beams but in front of the boards.
 */
const attic: RoomDrawingFunction = ({ p }, { h }) => {
  const [top, low] = [h * 0.08, h * 0.64];
  // Both ends share the ridge at x 500, and foot is the height where the beam lands. The inner
  // pair lands at low, along the gable edges; the outer pair runs down past the sides of the
  // sheet.
  const beam = (x: number, foot: number, wide: number) =>
    roomOutlinedShape(`M500 ${top - 20}L${x} ${foot}h${wide}L${500 + wide * 0.5} ${top + 20}Z`, '#6E4A30', 3);
  return {
    drawing:
      flatShape(`M-10 -10H1010V${h + 10}H-10Z`, '#5E4232') +
      repeatDrawing(
        11,
        i =>
          `<path d="M${500 - i * 56} ${top + i * 34}L${-120 - i * 40} ${h * 0.8 + i * 30}M${500 + i * 56} ${top + i * 34}L${1120 + i * 40} ${h * 0.8 + i * 30}" stroke="#4A3226" stroke-width="4"/>`,
      ) +
      roomOutlinedShape(`M500 ${top}L800 ${low}H200Z`, '#A87A54', 5) +
      repeatDrawing(
        9,
        i => `<path d="M${236 + i * 66} ${low}V${top}" stroke="#8A6040" stroke-width="3" opacity="0.5"/>`,
      ) +
      flatShape(`M500 ${top}L800 ${low}L1010 ${h * 0.86}V-10H500Z`, '#6E4E3A') +
      flatShape(`M500 ${top}L200 ${low}L-10 ${h * 0.86}V-10H500Z`, '#664834') +
      beam(-60, h * 0.78, 54) +
      beam(1006, h * 0.78, 54) +
      beam(176, low, 30) +
      beam(794, low, 30) +
      roomOutlinedShape(`M330 ${h * 0.34}H670v20H330Z`, '#7A5236', 3) +
      `<circle cx="500" cy="${h * 0.47}" r="${h * 0.085}" fill="${p.sky.at(-1)}" stroke="#EADCC4" stroke-width="12"/><path d="M500 ${h * 0.385}v${h * 0.17}M${500 - h * 0.085} ${h * 0.47}h${h * 0.17}" stroke="#EADCC4" stroke-width="7"/>` +
      flatShape(`M200 ${low}H800L1010 ${h * 0.9}V${h + 10}H-10V${h * 0.9}Z`, '#8E6444') +
      repeatDrawing(
        13,
        i =>
          `<path d="M${200 + i * 50} ${low}L${-700 + i * 200} ${h + 10}" stroke="#6A4830" stroke-width="3" fill="none"/>`,
      ) +
      crate(236, low + 22, 84) +
      crate(250, low - 44, 58, '#C8945A') +
      roomOutlinedShape(`M688 ${low + 18}v-70q44 -34 88 0v70Z`, '#E8E0D4', 3) +
      roomOutlinedShape(`M610 ${low + 8}h62v-46h-62Z`, '#7E3A34', 3) +
      `<path d="M610 ${low - 22}h62" stroke="#D8A84A" stroke-width="5"/>`,
    lamp: { x: 0.5, y: (h * 0.47) / 1000 },
  };
};

const warehouse: RoomDrawingFunction = (_, { h }) => {
  const low = h * 0.62;
  // Each rack has three levels, 0.14 of h apart, with three crates standing on each beam. At a
  // width of 190 the crates are about 53 wide and 63 apart, so the last one ends just inside the
  // upright. Adding i to k shifts the tones by one per level, so no crate repeats the tone of the
  // one below it.
  const rack = (x: number, wide: number) =>
    repeatDrawing(3, i => {
      const y = low - i * h * 0.14;
      return (
        roomOutlinedShape(`M${x} ${y}h${wide}v10h${-wide}Z`, '#D8742E', 2) +
        repeatDrawing(3, k =>
          crate(x + 8 + k * (wide / 3), y, wide / 3.6, ['#B8824A', '#A8744A', '#C8945A'][(i + k) % 3]),
        )
      );
    }) +
    `<path d="M${x} ${low + 10}V${h * 0.2}M${x + wide} ${low + 10}V${h * 0.2}" stroke="#2E5A8A" stroke-width="9"/>`;
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#8E98A2', floor: '#7E8288', ceiling: '#4E5660' }) +
      repeatDrawing(16, i => `<path d="M${170 + i * 43} ${h * 0.15}V${low}" stroke="#7A848E" stroke-width="4"/>`) +
      roomOutlinedShape(`M400 ${low + 8}V${h * 0.3}H600V${low + 8}Z`, '#5E6A76', 4) +
      repeatDrawing(7, i => `<path d="M402 ${h * 0.34 + i * h * 0.042}h196" stroke="#4A545E" stroke-width="4"/>`) +
      rack(182, 190) +
      rack(628, 190) +
      repeatDrawing(
        3,
        i =>
          `<path d="M${300 + i * 200} -10V${h * 0.06}" stroke="${INK_COLOUR}" stroke-width="4"/>${roomOutlinedShape(`M${272 + i * 200} ${h * 0.1}q28 -34 56 0Z`, '#3E464E', 3)}${flatShape(`M${280 + i * 200} ${h * 0.1}h40v8h-40Z`, '#FFF2C0')}`,
      ) +
      crate(24, h * 0.86, 130) +
      crate(52, h * 0.86 - 104, 92, '#C8945A') +
      crate(880, h * 0.84, 120, '#A8744A'),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  };
};

/**
 * The stars are placed by arithmetic, not by chance, so repeated drawings match. Star 4 gets x =
 * 232 + 692 % 536 = 388 and sits 0.472 of the way down the star area. The planet comes after the
 * stars and before the window struts, so it hides stars and passes behind the struts.
 */
const starship: RoomDrawingFunction = (_, { h }) => {
  const [top, low] = [h * 0.17, h * 0.5];
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#C4CCD8', floor: '#8A94A6', ceiling: '#A8B2C2', tiles: true }) +
      roomOutlinedShape(`M216 ${top}H784L816 ${(top + low) / 2}L784 ${low}H216L184 ${(top + low) / 2}Z`, '#6E7A90', 5) +
      flatShape(`M230 ${top + 13}H770L797 ${(top + low) / 2}L770 ${low - 13}H230L203 ${(top + low) / 2}Z`, '#0C1030') +
      repeatDrawing(
        46,
        i =>
          `<circle cx="${232 + ((i * 173) % 536)}" cy="${top + 18 + (low - top - 36) * ((i * 0.618) % 1)}" r="${1.4 + (i % 3)}" fill="#FFFFFF"/>`,
      ) +
      `<path d="M580 ${low - 13}A62 62 0 1 1 700 ${low - 13}Z" fill="#3E7AC8"/><path d="M596 ${low - 58}q30 -22 58 -4t36 10" stroke="#8AD0A0" stroke-width="13" fill="none" stroke-linecap="round"/>` +
      `<path d="M405 ${top + 10}V${low - 10}M595 ${top + 10}V${low - 10}" stroke="#6E7A90" stroke-width="12"/>` +
      roomOutlinedShape(`M250 ${h * 0.63}V${h * 0.54}H750V${h * 0.63}Z`, '#8E9AAE', 4) +
      repeatDrawing(9, i =>
        flatShape(`M${272 + i * 53} ${h * 0.56}h34v12h-34Z`, ['#5AD8E8', '#F2C23A', '#E85A4A'][i % 3]!),
      ) +
      repeatDrawing(
        2,
        i =>
          roomOutlinedShape(
            i
              ? `M1010 ${h * 0.24}L890 ${h * 0.27}V${h * 0.7}L1010 ${h * 0.84}Z`
              : `M-10 ${h * 0.24}L110 ${h * 0.27}V${h * 0.7}L-10 ${h * 0.84}Z`,
            '#DCE4EE',
            4,
          ) + flatShape(i ? `M905 ${h * 0.4}h14v${h * 0.08}h-14Z` : `M81 ${h * 0.4}h14v${h * 0.08}h-14Z`, '#5AD8E8'),
      ) +
      flatShape(`M170 ${h * 0.13}H830l-14 10H184Z`, '#F4FCFF'),
    lamp: { x: 0.5, y: (h * 0.15) / 1000 },
    isLamplit: false,
  };
};

const tunnel: RoomDrawingFunction = ({ p }, { h }) => {
  // Here part is nearness: 0 is the far opening and 1 is an arch larger than the sheet. Powers
  // above 1 crowd the arches towards the far end: at part 0.5 the half width is about 268, where a
  // straight scale would give 350. The T command mirrors the left curve, so both shoulders match.
  const arch = (part: number) => {
    const [half, top, low] = [70 + 560 * part ** 1.5, h * (0.42 - 0.5 * part ** 1.4), h * (0.6 + 0.5 * part ** 1.5)];
    return `M${500 - half} ${low}V${top + half * 0.7}Q${500 - half} ${top} 500 ${top}T${500 + half} ${top + half * 0.7}V${low}Z`;
  };
  // Arches are painted from the largest to the smallest, each covering the middle of the one
  // before, and the sky-coloured opening comes last. The floor must start at 430 to 570 and 0.6 of
  // h, which is the foot of arch(0).
  return {
    drawing:
      flatShape(`M-10 -10H1010V${h + 10}H-10Z`, '#4A4852') +
      repeatDrawing(7, i => roomOutlinedShape(arch(1 - i / 7), mix('#5E5A66', '#2A2834', i / 8), 4)) +
      roomOutlinedShape(arch(0), lightenColour(p.sky.at(-1)!, 0.3), 5) +
      flatShape(`M430 ${h * 0.6}H570L860 ${h + 10}H140Z`, '#6A6670') +
      `<path d="M478 ${h * 0.6}L380 ${h + 10}M522 ${h * 0.6}L620 ${h + 10}" stroke="#8E8A94" stroke-width="6"/>` +
      repeatDrawing(3, i => {
        const part = 0.25 + i * 0.22;
        // The factor 520 stays below the 560 used in arch, which keeps the lights just inside the
        // wall. At part 0.25 a light is 135 from the centre and the wall is 140.
        const [x, y, s] = [70 + 520 * part ** 1.5, h * (0.44 - 0.2 * part), 6 + 22 * part];
        return [-1, 1]
          .map(
            side =>
              `<circle cx="${500 + side * x}" cy="${y}" r="${s}" fill="#FFD88A" stroke="${INK_COLOUR}" stroke-width="3"/>`,
          )
          .join('');
      }),
    lamp: { x: 0.5, y: (h * 0.5) / 1000 },
    glow: '#FFE2A8',
  };
};

const basement: RoomDrawingFunction = (_, { h }) => {
  const low = h * 0.62;
  const bricks = repeatDrawing(48, i => {
    const [row, at] = [Math.floor(i / 8), i % 8];
    // Eight bricks make a row and odd rows move 20 to the left, so the joints do not line up.
    // Brick 9 is row 1, place 1, giving x = 176 + 84 - 20 = 240.
    const [x, y] = [176 + at * 84 - (row % 2) * 20, h * (0.2 + row * 0.065)];
    return flatShape(`M${x} ${y}h62v${h * 0.036}h-62Z`, ['#7E6A66', '#76625E', '#86726C'][(i * 5 + row) % 3]!);
  });
  // The pipes are stroked twice along the same path, 20 wide in ink and then 13 in colour, leaving
  // a 3.5 outline on either side. Jars reuse the shelf formula for their base, so a change to 0.36
  // or 0.1 must be made in both places.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#6C5A58', floor: '#6E6A6C', ceiling: '#3E3838' }) +
      bricks +
      `<path d="M166 ${h * 0.2}H700V${low}M166 ${h * 0.25}H640" stroke="${INK_COLOUR}" stroke-width="20" fill="none"/><path d="M166 ${h * 0.2}H700V${low}M166 ${h * 0.25}H640" stroke="#A0705A" stroke-width="13" fill="none"/>` +
      repeatDrawing(3, i => roomOutlinedShape(`M212 ${h * (0.36 + i * 0.1)}h190v9h-190Z`, '#8A6040', 2)) +
      repeatDrawing(15, i =>
        roomOutlinedShape(
          `M${222 + (i % 5) * 36} ${h * (0.36 + Math.floor(i / 5) * 0.1)}v${-h * 0.05}h24v${h * 0.05}Z`,
          ['#B8482E', '#4A8A5A', '#D8A03A', '#5A7AB0'][(i * 3) % 4]!,
          2,
        ),
      ) +
      roomOutlinedShape(`M728 ${low + 12}V${h * 0.36}q42 -26 84 0V${low + 12}Z`, '#8E96A2', 4) +
      roomOutlinedShape(`M752 ${h * 0.5}h36v30h-36Z`, '#FFA84A', 3) +
      `<path d="M500 -10V${h * 0.15}" stroke="${INK_COLOUR}" stroke-width="4"/><circle cx="500" cy="${h * 0.17}" r="13" fill="#FFF0B8" stroke="${INK_COLOUR}" stroke-width="3"/>` +
      crate(40, h * 0.88, 120),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
    glow: '#FFD890',
  };
};

/**
 * Using satisfies checks each scene's signature but keeps the exact room names in the type, which
 * a plain Record annotation would widen to string.
 */
export const otherRoomScenes = { attic, basement, warehouse, starship, tunnel } satisfies Record<
  string,
  RoomDrawingFunction
>;
