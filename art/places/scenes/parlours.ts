/*
 * Draws a café, a bedroom and a living room as SVG strings, along with small props used to furnish
 * them. Each room starts with the shell, adds wall pieces, then places furniture from back to
 * front, since later shapes cover earlier ones. Wall positions follow the sheet height h, while
 * pieces placed with put are also scaled by k. The palette supplies the glow colour and can change
 * the layout. Rooms refer to constants declared further down, so they must not be called until the
 * module has finished loading.
 */
import { darkenColour, INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { furniture } from '../../creatures/kinds/household';
import { mix } from '../../lib/colour';
import type { ScenePalette } from './sceneSky';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, drawRoomWindow, flatShape, put, roomOutlinedShape } from './walls';

export const cafeAndLivingRooms = {
  // The counter items take 0.482 of h as their base, which is the top edge of the counter slab, so
  // move them together. The 124 that lifts the mug is the table's height: 154 units from foot to
  // top, times its 0.8 scale, is about 123. Changing the table's scale means changing that number
  // too.
  cafe: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#B8744A', floor: '#7A4A30', boards: true }) +
      wainscot(h, '#7E4A30') +
      drawRoomWindow(196, h * 0.2, 270, h * 0.24, p, '#4A2A1E') +
      roomOutlinedShape(`M540 ${h * 0.175}H812V${h * 0.275}H540Z`, '#2A2430', 5) +
      `<path d="M566 ${h * 0.2}h90M566 ${h * 0.222}h120M566 ${h * 0.244}h70M716 ${h * 0.2}h70M716 ${h * 0.222}h50M716 ${h * 0.244}h66" stroke="#F8ECD8" stroke-width="5"/>` +
      shelf(540, h * 0.37, 272, 8) +
      roomOutlinedShape(`M520 ${h * 0.5}H850V${h * 0.695}H520Z`, '#6A3E2A', 4) +
      repeatDrawing(3, i => roomOutlinedShape(`M${538 + i * 104} ${h * 0.53}h88v${h * 0.135}h-88Z`, '#7E4E34', 3)) +
      roomOutlinedShape(`M508 ${h * 0.482}H862V${h * 0.503}H508Z`, '#E0B070', 4) +
      roomOutlinedShape(`M556 ${h * 0.482}v-92h112v92ZM572 ${h * 0.482 - 64}h80v38h-80Z`, '#C8CCD6', 4) +
      flatShape(`M588 ${h * 0.482 - 26}h10v12h-10ZM624 ${h * 0.482 - 26}h10v12h-10Z`, INK_COLOUR) +
      roomOutlinedShape(`M716 ${h * 0.482}v-30h84v30Z`, '#E89AA8', 3) +
      `<path d="M704 ${h * 0.482}v-40a54 54 0 0 1 108 0v40Z" fill="#FFFFFF" fill-opacity="0.28" stroke="${INK_COLOUR}" stroke-width="3"/>` +
      [300, 500, 700].map(x => pendant(x, h * 0.17, p)).join('') +
      put(furniture.chair(), 196, h * 0.8, 0.66 * k) +
      put(roundTable, 330, h * 0.81, 0.8 * k) +
      put(mug, 316, h * 0.81 - 124 * k, 0.17 * k) +
      put(houseplant, 884, h * 0.77, 0.66 * k),
    lamp: { x: 0.5, y: (h * 0.24) / 1000 },
    glow: p.glow,
  }),
  // A cleared room keeps its bed but moves it left, from 590 to 340. The palette's wall colour
  // goes to the curtains and bed rather than to the shell, and the curtains fall back to pink
  // without one. The lamp position sits just above the bedside table, near the desk lamp, not at
  // the centre of the ceiling.
  bedroom: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#A8B4D8', floor: '#B8885A', boards: true }) +
      drawRoomWindow(236, h * 0.22, 200, h * 0.22, p) +
      curtains(236, h * 0.19, 200, h * 0.3, p.walls ?? '#E88A94') +
      picture(560, h * 0.2, 96, h * 0.09, '#F2C86A') +
      picture(684, h * 0.225, 74, h * 0.065, '#8AC0A0') +
      fairyLights(h, p) +
      put(furniture.rug('#C8506A'), 430, h * 0.87, 1.25 * k) +
      roomOutlinedShape(`M176 ${h * 0.585}h120v${h * 0.12}h-120ZM196 ${h * 0.62}h80`, '#8A5A34', 4) +
      put(furniture.desklamp('#E8B84A'), 236, h * 0.585, 0.38 * k) +
      put(furniture.bed(p.walls), p.isCleared ? 340 : 590, h * 0.8, 1.2 * k),
    lamp: { x: 0.26, y: (h * 0.48) / 1000 },
    glow: p.glow,
  }),
  // With an outlook the window grows to 648 wide, from 176 to 824. The pictures at 540 and 718
  // would hang inside that span, so they are left out, and the sofa goes too because it would
  // stand before the view. A cleared room drops the sofa but keeps the small window and the
  // pictures.
  livingroom: ({ p }, { h, k }) => ({
    drawing:
      drawRoomShell(h / 1000, { wall: '#D8B890', floor: '#9A6A42', boards: true }) +
      (p.outlook
        ? drawRoomWindow(176, h * 0.15, 648, h * 0.4, p, '#F4EADA') + curtains(176, h * 0.13, 648, h * 0.44, '#B0584A')
        : drawRoomWindow(206, h * 0.22, 180, h * 0.23, p) +
          curtains(206, h * 0.19, 180, h * 0.31, '#B0584A') +
          picture(540, h * 0.22, 150, h * 0.1, '#4A8AA8') +
          picture(718, h * 0.24, 70, h * 0.07, '#C8844A')) +
      put(furniture.rug(), 500, h * 0.88, 1.4 * k) +
      (p.isCleared || p.outlook ? '' : put(furniture.sofa(), 540, h * 0.725, 0.96 * k)) +
      put(houseplant, 878, h * 0.745, 0.8 * k),
    lamp: { x: 0.6, y: (h * 0.3) / 1000 },
    glow: p.glow,
  }),
} satisfies Record<string, RoomDrawingFunction>;

const houseplant =
  repeatDrawing(9, i => {
    // Nine leaves fan from -84 to 84 degrees, 21 apart. The middle one is 200 long and each step
    // outwards takes off 15, down to 140 at the edges. The pot is painted last and its rim at 40
    // hides the leaf roots at 50.
    const [turn, long] = [(i - 4) * 21, 200 - Math.abs(i - 4) * 15];
    return `<path d="M0 0C-30 ${-long * 0.4} -24 ${-long * 0.8} 0 ${-long}C24 ${-long * 0.8} 30 ${-long * 0.4} 0 0Z" transform="translate(0 50) rotate(${turn})" fill="${i % 2 ? '#3E8A4A' : '#5AA85A'}" stroke="${INK_COLOUR}" stroke-width="5"/>`;
  }) + roomOutlinedShape('M-62 40H62L46 150H-46Z', '#C8703E', 7);
/**
 * The foot is at 150, as in the plant and the mug, so the three share a ground line. The top is
 * painted after the post and hides its upper end.
 */
const roundTable = `<path d="M0 0V140M-50 150H50" stroke="${INK_COLOUR}" stroke-width="22" stroke-linecap="round"/><ellipse cx="0" cy="-4" rx="130" ry="26" fill="#D8A868" stroke="${INK_COLOUR}" stroke-width="7"/>`;
/**
 * The handle comes first so that the cup covers the places where it joins.
 */
const mug = `<path d="M70 62q54 0 40 40t-56 20" fill="none" stroke="${INK_COLOUR}" stroke-width="16"/><path d="M-70 40H70C70 110 50 150 0 150C-50 150 -70 110 -70 40Z" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="9"/>`;

/**
 * The pale rail is painted last because it overlaps the panel's top edge: it runs from 0.51 to
 * 0.522 of h, and the panel begins at 0.52.
 */
const wainscot = (h: number, tone: string) =>
  flatShape(`M160 ${h * 0.52}H840V${h * 0.68}H160Z`, tone) +
  repeatDrawing(
    11,
    i => `<path d="M${190 + i * 62} ${h * 0.53}V${h * 0.68}" stroke="${darkenColour(tone, 0.35)}" stroke-width="3"/>`,
  ) +
  flatShape(`M160 ${h * 0.51}H840v${h * 0.012}H160Z`, mix(tone, '#F2C890', 0.4));

const shelf = (x: number, y: number, wide: number, count: number) =>
  repeatDrawing(count, i => {
    // Items are 22 wide, so the spacing must stay above that. A 272 wide shelf with 8 items gives
    // 31.5, and the last item ends 15.5 before the right end.
    const at = x + 14 + (i * (wide - 20)) / count;
    // Every third item is a bottle with a neck and the rest are low blocks. With eight items the
    // bottles are numbers 2 and 5.
    return i % 3 === 2
      ? roomOutlinedShape(
          `M${at} ${y}v-34h22v34ZM${at + 3} ${y - 34}h16v-8h-16Z`,
          ['#E8B84A', '#8AC0A0', '#C8644A'][(i % 4) % 3]!,
          3,
        )
      : roomOutlinedShape(`M${at} ${y}v-20h22v20Z`, i % 2 ? '#F8F2E6' : '#A8C8D8', 3);
  }) + roomOutlinedShape(`M${x} ${y}h${wide}v9h${-wide}Z`, '#8A5A34', 3);

/**
 * The mat is inset by 10 on each side, so both width and height must be more than 20 or its path
 * turns inside out.
 */
const picture = (x: number, y: number, wide: number, high: number, tone: string) =>
  roomOutlinedShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, '#F4E8D4', 4) +
  flatShape(`M${x + 10} ${y + 10}h${wide - 20}v${high - 20}h${20 - wide}Z`, mix(tone, '#FFFFFF', 0.35)) +
  flatShape(
    `M${x + 10} ${y + high * 0.72}L${x + wide * 0.36} ${y + high * 0.4}L${x + wide * 0.56} ${y + high * 0.66}L${x + wide * 0.7} ${y + high * 0.5}L${x + wide - 10} ${y + high * 0.74}V${y + high - 10}H${x + 10}Z`,
    tone,
  );

const curtains = (x: number, y: number, wide: number, high: number, tone: string) =>
  [0, 1]
    .map(right => {
      const [from, way] = right ? [x + wide + 26, -1] : [x - 26, 1];
      // The sign in way makes w negative for the right curtain, and since the sideways offsets are
      // multiples of w, one path serves both sides. For a window 200 wide w is 60: the left
      // curtain spans x - 26 to x + 34 at the top, and the right one x + 226 back to x + 166. The
      // cap of 70 stops curtains on wide windows from covering the view.
      const w = Math.min(70, wide * 0.3) * way;
      return (
        roomOutlinedShape(
          `M${from} ${y}h${w}q${-w * 0.1} ${high * 0.4} ${-w * 0.5} ${high * 0.62}q${w * 0.1} ${high * 0.2} ${w * 0.16} ${high * 0.38}h${-w * 0.66}Z`,
          tone,
          3,
        ) +
        `<path d="M${from + w * 0.36} ${y}q0 ${high * 0.36} ${-w * 0.16} ${high * 0.6}M${from + w * 0.68} ${y}q0 ${high * 0.36} ${-w * 0.34} ${high * 0.6}" fill="none" stroke="${darkenColour(tone, 0.3)}" stroke-width="3"/>`
      );
    })
    .join('') + roomOutlinedShape(`M${x - 40} ${y - 8}h${wide + 80}v8h${-wide - 80}Z`, '#8A5A34', 3);

/**
 * Here y is the top of the shade, and the cord comes down to it from above the sheet. The halos go
 * first so the shade stays solid in front of them, and the bulb goes last so it shows below the
 * rim.
 */
const pendant = (x: number, y: number, p: ScenePalette) =>
  `<circle cx="${x}" cy="${y + 46}" r="92" fill="${p.glow}" fill-opacity="0.14"/><circle cx="${x}" cy="${y + 46}" r="48" fill="${p.glow}" fill-opacity="0.24"/>` +
  `<path d="M${x} -10V${y}" stroke="${INK_COLOUR}" stroke-width="4"/>` +
  roomOutlinedShape(
    `M${x - 36} ${y + 38}C${x - 32} ${y + 4} ${x - 12} ${y} ${x} ${y}C${x + 12} ${y} ${x + 32} ${y + 4} ${x + 36} ${y + 38}Z`,
    '#3A4A48',
    3,
  ) +
  `<circle cx="${x}" cy="${y + 42}" r="13" fill="#FFF2C8"/>`;

function fairyLights(h: number, p: ScenePalette) {
  // Taking part * 3 modulo 1 restarts the sine for each third, giving three sagging loops pinned
  // at 0.16 of h. At part 0.5 the wire is at x 500 and its lowest, 0.188 of h.
  const at = (part: number) => [165 + part * 670, h * (0.16 + 0.028 * Math.sin(((part * 3) % 1) * Math.PI))] as const;
  // Thirty steps divide evenly by three, so the samples at 10 and 20 land on the pins and the
  // corners between loops stay sharp.
  const way = repeatDrawing(31, i => `${i ? 'L' : 'M'}${at(i / 30).join(' ')}`);
  return (
    `<path d="${way}" fill="none" stroke="#5A4A4A" stroke-width="3"/>` +
    repeatDrawing(19, i => {
      // The half step keeps bulbs off both wire ends. Bulb 9 of 19 falls at exactly 0.5, the
      // bottom of the middle loop, and hangs 8 below the wire.
      const [x, y] = at((i + 0.5) / 19);
      return `<circle cx="${x}" cy="${y + 8}" r="15" fill="${p.glow}" fill-opacity="0.3"/><circle cx="${x}" cy="${y + 8}" r="6" fill="#FFF4CC"/>`;
    })
  );
}
